/*
 * Drives a `Mixer` over a `SilentOutput`, which records each sound against a clock that the tests
 * turn by hand. Setting `time` moves that clock and runs no code, so lengths and places follow
 * from plain sums. Requests begin a microtask after the call, so a test awaits them, or
 * `handled()`, before it looks at what sounds.
 */
import { beforeEach, expect, test } from 'vitest';
import { Mixer } from './Mixer';
import { SilentOutput } from './SilentOutput';

let time = 0;
let output: SilentOutput;
let audio: Mixer;
/** Lets a handler return: only then begins what it asked for. */
const handled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  time = 0;
  output = new SilentOutput(
    () => time,
    (recipe) => (recipe as { lasts: number }).lasts,
  );
  audio = new Mixer(output);
  void audio.load('shell', { home: { lasts: 60 }, knock: { lasts: 1 }, rain: { lasts: 2 } });
  void audio.load('level', { dance: { lasts: 77 }, hello: { lasts: 3 }, bye: { lasts: 2 } });
});

test('a test can tell what was heard, when and for how long', async () => {
  const id = await audio.effect('knock');
  time = 0.4;
  const rain = await audio.effect('rain', { loops: true });
  time = 5;
  audio.stop(rain);
  time = 6;
  // The knock ends by its own length, at 0 + 1; the looping rain has no end until it is stopped at
  // 5.
  expect(output.played.map(({ name, request, at, until }) => [name, request.id, at, until])).toEqual([
    ['knock', id, 0, 1],
    ['rain', rain, 0.4, 5],
  ]);
  expect(output.sounding()).toEqual([]);
});

test('ids that stand for nothing can be stopped', async () => {
  const id = await audio.effect('knock');
  time = 3;
  for (const any of [null, undefined, -1, 0, id]) audio.stop(any);
  expect(output.played[0]?.until).toBe(1);
});

test('an unknown clip is silence, not an endless wait', async () => {
  expect(await audio.effect('nobody')).toBeNull();
  // Clips are looked up as own properties only, so a name that every object inherits counts as
  // unknown too.
  expect(await audio.voice('toString')).toBeNull();
  expect(await audio.music('nobody')).toBeNull();
  expect(audio.seconds('nobody')).toBeNull();
  expect(output.played).toEqual([]);
  // A set keeps `nobody` once although an effect and a tune asked for it; `seconds` adds nothing.
  expect([...audio.missing]).toEqual(['nobody', 'toString']);
});

test('stopping all effects spares what is asked for in the same handler, before or after', async () => {
  await audio.effect('rain', { loops: true });
  void audio.effect('knock');
  // The knock isn't playing yet, so only the rain is stopped.
  audio.stopEffects();
  void audio.voice('hello');
  await handled();
  expect(output.sounding()).toEqual(['knock', 'hello']);
});

test('of two lines in one handler only the last is spoken, and effects go on under it', async () => {
  await audio.effect('rain', { loops: true });
  await audio.voice('bye');
  audio.stopVoice();
  void audio.voice('hello');
  audio.stopVoice();
  void audio.voice('bye');
  await handled();
  expect(output.sounding()).toEqual(['rain', 'bye']);
  // `hello` never reached the output: the second `stopVoice` changed the count it compares after
  // its wait.
  expect(output.names('voice')).toEqual(['bye', 'bye']);
});

test('the newest tune wins, and the same one goes on where it is', async () => {
  const first = audio.music('home');
  const second = audio.music('dance');
  expect(await first).toBeNull();
  expect(await second).toBe(output.played[0]?.request.id);
  time = 100;
  expect(await audio.music('dance')).toBe(await second);
  expect(output.names('music')).toEqual(['dance']);
  // The tune began at 0 and loops after 77 seconds: 100 - 77 = 23.
  expect(audio.musicPlace).toBe(23);
  // Giving `from`, even 0, starts a tune afresh that would otherwise go on.
  await audio.music('dance', { from: 0 });
  expect(audio.musicPlace).toBe(0);
  await audio.music('home');
  expect(output.sounding('music')).toEqual(['home']);
  const late = audio.music('dance');
  audio.stopMusic();
  expect([await late, audio.musicPlace]).toEqual([null, null]);
});

test('held music keeps its place', async () => {
  await audio.music('home');
  time = 10;
  audio.pause('music');
  await audio.effect('rain', { loops: true });
  time = 25;
  expect(audio.musicPlace).toBe(10);
  audio.resume();
  time = 26;
  // Held from 10 to 25, its start moves on by 15: 26 - 15 = 11.
  expect(audio.musicPlace).toBe(11);
  audio.seekMusic(50);
  expect(audio.musicPlace).toBe(50);
});

test('the newest clip of a name counts until its bundle goes', () => {
  void audio.load('guest', { knock: { lasts: 9 }, tango: { lasts: 30 } });
  // Both bundles have a `knock`; the one loaded last hides the other until its release.
  expect(audio.seconds('knock')).toBe(9);
  audio.release('guest');
  expect([audio.seconds('knock'), audio.has('tango')]).toEqual([1, false]);
});

test('volumes stay within their bounds', () => {
  audio.setVolume('music', 1.3);
  audio.setVolume('effects', -1);
  expect(output.volume).toEqual({ music: 1, effects: 0 });
});
