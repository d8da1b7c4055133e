import { HttpClient, HttpErrorResponse, type HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';
import { StorageProvider } from '../../session/storage.provider';
import { BackendRequest } from './backend-request';
import { isEnvelope } from './envelope';
import { accepted, BareFailure, isFailure, refusedBy, SessionEnded } from './failure';
import { endsSession } from './session-rule';
import { isStaying } from './stay-when-lost';

/** Marks a call that carries the session token: `api.ask('home/getbackground', TOKEN)`. */
export const TOKEN = true;

const hasReason = (value: unknown): boolean => {
  const { code, message } = (value ?? {}) as { code?: unknown; message?: unknown };
  return !!(code || message);
};

/** The backend client of most providers. It reports an ended session; the inactivity watcher acts on it. */
@Injectable({ providedIn: 'root' })
export class ApiProvider {
  private readonly request = inject(BackendRequest);
  private readonly http = inject(HttpClient);
  private readonly storage = inject(StorageProvider);
  private expire?: (isExpired: boolean) => boolean;

  /**
   * Called with true when the backend refused the session, with false when a read found no connection; answers
   * whether the session ends. Without a callback none is watched.
   */
  onExpiration(callback?: (isExpired: boolean) => boolean): void {
    this.expire = callback;
  }

  /**
   * A read that ends with a value in every HTTP outcome: the failure itself, null after the session ended.
   * For lists and flags; who needs the answer takes `ask`.
   */
  async GET(path: string, withAuth = false): Promise<unknown> {
    let response: HttpResponse<unknown>;
    try {
      response = await this.send('GET', path, undefined, withAuth);
    } catch (failure) {
      if (failure instanceof SessionEnded) return null;
      if (isFailure(failure)) return failure;
      throw failure;
    }
    return this.read(response);
  }

  /** A read that fails when the backend refuses or does not answer. */
  async ask<Answer>(path: string, withAuth = false): Promise<Answer> {
    return accepted(this.read(await this.send('GET', path, undefined, withAuth))) as Answer;
  }

  async POST<Answer>(path: string, data: unknown, withAuth = false): Promise<Answer> {
    const { body } = await this.send('POST', path, data, withAuth);
    return this.readBody(body ?? true) as Answer;
  }

  async PUT<Answer>(path: string, data: unknown, withAuth = false): Promise<Answer> {
    const response = await this.request.send('PUT', path, data, { withAuth });
    return this.readBody(response.body ?? response) as Answer;
  }

  /** The payment gateway reads its payload in clear and knows one key for both platforms. */
  PostPse = <Answer>(path: string, payload: string): Promise<Answer> =>
    this.NormalPOST(environment.EndPoint + path, { payload }, { apiKey: environment.ios.APIKEY });

  /** A payload in clear, without key or token. */
  SimplePost = <Answer>(path: string, payload: unknown): Promise<Answer> =>
    this.NormalPOST(environment.EndPoint + path, { payload });

  /** A body as it is, also to an address outside the backend. */
  NormalPOST = <Answer>(address: string, body: unknown, params = {}): Promise<Answer> =>
    firstValueFrom(
      this.http.post<Answer>(address, body, { params, headers: { Accept: 'application/json' } }),
    );

  /** Tells the backend something about the session, which goes on or ends whatever comes back. */
  notify = (path: string): Promise<unknown> =>
    this.request.send('GET', path, undefined, { withAuth: true, isUnread: true }).catch(() => undefined);

  /** Keeps the session alive while a partner's page is open. */
  getTime = (): Promise<unknown> => this.notify('signup/refreshtoken');

  /** In clear, a success that gives a reason is a refusal. */
  private read({ body, status }: HttpResponse<unknown>): unknown {
    if (isEnvelope(body)) return this.request.open(body);
    if (hasReason(body)) throw refusedBy(body);
    return Object.assign(Object(body ?? {}), { status });
  }

  private readBody = (body: unknown): unknown =>
    typeof body === 'string' ? { token: body } : accepted(this.request.open(body));

  private async send(
    method: 'GET' | 'POST',
    path: string,
    data: unknown,
    withAuth: boolean,
  ): Promise<HttpResponse<unknown>> {
    const session = this.storage.token;
    // A POST without an answer may have been carried out: whoever sent it has to tell.
    const endsWhenLost = method === 'GET' && !isStaying();
    try {
      return await this.request.send(method, path, data, { withAuth });
    } catch (failure) {
      if (!(failure instanceof HttpErrorResponse)) throw failure;
      const { status, error, message } = failure;
      const concernsSession = status ? endsSession(failure) : endsWhenLost;
      if (concernsSession && this.end(session, status > 0)) throw new SessionEnded();
      throw !status || hasReason(error) ? failure : new BareFailure(status, message);
    }
  }

  /** False when there is no session to end: then the failure is one like any other. */
  private end(session: string | null, isExpired: boolean): boolean {
    // It ended while the call was under way, and another may have begun.
    if (session !== this.storage.token) return true;
    return !!this.expire?.(isExpired);
  }
}
