/** Ten who play on their supper, and some who play. */
import { picture } from 'art';
import { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Held, Look, PoseName } from 'art/figure';
import { person } from 'art/people';
import type { Actor } from 'art/troupe';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * Stays fully opaque until 1 and fades by 1.4, the moment it is switched off, so it doesn't vanish
 * with a jump. The first key of active is what makes the trace visible, as its sprite starts
 * inactive.
 */
const falls = clip({ active: { 0: true, 1.4: false }, y: { 1.4: [-90, 'quadIn'] }, opacity: { 0: 1, 1: 1, 1.4: 0 } }, { onTop: true });
/**
 * For steam, which among the ten is the harp's alone: it goes up instead of down, fades in over
 * the first 0.3 and is gone by 1.6.
 */
const rises = clip({ active: { 0: true, 1.6: false }, y: { 1.6: 70 }, opacity: { 0: 0, 0.3: 1, 1: 1, 1.6: 0 } }, { onTop: true });

/**
 * Worn by the suppers and by the real players alike, so clothes don't tell them apart. The const
 * assertion keeps 'groom' a literal instead of widening it to string.
 */
const tails = { outfit: 'groom', dyes: {} } as const;
const gown = { outfit: 'dress', dyes: { main: 'ink', second: 'ink', trim: 'gold', legs: 'ink', shoes: 'ink' }, hat: null } as const;

/**
 * One musician whose instrument is food. The offsets in trace, food and before count from the
 * point in at, not from the hall. What is held stays apart from wears, so that the ending can
 * reuse the clothes without the instrument.
 */
interface Supper {
  who: Actor;
  at: readonly [x: number, y: number];
  wears: Partial<Look>;
  hold?: Look['hold'];
  plays: Partial<Pick<Figure, 'pose' | 'move' | 'mood'>>;
  /** What gives it away, and where. */
  trace: readonly [keyof typeof art.traces, x: number, y: number];
  /** Where a finger meets the supper: its middle above his feet, and its size. */
  food: readonly [x: number, y: number, width: number, height: number];
  /** Too large for hands. */
  before?: readonly [what: Picture, x: number, y: number];
}
/**
 * Where the feet of the two rows are. Only baton_1 has a height of its own, -176, for the podium.
 */
const [BACK, FRONT] = [52, -232];

/**
 * The keys become node names, and the ending looks its guests up by them. The number after the
 * underscore is that of the musician's line in lines.ts. For triangle_2, standing at (880, 52),
 * the food box has its middle at (954, 210) and so covers x 902 to 1006 and y 142 to 278 of the
 * hall.
 */
export const SUPPERS: Readonly<Record<string, Supper>> = {
  baton_1: {
    who: 'guard',
    at: [1080, -176],
    wears: tails,
    hold: { R: art.baton },
    plays: { pose: 'wave', mood: 'smug' },
    trace: ['crumbs', 90, 200],
    food: [101, 259, 72, 180],
  },
  triangle_2: {
    who: 'zombie',
    at: [880, BACK],
    wears: tails,
    hold: { R: art.triangle },
    plays: { pose: 'wave', mood: 'love' },
    trace: ['cheese', 90, 130],
    food: [74, 158, 104, 136],
  },
  horn_3: {
    who: 'heroine',
    at: [790, FRONT],
    wears: gown,
    hold: { R: art.horn },
    plays: { pose: 'hush' },
    trace: ['crumbs', 50, 140],
    food: [43, 146, 96, 112],
  },
  trumpet_4: {
    who: 'charmer',
    at: [1270, BACK],
    wears: tails,
    hold: { R: art.trumpet },
    plays: { pose: 'hush' },
    trace: ['drops', 100, 170],
    food: [66, 229, 96, 92],
  },
  harp_5: {
    who: 'mother',
    at: [440, BACK],
    wears: gown,
    plays: { pose: 'offer' },
    trace: ['steam', 110, 270],
    food: [126, 110, 146, 250],
    before: [art.harp, 116, -10],
  },
  piano_6: {
    who: 'granny',
    at: [220, FRONT],
    wears: gown,
    plays: { move: 'drum' },
    trace: ['crumbs', 40, 60],
    food: [0, 16, 264, 154],
    before: [art.piano, 0, -20],
  },
  drum_7: {
    who: 'boy',
    at: [1480, FRONT],
    wears: tails,
    plays: { move: 'drum' },
    trace: ['drops', 60, 60],
    food: [5, 23, 160, 110],
    before: [art.drum, 0, -6],
  },
  flute_8: {
    who: 'teacher',
    at: [1690, BACK],
    wears: gown,
    hold: { R: art.flute },
    plays: { pose: 'hush' },
    trace: ['drops', 90, 170],
    food: [80, 236, 164, 56],
  },
  cymbals_9: {
    who: 'grandpa',
    at: [1870, FRONT],
    wears: tails,
    hold: { L: art.cymbal, R: art.cymbal },
    plays: { pose: 'cheer' },
    trace: ['sesame', 100, 170],
    food: [1, 175, 256, 110],
    before: [art.hat, 104, 24],
  },
  violin_10: {
    who: 'father',
    at: [2050, BACK],
    wears: tails,
    hold: { R: art.violin },
    plays: { pose: 'think' },
    trace: ['slices', 60, 130],
    food: [30, 203, 134, 120],
  },
};

/**
 * Turns each entry into a node anchored at the feet, which is why the offsets can be measured from
 * there. The box named rect is apart from the body's 130 by 290, since food such as the piano's,
 * 264 wide, reaches beyond it. Whoever has no hold gets an empty one. The path given to BubbleAt
 * contains the names of the panorama and of the hall node, so renaming either in the scene means
 * changing it here.
 */
export const Suppers = (): Markup =>
  Object.entries(SUPPERS).map(
    ([
      name,
      {
        who,
        at: [x, y],
        wears,
        hold = {},
        plays,
        trace: [of, dx, dy],
        food: [fx, fy, width, height],
        before,
      },
    ]) => (
      <node name={name} x={x} y={y} width={130} height={290} anchorY={0}>
        <SpotCom />
        <node name="rect" x={fx} y={fy} width={width} height={height} />
        <Figure name="player" who={who} look={{ ...wears, hold }} {...plays} scale={0.76}>
          {/* Between other heads, words that move aside would be somebody else's; below the piano their tail would lie on its keys. */}
          {(name === 'triangle_2' || name === 'piano_6') && <BubbleAt firm place={`zi/picture/hall/${name}/words`} />}
        </Figure>
        <node name="words" x={-16} y={280} />
        {before && <Sprite name="before" picture={before[0]} x={before[1]} y={before[2]} scale={0.86} />}
        <Sprite name="trace" picture={art.traces[of]} x={dx} y={dy} active={false}>
          <ClipPlayer clips={{ sign: of === 'steam' ? rises : falls }} />
        </Sprite>
      </node>
    ),
  );

/**
 * Taken from the drawings: a new real instrument won't compile until POSES has a pose for it.
 */
type Instrument = keyof typeof art.real;
/**
 * 'carry' is more than a pose: player() takes it as the mark of an instrument that needs both
 * hands.
 */
const POSES: Readonly<Record<Instrument, PoseName>> = { trumpet: 'hush', saxophone: 'hush', violin: 'think', accordion: 'carry', banjo: 'carry' };

/** They hold still, and don't steam. */
export const PLAYERS: Readonly<Record<string, readonly [seed: number, x: number, y: number, plays: Instrument]>> = {
  saxophone0: [3, 70, BACK, 'saxophone'],
  trumpet0: [12, 270, BACK, 'trumpet'],
  violin0: [5, 670, BACK, 'violin'],
  accordion0: [21, 1085, BACK, 'accordion'],
  violin1: [9, 1490, BACK, 'violin'],
  banjo0: [30, 1870, BACK, 'banjo'],
  violin2: [14, 640, FRONT, 'violin'],
  saxophone1: [17, 1300, FRONT, 'saxophone'],
  banjo1: [38, 420, FRONT, 'banjo'],
  accordion1: [41, 2080, FRONT, 'accordion'],
};
/**
 * Draws a real musician as one finished picture; unlike a Figure it has no separate pose or mood
 * to change later.
 */
const player = (seed: number, plays: Instrument): Picture => {
  // Odd seeds are women in gowns, even ones men in tails: saxophone0 with 3 is a woman, trumpet0
  // with 12 a man. Changing a seed may therefore change the clothes too.
  const sex = seed % 2 ? 'f' : 'm';
  const held: Held = art.real[plays];
  const hold = POSES[plays] === 'carry' ? { both: held } : { R: held };
  return picture(person(extra(seed, { sex, age: 'adult', ...(sex === 'f' ? gown : tails), hold }), { pose: POSES[plays], mood: 'happy' }));
};
/**
 * These get no SpotCom, food box or trace, just a breathing clip. They share the hall node with
 * the suppers, so their names must differ from the keys of SUPPERS.
 */
export const Players = (): Markup =>
  Object.entries(PLAYERS).map(([name, [seed, x, y, plays]]) => (
    <Sprite name={name} picture={player(seed, plays)} x={x} y={y} scale={0.74}>
      <ClipPlayer usual="breathe" auto />
    </Sprite>
  ));
