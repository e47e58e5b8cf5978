/*
 * Shows the text component together with the font sizes and colours of the design. Both tables are
 * read with Object.entries, so a size or colour added to USEG or UNGU appears here without a
 * change to this code. Sizes are drawn as sample lines in their own size, and colours as swatches
 * whose thin border keeps pale ones visible against the background.
 */
import { View } from 'react-native';
import { WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG } from '#/khuudas/bureldekhuunKheseg/ungu';
import { Specimen } from './specimen';

export default function TextSection() {
  return (
    <>
      <Specimen name="WEMText">
        <WEMText text="Өглөөний мэнд! Хүргэлтийн жагсаалт бэлэн боллоо." />
      </Specimen>
      <Specimen name="USEG">
        {Object.entries(USEG).map(([name, size]) => (
          <WEMText key={name} usgiinKhemjee={size} text={`${name} ${size} Үлдэгдэл 1,250`} />
        ))}
      </Specimen>
      <Specimen name="UNGU">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
          {Object.entries(UNGU).map(([name, colour]) => (
            <View key={name} style={{ width: 104 }}>
              <View
                style={{
                  height: 32,
                  borderRadius: 5,
                  borderWidth: 1,
                  borderColor: '#ddd',
                  backgroundColor: colour,
                }}
              />
              <WEMText usgiinKhemjee={11} text={name} />
            </View>
          ))}
        </View>
      </Specimen>
    </>
  );
}
