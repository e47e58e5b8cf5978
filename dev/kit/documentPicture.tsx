/*
 * Renders one sample sale through two versions of the document picture, and shows the image that
 * either of them sends. The sale and its side data are fixed constants; the texts for the newer
 * version are built from them once, when the component mounts. Both versions share the same
 * callbacks: sending stores an image address in state, and closing clears it. The newer version
 * takes everything through route parameters, the older one through plain props.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import type { KhajuuMedeelel } from '#/khevlekh/daraalal';
import { BARIMTUUD } from '#/khevlekh/daraalal';
import { email_html_zagvar } from '#/khevlekh/engiinZagvar';
import type { KhevlekhMedeelel } from '#/khevlekh/turul';
import DocumentPicture from '#/khuudas/danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh';
import { KhariltsagchidUgukhBarimtZagvarKharuulakhAnkhniikh as OlderPicture } from '#/khuudas/danKhuudas/uildluud/khevlekh/khariltsagchidUgukhBarimtZagvarKharuulakh/ankhniikh';
import { tsesniiKhoch } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { Specimen } from './specimen';

/** A signature: a wave. */
const SIGNATURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="200" height="100"><path d="M20 60q20-50 40 0t40 0 40 0 40-10" fill="none" stroke="navy" stroke-width="3"/></svg>',
)}`;

/**
 * The figures agree with each other: 7 pieces at 2500 make 17500, paid as 10000 and 7500. The tax
 * is the eleventh part contained in the total, 17500 / 11 = 1590.91. The one bonus piece adds
 * nothing to the sum. Change them together.
 */
const sale: KhevlekhMedeelel = {
  nuatus: { aldaa: '', qrKod: 'QR-17', ddtd: '000123', sugalaa: 'AB 12345678' },
  damjuulakhUtga: {
    barimtiinDugaar: 'Б-17',
    khariltsagchiinKhoch: 'K10001',
    khariltsagchiinNer: 'Нарлаг дэлгүүр',
    khudaldaaniiTuluulugchiinNer: 'Б.Номин',
    tulburiinKhelber: 1,
    tulukhDun: 17500,
    belneer: 10000,
    dansaar: 7500,
    tulukhDungiinNuat: 1590.91,
    baraanuud: [
      {
        baarKodniiKhoch: '8650000000012',
        baarKodniiBoginoNer: 'Сүү 1л',
        uurchlugdsunZakhialgiinToo: 7,
        uurchlugdsunUramshuulliinToo: 1,
        negjUne: 2500,
        khyamdarsanUne: 2500,
      },
    ],
  },
};
/**
 * These three entries form the print order in the side data below.
 */
const { zarlaga, nekhemjlekh, belenMungu } = BARIMTUUD;
/**
 * The two null entries stand for side data this sale does without. Both signature fields use the
 * same drawing.
 */
const lookups: KhajuuMedeelel = {
  khariltsagchiinMedeelel: { BURTGELIINDUGAAR: '5001234', UTAS: '99001100' },
  khevlekhDaraalalKhariu: {
    khevlekhDaraalal: [zarlaga, nekhemjlekh, belenMungu],
    kharuulakhDansnuud: [{ bankniiNer: 'Зоос банк А', bankniiDansniiKhoch: '5000123401' }],
  },
  khtMedeelel: null,
  tugMedeelel: null,
  ajiltnii_gariinUsegBase64: SIGNATURE,
  khariltsagchiin_gariinUsegBase64: SIGNATURE,
};

export default function DocumentPictures() {
  // A lazy initialiser, so this work is done at mount and not on each render. The chosen screen is
  // put in the shared status first, before the texts are built and before either picture renders.
  const [texts] = useState(() => {
    tuluvUgukh({ songogdsonTsesniiNer: tsesniiKhoch.ZAKHIALGA_KHURGEKH });
    return email_html_zagvar(sale, lookups);
  });
  // While undefined, no Image is rendered in the first Specimen.
  const [sent, setSent] = useState<string>();
  // Common to both pictures, so they can be compared on equal data. Only the newer one has the
  // built texts merged in.
  const params = {
    khevlekhMedeelel: sale,
    khajuuMedeelel: lookups,
    barimtiinZagvarKharuulakhKhaakh: () => setSent(undefined),
    // The value goes straight into an Image source, so it must be an address that an image can
    // load, such as a data URI.
    barimtiinZagvarKharuulakhIlgeekh: (address: string) => setSent(address),
  };
  return (
    <>
      <Specimen name="sent">
        {sent && (
          <Image
            accessibilityLabel="sent"
            source={{ uri: sent }}
            resizeMode="contain"
            style={{ height: 300 }}
          />
        )}
      </Specimen>
      <Specimen name="KhariltsagchidUgukhBarimtZagvarKharuulakh">
        <View style={{ height: 560 }}>
          <DocumentPicture route={{ key: 'kit', params: { ...params, ...texts } }} />
        </View>
      </Specimen>
      <Specimen name="its older form">
        <View style={{ height: 560 }}>
          <OlderPicture {...params} />
        </View>
      </Specimen>
    </>
  );
}
