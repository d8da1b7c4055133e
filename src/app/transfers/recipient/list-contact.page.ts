import { Component, computed, inject, input, signal } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { id } from '@core/navigation/page-params';
import { type RECIPIENTS, TRANSFER_AMOUNT, type TransferAction } from '@core/navigation/pages/transfers';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { ContactQueries, type ContactRecord } from '@core/query/contact.queries';
import { inPages } from '@core/query/paged-list';
import { injectQuery } from '@core/query/query';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import keypad from '@phosphor-icons/core/fill/numpad-fill.svg' with { loader: 'text' };
import { ContactComponent } from '@ui/contact/contact.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { TavloSearchComponent } from '@ui/search/search.component';
import { FilterPipe } from './filter.pipe';

/** To whom money is sent, or who is asked for it: the customers in the phone's address book, or a typed number. */
@Component({
  selector: 'app-list-contact',
  imports: [
    ContactComponent,
    ContentComponent,
    EmptyStateComponent,
    FailureStateComponent,
    IconComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
    TavloSearchComponent,
  ],
  templateUrl: './list-contact.page.html',
})
export class ListContactPage implements Takes<typeof RECIPIENTS>, ViewDidEnter, ViewWillEnter {
  private readonly device = inject(FacadeDevice);
  private readonly contacts = inject(ContactQueries);
  protected readonly moves = inject(Moves);

  readonly action = input<TransferAction>();
  /** The pocket or community that the customer started from. */
  readonly pocket_id = input(undefined, { transform: id });

  protected readonly keypad = keypad;
  protected readonly search = signal('');
  private readonly isAllowed = signal(false);
  protected readonly query = injectQuery(() => ({
    ...this.contacts.contactList(this.pocket_id()),
    enabled: this.isAllowed(),
  }));
  private readonly filter = new FilterPipe();
  private readonly found = computed(() => {
    const customers = this.query().data;
    return customers && this.filter.transform(customers, this.search());
  });
  protected readonly list = inPages(this.found);

  async ionViewWillEnter(): Promise<void> {
    if (this.isAllowed()) return;
    const isAllowed = await this.device.permissionModal.requestContactPermission();
    if (isAllowed) this.isAllowed.set(true);
    else void this.moves.goHome('back');
  }

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('ListadoContactos');
  }

  protected readonly addNumber = oneAtATime(async () => {
    const { AddNumberModal } = await import('./add-number.modal');
    const modal = await this.device.modalProvider.present({ component: AddNumberModal });
    const { data } = await modal.onWillDismiss<{ user?: ContactRecord }>();
    if (data?.user) this.choose(data.user);
  });

  protected choose(contact: ContactRecord): void {
    const action = this.action();
    if (action !== 'send' && action !== 'new-request') return void this.moves.back();
    void this.moves.open(TRANSFER_AMOUNT, { contact, action });
  }
}
