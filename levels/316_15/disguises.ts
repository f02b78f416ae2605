/** What the ladies and the guard put on, as changes of a look. */
import type { Held, Look } from 'art/figure/types';
import { TONES, type Tone } from 'art/palette';
import { drawPiece } from 'art/piece';
import { prop } from 'art/props';
import { find } from 'art/registry';
import { at, box, dot, flip, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { ThingName } from 'art/things';
import { shoe } from './drawings';

/**
 * These tones colour what is drawn here by hand; pieces that come from the registry take a tone by
 * name instead.
 */
const { white, yellow, red, sky, blue, orange } = TONES;

/**
 * A registered thing as bare drawing, so that it can be moved, scaled and joined with other
 * shapes. Without a look or tone the piece is asked for with both undefined.
 */
const thing = (name: ThingName, look?: string, tone?: Tone): Svg => drawPiece(find('things', name), { look, tone });
/**
 * Gathers its pieces into one list under a single key. Two spreads of it in the same look would
 * leave only the second, so whoever wears two pieces, as the dinosaur does, names both in one
 * call.
 */
const sewn = (...all: NonNullable<Look['sewn']>): Partial<Look> => ({ sewn: all });
/**
 * Art is drawn around 0, 0 in a space of 200 and shrunk into a box of 32, whose middle is 16, 16.
 * The grip counts in the small box: the mirror's handle runs from 30 to 96, which becomes about
 * 20.8 to 31.4, so a grip at 27 lies on it.
 */
const inHand = (art: Svg, size: number, grip: readonly [number, number] = [16, 16]): Held => ({ art: at(16, 16, art, 32 / 200), size, grip });

/** Whom he sees in it is the joke, and so it is large. */
export const mirror: Held = inHand(
  box(-9, 30, 18, 66, orange.dark, 9) +
    dot(0, -20, 66, orange.base) +
    dot(0, -20, 56, sky.base) +
    at(0, -26, thing('stageWig', 'curly', 'white'), 0.62) +
    at(0, -20, thing('faceMask'), 0.52),
  128,
  [16, 27],
);
/**
 * Held below its middle: 22 in the small box is 37.5 units under the centre of the drawing.
 */
const card = inHand(thing('guestCard'), 118, [16, 22]);

// The ladies
/** A skirt full of garlic. */
const balloon: Svg =
  path('M-28 -8C-110 0 -116 92 -70 112Q0 130 70 112C116 92 110 0 28 -8Z', sky.dark) +
  path('M-26 -6C-100 4 -104 84 -64 104Q0 118 48 108C84 90 82 6 24 -6Z', sky.base) +
  line('M-54 22Q-74 50 -58 86M-6 12Q-14 60 -6 104M40 22Q54 54 42 92', sky.dark, 5);
/** In its own shell, as that is all one sees of a soup. */
const soup: Svg =
  line('M-34 -62q-12 -14 0 -28t0 -28M0 -66q-12 -14 0 -28t0 -28M34 -62q-12 -14 0 -28t0 -28', white.light, 9) +
  path('M-88 -34Q-98 74 0 78T88 -34Z', orange.base) +
  path('M-34 -34Q-44 60 0 78T34 -34Z', orange.light) +
  oval(0, -34, 88, 24, orange.dark) +
  oval(0, -32, 72, 16, yellow.base);
/**
 * Its base lies at 0 and it rises into negative y, so the shift of -100 in the rooster's look says
 * where it sits on the head.
 */
const comb: Svg =
  path('M-34 0Q-46 -34 -22 -34Q-14 -60 4 -44Q20 -66 30 -38Q52 -38 38 0Q0 12 -34 0Z', red.base) +
  path('M-20 -4Q-24 -22 -10 -24Q0 -10 -4 0Z', red.light);

/**
 * Each key is put on by a cue in reactionsOf; garlic needs two, one after the other. An empty hold
 * is a change in itself, while a hold left out says nothing about the hands. The check by
 * satisfies keeps the exact keys, so a misspelt disguise fails to compile.
 */
export const LADY = {
  // The guard asks for the other one.
  guest: { extras: ['shades'], hold: { L: card, R: shoe } },
  garlic: { hold: { R: inHand(at(0, 0, thing('garlicBulb'), 1.6), 66) } },
  balloon: { hold: {}, ...sewn({ bone: 'hip', art: balloon, isHigh: false }) },
  courier: {
    hat: null,
    hold: { both: inHand(soup, 150, [16, 12]) },
    ...sewn({ bone: 'fringe', art: at(0, -54, thing('riderHelmet', 'open')), isHigh: true }),
  },
  dinosaur: {
    hat: null,
    hold: {},
    ...sewn(
      { bone: 'root', art: at(0, 0, thing('dinoSuit'), 1.06), isHigh: false },
      { bone: 'face', art: at(0, -34, thing('dinoHood')), isHigh: true },
    ),
  },
  rooster: { hold: {}, ...sewn({ bone: 'fringe', art: at(0, -100, comb), isHigh: true }) },
  gunner: { hold: { R: { ...inHand(flip(prop('water-pistol', 190)), 96, [10, 22]), tool: true } } },
} satisfies Record<string, Partial<Look>>;

// The guard
const medal = (x: number, y: number): Svg => at(x, y, path('M-8 -20H8L4 0H-4Z', red.base) + dot(0, 6, 11, yellow.base) + dot(0, 6, 6, yellow.light));
/**
 * Ten petals, 36 degrees apart, close the circle. They reach from 14 to 42 from the middle, and
 * the white disc of 27, drawn after them, hides their inner ends.
 */
const rosette: Svg =
  path('M-16 10L-24 62L-6 50L0 20L6 50L24 62L16 10Z', blue.dark) +
  times(10, (i) => at(0, 0, oval(0, -28, 12, 14, blue.base), 1, i * 36)) +
  dot(0, 0, 27, white.light) +
  write(0, 1, lettering('2'), { size: 40, fill: blue.dark });
/**
 * Rows of x, y and radius: the first five hang around the chin, the rest lie on the head. Each
 * bubble gets a shade of half its size, moved by 6 and 6, which is about 8.5 aslant. Even the
 * smallest, 18, still holds its shade, as 8.5 + 9 is less; below 17 it would stick out.
 */
const foam: Svg = [
  [-46, -14, 24],
  [-30, 4, 26],
  [0, 12, 28],
  [30, 4, 26],
  [46, -14, 24],
  [-40, -96, 26],
  [-14, -112, 30],
  [20, -112, 28],
  [44, -94, 24],
  [4, -140, 18],
]
  .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light) + dot(x + 6, y + 6, r * 0.5, sky.light))
  .join('');
/**
 * The yellow brim begins with the same curve that ends the blue shape, so the two have to be
 * changed together or a gap opens between them.
 */
const cocked: Svg =
  path('M-78 -70Q-70 -128 0 -134Q70 -128 78 -70Q0 -96 -78 -70Z', blue.deep) +
  path('M-78 -70Q0 -96 78 -70L76 -60Q0 -86 -76 -60Z', yellow.base) +
  path('M-14 -134Q-20 -176 8 -180Q30 -164 12 -132Z', red.base);
/**
 * Only the place depends on the side, -1 or 1; the piece is the same left and right, with its
 * fringes at -16, -8, 0, 8 and 16.
 */
const epaulette = (s: number): Svg =>
  at(s * 40, -66, box(-22, -8, 44, 16, yellow.base, 8) + times(5, (i) => line(`M${-16 + i * 8} 6V20`, yellow.dark, 5)));

/**
 * These keys return as look names in the guard's cues in reactionsOf. The count wears the curly
 * white wig and the mask that his mirror shows, so a change to one belongs in the other too.
 */
export const GUARD = {
  loser: { hold: {}, ...sewn({ bone: 'chest', art: at(20, -44, rosette), isHigh: true }) },
  foamed: { hat: null, hold: {}, ...sewn({ bone: 'face', art: foam, isHigh: true }) },
  count: {
    hat: null,
    hold: { L: mirror },
    ...sewn(
      { bone: 'face', art: at(0, -52, thing('stageWig', 'curly', 'white')), isHigh: true },
      { bone: 'face', art: at(0, -44, thing('faceMask')), isHigh: true },
    ),
  },
  general: {
    hat: null,
    hold: {},
    ...sewn(
      { bone: 'chest', art: epaulette(-1) + epaulette(1) + medal(-22, -40) + medal(0, -36) + medal(22, -40) },
      { bone: 'fringe', art: cocked, isHigh: true },
    ),
  },
  // On the side where the screen doesn't end.
  sleeper: { hold: { L: inHand(prop('glass-of-milk', 180), 96, [16, 20]) } },
} satisfies Record<string, Partial<Look>>;
