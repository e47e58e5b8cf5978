/*
 * Flattens the product header, the packages and the rows inside opened packages into one scroll
 * list, then draws each entry by its turul. It keeps only which sections are open and the input
 * refs; the quantities belong to the parent, which gets every typed text through savlagaaniiToo or
 * muriinToo and passes a new list down. The filtered shuusen decides what is drawn, while balances
 * and match checks use the full jagsaalt, so hidden rows still count.
 */
import { createRef, type RefObject, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { negEsekh, tegEsekh, tooBolgokh } from '#/goods_model/too';
import { type Savlagaa, type UldegdliinMur, ZADGAI } from '#/goods_model/turul';
import {
  uldegdeldNemekhTooShalgakh,
  uldegdelKhasagdsanShalgakh,
  zadgaiEsekh,
  zadgainUldegdelTootsoolokh,
} from '#/goods_model/zadargaa/uldegdel';
import { SongogdsonBaraaniiMedeelel } from '#/goods_rows/baraaniiTsonkh/songogdsonBaraaniiMedeelel';
import { savlagaaZadlajBolokhEsekh } from '#/goods_rows/zadargaaniiMur/durem';
import { SongokhNud, TooniiOruulga, ZadargaaniiMuriinKhuree } from '#/goods_rows/zadargaaniiMur/muriinKhuree';
import { SavlagaaniiMuriinZagvar } from '#/goods_rows/zadargaaniiMur/savlagaaniiMur';
import { SavBaglaaZadlakhTovch } from '#/goods_rows/zadargaaniiMur/zadlakhTovch';
import {
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TsuvralKharuulakh_savlagaaBoloBaraanii } from '#/khuudas/bureldekhuunKheseg/tsuvralKharuulakh';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  bulegteiEsekh,
  dotorkhMurnuud,
  dotorTaarsanEsekh,
  muriinTugjeeteiEsekh,
  muriinUldegdel,
  type Nukhtsul,
  savlagaaniiUldegdel,
  savlagaaTugjeeteiEsekh,
  songokhMurEsekh,
  uldegdelShalgakhguiEsekh,
  zadalsanMushgultNemekh,
} from './durem';

/**
 * The index of a top-level row picks its input ref. A 'dotor' row carries its package instead,
 * because its limit and its frame depend on that package.
 */
type Mur =
  | { turul: 'baraa' }
  | { turul: 'text'; text: string }
  | { turul: 'savlagaa' | 'mur'; ugugdul: UldegdliinMur; index: number }
  | { turul: 'dotor'; ugugdul: UldegdliinMur; etseg: Savlagaa };

interface MurnuudProps {
  nukhtsul: Nukhtsul;
  jagsaalt: UldegdliinMur[];
  /** The rows that the eye leaves. */
  shuusen: UldegdliinMur[];
  setjagsaalt: (jagsaalt: UldegdliinMur[]) => void;
  savlagaaniiToo: (savlagaa: Savlagaa, text: string) => void;
  muriinToo: (mur: UldegdliinMur, etseg: Savlagaa | null, text: string) => void;
}

/**
 * A section is remembered by this text, not by object or position: each edit replaces the row
 * object and the filter shifts positions. The box size is part of it, so 'K' with 12 pieces gives
 * "K 12" and opens apart from 'K' with 6.
 */
const savlagaaniiTulkhuur = ({ khoch, khairtsganDakhiToo }: Savlagaa) =>
  `${khoch} ${tooBolgokh(khairtsganDakhiToo)}`;

function khoosonText({ ajillakhGorim }: Nukhtsul, savlagaa: Savlagaa): string {
  if (ajillakhGorim === 'baraa_duusakhOgnoo_savBaglaa') return 'Мөшгөлтийн мэдээлэл олдсонгүй!';
  return zadgaiEsekh(savlagaa) ? 'Задгай -д цуврал бүртгэхгүй' : 'Цувралын мэдээлэл олдсонгүй!';
}

/** The packages, lots or serials of a document line. Sections and what lies in them are one list. */
export function Murnuud({
  nukhtsul,
  jagsaalt,
  shuusen,
  setjagsaalt,
  savlagaaniiToo,
  muriinToo,
}: MurnuudProps) {
  const { baraa, ajillakhGorim, talbaruud, zadargaaniiTalbar } = nukhtsul;
  // Only the first visible section starts open. The initializer runs once, so switching the filter
  // later neither opens nor closes anything.
  const [neelttei, setNeelttei] = useState<readonly string[]>(() =>
    shuusen.slice(0, 1).map(savlagaaniiTulkhuur),
  );
  // The array stays the same across renders and only grows, so an input keeps its ref. Its length
  // follows the full list, which is at least as long as the filtered one, so each drawn index has
  // a ref.
  const refs = useRef<RefObject<TextInput | null>[]>([]).current;
  while (refs.length < jagsaalt.length) refs.push(createRef<TextInput>());
  const bulegtei = bulegteiEsekh(nukhtsul, shuusen);

  const murnuud: Mur[] = [{ turul: 'baraa' }];
  if (shuusen.length === 0) murnuud.push({ turul: 'text', text: 'Мэдээлэл олдсонгүй' });
  // This index is the position in the filtered list. It fits the refs but not jagsaalt, which is
  // why the opening button looks up its own position there.
  shuusen.forEach((ugugdul, index) => {
    murnuud.push({ turul: zadargaaniiTalbar === 'savlagaanuud' ? 'savlagaa' : 'mur', ugugdul, index });
    if (!bulegtei || !neelttei.includes(savlagaaniiTulkhuur(ugugdul))) return;
    const dotor = dotorkhMurnuud(nukhtsul, ugugdul);
    if (dotor.length === 0) murnuud.push({ turul: 'text', text: khoosonText(nukhtsul, ugugdul) });
    // Inner rows get no index, so they take no ref that belongs to a top-level row.
    murnuud.push(...dotor.map((mur): Mur => ({ turul: 'dotor', ugugdul: mur, etseg: ugugdul })));
  });

  // A package of 2 with lots of 1 and 1 gets the grey frame; with a single lot of 1 it gets the
  // red one. Null means that nothing can lie under it, so there is no frame.
  function khuree(savlagaa: Savlagaa) {
    const taarsan = dotorTaarsanEsekh(nukhtsul, jagsaalt, savlagaa);
    return taarsan === null ? undefined : taarsan ? styles.taarsan : styles.zuruutei;
  }

  // Draws one package. Boxes show opened ones as a negative change and the loose row shows gained
  // pieces as a positive one. The loose row is marked as exceeded when its quantity passes both
  // together: 5 in stock and 12 gained allow 17, so 18 is marked. A null balance is never marked.
  function savlagaaniiMur(savlagaa: Savlagaa, index: number) {
    const uldegdel = savlagaaniiUldegdel(nukhtsul, savlagaa);
    const nemsen = uldegdeldNemekhTooShalgakh(savlagaa);
    const tulkhuur = savlagaaniiTulkhuur(savlagaa);
    const neelttaiEsekh = neelttei.includes(tulkhuur);
    const tugjeetei = savlagaaTugjeeteiEsekh(nukhtsul, savlagaa);
    // Opening boxes changes the list, so it is withheld in 'kharakh' mode and from packages
    // flagged tsuvraltaiEsekh, before the package's own condition is asked.
    const zadlajBolokh =
      talbaruud.gorim !== 'kharakh' &&
      !negEsekh(savlagaa.tsuvraltaiEsekh) &&
      savlagaaZadlajBolokhEsekh(savlagaa, uldegdel, ajillakhGorim);
    return (
      <SavlagaaniiMuriinZagvar
        savlagaa={{ ...savlagaa, ner: savlagaa.ner || (zadgaiEsekh(savlagaa) ? ZADGAI.ner : '') }}
        toonuud={{
          uldegdel,
          too: savlagaa.too ?? 0,
          zadalsanToo: zadgaiEsekh(savlagaa) ? nemsen : -uldegdelKhasagdsanShalgakh(savlagaa),
        }}
        uldegdelKharuulakhEsekh={!talbaruud.avakhEsekh && !tegEsekh(savlagaa.uldegdelKhutlukhEsekh)}
        tugjeetei={tugjeetei}
        khetersen={
          !talbaruud.avakhEsekh &&
          zadgaiEsekh(savlagaa) &&
          uldegdel !== null &&
          uldegdel + nemsen < tooBolgokh(savlagaa.too)
        }
        tooUurchlukh={(text) => savlagaaniiToo(savlagaa, text)}
        refs={refs}
        index={index}
        darakh={bulegtei || tugjeetei ? undefined : () => refs[index]?.current?.focus()}
        buleg={
          bulegtei
            ? {
                neelttei: neelttaiEsekh,
                // In a sectioned list a tap opens or closes the section; in a plain one it focuses
                // the input unless that is locked.
                darakh: () =>
                  setNeelttei(
                    neelttaiEsekh ? neelttei.filter((each) => each !== tulkhuur) : [...neelttei, tulkhuur],
                  ),
              }
            : undefined
        }
        khevShinj={bulegtei && khuree(savlagaa)}
        nemeltMur={
          <WEMText
            text={`Захиалсан: ${formatNumber(savlagaa[talbaruud.tuluvlusun] ?? 0)}`}
            style={styles.zakhialsan}
          />
        }
        zadlakhTovch={
          zadlajBolokh && (
            <SavBaglaaZadlakhTovch
              ugugdul={savlagaa}
              uldegdel={uldegdel}
              zadgainUldegdel={zadgainUldegdelTootsoolokh(jagsaalt)}
              tooTsugluulakhIndx={jagsaalt.indexOf(savlagaa)}
              jagsaalt={jagsaalt}
              setjagsaalt={(shine) => setjagsaalt(zadalsanMushgultNemekh(nukhtsul, shine))}
              savlagaanuud={baraa.savlagaanuud}
            />
          )
        }
      />
    );
  }

  // Draws a lot or serial, either on its own with etseg null or under a package. Ticked rows send
  // '0' or '1' through the same callback as typed text, so both pass the same checks: a ticked 1
  // becomes '0', an unticked 0 becomes '1'.
  function mushgultTsuvraliinMur(mur: UldegdliinMur, etseg: Savlagaa | null, index?: number) {
    const ner = mur.savlagaaniiTsuvral || mur.tsuvral || mur.duusakhOgnoo || '';
    // Without a package a row is counted, even for kinds that are ticked inside one.
    const songokh = etseg !== null && songokhMurEsekh(nukhtsul, mur, etseg);
    // The full list is needed here, since what other packages took or opened changes what this row
    // can give.
    const uldegdel = muriinUldegdel(nukhtsul, jagsaalt, mur, etseg);
    const tugjeetei = muriinTugjeeteiEsekh(nukhtsul, mur, uldegdel);
    return (
      <ZadargaaniiMuriinKhuree
        ner={ner}
        khevShinj={etseg && khuree(etseg)}
        darakh={index == null || tugjeetei ? undefined : () => refs[index]?.current?.focus()}
        zuun={
          <TsuvralKharuulakh_savlagaaBoloBaraanii
            ugugdul={mur}
            ajillakhGorim={ajillakhGorim}
            turuliinKhoch={nukhtsul.turuliinKhoch}
            khevShinj={styles.tsuvral}
          />
        }
        baruun={
          songokh ? (
            <SongokhNud
              ner={ner}
              songosonEsekh={tooBolgokh(mur.too) !== 0}
              songokh={
                talbaruud.gorim === 'kharakh'
                  ? undefined
                  : () => muriinToo(mur, etseg, tooBolgokh(mur.too) === 1 ? '0' : '1')
              }
            />
          ) : (
            <View style={styles.too}>
              <TooniiOruulga
                ner={ner}
                too={mur.too ?? 0}
                tooUurchlukh={(text) => muriinToo(mur, etseg, text)}
                tugjeetei={tugjeetei}
                refs={index == null ? undefined : refs}
                index={index}
              />
              {!uldegdelShalgakhguiEsekh(nukhtsul) && Number.isFinite(uldegdel) && (
                <UldegdelKharakhZagvar uldegdel={formatNumber(uldegdel)} />
              )}
            </View>
          )
        }
      />
    );
  }

  return (
    <IkhBieScrollFlatJagsaalt
      jagsaalt={murnuud}
      chirjEkhlekh={Keyboard.dismiss}
      renderItem={({ item }) => {
        switch (item.turul) {
          case 'baraa':
            return (
              <SongogdsonBaraaniiMedeelel songogdsonBaraa={baraa} khairtsagKhevShinj={{ padding: ZAI.x2 }} />
            );
          case 'text':
            return <WEMText text={item.text} style={styles.text} />;
          case 'savlagaa':
            return savlagaaniiMur(item.ugugdul, item.index);
          case 'mur':
            // The null package makes the row's limit come from its own record.
            return mushgultTsuvraliinMur(item.ugugdul, null, item.index);
          case 'dotor':
            // The package goes along so that a change here can also update its total.
            return <View style={styles.dotor}>{mushgultTsuvraliinMur(item.ugugdul, item.etseg)}</View>;
        }
      }}
    />
  );
}

const styles = StyleSheet.create({
  dotor: { paddingLeft: ZAI.x4 },
  text: { fontSize: USEG.dund, color: UNGU.textSaaral, textAlign: 'center', margin: ZAI.x4 },
  zakhialsan: { fontSize: USEG.baga, color: '#606060' },
  tsuvral: { alignItems: 'flex-start' },
  too: { alignItems: 'center' },
  zuruutei: { borderColor: 'red', borderWidth: 1.5 },
  taarsan: { borderColor: 'grey', borderWidth: 0.3 },
});
