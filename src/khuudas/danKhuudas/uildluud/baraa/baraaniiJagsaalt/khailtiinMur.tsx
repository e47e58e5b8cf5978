/** What stands around the search box: the switches beside it and the filter bar below. */
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { SoligddogIconFunc, tovchlokh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  type BaraaniiShuult,
  magadlalSolikh,
  SHUULTIIN_TURLUUD,
  type ShuultiinNer,
  uldegdelKharakhEsekhTuluvSolikh,
  zuvkhunKhyamdralUramshuulaltaiEsekhSolikh,
} from './shuult';

interface SoligchProps {
  shuult: BaraaniiShuult;
  /**
   * Takes a function and not a finished filter, so the functions from './shuult' can be handed
   * over as they are and work on the filter that is in force at the press.
   */
  shuultUurchlukh: (uurchlukh: (shuult: BaraaniiShuult) => BaraaniiShuult) => void;
}

/** Order by likelihood or name, and discounted goods alone. */
export function MagadlaliinSoligch({ shuult, shuultUurchlukh }: SoligchProps) {
  // Neither switch keeps a position of its own: a press changes the filter, and the new position
  // comes back through shuult. The order is told by letter and colour, the discount by colour
  // alone, so the labels carry the meaning for screen readers.
  return (
    <View style={{ flexDirection: 'row' }}>
      <SoligddogIconFunc
        garchig="garchiggui"
        accessibilityLabel="Магадлалаар эрэмбэлэх"
        tuluvSolikh={() => shuultUurchlukh(magadlalSolikh)}
        idevkhteiTuluv={shuult.erembelelt}
        idevkhteiIcon={<Erembelelt useg="Н" ungu={UNGU.tsenkher} />}
        idevkhguiIcon={<Erembelelt useg="М" ungu={UNGU.undsen} />}
        khairtsagKhevShinj={styles.soligch}
      />
      <SoligddogIconFunc
        garchig="garchiggui"
        accessibilityLabel="Зөвхөн хямдрал, урамшуулалтай бараа"
        tuluvSolikh={() => shuultUurchlukh(zuvkhunKhyamdralUramshuulaltaiEsekhSolikh)}
        idevkhteiTuluv={shuult.zuvkhunKhyamdralUramshuulaltaiEsekh}
        idevkhteiIcon={<MaterialCommunityIcons name="sale" size={26} color={UNGU.nogoon} />}
        idevkhguiIcon={<MaterialCommunityIcons name="sale" size={26} color={UNGU.textBudeg} />}
        khairtsagKhevShinj={styles.soligch}
      />
    </View>
  );
}

/**
 * One icon for both orders; the letter and the colour make the difference. The fixed line height
 * keeps the letter close to the arrow below it.
 */
function Erembelelt({ useg, ungu }: { useg: string; ungu: string }) {
  return (
    <View style={{ alignItems: 'center' }}>
      <WEMText
        text={useg}
        style={{ fontSize: USEG.undsen, fontWeight: 'bold', color: ungu, lineHeight: 20 }}
      />
      <FontAwesome5 name="sort-amount-down" size={12} color={ungu} />
    </View>
  );
}

/** Goods without stock too. */
export function UldegdliinSoligch({ shuult, shuultUurchlukh }: SoligchProps) {
  // No icons are given here, so the look is left to SoligddogIconFunc.
  return (
    <SoligddogIconFunc
      accessibilityLabel="Үлдэгдэлгүй барааг харах"
      tuluvSolikh={() => shuultUurchlukh(uldegdelKharakhEsekhTuluvSolikh)}
      idevkhteiTuluv={shuult.uldegdelguiBaraaAvakhEsekh}
      khairtsagKhevShinj={styles.uldegdel}
    />
  );
}

interface BukhSongoltProps {
  /**
   * Decided by the caller, so the tick also goes away when the collection is emptied by other
   * means.
   */
  songogdson: boolean;
  songokh: () => void;
}

export function BukhSongolt({ songogdson, songokh }: BukhSongoltProps) {
  // The icon has no text, so role, label and aria-checked tell a screen reader what it is and
  // whether it is ticked.
  return (
    <Darakh
      accessibilityRole="checkbox"
      accessibilityLabel="Бүгдийг сонгох"
      aria-checked={songogdson}
      onPress={songokh}
      style={styles.uldegdel}
    >
      <MaterialCommunityIcons
        name={songogdson ? 'checkbox-multiple-marked-outline' : 'checkbox-multiple-blank-outline'}
        size={28}
        color={songogdson ? UNGU.nogoon : UNGU.textBudeg}
      />
    </Darakh>
  );
}

interface ShuultiinMurProps {
  /**
   * The filter in force: turul says which tab it belongs to, utga holds the code.
   */
  shuukhNukhtsul: BaraaniiShuult['shuukhNukhtsul'];
  songokh: (ner: ShuultiinNer) => void;
}

/** All goods, one group or one category. The goods picker of a promotion has the same bar. */
export function ShuultiinMur({ shuukhNukhtsul, songokh }: ShuultiinMurProps) {
  return (
    <View style={styles.shuult}>
      {SHUULTIIN_TURLUUD.map(({ ner, turul }) => {
        // Tabs are matched by turul but reported by ner, the word that the goods list passes on to
        // the picker.
        const songogdson = shuukhNukhtsul.turul === turul;
        // The 'baraa' tab has no code to show, even when selected. With the group 'Ногоон зоо'
        // picked, the group tab reads 'Бүлэг: ' followed by the code as tovchlokh returns it.
        const khochtoi = songogdson && turul !== 'baraa';
        // A selected tab can be pressed again, which is how another code of the same kind is
        // picked. Name and code are separate texts so that a long code shrinks and the name stays
        // whole.
        return (
          <Darakh
            key={ner}
            accessibilityRole="tab"
            aria-selected={songogdson}
            onPress={() => songokh(ner)}
            style={[styles.shuultiinNer, khochtoi && styles.urgun, songogdson && styles.songogdson]}
          >
            <WEMText
              text={khochtoi ? `${ner}: ` : ner}
              style={[songogdson ? styles.nogoon : { color: UNGU.textSaaral }, khochtoi && styles.khochtoi]}
            />
            {khochtoi && (
              <WEMText text={tovchlokh(shuukhNukhtsul.utga)} style={[styles.khochtoi, styles.khoch]} />
            )}
          </Darakh>
        );
      })}
    </View>
  );
}

/**
 * With three tabs, one of them showing a code, the free width is shared 4 : 1 : 1. Each tab has a
 * bottom border from the start, transparent until selected, so selecting changes its colour and
 * doesn't move the text.
 */
const styles = StyleSheet.create({
  soligch: { flex: undefined, width: KHURELTSEKH_KHEMJEE },
  uldegdel: {
    flex: undefined,
    width: 56,
    marginRight: ZAI.x1,
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shuult: { flexDirection: 'row', borderBottomWidth: 1, borderColor: UNGU.zuraas, marginHorizontal: ZAI.x2 },
  // Each is as wide as its name at least; the one with a code gets most of the rest.
  shuultiinNer: {
    flexGrow: 1,
    paddingHorizontal: ZAI.x1,
    flexDirection: 'row',
    minHeight: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  urgun: { flexGrow: 4, flexShrink: 1 },
  songogdson: { borderColor: UNGU.nogoon },
  nogoon: { fontWeight: 'bold', color: UNGU.todNogoon },
  khochtoi: { fontSize: USEG.baga },
  khoch: { fontWeight: 'bold', flexShrink: 1 },
});
