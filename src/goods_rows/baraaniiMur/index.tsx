/*
 * Draws one goods row and carries out what a tap on it leads to. muriinKharagdats decides which
 * parts are shown, and the component only lays them out. A tap first has the goods' structure
 * settled by an awaited call, then muriinDaralt picks an opener, a stock fetch or a refusal, and
 * the row performs it. As the wait can be long, the last tapped goods are kept in a variable
 * shared by all rows, and the screen's callbacks are read again afterwards.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { baraaniiButetsTodorkhoilokhFunc } from '#/goods_model/butets';
import type { Baraa } from '#/goods_model/turul';
import {
  LavlakhBeldetsSSE,
  MurniiKhoyorBagana,
  UldegdelKharakhZagvar,
  UniinMedeelelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BulangiinCheck } from '#/khuudas/bureldekhuunKheseg/songolt';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { gorimAvya } from '#/server_client/ajillakhGorim';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { urdKhuudas } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { MuriinZurag } from '#/zurag/muriinZurag';
import { iconuudZurya, TOM_ICON } from '../iconBurduulekh';
import { MuriinKhuree, MuriinZuraas } from '../muriinKhuree';
import { tovchnuudZurya } from '../tovchBurduulekh';
import type { BaraaniiMurProps, SongosonAguulakh, TsonkhNeegch } from '../turul';
import { UurchilsunUne } from '../uurchilsunUne';
import { BaraaniiTooKharuulakh, ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa } from '../zuraas';
import { muriinDaralt, urtugAvakhEsekh } from './daralt';
import { type MuriinKharagdats, muriinKharagdats } from './kharagdats';
import { orchinAvya } from './orchin';

/**
 * The keys are the values of dutuu in a refusal, and each text follows the quoted name of the
 * goods.
 */
const TATGALZAKH_TEXT = {
  uneUldegdel: 'барааны үнэ, үлдэгдэлийн мэдээллийг шалгана уу!',
  uldegdel: 'барааны үлдэгдэлийн мэдээллийг шалгана уу!',
};

/** The row tapped last, of all there are. */
let suuliinDaragdsan: Baraa | null = null;

/** The goods row of the screens on which goods are picked into a list, and of those lists. */
export function BaraaniiKharagdakhZagvar_BaraaniiJagsaalttaiKhariltsakh(ugsunProps: BaraaniiMurProps) {
  // The mode passes through gorimAvya once, and both the display and the tap decision use these
  // props, so they cannot work from different modes.
  const props: BaraaniiMurProps = { ...ugsunProps, ajillakhGorim: gorimAvya(ugsunProps.ajillakhGorim) };
  const { ugugdul, undsenUildluud, zurag, tooKhairtsagUngu } = props;
  const { tsonkhNeekh, baraagTegeerShuudSongokh } = undsenUildluud;
  // The screen may have changed its list, and with it its openers, while a tap asks the server.
  const odooginUildluud = useRef(undsenUildluud);
  // Set on every render, so that a tap begun in an earlier render finds the current callbacks once
  // its wait is over.
  odooginUildluud.current = undsenUildluud;
  // A null part means that it is not drawn. The surroundings are read afresh on each render.
  const kharagdats = muriinKharagdats(props, orchinAvya());
  const { une, too, uuriinUldegdel, shuudSongokh, urtug, magadlal } = kharagdats;

  const uldegdelTatakh = () => props.uldegdelTatakhFunc?.(ugugdul.baarKodniiKhoch);

  // Guards the tap before and after the wait. An open keyboard only gets closed, with no lookup.
  // Otherwise the tap records itself, waits, and acts only if it is still the latest one, the user
  // is on the same screen and no keyboard has opened.
  async function khairtsagDarakhShalguur() {
    // The opener would do the same, but only after the server's answer.
    if (Keyboard.isVisible()) return Keyboard.dismiss();
    const khuudas = urdKhuudas();
    // Has to be set before the wait. If Сүү and then Тараг are tapped, the first tap finds Тараг
    // here when it resumes and gives up.
    suuliinDaragdsan = ugugdul;
    // Settles fex_baraaniiTurul on the goods object itself, so the decision that follows must wait
    // for it. The last argument also asks for unit cost and stock in the storekeeper's operations.
    await baraaniiButetsTodorkhoilokhFunc(ugugdul, true, urtugAvakhEsekh(orchinAvya(), undsenUildluud));
    // Whoever is typing by now, on another screen or at other goods, must not be disturbed by an earlier tap.
    const kheveerEsekh = suuliinDaragdsan === ugugdul && khuudas === urdKhuudas();
    // Unlike the first check, this one leaves an open keyboard alone, since it belongs to
    // something the user began after the tap.
    if (kheveerEsekh && !Keyboard.isVisible()) khairtsagDarakh();
  }

  // Carries out the decision. 'yuchKhiikhgui' matches no branch, so such a tap ends without any
  // effect.
  function khairtsagDarakh() {
    // Only the callbacks and the list come from the newest render. The goods, mode and picture are
    // those of the render in which the row was tapped.
    const uildluud = odooginUildluud.current;
    const daralt = muriinDaralt({ ...props, undsenUildluud: uildluud }, orchinAvya());
    // Openers are optional: where the screen has not supplied the chosen one, the tap does nothing
    // and shows no message.
    if (daralt.turul === 'neekh') uildluud[daralt.neegch]?.(daralt.uildel, ugugdul, zurag);
    else if (daralt.turul === 'uldegdelTatakh') uldegdelTatakh();
    else if (daralt.turul === 'tatgalzakh')
      sonorduulgaKharuulakh(
        'Барааг сонгох боломжгүй.',
        `"${ugugdul.baarKodniiNer ?? ''}" ${TATGALZAKH_TEXT[daralt.dutuu]}`,
      );
  }

  // Built once and placed in one of two spots: under the name when nerniiDoor is set, otherwise
  // below a dividing line. Under the name the vertical margin is set to 0, which cancels the
  // negative margin of uniinMur.
  const uniinKheseg = une && (
    <View style={[styles.uniinMur, une.nerniiDoor && { marginVertical: 0 }]}>
      <View style={{ flex: 1 }}>
        {une.khelber === 'engiin' && (
          <UniinMedeelelKharakhZagvar ugugdul={ugugdul} khairtsagKhevShinj={styles.une} />
        )}
        {une.khelber === 'zasakh' && (
          <UurchilsunUne
            negjUne={kharagdats.negjUne}
            uurchilsunUne={kharagdats.uurchilsunUne}
            darakh={() => tsonkhNeekh?.('negjUneUurchlukh', ugugdul)}
          />
        )}
        {une.khelber === 'urtug' && <WEMText text="Өртөг" style={styles.urtug} />}
      </View>
      {tovchnuudZurya(une.tovchnuud, tsonkhNeekh)}
      {une.khonkh && <MuriinZurag ner={une.khonkh} khemjee={24} />}
    </View>
  );

  // The frame gets the guarded tap rather than khairtsagDarakh, so no press skips the lookup.
  // shuudSongokh steers two things together, the tick box and the zuunBulanEsekh flag. Ticking
  // hands over the opposite of the present state with the index in the list, which is -1 for goods
  // not yet in it.
  return (
    <MuriinKhuree
      ugugdul={ugugdul}
      zurag={zurag}
      darakh={khairtsagDarakhShalguur}
      iconuud={iconuudZurya(kharagdats.iconuud, TOM_ICON)}
      zuunBulanEsekh={shuudSongokh !== null}
      nerniiDoor={
        <>
          <UldegdliinMur {...kharagdats} uldegdelTatakh={uldegdelTatakh} />
          {uuriinUldegdel !== null && <GarchigUtga garchig="Өөрийн үлд.: " utga={uuriinUldegdel} />}
          {une?.nerniiDoor && uniinKheseg}
        </>
      }
      bulan={
        <>
          {too !== null && <BaraaniiTooKharuulakh too={too} tooKhairtsagUngu={tooKhairtsagUngu} />}
          {shuudSongokh && (
            <BulangiinCheck
              ugugdul={ugugdul}
              songogdsonEsekh={shuudSongokh.songogdson}
              songokh={() =>
                baraagTegeerShuudSongokh?.(!shuudSongokh.songogdson, ugugdul, shuudSongokh.index)
              }
            />
          )}
        </>
      }
    >
      {uniinKheseg && !une?.nerniiDoor && (
        <>
          <MuriinZuraas />
          {uniinKheseg}
        </>
      )}
      {kharagdats.aguulakhSongokhEsekh && (
        <>
          <MuriinZuraas />
          <AguulakhSongokh baraa={ugugdul} tsonkhNeekh={tsonkhNeekh} />
        </>
      )}
      {kharagdats.khugatsaaEsekh && (
        <>
          <MuriinZuraas />
          <ZuraasniiDoorKharagdakhZagvar_DuusakhKhugatsaa ugugdul={ugugdul} tooKharuulakhgui />
        </>
      )}
      {urtug !== null && (
        <View style={{ marginTop: ZAI.x1 }}>
          <GarchigUtga garchig="Өртөг: " utga={urtug} ungu={UNGU.todUndsen} />
        </View>
      )}
      {magadlal && (
        <>
          <MuriinZuraas />
          <Magadlal garchig="Захиалах магадлал" utga={`${magadlal.zakhialakh} %`} />
          <Magadlal garchig="Буцаалтын хувь" utga={`${magadlal.butsaakh} %`} />
          <Magadlal garchig="Захиалахад тохиромжтой" utga={magadlal.tokhiromjtoi} />
        </>
      )}
    </MuriinKhuree>
  );
}

/**
 * Has three outcomes: nothing without uldegdel, the figure when it is known, and a button that
 * fetches it when too is null. The comparison is with null, so a stock of zero is shown as a
 * figure and does not bring up the button.
 */
function UldegdliinMur({ uldegdel, uldegdelTatakh }: MuriinKharagdats & { uldegdelTatakh: () => void }) {
  if (!uldegdel) return null;
  if (uldegdel.too !== null) return <GarchigUtga garchig="Үлдэгдэл: " utga={uldegdel.too} />;
  return (
    <View style={styles.mur}>
      <WEMText text="Үлдэгдэл: " style={styles.shoshgo} />
      <Darakh onPress={uldegdelTatakh} style={styles.uldegdelTatakh}>
        <WEMText text="Үлдэгдэл харах" style={styles.shoshgo} />
      </Darakh>
    </View>
  );
}

/**
 * The baseline alignment comes later in the style array and so replaces the centring of
 * styles.mur, which keeps the small label level with the figure.
 */
function GarchigUtga({ garchig, utga, ungu }: { garchig: string; utga: string; ungu?: string }) {
  return (
    <View style={[styles.mur, { alignItems: 'baseline' }]}>
      <WEMText text={garchig} style={styles.shoshgo} />
      <UldegdelKharakhZagvar uldegdel={utga} khevShinj={ungu ? { color: ungu } : null} />
    </View>
  );
}

/** Low, so that a screen shows more than two goods with their figures. */
const Magadlal = ({ garchig, utga }: { garchig: string; utga: string }) => (
  <MurniiKhoyorBagana
    zuunGarchig={garchig}
    zuunKhevShinj={{ flex: 0.75 }}
    zuunGarchigKhevShinj={styles.magadlal}
    baruunGarchig={utga}
    baruunKhevShinj={{ flex: 0.25 }}
    baruunGarchigKhevShinj={styles.magadlal}
    khairtsagKhevShinj={{ paddingVertical: 0 }}
  />
);

/** The warehouse that a goods item of a bundle comes from. */
function AguulakhSongokh({ baraa, tsonkhNeekh }: { baraa: Baraa; tsonkhNeekh?: TsonkhNeegch }) {
  // The lookup is limited by the branch code in the current rights, read at render. The choice
  // shown is the goods' own aguulakhiinKhoch, so a new one appears only after the goods have been
  // changed by whoever handles 'aguulakhSolikh'.
  return (
    <View style={styles.aguulakh}>
      <MuriinZurag ner="aguulakh" khemjee={20} />
      <LavlakhBeldetsSSE
        textZagvar
        tolgoiAjillagaa={{
          khuudasniiKhoch: 'gargakhAguulakh',
          zaavalBuglukhEsekh: true,
          khailtiinTailbar: 'Агуулах хайх',
        }}
        undsenAjillagaa={{
          ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.UURIIN_SALBARIIN_AGUULAKHUUD),
          utguud: { '{salbariinKhoch}': tuluvAvya().khandakhErkh?.salbariinKhoch },
          khaikhTalbaruud: 'AGUULAKHIINKHOCH',
          kharuulakhTalbar: 'AGUULAKHIINKHOCH',
          songogdsonUtga: baraa.aguulakhiinKhoch,
          // The row is handed on whole. The cast checks nothing at run time, so the fields
          // SongosonAguulakh declares have to agree with what the lookup returns.
          lavlakhSongokh: (mur, _ner, setNeelttei) => {
            tsonkhNeekh?.('aguulakhSolikh', baraa, mur as unknown as SongosonAguulakh);
            setNeelttei(false);
          },
        }}
      />
    </View>
  );
}

/**
 * mur serves both the stock button and the label with its figure, and its wrapping lets a long
 * value move to a second line in a narrow row.
 */
const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  shoshgo: { fontSize: USEG.baga, color: UNGU.textSaaral },
  uldegdelTatakh: {
    minHeight: KHURELTSEKH_KHEMJEE,
    justifyContent: 'center',
    paddingHorizontal: ZAI.x3,
    borderRadius: BULAN.baga,
    backgroundColor: UNGU.bolikhAr,
  },
  // The buttons reach over the edges of their line, which stays low.
  uniinMur: { flexDirection: 'row', alignItems: 'center', minHeight: 26, marginVertical: -ZAI.x1 },
  une: { flex: undefined, paddingLeft: 0 },
  magadlal: { fontSize: USEG.baga, lineHeight: 20 },
  urtug: { fontSize: USEG.baga, fontWeight: 'bold', color: UNGU.ulaan, textTransform: 'uppercase' },
  aguulakh: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, marginVertical: -ZAI.x2 },
});
