/** Begins a level that can be played at once: npm run new-level -- 516_21 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { install, root } from './install.mjs';
import { valuesOf } from './valuesOf.mjs';

const SAMPLE = '900_1';
const [id = ''] = process.argv.slice(2);
const folder = `${root}levels/${id}`;

/** @param {string} why */
const stop = (why) => {
  console.log(why);
  process.exit(1);
};

if (!id) stop('npm run new-level -- ID, such as 516_21');
install();
if (!existsSync(`${folder}/entry.ts`)) stop(`There is no levels/${id}/entry.ts: write the title, the task and the hints first.`);
if (existsSync(`${folder}/scene.tsx`)) stop(`levels/${id} has been begun already.`);

const { rootNameOf } = await valuesOf(`${root}services/catalogue/order.ts`);
const { PANELS } = await valuesOf(`${root}panel/specs.ts`);

/** Where the sample says something else than a level: the sample's test can't open it by its number. */
const changes = [
  [' panel="110_1"', id in PANELS ? ` panel="${id}"` : ''],
  ['900_lv_1', rootNameOf(id)],
  ["import { openScene } from 'testing';", "import { openLevel } from 'testing';"],
  ["import { scene } from './scene';\nimport { sounds } from './sounds';\n", ''],
  ['openScene(scene, { sounds })', `openLevel('${id}')`],
  [SAMPLE, id],
];

const sample = `${root}kits/sample/`;
for (const file of readdirSync(sample)) {
  // "npm run look -- ID --play" finds a test by the level's name.
  const own = `${folder}/${file.replace('play.test', `${id}.test`)}`;
  if (existsSync(own)) continue;
  const text = readFileSync(sample + file, 'utf8');
  writeFileSync(
    own,
    changes.reduce((so, [from = '', to = '']) => so.replaceAll(from, to), text),
  );
}
console.log(`levels/${id} can be played: npm run dev, then ?level=${id}
Its test: npx vitest run levels/${id}
How a level is made: levels/README.md`);
