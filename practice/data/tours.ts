import type { Khariltsagch } from '../../src/server_client/turul';
import { perRun } from '../state';
import { type Customer, customers } from './customers';
import { randomFrom } from './random';

/** What a distributor brings to a customer today, and takes back. */
export type Stop = Pick<
  Khariltsagch,
  'AchiltiinKhoch' | 'ZakhialgataiEsekh' | 'ButsaalttaiEsekh' | 'SavlagaataiEsekh' | 'Udk' | 'SanuulsanEsekh'
>;

const LOADINGS = 2;

/** The goods of every ninth customer lie on a vehicle; some have an order alone, some a return alone. */
const stops = new Map(
  customers
    .filter((_, index) => index % 9 === 0)
    .map((customer, index): [string, Stop] => {
      const random = randomFrom(`stop ${customer.code}`);
      const order = random() < 0.85;
      return [
        customer.code,
        {
          AchiltiinKhoch: `ACH_${customer.branch}_${(index % LOADINGS) + 1}`,
          ZakhialgataiEsekh: order ? 1 : 0,
          ButsaalttaiEsekh: !order || random() < 0.3 ? 1 : 0,
          SavlagaataiEsekh: random() < 0.4 ? 1 : 0,
          ...(order && random() < 0.12 && { Udk: `UDK${customer.code}`, SanuulsanEsekh: 0 }),
        },
      ];
    }),
);

/** Customers asked to be given to somebody else, or to be visited another day. */
const givenAway = perRun(() => new Set<string>());

/** Stops whose goods were loaded during the run. */
const added = perRun(() => new Map<string, Stop>());

const planned = (code: string): Stop | undefined => stops.get(code) ?? added().get(code);

export const stopOf = ({ code }: Customer): Stop | undefined =>
  givenAway().has(code) ? undefined : planned(code);

/** A customer's order is on its way. Who is on a tour already gets everything by the same loading: the answer names it. */
export function addStop(code: string, loading: string): string {
  if (!planned(code))
    added().set(code, {
      AchiltiinKhoch: loading,
      ZakhialgataiEsekh: 1,
      ButsaalttaiEsekh: 0,
      SavlagaataiEsekh: 0,
    });
  return planned(code)!.AchiltiinKhoch!;
}

/** False when the loading doesn't carry the customer's goods. */
export function giveAway(loading: string, code: string): boolean {
  if (planned(code)?.AchiltiinKhoch !== loading || givenAway().has(code)) return false;
  givenAway().add(code);
  return true;
}

/** The request is refused: the customer is on the tour again. */
export const takeBack = (code: string): boolean => givenAway().delete(code);
