/*
 * Draws the things of the level and describes what its people wear. Small pieces are SVG strings,
 * joined with + and placed by at, pair and times, and picture turns the result into something a
 * sprite can show. What is joined later lies on top, so the order of the terms is part of the
 * drawing. Y grows downward, and each piece is built around its own (0, 0), the point by which it
 * is placed, scaled and turned. Clothes are partial looks instead, with extra pieces sewn onto a
 * bone.
 */
import { picture, thingPicture } from 'art';
import { held } from 'art/figure/grips';
import { sewnOn } from 'art/figure/sewn';
import type { Held, Look, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, red, yellow, orange, wood, walnut, green, mint, grey, ink, pink, violet } = TONES;
/**
 * Gives an array with one piece for each hand, so it can be a whole `sewn` value or be spread
 * among other pieces.
 */
const hands = (art: Svg): Sewn[] => [sewnOn('handL', art, true), sewnOn('handR', art, true)];
const feet = (art: Svg): Sewn[] => [sewnOn('footL', art, true), sewnOn('footR', art, true)];

/**
 * Kept as a raw string, not a picture, because it goes into other drawings: at 0.42 around a neck
 * and at 0.82 on the string for sale.
 */
const garlic = thingPicture('garlicBulb').svg();
/**
 * Centred on (0, 0), so that scaling leaves it in place: its radius of 9 becomes 11.7 on a worn
 * shoe and 20.7 on the slipper for sale.
 */
const bell = dot(0, 0, 9, yellow.base) + line('M-6 2H6', yellow.deep, 3) + dot(0, 5, 2.4, yellow.deep);
/**
 * The further out a pin starts, the more it leans. pin(30) runs from x 30 to 51 and pin(52) from
 * 52 to 88.4, as the line adds 0.7 of x; the bead hangs at 1.7 of x to meet that end.
 */
const pin = (x: number): Svg =>
  line(`M${x} -112l${x * 0.7} -22`, yellow.base, 5) +
  at(x * 1.7, -136, dot(0, 0, 9, red.base) + line('M0 8V34M-7 10V28M7 10V28', yellow.base, 3) + dot(0, 38, 5, red.base));
/**
 * The white cuff comes after the hand, to cover its upper edge.
 */
const mitten =
  path('M-12 -8H12Q18 10 12 24Q0 34 -12 24Q-18 10 -12 -8Z', violet.base) + box(-13, -14, 26, 11, white.light, 5) + dot(-15, 8, 6, violet.base);
/** A slipper with a toe that turns up: (0, 0) lies in its middle. */
const slipper = (tone: string): Svg =>
  path('M-80 -46Q-50 -8 0 -6Q42 -6 58 -34Q70 -58 88 -46Q96 -38 88 -18Q74 34 40 36H-70Q-92 6 -80 -46Z', tone) +
  path('M-80 -46Q-50 -8 0 -6Q-34 14 -76 -4Z', red.deep) +
  line('M-80 -46Q-50 -8 0 -6', yellow.base, 7) +
  box(-76, 32, 122, 12, white.light, 5);

/** As she is known. */
export const DOWAGER: Partial<Look> = {
  outfit: 'palace',
  hair: 'palace',
  shoes: 'court',
  dyes: { main: 'yellow', second: 'cream', trim: 'red', legs: 'orange', shoes: 'ink' },
};
const RAGS = { main: 'tan', second: 'denim', trim: 'red', legs: 'brown', shoes: 'ink' } as const;
/**
 * Each entry is a partial look, to be laid over another. `satisfies` checks them all but keeps the
 * exact type of each, which is why PASSERBY can spread wear.garlic.sewn without a check. It has to
 * join those arrays by hand, for spreading the looks themselves would leave only the last `sewn`.
 * The garlic follows the curve 26 - x² / 44: the middle bulb hangs at y 26, those at 25 to either
 * side at about 11.8 and the outer ones at -18, close to the cord.
 */
export const wear = {
  linen: { outfit: 'patched', shoes: 'court', dyes: RAGS },
  gold: { outfit: 'emperor', shoes: 'court', hat: null, dyes: { main: 'gold', second: 'yellow', trim: 'red', legs: 'gold', shoes: 'ink' } },
  cloth: { shoes: 'cloth', dyes: { shoes: 'blue' } },
  bells: { dyes: { shoes: 'red' }, sewn: feet(at(22, -2, bell, 1.3)) },
  // Long enough to be seen below the hands that she holds before her as she sneaks.
  garlic: {
    sewn: [
      sewnOn(
        'chest',
        line('M-47 -36Q-46 18 0 18Q46 18 47 -36', green.dark, 7) + [-44, -25, 0, 25, 44].map((x) => at(x, 26 - (x * x) / 44, garlic, 0.42)).join(''),
        true,
      ),
    ],
  },
  pearls: { sewn: [sewnOn('chest', at(0, 36, thingPicture('pearls', { look: 'whole' }).svg(), 1.05), true)] },
  braids: { hair: 'braids' },
  pins: { sewn: [sewnOn('fringe', pair(pin(30) + pin(52)), true)] },
  soot: {
    sewn: [
      sewnOn(
        'face',
        oval(-30, -24, 17, 11, ink.base, 'opacity=".75"') +
          oval(34, -30, 13, 9, ink.base, 'opacity=".75"') +
          oval(8, -86, 20, 8, ink.base, 'opacity=".7"') +
          oval(0, -30, 9, 7, ink.base, 'opacity=".7"'),
        true,
      ),
    ],
  },
  rouge: { lids: 'sky', sewn: [sewnOn('face', pair(dot(31, -24, 13, pink.dark)) + dot(0, -88, 5, red.base), true)] },
  bamboo: { sewn: [sewnOn('fringe', at(0, -78, thingPicture('bambooHat').svg(), 0.98), true)] },
  phoenix: { sewn: [sewnOn('fringe', at(0, -88, thingPicture('phoenixCrown').svg(), 0.9), true)] },
  mittens: { sewn: hands(mitten) },
  jade: { sewn: hands(line('M-13 -9Q0 -2 13 -9M-13 -17Q0 -10 13 -17', mint.base, 6)) },
} as const satisfies Record<string, Partial<Look>>;
/** Nobody in particular. */
export const PASSERBY: Partial<Look> = {
  ...wear.linen,
  ...wear.braids,
  shoes: 'cloth',
  sewn: [...wear.garlic.sewn, ...wear.soot.sewn, ...wear.bamboo.sewn, ...wear.mittens.sewn],
};

/** They all have the same face. */
export const GUARD: Partial<Look> = { outfit: 'official', dyes: { main: 'navy', second: 'silver', trim: 'red', legs: 'navy' } };
/**
 * Stands on (0, 0) with its tip at -392. The red collar is drawn last, to cover where blade and
 * shaft meet.
 */
export const halberd = picture(
  line('M0 0V-330', wood.dark, 11) +
    path('M-5 -320L0 -392L5 -320Z', grey.light) +
    path('M4 -336Q48 -352 52 -300Q40 -318 4 -306Z', grey.light) +
    path('M-14 -318H14L8 -290H-8Z', red.base),
);

/**
 * A star with four points that reach 16 from its middle; k scales that, so 1.3 gives 20.8.
 */
const sheen = (x: number, y: number, k: number): Svg => at(x, y, path('M0 -16Q3 -3 16 0Q3 3 0 16Q-3 3 -16 0Q-3 -3 0 -16Z', white.light), k);
/**
 * Four stars of different sizes around an empty middle, which leaves room for whatever glitters
 * there.
 */
export const glints = picture(glow(sheen(-70, -72, 1.3) + sheen(82, -40, 1) + sheen(60, 76, 1.2) + sheen(-84, 48, 0.8)));
/**
 * The keys are also keys of wear: this is how the thing looks by itself, and that is how it looks
 * on her. The garlic hangs in three rows of two: i % 2 picks the side and Math.floor(i / 2) the
 * row. So bulb 0 is at (-36, -66), bulb 1 at (36, -48), 18 lower, and bulb 5 at (36, 68).
 */
export const items = {
  bells: picture(at(-14, -34, slipper(red.dark) + at(84, -50, bell, 2.3)) + at(4, 54, slipper(red.base) + at(84, -50, bell, 2.3))),
  garlic: picture(
    line('M0 -104V84', green.dark, 10) +
      times(6, (i) => at(i % 2 ? 36 : -36, -66 + Math.floor(i / 2) * 58 + (i % 2) * 18, garlic, 0.82, i % 2 ? -30 : 30)),
  ),
  soot: picture(at(0, 24, thingPicture('wok', { look: 'burnt' }).svg(), 1.4)),
  rouge: picture(at(0, 88, thingPicture('cosmetics', { look: 'powder', tone: 'red' }).svg(), 1.8)),
  pins: picture(
    line('M-70 60L40 -70M-20 80L76 -40', yellow.base, 10) +
      at(44, -74, dot(0, 0, 20, red.base) + line('M-12 18V70M0 20V80M12 18V70', yellow.base, 5)) +
      at(80, -44, dot(0, 0, 16, mint.base) + line('M0 16V66', yellow.base, 5)),
  ),
};

/**
 * Takes the middle of the drawer as x. The lit box is 12 smaller on every side, which leaves an
 * even red rim. At -160 and 160 the two drawers end at -12 and 12, so a strip of 24 remains
 * between them.
 */
const niche = (x: number): Svg =>
  box(x - 148, -146, 296, 270, red.deep, 18) +
  glow(box(x - 136, -134, 272, 246, mix(yellow.light, cream.light, 0.4), 12) + oval(x, 70, 120, 30, white.light, 'opacity=".6"'));
/** A pedlar's chest with two drawers and a light in each; (0, 0) lies between them. */
export const chest = picture(
  shadow(640, 178, 26) +
    pair(dot(250, 156, 34, walnut.deep) + dot(250, 156, 14, wood.base)) +
    box(-334, -168, 668, 312, red.dark, 26) +
    box(-334, -176, 668, 306, red.base, 26) +
    niche(-160) +
    niche(160) +
    pair(box(112, 118, 96, 16, yellow.base, 8)) +
    pair(path('M318 -176Q366 -204 384 -186L350 -148Z', red.dark)) +
    path('M-350 -168Q0 -214 350 -168V-190Q0 -244 -350 -190Z', green.dark),
);

/** Whoever goes out in a basket can't be seen. */
export const basket = picture(
  path('M-92 -190Q0 -232 92 -190L116 0Q0 34 -116 0Z', wood.dark) +
    cut(
      'M-92 -190Q0 -232 92 -190L116 0Q0 34 -116 0Z',
      times(9, (i) => line(`M-130 ${-200 + i * 26}Q0 ${-170 + i * 26} 130 ${-200 + i * 26}`, i % 2 ? wood.base : wood.light, 11)) +
        times(8, (i) => line(`M${-110 + i * 32} -240L${-132 + i * 38} 40`, wood.dark, 5)),
    ) +
    box(-46, -128, 92, 24, ink.deep, 12) +
    pair(dot(19, -116, 8, white.light) + dot(19, -116, 4, ink.deep)),
);
/** Of a crown, wider than the yellow robe behind them, and dark where they hang from: else they would be its pattern. */
export const beads = picture(
  times(7, (i) =>
    at(-93 + i * 31, 6, line('M0 -30V54', ink.deep, 4) + dot(0, 8, 9, red.base) + dot(0, 30, 9, white.light) + dot(0, 52, 9, red.base)),
  ),
);

/**
 * Four large overlapping circles make the cloud, and the two small ones trail down from it as the
 * dots of a thought. Every row has three numbers, so the defaults of 0 never come into play. The
 * bowl is joined last, to lie on the cloud.
 */
export const wish = picture(
  [
    [-74, 6, 52],
    [0, -20, 74],
    [76, 8, 50],
    [0, 30, 62],
    [-50, 96, 14],
    [-66, 128, 8],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light))
    .join('') + at(0, 0, prop('steaming-bowl', 128)),
);

// the stall

const awning = (w: number): Svg =>
  times(w / 60, (i) => path(`M${-w / 2 + i * 60} 0h60v56q-30 30 -60 0Z`, i % 2 ? cream.light : red.base)) +
  box(-w / 2 - 10, -22, w + 20, 28, walnut.base, 10);
/**
 * The stall sets it at y -90 and 0.9 of its size, so it spans about -148 to -36 and stays within
 * the front, which runs from -170 to 0.
 */
const noodleSign =
  box(-56, -64, 112, 124, walnut.dark, 12) + box(-50, -60, 100, 114, yellow.light, 8) + write(0, -2, '面', { size: 84, fill: red.dark });
/** Seen from the street: (0, 0) is where it stands. */
export const stall = picture(
  shadow(620) +
    pair(box(256, -470, 20, 470, walnut.base, 6)) +
    box(-290, -170, 580, 170, wood.base, 10) +
    times(9, (i) => line(`M${-258 + i * 64} -160V-6`, wood.dark, 5)) +
    box(-306, -190, 612, 32, wood.light, 12) +
    at(0, -470, awning(600)) +
    at(0, -90, noodleSign, 0.9),
);
/** From behind, for those who hide there. */
export const counter = picture(
  pair(box(330, -470, 22, 640, walnut.base, 6)) +
    box(-372, -30, 744, 250, walnut.dark, 10) +
    times(12, (i) => line(`M${-340 + i * 62} -10V210`, walnut.deep, 5)) +
    box(-384, -54, 768, 36, wood.base, 12) +
    box(-384, -54, 768, 12, wood.light, 6) +
    at(0, -470, awning(780)),
);
/**
 * The same prop as in the wish and in the hand, where it is 128 in size.
 */
export const noodles = picture(prop('steaming-bowl', 210));
/** It is what they all want: so large that it shows beside his hand. */
export const bowl: Held = { ...held('steaming-bowl'), size: 128, grip: [14, 29] };
/**
 * Drawn smaller and enlarged by at, around a point near the band: it reaches from about -89 at the
 * top to 29 at the lower edge.
 */
export const toque = picture(
  at(
    0,
    0,
    path('M-46 -4C-72 -12 -70 -58 -42 -56C-36 -80 36 -80 42 -56C70 -58 72 -12 46 -4L50 24H-50Z', white.light) + line('M-48 8H48', white.dark, 5),
    1.2,
  ),
);
/**
 * The flame starts at -86 and the stick ends at -90, so they overlap and no gap shows. The yellow
 * heart has to come after the orange.
 */
export const torch = picture(
  line('M0 0V-90', walnut.base, 13) +
    path('M-20 -86Q-40 -130 0 -178Q42 -130 20 -86Z', orange.base) +
    path('M-10 -88Q-18 -118 2 -144Q22 -116 11 -88Z', yellow.light),
);

// what gives her away

/** As if the sun had come up in the lane; she is in the middle of it. */
export const gleam = picture(
  glow(
    times(10, (i) => at(0, 0, path('M0 0L-130 -900H130Z', yellow.light, 'opacity=".5"'), 1, i * 36 + 18)) +
      [245, 185, 125].map((r) => dot(0, 0, r, yellow.light, 'opacity=".4"')).join(''),
  ),
);
/**
 * The light disc is 3 smaller and moved up and to the left, so the darker one shows as a rim of 5
 * at the right but only 1 at the left, which makes it look round.
 */
export const pearl = picture(dot(0, 0, 30, white.dark) + dot(-2, -3, 27, white.light) + sheen(-10, -12, 0.7));
/**
 * Its quill is at (0, 0), so that fan can turn it about that point: nine feathers, 21 degrees
 * apart, from -84 to 84.
 */
const feather =
  path('M0 0C-26 -70 -50 -170 -34 -214Q0 -256 34 -214C50 -170 26 -70 0 0Z', ink.deep) +
  oval(0, -196, 17, 25, TONES.violet.base) +
  dot(0, -190, 9, ink.deep);
/** Only a shadow, which stands on (0, 0) behind her. */
export const fan = picture(times(9, (i) => at(0, -120, feather, 1, (i - 4) * 21)));
/**
 * The crest is one stalk turned by -30, 0 and 30 degrees about a point on top of the head. The
 * violet eye comes last, or the dark head would cover it.
 */
export const peacock = picture(
  path('M0 -40Q-80 -60 -96 -170Q-100 -230 -118 -262Q-160 -270 -170 -258Q-158 -306 -116 -306Q-76 -300 -72 -240Q-66 -170 0 -170Z', ink.deep) +
    [-30, 0, 30].map((a) => at(-112, -300, line('M0 0V-34', ink.deep, 6) + dot(0, -40, 10, ink.deep), 1, a)).join('') +
    dot(-124, -282, 7, TONES.violet.light),
);
