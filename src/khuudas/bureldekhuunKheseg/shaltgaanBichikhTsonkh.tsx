/*
 * Lets the user type a reason in a dialog and then either send it on or close. The text and the
 * visibility both live with the owner: typing goes out through `setshaltgaan` and returns as
 * `shaltgaan`. The send button leaves hiding the dialog to `uildel`, while the close button does
 * it here.
 */
import { Dialog, DialogTovch } from './dialog';
import { UtgaOruulakhText } from './udirdagch/utgaOruulakhText';
import { UNGU } from './ungu';

interface ShaltgaanBichikhTsonkhProps {
  kharuulakh_shaltgaanBichikh?: boolean;
  setkharuulakh_shaltgaanBichikh: (kharuulakh: boolean) => void;
  shaltgaan?: string | null;
  setshaltgaan: (shaltgaan: string) => void;
  /** Checks the reason, hides the dialog and sends the document back. */
  uildel: (uildliinNer: string) => void;
}

/**
 * One constant serves as the button's caption and as the action name given to `uildel`, so
 * changing the wording also changes what the owner receives.
 */
const DAKHIN_SHALGUULAKH = 'Дахин шалгуулах';

/** Asks for the reason why a document goes back for another check. */
export function ShaltgaanBichikhTsonkh({
  kharuulakh_shaltgaanBichikh,
  setkharuulakh_shaltgaanBichikh,
  shaltgaan,
  setshaltgaan,
  uildel,
}: ShaltgaanBichikhTsonkhProps) {
  return (
    <Dialog
      kharuulakh={kharuulakh_shaltgaanBichikh}
      garchig="Шалтгаан"
      uildluud={
        <>
          <DialogTovch ner={DAKHIN_SHALGUULAKH} ungu={UNGU.ulaan} darakh={() => uildel(DAKHIN_SHALGUULAKH)} />
          <DialogTovch
            ner="Хаах"
            darakh={() => {
              // Closing discards what was typed; without this the owner would still hold the old
              // reason at the next opening.
              setshaltgaan('');
              setkharuulakh_shaltgaanBichikh(false);
            }}
          />
        </>
      }
    >
      <UtgaOruulakhText
        talbar={{ ner: 'Шалтгаан', turul: 'Text', utga: shaltgaan, zaavalBuglukhEsekh: false }}
        garchigKharuulakh={false}
        utgaUgukh={(_, utga) => setshaltgaan(utga)}
        dialogKharuulakh={kharuulakh_shaltgaanBichikh}
        styleTextInput={{ textAlign: 'left', fontSize: 20 }}
      />
    </Dialog>
  );
}
