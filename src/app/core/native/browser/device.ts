import { phone } from './phone';
import './outside-page';
import './plugins';

/** A test may say what the phone is like before the application starts. */
for (const [name, value] of Object.entries(window.device ?? {})) {
  const present: unknown = Reflect.get(phone, name);
  const fills = !!present && typeof present === 'object' && !!value && !Array.isArray(value);
  Reflect.set(phone, name, fills ? Object.assign(present, value) : value);
}

window.device = phone;

const { fetch } = window;
window.fetch = (...request) =>
  phone.offline ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
