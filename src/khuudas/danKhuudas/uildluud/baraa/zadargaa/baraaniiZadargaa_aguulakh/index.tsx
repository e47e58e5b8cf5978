/*
 * Lets the user divide an ordered quantity among warehouses and writes the result into the
 * caller's list of collected goods. Typed text goes through aguulakhiinToo, which yields a new
 * list, a refusal to show, or nothing to do. The total is summed from the current list on each
 * render, and saving needs it to be above zero. Leaving and saving end in the same closing
 * function, which runs at most once per opening.
 */
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { tegEsekh, tooNiilber } from '#/goods_model/too';
import type { BaraaniiAguulakh } from '#/goods_model/turul';
import { TooniiOruulga } from '#/goods_rows/zadargaaniiMur/muriinKhuree';
import {
  formatNumber,
  IkhBieScrollFlatJagsaalt,
  Khairtsag,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';
import type { AguulakhaarZadlakhParams } from '../../tsugluulga/turul';
import { baraaniiAguulakhTooKhuvaarilakhAjillagaa } from '../../tsugluulga/zadargaaniiUrDun';
import { ZadargaaniiKhuudas } from '../zadargaaniiKhuudas';
import { aguulakhiinToo, aguulakhuudBeldekh } from './durem';

/** Splits an ordered quantity over the warehouses it comes from. */
export default function BaraaniiZadargaaAguulakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/baraaniiZadargaa_aguulakh'>) {
  // The opening time serves as the key, so reopening with a new time mounts a fresh component.
  // Without it the quantities and the closed mark of the previous opening would remain.
  return <Aguulakhuud key={params.sergeekh.getTime()} params={params} />;
}

function Aguulakhuud({ params }: { params: AguulakhaarZadlakhParams }) {
  const { songogdsonBaraa } = params.damjuulakhUtga;
  const tsugluulsanBaraa = params.uurchlultteiBaraanuud ?? [];
  // The first list is kept beside the current one so that the two can be compared when the user
  // leaves. A line already collected supplies its earlier quantities.
  const [ankhniiJagsaalt] = useState(() => aguulakhuudBeldekh(songogdsonBaraa, tsugluulsanBaraa));
  const [jagsaalt, setJagsaalt] = useState(ankhniiJagsaalt);
  const niitToo = tooNiilber(jagsaalt, (aguulakh) => aguulakh.too);
  // A ref changes at once, without waiting for a render, so a second press handled before the next
  // render already sees it.
  const khaagdsan = useRef(false);

  // Navigates back a single time; a repeated call would otherwise leave the screen underneath as
  // well.
  function khaakh() {
    if (khaagdsan.current) return;
    khaagdsan.current = true;
    butsakh();
  }

  // With a balance of 5, typing 8 shows the refusal and leaves the list as it was; 5 is accepted.
  // A warehouse whose balance is missing has no limit. Null means the text is ignored without a
  // message.
  function aguulakhKhuvaarilakh(text: string, aguulakh: BaraaniiAguulakh) {
    const ur = aguulakhiinToo(jagsaalt, aguulakh, text);
    if (typeof ur === 'string') sonorduulgaKharuulakh('Анхаар', ur);
    else if (ur) setJagsaalt(ur);
  }

  // Does nothing once the screen has closed, so a late press cannot save again. Closing is handed
  // over as the step to run after the save and is not called here, which leaves the screen open
  // until then.
  function khadgalya() {
    if (khaagdsan.current) return;
    if (niitToo <= 0) return sonorduulgaKharuulakh('Хадгалах боломжгүй', 'Нийт тоо 0 -оос их байх ёстой!');
    baraaniiAguulakhTooKhuvaarilakhAjillagaa({
      aguulakhuud: jagsaalt,
      niitToo,
      songogdsonBaraa,
      tsugluulsanBaraa,
      setTsugluulsanBaraa: params.setuurchlultteiBaraanuud,
      khadgalsniiDaraakhFunc: khaakh,
    });
  }

  // Changes are detected by identity, not by value. Each accepted entry creates a new array, so
  // typing a number and then restoring the old one still counts as a change.
  return (
    <ZadargaaniiKhuudas
      garchig="Захиалах тоог хуваарилах"
      butsakh={khaakh}
      uurchlugdsunEsekh={() => jagsaalt !== ankhniiJagsaalt}
      niitToo={niitToo}
      khadgalakh={khadgalya}
    >
      <IkhBieScrollFlatJagsaalt
        jagsaalt={jagsaalt}
        chirjEkhlekh={Keyboard.dismiss}
        renderItem={({ item }) => (
          <Khairtsag style={styles.khairtsag}>
            <FontAwesome5 name="warehouse" size={24} color="#909090" />
            <WEMText text={item.aguulakhiinKhoch} style={styles.ner} />
            <View style={styles.baruun}>
              <TooniiOruulga
                ner={item.aguulakhiinKhoch ?? ''}
                too={item.too ?? 0}
                tooUurchlukh={(text) => aguulakhKhuvaarilakh(text, item)}
                tugjeetei={tegEsekh(item.bolomjitUldegdel)}
              />
              <UldegdelKharakhZagvar uldegdel={formatNumber(item.bolomjitUldegdel)} />
            </View>
          </Khairtsag>
        )}
      />
    </ZadargaaniiKhuudas>
  );
}

const styles = StyleSheet.create({
  khairtsag: { marginHorizontal: ZAI.x2, alignItems: 'center', gap: ZAI.x3 },
  ner: { flex: 1, fontSize: 18 },
  baruun: { alignItems: 'center' },
});
