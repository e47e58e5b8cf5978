import { EKHBICHMELUUD, ekhBichmeliinText } from './ekhBichmeluud';
import { ilgeeye, khariuniiJagsaalt } from './khariu';
import { KHOLBOKHZAM } from './kholbokhzam';
import { tuluvAvya } from './tuluv';
import { zuragAvya } from './zurag';

/**
 * The stored signature of the logged-in employee as a PNG data address, null when there is none. Rejected when
 * that can't be told: the employee may well have a signature then.
 */
export async function ajiltniiGariinUsgiinZuragAvya(): Promise<string | null> {
  const asuulga = {
    ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.AJILTNII_GARIIN_USEG),
    utguud: { '{ajiltniiKhoch}': tuluvAvya().khandakhErkh?.ajiltniiKhoch },
    khaikhTalbaruud: '',
    khuudasniiKhemjee: 1,
    khuudasniiDugaar: 0,
  };
  const muruud = khariuniiJagsaalt<{ GARIINUSGIINZAM?: string | null }>(
    await ilgeeye(KHOLBOKHZAM.EKHBICHMEL, asuulga, { engiin: true }),
  );
  if (!muruud) throw new Error('Гарын үсгийн асуулга амжилтгүй');
  const zam = muruud[0]?.GARIINUSGIINZAM;
  if (!zam) return null;
  return new Promise((resolve, reject) =>
    zuragAvya(zam, (_, zurag) =>
      zurag
        ? resolve(`data:image/png;base64,${zurag}`)
        : reject(new Error('Гарын үсгийн зургийг татаж чадсангүй')),
    ),
  );
}
