import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { icons } from './icons';

const files = {
  'index.html': '<script type="module" src="./main.ts"></script>',
  'main.ts': `import { icons } from 'virtual:icons'; console.log(icons);`,
  'art/icons/icon.ts': `export const iconPicture = (level: string, { who }: { who: string }) => ({ name: level, frame: { x: 0 }, svg: () => 'DRAWN ' + who });`,
  'levels/9/icon.ts': `export const icon = { who: 'GRANNY' };`,
  'levels/10_1/scene.ts': '',
};

test('icons are drawn by the build, and come as files of their own', async () => {
  const root = await mkdtemp(join(tmpdir(), 'icons-'));
  for (const [file, text] of Object.entries(files)) {
    await mkdir(dirname(join(root, file)), { recursive: true });
    await writeFile(join(root, file), text);
  }
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'silent',
    plugins: [icons()],
    build: { write: false },
  })) as Rolldown.RolldownOutput;
  await rm(root, { recursive: true });

  const code = Object.fromEntries(output.flatMap((one) => (one.type === 'chunk' ? [[one.name, one]] : [])));
  expect(Object.keys(code).sort()).toEqual(['icon-9', 'index']);
  expect(code['icon-9']?.code).toContain('DRAWN GRANNY');
  expect(code.index?.code).toContain(code['icon-9']?.fileName.replace('assets/', ''));
  expect(code.index?.code).not.toContain('DRAWN');
});
