import { environment } from '@environment';
import { decipher, encipher, spelledTripleDesKey } from './envelope';

/** Only texts that look like JSON are parsed: "true" and "42" stay texts. */
const JSON_TEXT = /^(\{|\[|null|")/i;

/** The envelope cipher of the promise-returning clients, with the key of one platform. */
export class PayloadCipher {
  constructor(
    private readonly data: unknown,
    private readonly platform: 'android' | 'ios',
  ) {}

  encript = (): string => encipher(this.data, this.genKey());

  decrypt(): unknown {
    const text = decipher(this.data as string, this.genKey());
    return JSON_TEXT.test(text) ? JSON.parse(text) : text;
  }

  genKey = (): string => spelledTripleDesKey(environment[this.platform].KEY);
}
