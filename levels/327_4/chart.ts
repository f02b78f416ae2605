/** The song and its notes. */

export interface Note {
  /** The colour, which is also the number of its button. */
  type: number;
}
export const trackList = [{ name: '327_4_1', totalTime: 77.5 }] as const;
/** Units that a note goes in a second of the chart. */
export const noteSpeed = 520;

/** The chart goes slower than its tune, of which beat n falls at 0.25 s + n * 77.5 / 168. */
const BEAT = { chart: 0.2765, tune: 77.5 / 168 };
const chartBeat = (n: number): number => 0.18 + n * BEAT.chart;
/** The chart's clock, for a place in the tune. */
export const chartTime = (place: number): number => chartBeat((place - 0.25) / BEAT.tune);
/** The place in the tune, for a time on the chart's clock. */
export const tunePlace = (time: number): number => 0.25 + ((time - 0.18) / BEAT.chart) * BEAT.tune;

const every = (first: number, last: number, step: number): number[] => Array.from({ length: (last - first) / step + 1 }, (_, i) => first + i * step);
const PARTS: readonly (readonly [beats: readonly number[], types: string])[] = [
  [every(4, 40, 2), '0201100 2010 0201 1022'],
  [every(41, 102, 1), '000 0011 0011 0002 0011 0022 0011 0011 0002 1100 2200 0011 0011 0022 1100 022'],
  [every(104, 140, 2), '0110 0220 0110 0220 112'],
  [[...every(141, 146, 1), 148, 150, 152, ...every(153, 156, 1), 158, 160, ...every(162, 166, 1)], '000111 020 0011 02 21212'],
];
/** Played by hand, a hair beside the beat. */
const BY_HAND: Readonly<Record<number, number>> = {
  6: 1.85,
  8: 2.4,
  10: 2.98,
  12: 3.49,
  14: 4.02,
  162: 44.95,
  163: 45.23,
  164: 45.52,
  165: 45.79,
  166: 46.07,
};

/** By its time on the chart's clock, in order. */
export const triggerConfig: Readonly<Record<string, Note>> = Object.fromEntries(
  PARTS.flatMap(([beats, types]) =>
    [...types.replaceAll(' ', '')].map((type, i) => {
      const beat = beats[i] ?? 0;
      return [(BY_HAND[beat] ?? chartBeat(beat)).toFixed(2), { type: Number(type) }] as const;
    }),
  ),
);
