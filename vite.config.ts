import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { art } from './build/art.ts';
import { font } from './build/font.ts';
import { icons } from './build/icons.ts';
import { lean } from './build/lean.ts';
import { levels } from './build/levels.ts';
import { remembered } from './build/remembered.ts';

const here = (path: string): string => fileURLToPath(new URL(path, import.meta.url));

/** The folders of the house, imported by name: `engine`, `kits/drag/Draggable`. */
const folders = ['engine', 'art', 'sound', 'services', 'behaviours', 'panel', 'kits', 'levels', 'shell', 'testing'];

export default defineConfig({
  base: './',
  resolve: { alias: folders.map((name) => ({ find: new RegExp(`^${name}(?=/|$)`), replacement: here(`./${name}`) })) },
  plugins: [art(), font(folders), levels(), icons(), lean(), remembered()],
  oxc: { jsx: { runtime: 'automatic', importSource: 'engine' } },
  // Whoever starts the game needs no statistics about its build.
  build: { target: 'es2022', chunkSizeWarningLimit: 2000, rolldownOptions: { checks: { bundlerTimings: false } } },
  // Known beforehand, so that a page never reloads because of a package that turns up late.
  optimizeDeps: { noDiscovery: true, include: ['pixi.js'] },
  test: {
    experimental: { fsModuleCache: true },
    projects: [
      {
        extends: true,
        // The first test of a file waits until its modules are ready, which takes a while when all levels want theirs.
        test: {
          name: 'game',
          include: ['**/*.test.{ts,tsx}'],
          exclude: ['node_modules/**', 'dist/**', 'e2e/**'],
          setupFiles: 'testing/setup.ts',
          // All files of a worker share what they have loaded: loading it anew for each level would take longer than playing it.
          isolate: false,
          restoreMocks: true,
          unstubGlobals: true,
          testTimeout: 30_000,
        },
      },
      {
        extends: true,
        test: { name: 'browser', include: ['e2e/*.test.ts'], globalSetup: 'e2e/serve.ts', testTimeout: 30_000, sequence: { groupOrder: 1 } },
      },
    ],
  },
});
