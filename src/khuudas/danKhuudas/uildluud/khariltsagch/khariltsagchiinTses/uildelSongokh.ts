import { APPZAM } from '#/server_client/appzam';
import { urdKhuudas, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import type { Uildel } from '../../../../undsen/uildliinTses';
import { type KhyanaltAsuult, yavtsiinKhyanaltruuShiljikh } from '../../khyanalt/khyanaltNeekh';
import {
  barimtiinMedeelelDuudya,
  barimtiinMedeelelDuudya_tugeegch,
  barimtiinMedeelelDuudya_tugeegch_butsaalt,
  butsaaltiinMedeelelDuudya,
  khariltsagchiinBarimtuudAvya_tugeegch_butsaalt_savBaglaa,
} from '../../shiidverlekhBarimtuud/barimtAvya';
import {
  barimtiinTulburiinKhelber,
  butsaaltiinMedeelelDuudyaKhariu,
  khariltsagchiinButsaaltSavBaglaaniiBarimtuudKhariu,
  khariltsagchiinZakhialgiinMedeelelKhariu,
  miniiSagsruuShiljikh,
  tugeegch_khariuFunc,
} from '../../shiidverlekhBarimtuud/barimtNeekh';
import { nukhtsuluurKhudaldakhEsekh, type UildliinUrDun } from './durem';

const TSES = APPZAM.UILDLUUD.KhariltsagchiinTses;

/** The customer's documents of today in sales monitoring, which leads back here. */
export function unuudriinBarimtuudNeekh(
  khariltsagch: Khariltsagch,
  garchig: string,
  asuult: Pick<KhyanaltAsuult, 'barimtiinTurul' | 'turul' | 'suuldKhiigdsenUildel'>,
): void {
  yavtsiinKhyanaltruuShiljikh(garchig, ognooText(), {
    ...asuult,
    khoch: tuluvAvya().nevtersenKhereglegch ?? '',
    duriinKhailt: khariltsagch.Khoch,
    butsakhKhuudas: TSES,
  });
}

/** Opens what comes only if the user still waits for it: he may have gone on, or tapped twice. */
export function khuleejBaigaaBol<Irsen extends unknown[], T>(neekh: (...irsen: Irsen) => T) {
  const [khuudas, { zochilsonKhariltsagch, songogdsonTsesniiNer }] = [urdKhuudas(), tuluvAvya()];
  return (...irsen: Irsen): T | undefined => {
    const odoo = tuluvAvya();
    if (
      urdKhuudas() === khuudas &&
      odoo.zochilsonKhariltsagch === zochilsonKhariltsagch &&
      odoo.songogdsonTsesniiNer === songogdsonTsesniiNer
    )
      return neekh(...irsen);
  };
}

/** Carries a tap on a row out; ends when what it fetches has come. */
export async function uildelKhiikh(
  uildel: Uildel,
  khariltsagch: Khariltsagch,
  urDun: UildliinUrDun,
): Promise<void> {
  const { khandakhErkh, nukhtsulIrsenEsekh } = tuluvAvya();
  if (!nukhtsulIrsenEsekh && nukhtsuluurKhudaldakhEsekh(uildel.ner, khandakhErkh!.buleg))
    // After what the client says of a lost connection, which comes a moment later and would take its place.
    return void setTimeout(() =>
      sonorduulgaKharuulakh('Анхаар', 'Харилцагчийн төлбөрийн нөхцөл ирсэнгүй. Дахин оролдоно уу!'),
    );
  switch (urDun.turul) {
    case 'khuudas':
      if (uildel.zam)
        utgaarIrsenZamiigNeekh(
          uildel.zam,
          uildel.nemeltMedeelel && { nemeltMedeelel: uildel.nemeltMedeelel },
        );
      return;
    case 'baikhgui':
      return;
    case 'ekhleedButsaalt':
      return sonorduulgaKharuulakh('', `Эхлээд '${tsesniiKhoch.BUTSAALT_AVAKH}' үйлдлийг хийнэ үү!`);
    case 'khyanalt':
      return unuudriinBarimtuudNeekh(khariltsagch, urDun.garchig, urDun.asuult);
    case 'khtZakhialga':
      return barimtiinMedeelelDuudya(
        khariltsagch.Khoch,
        '',
        khuleejBaigaaBol((barimt) => {
          if (urDun.gorim === 'zasakh')
            return khariltsagchiinZakhialgiinMedeelelKhariu(barimt, 'zasakh', TSES);
          miniiSagsruuShiljikh({
            tsugluulsanBaraa: barimt.baraanuud ?? null,
            tulburiinKhelber: barimtiinTulburiinKhelber(barimt),
            khargalzakhMedeelel: barimt,
            ajillakhGorim: 'kharakh',
            butsakhKhuudas: TSES,
          });
        }),
      );
    case 'khtButsaalt':
      return butsaaltiinMedeelelDuudya(
        { barimtiinKhoch: urDun.barimtiinKhoch },
        khuleejBaigaaBol((barimt) => butsaaltiinMedeelelDuudyaKhariu(barimt, TSES)),
      );
    case 'tugZakhialga':
      return barimtiinMedeelelDuudya_tugeegch(
        urDun.barimtiinKhoch,
        khuleejBaigaaBol((barimt) => {
          tugeegch_khariuFunc(true, barimt);
        }),
      );
    case 'tugButsaalt':
      return barimtiinMedeelelDuudya_tugeegch_butsaalt(
        urDun.barimtiinKhoch,
        khuleejBaigaaBol((barimt, tsesneesIruulsenBarimtiinKhoch) => {
          tugeegch_khariuFunc(true, barimt, { butsakhKhuudas: TSES, tsesneesIruulsenBarimtiinKhoch });
        }),
      );
    case 'savlagaa':
      return khariltsagchiinBarimtuudAvya_tugeegch_butsaalt_savBaglaa(
        khuleejBaigaaBol(khariltsagchiinButsaaltSavBaglaaniiBarimtuudKhariu),
      );
  }
}
