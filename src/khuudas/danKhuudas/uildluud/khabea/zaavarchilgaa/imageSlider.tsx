/*
 * Renders a pager with a page for each instruction and one closing page supplied by the caller,
 * plus a row of dots. The pager reports page changes into `khuudas`, and that one number decides
 * both which pictures are mounted and which dot is black. With an empty list neither the closing
 * page nor the dots are drawn.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Khuudaslagch, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Zaavar } from './khuselt';

/**
 * Takes base64 with or without its data URI head. Text that already begins as a PNG or JPEG data
 * URI stays as it is; anything else gets the PNG head put before it.
 */
const zurgiinKhayag = (zurag: string) =>
  /^data:image\/(png|jpe?g);base64,/.test(zurag) ? zurag : `data:image/png;base64,${zurag}`;

interface ImageSliderProps {
  images: readonly Zaavar[];
  /** Drawn on one more page behind the pictures. */
  lastDotData: ReactNode;
}

/** Pictures to swipe through, with a dot for each page. */
export function ImageSlider({ images, lastDotData }: ImageSliderProps) {
  const { height } = useWindowDimensions();
  // Compared with zero-based indexes and counts the closing page too: 4 pictures give 5 dots, and
  // index 4 is the closing page. On page 0 pictures 0 to 2 are mounted, on page 3 pictures 1 to 5.
  const [khuudas, setKhuudas] = useState(0);
  return (
    <>
      <Khuudaslagch khuudasSolikh={setKhuudas}>
        {images.map(({ dugaar, garchig, zuragBase64 }, index) => (
          <View key={dugaar}>
            <View style={styles.garchig}>
              <WEMText text={garchig} style={styles.garchgiinText} />
            </View>
            {/* Fifty large pictures at once are more than a phone can draw. */}
            {zuragBase64 && Math.abs(index - khuudas) <= 2 && (
              <Image
                accessibilityLabel={garchig}
                source={{ uri: zurgiinKhayag(zuragBase64) }}
                resizeMode="contain"
                style={{ width: '100%', height: height * 0.75 }}
              />
            )}
          </View>
        ))}
        {images.length > 0 && <View style={{ height: height * 0.85 }}>{lastDotData}</View>}
      </Khuudaslagch>
      {images.length > 0 && (
        <View style={styles.tseguud}>
          {Array.from({ length: images.length + 1 }, (_, index) => (
            <View
              key={index}
              style={[styles.tseg, { backgroundColor: index === khuudas ? 'black' : UNGU.khuree }]}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  garchig: { height: 80, alignItems: 'center', justifyContent: 'center', paddingHorizontal: ZAI.x4 },
  garchgiinText: { fontWeight: 'bold', textAlign: 'center', color: UNGU.garchig },
  tseguud: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: ZAI.x2,
    padding: ZAI.x3,
    // The close button stands at the right.
    marginHorizontal: 64,
  },
  tseg: { width: 8, height: 8, borderRadius: 4 },
});
