import { isNative } from './platform';

/**
 * A native plugin: on a phone the plugin itself, in a browser the stand-in of that name,
 * which the console and the tests steer through `window.device`. What the stand-in does not
 * play is left to the plugin's own version for browsers.
 */
export const port = <Plugin extends object>(name: string, plugin: Plugin): Plugin =>
  isNative
    ? plugin
    : new Proxy(plugin, {
        get: (_target, member) => {
          const standIn = window.device?.plugins[name];
          const player = standIn && member in standIn ? standIn : plugin;
          const value = Reflect.get(player, member) as unknown;
          return typeof value === 'function' ? (value.bind(player) as unknown) : value;
        },
      });
