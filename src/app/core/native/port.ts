import { isNative } from './platform';

/**
 * A native plugin: on a phone the plugin itself, in a browser the stand-in of that name,
 * which the console and the tests steer through `window.device`.
 */
export const port = <Plugin extends object>(name: string, plugin: Plugin): Plugin =>
  isNative
    ? plugin
    : new Proxy(plugin, {
        get: (_target, member) => Reflect.get(window.device?.plugins[name] ?? plugin, member) as unknown,
      });
