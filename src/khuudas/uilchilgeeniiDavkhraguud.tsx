import { SanuulgaDavkhraga } from '#/platform/sanuulga';
import { AppLogKhevlekh } from './appLogKhevlekh';
import { KhuudasAchaallakh } from './khuudasAchaallakh';
import { MedeeniiMur } from './medeeniiMur';
import { useMedegdliinUilchilgee } from './medegdliinUilchilgee';
import { useMinutTutamdDokhio } from './minutTutamdDokhio';
import { SystemiinSonorduulga } from './systemiinSonorduulga';

interface UilchilgeeniiDavkhraguudProps {
  /** Whether an employee is logged in and the server is in use. */
  dokhioUgukhEsekh: boolean;
  setnevterchOrson: (utga: boolean) => void;
}

/** What lies over the screens, the toast over all, and the duties that belong to no single screen. */
export function UilchilgeeniiDavkhraguud({
  dokhioUgukhEsekh,
  setnevterchOrson,
}: UilchilgeeniiDavkhraguudProps) {
  useMedegdliinUilchilgee();
  useMinutTutamdDokhio(dokhioUgukhEsekh, setnevterchOrson);
  return (
    <>
      <KhuudasAchaallakh />
      <MedeeniiMur />
      <AppLogKhevlekh />
      <SanuulgaDavkhraga />
      <SystemiinSonorduulga />
    </>
  );
}
