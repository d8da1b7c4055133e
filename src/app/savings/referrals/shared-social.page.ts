import { Component, computed, inject, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { ReferralLink } from '@core/backend/savings/referrals.service';
import { EngagementService } from '@core/device/engagement.service';
import { FacadeDevice } from '@core/device/facade-device';
import { Sharing } from '@core/device/sharing';
import { Moves } from '@core/navigation/moves';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { environment } from '@environment';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';

/** Invites friends with a code that rewards both. */
@Component({
  selector: 'app-shared-social',
  imports: [ContentComponent, FailureStateComponent, FooterComponent, TavloHeaderComponent],
  templateUrl: './shared-social.page.html',
})
export class SharedSocialPage {
  private readonly referrals = inject(FacadeApi).referralsServicio;
  private readonly device = inject(FacadeDevice);
  private readonly engagement = inject(EngagementService);
  private readonly sharing = inject(Sharing);
  private readonly moves = inject(Moves);

  protected readonly link = signal<ReferralLink | undefined>(undefined);
  protected readonly code = signal<string | undefined>(undefined);
  protected readonly hasFailed = signal(false);
  private readonly reward = computed(() => {
    const value = this.link()?.reward_value;
    return value ? `$${value}` : 'una recompensa';
  });
  protected readonly steps = computed((): { title: string; text: string; id?: string }[] => [
    {
      title: 'Comparte',
      text: 'Envía la invitación con el código único a tus amigos que no tengan una cuenta en Tavlo.',
    },
    { title: 'Registro', text: 'Tú amigo deberá descargar la app y registrarse utilizando tu código.' },
    {
      title: 'Recibe la recompensa',
      text: `Si tu amigo realiza su primer depósito, recibirás ${this.reward()} en tu cuenta Tavlo.`,
      id: 'SharedSocialPAmount',
    },
  ]);

  constructor() {
    void this.device.analytics.logEvent('Select_Friend_invited');
    this.load();
  }

  protected load(): void {
    this.hasFailed.set(false);
    const failed = (failure: unknown) => this.hasFailed.set(!(failure instanceof SessionEnded));
    this.referrals.getLinkReferral().then((link) => this.link.set(link), failed);
    this.referrals.getReferalCode().then(({ code }) => this.code.set(code), failed);
  }

  protected readonly shareOnSocialNetworks = oneAtATime(async () => {
    void this.device.analytics.logEvent('Send_Referral_Code');
    const link = this.link();
    if (!link) return;
    const { message, url } = link;
    const isSent = await this.sharing
      .shareText(message, { url, title: '¡Descarga Tavlo!', dialogTitle: 'Tavlo' })
      .catch(() => false);
    this.engagement.recordEventWithNameAndProps('Friend invited', { 'Invite sent': isSent });
    void this.device.analytics.logEvent('Friend_invited', { Invite_sent: isSent });
  });

  protected handleOpenTerms = () => this.device.webviewContoller.open(environment.pages.referrals);
  protected handleGoBack = () => this.moves.back();
}
