/*
 * Sets up the printer with no print waiting, on the same screen as the one used while printing.
 * Choices gather in the state of `usePrinterSongolt` and are saved on leaving, while the test
 * buttons print with what is chosen at that moment.
 */
import { StyleSheet, View } from 'react-native';
import { textKhevlekh } from '#/khevlekh/khevlegch';
import { codePageuud, UNDSEN_CODE_PAGE } from '#/khevlekh/printer';
import { Tovch } from '#/khuudas/bureldekhuunKheseg';
import { USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import { butsakh } from '#/server_client/khudulguun';
import { PrinteriinDelgets } from './printeriinDelgets';
import { usePrinterSongolt } from './printerSongolt';

/**
 * Adds this route to the shared list of screens; `undefined` means it is opened without params.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khevlekh/tukhuurumjiinJagsaalt': undefined;
  }
}

/** Sets the printer up before anything is printed, and tries it out. */
export default function TukhuurumjiinJagsaalt() {
  const songolt = usePrinterSongolt();
  const { printer, songogdson, tukhuurumjuud } = songolt;

  // With a printer chosen it saves and leaves. With devices listed but none chosen it asks first,
  // and a refusal stays here. With an empty list there was nothing to choose, so it leaves without
  // asking.
  async function garakh() {
    if (songogdson) songolt.khadgalakh();
    else if (
      tukhuurumjuud.length &&
      !(await asuuya('Анхаар', 'Та принтер тохируулаагүй гарахдаа итгэлтэй байна уу?'))
    )
      return;
    butsakh();
  }

  const turshiltuud = [
    {
      ner: 'Нэг мөр хэвлэх',
      khevlekh: () => textKhevlekh('Принтер туршиж байна!!!', printer.codePage ?? UNDSEN_CODE_PAGE),
    },
    {
      ner: 'PAGECODE-р хэвлэх',
      khevlekh: () => {
        // Each line names its own code page, so the line that comes out readable on paper tells
        // which one to choose.
        for (const codePage of codePageuud) textKhevlekh(`Turshilt -> Туршилт ${codePage}`, codePage);
      },
    },
  ];

  return (
    <PrinteriinDelgets
      songolt={songolt}
      achaallajBaina={songolt.achaallajBaina}
      butsakh={garakh}
      urgunSongokh={songolt.urgunSongokh}
    >
      <View style={styles.turshiltuud}>
        {turshiltuud.map(({ ner, khevlekh }) => (
          <Tovch
            key={ner}
            tovchniiNer="Шалгах:"
            tailbar={ner}
            tovchDarakh={khevlekh}
            style={{ flex: 1 }}
            nerniiKhevShinj={{ fontSize: USEG.baga }}
            tailbarKhevShinj={{ fontSize: USEG.jijig }}
          />
        ))}
      </View>
    </PrinteriinDelgets>
  );
}

const styles = StyleSheet.create({ turshiltuud: { flexDirection: 'row', gap: ZAI.x2 } });
