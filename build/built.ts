/*
 * Writes the given files into a fresh temporary folder, builds them there with Vite and the one
 * plugin, and returns just the chunks, without assets.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';

/** For tests: what becomes of a project with these files. */
export const built = async (files: Readonly<Record<string, string>>, plugin: Plugin): Promise<Rolldown.OutputChunk[]> => {
  const root = await mkdtemp(join(tmpdir(), 'built-'));
  for (const [file, text] of Object.entries(files)) {
    await mkdir(dirname(join(root, file)), { recursive: true });
    await writeFile(join(root, file), text);
  }
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'silent',
    plugins: [plugin],
    build: { write: false },
  })) as Rolldown.RolldownOutput;
  // The output is held in memory (`write: false`), so the folder is no longer needed.
  await rm(root, { recursive: true });
  return output.filter((one) => one.type === 'chunk');
};
