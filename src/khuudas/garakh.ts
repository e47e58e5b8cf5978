import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { kholboltSalgakh } from '#/server_client/nevtrekh';
import { bukhGlobalMedeelluudiigUstgakh } from '#/server_client/tuluv';
import type { ContextUtga } from './context';

/**
 * Ends the session and opens the login: the one under the home, or as `nevtrekhNeekh` opens it. The app keeps
 * running and does not wait for the server.
 */
export function garakh(
  { setbarStyleGaraasUgukh, setnevterchOrson }: ContextUtga,
  nevtrekhNeekh: (zam: typeof APPZAM.NEVTREKH) => void = neekh,
): void {
  setbarStyleGaraasUgukh('light-content');
  bukhGlobalMedeelluudiigUstgakh();
  setnevterchOrson(false);
  kholboltSalgakh();
  nevtrekhNeekh(APPZAM.NEVTREKH);
}
