import { printToFileAsync } from 'expo-print';
import { isAvailableAsync, shareAsync } from 'expo-sharing';
import PdfRendererView from 'react-native-pdf-renderer';

/** A4 upright, in points. */
const TSAAS = { width: 595, height: 842 };

/** Makes a PDF file of a page and tells where it lies. */
export const pdfUusgekh = async (html: string): Promise<string> =>
  (await printToFileAsync({ html, ...TSAAS })).uri;

export const pdfKhuvaaltsajBolokhEsekh = (): Promise<boolean> => isAvailableAsync();

/** Hands the file to another app. Done when the user has chosen one or closed the sheet. */
export const pdfKhuvaaltsakh = (uri: string): Promise<void> =>
  shareAsync(uri, { mimeType: 'application/pdf', UTI: '.pdf' });

/** Shows the file in the space given. */
export const PdfKharagdats = ({ uri }: { uri: string }) => (
  <PdfRendererView source={uri} style={{ flex: 1 }} />
);
