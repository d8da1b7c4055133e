import type { Page } from '@playwright/test';
import { openSignedIn } from '../signed-in.ts';
import { answer, refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const visit = async (page: Page, path: string) => {
  await page.goto('/');
  await page.waitForURL(/pin-insert|onboarding/);
  await page.evaluate((path) => window.device.go(path), path);
};

pictures('shell', {
  'without a connection': async (page) => {
    await visit(page, '/disconnected?isExpired=false');
    await page.getByRole('button', { name: 'Intentar de nuevo' }).waitFor();
  },
  'expired session': async (page) => {
    await visit(page, '/disconnected?isExpired=true');
    await page.getByRole('button', { name: 'Salir' }).waitFor();
  },
  'outdated version': async (page, sandbox) => {
    sandbox.next('apps/checkVersion', { answer: answer({ updated: false }) });
    await page.goto('/');
    await page.getByRole('button', { name: 'ACTUALIZAR' }).waitFor();
  },
  'outside page in a frame': async (page, sandbox) => {
    const address = '/dashboard-menu/home/webview?typeOfWebView=iframe&urlToOpen=/outside/aliado';
    await openSignedIn(page, sandbox, address);
    await page.frameLocator('iframe').getByRole('heading').waitFor();
  },
  'outside page, handshake refused': async (page, sandbox) => {
    sandbox.next('thirdparty/request_handshake', {
      answer: refuse(409, 'PARTNER', 'Aliado no disponible|Intenta más tarde.'),
    });
    await openSignedIn(page, sandbox, '/dashboard-menu/home/webview?typeOfWebView=iframe-handshake');
    await page.getByText('Aliado no disponible').waitFor();
  },
});
