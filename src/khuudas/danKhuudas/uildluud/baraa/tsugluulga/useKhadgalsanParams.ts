import { useRef } from 'react';
import type { DamjuulakhUtga, TsugluulakhKhuudasniiParams, TsugluulgiinTuluv } from './turul';

const irsenEsekh = (utga: unknown): boolean => utga !== null && utga !== undefined && utga !== '';

/** The newer members that came, over the older ones. */
function davkharlakh<T extends object>(khuuchin: T, shine: T): T {
  const irsen = Object.entries(shine).filter(([, utga]) => irsenEsekh(utga));
  return { ...khuuchin, ...Object.fromEntries(irsen) };
}

function damjuulakhUtgaSolikh(
  khuuchin: DamjuulakhUtga | null | undefined,
  shine: DamjuulakhUtga,
): DamjuulakhUtga {
  return {
    ...shine,
    matritsiinZurag: shine.matritsiinZurag ?? khuuchin?.matritsiinZurag,
    songogdsonAguulakh: shine.songogdsonAguulakh ?? khuuchin?.songogdsonAguulakh,
  };
}

/**
 * The params a goods list or cart works with. Screens that come back to it say only what is new: the rest stays as
 * it was opened with, so that a request stays a request and an edited order stays that order.
 */
export function paramsNegtgekh(
  khuuchin: TsugluulakhKhuudasniiParams,
  shine: TsugluulakhKhuudasniiParams | null | undefined,
): TsugluulakhKhuudasniiParams {
  if (!shine) return khuuchin;
  const negtgesen = davkharlakh(khuuchin, shine);
  if (shine.damjuulakhUtga)
    negtgesen.damjuulakhUtga = damjuulakhUtgaSolikh(khuuchin.damjuulakhUtga, shine.damjuulakhUtga);
  return negtgesen;
}

/** The params of a screen over its life; `damjuulakhUtga` is a new record only when goods have come back. */
export function useKhadgalsanParams(
  params: TsugluulakhKhuudasniiParams | null | undefined,
): TsugluulakhKhuudasniiParams {
  const khadgalsan = useRef<{ irsen: typeof params; negtgesen: TsugluulakhKhuudasniiParams }>(undefined);
  if (!khadgalsan.current || khadgalsan.current.irsen !== params)
    khadgalsan.current = {
      irsen: params,
      negtgesen: paramsNegtgekh(khadgalsan.current?.negtgesen ?? {}, params),
    };
  return khadgalsan.current.negtgesen;
}

/** What goods list, cart and bundle screens open one another with: the collected goods and the document's settings. */
export function damjuulakhParams(
  params: TsugluulakhKhuudasniiParams,
  { tsugluulsanBaraa, mushgultiinJagsaalt }: TsugluulgiinTuluv,
): TsugluulakhKhuudasniiParams {
  return {
    damjuulakhUtga: {
      tsugluulsanBaraa,
      mushgultiinJagsaalt,
      matritsiinZurag: params.damjuulakhUtga?.matritsiinZurag ?? null,
      songogdsonAguulakh: params.damjuulakhUtga?.songogdsonAguulakh ?? null,
      tulburiinKhelber: params.damjuulakhUtga?.tulburiinKhelber ?? null,
    },
    nemeltMedeelel: params.nemeltMedeelel ?? null,
    khargalzakhMedeelel: params.khargalzakhMedeelel ?? null,
    ajillakhGorim: params.ajillakhGorim ?? 'kheviin',
    butsakhKhuudas: params.butsakhKhuudas ?? '',
    barimtiinSuuldKhiigdsenUildel: params.barimtiinSuuldKhiigdsenUildel ?? '',
    nukhtsluurUgugdulKharakh: params.nukhtsluurUgugdulKharakh ?? null,
  };
}
