import { HttpClient, HttpErrorResponse, type HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../../environment/environment';
import { BackendRequest } from './backend-request';
import { isEnvelope } from './envelope';
import { BareFailure, isFailure, SessionEnded } from './failure';
import { endsSession } from './session-rule';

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
  private expire?: (isExpired: boolean) => void;

  /** Called with true when the backend refused the session, with false when a read found no connection. */
  onExpiration(_time: number, callback: (isExpired: boolean) => void): void {
    this.expire = callback;
  }

  /**
   * A read that ends with a value in every HTTP outcome: the failure itself, null after the session ended.
   * For lists and flags; who needs the answer takes `ask`.
   */
  async GET(path: string, withAuth = false): Promise<unknown> {
    try {
      return await this.ask(path, withAuth);
    } catch (failure) {
      if (failure instanceof SessionEnded) return null;
      if (isFailure(failure)) return failure;
      throw failure;
    }
  }

  /** A read that fails when the backend refuses or does not answer. */
  async ask<Answer>(path: string, withAuth = false): Promise<Answer> {
    try {
      return this.readAnswer(await this.request.send('GET', path, undefined, { withAuth })) as Answer;
    } catch (failure) {
      if (failure instanceof HttpErrorResponse && failure.status === 0) {
        this.expire?.(false);
        throw new BareFailure(0);
      }
      throw this.refusal(failure);
    }
  }

  async POST<Answer>(path: string, data: unknown, withAuth = false): Promise<Answer> {
    try {
      const { body } = await this.request.send('POST', path, { data }, { withAuth });
      return this.readBody(body ?? true) as Answer;
    } catch (failure) {
      throw this.refusal(failure);
    }
  }

  async PUT<Answer>(path: string, data: unknown, withAuth = false): Promise<Answer> {
    const response = await this.request.send('PUT', path, { data }, { withAuth });
    return this.readBody(response.body ?? response) as Answer;
  }

  /** The payment gateway reads its payload in clear and knows one key for both platforms. */
  PostPse = <Answer>(path: string, payload: string): Promise<Answer> =>
    firstValueFrom(
      this.http.post<Answer>(
        environment.EndPoint + path,
        { payload },
        { params: { apiKey: environment.ios.APIKEY }, headers: { Accept: 'application/json' } },
      ),
    );

  /** A payload in clear, without key or token. */
  SimplePost = <Answer>(path: string, payload: unknown): Promise<Answer> =>
    firstValueFrom(
      this.http.post<Answer>(
        environment.EndPoint + path,
        { payload },
        { headers: { Accept: 'application/json' } },
      ),
    );

  /** A body as it is, to an address outside the backend. */
  NormalPOST = <Answer>(address: string, body: unknown): Promise<Answer> =>
    firstValueFrom(this.http.post<Answer>(address, body));

  /** Keeps the session alive while a partner's page is open. */
  getTime = (): Promise<unknown> => this.GET('signup/refreshtoken', TOKEN);

  private readAnswer({ body, status }: HttpResponse<unknown>): unknown {
    if (isEnvelope(body)) return this.request.open(body);
    const answer =
      typeof body === 'string' ? Object.assign(body, { status }) : { ...(body as object), status };
    if (hasReason(answer)) throw answer;
    return answer;
  }

  private readBody = (body: unknown): unknown =>
    typeof body === 'string' ? { token: body } : this.request.open(body);

  private refusal(failure: unknown): unknown {
    if (!(failure instanceof HttpErrorResponse) || failure.ok || !failure.status) return failure;
    if (endsSession(failure)) {
      this.expire?.(true);
      return new SessionEnded();
    }
    return hasReason(failure.error) ? failure : new BareFailure(failure.status);
  }
}
