import type { Sandbox } from '../sandbox.ts';

/** A page of the outside world; forms come back to it with their fields. */
export type Page = (query: URLSearchParams, sandbox: Sandbox) => Response;

const MARKS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Text that is shown as it is. */
export const plain = (value: unknown) => String(value ?? '').replace(/[&<>"]/g, (mark) => MARKS[mark]!);

export const html = (title: string, body: string) =>
  new Response(
    `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { max-width: 40rem; margin: 0 auto; padding: 1.25rem; background: #f3f8f5; color: #001b24;
    font: 1rem/1.5 'Figtree Variable', system-ui, sans-serif }
  h1 { font-size: 1.625rem; line-height: 2rem; letter-spacing: -.02em }
  h2 { margin: 2rem 0 .5rem; font-size: 1.25rem }
  form { display: grid; gap: .75rem; margin: 1rem 0 }
  label { display: grid; color: #42555b; font-size: .875rem }
  input, select { padding: .75rem; border: 1px solid #74888a; border-radius: .875rem; background: #fff; font: inherit }
  button { padding: .875rem; border: 0; border-radius: 99px; background: #004b40; color: #fff; font: inherit; font-weight: 600 }
  button.soft { background: #e0f4ea; color: #004b40 }
  table { width: 100%; border-spacing: 0; font-size: .875rem }
  td { padding: .5rem .5rem .5rem 0; border-top: 1px solid #dde8e2; vertical-align: top; white-space: nowrap }
  td:last-child { white-space: normal; overflow-wrap: anywhere }
</style>
<h1>${title}</h1>
${body}`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

/** The page speaks to the phone that a browser plays, as a real one would through links and messages. */
export const script = (code: string) => `<script>${code.replaceAll('</', '<\\/')}</script>`;

/** What a button runs to close the page; in front of the application it also ends there. */
export const CLOSE = 'window.close()';
