import Foundation from '@expo/vector-icons/Foundation';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatNumber, iconTurluurKharuulakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import {
  BULAN,
  KHURELTSEKH_KHEMJEE,
  SUUDER,
  TOO_TEGSHLEKH,
  UNGU,
  USEG,
  ZAI,
} from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKharagdakhadSergeekh } from '#/khuudas/useKharagdakhadSergeekh';
import { asuuya } from '#/platform/sanuulga';
import { SergeekhTatalt } from '#/platform/sergeekhTatalt';
import { APPZAM } from '#/server_client/appzam';
import { ilgeeye, khariuniiJagsaalt, khiigdsenEsekh, uildelKhiiye } from '#/server_client/khariu';
import { butsakh, type KhuudasProps, neekh } from '#/server_client/khudulguun';
import { jagsaaltSolikh, KhoosonMedee, MipKhuudas, TolgoiinTovch } from './kheseg';
import { type Guitsetgel, type GuitsetgelState, tiimEsekh } from './turul';
import { udriinKhuselt } from './udruud';
import { useUdurDuusakhad } from './useUdurDuusakhad';

/** The runs of one product on the chosen day. */
export default function GuitsetgeliinJagsaaltKharakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/mip/guitsetgelOruulakh'>) {
  const { songosonBarimt, onSaruud, khuudasSergeekh } = params;
  const { baarKodniiKhoch, baarKodniiNer } = songosonBarimt;
  const [guitsetgeluud, setGuitsetgeluud] = useState<Guitsetgel[] | null>();

  async function guitsetgeluudAvya() {
    const khuselt = { ...udriinKhuselt(onSaruud), baarKodniiKhoch };
    const khariu = await ilgeeye('mip_master_guitsetgeliinJagsaaltAvya', khuselt, { achaallakh: true });
    setGuitsetgeluud(jagsaaltSolikh(khariuniiJagsaalt<Guitsetgel>(khariu)));
  }
  useEffect(() => {
    guitsetgeluudAvya();
  }, [params]);
  useKharagdakhadSergeekh(null, guitsetgeluudAvya);
  useUdurDuusakhad(onSaruud, butsakh);

  /** A run more or less: the home shows the sum of them. */
  function guitsetgelSoligdson() {
    khuudasSergeekh();
    guitsetgeluudAvya();
  }

  const guitsetgelNeeye = (guitsetgelState: GuitsetgelState) =>
    neekh(APPZAM.MIP.TEM_Zartsuulalt, {
      khuudasSergeekh: guitsetgelSoligdson,
      songosonBarimt,
      onSaruud,
      guitsetgelState,
    });
  async function ustgaya({ khoch, nairlagiinDugaar }: Guitsetgel) {
    const asuult = `"${nairlagiinDugaar || baarKodniiNer}" гүйцэтгэлийг ажилбартай нь устгах уу?`;
    if (!(await asuuya('Анхаар', asuult))) return;
    if (khiigdsenEsekh(await uildelKhiiye('mip_master_GuitsetgelUstgaya', khoch))) guitsetgelSoligdson();
  }

  return (
    <MipKhuudas
      garchig={`${baarKodniiKhoch} - ${baarKodniiNer}`}
      butsakh={butsakh}
      nemeltZagvar={() => (
        <TolgoiinTovch
          icon="plus"
          ner="Гүйцэтгэл нэмэх"
          darakh={() => guitsetgelNeeye({ songosonGuitsetgel: {}, shineMurEsekh: false })}
        />
      )}
    >
      <ScrollView
        contentContainerStyle={styles.jagsaalt}
        refreshControl={<SergeekhTatalt refreshing={false} onRefresh={guitsetgeluudAvya} />}
      >
        <KhoosonMedee jagsaalt={guitsetgeluud} />
        {guitsetgeluud?.map((guitsetgel) => (
          <GuitsetgeliinKhairtsag
            key={guitsetgel.khoch}
            guitsetgel={guitsetgel}
            neeye={() => guitsetgelNeeye({ songosonGuitsetgel: guitsetgel, shineMurEsekh: true })}
            ajilbarOruulya={() =>
              neekh(APPZAM.MIP.Ajilbar_Oruulakh, {
                khuudasSergeekh: guitsetgeluudAvya,
                songosonUgugdul: guitsetgel,
              })
            }
            ustgaya={() => ustgaya(guitsetgel)}
          />
        ))}
      </ScrollView>
    </MipKhuudas>
  );
}

interface GuitsetgeliinKhairtsagProps {
  guitsetgel: Guitsetgel;
  neeye: () => void;
  ajilbarOruulya: () => void;
  ustgaya: () => void;
}

function GuitsetgeliinKhairtsag({ guitsetgel, neeye, ajilbarOruulya, ustgaya }: GuitsetgeliinKhairtsagProps) {
  const { nairlagiinDugaar, bagtsiinToo, tushaakhToo, shiljuulsenToo, ajilbarOruulsanEsekh } = guitsetgel;
  return (
    <View style={styles.khairtsag}>
      <View style={styles.deed}>
        <WEMText text={nairlagiinDugaar} style={styles.dugaar} />
        <View style={{ flex: 1 }} />
        <Darakh accessibilityLabel="Ажилбар оруулах" onPress={ajilbarOruulya} style={styles.icon}>
          <Foundation
            name="dollar-bill"
            size={25}
            color={tiimEsekh(ajilbarOruulsanEsekh) ? UNGU.nogoon : UNGU.undsen}
          />
        </Darakh>
        <Darakh accessibilityLabel="Устгах" onPress={ustgaya} style={styles.icon}>
          {iconTurluurKharuulakh('FontAwesome', 'trash-o', UNGU.ulaan, 20)}
        </Darakh>
      </View>
      <Darakh accessibilityLabel={`Гүйцэтгэл ${nairlagiinDugaar ?? ''}`} onPress={neeye} style={styles.bie}>
        <Mur garchig="Найрлагын тоо:" too={bagtsiinToo} ungu="#123a8c" />
        <Mur garchig="Тушаах тоо:" too={tushaakhToo} ungu="#000000" />
        <Mur garchig="Шилжүүлсэн тоо:" too={shiljuulsenToo} ungu="#7a2a9c" />
      </Darakh>
    </View>
  );
}

function Mur({ garchig, too, ungu }: { garchig: string; too?: number | null; ungu: string }) {
  return (
    <View style={styles.mur}>
      <WEMText text={garchig} style={styles.garchig} />
      <WEMText text={formatNumber(too ?? 0)} style={[styles.too, { color: ungu }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  jagsaalt: { padding: ZAI.x2, gap: ZAI.x3, paddingBottom: ZAI.x8 },
  khairtsag: {
    backgroundColor: '#ffffff',
    borderWidth: 1,
    borderColor: UNGU.tsenkher,
    borderRadius: BULAN.dund,
    overflow: 'hidden',
    ...SUUDER,
  },
  deed: { flexDirection: 'row', alignItems: 'flex-start' },
  dugaar: {
    backgroundColor: UNGU.tsenkher,
    color: '#ffffff',
    fontSize: USEG.baga,
    fontWeight: 'bold',
    paddingVertical: ZAI.x1,
    paddingHorizontal: ZAI.x3,
    borderBottomRightRadius: BULAN.dund,
  },
  icon: {
    width: KHURELTSEKH_KHEMJEE + ZAI.x2,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bie: { paddingHorizontal: ZAI.x3, paddingBottom: ZAI.x3 },
  mur: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: ZAI.x1 },
  garchig: { fontSize: USEG.dund, color: UNGU.textSaaral },
  too: { fontSize: USEG.dund, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
