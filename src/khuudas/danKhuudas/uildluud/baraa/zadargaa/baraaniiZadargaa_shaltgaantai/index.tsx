/*
 * Lists what an issued goods line is made of and, on a tap, opens the page where the reasons for
 * reducing a row are chosen. The working mode decides through `buuruulaltAvya` whether the rows
 * are packages, bands, or bands with packages inside; an unknown mode leaves just the goods under
 * an empty title. Counts can't be typed here: they are read from the changed lines in the
 * parameters. `shaltgaanKhadgalakh` is only passed on to the next page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShaltgaanSongokhTurulParams } from '#/goods_model/khuudasNeekh';
import type { Baraa, UldegdliinMur } from '#/goods_model/turul';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { ZakhialsanUramshuulsan } from '#/goods_rows/barimtiinMur/khurgelt';
import { mushgultiinNer } from '#/goods_rows/duusakhKhugatsaaTsonkh/durem';
import { baraaniiIconBurduulekh_tugeegch_savBaglaatai_mushgulttei } from '#/goods_rows/iconBurduulekh';
import { TooniiOruulga, ZadargaaniiMuriinKhuree } from '#/goods_rows/zadargaaniiMur/muriinKhuree';
import { khairtsganDakhiTooText } from '#/goods_rows/zuraas';
import { IkhBieScrollFlatJagsaalt, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { butsakh, type KhuudasProps, neekh } from '#/server_client/khudulguun';
import {
  adilMurOlokh,
  buuruulaltAvya,
  dotorkhSavlagaanuud,
  murnuudAvya,
  uurchlugdsunMurOlokh,
} from './durem';

interface ShaltgaantaiZadargaaParams {
  sergeekh: Date;
  ajillakhGorim?: string | null;
  damjuulakhUtga: { songogdsonBaraa: Baraa; barimt?: object | null; etsegKhuudas?: string | null };
  /** The document's own line, and its lines as changed so far. */
  etsegJagsaalt: Baraa;
  uurchlultteiBaraanuud: Baraa[];
  setuurchlultteiBaraanuud?: ((baraanuud: Baraa[]) => void) | null;
  /** Gets the reasons of the row; the document stores them. */
  shaltgaanKhadgalakh: ShaltgaanSongokhTurulParams['shaltgaanKhadgalakh'];
}

/**
 * Adds this route to the shared map of page parameters, from which `KhuudasProps` types the
 * `route` of the component.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_shaltgaantai': ShaltgaantaiZadargaaParams;
  }
}

/**
 * An inner row carries its band as well: the same package can lie under several bands, and its
 * changed count has to be looked up in the right one.
 */
type Mur =
  | { turul: 'baraa' | 'khooson' }
  | { turul: 'deed'; ugugdul: UldegdliinMur; index: number }
  | { turul: 'dotor'; ugugdul: UldegdliinMur; mushgult: UldegdliinMur };

/** The packages and bands of an issued line: a tap leads to the reasons for which one is reduced. */
export default function ShaltgaantaiZadargaa({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_shaltgaantai'>) {
  const { ajillakhGorim, damjuulakhUtga, uurchlultteiBaraanuud } = params;
  const baraa = damjuulakhUtga.songogdsonBaraa;
  const gorim = buuruulaltAvya(ajillakhGorim);
  // Indexes of the open bands; several can be open at once. They matter only in the mode with
  // packages inside bands.
  const [neelttei, setNeelttei] = useState<readonly number[]>([0]);

  const murnuud = gorim ? murnuudAvya(baraa, gorim) : [];
  const uurchlugdsunMur = uurchlugdsunMurOlokh(baraa, uurchlultteiBaraanuud);
  // Before the first change the issued rows stand in for the changed ones, so their own counts are
  // shown. Once a changed line exists it alone counts, and a row missing from it shows 0.
  const uurchlugdsunMurnuud: UldegdliinMur[] =
    gorim && uurchlugdsunMur ? (uurchlugdsunMur[gorim.talbar] ?? []) : murnuud;

  const jagsaalt: Mur[] = [{ turul: 'baraa' }];
  murnuud.forEach((ugugdul, index) => {
    jagsaalt.push({ turul: 'deed', ugugdul, index });
    // Closed bands, and rows of the modes without an inner level, add nothing below themselves.
    if (!gorim?.dotorEsekh || !neelttei.includes(index)) return;
    const savlagaanuud = dotorkhSavlagaanuud(ugugdul);
    if (savlagaanuud.length === 0) jagsaalt.push({ turul: 'khooson' });
    jagsaalt.push(
      ...savlagaanuud.map((savlagaa): Mur => ({ turul: 'dotor', ugugdul: savlagaa, mushgult: ugugdul })),
    );
  });

  // Sends the row both as issued and as it stands now; before any change the two are the same
  // object. The band goes along only for a package inside one.
  function turulSongokh(ugugdul: UldegdliinMur, uurchlugdsun?: UldegdliinMur, mushgult?: UldegdliinMur) {
    if (!gorim) return;
    neekh(APPZAM.UILDLUUD.ShaltgaanSongokhTurul, {
      songogdsonBaraa: baraa,
      shaltgaanKhadgalakh: params.shaltgaanKhadgalakh,
      etsegKhuudas: APPZAM.UILDLUUD.ZakhialgiinDelgerengui_jagsaalttai,
      etsegBaraa: params.etsegJagsaalt,
      etsegUgugdul: ugugdul,
      songogdsonUgugdul: uurchlugdsun ?? ugugdul,
      etsegUgugdul_mushgult: mushgult,
      ajillakhGorim: gorim.shaltgaaniiGorim,
    });
  }

  // Draws rows of both levels. A null `index` marks an inner row, which can't be opened and comes
  // with its `mushgult`.
  function murZurakh(ugugdul: UldegdliinMur, index: number | null, mushgult?: UldegdliinMur) {
    const savlagaaEsekh = gorim?.talbar === 'savlagaanuud' || mushgult !== undefined;
    const talbar = savlagaaEsekh ? 'savlagaanuud' : 'mushgultuud';
    // A package is sought in two steps, first its band among the changed ones and then the package
    // within that band. If the band isn't found, the package isn't either, and its count shows as
    // 0.
    const uurchlugdsunEtseg = mushgult && adilMurOlokh(uurchlugdsunMurnuud, mushgult, 'mushgultuud');
    const odoo = adilMurOlokh(
      mushgult ? uurchlugdsunEtseg?.savlagaanuud : uurchlugdsunMurnuud,
      ugugdul,
      talbar,
    );
    // Without a changed line `odoo` is the issued row itself. It is dropped here so that the tap
    // and the icon don't take it for a change, while the count field still reads it.
    const uurchlugdsun = uurchlugdsunMur ? odoo : undefined;
    const ner = savlagaaEsekh ? (ugugdul.ner ?? '') : mushgultiinNer(ugugdul);
    // A band with packages inside only opens and closes on a tap; reasons are then chosen on its
    // packages. Every other row leads straight to the reasons.
    const bulegEsekh = index !== null && gorim?.dotorEsekh;
    return (
      <ZadargaaniiMuriinKhuree
        ner={ner}
        darakh={bulegEsekh ? undefined : () => turulSongokh(ugugdul, uurchlugdsun, mushgult)}
        buleg={
          bulegEsekh
            ? {
                neelttei: neelttei.includes(index),
                // With [0] open, a tap on band 2 gives [0, 2], and a tap on band 0 then leaves
                // [2].
                darakh: () =>
                  setNeelttei(
                    neelttei.includes(index)
                      ? neelttei.filter((each) => each !== index)
                      : [...neelttei, index],
                  ),
              }
            : undefined
        }
        zuun={
          <>
            <WEMText text={ner} style={styles.ner} />
            {savlagaaEsekh && !zadgaiEsekh(ugugdul) && (
              <WEMText text={khairtsganDakhiTooText(ugugdul)} style={styles.tailbar} />
            )}
            <ZakhialsanUramshuulsan
              baraa={ugugdul}
              uurchlugdsun={savlagaaEsekh && !mushgult ? odoo : undefined}
            />
          </>
        }
        baruun={
          <View style={styles.too}>
            {baraaniiIconBurduulekh_tugeegch_savBaglaatai_mushgulttei(ugugdul, uurchlugdsun)}
            <TooniiOruulga ner={ner} too={odoo?.gargasanToo ?? 0} tooUurchlukh={() => {}} tugjeetei />
          </View>
        }
      />
    );
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin khuudasniiNer={gorim?.garchig ?? ''} onPressLeft={butsakh} />
      <IkhBieScrollFlatJagsaalt
        jagsaalt={jagsaalt}
        renderItem={({ item }) => {
          switch (item.turul) {
            case 'baraa':
              return (
                <SongogdsonBaraaniiMedeelel
                  songogdsonBaraa={baraa}
                  uldegdelKharuulakhgui
                  khairtsagKhevShinj={{ padding: ZAI.x2 }}
                />
              );
            case 'khooson':
              return <WEMText text="Сав баглааны мэдээлэл олдсонгүй!" style={styles.khooson} />;
            case 'deed':
              return murZurakh(item.ugugdul, item.index);
            case 'dotor':
              // The null index keeps the package from being drawn as a group that opens.
              return <View style={styles.dotor}>{murZurakh(item.ugugdul, null, item.mushgult)}</View>;
          }
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  tailbar: { fontSize: USEG.baga, color: UNGU.textSaaral },
  too: { alignItems: 'center' },
  khooson: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x4 },
  dotor: { paddingLeft: ZAI.x4 },
});
