import { asuuya } from '#/platform/sanuulga';
import { APPZAM } from '#/server_client/appzam';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { sonorduulgaKharuulakh, tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { Khariltsagch } from '#/server_client/turul';
import { yavtsiinKhyanaltruuShiljikh } from '../../khyanalt/khyanaltNeekh';
import { zakhialgaTsutslagdsanEsekh } from '../khariltsagchiinMur';
import { daraltShiidye, type KharakhTurul, NADAD_OIR, TULUVLUGUUT_BUS } from './durem';

const { UILDLUUD } = APPZAM;

interface Orchin {
  kharakhTurul?: KharakhTurul;
  tsegguiKhariltsagchid: boolean;
  etsegTurul: number;
  /** The user wants to say where the customer is. */
  tsegSongokh: (khariltsagch: Khariltsagch) => void;
}

/** A tap on a customer: he is visited now, unless the role or the list says otherwise. */
export async function khariltsagchSongokh(khariltsagch: Khariltsagch, orchin: Orchin): Promise<void> {
  const { khandakhErkh, nevtersenKhereglegch, TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud } =
    tuluvAvya();
  const urDun = daraltShiidye(khariltsagch, {
    ...orchin,
    buleg: khandakhErkh!.buleg,
    avaaguiAchiltuud: TugeegchiinAguulakhiinTooUnuudur_achiltiinKhochuud,
  });

  if (urDun === 'nadadOiroosSongokh')
    return sonorduulgaKharuulakh('Анхаар!', `"${NADAD_OIR}" хэсэгт байгаа харилцагчийг сонгох боломжтой`);
  if (urDun === 'aguulakhaasAvakh')
    return sonorduulgaKharuulakh('Анхаар', 'Тухайн ачилтын бараануудаа агуулахаас авна уу!');
  if (urDun === 'tsegSongokh') {
    const asuult = `"${khariltsagch.Ner}" харилцагчийн цэгийг сонгож илгээх үү?`;
    const tiim = await negUdaaKhiiye('tsegSongokh', () => asuuya('Цэг тодорхойгүй харилцагч', asuult));
    if (tiim) orchin.tsegSongokh(khariltsagch);
    return;
  }
  tuluvUgukh({ zochilsonKhariltsagch: khariltsagch });
  if (urDun === 'zakhialgaAvakh') {
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_AVAKH });
    return neekh(UILDLUUD.BaraaniiJagsaalt);
  }
  tuluvUgukh({ tuluvluguutEsekh: orchin.kharakhTurul !== TULUVLUGUUT_BUS });
  if (zakhialgaTsutslagdsanEsekh(khariltsagch))
    sonorduulgaKharuulakh('Анхаар!', 'Тухайн харилцагчийн захиалга цуцлагдсан байна.', 'medeelel');
  if (urDun === 'bieleeguiBarimtuud')
    return yavtsiinKhyanaltruuShiljikh('Биелээгүй баримтууд', ognooText(), {
      khoch: nevtersenKhereglegch ?? '',
      barimtiinTurul: 'Borluulalt',
      duriinKhailt: khariltsagch.Khoch,
      suuldKhiigdsenUildel: 'BiyelegdekhBolomjgui',
      turul: 'tugeegch',
      butsakhKhuudas: UILDLUUD.KhariltsagchiinJagsaalt,
    });
  utgaarIrsenZamiigNeekh(urDun === 'alkham' ? UILDLUUD.UndsenAlkham : UILDLUUD.KhariltsagchiinTses);
}
