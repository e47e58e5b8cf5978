/*
 * Shows the card that stays above the vehicle list and tells the user what is being placed. The
 * value of ajillakhGorim drives it all: Garchig picks the heading from it, and the card picks the
 * label of the amount and whether the delivery date appears. Everything comes in through props.
 */
import { StyleSheet } from 'react-native';
import {
  KhochNerKharuulakhZagvar,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { chiglelText } from '../achilt/achilt';
import { DelgekhKhairtsag } from '../achilt/achiltiinKhairtsag';
import { dunText, udurText } from '../khairtsag/khelber';
import type { KhuvaarilakhMedeelel, MashiniiJagsaaltParams } from './durem';

/**
 * The type of ajillakhGorim is taken from the route params, so a mode added there is accepted here
 * too and gets the default heading until Garchig has a case for it.
 */
interface TolgoiProps extends Pick<MashiniiJagsaaltParams, 'ajillakhGorim'> {
  medeelel: KhuvaarilakhMedeelel;
  /** How many customers are to be moved. */
  too: number;
}

/** What is to be placed, above the vehicles. */
export function KhuvaarilakhMedeelelZagvar({ medeelel, ajillakhGorim, too }: TolgoiProps) {
  // In this mode the amount is labelled as that of a return, and the delivery date row is dropped.
  const butsaalt = ajillakhGorim === 'khariltsagchtaiOir_mashindAchikh';
  return (
    <DelgekhKhairtsag tolgoi={<Garchig {...{ medeelel, ajillakhGorim, too }} />}>
      <MurniiKhoyorBagana zuunGarchig="Чиглэл" baruunGarchig={chiglelText(medeelel.chiglel)} />
      <MurniiKhoyorBagana
        zuunGarchig={butsaalt ? 'Буцаалтын дүн' : 'Нийт дүн'}
        baruunGarchig={dunText(medeelel.niitDun)}
      />
      <MurniiKhoyorBagana
        zuunGarchig="Бүртгэсэн"
        baruunGarchig={khochNerKharuulakhFunc(medeelel.burtgesenAjiltniiKhoch, medeelel.burtgesenAjiltniiNer)}
      />
      {!butsaalt && (
        <MurniiKhoyorBagana
          zuunGarchig="Хүргэгдэх огноо"
          baruunGarchig={udurText(medeelel.khurgegdekhOgnoo)}
          baruunGarchigKhevShinj={{ fontWeight: 'bold', color: UNGU.todUndsen }}
        />
      )}
    </DelgekhKhairtsag>
  );
}

/**
 * Only 'mashinSolikh' shows the count; the other modes name a single vehicle, customer or document
 * and ignore too.
 */
function Garchig({ medeelel, ajillakhGorim, too }: TolgoiProps) {
  switch (ajillakhGorim) {
    // Vehicle "1234" with 3 customers reads "1234 :  3 захиалга". The fallback is needed because a
    // template string would print a missing number as "undefined".
    case 'mashinSolikh':
      return (
        <>
          <WEMText text={`${medeelel.mashiniiDugaar ?? ''} :  `} style={styles.text} />
          <WEMText text={too} style={[styles.text, { fontWeight: 'bold' }]} />
          <WEMText text=" захиалга" style={styles.text} />
        </>
      );
    case 'achiltShiljuulekh':
      return <WEMText text={medeelel.mashiniiDugaar} style={styles.text} />;
    // The customer has its own pair of fields here, while the default case reads ner and khoch.
    case 'khariltsagchtaiOir_mashindAchikh':
      return (
        <KhochNerKharuulakhZagvar
          ner={medeelel.khariltsagchiinNer}
          khoch={medeelel.khariltsagchiinKhoch}
          khairtsagKhevShinj={{ flex: 1 }}
        />
      );
    default:
      return (
        <KhochNerKharuulakhZagvar
          ner={medeelel.ner}
          khoch={medeelel.khoch}
          khairtsagKhevShinj={{ flex: 1 }}
        />
      );
  }
}

/**
 * Declared after the components that use it, which works because they read it only when they
 * render, after the module has loaded.
 */
const styles = StyleSheet.create({ text: { fontSize: USEG.undsen, color: UNGU.khochNer } });
