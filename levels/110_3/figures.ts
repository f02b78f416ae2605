/*
 * Builds the looks for this level from whole figures and from small parts that dressed lays over
 * them. They are made once, on loading, as constants that the drawings, the scene, the endings and
 * the icon share. Index 1 of each parts list is the thing that cost nothing: CULPRIT is put
 * together from it, and the icon and the lost ending pick it by number, so whoever reorders a list
 * changes them too.
 */
import { type Held, held, type Look, type Sewn } from 'art/figure';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

const { grey, lime, pink, red, white, yellow, wood, blue, green, violet: purple, walnut } = TONES;

/** Granny's own clothes; two others have borrowed her spare ones. */
const SAME = {
  sex: 'f',
  age: 'adult',
  build: 1,
  tall: -2,
  hair: 'bun',
  hairColour: 'grey',
  outfit: 'apron',
  dyes: { main: 'purple', trim: 'white', shoes: 'slate' },
} as const;
/**
 * Her dyes are replaced as a whole, not merged, so that she has exactly the colours of the others
 * and can't be told by them.
 */
export const GRANNY: Look = { ...TROUPE.granny, dyes: SAME.dyes };

const under = (art: Svg): Sewn => ({ bone: 'ears', art: pair(art), isHigh: true });
const curls = under(times(4, (i) => dot(47 + (i % 2) * 8, -50 + i * 14, 11, i % 2 ? purple.base : purple.dark)));
const locks = under(path('M44 -62Q64 -30 56 34Q48 44 40 34Q50 -10 44 -62Z', walnut.dark));
const pigtails = under(path('M46 -44C74 -60 84 -30 78 -8C74 8 64 8 60 14C48 0 44 -24 46 -44Z', walnut.base) + dot(50, -42, 8, red.base));
const lipstick: Sewn = {
  bone: 'face',
  art: path('M-16 -12Q-8 -20 0 -15Q8 -20 16 -12Q8 2 0 2T-16 -12Z', red.base) + line('M-13 -11Q0 -7 13 -11', red.deep, 2.4),
  isHigh: true,
};

/** Who they are when one sees their faces: each one's own hair comes out from under the wig. */
export const faces = {
  neighbour: { ...SAME, extras: ['earrings', 'mole'], sewn: [curls, lipstick] },
  granny: GRANNY,
  mother: { ...SAME, extras: ['earrings'], sewn: [locks] },
  /** On a stool. */
  girl: { ...SAME, extras: ['freckles'], sewn: [pigtails] },
} as const satisfies Record<string, Look>;

type Part = Pick<Look, 'dyes' | 'shoes' | 'sewn'>;
const sewn = (bone: Sewn['bone'], art: Svg, isHigh = false): Part => ({ sewn: [{ bone, art, isHigh }] });

/**
 * Each petal's middle lies 0.6 r from the centre and is 0.6 r long either way, so it begins at the
 * centre and reaches 1.2 r: with r = 20, from 0 to 24. The yellow dot, 6.8 there, covers where the
 * five meet.
 */
const bloom = (x: number, y: number, r: number): Svg =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map((a) => at(0, 0, oval(0, -r * 0.6, r * 0.46, r * 0.6, red.base), 1, a)).join('') + dot(0, 0, r * 0.34, yellow.base),
  );
/**
 * The red end lies on the same slope as the stick: 22 to the right are 7.5 down, as 82 are 28.
 * Whoever moves one has to move the other. The bun behind the cake wears it, too.
 */
export const chopstick = line('M-42 -134L40 -106', wood.dark, 6) + line('M-42 -134L-20 -126.5', red.base, 6);
/**
 * The dots sit on the lower edge of the strip, -33 + 10 = -23, so that their lower halves make the
 * scallops.
 */
const lace = pair(times(5, (i) => dot(6 + i * 6, -23, 5, white.light)) + box(3, -33, 30, 10, white.light, 3));
const patch = at(0, 11, box(-12, -13, 24, 26, lime.base, 2) + line('M-8 -9H8V9H-8Z', white.light, 3, 'stroke-dasharray="3 6"'), 1, -10);
const sequins = pair(times(15, (i) => dot(8 + (i % 3) * 9, -52 + Math.floor(i / 3) * 8, 3, i % 2 ? yellow.light : pink.light)));

const bow = path('M0 2L-30 -12V14ZM0 2L30 -12V14Z', red.base) + path('M-4 6L-16 36L-4 30ZM4 6L16 36L4 30Z', red.dark) + dot(0, 2, 8, red.dark);
const berry = (x: number, y: number): Svg =>
  at(
    x,
    y,
    path('M-8 -4Q0 -9 8 -4Q8 6 0 11Q-8 6 -8 -4Z', red.base) +
      path('M-7 -6L0 -10L7 -6L0 -2Z', green.base) +
      dot(-3, 1, 1, white.light) +
      dot(3, 2, 1, white.light),
  );
/**
 * Three columns of three; the middle one hangs 8 lower, at -26, 2 and 30.
 */
const berries = [-20, 2, 22].map((x, i) => berry(x, -34 + (i % 2) * 8) + berry(x, -6 + (i % 2) * 8) + berry(x, 22 + (i % 2) * 8)).join('');

const slipper = oval(0, 1, 22, 13, grey.base) + oval(0, -3, 22, 13, white.light);
const PAIR = [slipper + write(0, -3, '宾', { size: 18, fill: blue.dark }), slipper + write(0, -3, '馆', { size: 18, fill: blue.dark })] as const;
export const slippers = at(-23, -8, PAIR[0]) + at(23, -8, PAIR[1]);

/** What the three wear, from the bun down: the one in the middle has paid for none of it. */
export const hair_sprite = [
  sewn(
    'fringe',
    times(7, (i) => dot(-21 + i * 7, -108 - Math.abs(i - 3) * 2.4, 4.8, white.light)),
    true,
  ),
  sewn('fringe', chopstick, true),
  sewn('fringe', bloom(6, -117, 20), true),
];
export const leg_sprite = [sewn('root', lace), sewn('shinR', patch), sewn('root', sequins)];
export const abdomen_sprite: readonly Part[] = [
  { dyes: { trim: 'pink' }, ...sewn('chest', bow) },
  sewn('chest', write(0, -8, '赠品', { size: 25, fill: red.base })),
  { dyes: { trim: 'lime' }, ...sewn('chest', berries) },
];
/**
 * Its sewn slippers need shoes 'none', or she would wear both.
 */
export const foot_sprite: readonly Part[] = [
  { shoes: 'heel', dyes: { shoes: 'red' } },
  { shoes: 'none', sewn: (['footL', 'footR'] as const).map((bone, i) => ({ bone, art: at(i ? 5 : -5, 4, PAIR[i] ?? '') })) },
  { shoes: 'court', dyes: { shoes: 'gold' } },
];

/**
 * Of plain fields the last one wins, but dyes are merged key by key and sewn lists are joined in
 * order. SAME with { trim: 'pink' } keeps main purple and shoes slate, which a plain spread would
 * drop. A part may be undefined, as from an index past the end of a list: it adds nothing. The
 * looks passed in stay unchanged, since everything is gathered in new objects.
 */
export const dressed = (look: Look, parts: readonly (Part | undefined)[]): Look => {
  const all = [look, ...parts];
  return { ...Object.assign({}, ...all), dyes: Object.assign({}, ...all.map((one) => one?.dyes)), sewn: all.flatMap((one) => one?.sewn ?? []) };
};

/** The shop was closing. */
const bouquet: Held = {
  ...held('bouquet'),
  art: held('bouquet').art + at(24, 10, box(-7, -4, 14, 8, yellow.base, 2) + write(0, 0, '半价', { size: 6, fill: red.dark }), 1, -52),
  size: 120,
};
export const GRANDPA: Look = { ...TROUPE.grandpa, hold: { L: held('notebook'), R: bouquet } };

/** Icing, with the cherry still on it. */
export const cream: Sewn = {
  bone: 'face',
  art:
    oval(0, -25, 13, 7, pink.base) +
    oval(0, -28, 12, 6, white.light) +
    oval(1, -34, 8, 5, pink.light) +
    oval(0, -36, 7, 4.5, white.light) +
    dot(0, -43, 6, red.base) +
    dot(-2, -45, 1.8, white.light),
  isHigh: true,
};
/** The real one, caught at the cake. */
export const CULPRIT = dressed(GRANNY, [hair_sprite[1], leg_sprite[1], abdomen_sprite[1], foot_sprite[1], { sewn: [cream] }]);
