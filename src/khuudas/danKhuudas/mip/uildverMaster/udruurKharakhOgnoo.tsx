import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { iconTurluurKharuulakh } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { AutoSizeText, NOGOON } from '../kheseg';
import type { OnSaruud } from '../turul';
import { daraagiinSar, udurKhaalttaiEsekh, udurSongokh, umnukhSar, unuudurSongokh } from '../udruud';
import { useUdurDuusakhad } from '../useUdurDuusakhad';

const KHAVTAN = 50;
const ZAVSAR = ZAI.x1;

/** The day picker: a month as a strip of days. Tells its owner the day when it opens and at every choice. */
export function UdruurKharakhOgnoo({ ognooSolikh }: { ognooSolikh: (onSaruud: OnSaruud) => void }) {
  const [onSaruud, setOnSaruud] = useState(unuudurSongokh);
  const [kharagdakhEsekh, setKharagdakhEsekh] = useState(true);
  const { width } = useWindowDimensions();
  const guilt = useRef<ScrollView>(null);
  const { songogdsonJil, songogdsonSar, songogdsonUdur, udriinJagsaalt } = onSaruud;

  useEffect(() => ognooSolikh(onSaruud), []);

  function solikh(shine: OnSaruud | null) {
    if (!shine) return;
    setOnSaruud(shine);
    ognooSolikh(shine);
  }
  useUdurDuusakhad(onSaruud, () => solikh(unuudurSongokh()));
  const songosonUdurRuuGuilgekh = () =>
    guilt.current?.scrollTo({ x: (songogdsonUdur - 1) * (KHAVTAN + ZAVSAR), animated: true });
  useEffect(songosonUdurRuuGuilgekh, [onSaruud]);

  return (
    <View style={styles.khavtan}>
      <View style={styles.tolgoi}>
        <SariinTovch icon="chevron-left" ner="Өмнөх сар" darakh={() => solikh(umnukhSar(onSaruud))} />
        <AutoSizeText
          text={`${songogdsonJil} оны ${songogdsonSar} сарын ${songogdsonUdur} өдөр`}
          style={{ fontSize: 15 }}
        />
        <SariinTovch icon="chevron-right" ner="Дараагийн сар" darakh={() => solikh(daraagiinSar(onSaruud))} />
      </View>
      {kharagdakhEsekh && (
        <ScrollView
          ref={guilt}
          horizontal
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={songosonUdurRuuGuilgekh}
          style={{ width: width - 85, flexGrow: 0 }}
          contentContainerStyle={{ gap: ZAVSAR }}
        >
          {udriinJagsaalt.map(({ udur, ner }) => {
            const songosonEsekh = udur === songogdsonUdur;
            const khaalttaiEsekh = udurKhaalttaiEsekh(onSaruud, udur);
            const ungu = { color: songosonEsekh ? '#ffffff' : UNGU.textSaaral };
            return (
              <Darakh
                key={udur}
                accessibilityLabel={`${udur} ${ner}`}
                accessibilityState={{ selected: songosonEsekh, disabled: khaalttaiEsekh }}
                onPress={() => {
                  if (!udurKhaalttaiEsekh(onSaruud, udur)) solikh(udurSongokh(onSaruud, udur));
                }}
                style={[
                  styles.udur,
                  khaalttaiEsekh && { backgroundColor: '#d5d5d5' },
                  songosonEsekh && { backgroundColor: '#f75452' },
                ]}
              >
                <AutoSizeText text={udur} style={[{ fontSize: 15 }, ungu]} />
                <AutoSizeText text={ner} style={[{ fontSize: 11 }, ungu]} />
              </Darakh>
            );
          })}
        </ScrollView>
      )}
      <Darakh
        accessibilityLabel="Өдрүүд"
        accessibilityState={{ expanded: kharagdakhEsekh }}
        onPress={() => setKharagdakhEsekh(!kharagdakhEsekh)}
        style={styles.tatuur}
      >
        <View style={styles.zuraas} />
      </Darakh>
    </View>
  );
}

function SariinTovch({ icon, ner, darakh }: { icon: string; ner: string; darakh: () => void }) {
  return (
    <Darakh accessibilityLabel={ner} onPress={darakh} style={styles.sariinTovch}>
      <View style={styles.dugui}>{iconTurluurKharuulakh('FontAwesome', icon, '#ffffff', 13)}</View>
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khavtan: {
    alignItems: 'center',
    backgroundColor: UNGU.tsonkhniiAr,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
  },
  tolgoi: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ZAI.x4,
    paddingTop: ZAI.x1,
  },
  sariinTovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dugui: {
    width: 25,
    height: 25,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NOGOON,
  },
  udur: {
    width: KHAVTAN,
    height: KHAVTAN,
    borderRadius: BULAN.dund,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  tatuur: { width: 130, height: KHURELTSEKH_KHEMJEE, alignItems: 'center', justifyContent: 'center' },
  zuraas: { width: 50, height: 5, borderRadius: 3, backgroundColor: UNGU.khuree },
});
