import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanProductTerms } from '@core/backend/loans/loans.types';
import { pesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { LOAN_CALCULATOR } from '@core/navigation/pages/loans';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

const LOGO = 'assets/images/credit/logo-zudu-hz.svg';
const REQUIREMENTS = [
  'Ser colombiano mayor de edad (18 años).',
  'Residir en Colombia.',
  'Tener un celular propio en el que podamos contactarte, con cámara, WhatsApp y mensajes de texto habilitados.',
  'Tener un correo electrónico personal.',
];
const STEPS = [
  'Ingresa el monto y el plazo que necesitas.',
  'Revisa las condiciones: valor de la cuota, tasa de interés y otros costos asociados.',
  'Si estás de acuerdo, completa el formulario.',
  'Lee y acepta el contrato, los términos y condiciones y la política de tratamiento de datos.',
];

/** What the lender offers, for who has never borrowed. */
@Component({
  selector: 'app-modal-slider-credit',
  hostDirectives: [OwnModalDirective],
  imports: [CAROUSEL],
  templateUrl: './slider-credit.modal.html',
  host: { class: 'flex flex-col' },
})
export class ModalSliderCreditComponent implements OnInit {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly moves = inject(Moves);
  private readonly overlay = inject(OwnModalDirective);

  readonly loan_product_id = input.required<string | number>();

  protected readonly logo = LOGO;
  protected readonly requirements = REQUIREMENTS;
  protected readonly steps = STEPS;
  protected readonly config = { speed: 200, pagination: { el: '#CreditSlidesBullets' } };
  protected readonly activeSlide = signal(0);
  private readonly loanTerms = signal<LoanProductTerms | null>(null);
  protected readonly features = computed(() => {
    const { min_amount = 0, max_amount = 0, max_steps = 0 } = this.loanTerms() ?? {};
    return [
      'Aprobación en minutos.',
      'Desembolso inmediato.',
      `Te prestamos desde ${pesos(min_amount)} hasta ${pesos(max_amount)}`,
      `Paga hasta en ${max_steps} ${max_steps > 1 ? 'cuotas' : 'cuota'}.`,
    ];
  });

  async ngOnInit(): Promise<void> {
    const product = { loan_product_id: this.loan_product_id() };
    try {
      this.loanTerms.set(await this.loading.during(() => this.credits.getTermsByProduct(product)));
    } catch (failure) {
      captureException('ModalSliderCreditComponent.ngOnInit', failure);
      await this.closeModal();
      await this.alerts.fromError(failure);
    }
  }

  protected closeModal = () => this.overlay.dismiss();

  protected readonly simulateLoan = oneAtATime(async () => {
    await this.moves.open(LOAN_CALCULATOR, { logo: LOGO });
    await this.closeModal();
  });
}
