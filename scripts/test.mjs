/** Everything that must hold: types, lint, the headless tests, the build, and the built game in a real browser. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installBrowser, NO_BROWSER } from './browser.mjs';
import { install } from './install.mjs';
import { run } from './run.mjs';

/** @param {string} file */
const countIn = (file) => {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(file, 'utf8'));
    return { passed: Number(numPassedTests), failed: Number(numFailedTests) };
  } catch {
    return { passed: 0, failed: 0 };
  }
};

install();
const browser = installBrowser();
const folder = mkdtempSync(join(tmpdir(), 'game-test-'));
const counts = join(folder, 'counts.json');

const [check, tests] = await Promise.all([
  run('check', []),
  run('vitest', ['run', '--reporter=default', '--reporter=json', `--outputFile.json=${counts}`], { show: true }),
]);
const { passed, failed } = countIn(counts);
rmSync(folder, { recursive: true });

console.log(check.output);
if (!browser) console.log(`${NO_BROWSER}\n`);
// Types and lint count as one test. Vitest can fail without a failed test: when a file does not load, for one.
const failures = Math.max(failed, tests.ok ? 0 : 1) + (check.ok ? 0 : 1);
console.log(`${passed + (check.ok ? 1 : 0)} passed, ${failures} failed`);
process.exitCode = failures ? 1 : 0;
