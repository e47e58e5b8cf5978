import Feather from '@expo/vector-icons/Feather';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { TextOruulga } from '#/platform/textOruulga';
import { Darakh } from './darakh';
import { WEMText } from './text';
import { BULAN, UNGU, USEG, ZAI } from './ungu';

/** What a search box offers to its owner. */
export interface KhailtiinUildel {
  /** Puts a text into the box; nothing is delivered. */
  setRxUtga: (utga: string) => void;
  /** Empties the box and delivers the empty text. */
  rxKhailtTseverlekh: () => void;
}

interface KhailtProps {
  /** Called with the text that is searched for, never while it is being typed. */
  onChangeText: (utga: string) => void;
  /** Told when somebody begins to type, and when the box loses the focus. */
  setBichijBaina?: (bichijBaina: boolean) => void;
  placeholder?: string;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

interface KhairtsagProps extends Omit<KhailtProps, 'onChangeText'> {
  utga: string;
  setUtga: (utga: string) => void;
  ilgeekh: (utga: string) => void;
}

/** The box with its clear icon and search button, as both kinds of search draw it. */
function KhailtiinKhairtsag({
  utga,
  setUtga,
  ilgeekh,
  setBichijBaina,
  placeholder,
  editable = true,
  style,
  inputContainerStyle,
  inputStyle,
}: KhairtsagProps) {
  const khoosonEsekh = utga === '';
  return (
    <View style={[styles.ar, style]}>
      <View style={[styles.khairtsag, inputContainerStyle]}>
        <TextOruulga
          accessibilityLabel={placeholder || 'Хайх'}
          value={utga}
          onChangeText={(shineUtga) => {
            setUtga(shineUtga);
            setBichijBaina?.(true);
          }}
          onSubmitEditing={(e) => ilgeekh(e.nativeEvent.text)}
          onFocus={() => setBichijBaina?.(true)}
          onBlur={() => setBichijBaina?.(false)}
          placeholder={placeholder}
          placeholderTextColor={UNGU.textBudeg}
          editable={editable}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          enterKeyHint="search"
          style={[styles.text, khoosonEsekh && styles.tailbar, inputStyle]}
        />
        {/* Under the buttons; without the clear icon, short boxes have room for their whole hint. */}
        <View style={{ width: khoosonEsekh ? 36 : 74 }} />
      </View>
      {!khoosonEsekh && (
        <TseverlekhTovch
          darakh={() => {
            setUtga('');
            ilgeekh('');
          }}
          style={{ right: 50 }}
        />
      )}
      <Darakh accessibilityLabel="Хайлт хийх" onPress={() => ilgeekh(utga)} style={styles.tovch}>
        <View style={[styles.tovchniiNuur, { backgroundColor: khoosonEsekh ? UNGU.khuree : UNGU.tsenkher }]}>
          <Feather name="search" size={22} color={khoosonEsekh ? '#8c8c8c' : '#fff'} />
        </View>
      </Darakh>
    </View>
  );
}

function TseverlekhTovch({ darakh, style }: { darakh: () => void; style?: ViewStyle }) {
  return (
    <Darakh accessibilityLabel="Цэвэрлэх" onPress={darakh} style={[styles.tovch, style]}>
      <Feather name="x" size={22} color={UNGU.textSaaral} />
    </Darakh>
  );
}

interface EngiinKhailtProps extends KhailtProps {
  ref?: Ref<KhailtiinUildel>;
}

/** A search box that searches on the keyboard's search key, the search button and the clear icon only. */
export function EngiinKhailt({ ref, onChangeText, ...busad }: EngiinKhailtProps) {
  const [rxUtga, setRxUtga] = useState('');
  const ilgeekh = useRef(onChangeText);
  ilgeekh.current = onChangeText;
  useImperativeHandle(
    ref,
    () => ({
      setRxUtga,
      rxKhailtTseverlekh: () => {
        setRxUtga('');
        ilgeekh.current('');
      },
    }),
    [],
  );
  return <KhailtiinKhairtsag {...busad} utga={rxUtga} setUtga={setRxUtga} ilgeekh={onChangeText} />;
}

interface EngiinKhailtGadnaastateProps extends KhailtProps {
  /** The owner's copy of the text searched for last; the box shows what is typed in it, not this. */
  rxUtga?: string;
  /** Called before `onChangeText`, so that the owner's copy is already new there. */
  setRxUtga: (utga: string) => void;
}

/** `EngiinKhailt` for an owner that keeps the text searched for, to filter a list already on the phone. */
export function EngiinKhailt_gadnaastate({
  rxUtga: _,
  setRxUtga,
  onChangeText,
  style,
  inputContainerStyle,
  ...busad
}: EngiinKhailtGadnaastateProps) {
  const [utga, setUtga] = useState('');
  return (
    <KhailtiinKhairtsag
      {...busad}
      utga={utga}
      setUtga={setUtga}
      ilgeekh={(shineUtga) => {
        setRxUtga(shineUtga);
        onChangeText(shineUtga);
      }}
      style={[{ backgroundColor: '#f2f2f2' }, style]}
      inputContainerStyle={[{ backgroundColor: '#fff' }, inputContainerStyle]}
    />
  );
}

interface RxKhailtProps extends Pick<KhailtProps, 'onChangeText' | 'placeholder' | 'style'> {
  ref?: Ref<KhailtiinUildel>;
}

/** A search box that delivers 400 ms after the last key and then closes the keyboard. */
export function RxKhailt({ ref, onChangeText, placeholder, style }: RxKhailtProps) {
  const [utga, setUtga] = useState('');
  const khuleelt = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(khuleelt.current), []);

  function bichikh(shineUtga: string) {
    setUtga(shineUtga);
    clearTimeout(khuleelt.current);
    khuleelt.current = setTimeout(() => {
      Keyboard.dismiss();
      onChangeText(shineUtga);
    }, 400);
  }
  function rxKhailtTseverlekh() {
    clearTimeout(khuleelt.current);
    setUtga('');
    onChangeText('');
  }
  useImperativeHandle(ref, () => ({ setRxUtga: setUtga, rxKhailtTseverlekh }));

  return (
    <RxKhailt_gadnaastate
      rxUtga={utga}
      setRxUtga={() => {}}
      onChangeText={bichikh}
      tseverlekh={rxKhailtTseverlekh}
      placeholder={placeholder}
      style={[{ marginHorizontal: 10 }, style]}
    />
  );
}

interface RxKhailtGadnaastateProps extends Omit<KhailtProps, 'inputStyle'> {
  rxUtga: string;
  setRxUtga: (utga: string) => void;
  /** What the clear icon does in place of delivering the empty text like a typed one. */
  tseverlekh?: () => void;
}

/** A search box whose owner holds the text and hears of every change. */
export function RxKhailt_gadnaastate({
  rxUtga,
  setRxUtga,
  onChangeText,
  tseverlekh,
  placeholder,
  editable = true,
  style,
  inputContainerStyle,
}: RxKhailtGadnaastateProps) {
  function bichikh(utga: string) {
    onChangeText(utga);
    setRxUtga(utga);
  }
  return (
    <View style={[styles.ar, { backgroundColor: '#f2f2f2' }, style]}>
      <View style={[styles.khairtsag, { backgroundColor: '#fff' }, inputContainerStyle]}>
        <Feather name="search" size={22} color={UNGU.textBudeg} style={{ marginLeft: ZAI.x2 }} />
        <TextOruulga
          accessibilityLabel={placeholder || 'Хайх'}
          value={rxUtga}
          onChangeText={bichikh}
          placeholder={placeholder}
          placeholderTextColor={UNGU.textBudeg}
          editable={editable}
          style={styles.text}
        />
        <View style={{ width: 36 }} />
      </View>
      {rxUtga !== '' && <TseverlekhTovch darakh={tseverlekh ?? (() => bichikh(''))} />}
    </View>
  );
}

/** A magnifier that shows and hides a strip over the content beneath it. */
export function RxKhailtKhuvukh({ style }: { style?: StyleProp<ViewStyle> }) {
  const [kharuulakh, setKharuulakh] = useState(false);
  const { width } = useWindowDimensions();
  return (
    <View style={style}>
      <Darakh
        accessibilityLabel="Хайх"
        onPress={() => setKharuulakh(!kharuulakh)}
        style={{ alignSelf: 'flex-end', minWidth: 44, minHeight: 44, alignItems: 'center' }}
      >
        <Feather name="search" size={33} color={UNGU.textBudeg} />
      </Darakh>
      {kharuulakh && (
        <View style={[styles.zurvas, { width }]}>
          <WEMText text="ss" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ar: { paddingHorizontal: ZAI.x2, paddingVertical: 6, justifyContent: 'center' },
  khairtsag: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: UNGU.tsagaan,
    borderRadius: BULAN.dund,
    borderWidth: 1,
    borderColor: '#f76253',
    overflow: 'hidden',
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingLeft: ZAI.x2,
    paddingRight: 0,
    fontSize: 20,
    color: '#000',
  },
  // Beside switches a narrow phone has room for the whole hint only so.
  tailbar: { fontSize: USEG.undsen },
  tovch: {
    position: 'absolute',
    right: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tovchniiNuur: {
    width: 40,
    height: 40,
    borderRadius: BULAN.baga,
    alignItems: 'center',
    justifyContent: 'center',
  },
  zurvas: { position: 'absolute', top: 40, right: 0, height: 60, backgroundColor: '#fff', zIndex: 1 },
});
