import { accepted, type BackendError, isFailure, isSuccess, NothingSaid, refusedBy } from './failure';

/** Small readers of answers, with which nearly every backend operation is one line. */

export const asList = <Item>(answer: unknown): Item[] => (Array.isArray(answer) ? (answer as Item[]) : []);

/** The same where an answer without a list is a failure: taken for "none", it would be written back, or cost money. */
export function neededList<Item>(answer: unknown): Item[] {
  if (!Array.isArray(unlessRefused(answer))) throw new NothingSaid();
  return answer as Item[];
}

/** The same for any other answer; one without a body arrives as `true`. */
export function needed<Answer>(answer: Answer): NonNullable<Answer> {
  if (answer == null || answer === true) throw new NothingSaid();
  return answer;
}

/** Whether the answer says yes; a refusal also has a `status`, its HTTP one. */
export function statusFlag(answer: unknown): boolean {
  const { code, status = isSuccess(code) } = Object(answer) as BackendError & { status?: unknown };
  return !!status && !isFailure(answer) && !(typeof status === 'number' && status >= 400);
}

/** Whether the answer to a change says yes. */
export const changeFlag = (answer: unknown): boolean => statusFlag(needed(answer));

/** For changes whose answer may say no, and why; one that says nothing is a success. */
export function unlessRefused<Answer>(answer: Answer): Answer {
  if ((answer as { status?: unknown } | null)?.status === false) throw refusedBy(answer);
  return accepted(answer);
}

/** The named fields of a record, for operations whose callers may hold more than the backend is to get. */
export const pick = <Value extends object, Name extends keyof Value>(record: Value, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, record[name]])) as Pick<Value, Name>;

/** An answer without this text is a failure, although the exchange itself succeeded: a refusal if it says so. */
export function withText<Answer extends object>(answer: Answer | null, field: keyof Answer): Answer {
  if (typeof answer?.[field] === 'string') return answer;
  const { code, message, status } = Object(answer) as BackendError & { status?: unknown };
  const isRefused = status === false || (!isSuccess(code) && !!(code || message));
  throw isRefused ? refusedBy(answer, 401) : new NothingSaid(401);
}

/**
 * What a refusal stands for: `check().catch(refusedAs({ exists: false }))`. Without an answer, or with one
 * that ended the session, the customer is on the way to another page.
 */
export const refusedAs =
  <Value>(value: Value) =>
  (failure: unknown): Value => {
    if (isFailure(failure) && failure.status) return value;
    throw failure;
  };
