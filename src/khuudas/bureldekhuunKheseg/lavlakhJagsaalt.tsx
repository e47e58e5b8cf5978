import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SUUDER } from './ungu';
import { UnjdagJagsaalt } from './unjdagJagsaalt';

/** A type with its count, or a plain value. */
export type LavlakhUtga = string | number | { turul: string; too?: number | string | null };

interface LavlakhJagsaaltProps<T extends LavlakhUtga> {
  data: readonly T[];
  /** The entry chosen at start, by its position or itself. */
  defaultValueByIndex?: number;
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
  const [songogdson, setSongogdson] = useState<T | undefined>(
    () => defaultValue ?? (defaultValueByIndex == null ? undefined : data[defaultValueByIndex]),
  );
  // The chosen type may have come back with another count.
  const kharagdakh = data.find((utga) => turul(utga) === turul(songogdson)) ?? songogdson;

  function textAvya(utga: T): string {
    if (danUtgaKharuulakh || typeof utga !== 'object') return String(utga);
    return utga.too == null ? utga.turul : `${utga.turul} (${utga.too})`;
  }

  return (
    <UnjdagJagsaalt
      jagsaalt={data}
      songogdson={kharagdakh}
      khoosonUyiinUg={defaultButtonText}
      textAvya={textAvya}
      songokh={(utga) => {
        utgaSongokh(utga);
        setSongogdson(utga);
      }}
      zuragniiUngu={zuragniiUngu}
      tovchniiKhevShinj={[suuder !== false && SUUDER, buttonStyle]}
      textKhevShinj={buttonTextStyle}
    />
  );
}

const turul = (utga?: LavlakhUtga) => (typeof utga === 'object' ? utga.turul : utga);
