/*
 * Draws a reason with its own quantity under a lot or serial. The quantity is looked up in the
 * collected rows, through the parent and then the text of the reason, and a typed one goes up with
 * the parent so the owner can find the same place.
 */
import type { ReactElement } from 'react';
import type { Shaltgaan, UldegdliinMur } from '#/goods_model/turul';
import { shaltgaaniiEtsegIndx } from '#/goods_model/zadargaa/too';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { TooniiOruulga, ZadargaaniiMuriinKhuree } from './muriinKhuree';
import type { Oruulguud, ZadargaaniiMur } from './turul';

/**
 * Omit comes first because a reason is not one of the record types that ugugdul has in the base.
 */
interface ShaltgaaniiMur extends Omit<ZadargaaniiMur, 'ugugdul'> {
  ugugdul: Shaltgaan;
}

/** The row of a reason under a lot or serial. */
export function shaltgaanZagvar_too(
  mur: ShaltgaaniiMur,
  refs: Oruulguud,
  tooTsugluulakh: UldegdliinMur[],
  tooUurchlukh: (
    irsenMedeelel: Pick<ShaltgaaniiMur, 'ugugdul' | 'index' | 'etsegUgugdul'> & { shineToo: string },
  ) => void,
  khairtsagDarakh: (index: number) => void,
  _?: unknown,
  ajillakhGorim?: string | null,
): ReactElement {
  const { ugugdul, index, etsegUgugdul, khairtsagniiUildelAshiglakh } = mur;
  // An index outside the array gives undefined here, and the row then shows 0, as it does for a
  // reason not yet entered.
  const etseg = tooTsugluulakh[shaltgaaniiEtsegIndx(tooTsugluulakh, etsegUgugdul, ajillakhGorim)];
  return (
    <ZadargaaniiMuriinKhuree
      khevShinj={mur.khevShinj}
      darakh={khairtsagniiUildelAshiglakh ? () => khairtsagDarakh(index) : undefined}
      zuun={<WEMText text={ugugdul.shaltgaan} />}
      baruun={
        <TooniiOruulga
          ner={ugugdul.shaltgaan}
          too={etseg?.shaltgaanuud?.find(({ shaltgaan }) => shaltgaan === ugugdul.shaltgaan)?.too ?? 0}
          tooUurchlukh={(shineToo) => tooUurchlukh({ shineToo, ugugdul, index, etsegUgugdul })}
          tugjeetei={false}
          refs={refs}
          index={index}
        />
      }
    />
  );
}
