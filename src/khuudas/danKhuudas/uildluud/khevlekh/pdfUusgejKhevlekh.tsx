/*
 * Makes a PDF of a document when the page opens, shows it, and shares it at a tap. Making and
 * sharing both run through khiikh, which handles the busy mark and errors. The file's address
 * decides what the button does: with one it shares, without one it makes the file again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { orchinAvya } from '#/khevlekh/khevlekhKhuselt';
import { khuudasBeldekh } from '#/khevlekh/pdf/zagvar';
import { khend } from '#/khevlekh/turul';
import { TolgoiEngiin, Tovch } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { PdfKharagdats, pdfKhuvaaltsajBolokhEsekh, pdfKhuvaaltsakh, pdfUusgekh } from '#/platform/pdf';
import { negUdaaKhiiye } from '#/server_client/khariu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { tusgaiLog } from '#/server_client/log';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import { KhevlekhMedeelliinKhuree } from './khevlekhMedeelliinKhuree';

/** A document as a PDF file, to be looked at and handed to another app. */
export default function PDFUusgejKhevlekh({
  route: { key, params },
}: KhuudasProps<'/danKhuudas/uildluud/khevlekh/pdfUusgejKhevlekh'>) {
  const { khevlekhMedeelel, khariltsagchAjiltniiMedeelel, setShowKhUrDunTsonkh, uildel } = params;
  const [uri, setUri] = useState<string | null>(null);
  const [achaallajBaina, setAchaallajBaina] = useState(false);
  const { bottom } = useSafeAreaInsets();

  // Making and sharing use the same key, so they cannot overlap on this page. The route key keeps
  // it apart from other pages.
  const khiikh = (ajil: () => Promise<void>, amjiltgui: string) =>
    negUdaaKhiiye(`pdf ${key}`, async () => {
      setAchaallajBaina(true);
      try {
        await ajil();
      } catch (aldaa) {
        tusgaiLog(amjiltgui, aldaa, 'red');
        sonorduulgaKharuulakh('Амжилтгүй', `${amjiltgui} Дахин оролдоно уу!`);
      }
      // Reached after a failure too, because the catch above does not throw on. Otherwise the
      // header would stay busy.
      setAchaallajBaina(false);
    });

  const uusgekh = () =>
    khiikh(async () => {
      // Read at each attempt, so a retry works with current data.
      const orchin = orchinAvya(uildel);
      setUri(
        await pdfUusgekh(await khuudasBeldekh({ khevlekhMedeelel, khariltsagchAjiltniiMedeelel, orchin })),
      );
    }, 'Баримтын PDF файл үүссэнгүй.');

  // Takes the address as an argument, so it cannot be called before there is a file.
  const khuvaaltsakh = (file: string) =>
    khiikh(() => pdfKhuvaaltsakh(file), 'Баримтыг өөр апп руу илгээж чадсангүй.');

  // Whether sharing is possible is only logged; the making does not wait for the answer.
  useEffect(() => {
    pdfKhuvaaltsajBolokhEsekh().then((bolomjtoi) => tusgaiLog('PDF хуваалцах боломжтой эсэх', bolomjtoi));
    uusgekh();
  }, []);

  // The caller's window is shown again before going back. Not every caller passes a setter.
  function garakh() {
    setShowKhUrDunTsonkh?.(true);
    butsakh();
  }

  return (
    <View style={[styles.khuudas, { paddingBottom: bottom }]}>
      <TolgoiEngiin
        khuudasniiNer="Баримт"
        onPressLeft={garakh}
        zuunTovchAlgaBolgokhgui
        jagsaaltDuudajBaina={achaallajBaina}
      />
      <View style={{ flex: 1 }}>{uri && <PdfKharagdats uri={uri} />}</View>
      <View style={styles.dood}>
        <KhevlekhMedeelliinKhuree ner={khend(khevlekhMedeelel)} />
        {/* A file that could not be made is made at the next tap. */}
        <Tovch tovchniiNer="Үйлдэл сонгох" tovchDarakh={() => (uri ? khuvaaltsakh(uri) : uusgekh())} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsonkhniiAr },
  dood: {
    flex: 0.4,
    justifyContent: 'space-between',
    padding: ZAI.x3,
    paddingBottom: ZAI.x1,
    backgroundColor: UNGU.tsagaan,
  },
});
