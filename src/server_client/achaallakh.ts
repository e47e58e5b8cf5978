import { BehaviorSubject, catchError, defer, finalize, type Observable, throwError } from 'rxjs';

/** One flag for the whole app, not a count: the first call that ends frees the screen for all. */
const achaalal = new BehaviorSubject(false);

/** The busy overlay. Every instance turns the same flag. */
export class KhuudasAchaallakhUilchilgee {
  readonly achaallakh$ = achaalal.asObservable();

  achaallajEkhlekh(): void {
    achaalal.next(true);
  }

  achaallajDuusakh(): void {
    achaalal.next(false);
  }

  /** Shows the overlay until the promise has settled. */
  async khuleeye<T>(irekh: Promise<T>): Promise<T> {
    this.achaallajEkhlekh();
    try {
      return await irekh;
    } finally {
      this.achaallajDuusakh();
    }
  }

  /** The same stream, with the overlay shown while it runs. A failure comes without its value: the user has been told. */
  obsDuusakhKhurtelAchaallakh<T>(ursgal: Observable<T>): Observable<T> {
    return defer(() => {
      this.achaallajEkhlekh();
      return ursgal;
    }).pipe(
      catchError(() => {
        this.achaallajDuusakh();
        return throwError(() => null);
      }),
      finalize(() => this.achaallajDuusakh()),
    );
  }
}
