import { type ApiEnvelope, decipher, encipher, tripleDesKey } from './envelope';

type EncryptMode = 'TripleDES' | 'AES';

interface Strategy {
  encrypt(body: unknown): string | Promise<string>;
  decrypt(payload: string): string | Promise<string>;
}

const MODES: Record<EncryptMode, (key: string) => Strategy> = {
  TripleDES: (keyMaterial) => {
    const key = tripleDesKey(keyMaterial);
    return { encrypt: (body) => encipher(body, key), decrypt: (payload) => decipher(payload, key) };
  },
  AES: (keyMaterial) => new AesStrategy(keyMaterial),
};

/** The envelope cipher of the interceptor chain. */
export class PayloadCrypto {
  private static readonly instaces = new Map<string, PayloadCrypto>();
  private readonly strategy: Strategy;

  constructor(
    private readonly key: string,
    private readonly mode: EncryptMode,
    private readonly withTimestamp = false,
  ) {
    if (!(mode in MODES)) throw new Error(`Encrypt mode ${mode} not supported`);
    this.strategy = MODES[mode](key);
  }

  static getPayload(
    key: string,
    {
      instanceId = 'default-payload-instance',
      encryptMode = 'TripleDES' as EncryptMode,
      withTimestamp = false,
    } = {},
  ): PayloadCrypto {
    const kept = this.instaces.get(instanceId);
    if (kept?.key === key && kept.mode === encryptMode) return kept;
    const created = new PayloadCrypto(key, encryptMode, withTimestamp);
    this.instaces.set(instanceId, created);
    return created;
  }

  async encrypt(body: unknown): Promise<ApiEnvelope> {
    const stamped =
      this.withTimestamp && typeof body === 'object'
        ? { timestamp: Math.floor(Date.now() / 1000), ...body }
        : body;
    return { payload: await this.strategy.encrypt(stamped) };
  }

  async decrypt(payload: string): Promise<unknown> {
    const text = await this.strategy.decrypt(payload);
    try {
      return JSON.parse(text);
    } catch {
      return text;
    }
  }
}

/** AES-256-CBC; every message begins with its own initialisation vector. */
class AesStrategy implements Strategy {
  private readonly key: Promise<CryptoKey>;

  constructor(keyMaterial: string) {
    this.key = crypto.subtle
      .digest('SHA-256', new TextEncoder().encode(keyMaterial))
      .then((digest) => crypto.subtle.importKey('raw', digest, 'AES-CBC', false, ['encrypt', 'decrypt']));
  }

  async encrypt(body: unknown): Promise<string> {
    const iv = crypto.getRandomValues(new Uint8Array(16));
    const text = new TextEncoder().encode(JSON.stringify(body));
    const sealed = new Uint8Array(await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, await this.key, text));
    return btoa([...iv, ...sealed].map((byte) => String.fromCharCode(byte)).join(''));
  }

  async decrypt(payload: string): Promise<string> {
    const bytes = Uint8Array.from(atob(payload), (char) => char.charCodeAt(0));
    const algorithm = { name: 'AES-CBC', iv: bytes.slice(0, 16) };
    const text = await crypto.subtle.decrypt(algorithm, await this.key, bytes.slice(16));
    return new TextDecoder('utf-8', { fatal: true }).decode(text);
  }
}
