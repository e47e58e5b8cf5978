/** Folders of pictures, for more than the phone's key-value storage holds. The file system is loaded when it is needed. */

async function khavtasOlokh(ner: string) {
  const { Directory, File, Paths } = await import('expo-file-system');
  const khavtas = new Directory(Paths.document, ner);
  return { khavtas, file: (dugaar: number) => new File(khavtas, `${dugaar}.png`) };
}

/** Keeps the pictures, Base64 texts, in place of those that the folder holds. */
export async function zurguudBichikh(ner: string, zurguud: readonly string[]): Promise<void> {
  await zurguudUstgakh(ner);
  const { khavtas, file } = await khavtasOlokh(ner);
  khavtas.create({ intermediates: true });
  for (const [dugaar, zurag] of zurguud.entries()) file(dugaar).write(zurag, { encoding: 'base64' });
}

/** The first pictures of the folder; rejected when one of them isn't there. */
export async function zurguudUnshikh(ner: string, too: number): Promise<string[]> {
  const { file } = await khavtasOlokh(ner);
  return Promise.all(Array.from({ length: too }, (_, dugaar) => file(dugaar).base64()));
}

export async function zurguudUstgakh(ner: string): Promise<void> {
  const { khavtas } = await khavtasOlokh(ner);
  if (khavtas.exists) khavtas.delete();
}
