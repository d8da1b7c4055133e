/** The outcome of the work, or another one when it takes too long: `within(3000, check(), true)` */
export const within = <Value>(milliseconds: number, work: Promise<Value>, otherwise: Value): Promise<Value> =>
  Promise.race([work, new Promise<Value>((resolve) => setTimeout(resolve, milliseconds, otherwise))]);
