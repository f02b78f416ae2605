/*
 * Holds the gags that follow a wrong choice, as lists of cues, together with the clips and the
 * hidden nodes those cues call for. A cue finds its node by name and the clip by its key, so
 * "petal" with "falls" needs both the sprite in Mishaps and the player inside it. The hero's own
 * clips leave through moves and the bat's through snores, because their players are set up in the
 * scene. Chick is separate from Mishaps since it has to sit on the hero's fringe and move with
 * him.
 */
import { Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { Noise } from 'kits/story/Noise';
import { loops, petal } from './drawings';

/**
 * The remainder picks clop0 for even beats and clop1 for odd ones, so the sound changes sides.
 * With meanwhile set, the trot that follows in clatter goes along with it. That trot waits 0.32,
 * exactly the length of the clip, so clatter(8) makes 16 cues and about 2.6 seconds of hooves.
 */
const clops = (i: number): Cue => ({ who: `clop${i % 2}`, clip: 'heard', sound: 'lv651_10_clop', meanwhile: true });
/** As a horse would, on coffins. */
export const clatter = (times: number): Reaction =>
  Array.from({ length: times }, (_, i) => [clops(i), { who: 'hero', clip: 'trots', wait: 0.32 }]).flat();

/** What comes of things from a crypt. */
export const jokes = {
  mummy: [
    { who: 'loops', clip: 'tightens', meanwhile: true },
    { who: 'hero', clip: 'wound', sound: 'lv651_10_wind' },
    { who: 'hero', mood: 'dizzy', clip: 'totters' },
  ],
  wilted: [
    { who: 'petal', clip: 'falls' },
    { who: 'thud', clip: 'heard', sound: '110_4_8', meanwhile: true },
    { who: 'hero', mood: 'shocked', clip: 'jump' },
    { who: 'hero', mood: 'weepy' },
  ],
  nest: [
    { wait: 0.5 },
    { who: 'chick', clip: 'popIn', sound: 'lv651_10_crack' },
    { who: 'chick', clip: 'wobble', wait: 0.5 },
    { who: 'chick', look: 'front-facing-baby-chick', how: 'jelly', sound: 'lv651_10_cheep', meanwhile: true },
    { who: 'cheep', clip: 'heard', meanwhile: true },
    { who: 'hero', mood: 'love', clip: 'jelly' },
  ],
  paint: [
    { who: 'sheep', clip: 'grazes', sound: 'lv651_10_sheep', meanwhile: true },
    { wait: 0.7 },
    { who: 'bite', clip: 'heard', sound: '300_ef_eatL', meanwhile: true },
    { who: 'hero', mood: 'scared', clip: 'shake', wait: 0.8 },
    { who: 'bite', clip: 'heard', sound: '300_ef_eatL', meanwhile: true },
    { who: 'hero', clip: 'shake' },
  ],
  bat: [0, 1].flatMap(
    (): Reaction => [
      { who: 'snore', clip: 'heard', sound: 'lv651_10_snore', meanwhile: true },
      { who: 'hero/bat', clip: 'snores' },
    ],
  ),
  coffins: clatter(8),
} as const satisfies Record<string, Reaction>;

/** What he does with his whole body. */
export const moves = {
  wound: clip({ scaleX: { 0.12: -1, 0.24: 1, 0.36: -1, 0.48: 1, 0.6: -1, 0.72: 1, 0.84: -1, 0.96: 1 } }, { onTop: true }),
  totters: clip({ angle: { 0.3: 12, 0.8: -13, 1.2: 8, 1.5: 0 } }, { onTop: true }),
  trots: clip({ y: { 0.14: [34, 'quadOut'], 0.3: [0, 'quadIn'] }, angle: { 0.14: 6, 0.3: -4, 0.32: 0 } }, { onTop: true }),
};
/**
 * One breath, 1.3 seconds long, that ends at the size and angle it began with. The bat joke plays
 * it twice in a row, and any other end value would show as a jump between the two.
 */
export const snores = clip({ scale: { 0.6: [1.3, 'sineInOut'], 1.3: [1, 'sineInOut'] }, angle: { 0.6: 9, 1.3: 0 } }, { onTop: true });

/**
 * Turns the petal on at 0 and off at 2.6, as it is mounted hidden. It sways down until 1.3, lies
 * still at x 40, and fades from 2.2. Starting from the petal's place at y 192, a fall of 190 ends
 * at about 2, near the hero's feet.
 */
const falls = clip(
  {
    active: { 0: true, 2.6: false },
    x: { 0: 0, 0.35: [50, 'sineInOut'], 0.7: [-20, 'sineInOut'], 1.05: [60, 'sineInOut'], 1.3: 40 },
    y: { 0: 0, 1.3: -190 },
    angle: { 0: 0, 0.35: 50, 0.7: -40, 1.05: 50, 1.3: 90 },
    opacity: { 2.2: 1, 2.6: 0 },
  },
  { onTop: true },
);
/**
 * In by 0.6, three bites with the head down at 0.8, 1.2 and 1.6, and out again by 3. The repeated
 * x of 0 at 2.5 holds the sheep in place; without it, it would drift away while still eating.
 */
const grazes = clip(
  {
    active: { 0: true, 3: false },
    x: { 0: -300, 0.6: [0, 'quadOut'], 2.5: 0, 3: [-300, 'quadIn'] },
    angle: { 0.6: 0, 0.8: -14, 1: 4, 1.2: -14, 1.4: 4, 1.6: -14, 1.8: 4, 2: 0 },
  },
  { onTop: true },
);
/**
 * The loops narrow from 1.5 to 0.7 by 0.9 and are gone at 1.1. The mummy joke starts this with
 * meanwhile, so it covers the hero's turning in wound, which takes 0.96 seconds.
 */
const tightens = clip(
  {
    active: { 0: true, 1.1: false },
    scaleX: { 0: 1.5, 0.9: 0.7 },
    y: { 0: 60, 0.5: -40, 1: 20 },
    angle: { 0: -8, 0.5: 8, 1: -4 },
    opacity: { 0: 0, 0.1: 1, 0.9: 1, 1.1: 0 },
  },
  { onTop: true },
);
/** Beside him, on the road. */
export const Mishaps = (): Markup => (
  <>
    <Sprite name="petal" picture={petal} x={-14} y={192} active={false}>
      <ClipPlayer clips={{ falls }} />
    </Sprite>
    <Sprite name="loops" picture={loops} y={150} active={false}>
      <ClipPlayer clips={{ tightens }} />
    </Sprite>
    <Thing name="sheep" of="sheep" x={-136} y={-10} scale={1.7} active={false}>
      <ClipPlayer clips={{ grazes }} />
    </Thing>
    <Noise name="thud" text="咚！" x={110} y={20} />
    <Noise name="cheep" text="叽！" x={120} y={400} />
    <Noise name="bite" text="吧唧" x={-130} y={270} />
    <Noise name="snore" text="呼噜" x={-120} y={230} />
    <Noise name="clop0" text="嘚" x={-110} y={10} />
    <Noise name="clop1" text="嘚" x={110} y={30} />
  </>
);
/** In the nest on his head. */
export const Chick = (): Markup => (
  <Prop name="chick" of="hatching-chick" size={104} isCentred y={166} active={false}>
    <Worn on="fringe" />
  </Prop>
);
