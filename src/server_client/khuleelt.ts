/** Completes with 1234 after the delay. */
export function setWaitingTime(ms: number): Promise<1234> {
  return new Promise((resolve) => setTimeout(() => resolve(1234), ms));
}

// The names of two of them promise another delay than callers have always got.
export const getTime300 = () => setWaitingTime(1500);
export const getTime1000 = () => setWaitingTime(1000);
export const getTime1500 = () => setWaitingTime(1500);
export const getTime2000 = () => setWaitingTime(1500);
export const getTime3000 = () => setWaitingTime(3000);
export const getTime5000 = () => setWaitingTime(5000);
