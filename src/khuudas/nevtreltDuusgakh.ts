import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { bukhGlobalMedeelluudiigUstgakh } from '#/server_client/tuluv';
import type { ContextUtga } from './context';

/** Ends the session. The app keeps running and does not wait for the server; the caller opens the login. */
export function nevtreltDuusgakh({ setbarStyleGaraasUgukh, setnevterchOrson }: ContextUtga): void {
  setbarStyleGaraasUgukh('light-content');
  bukhGlobalMedeelluudiigUstgakh();
  setnevterchOrson(false);
  kholboltSalgakh();
}
