import { useEffect, useState } from 'react';
import { Dialog, DialogTovch } from './dialog';
import { UtgaOruulakhText } from './udirdagch/utgaOruulakhText';
import { UNGU } from './ungu';

interface UneteiMur {
  negjUne?: number | string | null;
  uurchilsunUne?: number | string | null;
}

interface UneSolikhTsonkhProps<T extends UneteiMur> {
  dialogKharuulakh?: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  songogdsonBaraa?: T | null;
  setsongogdsonBaraa: (baraa: null) => void;
  /** Takes the new price and hides the dialog. */
  uildel: (une: number, baraa: T | null | undefined) => void;
  garchig?: string;
  tovchniiNer?: string;
}

/** Changes the unit price of one goods line. */
export function UneSolikhTsonkh<T extends UneteiMur>({
  dialogKharuulakh,
  setdialogKharuulakh,
  songogdsonBaraa,
  setsongogdsonBaraa,
  uildel,
  garchig = 'Нэгж үнэ өөрчлөх үү?',
  tovchniiNer = 'Үнэ өөрчлөх',
}: UneSolikhTsonkhProps<T>) {
  const [shineUne, setShineUne] = useState(0);
  const [negjUne, setNegjUne] = useState(0);

  useEffect(() => {
    if (!dialogKharuulakh) return;
    // A price that isn't set (-1) is typed from 0.
    const une = Math.max(Number(songogdsonBaraa?.negjUne ?? 0), 0);
    setShineUne(Number(songogdsonBaraa?.uurchilsunUne ?? une));
    setNegjUne(une);
  }, [songogdsonBaraa, dialogKharuulakh]);

  function tseverlekh() {
    setShineUne(negjUne);
    setsongogdsonBaraa(null);
  }
  return (
    <Dialog
      kharuulakh={dialogKharuulakh}
      garchig={garchig}
      khaakhTovch={() => {
        tseverlekh();
        setdialogKharuulakh(false);
      }}
      uildluud={
        <DialogTovch
          ner={tovchniiNer}
          ungu={UNGU.ulaan}
          darakh={() => {
            uildel(shineUne, songogdsonBaraa);
            setTimeout(tseverlekh, 200);
          }}
        />
      }
    >
      <UtgaOruulakhText
        talbar={{
          ner: 'Үнэ',
          turul: 'Too',
          formatgui: true,
          utga: String(shineUne),
          zaavalBuglukhEsekh: false,
        }}
        garchigKharuulakh={false}
        utgaUgukh={(_, text) => setShineUne(bichsenUne(text, shineUne))}
        dialogKharuulakh={dialogKharuulakh}
        kharuulakhTemdegt="₮"
        styleTextInput={{ textAlign: 'right', fontSize: 20 }}
      />
    </Dialog>
  );
}

/**
 * Prices are typed as whole numbers: a text with a sign, a comma or a new point leaves the price as it is, or
 * a point typed into 1500 would make it 15. Decimals that a price came with can be edited.
 */
function bichsenUne(text: string, odoogiinUne: number): number {
  const zuvshuurukh = Number.isInteger(odoogiinUne) ? /^\d*$/ : /^\d*\.?\d*$/;
  return zuvshuurukh.test(text) ? Number(text) || 0 : odoogiinUne;
}
