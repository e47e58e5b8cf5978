/*
 * Lists the plans carried in the route params and lets a header button switch how their
 * percentages are presented. One boolean holds the mode: it picks the header's icon and label and
 * is passed to each TuluvluguuZagvar, so a press changes the header and all plans in the same
 * render. Nothing is loaded or stored here, so the screen shows just what its opener handed over.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { View } from 'react-native';
import { IkhBieScroll, TolgoiEngiin } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Tuluvluguu } from '#/khuudas/undsen/medeelelAvya';
import { butsakh, type KhuudasProps } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';
import { TuluvluguuZagvar } from './tuluvluguuZagvar';

/**
 * Merges this path into the shared param map, which gives route.params its type here.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/tuluvluguu/zadargaaTuluvluguunuud': { nukhtsultTuluvluguunuud: Tuluvluguu[] };
  }
}

/** The plans that hold under a condition; the button changes between weighted and plain percentages. */
export default function ZadargaaTuluvluguunuud({
  route,
}: KhuudasProps<'/danKhuudas/uildluud/tuluvluguu/zadargaaTuluvluguunuud'>) {
  // Weighted is the starting mode. The icon and label name the mode that is on, not the one a
  // press leads to.
  const [jinlesenEsekh, setJinlesenEsekh] = useState(true);
  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <TolgoiEngiin
        khuudasniiNer="Нөхцөлт төлөвлөгөө"
        onPressLeft={butsakh}
        onPressRight={() => setJinlesenEsekh(!jinlesenEsekh)}
        baruunZurag={() => (
          <MaterialCommunityIcons
            name={jinlesenEsekh ? 'weight' : 'percent'}
            size={26}
            color={jinlesenEsekh ? '#7b3fa0' : '#f3731a'}
          />
        )}
        baruunZuragNer={jinlesenEsekh ? 'Жинлэсэн хувь' : 'Энгийн хувь'}
      />
      <IkhBieScroll guildDotorKhevShinj={{ padding: ZAI.x4, gap: ZAI.x3 }}>
        {route.params.nukhtsultTuluvluguunuud.map((tuluvluguu, index) => (
          <TuluvluguuZagvar key={index} tuluvluguu={tuluvluguu} jinlesenEsekh={jinlesenEsekh} />
        ))}
      </IkhBieScroll>
    </View>
  );
}
