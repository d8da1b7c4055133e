import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';

/** The address under which partners see the phone; a service outside the backend knows it. */
@Injectable({ providedIn: 'root' })
export class PublicIpProvider {
  private readonly http = inject(HttpClient);

  getIpAddress = async (): Promise<string> => {
    const params = { format: 'json' };
    return (await firstValueFrom(this.http.get<{ ip: string }>(environment.publicIp, { params }))).ip;
  };
}
