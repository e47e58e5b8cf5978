/*
 * Draws one goods item as a flat list: the item, its expiry bands and, under the one open band,
 * its packages with a count field each. A typed count goes through `tooBichikh`, which answers
 * with a new line or a refusal. An accepted line is kept twice, in a ref for the handlers and in
 * state for drawing. Saving puts that line into the collected goods and hands them to the parent
 * page by navigation. Balances come from `useUldegdel` and may still be loading while the rows are
 * already shown.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import type { Baraa, BaraaniiMushgult, Savlagaa } from '#/goods_model/turul';
import { oruulsanSavlagaanuud } from '#/goods_model/zadargaa/savlagaanuud';
import { bichsenTooniiUtga } from '#/goods_model/zadargaa/too';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { IREEGUI_UTGA } from '#/goods_rows/baraaniiTsonkh/durem';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { mushgultiinNer, mushgultiinUldegdelOlokh } from '#/goods_rows/duusakhKhugatsaaTsonkh/durem';
import { SanalBolgokhTooAvakhZagvar, UldegdelOruulakhSanuulga } from '#/goods_rows/sanalBolgokhToo';
import { useSanalBolgokhToo } from '#/goods_rows/sanalBolgokhToo/useSanalBolgokhToo';
import { ZadargaaniiMuriinKhuree } from '#/goods_rows/zadargaaniiMur/muriinKhuree';
import { SavlagaaniiMuriinZagvar } from '#/goods_rows/zadargaaniiMur/savlagaaniiMur';
import {
  DialogniiAnkhaaruulga,
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNSHIJ_CHADSANGUI } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { butsakh, type KhuudasProps, utgaarIrsenZamiigNeekh } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { ZadargaaniiKhuudas } from '../zadargaaniiKhuudas';
import {
  bandiinSavlagaanuud,
  murKhadgalakh,
  mushgultOlokh,
  savlagaaniiUldegdel,
  savlagaaOlokh,
  tooBichikh,
  tugjeeteiEsekh,
} from './durem';
import { useUldegdel } from './useUldegdel';

type Mur =
  | { turul: 'baraa' }
  | { turul: 'text'; text: string }
  | { turul: 'mushgult'; mushgult: BaraaniiMushgult; index: number }
  | { turul: 'savlagaa'; mushgult: BaraaniiMushgult; savlagaa: Savlagaa };

/** Splits the quantity of a goods item over its expiry bands and, in each, over packages. */
export default function DuusakhKhugatsaaSavBaglaatai({
  route: {
    params: { damjuulakhUtga },
  },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_duusakhKhugatsaaSavBaglaatai'>) {
  const { songogdsonBaraa: baraa, tsugluulsanBaraa, ajillakhGorim, tulburiinKhelber } = damjuulakhUtga;
  const { uldegdluud, achaallaj, achaalya } = useUldegdel(damjuulakhUtga);
  const sanal = useSanalBolgokhToo(baraa, tsugluulsanBaraa);
  // While this holds, the list is dimmed and takes no touches, and saving has to pass
  // `sanalBatlakh` first.
  const sanalKhuleej = sanal.sanalBolgokhEsekh && !sanal.toogZasakhEsekh;
  // Only this line is worked on: the others don't change with a key.
  const [ankhniiMur] = useState<Baraa | null>(
    () => tsugluulsanBaraa.find((each) => each.baarKodniiKhoch === baraa.baarKodniiKhoch) ?? null,
  );
  const [mur, setMur] = useState(ankhniiMur);
  // The handlers read the line from here, not from `mur`: two counts typed before a redraw then
  // build on each other, where the second would otherwise start from the older line and lose the
  // first.
  const odoo = useRef(mur);
  // Index of the one open band, null when all are closed. The first band starts open.
  const [neelttei, setNeelttei] = useState<number | null>(0);
  const [savlagaanuud] = useState(() => bandiinSavlagaanuud(baraa));
  // Set as soon as closing or saving begins, so that a second tap can't navigate twice.
  const khaagdsan = useRef(false);
  const bichikhGorim = tooOruulakhGorimEsekh(ajillakhGorim);
  // Credit matters only for goods with `mkhBelenEsekh`, and the first chosen form of payment
  // decides. `tugjeeteiEsekh` then leaves just the loose pieces of the ordinary band open to
  // typing.
  const zeeleerEsekh =
    baraa.mkhBelenEsekh === true && tulburiinKhelber?.find((each) => each.songogdson)?.ner === 'Зээл';

  const murnuud: Mur[] = [{ turul: 'baraa' }];
  // Loading has ended without band balances. The bands are listed all the same, since they come
  // from the goods and not from the balances.
  if (!achaallaj && !uldegdluud.mushgultuud && ajillakhGorim !== 'batlakh')
    murnuud.push({ turul: 'text', text: UNSHIJ_CHADSANGUI });
  // Rows are flattened in drawing order, and only the open band adds its packages. Two bands, the
  // first open with two packages, give 1 + 1 + 2 + 1 = 5 rows.
  (baraa.mushgultuud ?? []).forEach((mushgult, index) => {
    murnuud.push({ turul: 'mushgult', mushgult, index });
    if (index !== neelttei) return;
    murnuud.push(...savlagaanuud.map((savlagaa): Mur => ({ turul: 'savlagaa', mushgult, savlagaa })));
    if (savlagaanuud.length === 0) murnuud.push({ turul: 'text', text: 'Сав баглааны мэдээлэл олдсонгүй!' });
  });

  function khaakh() {
    if (khaagdsan.current) return;
    khaagdsan.current = true;
    butsakh();
  }

  // Text that gives no number leaves the line as it was. So does a refusal: neither the ref nor
  // the state is touched, and the last accepted count stands.
  function tooUurchlukh(mushgult: BaraaniiMushgult, savlagaa: Savlagaa, text: string) {
    const too = bichsenTooniiUtga(text);
    if (too === null || !bichikhGorim) return;
    const ur = tooBichikh(baraa, odoo.current, uldegdluud, mushgult, savlagaa, too);
    if ('tatgalzal' in ur) return sonorduulgaKharuulakh('Анхаар', ur.tatgalzal);
    odoo.current = ur;
    setMur(ur);
  }

  async function khadgalya() {
    if (khaagdsan.current) return;
    // Set before the await below, so that a tap during the confirmation doesn't save again.
    khaagdsan.current = true;
    // Without a pending suggestion `sanal` itself serves as the confirmed one, and its values go
    // into the result below.
    const batlagdsan = sanalKhuleej ? await sanal.sanalBatlakh(odoo.current?.too ?? 0) : sanal;
    if (!batlagdsan) {
      // Not confirmed: the page stays open, and saving or closing must work again.
      khaagdsan.current = false;
      return;
    }
    // One moment for both places below, so that the inner and the outer parameter agree.
    const sergeekh = new Date();
    utgaarIrsenZamiigNeekh(damjuulakhUtga.etsegKhuudas, {
      damjuulakhUtga: {
        tsugluulsanBaraa: murKhadgalakh(tsugluulsanBaraa, baraa, odoo.current),
        tusgaiUildel: true,
        sergeekh,
        songogdsonBaraa: sanal.sanalBolgokhEsekh
          ? {
              ...baraa,
              sanalBolgosonToo: batlagdsan.sanalBolgokhToo,
              tukhainUyeiinUldegdel: batlagdsan.sanaliinUldegdel,
              toolsonEsekh: 1,
            }
          : baraa,
        niitToo: odoo.current?.too ?? 0,
      },
      sergeekh,
    });
  }

  function mushgultiinMur(mushgult: BaraaniiMushgult, index: number) {
    const ner = mushgultiinNer(mushgult);
    const uldegdel = mushgultiinUldegdelOlokh(mushgult, uldegdluud.mushgultuud);
    return (
      <ZadargaaniiMuriinKhuree
        ner={ner}
        buleg={{
          neelttei: index === neelttei,
          // A tap on the open band closes it; a tap on another opens that one and closes the
          // former.
          darakh: () => setNeelttei(index === neelttei ? null : index),
        }}
        zuun={<WEMText text={ner} style={styles.ner} />}
        baruun={
          <View style={styles.too}>
            <WEMText
              text={formatNumber(mushgultOlokh(mur?.mushgultuud, mushgult)?.too ?? 0)}
              style={styles.ner}
            />
            {ajillakhGorim !== 'batlakh' && (
              <UldegdelKharakhZagvar
                uldegdel={achaallaj && !uldegdluud.mushgultuud ? IREEGUI_UTGA : formatNumber(uldegdel)}
              />
            )}
          </View>
        }
      />
    );
  }

  function savlagaaniiMur(mushgult: BaraaniiMushgult, savlagaa: Savlagaa) {
    // Loose pieces and packages with a zero `uldegdelKhutlukhEsekh` show no balance of their own,
    // so there is none to wait for either.
    const uldegdelgui = zadgaiEsekh(savlagaa) || tegEsekh(savlagaa.uldegdelKhutlukhEsekh);
    // Waiting ends band by band: once this band is among the package balances its rows show
    // numbers, even if others are still loading.
    const ireegui = achaallaj && !mushgultOlokh(uldegdluud.savlagaatai, mushgult);
    // A band that the line lacks stands as an empty one, so its fields show 0. This reads the
    // state, not the ref, because it is drawn.
    const oruulsan = oruulsanSavlagaanuud(
      mushgultOlokh(mur?.mushgultuud, mushgult) ?? { too: 0 },
      savlagaanuud,
    );
    return (
      <View style={styles.dotor}>
        <SavlagaaniiMuriinZagvar
          savlagaa={savlagaa}
          toonuud={{
            uldegdel: savlagaaniiUldegdel(uldegdluud, mushgult, savlagaa),
            zadalsanToo: 0,
            too: savlagaaOlokh({ savlagaanuud: oruulsan }, savlagaa)?.too ?? 0,
          }}
          uldegdelKharuulakhEsekh={ajillakhGorim !== 'batlakh' && !uldegdelgui}
          uldegdelIreegui={ireegui && !uldegdelgui}
          tugjeetei={!bichikhGorim || tugjeeteiEsekh(uldegdluud, mushgult, savlagaa, zeeleerEsekh)}
          tooUurchlukh={(text) => tooUurchlukh(mushgult, savlagaa, text)}
        />
      </View>
    );
  }

  // Changes are told by identity. `tooBichikh` returns a new object for each accepted count, so
  // typing 3 and then the former count again still counts as a change. Where the working mode
  // allows no typing, there is no save handler at all.
  return (
    <ZadargaaniiKhuudas
      garchig="Дуусах хугацаа"
      butsakh={khaakh}
      uurchlugdsunEsekh={() => odoo.current !== ankhniiMur}
      niitToo={tooBolgokh(mur?.too)}
      khadgalakh={bichikhGorim ? khadgalya : null}
    >
      {sanal.sanalBolgokhEsekh && (
        <View style={styles.sanal}>
          <SanalBolgokhTooAvakhZagvar sanal={sanal} />
          {sanalKhuleej && <UldegdelOruulakhSanuulga sanal={sanal} />}
        </View>
      )}
      {baraa.mkhBelenEsekh === true && (
        <DialogniiAnkhaaruulga ankhaaruulga="Бэлэн төлөлттэй үед тухайн бараа хямдарна." />
      )}
      <View style={[styles.murnuud, sanalKhuleej && styles.tugjeetei]}>
        <IkhBieScrollFlatJagsaalt
          jagsaalt={murnuud}
          onRefresh={achaalya}
          refreshing={false}
          chirjEkhlekh={Keyboard.dismiss}
          renderItem={({ item }) => {
            switch (item.turul) {
              case 'baraa':
                return (
                  <SongogdsonBaraaniiMedeelel
                    songogdsonBaraa={baraa}
                    khairtsagKhevShinj={{ padding: ZAI.x2 }}
                  />
                );
              case 'text':
                return <WEMText text={item.text} style={styles.text} />;
              case 'mushgult':
                return mushgultiinMur(item.mushgult, item.index);
              case 'savlagaa':
                return savlagaaniiMur(item.mushgult, item.savlagaa);
            }
          }}
        />
      </View>
    </ZadargaaniiKhuudas>
  );
}

const styles = StyleSheet.create({
  sanal: { padding: ZAI.x2 },
  murnuud: { flex: 1 },
  tugjeetei: { opacity: 0.5, pointerEvents: 'none' },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  too: { alignItems: 'center' },
  dotor: { paddingLeft: ZAI.x4 },
  text: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x4 },
});
