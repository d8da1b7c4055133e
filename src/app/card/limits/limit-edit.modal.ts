import { Component, computed, inject, input, signal } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { AmountInputDirective } from '@ui/input/amount-input.directive';
import { TavloInputComponent } from '@ui/input/input.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { LIMIT_ROWS, type LimitKind, type LimitProblem } from './limit-rows';

/** Asks for a new limit; dismissed with it, in pesos, once nothing speaks against it. */
@Component({
  selector: 'app-limit-edit',
  hostDirectives: [OwnModalDirective],
  imports: [AmountInputDirective, FieldFaultComponent, TavloInputComponent],
  template: `
    <form class="rounded-sheet bg-surface p-6 pb-4" (submit)="$event.preventDefault(); change()">
      <h2 class="text-title text-brand">{{ row().header }}</h2>
      <tavlo-input
        class="mt-4"
        label="Ingresa el valor"
        prefix="$"
        inputmode="numeric"
        amountInput="10"
        [autofocus]="true"
        [id]="row().name"
        [(value)]="typed"
        (tavloChange)="problem.set(undefined)"
      />
      <app-field-fault [text]="problem()?.text" />
      <div class="mt-4 flex flex-wrap justify-end">
        <button type="button" id="ModalamountBtnCancel" class="btn btn-quiet" (click)="overlay.dismiss()">
          Cancelar
        </button>
        <button type="submit" id="ModalamountBtnChange" class="btn btn-quiet">Cambiar</button>
      </div>
    </form>
  `,
})
export class LimitEditModal {
  protected readonly overlay = inject(OwnModalDirective);
  private readonly alerts = inject(AlertModalController);

  readonly kind = input.required<LimitKind>();
  readonly check = input.required<(typed: string) => LimitProblem | undefined>();

  protected readonly row = computed(() => LIMIT_ROWS[this.kind()]);
  /** With the points of thousands. */
  protected readonly typed = signal('');
  protected readonly problem = signal<LimitProblem | undefined>(undefined);

  protected change(): void {
    const amount = this.typed().replaceAll('.', '');
    const problem = this.check()(amount);
    this.problem.set(problem);
    if (problem)
      void this.alerts.open({ type: 'error', title: 'Error', message: problem.card, actions: 'ok' });
    else void this.overlay.dismiss(Number(amount));
  }
}
