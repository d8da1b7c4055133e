const shown = () => [
  ...document.querySelectorAll<HTMLIonAlertElement | HTMLIonModalElement>('ion-alert, ion-modal'),
];

/** The words that the work leaves on screen: `await (await openedBy(tell))?.onDidDismiss()` */
export async function openedBy(
  work: () => unknown,
): Promise<HTMLIonAlertElement | HTMLIonModalElement | undefined> {
  const before = shown();
  await work();
  return shown().find((one) => !before.includes(one));
}
