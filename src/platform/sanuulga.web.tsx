import { useEffect, useId, useRef, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { delgetsSoligdson } from './davtanDaralt';
import type * as Utasnii from './sanuulga';

interface Sanuulga {
  garchig: string;
  tailbar: string;
  tovchnuud: Utasnii.SanuulgiinTovch[];
}

/** The open alerts; the newest lies on top, as on the phone. */
let sanuulguud: readonly Sanuulga[] = [];
const sonsogchid = new Set<() => void>();

function solikh(shineSanuulguud: readonly Sanuulga[]) {
  sanuulguud = shineSanuulguud;
  delgetsSoligdson();
  for (const sonsogch of sonsogchid) sonsogch();
}

function burtguulekh(sonsogch: () => void) {
  sonsogchid.add(sonsogch);
  return () => sonsogchid.delete(sonsogch);
}

export const sanuulga: typeof Utasnii.sanuulga = (garchig, tailbar = '', tovchnuud = []) =>
  solikh([
    ...sanuulguud,
    { garchig, tailbar, tovchnuud: tovchnuud.length > 0 ? tovchnuud : [{ text: 'OK' }] },
  ]);

export const asuuya: typeof Utasnii.asuuya = (garchig, tailbar) =>
  new Promise((resolve) => {
    sanuulga(garchig, tailbar, [
      { text: 'ҮГҮЙ', style: 'cancel', onPress: () => resolve(false) },
      { text: 'ТИЙМ', onPress: () => resolve(true) },
    ]);
  });

/** Draws the alerts over everything; browsers have none of their own that would fit. */
export function SanuulgaDavkhraga() {
  const deed = useSyncExternalStore(burtguulekh, () => sanuulguud).at(-1);
  return deed ? <SanuulgaTsonkh key={sanuulguud.length} sanuulga={deed} /> : null;
}

function SanuulgaTsonkh({ sanuulga: { garchig, tailbar, tovchnuud }, sanuulga }: { sanuulga: Sanuulga }) {
  const id = useId();
  const tsonkh = useRef<View>(null);
  // The field that was being typed in must not take the keys meant for the alert.
  useEffect(() => tsonkh.current?.focus(), []);

  const darakh = (tovch: Utasnii.SanuulgiinTovch) => {
    solikh(sanuulguud.filter((neg) => neg !== sanuulga));
    tovch.onPress?.();
  };

  return (
    <View style={styles.burkheg}>
      <View
        ref={tsonkh}
        role="alertdialog"
        aria-modal
        aria-labelledby={`${id}garchig`}
        aria-describedby={`${id}tailbar`}
        tabIndex={-1}
        style={styles.tsonkh}
      >
        {garchig !== '' && (
          <Text id={`${id}garchig`} style={styles.garchig}>
            {garchig}
          </Text>
        )}
        {tailbar !== '' && (
          <ScrollView style={styles.tailbariinKhuree}>
            <Text id={`${id}tailbar`} style={styles.tailbar}>
              {tailbar}
            </Text>
          </ScrollView>
        )}
        <View style={styles.tovchnuud}>
          {tovchnuud.map((tovch, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              onPress={() => darakh(tovch)}
              style={({ pressed }) => [styles.tovch, pressed && styles.daragdsan]}
            >
              <Text style={[styles.tovchniiText, tovch.style === 'cancel' && styles.bolikh]}>
                {tovch.text}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  burkheg: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#0000008c',
  },
  tsonkh: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    padding: 20,
    paddingBottom: 8,
    gap: 12,
    borderRadius: 16,
    backgroundColor: '#ffffff',
    boxShadow: '0 8px 28px rgba(15, 25, 40, 0.28)',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  garchig: { fontSize: 19, fontWeight: '600', color: '#1f2630' },
  tailbariinKhuree: { flexGrow: 0, flexShrink: 1 },
  tailbar: { fontSize: 16, lineHeight: 22, color: '#505050' },
  tovchnuud: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginRight: -8 },
  tovch: { minWidth: 64, minHeight: 48, paddingHorizontal: 14, borderRadius: 8, justifyContent: 'center' },
  daragdsan: { backgroundColor: '#eaf2fb' },
  tovchniiText: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: '#027aff' },
  bolikh: { color: '#686868' },
});
