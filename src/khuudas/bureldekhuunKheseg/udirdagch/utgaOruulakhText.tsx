import AntDesign from '@expo/vector-icons/AntDesign';
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { bukhTextSongokh, TextOruulga } from '#/platform/textOruulga';
import { formatNumber } from '#/server_client/too';
import { WEMText } from '../text';
import { KHURELTSEKH_KHEMJEE, UNGU, USEG, ZAI } from '../ungu';
import { Shoshgo } from './shoshgo';
import type { Talbar } from './talbar';

export interface UtgaOruulakhTextUildel {
  /** Focuses the input; nothing happens to one that has the focus already. */
  textIdevkhjuulekh: () => void;
  /** Selects the text of an input that has the focus, as gaining it does. */
  bukhTextSongokh: () => void;
  /** Chooses between the raw and the grouped number. */
  setFocus: (focus: boolean) => void;
}

interface UtgaOruulakhTextProps<T extends Talbar>
  extends Pick<TextInputProps, 'multiline' | 'returnKeyType' | 'onSubmitEditing' | 'blurOnSubmit'> {
  ref?: Ref<UtgaOruulakhTextUildel>;
  /** The field edited. The editor shows its `utga` and keeps no value of its own. */
  talbar: T;
  /** Called with the whole new text on every change. */
  utgaUgukh: (talbar: T, utga: string) => void;
  /** Replaces the box's own style. */
  style?: StyleProp<ViewStyle>;
  styleTextInput?: StyleProp<TextStyle>;
  nerniiKhevShinj?: StyleProp<TextStyle>;
  /** Stands behind the input: "₮", "гр". */
  kharuulakhTemdegt?: string;
  zasakhEsekh?: boolean;
  /** Takes the focus when shown, and whenever it changes to true. */
  autoFocus?: boolean;
  /** The dialog around the editor is open: takes the focus once the dialog stands. */
  dialogKharuulakh?: boolean;
  onEndEditing?: (utga: string) => void;
  /** When given, a tap anywhere on the input's row focuses the input. */
  pointerEvents?: 'auto' | 'none';
  /** An owner's inputs, of which the editor takes the one at `index`. */
  refs?: RefObject<TextInput | null>[];
  index?: number;
  /** False hides the pencil in front of the input. */
  iconKharuulakh?: ReactNode;
  /** False hides the label. */
  garchigKharuulakh?: boolean;
  /** Label and input side by side. */
  tolgoinBurtgelKhoyorBaganad?: boolean;
}

/** A labelled text or number input. */
export function UtgaOruulakhText<T extends Talbar>({
  ref,
  talbar,
  utgaUgukh,
  style,
  styleTextInput,
  nerniiKhevShinj,
  kharuulakhTemdegt,
  zasakhEsekh = true,
  autoFocus,
  dialogKharuulakh,
  onEndEditing,
  pointerEvents,
  refs,
  index = 0,
  iconKharuulakh,
  garchigKharuulakh,
  tolgoinBurtgelKhoyorBaganad,
  returnKeyType = 'done',
  ...busad
}: UtgaOruulakhTextProps<T>) {
  const uuriinInput = useRef<TextInput>(null);
  const input = refs?.[index] ?? uuriinInput;
  const [focus, setFocus] = useState(false);
  const text = khargalzakhText(talbar, focus);

  function textIdevkhjuulekh() {
    // Focused once more, the input would select its text, and the next key would replace it.
    if (!input.current?.isFocused()) input.current?.focus();
  }
  useImperativeHandle(ref, () => ({
    textIdevkhjuulekh,
    bukhTextSongokh: () => {
      if (input.current?.isFocused()) bukhTextSongokh(input.current, text.length);
    },
    setFocus,
  }));

  useEffect(() => {
    // With another text the selection that came with the focus is gone.
    if (focus && text !== khargalzakhText(talbar, false) && input.current)
      bukhTextSongokh(input.current, text.length);
  }, [focus]);
  useEffect(() => {
    if (!dialogKharuulakh) return;
    const khuleegch = setTimeout(textIdevkhjuulekh, 200);
    return () => clearTimeout(khuleegch);
  }, [dialogKharuulakh]);
  useEffect(() => {
    if (autoFocus && !dialogKharuulakh) textIdevkhjuulekh();
  }, [autoFocus]);

  const muriinAguulga = (
    <>
      {iconKharuulakh !== false && <AntDesign name="edit" size={20} color={UNGU.textBudeg} />}
      <TextOruulga
        {...busad}
        ref={input}
        accessibilityLabel={talbar.ner}
        value={text}
        onChangeText={(utga) => utgaUgukh(talbar, utga)}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        onEndEditing={(e) => onEndEditing?.(e.nativeEvent.text)}
        editable={zasakhEsekh}
        keyboardType={keyboardOlokh(talbar)}
        returnKeyType={returnKeyType}
        autoCapitalize="none"
        autoCorrect={false}
        selectTextOnFocus
        pointerEvents={pointerEvents}
        style={[
          styles.input,
          focus && { borderBottomColor: UNGU.tsenkher },
          !zasakhEsekh && { color: UNGU.textBudeg },
          styleTextInput,
        ]}
      />
      {kharuulakhTemdegt && <WEMText text={kharuulakhTemdegt} style={styles.temdegt} />}
    </>
  );
  const muriinKhevShinj = [styles.mur, tolgoinBurtgelKhoyorBaganad && styles.khagas];
  return (
    <View style={style ?? [styles.khairtsag, tolgoinBurtgelKhoyorBaganad && styles.khoyorBagana]}>
      {talbar.ner && garchigKharuulakh !== false && (
        <View style={tolgoinBurtgelKhoyorBaganad && styles.khagas}>
          <Shoshgo talbar={talbar} khevShinj={nerniiKhevShinj} />
        </View>
      )}
      {pointerEvents ? (
        <Pressable accessible={false} focusable={false} onPress={textIdevkhjuulekh} style={muriinKhevShinj}>
          {muriinAguulga}
        </Pressable>
      ) : (
        <View style={muriinKhevShinj}>{muriinAguulga}</View>
      )}
    </View>
  );
}

function keyboardOlokh({ khoch, turul }: Talbar): TextInputProps['keyboardType'] {
  if (khoch?.includes('email')) return 'email-address';
  return turul === 'Too' ? 'numeric' : 'default';
}

/** A number is shown as typed while it is being typed, and grouped otherwise; "1,5" is none and stays as it is. */
function khargalzakhText({ turul, formatgui, utga }: Talbar, focus: boolean): string {
  const text = String(utga ?? '');
  const buleglekhEsekh = turul === 'Too' && !formatgui && !focus && !Number.isNaN(Number(text));
  return buleglekhEsekh ? formatNumber(text || 0) : text;
}

const styles = StyleSheet.create({
  khairtsag: { paddingVertical: ZAI.x1 },
  khoyorBagana: { flexDirection: 'row', alignItems: 'center' },
  khagas: { flex: 0.5 },
  mur: { flexDirection: 'row', alignItems: 'center', gap: ZAI.x2, minHeight: KHURELTSEKH_KHEMJEE },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: KHURELTSEKH_KHEMJEE,
    paddingVertical: ZAI.x1,
    paddingHorizontal: ZAI.x1,
    fontSize: USEG.undsen,
    color: UNGU.text,
    borderBottomWidth: 1,
    borderBottomColor: UNGU.khuree,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  temdegt: { fontSize: USEG.dund, color: UNGU.textSaaral },
});
