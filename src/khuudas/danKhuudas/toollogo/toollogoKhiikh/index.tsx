import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DundiinModal, ModalTsonkh, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Darakh } from '#/khuudas/bureldekhuunKheseg/darakh';
import { BULAN, KHURELTSEKH_KHEMJEE, SUUDER, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useKeyboardiinIrmeg } from '#/platform/keyboard';
import { TextOruulga } from '#/platform/textOruulga';
import { Devsger } from '#/zurag/devsger';
import { ZuragIcon, type ZuragNer } from '#/zurag/icon';
import { BaraaniiKhairtsag } from './baraaniiKhairtsag';
import { toolsonEsekh } from './durem';
import { Khuvaarilalt } from './khuvaarilalt';
import { MushgultteiBaraanuud } from './mushgultteiBaraanuud';
import { QRCodeUnshuulakh } from './qrCodeUnshuulakh';
import { Tolgoi } from './tolgoi';
import { TooniiTalbar } from './tooniiTalbar';
import { useToollogo } from './useToollogo';

declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/toollogo/toollogoKhiikh': undefined;
  }
}

/** The stock counter's one screen: find an item, type what was counted, save, next. */
export default function ToollogoZagvar() {
  const toollogo = useToollogo();
  const { songosonToollogo, toolsonBaraa, tsonkh, setTsonkh } = toollogo;
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardiinIrmeg();
  // With the keyboard open everything from the schedule to the save button still has to be in sight.
  const shakhuu = Math.min(height, keyboard ?? height) < 560;
  const khaakh = () => setTsonkh(null);

  return (
    <View style={[styles.khuudas, keyboard !== null && { maxHeight: keyboard }]}>
      <Tolgoi toolsonEsekh={toolsonEsekh(toolsonBaraa)} />
      {/* The save button stays clear of messages: these lie just above the keyboard, without it above the foot. */}
      <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: keyboard === null ? 1 : 0 }}>
        <View style={[styles.devsger, shakhuu && { padding: ZAI.x1 }]}>
          <View style={StyleSheet.absoluteFill}>
            <Devsger ungu="ulbar" />
          </View>
          <View style={styles.khuvaari}>
            <View style={styles.salbar}>
              <WEMText text="Салбар:" style={styles.garchig} />
              <WEMText text={songosonToollogo?.salbariinKhoch} style={styles.salbariinNer} />
              <WEMText text={songosonToollogo?.aguulakhiinKhoch} style={styles.garchig} />
            </View>
            <IconTovch ner="Хуваарийн жагсаалт" icon="tokhirgoo" darakh={toollogo.khuvaariKharakh} />
          </View>
        </View>
        <View style={[styles.bie, shakhuu && { padding: ZAI.x1, gap: ZAI.x1 }]}>
          <View style={styles.khairtsag}>
            <View style={styles.mur}>
              <TextOruulga
                ref={toollogo.khailtRef}
                accessibilityLabel="Хайх утга оруулах"
                placeholder="Хайх утга оруулах"
                placeholderTextColor={UNGU.textBudeg}
                value={toollogo.khaikhUtga}
                onChangeText={toollogo.khaikhUtgaBichye}
                onSubmitEditing={(e) => toollogo.toollogiinUgugdulAvya(e.nativeEvent.text)}
                blurOnSubmit={false}
                selectTextOnFocus
                autoCapitalize="none"
                autoCorrect={false}
                returnKeyType="search"
                style={styles.khailt}
              />
              {toollogo.khaijBui && <ActivityIndicator accessibilityLabel="Хайж байна" color={UNGU.undsen} />}
              <IconTovch ner="Барааны QR код уншуулах" icon="baarKod" darakh={() => setTsonkh('qrCode')} />
            </View>
            <View style={[styles.mur, styles.too]}>
              <WEMText text="Тоолсон тоо оруулах" style={[styles.garchig, { flex: 1 }]} />
              <TooniiTalbar
                ref={toollogo.tooRef}
                ner="Тоолсон тоо оруулах"
                baraa={toolsonBaraa}
                tooOruulakhUtga={toollogo.tooOruulakhUtga}
                toollogoBeldey={toollogo.toollogoBeldey}
                style={{ width: 150 }}
              />
            </View>
          </View>
          <BaraaniiKhairtsag baraa={toolsonBaraa} shakhuu={shakhuu} />
        </View>
      </ScrollView>
      <Tovch
        tovchniiNer="Тооллого хадгалах"
        tovchDarakh={toollogo.toollogiinUurchlultKhadgalya}
        tovchniiKhevShinj={styles.khadgalakh}
        nerniiKhevShinj={{ color: UNGU.tsagaan }}
        style={[styles.dood, keyboard === null && { paddingBottom: ZAI.x2 + bottom }]}
      />

      <DundiinModal
        isVisible={tsonkh === 'khuvaari'}
        onBackdropPress={khaakh}
        khuudasniiNer="Хуваарийн жагсаалт"
        component={Khuvaarilalt}
        componentYwuulakhProps={toollogo}
      />
      <DundiinModal
        isVisible={tsonkh === 'mushgult'}
        onBackdropPress={toollogo.mushgultKhaakh}
        khuudasniiNer="Барааны мэдээлэл"
        component={MushgultteiBaraanuud}
        componentYwuulakhProps={{
          mushgultteiBaraanuuKharakh: toollogo.mushgultteiBaraanuuKharakh,
          tooOruulakhUtga: toollogo.mushgultiinTooOruulakhUtga,
          toollogoBeldey: toollogo.mushgultiinToollogoBeldey,
          toollogiinUurchlultKhadgalya: toollogo.mushgultiinUurchlultKhadgalya,
        }}
      />
      <ModalTsonkh
        show={tsonkh === 'qrCode'}
        setShow={khaakh}
        modalUndur={height * 0.8}
        style={{ display: 'none' }}
      >
        <WEMText text="Барааны QR код уншуулах" style={styles.tsonkhniiGarchig} />
        <QRCodeUnshuulakh qrCodeUnshuulsanKodAvya={toollogo.qrCodeUnshuulsanKodAvya} />
      </ModalTsonkh>
    </View>
  );
}

function IconTovch({ ner, icon, darakh }: { ner: string; icon: ZuragNer; darakh: () => void }) {
  return (
    <Darakh accessibilityLabel={ner} onPress={darakh} style={styles.iconTovch}>
      <ZuragIcon ner={icon} khemjee={26} ungu={UNGU.textSaaral} />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  khuudas: { flex: 1, backgroundColor: UNGU.tsonkhniiAr },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
  devsger: { padding: ZAI.x3, overflow: 'hidden' },
  khuvaari: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZAI.x2,
    paddingLeft: ZAI.x3,
    borderRadius: BULAN.dund,
    backgroundColor: UNGU.tsagaan,
    ...SUUDER,
  },
  salbar: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: ZAI.x2 },
  salbariinNer: { fontSize: USEG.dund, fontWeight: 'bold' },
  bie: { padding: ZAI.x3, gap: ZAI.x3 },
  khairtsag: { borderRadius: BULAN.dund, backgroundColor: UNGU.tsagaan },
  khailt: {
    flex: 1,
    minWidth: 0,
    height: KHURELTSEKH_KHEMJEE,
    paddingVertical: 0,
    paddingHorizontal: ZAI.x3,
    fontSize: USEG.undsen,
    color: UNGU.text,
  },
  too: { padding: ZAI.x1, paddingLeft: ZAI.x3, borderTopWidth: 1, borderColor: UNGU.zuraas },
  khadgalakh: { width: '94%', backgroundColor: UNGU.todNogoon },
  dood: { paddingVertical: ZAI.x1 },
  iconTovch: {
    width: KHURELTSEKH_KHEMJEE,
    height: KHURELTSEKH_KHEMJEE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tsonkhniiGarchig: {
    fontSize: USEG.dund,
    textAlign: 'center',
    padding: ZAI.x3,
    borderBottomWidth: 1,
    borderColor: UNGU.zuraas,
  },
});
