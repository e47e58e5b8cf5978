/*
 * Checks how the busy flag follows a wrapped stream through completion, failure and unsubscribing.
 * One instance wraps the call while the flag is watched through another, which passes only if both
 * share it. The helper takes a fresh Subject through one whole call and returns what the
 * subscriber received, with the flag's value noted at the moment of each ending, so the order of
 * the two is checked as well.
 */
import { Subject } from 'rxjs';
import { KhuudasAchaallakhUilchilgee } from './achaallakh';

it('is one flag that every end of a wrapped call turns off before its caller learns of a failure', () => {
  const uilchilgee = new KhuudasAchaallakhUilchilgee();
  let achaalal = false;
  // The flag's stream gives its current value on subscribing and later ones synchronously, so
  // `achaalal` can be read right after each step without waiting.
  new KhuudasAchaallakhUilchilgee().achaallakh$.subscribe((utga) => {
    achaalal = utga;
  });
  const duudya = (uildel: (khariu: Subject<number>, salgakh: () => void) => void) => {
    const khariu = new Subject<number>();
    const irsen: unknown[] = [];
    // Wrapping alone must not show the overlay: `defer` turns the flag on at the subscription,
    // hence the expectation of false here and of true after subscribing.
    const ursgal = uilchilgee.obsDuusakhKhurtelAchaallakh(khariu);
    expect(achaalal).toBe(false);
    const sonsolt = ursgal.subscribe({
      next: (utga) => irsen.push(utga),
      error: (aldaa) => irsen.push('error', aldaa, achaalal),
      complete: () => irsen.push('complete', achaalal),
    });
    expect(achaalal).toBe(true);
    uildel(khariu, () => sonsolt.unsubscribe());
    // Whichever way the call ended, the flag has to be off once `uildel` returns, even where the
    // subscriber still saw it on.
    expect(achaalal).toBe(false);
    return irsen;
  };
  const khariuIrekh = (khariu: Subject<number>) => {
    khariu.next(1);
    khariu.complete();
  };
  // The flag is still true inside `complete`, because `finalize` runs after the subscriber has
  // been told of the completion.
  expect(duudya(khariuIrekh)).toEqual([1, 'complete', true]);
  // A failure is the other way round: `catchError` turns the flag off before passing the error on,
  // so the handler sees false and may show something of its own. The value 'khooslokh' is replaced
  // by null.
  expect(duudya((khariu) => khariu.error('khooslokh'))).toEqual(['error', null, false]);
  // Unsubscribing notifies nobody, so the list stays empty and `finalize` alone turns the flag
  // off.
  expect(duudya((_, salgakh) => salgakh())).toEqual([]);
});
