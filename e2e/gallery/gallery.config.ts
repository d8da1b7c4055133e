import { defineConfig } from '@playwright/test';
import config from '../../playwright.config.ts';

/** Each screen on a usual phone, and on a small one with large text. */
export default defineConfig({
  ...config,
  testDir: '.',
  testMatch: '*.pictures.ts',
  globalTeardown: './contact-sheet.ts',
  projects: [
    { name: 'phone', use: { viewport: { width: 390, height: 844 } }, metadata: { text: '100%' } },
    { name: 'small', use: { viewport: { width: 360, height: 640 } }, metadata: { text: '130%' } },
  ],
});
