import { useEffect, useState } from 'react';
import { DundiinModal, IkhBieScroll } from '#/khuudas/bureldekhuunKheseg';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { ilgeeye, khariuniiJagsaalt, khiigdsenEsekh } from '#/server_client/khariu';
import { shineerKhiiye } from '#/server_client/khariuguiUildel';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { KhoosonMedee, MipKhuudas } from '../kheseg';
import { KhulTovchnuud } from '../khulTovchnuud';
import { masteriinKhochAvya } from '../masteriinKhoch';
import { MushgultiinTsonkh } from '../mushgultiinTsonkh';
import { tooSoligdsonEsekh } from '../too';
import type { Guitsetgel, MasteriinMur, ShiljuulekhMur } from '../turul';
import { udriinKhuselt } from '../udruud';
import {
  type Khaashaa,
  type Khayag,
  khuseltBeldekh,
  murBeldekh,
  mushgultBatlakh,
  negMushgultBolgokh,
  shiljuulekhAldaa,
  tooSolikh,
} from './durem';
import { KhaashaaSongokh } from './khaashaaSongokh';
import { ShiljuulekhKhairtsag } from './shiljuulekhKhairtsag';

/** Hands on what the runs of a day have produced: to another workshop or into a warehouse. */
export default function GuitsetgelShiljvvlekh({
  route: { params },
}: KhuudasProps<'/danKhuudas/mip/guitsetgel_Shiljuulekh'>) {
  const { onSaruud, khuudasSergeekh } = params;
  const [muruud, setMuruud] = useState<ShiljuulekhMur[]>();
  const [khaashaa, setKhaashaa] = useState<Khaashaa>('aguulakh');
  const [khayag, setKhayag] = useState<Khayag>({});
  const [masteruud, setMasteruud] = useState<MasteriinMur[]>([]);
  /** The row whose lots are shown. */
  const [mushgultiinMur, setMushgultiinMur] = useState<number | null>(null);

  async function guitsetgeluudAvya() {
    const guitsetgeluud = khariuniiJagsaalt<Guitsetgel>(
      await ilgeeye('mip_master_guitsetgeliinJagsaaltAvya', udriinKhuselt(onSaruud), { achaallakh: true }),
    );
    if (guitsetgeluud) setMuruud(guitsetgeluud.map(murBeldekh));
  }
  useEffect(() => {
    guitsetgeluudAvya();
  }, []);

  const murSolikh = (dugaar: number, shine: (mur: ShiljuulekhMur) => ShiljuulekhMur) =>
    setMuruud((umnukh) => umnukh?.map((mur, index) => (index === dugaar ? shine(mur) : mur)));

  async function khaashaaSongokh(songoson: Khaashaa) {
    setKhaashaa(songoson);
    setKhayag({ ...khayag, khuleenAvakhMasteriinKhoch: undefined });
    const khariu = await ilgeeye('mip_masteriinJagsaalt', undefined, { achaallakh: true });
    setMasteruud((umnukh) => khariuniiJagsaalt<MasteriinMur>(khariu) ?? umnukh);
  }

  async function shiljvvlekh() {
    const aldaa = shiljuulekhAldaa(khaashaa, khayag);
    if (aldaa) return medeeKharuulya('Анхаар', aldaa, 'warning');
    const khuselt = khuseltBeldekh(khaashaa, khayag, muruud ?? [], onSaruud, masteriinKhochAvya());
    if (!khiigdsenEsekh(await shineerKhiiye('mip_master_buteegdekhuunShiljuulye', khuselt))) return;
    medeeKharuulya('Амжилттай', 'Амжилттай шилжүүллээ', 'success');
    butsakh();
    khuudasSergeekh();
  }

  const garakh = () =>
    asuujButsakh(
      !!muruud?.some((mur) => tooSoligdsonEsekh(mur.zarlagadsanToo, murBeldekh(mur).zarlagadsanToo)),
    );
  const mushgultKhaakh = () => setMushgultiinMur(null);
  return (
    <MipKhuudas garchig="Гүйцэтгэл шилжүүлэх" butsakh={garakh}>
      <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x2, gap: ZAI.x1, paddingBottom: ZAI.x4 }}>
        <KhaashaaSongokh
          khaashaa={khaashaa}
          khaashaaSongokh={khaashaaSongokh}
          khayag={khayag}
          khayagSongokh={(songoson) => setKhayag({ ...khayag, ...songoson })}
          masteruud={masteruud}
        />
        <KhoosonMedee jagsaalt={muruud} />
        {muruud?.map((mur, dugaar) => (
          <ShiljuulekhKhairtsag
            key={mur.khoch}
            mur={mur}
            tooBichye={(too) => murSolikh(dugaar, (umnukh) => tooSolikh(umnukh, too))}
            mushgultNeeye={() => {
              murSolikh(dugaar, negMushgultBolgokh);
              setMushgultiinMur(dugaar);
            }}
          />
        ))}
      </IkhBieScroll>
      <KhulTovchnuud
        tovchnuud={[
          { ner: 'Буцах', darakh: garakh, turul: 'butsakh' },
          { ner: 'Шилжүүлэх', darakh: shiljvvlekh },
        ]}
      />
      <DundiinModal
        isVisible={mushgultiinMur !== null}
        onBackdropPress={mushgultKhaakh}
        khuudasniiNer="Дуусах огноо"
        component={MushgultiinTsonkh}
        componentYwuulakhProps={{
          mushguluud: muruud?.[mushgultiinMur ?? -1]?.mushgultuud ?? [],
          butsakh: mushgultKhaakh,
          oruulakh: () => {
            murSolikh(mushgultiinMur!, mushgultBatlakh);
            mushgultKhaakh();
          },
        }}
      />
    </MipKhuudas>
  );
}
