import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  Khairtsag,
  khochNerKharuulakhFunc,
  ModalTsonkh,
  WEMText,
  ZuragKharuulakhZagvar,
  zuragAvya,
} from '#/khuudas/bureldekhuunKheseg';
import { UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import type { Khariltsagch } from '#/server_client/turul';
import { type KhariltsagchiinDelgerengui, khariltsagchiinDelgerenguiMedeelelAvya } from '../khariltsagchAvya';

interface KhariltsagchiinMedeelelKharakhModalProps {
  songogdsonKhariltsagch: Khariltsagch | null;
  khmKharuulakh: boolean;
  setKhmKharuulakh: (kharuulakh: boolean) => void;
}

/** Phone, addresses and picture of a customer, in a sheet. */
export function KhariltsagchiinMedeelelKharakhModal({
  songogdsonKhariltsagch: khariltsagch,
  khmKharuulakh,
  setKhmKharuulakh,
}: KhariltsagchiinMedeelelKharakhModalProps) {
  return (
    <ModalTsonkh
      show={khmKharuulakh}
      setShow={setKhmKharuulakh}
      modalUndur="80%"
      style={{ minHeight: 0, borderWidth: 0 }}
    >
      {khariltsagch && <Delgerengui key={khariltsagch.Khoch} khariltsagch={khariltsagch} />}
    </ModalTsonkh>
  );
}

/** Lives as long as the sheet stands open, so that each opening asks anew and no answer comes to another customer. */
function Delgerengui({ khariltsagch: { Khoch, Ner } }: { khariltsagch: Khariltsagch }) {
  const [delgerengui, setDelgerengui] = useState<KhariltsagchiinDelgerengui>();
  const [zurag, setZurag] = useState<string | null>(null);
  const [zuragAchaallajBaina, setZuragAchaallajBaina] = useState(false);
  useEffect(() => {
    let khaagdsan = false;
    khariltsagchiinDelgerenguiMedeelelAvya(Khoch).then((irsen) => {
      if (khaagdsan) return;
      setDelgerengui(irsen);
      if (!irsen?.ZURGIINZAM) return;
      setZuragAchaallajBaina(true);
      zuragAvya(irsen.ZURGIINZAM, (_, irsenZurag) => {
        if (khaagdsan) return;
        setZurag(irsenZurag);
        setZuragAchaallajBaina(false);
      });
    });
    return () => {
      khaagdsan = true;
    };
  }, []);

  const { UTAS, ALBANKHAYAG, KHURGELTIINKHAYAG, ZURGIINZAM } = delgerengui ?? {};
  const murnuud: [string, string | null | undefined][] = [['Утас: ', UTAS]];
  if (ALBANKHAYAG && KHURGELTIINKHAYAG && ALBANKHAYAG !== KHURGELTIINKHAYAG)
    murnuud.push(['Албан хаяг:', ALBANKHAYAG]);
  murnuud.push(['Хүргэх хаяг:', KHURGELTIINKHAYAG]);
  return (
    <ScrollView contentContainerStyle={styles.bie}>
      {/* Here the name comes first. */}
      <WEMText text={khochNerKharuulakhFunc(Ner, Khoch)} style={styles.garchig} />
      {delgerengui && (
        <>
          <Khairtsag style={styles.khairtsag}>
            {murnuud.map(([garchig, utga]) => (
              <View key={garchig}>
                <WEMText text={garchig} style={{ fontSize: USEG.baga, color: UNGU.textSaaral }} />
                <WEMText text={utga ?? ''} style={{ fontSize: USEG.dund }} />
              </View>
            ))}
          </Khairtsag>
          {ZURGIINZAM && (
            <ZuragKharuulakhZagvar
              zurag={zurag}
              zurgiinTurul="base64"
              garaasUrgun={300}
              garaasUndur={300}
              resizeMode="contain"
              achaallajBaina={zuragAchaallajBaina}
            />
          )}
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bie: { alignItems: 'center', padding: ZAI.x4, gap: ZAI.x3 },
  garchig: { fontWeight: 'bold', textAlign: 'center', color: UNGU.khochNer },
  khairtsag: { alignSelf: 'stretch', flexDirection: 'column', gap: ZAI.x3 },
});
