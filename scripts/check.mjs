/** Types and lint, of everything or of the paths that are named: npm run check -- engine art/text.ts. With --fix it mends what it can, formatting above all. */
import { parseArgs } from 'node:util';
import { install } from './install.mjs';
import { run } from './run.mjs';

install();
const { values, positionals } = parseArgs({ allowPositionals: true, options: { fix: { type: 'boolean' } } });
const paths = positionals.map((path) => path.replace(/^\.\//, ''));
const colours = process.stdout.isTTY ? 'force' : 'off';
const [types, lint] = await Promise.all([
  run('tsc', ['--pretty', 'false', '--incremental', '--tsBuildInfoFile', '.cache/types.tsbuildinfo']),
  run('biome', ['check', '--error-on-warnings', `--colors=${colours}`, ...(values.fix ? ['--write'] : []), ...paths]),
]);

// An error starts a line; the lines below that explain it are set in. What names no file concerns all of them.
const isMeant = (/** @type {string} */ error) => !paths.length || !/^\S+\(\d+,\d+\)/.test(error) || paths.some((path) => error.startsWith(path));
const errors = types.output.split(/\n(?=\S)/).filter((error) => error.trim() && isMeant(error));
if (errors.length) console.log(errors.join('\n'));
if (!lint.ok) console.log(lint.output);
const isFine = lint.ok && !errors.length && (types.ok || paths.length > 0);
console.log(isFine ? 'Types and lint are fine.' : `Not fine yet: ${errors.length} errors in types, ${lint.ok ? 'none' : 'some'} from lint.`);
process.exitCode = isFine ? 0 : 1;
