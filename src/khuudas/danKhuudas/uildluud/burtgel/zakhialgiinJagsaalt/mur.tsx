/*
 * Draws one customer as a card with order and return amounts and, where choosing is allowed, a
 * check box in the corner. The row keeps no state: whether it is ticked is asked of undsenUildluud
 * on each draw, and presses go back there with the whole row. The type code chooses between the
 * fields of a loading and those of a request, which name separate takers for orders and returns.
 */
import { StyleSheet, View } from 'react-native';
import { tooBolgokh } from '#/goods_model/too';
import {
  BulangiinCheck,
  Khairtsag,
  KhochNerKharuulakhZagvar,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { chiglelText, khuseltiinKhochEsekh } from '../../shiidverlekhBarimtuud/achilt/achilt';
import { dunText } from '../../shiidverlekhBarimtuud/khairtsag/khelber';
import type { AchiltiinKhariltsagch } from './durem';

/**
 * One object serves all rows of the list, so each function takes the row it is about as its
 * argument.
 */
export interface KhariltsagchiinUildluud {
  turuliinKhoch: string;
  songogdsonEsekh: (mur: AchiltiinKhariltsagch) => boolean;
  barimtSongokh: (mur: AchiltiinKhariltsagch) => void;
  barimtSongokh_butsaalt: (mur: AchiltiinKhariltsagch) => void;
  barimtShiljuulekh: (mur: AchiltiinKhariltsagch) => void;
}

/**
 * Colours the labels of returns; their amount is drawn in UNGU.ulaan instead.
 */
const TUSGAARLAGCH = '#8b2323';

/** One customer with its orders and returns. The amounts open the documents. */
export function BorluulaltiinZakhialga_tms({
  ugugdul: mur,
  undsenUildluud: uildluud,
}: JagsaaltiinMurProps<AchiltiinKhariltsagch, unknown, KhariltsagchiinUildluud>) {
  const { turuliinKhoch } = uildluud;
  const khuselt = khuseltiinKhochEsekh(turuliinKhoch);
  // Governs both the check box and the left padding of the heading that makes room for it, so the
  // two have to change together.
  const checktei = turuliinKhoch !== 'NyaravGargaaguiAchiltiinToo';
  // Decides on the block with the return amount and on the label colour of the return count. The
  // count itself depends only on the codes, so returns with a zero amount are still counted, in
  // the ordinary colour.
  const butsaalttai = tooBolgokh(mur.butsaaltiinDun) > 0;
  // The colour doubles as the sign of a return: passing UNGU.ulaan also recolours the label. An
  // amount that converts to 0 gets no press handler, so 0 opens nothing while 1500 calls neekh.
  const dun = (garchig: string, utga: typeof mur.niitDun, ungu: string, neekh: () => void) => (
    <MurniiKhoyorBagana
      zuunGarchig={garchig}
      zuunGarchigKhevShinj={ungu === UNGU.ulaan && styles.butsaalt}
      baruunGarchig={dunText(utga)}
      baruunGarchigKhevShinj={[styles.dun, { color: ungu }]}
      baruunTovch={tooBolgokh(utga) === 0 ? undefined : neekh}
    />
  );

  // The !! before each length matters: a bare 0 would be rendered as text outside a Text element,
  // which React Native rejects, whereas false draws nothing. The promotion amount is tested
  // against 0 and not for being positive, so a negative one is shown too.
  return (
    <View>
      <Khairtsag style={styles.khairtsag}>
        <KhochNerKharuulakhZagvar
          ner={mur.khariltsagchiinNer}
          khoch={mur.khariltsagchiinKhoch}
          khairtsagKhevShinj={[styles.tolgoi, checktei && styles.checktei]}
        />
        {!khuselt && <MurniiKhoyorBagana zuunGarchig="Чиглэл" baruunGarchig={chiglelText(mur.chiglel)} />}
        {dun('Захиалгын дүн', mur.niitDun, UNGU.tsenkher, () => uildluud.barimtSongokh(mur))}
        {khuselt ? (
          <MurniiKhoyorBagana zuunGarchig="Барааны тоо" baruunGarchig={mur.niitBaraa ?? ''} />
        ) : (
          !!mur.Zakhialga?.length && (
            <MurniiKhoyorBagana zuunGarchig="Захиалгын тоо" baruunGarchig={mur.Zakhialga.length} />
          )
        )}
        {tooBolgokh(mur.uramshuulliinDun) !== 0 && (
          <MurniiKhoyorBagana zuunGarchig="Урамшууллын дүн" baruunGarchig={dunText(mur.uramshuulliinDun)} />
        )}
        {khuselt ? (
          <MurniiKhoyorBagana
            zuunGarchig="Захиалга бүртгэсэн"
            baruunGarchig={khochNerKharuulakhFunc(mur.zahialgaAvagchiinKhoch, mur.zahialgaAvagchiinNer)}
          />
        ) : (
          <MurniiKhoyorBagana
            zuunGarchig="Бүртгэсэн"
            baruunGarchig={khochNerKharuulakhFunc(mur.burtgesenAjiltniiNer, mur.burtgesenAjiltniiKhoch)}
          />
        )}
        {butsaalttai && (
          <View style={styles.zuraas}>
            {dun('Буцаалтын дүн', mur.butsaaltiinDun, UNGU.ulaan, () => uildluud.barimtSongokh_butsaalt(mur))}
            {khuselt && (
              <>
                <MurniiKhoyorBagana
                  zuunGarchig="Барааны тоо"
                  zuunGarchigKhevShinj={styles.butsaalt}
                  baruunGarchig={mur.niitButsaaltiinBaraa ?? ''}
                />
                <MurniiKhoyorBagana
                  zuunGarchig="Буцаалт бүртгэсэн"
                  zuunGarchigKhevShinj={styles.butsaalt}
                  baruunGarchig={khochNerKharuulakhFunc(mur.butsaaltAvagchiinKhoch, mur.butsaaltAvagchiinNer)}
                />
              </>
            )}
          </View>
        )}
        {!!mur.Butsaalt?.length && (
          <MurniiKhoyorBagana
            zuunGarchig="Буцаалтын тоо"
            zuunGarchigKhevShinj={butsaalttai && styles.butsaalt}
            baruunGarchig={mur.Butsaalt.length}
          />
        )}
      </Khairtsag>
      {checktei && (
        <BulangiinCheck
          ugugdul={mur}
          songogdsonEsekh={uildluud.songogdsonEsekh(mur)}
          songokh={uildluud.barimtShiljuulekh}
        />
      )}
    </View>
  );
}

/**
 * dun carries no colour of its own because the caller adds it per amount. checktei comes after
 * tolgoi in the style array, so its left padding is applied on top of the heading's other spacing.
 */
const styles = StyleSheet.create({
  khairtsag: { flexDirection: 'column', alignItems: 'stretch' },
  tolgoi: {
    minHeight: 40,
    paddingBottom: ZAI.x1,
    marginBottom: ZAI.x1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: UNGU.khuree,
  },
  // The check box reaches 70 to the right and 50 down.
  checktei: { paddingLeft: 54 },
  dun: { fontWeight: 'bold', textDecorationLine: 'underline' },
  butsaalt: { color: TUSGAARLAGCH },
  zuraas: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: UNGU.khuree },
});
