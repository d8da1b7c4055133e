import { type Call, join, registered, signedIn } from '../../operations.ts';

/** A short tone, as the kiosk would hear it. */
function sound(): string {
  const rate = 8000;
  const samples = Uint8Array.from(
    { length: rate / 2 },
    (_, index) => 128 + 60 * Math.sin((index * 2 * Math.PI * 880) / rate),
  );
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + samples.length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(rate, 24);
  head.writeUInt32LE(rate, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.write('data', 36);
  head.writeUInt32LE(samples.length, 40);
  return `data:audio/wav;base64,${Buffer.concat([head, samples]).toString('base64')}`;
}

/** The piggy-bank kiosk knows a customer by a sound. */
export const kioskOperations = join(
  {
    'POST settings/generateultrasoundoutside': ({ body }: Call<{ phone_number: string }>, world) => {
      registered(body.phone_number, world);
      return sound();
    },
  },
  signedIn({
    'GET settings/generateultrasound': () => sound(),
  }),
);
