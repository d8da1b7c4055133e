import {
  Component,
  computed,
  DestroyRef,
  type ElementRef,
  inject,
  type OnInit,
  signal,
  viewChild,
} from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { QuibAccessory, QuibCategory } from '@core/backend/savings/quib.types';
import { FacadeDevice } from '@core/device/facade-device';
import { Sharing } from '@core/device/sharing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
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
import { PORTRAIT } from '../portrait';
import { dress, isWorn, layersOf, type Look, lookOf, NOTHING, tintOf, undress } from './look';

/** What the backend calls them, and what counts a tap on them. */
const CATEGORIES: Partial<Record<number, { name: string; event: string }>> = {
  1: { name: 'Colores', event: 'Select_Colours_Quib' },
  2: { name: 'Gafas', event: 'Select_Glasses_Quib' },
  3: { name: 'Ojos', event: 'Select_Eyes_Quib' },
  4: { name: 'Accesorios de cabeza', event: 'Select_Head_Accesories_Quib' },
  5: { name: 'Accesorios de cuerpo', event: 'Select_Body_Accesories_Quib' },
  6: { name: 'Disfraces', event: 'Select_Customes_Quib' },
};

/** Dresses the piggy. Whoever leaves keeps what they see. */
@Component({
  selector: 'app-custom',
  imports: [HeaderTransparentComponent, IconComponent, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  templateUrl: './custom.page.html',
})
export class CustomPage implements OnInit {
  private readonly quib = inject(FacadeApi).quibProvider;
  private readonly device = inject(FacadeDevice);
  private readonly sharing = inject(Sharing);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly loading = inject(LoadingProvider);
  private readonly overlay = inject(OwnModalDirective);

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  /** As sharp as the screen is long. */
  protected readonly size = sizeOn(innerWidth * this.device.utilsProvider.Ratio);

  protected readonly look = signal(NOTHING);
  protected readonly categories = signal<QuibCategory[]>([]);
  protected readonly accessories = signal<QuibAccessory[]>([]);
  /** The category whose accessories are shown. */
  protected readonly select = signal<number | undefined>(undefined);
  protected readonly canBeTakenOff = computed(
    () => this.accessories().length && !this.quib.CAT_BLOCK.includes(this.select()!),
  );

  protected readonly isWorn = isWorn;
  protected readonly nameOf = ({ category_id }: QuibCategory) => CATEGORIES[category_id]?.name;
  protected readonly icons = { down, share };
  protected readonly tile =
    'grid aspect-square w-[min(20vw,6rem)] place-items-center rounded-control bg-mint ring-brand transition-shadow';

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
        this.categories.set(categories);
        await this.show(lookOf(layers));
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  /** All pictures first: no look is seen half dressed, and one that cannot be drawn is not worn. */
  private async show(look: Look): Promise<void> {
    const { utilsProvider } = this.device;
    const { imgWidth, imgHeight } = this.size;
    const pictures = await Promise.all(
      layersOf(look).map((layer) =>
        utilsProvider.getImage(layer.accessory_hash, tintOf(layer), { width: imgWidth, height: imgHeight }),
      ),
    );
    const context = this.canvas().nativeElement.getContext('2d')!;
    context.clearRect(0, 0, imgWidth, imgHeight);
    for (const picture of pictures) context.drawImage(picture, 0, 0, imgWidth, imgHeight);
    this.look.set(look);
  }

  protected async selectCategory(category: number): Promise<void> {
    const event = CATEGORIES[category]?.event;
    if (event) void this.device.analytics.logEvent(event);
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
    void this.device.analytics.logEvent('Changed_Look_Quib');
    if (enabled === false) return;
    try {
      await this.busy.run(async () =>
        this.show(dress(this.look(), await this.quib.getQuibAccessoriesById(category_id, accessory_id))),
      );
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  protected async takeOff(): Promise<void> {
    void this.device.analytics.logEvent('Changed_Look_Quib');
    await this.show(undress(this.look(), this.select()!));
  }

  /** A look that never came is left as the backend has it. */
  protected readonly save = oneAtATime(async () => {
    const layers = layersOf(this.look());
    try {
      if (layers.length)
        await this.busy.run(async () => {
          const picture = await this.device.utilsProvider.transparentTo(this.drawn(), undefined, this.scaled);
          await this.quib.setUserQuib(layers, picture);
        });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
    await this.overlay.dismiss();
  });

  /** As it is drawn, saved or not. */
  protected readonly share = oneAtATime(async () => {
    const picture = await this.device.utilsProvider.transparentTo(this.drawn(), '#FFFFFF', this.scaled);
    await this.sharing.sharePng(picture, 'quib').catch(() => false);
    await this.quib.share();
  });

  private readonly scaled = { ...PORTRAIT, ...this.size };
  private drawn = () => this.canvas().nativeElement.toDataURL();
}

function sizeOn(length: number) {
  return {
    imgWidth: Math.round(length),
    imgHeight: Math.round((length * PORTRAIT.height) / PORTRAIT.width),
  };
}
