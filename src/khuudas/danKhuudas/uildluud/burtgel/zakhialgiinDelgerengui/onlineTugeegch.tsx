/*
 * Shows a dialog with three optional text fields: name, phone and vehicle number. What is typed
 * stays in a draft of the dialog's own, filled from the last saved values at each opening, and
 * reaches the caller only when the button passes it to uildel. Closing the dialog saves nothing.
 */
import { useEffect, useState } from 'react';
import { UtgaOruulakhText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';

/**
 * The type below is taken from this value, so a key added here also becomes a required field of
 * OnlineTugeegch.
 */
export const TUGEEGCHGUI = { ner: '', utas: '', mashiniiDugaar: '' };
export type OnlineTugeegch = typeof TUGEEGCHGUI;

interface OnlineZakhialgiinTugeegchMedeelelProps {
  dialogKharuulakh: boolean;
  setdialogKharuulakh: (kharuulakh: boolean) => void;
  /** Gets what was typed, also empty texts, and hides the dialog. */
  uildel: (ner: string, utas: string, mashiniiDugaar: string) => void;
  /** What was saved last. */
  onlineTugeegchiinMedeelel: OnlineTugeegch;
  garchig?: string;
  tovchniiNer?: string;
}

/** Asks who will deliver an online order. */
export function OnlineZakhialgiinTugeegchMedeelel({
  dialogKharuulakh,
  setdialogKharuulakh,
  uildel,
  onlineTugeegchiinMedeelel,
  garchig = 'Түгээгчийн мэдээлэл оруулна уу!',
  tovchniiNer = 'Хадгалах',
}: OnlineZakhialgiinTugeegchMedeelelProps) {
  const [medeelel, setMedeelel] = useState(onlineTugeegchiinMedeelel);
  useEffect(() => {
    // Runs only when the visibility changes: text abandoned earlier is replaced on reopening,
    // while saved values that change during typing do not overwrite the draft.
    if (dialogKharuulakh) setMedeelel(onlineTugeegchiinMedeelel);
  }, [dialogKharuulakh]);

  // The updater spreads the previous draft, so typing in one field keeps the other two. Only the
  // name field is told that the dialog is open.
  const talbar = (ner: string, ugugdul: keyof OnlineTugeegch, turul: 'Text' | 'Too' = 'Text') => (
    <UtgaOruulakhText
      talbar={{ ner, turul, formatgui: true, utga: medeelel[ugugdul], zaavalBuglukhEsekh: false }}
      utgaUgukh={(_, utga) => setMedeelel((umnukh) => ({ ...umnukh, [ugugdul]: utga }))}
      dialogKharuulakh={ugugdul === 'ner' && dialogKharuulakh}
      styleTextInput={{ textAlign: 'right', fontSize: 20 }}
    />
  );
  return (
    <Dialog
      kharuulakh={dialogKharuulakh}
      garchig={garchig}
      khaakhTovch={() => setdialogKharuulakh(false)}
      uildluud={
        <DialogTovch
          ner={tovchniiNer}
          ungu={UNGU.ulaan}
          darakh={() => uildel(medeelel.ner, medeelel.utas, medeelel.mashiniiDugaar)}
        />
      }
    >
      {talbar('Түгээгчийн нэр', 'ner')}
      {talbar('Утас', 'utas', 'Too')}
      {talbar('Машины дугаар', 'mashiniiDugaar')}
    </Dialog>
  );
}
