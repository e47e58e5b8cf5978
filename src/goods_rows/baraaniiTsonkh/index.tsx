import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { Baraa, Too } from '#/goods_model/turul';
import {
  DialogniiAnkhaaruulga,
  formatNumber,
  KhureeKhooson,
  SoligddogIconFunc,
  Tsonkh,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { TOO_TEGSHLEKH, UNGU, USEG, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { bichijBuiOruulgigKharuulakh } from '#/platform/bichijBuiOruulga';
import { SergeekhTatalt } from '#/platform/sergeekhTatalt';
import { tooOruulakhGorimEsekh } from '#/server_client/ajillakhGorim';
import { SanalBolgokhTooAvakhZagvar, UldegdelOruulakhSanuulga } from '../sanalBolgokhToo';
import { useSanalBolgokhToo } from '../sanalBolgokhToo/useSanalBolgokhToo';
import { niitTooOlokh, umnukhBaidaldButsaakh } from './durem';
import type { TsonkhniiEzen } from './ezen';
import { SongogdsonBaraaniiMedeelel } from './songogdsonBaraaniiMedeelel';
import type { KhadgalsanTuluv } from './tuluv';

/** What is confirmed: the typed total with the customer's stock and the recommendation it was ordered against. */
export type Urgeljluulekh = (
  niitToo: number,
  khariltsagchDeerkhBaraaniiUldegdel: string,
  sanalBolgokhToo: Too | null,
) => void;

interface BaraaniiTsonkhProps {
  ezen: TsonkhniiEzen;
  songogdsonBaraa: Baraa;
  garchig: string;
  /** Stays as long as the window. */
  medegdel?: string | false;
  ankhaaruulga: string;
  uldegdelgui: KhadgalsanTuluv<unknown>['uldegdelgui'];
  /** Fetches the balances again when the window is pulled down. */
  sergeekh?: () => Promise<void>;
  /** Stands in place of the rows when there are none. */
  khoosonText: string;
  /** "БУЦАХ": the lists are back as they were. */
  butsakh: () => void;
  urgeljluulekh: Urgeljluulekh;
  /** The rows. */
  children: ReactNode[];
}

/** The window in which the quantity of one goods line is split: over packages or over expiry bands. */
export function BaraaniiTsonkh({
  ezen,
  songogdsonBaraa,
  garchig,
  medegdel,
  ankhaaruulga,
  uldegdelgui: [uldegdelguigKharuulakh, setUldegdelguigKharuulakh],
  sergeekh,
  khoosonText,
  butsakh,
  urgeljluulekh,
  children,
}: BaraaniiTsonkhProps) {
  const sanal = useSanalBolgokhToo(songogdsonBaraa, ezen.tsugluulsanBaraa_Umnukh);
  const tugjeetei = sanal.sanalBolgokhEsekh && !sanal.toogZasakhEsekh;
  const niitToo = niitTooOlokh(ezen.tsugluulsanBaraa, songogdsonBaraa);

  /** At once, unless a stock that was just corrected still waits for its recommendation. */
  function batlakh() {
    if (!tugjeetei) return urgeljluulekh(niitToo, sanal.sanaliinUldegdel, sanal.sanalBolgokhToo);
    sanal.sanalBatlakh(niitToo).then((batlagdsan) => {
      if (batlagdsan) urgeljluulekh(niitToo, batlagdsan.sanaliinUldegdel, batlagdsan.sanalBolgokhToo);
    });
  }

  // The recommendation has come: the rows it was needed for lie under the keyboard.
  useEffect(() => {
    if (!tugjeetei) Keyboard.dismiss();
  }, [tugjeetei]);

  return (
    <Tsonkh
      show
      tsonkhniiNer={garchig}
      ownHeight={0.8}
      khulAjillagaa={{
        zuunTovch_khul: {
          utga: 'БУЦАХ',
          darakhUildel() {
            umnukhBaidaldButsaakh(ezen);
            butsakh();
          },
        },
        baruunTovch_khul: tooOruulakhGorimEsekh(ezen.ajillakhGorim)
          ? {
              utga: 'ҮРГЭЛЖЛҮҮЛЭХ',
              darakhUildel: batlakh,
            }
          : null,
      }}
    >
      <SoligddogIconFunc
        tuluvSolikh={() => setUldegdelguigKharuulakh(!uldegdelguigKharuulakh)}
        idevkhteiTuluv={uldegdelguigKharuulakh}
        khairtsagKhevShinj={styles.soligch}
      />
      {!!medegdel && <DialogniiAnkhaaruulga ankhaaruulga={medegdel} />}
      <Guilt sergeekh={sergeekh}>
        {sanal.sanalBolgokhEsekh && <SanalBolgokhTooAvakhZagvar sanal={sanal} />}
        {tugjeetei && <UldegdelOruulakhSanuulga sanal={sanal} />}
        <View style={tugjeetei && styles.tugjeetei}>
          <SongogdsonBaraaniiMedeelel songogdsonBaraa={songogdsonBaraa} />
          {children.length > 0 ? children : <WEMText text={khoosonText} style={styles.khooson} />}
        </View>
      </Guilt>
      <KhureeKhooson style={styles.niit}>
        <WEMText text="Тоо" style={{ fontSize: USEG.dund, color: UNGU.textSaaral }} />
        <WEMText text={formatNumber(niitToo)} style={styles.niitToo} />
      </KhureeKhooson>
      {/* Over the title, so that the row being typed in stays where it is. */}
      {!!ankhaaruulga && (
        <DialogniiAnkhaaruulga ankhaaruulga={ankhaaruulga} khairtsagKhevShinj={styles.ankhaaruulga} />
      )}
    </Tsonkh>
  );
}

/** Keeps the input that is typed in in view when the keyboard takes its half of the screen. */
function Guilt({ sergeekh, children }: { sergeekh?: () => Promise<void>; children: ReactNode }) {
  const guilt = useRef<ScrollView>(null);
  const aguulga = useRef<View>(null);
  const [sergeejBaina, setSergeejBaina] = useState(false);

  async function tatakh() {
    setSergeejBaina(true);
    await sergeekh?.();
    setSergeejBaina(false);
  }

  return (
    <ScrollView
      ref={guilt}
      style={styles.guilt}
      keyboardShouldPersistTaps="handled"
      onLayout={(e) =>
        bichijBuiOruulgigKharuulakh(guilt.current, aguulga.current, e.nativeEvent.layout.height)
      }
      refreshControl={sergeekh && <SergeekhTatalt refreshing={sergeejBaina} onRefresh={tatakh} />}
    >
      <View ref={aguulga}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // In the corner beside the title.
  soligch: { position: 'absolute', top: -40, right: -ZAI.x1, zIndex: 1 },
  ankhaaruulga: {
    position: 'absolute',
    top: -40,
    left: -ZAI.x1,
    right: 58,
    zIndex: 1,
    marginVertical: 0,
    paddingVertical: 2,
  },
  guilt: { flex: 1 },
  tugjeetei: { opacity: 0.5, pointerEvents: 'none' },
  khooson: { textAlign: 'center', color: UNGU.textSaaral, paddingVertical: ZAI.x6 },
  niit: {
    justifyContent: 'space-between',
    paddingVertical: ZAI.x1,
    paddingHorizontal: ZAI.x2,
    borderTopWidth: 1,
    borderTopColor: UNGU.khuree,
  },
  niitToo: { fontSize: USEG.tom, fontWeight: 'bold', ...TOO_TEGSHLEKH },
});
