import { game, type Store, storeOn } from 'engine';
import type { SilentOutput } from 'engine/audio';
import { loudMixer, silentMixer } from 'sound';
import { endings } from './endings';

/** What a test's game finds around it; without a word, it is always the same. */
export interface Surroundings {
  /** For chance. */
  seed?: number;
  /** What the device has kept, by key. */
  stored?: Readonly<Record<string, string>>;
  /** When the game starts; its clock goes on from there. */
  date?: string;
  /** Of the canvas: phones have 1920 to 2340. Without a word it is that of the screen, if there is one. */
  height?: number;
  /** For somebody who plays in a browser and wants to hear it, and to read what it tells. */
  isLoud?: boolean;
}

export interface Records {
  readonly heard: SilentOutput;
  /** Lines written to the console. */
  readonly log: readonly string[];
  readonly stored: Readonly<Record<string, string>>;
}

/** An empty game with nothing of the real world in it. */
export const newGame = ({
  seed = 1,
  stored = {},
  date = '2026-03-02T10:00',
  height = game.usualHeight,
  isLoud = false,
}: Surroundings = {}): Records => {
  const start = new Date(date).getTime();
  const kept = { ...stored };
  game.reset({ now: () => start + game.time * 1000, random: chance(seed), store: storeIn(kept) });
  game.resize(height);
  const { mixer, output } = silentMixer(() => game.time);
  game.audio = isLoud ? loudMixer() : mixer;
  const { log, speakAgain } = writtenDown(isLoud);
  endings.push(() => {
    speakAgain();
    return [...game.audio.missing].map((clip) => `Nobody has the clip "${clip}"`);
  });
  return { heard: output, log, stored: kept };
};

const storeIn = (kept: Record<string, string>): Store =>
  storeOn({
    getItem: (key) => kept[key] ?? null,
    setItem: (key, text) => Object.assign(kept, { [key]: text }),
  });

/** The same row of numbers for the same seed, without a pattern that a level could show. */
export const chance = (seed: number) => {
  let state = seed;
  return (): number => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
};

const aloud = console.log;

const writtenDown = (isLoud: boolean) => {
  const log: string[] = [];
  console.log = (...words: unknown[]) => {
    log.push(words.join(' '));
    if (isLoud) aloud(...words);
  };
  const speakAgain = (): void => {
    console.log = aloud;
  };
  return { log, speakAgain };
};
