/**
 * The phone's TextDecoder knows UTF-8 only, and the reader of PNG pictures makes one for latin1 as soon as it is
 * loaded. Call this before.
 */
export function latin1Nemekh(): void {
  try {
    new TextDecoder('latin1');
  } catch {
    const Undsen = globalThis.TextDecoder;
    const latin1 = {
      encoding: 'latin1',
      decode: (bait: Uint8Array) => Array.from(bait, (b) => String.fromCharCode(b)).join(''),
    };
    function Decoder(ner?: string, songolt?: TextDecoderOptions) {
      return ner === 'latin1' ? latin1 : new Undsen(ner, songolt);
    }
    globalThis.TextDecoder = Decoder as unknown as typeof TextDecoder;
  }
}
