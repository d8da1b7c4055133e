import { Component, inject, input } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';
import type { KeyResolution } from '../../backend/bre-b.types';
import type { Holder } from '../holder';
import { RecipientComponent } from '../recipient.component';

/** Who holds the key that was typed; closes with "confirmed" when the customer means them. */
@Component({
  selector: 'app-detail-transfer-modal',
  hostDirectives: [OwnModalDirective],
  imports: [RecipientComponent, SheetComponent],
  template: `
    <app-sheet>
      <h2 class="text-h2">Confirma los datos de envio</h2>
      <p class="mt-1 text-ink-soft">Estás por enviar a la siguiente llave:</p>
      <app-recipient class="mt-4 rounded-card bg-canvas px-4" [of]="holder()">
        {{ labels().aliasValue }}<br />{{ labels().bankName }}
      </app-recipient>
      <button class="mt-6 btn btn-main" (click)="overlay.dismiss('confirmed')">Continuar</button>
      <button class="mx-auto mt-3 btn btn-quiet" (click)="overlay.dismiss()">VOLVER</button>
    </app-sheet>
  `,
})
export class DetailTransferModal {
  protected readonly overlay = inject(OwnModalDirective);

  readonly holder = input.required<Holder>();
  readonly labels = input.required<KeyResolution['labels']>();
}
