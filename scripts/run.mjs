import { spawn } from 'node:child_process';
import { root } from './install.mjs';

const PROGRAMS = {
  tsc: 'node_modules/typescript/bin/tsc',
  biome: 'node_modules/@biomejs/biome/bin/biome',
  vite: 'node_modules/vite/bin/vite.js',
  vitest: 'node_modules/vitest/vitest.mjs',
  check: 'scripts/check.mjs',
  look: 'scripts/look.mjs',
};

/**
 * Runs one of the project's tools. What it prints is shown as it comes, or kept and handed back.
 * @param {keyof typeof PROGRAMS} tool
 * @param {readonly string[]} args
 * @param {{ show?: boolean, env?: NodeJS.ProcessEnv }} options
 * @returns {Promise<{ ok: boolean, output: string }>}
 */
export const run = (tool, args, { show = false, env = {} } = {}) =>
  new Promise((resolve, reject) => {
    const out = show ? 'inherit' : 'pipe';
    const child = spawn(process.execPath, [root + PROGRAMS[tool], ...args], {
      cwd: root,
      stdio: ['ignore', out, out],
      env: { ...process.env, ...env },
    });
    let output = '';
    const keep = (/** @type {string} */ text) => {
      output += text;
    };
    child.stdout?.setEncoding('utf8').on('data', keep);
    child.stderr?.setEncoding('utf8').on('data', keep);
    child.on('error', reject).on('close', (code) => resolve({ ok: code === 0, output }));
  });
