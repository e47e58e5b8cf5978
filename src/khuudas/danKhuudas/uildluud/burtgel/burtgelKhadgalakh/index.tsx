import Feather from '@expo/vector-icons/Feather';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { achaallajUusgekh } from '#/khevlekh/khevlekhKhuselt';
import { IkhBieScroll, TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import { amjilttaiEsekh, negUdaaKhiiye } from '#/server_client/khariu';
import { type KhuudasProps, neekh, sergeejButsakh } from '#/server_client/khudulguun';
import { ognooText } from '#/server_client/ognoo';
import { uildliinGarchig } from '#/server_client/tsesniiKhoch';
import { tuluvUgukh } from '#/server_client/tuluv';
import { KuponTsonkh } from '../../baraa/kuponTsonkh';
import type { BurtgelKhadgalakhParams } from '../../baraa/miniiSags/urgeljluulekh';
import { useAjillakhBuleg } from '../../baraa/tsugluulga/useAjillakhBuleg';
import { borluulaltiinZakhialga_batlakh_bts } from '../../shiidverlekhBarimtuud/barimtKhadgalakh';
import { tuluvluguutBusZakhialgiinUgugdul } from '../../shiidverlekhBarimtuud/barimtTsutslakh';
import { useKhadgalsanParams } from '../../useKhadgalsanParams';
import { butsaaltiinBarimtEsekh, niitDungiinGarchig } from '../barimtiinText';
import { KhadgalakhTovch, Tailbar, UndsenToo } from '../khadgalakhKheseg';
import { KhadgalaltiinUrDunTsonkhniiAjillagaa } from '../khadgalaltiinUrDunTsonkh';
import { barimtUstgakhEsekh } from '../tsutslakhAsuult';
import {
  delgerenguiUildel,
  delgerenguiUildeltei,
  duussanTsutslajBolokhEsekh,
  khaakh,
  ustgajBolokhEsekh,
  zakhialgiinKhadgalagdsanBarimtiigButsaakh,
  zuunTovchniiAjillagaa,
} from './garakh';
import { burtgelDuussan, khadgalya, urDuniiGarchig } from './khadgalya';
import type { KhadgalsanUrDun } from './khariuUnshikh';
import { KhevlekhTovch } from './khevlekhTovch';
import { beltgelBarimtKhevlekh, dakhinKhevlejBolokhEsekh, dakhinKhevlekh } from './khevlelt';
import { NiitDun } from './niitDun';
import { khyamdraliinZadargaa, type MuriinUildel, niitDungiinMurnuud } from './niitDungiinMurnuud';
import { DAKHIN_SHALGAKH_KHUDULGUUN, type Nukhtsul, nukhtsulOlokh } from './nukhtsul';
import { useSanaluud } from './sanaluud';
import { Tulbur, Utas } from './tulbur';
import { barimtiinZuilOlokh } from './turluud';
import { useBarimt } from './useBarimt';

function garchigAvya({ khuudasniiNer }: BurtgelKhadgalakhParams, nukhtsul: Nukhtsul): string {
  if (khuudasniiNer) return khuudasniiNer;
  if (nukhtsul.gorim === 'zasakh') return 'Баримт засах';
  if (nukhtsul.uildel) return uildliinGarchig(nukhtsul.uildel);
  return nukhtsul.khuseltEsekh ? 'Хүсэлт илгээх' : 'Гүйцэтгэл батлах';
}

/** The last look at a goods document before it is saved: what is due, what still has to be chosen, a comment. */
export default function BurtgelKhadgalakh({
  route,
}: KhuudasProps<'/danKhuudas/uildluud/burtgel/burtgelKhadgalakh'>) {
  const params = useKhadgalsanParams(route.params);
  useAjillakhBuleg(params);
  const [nukhtsul] = useState(() => nukhtsulOlokh(params));
  const barimtiin = useBarimt(params, nukhtsul);
  const { tuluv, odooTuluv, uurchlukh } = barimtiin;
  const { barimt, niitDun, niitToo, ognoo } = tuluv;
  const [urDun, setUrDun] = useState<KhadgalsanUrDun | null>(null);
  const [achaallaj] = useState(achaallajUusgekh);
  const [urDunTsonkh, setUrDunTsonkh] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const sanaluud = useSanaluud(nukhtsul, barimtiin, params);
  const baraanuud = params.damjuulakhUtga?.tsugluulsanBaraa ?? [];
  const khadgalsanBarimt = params.khargalzakhMedeelel;

  /** Not when it was opened for the goods alone, which are missing. */
  const ekhlekhEsekh = !params.damjuulakhUtga || !!params.damjuulakhUtga.tsugluulsanBaraa;
  useEffect(() => {
    if (ekhlekhEsekh) barimtiin.ekhlekh();
  }, []);

  const songosonBaraa = params.uramshuulal_damjuulakhUtga?.tsugluulsanBaraa_uramshuulal;
  useFocusEffect(
    useCallback(() => {
      if (songosonBaraa) barimtiin.dungiinUramshuulalTootsokh(songosonBaraa);
    }, [songosonBaraa]),
  );

  useEffect(() => {
    tuluvUgukh({
      logKharuulakh: [{ ...nukhtsul, baraanuud, barimt, khadgalsanBarimt, niitDun, niitToo }],
    });
  }, [tuluv]);

  const khadgalakhEsekh = () =>
    negUdaaKhiiye('burtgelKhadgalakh', async () => {
      // The prices never came: they are asked for again, and seen before anything is saved.
      if (ekhlekhEsekh && !odooTuluv().barimt && barimtiinZuilOlokh(nukhtsul).barimtShaardakh)
        return barimtiin.ekhlekh();
      if (urDun) return;
      const { matritsiinZurag, khyamdral, ...odoo } = odooTuluv();
      const mushgultiinJagsaalt = params.damjuulakhUtga?.mushgultiinJagsaalt ?? [];
      const khadgalsan = await khadgalya(
        { ...odoo, params, nukhtsul, baraanuud, mushgultiinJagsaalt },
        matritsiinZurag,
      );
      if (!khadgalsan) return;
      setUrDun(khadgalsan);
      setUrDunTsonkh(true);
    });

  const batlakh = () =>
    negUdaaKhiiye('burtgelKhadgalakh', async () => {
      if (!barimt) return;
      const khariu = await borluulaltiinZakhialga_batlakh_bts(tuluvluguutBusZakhialgiinUgugdul([barimt]));
      if (amjilttaiEsekh(khariu)) sergeejButsakh(APPZAM.UNDSEN);
    });

  const uneUurchlugdsunEsekh =
    nukhtsul.ekh === 'butsaaltShalguulakh' &&
    !!barimtiin.ankhniiUtgaBM()?.ognoo &&
    ognooText(barimtiin.ankhniiUtgaBM()!.ognoo!) !== ognoo;

  const murnuud = useMemo(
    () =>
      niitDungiinMurnuud(nukhtsul, {
        ...tuluv,
        murniiToo: baraanuud.length,
        nkhatTootsokh: !!nukhtsul.ekhlel.nkhatTootsokh,
        nuatTootsokh: !!nukhtsul.ekhlel.nuatTootsokh,
      }),
    [tuluv],
  );

  function muriinUildel(uildel: MuriinUildel) {
    if (uildel !== 'shalguulsanBaraa') return sanaluud.neekh(uildel);
    if (barimt) neekh(APPZAM.UILDLUUD.ShalguulsanBaraaniiJagsaalt, { khargalzakhMedeelel: barimt });
  }

  async function beltgelKhevlekh() {
    const { barimt } = odooTuluv();
    if (barimt) await beltgelBarimtKhevlekh({ params, barimt }, achaallaj);
  }
  async function khevlekh() {
    const { barimt } = odooTuluv();
    return !!barimt && dakhinKhevlekh({ params, barimt }, nukhtsul, achaallaj);
  }

  const ustgakh = ustgajBolokhEsekh(nukhtsul, khadgalsanBarimt)
    ? () => barimtUstgakhEsekh(params)
    : duussanTsutslajBolokhEsekh(nukhtsul)
      ? () => zakhialgiinKhadgalagdsanBarimtiigButsaakh(params, nukhtsul)
      : null;
  const busadUildel =
    !ustgakh && delgerenguiUildeltei(nukhtsul)
      ? () => delgerenguiUildel(params, nukhtsul, beltgelKhevlekh)
      : null;

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan, paddingBottom: bottom }}>
      <TolgoiEngiin
        khuudasniiNer={garchigAvya(params, nukhtsul)}
        onPressLeft={() => zuunTovchniiAjillagaa(params, nukhtsul, odooTuluv())}
        onPressRight={ustgakh ?? busadUildel}
        baruunZurag={() =>
          ustgakh ? (
            <Feather name="trash-2" size={26} color={UNGU.ulaan} />
          ) : (
            <Feather name="more-vertical" size={28} color="#7b3fa0" />
          )
        }
        baruunZuragNer={ustgakh ? 'Цуцлах' : 'Бусад үйлдэл'}
      />
      <IkhBieScroll guildDotorKhevShinj={styles.khuudas}>
        {nukhtsul.ekhlel.uldegdelKharakhTuluv !== 'savlagaa' && (
          <UndsenToo
            garchig={niitDungiinGarchig(
              nukhtsul.ajillakhBuleg,
              nukhtsul.turuliinKhoch === DAKHIN_SHALGAKH_KHUDULGUUN,
            )}
            too={nukhtsul.khangamjEsekh ? niitToo : niitDun}
            ulaanEsekh={butsaaltiinBarimtEsekh()}
          />
        )}
        <Utas nukhtsul={nukhtsul} tuluv={tuluv} uurchlukh={uurchlukh} />
        <NiitDun
          murnuud={murnuud}
          zadargaa={khyamdraliinZadargaa(nukhtsul, barimt)}
          uildel={muriinUildel}
          ognooSongokh={(songogdson) => uurchlukh({ ognoo: ognooText(songogdson), ognooSongosonEsekh: true })}
        />
        {sanaluud.dungiinUramshuulal}
        <Tulbur nukhtsul={nukhtsul} tuluv={tuluv} uurchlukh={uurchlukh} />
        <Tailbar
          tailbar={tuluv.tailbar}
          setTailbar={(tailbar) => uurchlukh({ tailbar })}
          zasakhEsekh={nukhtsul.gorim !== 'batlakh'}
        />
      </IkhBieScroll>
      {nukhtsul.gorim === 'batlakh' && <KhadgalakhTovch ner="Батлах" darakh={batlakh} />}
      {nukhtsul.gorim === 'kharakh' && <KhadgalakhTovch ner="Хаах" darakh={() => khaakh(params)} />}
      {['kheviin', 'zasakh', 'ilgeekh'].includes(nukhtsul.gorim) &&
        (uneUurchlugdsunEsekh ? (
          <KhadgalakhTovch
            ner="Өөрчлөлтийг шалгуулах"
            darakh={() => negUdaaKhiiye('butsaaltShalguulya', barimtiin.butsaaltShalguulya)}
            uurchlugdsunEsekh
          />
        ) : (
          <KhadgalakhTovch ner="Хадгалах" darakh={khadgalakhEsekh} />
        ))}
      {dakhinKhevlejBolokhEsekh(nukhtsul) && <KhevlekhTovch achaallaj={achaallaj} khevlekh={khevlekh} />}
      <KuponTsonkh {...sanaluud.kuponTsonkh} ajillakhGorim="kharakh" />
      <KhadgalaltiinUrDunTsonkhniiAjillagaa
        garchig={urDuniiGarchig(nukhtsul)}
        ankhaaruulga={urDun?.ankhaaruulga}
        khevlekhMedeelel={urDun?.khevlekhMedeelel}
        showKhUrDunTsonkh={urDunTsonkh}
        setShowKhUrDunTsonkh={setUrDunTsonkh}
        burtgelDuussan={() => burtgelDuussan(params, nukhtsul)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The last rows can be scrolled above the keyboard.
  khuudas: { padding: ZAI.x3, gap: ZAI.x2, paddingBottom: 200 },
});
