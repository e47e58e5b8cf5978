import { StyleSheet, View } from 'react-native';
import { IkhBieScroll, Khairtsag, Tovch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { ognooText } from '#/server_client/ognoo';
import { ToolsonToo } from './toolsonToo';
import { TooniiTalbar } from './tooniiTalbar';
import type { ToolsonBaraa } from './turul';

interface MushgultteiBaraanuudProps {
  mushgultteiBaraanuuKharakh: ToolsonBaraa[];
  tooOruulakhUtga: (dugaar: number, text: string) => void;
  toollogoBeldey: (dugaar: number, text: string) => void;
  toollogiinUurchlultKhadgalya: () => void;
}

/** Goods that are counted lot by lot. */
export function MushgultteiBaraanuud({
  mushgultteiBaraanuuKharakh,
  tooOruulakhUtga,
  toollogoBeldey,
  toollogiinUurchlultKhadgalya,
}: MushgultteiBaraanuudProps) {
  return (
    <>
      <IkhBieScroll guildDotorKhevShinj={{ paddingHorizontal: ZAI.x3 }}>
        {mushgultteiBaraanuuKharakh.map((baraa, dugaar) => {
          const ognoo = baraa.duusakhOgnoo ? ognooText(baraa.duusakhOgnoo) : '';
          return (
            <View key={dugaar}>
              {baraa.baarKodniiKhoch !== mushgultteiBaraanuuKharakh[dugaar - 1]?.baarKodniiKhoch && (
                <WEMText text={baraa.baarKodniiNer} style={styles.ner} />
              )}
              <Khairtsag style={styles.khairtsag}>
                <View style={styles.bagana}>
                  <WEMText text="Дуусах огноо" style={styles.garchig} />
                  <WEMText text={ognoo} style={styles.ognoo} />
                  <View style={styles.toolson}>
                    <WEMText text="Тоолсон" style={styles.garchig} />
                    <ToolsonToo baraa={baraa} />
                  </View>
                </View>
                <View style={styles.bagana}>
                  <WEMText text="Тоо оруулах" style={styles.garchig} />
                  <TooniiTalbar
                    ner={`Тоо оруулах ${ognoo}`}
                    baraa={baraa}
                    tooOruulakhUtga={(text) => tooOruulakhUtga(dugaar, text)}
                    toollogoBeldey={(text) => toollogoBeldey(dugaar, text)}
                  />
                </View>
              </Khairtsag>
            </View>
          );
        })}
      </IkhBieScroll>
      <Tovch
        tovchniiNer="Хадгалах"
        tovchDarakh={toollogiinUurchlultKhadgalya}
        tovchniiKhevShinj={{ backgroundColor: UNGU.todNogoon }}
        nerniiKhevShinj={{ color: UNGU.tsagaan }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ner: { fontSize: USEG.dund, fontWeight: 'bold', marginTop: ZAI.x3, marginBottom: ZAI.x1 },
  khairtsag: { gap: ZAI.x3 },
  bagana: { flex: 1, gap: ZAI.x1 },
  garchig: { fontSize: USEG.baga, color: UNGU.textSaaral },
  ognoo: { fontSize: USEG.dund, color: UNGU.ulaan },
  toolson: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2 },
});
