import type { CSSProperties } from 'react';
import type { DuurenZuragProps } from './duurenZurag';

const DUUREN: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/** The browser's own element: it loads and draws by itself, while the library's redraws its row twice. */
export const DuurenZurag = ({ uri, resizeMode }: DuurenZuragProps) => (
  <img src={uri} alt="" draggable={false} style={{ ...DUUREN, objectFit: resizeMode as 'cover' }} />
);
