import { HttpClient, type HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';
import { settingsBlock } from '../../native/platform';
import { SessionCheck } from '../../query/session-check';
import { StorageProvider } from '../../session/storage.provider';
import { isEnvelope } from './envelope';
import { isRefusal, SessionEnded } from './failure';
import { PayloadCipher } from './payload-cipher';
import { unlessRefused } from './readers';

export interface RequestOptions {
  /** Sends the session token, bare, without a scheme word. */
  withAuth?: boolean;
  /** Nobody waits for the answer: a refusal neither ends the session nor asks whether it has ended. */
  isUnread?: boolean;
  /** The token to send when none is stored. */
  token?: string;
  headers?: Record<string, string>;
  params?: Record<string, string>;
}

/** One request to the backend: address, key, token and enciphered body, the same for both clients. */
@Injectable({ providedIn: 'root' })
export class BackendRequest {
  private readonly http = inject(HttpClient);
  private readonly storage = inject(StorageProvider);
  private readonly check = inject(SessionCheck);
  private readonly platform = settingsBlock();

  async send(
    method: 'GET' | 'DELETE' | 'POST' | 'PUT' | 'PATCH',
    path: string,
    data?: unknown,
    { withAuth, isUnread, token, headers, params }: RequestOptions = {},
  ): Promise<HttpResponse<unknown>> {
    const began = this.storage.token;
    const session = withAuth ? began || token : undefined;
    const hasBody = method !== 'GET' && method !== 'DELETE';
    const answer = firstValueFrom(
      this.http.request(method, environment.EndPoint + path, {
        body: hasBody ? { payload: new PayloadCipher(data, this.platform).encript() } : undefined,
        headers: {
          Accept: 'application/json',
          ...headers,
          ...(session ? { Authorization: session } : undefined),
        },
        params: { ...params, apiKey: environment[this.platform].APIKEY },
        observe: 'response',
      }),
    );
    if (!withAuth || isUnread) return answer;
    // Whoever looks at the phone after the end of the session may be somebody else.
    const isOver = () => !!began && began !== this.storage.token;
    try {
      const given = await answer;
      if (!isOver()) return given;
      unlessRefused(this.open(given.body));
    } catch (failure) {
      const meaning = await this.check.meaningOf(failure);
      throw isOver() ? new SessionEnded(isRefusal(meaning)) : meaning;
    }
    throw new SessionEnded(false, true);
  }

  /** The answer inside the envelope, or the body itself. */
  open = (body: unknown): unknown =>
    isEnvelope(body) ? new PayloadCipher(body.payload, this.platform).decrypt() : body;
}
