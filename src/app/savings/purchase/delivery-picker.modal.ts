import { Component, computed, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { AddressType, type UserAddress } from '@core/backend/account/users.provider';
import { SessionEnded } from '@core/backend/client/failure';
import { Changes } from '@core/messages/changes';
import { BackPriority, HardwareBack } from '@core/navigation/hardware-back';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { AddressBook, type AddressEntry } from '@core/query/address-book';
import { CreateAddressComponent } from '@ui/addresses/create-address.component';
import { CreateEmailComponent } from '@ui/addresses/create-email.component';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { joined } from '@ui/pipes/joined.pipe';

/** The customer's addresses of one kind, of which one is chosen; a new one is typed in the same place. */
@Component({
  selector: 'app-goal-list-address',
  imports: [
    ChoiceCardsComponent,
    ContentComponent,
    CreateAddressComponent,
    CreateEmailComponent,
    FailureStateComponent,
    FooterComponent,
    TavloHeaderComponent,
  ],
  hostDirectives: [OwnModalDirective],
  template: `
    <tavlo-header
      secondButtonType="close"
      [title]="isAdding() && !isPostal() ? 'NUEVO CORREO ELECTRÓNICO' : 'DIRECCIÓN DE ENVÍO'"
      [withBackButton]="false"
      (secondAction)="leave()"
    />
    @if (!isAdding()) {
      <app-content>
        @if (options().length) {
          <p class="mb-4 text-ink-soft">
            Selecciona la dirección a la cual quieres que te llegue el producto que vas a comprar
          </p>
          <app-choice-cards label="Dirección de envío" [options]="options()" [(value)]="chosen" />
        }
        @if (hasFailed()) {
          <app-failure-state class="mt-4" text="No pudimos cargar tus direcciones." (retry)="load()" />
        } @else {
          <button class="mx-auto mt-4 btn btn-quiet" (click)="isAdding.set(true)">
            {{ isPostal() ? 'Elegir una nueva dirección' : 'Elegir un nuevo correo' }}
          </button>
        }
      </app-content>
      <app-footer>
        <button
          class="btn btn-main"
          [disabled]="!address()"
          (click)="overlay.dismiss({ address: address() })"
        >
          CONTINUAR
        </button>
      </app-footer>
    } @else if (isPostal()) {
      <app-create-address (save)="add($event)" />
    } @else {
      <app-create-email (save)="add($event)" />
    }
  `,
})
export class DeliveryPickerModal implements OnInit {
  private readonly book = inject(AddressBook);
  private readonly changes = inject(Changes);
  private readonly loading = inject(LoadingProvider);
  protected readonly overlay = inject(OwnModalDirective);

  readonly kind = input.required<keyof typeof AddressType>();

  private readonly addresses = signal<UserAddress[]>([]);
  protected readonly hasFailed = signal(false);
  protected readonly isAdding = signal(false);
  /** The id of an address, which comes as a number or as text. */
  protected readonly chosen = signal('');

  protected readonly isPostal = computed(() => this.kind() === 'postal');
  protected readonly address = computed(() =>
    this.addresses().find(({ user_address_id }) => String(user_address_id) === this.chosen()),
  );
  protected readonly options = computed(() =>
    this.addresses().map(({ user_address_id, address, address_name, state_name, city_name }) => ({
      value: String(user_address_id),
      ...(this.isPostal()
        ? { title: address_name, helper: `${address}\n${joined([state_name, city_name], ' / ')}` }
        : { title: address }),
    })),
  );

  constructor() {
    inject(DestroyRef).onDestroy(inject(HardwareBack).hold(BackPriority.modal, () => this.leave()));
  }

  ngOnInit(): void {
    void this.load();
  }

  /** What is typed is left first. */
  protected leave(): void {
    if (this.isAdding()) this.isAdding.set(false);
    else void this.overlay.dismiss({});
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      await this.loading.during(async () =>
        this.addresses.set(await this.book.getAll(AddressType[this.kind()])),
      );
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) this.hasFailed.set(true);
    }
  }

  /** A saved address is not typed again, whatever becomes of the list. */
  protected async add(address: AddressEntry): Promise<void> {
    const showList = () => {
      this.isAdding.set(false);
      return this.load();
    };
    const saved = await this.changes.make(() => this.book.create(address), {
      where: 'DeliveryPickerModal.add',
      advice: 'Mira en la lista si se guardó antes de intentarlo de nuevo.',
      look: showList,
    });
    if (!saved) return;
    await showList();
    this.chosen.set(String(saved.answer.user_address_id));
  }
}
