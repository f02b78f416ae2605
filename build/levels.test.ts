/*
 * Builds a small project with the plugin and looks for marker strings in the chunks, to see what
 * travels with which download.
 */
import { expect, test } from 'vitest';
import { built } from './built';
import { levels } from './levels';

/**
 * `core.ts` is reached from the page and from the kit, `kit.ts` from both scenes but not from the
 * page, and level 11 has no scene.
 */
const files = {
  'index.html': '<script type="module" src="./main.ts"></script>',
  'main.ts': `import { titles, scenes } from 'virtual:levels'; import { core } from './core'; console.log(titles, scenes, core);`,
  'core.ts': `export const core = 'THE CORE';`,
  'kit.ts': `import { core } from './core'; export const kit = [core, 'THE KIT'];`,
  'levels/index.ts': '',
  'levels/9/entry.ts': `export const iconTitle: string = 'NINE'; export const result = 'END 9';`,
  'levels/9/scene.ts': `import { kit } from '../../kit'; export const scene = ['SCENE 9', kit];`,
  'levels/9/sounds.ts': `export const sounds = { honk: 'SOUND 9' };`,
  'levels/10_1/entry.ts': `export const iconTitle = 'TEN';`,
  'levels/10_1/scene.ts': `import { kit } from '../../kit'; export const scene = ['SCENE 10', kit];`,
  'levels/11/entry.ts': `export const iconTitle = 'ELEVEN, still without a scene';`,
};

test('each level is a chunk of its own, and only its title comes with the first download', async () => {
  const marks = ['NINE', 'TEN', 'ELEVEN', 'THE CORE', 'THE KIT', 'END 9', 'SCENE 9', 'SOUND 9', 'SCENE 10'];
  const chunks = (await built(files, levels())).map(({ name, code }) => [name, marks.filter((mark) => code.includes(mark))]);
  // NINE is there twice: the list holds the title, and the level's chunk holds all its texts. END
  // 9 is no title, so it stays out of `index`.
  expect(Object.fromEntries(chunks)).toEqual({
    index: ['NINE', 'TEN', 'ELEVEN', 'THE CORE'],
    kits: ['THE KIT'],
    'level-9': ['NINE', 'END 9', 'SCENE 9', 'SOUND 9'],
    'level-10_1': ['TEN', 'SCENE 10'],
  });
});
