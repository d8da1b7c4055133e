import { withAddresses } from './contract-links';

it.each([
  ['<a>www.aliado.example/contrato</a>', 'https://www.aliado.example/contrato'],
  ['<a href="#">aliado.example</a>', 'https://aliado.example/'],
  ['<a href="https://aliado.example/uno">aquí</a>', 'https://aliado.example/uno'],
  ['<u data-url="aliado.example/dos">aquí</u>', 'https://aliado.example/dos'],
  ['<a href="https://otro.example">https://aliado.example/tres</a>', 'https://aliado.example/tres'],
  ['<a href="https://aliado.example/1.2">1.2</a>', 'https://aliado.example/1.2'],
  [
    '<a href="https://aliado.example/legal/contrato.pdf">contrato.pdf</a>',
    'https://aliado.example/legal/contrato.pdf',
  ],
  ['<a>https://aliado.example/contrato.pdf</a>', 'https://aliado.example/contrato.pdf'],
  ['<a href="javascript:alert(1.2)">lee esto</a>', undefined],
  ['<a href="mailto:hola@aliado.example">escríbenos</a>', undefined],
  [`<a>${'a-'.repeat(5000)} nada</a>`, undefined],
])('reads where %.60s leads', (markup, address) => {
  const shown = document.createElement('div');
  shown.innerHTML = withAddresses(markup);
  expect(shown.querySelector<HTMLElement>('a, u')!.dataset['url']).toBe(address);
});
