import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { Pages } from './pages';

class Page {}

it('finds pages through lazily loaded tables, and neither redirects nor the page for all others', async () => {
  const home = [
    { path: '', component: Page },
    { path: 'my-money', pathMatch: 'full' as const, redirectTo: '/home' },
    { path: '', loadChildren: async () => [{ path: 'my-money/list-contact', component: Page }] },
    { path: 'goal', component: Page },
  ];
  const anyOther = { path: '**', component: Page };
  const routes = [
    { path: 'home', loadChildren: async () => home },
    { path: 'home', children: [anyOther] },
    anyOther,
  ];
  TestBed.configureTestingModule({ providers: [provideRouter(routes)] });

  const pages = ['home', 'home/my-money/list-contact', 'home/goal', undefined];
  const missing = ['home/my-money', 'home/goal-list', 'home/goal/31', 'visa'];
  const entries = [...missing, ...pages].map((page) => ({ page }));
  expect(await TestBed.inject(Pages).existing(entries)).toEqual(pages.map((page) => ({ page })));
});
