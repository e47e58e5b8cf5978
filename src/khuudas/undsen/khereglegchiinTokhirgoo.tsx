import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { TsesniiKharagdakhZagvar } from '#/khuudas/bureldekhuunKheseg';
import type { TsesniiMur } from '#/khuudas/bureldekhuunKheseg/tses';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useAppContext } from '#/khuudas/context';
import { garakh } from '#/khuudas/garakh';
import { APPZAM } from '#/server_client/appzam';
import { deerNemjNeekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya } from '#/server_client/tuluv';
import type { Buleg } from '#/server_client/turul';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';
import { MiniiBulaniiTolgoi } from './miniiBulan';

const icon = (ner: ZuragNer) => <ZuragIcon ner={ner} khemjee={26} ungu={UNGU.undsen} />;

const TUGEEGCHIIN_MURUUD: TsesniiMur[] = [
  { ner: 'Нууц үг солих', zam: APPZAM.TOKHIRGOO.NuutsUgSolikh, icon: icon('tsoozh') },
  { ner: 'Гарын үсэг тохируулах', zam: APPZAM.TOKHIRGOO.GariinUsegTokhiruulakh, icon: icon('garinUseg') },
  { ner: 'Принтерийн тохиргоо', zam: APPZAM.UILDLUUD.TukhuurumjiinJagsaalt, icon: icon('khevlegch') },
];
const BUSAD_MURUUD: TsesniiMur[] = [{ ner: 'Нууц үг солих', zam: APPZAM.TOKHIRGOO.NuutsUgSolikh }];
const TUSGAI_MUR: TsesniiMur = { ner: 'Тусгай үйлдлүүд', zam: APPZAM.TUSGAI };

const TUGEEGCHID: (Buleg | undefined)[] = ['Tugeegch', 'AmbaariinTugeegch'];

/** The test tools open on test installations alone, once the connection log has switched them on. */
function turshiltiinEsekh(): boolean {
  const { repeatoIdevkhjuulekhEsekh, khandakhMedeelel } = tuluvAvya();
  return (
    repeatoIdevkhjuulekhEsekh === true &&
    tokhirgoo.turshiltiinBaiguullaguud.includes(khandakhMedeelel?.baiguullaga?.toLowerCase() ?? '') &&
    tokhirgoo.turshiltiinKhayaguud.includes(khandakhMedeelel?.khandakhKhayag ?? '')
  );
}

/** Who is logged in, the settings of the role group, and the way out. */
export default function KhereglegchiinTokhirgoo() {
  const context = useAppContext();
  const [muruud, setMuruud] = useState(() =>
    TUGEEGCHID.includes(tuluvAvya().khandakhErkh?.buleg) ? TUGEEGCHIIN_MURUUD : BUSAD_MURUUD,
  );

  useEffect(() => {
    if (!turshiltiinEsekh()) return;
    const tsag = setTimeout(() => setMuruud((umnukh) => [...umnukh, TUSGAI_MUR]), 300);
    return () => clearTimeout(tsag);
  }, []);

  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <MiniiBulaniiTolgoi
        garakh={() => {
          Keyboard.dismiss();
          garakh(context, deerNemjNeekh);
        }}
      />
      <ScrollView>
        {muruud.map((uildel) => (
          <TsesniiKharagdakhZagvar key={uildel.ner} uildel={uildel} />
        ))}
      </ScrollView>
    </View>
  );
}
