/*
 * Draws the picture at an address over the whole of its parent, fitted as the mode says.
 */
import { Image, type ImageResizeMode, StyleSheet } from 'react-native';

export interface DuurenZuragProps {
  uri: string;
  resizeMode: ImageResizeMode;
}

/** A picture that fills its frame. */
export const DuurenZurag = ({ uri, resizeMode }: DuurenZuragProps) => (
  <Image source={{ uri }} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
);
