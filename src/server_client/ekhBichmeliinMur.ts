import { type EkhBichmeliinNer, ekhBichmeliinText } from './ekhBichmeluud';
import { ilgeeye, khariuniiJagsaalt } from './khariu';
import { KHOLBOKHZAM } from './kholbokhzam';

/** The first row of a stored query; null when it finds none, and after a failure. */
export async function ekhBichmeliinMur<Mur>(
  ner: EkhBichmeliinNer,
  utguud: Record<string, unknown>,
  khelber: { khaikhTalbaruud: string; khuudasniiKhemjee: number } = {
    khaikhTalbaruud: 'KHOCH,NER',
    khuudasniiKhemjee: 1,
  },
): Promise<Mur | null> {
  const khariu = await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, {
    ekhBichmel: ekhBichmeliinText(ner),
    utguud,
    ...khelber,
    khuudasniiDugaar: 0,
  });
  return khariuniiJagsaalt<Mur>(khariu)?.[0] ?? null;
}
