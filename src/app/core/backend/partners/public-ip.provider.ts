import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';

/** A customer waits meanwhile. */
const PATIENCE = 5000;

/** The address under which partners see the phone; a service outside the backend knows it. */
@Injectable({ providedIn: 'root' })
export class PublicIpProvider {
  private readonly http = inject(HttpClient);

  getIpAddress = async (): Promise<string> => {
    const options = { params: { format: 'json' }, timeout: PATIENCE };
    return (await firstValueFrom(this.http.get<{ ip: string }>(environment.publicIp, options))).ip;
  };
}
