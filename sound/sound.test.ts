/*
 * Renders the clips of the game at a low rate and measures them. Ready sets of samples go through
 * `figures`, whose faults are collected as text, while a second check renders a few sounds itself
 * and compares their loudest moments as a small loudspeaker would give them.
 */
import { expect, test } from 'vitest';
import { Filter } from './core/filter';
import { effectSamples, figures, type Sample, tuneSamples, voiceSamples } from './faults';
import { render, type Sound } from './sounds';

/** Half the game's rate: all of it is checked in a few seconds. */
const rate = 16000;

/**
 * Puts the clip's name before each fault, so a failed comparison with the empty list shows which
 * clips to look at.
 */
const faultsOf = (samples: readonly Sample[]): string[] =>
  samples.flatMap((sample) => figures(sample, rate).faults.map((fault) => `${sample.name} ${fault}`));

test.each([
  ['effect', effectSamples],
  ['voice', voiceSamples],
  ['tune', tuneSamples],
])('every %s is clean and as loud as the others', (_, samples) => {
  expect(faultsOf(samples)).toEqual([]);
});

test('a phone, which plays no lows, makes deep sounds about as loud as high ones', () => {
  const sounds: Sound[] = [
    { effect: 'right' },
    { effect: 'plop' },
    { effect: 'knock' },
    { effect: 'knock', pitch: 0.6 },
    { effect: 'wrong' },
    { voice: '快跑！老师来了！', by: 'girl' },
    { voice: '快跑！老师来了！', by: 'boss' },
  ];
  const heard = sounds.map((sound) => {
    const loudspeaker = new Filter();
    // A new filter for each sound keeps the end of one from leaking into the next. Only its high
    // output is measured.
    loudspeaker.tune(450, 0.7, rate);
    const powers = [...render(sound, rate)].map((sample) => {
      loudspeaker.run(sample);
      return loudspeaker.high ** 2;
    });
    // The loudest fifth of a second.
    const sums = powers.map((_, i) => (i % 400 ? 0 : powers.slice(i, i + rate / 5).reduce((sum, power) => sum + power, 0)));
    // Windows start every 400 samples, 25 ms, and hold 3200. Sums serve as well as means, since
    // the equal length cancels in the difference below.
    return 10 * Math.log10(Math.max(...sums));
  });
  expect(Math.max(...heard) - Math.min(...heard)).toBeLessThan(4.5);
});
