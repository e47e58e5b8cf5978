/*
 * Shows one employee's sales documents in a searchable list, either under filters chosen here or
 * under one prepared condition from the route. In the free mode the same filter object goes three
 * ways: into state for the board, into the list through its ref, and into the request for the
 * totals. The list then hands the filter back with each page it asks for, and the request is built
 * from that. In the prepared mode neither the board nor the row for choosing a person is drawn,
 * and no totals are requested on opening.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { JagsaaltBeldets, TolgoiEngiin, tusgaiLog } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { KHOLBOKHZAM } from '#/server_client/kholbokhzam';
import { butsakh, type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { udaanJagsaaltAsuuya } from '#/server_client/udaanJagsaalt';
import { khargalzakhMedeelelAvya, khyanaltiinKhoch, managerEsekh, type NiitDunguud } from '../niitDun';
import { type KhyanaltiinMur, YavtsiinKhyanaltBarimtKharagdakhZagvar } from './barimtiinMur';
import { barimtSongokh } from './barimtSongokh';
import {
  ankhniiShuult,
  BUKH_YAVTS,
  jagsaaltAvakhNukhtsulBeldekh,
  type KhyanaltiinShuult,
  kheniiBarimt,
  ognooSolikh,
} from './durem';
import { KhuniiMur } from './khuniiMur';
import { ShuultiinSambar } from './shuultiinSambar';

/** The documents of one employee over some days, how far each has come, and what they come to. */
export default function BorluulaltiinKhyanalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khyanalt/borluulaltiinKhyanalt'>) {
  // Its presence decides the mode of the whole screen: title, way back, filters, search hint and
  // request all depend on it.
  const nukhtsluur = params?.nukhtsluurUgugdulKharakh;
  // Read once when the screen mounts, so a later change of the signed-in user's rights is not
  // followed here. The rights must already be in the store by then, as the assertion lets null
  // through to a crash.
  const [buleg] = useState(() => tuluvAvya().khandakhErkh!.buleg);
  const [shuult, setShuult] = useState(ankhniiShuult);
  // While this is null the board shows neither its choices nor the totals, only the row of days.
  const [dunguud, setDunguud] = useState<NiitDunguud | null>(null);
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  // The list keeps its own rows and filter, so they are changed through this handle. It is null
  // until the list has mounted, hence the optional calls.
  const jagsaalt = useRef<JagsaaltBeldetsUildel<KhyanaltiinMur, KhyanaltiinShuult>>(null);

  // Runs once for the first filter; later totals are requested by shuultSolikh, so listing the
  // filter as a dependency would ask twice.
  useEffect(() => {
    if (!nukhtsluur) dunguudAvya(shuult);
  }, []);
  // Puts the totals and the group of rights into the store for the log display, on mount with null
  // and again whenever other totals arrive.
  useEffect(() => {
    tuluvUgukh({ logKharuulakh: [{ khargalzakhMedeelel: dunguud }, { khandakhErkh: buleg }] });
  }, [dunguud]);
  // Only the list is told to reload here; the totals on the board stay as they were.
  useKharagdakhadSergeekh(params?.sergeekh, () => jagsaalt.current?.khuudasSergeekh());

  // The filter comes as an argument because setShuult takes effect only at the next render, and
  // the state read here would still be the old one. A null answer leaves the present totals
  // standing, so a caller that must not show them has to clear them first.
  async function dunguudAvya(nukhtsul: KhyanaltiinShuult) {
    const irsen = await khargalzakhMedeelelAvya({ ...nukhtsul, khun: kheniiBarimt(buleg, nukhtsul) });
    if (irsen) setDunguud(irsen);
  }
  // Used directly when only the kind of document or the step changes: the old totals stay visible
  // until the new ones come, so the board does not collapse in between.
  function shuultSolikh(shine: KhyanaltiinShuult) {
    setShuult(shine);
    jagsaalt.current?.setnemeltNukhtsul(shine);
    dunguudAvya(shine);
  }
  /** Other days, or somebody else: what is shown would be wrong under them, also when the new answer never comes. */
  function shineerShuukh(shine: KhyanaltiinShuult) {
    // Both are emptied before the new requests start, since dunguudAvya never clears totals by
    // itself.
    setDunguud(null);
    jagsaalt.current?.setJagsaalt([]);
    shuultSolikh(shine);
  }
  // A prepared condition is sent exactly as it came, so the page and the search text of the list
  // do not enter it. Otherwise the condition is built from the filter the list carries. When that
  // yields nothing, no request is made and the empty value is returned to the list.
  function jagsaaltiinUilchilgeeDuudya(khuudas: Khuudas<KhyanaltiinShuult>) {
    tusgaiLog('Шалгуур', khuudas);
    const nukhtsul =
      nukhtsluur?.jagsaaltAvakhNukhtsul ??
      jagsaaltAvakhNukhtsulBeldekh(buleg, khuudas.nemeltNukhtsul, khuudas);
    return nukhtsul && udaanJagsaaltAsuuya(KHOLBOKHZAM.JAGSAALT.KHYANALT.Undsen, nukhtsul);
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={nukhtsluur ? nukhtsluur.garchig : 'Борлуулалтын хяналт'}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        onPressLeft={() =>
          nukhtsluur?.butsakhKhuudas ? sergeejButsakh(nukhtsluur.butsakhKhuudas) : butsakh()
        }
      />
      {!nukhtsluur && (
        <ShuultiinSambar
          buleg={buleg}
          shuult={shuult}
          dunguud={dunguud}
          duudajBaina={jagsaaltDuudajBaina}
          ognooSolikh={(ognoo, tal) => shineerShuukh(ognooSolikh(shuult, ognoo, tal))}
          barimtiinTurulUurchlukh={(turul) =>
            shuultSolikh({ ...shuult, barimtiinTurul: shuult.barimtiinTurul === turul ? '' : turul })
          }
          yavtsSongokh={({ khoch }) =>
            shuultSolikh({ ...shuult, suuldKhiigdsenUildel: khoch === BUKH_YAVTS.khoch ? '' : khoch })
          }
        />
      )}
      <JagsaaltBeldets<KhyanaltiinMur, KhyanaltiinShuult, { barimtSongokh: (mur: KhyanaltiinMur) => void }>
        ref={jagsaalt}
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya, nemeltNukhtsul_ankhniiUtga: shuult }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar={nukhtsluur ? null : 'Харилцагч хайх'}
        khailtiinDoodTaliinZagvar={() =>
          !nukhtsluur &&
          managerEsekh(buleg) && (
            <KhuniiMur
              khun={shuult.shuukhNukhtsul}
              songokh={(turul) =>
                neekh(APPZAM.UILDLUUD.TugeegchBorluulagchiinJagsaalt, {
                  ekhlekhOgnoo: shuult.ekhlekhOgnoo,
                  duusakhOgnoo: shuult.duusakhOgnoo,
                  turul,
                  // Called by the picker screen before it closes. Person and kind are replaced
                  // together, so a code never stays paired with another kind; the days are those
                  // that were set when the picker was opened.
                  shuultSongokh: (utga, songogdsonTurul) =>
                    shineerShuukh({ ...shuult, shuukhNukhtsul: { turul: songogdsonTurul, utga } }),
                })
              }
            />
          )
        }
        // Nothing has been looked for while a manager has chosen nobody.
        jagsaaltKhoosonUedKharuulakhText={
          nukhtsluur || khyanaltiinKhoch(shuult.shuukhNukhtsul)
            ? 'Баримт олдсонгүй'
            : 'Эхлээд хүнээ сонгоно уу'
        }
        ikhBieZagvar_guiltDotor={{ guiltKhaakh: !!nukhtsluur }}
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={YavtsiinKhyanaltBarimtKharagdakhZagvar}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={{
          barimtSongokh: (mur) => barimtSongokh(mur, buleg, nukhtsluur),
        }}
        murDakhinAshiglakh
      />
    </View>
  );
}
