import { messageSegments } from './message-segments';

const written = (text: string) =>
  messageSegments(text).map(({ tag, message, href }) => `${tag}:${message}${href ? `>${href}` : ''}`);

it.each([
  ['Hola', ['none:Hola']],
  ['El ##+57 300## ya está', ['none:El ', 'strong:+57 300', 'none: ya está']],
  ['##Ojo##', ['none:', 'strong:Ojo', 'none:']],
  [
    'Lee [la ayuda](https://a.co) o\nllama',
    ['none:Lee ', 'webview:la ayuda>https://a.co', 'none: o', 'lineBreak:', 'none:llama'],
  ],
  ['#1 [sin enlace] (x)', ['none:#1 [sin enlace] (x)']],
])('cuts %j', (text, segments) => expect(written(text)).toEqual(segments));
