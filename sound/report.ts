/**
 * Prints the figures of every sound, and writes them all as WAV files if it is given a folder:
 * npx rolldown sound/report.ts --platform node -o /tmp/report.mjs && node /tmp/report.mjs /tmp/sounds
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import type { Samples } from './core/signal';
import { effectSamples, examine, tuneSamples, voiceSamples } from './faults';
import { render } from './sounds';

/**
 * Rendering, measuring and the WAV header must all use this same rate.
 */
const rate = 32000;
const folder = process.argv[2];

/**
 * Packs the samples as mono 16-bit PCM: a header of 44 bytes, then two bytes for each sample, low
 * byte first.
 */
function wav(samples: Samples): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  // The four spaces keep room for the size, which the next line writes over them, so this order
  // matters.
  file.write('RIFF    WAVEfmt ');
  // The size leaves out the first 8 bytes, hence 36 and not 44.
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, i) => {
    // Samples must lie within -1 to 1: 0.5 becomes 16384, but 1.1 would give 36044, for which
    // writeInt16LE throws.
    file.writeInt16LE(Math.round(sample * 32767), 44 + i * 2);
  });
  return file;
}

if (folder) mkdirSync(folder, { recursive: true });
console.log('name            seconds   peak    LUFS  times real time');
for (const sample of [...effectSamples, ...voiceSamples, ...tuneSamples]) {
  const begun = performance.now();
  const samples = render(sample.sound, rate);
  // Taken before examine runs, so only rendering is timed: 2 seconds of sound made in 0.1 seconds
  // gives 20.
  const speed = samples.length / rate / ((performance.now() - begun) / 1000);
  const { seconds, peak, loudness, faults } = examine(sample, samples, rate);
  const columns = [seconds.toFixed(2).padStart(7), peak.toFixed(2).padStart(6), loudness.toFixed(1).padStart(7), speed.toFixed(0).padStart(6)];
  console.log(sample.name.padEnd(15), ...columns, faults.join(', '));
  // The first key of the sound (effect, voice or tune) becomes the prefix, which keeps equal names
  // of different kinds apart. For voices this relies on voice being written before by.
  if (folder) writeFileSync(`${folder}/${Object.keys(sample.sound)[0]}-${sample.name}.wav`, wav(samples));
}
