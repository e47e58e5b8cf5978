import { filter, firstValueFrom } from 'rxjs';
import { startPractice } from '../../practice/server';
import { appSettings, ORGANISATION } from '../../practice/settings';
import { KhuudasAchaallakhUilchilgee } from './achaallakh';
import { khandakhErkhUgukh } from './token';
import { tokhirgoo } from './tokhirgoo';
import { tuluvUgukh } from './tuluv';
import type { Buleg } from './turul';

async function startForClient() {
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

/** The practice server for the tests of a file, with the client set up to reach it. It runs while they do. */
export function practiceForClient() {
  const practice = {} as Awaited<ReturnType<typeof startForClient>>;
  beforeAll(async () => {
    Object.defineProperties(practice, Object.getOwnPropertyDescriptors(await startForClient()));
  });
  afterAll(() => practice.close());
  return practice;
}

/** The busy overlay has gone, and whoever waited for the call under it has gone on. */
export async function overlayGone(): Promise<void> {
  await firstValueFrom(new KhuudasAchaallakhUilchilgee().achaallakh$.pipe(filter((busy) => !busy)));
  await new Promise((resolve) => setTimeout(resolve));
}
