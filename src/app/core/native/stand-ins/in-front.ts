import { phone } from './phone';

/**
 * Something of the system in front of the application: a question, the share sheet, the photos. Android calls
 * that a pause, as if the customer had left; an iPhone only calls the application inactive.
 */
export async function inFront<Answer>(answer: () => Answer): Promise<Answer> {
  const tell = (isBack: boolean) => {
    if (phone.platform === 'android') phone.emit('app', isBack ? 'resume' : 'pause');
    if (phone.platform === 'ios') phone.emit('app', 'appStateChange', { isActive: isBack });
  };
  tell(false);
  // The answer is there before the application.
  setTimeout(() => tell(true));
  return answer();
}

/** Who has refused for good is not asked again. */
export async function request(permission: keyof typeof phone.permissions) {
  const state = phone.permissions[permission];
  if (state === 'granted' || state === 'denied') return state;
  const refusal = phone.platform === 'android' && state === 'prompt' ? 'prompt-with-rationale' : 'denied';
  return inFront(() => (phone.permissions[permission] = phone.answer === 'granted' ? phone.answer : refusal));
}
