/** The rows of status icons that goods rows draw in their corner. */
import { StyleSheet, View } from 'react-native';
import type { Baraa, Savlagaa, Shaltgaan } from '#/goods_model/turul';
import { MuriinZurag, type MuriinZuragNer } from '#/zurag/muriinZurag';
import {
  baraaniiIconuud,
  barimtiinMuriinIconuud,
  type IconiiGorim,
  SAVLAGAA_KHUGATSAANII_TEMDEGUUD,
  temdgeerIconuud,
} from './muriinIcon';
import { dundiinShalguur_tavanTurul } from './uildliinMur';

export const JIJIG_ICON = 15;
export const TOM_ICON = 20;

/** Icons side by side, at the right end of their slot. */
export function iconuudZurya(iconuud: readonly MuriinZuragNer[], khemjee: number) {
  if (iconuud.length === 0) return null;
  return (
    <View style={styles.mur}>
      {iconuud.map((ner) => (
        <MuriinZurag key={ner} ner={ner} khemjee={khemjee} />
      ))}
    </View>
  );
}

/** The gift goods of a promotion. */
export const baraaniiIconBurduulekh_uramshuulliin = (baraa: Baraa, uurchlugdsun?: Baraa | null) =>
  iconuudZurya(
    temdgeerIconuud(dundiinShalguur_tavanTurul(baraa, uurchlugdsun), [
      ...SAVLAGAA_KHUGATSAANII_TEMDEGUUD,
      'tsuvral',
      'tsuvralAnkhaaruulga',
    ]),
    JIJIG_ICON,
  );

export const turluurIcon =
  (butsaaltEsekh: boolean, tavanTurul?: typeof dundiinShalguur_tavanTurul) =>
  (
    baraa: Baraa,
    gorim?: IconiiGorim | null,
    uurchlugdsun?: Baraa | null,
    khyamdralEsekh?: boolean,
    turuliinKhoch?: string | null,
  ) =>
    iconuudZurya(
      baraaniiIconuud({
        baraa,
        gorim,
        uurchlugdsun,
        khyamdralEsekh,
        turuliinKhoch,
        butsaaltEsekh,
        tavanTurul,
      }),
      TOM_ICON,
    );

/** What the goods are made up of: green when it has been entered and adds up, else red. */
export const baraaniiTurluurIconBurduulekh = turluurIcon(false);
export const baraaniiTurluurIconBurduulekh_butsaakh = turluurIcon(true);
/** For lines of a document, which carry their own breakdown. */
export const baraaniiTurluurIconBurduulekh_pro = (baraa: Baraa, turuliinKhoch?: string | null) =>
  iconuudZurya(barimtiinMuriinIconuud(baraa, turuliinKhoch), TOM_ICON);

interface Shaltgaantai {
  shaltgaanuud?: Shaltgaan[] | null;
  savlagaanuud?: Savlagaa[] | null;
}

/** Whether reasons were given: on the record itself even an empty list says so. */
export const shaltgaantaiEsekh = ({ shaltgaanuud, savlagaanuud }: Shaltgaantai): boolean =>
  shaltgaanuud != null || !!savlagaanuud?.some((savlagaa) => savlagaa.shaltgaanuud?.length);

/** The reason mark of a package or band. */
export const baraaniiIconBurduulekh_tugeegch_savBaglaatai_mushgulttei = (
  mur: Shaltgaantai,
  uurchlugdsun?: Shaltgaantai | null,
) => iconuudZurya(shaltgaantaiEsekh(uurchlugdsun ?? mur) ? ['triangle'] : [], JIJIG_ICON);

const styles = StyleSheet.create({
  mur: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
});
