import './in-app-browser';
import { phone } from './phone';
import './plugins';

/** What a test said about the phone before the application started fills in, or takes the place of, what it plays. */
function fillIn(settings: object): void {
  for (const [name, value] of Object.entries(settings)) {
    const present: unknown = Reflect.get(phone, name);
    const isRecord = !!present && typeof present === 'object' && !!value && !Array.isArray(value);
    Reflect.set(phone, name, isRecord ? Object.assign(present, value) : value);
  }
}

/** Unit tests share one window: the first phone stays. */
if (!window.device?.plugins) {
  fillIn(window.device ?? {});
  window.device = phone;

  const { fetch } = window;
  window.fetch = (...request) =>
    phone.offline ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
}
