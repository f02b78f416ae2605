import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const here = (path: string): string => fileURLToPath(new URL(path, import.meta.url));

/** The folders of the house, imported by name: `engine`, `kits/drag/Draggable`. */
const folders = ['engine', 'art', 'sound', 'services', 'behaviours', 'panel', 'kits', 'levels', 'shell', 'testing'];

export default defineConfig({
  base: './',
  resolve: { alias: folders.map((name) => ({ find: new RegExp(`^${name}(?=/|$)`), replacement: here(`./${name}`) })) },
  oxc: { jsx: { runtime: 'automatic', importSource: 'engine' } },
  build: { target: 'es2022' },
  test: { include: ['**/*.test.{ts,tsx}'], exclude: ['node_modules/**', 'dist/**', 'e2e/**'] },
});
