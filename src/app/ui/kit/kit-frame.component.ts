/*
 * Supplies the sample rows for the headers, notes, empty and failure states and other page parts
 * on display; the markup stands in its own template. The icons are imported as SVG text, not as
 * addresses, so a row carries the drawing itself.
 */
import { Component } from '@angular/core';
import incoming from '@phosphor-icons/core/bold/arrow-down-bold.svg' with { loader: 'text' };
import outgoing from '@phosphor-icons/core/bold/arrow-up-bold.svg' with { loader: 'text' };
import clock from '@phosphor-icons/core/bold/clock-bold.svg' with { loader: 'text' };
import { TavloHeaderV2Component } from '../header/header-v2.component';
import { TavloHeaderComponent } from '../header/header.component';
import { IconComponent } from '../icon/icon.component';
import { EmptyStateComponent } from '../page/empty-state.component';
import { FactComponent } from '../page/fact.component';
import { FailureStateComponent } from '../page/failure-state.component';
import { NoteComponent } from '../page/note.component';
import { RetryComponent } from '../page/retry.component';
import { SkeletonComponent } from '../page/skeleton.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-frame',
  imports: [
    EmptyStateComponent,
    FactComponent,
    FailureStateComponent,
    IconComponent,
    KitSectionComponent,
    NoteComponent,
    RetryComponent,
    SkeletonComponent,
    TavloHeaderComponent,
    TavloHeaderV2Component,
  ],
  host: { class: 'contents' },
  templateUrl: './kit-frame.component.html',
})
export class KitFrameComponent {
  /**
   * `plate` and `tone` are optional: the first row has neither, the third only a plate. TypeScript
   * merges the literals into one row type where both may be undefined, so the template can read
   * them on every row. The amounts are finished text, sign and points included; changing one means
   * writing it out by hand.
   */
  protected readonly rows = [
    { icon: outgoing, title: 'Laura Gómez', note: 'Hoy, 3:16 p. m.', amount: '-$150.000' },
    {
      icon: incoming,
      title: 'Quib C. Andino',
      note: 'Ayer, 3:16 p. m.',
      amount: '+$950',
      plate: 'bg-success-soft text-success',
      tone: 'text-success',
    },
    {
      icon: clock,
      title: 'Banco del Valle',
      note: 'Transferencia en proceso',
      amount: '-$80.000',
      plate: 'bg-warning-soft text-warning',
    },
  ];
}
