/*
 * Builds a tiny project with the plugin and checks which chunks come out and which drawing code
 * each one holds.
 */
import { expect, test } from 'vitest';
import { built } from './built';
import { icons } from './icons';

const files = {
  'index.html': '<script type="module" src="./main.ts"></script>',
  'main.ts': `import { icons } from 'virtual:icons'; console.log(icons);`,
  'art/icons/icon.ts': `export const iconPicture = (level: string, { who }: { who: string }) => ({ name: level, frame: { x: 0 }, svg: () => 'DRAWN ' + who });`,
  'levels/9/icon.ts': `export const icon = { who: 'GRANNY' };`,
  'levels/10_1/scene.ts': '',
};

test('icons are drawn by the build, and come as files of their own', async () => {
  const code = Object.fromEntries((await built(files, icons())).map((chunk) => [chunk.name, chunk]));
  // Level 10_1 has a scene but no `icon.ts`, so no chunk is made for it.
  expect(Object.keys(code).sort()).toEqual(['icon-9', 'index']);
  expect(code['icon-9']?.code).toContain('DRAWN GRANNY');
  // The first chunk knows the icon by its file name alone.
  expect(code.index?.code).toContain(code['icon-9']?.fileName.replace('assets/', ''));
  expect(code.index?.code).not.toContain('DRAWN');
});
