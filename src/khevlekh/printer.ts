/** Makes of printers, their code pages, and the steps that the printer screens share. */
import { type Khevlegch, khevlegchiinKholbolt } from '#/platform/khevlegch';
import { sanuulga } from '#/platform/sanuulga';
import { sonorduulgaKharuulakh, tuluvAvya } from '#/server_client/tuluv';
import { khevlegchKholbokh, khevlegchtei } from './khevlegch';

/** By name; a later one that fits wins over an earlier one. */
export const printeruud = [
  { ner: 'Rongta', kheseguud: ['RPP', 'rongta'], codePage: 'iso-8859-5' },
  { ner: 'GPrinter', kheseguud: ['Printer_', 'gprinter'], codePage: 'cp866' },
  { ner: 'Woosim', kheseguud: ['woosim'], codePage: 'win1251' },
  { ner: 'SEWOO', kheseguud: ['sewoo', 'sw'], codePage: 'cp866' },
  { ner: 'PLUS', kheseguud: ['plus'], codePage: 'cp1251' },
] as const;

export const UNDSEN_CODE_PAGE = 'iso-8859-5';

/** What a user may choose from, written as the encoder knows them. */
export const codePageuud = [
  'gb2312',
  'gb18030',
  'cp1251',
  'win1251',
  'iso-8859-5',
  'cp437',
  'cp737',
  'cp850',
  'cp775',
  'cp852',
  'cp855',
  'cp857',
  'Cp858',
  'cp860',
  'cp861',
  'cp862',
  'cp863',
  'cp864',
  'cp865',
  'cp866',
  'cp869',
  'cp936',
  'cp949',
  'cp950',
  'cp1252',
  'iso88596',
  'shiftjis',
  'windows1250',
  'windows1251',
  'windows1252',
  'windows1253',
  'windows1254',
  'windows1255',
  'windows1256',
  'windows1257',
  'windows1258',
  'windows-1254',
] as const;

/** The make, and its code page, that a device's name tells. */
export function codePageBeldekh({ device_name }: Pick<Khevlegch, 'device_name'>): {
  codePage: string;
  printeriinZagvar: string;
} {
  const ner = device_name?.toLowerCase() ?? '';
  const printer = printeruud.findLast(({ kheseguud }) =>
    kheseguud.some((k) => ner.includes(k.toLowerCase())),
  );
  const { codePage, ner: printeriinZagvar } = printer ?? printeruud[0];
  return { codePage, printeriinZagvar };
}

export const codePagePrintereerAvya = (printeriinZagvar: string | null | undefined): string =>
  printeruud.find(({ ner }) => ner === printeriinZagvar)?.codePage ?? UNDSEN_CODE_PAGE;

/** Why nothing can be printed, in the printer's own words unless Bluetooth is off. */
export function khevlekhBolomjguiSanuulga(aldaa: unknown): void {
  const text = aldaa instanceof Error ? aldaa.message : String(aldaa);
  sanuulga('Хэвлэх боломжгүй', text.includes('not enabled') ? 'Bluetooth -ээ асаана уу!' : text, [
    { text: 'ХААХ', style: 'cancel' },
  ]);
}

/** The devices to choose from; undefined when they can't be had, which the user has been told: keep what is shown. */
export async function tukhuurumjiinJagsaaltAvakh(): Promise<Khevlegch[] | undefined> {
  try {
    await khevlegchiinKholbolt.ekhluulekh();
    return await khevlegchiinKholbolt.jagsaalt();
  } catch (aldaa) {
    khevlekhBolomjguiSanuulga(aldaa);
    return undefined;
  }
}

export const kholbogdsonguiSonorduulga = (): void =>
  sonorduulgaKharuulakh(
    'Амжилтгүй',
    [
      'Принтертэй холбогдох боломжгүй байна!',
      ' Зөвлөмж:',
      ' 1. Принтерээ унтрааж асаагаад дахин холбох',
      ' 2. Утасны Bluetooth -ээ унтрааж асаах, холбох принтер сонгох.',
    ].join('\n'),
  );

/** Connects to a tapped device, once nobody prints any more. False when it can't be reached: the user has been told. */
export function tukhuurumjKholbokh({ inner_mac_address }: Khevlegch): Promise<boolean> {
  // What is still said about the last one would lie over the button that prints.
  tuluvAvya().sonorduulgaKhaakh?.();
  return khevlegchtei(() => khevlegchKholbokh(inner_mac_address)).then(
    () => true,
    () => {
      kholbogdsonguiSonorduulga();
      return false;
    },
  );
}
