import { filter, firstValueFrom } from 'rxjs';
import { startPractice } from '../../practice/server';
import { appSettings, ORGANISATION } from '../../practice/settings';
import { KhuudasAchaallakhUilchilgee } from './achaallakh';
import { khandakhErkhUgukh } from './token';
import { tokhirgoo } from './tokhirgoo';
import { tuluvUgukh } from './tuluv';
import type { Buleg } from './turul';

/** The practice server for tests of server calls, with the client set up to reach it. */
export async function startPracticeForClient() {
  const practice = await startPractice();
  tokhirgoo.tokenUilchilgeeniiKhereglegch = appSettings.EXPO_PUBLIC_TOKEN_USER;
  tokhirgoo.tokenUilchilgeeniiNuutsUg = appSettings.EXPO_PUBLIC_TOKEN_PASSWORD;
  tuluvUgukh({ khandakhMedeelel: { khandakhKhayag: practice.url, baiguullaga: ORGANISATION } });
  return Object.assign(practice, {
    /** Begins a new run with a session of this role group. */
    signInAs(buleg: Buleg) {
      practice.reset();
      const khandakhErkh = practice.signIn(buleg);
      khandakhErkhUgukh(khandakhErkh);
      tuluvUgukh({ nevtersenKhereglegch: khandakhErkh.nevtrekhKhoch, ajillakhBuleg: buleg });
    },
  });
}

/** The busy overlay has gone: the call under it, if there was one, has ended. */
export const overlayGone = () =>
  firstValueFrom(new KhuudasAchaallakhUilchilgee().achaallakh$.pipe(filter((busy) => !busy)));
