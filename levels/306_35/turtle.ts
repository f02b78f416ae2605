/** An island with a face. Its skin is sand, its shell a meadow, and at three it goes home. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg } from 'art/svg';
import { write } from 'art/text';

const { sand, green, lime, white, ink, red, pink, walnut, wood, yellow, sky, teal } = TONES;

/**
 * Used both as the filled hill and as the shape that clips what is drawn on it.
 */
const HILL = 'M-330 20C-324 -130 -180 -222 0 -222C180 -222 324 -130 330 20Z';
/** The plates of its shell; from far away they are a meadow. */
const PLATES =
  'M-74 -120L-40 -178H40L74 -120L40 -62H-40ZM-74 -120H-176M74 -120H176M-40 -178L-70 -236M40 -178L70 -236M-176 -120L-226 -178M176 -120L226 -178M-176 -120L-214 -40M176 -120L214 -40M-40 -62L-74 0M40 -62L74 0M-214 -40H-340M214 -40H340';
/**
 * The lines of the plates run out to 340 on either side, past the foot of the hill at 330, and the
 * clip cuts them off at its outline. The sand lies underneath as a beach around it.
 */
export const shell = picture(
  path('M-368 34Q-384 -40 -300 -44Q0 -90 300 -44Q384 -40 368 34Q0 96 -368 34Z', sand.light) +
    clip(path(HILL, green.base), path(HILL, green.base) + line(PLATES, green.dark, 13) + line('M-250 -96Q-180 -190 -40 -208', lime.base, 12)),
);

/**
 * The outline is common to all faces, so changing from one to another moves only eyes and mouth.
 */
const HEAD = 'M-262 30C-280 -120 -170 -176 0 -176C170 -176 280 -120 262 30C256 140 140 186 0 186C-140 186 -256 140 -262 30Z';
const freckles = pair(dot(206, 74, 12, sand.dark) + dot(176, 106, 8, sand.dark) + dot(222, 36, 7, sand.dark)) + oval(0, -140, 60, 12, sand.light);
const nostrils = pair(oval(17, 44, 7, 10, sand.deep));

const lid = path('M-94 6Q-96 -82 0 -84Q96 -82 94 6Q0 52 -94 6Z', sand.dark);
/**
 * A finished drawing, where `eye` is a function. It can stand for both eyes or, as the second
 * argument of `eyes`, for the right one alone.
 */
const shut = lid + line('M-90 8Q0 56 90 8', walnut.dark, 13) + line('M-62 34l-12 22M0 46v24M62 34l12 22', walnut.dark, 10);
/** `open` is how much of the eye the lid leaves free. */
const eye = (open: number): Svg => {
  const ball = path('M-92 0Q-88 -84 0 -84Q88 -84 92 0Q80 72 0 74Q-80 72 -92 0Z', white.light);
  // The ball reaches from -84 to 74, a height of 158, and the lid comes down from above to the
  // brim. Open 0 puts the brim at 74, all covered, and 1 at -84, all free; the 0.34 of `peeps`
  // gives about 20, so only the lowest third shows.
  const brim = 74 - open * 158;
  // The lid is drawn after the pupil to cover it. The clip at 88 trims its square corners and
  // leaves a rim of 8 from the dark disc of 96.
  return (
    dot(0, -6, 96, sand.dark) +
    clip(
      dot(0, -6, 88, white.light),
      ball +
        dot(0, 8, 50, green.base) +
        dot(0, 8, 30, ink.deep) +
        dot(-16, -10, 13, white.light) +
        path(`M-110 -110H110V${brim}Q0 ${brim + 26} -110 ${brim}Z`, sand.dark) +
        line(`M-110 ${brim}Q0 ${brim + 26} 110 ${brim}`, walnut.dark, 12),
    )
  );
};
/**
 * Added to the eye before `eyes` moves it, so its coordinates are those of one eye and not of the
 * head.
 */
const bag = line('M-70 102Q0 124 70 102', sand.dark, 9);
/**
 * Without a second drawing the right eye is a shifted copy, not a mirrored one, so the glint sits
 * on the left in both.
 */
const eyes = (left: Svg, right = left): Svg => at(-122, -30, left) + at(122, -30, right);
const smile = line('M-64 116Q0 152 64 116', walnut.dark, 13);
const yawn = oval(0, 124, 74, 50, walnut.dark) + oval(0, 150, 46, 22, pink.base);
const laugh =
  path('M-96 96Q0 130 96 96Q84 172 0 174Q-84 172 -96 96Z', walnut.dark) + path('M-52 156Q0 126 52 156Q30 174 0 174Q-30 174 -52 156Z', pink.base);

/**
 * The face goes on last, over skin and freckles.
 */
const head = (face: Svg): Svg => path(HEAD, sand.base) + freckles + face;
/**
 * The keys become the names of the sprites in Island and the values its `face` accepts. Cues in
 * finds.ts name `asleep` and `peeps`, so a key cannot be renamed here alone.
 */
export const heads = {
  /** Two dunes on a beach. */
  asleep: picture(head(eyes(shut) + line('M-40 112Q0 126 40 112', walnut.dark, 11))),
  peeps: picture(head(eyes(shut, eye(0.34)) + line('M-40 112Q0 126 40 112', walnut.dark, 11))),
  wakes: picture(head(eyes(eye(0.52) + bag) + nostrils + line('M-54 128Q0 112 54 128', walnut.dark, 12))),
  yawns: picture(head(eyes(shut) + yawn)),
  leaves: picture(head(eyes(eye(0.82), shut) + nostrils + laugh)),
  swims: picture(head(eyes(eye(0.6)) + nostrils + smile)),
} as const;

/**
 * Kept as bare drawing and not as a picture, because the left flipper is made by flipping it.
 */
const paddle =
  path('M0 -40Q110 -80 190 10Q226 60 196 92Q90 84 10 50Q-30 0 0 -40Z', sand.base) +
  dot(70, 0, 13, sand.dark) +
  dot(112, 34, 10, sand.dark) +
  dot(126, -4, 7, sand.dark);
export const flipper = picture(paddle);
export const flipperLeft = picture(flip(paddle));
/** Whoever works till three has one. */
export const briefcase = picture(
  line('M-34 -64V-92H34V-64', walnut.deep, 14) +
    box(-96, -66, 192, 136, walnut.dark, 18) +
    box(-96, -70, 192, 128, walnut.base, 18) +
    box(-96, -18, 192, 12, walnut.dark) +
    box(-18, -30, 36, 36, yellow.base, 8) +
    at(0, 34, box(-60, -17, 120, 34, white.light, 6) + write(0, 0, '下班', { size: 28, fill: red.base })),
);
/**
 * The tails lie over the loops, and the knot comes last to hide where they meet.
 */
export const bow = picture(
  path('M0 0Q-40 -54 -86 -40Q-96 0 -84 40Q-40 50 0 0ZM0 0Q40 -54 86 -40Q96 0 84 40Q40 50 0 0Z', red.base) +
    path('M-8 8L-44 84L-22 78L-8 96L6 20ZM8 8L44 84L22 78L8 96L-6 20Z', red.dark) +
    dot(0, 2, 20, red.light),
);
export const lounger = picture(
  line('M-110 40V6M104 40V6', wood.dark, 12) +
    path('M-150 -84L-128 -96L-66 -12H140V12H-84Z', red.base) +
    path('M-116 -76L-102 -84L-48 -12H-20L-26 0H-74ZM20 -12H60L54 0H14ZM100 -12H140V0H94Z', white.light),
);
/**
 * The pole comes first so that the canopy hides its top. The white panel then covers the middle of
 * the red, which leaves three stripes.
 */
export const parasol = picture(
  box(-7, -250, 14, 260, wood.base, 6) +
    path('M-170 -190Q-150 -320 0 -326Q150 -320 170 -190Q128 -214 86 -190Q42 -214 0 -190Q-42 -214 -86 -190Q-128 -214 -170 -190Z', red.base) +
    path('M-86 -190Q-80 -300 0 -326Q80 -300 86 -190Q42 -214 0 -190Q-42 -214 -86 -190Z', white.light),
);

/**
 * Each repeat is a crest and a trough of 70, so six make 840 and lead from -420 to 420, wider than
 * the 760 of sky and boards. `deep` is how far the water reaches below its crests.
 */
const wave = (y: number, c: string, deep = 700): Svg => path(`M-420 ${y}${'q35 -26 70 0t70 0'.repeat(6)}V${y + deep}H-420Z`, c);
/** The same for what is far away. */
export const ripples = flat(wave(0, teal.base, 200) + line('M-300 14h110M60 18h160', sky.light, 10, 'opacity=".7"'));
/** It covers whatever is below the water. */
export const surf = flat(
  wave(0, teal.base) + wave(46, teal.dark) + line('M-250 26h80M40 20h110M220 66h80M-120 84h120', sky.light, 8, 'opacity=".7"'),
);
