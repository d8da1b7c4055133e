/*
 * Fetches the customer's referral link and code and sends the invitation through the device's
 * share dialog. The two are loaded independently, so one can arrive or fail without the other. The
 * link also carries the reward's value, which flows into the explanatory steps once it is known.
 * Sharing needs the link alone, and its outcome is reported to both engagement and analytics.
 */
import { Component, computed, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { EngagementService } from '@core/device/engagement.service';
import { FacadeDevice } from '@core/device/facade-device';
import { Sharing } from '@core/device/sharing';
import { Moves } from '@core/navigation/moves';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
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

  protected readonly link = new Loaded('SharedSocialPage.link', () => this.referrals.getLinkReferral());
  /**
   * Only the code itself is kept from the answer, so value() gives the code and not the record
   * around it.
   */
  protected readonly code = new Loaded(
    'SharedSocialPage.code',
    async () => (await this.referrals.getReferalCode()).code,
  );
  /**
   * A missing, empty or zero value stays falsy and gets no currency sign, which lets the steps
   * fall back to a general wording. A value of 10000 becomes '$10000', without separators.
   */
  protected readonly reward = computed(() => {
    const value = this.link.value()?.reward_value;
    return value && `$${value}`;
  });
  /**
   * Computed because the last step names the reward: it reads 'una recompensa' until the link is
   * there and is then worked out again with the amount.
   */
  protected readonly steps = computed((): { title: string; text: string; id?: string }[] => [
    {
      title: 'Comparte',
      text: 'Envía la invitación con el código único a tus amigos que no tengan una cuenta en Tavlo.',
    },
    { title: 'Registro', text: 'Tú amigo deberá descargar la app y registrarse utilizando tu código.' },
    {
      title: 'Recibe la recompensa',
      text: `Si tu amigo realiza su primer depósito, recibirás ${this.reward() || 'una recompensa'} en tu cuenta Tavlo.`,
      id: 'SharedSocialPAmount',
    },
  ]);

  constructor() {
    void this.device.analytics.logEvent('Select_Friend_invited');
    this.load();
  }

  /**
   * Neither request waits for the other, and calling this again asks for both anew.
   */
  protected load(): void {
    void this.link.load();
    void this.code.load();
  }

  protected readonly shareOnSocialNetworks = oneAtATime(async () => {
    void this.device.analytics.logEvent('Send_Referral_Code');
    const link = this.link.value();
    // Without a link there is nothing to send, so a tap ends here. Send_Referral_Code has been
    // logged by then, while the events about the outcome have not.
    if (!link) return;
    const { message, url } = link;
    // A rejected share counts as not sent instead of breaking off, so the outcome is recorded in
    // both places with the same value.
    const isSent = await this.sharing
      .shareText(message, { url, title: '¡Descarga Tavlo!', dialogTitle: 'Tavlo' })
      .catch(() => false);
    this.engagement.recordEventWithNameAndProps('Friend invited', { 'Invite sent': isSent });
    void this.device.analytics.logEvent('Friend_invited', { Invite_sent: isSent });
  });

  protected handleOpenTerms = () => this.device.webviewContoller.open(environment.pages.referrals);
  protected handleGoBack = () => this.moves.back();
}
