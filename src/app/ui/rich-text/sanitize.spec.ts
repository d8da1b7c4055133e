import { sanitize, sanitizeLinkless } from './sanitize';

const clean = (markup: string, disarm = sanitize) => {
  const box = document.createElement('div');
  box.append(disarm(markup));
  return box.innerHTML;
};

it.each([
  '<p class="title" style="color: red">Hola <b>Ana</b><br></p>',
  '<a href="https://tavlo.example/a?b=1">ver</a> <a href="mailto:a@b.co">correo</a> <a href="tel:+57300">llamar</a>',
  '<img src="assets/images/abono.svg" alt="" width="40">',
  '<b data-url="https://tavlo.example">aquí</b>',
  '<table><tbody><tr><td colspan="2">1</td></tr></tbody></table>',
])('keeps %s', (markup) => expect(clean(markup)).toBe(markup));

it.each([
  ['<script>steal()</script>Hola', 'Hola'],
  ['<img src="x" onerror="steal()">', '<img src="x">'],
  ['<svg><animate onbegin=steal() attributeName=x></svg>Hola', 'Hola'],
  ['<iframe src="https://evil.example"></iframe>Hola', 'Hola'],
  ['<form action="https://evil.example">PIN <input name="pin"><button>OK</button></form>', 'PIN OK'],
  ['<style>body{display:none}</style><p>Hola</p>', '<p>Hola</p>'],
  ['<a href="javascript:steal()">ver</a>', '<a>ver</a>'],
  ['<a href=" java\nscript:steal()">ver</a>', '<a>ver</a>'],
  ['<a href="tavlo://pagar">ver</a>', '<a>ver</a>'],
  ['<b data-url="javascript:steal()" data-x="1" id="HomeBtn">ver</b>', '<b>ver</b>'],
  ['<a href="data:text/html,<script>steal()</script>">ver</a>', '<a>ver</a>'],
  ['<math><mtext><table><mglyph><style><img src=x onerror=steal()>', ''],
])('disarms %s', (markup, left) => expect(clean(markup)).toBe(left));

it.each([
  [
    '<span class="subject">“<a href="https://evil.example">Gana</a>”</span>',
    '<span class="subject">“Gana”</span>',
  ],
  ['<b data-url="https://evil.example">aquí</b><img src="https://evil.example/1.png">', '<b>aquí</b>'],
  ['<p style="color: red">Hola</p>', '<p style="color: red">Hola</p>'],
  ['<p style="background: u\\72l(https://evil.example/1.png)">Hola</p>', '<p>Hola</p>'],
])('leaves neither links nor pictures in %s', (markup, left) =>
  expect(clean(markup, sanitizeLinkless)).toBe(left),
);
