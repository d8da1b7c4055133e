import { Component, computed, effect, inject, input, linkedSignal, output } from '@angular/core';
import { phoneText } from '@core/format/phone';
import { type ContactRecord, ContactQueries } from '@core/query/contact.queries';
import { QUERY_CLIENT } from '@core/query/query';
import x from '@phosphor-icons/core/bold/x-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** A contact as a row of a list, or only by name; `phone` alone is enough to find the name. */
@Component({
  selector: 'app-contact',
  imports: [IconComponent],
  templateUrl: './contact.component.html',
  host: { '[class.block]': "type() === 'item'" },
})
export class ContactComponent {
  private readonly contacts = inject(ContactQueries);
  private readonly cache = inject(QUERY_CLIENT);

  readonly info = input<ContactRecord>();
  readonly phone = input<string | null>();
  /** Shown instead of anything else. */
  readonly forceName = input<string | null>('');
  readonly onlyNumber = input(false);
  readonly type = input<'plain' | 'item' | 'tag' | 'chat'>('plain');
  readonly customId = input('');
  readonly onTap = output<ContactRecord | undefined>();

  protected readonly x = x;
  protected readonly contact = linkedSignal(this.info);
  protected readonly showName = computed(() => {
    const contact = this.onlyNumber() ? undefined : this.contact();
    if (this.forceName()) return this.forceName();
    return contact && contact.displayName !== contact.contactNumber
      ? (contact.shownName ?? contact.displayName)
      : phoneText(contact?.contactNumber ?? this.phone() ?? '');
  });
  /** A new picture under the old address shows at once. */
  private readonly isRandom = Math.random();
  protected readonly avatar = computed(() => {
    const picture = this.contact()?.contactImageUrl;
    return picture && `${picture}?ran=${this.isRandom}`;
  });

  constructor() {
    effect(() => void this.lookUp(this.phone()));
  }

  /** Without an answer the chip keeps what it shows. */
  private async lookUp(phone: string | null | undefined): Promise<void> {
    if (!phone) return;
    const found = await this.cache.ensureQueryData(this.contacts.contactByPhone(phone)).catch(() => null);
    if (found && phone === this.phone()) this.contact.set(found);
  }
}
