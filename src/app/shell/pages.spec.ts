import type { Routes } from '@angular/router';
import * as account from '@core/navigation/pages/account';
import * as bank from '@core/navigation/pages/bank';
import * as breb from '@core/navigation/pages/breb';
import * as card from '@core/navigation/pages/card';
import * as cash from '@core/navigation/pages/cash';
import * as communities from '@core/navigation/pages/communities';
import * as home from '@core/navigation/pages/home';
import * as loans from '@core/navigation/pages/loans';
import * as registration from '@core/navigation/pages/registration';
import * as roots from '@core/navigation/pages/roots';
import * as savings from '@core/navigation/pages/savings';
import * as transfers from '@core/navigation/pages/transfers';
import { MONEY_PIN } from '@flows/pin/money-pin';
import * as steps from '@flows/steps/step-pages';
import { REGISTER_ROUTES } from '../auth/register/register.routes';
import { APP_ROUTES } from './app.routes';
import { SIGNED_IN_ROUTES } from './signed-in.routes';

const TABLES: Record<string, Routes> = { ...SIGNED_IN_ROUTES, register: REGISTER_ROUTES };

/** Whether a page stands at an address; what stands for all others does not count. */
const has = (routes: Routes, address: string): boolean =>
  routes.some(({ path, redirectTo, children, loadChildren }) => {
    if (path === undefined || path === '**' || redirectTo !== undefined) return false;
    if (!`${address}/`.startsWith(path && `${path}/`)) return false;
    const rest = path ? address.slice(path.length + 1) : address;
    const below = children ?? (loadChildren && TABLES[path]);
    return below ? has(below, rest) : !rest;
  });

const pages = [
  account,
  bank,
  breb,
  card,
  cash,
  communities,
  home,
  loans,
  registration,
  roots,
  savings,
  transfers,
  steps,
  { MONEY_PIN },
]
  .flatMap((records) => Object.entries(records))
  .flatMap(([name, record]) => ('address' in record ? [[name, record.address] as const] : []));

it.each(pages)('leads to a page: %s', (_, address) => {
  expect(has(APP_ROUTES, address)).toBe(true);
});
