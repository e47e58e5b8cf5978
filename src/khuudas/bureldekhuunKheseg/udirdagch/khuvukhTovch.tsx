import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { Darakh } from '../darakh';
import { SUUDER } from '../ungu';

interface KhuvukhTovchProps {
  /** For screen readers. */
  ner: string;
  icon: 'chevron-left' | 'chevron-right' | 'keyboard-close';
  ungu?: string;
  darakh: () => void;
}

/** A round button that floats over the rows of a form. */
export function KhuvukhTovch({ ner, icon, ungu = '#027aff', darakh }: KhuvukhTovchProps) {
  return (
    <Darakh
      accessibilityLabel={ner}
      onPress={() => darakh()}
      style={[styles.tovch, { backgroundColor: ungu }]}
    >
      <MaterialCommunityIcons name={icon} size={28} color="#fff" />
    </Darakh>
  );
}

const styles = StyleSheet.create({
  tovch: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    ...SUUDER,
  },
});
