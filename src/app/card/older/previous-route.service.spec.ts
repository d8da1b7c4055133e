import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { PreviousRouteService } from './previous-route.service';

it('knows where the customer was, once two pages have arrived', async () => {
  const routes = [
    { path: 'old', redirectTo: 'a' },
    { path: '**', children: [] },
  ];
  TestBed.configureTestingModule({ providers: [provideRouter(routes)] });
  const [service, router] = [TestBed.inject(PreviousRouteService), TestBed.inject(Router)];
  const seen = () => [service.getPreviousUrl(), service.getCurrentUrl()];
  await router.navigateByUrl('/old?x=1');
  expect(seen()).toEqual(['', '']);
  await router.navigateByUrl('/b');
  expect(seen()).toEqual(['/a?x=1', '/b']);
});
