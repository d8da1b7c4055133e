import { Component, computed, input } from '@angular/core';

/** Codes live for half an hour. */
const LIFE = 30 * 60;

/** A code within the ring of its time, round which a coin runs. */
@Component({
  selector: 'app-code-ring',
  template: `
    <svg
      viewBox="0 0 244 244"
      class="absolute inset-0 -rotate-90 fill-none"
      stroke-width="8"
      aria-hidden="true"
    >
      <circle cx="122" cy="122" r="114" class="fill-mint stroke-sunken" />
      <circle
        cx="122"
        cy="122"
        r="114"
        pathLength="1"
        stroke-linecap="round"
        class="stroke-brand [stroke-dasharray:calc(1-var(--gone))_1] [stroke-dashoffset:calc(var(--gone)*-1)]"
      />
    </svg>
    <span class="absolute inset-0 rotate-[calc(var(--gone)*360deg)]" aria-hidden="true">
      <img
        src="assets/images/coin.svg"
        alt=""
        class="absolute -top-2 left-1/2 size-8 -translate-x-1/2 rotate-[calc(var(--gone)*-360deg)]"
      />
    </span>
    <div class="relative">
      <b id="WithdrawalCode" class="block text-display money tracking-normal short:text-figure">{{
        code()
      }}</b>
      <span [class.invisible]="!seconds()">
        <span class="mt-1 block text-note text-ink-soft">Vence en</span>
        <b class="block text-h2 money text-brand" role="timer">{{ left() }}</b>
      </span>
    </div>
  `,
  host: {
    class: 'relative mx-auto grid aspect-square w-full max-w-61 place-items-center short:max-w-48',
    '[style.--gone]': 'gone()',
  },
})
export class CodeRingComponent {
  readonly code = input('');
  readonly seconds = input(0);

  protected readonly gone = computed(() => 1 - Math.min(1, this.seconds() / LIFE));
  protected readonly left = computed(() =>
    [this.seconds() / 60, this.seconds() % 60]
      .map((part) => String(Math.floor(part)).padStart(2, '0'))
      .join(' : '),
  );
}
