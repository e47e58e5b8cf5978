import Feather from '@expo/vector-icons/Feather';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { findIndexNukhtsul_savBaglaa } from '#/goods_model/adilkhan';
import type { SavlagaaZadlakhParams } from '#/goods_model/khuudasNeekh';
import { tegEsekh, tooBolgokh } from '#/goods_model/too';
import { bichsenTooniiUtga } from '#/goods_model/zadargaa/too';
import { uldegdelKhasagdsanShalgakh } from '#/goods_model/zadargaa/uldegdel';
import { savlagaaZadlakh, savlagaaZadlakh_mushgult } from '#/goods_model/zadargaa/zadlakh';
import { TooniiOruulga } from '#/goods_rows/zadargaaniiMur/muriinKhuree';
import { khairtsganDakhiTooText } from '#/goods_rows/zuraas';
import {
  formatNumber,
  Khairtsag,
  KhureeKhooson,
  TolgoiEngiin,
  UldegdelKharakhZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { sonorduulgaKharuulakh } from '#/server_client/tuluv';

/** The boxes that were opened before: the count is edited, not added to. */
function zadalsanToo({
  ugugdul,
  tolgoiUgugdul,
  tooTsugluulakhIndx,
  jagsaalt,
}: SavlagaaZadlakhParams): number {
  const mur = jagsaalt[tooTsugluulakhIndx];
  return uldegdelKhasagdsanShalgakh(
    tolgoiUgugdul ? mur?.savlagaanuud?.find((s) => findIndexNukhtsul_savBaglaa(s, ugugdul)) : mur,
  );
}

/** Opens boxes of one package into loose pieces. */
export default function SongosonSavlagaagZadlakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/baraa/zadargaa/songosonSavlagaagZadlakh'>) {
  const { ugugdul, tolgoiUgugdul, uldegdel, jagsaalt } = params;
  const [zadlakhToo, setZadlakhToo] = useState(() => zadalsanToo(params));
  const khadgalsan = useRef(false);

  function tooUurchlukh(text: string) {
    const too = bichsenTooniiUtga(text);
    if (too === null) return;
    if (tooBolgokh(uldegdel) < too)
      return sonorduulgaKharuulakh(
        'Анхаар',
        `Задлах тоо нь сав баглааны үлдэгдэл тооноос (${uldegdel}) хэтэрч болохгүй!`,
      );
    setZadlakhToo(too);
  }

  function khadgalya() {
    if (khadgalsan.current) return;
    khadgalsan.current = true;
    const zadlaltuud = [{ savlagaa: ugugdul, zadlakhToo, uldegdel }];
    params.setjagsaalt(
      tolgoiUgugdul
        ? savlagaaZadlakh_mushgult(jagsaalt, params.tooTsugluulakhIndx, tolgoiUgugdul, zadlaltuud, params)
        : savlagaaZadlakh(jagsaalt, zadlaltuud, params),
    );
    butsakh();
  }

  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsonkhniiAr }}>
      <TolgoiEngiin
        khuudasniiNer="Савлагааг задлах уу?"
        onPressLeft={butsakh}
        onPressRight={khadgalya}
        baruunZurag={() => <Feather name="save" size={33} color="#5dcb42" />}
        baruunZuragNer="Хадгалах"
      />
      <KhureeKhooson>
        <View style={styles.mur}>
          <WEMText text="Задгайн үлдэгдэл нэмэх тоо: " style={styles.text} />
          <WEMText
            text={formatNumber(zadlakhToo * tooBolgokh(ugugdul.khairtsganDakhiToo))}
            style={{ fontSize: 20, fontWeight: 'bold' }}
          />
        </View>
      </KhureeKhooson>
      <Khairtsag style={styles.khairtsag}>
        <View style={{ flex: 1 }}>
          <WEMText text={ugugdul.ner} style={{ fontSize: USEG.dund, fontWeight: 'bold' }} />
          <WEMText text={khairtsganDakhiTooText(ugugdul)} style={styles.saaral} />
          <View style={styles.mur}>
            <WEMText text="Үлдэгдэл: " style={styles.saaral} />
            <UldegdelKharakhZagvar uldegdel={uldegdel} khevShinj={{ fontWeight: 'bold' }} />
          </View>
        </View>
        <TooniiOruulga
          ner={ugugdul.ner ?? ''}
          too={zadlakhToo}
          tooUurchlukh={tooUurchlukh}
          tugjeetei={tegEsekh(uldegdel)}
        />
      </Khairtsag>
    </View>
  );
}

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: USEG.dund },
  saaral: { fontSize: USEG.baga, color: UNGU.textSaaral },
  khairtsag: { marginHorizontal: ZAI.x2, alignItems: 'center' },
});
