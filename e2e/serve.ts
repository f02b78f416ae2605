import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { run } from '../scripts/run.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    address: string;
  }
}

/** Builds the game as players get it, into a folder of its own, and serves it while the tests run. */
export default async ({ provide }: TestProject): Promise<() => Promise<void>> => {
  const outDir = mkdtempSync(join(tmpdir(), 'game-'));
  const built = await run('vite', ['build', '--outDir', outDir, '--emptyOutDir', '--logLevel', 'warn'], { env: { NODE_ENV: 'production' } });
  if (!built.ok) throw new Error(`The game does not build:\n${built.output}`);
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0, open: false } });
  provide('address', server.resolvedUrls?.local[0] ?? '');
  return async () => {
    await server.close();
    rmSync(outDir, { recursive: true });
  };
};
