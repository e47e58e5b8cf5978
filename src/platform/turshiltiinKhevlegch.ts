/**
 * A printer for development and tests. It knows the commands that receipts are printed with, keeps every job and
 * draws it as paper. Like a real one it prints bytes with its own character table, whatever they were meant to be.
 */
type Zereg = 'zuun' | 'gol' | 'baruun';
type UsgiinKhusnegt = 'iso-8859-5' | 'cp866' | 'cp1251';

export interface TsaasniiMur {
  zereg: Zereg;
  /** Pieces of the line, with or without bold. */
  kheseguud: { text: string; tod: boolean }[];
  zurag?: { urgun: number; undur: number; khar: (x: number, y: number) => boolean };
}

export interface KhevlesenAjil {
  tsag: Date;
  muruud: TsaasniiMur[];
}

interface TurshiltiinTukhuurumj {
  device_name?: string;
  inner_mac_address: string;
  khusnegt: UsgiinKhusnegt;
  /** Characters on a line: 48 on paper of width 80, 69 on 110. */
  urgun: 48 | 69;
  /** Switched off or too far away. */
  khurekhgui?: boolean;
}

const TUKHUURUMJUUD: TurshiltiinTukhuurumj[] = [
  { device_name: 'RPP300', inner_mac_address: '00:11:22:33:44:01', khusnegt: 'iso-8859-5', urgun: 48 },
  { device_name: 'SEWOO LK-P41', inner_mac_address: '00:11:22:33:44:02', khusnegt: 'cp866', urgun: 69 },
  { device_name: 'PLUS-80', inner_mac_address: '00:11:22:33:44:03', khusnegt: 'cp1251', urgun: 48 },
  {
    device_name: 'WOOSIM WSP',
    inner_mac_address: '00:11:22:33:44:04',
    khusnegt: 'cp1251',
    urgun: 69,
    khurekhgui: true,
  },
];

/** Runs of bytes and the code of their first letter. What lies outside is some other sign: "▒". */
const KHUSNEGTUUD: Record<UsgiinKhusnegt, [ekhlekh: number, duusakh: number, useg: number][]> = {
  'iso-8859-5': [
    [0xa1, 0xac, 0x401],
    [0xae, 0xef, 0x40e],
    [0xf0, 0xf0, 0x2116],
    [0xf1, 0xfc, 0x451],
  ],
  cp866: [
    [0x80, 0xaf, 0x410],
    [0xe0, 0xef, 0x440],
    [0xf0, 0xf0, 0x401],
    [0xf1, 0xf1, 0x451],
    [0xfc, 0xfc, 0x2116],
  ],
  cp1251: [
    [0xa8, 0xa8, 0x401],
    [0xb8, 0xb8, 0x451],
    [0xb9, 0xb9, 0x2116],
    [0xc0, 0xff, 0x410],
  ],
};

const usegBolgokh = (bait: number, khusnegt: UsgiinKhusnegt): string => {
  if (bait < 0x80) return String.fromCharCode(bait);
  const muj = KHUSNEGTUUD[khusnegt].find(([ekhlekh, duusakh]) => bait >= ekhlekh && bait <= duusakh);
  return muj ? String.fromCharCode(muj[2] + bait - muj[0]) : '▒';
};

const ESC = 0x1b;
const GS = 0x1d;
const ZEREGUUD: Zereg[] = ['zuun', 'gol', 'baruun'];

/** Draws the bytes of one job. */
function tsaasZurya(bait: Uint8Array, { khusnegt, urgun }: TurshiltiinTukhuurumj): TsaasniiMur[] {
  const muruud: TsaasniiMur[] = [];
  let zereg: Zereg = 'zuun';
  let tod = false;
  let mur: TsaasniiMur = { zereg, kheseguud: [] };
  let bagana = 0;
  const murDuusgakh = () => {
    muruud.push(mur);
    mur = { zereg, kheseguud: [] };
    bagana = 0;
  };
  const bichikh = (text: string) => {
    if (bagana === urgun) murDuusgakh();
    const suuliin = mur.kheseguud.at(-1);
    if (suuliin?.tod === tod) suuliin.text += text;
    else mur.kheseguud.push({ text, tod });
    bagana++;
  };
  const medekhgui = (...kod: number[]) => {
    for (const useg of `[${kod.map((k) => k.toString(16).padStart(2, '0')).join(' ')}]`) bichikh(useg);
  };

  let i = 0;
  while (i < bait.length) {
    const [b, kod = 0, utga = 0] = [bait[i]!, bait[i + 1], bait[i + 2]];
    if (b === ESC && kod === 0x40) {
      [zereg, tod] = ['zuun', false];
      if (!bagana) mur.zereg = zereg;
      i += 2;
    } else if (b === ESC && kod === 0x32) i += 2;
    else if (b === ESC && kod === 0x45) {
      tod = (utga & 1) === 1;
      i += 3;
    } else if (b === ESC && kod === 0x61 && utga < 3) {
      zereg = ZEREGUUD[utga]!;
      // Printers obey it at the beginning of a line only.
      if (!bagana) mur.zereg = zereg;
      i += 3;
    } else if (b === GS && kod === 0x21 && utga === 0) i += 3;
    else if (b === GS && kod === 0x76) {
      const [baitaar, undur] = [bait[i + 4]! + 256 * bait[i + 5]!, bait[i + 6]! + 256 * bait[i + 7]!];
      const tseguud = bait.slice(i + 8, i + 8 + baitaar * undur);
      if (bagana) murDuusgakh();
      mur.zurag = {
        urgun: baitaar * 8,
        undur,
        khar: (x, y) => ((tseguud[y * baitaar + (x >> 3)]! >> (7 - (x & 7))) & 1) === 1,
      };
      murDuusgakh();
      i += 8 + baitaar * undur;
    } else if (b === ESC || b === GS) {
      medekhgui(b, kod, utga);
      i += 3;
    } else {
      if (b === 0x0a) murDuusgakh();
      else if (b === 0x09) for (let zai = 8 - (bagana % 8); zai > 0; zai--) bichikh(' ');
      else if (b < 0x20) medekhgui(b);
      else bichikh(usegBolgokh(b, khusnegt));
      i++;
    }
  }
  if (mur.kheseguud.length) muruud.push(mur);
  return muruud;
}

const murText = ({ kheseguud, zurag }: TsaasniiMur): string =>
  zurag ? `[зураг ${zurag.urgun} x ${zurag.undur}]` : kheseguud.map(({ text }) => text).join('');

export class TurshiltiinKhevlegch {
  tukhuurumjuud = TUKHUURUMJUUD;
  ajluud: KhevlesenAjil[] = [];
  bluetoothAsaaltai = true;
  /** The connection breaks when so many further jobs have been printed. */
  tasrakhAjil = Number.POSITIVE_INFINITY;
  private kholbogdson: TurshiltiinTukhuurumj | null = null;

  ekhluulekh = async (): Promise<void> => {
    if (!this.bluetoothAsaaltai) throw new Error('Bluetooth is not enabled');
  };

  jagsaalt = async () => {
    await this.ekhluulekh();
    return this.tukhuurumjuud.map(({ device_name, inner_mac_address }) => ({
      device_name,
      inner_mac_address,
    }));
  };

  kholbokh = async (khayag: string): Promise<void> => {
    await this.ekhluulekh();
    const tukhuurumj = this.tukhuurumjuud.find((each) => each.inner_mac_address === khayag);
    if (!tukhuurumj || tukhuurumj.khurekhgui) throw new Error('read failed, socket might closed or timeout');
    this.kholbogdson = tukhuurumj;
  };

  salgakh = async (): Promise<void> => {
    this.kholbogdson = null;
  };

  kholbogdsonEsekh = async (khayag: string): Promise<boolean> =>
    this.bluetoothAsaaltai && this.kholbogdson?.inner_mac_address === khayag;

  ilgeekh = async (bait: Uint8Array): Promise<void> => {
    if (this.tasrakhAjil-- <= 0) this.kholbogdson = null;
    if (!this.kholbogdson || !this.bluetoothAsaaltai) throw new Error('Broken pipe');
    this.ajluud.push({ tsag: new Date(), muruud: tsaasZurya(bait, this.kholbogdson) });
  };

  /** All that was printed, as text: a line each, pictures by their size. */
  text = (): string => this.ajluud.flatMap(({ muruud }) => muruud.map(murText)).join('\n');
}
