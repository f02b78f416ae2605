/** A circus ring by night, and too many people in it. */
import { picture } from 'art';
import type { MoodName, PoseName } from 'art/figure';
import { ROLE, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

const { violet, red, cream, yellow, orange, sand, wood, walnut, white, ink, pink, grey, sky } = TONES;

// the tent
const BENCHES = [-420, -348, -276] as const;
/**
 * The number decides the looks, so the crowd is the same each time: the radius is 21, 23 or 25,
 * and every fourth wears a hat. In the second row 3 is added, so its third head is number 5, with
 * radius 25 and a hat.
 */
const head = (x: number, y: number, i: number): Svg =>
  at(
    x,
    y,
    dot(0, 0, 21 + (i % 3) * 2, violet.deep) +
      (i % 4 === 1 ? path('M-24 -8Q0 -40 24 -8Z', violet.deep) : '') +
      path('M-34 44Q-30 16 0 16T34 44Z', violet.deep),
  );
/**
 * Both sets of stripes meet at one point high above; the second fills the gaps of 40 that the
 * first leaves. They end at -440, and the stand painted over them begins at -470 to -450, which
 * hides their lower ends. The rows go from back to front, each bench after its own heads, so that
 * it covers the shoulders. The middle row is moved by 36, half the distance between two heads.
 */
export const tent = picture(
  box(-400, -900, 800, 1800, violet.dark) +
    times(15, (i) => path(`M0 -980L${-560 + i * 80} -440H${-520 + i * 80}Z`, i % 2 ? cream.dark : red.dark)) +
    times(14, (i) => path(`M0 -980L${-520 + i * 80} -440H${-480 + i * 80}Z`, i % 2 ? red.base : cream.base, 'opacity=".75"')) +
    path('M-400 -470Q0 -430 400 -470V-100H-400Z', violet.dark) +
    BENCHES.map(
      (y, row) =>
        times(11, (i) => head(-360 + i * 72 + (row % 2) * 36, y - 6, i + row * 3)) +
        path(`M-400 ${y + 26}Q0 ${y + 42} 400 ${y + 26}v26Q0 ${y + 68} -400 ${y + 52}Z`, row % 2 ? violet.base : violet.dark),
    ).join(''),
);
/**
 * The flecks look strewn but are reckoned from their number, so they stay where they are. Number 6
 * gives 834 % 740 = 94 and 498 % 420 = 78, which puts it at -276, -42. The remainders keep them
 * between -120 and 299, within the light sand.
 */
export const ring = picture(
  path('M-400 -170Q0 -250 400 -170V700H-400Z', sand.dark) +
    path('M-400 -158Q0 -238 400 -158V300H-400Z', sand.base) +
    times(24, (i) => oval(-370 + ((i * 139) % 740), -120 + ((i * 83) % 420), 12, 3.5, wood.base, 'opacity=".5"')),
);
const spot = path('M-400 -960L-364 -960L196 120C190 200 -80 210 -96 130Z', yellow.light, 'opacity=".26"');
export const lights = flat(pair(spot));
const bold = { size: 42, fill: red.deep };
/**
 * 108 at both ends and 130 in the middle, for pennant 5. This follows the sagging yellow rim,
 * whose lower edge runs from 100 to 118.
 */
const droop = (i: number): number => 108 + Math.sin((i / 10) * 3.14) * 22;
/** How she is told from them: a word on each pennant. */
const rule = (i: number, word: Svg): Svg => at(-369 + i * 74, droop(i) + 32, word);
/**
 * Eleven pennants, of which 1 to 7 carry a word. Pennant 1 begins at -330 and is 70 wide, so its
 * middle is -295, just where rule puts the word. At 32 below its top a pennant is still about 48
 * wide, enough for letters of 42. Whoever moves or resizes the pennants has to change rule as
 * well.
 */
export const edge = picture(
  path('M-400 -14Q0 22 400 -14V470H-400Z', red.dark) +
    path('M-400 -22Q0 14 400 -22V92Q0 128 -400 92Z', red.base) +
    path('M-400 -22Q0 14 400 -22V-6Q0 30 -400 -6Z', yellow.light) +
    path('M-400 84Q0 120 400 84V100Q0 136 -400 100Z', yellow.base) +
    times(11, (i) => path(`M${-404 + i * 74} ${droop(i)}h70l-35 104Z`, i % 2 ? yellow.base : cream.light)) +
    [
      rule(1, write(0, 0, '忍', bold)),
      rule(2, write(0, 0, '不', bold)),
      rule(3, write(0, 0, '住', bold)),
      rule(4, write(0, 0, '的', bold)),
      rule(5, write(0, 0, '是', bold)),
      rule(6, write(0, 0, '真', bold)),
      rule(7, write(0, 0, '的', bold)),
    ].join(''),
);

// eighteen of them
const LADY = { ...TROUPE.neighbour, shoes: 'none' } as const;
/**
 * Only the person is scaled to 0.52. What comes as more is added outside of that, in final
 * measures and on top of her, so its places must be given for the small lady.
 */
const lady = (mood: MoodName, pose: PoseName, more: Svg = ''): Svg => at(0, 0, person(LADY, { mood, pose }), 0.52) + more;
const stars = times(4, (i) => at(-36 + i * 24, -190 - (i % 2) * 12, path('M0 -9L3 -3L9 0L3 3L0 9L-3 3L-9 0L-3 -3Z', yellow.base), 1.3));
/**
 * Reaches the lady as more, so it is painted in front of her, and its 1.8 is not made smaller by
 * her 0.52.
 */
const book = at(46, -10, box(-16, -20, 32, 26, pink.base, 3) + box(-12, -17, 24, 5, white.light, 2) + line('M14 -26l12 -16', yellow.dark, 5), 1.8);
/** Whoever stays cool is none of hers. */
const copy = (art: Svg): Svg =>
  art + at(42, -176, dot(0, 0, 25, white.light) + dot(0, 0, 21, red.base) + write(0, 0, '假', { size: 30, fill: white.light }));
/** By the name of the look; the first is the usual one. */
export const LOOKS = {
  listens: lady('smug', 'gossip'),
  cool: copy(lady('bored', 'crossed')),
  gasps: lady('shocked', 'gossip'),
  munches: lady('stuffed', 'receive', at(-44, -84, prop('popcorn', 46))),
  craves: lady('love', 'plead'),
  dreads: lady('scared', 'hide'),
  dances: lady('laughing', 'cheer'),
  notes: lady('shy', 'shrug', book),
  bounces: lady('angry', 'hips', line('M-30 -206q-14 -12 -22 2M30 -206q14 -12 22 2', orange.base, 6)),
  dizzy: copy(lady('dizzy', 'shrug', stars)),
} as const;
/**
 * Here the names become plain strings, and a wrong one is no longer noticed by the compiler. Types
 * should therefore lean on LOOKS, as those in clues.ts do. The order is kept, so listens stays
 * first.
 */
export const ladies = Object.fromEntries(Object.entries(LOOKS).map(([name, art]) => [name, picture(art)]));
/**
 * LADY wears no shoes because these are pictures of their own, which can be tapped, hop and fly
 * off without her.
 */
export const slippers = picture(
  pair(at(15, 0, path('M-13 -2Q-13 -14 0 -14T14 -2V6H-13Z', violet.base) + path('M-13 3H15V8H-13Z', violet.deep) + dot(1, -10, 5, pink.light))),
);
const fanOf = (mood: MoodName): Svg => clip(box(-46, -60, 92, 106, ROLE.ink, 20), at(0, 8, face('neighbour', mood, 74)));
/**
 * Up to seventeen copies take a seat, from fan0 to fan16, so these three faces have to be shared
 * among them.
 */
export const fans = [picture(fanOf('happy')), picture(fanOf('laughing')), picture(fanOf('shocked'))] as const;

// what is tried
export const rumour = picture(
  path('M-58 -74H58Q72 -74 72 -60V-22Q72 -8 58 -8H-12L-34 12L-32 -8H-58Q-72 -8 -72 -22V-60Q-72 -74 -58 -74Z', white.dark) +
    path('M-58 -78H58Q72 -78 72 -64V-26Q72 -12 58 -12H-12L-34 8L-32 -12H-58Q-72 -12 -72 -26V-64Q-72 -78 -58 -78Z', white.light) +
    write(0, -45, '听说……', { size: 34, fill: ROLE.ink }),
);
/**
 * The dark front is painted after the eggs. They reach from -49 to -19 and it begins at -24, so
 * the lowest 5 of each are hidden and they seem to stand in the carton.
 */
export const eggs = picture(
  at(
    0,
    -6,
    box(-48, -30, 96, 34, wood.base, 8) + times(4, (i) => oval(-33 + i * 22, -34, 11, 15, cream.light)) + box(-48, -24, 96, 28, wood.dark, 8),
  ) + at(34, -54, box(-34, -19, 68, 38, red.base, 9) + write(0, 0, '半价', { size: 28, fill: white.light }), 1, 9),
);
/**
 * The white tip is a little wider than the stick, 14 against 13, so no dark edge shows beside it.
 * The tag says what the wand has done already: there are eighteen, and another wave loses.
 */
export const wand = picture(
  at(
    0,
    -40,
    line('M-40 34L36 -34', ink.deep, 13) +
      line('M22 -22L38 -36', white.light, 14) +
      dot(42, -40, 7, yellow.light) +
      line('M50 -56q-8 -10 2 -18t0 -16', white.dark, 5) +
      at(-14, 16, box(-26, -15, 52, 30, cream.light, 6) + write(0, 0, '×18', { size: 24, fill: red.base }), 1, -12),
  ),
);
/**
 * The planks grow wider downwards, from 44 to 52, and lean outwards more from one to the next,
 * which makes the door lie flat on the ground. The nails sink by 4 each to go along with the
 * slanting batten.
 */
export const trapdoor = picture(
  path('M-98 -34H98L116 34H-116Z', walnut.deep) +
    times(4, (i) => path(`M${-94 + i * 48} -30h44l${-3 + i * 4} 60h-52Z`, i % 2 ? wood.base : wood.dark)) +
    at(0, 0, box(-112, -7, 224, 15, wood.light, 4), 1, 6) +
    [-80, -26, 30, 86].map((x, i) => dot(x, -4 + i * 4, 4, grey.deep)).join(''),
);
/**
 * The same outer edge as the trapdoor, so that one can take the other's place without a jump; the
 * dark inside leaves a narrow frame.
 */
export const hole = picture(path('M-98 -34H98L116 34H-116Z', walnut.deep) + path('M-88 -26H88L102 26H-102Z', ROLE.inside));
/**
 * The foot is at 0, so it is placed by where it stands. The yellow oval lies 4 below the red one
 * and gives the seat its thickness.
 */
export const stool = picture(
  box(-6, -60, 12, 60, violet.deep) + oval(0, 0, 34, 8, violet.deep) + oval(0, -58, 44, 12, yellow.dark) + oval(0, -62, 44, 12, red.base),
);

// in the end
const perm = (x: number, y: number): Svg => dot(x, y, 30, violet.base) + line(`M${x - 14} ${y + 4}q4 -16 18 -12t8 16`, violet.light, 5);
/** Nothing else is left to be seen. */
export const curls = picture(
  [
    [-60, 10],
    [-20, -36],
    [34, -40],
    [72, 0],
    [48, 40],
    [-4, 48],
    [-44, 44],
    [10, 0],
  ]
    .map(([x = 0, y = 0]) => perm(x, y))
    .join(''),
);
/**
 * The cuff lies at the origin: the hand and the white cloth are above it, and 300 of sleeve below.
 * The cuff is painted over the sleeve and the hand over the cuff, so the joints are covered.
 */
export const surrender = picture(
  box(-30, -20, 60, 320, violet.dark, 22) +
    box(-34, -30, 68, 34, white.light, 10) +
    dot(0, -58, 36, TONES.cream.dark) +
    path('M-10 -70Q30 -170 120 -150Q96 -110 132 -80Q70 -60 20 -46Z', white.light),
);
const dove = (size: number): Svg => prop('dove', size);
/** What looks out of his cuff: her tail. */
export const tail = picture(
  [-76, -48, -20]
    .map((angle) => at(0, 0, path('M0 0Q22 38 0 76Q-22 38 0 0Z', white.light, `stroke="${violet.base}" stroke-width="4"`), 1, angle))
    .join(''),
);
/** Where he hides her: up his purple sleeve. */
export const gossip = picture(
  path('M-64 -52H64Q76 -52 76 -40V30Q76 42 64 42H8L-12 64L-14 42H-64Q-76 42 -76 30V-40Q-76 -52 -64 -52Z', white.light) +
    box(-68, -44, 136, 78, sky.light, 8) +
    at(26, -8, flip(dove(76))) +
    path('M-68 -26L0 -20V26L-68 32Z', violet.base) +
    path('M-68 8L0 8V26L-68 32Z', violet.dark) +
    box(-6, -24, 16, 54, white.dark, 5),
);
/**
 * The legs come after bird and luggage, so the feet lie on top of the case and seem to hold it.
 */
export const moving = picture(
  at(0, 0, dove(250)) +
    at(-20, 148, prop('luggage', 104)) +
    line('M-34 78L-22 102M-6 82L-18 102', orange.dark, 7) +
    line('M128 -70q26 -10 40 -30M136 -30q30 0 48 -12M128 10q26 10 40 22', sky.light, 8),
);
/** From the waist up, one beside the other. */
export const crowd = (['gossip', 'point', 'gossip'] as const).map((pose, i) =>
  picture(at(0, 0, person(LADY, { pose, mood: (['laughing', 'shocked', 'smug'] as const)[i] ?? 'smug', grounded: false }), 0.86)),
);
