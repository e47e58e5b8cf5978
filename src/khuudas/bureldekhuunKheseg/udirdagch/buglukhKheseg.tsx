/*
 * Edits one field of a form, the one at `idevkhiteiTalbar` in `talbaruud`. A 'Text' or 'Too' field
 * gets a text input in place; other types get a button that opens a window, joined for
 * 'TsonkhNeekh' by a further control unless the mode is 'batlakh'. The panel keeps no state: the
 * record, the index and the visibility flag come in as props, and changes go back through the
 * callbacks.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AjillakhGorim } from '#/server_client/ajillakhGorim';
import { GazriinZuragTsonkhniiAjillagaa } from '../gazriinZuragTsonkh';
import { UndsenLinearGradient } from '../gradient';
import { ZAI } from '../ungu';
import { nuugdsanEsekh } from './kharagdalt';
import type { Talbar, TalbariinUtga } from './talbar';
import { buglukhKhesegNeekhEsekh } from './tsonkh';
import { UtgaOruulakhText, type UtgaOruulakhTextUildel } from './utgaOruulakhText';
import { UtgaOruulakhTsonkhDuudakh } from './utgaOruulakhTsonkhDuudakh';

export const FORMIIN_UNGU = ['#FFEEEE', '#DDEFBB'] as const;

interface BuglukhKhesegProps {
  talbaruud: readonly Talbar[];
  /**
   * An index outside the list leaves no record to edit, and the panel then draws nothing.
   */
  idevkhiteiTalbar: number;
  ajillakhGorim: AjillakhGorim;
  /**
   * The button does not get this flag as it stands: `buglukhKhesegNeekhEsekh` first weighs it with
   * the field and the mode.
   */
  shiljikhBurtTsonkhNeegdekh?: boolean;
  tolgoinBurtgelKhoyorBaganad?: boolean;
  textRef: RefObject<UtgaOruulakhTextUildel | null>;
  utgaUgukh: (talbar: Talbar, utga: TalbariinUtga) => void;
  /**
   * Runs on submit from the last field too, where only the key's label changes to 'done'.
   */
  daraagiinkh: () => void;
  tsonkhNeeye: (talbar: Talbar) => void;
  gazriinZuragKharuulakh: boolean;
  setGazriinZuragKharuulakh: (kharuulakh: boolean) => void;
}

/** The panel under the header, in which the active field is edited. */
export function BuglukhKheseg({
  talbaruud,
  idevkhiteiTalbar,
  ajillakhGorim,
  shiljikhBurtTsonkhNeegdekh,
  tolgoinBurtgelKhoyorBaganad,
  textRef,
  utgaUgukh,
  daraagiinkh,
  tsonkhNeeye,
  gazriinZuragKharuulakh,
  setGazriinZuragKharuulakh,
}: BuglukhKhesegProps) {
  const talbar = talbaruud[idevkhiteiTalbar];
  // The active index can point at a hidden field, because `ekhlekhTalbar` and a step back from the
  // first field do not ask `nuugdsanEsekh`. An entry without a type has no editor either.
  if (!talbar?.turul || nuugdsanEsekh(talbar, talbaruud)) return null;
  // Only an explicit `false` makes the text input read-only; a field that leaves `zasakhEsekh` out
  // can be edited.
  const { turul, zasakhEsekh, talbariinKhamaaral } = talbar;
  return (
    <UndsenLinearGradient
      garaasUngu={FORMIIN_UNGU}
      style={[styles.kheseg, talbariinKhamaaral && { paddingLeft: 30 }]}
    >
      {turul === 'Text' || turul === 'Too' ? (
        <UtgaOruulakhText
          ref={textRef}
          talbar={talbar}
          utgaUgukh={utgaUgukh}
          autoFocus
          styleTextInput={turul === 'Too' && { textAlign: 'right' }}
          returnKeyType={idevkhiteiTalbar === talbaruud.length - 1 ? 'done' : 'next'}
          onSubmitEditing={daraagiinkh}
          blurOnSubmit={false}
          zasakhEsekh={zasakhEsekh !== false}
          tolgoinBurtgelKhoyorBaganad={tolgoinBurtgelKhoyorBaganad}
        />
      ) : (
        <View>
          <UtgaOruulakhTsonkhDuudakh
            talbar={talbar}
            tsonkhNeeye={tsonkhNeeye}
            shiljikhBurtTsonkhNeegdekh={buglukhKhesegNeekhEsekh(
              talbar,
              ajillakhGorim,
              shiljikhBurtTsonkhNeegdekh,
            )}
            idevkhiteiTalbar={idevkhiteiTalbar}
          />
          {turul === 'TsonkhNeekh' && ajillakhGorim !== 'batlakh' && (
            <GazriinZuragTsonkhniiAjillagaa
              talbar={talbar}
              showGazriinZuragTsonkh={gazriinZuragKharuulakh}
              setShowGazriinZuragTsonkh={setGazriinZuragKharuulakh}
              utgaUgukh={utgaUgukh}
            />
          )}
        </View>
      )}
    </UndsenLinearGradient>
  );
}

const styles = StyleSheet.create({ kheseg: { paddingHorizontal: ZAI.x3, paddingVertical: ZAI.x1 } });
