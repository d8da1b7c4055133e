import { inject, Injectable } from '@angular/core';
import { BackendRequest, type RequestOptions } from './backend-request';
import { accepted } from './failure';

/** The newer backend client: failures reach the caller as they come, and end no session by themselves. */
@Injectable({ providedIn: 'root' })
export class ApiProviderV2 {
  private readonly request = inject(BackendRequest);

  get = <Answer>(path: string, options?: RequestOptions) =>
    this.send<Answer>('GET', path, undefined, options);
  delete = <Answer>(path: string, options?: RequestOptions) =>
    this.send<Answer>('DELETE', path, undefined, options);
  post = <Answer>(path: string, data: unknown, options?: RequestOptions) =>
    this.send<Answer>('POST', path, data, options);
  put = <Answer>(path: string, data: unknown, options?: RequestOptions) =>
    this.send<Answer>('PUT', path, data, options);
  patch = <Answer>(path: string, data: unknown, options?: RequestOptions) =>
    this.send<Answer>('PATCH', path, data, options);

  private send = async <Answer>(...call: Parameters<BackendRequest['send']>): Promise<Answer> =>
    accepted(this.request.open((await this.request.send(...call)).body)) as Answer;
}
