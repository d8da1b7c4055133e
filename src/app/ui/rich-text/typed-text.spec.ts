import { sanitize } from './sanitize';
import { showTyped } from './typed-text';

const shown = (text: string) => {
  const box = document.createElement('div');
  box.append(showTyped(sanitize(text)));
  return box.innerHTML;
};

it.each([
  ['Uno\r\ndos\n\ntres', 'Uno<br>dos<br><br>tres'],
  [
    'Lee https://tavlo.example/a?b=1&amp;c=2. Gracias',
    'Lee <a data-url="https://tavlo.example/a?b=1&amp;c=2" href="https://tavlo.example/a?b=1&amp;c=2">https://tavlo.example/a?b=1&amp;c=2</a>. Gracias',
  ],
  ['(FTP://a.co/x)', '(<a data-url="FTP://a.co/x">FTP://a.co/x</a>)'],
  ['<b title="https://a.co">http://</b> xhttps://a.co', '<b title="https://a.co">http://</b> xhttps://a.co'],
  [
    '&lt;img src=x onerror=steal()&gt; https://a.co/"onclick="x',
    '&lt;img src=x onerror=steal()&gt; <a data-url="https://a.co/" href="https://a.co/">https://a.co/</a>"onclick="x',
  ],
])('shows %j', (text, markup) => expect(shown(text)).toBe(markup));

it('reads a long run of signs in no time', () => {
  const before = performance.now();
  shown(`https://${'!'.repeat(50_000)} ${'https://'.repeat(5_000)}`);
  expect(performance.now() - before).toBeLessThan(1000);
});
