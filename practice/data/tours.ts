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

export const stopOf = ({ code }: Customer): Stop | undefined =>
  givenAway().has(code) ? undefined : stops.get(code);

/** False when the loading doesn't carry the customer's goods. */
export function giveAway(loading: string, code: string): boolean {
  if (stops.get(code)?.AchiltiinKhoch !== loading || givenAway().has(code)) return false;
  givenAway().add(code);
  return true;
}

/** The request is refused: the customer is on the tour again. */
export const takeBack = (code: string): boolean => givenAway().delete(code);
