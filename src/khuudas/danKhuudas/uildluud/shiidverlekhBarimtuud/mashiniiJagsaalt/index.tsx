/*
 * Lists the vehicles of one delivery date and, when one is tapped, runs the action of the case the
 * screen was opened for. The route params are turned into a case, whose entry in TOKHIOLDLUUD
 * supplies the title, the list request and the action, and into orchin, which the request and the
 * action read. The date lives both in this component's state and in the list's own filter, so a
 * change has to be written to both. A tap on a row comes back through mashindAchya, which leaves
 * the screen only after the server call succeeds.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { negEsekh } from '#/goods_model/too';
import { JagsaaltBeldets, OgnooSongokh, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import { jagsaaltAsuuya } from '#/server_client/jagsaaltAvya';
import { butsakh, type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { margaash, ognooText } from '#/server_client/ognoo';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { AchiltMedeelel } from '../achilt/achilt';
import { achiltiinUildelKhiiye } from '../achilt/uildel';
import { achiltiinDugaar } from '../khairtsag/khelber';
import {
  ekhniiOgnoo,
  type MashiniiJagsaaltParams,
  orchinBurduulya,
  TOKHIOLDLUUD,
  tokhioldolOlokh,
} from './durem';
import { JagsaaltKharagdakhZagvar_mashiniiJagsaalt, type MashiniiUildluud } from './mur';
import { KhuvaarilakhMedeelelZagvar } from './tolgoi';

/**
 * Merges this route into the shared params type. The key must equal the path given to KhuudasProps
 * below, or params loses its type.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/shiidverlekhBarimtuud/mashiniiJagsaalt': MashiniiJagsaaltParams;
  }
}

/**
 * The list's extra filter. It is sent to the server under another name, khurgegdekhOgnoo.
 */
interface Nukhtsul {
  shuukhOgnoo: string;
}

/** The vehicles of a day: the one that is tapped gets the goods that the screen was opened for. */
export default function MashiniiJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/shiidverlekhBarimtuud/mashiniiJagsaalt'>) {
  const tokhioldol = tokhioldolOlokh(params);
  const {
    garchig,
    jagsaalt: jagsaaltiinKhuselt,
    achaataiBolomjtoi,
    uurMashin,
    uildel,
  } = TOKHIOLDLUUD[tokhioldol];
  const orchin = orchinBurduulya(params);
  const { medeelel } = orchin;
  // The initializer runs on the first render only; later dates come from ognooSolikh.
  const [ognoo, setOgnoo] = useState(() => ekhniiOgnoo(orchin));
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const jagsaalt = useRef<JagsaaltBeldetsUildel<AchiltMedeelel, Nukhtsul>>(null);

  // Each early return leaves the user on the list, free to tap another vehicle.
  async function mashindAchya(mashin: AchiltMedeelel) {
    const { mashiniiDugaar, achiltiinKhoch } = mashin;
    if (!achaataiBolomjtoi && negEsekh(mashin.achaataiEsekh)) {
      const dugaar = achiltiinDugaar(achiltiinKhoch);
      // With number "1234" and load number 2 the name reads "1234 №2"; with no load number it is
      // just "1234".
      const ner = `${mashiniiDugaar}${dugaar === null ? '' : ` №${dugaar}`}`;
      return sonorduulgaKharuulakh('Анхаар', `"${ner}" ачигдсан машин сонгох боломжгүй!`, 'ankhaaruulga');
    }
    // A case without an action ends here, before asuuya is called, and so does a declined
    // question.
    if (!uildel || !(await asuuya('Анхаар', uildel.asuult(orchin, mashin)))) return;
    // Compares the load code, not the vehicle number, so a row with the same number but another
    // code passes.
    if (uurMashin && achiltiinKhoch === medeelel.achiltiinKhoch)
      return sonorduulgaKharuulakh(
        'Өөр машин сонгоно уу',
        `${mashiniiDugaar} өөрийг нь сонгож болохгүй `,
        'medeelel',
      );
    const { zam, ugugdul } = uildel.khuselt(orchin, mashin, ognoo);
    // A falsy result stops before the success message and before going back.
    if (!(await achiltiinUildelKhiiye(zam, ugugdul))) return;
    sonorduulgaKharuulakh(uildel.medee(orchin), '', 'amjilttai');
    sergeejButsakh(uildel.butsakhKhuudas);
  }

  // Empties the list so that rows of the old date can't be tapped and sent with the new one. The
  // filter is given shuukhOgnoo directly because ognoo still holds the old date during this call.
  function ognooSolikh(udur: Date) {
    const shuukhOgnoo = ognooText(udur);
    setOgnoo(shuukhOgnoo);
    jagsaalt.current?.setJagsaalt([]);
    jagsaalt.current?.setkhuudasniiDugaar(0);
    jagsaalt.current?.setnemeltNukhtsul({ shuukhOgnoo });
  }

  // The card above the list is left out for 'oronNutag' and when olonBarimtuud is set. The date is
  // plain text for 'ShiljuulekhKhariltsagchiinToo'; elsewhere it can be picked, with tomorrow as
  // the earliest day for 'KhoishluulakhKhariltsagchiinToo' only.
  return (
    <View style={styles.khuudas}>
      <TolgoiEngiin khuudasniiNer={garchig} onPressLeft={butsakh} jagsaaltDuudajBaina={jagsaaltDuudajBaina} />
      {tokhioldol !== 'oronNutag' && !params.olonBarimtuud && (
        <KhuvaarilakhMedeelelZagvar
          medeelel={medeelel}
          ajillakhGorim={params.ajillakhGorim}
          too={params.olonUtga?.length ?? 0}
        />
      )}
      <View style={styles.jagsaalt}>
        <JagsaaltBeldets<AchiltMedeelel, Nukhtsul, MashiniiUildluud>
          ref={jagsaalt}
          jagsaaltbeldekhTurul="axios"
          undsenAjillagaa={{
            nemeltNukhtsul_ankhniiUtga: { shuukhOgnoo: ognoo },
            // Takes the date filter apart from the paging fields. The case's own ugugdul is spread
            // last, so a field of the same name there overrides the paging or the date.
            jagsaaltiinUilchilgeeDuudya: ({ nemeltNukhtsul, ...khuudas }) => {
              const { zam, ugugdul } = jagsaaltiinKhuselt(orchin);
              return jagsaaltAsuuya(zam, {
                ...khuudas,
                khurgegdekhOgnoo: nemeltNukhtsul.shuukhOgnoo,
                ...ugugdul,
              });
            },
          }}
          JagsaaltandKharagdakhZagvar={JagsaaltKharagdakhZagvar_mashiniiJagsaalt}
          JagsaaltandKharagdakhZagvar_UndsenUildluud={{ tokhioldol, mashindAchya }}
          khailtiinTailbar="0000 AAA"
          jagsaaltKhoosonUedKharuulakhText="Машин олдсонгүй"
          khailtiinBaruunTaliinZagvar={() =>
            params.turuliinKhoch === 'ShiljuulekhKhariltsagchiinToo' ? (
              <WEMText text={ognoo} style={styles.ognoo} />
            ) : (
              <OgnooSongokh
                ognoo={ognoo}
                ajluulakhFunc={ognooSolikh}
                khairtsagKhevShinj={{ minWidth: 140 }}
                minimumDate={
                  params.turuliinKhoch === 'KhoishluulakhKhariltsagchiinToo' ? margaash() : undefined
                }
              />
            )
          }
          setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsagaan },
  jagsaalt: { flex: 1, paddingHorizontal: ZAI.x2 },
  ognoo: { fontSize: USEG.dund, fontWeight: '600', color: UNGU.textSaaral, paddingHorizontal: ZAI.x2 },
});
