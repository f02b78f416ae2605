/** A room on the hottest day there ever was, and ten suns who get paid by the hour. */
import { picture } from 'art';
import { type Held, held, type Look } from 'art/figure';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Drawings are strings joined with +, and what comes later covers what comes before, so the order
 * of the terms is the order of the layers. Here y grows downwards: a hat has negative numbers.
 */
const { white, cream, red, yellow, orange, wood, walnut, sky, blue, ink, sand, green, pink, violet, teal, grey } = TONES;
const INK = ROLE.black;

/** What a sun makes of its shift. */
const FACES = {
  proud: pair(line('M12 -5q8 -9 16 0', INK, 4.5)) + path('M-14 8Q0 26 14 8Z', red.dark),
  busy: pair(dot(18, -4, 6, INK) + line('M10 -18L26 -13', INK, 4)) + line('M-11 13q11 -7 22 0', INK, 4.5),
  sly: dot(-18, -4, 6, INK) + line('M11 -4h15', INK, 4.5) + line('M-8 11q12 8 20 -3', INK, 4.5),
  asleep: pair(line('M11 -3q7 7 15 0', INK, 4.5)) + oval(0, 14, 5, 6, red.dark),
  sweating:
    pair(dot(18, -3, 9, white.light) + dot(18, -3, 4.5, INK)) +
    path('M-14 16Q0 4 14 16Z', red.dark) +
    path('M40 -22q10 15 0 19q-10 -4 0 -19Z', sky.base),
} as const;
/**
 * Twenty-four corners, 15 degrees apart, by turns 64 and 46 from the middle, make twelve spikes.
 * The first is the tip at (0, -64), the second the notch at (11.9, -44.4). With 46 the notches
 * stay just outside the disc of 45.
 */
const rays = path(
  `M${Array.from({ length: 24 }, (_, i) => {
    const [r, a] = [i % 2 ? 46 : 64, (i * Math.PI) / 12];
    return `${(Math.sin(a) * r).toFixed(1)} ${(-Math.cos(a) * r).toFixed(1)}`;
  }).join('L')}Z`,
  orange.base,
);
/**
 * The disc hides the inside of the rays, and the face comes last, on top of the cheeks.
 */
const body = (face: keyof typeof FACES): Svg => rays + dot(0, 0, 45, yellow.base) + pair(oval(30, 10, 8, 6, orange.light)) + FACES[face];
/**
 * The brim reaches from -32 to -21 and so covers the lower edge of the shell at -26.
 */
const helmet =
  path('M-40 -26C-38 -58 -20 -68 0 -68C20 -68 38 -58 40 -26Z', white.light) +
  box(-48, -32, 96, 11, white.dark, 5) +
  box(-7, -69, 14, 40, red.base, 5);
/**
 * Drawn around its own middle and then moved to the lower right of the sun; the lid covers the
 * upper part of the box.
 */
const lunch = at(38, 44, box(-22, -15, 44, 32, red.dark, 6) + box(-22, -17, 44, 14, red.light, 5) + line('M-9 -17q9 -16 18 0', walnut.dark, 4));
/**
 * Its white band covers the ragged lower edge of the cap, as the brim does on the helmet.
 */
const nightcap =
  path('M-42 -24C-40 -52 -16 -66 8 -62C44 -58 62 -34 58 -6C44 -26 30 -30 42 -24Z', blue.base) +
  dot(58, -4, 10, white.light) +
  box(-46, -32, 92, 14, white.light, 7);

/**
 * The one that stays behind when the nine go.
 */
export const sun = picture(body('sweating') + helmet + lunch);
/**
 * In this order, so suns[0] is the proud one; whoever picks by index depends on it.
 */
export const suns = (['proud', 'busy', 'sly'] as const).map((face) => picture(body(face) + helmet + lunch));
/**
 * Off duty: no helmet and no lunch.
 */
export const asleep = picture(body('asleep') + nightcap);

/** The hole in the wall, 500 by 236, its middle at (0, 0). */
export const day = picture(glow(box(-250, -118, 500, 236, sky.light) + box(-250, 60, 500, 58, yellow.light)));
/**
 * As large as the day, so that one can fade into the other in the same hole. The remainders
 * scatter the stars, yet in the same way each time: star 1 is at (-103, -34) with radius 3. They
 * stay within -240 to 239 and -105 to 84, inside the edges, and the moon covers those behind it.
 */
export const night = picture(
  glow(
    box(-250, -118, 500, 236, mix(blue.deep, INK, 0.3)) +
      times(16, (i) => dot(((i * 137) % 480) - 240, ((i * 71) % 190) - 105, 2 + (i % 3), yellow.light)) +
      dot(170, -56, 36, cream.light) +
      dot(158, -66, 7, cream.dark) +
      dot(182, -46, 9, cream.dark),
  ),
);
/**
 * The inner outline is the hole, 500 by 236 like the sky behind it, which leaves a border of 24.
 * The sill lies over the lower bar and juts out 14 on both sides.
 */
export const frame = picture(
  path('M-274 -142H274V142H-274ZM-250 -118V118H250V-118Z', wood.base, 'fill-rule="evenodd"') +
    box(-288, 128, 576, 24, wood.light, 7) +
    box(-274, -142, 548, 9, wood.light, 4),
);
export const glare = picture(glow(patch(0, 0, 520, 560, yellow.light, 0.55)));
/**
 * Stars are scattered as in the window, but end at 419 while the sky goes on to 900: down there
 * the hill covers it.
 */
export const heaven = picture(
  glow(
    box(-440, -900, 880, 1800, mix(blue.deep, INK, 0.45)) +
      times(60, (i) => dot(((i * 197) % 860) - 430, ((i * 331) % 1300) - 880, 2 + (i % 4), yellow.light)),
  ),
);
/**
 * Six marks, 26 apart, for six steps of heat. The mercury is 156 high, so at heat 5 it is scaled
 * to 130, which is one mark less. Change the distance here and the height there must change as
 * well.
 */
export const tube = picture(
  box(-25, -112, 50, 216, white.light, 25) +
    dot(0, 92, 36, white.light) +
    dot(0, 92, 27, red.base) +
    box(-9, -92, 18, 180, sand.light, 9) +
    times(6, (i) => line(`M14 ${56 - i * 26}h16`, ink.base, 5)),
);
/** Its foot is (0, 0); as high as six marks. */
export const mercury = picture(box(-9, -156, 18, 160, red.base, 9));
/**
 * Says what the ending depends on: no clutter, no idlers. It wobbles when somebody tries the door
 * too early.
 */
export const notice = picture(
  box(-76, -56, 152, 112, red.base, 8) +
    box(-68, -48, 136, 96, cream.light, 5) +
    write(0, -24, '天庭查房', { size: 27, fill: red.dark }) +
    write(0, 4, '无杂物', { size: 25 }) +
    write(0, 32, '无闲人', { size: 25 }),
);

/**
 * In each strand the second curve mirrors the first, so it bends one way and then the other over a
 * height of 56.
 */
export const steam = picture(glow([-26, 0, 26].map((x) => line(`M${x} 0q-12 -14 0 -28t0 -28`, white.light, 7, 'opacity=".85"')).join('')));
/**
 * The whole outline is painted in the lightest tone first; the left and right faces cover it
 * except for the top, which thereby looks lit.
 */
export const ice = picture(
  path('M-33 -22L-4 -38L34 -26L33 20L2 38L-34 24Z', sky.light) +
    path('M-33 -22L0 -10L2 38L-34 24Z', sky.base) +
    path('M0 -10L34 -26L33 20L2 38Z', blue.light) +
    line('M-20 -2l3 18', white.light, 6),
);
/**
 * Each stroke runs through the middle, so three of them, turned by 0, 60 and 120 degrees, make six
 * arms.
 */
const frost = (x: number, y: number): Svg =>
  at(
    x,
    y,
    times(3, (i) => at(0, 0, line('M0 -13V13M-5 -9L0 -4L5 -9', white.light, 3.5), 1, i * 60)),
  );

/**
 * Hot and cold share this shape and differ in colours and in what lies on top, so the bed keeps
 * its place when it cools. The slats are 31 apart at the back and 34 in front, which makes them
 * fan out towards the viewer: the first goes from -108 to -120, the last from 109 to 118.
 */
const bed = (top: string, edge: string): Svg =>
  shadow(250) +
  [-1, 1].map((side) => box(side * 134 - 8, side < 0 ? -132 : -98, 16, side < 0 ? 126 : 92, wood.dark, 6)).join('') +
  box(-134, -124, 20, 74, wood.base, 5) +
  [-104, 92].map((x) => box(x, -46, 13, 48, wood.dark, 4)).join('') +
  path('M-122 -72H122L136 -36H-136Z', top) +
  times(8, (i) => line(`M${-108 + i * 31} -70L${-120 + i * 34} -38`, edge, 3)) +
  box(-137, -38, 274, 13, edge, 5) +
  box(-122, -88, 62, 30, white.dark, 14) +
  box(-120, -90, 58, 27, white.light, 13);
/**
 * The dark oval, 3 lower, shows as the edge of the pancake.
 */
const pancake = (x: number, y: number): Svg =>
  oval(x, y + 3, 36, 13, wood.dark) +
  oval(x, y, 36, 13, yellow.base) +
  oval(x - 8, y - 2, 9, 4, orange.dark) +
  oval(x + 12, y + 3, 6, 3, orange.dark);
export const griddle = picture(bed(sand.base, wood.base) + pancake(-16, -52) + pancake(42, -62) + pancake(94, -49));
/**
 * The same bed in the colours of ice, with two frost stars instead of pancakes.
 */
export const cold = picture(bed(sky.light, sky.base) + frost(-42, -52) + frost(98, -54));

/**
 * The water is 10 narrower on either side than the mouth, which leaves a dark rim. Its colour is
 * all that differs between boiling and calm.
 */
const vat = (water: string): Svg =>
  shadow(160) +
  path('M-72 -104C-92 -60 -74 -10 -46 0H46C74 -10 92 -60 72 -104Z', red.dark) +
  line('M-80 -62Q0 -44 80 -62', orange.light, 6) +
  oval(0, -106, 76, 21, red.deep) +
  oval(0, -103, 66, 15, water);
/**
 * Fish and lid hang above the mouth at -106; bubbles are by turns at -106 and -114, so they don't
 * stand in a row.
 */
export const boiling = picture(
  vat(sky.light) +
    at(0, -128, prop('fish', 84), 1, -20) +
    oval(6, -168, 46, 11, grey.dark) +
    oval(6, -171, 46, 10, grey.light) +
    dot(6, -182, 7, ink.base) +
    [-44, -20, 34, 52].map((x, i) => dot(x, -106 - (i % 2) * 8, 8, white.light)).join(''),
);
export const calm = picture(vat(blue.base) + at(-6, -132, prop('fish', 92), 1, 8) + line('M34 -108q12 -7 24 0', white.light, 4));

/**
 * The mouth has its middle higher than its ends, which makes it a frown.
 */
export const wrinkled = picture(
  shadow(120) +
    path('M-58 -34C-62 -76 -30 -84 0 -80C34 -86 62 -72 58 -32C54 -4 26 2 0 0C-26 2 -54 -4 -58 -34Z', mix(green.dark, yellow.dark, 0.3)) +
    line('M-34 -74q-14 34 2 70M0 -78q10 38 -2 76M34 -74q14 34 -4 70', green.deep, 6) +
    line('M-22 -44q8 -8 16 0M8 -44q8 -8 16 0M-10 -20q11 -9 22 0', INK, 4),
);
/**
 * Hangs down from its root at (0, 0), so it is placed by the mouth it comes out of.
 */
export const tongue = picture(path('M-11 0H11Q16 48 13 92Q30 104 10 108Q-10 112 -13 92Q-16 48 -11 0Z', pink.dark) + line('M0 4V84', red.dark, 3));
/**
 * Stands on (0, 0) but reaches 2 below, so no gap shows between it and the head.
 */
export const iceHat = picture(at(0, 0, box(-24, -34, 48, 36, sky.light, 6) + box(-17, -28, 12, 20, white.light, 4)));
/**
 * The cup is painted after the white and hides its lower edge; yolk and spoon come on top.
 */
export const boiled = picture(
  shadow(60) +
    path('M-20 -40L-11 -30L0 -41L11 -30L20 -40L16 -14H-16Z', white.light) +
    path('M-22 -18H22L14 -2H-14Z', sky.base) +
    dot(0, -34, 10, orange.base) +
    line('M4 -36L28 -66', grey.base, 6) +
    oval(32, -71, 9, 12, white.light, 'transform="rotate(38 32 -71)"'),
);
/**
 * One path is stroked three times, 30, 24 and 7 wide: that gives a dark edge of 3 on both sides
 * and a shine in the middle, whatever way the candle bends.
 */
const wax = (d: string, fire: Svg): Svg =>
  oval(0, 0, 34, 9, walnut.base) + line(d, red.dark, 30) + line(d, red.base, 24) + line(d, red.light, 7, 'opacity=".7"') + fire;
/**
 * Its foot is near (0, 0), so it scales upwards from the wick.
 */
const flame = path('M0 -30Q17 -6 0 4Q-17 -6 0 -30Z', orange.base) + path('M0 -16Q8 -3 0 3Q-8 -3 0 -16Z', yellow.light);
/** Its flame still burns upwards: without that one sees nothing but a hook. */
export const bent = picture(wax('M0 -12V-44C0 -96 40 -96 46 -62', path('M46 -46q9 15 0 20q-9 -5 0 -20Z', red.base) + at(56, -72, flame, 1.5)));
export const straight = picture(wax('M0 -8V-104', at(0, -120, flame, 1.2)));
/**
 * Used twice: on a shadow as the drink on its own, and scaled to 0.22 in her hand.
 */
const glass: Svg =
  path('M-34 -86H34L26 0H-26Z', sky.light) +
  path('M-31 -64H31L25 -4H-25Z', violet.base) +
  box(-16, -54, 19, 18, white.light, 4) +
  box(3, -38, 17, 16, white.light, 4) +
  line('M12 -64L34 -124', wood.dark, 4) +
  path('M2 -112Q34 -152 66 -104Z', pink.base) +
  path('M22 -116Q34 -146 44 -108Z', yellow.light);
export const plum = picture(shadow(76) + glass);
export const angled: Held = held('fishing-pole', 140);
/** What she has in her hands, to be seen from afar. */
export const treats = {
  melon: { L: held('watermelon', 112) },
  cup: { R: { art: at(14, 31, glass, 0.22), size: 140, grip: [16, 22] } },
} as const satisfies Record<string, Look['hold']>;
/**
 * The word on it is tomorrow, his standing promise; it is tilted by 10 degrees like the crumpled
 * paper.
 */
export const slip = picture(
  path('M-37 -4L-30 -32L-8 -42L22 -37L37 -12L31 21L6 35L-24 28Z', white.light) +
    path('M-37 -4L-10 -16L6 35L-24 28Z', white.base) +
    line('M-30 -32L-10 -16L22 -37M-10 -16L37 -12', white.dark, 3) +
    at(4, 4, write(0, 0, '明天', { size: 29, fill: red.dark }), 1, -10),
);
export const plane = picture(path('M-40 6L42 -22L8 24L-4 10Z', white.light) + path('M42 -22L-4 10L-8 28Z', white.dark));
/** A sucker, and on it a day off. */
export const arrow = picture(
  line('M-56 0H28', wood.dark, 8) +
    path('M28 -17Q44 0 28 17Q36 0 28 -17Z', red.base) +
    path('M-56 0l-15 -12h16l13 12l-13 12h-16Z', red.light) +
    box(-34, -21, 54, 38, yellow.light, 4) +
    write(-7, -2, '准假', { size: 23, fill: red.dark }),
);
/**
 * The hoops are 61 wide on each side, more than the 54 at top and bottom, because the staves bulge
 * in between.
 */
export const barrel = picture(
  shadow(130) +
    path('M-54 -118Q-72 -60 -54 0H54Q72 -60 54 -118Z', wood.base) +
    line('M-22 -116Q-28 -60 -22 -2M22 -116Q28 -60 22 -2', wood.dark, 4) +
    line('M-61 -88H61M-61 -30H61', grey.dark, 10) +
    oval(0, -118, 54, 14, sky.base),
);
/**
 * White dashes of 9 with gaps of 18 lie over the red line. Their ends are cut flat, since round
 * ones would add 5 at each end and leave little red.
 */
export const straw = picture(
  line('M0 0L-14 -74L-58 -98', red.base, 10) + line('M0 0L-14 -74L-58 -98', white.light, 10, 'stroke-dasharray="9 18" style="stroke-linecap:butt"'),
);
/** Signed: the guest has nothing to do with it. */
export const note = picture(
  at(
    0,
    0,
    box(-54, -34, 108, 62, yellow.light, 4) + write(0, -17, '省得着凉', { size: 24 }) + write(0, 11, '后羿 留', { size: 24, fill: red.dark }),
    1,
    -5,
  ),
);

/** It has read the notes, and knows who is next. */
export const moon = picture(
  glow(patch(0, 0, 250, 250, yellow.light, 0.5)) +
    dot(0, 0, 150, cream.light) +
    [
      [-84, -70, 22],
      [96, 30, 27],
      [-60, 96, 18],
      [52, -104, 14],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, cream.dark))
      .join('') +
    pair(dot(48, -20, 44, sand.dark) + dot(48, -20, 39, white.light) + line('M18 -84q30 -12 58 12', INK, 10)) +
    dot(-62, 2, 14, INK) +
    dot(34, 2, 14, INK) +
    path('M-40 92Q-46 44 0 44Q46 44 40 92Q20 78 0 92Q-20 78 -40 92Z', red.deep) +
    path('M124 -84q26 38 0 50q-26 -12 0 -50Z', sky.base),
);
/**
 * Only its upper edge is a hill; below that it goes down 900, so that no sky shows beneath it on a
 * tall screen.
 */
export const hill = picture(glow(path('M-440 0Q-160 -66 60 -30T440 -20V900H-440Z', mix(blue.dark, teal.deep, 0.5))));
export const blanket = picture(
  path(`M-330 -40${times(5, () => 'q66 -44 132 0')}V96H-330Z`, blue.base) +
    box(-330, -2, 660, 26, blue.light) +
    times(9, (i) => at(-290 + i * 72, 60, dot(0, 0, 12, yellow.base) + dot(8, -4, 11, blue.base))),
);
/** Under the roof, where only tall phones look. */
export const beam = picture(
  box(-440, -40, 880, 44, wood.dark) +
    box(-440, -44, 880, 30, wood.base) +
    [-250, -90, 70, 230]
      .map(
        (x, i) =>
          line(`M${x} 0V150`, sand.dark, 5) +
          times(5, (k) => at(x + (k % 2 ? 20 : -20), 34 + k * 25, prop(i % 2 ? 'ear-of-corn' : 'hot-pepper', 54), 1, k % 2 ? 70 : -10)),
      )
      .join(''),
);
