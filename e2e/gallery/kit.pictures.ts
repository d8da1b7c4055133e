import { pictures, unroll } from './gallery.ts';

pictures('kit', {
  everything: async (page) => {
    await page.goto('/kit');
    await unroll(page);
  },
});
