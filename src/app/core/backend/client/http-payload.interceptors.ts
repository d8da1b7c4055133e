import {
  HttpContext,
  HttpContextToken,
  HttpErrorResponse,
  type HttpEvent,
  type HttpHandlerFn,
  type HttpInterceptorFn,
  type HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { inject, Injector } from '@angular/core';
import { environment } from '@environment';
import { catchError, concatMap, from, type Observable, switchMap } from 'rxjs';
import { neverReport } from '../../native/error-tracking';
import { StorageProvider } from '../../session/storage.provider';

/**
 * Newer code sends relative paths through the application's one HTTP client with a context:
 * `http.get('/money/balance', { context: ApiContext })`. Each interceptor acts only on requests
 * that fill its slot, with a text or with a function that gives one when the request is sent.
 */
type Slot = string | null | (() => string | null);
const slot = () => new HttpContextToken<Slot>(() => null);

const endsSession = new HttpContextToken(() => false);
const baseUrl = slot();
const cipherKey = slot();
const sessionToken = slot();
const apiKey = slot();

/** Runs an interceptor when its slot gives a value, and lets the request pass otherwise. */
const whenFilled =
  (
    token: HttpContextToken<Slot>,
    act: (
      request: HttpRequest<unknown>,
      next: HttpHandlerFn,
      value: string,
    ) => Observable<HttpEvent<unknown>>,
  ): HttpInterceptorFn =>
  (request, next) => {
    const given = request.context.get(token);
    const value = typeof given === 'function' ? given() : given;
    return value ? act(request, next, value) : next(request);
  };

/** A refusal ends only the session that it speaks of, not one that began meanwhile. */
const errorInterceptor: HttpInterceptorFn = (request, next) => {
  if (!request.context.get(endsSession)) return next(request);
  const injector = inject(Injector);
  const storage = inject(StorageProvider);
  const session = storage.token;
  return next(request).pipe(
    catchError(async (failure: unknown) => {
      const isRefused = failure instanceof HttpErrorResponse && [401, 403].includes(failure.status);
      if (isRefused) neverReport(failure);
      if (isRefused && session && session === storage.token) {
        const { IdleProvider } = await import('../../session/idle.provider');
        void injector.get(IdleProvider).expireSession();
      }
      throw failure;
    }),
  );
};

const baseUrlInterceptor = whenFilled(baseUrl, (request, next, base) => {
  if (request.url.includes(base)) return next(request);
  const url = `${base.replace(/\/+$/, '')}/${request.url.replace(/^\//, '')}`;
  return next(request.clone({ url }));
});

const payloadInterceptor = whenFilled(cipherKey, (request, next, key) => {
  const crypto = import('./payload-crypto').then(({ PayloadCrypto }) =>
    PayloadCrypto.getPayload(key, { instanceId: 'tavlo-api' }),
  );
  const seal = async () =>
    request.body === null ? request : request.clone({ body: await (await crypto).encrypt(request.body) });
  const open = async (event: HttpEvent<unknown>) => {
    const payload = event instanceof HttpResponse && (event.body as { payload?: string } | null)?.payload;
    return payload ? event.clone({ body: await (await crypto).decrypt(payload) }) : event;
  };
  return from(seal()).pipe(switchMap(next), concatMap(open));
});

const authorizationInterceptor = whenFilled(sessionToken, (request, next, token) =>
  next(request.clone({ setHeaders: { Authorization: token } })),
);

const apiKeyInterceptor = whenFilled(apiKey, (request, next, key) =>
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
