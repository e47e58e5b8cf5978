/*
 * Opens four dialogs from buttons and prints what they give back in one result line at the top.
 * Each dialog is controlled from here: a boolean says whether it shows, and the dialog receives
 * both that value and its setter so that it can close itself. Two of them also work on data that
 * has to be filled in when the button is pressed. The result and the written reason are shared
 * between dialogs, so the latest answer replaces the one before.
 */
import { useState } from 'react';
import { Tovch, UtgaOruuldagDialog, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { JagsaaltaasSongokhTsonkh } from '#/khuudas/bureldekhuunKheseg/jagsaaltaasSongokhTsonkh';
import { ShaltgaanBichikhTsonkh } from '#/khuudas/bureldekhuunKheseg/shaltgaanBichikhTsonkh';
import { UneSolikhTsonkh } from '#/khuudas/bureldekhuunKheseg/uneSolikhTsonkh';
import { Specimen } from './specimen';

/**
 * The picker hands back one of these objects, and only its ner is taken for the result.
 */
const REASONS = [{ ner: 'Машин эвдэрсэн' }, { ner: 'Бараа дутуу ирсэн' }, { ner: 'Цаг агаарын нөхцөл' }];

export default function Dialogs() {
  const [picking, setPicking] = useState(false);
  // Null until the button fills it. The dialog also receives the setter and may change or clear
  // the list, which is why each press sets it anew.
  const [reasons, setReasons] = useState<typeof REASONS | null>(null);
  const [writing, setWriting] = useState(false);
  // Shared by the reason dialog and the text dialog: what is typed in one is already there when
  // the other opens. No handler here clears it.
  const [reason, setReason] = useState('');
  const [pricing, setPricing] = useState(false);
  // Opened together with goods, and set back to false by the uildel handler once a price arrives.
  const [goods, setGoods] = useState<{ negjUne: number } | null>(null);
  // The ajillakhFunc handler below only copies the reason into the result, so closing this dialog
  // is left to the setter it receives.
  const [text, setText] = useState(false);
  const [result, setResult] = useState('');
  return (
    <>
      <WEMText text={`Үр дүн: ${result}`} usgiinKhemjee={14} />
      <Specimen name="JagsaaltaasSongokhTsonkh">
        <Tovch
          tovchniiNer="Шалтгаан сонгох"
          tovchDarakh={() => {
            // Both updates happen in one press handler, so React renders them together and the
            // dialog does not appear with the list still null.
            setReasons(REASONS);
            setPicking(true);
          }}
        />
        <JagsaaltaasSongokhTsonkh
          dialogKharuulakh={picking}
          setdialogKharuulakh={setPicking}
          jagsaalt={reasons}
          setjagsaalt={setReasons}
          garchig="Шалтгаан сонгох:"
          dugaarlaltKharuulakh
          utgaSongokh={({ ner }) => setResult(ner)}
        />
      </Specimen>
      <Specimen name="ShaltgaanBichikhTsonkh">
        <Tovch tovchniiNer="Шалтгаан бичих" tovchDarakh={() => setWriting(true)} />
        <ShaltgaanBichikhTsonkh
          kharuulakh_shaltgaanBichikh={writing}
          setkharuulakh_shaltgaanBichikh={setWriting}
          shaltgaan={reason}
          setshaltgaan={setReason}
          uildel={(name) => {
            // Joins the name from the dialog with the text held here: a name of "A" and a reason
            // of "B" give "A: B". The reason is the one from the render that created this handler.
            setResult(`${name}: ${reason}`);
            setWriting(false);
          }}
        />
      </Specimen>
      <Specimen name="UneSolikhTsonkh">
        <Tovch
          tovchniiNer="Үнэ солих"
          tovchDarakh={() => {
            // A new object for each press, so a price changed in an earlier round does not carry
            // over and the dialog starts from 1200 again.
            setGoods({ negjUne: 1200 });
            setPricing(true);
          }}
        />
        <UneSolikhTsonkh
          dialogKharuulakh={pricing}
          setdialogKharuulakh={setPricing}
          songogdsonBaraa={goods}
          setsongogdsonBaraa={setGoods}
          uildel={(price) => {
            // The price becomes a string because the result line holds text for all four dialogs.
            setResult(String(price));
            setPricing(false);
          }}
        />
      </Specimen>
      <Specimen name="UtgaOruuldagDialog">
        <Tovch tovchniiNer="Тайлбар бичих" tovchDarakh={() => setText(true)} />
        <UtgaOruuldagDialog
          dialogKharuulakh={text}
          setdialogKharuulakh={setText}
          textInputLabel="Тайлбар"
          shaltgaan={reason}
          setshaltgaan={setReason}
          tovchniiNer="Илгээх"
          ajillakhFunc={() => setResult(reason)}
        />
      </Specimen>
    </>
  );
}
