import { Component, computed, DestroyRef, inject, type OnInit, signal, viewChild } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { QuibAccessory, QuibCategory } from '@core/backend/savings/quib.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { Sharing } from '@core/device/sharing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { BackPriority, HardwareBack } from '@core/navigation/hardware-back';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import down from '@phosphor-icons/core/regular/caret-down.svg' with { loader: 'text' };
import share from '@phosphor-icons/core/regular/share-network.svg' with { loader: 'text' };
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { CATEGORIES } from './categories';
import {
  dress,
  EYES,
  isBlank,
  isNeeded,
  isUncovered,
  isWorn,
  keptOf,
  lacksEyes,
  layersOf,
  type Look,
  lookOf,
  NOTHING,
  undress,
} from './look';
import { PiggyCanvasComponent } from './piggy-canvas.component';

/** Dresses the piggy. Whoever leaves keeps what they see. */
@Component({
  selector: 'app-custom',
  imports: [HeaderTransparentComponent, IconComponent, PiggyCanvasComponent, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  templateUrl: './custom.page.html',
})
export class CustomPage implements OnInit {
  private readonly quib = inject(FacadeApi).quibProvider;
  private readonly analytics = inject(AnalyticsProvider);
  private readonly sharing = inject(Sharing);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly loading = inject(LoadingProvider);
  private readonly overlay = inject(OwnModalDirective);

  private readonly canvas = viewChild.required(PiggyCanvasComponent);

  protected readonly look = signal(NOTHING);
  protected readonly categories = signal<QuibCategory[]>([]);
  protected readonly accessories = signal<QuibAccessory[]>([]);
  /** The category whose accessories are shown. */
  protected readonly select = signal<number | undefined>(undefined);
  protected readonly canBeTakenOff = computed(() => this.accessories().length && !isNeeded(this.select()!));

  protected readonly isWorn = isWorn;
  protected readonly nameOf = ({ category_id }: Pick<QuibCategory, 'category_id'>) =>
    CATEGORIES[category_id]?.name ?? 'Accesorios';
  protected readonly icons = { down, share };
  protected readonly tile =
    'grid aspect-square w-[min(18vw,6rem)] place-items-center rounded-control bg-mint ring-brand transition-shadow';

  constructor() {
    const release = inject(HardwareBack).hold(BackPriority.modal + 1, () => this.save());
    inject(DestroyRef).onDestroy(release);
  }

  async ngOnInit(): Promise<void> {
    try {
      await this.loading.during(async () => {
        const [layers, categories] = await Promise.all([
          this.quib.getUserQuib(),
          this.quib.getQuibCategories(),
        ]);
        // Who does not see what the piggy wears cannot change it.
        await this.show(lookOf(layers));
        this.categories.set(categories);
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  /** A look that cannot be drawn is not worn. */
  private async show(look: Look): Promise<void> {
    await this.canvas().draw(layersOf(look));
    this.look.set(look);
  }

  protected async selectCategory(category: number): Promise<void> {
    const event = CATEGORIES[category]?.event;
    if (event) void this.analytics.logEvent(event);
    try {
      const accessories = await this.busy.run(() => this.quib.getQuibAccessories(category));
      if (!accessories) return;
      this.accessories.set(accessories);
      this.select.set(category);
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  protected async selectAccessories({ category_id, accessory_id, enabled }: QuibAccessory): Promise<void> {
    void this.analytics.logEvent('Changed_Look_Quib');
    if (enabled === false) return;
    try {
      await this.busy.run(async () => {
        const layers = await this.quib.getQuibAccessoriesById(category_id, accessory_id);
        // The costume that comes off for it is a change of its own.
        if (isUncovered(this.look(), layers)) void this.analytics.logEvent('Changed_Look_Quib');
        await this.show(await this.withEyes(dress(this.look(), layers)));
      });
    } catch (failure) {
      captureException('CustomPage.selectAccessories', failure);
      await this.alerts.fromError(failure);
    }
  }

  private async withEyes(look: Look): Promise<Look> {
    if (!lacksEyes(look)) return look;
    const eyes = (await this.quib.getQuibAccessories(EYES)).find(({ enabled }) => enabled !== false);
    return eyes ? dress(look, await this.quib.getQuibAccessoriesById(EYES, eyes.accessory_id)) : look;
  }

  protected async takeOff(): Promise<void> {
    void this.analytics.logEvent('Changed_Look_Quib');
    // Under way until it is drawn, so that who leaves at once has it off.
    await this.busy
      .run(() => this.show(undress(this.look(), this.select()!)))
      .catch((failure) => captureException('CustomPage.selectAccessories', failure));
  }

  /** A look that never came is left as the backend has it. */
  protected readonly save = oneAtATime(async () => {
    // What was tapped last is put on first.
    await this.busy.idle();
    try {
      if (!isBlank(this.look()))
        await this.busy.run(async () => {
          await this.quib.setUserQuib(keptOf(this.look()), await this.canvas().portrait());
        });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
    await this.overlay.dismiss();
  });

  /** As it is drawn, saved or not. */
  protected readonly share = oneAtATime(async () => {
    await this.sharing.sharePng(await this.canvas().portrait('#FFFFFF'), 'quib').catch(() => false);
    await this.quib.share();
  });
}
