/*
 * Shows the menu entries and the dashboard pieces with fixed captions and figures. Pressing one of
 * the ENTRIES passes the entry back through uildelSongokh, and its name is stored and printed
 * below the entries. The other specimens work on constants and don't touch that state.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { useState } from 'react';
import { View } from 'react-native';
import {
  DelgegddegZagvar,
  TsesniiKharagdakhZagvar,
  TsesniiKhyanaltiinMedeeKharuulakhZagvar,
  TsesniiKhyanaltiinZagvar,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Specimen } from './specimen';

/**
 * The first entry has an icon and no extra caption, the second the reverse, so both forms are
 * shown. The name is also the React key and must stay unique.
 */
const ENTRIES = [
  { ner: 'Захиалга авах', icon: <AntDesign name="shopping-cart" size={28} color="#2680eb" /> },
  { ner: 'Хөдөлгөөн_Түгээгчээс агуулах руу', nemeltTailbar: 'Түгээгчээс агуулах руу' },
];
/**
 * Four captions stand beside the four figures passed as ugugdul below; keep the two lists the same
 * length when changing either.
 */
const CAPTIONS = ['Надад ойр', 'Зочилсон', 'Төлөвлөгөөт', 'Амжилтгүй'].map((garchig) => ({ garchig }));

export default function Menus() {
  // Empty until an entry is pressed. The separate entry with a counter has a handler that does
  // nothing, so it never changes this.
  const [chosen, setChosen] = useState('');
  // One element serves two specimens. A React element is only a description, so using it twice
  // mounts two independent icons.
  const badge = <AntDesign name="right" size={15} color="#fff" />;
  return (
    <>
      <Specimen name="TsesniiKharagdakhZagvar">
        {ENTRIES.map((entry) => (
          <TsesniiKharagdakhZagvar
            key={entry.ner}
            uildel={entry}
            uildelSongokh={({ ner }) => setChosen(ner)}
          />
        ))}
        <TsesniiKharagdakhZagvar
          uildel={{ ner: 'Шийдвэрлэх баримт' }}
          uildelSongokh={() => {}}
          tooKharuulakhFunc={() => <WEMText text={12} style={{ fontSize: 14, fontWeight: 'bold' }} />}
        />
        <WEMText text={`Сонгосон: ${chosen}`} usgiinKhemjee={14} />
      </Specimen>
      <Specimen name="TsesniiKhyanaltiinMedeeKharuulakhZagvar">
        <View style={{ paddingRight: 20 }}>
          <TsesniiKhyanaltiinMedeeKharuulakhZagvar
            talbar={CAPTIONS}
            ugugdul={[48, 12, 36, 3]}
            duguiDotorkhZurag={badge}
            khyanaltiinSambarSongokh={() => {}}
          />
        </View>
      </Specimen>
      <Specimen name="TsesniiKhyanaltiinZagvar">
        <View style={{ paddingRight: 20 }}>
          <TsesniiKhyanaltiinZagvar
            duguiDotorkhZurag={badge}
            sambartKharuulakhZagvar={() => <WEMText text="Борлуулалт 12,500,000₮" />}
          />
        </View>
      </Specimen>
      <Specimen name="DelgegddegZagvar">
        <View style={{ height: 340 }}>
          <DelgegddegZagvar />
        </View>
      </Specimen>
    </>
  );
}
