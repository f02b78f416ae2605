/** Begins a level that can be played at once: npm run new-level -- 516_21 --like runner */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { install, root } from './install.mjs';
import { adapt } from './new-level/adapt.mjs';
import { valuesOf } from './valuesOf.mjs';

/** Each is a small level, which its own test plays. */
const SAMPLES = `${root}kits/sample/`;
const { values, positionals } = parseArgs({ allowPositionals: true, options: { like: { type: 'string', default: 'story' } } });
const [id = ''] = positionals;
const { like } = values;
const folder = `${root}levels/${id}`;

/** @param {string} why */
const stop = (why) => {
  console.log(why);
  process.exit(1);
};

const kinds = readdirSync(SAMPLES);
if (!id) stop(`npm run new-level -- ID, such as 516_21. It can begin --like ${kinds.join(', ')}.`);
if (!kinds.includes(like)) stop(`A level begins --like ${kinds.join(', ')}.`);
install();
if (!existsSync(`${folder}/entry.ts`)) stop(`There is no levels/${id}/entry.ts: write the title, the task and the hints first.`);
if (existsSync(`${folder}/scene.tsx`)) stop(`levels/${id} has been begun already.`);

const { rootNameOf } = await valuesOf(`${root}services/catalogue/order.ts`);
const { PANELS } = await valuesOf(`${root}panel/specs.ts`);

const level = { id, rootName: rootNameOf(id), hasPanel: id in PANELS };
const sample = `${SAMPLES}${like}/`;
for (const file of readdirSync(sample)) {
  // "npm run look -- ID --play" finds a test by the level's name.
  const own = `${folder}/${file.replace('play.test', `${id}.test`)}`;
  if (existsSync(own)) continue;
  writeFileSync(own, adapt(readFileSync(sample + file, 'utf8'), level));
}
console.log(`levels/${id} can be played: npm run dev, then ?level=${id}
Its test: npx vitest run levels/${id}
How a level is made: levels/README.md`);
