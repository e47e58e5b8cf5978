/*
 * Takes down what a new bundle is called, its groups and its receiving warehouse, then opens the
 * goods list to fill it. The data go two ways: the description into the shared state as
 * ekhlelMedeelel, the collected goods through the route params. Since those params also come back
 * from the goods list, going to and fro keeps what was collected.
 */
import { useRef, useState } from 'react';
import { Tovch } from '#/khuudas/bureldekhuunKheseg';
import {
  khochoorOlokh,
  type LavlakhiinMur,
  type Talbar,
  utguudiinText,
} from '#/khuudas/bureldekhuunKheseg/udirdagch/talbar';
import { BaraaBagtslakhEkhlelTalbaruudAvya } from '#/khuudas/bureldekhuunKheseg/udirdagch/talbaruud/baraaBagtslakh';
import { Udirdagch, type UdirdagchUildel } from '#/khuudas/bureldekhuunKheseg/udirdagch/udirdagch';
import { asuujButsakh } from '#/khuudas/uurchlultOrkhikh';
import { APPZAM } from '#/server_client/appzam';
import { type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import type { TsugluulakhKhuudasniiParams } from '../baraa/tsugluulga/turul';
import { damjuulakhParams } from '../useKhadgalsanParams';
import { type BagtsiinZakhialga, bagtsiinZakhialgiinZagvar } from './durem';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    /** The goods list comes back with the goods collected so far. */
    '/danKhuudas/uildluud/bagts/baraaBagtslakhEkhlel': TsugluulakhKhuudasniiParams | undefined;
  }
}

/**
 * To be called only after the required fields have been checked: bagana reads a column of the
 * chosen row and would throw on an empty lookup.
 */
function utgaBuglukh(talbaruud: readonly Talbar[]): BagtsiinZakhialga {
  const utga = (khoch: string) => khochoorOlokh(talbaruud, khoch)?.utga;
  const bagana = (khoch: string, ner: string) => String((utga(khoch) as LavlakhiinMur)[ner]);
  // One code serves as goods code and barcode alike, without outer spaces: ' B-1 ' becomes 'B-1'
  // in both.
  const kod = String(utga('kod')).trim();
  const ner = String(utga('ner')).trim();
  // The template is spread first, so the fields below it replace its values and the rest keep
  // theirs.
  return {
    ...bagtsiinZakhialgiinZagvar,
    salbariinKhoch: tuluvAvya().khandakhErkh?.salbariinKhoch ?? null,
    baraaniiKhoch: kod,
    baraaniiNer: ner,
    baarKodniiKhoch: kod,
    baarKodniiNer: ner,
    baarKodniiBoginoNer: ner,
    baraaniiBulgiinKhoch: bagana('buleg', 'KHOCH'),
    baraaniiAngilliinKhoch: bagana('angilal', 'KHOCH'),
    nuattaiEsekh: utga('nuattaiEsekh') === 'Тийм' ? 1 : 0,
    khuleenAvakhAguulakhiinKhoch: bagana('khuleenAvakhAguulakh', 'AGUULAKHIINKHOCH'),
    tuluv: 0,
  };
}

/** The first step of a new bundle: what it is called, and where it will be put together. */
export default function BaraaBagtslakhEkhlel({
  route: { params },
}: KhuudasProps<typeof APPZAM.UILDLUUD.BaraaBagtslakhEkhlel>) {
  const [talbaruud, setTalbaruud] = useState(BaraaBagtslakhEkhlelTalbaruudAvya);
  // Taken once from the untouched form. Leaving compares texts, so a value typed and then restored
  // does not count as a change.
  const [ankhniiUtguud] = useState(() => utguudiinText(talbaruud));
  const form = useRef<UdirdagchUildel>(null);

  async function urgeljluulekh() {
    // Stops on a failed check, and equally when the form is not mounted and the optional call
    // gives undefined.
    if (!(await form.current?.zaavalBuglukhTalbarBuglugdsunEsekhShalguulya())) return;
    // Stored before navigating, so the description is in place for the steps that follow.
    tuluvUgukh({ ekhlelMedeelel: utgaBuglukh(talbaruud) });
    // On the first visit there are no params and both lists start empty; later the goods collected
    // so far are handed on again.
    const { tsugluulsanBaraa, mushgultiinJagsaalt } = params?.damjuulakhUtga ?? {};
    neekh(
      APPZAM.UILDLUUD.BaraaniiJagsaalt,
      damjuulakhParams(params ?? {}, {
        tsugluulsanBaraa: tsugluulsanBaraa ?? [],
        mushgultiinJagsaalt: mushgultiinJagsaalt ?? [],
      }),
    );
  }

  return (
    <Udirdagch
      ref={form}
      khuudasniiNer="Бараа багцлах"
      butsakhShalguurtai={() => asuujButsakh(utguudiinText(talbaruud) !== ankhniiUtguud)}
      talbaruud={talbaruud}
      setTalbaruud={setTalbaruud}
      tovchniiKhesgiinZagvar={<Tovch tovchniiNer="Үргэлжлүүлэх" tovchDarakh={urgeljluulekh} />}
    />
  );
}
