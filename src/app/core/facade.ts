import { inject, Injector, type Type } from '@angular/core';

/** The base of a door to many services, by the names that pages know; each is created when first reached. */
export function facadeOf<Services extends Record<string, Type<unknown>>>(services: Services) {
  return class {
    constructor() {
      const injector = inject(Injector);
      for (const [name, service] of Object.entries(services)) {
        Object.defineProperty(this, name, { get: () => injector.get(service) });
      }
    }
  } as new () => { readonly [Name in keyof Services]: InstanceType<Services[Name]> };
}
