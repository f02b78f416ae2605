/** One body, twelve times; feet at 0,0 and some 200 high. */
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { yellow, orange, red, blue, green, white, wood, walnut, sand, ink, teal } = TONES;

/**
 * Everything is optional: a call without any of it gives the plain figure, and each look changes
 * only what it names.
 */
interface Straw {
  hat?: 'straw' | 'nest' | 'none' | 'lifted';
  face?: 'merry' | 'asleep' | 'proud' | 'greedy' | 'scared';
  /** What is under the coat; without a word it hangs down to the ground. */
  under?: 'pole' | 'boots' | 'trousers';
  /**
   * Red juice with seeds in it, or white droppings; painted on the coat and cut off at its edge.
   */
  blots?: 'juice' | 'birds';
  /**
   * Bite is a gnawed slice and slice a whole one; rings is the bell swung aside with strokes of
   * sound, bell the same one hanging still.
   */
  hand?: 'bite' | 'slice' | 'rings' | 'bell';
  /**
   * The height written on the plate; without it no measure is drawn at all.
   */
  tape?: string;
  /** How large its reading is. */
  reading?: number;
}

// The characters of both heights in use, 1米8 and 1米2.
lettering('128米');

/**
 * Straws 9 apart, leaning by turns -3, 0 and 3. A width of 60 gives 7 of them, from x -26 to 28;
 * 80 gives 9, from -36 to 36.
 */
const fringe = (w: number, y: number): Svg =>
  times(Math.round(w / 9), (i) => line(`M${-w / 2 + 4 + i * 9} ${y}l${(i % 3) * 3 - 3} 13`, yellow.dark, 5));
/**
 * All three coats start at the same shoulders, y -128, so bag and sleeves fit each of them. This
 * one hangs down to -8 and hides what is beneath; the others end far enough up to show it.
 */
const LONG = 'M-24 -128H24L44 -8Q0 4 -44 -8Z';
const SHORT = 'M-24 -128H24L40 -58Q0 -44 -40 -58Z';
const BLOWN = 'M-24 -128H24L62 -74Q40 -44 8 -62Q-20 -78 -52 -52L-34 -80Z';
/**
 * Has the same keys as UNDER. A new kind of legs needs an entry in both.
 */
const COATS = { pole: SHORT, boots: SHORT, trousers: BLOWN };

/**
 * The shape serves as the mask too, so patches and stains may reach over the hem and are cut
 * there, whichever coat it is.
 */
const coat = (shape: string, blots: Straw['blots']): Svg =>
  path(shape, blue.dark) +
  clip(
    path(shape, blue.base),
    box(-70, -130, 140, 140, blue.base) +
      box(8, -130, 70, 140, blue.dark, 0, 'opacity=".35"') +
      at(-17, -56, box(-12, -12, 24, 24, red.base, 3) + line('M-12 -12l24 24M12 -12l-24 24', red.light, 2), 1, -8) +
      at(19, -88, box(-9, -9, 18, 18, orange.base, 3), 1, 12) +
      (blots === 'juice'
        ? oval(2, -72, 20, 15, red.base) +
          dot(20, -52, 7, red.base) +
          dot(-18, -88, 6, red.base) +
          times(4, (i) => oval(-6 + i * 6, -72 + (i % 2) * 6, 2, 3, ink.deep))
        : '') +
      (blots === 'birds'
        ? oval(-8, -104, 15, 9, white.light) +
          box(-12, -104, 9, 30, white.light, 5) +
          oval(18, -76, 11, 7, white.light) +
          box(14, -76, 7, 22, white.light, 4)
        : ''),
  );
/**
 * Drawn for the right arm and doubled, so the patch and the three straws at the cuff appear on
 * both.
 */
const sleeves = pair(
  path('M20 -126L74 -122V-98L22 -96Z', blue.base) +
    box(60, -120, 9, 20, teal.base) +
    times(3, (i) => line(`M74 ${-118 + i * 8}l14 ${i * 5 - 5}`, yellow.dark, 5)),
);
/**
 * The lighter sacking stops short of the right edge and leaves a strip of the dark one as shade.
 * The red cord covers the seam to the coat.
 */
const bag =
  path('M-29 -190Q0 -200 29 -190L32 -138Q0 -128 -32 -138Z', sand.dark) +
  path('M-29 -190Q0 -200 20 -193L18 -136Q0 -131 -32 -138Z', sand.base) +
  line('M-26 -138Q0 -129 26 -138', red.base, 5);
/**
 * Only the eyes are inside pair. Mouths stand in the middle and the z beside the head, so they
 * must be drawn once and not doubled.
 */
const FACES = {
  merry: pair(dot(11, -166, 4.6, ink.deep)) + line('M-14 -153Q0 -140 14 -153', ink.deep, 4),
  asleep:
    pair(line('M5 -164Q11 -158 17 -164', ink.deep, 3.6)) +
    oval(0, -149, 5, 4, ink.deep) +
    write(44, -194, 'z', { size: 30, fill: TONES.violet.dark }),
  proud: pair(line('M5 -170L18 -166M7 -162h9', ink.deep, 3.8)) + line('M-10 -150H10', ink.deep, 4),
  greedy: pair(dot(11, -167, 7, white.light) + dot(12, -166, 4, ink.deep)) + path('M-15 -156H15Q10 -138 0 -138T-15 -156Z', red.dark),
  scared: pair(dot(12, -168, 9, white.light) + dot(12, -168, 4, ink.deep)) + oval(0, -147, 9, 10, red.dark),
} as const;
/**
 * The brim lies at y, so one drawing does for the hat on the head and for the one in the hand.
 */
const straw = (y: number): Svg =>
  at(
    0,
    y,
    oval(0, 0, 47, 12, yellow.dark) +
      path('M-27 -3Q-25 -34 0 -36T27 -3Z', yellow.base) +
      path('M-27 -3Q-26 -12 -25 -15Q0 -7 25 -15Q26 -12 27 -3Q0 5 -27 -3Z', red.base),
  );
const chick = (x: number): Svg => at(x, -210, dot(0, 0, 11, yellow.light) + dot(-3, -2, 2, ink.deep) + path('M-10 0l-8 3 8 3Z', orange.dark));
/**
 * The lifted hat is the same one made smaller, tilted and moved out towards the hand. In the nest
 * the chicks come before the twigs, which hide their lower halves.
 */
const HATS = {
  straw: straw(-188),
  lifted: at(84, 70, straw(-188), 0.9, 14),
  none: line('M-8 -193l-5 -13M2 -194v-15M11 -192l6 -12', yellow.dark, 5),
  nest:
    chick(-13) +
    chick(13) +
    path('M-38 -206Q0 -194 38 -206Q34 -182 0 -180T-38 -206Z', walnut.base) +
    line('M-35 -200Q0 -186 35 -199M-29 -192Q0 -180 30 -192', wood.light, 3.5),
} as const;
/**
 * The toe points to the right. Both feet use it unmirrored, so the figure seems to be turned a
 * little to that side.
 */
const boot = at(
  0,
  -4,
  path('M-10 -34H8V-14Q24 -10 24 2H-10Z', walnut.base) + box(-12, 0, 38, 7, walnut.deep, 3) + dot(-2, -8, 4, sand.dark) + dot(10, -4, 3, sand.dark),
);
/**
 * The pole needs no drawing of its own because scarecrow always paints one. The trouser legs are
 * white cloth with five red stripes, cut to the width of the leg; the feather flying off shows the
 * wind.
 */
const UNDER = {
  pole: '',
  boots: at(-19, 0, boot) + at(8, 0, boot),
  trousers:
    times(2, (n) =>
      at(
        n ? 11 : -15,
        0,
        clip(box(-9, -74, 20, 60, red.base), box(-9, -74, 20, 60, white.light) + times(5, (i) => box(-9, -72 + i * 13, 20, 6, red.base))) + boot,
      ),
    ) + at(34, -54, prop('feather', 30), 1, 30),
} as const;
/** Whole, or gnawed down to the rind. */
const slice = (isBitten: boolean): Svg => {
  // The bitten edge goes from right to left and ends 58 further left at the height where it began.
  // The H that follows closes what remains: from 38 it ends at -20 and runs on to -38, from 33 at
  // -25 and on to -33. So one edge fits both the green and the white layer.
  const top = isBitten ? 'q-4 24 -14 21q-3 9 -15 4q-14 5 -16 -5q-11 2 -13 -20' : '';
  // Half discs of 38, 33 and 28, each over the one before, leave 5 of rind and 5 of white to be
  // seen.
  return at(
    82,
    -98,
    path(`M38 0${top}H-38A38 38 0 0 0 38 0Z`, green.dark) +
      path(`M33 0${top}H-33A33 33 0 0 0 33 0Z`, white.light) +
      (isBitten
        ? path('M-25 8q4 8 8 6q6 10 17 5q10 5 17 -4q5 0 7 -7q-6 18 -24 19t-25 -19Z', red.base)
        : path('M28 0H-28A28 28 0 0 0 28 0Z', red.base) + times(4, (i) => oval(-15 + i * 10, i % 3 ? 14 : 7, 2.4, 4, ink.deep))),
  );
};
/**
 * Turns the bell about its own place, 24 below the hand, so the swinging one does not leave the
 * arm.
 */
const bell = (turn: number): Svg => at(80, -96, at(0, 24, prop('bell', 54), 1, turn));
const HANDS = {
  bite: slice(true),
  slice: slice(false),
  bell: bell(0),
  rings: bell(24) + line('M110 -94q12 12 5 30M124 -102q16 20 7 46M46 -70q-5 14 3 25', yellow.light, 6),
} as const;

/**
 * The order of the parts is the order of painting: legs before the coat that covers their tops,
 * the bag before face and hat, and the measure last, in front of everything. Without under the
 * long coat is taken, with its wider fringe down at -12. Reading enlarges only the plate: the
 * short figure is later shrunk to 0.72, and 1 / 0.72, about 1.39, makes up for it, so both heights
 * are written equally large.
 */
export const scarecrow = ({ hat = 'straw', face = 'merry', under, blots, hand, tape, reading = 1 }: Straw = {}): Svg =>
  oval(0, 2, 42, 8, TONES.violet.deep, 'opacity=".25"') +
  box(-6, -110, 12, 112, wood.dark, 4) +
  (under ? UNDER[under] : '') +
  sleeves +
  coat(under ? COATS[under] : LONG, blots) +
  fringe(under ? 60 : 80, under ? -60 : -12) +
  bag +
  FACES[face] +
  HATS[hat] +
  (hand ? HANDS[hand] : '') +
  (tape
    ? box(-62, -200, 12, 202, yellow.base, 3) +
      times(13, (i) => line(`M-62 ${-192 + i * 15}h6`, ink.deep, 2.5)) +
      at(-56, -70, box(-42, -22, 84, 44, ink.deep, 8) + write(0, 0, tape, { size: 32, fill: yellow.light }), reading)
    : '');
