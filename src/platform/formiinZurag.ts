/** Adds a PNG file of the phone to a multipart form. */
export async function formdZuragNemekh(
  form: FormData,
  talbar: string,
  uri: string,
  ner: string,
): Promise<void> {
  // The phone's network layer reads the file itself when it is described like this.
  form.append(talbar, { uri, name: ner, type: 'image/png' } as unknown as Blob);
}
