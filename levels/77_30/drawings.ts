/** A mouth in the evening, fully let. */
import { picture } from 'art';
import type { Ramp } from 'art/palette';
import { TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, clip, dot, land, line, oval, path, rolling, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, pink, red, coral, cream, yellow, sky, mint, walnut, wood, violet, green, ink, teal } = TONES;

/** Palate, tongue and gums repeat themselves after a screen. */
export const BAY = 720;
/**
 * Two units more than the step between copies, so that neighbours overlap and no seam shows
 * through the palate.
 */
const W = BAY + 2;

/**
 * Dark first, then a light one that is 12 narrower and ends 12 higher, which leaves a shaded edge
 * on the right and below. With high = 30 the dark tip lies at -370 and the light one at -382.
 */
const icicle = (x: number, high: number): Svg =>
  path(`M${x} -700V${-460 + high * 0.3}Q${x + 6} ${-400 + high} ${x + 44} ${-400 + high}T${x + 88} ${-460 + high * 0.3}V-700Z`, white.dark) +
  path(`M${x} -700V${-470 + high * 0.3}Q${x + 8} ${-412 + high} ${x + 40} ${-412 + high}T${x + 76} ${-470 + high * 0.3}V-700Z`, white.light);
/**
 * Eight teeth at steps of 90 make exactly one BAY, so the row goes on evenly in the next copy. The
 * gum comes after them because it has to cover their roots.
 */
export const cave = flat(
  `<linearGradient id="palate" x2="0" y2="1"><stop stop-color="${red.deep}"/><stop offset=".5" stop-color="${red.dark}"/><stop offset="1" stop-color="${coral.dark}"/></linearGradient>` +
    box(0, -960, W, 1920, 'url(#palate)') +
    times(4, (i) => line(`${rolling(BAY, -310 + i * 76, 20, 1, i)}`, red.deep, 16, 'opacity=".28"')) +
    times(8, (i) => icicle(1 + i * 90, [30, 54, 20, 44][i % 4] ?? 0)) +
    path(land(BAY, -474, 20, 8, 1.4, -960), pink.dark) +
    line(rolling(BAY, -474, 20, 8, 1.4), pink.base, 9),
);
const random = chance(5);
/**
 * Each dot calls random() twice, first for x and then for y. While it yields 0 to 1, the centres
 * stay between 10 and 710, and with a radius of 9 no dot is cut off at the edge of the bay.
 */
export const tongue = flat(
  path(land(BAY, -66, 26, 1, 0.6, 500), coral.base) +
    path(`${rolling(BAY, -40, 26, 1, 0.6)}V500H0Z`, pink.dark, 'opacity=".45"') +
    times(40, () => oval(10 + random() * 700, -24 + random() * 130, 9, 6, coral.light, 'opacity=".65"')),
);
/** The pavement of this street. */
export const gum = flat(
  path(land(BAY, 296, 13, 3, 0.4, 960), pink.dark) +
    line(rolling(BAY, 300, 13, 3, 0.4), pink.light, 9) +
    path(land(BAY, 404, 12, 2, 2, 960), red.base) +
    times(9, (i) => oval(40 + i * 82, 352 + (i % 3) * 13, 24, 6, pink.light, 'opacity=".5"')),
);

/** Every tooth is a house: so wide, so high, and its foot is at 0. */
const crown = (w: number, h: number): string => {
  const r = w / 2;
  // The foot is 20 narrower than w, the sides bulge slightly, and two cusps stand beside a dip.
  // Because their offsets from h are fixed, the cusps end about 6 above h for a tooth of whatever
  // height.
  return `M${10 - r} 0Q${-r - 14} ${-h * 0.55} ${-r} ${-h + 34}Q${-r * 0.7} ${-h - 26} ${-r * 0.2} ${-h + 4}Q0 ${-h + 16} ${r * 0.2} ${-h + 4}Q${r * 0.7} ${-h - 26} ${r} ${-h + 34}Q${r + 14} ${-h * 0.55} ${r - 10} 0Z`;
};
/**
 * The light crown is moved 12 to the left and 6 down inside the outline of the dark one, so a dark
 * rim stays at the right and on top. What is passed as inside comes after the clipping and may
 * stick out, as the sign on the sticky tooth does.
 */
const tooth = (w: number, h: number, c: Ramp, inside: Svg = ''): Svg =>
  path(crown(w, h), c.dark) +
  clip(
    path(crown(w, h), c.dark),
    path(crown(w, h), c.light, 'transform="translate(-12 6)"') + path(`M${w * 0.22} 0V${-h}H${w}V0Z`, c.dark, 'opacity=".35"'),
  ) +
  inside;
/**
 * x and y are the middle of the window, not its corner. An undefined c counts as left out and
 * gives yellow, which flats() relies on.
 */
const lit = (x: number, y: number, c: string = yellow.light): Svg =>
  box(x - 25, y - 29, 50, 58, walnut.base, 9) + box(x - 19, y - 23, 38, 46, c, 5) + line(`M${x} ${y - 23}v46M${x - 19} ${y}h38`, walnut.base, 4);
const door = (x: number, c: Ramp): Svg =>
  path(`M${x - 25} 0V-58Q${x - 25} -86 ${x} -86T${x + 25} -58V0Z`, c.dark) +
  path(`M${x - 18} 0V-56Q${x - 18} -78 ${x} -78T${x + 18} -56V0Z`, c.base) +
  dot(x + 9, -34, 4, yellow.base);
/** A room that one looks into. */
export const ROOM = { w: 124, h: 112, y: 92 };
/**
 * The opening reaches from 92 to 204 above the foot, with a frame of 9 around it. Tenants are
 * masked by the same ROOM numbers, so drawing and mask have to go on sharing them.
 */
const room = (c: string): Svg =>
  box(-ROOM.w / 2 - 9, -ROOM.y - ROOM.h - 9, ROOM.w + 18, ROOM.h + 18, walnut.base, 16) + box(-ROOM.w / 2, -ROOM.y - ROOM.h, ROOM.w, ROOM.h, c, 8);

/** Nobody lives there, and nobody has drilled. */
export const healthy = picture(tooth(190, 238, white));
/**
 * Without a colour four windows are yellow and the middle one is cream; with one, all five take
 * it. The space below the middle window is left to the door.
 */
const flats = (light?: string): Svg =>
  tooth(
    226,
    246,
    white,
    lit(-60, -160, light) + lit(0, -160, light ?? cream.base) + lit(60, -160, light) + lit(-60, -82, light) + lit(60, -82, light) + door(0, coral),
  );
export const block = picture(flats());
/**
 * Same walls and door as the block, so when the two are swapped only the windows seem to change.
 */
export const nobodyHome = picture(flats(ink.base));
export const kitchen = picture(tooth(216, 250, cream, room(yellow.light) + door(0, teal)));
export const empty = picture(tooth(210, 236, grey, room(ink.dark) + door(0, ink)));
/**
 * As wide and high as the parlour, which takes its place when the door opens; with other measures
 * the tooth would jump.
 */
export const milk = picture(tooth(166, 196, white, lit(-34, -112) + lit(34, -112) + door(0, violet)));
export const parlour = picture(tooth(166, 196, white) + box(-66, -156, 132, 144, walnut.base, 18) + box(-57, -148, 114, 128, violet.light, 12));
/**
 * Has to get the same w and h as the tooth beneath, since it is clipped to that crown. The brown
 * starts 40 above h so that the cusps are covered too.
 */
const drips = (w: number, h: number): Svg =>
  clip(
    path(crown(w, h), wood.dark),
    path(
      `M${-w} ${-h - 40}H${w}V${-h * 0.42}Q${w * 0.36} ${-h * 0.1} ${w * 0.3} ${-h * 0.5}Q${w * 0.16} ${-h * 0.66} ${w * 0.06} ${-h * 0.3}Q${-w * 0.04} ${-h * 0.06} ${-w * 0.14} ${-h * 0.46}Q${-w * 0.3} ${-h * 0.66} ${-w * 0.34} ${-h * 0.24}Q${-w * 0.5} ${-h * 0.1} ${-w} ${-h * 0.5}Z`,
      wood.dark,
    ) + line(`M${-w * 0.36} ${-h + 30}Q${-w * 0.2} ${-h} ${-w * 0.06} ${-h + 24}`, wood.light, 12),
  );
const forSale = at(
  76,
  -170,
  box(-5, 0, 10, 90, walnut.dark) + box(-46, -44, 92, 58, red.dark, 8) + write(0, -15, '出售', { size: 36, fill: white.light }),
  1,
  8,
);
export const sticky = picture(tooth(220, 242, cream, drips(220, 242) + forSale));
/**
 * Keeps the 220 by 242 of the sticky tooth, because it replaces that one on the spot.
 */
export const polished = picture(
  tooth(220, 242, white) +
    [-70, 60].map((x, i) => at(x, -190 + i * 120, path('M0 -26Q4 -4 26 0Q4 4 0 26Q-4 4 -26 0Q-4 -4 0 -26Z', yellow.light))).join(''),
);
/** Cut open, so that one sees who bathes in it. */
export const POOL = { w: 176, h: 118, y: 108 };
/**
 * The basin is 8 wider than the drink on either side and 8 deeper, but has no edge above it.
 */
export const pool = picture(tooth(226, 236, white, box(-POOL.w / 2 - 8, -POOL.y - POOL.h, POOL.w + 16, POOL.h + 8, white.deep, 18)));
/**
 * Drawn around its own middle, unlike the teeth, which stand on 0. The opacity holds for the
 * liquid alone; the strip on its surface stays solid.
 */
const drink = (top: string, c: string, opacity: number, more: Svg): Svg =>
  box(-POOL.w / 2, -POOL.h / 2 + 6, POOL.w, POOL.h - 6, c, 14, `opacity="${opacity}"`) + box(-POOL.w / 2, -POOL.h / 2, POOL.w, 16, top, 8) + more;
/**
 * The remainders scatter the bubbles without chance, so the picture is the same each time. For i =
 * 4 that gives x = -70 + 30 = -40, y = 40 - 42 = -2 and a radius of 7.
 */
export const cola = picture(
  drink(
    wood.light,
    walnut.dark,
    1,
    times(9, (i) => dot(-70 + ((i * 43) % 142), 40 - ((i * 29) % 74), 5 + (i % 3) * 2, wood.dark)),
  ),
);
export const water = picture(
  drink(
    white.light,
    sky.dark,
    0.4,
    times(5, (i) => dot(-66 + i * 32, 30 - ((i * 29) % 64), 5, white.light, 'opacity=".7"')),
  ),
);
/**
 * Radii of 92, 79, 66 and 53 with strokes of 13: each band begins where the one outside it ends.
 */
export const rainbow = picture(
  [red.base, yellow.base, green.base, sky.base]
    .map((c, i) => line(`M${-92 + i * 13} 0A${92 - i * 13} ${92 - i * 13} 0 0 1 ${92 - i * 13} 0`, c, 13))
    .join(''),
);
export const straw = picture(line('M0 60L10 -50L34 -66', red.base, 10) + line('M1 40l2 -14M5 6l2 -14M9 -26l1 -14', white.light, 10));

export const rail = picture(
  box(-92, -46, 184, 10, walnut.dark, 5) + times(8, (i) => box(-84 + i * 23, -40, 7, 42, walnut.base, 3)) + box(-98, 0, 196, 14, walnut.dark, 6),
);
/** Her evening snack, before it is caramel. */
export const sweets = picture(at(-34, -4, prop('candy', 62), 1, -14) + at(30, -6, prop('candy', 62), 1, 24) + at(0, -22, prop('lollipop', 66), 1, 8));
/**
 * Serves as ground, as clip and, shifted, as the lighter face of the leaf, so a change here keeps
 * all three together.
 */
const blade = 'M-56 60Q-76 -10 -40 -54Q-20 -92 8 -74Q52 -86 54 -34Q84 4 46 60Z';
/** What has been put by between two teeth. */
export const savings = picture(
  [
    [-30, -12],
    [28, -12],
    [0, -14],
    [-16, -38],
    [16, -38],
    [0, -62],
  ]
    .map(([x = 0, y = 0]) => at(x, y, prop('coin', 40)))
    .join(''),
);
export const spinach = picture(
  path(blade, green.dark) +
    clip(path(blade, green.dark), path(blade, green.base, 'transform="translate(-12 8)"')) +
    line('M0 70Q2 0 4 -56M2 24l-30 -24M3 0l28 -26M2 44l28 -20', green.deep, 7),
);
/**
 * The two in the middle hang 8 lower than the outer ones, as the noodle sags there. The last
 * fallback is for the index type; four colours cover the four places.
 */
export const noodle = flat(
  line('M0 0Q120 44 240 0', yellow.base, 8) +
    [50, 100, 150, 196]
      .map((x, i) =>
        at(x, 18 + (i % 3 ? 10 : 2), path('M-13 0H13V26Q26 32 22 42H-4V24H-13Z', [red.light, sky.base, green.light, violet.light][i] ?? red.light)),
      )
      .join(''),
);

export const uvula = picture(
  path('M-86 -190Q-30 -160 -30 -90Q-58 -40 -50 4Q-40 56 0 56T50 4Q58 -40 30 -90Q30 -160 86 -190Z', coral.dark) +
    path('M-74 -190Q-22 -160 -22 -90Q-48 -40 -40 0Q-32 44 -4 46Q24 40 30 0Q36 -40 16 -90Q18 -160 60 -190Z', coral.base) +
    oval(-18, -20, 10, 26, coral.light),
);
export const boots = picture(
  [-22, 20].map((x) => at(x, 0, path('M-14 -34H12V0Q34 4 34 18H-14Z', ink.dark) + box(-14, -38, 26, 12, ink.base, 4))).join(''),
);
/**
 * The order is from back to front. Each white disc is 3 smaller than its mint one and shifted up
 * and left, which leaves a rim at the lower right.
 */
export const foam = picture(
  [
    [-42, 4, 22],
    [42, 2, 22],
    [-20, -16, 28],
    [20, -18, 28],
    [0, -38, 24],
    [0, 4, 26],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y + 4, r, mint.base) + dot(x - 2, y, r - 3, white.light))
    .join(''),
);
export const glass = picture(
  path('M-34 0L-42 -104H42L34 0Z', sky.light, 'opacity=".75"') +
    path('M-33 -2L-39 -76H39L33 -2Z', sky.base) +
    box(-26, -64, 9, 50, white.light, 4, 'opacity=".8"'),
);
export const seed = picture(path('M0 -18Q22 -2 14 14Q0 26 -14 14Q-22 -2 0 -18Z', cream.dark) + oval(-4, 4, 5, 8, cream.light));

/** Somebody looks in from outside. */
const LIPS = 'M-190 0Q-150 -190 20 -210Q150 -150 150 0T20 210Q-150 190 -190 0Z';
/**
 * The face is lowered by 320 times its size, 640 at size 2 and 800 at 2.5. So the same point of
 * the figure stays in the middle of the lips however large it is drawn.
 */
const looksIn = (mood: 'puzzled' | 'angry', size: number) =>
  picture(
    path(LIPS, red.dark, 'transform="scale(1.16)"') +
      path(LIPS, coral.base, 'transform="scale(1.1)"') +
      clip(path(LIPS, sky.light), path(LIPS, sky.light) + at(-8, 640 * (size / 2), person('mother', { mood, grounded: false }), size)),
  );
export const outside = looksIn('puzzled', 2);
export const closer = looksIn('angry', 2.5);
/**
 * Dark as far as 30 percent of the way out, then fading to nothing, so that no edge shows against
 * the palate.
 */
export const throat = flat(
  `<radialGradient id="deep"><stop offset=".3" stop-color="${ink.deep}"/><stop offset="1" stop-color="${ink.deep}" stop-opacity="0"/></radialGradient>` +
    oval(0, 0, 330, 520, 'url(#deep)'),
);

const curl = 'M0 0C26 -16 58 6 50 44C40 92 -30 96 -66 52C-104 0 -60 -90 14 -100C96 -104 156 -30 136 62C112 150 -10 190 -96 136';
/** As large as a ship's wheel. */
export const lolly = picture(
  box(-460, -15, 300, 30, white.light, 12) +
    dot(0, 0, 204, red.dark) +
    dot(0, -4, 196, red.base) +
    line(curl, white.light, 30) +
    line('M-96 136C-190 70 -190 -70 -96 -146C0 -206 120 -180 172 -80', white.light, 28) +
    oval(-84, -112, 50, 22, white.light, 'opacity=".55" transform="rotate(-40 -84 -112)"'),
);
export const lounger = picture(
  line('M-92 0L-70 -50M78 0L60 -34', walnut.dark, 9) +
    path('M-126 -96L-96 -108L-52 -46H100L104 -28H-62Z', red.base) +
    path('M-118 -98L-104 -104L-66 -48L-76 -40ZM-20 -46H10V-28H-20ZM48 -46H78V-28H48Z', white.light),
);
/**
 * Wider than the street of 2160: hung at -360 it reaches to 2540 and covers both ends.
 */
export const night = flat(box(0, -900, 2900, 1800, ink.deep, 0, 'opacity=".55"'));
