/*
 * Checks which clips reach the output when sounds are asked for through the audio services. Each
 * test gets a new silent output behind a real mixer, which records names instead of playing them,
 * and newly initialised player data. The expectations then read that record: what was started, or
 * what is still sounding.
 */
import { game } from 'engine';
import { Mixer, SilentOutput } from 'engine/audio';
import { beforeEach, expect, test } from 'vitest';
import { AudioMag, AudioManager, hearButtons } from './AudioManager';
import { GameData } from './state/GameData';

let output: SilentOutput;

beforeEach(() => {
  output = new SilentOutput(() => game.time);
  game.audio = new Mixer(output);
  void game.audio.load('shell', { bg_2: {}, button: {}, lv1_kb: {}, lv1_1: {}, lv1_2: {} });
  GameData.onInit();
});

test('what the player has switched off, and what nobody knows, plays nothing and holds nobody up', async () => {
  Object.assign(GameData.localData, { musicSwitch: false, effectSwitch: false });
  expect([await AudioManager.playMusic('bg_2'), await AudioManager.playEffect('button'), await AudioManager.playEffect1('button')]).toEqual([
    null,
    null,
    null,
  ]);
  // Effects are on again here, so the nulls below come from the unknown name and not from the
  // switch.
  GameData.onInit();
  expect([await AudioManager.playEffect('nobody'), await AudioManager.getAudioClip('nobody')]).toEqual([null, null]);
  expect(output.names()).toEqual([]);
});

test('of two tunes the later one plays', async () => {
  // Not awaited, so the second request arrives while the first is still open; the first then gives
  // null.
  const first = AudioManager.playMusic('bg_2');
  await AudioManager.playMusic('lv1_kb');
  expect([await first, output.names('music')]).toEqual([null, ['lv1_kb']]);
});

test('a spoken line gives way to the next one, effects go on', async () => {
  await AudioManager.playEffect('button', true);
  await AudioManager.playEffect1('lv1_1');
  // Stops only the voice; the looping button goes on.
  AudioManager.pausesound();
  await AudioManager.playEffect1('lv1_2');
  expect(output.sounding()).toEqual(['button', 'lv1_2']);
});

test('a path names a clip by its end', async () => {
  // Empty parts of a path are dropped, so the slash at the end does no harm.
  AudioMag.playSound('Sound/lv1/lv1_1/');
  AudioMag.playSound('lv1_1');
  // playSound returns nothing to wait for, so pending promises get a turn here.
  await Promise.resolve().then(() => {});
  await AudioManager.playEffect('button');
  expect(output.names()).toEqual(['lv1_1', 'lv1_1', 'button']);
});

test('a button sounds once, and only while effects are on', async () => {
  hearButtons();
  // The second call must not add a second listener, or one press would sound twice.
  hearButtons();
  game.events.emit('buttonSound', 'button');
  GameData.localData.effectSwitch = false;
  game.events.emit('buttonSound', 'button');
  await Promise.resolve();
  await Promise.resolve();
  expect(output.names()).toEqual(['button']);
});
