/** What opens when a waiting document is tapped. */
import type { BarimtiinMedeelel } from '#/goods_model/barimt';
import { negEsekh } from '#/goods_model/too';
import type { Tug, TuruliinKhoch } from '#/goods_model/turul';
import { asuuya } from '#/platform/sanuulga';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh } from '#/server_client/khariu';
import { neekh, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { khochNerKharuulakhFunc } from '#/server_client/text';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { bolovsruulakhKhochEsekh } from '../../burtgel/zakhialgiinDelgerengui/khochuud';
import { khariltsagchiinMedeelelAvya } from '../../khariltsagch/khariltsagchAvya';
import {
  barimtiinMedeelelDuudya,
  barimtiinMedeelelDuudya_butsaalt,
  barimtiinMedeelelDuudya_shuudBor,
  barimtiinMedeelelDuudya_tugeegcheesAguulakh_dakhinShalgakh,
  butsaaltiinMedeelelDuudya,
} from '../barimtAvya';
import { arkhivlakh } from '../barimtKhadgalakh';
import { barimtiinTulburiinKhelber, miniiSagsruuShiljikh } from '../barimtNeekh';
import { butsaaltTsutslakh } from '../barimtTsutslakh';
import type { DaraaliinMur } from '../khairtsag/mur';

const { UILDLUUD, QOD } = APPZAM;

interface Daraalal {
  turuliinKhoch: TuruliinKhoch;
  /** Title of the queue. */
  garchig: string;
  /** The row's picture. */
  zurag?: string | null;
}
/** Ends when the document is open, or can't be had. */
export type Neelt = (mur: DaraaliinMur, daraalal: Daraalal) => void | Promise<void>;

// These two screens read the document from the app-wide record, not from their params.
export const delgerengui: Neelt = (mur, { turuliinKhoch, garchig }) => {
  if (!bolovsruulakhKhochEsekh(turuliinKhoch)) return;
  const khargalzakhMedeelel = structuredClone(mur);
  tuluvUgukh({ zakhialgiinDelgerengui_damjuulakhUtga: { khargalzakhMedeelel, turuliinKhoch, garchig } });
  neekh(UILDLUUD.ZakhialgiinDelgerengui);
};
export const tsegBatlakh: Neelt = (mur, { garchig }) => {
  const khargalzakhMedeelel = structuredClone(mur);
  const turuliinKhoch = 'khariltsagchiinTsegBatlakhToo';
  tuluvUgukh({ zakhialgiinDelgerengui_damjuulakhUtga: { khargalzakhMedeelel, turuliinKhoch, garchig } });
  neekh(UILDLUUD.KhariltsagchiinTsegBatlakh);
};

export const khariltsagchaar =
  (kharakhZagvar: 'khariltsagch' | 'aguulakh'): Neelt =>
  (mur, { turuliinKhoch, garchig }) =>
    utgaarIrsenZamiigNeekh(UILDLUUD.KhariltsagchaarBaraaJagsaalt, {
      khargalzakhMedeelel: structuredClone(mur),
      turuliinKhoch,
      garchig,
      kharakhZagvar,
    });

export const mashindAchikh: Neelt = (mur) =>
  neekh(UILDLUUD.MashiniiJagsaalt, {
    ajillakhGorim: 'khariltsagchtaiOir_mashindAchikh',
    khargalzakhMedeelel: structuredClone(mur),
  });

export const geree: Neelt = (mur) => utgaarIrsenZamiigNeekh(QOD.GereeniiMedeelel, { geree: mur });

type SagsniiParams = Omit<
  Parameters<typeof miniiSagsruuShiljikh>[0],
  'tsugluulsanBaraa' | 'khargalzakhMedeelel' | 'butsakhKhuudas'
>;

const butsakhKhuudas = UILDLUUD.ShiidverlekhBarimtuud;

const zakhialgaNeekh = (barimt: BarimtiinMedeelel, params: SagsniiParams) =>
  miniiSagsruuShiljikh({
    tsugluulsanBaraa: barimt.baraanuud,
    tulburiinKhelber: barimtiinTulburiinKhelber(barimt),
    khargalzakhMedeelel: barimt,
    butsakhKhuudas,
    ...params,
  });

/** An order to approve, or a regional request to look at. */
export const zakhialga =
  (ajillakhGorim: AjillakhGorim): Neelt =>
  ({ khariltsagchiinKhoch, barimtiinKhoch }, { turuliinKhoch }) => {
    const khariltsagch = turuliinKhoch === 'OronNutgiinToo' ? '' : (khariltsagchiinKhoch ?? '');
    return barimtiinMedeelelDuudya(khariltsagch, barimtiinKhoch ?? '', (barimt) =>
      zakhialgaNeekh(barimt, {
        ajillakhGorim,
        turuliinKhoch,
        khuudasniiNer: 'Төлөвлөгөөт бус захиалга',
      }),
    );
  };

export const butsaasanKhudulguun: Neelt = (mur, { turuliinKhoch }) => {
  const asuukhMur = { ...mur, barimtiinKhoch: mur.barimtiinKhoch ?? '' };
  return barimtiinMedeelelDuudya_tugeegcheesAguulakh_dakhinShalgakh(asuukhMur, (baraanuud) =>
    miniiSagsruuShiljikh({
      tsugluulsanBaraa: baraanuud,
      khargalzakhMedeelel: { ...asuukhMur, baraanuud },
      ajillakhGorim: 'zasakh',
      turuliinKhoch,
      khuudasniiNer: 'Дахин шалгуулах түгээгчээс агуулах',
      butsakhKhuudas,
    }),
  );
};

export const butsaasanMashiniiBorluulalt: Neelt = ({ barimtiinKhoch }) =>
  barimtiinMedeelelDuudya('', barimtiinKhoch ?? '', (barimt) =>
    zakhialgaNeekh(barimt, { nemeltMedeelel: { khuseltEsekh: true }, ajillakhGorim: 'zasakh' }),
  );

interface ShuudBorluulalt extends BarimtiinMedeelel {
  khyamdralUramshuulalShalgakhEsekh?: Tug | null;
  nkhatTootsokhEsekh?: Tug | null;
}

export const butsaasanShuudBorluulalt: Neelt = ({ barimtiinKhoch }, { turuliinKhoch }) =>
  barimtiinMedeelelDuudya_shuudBor(barimtiinKhoch ?? '', (barimt: ShuudBorluulalt) => {
    const { aguulakhiinKhoch, salbariinKhoch, ajiltniiNer, ajiltniiKhoch, kheltsiinKhoch } = barimt;
    tuluvUgukh({
      songogdsonTsesniiNer: tsesniiKhoch.SHUUD_BORLUULALT,
      ekhlelMedeelel: {
        khyamdUramshTootsokh: negEsekh(barimt.khyamdralUramshuulalShalgakhEsekh),
        nkhatTootsokh: negEsekh(barimt.nkhatTootsokhEsekh),
        aguulakhiinKhoch,
        salbariinKhoch,
        // Sold to an employee.
        ...(!barimt.khariltsagchiinKhoch && {
          ajiltan: { ner: ajiltniiNer, khoch: ajiltniiKhoch, kheltsiinKhoch },
        }),
      },
    });
    zakhialgaNeekh(barimt, {
      ajillakhGorim: 'zasakh',
      ankhniiUtguud: (barimt.baraanuud ?? []).map(({ baarKodniiKhoch }) => baarKodniiKhoch),
      turuliinKhoch,
    });
  });

export const butsaasanButsaalt: Neelt = ({ barimtiinKhoch, shaltgaan }) =>
  barimtiinMedeelelDuudya_butsaalt(barimtiinKhoch ?? '', ({ jagsaaltiinBaraanuud, ...barimt }) => {
    const baraanuud = jagsaaltiinBaraanuud ?? [];
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT });
    miniiSagsruuShiljikh({
      tsugluulsanBaraa: baraanuud,
      nemeltMedeelel: { khuseltEsekh: true },
      khargalzakhMedeelel: { ...barimt, baraanuud, shaltgaan, dakhinShalguuljBuiEsekhLcl: true },
      ajillakhGorim: 'zasakh',
      butsakhKhuudas,
    });
  });

/** A registration: to be approved, or to be corrected by who sent it in. */
export const shineKhariltsagch: Neelt = ({ udk }, { turuliinKhoch, zurag }) => {
  const neekh = (zasvariinGorimUgugdul: object) =>
    utgaarIrsenZamiigNeekh(UILDLUUD.ShineKhariltsagch, {
      zasvariinGorimUgugdul,
      ...(turuliinKhoch === 'shKhariltsagchiinToo' && { ajillakhGorim: 'batlakh', zurgiinErkhKhaakh: true }),
    });
  return khariltsagchiinMedeelelAvya(udk ?? '', neekh, neekh, zurag);
};

export type KhairtsagniiUildel = 'zakhKharakh' | 'zakhArkhivlakh' | 'zakhTsutslakh';

function kharakh(mur: DaraaliinMur, turuliinKhoch: TuruliinKhoch): void {
  const barimtiinKhoch = mur.barimtiinKhoch ?? '';
  if (turuliinKhoch === 'ButsaaltiinToo') {
    butsaaltiinMedeelelDuudya({ barimtiinKhoch }, (barimt) => {
      tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.BUTSAALTIIN_KHUSELT });
      miniiSagsruuShiljikh({
        tsugluulsanBaraa: barimt.jagsaaltiinBaraanuud ?? [],
        khargalzakhMedeelel: barimt,
        ajillakhGorim: 'kharakh',
        butsakhKhuudas,
      });
    });
    return;
  }
  const suul = turuliinKhoch === 'KhurgeltiinBorluulalt' ? '&barimtiinTurul=KhurgeltiinBorluulalt' : '';
  barimtiinMedeelelDuudya(
    mur.khoch ?? '',
    barimtiinKhoch,
    (barimt) => {
      tuluvUgukh({ songogdsonTsesniiNer: '' });
      zakhialgaNeekh(barimt, { ajillakhGorim: 'kharakh' });
    },
    suul,
  );
}

/** The buttons on the cards of a transport manager. */
export async function khairtsagniiUildelKhiiye(
  uildel: KhairtsagniiUildel,
  mur: DaraaliinMur,
  turuliinKhoch: TuruliinKhoch,
  khuudasSergeekh: () => void,
): Promise<void> {
  if (uildel === 'zakhKharakh') kharakh(mur, turuliinKhoch);
  else if (uildel === 'zakhArkhivlakh') {
    // Named, because the list can have moved under the finger.
    const asuult = `"${khochNerKharuulakhFunc(mur.khoch, mur.ner)}" харилцагчийн захиалгыг архивлахдаа итгэлтэй байна уу?\n\nАрхивласан захиалгыг сэргээж болохгүй!`;
    if ((await asuuya('Анхаар', asuult)) && amjilttaiEsekh(await arkhivlakh(mur))) khuudasSergeekh();
  } else {
    const khariltsagch = `"${mur.khariltsagchiinKhoch ?? ''} - ${mur.khariltsagchiinNer ?? ''}"`;
    const asuult = `${khariltsagch} харилцагчийн буцаалтыг цуцлахдаа итгэлтэй байна уу?\n\nЦуцласан буцаалтыг сэргээж болохгүй!`;
    if (await asuuya('Анхаар', asuult)) butsaaltTsutslakh(mur, null, null, khuudasSergeekh);
  }
}
