/** What did not exist a thousand years ago: it is a little too sharp, and a little too bright. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { stained } from 'art/light';
import { TONES, type Tone } from 'art/palette';
import { face, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, flip, line, oval, pair, path, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { inCostume, TROUPE } from 'art/troupe';
import { CLOTHS, INK, inked, SILK } from './ink';

/**
 * Two inks meet here and differ in case only: ink is the palette's own tone, as on the traffic
 * light, while INK is already mixed with walnut, grey or sand, as on the donkey. Swapping them
 * makes a painted thing look modern.
 */
const { ink, sky, white, grey, walnut, red, yellow, green, blue } = TONES;

/** Held by its lower end. */
export const selfieStick = picture(
  line('M62 16L128 -86', grey.dark, 9) +
    at(
      150,
      -124,
      box(-42, -64, 84, 128, ink.deep, 14) +
        box(-34, -52, 68, 100, sky.base, 6) +
        at(
          0,
          48,
          clip(box(-34, -100, 68, 100, INK.deep, 6), at(0, 150, person('charmer', { pose: 'wave', mood: 'winking', grounded: false }), 0.62)),
        ),
      1,
      8,
    ),
);
/**
 * The strokes under the face start at x = -70, -56 and -42 and are 140, 112 and 84 long, so each
 * stays centred on 0 while they get shorter downwards.
 */
export const portrait = flat(
  at(-30, -4, face(inCostume('charmer', 'scholar', { dyes: { main: CLOTHS.dusk, second: CLOTHS.pale, trim: CLOTHS.deep } }), 'winking', 84)) +
    at(42, 4, inked('victory-hand', 88, 0.12)) +
    times(3, (i) => line(`M${-70 + i * 14} ${56 + i * 12}h${140 - i * 28}`, INK.light, 4)),
);
export const bird = flat(inked('blackbird', 74, 0.4));
export const smilingBird = flat(inked('bird', 82, 0.25));
/**
 * One Q and three Ts go all the way round, because T mirrors the last control point: (-28, -24)
 * becomes (28, -24) for the next quarter. Moving the first control point therefore bends the whole
 * ring.
 */
export const outline = flat(oval(0, 0, 30, 24, SILK.light) + line('M-30 0Q-28 -24 0 -24T30 0T0 24T-30 0', INK.light, 4, 'stroke-dasharray="8 8"'));
export const camera = picture(
  line('M0 -20V-46', grey.deep, 8) +
    box(-40, -26, 80, 46, white.base, 12) +
    box(-40, 6, 80, 14, white.dark, 7) +
    dot(30, -4, 22, ink.deep) +
    dot(30, -4, 12, blue.dark) +
    dot(35, -9, 4, white.light) +
    dot(-26, -8, 6, red.base),
);
/**
 * The lamps sit at y = -100, -52 and -4. With a radius of 20 that leaves 8 between them and 8 to
 * either end of the case, so a fourth would need a taller case. The join is needed: an array added
 * to a string would put commas between the shapes.
 */
export const lights = picture(
  box(-6, -10, 12, 117, ink.dark) +
    box(-31, -128, 62, 152, ink.deep, 16) +
    [red.base, yellow.base, green.base].map((c, i) => dot(0, -100 + i * 48, 20, c) + dot(-6, -106 + i * 48, 6, white.light)).join(''),
);
/** With all four feet on the ground, for as long as there is a light to wait for. */
export const donkey = flat(
  line('M-44 -8Q-58 4 -54 24', INK.dark, 6) +
    [-34, -20, 18, 32].map((x) => line(`M${x} 4V50`, INK.dark, 10)).join('') +
    oval(0, -4, 46, 23, INK.base) +
    path('M14 -14L38 -58L62 -44L44 10Z', INK.base) +
    line('M14 -20L36 -60', INK.deep, 8) +
    line('M44 -62L36 -88M52 -62L56 -88', INK.dark, 10) +
    at(60, -48, oval(0, 0, 26, 14, INK.base) + oval(20, 2, 11, 11, SILK.dark) + dot(-2, -4, 4, INK.deep), 1, 24),
);
export const runaway = flat(flip(inked('donkey', 160, 0.35)));
export const horse = flat(inked('horse', 210, 0.45));
export const tea = picture(prop('bubble-tea', 96));
/**
 * (0, 0) is the first pearl and not the middle: the row runs right to x = 130, with each second
 * pearl 10 lower.
 */
export const pearls = flat(times(6, (i) => dot(i * 26, (i % 2) * 10, 8, walnut.deep)));
/** Long and slanting: whoever taps the sky beside it, or a bird, doesn't mean the car. */
export const cable = flat(line('M-190 -34L190 -64', ink.dark, 5));
/**
 * The hanger begins at y = -50, and the cable above passes x = 0 at y = -49, so the two meet when
 * they are placed at the same point and scale. Change the slope of one and the other has to
 * follow.
 */
export const cableCar = picture(
  line('M0 -50V-20', ink.dark, 8) + box(-62, -22, 124, 92, red.base, 20) + box(-62, 34, 124, 36, red.dark, 14) + box(-50, -8, 100, 44, sky.light, 8),
);
/** It listens to the left: on its other side the clock's button is near. */
export const antenna = picture(line('M0 40V-4', grey.deep, 8) + flip(prop('satellite-antenna', 100)));
/** He has the six dots of his order on his head, and what he looks at makes him blue. */
const abbot =
  face({ ...TROUPE.father, hair: 'none' }, 'weepy', 92) + times(6, (i) => dot(((i % 3) - 1) * 12, -44 + Math.floor(i / 3) * 9, 3, walnut.base));
/**
 * The screen leaves 7 units of frame on each side. The clip cuts the head off at its edge, and the
 * sky behind the head is larger than the screen, so that no corner stays empty.
 */
export const blueLight = flat(
  dot(0, 0, 74, sky.base, 'opacity=".5"') +
    box(-54, -58, 108, 108, INK.deep, 30) +
    clip(box(-47, -51, 94, 94, sky.dark, 24), box(-50, -60, 100, 120, sky.dark) + at(0, 10, stained(abbot, sky.base, 0.3))),
);

/** In the teahouse. */
export const keyboard = picture(
  box(-130, -26, 260, 62, ink.deep, 10) +
    times(11, (i) => box(-118 + i * 21.6, -12, 19, 40, white.light, 3)) +
    times(10, (i) => (i % 4 === 2 ? '' : box(-104 + i * 21.6, -12, 12, 24, ink.deep, 2))) +
    dot(-112, -19, 4, red.base) +
    line('M128 10Q176 20 178 70', ink.deep, 6),
);
export const battery = flat(prop('low-battery', 104));
export const lowTable = flat(box(-150, 0, 300, 18, INK.dark, 6) + pair(path('M120 18h18l8 62h-20Z', INK.dark)));
export const vase = flat(
  path('M-22 -70H22Q14 -50 34 -26Q46 20 20 44H-20Q-46 20 -34 -26Q-14 -50 -22 -70Z', INK.light) + line('M-30 -14Q0 4 32 -14', INK.dark, 4),
);
export const burner = flat(
  path('M-46 -30H46Q44 10 20 14H-20Q-44 10 -46 -30Z', INK.dark) +
    pair(line('M24 10l8 20M50 -34q14 -14 0 -24', INK.dark, 7)) +
    box(-50, -36, 100, 10, INK.deep, 4),
);
/**
 * The lamps go from x = -32 to 28 in steps of 20, blue for an even i and green for an odd one.
 */
export const router = picture(
  [-30, 0, 30].map((x) => line(`M${x} -20V-82`, ink.deep, 8) + dot(x, -84, 6, red.base)).join('') +
    box(-54, -26, 108, 36, white.light, 9) +
    times(4, (i) => dot(-32 + i * 20, -8, 5, i % 2 ? green.base : sky.dark)),
);
/**
 * Each arc is the same curve scaled by r, so they spread from (0, 0) below them: r = 18 starts at
 * y = -12.6 and bends towards -30.6, r = 54 starts at -37.8 and bends towards -91.8.
 */
export const waves = flat([18, 36, 54].map((r) => line(`M${-r} ${-r * 0.7}Q0 ${-r * 1.7} ${r} ${-r * 0.7}`, sky.dark, 9)).join(''));
/**
 * The blades are one oval turned by 20, 140 and 260 degrees about the middle of the glass. Each
 * reaches from 2 to 50 units out, just to the rim of the glass, and the hub comes last to cover
 * where they meet.
 */
export const fan = picture(
  box(-50, 60, 100, 14, TONES.teal.dark, 7) +
    line('M0 60V20', grey.dark, 10) +
    dot(0, -14, 58, white.dark) +
    dot(0, -14, 50, sky.light) +
    times(3, (i) => at(0, -14, oval(0, -26, 14, 24, TONES.teal.base), 1, i * 120 + 20)) +
    dot(0, -14, 10, ink.deep),
);
/**
 * Head, legs and tail are painted first, so that the two dark ovals of the body hide their inner
 * ends. The head, for instance, reaches in to x = -72, and the body begins at -84.
 */
export const robot = picture(
  oval(-96, -2, 24, 18, INK.base) +
    dot(-104, -6, 4, ink.deep) +
    pair(oval(62, 26, 20, 13, INK.base)) +
    path('M82 4l34 10l-32 8Z', INK.base) +
    oval(0, 10, 84, 26, ink.deep) +
    oval(0, 0, 84, 26, grey.deep) +
    oval(0, -4, 62, 17, ink.dark) +
    dot(0, 16, 7, green.base),
);
export const tableTop = flat(box(-170, -10, 340, 26, INK.dark, 8) + pair(box(134, 14, 20, 170, INK.dark, 4) + line('M134 60H60', INK.dark, 7)));
/**
 * The wings are 40 wide to either side of x = 74, so they begin at 34, exactly where the crown
 * ends.
 */
export const winged = flat(path('M-34 10V-18Q-30 -44 0 -44T34 -18V10Z', INK.deep) + pair(oval(74, -4, 40, 9, INK.deep)));

// The prices held up in the ending are written with these characters; a new price should have its
// own added here.
lettering('一十百千万亿两块');
/** Bidders hold up what they would pay; who looks to the left is a mirror image, and his price too. */
export const bid = (words: string, tone: Tone, isMirrored = false): Held => {
  const { light, base, dark } = TONES[tone];
  // Two characters get a size of 56 and three would get 37.3, so the price keeps its width. The 2
  // as a minimum stops a single character from growing to 112.
  const price = write(0, -3, words, { size: 112 / Math.max(2, words.length), fill: ink.deep });
  // Only the price is flipped, since stick and discs look the same from both sides. The upper two
  // discs sit 3 higher than the lowest, which leaves a thicker dark rim below.
  const art =
    box(-8, 50, 16, 90, walnut.base, 8) + dot(0, 0, 66, dark) + dot(0, -3, 62, base) + dot(0, -3, 52, light) + (isMirrored ? flip(price) : price);
  // The drawing is made in 280 units and shrunk into a box of 32 around (16, 16), while size gives
  // the 280 back. The grip at y = 29 is about 114 in the drawing's own units, well down the stick,
  // which runs from 50 to 140.
  return { art: at(16, 16, art, 32 / 280), size: 280, grip: [16, 29] };
};
