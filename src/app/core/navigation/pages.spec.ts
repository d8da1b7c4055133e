import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { page } from './page';
import { Pages } from './pages';

class SomePage {}

it('finds pages in tables that arrived later, and neither redirects nor the page for all others', () => {
  const home = [
    { path: '', component: SomePage },
    { path: 'my-money', pathMatch: 'full' as const, redirectTo: '/home' },
    { path: '', children: [{ path: 'my-money/list-contact', component: SomePage }] },
    { path: 'goal', component: SomePage },
  ];
  const anyOther = { path: '**', component: SomePage };
  const routes = [
    { path: 'home', loadChildren: async () => home },
    { path: 'home', children: [anyOther] },
    anyOther,
  ];
  TestBed.configureTestingModule({ providers: [provideRouter(routes)] });
  const pages = TestBed.inject(Pages);
  pages.learn('home', home);

  const entry = (address: string) => ({ page: page(address) });
  const present = [...['home', 'home/my-money/list-contact', 'home/goal'].map(entry), { page: undefined }];
  const missing = ['home/my-money', 'home/goal-list', 'home/goal/31', 'visa'].map(entry);
  expect(pages.existing([...missing, ...present])).toEqual(present);
});
