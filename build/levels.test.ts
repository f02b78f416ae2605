import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { levels } from './levels';

const files = {
  'index.html': '<script type="module" src="./main.ts"></script>',
  'main.ts': `import { entries, scenes } from 'virtual:levels'; import { core } from './core'; console.log(entries, scenes, core);`,
  'core.ts': `export const core = 'THE CORE';`,
  'kit.ts': `import { core } from './core'; export const kit = [core, 'THE KIT'];`,
  'levels/index.ts': '',
  'levels/9/entry.ts': `export const iconTitle: string = 'NINE';`,
  'levels/9/scene.ts': `import { kit } from '../../kit'; export const scene = ['SCENE 9', kit];`,
  'levels/9/sounds.ts': `export const sounds = { honk: 'SOUND 9' };`,
  'levels/10_1/entry.ts': `export const iconTitle = 'TEN';`,
  'levels/10_1/scene.ts': `import { kit } from '../../kit'; export const scene = ['SCENE 10', kit];`,
  'levels/11/entry.ts': `export const iconTitle = 'ELEVEN, still without a scene';`,
};

test('each level is a chunk of its own, and only its texts come with the first download', async () => {
  const root = await mkdtemp(join(tmpdir(), 'levels-'));
  for (const [file, text] of Object.entries(files)) {
    await mkdir(dirname(join(root, file)), { recursive: true });
    await writeFile(join(root, file), text);
  }
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'silent',
    plugins: [levels()],
    build: { write: false },
  })) as Rolldown.RolldownOutput;
  await rm(root, { recursive: true });

  const marks = ['NINE', 'TEN', 'ELEVEN', 'THE CORE', 'THE KIT', 'SCENE 9', 'SOUND 9', 'SCENE 10'];
  const chunks = output.flatMap((one) => (one.type === 'chunk' ? [[one.name, marks.filter((mark) => one.code.includes(mark))]] : []));
  expect(Object.fromEntries(chunks)).toEqual({
    index: ['NINE', 'TEN', 'ELEVEN', 'THE CORE'],
    kits: ['THE KIT'],
    'level-9': ['SCENE 9', 'SOUND 9'],
    'level-10_1': ['SCENE 10'],
  });
});
