/*
 * Draws a caption, a multi-line input and two buttons in a dialog, and keeps no state of its own.
 * Each edit leaves through `setshaltgaan` and shows once the owner passes it back as `shaltgaan`.
 */
import { View } from 'react-native';
import { Dialog, DialogTovch } from './dialog';
import { WEMText } from './text';
import { UtgaOruulakhText } from './udirdagch/utgaOruulakhText';
import { UNGU } from './ungu';

interface UtgaOruuldagDialogProps {
  dialogKharuulakh?: boolean;
  /**
   * Called here only with false, by the second button. The text is left as it was, so an owner
   * that wants an empty input next time has to clear it.
   */
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  textInputLabel?: string;
  shaltgaan?: string | null;
  /**
   * Gets the whole text after an edit, not just the part that was typed.
   */
  setshaltgaan: (shaltgaan: string) => void;
  tovchniiNer: string;
  /** Runs on the action button; the dialog stays open. */
  ajillakhFunc: () => void;
}

/** Asks for a text of several lines. */
export function UtgaOruuldagDialog({
  dialogKharuulakh,
  setdialogKharuulakh,
  textInputLabel,
  shaltgaan,
  setshaltgaan,
  tovchniiNer,
  ajillakhFunc,
}: UtgaOruuldagDialogProps) {
  return (
    <Dialog
      kharuulakh={dialogKharuulakh}
      uildluud={
        <>
          <DialogTovch ner={tovchniiNer} ungu={UNGU.ulaan} darakh={ajillakhFunc} />
          <DialogTovch ner="Хаах" darakh={() => setdialogKharuulakh(false)} />
        </>
      }
    >
      <View style={{ height: 60, justifyContent: 'center' }}>
        <WEMText text={textInputLabel} />
      </View>
      <UtgaOruulakhText
        multiline
        talbar={{ ner: textInputLabel, utga: shaltgaan, zaavalBuglukhEsekh: false }}
        garchigKharuulakh={false}
        utgaUgukh={(_, utga) => setshaltgaan(utga)}
        styleTextInput={{ textAlign: 'left', fontSize: 20 }}
      />
    </Dialog>
  );
}
