import { readFile } from 'node:fs/promises';

/** What a module of plain data exports. @param {string} file @returns {Promise<Record<string, any>>} */
export const valuesOf = async (file) => {
  const { transformWithOxc } = await import('vite');
  const { code } = await transformWithOxc(await readFile(file, 'utf8'), file, { sourcemap: false });
  return { ...(await import(`data:text/javascript,${encodeURIComponent(code)}`)) };
};
