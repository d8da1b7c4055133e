import { TestBed } from '@angular/core/testing';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { CofresListaComponent } from './cofres-lista.component';
import { PartnerGate } from './partner-gate';

const vault = { vault_id: 9, type_vault: 3, name_vault: 'Fondo', balance: 1500, vault_status: 1 };
const waiting = { ...vault, vault_status: 3, vault_status_desc: 'En validación' };

it.each<[string, object, string, unknown[]]>([
  ['a pocket', { estado: 'ACTIVAS', dataActivo: vault }, 'Saldo$1.500', ['detail']],
  ['one that waits', { estado: 'ACTIVAS', dataActivo: waiting }, 'EstadoEn validación', [9, COMMUNITIES]],
  ['one to join', { estado: 'INACTIVAS', dataInactivo: waiting }, 'EstadoDisponible', ['detail']],
])('shows %s, and where it leads', (_, inputs, text, opened) => {
  const reached: unknown[] = [];
  const partner = { open: (...given: unknown[]) => reached.push(...given) };
  TestBed.configureTestingModule({ providers: [{ provide: PartnerGate, useValue: partner }] });
  const card = TestBed.createComponent(CofresListaComponent);
  for (const [name, value] of Object.entries(inputs)) card.componentRef.setInput(name, value as VaultRecord);
  card.componentInstance.verDetalle.subscribe(() => reached.push('detail'));
  card.detectChanges();
  const page = card.nativeElement as HTMLElement;
  expect(page.querySelector('dl')!.textContent.trim()).toBe(text);
  page.querySelector('button')!.click();
  expect(reached).toEqual(opened);
});
