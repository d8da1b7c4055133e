/** An address as people write it: "https://www.tavlo.example/ayuda" becomes "tavlo.example/ayuda". */
export const writtenAddress = (url: string): string => url.replace(/^(https?:)?\/+(www\.)?/, '');
