/**
 * Opens a level or a demo, plays touches if there are some, and writes pictures of it.
 * npm run look -- 516_21 --sheet --out /tmp/a 'wait 1' shot 'drag nan window' 'wait 1' shot
 * npm run look -- 516_21 --play
 */
import { spawn } from 'node:child_process';
import { mkdirSync, openSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { install, root } from './install.mjs';

const USAGE = `npm run look -- NAME [options] [steps]

NAME    a level (516_21), a demo (kits/drag/Draggable) or a screen (shell/level)
steps   shot | wait SECONDS | until NODE | tap WHERE | hold WHERE SECONDS | drag FROM TO | swipe WHERE left|right|up|down | tell EVENT
        press WHERE | move WHERE | lift | drive THINGS COLOUR SECONDS [EVERY]
        "drive" plays a runner: it catches these things, takes gates of this colour, and takes a picture every so many seconds.
        WHERE is the path of a node, or a point of the canvas: 540,960 is the middle, 540,1900 near the top, as y goes up.
        EVENT is one that the game hears: FAIL_LAYER.
        Without "shot" there is one at the end.
--sheet  puts all shots side by side on one more picture, each below the touches that led to it
--icon   shows the level's icon, large and as on the level list
--play   instead of steps: the level's own test plays it. One sheet shows its story in a dozen moments, and each has a picture of its own.
         It is the first case of the test; a part of its name after --play means another one.
--answers  with --play: what is seen 0.6 s and 1.7 s after each touch and each new line, to find jokes that nobody can make out
--every  SECONDS of the game between two moments
--from   SECOND at which the pictures begin
--last   shows only so many SECONDS before the end
--out    where the pictures go: /tmp/a makes /tmp/a.png, or /tmp/a-1.png, /tmp/a-2.png ...
--size   720x1280, for one; --phone is a tall one
--large  finer pictures, which take twice as long
--port   of the server that takes the pictures: whoever works beside others takes one of his own`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    play: { type: 'boolean' },
    answers: { type: 'boolean' },
    every: { type: 'string' },
    from: { type: 'string' },
    last: { type: 'string' },
    sheet: { type: 'boolean' },
    icon: { type: 'boolean' },
    help: { type: 'boolean', short: 'h' },
    out: { type: 'string' },
    size: { type: 'string' },
    phone: { type: 'boolean' },
    large: { type: 'boolean' },
    port: { type: 'string', default: '6132' },
  },
});
/**
 * A step with blanks must be quoted in the shell to arrive as one: 'wait 1' is a step, wait 1
 * would be two.
 */
const [name, ...steps] = positionals;
if (!name || values.help) {
  console.log(USAGE);
  process.exit(values.help ? 0 : 1);
}

const address = `http://localhost:${values.port}/look`;
/** @param {string | undefined} seconds */
const number = (seconds) => (seconds === undefined ? undefined : Number(seconds));
const { every, from, last } = values;
/**
 * With --play the remaining words are no steps but a part of the test's name. They must be joined
 * before the defaults below are added, or "wait 0.5" would end up in that name. Without --play,
 * film is undefined, and JSON leaves it out.
 */
const film = values.play && { part: steps.join(' '), every: number(every), from: number(from), last: number(last), answers: values.answers };
// With no steps at all, the order becomes: wait 0.5, shot.
if (!steps.length) steps.push('wait 0.5');
if (!steps.includes('shot')) steps.push('shot');
// Stays last, behind the shot that may just have been added, so that the sheet follows all shots.
if (values.sheet) steps.push('sheet');
/**
 * Made once, as ask() may send it many times. A given --size wins over --phone.
 */
const order = JSON.stringify({
  name: values.icon ? `look/icon?${name}` : name,
  steps,
  film,
  size: values.size ?? (values.phone ? '390x844' : '540x960'),
  isLarge: values.large ?? false,
});

/** One server serves all who look; it ends by itself when nobody does. */
const startServer = () => {
  // The server needs the packages, while this script runs on Node alone; so they are only checked
  // when a server has to be started.
  install();
  mkdirSync(`${root}.cache`, { recursive: true });
  const log = openSync(`${root}.cache/look.log`, 'a');
  const env = { ...process.env, PORT: values.port };
  // Detached, with its output going to a file and without a reference held here, the server can
  // outlive this command and serve the next one.
  spawn(process.execPath, [`${root}scripts/look/server.mjs`], { cwd: root, detached: true, stdio: ['ignore', log, log], env }).unref();
};

const ask = async () => {
  // A hundred tries with pauses of 0.2 s: about 20 seconds for a server to come up.
  for (let tries = 0; tries < 100; tries++) {
    try {
      // Any answer ends the loop, even one with an error status, as fetch only rejects when the
      // request itself fails. The await keeps such a rejection inside this try.
      return await fetch(address, { method: 'POST', headers: { 'content-type': 'application/json' }, body: order });
    } catch {
      // Asking comes first, so a server that runs already is used. One is started after the first
      // failure, and once more after the 51st, some ten seconds later.
      if (tries % 50 === 0) startServer();
      await wait(200);
    }
  }
  throw new Error(`The server for pictures does not start; see ${root}.cache/look.log`);
};

/** @type {{ shots: string[], messages: string[], failure?: string }} */
const { shots, messages, failure } = await (await ask()).json();
/**
 * npm runs scripts in the package's folder and keeps the caller's in INIT_CWD; a relative --out is
 * meant from there. The ending is cut off because numbers go before it. Without --out, shell/level
 * becomes look/shell-level in the system's temporary folder.
 */
const out = resolve(process.env.INIT_CWD ?? '.', values.out?.replace(/\.png$/, '') ?? join(tmpdir(), 'look', name.replaceAll('/', '-')));
mkdirSync(dirname(out), { recursive: true });
// A sheet comes first, and has the plain name.
const first = film || values.sheet ? 0 : 1;
// Three shots give -1, -2 and -3. With a sheet in front, the same files are the plain name, -1 and
// -2, so number 1 is still the first shot. A single picture has no number.
shots.forEach((shot, i) => {
  const file = `${out}${shots.length > 1 && i + first ? `-${i + first}` : ''}.png`;
  writeFileSync(file, shot, 'base64');
  console.log(file);
});
// Complaints are only printed; the exit code depends on failure alone. Pictures are written before
// either, so those that were taken remain even if the look failed.
for (const message of messages) console.log(message);
if (failure) console.log(failure);
process.exitCode = failure ? 1 : 0;
