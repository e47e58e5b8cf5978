import { Component, type ComponentType, Fragment, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

interface AldaaniiKhashaaProps {
  /** A window is a card over the dimmed screen, a page fills its room. */
  tsonkhEsekh?: boolean;
  /** Leaves the page or closes the window. A window without it is only hidden. */
  khaakh?: (() => void) | null;
  /** A new value tries again by itself. */
  shinechlekh?: unknown;
  /** Where the message is drawn; in the place of the children by default. */
  Bair?: ComponentType<{ children: ReactNode }>;
  children: ReactNode;
}

type Tuluv = 'kheviin' | 'aldaatai' | 'nuusan';

/** Holds a fault in what it is drawn around: the rest of the app stays, and the user can try again or leave. */
export class AldaaniiKhashaa extends Component<AldaaniiKhashaaProps, { tuluv: Tuluv }> {
  override state: { tuluv: Tuluv } = { tuluv: 'kheviin' };

  static getDerivedStateFromError(): { tuluv: Tuluv } {
    return { tuluv: 'aldaatai' };
  }

  override componentDidUpdate(umnukh: AldaaniiKhashaaProps) {
    if (this.state.tuluv !== 'kheviin' && umnukh.shinechlekh !== this.props.shinechlekh)
      this.dakhinOroldokh();
  }

  dakhinOroldokh = () => this.setState({ tuluv: 'kheviin' });

  khaakh = () => {
    this.props.khaakh?.();
    this.setState({ tuluv: this.props.khaakh ? 'kheviin' : 'nuusan' });
  };

  override render() {
    const { tsonkhEsekh, khaakh, Bair = Fragment, children } = this.props;
    if (this.state.tuluv === 'kheviin') return children;
    if (this.state.tuluv === 'nuusan') return null;
    return (
      <Bair>
        <View style={[styles.khuudas, tsonkhEsekh && styles.burkheg]}>
          <View role="alert" style={[styles.medee, tsonkhEsekh && styles.tsonkh]}>
            <Text style={styles.text}>
              {tsonkhEsekh ? 'Энэ цонхыг харуулж чадсангүй.' : 'Энэ хуудсыг харуулж чадсангүй.'}
            </Text>
            <View style={styles.tovchnuud}>
              {(tsonkhEsekh || khaakh) && <Tovch ner={tsonkhEsekh ? 'Хаах' : 'Буцах'} darakh={this.khaakh} />}
              <Tovch ner="Дахин оролдох" darakh={this.dakhinOroldokh} />
            </View>
          </View>
        </View>
      </Bair>
    );
  }
}

function Tovch({ ner, darakh }: { ner: string; darakh: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={darakh} style={styles.tovch}>
      <Text style={styles.tovchniiText}>{ner}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  khuudas: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: '#ffffff',
  },
  burkheg: { ...StyleSheet.absoluteFill, backgroundColor: '#0000008c' },
  medee: { width: '100%', maxWidth: 400, gap: 20 },
  tsonkh: { padding: 20, borderRadius: 16, backgroundColor: '#ffffff' },
  text: { fontSize: 18, lineHeight: 25, textAlign: 'center', color: '#1f2630' },
  tovchnuud: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  tovch: { minWidth: 64, minHeight: 48, paddingHorizontal: 16, borderRadius: 8, justifyContent: 'center' },
  tovchniiText: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: '#027aff' },
});
