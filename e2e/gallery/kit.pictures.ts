import { pictures, unroll } from './gallery.ts';

pictures('kit', {
  everything: async (page) => {
    await page.goto('/kit');
    await unroll(page);
  },
  options: async (page) => {
    await page.goto('/kit');
    await page.locator('#KitDocument').click();
  },
  'options, searched': async (page) => {
    await page.goto('/kit');
    await page.locator('#KitCountry').click();
    await page.locator('#ModalSelectInputSearch').fill('col');
  },
});
