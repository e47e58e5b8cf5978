import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** A copy of the picture as PNG, this many pixels high and as wide as its shape asks; gives the copy's address. */
export async function zuragKhemjeeUurchlukh(uri: string, undur: number): Promise<string> {
  const zurag = await ImageManipulator.manipulate(uri).resize({ height: undur }).renderAsync();
  return (await zurag.saveAsync({ format: SaveFormat.PNG, compress: 1 })).uri;
}
