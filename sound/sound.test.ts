import { expect, test } from 'vitest';
import { effectSamples, figures, type Sample, tuneSamples, voiceSamples } from './faults';

/** Half the game's rate: all of it is checked in a few seconds. */
const rate = 16000;

const faultsOf = (samples: readonly Sample[]): string[] =>
  samples.flatMap((sample) => figures(sample, rate).faults.map((fault) => `${sample.name} ${fault}`));

test.each([
  ['effect', effectSamples],
  ['voice', voiceSamples],
  ['tune', tuneSamples],
])('every %s is clean and as loud as the others', (_, samples) => {
  expect(faultsOf(samples)).toEqual([]);
});
