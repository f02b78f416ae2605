/**
 * Opens a level or a demo, plays touches if there are some, and writes pictures of it.
 * npm run look -- 516_21 --out /tmp/a 'wait 1' shot 'tap room/window' 'drag tokens room/window' 'wait 0.5' shot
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
        WHERE is the path of a node, or a point of the canvas: 540,960. EVENT is one that the game hears: FAIL_LAYER.
        Without "shot" there is one at the end.
--play  instead of steps: the level's own test plays it. One sheet shows its story in a dozen moments, and each has a picture of its own.
        It is the first case of the test; a part of its name after --play means another one.
--every SECONDS of the game between two moments
--out   where the pictures go: /tmp/a makes /tmp/a.png, or /tmp/a-1.png, /tmp/a-2.png ...
--size  720x1280, for one; --phone is a tall one`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    play: { type: 'boolean' },
    every: { type: 'string' },
    out: { type: 'string' },
    size: { type: 'string' },
    phone: { type: 'boolean' },
    port: { type: 'string', default: '6132' },
  },
});
const [name, ...steps] = positionals;
if (!name) {
  console.log(USAGE);
  process.exit(1);
}

const address = `http://localhost:${values.port}/look`;
const film = values.play && { part: steps.join(' '), every: Number(values.every ?? 0) };
if (!steps.length) steps.push('wait 0.5');
if (!steps.includes('shot')) steps.push('shot');
const order = JSON.stringify({ name, steps, film, size: values.size ?? (values.phone ? '390x844' : '540x960') });

/** One server serves all who look; it ends by itself when nobody does. */
const startServer = () => {
  install();
  mkdirSync(`${root}.cache`, { recursive: true });
  const log = openSync(`${root}.cache/look.log`, 'a');
  const env = { ...process.env, PORT: values.port };
  spawn(process.execPath, [`${root}scripts/look/server.mjs`], { cwd: root, detached: true, stdio: ['ignore', log, log], env }).unref();
};

const ask = async () => {
  for (let tries = 0; tries < 100; tries++) {
    try {
      return await fetch(address, { method: 'POST', headers: { 'content-type': 'application/json' }, body: order });
    } catch {
      if (tries % 50 === 0) startServer();
      await wait(200);
    }
  }
  throw new Error(`The server for pictures does not start; see ${root}.cache/look.log`);
};

/** @type {{ shots: string[], messages: string[], failure?: string }} */
const { shots, messages, failure } = await (await ask()).json();
const out = resolve(process.env.INIT_CWD ?? '.', values.out?.replace(/\.png$/, '') ?? join(tmpdir(), 'look', name.replaceAll('/', '-')));
mkdirSync(dirname(out), { recursive: true });
// The sheet of a film comes first, and has the plain name.
const first = film ? 0 : 1;
shots.forEach((shot, i) => {
  const file = `${out}${shots.length > 1 && i + first ? `-${i + first}` : ''}.png`;
  writeFileSync(file, shot, 'base64');
  console.log(file);
});
for (const message of messages) console.log(message);
if (failure) console.log(failure);
process.exitCode = failure ? 1 : 0;
