/*
 * Runs every file of the sample levels through adapt and checks that no trace of the sample's own
 * name, number or way of opening is left.
 */
import { expect, test } from 'vitest';
import { adapt } from './adapt.mjs';

/**
 * Read as raw text, so no sample is executed.
 */
const files = import.meta.glob<string>('/kits/sample/*/*', { query: '?raw', import: 'default', eager: true });
const level = { id: '516_99', rootName: '516_lv_99', hasPanel: true };

test.each(Object.entries(files))('%s becomes a part of any level', (path, text) => {
  const own = adapt(text, level);
  expect(own).not.toMatch(/900|openScene|from '\.\/scene'/);
  if (path.endsWith('scene.tsx')) expect(own).toContain('<LevelRoot name="516_lv_99" panel="516_99">');
  if (path.endsWith('test.ts')) expect(own).toContain("openLevel('516_99')");
});
