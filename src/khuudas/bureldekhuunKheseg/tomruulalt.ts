/** How far a picture is enlarged and moved from its place in the middle. */
export interface Tomruulalt {
  ikhsgelt: number;
  x: number;
  y: number;
}

/** A finger, measured from the middle of the picture's place. */
export interface Khuruu {
  x: number;
  y: number;
}

export const KHEVIIN: Tomruulalt = { ikhsgelt: 1, x: 0, y: 0 };
const KHAMGIIN_IKH = 5;
const DARALTIIN_IKHSGELT = 2.5;

const dund = (khuruud: readonly Khuruu[]): Khuruu => ({
  x: khuruud.reduce((niilber, { x }) => niilber + x, 0) / khuruud.length,
  y: khuruud.reduce((niilber, { y }) => niilber + y, 0) / khuruud.length,
});
const zai = ([a, b]: readonly Khuruu[]): number => (a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 1);

function ikhsgekh(ekhlel: Tomruulalt, ikhsgelt: number, umnukh: Khuruu, odoo: Khuruu): Tomruulalt {
  const kharitsaa = ikhsgelt / ekhlel.ikhsgelt;
  return {
    ikhsgelt,
    x: odoo.x - (umnukh.x - ekhlel.x) * kharitsaa,
    y: odoo.y - (umnukh.y - ekhlel.y) * kharitsaa,
  };
}

/** Keeps what lay under the fingers under them: one finger moves the picture, two enlarge it too. */
export function khuruudiigDagakh(
  ekhlel: Tomruulalt,
  umnukh: readonly Khuruu[],
  odoo: readonly Khuruu[],
): Tomruulalt {
  const ikhsgelt = Math.min(KHAMGIIN_IKH, Math.max(1, (ekhlel.ikhsgelt * zai(odoo)) / zai(umnukh)));
  return ikhsgekh(ekhlel, ikhsgelt, dund(umnukh), dund(odoo));
}

/** A double tap enlarges the picture around the finger, the next one brings it back. */
export function khoyorDarakh(odoo: Tomruulalt, khuruu: Khuruu): Tomruulalt {
  return odoo.ikhsgelt > 1 ? KHEVIIN : ikhsgekh(odoo, DARALTIIN_IKHSGELT, khuruu, khuruu);
}

/** Leaves no empty edge beside an enlarged picture. */
export function irmegtTulgakh({ ikhsgelt, x, y }: Tomruulalt, urgun: number, undur: number): Tomruulalt {
  const khyazgaarlakh = (utga: number, urt: number) => {
    const khyazgaar = ((ikhsgelt - 1) * urt) / 2;
    return Math.min(khyazgaar, Math.max(-khyazgaar, utga));
  };
  return { ikhsgelt, x: khyazgaarlakh(x, urgun), y: khyazgaarlakh(y, undur) };
}
