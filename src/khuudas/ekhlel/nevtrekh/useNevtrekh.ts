import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { forkJoin, lastValueFrom } from 'rxjs';
import { useAppContext } from '#/khuudas/context';
import {
  type BiometrTurul,
  biometrAsuuya,
  biometrBurtgelteiEsekh,
  biometrTukhuurumjtaiEsekh,
  biometrTurluudAvya,
} from '#/platform/biometr';
import { sanuulga } from '#/platform/sanuulga';
import { uuidUusgekh } from '#/platform/tukhuurumj';
import { bairshilOlokh } from '#/server_client/bairshil';
import {
  imeiCodeAvakh,
  imeiCodeUgukh,
  khandakhMedeelelAvakh,
  khereglegchiinMedeelelAvakh,
} from '#/server_client/khadgalalt';
import { tuluvAvya } from '#/server_client/tuluv';
import type { KhandakhMedeelel } from '#/server_client/turul';
import {
  demoAjillagaa,
  demoEsekh,
  khandakhTokhirgooShalgakh,
  type Nevtrelt,
  nevtrekhGorimShalgakh,
} from './nevtrekhUildel';

const KHOOSON_NEVTRELT: Nevtrelt = {
  khoch: '',
  gerege: '',
  sanuulakhEsekh: false,
  biometriceerEsekh: false,
};

/** The state of the login screen and what its controls do. */
export function useNevtrekh() {
  const context = useAppContext();
  const [nevtrelt, setNevtrelt] = useState(KHOOSON_NEVTRELT);
  /** What a finger opens. */
  const [sanuulsan, setSanuulsan] = useState<Nevtrelt | null>(null);
  const [khandakhTokhirgoo, setKhandakhTokhirgoo] = useState<KhandakhMedeelel | null>(null);
  const [aldaanuud, setAldaanuud] = useState({ khoch: '', gerege: '' });
  const [nevterchBaina, setNevterchBaina] = useState(false);
  const [biometrTurluud, setBiometrTurluud] = useState<BiometrTurul[] | null>(null);
  /** The phone has not recognised the user: this time the password is typed, whatever the boxes say. */
  const [taniulaaguiEsekh, setTaniulaagui] = useState(false);
  const uuid = useRef<Promise<string>>(undefined);
  const nuutsUgRef = useRef<TextInput>(null);
  /** Set at once, where the state of the button follows with the next drawing. */
  const nevterchBui = useRef(false);

  const uurchlukh = (uurchlult: Partial<Nevtrelt>) => setNevtrelt((umnukh) => ({ ...umnukh, ...uurchlult }));
  /** Who corrects his login has read why it was refused: the message lies over the button. */
  const medeelelKhaakh = () => tuluvAvya().sonorduulgaKhaakh?.();

  useEffect(() => {
    uuid.current = ankhniiImeiCodeBurtgekhEsekh();
    bairshilOlokh(null, null, 'androidWatch');
    biometrTukhuurumjtaiEsekh().then(async (baigaa) => {
      if (baigaa) setBiometrTurluud(await biometrTurluudAvya());
    });
  }, []);

  // A change on the connection settings screen is in force as soon as this screen is back in front.
  useFocusEffect(
    useCallback(() => {
      const unshilt = forkJoin([khereglegchiinMedeelelAvakh(), khandakhMedeelelAvakh()]).subscribe(
        ([shineNevtrelt, shineTokhirgoo]) => {
          if (shineTokhirgoo !== 'khooson') setKhandakhTokhirgoo(shineTokhirgoo);
          if (shineNevtrelt === 'khooson') return setSanuulsan(null);
          const { khoch, gerege, sanuulakhEsekh, biometriceerEsekh } = shineNevtrelt;
          // Whoever has the phone now has a finger, too: it opens only what was stored for it.
          setSanuulsan(biometriceerEsekh && gerege ? shineNevtrelt : null);
          setNevtrelt((umnukh) => ({
            khoch,
            // What was typed for another name is not this one's password.
            gerege: khoch === umnukh.khoch ? umnukh.gerege : '',
            sanuulakhEsekh,
            biometriceerEsekh,
          }));
        },
      );
      return () => unshilt.unsubscribe();
    }, []),
  );

  /** One attempt at a time, whichever control started it. */
  async function negNegeer(oroldlogo: () => boolean | Promise<boolean>) {
    if (nevterchBui.current) return;
    nevterchBui.current = true;
    setNevterchBaina(true);
    // What the last attempt said must not lie over the home that this one opens.
    medeelelKhaakh();
    try {
      // A logout may bring this very screen back.
      if (await oroldlogo()) {
        uurchlukh({ gerege: '' });
        setTaniulaagui(false);
      }
    } finally {
      nevterchBui.current = false;
      setNevterchBaina(false);
    }
  }

  const nevtrekh = () =>
    negNegeer(() => {
      if (demoEsekh(nevtrelt)) return demoAjillagaa(nevtrelt);
      if (!khandakhTokhirgooShalgakh(khandakhTokhirgoo)) return false;
      setAldaanuud({
        khoch: nevtrelt.khoch === '' ? 'Нэвтрэх нэрээ оруулна уу!' : '',
        gerege: nevtrelt.gerege === '' ? 'Нууц үгээ оруулна уу!' : '',
      });
      if (nevtrelt.khoch === '' || nevtrelt.gerege === '') return false;
      return nevtrekhGorimShalgakh(nevtrelt, { khandakhTokhirgoo, uuid: uuid.current!, context });
    });

  const nuutsUgBichye = () => {
    setTaniulaagui(true);
    // The field takes typing after the next drawing, and the keyboard opens once the phone's own window has gone.
    setTimeout(() => nuutsUgRef.current?.focus(), 100);
  };

  const handleBiometricAuth = () =>
    negNegeer(async () => {
      if (!sanuulsan) return false;
      const demogoorEsekh = demoEsekh(sanuulsan);
      if (!demogoorEsekh && !khandakhTokhirgooShalgakh(khandakhTokhirgoo)) return false;
      if (!(await biometrTukhuurumjtaiEsekh())) {
        sanuulga('Нууц үгээ оруулна уу', 'Таны утас биометрийн баталгаажуулалтыг дэмжихгүй байна', [
          { text: 'ХААХ', onPress: nuutsUgBichye },
        ]);
        return false;
      }
      const [turul] = await biometrTurluudAvya();
      if (!(await biometrBurtgelteiEsekh())) {
        sanuulga('Биометрийн бүртгэл олдсонгүй', 'Дэлгэцээ унтраагаад дахин нэврэнэ үү', [
          { text: 'ХААХ', onPress: nuutsUgBichye },
        ]);
        return false;
      }
      const asuult = `${turul === 'khuruu' ? 'Хуруу' : 'Нүүр'} ашиглан нэвтрэх`;
      if (!(await biometrAsuuya(asuult, 'Нууц үгээр нэвтрэх'))) {
        nuutsUgBichye();
        return false;
      }
      const { sanuulakhEsekh, biometriceerEsekh } = nevtrelt;
      const sanuulsanaar = { ...sanuulsan, sanuulakhEsekh, biometriceerEsekh };
      if (demogoorEsekh) return demoAjillagaa(sanuulsanaar);
      return nevtrekhGorimShalgakh(sanuulsanaar, { khandakhTokhirgoo, uuid: uuid.current!, context });
    });

  /** Whoever has typed another name must not land in that account. */
  const sanuulsanNerEsekh = sanuulsan?.khoch === nevtrelt.khoch;

  return {
    nevtrelt,
    aldaanuud,
    nevterchBaina,
    /** What the phone recognises; null without a sensor. */
    biometrTurluud,
    biometreerNevterchBolokhEsekh: sanuulsanNerEsekh && biometrTurluud !== null,
    /** The password field only starts the biometric login. */
    nuutsUgTugjigdsen: sanuulsanNerEsekh && nevtrelt.biometriceerEsekh && !taniulaaguiEsekh,
    nuutsUgRef,
    nevtrekh,
    handleBiometricAuth,
    nevtrekhNerUurchlukh(khoch: string) {
      medeelelKhaakh();
      // Only the remembered name keeps its finger.
      uurchlukh({ khoch, gerege: '', biometriceerEsekh: khoch === sanuulsan?.khoch });
      if (khoch !== '') setAldaanuud((umnukh) => ({ ...umnukh, khoch: '' }));
    },
    nuutsUgUurchlukh(gerege: string) {
      medeelelKhaakh();
      uurchlukh({ gerege });
      setAldaanuud((umnukh) => ({ ...umnukh, gerege: '' }));
    },
    sanuulakhEsekhSolikh: () => uurchlukh({ sanuulakhEsekh: !nevtrelt.sanuulakhEsekh }),
    biometriceerEsekhSolikh: () => uurchlukh({ biometriceerEsekh: !nevtrelt.biometriceerEsekh }),
  };
}

/** The identifier of this device, made at the first start and kept. */
async function ankhniiImeiCodeBurtgekhEsekh(): Promise<string> {
  const khadgalsan = await lastValueFrom(imeiCodeAvakh());
  if (khadgalsan !== 'khooson') return khadgalsan;
  const shine = uuidUusgekh();
  imeiCodeUgukh(shine).subscribe();
  return shine;
}
