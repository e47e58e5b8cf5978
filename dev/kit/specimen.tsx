import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

/** One component or state of the gallery under its name. */
export function Specimen({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={{ marginBottom: 18 }}>
      <Text style={{ fontSize: 11, color: '#6b7682', marginBottom: 4 }}>{name}</Text>
      {children}
    </View>
  );
}
