import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { needed } from '../client/readers';

export interface CorrespondentRecord {
  third_party_id: number;
  third_party_name: string;
  img: string;
  img_sec: string;
  /** Works with withdrawal codes. */
  new_flow: boolean;
}

/** The cash networks that pay out money. */
@Injectable({ providedIn: 'root' })
export class CorrespondentsProvider {
  private readonly api = inject(ApiProvider);

  /** `otp`: a withdrawal code is live already. */
  getCorrespondents = async (): Promise<{ correspondents?: CorrespondentRecord[]; otp?: boolean }> =>
    needed(await this.api.ask('correspondents/correspondentsWithdrawal', TOKEN));
}
