/** A dreadful ship, and the noodle restaurant that it always was. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { mix, type Ramp, ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, green, lime, orange } = TONES;

/**
 * Five strands, a quarter of the width apart: for x -30 and w 60 they hang at -30, -15, 0, 15 and
 * 30. The t mirrors the first bend, which makes each one a wave.
 */
const noodles = (x: number, y: number, w: number, h: number): Svg =>
  line(
    times(5, (i) => `M${x + (i * w) / 4} ${y}q-7 ${h / 4} 0 ${h / 2}t0 ${h / 2}`),
    yellow.light,
    6,
  );
/**
 * Stays 6 inside either end: a width of 140 gives a curve from -64 to 64, which sinks from y 12 to
 * 23 in the middle.
 */
const blueRim = (w: number): Svg => line(`M${-w / 2 + 6} 12Q0 34 ${w / 2 - 6} 12`, sky.dark, 5);
/** Nothing is left in it but the bill. */
const bowlArt = (inside: Svg, c: Ramp = white): Svg =>
  oval(0, 0, 74, 16, c.dark) +
  oval(0, 1, 66, 11, grey.light) +
  inside +
  path('M-74 0Q0 34 74 0Q66 46 34 54H-34Q-66 46 -74 0Z', c.light) +
  path('M10 16Q50 12 74 0Q66 46 34 54H6Q22 40 10 16Z', c.base) +
  blueRim(140) +
  box(-26, 52, 52, 9, c.dark, 4);
/**
 * What is inside is drawn after the hollow and before the front wall, so the wall covers whatever
 * reaches down to it. Here that is one yellow smear.
 */
export const bowl = picture(bowlArt(line('M-30 3q14 6 26 0', yellow.dark, 4)));
/**
 * Scaled by 0.2, the 148 units of the bowl become 29.6 around x 16. The grip is one unit above the
 * middle of the rim, so moving the bowl means moving the grip with it.
 */
export const fullBowl: Held = {
  art: at(16, 12, bowlArt(noodles(-30, -14, 60, 18) + dot(18, -4, 15, white.light) + dot(18, -5, 8, orange.base)), 0.2),
  size: 170,
  grip: [16, 11],
};

// The ship: x as on the stage, y downwards.
const planks = (from: number, to: number): Svg =>
  box(from, -70, to - from, 1000, wood.dark) +
  times(14, (i) => box(from, -66 + i * 62, to - from, 56, i % 2 ? mix(wood.base, wood.dark, 0.35) : wood.base)) +
  times(26, (i) => box(from + 30 + ((i * 157) % (to - from - 80)), -66 + (i % 13) * 62, 5, 56, wood.dark));
/**
 * Runs from -150 to -66. Both ends lie behind the two bars that the rail draws afterwards, from
 * -168 to -144 and from -82 to -64.
 */
const baluster = (x: number): Svg => box(x - 8, -150, 16, 84, walnut.base, 6) + dot(x, -112, 13, walnut.light);
const rail = (from: number, to: number): Svg =>
  times((to - from) / 58, (i) => baluster(from + 26 + i * 58)) +
  box(from, -168, to - from, 24, walnut.dark, 9) +
  box(from, -168, to - from, 13, walnut.light, 7) +
  box(from, -82, to - from, 18, walnut.dark, 5);
/**
 * Begins at -196, inside the dark strip that closes the quay from -214 to -192, so no gap opens
 * between the two. The 26 seams are spread by a remainder and not by chance, so the planks look
 * the same each time; seam 1 is at -196 + 30 + 157 = -9.
 */
export const deck = picture(planks(-196, 800) + rail(-196, 800));
/** Where her stall stands. */
export const quay = picture(
  box(-420, -76, 214, 1000, grey.dark) +
    times(16, (i) => times(2, (k) => box(-414 + k * 104 - (i % 2) * 34, -66 + i * 62, 98, 56, i % 3 ? grey.base : grey.light, 6))) +
    box(-420, -90, 218, 22, white.dark, 6) +
    box(-214, -76, 22, 1000, ROLE.inside),
);
/**
 * The origin is the foot, so a sprite's y says where the mast stands. The yard is 474 above it.
 */
export const mast = picture(
  box(-15, -700, 30, 702, walnut.dark, 8) +
    box(-15, -700, 17, 702, walnut.base, 8) +
    box(-150, -474, 300, 18, walnut.dark, 8) +
    oval(0, 0, 42, 12, walnut.deep),
);

/**
 * Shared by both flags, centred on the origin, so the outline stays when one takes the place of
 * the other and just the print changes.
 */
const cloth = (art: Svg): Svg =>
  path('M-104 -66Q-40 -84 20 -66T108 -68L102 62Q50 80 0 62T-100 66Z', ink.deep) +
  path('M-104 -66Q-40 -84 20 -66L16 64Q-40 50 -100 66Z', ink.dark) +
  art;
const skull: Svg =
  path('M-34 -8Q-36 -50 0 -50T34 -8Q32 6 20 8V22H-20V8Q-32 6 -34 -8Z', white.light) +
  pair(dot(14, -14, 9, ink.deep)) +
  path('M-5 2L0 -8L5 2Z', ink.deep) +
  line('M-8 12v8M0 12v8M8 12v8', ink.deep, 3);
/**
 * One bone is written out, with two knobs at either end; pair adds the other.
 */
const bones: Svg = pair(
  line('M-52 38L52 6', white.light, 9) +
    dot(-54, 34, 8, white.light) +
    dot(-52, 44, 8, white.light) +
    dot(54, 2, 8, white.light) +
    dot(56, 11, 8, white.light),
);
/**
 * The skull comes last because it has to cover the crossing of the bones.
 */
export const flag = picture(cloth(bones + skull));
/**
 * The yellow pieces lie along the first 40 units of the red sticks, whose slope they follow: from
 * (-70, 44) the first one falls by half a unit a step and reaches (-30, 24). The sign in the
 * corner says "noodles".
 */
export const menuFlag = picture(
  cloth(
    line('M-70 44L62 -22M-62 56L74 -8', red.base, 8) +
      line('M-70 44L-30 24M-62 56L-22 36', yellow.base, 8) +
      at(0, -10, skull, 0.92) +
      at(72, 36, dot(0, 0, 26, red.base) + write(0, 1, '面', { size: 34, fill: yellow.light })),
  ),
);

/**
 * The muzzle is the thick ring on the right, from x 56 to 76, and the knob on the left is the back
 * end. Cannon and noodle press both use it.
 */
const barrel: Svg =
  path('M-92 -84Q-100 -62 -88 -40L64 -34Q72 -62 64 -92Z', ink.deep) +
  path('M-92 -84Q-98 -70 -94 -60L66 -66Q70 -80 64 -92Z', ink.base) +
  box(56, -100, 20, 72, ink.dark, 7) +
  [-50, 6].map((x) => box(x, -92, 12, 56, ink.dark, 4)).join('') +
  dot(-98, -62, 13, ink.dark);
const carriage: Svg =
  path('M-92 -14L-78 -48H40L52 -14Z', walnut.dark) +
  path('M-88 -20L-76 -48H40L46 -30Z', walnut.base) +
  [-60, 26].map((x) => dot(x, -16, 22, walnut.deep) + dot(x, -16, 14, wood.base) + dot(x, -16, 5, walnut.deep)).join('');
/**
 * Sits just above the end of the fuse, which the cannon draws up to (-66, -98). Move one and the
 * other has to follow.
 */
const spark = at(-68, -104, prop('fire', 34));
export const cannon = picture(shadow(210) + barrel + carriage + line('M-70 -84q-2 -10 4 -14', sand.base, 5) + spark);
/**
 * Drawn around its own foot, with the rim 52 above, so that it can be scaled and still stand on
 * the ground.
 */
const stew: Svg =
  path('M-44 -52H44L34 0H-34Z', red.dark) + path('M-44 -52H6L2 0H-34Z', red.base) + oval(0, -52, 44, 11, red.deep) + oval(0, -52, 36, 7, yellow.dark);
/**
 * The strands leave the muzzle at x 76 and end at y -44. The pot is drawn after them, and its rim,
 * at 4 - 52 * 0.82 = -38.6, hides their ends. Barrel and carriage are where the cannon has them,
 * so nothing jumps at the exchange.
 */
export const noodlePress = picture(
  shadow(230) +
    barrel +
    carriage +
    line(
      times(5, (i) => `M76 ${-84 + i * 10}Q${118 - i * 4} ${-86 + i * 10} ${122 - i * 7} -44`),
      yellow.light,
      6,
    ) +
    at(108, 4, stew, 0.82) +
    at(-76, -108, prop('leafy-green', 26)),
);

const spokes = times(8, (i) => at(0, 0, box(-7, -96, 14, 192, walnut.dark, 7), 1, i * 45));
/**
 * A stroke of 20 at radius 62 covers 52 to 72. The spokes reach 96, so 24 of each stick out as
 * handles.
 */
const ring: Svg = `<circle r="62" fill="none" stroke="${walnut.base}" stroke-width="20"/><circle r="62" fill="none" stroke="${walnut.light}" stroke-width="6"/>`;
/**
 * The hub is 120 above the ground and the handles reach 96 from it, which leaves 24 free below the
 * wheel.
 */
export const helm = picture(
  shadow(110) + box(-14, -70, 28, 72, walnut.dark, 5) + at(0, -120, spokes + ring + dot(0, 0, 20, yellow.dark) + dot(-2, -2, 14, yellow.base)),
);
/**
 * The order is the order around the table, from the left over the back to the right. The literal
 * names are kept by as const, so prop gets exact names and not just strings.
 */
const dishes = ['steaming-bowl', 'cooked-rice', 'dumpling', 'shrimp', 'poultry-leg'] as const;
/** In brown sauce, and so large that nobody takes it for a live one. */
const fishDish: Svg =
  oval(0, 4, 78, 22, white.dark) +
  oval(0, 0, 76, 20, white.light) +
  oval(0, 0, 62, 14, red.deep) +
  path('M-58 -10Q-20 -46 30 -16L60 -36L56 6L30 -8Q-20 18 -58 -10Z', orange.dark) +
  path('M-58 -10Q-20 -42 30 -16Q-14 -22 -58 -10Z', orange.base) +
  dot(-40, -14, 5, white.light) +
  line('M-20 -24l6 18M-2 -26l6 18M14 -22l5 14', red.dark, 5) +
  line('M-26 -30l18 6M0 -14l18 -4M-30 -2l14 -5', green.light, 5);
/**
 * The dishes go round in steps of 0.79, about 45 degrees, beginning at 3.14 on the left. Since y
 * grows downwards, that is the far half: the third one comes to about (0, -142). The fish is drawn
 * last and so lies in front of them.
 */
export const lazySusan = picture(
  shadow(220) +
    box(-16, -84, 32, 86, walnut.dark, 6) +
    at(
      0,
      -92,
      [
        at(0, 10, oval(0, 0, 112, 34, walnut.deep)),
        oval(0, 0, 112, 34, walnut.base),
        oval(0, -2, 88, 24, walnut.light),
        times(8, (i) => at(0, 0, line(`M0 0L${118 * Math.cos(i * 0.785)} ${36 * Math.sin(i * 0.785)}`, walnut.dark, 8))),
      ].join(''),
    ) +
    dishes.map((name, i) => at(96 * Math.cos(i * 0.79 + 3.14), -112 + 30 * Math.sin(i * 0.79 + 3.14), prop(name, 52))).join('') +
    at(0, -88, fishDish),
);

/**
 * Links are 24 wide and 20 apart, so neighbours overlap by 4. The last one reaches x 62 and the
 * ball begins at 56, which joins them.
 */
export const chain = picture(
  times(6, (i) => `<ellipse cx="${-50 + i * 20}" cy="${i % 2 ? -8 : -5}" rx="12" ry="7" fill="none" stroke="${grey.deep}" stroke-width="5"/>`) +
    dot(78, -20, 22, ink.deep) +
    dot(72, -27, 6, ink.light),
);
export const anchor = picture(line('M0 -150V-70', sand.dark, 9) + at(0, -6, prop('anchor', 136)));
/**
 * The origin is where the string meets the board, so the board hangs below the sprite's place. It
 * says "sold".
 */
export const sold = picture(
  line('M0 -34V0', sand.dark, 6) +
    box(-46, 0, 92, 46, red.dark, 7) +
    box(-44, 1, 88, 40, red.base, 6) +
    write(0, 21, '已卖', { size: 34, fill: white.light }),
);
/**
 * A pyramid of one, two and three bowls. The upper ones are drawn first, so each row covers the
 * feet of the one above.
 */
const spoils: Svg = at(0, -54, bowlArt('', yellow), 0.42) + [-30, 30, -48, 0, 48].map((x, i) => at(x, i < 2 ? -32 : -10, bowlArt(''), 0.42)).join('');
/**
 * Both states of the chest stand on this same trunk, so opening it changes nothing below the lid.
 */
const trunk: Svg =
  box(-88, -74, 176, 76, walnut.dark, 7) +
  box(-88, -74, 160, 70, walnut.base, 7) +
  box(-88, -44, 176, 7, walnut.deep) +
  pair(box(60, -76, 16, 78, yellow.dark, 4));
/**
 * The body goes from -84 to -60, across the seam at -74 between lid and trunk.
 */
const lock = (x: number): Svg =>
  line(`M${x - 7} -82v-8q0 -9 7 -9t7 9v8`, grey.dark, 5) + box(x - 12, -84, 24, 24, yellow.base, 5) + dot(x, -73, 4, walnut.deep);
/** Nobody has ever looked into it. */
export const locked = picture(
  shadow(200) +
    trunk +
    path('M-92 -74V-94Q-90 -136 0 -138T92 -94V-74Z', walnut.deep) +
    path('M-88 -78V-94Q-86 -130 -4 -132Q70 -130 72 -78Z', walnut.base) +
    pair(path('M60 -76V-128L76 -120V-76Z', yellow.dark)) +
    [-32, 0, 32].map(lock).join(''),
);
/**
 * Drawn from back to front: the lid thrown open, its dark inside, the bowls, and the trunk last,
 * which hides the feet of the lowest row.
 */
export const unlocked = picture(
  shadow(200) +
    path('M-92 -78L-80 -162Q0 -196 80 -162L92 -78Z', walnut.deep) +
    path('M-80 -82L-70 -152Q0 -180 70 -152L80 -82Z', ROLE.inside) +
    at(0, -84, spoils) +
    trunk,
);
/**
 * The waiter has the same perch and the same bird at the same height, so the parrot does not move
 * when it is hired.
 */
const perch: Svg = shadow(80) + box(-6, -120, 12, 122, walnut.base, 5) + box(-50, -126, 100, 12, walnut.light, 6);
export const perched = picture(perch + at(0, -172, prop('parrot', 108)));
/**
 * The board says "beef, +5 yuan"; it is drawn small, then enlarged by 1.5 and turned by 9 degrees.
 */
export const waiter = picture(
  perch +
    at(0, -172, prop('parrot', 108)) +
    at(-8, -146, pair(path('M0 0L20 -11V11Z', red.base)) + dot(0, 0, 5, red.dark)) +
    at(
      62,
      -160,
      box(-22, -28, 44, 54, cream.light, 4) + write(0, -12, '牛肉', { size: 16, fill: red.dark }) + write(0, 8, '+5元', { size: 16, fill: ink.dark }),
      1.5,
      9,
    ),
);

/**
 * The grip (16, 27) is the exact middle of the handle, which covers x 14 to 18 and y 23 to 31.
 */
export const sword: Held = {
  art: path('M15 2Q21 10 18 22H14Q12 10 15 2Z', grey.light) + box(9, 21, 14, 3, yellow.base, 1) + box(14, 23, 4, 8, walnut.dark, 1),
  size: 108,
  grip: [16, 27],
  tool: true,
};
/**
 * The chopped pieces are scattered by remainders, so they lie the same way each time. Piece 5 has
 * 185 % 96 = 89 and 65 % 12 = 5, which puts it at (33, -89); every third one is white.
 */
export const onions = picture(
  shadow(150) +
    pair(box(50, -62, 11, 64, walnut.dark, 4)) +
    box(-76, -76, 152, 18, wood.dark, 5) +
    box(-76, -78, 152, 12, wood.light, 5) +
    times(15, (i) => dot(-56 + ((i * 37) % 96), -84 - ((i * 13) % 12), 6, i % 3 ? green.base : white.base)) +
    // The next one has seen what happens here.
    at(
      54,
      -84,
      line('M0 -30Q-4 -52 -20 -62M2 -30Q4 -56 2 -74M4 -30Q12 -50 26 -56', green.dark, 8) +
        box(-16, -42, 32, 44, lime.dark, 14) +
        box(-16, -42, 28, 42, lime.light, 13) +
        dot(-7, -24, 8, white.light) +
        dot(8, -24, 8, white.light) +
        dot(-8, -23, 4, ink.deep) +
        dot(7, -23, 4, ink.deep) +
        oval(0, -8, 5, 6, red.deep),
      1.15,
    ),
);

/**
 * Four rings, each 15 higher and 5 narrower on either side than the one below, in turns of two
 * colours. The same coil is rope in one picture and noodles in the next.
 */
const coil = [0, 1, 2, 3]
  .map((i) => oval(0, -16 - i * 15, 62 - i * 5, 17, sand.dark) + oval(0, -20 - i * 15, 60 - i * 5, 14, i % 2 ? yellow.light : sand.base))
  .join('');
export const ropes = picture(shadow(140) + coil + line('M56 -20Q92 -8 96 4', sand.dark, 12));
/**
 * The front of the bowl is drawn over the coil and hides its lower edge; the egg at -112 lies on
 * the top ring.
 */
export const noodleBowl = picture(
  shadow(170) +
    at(0, -34, coil, 1.02) +
    at(4, -112, oval(0, 0, 38, 15, white.light) + dot(4, -4, 14, orange.base)) +
    path('M-92 -64Q0 -24 92 -64Q80 -6 40 4H-40Q-80 -6 -92 -64Z', white.light) +
    path('M14 -44Q62 -46 92 -64Q80 -6 40 4H10Q30 -14 14 -44Z', white.base) +
    line('M-80 -42Q0 -8 80 -42', sky.dark, 7),
);

/**
 * Stands on the origin with its mouth at -120. Map and menu share it, so only the sheet and what
 * is on it change, and the pot that the menu adds.
 */
const cask: Svg =
  shadow(140) +
  path('M-58 -120Q-74 -60 -58 0H58Q74 -60 58 -120Z', walnut.dark) +
  path('M-56 -120Q-70 -60 -56 0H30Q44 -60 30 -120Z', walnut.base) +
  box(-66, -96, 132, 11, grey.deep, 4) +
  box(-66, -32, 132, 11, grey.deep, 4) +
  oval(0, -120, 58, 14, wood.base);
/**
 * The art is placed in the sheet's own coordinates, roughly from -240 to -156. Both users lower
 * the whole by 46, which lets the sheet hang over the mouth of the cask.
 */
const parchment = (art: Svg): Svg =>
  path('M-84 -170L-66 -236H78L92 -170Q60 -150 20 -162T-84 -150Z', sand.deep) +
  path('M-84 -176L-66 -240H76L90 -176Q60 -156 20 -168T-84 -156Z', sand.light) +
  art;
/**
 * The dotted way ends at (50, -214), right by the middle of the cross at (53, -217).
 */
export const treasureMap = picture(
  cask +
    at(
      0,
      46,
      parchment(
        line('M-56 -180Q-30 -214 0 -196T50 -214', ink.base, 5, 'stroke-dasharray="2 12"') + line('M44 -226l18 18M62 -226l-18 18', red.base, 8),
      ),
      1,
    ),
);
/**
 * The sheet offers beef noodles, an extra egg and a special price.
 */
export const menu = picture(
  cask +
    at(
      0,
      46,
      parchment(
        write(-26, -214, '牛肉面', { size: 28, fill: ink.dark }) +
          line('M22 -206Q40 -200 40 -190', ink.base, 4, 'stroke-dasharray="2 9"') +
          write(-36, -184, '加蛋', { size: 26, fill: ink.dark }) +
          write(48, -182, '特价', { size: 30, fill: red.base }),
      ),
    ) +
    // The treasure itself.
    at(2, -46, prop('pot-of-food', 140)),
);

/**
 * The white disc leaves a red ring of 5. The stamp says "paid" and is turned by 16 degrees.
 */
export const paid = picture(
  at(0, 0, dot(0, 0, 35, red.base) + dot(0, 0, 30, white.light) + write(0, 1, '已付', { size: 27, fill: red.base }), 1, -16),
);
export const stall = picture(
  shadow(120) +
    box(-58, -66, 116, 68, red.dark, 6) +
    box(-58, -66, 100, 68, red.base, 6) +
    write(-4, -30, '面', { size: 50, fill: yellow.light }) +
    box(-66, -78, 132, 16, wood.light, 5),
);
export const lantern = picture(
  line('M0 -64V-40', ink.base, 4) +
    oval(0, -10, 34, 30, red.dark) +
    oval(-3, -12, 30, 28, red.base) +
    oval(-4, -12, 11, 28, red.light) +
    box(-14, -44, 28, 8, yellow.dark, 3) +
    box(-14, 16, 28, 8, yellow.dark, 3) +
    line('M-6 24v16M0 24v20M6 24v16', yellow.dark, 4),
);

/**
 * Sags by 5 in the middle. At y 556 it meets the strings of the lanterns, which hang at 496 and
 * reach 64 higher, to 560.
 */
export const lanternRope = picture(line('M-400 0Q0 10 400 0', ink.base, 5));
