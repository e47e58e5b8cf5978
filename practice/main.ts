import { parseArgs } from 'node:util';
import { startPractice } from './server';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8090' }, static: { type: 'string' } },
});
startPractice({ port: Number(values.port), staticDir: values.static }).then(({ url }) => console.log(url));
