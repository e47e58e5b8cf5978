/** The receipts of a customer's documents as cards, with logo, QR code and signatures. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { KhajuuMedeelel } from '#/khevlekh/daraalal';
import type { BarimtiinText, Nuatus } from '#/khevlekh/turul';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { BULAN, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { khevShinj } from '#/server_client/togtmol';
import { useTuluv } from '#/server_client/tuluv';
import type { BarimtiinTextuud } from './params';
import { BaiguullagiinZuragZagvar } from './zurgiinTalbai';

/**
 * Offsets from the top and left edge of the view that directly holds the signature, not from the
 * page.
 */
interface GariinUsegProps {
  zurag?: string | null;
  deer: number;
  zuun: number;
}

/** Lies over the text. */
const GariinUseg = ({ zurag, deer, zuun }: GariinUsegProps) =>
  zurag ? (
    <Image
      source={{ uri: zurag }}
      resizeMode="contain"
      style={[styles.gariinUseg, { top: deer, left: zuun }]}
    />
  ) : null;

/**
 * Texts that signatures are laid over must go through this component or its style, since the
 * offsets count on its line height of 20.
 */
const Text = ({ text }: { text: string }) => <WEMText text={text} style={styles.text} />;

/**
 * The frame shared by the four kinds of receipt. The logo keeps its height even when there is
 * none, so what follows starts at the same place either way.
 */
const Barimt = ({ garchig, children }: { garchig: string; children: ReactNode }) => (
  <View style={styles.barimt}>
    <BaiguullagiinZuragZagvar />
    <WEMText text={garchig.toUpperCase()} style={[styles.text, styles.garchig]} />
    {children}
  </View>
);

/**
 * The customer's offsets are passed in because they differ between receipts; the employee's are
 * the same in each receipt that uses this.
 */
interface GariinUsegteiProps {
  barimt: BarimtiinText;
  khajuu: KhajuuMedeelel;
  /** Where the customer signs: on the second line. */
  khariltsagch: Omit<GariinUsegProps, 'zurag'>;
  /** Between the text and the signatures. */
  qr?: ReactNode;
}

/**
 * The signatures are placed within the inner block, so the length of the text and the QR code
 * above do not shift them. The block has 50 of padding before its text: the employee's signature
 * at 50 starts level with the first line, and a customer's at 80 starts 30 lower, within the
 * second line, which runs from 70 to 90.
 */
const Gariinuseguudtei = ({ barimt, khajuu, khariltsagch, qr }: GariinUsegteiProps) => (
  <>
    <Text text={barimt.khevlekhMedeelel_str} />
    {qr}
    <View style={styles.gariinUseguud}>
      <Text text={barimt.gariinUsegTusdaa} />
      <GariinUseg zurag={khajuu.ajiltnii_gariinUsegBase64} deer={50} zuun={200} />
      <GariinUseg zurag={khajuu.khariltsagchiin_gariinUsegBase64} {...khariltsagch} />
    </View>
    <Text text={barimt.gariinUsegMedeelel_str} />
  </>
);

interface BarimtuudProps {
  textuud: BarimtiinTextuud;
  khajuu: KhajuuMedeelel;
  nuatus?: Nuatus | null;
  /** The QR code of the e-receipt as a PNG picture in Base64. */
  qrZurag: string | null;
}

/**
 * Draws a card for each text that was passed, in a fixed order, and nothing for the others. The
 * invoice alone places its signature straight on the card, so its offset of 300 includes the logo
 * and the title. Changing the height of either moves the text but not the signature.
 */
export function Barimtuud({ textuud, khajuu, nuatus, qrZurag }: BarimtuudProps) {
  // The phone number for complaints, from the print settings. While it is not set, the receipt
  // shows the caption with nothing after it.
  const gomdol = useTuluv(
    ({ barimtKhevlekhTokhirgoo }) =>
      barimtKhevlekhTokhirgoo?.BarimtiinNemeltMedeelel?.BarimtanDeerKhevlekhUtasniiDugaar,
  );
  // An absent text is undefined, and so is its card.
  const {
    khevlekhZagvar_nekhemjlekhBarimt: nekhemjlekh,
    khevlekhZagvar_belenMunguniiBarimt: belenMungu,
    khevlekhZagvar_zarlagiinBarimt: zarlaga,
    khevlekhZagvar_butsaaltBarimt: butsaalt,
  } = textuud;
  // The lottery number is drawn together with the QR code: when qrZurag is null, neither appears.
  return (
    <>
      {nekhemjlekh && (
        <Barimt garchig="Нэхэмжлэх">
          <Text text={` ${nekhemjlekh.khevlekhMedeelel_str}`} />
          <GariinUseg zurag={khajuu.khariltsagchiin_gariinUsegBase64} deer={300} zuun={400} />
        </Barimt>
      )}
      {belenMungu && (
        <Barimt garchig="Бэлэн мөнгөний орлогын баримт">
          <Gariinuseguudtei barimt={belenMungu} khajuu={khajuu} khariltsagch={{ deer: 90, zuun: 200 }} />
        </Barimt>
      )}
      {zarlaga && (
        <Barimt garchig="Зарлагын баримт">
          <WEMText text={`Санал гомдол: ${gomdol ?? ''}`} style={[styles.text, { textAlign: 'right' }]} />
          <Gariinuseguudtei
            barimt={zarlaga}
            khajuu={khajuu}
            khariltsagch={{ deer: 80, zuun: 350 }}
            qr={
              qrZurag && (
                <View style={{ alignItems: 'center' }}>
                  {!!nuatus?.sugalaa && <Text text={nuatus.sugalaa} />}
                  <Image source={{ uri: `data:image/png;base64,${qrZurag}` }} style={styles.qr} />
                </View>
              )
            }
          />
        </Barimt>
      )}
      {butsaalt && (
        <Barimt garchig="Борлуулсан барааны буцаалт">
          <Gariinuseguudtei barimt={butsaalt} khajuu={khajuu} khariltsagch={{ deer: 80, zuun: 200 }} />
        </Barimt>
      )}
    </>
  );
}

/**
 * Font size, line height and the padding of the signature block belong to the signature offsets
 * above. Changing one of them means measuring the offsets again.
 */
const styles = StyleSheet.create({
  barimt: {
    margin: ZAI.x2,
    padding: ZAI.x4,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.tsagaan,
    ...khevShinj.suuder,
  },
  // The signatures lie where their lines are at this height.
  text: { fontSize: 14, lineHeight: 20, fontFamily: khevShinj.fontFamily },
  garchig: { marginVertical: ZAI.x2, textAlign: 'center', fontWeight: 'bold' },
  gariinUseguud: { marginTop: 10, paddingTop: 50 },
  gariinUseg: { position: 'absolute', width: 200, height: 100 },
  qr: { width: 200, height: 200 },
});
