import { useRef, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SUUDER } from './ungu';
import { UnjdagJagsaalt } from './unjdagJagsaalt';

/** A type with its count, or a plain value. */
export type LavlakhUtga = string | number | { turul: string; too?: number | string | null };

interface LavlakhJagsaaltProps<T extends LavlakhUtga> {
  data: readonly T[];
  /** Position of the entry chosen at start. */
  defaultValueByIndex?: number;
  /** The entry shown as chosen at start. */
  defaultValue?: T;
  /** Caption while no entry is chosen. */
  defaultButtonText?: string;
  /** Entries are plain values, shown unchanged. */
  danUtgaKharuulakh?: boolean;
  utgaSongokh: (utga: T) => void;
  zuragniiUngu?: string;
  /** Only an explicit false turns the button's shadow off. */
  suuder?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Replaces the caption's style. */
  buttonTextStyle?: StyleProp<TextStyle>;
}

/** A drop-down over a short list. */
export function LavlakhJagsaalt<T extends LavlakhUtga>({
  data,
  defaultValueByIndex,
  defaultValue,
  defaultButtonText = '',
  danUtgaKharuulakh = false,
  utgaSongokh,
  zuragniiUngu,
  suuder,
  buttonStyle,
  buttonTextStyle,
}: LavlakhJagsaaltProps<T>) {
  const ekhniiUtga = defaultValueByIndex == null ? undefined : data[defaultValueByIndex];
  const [songogdson, setSongogdson] = useState<T | undefined>(ekhniiUtga);
  const [kharagdakh, setKharagdakh] = useState<T | null>(defaultValue ?? ekhniiUtga ?? null);
  const [garchig, setGarchig] = useState(defaultButtonText);

  const umnukhData = useRef(data);
  if (umnukhData.current !== data) {
    umnukhData.current = data;
    // The chosen type came back with another count: the button shows that count, with no entry chosen.
    const shine = songogdson && data.find((utga) => turul(utga) != null && turul(utga) === turul(songogdson));
    if (shine && too(shine) !== too(songogdson)) {
      setGarchig(textAvya(shine));
      setKharagdakh(null);
    }
  }

  function textAvya(utga: T): string {
    if (danUtgaKharuulakh || typeof utga !== 'object') return String(utga);
    return utga.too == null ? utga.turul : `${utga.turul} (${utga.too})`;
  }

  return (
    <UnjdagJagsaalt
      jagsaalt={data}
      songogdson={kharagdakh}
      khoosonUyiinUg={garchig}
      textAvya={textAvya}
      songokh={(utga) => {
        utgaSongokh(utga);
        setSongogdson(utga);
        setKharagdakh(utga);
      }}
      zuragniiUngu={zuragniiUngu}
      tovchniiKhevShinj={[suuder !== false && SUUDER, buttonStyle]}
      textKhevShinj={buttonTextStyle}
    />
  );
}

const turul = (utga: LavlakhUtga) => (typeof utga === 'object' ? utga.turul : undefined);
const too = (utga: LavlakhUtga) => (typeof utga === 'object' ? utga.too : undefined);
