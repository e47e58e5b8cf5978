/** What the reports of an employee's own receivables and sales have in common. */
import type { Khuudas } from '#/server_client/jagsaalt/turul';
import { tuluvAvya } from '#/server_client/tuluv';

/** Sales representatives have lists of their own; everybody else gets the distributors'. */
export const khtEsekh = (): boolean => tuluvAvya().khandakhErkh?.buleg === 'KhudaldaaniiTuluulugch';

export const khuudasniiAsuulga = ({ khuudasniiDugaar, khuudasniiKhemjee, khaikhUtga }: Khuudas) => ({
  khuudasniiDugaar,
  khuudasniiKhemjee,
  khaikhUtga,
});
