/*
 * Lists the people of one kind who match the days and the search text, and hands the picked one
 * back to the screen that opened it. The kind and days come in with the route and stay fixed; the
 * search text and page come from the list. The result travels through a callback in the route
 * parameters, called before the screen closes.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BaganiiKhoyorMur,
  JagsaaltBeldets,
  Khairtsag,
  TolgoiEngiin,
  tusgaiLog,
} from '#/khuudas/bureldekhuunKheseg';
import type { JagsaaltiinMurProps } from '#/khuudas/bureldekhuunKheseg/jagsaalt/mur';
import { UNGU, ZAI } from '#/khuudas/bureldekhuunKheseg/ungu';
import { APPZAM } from '#/server_client/appzam';
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { butsakh, type KhuudasProps, sergeejButsakh } from '#/server_client/khudulguun';
import { udaanJagsaaltAsuuya } from '#/server_client/udaanJagsaalt';
import { type Khugatsaa, khugatsaaniiText } from './khugatsaa';

/**
 * The part of a person that the caller gets; the names match the chosen person in KhyanaltiinKhun.
 */
interface Khun {
  khoch: string;
  ner: string;
}
type Turul = 'tugeegch' | 'borluulagch' | 'kht';

/**
 * The days are Date objects here and become text only in the request.
 */
interface TugeegchBorluulagchParams extends Khugatsaa {
  turul: Turul;
  /**
   * A function among the parameters works only while the opening screen is alive in memory; such a
   * route cannot be restored from saved text.
   */
  shuultSongokh: (khun: Khun, turul: Turul) => void;
}

/**
 * Adds this path to the shared table of parameters, which lets neekh and KhuudasProps check them.
 * The key has to equal the path used in KhuudasProps below.
 */
declare module '#/server_client/khudulguun' {
  interface KhuudasniiParams {
    '/danKhuudas/uildluud/khyanalt/tugeegchBorluulagchiinJagsaalt': TugeegchBorluulagchParams;
  }
}

/**
 * Combines the fixed parameters with what the list asks for: page number, page size and search
 * text change from call to call. Both days are sent whole, from 00:00:00 on the first to 23:59:59
 * on the last.
 */
function jagsaaltAvya(params: TugeegchBorluulagchParams, khuudas: Khuudas) {
  tusgaiLog('Шалгуур', khuudas);
  return udaanJagsaaltAsuuya('sku_tugeeltiinKhyanaltiinKhariltsagchiinJagsaaltAvya', {
    khuudasniiDugaar: khuudas.khuudasniiDugaar,
    khuudasniiKhemjee: khuudas.khuudasniiKhemjee,
    parameteruud: {
      duriinKhailt: khuudas.khaikhUtga,
      ...khugatsaaniiText(params),
      turul: params.turul,
    },
    turul: '',
  });
}

/** A manager picks the person whose documents sales monitoring shows. */
export default function TugeegchBorluulagchiinJagsaalt({
  route: { params },
}: KhuudasProps<'/danKhuudas/uildluud/khyanalt/tugeegchBorluulagchiinJagsaalt'>) {
  const { turul, shuultSongokh } = params;
  const [jagsaaltDuudajBaina, setJagsaaltDuudajBaina] = useState(false);
  const garchig = turul === 'tugeegch' ? 'Түгээгч' : 'Борлуулагч';
  // Passes on code and name only, whatever else the row holds. The kind is added from the route
  // because the row does not carry it. The filter is set first and the screen left afterwards, so
  // the opener is already on the new person when it shows again.
  function songokh({ khoch, ner }: Khun) {
    shuultSongokh({ khoch, ner }, turul);
    butsakh();
  }
  return (
    <View style={{ flex: 1, backgroundColor: UNGU.tsagaan }}>
      <TolgoiEngiin
        khuudasniiNer={garchig}
        onPressLeft={butsakh}
        jagsaaltDuudajBaina={jagsaaltDuudajBaina}
        onPressRight={() => sergeejButsakh(APPZAM.UNDSEN)}
      />
      <JagsaaltBeldets
        jagsaaltbeldekhTurul="axios"
        undsenAjillagaa={{ jagsaaltiinUilchilgeeDuudya: (khuudas) => jagsaaltAvya(params, khuudas) }}
        setJagsaaltDuudajBaina={setJagsaaltDuudajBaina}
        khailtiinTailbar={`${garchig} хайх`}
        jagsaaltKhoosonUedKharuulakhText={`Тухайн нөхцөлийг хангах ${garchig.toLowerCase()} олдсонгүй!`}
        keyboardShalgakh
        JagsaaltandKharagdakhZagvar={KhuniiZagvar}
        JagsaaltandKharagdakhZagvar_UndsenUildluud={songokh}
        murDakhinAshiglakh
      />
    </View>
  );
}

/**
 * The row action is songokh itself, passed through the list unchanged, so it has to accept a whole
 * row.
 */
function KhuniiZagvar({ ugugdul, undsenUildluud }: JagsaaltiinMurProps<Khun, unknown, (khun: Khun) => void>) {
  // Code and name share the width equally, in the order of this array.
  return (
    <Khairtsag isTouchable item={ugugdul} onPress={undsenUildluud} style={{ marginHorizontal: ZAI.x2 }}>
      {(['khoch', 'ner'] as const).map((talbar) => (
        <BaganiiKhoyorMur
          key={talbar}
          deedGarchig={ugugdul[talbar]}
          deedGarchigKhevShinj={{ color: UNGU.text }}
          doodGarchig={talbar === 'khoch' ? 'Код' : 'Нэр'}
          doodGarchigKhevShinj={{ color: UNGU.textSaaral, marginBottom: 0 }}
          style={{ flex: 1 }}
        />
      ))}
    </Khairtsag>
  );
}
