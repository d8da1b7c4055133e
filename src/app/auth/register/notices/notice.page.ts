import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { TavloButtonComponent } from '@ui/button/button.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoticeComponent } from './notice.component';

export const NOTICES = {
  inReview: {
    heading: 'Nuestro equipo está revisando la información',
    text: 'Te informaremos en cuanto hayamos completado el proceso.',
    picture: 'assets/icon/register/document-review.svg',
  },
  declined: {
    heading: 'No pudimos verificar tu información',
    text: 'Asegúrate de que los documentos sean claros y válidos. Revisa los datos ingresados y vuelve a intentarlo',
    picture: 'assets/icon/register/document-error.svg',
  },
};

/** Where a registration rests or ends: `{ path: '…', component: NoticePage, data: { notice: NOTICES.declined } }` */
@Component({
  selector: 'app-notice-page',
  imports: [FooterComponent, NoticeComponent, TavloButtonComponent],
  template: `
    <app-notice [heading]="notice().heading" [text]="notice().text" [picture]="notice().picture" />
    <app-footer>
      <tavlo-button id="InReviewBtn" class="w-full" (tap)="handleHome()">ENTENDIDO</tavlo-button>
    </app-footer>
  `,
})
export class NoticePage {
  private readonly moves = inject(Moves);

  readonly notice = input.required<(typeof NOTICES)[keyof typeof NOTICES]>();

  protected handleHome = () => this.moves.toCarousel();
}
