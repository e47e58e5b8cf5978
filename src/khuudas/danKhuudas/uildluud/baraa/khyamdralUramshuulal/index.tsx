/** The window of a goods item's discounts or promotions; goods list, cart and delivery document show it. */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { khyamdUramshNeekh } from '#/goods_model/tsonkhniiUrDun';
import type { Baraa } from '#/goods_model/turul';
import { BaganiiKhoyorMur, IkhBieScroll, Khairtsag, Tsonkh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import {
  type KhyamdUramshMur,
  type KhyamdUramshTurul,
  khyamdralUramshuulliinMedeelelAvya,
  khyamdUramshShineUtgaUgukh,
} from './khuselt';

/**
 * Plain props, so the window can also be drawn without the hook by a caller that has the rows
 * already.
 */
export interface KhyamdralUramshuulalTsonkhProps {
  showKhyamdUramsh: boolean;
  setShowKhyamdUramsh: (kharuulakh: boolean) => void;
  /**
   * Null, absent and empty give the same result: the "олдсонгүй" line stands in place of the
   * cards.
   */
  khyamdralUramshuulliinMedeelel?: KhyamdUramshMur[] | null;
  /** The window's title. */
  khuGarchig: string;
}

/**
 * All that a screen keeps for the window: draw `<KhyamdralUramshuulalTsonkhniiAjillagaa {...tsonkh} />` and call
 * `asuukh` when a row asks for its discounts or promotions. A later question replaces one without an answer.
 */
export function useKhyamdralUramshuulal() {
  const [showKhyamdUramsh, setShowKhyamdUramsh] = useState(false);
  const [khuGarchig, setkhuGarchig] = useState('');
  // Closing the window doesn't clear these rows. They go when the next stream's event '1' replaces
  // them or its "khooson" empties them.
  const [medeelel, setMedeelel] = useState<KhyamdUramshMur[]>([]);
  const boliulakh = useRef<(() => void) | null>(null);
  // The cleanup reads the ref when the screen goes away, not when it is mounted and the ref is
  // still null. An answer still on its way is dropped, so it can't open the window afterwards.
  useEffect(() => () => boliulakh.current?.(), []);

  // The title is set at once, the rows are gathered as events arrive, and the window opens when
  // the stream completes.
  function asuukh(turul: KhyamdUramshTurul, baraa: Baraa) {
    // The former question has to be dropped before the new one starts, or the rows of two goods
    // would mix in one list. After a finished stream this call does nothing.
    boliulakh.current?.();
    // Rows are updated through a function because several events may come before the next render;
    // working from `medeelel` as this call saw it would lose the earlier ones.
    boliulakh.current = khyamdralUramshuulliinMedeelelAvya(
      turul,
      baraa,
      setkhuGarchig,
      (ilerts) => setMedeelel((murnuud) => khyamdUramshShineUtgaUgukh(murnuud, ilerts)),
      setShowKhyamdUramsh,
      khyamdUramshNeekh,
    );
  }
  const tsonkh: KhyamdralUramshuulalTsonkhProps = {
    showKhyamdUramsh,
    setShowKhyamdUramsh,
    khyamdralUramshuulliinMedeelel: medeelel,
    khuGarchig,
  };
  return { asuukh, tsonkh };
}

/**
 * Looked for anywhere in the date text: "2100-01-01 00:00:00" hides the end date, "2024-12-31
 * 23:59:59" doesn't.
 */
const KHUGATSAAGUI = '2100-';

/**
 * Keeps no state of its own. The title also begins the message for an empty list, as in
 * "Урамшууллын мэдээлэл олдсонгүй".
 */
export function KhyamdralUramshuulalTsonkhniiAjillagaa({
  showKhyamdUramsh,
  setShowKhyamdUramsh,
  khyamdralUramshuulliinMedeelel,
  khuGarchig,
}: KhyamdralUramshuulalTsonkhProps) {
  return (
    <Tsonkh
      show={showKhyamdUramsh}
      tsonkhniiNer={khuGarchig}
      style={{ height: '90%' }}
      childStyle={{ height: '100%' }}
      khulAjillagaa={{
        baruunTovch_khul: { utga: 'ХААХ', darakhUildel: () => setShowKhyamdUramsh(false) },
      }}
    >
      {khyamdralUramshuulliinMedeelel?.length ? (
        <IkhBieScroll guildDotorKhevShinj={{ paddingHorizontal: 2 }}>
          {khyamdralUramshuulliinMedeelel.map((mur, i) => (
            <KhyamdUramshKhairtsag key={i} mur={mur} dugaar={i + 1} />
          ))}
        </IkhBieScroll>
      ) : (
        <WEMText text={`${khuGarchig} олдсонгүй`} style={styles.khooson} />
      )}
    </Tsonkh>
  );
}

/**
 * The green border needs `bielsen` to be exactly true; null and absent look the same as false.
 * `dugaar` is the place in the list, counted from 1.
 */
function KhyamdUramshKhairtsag({ mur, dugaar }: { mur: KhyamdUramshMur; dugaar: number }) {
  // Of the date only the part before the first space is shown, so "2024-12-31 23:59:59" reads
  // "2024-12-31". A null or empty date leaves the whole block out.
  const { bagtsiinNer, duusakhOgnoo, bielsen } = mur;
  return (
    <Khairtsag style={[styles.khairtsag, bielsen === true && styles.bielsen]}>
      <View style={{ flex: 1 }}>
        <WEMText text={bagtsiinNer} style={styles.ner} />
        {!!duusakhOgnoo && !duusakhOgnoo.includes(KHUGATSAAGUI) && (
          <BaganiiKhoyorMur
            deedGarchig="Дуусах хугацаа"
            doodGarchig={duusakhOgnoo.split(' ')[0]}
            deedGarchigKhevShinj={{ fontSize: USEG.baga }}
            doodGarchigKhevShinj={styles.ognoo}
            style={{ marginTop: ZAI.x2 }}
          />
        )}
      </View>
      <View style={styles.dugaar}>
        <WEMText text={dugaar} style={{ fontSize: USEG.baga, color: UNGU.textSaaral }} />
      </View>
    </Khairtsag>
  );
}

const styles = StyleSheet.create({
  khooson: { textAlign: 'center', color: UNGU.textSaaral, marginTop: ZAI.x8 },
  khairtsag: { alignItems: 'flex-start', marginVertical: ZAI.x1 },
  bielsen: { borderColor: UNGU.nogoon, borderWidth: 2 },
  ner: { fontSize: USEG.dund, color: UNGU.textSaaral },
  ognoo: { fontSize: USEG.dund, fontWeight: 'bold', color: UNGU.tsenkher, marginBottom: 0 },
  dugaar: {
    minWidth: 26,
    height: 26,
    borderRadius: 13,
    marginLeft: ZAI.x2,
    paddingHorizontal: ZAI.x1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: UNGU.bolikhAr,
  },
});
