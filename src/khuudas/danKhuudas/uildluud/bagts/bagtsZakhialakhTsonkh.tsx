/*
 * Collects a receiving warehouse and a number of bundles, then hands both to the caller through
 * uildel. Both values live in the dialog's own state, so the caller learns of them only when the
 * button is pressed. A press without a warehouse ends in a notice and changes nothing else.
 */
import { useState } from 'react';
import { bichsenToo, tooBolgokh } from '#/goods_model/too';
import type { SongosonAguulakh } from '#/goods_rows/turul';
import { LavlakhBeldetsSSE, UtgaOruulakhText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { EKHBICHMELUUD, ekhBichmeliinText } from '#/server_client/ekhBichmeluud';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';

interface BagtsZakhialakhTsonkhProps {
  /** The name of the bundle. */
  garchig?: string | null;
  /** The receiving warehouse that is chosen at first. */
  utgatai?: string | null;
  khaakh: () => void;
  /** Orders the bundles and closes the dialog when that has worked. */
  uildel: (too: number, aguulakhiinKhoch: string) => void;
}

/** Where bundles are put together, and how many. Drawn while it is open: each time it starts anew. */
export function BagtsZakhialakhTsonkh({ garchig, utgatai, khaakh, uildel }: BagtsZakhialakhTsonkhProps) {
  // A name passed in becomes a row with just the field that the order needs, while a null or empty
  // name starts with nothing chosen. It is read on the first render only, so a later change of
  // utgatai does not move the choice.
  const [aguulakh, setAguulakh] = useState<SongosonAguulakh | null>(
    utgatai ? { AGUULAKHIINKHOCH: utgatai } : null,
  );
  // Kept as text while it is typed and turned into a number on the press. When bichsenToo answers
  // null or undefined to a typed text, the text before it stays.
  const [too, setToo] = useState('0');

  // Checks the warehouse alone; the number goes on as tooBolgokh returns it, so rules about its
  // size belong to uildel.
  function bagtsZakhialya() {
    if (aguulakh) uildel(tooBolgokh(too), aguulakh.AGUULAKHIINKHOCH);
    else sonorduulgaKharuulakh('Анхаар', 'Хүлээн авах агуулах сонгоно уу!');
  }

  return (
    <Dialog
      kharuulakh
      garchig={garchig}
      khaakhTovch={khaakh}
      uildluud={<DialogTovch ner="Бэлдэх" ungu={UNGU.uildel} darakh={bagtsZakhialya} />}
    >
      <LavlakhBeldetsSSE
        style={{}}
        tolgoiAjillagaa={{
          khuudasniiNer: 'Хүлээн авах агуулах',
          zaavalBuglukhEsekh: true,
          khailtiinTailbar: 'Агуулах хайх',
          nerniiUngu: aguulakh ? UNGU.todNogoon : UNGU.ulaan,
        }}
        undsenAjillagaa={{
          ekhBichmel: ekhBichmeliinText(EKHBICHMELUUD.UURIIN_SALBARIIN_AGUULAKHUUD),
          utguud: { '{salbariinKhoch}': tuluvAvya().khandakhErkh?.salbariinKhoch },
          khaikhTalbaruud: 'AGUULAKHIINKHOCH',
          kharuulakhTalbar: 'AGUULAKHIINKHOCH',
          songogdsonUtga: aguulakh,
          // The picked row replaces the whole state, so the colour of the title, which depends on
          // whether a warehouse is set, changes in the same render.
          lavlakhSongokh: (mur, _ner, setNeelttei) => {
            setAguulakh(mur as unknown as SongosonAguulakh);
            setNeelttei(false);
          },
        }}
      />
      <UtgaOruulakhText
        talbar={{ ner: 'Бэлтгэх тоо', utga: too, zaavalBuglukhEsekh: true, turul: 'Too', formatgui: true }}
        utgaUgukh={(_, text) => setToo((umnukh) => bichsenToo(text) ?? umnukh)}
        returnKeyType="done"
      />
    </Dialog>
  );
}
