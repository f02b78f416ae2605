/** Brings the packages that the lock file names, where they are missing. It runs before there are any, so it needs nothing but Node. */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** @param {string} file @returns {Record<string, { version: string, optional?: boolean }>} */
const packagesIn = (file) => (existsSync(root + file) ? JSON.parse(readFileSync(root + file, 'utf8')).packages : {});

const isComplete = () => {
  const there = packagesIn('node_modules/.package-lock.json');
  // An optional package may be missing: it is for another kind of machine.
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => !path || (there[path] ? there[path].version === version : optional),
  );
};

const checkNode = () => {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major > 20 || (major === 20 && minor >= 19)) return;
  console.error(`This needs Node 20.19 or newer; here runs ${process.versions.node}. See https://nodejs.org`);
  process.exit(1);
};

export const install = () => {
  checkNode();
  if (isComplete()) return;
  console.log('Installing packages …');
  // "ci" would pull the folder away from under a server that still runs.
  const command = existsSync(`${root}node_modules`) ? ['install', '--no-save'] : ['ci'];
  const { status } = spawnSync('npm', [...command, '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status) process.exit(status);
};
