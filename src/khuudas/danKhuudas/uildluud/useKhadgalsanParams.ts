import { useRef } from 'react';
import { gorimAvya } from '#/server_client/ajillakhGorim';
import type {
  DamjuulakhUtga,
  TsugluulakhKhuudasniiParams,
  TsugluulgiinTuluv,
} from './baraa/tsugluulga/turul';

const irsenEsekh = (utga: unknown): boolean => utga !== null && utga !== undefined && utga !== '';

/** The newer members that came, over the older ones. */
function davkharlakh<T extends object>(khuuchin: T, shine: T): T {
  const irsen = Object.entries(shine).filter(([, utga]) => irsenEsekh(utga));
  return { ...khuuchin, ...Object.fromEntries(irsen) };
}

/** What is chosen once for the document. A breakdown comes back with the goods alone. */
interface Params {
  damjuulakhUtga?: Pick<
    DamjuulakhUtga,
    'tsugluulsanBaraa' | 'matritsiinZurag' | 'songogdsonAguulakh' | 'tulburiinKhelber' | 'bichsen'
  > | null;
}

/**
 * The params that a screen of a document works with. Screens that come back to it say only what is new: the rest
 * stays as it was opened with, so that a request stays a request and an edited order stays that order.
 */
export function paramsNegtgekh<P extends Params>(khuuchin: P, shine: P | null | undefined): P {
  if (!shine) return khuuchin;
  const negtgesen = davkharlakh(khuuchin, shine);
  // Without goods nothing is left of what was chosen for them.
  const umnukh = shine.damjuulakhUtga?.tsugluulsanBaraa?.length === 0 ? null : khuuchin.damjuulakhUtga;
  if (shine.damjuulakhUtga)
    negtgesen.damjuulakhUtga = {
      ...shine.damjuulakhUtga,
      matritsiinZurag: shine.damjuulakhUtga.matritsiinZurag ?? umnukh?.matritsiinZurag,
      songogdsonAguulakh: shine.damjuulakhUtga.songogdsonAguulakh ?? umnukh?.songogdsonAguulakh,
      tulburiinKhelber: shine.damjuulakhUtga.tulburiinKhelber ?? umnukh?.tulburiinKhelber,
      bichsen: shine.damjuulakhUtga.bichsen ?? umnukh?.bichsen,
    };
  return negtgesen;
}

/** The params of a screen over its life; `damjuulakhUtga` is a new record only when goods have come back. */
export function useKhadgalsanParams<P extends Params>(params: P | null | undefined): P {
  const khadgalsan = useRef<{ irsen: typeof params; negtgesen: P }>(undefined);
  if (!khadgalsan.current || khadgalsan.current.irsen !== params)
    khadgalsan.current = {
      irsen: params,
      negtgesen: paramsNegtgekh(khadgalsan.current?.negtgesen ?? ({} as P), params),
    };
  return khadgalsan.current.negtgesen;
}

/** What goods list, cart and bundle screens open one another with: the collected goods and the document's settings. */
export function damjuulakhParams(
  params: TsugluulakhKhuudasniiParams,
  {
    tsugluulsanBaraa,
    mushgultiinJagsaalt,
  }: Pick<TsugluulgiinTuluv, 'tsugluulsanBaraa' | 'mushgultiinJagsaalt'>,
): TsugluulakhKhuudasniiParams {
  return {
    damjuulakhUtga: {
      tsugluulsanBaraa,
      mushgultiinJagsaalt,
      matritsiinZurag: params.damjuulakhUtga?.matritsiinZurag ?? null,
      songogdsonAguulakh: params.damjuulakhUtga?.songogdsonAguulakh ?? null,
      tulburiinKhelber: params.damjuulakhUtga?.tulburiinKhelber ?? null,
      bichsen: params.damjuulakhUtga?.bichsen,
    },
    nemeltMedeelel: params.nemeltMedeelel ?? null,
    khargalzakhMedeelel: params.khargalzakhMedeelel ?? null,
    ajillakhGorim: gorimAvya(params.ajillakhGorim),
    butsakhKhuudas: params.butsakhKhuudas ?? '',
    barimtiinSuuldKhiigdsenUildel: params.barimtiinSuuldKhiigdsenUildel ?? '',
    nukhtsluurUgugdulKharakh: params.nukhtsluurUgugdulKharakh ?? null,
  };
}
