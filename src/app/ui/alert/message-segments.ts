interface MessageSegment {
  tag: 'none' | 'strong' | 'webview' | 'lineBreak';
  message: string;
  href?: string;
}

/** "Llama al ##018000## o [escríbenos](mailto:…)", line by line. */
export const messageSegments = (text: string): MessageSegment[] =>
  // Each cut leaves what it captured at the odd places.
  text.split(/##([^#]+)##/).flatMap((run, at) => linked(run, at % 2 ? 'strong' : 'none'));

function linked(run: string, tag: 'none' | 'strong'): MessageSegment[] {
  const pieces = run.split(/\[([^[\]]+)\]\(([^()]+)\)/);
  return pieces.flatMap((message, at) => {
    if (at % 3 === 0) return lines(message, tag);
    return at % 3 === 1 ? [{ tag: 'webview' as const, message, href: pieces[at + 1] }] : [];
  });
}

const lines = (text: string, tag: 'none' | 'strong'): MessageSegment[] =>
  text
    .split('\n')
    .flatMap((message, at) => [
      ...(at ? [{ tag: 'lineBreak' as const, message: '' }] : []),
      { tag, message },
    ]);
