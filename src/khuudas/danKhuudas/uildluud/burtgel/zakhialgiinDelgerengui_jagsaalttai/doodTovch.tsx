import { StyleSheet } from 'react-native';
import { KhureeKhooson, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { TovchniiTurul } from './durem';

const TOVCHNUUD: Record<TovchniiTurul, { ner: string; ungu: string; ar: string; urgun: `${number}%` }> = {
  urgeljluulekh: { ner: 'Үргэлжлүүлэх', ungu: UNGU.uildel, ar: UNGU.uildliinAr, urgun: '70%' },
  uurchlulttei: { ner: 'Өөрчлөлтийг шалгуулах', ungu: UNGU.ulaan, ar: '#ffe3e3', urgun: '70%' },
  amjiltgui: { ner: 'Амжилтгүй зочлол болгох', ungu: UNGU.textSaaral, ar: UNGU.bolikhAr, urgun: '80%' },
};

interface DoodTovchProps {
  turul: TovchniiTurul;
  /** The user can't go on yet, only give the delivery up. */
  khuleejBaina: boolean;
  /** A return of which nothing is taken is not saved: it is postponed or cancelled. */
  butsaakhBaraagui: boolean;
  uildluud: Record<TovchniiTurul, () => void>;
}

/** The way on from the document, by what was changed in it. */
export function DoodTovch({ turul, khuleejBaina, butsaakhBaraagui, uildluud }: DoodTovchProps) {
  if (butsaakhBaraagui)
    return (
      <KhureeKhooson>
        <WEMText
          text='Бүх барааг авахгүй тохиолдолд "хойшлуулах" эсвэл "цуцлах" үйлдэл хийнэ үү!'
          style={styles.medegdel}
        />
      </KhureeKhooson>
    );
  const { ner, ungu, ar, urgun } = TOVCHNUUD[turul];
  const tugjeetei = khuleejBaina && turul !== 'amjiltgui';
  return (
    <Tovch
      tovchniiNer={ner}
      tovchDarakh={uildluud[turul]}
      tovchniiKhevShinj={{ width: urgun, backgroundColor: tugjeetei ? UNGU.bolikhAr : ar }}
      nerniiKhevShinj={{ color: tugjeetei ? UNGU.textBudeg : ungu }}
    />
  );
}

const styles = StyleSheet.create({
  medegdel: {
    marginHorizontal: ZAI.x3,
    paddingHorizontal: ZAI.x3,
    paddingVertical: ZAI.x2,
    fontSize: USEG.baga,
    textAlign: 'center',
    color: UNGU.ankhaaruulga,
    backgroundColor: UNGU.ankhaaruulgiinAr,
    borderRadius: BULAN.tom,
    overflow: 'hidden',
  },
});
