import DOMPurify from 'dompurify';

const TAGS = `a abbr b big blockquote br caption center cite code col colgroup dd del div dl dt em figcaption
  figure font footer h1 h2 h3 h4 h5 h6 header hr i img ins li main mark ol p pre s section small span strike
  strong sub sup table tbody td tfoot th thead tr u ul`;
const ATTRIBUTES = `align alt class color colspan data-url height href rowspan src start style title valign width`;

const OPTIONS = {
  ALLOWED_TAGS: TAGS.split(/\s+/),
  ALLOWED_ATTR: ATTRIBUTES.split(/\s+/),
  ALLOW_ARIA_ATTR: false,
  ALLOW_DATA_ATTR: false,
  /** Web pages, mail, telephone, and files of the application itself. */
  ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
  RETURN_DOM_FRAGMENT: true,
} as const;

/** Markup from outside, without anything that runs, asks for input or leads elsewhere than links may. */
export const sanitize = (markup: string): DocumentFragment =>
  DOMPurify.sanitize(markup, OPTIONS) ?? new DocumentFragment();

const LINKLESS = { ...OPTIONS, FORBID_TAGS: ['a', 'img'], FORBID_ATTR: ['data-url'] };

/** The same for a text into which other customers write: it leads nowhere, and fetches no pictures. */
export function sanitizeLinkless(markup: string): DocumentFragment {
  const text = DOMPurify.sanitize(markup, LINKLESS) ?? new DocumentFragment();
  for (const styled of text.querySelectorAll('[style]'))
    // A backslash can spell them otherwise.
    if (/url|image|\\/i.test(styled.getAttribute('style')!)) styled.removeAttribute('style');
  return text;
}
