import {
  HttpContext,
  HttpContextToken,
  HttpErrorResponse,
  type HttpHandlerFn,
  type HttpInterceptorFn,
  type HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { inject, Injector } from '@angular/core';
import { catchError, from, map, of, switchMap } from 'rxjs';
import { environment } from '../../../environment/environment';
import { StorageProvider } from '../session/storage.provider';

/**
 * Newer code sends relative paths through the application's one HTTP client with a context:
 * `http.get('/money/balance', { context: ApiContext })`. Each interceptor acts only on requests
 * that fill its slot, with a value or with a function that gives one when the request is sent.
 */
type Slot<Value> = Value | (() => Value | Promise<Value>) | undefined;
const slot = <Value>() => new HttpContextToken<Slot<Value>>(() => undefined);

const endsSession = slot<boolean>();
const baseUrl = slot<string>();
const cipherKey = slot<string>();
const sessionToken = slot<string | null>();
const apiKey = slot<string>();

const filled = <Value>(request: HttpRequest<unknown>, token: HttpContextToken<Slot<Value>>) => {
  const value = request.context.get(token);
  return typeof value === 'function' ? (value as () => Value | Promise<Value>)() : value;
};

/** Runs an interceptor when its slot gives a value, and lets the request pass otherwise. */
const whenFilled =
  <Value>(
    token: HttpContextToken<Slot<Value>>,
    act: (request: HttpRequest<unknown>, next: HttpHandlerFn, value: Value) => ReturnType<HttpHandlerFn>,
  ): HttpInterceptorFn =>
  (request, next) => {
    if (!request.context.get(token)) return next(request);
    return from(Promise.resolve(filled(request, token))).pipe(
      switchMap((value) => (value ? act(request, next, value) : next(request))),
    );
  };

/** A refusal ends only the session that it speaks of, not the one that began meanwhile. */
export const errorInterceptor: HttpInterceptorFn = (request, next) => {
  const injector = inject(Injector);
  const storage = inject(StorageProvider);
  const session = storage.token;
  return next(request).pipe(
    catchError(async (failure: unknown) => {
      const refused = failure instanceof HttpErrorResponse && [401, 403].includes(failure.status);
      if (refused && request.context.get(endsSession) && session && session === storage.token) {
        const { IdleProvider } = await import('../session/idle.provider');
        void injector.get(IdleProvider).expireSession();
      }
      throw failure;
    }),
  );
};

export const baseUrlInterceptor = whenFilled(baseUrl, (request, next, base) => {
  if (request.url.includes(base)) return next(request);
  const url = `${base.replace(/\/+$/, '')}/${request.url.replace(/^\//, '')}`;
  return next(request.clone({ url }));
});

export const payloadInterceptor = whenFilled(cipherKey, (request, next, key) =>
  from(import('./payload-crypto')).pipe(
    map(({ PayloadCrypto }) => PayloadCrypto.getPayload(key, { instanceId: 'tavlo-api' })),
    switchMap((crypto) =>
      (request.body === null
        ? of(request)
        : from(crypto.encrypt(request.body)).pipe(map((body) => request.clone({ body })))
      ).pipe(
        switchMap(next),
        switchMap(async (event) => {
          const payload =
            event instanceof HttpResponse && (event.body as { payload?: string } | null)?.payload;
          return payload ? event.clone({ body: await crypto.decrypt(payload) }) : event;
        }),
      ),
    ),
  ),
);

export const authorizationInterceptor = whenFilled(sessionToken, (request, next, token) =>
  next(token ? request.clone({ setHeaders: { Authorization: token } }) : request),
);

export const apiKeyInterceptor = whenFilled(apiKey, (request, next, key) =>
  next(request.clone({ setParams: { apiKey: key } })),
);

/** In this order outward, in the reverse order for the answer. */
export const HttpPayloadInterceptors = [
  errorInterceptor,
  baseUrlInterceptor,
  payloadInterceptor,
  authorizationInterceptor,
  apiKeyInterceptor,
];

const backend = () =>
  new HttpContext()
    .set(baseUrl, environment.EndPoint)
    .set(cipherKey, environment.android.KEY)
    .set(apiKey, environment.android.APIKEY)
    .set(sessionToken, () => inject(StorageProvider).token);

/** To the backend; a failure only fails the request. */
export const PlainApiContext = backend();

/** To the backend; a 401 or 403 also ends the session. */
export const ApiContext = backend().set(endsSession, true);
