/*
 * Lets the user choose a printer for a print that is already waiting, then sends it there. The
 * waiting print arrives in the route params with its own busy store, which is joined here with
 * that of the printer choice.
 */
import { useStore } from 'zustand';
import { type KhuleejBuiKhevlelt, songosonKhevlegcheerKhevlekh } from '#/khevlekh/khevlekhKhuselt';
import { khend } from '#/khevlekh/turul';
import { Tovch } from '#/khuudas/bureldekhuunKheseg';
import { butsakh, type KhuudasProps, urdKhuudas } from '#/server_client/khudulguun';
import { tuluvAvya } from '#/server_client/tuluv';
import { KhevlekhMedeelliinKhuree } from './khevlekhMedeelliinKhuree';
import { PrinteriinDelgets } from './printeriinDelgets';
import { usePrinterSongolt } from './printerSongolt';

/** The day summary is the distributor's own. */
function khendKhevlekh({ khevlekhMedeelel }: KhuleejBuiKhevlelt): string {
  // The presence of this field tells the two kinds of print data apart; without it the name comes
  // from the signed-in state.
  if ('damjuulakhUtga' in khevlekhMedeelel) return khend(khevlekhMedeelel);
  const { ajiltniiKhoch, ajiltniiNer } = tuluvAvya().khandakhErkh ?? {};
  return `${ajiltniiKhoch} - ${ajiltniiNer}`;
}

/** Where a print goes that has no printer yet, or can't reach it. */
export default function TukhuurumjSongoodKhevlekh({
  route: { key, params: khuselt },
}: KhuudasProps<'/danKhuudas/uildluud/khevlekh/tukhuurumjSongoodKhevlekh'>) {
  const songolt = usePrinterSongolt();
  const khevlejBaina = useStore(khuselt.achaallaj);
  const achaallajBaina = khevlejBaina || songolt.achaallajBaina;

  // Used both for the back button and after a print has begun, so either way the result window is
  // switched on first.
  function garakh() {
    khuselt.setShowKhUrDunTsonkh?.(true);
    butsakh();
  }

  async function khevlekh() {
    if (achaallajBaina) return;
    // Saved before the attempt, so the choice is kept even if the print does not start.
    songolt.khadgalakh();
    const ekhelsen = await songosonKhevlegcheerKhevlekh(khuselt, songolt.printer);
    // Who has left while the printer was being connected must not lose the next screen too.
    if (ekhelsen && urdKhuudas() === key) garakh();
  }

  return (
    <PrinteriinDelgets
      songolt={songolt}
      achaallajBaina={achaallajBaina}
      butsakh={garakh}
      urgunSongokh={(urgun) => {
        songolt.urgunSongokh(urgun);
        // `songolt.printer` here is still that of the last render. Going from 80 to 110, it would
        // save 80 without the explicit `urgun`.
        if (songolt.songogdson) songolt.khadgalakh({ ...songolt.printer, urgun });
      }}
    >
      <KhevlekhMedeelliinKhuree ner={khendKhevlekh(khuselt)} />
      <Tovch tovchniiNer="Хэвлэх" tovchDarakh={khevlekh} />
    </PrinteriinDelgets>
  );
}
