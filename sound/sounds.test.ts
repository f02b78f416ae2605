/*
 * Checks the two promises that callers of sounds build on: a clip's length can be told before it
 * is made, and a level's clips can be loaded, played by name and released again through a mixer.
 */
import { expect, test } from 'vitest';
import { silentMixer } from './mixers';
import { type Line, render, type Sound, type Sounds, secondsOf, voices } from './sounds';

test.each<Sound>([
  { voice: '你怎么又把钥匙弄丢了？', by: 'mother' },
  { voice: '……', by: 'cat' },
  { effect: 'knock' },
  { effect: 'knock', pitch: 0.5 },
  { tune: 'victory' },
  { sing: '一闪一闪', by: 'girl', notes: 'c2 c2 g2 g2', chords: 'C' },
])('the length of $voice$effect$tune$sing is known without making it', (sound) => {
  // One digit of precision lets the two differ by less than 0.05 s, so rounding to whole samples
  // does no harm.
  expect(secondsOf(sound)).toBeCloseTo(render(sound, 32000).length / 32000, 1);
});

// The mixer reads `time` through the closure, so setting it to 1 moves the clock without waiting.
// By then the button has ended and the spoken line has not.
test('a level plays its own lines and the shared clips by name', async () => {
  let time = 0;
  const { mixer, output } = silentMixer(() => time);
  const lines: Line[] = [
    { by: 'girl', text: '谁吃了我的饼干？' },
    { by: 'dog', text: '汪？' },
  ];
  const sounds: Sounds = { ...voices('lv9_', lines), lv9_door: { effect: 'doorOpen' } };
  void mixer.load('9', sounds);
  expect(sounds.lv9_2).toEqual({ voice: '汪？', by: 'dog' });
  await mixer.voice('lv9_1');
  await mixer.effect('button');
  time = 1;
  expect(output.sounding()).toEqual(['lv9_1']);
  mixer.release('9');
  expect(await mixer.voice('lv9_2')).toBeNull();
});
