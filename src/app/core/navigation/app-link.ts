/** What an address "tavlo://…" names. */
export interface AppLink {
  path: string;
  /** The last value of each name. */
  params: Record<string, string>;
}

/** Cut by hand: browsers disagree on the path of an address whose scheme they do not know. */
export function appLink(url: string): AppLink | undefined {
  const [, path, query] = /^tavlo:\/\/([^?]*)\??(.*)$/i.exec(url) ?? [];
  return path === undefined ? undefined : { path, params: Object.fromEntries(new URLSearchParams(query)) };
}
