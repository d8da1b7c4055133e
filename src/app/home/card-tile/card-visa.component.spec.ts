import { TestBed } from '@angular/core/testing';
import type { CardTileInfo } from './card-tile';
import { CardVisaComponent } from './card-visa.component';

function draw(cardInfo: CardTileInfo, inputs: { lastItem?: boolean; onlyOne?: boolean } = {}) {
  const fixture = TestBed.createComponent(CardVisaComponent);
  const taps: string[] = [];
  fixture.componentInstance.theAction.subscribe(() => taps.push('first'));
  fixture.componentInstance.theSecondAction.subscribe(() => taps.push('second'));
  for (const [name, value] of Object.entries({ cardInfo, ...inputs }))
    fixture.componentRef.setInput(name, value);
  fixture.detectChanges();
  const tile = fixture.nativeElement as HTMLElement;
  return { tile, taps, buttons: [...tile.querySelectorAll('button')] };
}

const data = { number: '4111', expeditionDate: '12/30', cvv: '123' };

it.each<[CardTileInfo, string, string[]]>([
  [{ type: 'normal', text: 'Lista' }, 'Lista', ['first']],
  [{ type: 'normal-booth', text: 'Recoge' }, 'Recoge', ['first']],
  [{ type: 'transaction', title: 'Compra', price: '12000' }, '$ 12.000', ['first']],
  [{ type: 'transaction-white', title: 'Compra', price: 1234.5 }, '$ 1.234,50', ['first']],
  [{ type: 'transaction', price: 0 }, '$ 0', ['first']],
  [{ type: 'card-hide', data }, 'Ver', ['second', 'first', 'second']],
  [{ type: 'card-show', data }, 'Ocultar', ['second', 'first', 'second']],
  [{ type: 'to-active', text: 'En camino', btnText: 'ACTIVAR' }, 'En camino ACTIVAR', ['first']],
  [{ type: 'other', text: 'Nada' }, '', []],
])('draws %j', (info, text, expected) => {
  const record = structuredClone(info);
  const { tile, taps, buttons } = draw(info);
  expect(tile.textContent.replace(/\s+/g, ' ')).toContain(text);
  for (const button of buttons) button.click();
  expect(taps).toEqual(expected);
  expect(info).toEqual(record);
});

it('does nothing on a tap beside the link of a locked card', () => {
  const { tile, taps } = draw({ type: 'to-unlock-physic', text: 'Bloqueada', btnText: 'DESBLOQUEAR' });
  tile.querySelector<HTMLElement>('#HomePUnlock')!.click();
  expect(taps).toEqual([]);
});
