/*
 * Provides the area that receipts are drawn in to be taken as a picture, and the logo at their
 * head. The caller owns the ref and reads the view from it when the picture is taken.
 */
import type { ReactNode, RefObject } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { useTuluv } from '#/server_client/tuluv';

interface ZurgiinTalbaiProps {
  zurag: RefObject<View | null>;
  urgun: number;
  children: ReactNode;
}

/** What is taken as one picture: wider than the screen, and as tall as its content. */
export function ZurgiinTalbai({ zurag, urgun, children }: ZurgiinTalbaiProps) {
  // The ref is on the inner view, so the padding of the scroll view stays out of the picture.
  // collapsable={false} keeps Android from flattening that view away, which would leave nothing to
  // capture.
  return (
    <ScrollView style={{ flex: 1 }}>
      <ScrollView horizontal contentContainerStyle={styles.zai}>
        <View ref={zurag} collapsable={false} style={{ width: urgun, backgroundColor: UNGU.tsagaan }}>
          {children}
        </View>
      </ScrollView>
    </ScrollView>
  );
}

/** The organisation's logo, or the room for it. */
export function BaiguullagiinZuragZagvar() {
  const zurag = useTuluv(({ baiguullagiinMedeelel }) => baiguullagiinMedeelel?.zurag);
  return (
    <View style={styles.logo}>
      {!!zurag && (
        <Image
          source={{ uri: `data:image/png;base64,${zurag}` }}
          resizeMode="contain"
          style={styles.logoniiZurag}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  zai: { paddingHorizontal: 20, paddingTop: 50 },
  logo: { height: 100, alignItems: 'center' },
  logoniiZurag: { width: 300, height: 100 },
});
