/** A boat that leaks, and the lucky carp that comes in. */

import { picture } from 'art';
import type { Held, Sewn } from 'art/figure';
import { SKIN, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { orange, yellow, red, white, ink, sky, cream, pink, wood, walnut, grey, green, lime, teal, sand, blue, violet } = TONES;

// the carp

const glad = pair(line('M26 -8Q46 -40 70 -8', ink.deep, 10));
/**
 * Drawn for the right eye only; pair in the laughing face adds the left one.
 */
const tear = path('M104 -34Q150 -66 158 -30Q150 -2 122 -14Z', sky.light) + dot(176, -66, 9, sky.light);
/**
 * The pupils are placed one by one instead of mirrored, so both look the same way: x + 2 puts them
 * at 48 and -44. A larger up lifts them, since y grows downwards: 4 moves them from -14 to -18.
 */
const eyes = (up: number): Svg =>
  pair(dot(46, -14, 27, white.light)) + [-46, 46].map((x) => dot(x + 2, -14 - up, 13, ink.deep) + dot(x - 3, -19 - up, 5, white.light)).join('');
const laughs = path('M-56 30Q0 16 56 30Q56 102 0 104Q-56 102 -56 30Z', red.deep) + oval(0, 86, 30, 15, pink.base);
/**
 * Every face is drawn in the head's own coordinates, with the eyes 46 to each side at y -14. Later
 * pieces cover earlier ones, which is how the lids of pants hide the tops of its eyes. The keys
 * also serve as the type of face that head, lying and upright accept, so a new entry can be used
 * there at once.
 */
const FACES = {
  laughs: glad + pair(tear) + laughs,
  /** One eye opens: was that all? */
  waits:
    line('M-70 -8Q-46 -22 -22 -8', ink.deep, 10) +
    dot(46, -14, 27, white.light) +
    dot(50, -10, 13, ink.deep) +
    dot(45, -15, 5, white.light) +
    line('M-30 58Q4 50 36 60', ink.deep, 9),
  /** Out of breath, and ready for more. */
  pants:
    eyes(0) +
    pair(path('M16 -22Q20 -44 48 -44Q76 -42 76 -20Z', orange.dark)) +
    oval(0, 56, 26, 20, red.deep) +
    path('M-14 58H16Q18 92 2 94Q-14 92 -14 58Z', pink.base),
  cheeky:
    eyes(4) +
    line('M24 -54Q46 -70 70 -56M-72 -66Q-48 -72 -26 -58', orange.deep, 9) +
    path('M-46 36Q6 66 56 28Q44 84 2 82Q-38 78 -46 36Z', red.deep) +
    path('M-30 46Q4 62 40 42L36 56Q2 70 -26 56Z', white.light),
  /** The glasses have slid down. */
  deals:
    eyes(6) +
    pair(box(14, 4, 70, 42, ink.deep, 18) + line('M24 16L40 10', grey.light, 6)) +
    line('M-16 16H16', ink.deep, 9) +
    path('M-40 58Q10 80 50 50Q40 92 4 92Q-30 90 -40 58Z', red.deep),
} as const;

/**
 * The side fins come first and disappear behind the head; the white patch and the yellow muzzle
 * lie under the face, while cheeks and barbels go on top of it. The origin is near the middle of
 * the head, so at can tilt it without throwing it off the body.
 */
const head = (face: keyof typeof FACES): Svg =>
  pair(path('M96 -20Q150 -50 156 6Q150 52 98 40Z', red.base) + line('M112 2L142 -8M112 14L142 18', orange.light, 6)) +
  path('M0 -104C74 -104 116 -54 116 10C116 78 62 116 0 116C-62 116 -116 78 -116 10C-116 -54 -74 -104 0 -104Z', orange.base) +
  path('M-44 -98Q0 -112 50 -96Q62 -52 8 -40Q-58 -48 -44 -98Z', white.light) +
  oval(0, 64, 80, 46, yellow.light) +
  FACES[face] +
  pair(oval(84, 34, 17, 11, pink.base, 'opacity=".7"') + line('M66 70Q108 76 118 116', orange.dark, 8));
/**
 * The knot is at the origin, so whoever places the bow gives the position of the knot.
 */
const bow = path('M0 0L-46 -26V28ZM0 0L46 -26V28Z', red.base) + dot(0, 1, 13, red.dark);
/**
 * One arc, 36 wide, with its ends at y. The control point is 24 lower, so the curve itself sinks
 * by half of that: scale(150, 66) runs from 132 to 168 and reaches down to 78.
 */
const scale = (x: number, y: number): Svg => line(`M${x - 18} ${y}Q${x} ${y + 24} ${x + 18} ${y}`, orange.dark, 6);

/** Held up in the air, for laughing. */
const fin =
  path('M-22 0Q-66 -70 -52 -126Q-34 -112 -22 -132Q-6 -112 6 -134Q20 -112 40 -124Q60 -60 22 0Z', red.base) +
  line('M-10 -14Q-36 -70 -34 -104M0 -14Q-6 -70 -4 -108M10 -14Q26 -60 26 -102', orange.light, 6);

/** It lies as one lies in a bath: the head on the left rim, the belly up, the tail over the other one. */
const lying = (face: keyof typeof FACES): Svg =>
  path('M180 50Q230 0 206 -130Q236 -108 252 -134Q268 -104 296 -124Q306 -92 340 -104Q344 -70 378 -70Q356 30 220 96Z', red.base) +
  line('M216 -96Q250 -20 226 30M256 -100Q276 -30 244 40M298 -92Q302 -20 262 50M342 -70Q326 10 268 62', orange.light, 6) +
  path('M-160 90Q-190 -76 -20 -100Q150 -116 240 40Q220 110 120 120H-140Z', orange.base) +
  path('M-110 60Q-120 -66 -10 -82Q120 -92 190 36Q120 80 20 78Q-60 84 -110 60Z', cream.light) +
  [scale(150, 66), scale(110, 84), scale(190, 48), scale(66, 92)].join('') +
  [
    [-30, -70, -26],
    [30, -84, 6],
  ]
    .map(([x = 0, y = 0, turn = 0]) => at(x, y, fin, 1, turn))
    .join('') +
  at(-190, -50, head(face), 1, -14) +
  at(-122, 60, bow, 0.9, -20);
/**
 * Both poses share the same body and differ in the face alone, so changing from one to the other
 * does not shift the carp. The controller uses these two names, lies when it is put back in the
 * tub and waits when the tickling was not enough.
 */
export const onBack = { lies: picture(lying('laughs')), waits: picture(lying('waits')) };
/**
 * Kept apart from the upright body so that a pose can go without them; where used, they are added
 * last and lie over the belly.
 */
const fins = pair(path('M84 60Q170 60 182 116Q150 150 110 128Q84 110 84 60Z', red.base) + line('M112 84L158 118M104 98L134 128', orange.light, 6));
/** It stands in something. */
const upright = (face: keyof typeof FACES): Svg =>
  path('M-96 -60Q-120 130 -90 170H90Q120 130 96 -60Z', orange.base) +
  path('M-60 0Q-70 130 -52 170H52Q70 130 60 0Z', cream.light) +
  at(0, -90, head(face)) +
  at(0, 40, bow);
export const upRight = {
  /** Sitting in the tub, it has its fins in the water: they would come out beside it. */
  pants: picture(upright('pants')),
  cheeky: picture(upright('cheeky') + fins),
  deals: picture(upright('deals') + fins),
};

/**
 * Seven leaves fanned around their common foot, 17 degrees apart: i runs from 0 to 6, so the turn
 * goes from -51 to 51 and the middle leaf stands straight. Even ones are green and odd ones lime,
 * which puts green at both ends.
 */
const plume = times(7, (i) => at(0, -4, path('M0 0Q-20 -44 0 -92Q20 -44 0 0Z', i % 2 ? lime.base : green.base), 1, (i - 3) * 17));
/** For bellies. */
export const duster: Held = { art: at(0, 26, line('M0 8V-30', wood.dark, 9) + at(0, -26, plume), 1, 72), size: 32, grip: [0, 26] };
/**
 * Same size as the duster but gripped lower, at 40 instead of 26.
 */
export const receipt: Held = { art: prop('receipt', 150), size: 32, grip: [0, 40] };
/**
 * flat is the picture function of art/pictures, renamed on import because art exports another one
 * called picture. The wiggles on both sides use relative commands, so moving their starting point
 * moves the whole stroke.
 */
export const feather = flat(at(0, 0, plume, 0.9, 150) + line('M-76 -20q-16 14 0 28t0 28M76 -20q16 14 0 28t0 28', white.light, 8));

// the boat

const fish = (c: (typeof TONES)[keyof typeof TONES]): Svg =>
  path('M0 -30Q40 -30 44 4Q38 34 0 34Q-38 34 -44 4Q-40 -30 0 -30Z', c.base) +
  path('M-12 -28L0 -46L12 -28Z', c.dark) +
  pair(dot(20, -6, 12, white.light) + dot(18, -5, 6, ink.deep)) +
  oval(0, 18, 10, 8, c.deep);
/** They have come to complain. */
export const fishes = [sky, lime, pink].map((c) => picture(fish(c)));

/**
 * The eight rivets sit 0.785 radians apart, an eighth of a circle, on a radius of 75, between the
 * glass at 66 and the rim at 84. The first lands near (69, 26). The 3 taken from y follows the
 * lighter rim, which is drawn 3 higher than the dark one to give it thickness.
 */
export const porthole = picture(
  dot(0, 0, 84, yellow.deep) +
    dot(0, -3, 84, yellow.base) +
    dot(0, 0, 66, grey.dark) +
    path('M-66 10Q-44 -4 -22 10T22 10T66 10Q62 66 0 66Q-62 66 -66 10Z', teal.deep) +
    line('M-34 -46l-8 24M0 -54l-8 24M32 -42l-8 24M-14 -18l-6 18M22 -8l-6 18', grey.light, 5, 'opacity=".7"') +
    times(8, (i) => dot(Math.cos(i * 0.785 + 0.4) * 75, Math.sin(i * 0.785 + 0.4) * 75 - 3, 5, yellow.dark)),
);
/**
 * Draws the same path twice, a wide blue stroke and a thin pale one over it, so the shine follows
 * each bend of the water.
 */
const spout = (d: string): Svg => line(d, sky.base, 16) + line(d, white.light, 5, 'opacity=".7"');
/**
 * The water comes first and seems to spring from behind the potato; the face has to come last to
 * be seen at all.
 */
export const potato = picture(
  spout('M-30 -6Q-72 -30 -86 60M30 -6Q72 -30 86 60') +
    dot(0, 0, 44, walnut.deep) +
    at(0, 0, prop('potato', 92)) +
    pair(dot(12, -2, 4, ink.deep)) +
    line('M-8 14Q0 20 8 14', ink.deep, 4),
);
/** Between the planks, below his toe. */
export const leak = picture(oval(0, 4, 86, 20, sky.base, 'opacity=".8"') + oval(0, 2, 40, 10, walnut.deep));
/**
 * Starts at 30 to each side and bends outwards and up.
 */
export const fountain = picture(spout('M-30 2Q-40 -66 -82 -40M30 2Q40 -66 82 -40'));
/**
 * Each toe is a brown dot with a tan one 1.5 higher on top, leaving a thin shadow below. The zero
 * defaults satisfy the type checker; each row has its three numbers.
 */
const toes = [
  [20, 37, 8],
  [27, 28, 7],
  [31, 19, 6],
].map(([x = 0, y = 0, r = 0]) => dot(x, y + 1.5, r, SKIN.brown) + dot(x, y, r, SKIN.tan));
/** His other foot, without its shoe: the large toe is the stopper. */
export const onDuty: Sewn = {
  bone: 'footR',
  art: at(
    0,
    0,
    path('M-13 -11H8C29 -10 35 6 32 24Q20 50 0 48Q-12 44 -13 30C-15 20 -25 14 -22 2Q-20 -9 -13 -11Z', SKIN.tan) +
      toes.join('') +
      oval(1, 49, 14, 17, SKIN.brown) +
      oval(0, 47, 14, 17, SKIN.tan) +
      oval(0, 54, 7, 6, white.light),
    1.18,
  ),
};
/** What he usually has on it. */
export const shoe = picture(
  path('M-40 -30H4C14 -12 30 -14 46 -8Q60 -2 58 16H-40Z', violet.base) +
    oval(-18, -30, 22, 8, violet.deep) +
    line('M10 -14L20 -24M22 -8L32 -18', white.light, 5) +
    box(-43, 12, 104, 12, violet.deep, 6),
);
export const drop = picture(path('M0 -20q-18 28 0 38q18 -10 0 -38Z', sky.base));
export const patch = picture(at(0, 0, prop('adhesive-bandage', 110)) + line('M-74 -40L-88 -52M74 -40L88 -52M0 -58V-76', white.light, 7));
export const brims = picture(spout('M-44 -10Q-66 -6 -66 36M44 -10Q66 -6 66 36'));
/** Whoever wrote this should have known better. */
export const cork = picture(
  oval(0, 10, 92, 24, walnut.deep) +
    path('M-58 -66H58L48 8Q0 26 -48 8Z', sand.base) +
    oval(0, -66, 58, 18, sand.light) +
    line('M-30 -30l14 8M12 -20l16 -4M-10 -4l12 4', sand.dark, 6) +
    line('M0 -66V-110', wood.dark, 8) +
    box(-66, -174, 132, 70, red.dark, 12) +
    box(-66, -178, 132, 70, red.base, 12) +
    write(0, -143, '别拔', { size: 48, fill: white.light }),
);
/**
 * Rises from y 0 to about -320, with the puddle around the origin, so it is placed by the spot
 * where the water breaks through.
 */
export const jet = picture(
  path('M-58 0Q-30 -150 -52 -300Q0 -340 52 -300Q30 -150 58 0Z', sky.base) +
    line('M-16 -20Q-4 -150 -18 -280M18 -40Q12 -150 20 -270', white.light, 9, 'opacity=".7"') +
    path('M-52 -300Q-120 -330 -130 -240Q-100 -290 -40 -270ZM52 -300Q120 -330 130 -240Q100 -290 40 -270Z', sky.light) +
    oval(0, 0, 120, 26, sky.base, 'opacity=".8"'),
);
/**
 * Start and end of the strands move to the right as i grows while the control point moves to the
 * left, which tangles them. The first runs from (-72, -44) by way of (60, -20) to (-60, 56), the
 * last from (72, -16) by way of (-52, 28) to (68, 56).
 */
export const weeds = picture(
  dot(0, 0, 84, green.dark) +
    times(9, (i) =>
      line(
        `M${i * 18 - 72} ${-44 + (i % 3) * 14}Q${60 - i * 14} ${i * 6 - 20} ${i * 16 - 60} ${56 - (i % 2) * 14}`,
        i % 2 ? lime.base : green.base,
        13,
      ),
    ) +
    pair(path('M0 -78Q52 -130 66 -78Q40 -58 0 -72Z', lime.base)) +
    dot(0, -76, 15, green.light),
);
/**
 * The darker box is 4 lower and shows as an edge along the bottom. The text promises one wish for
 * each tickling and three in all, which is how often the controller calls tickled(), so the two
 * have to agree.
 */
export const slip = picture(
  box(-190, -62, 380, 128, sand.dark, 14) +
    box(-190, -66, 380, 128, cream.light, 14) +
    write(0, -28, '挠一次，许一个', { size: 44, fill: ink.deep }) +
    write(0, 28, '共三次', { size: 38, fill: red.base }),
);
const hull =
  path('M-320 -130H320Q300 20 200 60H-200Q-300 20 -320 -130Z', wood.base) +
  path('M-312 -84H312Q308 -62 302 -44H-302Q-308 -62 -312 -84Z', red.base) +
  line('M-286 0H286M-246 32H246', wood.dark, 6) +
  box(-334, -146, 668, 26, wood.light, 12);
/**
 * The windows are 72 apart around -24, close to the middle of the cabin at -25.
 */
const hold =
  box(-150, -270, 250, 128, cream.base, 14) +
  box(-166, -288, 282, 28, teal.base, 12) +
  [-96, -24, 48].map((x) => dot(x, -206, 26, yellow.base) + dot(x, -206, 18, sky.dark)).join('');
/**
 * The hull goes over the cabin: the cabin ends at -142 and the top plank begins at -146, so no gap
 * shows between them.
 */
export const boat = picture(hold + hull);
/**
 * Uses the same coordinates as the whole boat, so the two line up when placed at the same point.
 */
export const hullOnly = picture(hull);
/**
 * One repeat is a crest and its mirrored trough, 76 wide. Ten of them lead from -380 exactly to
 * 380; the darker row starts 20 further left and 60 lower, so the crests do not stand in line, and
 * needs eleven to pass the right edge.
 */
export const waves = flat(
  path(`M-380 0${times(10, () => 'q19 -26 38 0t38 0')}V700H-380Z`, teal.dark) +
    path(`M-400 60${times(11, () => 'q19 -26 38 0t38 0')}V700H-400Z`, teal.deep) +
    line('M-250 130h90M60 170h120M-120 240h70M180 290h90', teal.base, 8),
);
/**
 * Multiplying by i and taking the remainder scatters the drops but gives the same picture each
 * time. For i = 1 the stroke starts at (-243, -289) and goes 14 to the left and 44 down. Starts
 * stay within 760 across and 900 down.
 */
export const rain = flat(times(26, (i) => line(`M${((i * 137) % 760) - 380} ${((i * 211) % 900) - 500}l-14 44`, white.light, 5, 'opacity=".5"')));

/** Whoever lives there is still in the bath. */
export const palace = picture(
  box(-190, -150, 380, 150, red.base, 6) +
    [-160, -60, 40, 140].map((x) => box(x, -150, 24, 150, yellow.base, 4)).join('') +
    path('M-250 -150Q-190 -170 -160 -230H160Q190 -170 250 -150Q0 -130 -250 -150Z', yellow.base) +
    path('M-250 -150Q-272 -150 -276 -176Q-250 -164 -226 -164ZM250 -150Q272 -150 276 -176Q250 -164 226 -164Z', yellow.dark) +
    line('M-110 -220L-130 -160M-40 -224L-46 -156M40 -224L46 -156M110 -220L130 -160', yellow.dark, 7) +
    path('M-20 -236H90L104 -150H-8Z', pink.light) +
    line('M-12 -176H100M-10 -162H102', pink.base, 7) +
    box(-34, -96, 68, 96, walnut.deep, 6) +
    dot(0, -60, 20, cream.light) +
    pair(dot(8, -62, 3, ink.deep)) +
    line('M-6 -50h12', ink.deep, 3) +
    at(0, -80, path('M-26 8Q0 -24 26 8Z', sky.light)),
);

// the visitor

/** Yellow oilcloth around a head. */
const hood = path(
  'M0 -118C70 -118 92 -60 84 6Q60 40 0 40Q-60 40 -84 6C-92 -60 -70 -118 0 -118ZM0 -92C-52 -92 -60 -50 -56 -10Q-40 16 0 16Q40 16 56 -10C60 -50 52 -92 0 -92Z',
  yellow.base,
  'fill-rule="evenodd"',
);
/** Its sleeves hide his watch: whoever looks for what is odd would take that for it. */
export const raincoat = { extras: [], sewn: [{ bone: 'fringe', art: hood, isHigh: true }] } as const;
/**
 * Nearly everything is one dark shape; just the eyes and the double curve below them are lighter.
 */
export const shadowed = flat(
  path('M0 -60C54 -60 70 -20 66 22Q110 50 120 130H-120Q-110 50 -66 22C-70 -20 -54 -60 0 -60Z', ink.deep) +
    pair(dot(20, 0, 8, yellow.light)) +
    line('M-34 26Q-16 12 0 24Q16 12 34 26', ink.light, 9),
);
/**
 * Stands on y 0, so it is placed by its threshold. The plank lines are drawn before the porthole,
 * which covers them where they cross.
 */
export const door = picture(
  box(-150, -470, 300, 470, walnut.dark, 16) +
    box(-130, -452, 260, 452, wood.base, 10) +
    line('M-66 -440V-10M0 -160V-10M66 -440V-10', wood.dark, 6) +
    dot(0, -300, 104, yellow.dark) +
    dot(0, -303, 104, yellow.base) +
    dot(0, -300, 84, grey.dark) +
    dot(104, -130, 15, yellow.base),
);
/**
 * The rain must stay inside the opening, which spans -176 to 176 and ends at 0. Starts lie between
 * -150 and 169 across and no lower than -51, and a stroke adds 12 to the left and 38 down, so it
 * stops at -162 and -13 at the furthest.
 */
export const doorway = picture(
  box(-200, -520, 400, 520, walnut.dark, 16) +
    box(-176, -496, 352, 496, ink.base, 8) +
    times(12, (i) => line(`M${((i * 83) % 320) - 150} ${-470 + ((i * 127) % 420)}l-12 38`, grey.light, 5, 'opacity=".5"')),
);
/**
 * The water is drawn over the ribs so that the canopy looks filled, and the bird after the water,
 * so it floats on top.
 */
export const upturned = picture(
  path('M-120 -40Q-110 56 0 62Q110 56 120 -40Q90 -26 60 -40Q30 -24 0 -40Q-30 -24 -60 -40Q-90 -26 -120 -40Z', red.base) +
    line('M-60 -38Q-44 30 0 60M60 -38Q44 30 0 60', red.dark, 6) +
    oval(0, -40, 108, 18, sky.base) +
    line('M0 62V150q0 22 -22 20', walnut.base, 9) +
    dot(20, -74, 26, yellow.base) +
    dot(0, -102, 19, yellow.base) +
    path('M-18 -102l-18 7 18 6Z', orange.base) +
    dot(-5, -106, 4, ink.deep),
);
/**
 * The yellow stick comes last and so lies across the pincers that hold it.
 */
export const claw = picture(
  line('M0 40Q-8 0 6 -20', red.dark, 14) +
    path('M-14 -20Q-34 -64 2 -78Q-8 -50 10 -46Q16 -62 34 -70Q46 -34 14 -14Z', red.base) +
    at(16, -66, line('M-30 22L26 -30', yellow.base, 9) + line('M26 -30L34 -38', ink.deep, 6)),
);
/** Upside down, as water shows it. */
/** Upside down like him: his shoulders are at the edge, and the crown, which must not pass for a collar, has its jewels. */
export const reflection = flat(
  oval(0, 0, 120, 54, sky.dark) +
    `<g transform="translate(0 -17) scale(1 -1)">${
      path('M-36 32Q-36 12 0 10Q36 12 36 32Z', orange.base) +
      dot(0, -4, 25, sand.light) +
      path('M-22 6Q-10 -2 0 4Q10 -2 22 6Q10 14 0 10Q-10 14 -22 6Z', ink.deep) +
      pair(dot(9, -9, 3.5, ink.deep)) +
      path('M-33 -17V-36L-42 -58L-20 -46L0 -63L20 -46L42 -58L33 -36V-17Z', orange.deep) +
      path('M-29 -21V-37L-35 -50L-19 -41L0 -57L19 -41L35 -50L29 -37V-21Z', yellow.base) +
      dot(0, -32, 6, red.base) +
      pair(dot(18, -30, 4, red.base))
    }</g>` +
    line('M-94 14h36M52 -24h40', white.light, 5, 'opacity=".6"'),
);
/**
 * One closed outline, symmetrical around x 0, shared by the plain and the rimmed picture so that
 * they keep the same shape. The rim is a stroke 22 wide centred on this outline, so 11 of it
 * remain visible outside the dark fill.
 */
const WHISKER = 'M0 0Q-40 -26 -74 2Q-88 18 -104 4Q-98 40 -66 32Q-30 26 0 8Q30 26 66 32Q98 40 104 4Q88 18 74 2Q40 -26 0 0Z';
export const whisker = picture(path(WHISKER, ink.deep));
/** In the dark row of what has been found. */
export const rimmed = picture(line(WHISKER, white.light, 22) + path(WHISKER, ink.deep));

// the meadow

export const washing = picture(
  line('M-250 0Q0 26 250 0', white.dark, 6) +
    [-110, 10, 120]
      .map(
        (x, i) =>
          path(`M${x} 14H${x + 30}V62Q${x + 34} 76 ${x + 58} 78V96H${x + 14}Q${x} 92 ${x} 76Z`, [blue, red, green][i]?.base ?? '') +
          box(x + 8, 4, 8, 20, wood.light, 3),
      )
      .join(''),
);
/**
 * The badge covers the crab and runs from 36 to 66, so its text is centred at 51.
 */
export const secretary = picture(
  at(0, 0, prop('crab', 110)) + box(-26, 36, 52, 30, white.light, 5) + write(0, 51, '秘书', { size: 21, fill: ink.deep }),
);
export const mast = picture(box(-9, -330, 18, 330, wood.base, 6));
/**
 * As tall as the mast and standing on y 0 like it. The red band is an open curve, hence the fill
 * of none; its last piece is shorter and ends at -310, just below the capital.
 */
export const column = picture(
  box(-24, -330, 48, 330, yellow.base, 6) +
    path('M-24 -40Q30 -80 24 -120M-24 -140Q30 -180 24 -220M-24 -240Q30 -280 24 -310', 'none', `stroke="${red.base}" stroke-width="14"`) +
    box(-36, -344, 72, 22, yellow.dark, 6) +
    box(-36, -14, 72, 22, yellow.dark, 6),
);
/**
 * The duck is drawn after the crown and higher up, so it seems to sit in it.
 */
export const crowned = picture(at(0, 30, prop('crown', 120)) + at(0, -36, prop('duck', 92)));
export const lily = picture(
  path('M0 0L70 -16Q60 22 0 24Q-70 22 -72 0Q-66 -24 0 -24Q40 -24 60 -20Z', green.base) +
    path('M-12 -8Q-30 -40 -12 -50Q0 -60 12 -50Q30 -40 12 -8Z', pink.base) +
    path('M-12 -8Q-44 -20 -42 -38Q-16 -36 -4 -8ZM12 -8Q44 -20 42 -38Q16 -36 4 -8Z', pink.light),
);
/** On its edge: lying flat, nobody would take it for a coin. */
export const wonky = picture(box(-92, -104, 184, 22, wood.base, 8) + line('M-70 -84V0M70 -84V-50', wood.dark, 14) + at(70, -29, prop('coin', 64)));

/**
 * Centred on the origin, so text on it is placed from the middle. For 560 by 400 the sheet runs
 * from -200 to 200 in height and the darker one beneath shows 8 more at the bottom.
 */
const paper = (w: number, h: number): Svg => box(-w / 2, -h / 2 + 8, w, h, sand.dark, 24) + box(-w / 2, -h / 2, w, h, cream.light, 24);
/**
 * The order makes the depth: planks, the plaster turned aside, the dark hole, then the eye in it.
 * The lid comes last because it has to cover the top of the iris.
 */
export const eye = picture(
  box(-270, -270, 540, 540, wood.base, 30) +
    line('M-270 -130H270M-270 20H270M-270 160H270', wood.dark, 8) +
    at(-150, -170, prop('adhesive-bandage', 200), 1, 40) +
    path('M-150 30Q-140 -90 0 -110Q150 -90 160 20Q130 140 0 150Q-130 130 -150 30Z', ink.deep) +
    dot(0, 20, 92, white.light) +
    dot(6, 24, 54, orange.base) +
    dot(6, 24, 32, ink.deep) +
    dot(-8, 6, 13, white.light) +
    path('M-98 -2Q-60 -80 0 -80Q64 -78 98 0Q40 -36 -98 -2Z', orange.base),
);
/**
 * The price of the fourth wish is also written on the offer and in the result text of entry.ts, so
 * a change has to reach all three.
 */
export const prices = picture(
  paper(560, 400) +
    write(0, -136, '价 目 表', { size: 58, fill: red.base }) +
    line('M-220 -88H220', sand.dark, 6) +
    write(0, -26, '挠痒    免费', { size: 56, fill: ink.deep }) +
    write(0, 74, '第四个愿望  十块', { size: 56, fill: ink.deep }) +
    at(216, 150, flip(prop('coin', 90))),
);
/** The first three were free. */
export const offer = picture(
  line('M-96 -50L0 -104L96 -50', wood.dark, 7) +
    box(-150, -50, 300, 118, red.dark, 18) +
    box(-150, -56, 300, 118, red.base, 18) +
    write(0, -22, '第四个愿望', { size: 40, fill: white.light }) +
    write(0, 30, '¥10', { size: 50, fill: yellow.light }),
);
