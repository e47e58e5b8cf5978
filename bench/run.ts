/** Runs every bench/x.bench.ts, or those named: `npm run bench -- start`. */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { type Bench, Helpers, type Measure } from './helpers';

async function main() {
  const named = process.argv.slice(2);
  // Names are given without their ending: "start" picks start.bench.ts. With no names all
  // benchmarks run, one after another.
  const files = readdirSync(__dirname)
    .filter((file) => file.endsWith('.bench.ts'))
    .filter((file) => named.length === 0 || named.includes(file.replace('.bench.ts', '')));
  const helpers = new Helpers();
  const measures: Measure[] = [];
  for (const file of files) {
    console.log(`${file} ...`);
    // Loaded only when its turn comes; the default export is the benchmark.
    const bench = (require(path.join(__dirname, file)) as { default: Bench }).default;
    measures.push(...(await bench(helpers)));
  }
  await helpers.close();

  console.table(
    measures.map(({ name, value, unit, limit }) => ({
      name,
      value: `${value.toPrecision(4)} ${unit}`,
      limit: limit === undefined ? '' : `${limit} ${unit}`,
      result: limit === undefined ? '' : value <= limit ? 'holds' : 'PASSED THE LIMIT',
    })),
  );
  // A value equal to its limit still holds. Setting the exit code, rather than exiting, lets the
  // table be written out first.
  if (measures.some(({ value, limit }) => limit !== undefined && value > limit)) process.exitCode = 1;
}

// A benchmark that throws ends the run before the table is printed.
main().catch((failure) => {
  console.error(failure);
  process.exit(1);
});
