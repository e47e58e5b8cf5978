import { useState } from 'react';
import { View } from 'react-native';
import type * as Utasnii from './pdf';

/** A4 upright, in the pixels of a page. */
const TSAASNII_URGUN = 794;

/** Browsers make the PDF when they print: until then the page itself is the file. */
export const pdfUusgekh: typeof Utasnii.pdfUusgekh = async (html) =>
  URL.createObjectURL(new Blob([html], { type: 'text/html;charset=utf-8' }));

export const pdfKhuvaaltsajBolokhEsekh: typeof Utasnii.pdfKhuvaaltsajBolokhEsekh = async () => true;

export const pdfKhuvaaltsakh: typeof Utasnii.pdfKhuvaaltsakh = async (uri) => {
  const khuree = document.querySelector<HTMLIFrameElement>(`iframe[src="${uri}"]`);
  if (!khuree?.contentWindow) throw new Error('Баримт нээгдээгүй байна');
  khuree.contentWindow.print();
};

/** The page in a frame of its own, as wide as the space given. */
export const PdfKharagdats: typeof Utasnii.PdfKharagdats = ({ uri }) => {
  const [{ width, height }, setKhemjee] = useState({ width: 0, height: 0 });
  const tomruulalt = width / TSAASNII_URGUN;
  return (
    <View
      style={{ flex: 1, overflow: 'hidden' }}
      onLayout={({ nativeEvent }) => setKhemjee(nativeEvent.layout)}
    >
      {width > 0 && (
        <iframe
          title="Баримт"
          src={uri}
          // Nothing in a document is ever run.
          sandbox="allow-same-origin allow-modals"
          style={{
            width: TSAASNII_URGUN,
            height: height / tomruulalt,
            flexShrink: 0,
            border: 0,
            background: 'white',
            transform: `scale(${tomruulalt})`,
            transformOrigin: '0 0',
          }}
        />
      )}
    </View>
  );
};
