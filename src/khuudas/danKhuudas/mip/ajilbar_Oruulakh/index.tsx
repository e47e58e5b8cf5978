import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IkhBieScroll, iconTurluurKharuulakh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, SUUDER, TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { medeeKharuulya } from '#/khuudas/medeeniiMur';
import { asuujButsakh, uurchlultOrkhikhEsekh } from '#/khuudas/uurchlultOrkhikh';
import { ilgeeye, khariuniiJagsaalt, khiigdsenEsekh, uildelKhiiye } from '#/server_client/khariu';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { KhoosonMedee, MipKhuudas, TexInput } from '../kheseg';
import { KhulTovchnuud } from '../khulTovchnuud';
import { tooSoligdsonEsekh } from '../too';
import { type Ajilbar, type AjiltniiGuitsetgel, tiimEsekh } from '../turul';
import { batlakhAldaa, tentsuuKhuvi, tooSolikh } from './durem';

/** Who did how much of each operation of a run. */
export default function AjilbarOruulakh({
  route: { params },
}: KhuudasProps<'/danKhuudas/mip/ajilbar_Oruulakh'>) {
  const { songosonUgugdul: guitsetgel, khuudasSergeekh } = params;
  const [ajilbaruud, setAjilbaruud] = useState<Ajilbar[]>();
  const [songosonKhoch, setSongosonKhoch] = useState<string | null>(null);
  /** As the server sent them. */
  const [serveriinkh, setServeriinkh] = useState<AjiltniiGuitsetgel[]>([]);
  const [guitsetgeluud, setGuitsetgeluud] = useState<AjiltniiGuitsetgel[]>([]);

  async function ajilbarSongokh(ajilbar: Ajilbar) {
    setSongosonKhoch(ajilbar.khoch);
    const khariu = khariuniiJagsaalt<AjiltniiGuitsetgel>(
      await ilgeeye(
        'mip_tsekhiinAjiltanBolonAjilbaruudiigAvya',
        { ajilbar, guitsetgel },
        { achaallakh: true },
      ),
    );
    // The list still shows the operation of before, so that one stays chosen.
    if (!khariu) return setSongosonKhoch(songosonKhoch);
    setServeriinkh(khariu);
    setGuitsetgeluud(khariu);
  }

  const uurchlugdsunEsekh = guitsetgeluud.some((mur, index) =>
    tooSoligdsonEsekh(mur.too, serveriinkh[index]?.too),
  );

  async function ajilbaruudAvya() {
    const khariu = khariuniiJagsaalt<Ajilbar>(
      await ilgeeye('mip_ajilbaruudAvya', guitsetgel, { achaallakh: true }),
    );
    setAjilbaruud(khariu);
    if (khariu?.[0]) ajilbarSongokh(khariu[0]);
  }
  useEffect(() => {
    ajilbaruudAvya();
  }, []);

  const tooBichye = (dugaar: number, too: string) =>
    setGuitsetgeluud((umnukh) =>
      umnukh.map((mur, index) => (index === dugaar ? tooSolikh(serveriinkh[index]!, too) : mur)),
    );

  function tentsuuKhuvaakh() {
    const khuvi = tentsuuKhuvi(guitsetgel.tushaakhToo, serveriinkh.length);
    setGuitsetgeluud(serveriinkh.map((mur) => tooSolikh(mur, khuvi)));
  }

  async function batlakh() {
    const aldaa = batlakhAldaa(guitsetgeluud, guitsetgel.tushaakhToo);
    if (aldaa) return medeeKharuulya('Анхаар', aldaa, 'warning');
    if (!khiigdsenEsekh(await uildelKhiiye('mip_ajilbariinGuitsetgelKhadgalya', guitsetgeluud))) return;
    butsakh();
    khuudasSergeekh();
  }

  return (
    <MipKhuudas garchig="Ажилбар оруулах" butsakh={() => asuujButsakh(uurchlugdsunEsekh)}>
      <View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.ajilbaruud}
        >
          {ajilbaruud?.map((ajilbar) => (
            <AjilbariinKhairtsag
              key={ajilbar.khoch}
              ajilbar={ajilbar}
              songosonEsekh={ajilbar.khoch === songosonKhoch}
              songoyo={async () => {
                if (await uurchlultOrkhikhEsekh(uurchlugdsunEsekh, 'үргэлжлүүлэхдээ'))
                  ajilbarSongokh(ajilbar);
              }}
            />
          ))}
        </ScrollView>
      </View>
      <KhoosonMedee jagsaalt={ajilbaruud} />
      <IkhBieScroll guildDotorKhevShinj={{ paddingHorizontal: ZAI.x2, paddingBottom: ZAI.x2 }}>
        {guitsetgeluud.map((mur, index) => (
          <AjiltniiMur
            key={`${songosonKhoch} ${mur.ajiltniiKhoch}`}
            mur={mur}
            tooBichye={(too) => tooBichye(index, too)}
          />
        ))}
      </IkhBieScroll>
      <KhulTovchnuud
        tovchnuud={[
          { ner: 'Тэнцүү хуваах', darakh: tentsuuKhuvaakh, turul: 'tuslakh' },
          { ner: 'Батлах', darakh: batlakh },
        ]}
      />
    </MipKhuudas>
  );
}

interface AjilbariinKhairtsagProps {
  ajilbar: Ajilbar;
  songosonEsekh: boolean;
  songoyo: () => void;
}

function AjilbariinKhairtsag({ ajilbar, songosonEsekh, songoyo }: AjilbariinKhairtsagProps) {
  const oruulsanEsekh = tiimEsekh(ajilbar.ajilbarOruulsanEsekh);
  return (
    <Darakh
      onPress={songoyo}
      accessibilityState={{ selected: songosonEsekh }}
      style={[styles.ajilbar, songosonEsekh && styles.songoson]}
    >
      {iconTurluurKharuulakh(
        'FontAwesome',
        oruulsanEsekh ? 'check-circle' : 'exclamation-circle',
        oruulsanEsekh ? UNGU.nogoon : UNGU.undsen,
        25,
      )}
      <View>
        <WEMText text={`Ажил: ${ajilbar.ajilbariinKhoch}`} style={styles.ner} />
        <WEMText text={`Ажлын үнэлгээ: ${ajilbar.unelgee ?? ''}`} style={styles.text} />
      </View>
    </Darakh>
  );
}

function AjiltniiMur({ mur, tooBichye }: { mur: AjiltniiGuitsetgel; tooBichye: (too: string) => void }) {
  return (
    <View style={styles.ajiltan}>
      <View style={styles.mur}>
        <WEMText text={`Нэр: ${mur.ajiltniiNer}`} style={[styles.ner, { flex: 1 }]} />
        <WEMText text={`Код: ${mur.ajiltniiKhoch}`} style={styles.text} />
      </View>
      <View style={styles.mur}>
        <WEMText text={`Гүйцэтгэл: ${mur.niitUnelgee ?? ''}`} style={[styles.text, { flex: 1 }]} />
        <WEMText text="Тоо: " style={styles.text} />
        <TexInput
          accessibilityLabel={`Тоо: ${mur.ajiltniiNer}`}
          value={mur.too}
          onChangeText={tooBichye}
          editable
          style={{ width: 156 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ajilbaruud: { padding: ZAI.x2, gap: ZAI.x2 },
  ajilbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    padding: ZAI.x3,
    borderRadius: BULAN.dund,
    backgroundColor: '#ffffff',
    ...SUUDER,
  },
  songoson: { backgroundColor: '#cfe8fb' },
  ajiltan: {
    gap: ZAI.x1,
    paddingVertical: ZAI.x2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: UNGU.khuree,
  },
  mur: { flexDirection: 'row', alignItems: 'center' },
  ner: { fontSize: USEG.dund, fontWeight: 'bold' },
  text: { fontSize: USEG.baga, color: UNGU.textSaaral, ...TOO_TEGSHLEKH },
});
