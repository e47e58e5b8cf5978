/*
 * Lets the user choose who gets a set of documents, a distributor with a vehicle or a customer,
 * and hands the chosen code back to the page that opened it. The switch above the list sets a
 * filter, the filter picks the server path, and the rows are drawn by which codes they carry. A
 * tap asks for consent, goes back and then calls the function from the page's params. The page
 * itself sends no assignment to the server.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import {
  JagsaaltBeldets,
  Khairtsag,
  khochNerKharuulakhFunc,
  MurniiKhoyorBagana,
  sse_get_kholbolt,
  TolgoiEngiin,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinScroll } from '#/khuudas/bureldekhuunKheseg/jagsaalt/ikhBieScrollJagsaalt';
import type { JagsaaltBeldetsUildel } from '#/khuudas/bureldekhuunKheseg/jagsaalt/jagsaaltBeldets';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { asuuya } from '#/platform/sanuulga';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { zamdAsuulgaNemekh } from '#/server_client/jagsaaltAvya';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { type AchiltMedeelel, khetersenEsekh } from './achilt/achilt';
import {
  AchiltiinKhairtsag,
  ENGIIN_AR,
  JoloochiinMur,
  mashiniiNer,
  ONTSGOI_AR,
} from './achilt/achiltiinKhairtsag';

export interface KholbooJagsaaltParams {
  /**
   * Passed through untouched and returned with the answer, so the opener needn't remember what it
   * asked for.
   */
  barimtiinKhochuud: string[];
  /** Gets whom the documents go to: the code of a distributor or of a customer. */
  kholbooJagsaaltKhariu: (khuvaarilalt: {
    barimtiinKhochuud: string[];
    khuviarlasanAjiltniiKhoch: string;
  }) => void;
}

/**
 * Adds this page's path to the shared map of params, which is what gives KhuudasProps the right
 * type for route.params below.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt': KholbooJagsaaltParams;
  }
}

/** A distributor with his vehicle, or a customer. */
interface KholbooMur extends AchiltMedeelel {
  /**
   * Filled for a customer; a distributor is known by tugeegchiinKhoch instead.
   */
  khoch?: string | null;
  ner?: string | null;
}

type Turul = 'Түгээгч' | 'Харилцагч';
interface Nukhtsul {
  kharakhTurul: Turul;
}
interface Uildluud {
  songokh: (mur: KholbooMur) => void;
}

/**
 * Keyed by the same words that the switch shows, so a new kind needs a path here as well as an
 * entry in the switch.
 */
const ZAM: Record<Turul, string> = {
  Түгээгч: 'bts_tugeegchiinJagsaaltAvya',
  Харилцагч: 'bts_khariltsagchiinJagsaaltAvya',
};

/**
 * Called by the list for each page. The chosen kind goes into the path and not into the query,
 * which carries page, page size and search text.
 */
const jagsaaltAvya = ({
  khuudasniiDugaar,
  khuudasniiKhemjee,
  khaikhUtga,
  nemeltNukhtsul,
}: Khuudas<Nukhtsul>) =>
  sse_get_kholbolt<KholbooMur>(
    zamdAsuulgaNemekh(ZAM[nemeltNukhtsul.kharakhTurul], { khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga }),
  );

function KholbooMurZagvar({
  ugugdul: mur,
  undsenUildluud: { songokh },
}: JagsaaltiinMurProps<KholbooMur, Nukhtsul, Uildluud>) {
  // The absence of a distributor code, null or undefined, is what makes a row a customer; songokh
  // makes the same test, so the two must change together.
  if (mur.tugeegchiinKhoch == null)
    return (
      <Khairtsag isTouchable item={mur} onPress={songokh}>
        <WEMText text={mur.khoch} style={{ flex: 0.3, color: UNGU.textSaaral }} />
        <WEMText text={mur.ner} style={{ flex: 0.7 }} />
      </Khairtsag>
    );
  return (
    <AchiltiinKhairtsag
      garchig={mashiniiNer(mur)}
      khetersen={khetersenEsekh(mur)}
      ar={khetersenEsekh(mur) ? ONTSGOI_AR : ENGIIN_AR}
      songokh={() => songokh(mur)}
    >
      <MurniiKhoyorBagana
        zuunGarchig="Түгээгч"
        baruunGarchig={khochNerKharuulakhFunc(mur.tugeegchiinKhoch, mur.tugeegchiinNer)}
      />
      <MurniiKhoyorBagana zuunGarchig="Машины даац" baruunGarchig={`${mur.jin ?? ''}тн`} />
      <JoloochiinMur jolooch={mur.jolooch} />
    </AchiltiinKhairtsag>
  );
}

/** To whom regional requests go: a distributor with a vehicle, or a customer. */
export default function KholbooJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/shiidverlekhBarimtuud/kholbooJagsaalt'>) {
  // Feeds only the search hint and the text for an empty list. The filter that decides the request
  // is kept inside the list, so both start as 'Түгээгч' and have to be switched together.
  const [turul, setTurul] = useState<Turul>('Түгээгч');
  const jagsaalt = useRef<JagsaaltBeldetsUildel<KholbooMur, Nukhtsul>>(null);
  const scrollRef = useRef<JagsaaltiinScroll<KholbooMur>>(null);

  async function songokh({ tugeegchiinKhoch, tugeegchiinNer, khoch, ner }: KholbooMur) {
    const asuult =
      tugeegchiinKhoch == null
        ? `${ner ?? ''} харилцагч дээр хуваарилахдаа итгэлтэй байна уу?`
        : `${tugeegchiinNer ?? ''} түгээгч дээр ачихдаа итгэлтэй байна уу?`;
    // A refusal leaves the page open with nothing handed over, so another row can be tapped.
    if (!(await asuuya('Анхаар', asuult))) return;
    // Goes back before the answer is given: in the other order, a page opened by the callback
    // could be the one that gets closed.
    butsakh();
    // The field is named for an employee but carries a customer's code when the row has no
    // distributor.
    params.kholbooJagsaaltKhariu({
      barimtiinKhochuud: params.barimtiinKhochuud,
      khuviarlasanAjiltniiKhoch: tugeegchiinKhoch ?? khoch ?? '',
    });
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin khuudasniiNer="Орон нутгийн борлуулалт" onPressLeft={butsakh} />
      <View style={{ flex: 1, paddingHorizontal: ZAI.x2 }}>
        <JagsaaltBeldets<KholbooMur, Nukhtsul, Uildluud>
          ref={jagsaalt}
          scrollRef={scrollRef}
          jagsaaltbeldekhTurul="sse"
          undsenAjillagaa={{
            jagsaaltiinUilchilgeeDuudya: jagsaaltAvya,
            nemeltNukhtsul_ankhniiUtga: { kharakhTurul: 'Түгээгч' },
          }}
          JagsaaltandKharagdakhZagvar={KholbooMurZagvar}
          JagsaaltandKharagdakhZagvar_UndsenUildluud={{ songokh }}
          khailtiinTailbar={`${turul} хайх`}
          jagsaaltKhoosonUedKharuulakhText={`${turul} олдсонгүй`}
          nemeltZagvar_tolgoi={{
            kharuulakhTurul: ['Түгээгч', 'Харилцагч'],
            // Clears the old rows before the kind changes, since rows of the former kind would
            // otherwise stand under the new hint. Scrolling to the top and setting page 0 make the
            // new list start at its beginning; the filter is set last, with the same kind as the
            // texts.
            turulUurchlukh: (shineTurul, setkhuudasniiDugaar, setJagsaalt) => {
              scrollRef.current?.scrollToOffset({ offset: 0, animated: false });
              setJagsaalt([]);
              setTurul(shineTurul as Turul);
              setkhuudasniiDugaar(0);
              jagsaalt.current?.setnemeltNukhtsul({ kharakhTurul: shineTurul as Turul });
            },
          }}
        />
      </View>
    </View>
  );
}
