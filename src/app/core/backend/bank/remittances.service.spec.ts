import { TestBed } from '@angular/core/testing';
import { RemittancesService } from './remittances.service';

it.each([
  [
    { name: 'Ana', id: 4, country: 'Colombia' },
    'INFORMACIÓN PARA ENVIO\nNombre: Ana\nPaís de destino: Colombia\n',
  ],
  [null, ''],
])('shares %j as a text', (info, text) => {
  expect(TestBed.inject(RemittancesService).formatDataForSharing(info)).toBe(text);
});
