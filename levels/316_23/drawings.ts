/** What works without a charger. */
import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { drawPiece } from 'art/piece';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { find } from 'art/registry';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Each tone is a ramp read as light, base, dark and deep, so one hue gives both a face and its
 * shading.
 */
const { white, grey, ink, violet, blue, sky, green, lime, yellow, orange, red, coral, teal, wood, walnut, cream, pink } = TONES;

// The light of ten screens
export const shade = picture(box(-380, -900, 760, 1800, mix(ink.deep, blue.deep, 0.3), 0, 'fill-opacity=".78"'));
/**
 * Worn by each child at its face. When the child leaves, its glow is hidden, after `send` has
 * already taken a step off the shade's opacity.
 */
export const glow = picture(patch(0, 0, 120, 110, sky.base, 0.42));
export const hearth = picture(patch(0, 0, 330, 190, blue.light, 0.75));
/**
 * The beam is 10 wide at its top and 24 at its foot, leaning to the right; the faint patch over it
 * softens its hard edges.
 */
export const sunbeam = picture(path('M-5 -150H5L16 170H-8Z', yellow.light) + patch(0, 0, 60, 200, yellow.light, 0.6));

// The window
export const outside = picture(
  box(-120, -130, 240, 260, sky.light) +
    dot(66, -84, 34, yellow.base) +
    path('M-120 40Q-40 0 40 30T120 20V130H-120Z', lime.base) +
    path('M-120 84Q0 50 120 80V130H-120Z', green.base),
);
/**
 * With "evenodd" the inner rectangle becomes a hole, 232 by 248. The view outside is 240 by 260,
 * so about the same middle it reaches at least 4 units under the wood, and no gap shows at the
 * rim.
 */
export const frame = picture(
  path('M-134 -144H134V144H-134ZM-116 -126V122H116V-126Z', wood.base, 'fill-rule="evenodd"') + box(-150, 126, 300, 26, wood.dark, 8),
);
/**
 * Three sweets on sticks fan out from one point at -50, 0 and 50 degrees. The index picks the
 * colour as well as the turn, so a fourth turn without a fourth colour would fall back to orange.
 */
export const wares = picture(
  line('M0 240V-10', wood.dark, 12) +
    path('M-34 -20Q0 -34 34 -20L28 34Q0 44 -28 34Z', wood.light) +
    [-50, 0, 50]
      .map((turn, i) =>
        at(0, -10, line('M0 0V-70', wood.base, 5) + dot(0, -84, 22, [orange.base, yellow.dark, coral.base][i] ?? orange.base), 1, turn),
      )
      .join(''),
);
/**
 * The two rows read as one offer: old toothpaste tubes are exchanged for sugar figures. The sign
 * is hidden as soon as the tube has been given.
 */
export const swaps = picture(
  box(-78, -40, 156, 80, red.base, 8) +
    write(0, -17, lettering('旧牙膏皮'), { size: 34, fill: white.light }) +
    write(0, 18, lettering('换糖人'), { size: 34, fill: yellow.light }),
);
const sugarDragon: Svg = line('M0 90V10', wood.light, 7) + prop('dragon', 120);
export const dragon = picture(sugarDragon);

// The fridge
const door = (y: number, h: number): Svg => box(-85, y, 170, h, white.base, 12) + box(56, y + h / 2 - 24, 12, 48, grey.dark, 6);
/**
 * The handle of the shut door is on the right, so the open leaf hangs on the left. For the upper
 * one (y -304, h 110) its edge at the hinge runs from -300 to -198 and its outer edge from -284 to
 * -186; that drop makes it look swung towards us.
 */
const inside = (y: number, h: number): Svg =>
  box(-85, y, 170, h, white.dark, 12) +
  box(-74, y + 10, 148, h - 20, sky.light, 8) +
  path(`M-85 ${y + 4}L-132 ${y + 20}V${y + h + 8}L-85 ${y + h - 4}Z`, white.dark);
/**
 * Both doors are measured from the floor at 0: the upper covers -304 to -194, the lower -188 to
 * -12, which leaves a slit of 6 between them. The word on the upper door is the one on the
 * snowball.
 */
export const fridge = {
  body: picture(shadow(210) + box(-92, -312, 184, 312, grey.base, 16)),
  top: { close: picture(door(-304, 110) + write(-20, -250, lettering('冬'), { size: 44, fill: blue.base })), open: picture(inside(-304, 110)) },
  bottom: { close: picture(door(-188, 176) + at(-24, -110, prop('green-salad', 54))), open: picture(inside(-188, 176)) },
};

// Ten things without a screen
const snow: Svg =
  dot(0, 0, 44, white.light) + dot(10, 10, 30, sky.light) + dot(-6, -6, 30, white.light) + write(0, 0, '冬', { size: 40, fill: blue.dark });
export const snowball = picture(snow);
const note = (x: number, y: number): Svg => at(x, y, prop('musical-note', 44));
const cricket: Svg = drawPiece(find('things', 'cage'), { w: 160, h: 200 }) + at(0, -70, prop('cricket', 96));
/**
 * The notes stand outside the scaled group, so they keep their size while the cage shrinks to
 * 0.62.
 */
export const cage = picture(at(0, 0, cricket, 0.62) + note(-58, -118) + note(62, -96));
export const mint = picture(dot(0, 0, 40, green.base) + dot(0, 0, 32, lime.light) + write(0, 1, lettering('薄荷'), { size: 30, fill: green.deep }));
/**
 * Bands of 13 with gaps of 13: the first runs from -50 to -37, the last from 28 to 41. The cuff of
 * the sock is drawn later and hides the first one down to -44.
 */
const stripes: Svg = times(4, (i) => path(`M-24 ${-50 + i * 26}H24V${-37 + i * 26}H-24Z`, red.base));
/** With two buttons it looks back. */
export const sock = picture(
  at(
    0,
    0,
    path('M-26 -56H26V10Q28 24 52 30Q66 40 56 56H-6Q-28 52 -26 20Z', white.light) +
      stripes +
      dot(-2, 22, 9, ink.deep) +
      dot(24, 26, 9, ink.deep) +
      path('M-26 -56H26V-44H-26Z', red.dark),
    0.95,
  ),
);
/**
 * Kept as plain Svg because the toy and the ridden horse both need it. White cloth, red bands and
 * a button eye repeat the sock, so that one sees what the horse was made of.
 */
const horseHead: Svg =
  path('M-30 40Q-44 -20 -24 -56L-14 -84L2 -60Q44 -48 74 -10Q82 12 62 18Q40 22 20 6Q22 30 30 44Z', white.light) +
  path('M-34 20H24L28 40H-32ZM-36 -20H10L14 0H-38Z', red.base) +
  dot(18, -28, 10, ink.deep) +
  dot(62, -2, 5, ink.deep) +
  times(5, (i) => dot(-34 + i * 2, -66 + i * 22, 13, orange.base));
/**
 * The head comes last and hides the upper end of the stick; the brush below is that of the broom.
 */
export const horse = picture(line('M0 20L-30 200', wood.dark, 13) + path('M-42 196L-16 204L-36 258L-72 244Z', yellow.dark) + horseHead);
export const broom = picture(
  line('M0 -90L-30 110', wood.dark, 13) + path('M-46 104L-14 112L-32 176L-82 160Z', yellow.dark) + line('M-50 118L-16 128', red.base, 7),
);
/**
 * The highlight grows with the radius, the strokes do not: for r = 48 it runs from about (-32, -5)
 * to (-5, -33), and the ring is 5 wide there as well as at r = 150. The fill is half clear, so
 * what is behind the bubble stays visible.
 */
const bubbleBall = (r: number): Svg =>
  dot(0, 0, r, sky.light, 'fill-opacity=".55"') +
  `<circle r="${r}" fill="none" stroke="${violet.light}" stroke-width="5"/>` +
  path(
    `M${-r * 0.66} ${-r * 0.1}Q${-r * 0.6} ${-r * 0.6} ${-r * 0.1} ${-r * 0.68}`,
    'none',
    `stroke="${white.light}" stroke-width="9" stroke-linecap="round"`,
  );
export const soap = picture(path('M-48 22H48Q44 64 0 66Q-44 64 -48 22Z', pink.base) + at(0, -18, bubbleBall(48)));
/** A beard that leaves the mouth free, and a cap of the same. */
const FOAM = [
  [-31, -12, 10],
  [31, -12, 10],
  [-20, 2, 13],
  [20, 2, 13],
  [0, 8, 14],
  [-9, 22, 11],
  [9, 22, 11],
  [0, 34, 8],
  [-15, -62, 11],
  [15, -62, 11],
  [0, -70, 14],
] as const;
/**
 * All the blue discs, 3 units larger, go down before any white one. Drawn pair by pair, the rim of
 * a later disc would cut across its white neighbours; so the outline runs round the whole cloud.
 */
const foam: Svg = FOAM.map(([x, y, r]) => dot(x, y, r + 3, sky.base)).join('') + FOAM.map(([x, y, r]) => dot(x, y, r, white.light)).join('');
export const foamBeard = picture(foam);
export const ball = picture(prop('basketball', 96));
export const spider = picture(line('M0 -140V0', white.dark, 3) + prop('spider', 50));
/**
 * The order makes the jar: the frog first, then half-clear glass over it, then the lid and a
 * streak of light.
 */
export const frog = picture(
  at(0, 6, prop('frog', 78)) +
    box(-48, -46, 96, 100, sky.light, 16, 'fill-opacity=".45"') +
    box(-44, -58, 88, 18, red.base, 7) +
    line('M-34 -28V24', white.light, 7),
);
/** Rolled up from its end, and it says what was in it: at this size it might be anything. */
export const tube = picture(
  at(
    0,
    24,
    drawPiece(find('things', 'toothpaste'), { look: 'full' }) +
      box(-42, -42, 74, 36, white.light, 6) +
      write(-6, -24, lettering('牙膏'), { size: 34, fill: teal.deep }) +
      box(34, -48, 26, 48, white.deep, 13) +
      box(40, -46, 15, 44, white.base, 8),
  ),
);
/**
 * Without a cap, since the rocket has a nose in its place. Cola, rocket and the one that is ridden
 * share this shape, so a change here shows in all three.
 */
const bottle: Svg =
  path('M-16 -84H16V-62Q36 -50 36 -26V56Q36 64 28 64H-28Q-36 64 -36 56V-26Q-36 -50 -16 -62Z', walnut.deep) +
  box(-36, -16, 72, 40, red.base) +
  write(0, 4, lettering('可乐'), { size: 30, fill: white.light });
export const cola = picture(bottle + box(-18, -96, 36, 16, red.dark, 5));
/**
 * It begins at y 60, while the bottle ends at 64: drawn before the bottle, its upper edge is
 * hidden and no gap opens between them.
 */
const flame: Svg = path('M-26 60Q-40 110 0 150Q40 110 26 60Z', cream.light) + path('M-14 60Q-20 96 0 120Q20 96 14 60Z', wood.light);
export const rocket = picture(
  flame + path('M-36 20L-70 66L-34 58ZM36 20L70 66L34 58Z', yellow.base) + bottle + path('M-18 -80Q0 -128 18 -80Z', yellow.base),
);
export const thought = picture(
  dot(0, 0, 34, white.light) +
    dot(-26, 34, 9, white.light) +
    dot(-34, 52, 5, white.light) +
    at(0, 0, dot(0, 0, 22, lime.base) + write(0, 0, '薄荷', { size: 17 })),
);

// The calendar
const sheet = (words: Svg, c: typeof red): Svg =>
  box(-200, -250, 400, 500, white.light, 24) +
  path('M-200 -226Q-200 -250 -176 -250H176Q200 -250 200 -226V-130H-200Z', c.base) +
  [-100, 100].map((x) => box(x - 12, -280, 24, 70, grey.deep, 12)).join('') +
  words;
/**
 * The folded corner fills x 140 to 200 and y 190 to 250, with y counted downwards. Its middle,
 * (170, 220), is the CORNER of Calendar.ts at (170, -220), where y counts upwards: move both
 * together.
 */
export const today = picture(
  sheet(write(0, -188, lettering('今天'), { size: 62, fill: white.light }) + write(0, 30, lettering('放假'), { size: 150, fill: red.base }), red) +
    path('M200 190L140 250H176Q200 250 200 226Z', white.dark),
);
/**
 * The same sheet as today, so the rings stay in place when the page changes its look. It has no
 * folded corner, as the page turns once.
 */
export const tomorrow = picture(
  sheet(write(0, -188, lettering('明天'), { size: 62, fill: white.light }) + write(0, 30, lettering('开学'), { size: 150, fill: ink.deep }), ink),
);

// What children have in their hands and around them
const RIDER = (art: Svg, size: number, grip: readonly [number, number] = [16, 24]) => ({ art: at(16, 16, art, 32 / 200), size, grip });
/**
 * RIDER brings art of 200 units into a square of 32, with its origin at (16, 16). The grip is a
 * point of that square: [16, 4] lets cage and satchel hang from the hand, [16, 16] holds ball and
 * pad by the middle.
 */
export const inHand = {
  cage: RIDER(at(0, 90, cricket, 0.9), 130, [16, 4]),
  ball: RIDER(prop('basketball', 180), 84, [16, 16]),
  pad: RIDER(prop('video-game', 190), 120, [16, 16]),
  satchel: RIDER(prop('backpack', 190), 90, [16, 4]),
};
/** Before the body: in a hand it would be behind the head. */
export const carried = at(24, 4, prop('kite', 180));
/** So cold that both arms are wanted for it, and no finger lies on the word. */
export const hugged = at(0, -14, snow, 1.05);
export const licked = at(44, -40, sugarDragon, 0.8);
/**
 * The head is scaled by itself, so the stick keeps its width of 9.
 */
export const ridden = at(48, -44, at(0, 0, horseHead, 0.62) + line('M-4 26L-64 66', wood.dark, 9), 1, 0);
export const flying = bubbleBall(150);
export const fizzing = at(0, 0, flame + path('M-36 20L-70 66L-34 58ZM36 20L70 66L34 58Z', yellow.base) + bottle, 1.1, 60);
/**
 * Eight dots, 45 degrees apart, grow from an opacity of 1/8 to 1; the last two are white, which
 * gives the ring a head and a tail.
 */
export const spinner = picture(
  times(8, (i) => at(0, 0, dot(0, -30, 8, i > 5 ? white.light : grey.base, `fill-opacity="${(i + 1) / 8}"`), 1, i * 45)),
);
export const screen = picture(
  box(-46, -82, 92, 164, ink.deep, 16) +
    box(-38, -70, 76, 140, blue.dark, 8) +
    write(0, 46, '加载', { size: 26, fill: white.light }) +
    oval(0, 76, 4, 2, grey.base),
);

// The end
export const garden = picture(
  box(-380, -250, 760, 520, sky.light) +
    dot(230, -150, 56, yellow.base) +
    path('M-380 60Q-100 -20 380 60V270H-380Z', lime.base) +
    path('M-380 150Q60 80 380 150V270H-380Z', green.base),
);
/**
 * Two frames with holes: the wood overlaps the edge of the wall by 12 and leaves an opening of 676
 * by 414. The ending draws it after the children, so the ledge covers the feet of the front row.
 */
export const sill = picture(
  path('M-400 -300H400V300H-400ZM-344 -230V196H344V-230Z', violet.deep, 'fill-rule="evenodd"') +
    path('M-356 -242H356V208H-356ZM-338 -224V190H338V-224Z', wood.base, 'fill-rule="evenodd"') +
    box(-376, 196, 752, 34, wood.dark, 10),
);
/**
 * The cups cover the ends of the band and leave 96 units between them for the face.
 */
export const headset = picture(
  line('M-62 0Q-66 -74 0 -78Q66 -74 62 0', red.base, 15) +
    box(-80, -28, 32, 62, red.dark, 14) +
    box(48, -28, 32, 62, red.dark, 14) +
    line('M-64 30Q-60 58 -24 58', ink.deep, 7) +
    dot(-20, 58, 9, red.base),
);
/**
 * The two large rows are one phrase, "never offline", broken to fit the screen.
 */
export const welcome = picture(
  box(-104, -120, 208, 240, ink.deep, 22) +
    box(-92, -106, 184, 204, blue.dark, 12) +
    write(0, -66, lettering('欢迎回来'), { size: 40, fill: white.light }) +
    write(0, -8, lettering('永不'), { size: 62, fill: yellow.base }) +
    write(0, 56, lettering('掉线'), { size: 62, fill: yellow.base }),
);
