/*
 * Draws the row of one box that carries a serial, in three parts: the product's serial or expiry
 * date, the package's serial, and the packages to choose from. Each part has its own function that
 * returns nothing or a read-only form where the mode asks for it. The state comes from the
 * collected row that murAdilAvya matches to this one. Serials, the chosen package and removal go
 * up through one callback, told apart by uildel; dates and loose quantities have callbacks of
 * their own.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Savlagaa, type UldegdliinMur, ZADGAI } from '#/goods_model/turul';
import { murAdilAvya } from '#/goods_model/zadargaa/buleg';
import type { SongokhTsuvraliinUurchlult } from '#/goods_model/zadargaa/mur';
import { zadgaiEsekh } from '#/goods_model/zadargaa/uldegdel';
import type { MuriinMedeelel } from '#/goods_model/zadargaa/uurchlult';
import { OgnooSongokh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { khairtsganDakhiTooText } from '../zuraas';
import { tsuvraltaiButsaaltEsekh } from './durem';
import { KhasakhTovch, SongokhNud, TooniiOruulga, ZadargaaniiMuriinKhuree } from './muriinKhuree';
import { TsuvralSongokh } from './tsuvralSongokh';
import type { Oruulguud, SongokhTsuvraliinMur } from './turul';

/** The row of one box with a serial, whose package is chosen on it. */
export function songokhTsuvralZagvar_too(
  mur: SongokhTsuvraliinMur,
  _refs: Oruulguud,
  tsuvraliinRefs: Oruulguud,
  tooTsugluulakh: UldegdliinMur[],
  _khairtsagDarakh: (index: number) => void,
  tooUurchlukh: (irsenMedeelel: MuriinMedeelel & { shineToo: string }) => void,
  ajillakhGorim: string | null | undefined,
  gorim: string | null | undefined,
  ognooUurchlukh: (irsenMedeelel: MuriinMedeelel & { shineOgnoo: Date }) => void,
  songokhTsuvralUurchlukh: (irsenMedeelel: MuriinMedeelel & SongokhTsuvraliinUurchlult) => void,
): ReactElement {
  const { ugugdul, index, etsegUgugdul, turuliinKhoch, songogdsonBaraa } = mur;
  // Spread into each callback below, so the owner can tell which row has changed.
  const medeelel: MuriinMedeelel = { ugugdul, index, etsegUgugdul, turuliinKhoch };
  const { duusakhOgnoo, tsuvral, savlagaaniiTsuvral } = ugugdul;
  // Without a serial the row is named by its place counted from one: index 0 gives "1".
  const ner = savlagaaniiTsuvral || tsuvral || String(index + 1);
  const butsaalt = tsuvraltaiButsaaltEsekh(ajillakhGorim);
  // What makes two rows the same depends on the mode, so the comparison is fetched for it first.
  const adil = murAdilAvya(ajillakhGorim);
  // Undefined while nothing is collected for this row; then no package is checked.
  const songogdson = tooTsugluulakh.find((each) => adil(each, ugugdul));

  /** A box belongs to a package by code and size. */
  const songosonEsekh = ({ khoch, khairtsganDakhiToo }: Savlagaa): boolean =>
    !!songogdson?.savlagaaniiKhoch &&
    songogdson.savlagaaniiKhoch === khoch &&
    (songogdson.khairtsganDakhiToo == null ||
      Number(songogdson.khairtsganDakhiToo) === Number(khairtsganDakhiToo));

  // Loose pieces that come back have no box to choose, but a quantity: the customer may keep some.
  const zadgaiToo = songogdson && zadgaiEsekh({ khoch: songogdson.savlagaaniiKhoch }) ? songogdson.too : null;
  // The test is for null, so loose pieces with a quantity of 0 remain loose and do not bring back
  // the list of packages. Their single entry gets the size 1, which songosonEsekh compares as a
  // number with the collected size.
  const savlagaanuud: Savlagaa[] =
    zadgaiToo == null ? (songogdsonBaraa.savlagaanuud ?? []) : [{ ...ZADGAI, khairtsganDakhiToo: 1 }];

  // The product's part: nothing, an expiry date or a serial.
  const baraaniiMur = () => {
    // On a return the serials are shown by savlagaaniiMur instead, as read-only text.
    if (butsaalt || ajillakhGorim === 'baraa_savBaglaaTsuvraltai') return null;
    if (ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaaTsuvraltai')
      return (
        <View style={styles.ognoo}>
          <WEMText text="Дуусах огноо:" style={styles.shoshgo} />
          <OgnooSongokh
            ognoo={duusakhOgnoo}
            ajluulakhFunc={(shineOgnoo) => ognooUurchlukh({ ...medeelel, shineOgnoo })}
            khairtsagKhevShinj={{ flex: undefined }}
          />
        </View>
      );
    // The serial is the default for the modes not named above. Submitting it moves the cursor to
    // tsuvraliinRefs[index], the ref that the package's serial input below takes as its own.
    return (
      <>
        <WEMText text="Барааны цуврал:" style={styles.shoshgo} />
        <TsuvralSongokh
          ner={`Барааны цуврал ${index + 1}`}
          tsuvral={tsuvral}
          width="100%"
          autoFocus={ugugdul.shineMur}
          tooRef={tsuvraliinRefs[index]}
          ajluulakhFunc={(shineTsuvral, bichijBui) =>
            songokhTsuvralUurchlukh({ ...medeelel, uildel: 'tsuvral', shineTsuvral, bichijBui })
          }
        />
      </>
    );
  };
  const savlagaaniiMur = () => {
    // Comes before the test for a return, so this mode draws no package serial in either case.
    if (ajillakhGorim === 'baraa_tsuvral_savBaglaa') return null;
    if (butsaalt)
      return <TsuvralKharuulakh_savlagaaBoloBaraanii ugugdul={ugugdul} khevShinj={styles.tsuvral} />;
    // The same callback as for the product's serial; uildel tells the owner which of the two was
    // typed.
    return (
      <>
        <WEMText text="Савлагааны цуврал:" style={styles.shoshgo} />
        <TsuvralSongokh
          ner={`Савлагааны цуврал ${index + 1}`}
          tsuvral={savlagaaniiTsuvral}
          width="100%"
          inputRef={tsuvraliinRefs[index]}
          ajluulakhFunc={(shineTsuvral, bichijBui) =>
            songokhTsuvralUurchlukh({ ...medeelel, uildel: 'savlagaaniiTsuvral', shineTsuvral, bichijBui })
          }
        />
      </>
    );
  };

  const savlagaanuudiinMur = () => {
    // Loose pieces on a return get a quantity input in place of a check box. With gorim 'kharakh'
    // they fall through to the list, which shows the quantity as text.
    if (butsaalt && zadgaiToo != null && gorim !== 'kharakh')
      return (
        <View style={styles.savlagaa}>
          <WEMText text={ZADGAI.ner} style={[styles.ner, { flex: 1 }]} />
          <TooniiOruulga
            ner={`${ZADGAI.ner} ${ner}`}
            too={zadgaiToo}
            tooUurchlukh={(shineToo) => tooUurchlukh({ ...medeelel, shineToo })}
            tugjeetei={false}
          />
        </View>
      );
    // A check box without a handler is disabled, which is how returns and 'kharakh' keep the
    // choice fixed. Elsewhere a tap sends the whole package in shineTsuvral, not a text, along
    // with the code chosen before, so the owner can tell a new choice from a tap on the current
    // one. The index can serve as key because the entries keep no state.
    return savlagaanuud.map((savlagaa, i) => (
      <View key={i} style={styles.savlagaa}>
        <View style={{ flex: 1 }}>
          <WEMText text={savlagaa.ner} style={styles.ner} />
          <WEMText
            text={zadgaiEsekh(savlagaa) ? (zadgaiToo ?? '') : khairtsganDakhiTooText(savlagaa)}
            style={styles.shoshgo}
          />
        </View>
        <SongokhNud
          ner={`${savlagaa.ner} ${ner}`}
          songosonEsekh={songosonEsekh(savlagaa)}
          songokh={
            butsaalt || gorim === 'kharakh'
              ? undefined
              : () =>
                  songokhTsuvralUurchlukh({
                    ...medeelel,
                    uildel: 'savlagaaniiKhoch',
                    shineTsuvral: savlagaa,
                    songogdsonSavlagaaniiKhoch: songogdson?.savlagaaniiKhoch,
                  })
          }
        />
      </View>
    ));
  };

  // The card gets neither darakh nor buleg, so it has no tap of its own and the inputs and check
  // boxes inside take theirs. The cross is there in any gorim but 'kharakh', on returns too.
  return (
    <ZadargaaniiMuriinKhuree
      khevShinj={mur.khevShinj}
      zuun={
        <>
          {baraaniiMur()}
          {savlagaaniiMur()}
          <View style={styles.savlagaanuud}>{savlagaanuudiinMur()}</View>
        </>
      }
      baruun={
        gorim !== 'kharakh' && (
          <KhasakhTovch
            ner={ner}
            khasakh={() => songokhTsuvralUurchlukh({ ...medeelel, uildel: 'ustgakh' })}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  ner: { fontSize: USEG.dund },
  ognoo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tsuvral: { alignItems: 'flex-start' },
  savlagaanuud: {
    marginTop: ZAI.x2,
    paddingHorizontal: ZAI.x2,
    borderWidth: 1,
    borderColor: UNGU.khuree,
    borderRadius: BULAN.baga,
  },
  savlagaa: { flexDirection: 'row', alignItems: 'center' },
});
