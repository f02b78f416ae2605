/** Seal, dolphin, cockroach, bat: animals of a build of their own. They too sit, run, sleep and are startled, each in its way. */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, dot, flip, line, oval, path, type Svg, shadow } from '../svg';
import { alarm, cheeks, eyes, type Mood, mouth, snore } from './tale-faces';
import { both } from './tale-parts';

/**
 * Used where a colour should not follow the animal's tones: eyes, noses and water.
 */
const { ink, sky } = TONES;

/**
 * Drawn around (0, 0), so each pose can place and tilt the head as one thing. The two snout ovals
 * overlap by 6 in the middle, and the nose is painted over the place where they meet.
 */
const sealFace = ({ a, b }: Brush, mood: Mood): Svg =>
  dot(0, 0, 33, a.dark) +
  dot(-2, -2, 30.5, a.base) +
  eyes(mood, 16, -4, 8.5) +
  cheeks(23, 10, 6) +
  oval(-7, 12, 10, 8, b.light) +
  oval(7, 12, 10, 8, b.light) +
  oval(0, 6, 6, 4.6, ink.deep) +
  line('M-14 12h-17M-14 16l-15 5M14 12h17M14 16l15 5', b.dark, 2.4) +
  mouth(mood, 17, 5);

/**
 * The root lies near (0, 0), so turning swings the flipper from the shoulder. At 0 its tip hangs
 * at (-44, 26); at 84 degrees it comes to about (-30, -41), raised above the shoulder.
 */
const flipper = (q: Brush, turn: number): Svg => at(0, 0, path('M0 -8C-24 -4 -42 12 -44 26C-28 30 -8 22 6 8Z', q.a.dark), 1, turn);

/**
 * Points to the right from its root at x 0. Poses whose head is on the right flip it, so that it
 * trails behind on the left.
 */
const sealTail = ({ a }: Brush): Svg => path('M0 8Q20 8 30 -10Q40 -14 44 -8Q42 0 34 4Q46 8 42 16Q24 20 0 14Z', a.dark);

/**
 * Shared by the sitting, startled and clapping seals, with arms as the turn of the flippers in
 * degrees. The body is cut off flat at y -92, 28 to each side; the head, painted last, is about 32
 * wide each way at that height and hides the cut.
 */
const upright = (q: Brush, mood: Mood, arms: number): Svg =>
  both(32, at(0, -44, flipper(q, arms))) +
  path('M-46 -4C-56 -34 -36 -62 -28 -92H28C36 -62 56 -34 46 -4Q0 6 -46 -4Z', q.a.dark) +
  path('M-44 -6C-52 -34 -34 -62 -28 -92H24C30 -62 48 -34 40 -7Q0 1 -44 -6Z', q.a.base) +
  path('M-26 -6C-32 -34 -18 -66 -2 -70C14 -66 28 -34 22 -6Q-2 -1 -26 -6Z', q.b.light) +
  at(0, -100, sealFace(q, mood));

/**
 * Sits, runs, sleeps and startled are found in all four animals here, so keep those keys when
 * changing one; claps belongs to the seal alone.
 */
const SEAL = {
  sits: (q: Brush) => shadow(120) + upright(q, 'calm', 0),
  // The lying body has its own outline, and only head, tail and flipper are taken from the shared
  // parts. The head is added after the body so that it covers the neck end.
  runs: (q: Brush) =>
    shadow(160) +
    at(-62, -24, flip(sealTail(q))) +
    path('M-70 -16C-60 -46 -10 -60 30 -56C56 -50 62 -14 46 -6Q-30 4 -70 -16Z', q.a.dark) +
    path('M-68 -17C-56 -44 -10 -57 28 -53C50 -48 56 -16 42 -10Q-30 0 -68 -17Z', q.a.base) +
    path('M-40 -9Q10 -22 42 -10Q0 0 -40 -9Z', q.b.light) +
    at(6, -20, flipper(q, -6)) +
    at(48, -54, sealFace(q, 'glad')) +
    line('M-92 -40h-22M-88 -56h-14', sky.base, 5),
  sleeps: (q: Brush) =>
    shadow(160) +
    at(-56, -14, flip(sealTail(q))) +
    path('M-66 -6C-62 -44 -20 -62 20 -56C62 -50 70 -14 58 -4Q0 6 -66 -6Z', q.a.dark) +
    path('M-64 -8C-58 -42 -20 -58 18 -53C56 -48 62 -16 52 -8Q0 1 -64 -8Z', q.a.base) +
    at(36, -34, sealFace(q, 'asleep'), 1, 8) +
    at(2, -20, flipper(q, 10), 0.9) +
    snore(74, -86),
  // The alarm marks are inside the same group as the seal and centred on its head at -100, so they
  // follow the lift and the 0.88 scale. A smaller shadow than in sits goes with being off the
  // ground.
  startled: (q: Brush) => shadow(90) + at(0, -14, upright(q, 'startled', 84) + at(0, -100, alarm(0, 52)), 0.88),
  claps: (q: Brush) =>
    shadow(120) +
    upright(q, 'glad', 6) +
    both(13, at(0, -38, path('M-24 -14C-16 0 2 12 13 8C18 -6 4 -20 -10 -26Z', q.a.dark) + line('M8 6Q4 -8 -8 -16', q.a.deep, 3))) +
    line('M-26 -64l-8 -7M26 -64l8 -7', TONES.yellow.dark, 5.5),
};

/**
 * Everything across is measured from w, so ripples stay inside the pool at any width. For 130 they
 * run from -39 to -13 and from about 18 to 42.
 */
const pool = (w: number): Svg =>
  oval(0, -6, w / 2, 15, sky.dark) +
  oval(0, -8, w / 2 - 7, 10, sky.base) +
  line(`M${-w * 0.3} -6h${w * 0.2}M${w * 0.14} -9h${w * 0.18}`, sky.light, 4);

/**
 * The drops rise from (x, y), so that point belongs on the water line.
 */
const spray = (x: number, y: number, s = 1): Svg =>
  at(x, y, path('M0 0q-6 -12 0 -20q7 8 0 20Z', sky.base) + dot(-13, -10, 4, sky.dark) + dot(12, -15, 3.4, sky.base), s);

/** From the side, nose to the right, its middle at (0, 0). */
const swimmer = ({ a, b }: Brush, mood: Mood): Svg =>
  path('M-62 2Q-84 -22 -96 -18Q-94 -2 -84 6Q-98 14 -94 28Q-78 28 -58 14Z', a.dark) +
  path('M-8 -28Q-16 -54 -34 -58Q-32 -40 -34 -24Z', a.dark) +
  path('M-70 8C-50 -26 0 -38 36 -28C56 -22 62 -10 66 -4Q88 -4 90 4Q88 12 64 12C44 30 -24 34 -70 8Z', a.dark) +
  path('M-68 7C-48 -24 0 -35 34 -26C54 -20 60 -8 64 -3Q84 -3 87 3Q76 7 60 5C40 10 -20 22 -68 7Z', a.base) +
  path('M-40 15C0 20 40 10 62 5Q78 7 87 4Q86 11 64 12C44 29 -10 30 -40 15Z', b.light) +
  path('M4 14Q-4 38 -22 42Q-24 24 -16 12Z', a.dark) +
  (mood === 'calm'
    ? dot(43, -6, 6.4, ink.deep) + dot(41, -8, 2.2, '#ffffff')
    : mood === 'asleep'
      ? line('M36 -7q6 6 13 0', ink.deep, 4.4)
      : line('M36 -4q6 -9 13 0', ink.deep, 4.4)) +
  oval(38, 6, 6, 4, TONES.coral.base, 'opacity=".5"');

/** Half out of the water, belly to the viewer. */
const peeping = ({ a, b }: Brush, mood: Mood): Svg =>
  path('M-30 -8C-40 -60 -34 -124 0 -124C34 -124 40 -60 30 -8Z', a.dark) +
  path('M-30 -8C-39 -60 -32 -121 -2 -121C28 -121 34 -60 25 -8Z', a.base) +
  path('M-19 -8C-26 -44 -22 -74 -2 -74C18 -74 22 -44 16 -8Z', b.light) +
  both(28, path('M0 -56Q-24 -52 -34 -30Q-16 -26 4 -36Z', a.dark)) +
  eyes(mood, 16, -92, 7.5) +
  cheeks(20, -78, 6) +
  path('M-15 -82Q0 -92 15 -82Q13 -66 0 -65Q-13 -66 -15 -82Z', a.light) +
  (mood === 'startled' ? oval(0, -66, 7, 7, TONES.red.deep) : line('M-11 -74Q0 -66 11 -74', a.deep, 3.4));

/**
 * Two drawings serve four poses: peeping for sits and startled, swimmer for runs and sleeps.
 */
const DOLPHIN = {
  sits: (q: Brush) => pool(130) + peeping(q, 'calm') + path('M-52 -10Q0 8 52 -10Q44 6 0 7Q-44 6 -52 -10Z', sky.base),
  // The dolphin is drawn well above the pool and tilted by -16, nose up, so the spray on the water
  // marks where it left.
  runs: (q: Brush) => pool(130) + spray(-50, -12) + spray(40, -8, 0.8) + at(4, -78, swimmer(q, 'glad'), 0.9, -16),
  // Lying lengthwise, the swimmer at 0.9 is about 170 long, hence a pool of 190 instead of 130.
  // The band of water has to come after the animal to cover its lower fin, which still shows
  // faintly through the 0.92 opacity.
  sleeps: (q: Brush) =>
    pool(190) +
    at(0, -30, swimmer(q, 'asleep'), 0.9, 2) +
    path('M-84 -12Q0 4 84 -12Q70 8 0 8Q-70 8 -84 -12Z', sky.base, 'opacity=".92"') +
    snore(60, -74),
  startled: (q: Brush) =>
    pool(130) +
    spray(-46, -14) +
    spray(46, -14) +
    at(0, -8, peeping(q, 'startled') + at(0, -92, alarm(0, 50)), 0.94) +
    path('M-52 -10Q0 8 52 -10Q44 6 0 7Q-44 6 -52 -10Z', sky.base),
};

/**
 * Larger values of up lift the tips: 14 puts them at y -62, -14 at -34. The roots at (±8, -20) are
 * within the head's radius of 27, so feelers must be drawn before the face to hide them.
 */
const feelers = (c: string, up: number): Svg => both(8, line(`M0 -20Q-6 ${-44 - up} -30 ${-48 - up}`, c, 4));

/**
 * A calm cockroach borrows the startled eyes, a little smaller at 6.4, together with the glad
 * mouth. A truly startled one has eyes of 7 and its own mouth; the other moods pass through
 * unchanged.
 */
const bugFace = ({ a }: Brush, mood: Mood): Svg =>
  dot(0, 0, 27, a.deep) +
  dot(-2, -2, 24.6, a.base) +
  eyes(mood === 'calm' ? 'startled' : mood, 10.5, -3, mood === 'calm' ? 6.4 : 7) +
  mouth(mood === 'calm' ? 'glad' : mood, 11, 5);

const shell = ({ a }: Brush): Svg =>
  path('M-26 0C-32 -36 -22 -62 0 -62C22 -62 32 -36 26 0Q0 10 -26 0Z', a.deep) +
  path('M-25 -2C-30 -36 -20 -59 -2 -59C17 -59 26 -36 21 -2Q-2 6 -25 -2Z', a.dark) +
  line('M-2 -50V0', a.deep, 3.4) +
  path('M-19 -16Q-21 -40 -10 -50', 'none', `stroke="${a.light}" stroke-width="5" stroke-linecap="round"`);

/**
 * Three legs a side, each a piece going outwards and one going down. The slope of the first
 * changes from -6 to 4 from the front pair to the rear, which spreads the feet: with roots at -40,
 * -24 and -8 they end at -34, -12 and 10. A larger spread lengthens the outward piece only.
 */
const legs = (c: string, spread: number): Svg =>
  both(22, [-40, -24, -8].map((y, i) => line(`M0 ${y}l${-16 - spread} ${-6 + i * 5}l-5 ${12 + i}`, c, 4.4)).join(''));

const ROACH = {
  sits: (q: Brush) => shadow(80) + legs(q.a.deep, 0) + at(0, -6, shell(q)) + at(0, -72, feelers(q.a.deep, 0) + bugFace(q, 'calm')),
  // Legs and shell tilt together by 34, but the head is placed apart so that the face stays level.
  // Its feelers are turned by -34 to stream backwards.
  runs: (q: Brush) =>
    shadow(110) +
    at(-14, -22, legs(q.a.deep, 6) + shell(q), 1, 34) +
    at(34, -74, at(0, 0, feelers(q.a.deep, -6), 1, -34) + bugFace(q, 'glad')) +
    line('M-52 -58h-22M-58 -42h-14M-54 -26h-24', q.b.dark, 5),
  /** On its back, legs up. */
  sleeps: (q: Brush) =>
    shadow(120) +
    [-46, -28, -10, 8].map((x, i) => line(`M${x} -32v-16l${i % 2 ? 8 : -8} -8`, q.a.deep, 4.4)).join('') +
    path('M-64 -30Q-60 0 -16 0Q26 0 34 -34Z', q.a.dark) +
    path('M-64 -30C-50 -46 16 -48 34 -34Q16 -20 -16 -19Q-50 -18 -64 -30Z', q.b.base) +
    line('M-38 -40Q-32 -30 -38 -21M-16 -43Q-10 -31 -16 -20M6 -43Q12 -32 6 -22', q.b.dark, 3.4) +
    at(40, -32, at(0, 0, feelers(q.a.deep, -14), 1, 44) + bugFace(q, 'asleep'), 1, 12) +
    snore(70, -74),
  startled: (q: Brush) =>
    shadow(60) + at(0, -16, legs(q.a.deep, 8) + shell(q) + at(0, -68, feelers(q.a.deep, 14) + bugFace(q, 'startled') + alarm(0, 42))),
};

/**
 * One wing with its root near (0, 0), so each pose only scales and turns it: full size in flight,
 * 0.8 turned by 34 when startled, and folded at 0.55 turned by -58 when sitting.
 */
const batWing = ({ a }: Brush): Svg =>
  path('M6 -10C-14 -44 -50 -50 -78 -38Q-66 -26 -68 -8Q-54 -18 -44 -2Q-30 -14 -18 4Q-4 -4 6 12Z', a.dark) +
  line('M2 -7Q-34 -30 -67 -10M2 -4Q-20 -16 -44 -4', a.deep, 2.6);

/**
 * Ears go under the head so that their lower ends are hidden. The two small fangs appear in every
 * mood except startled.
 */
const batHead = ({ a, b }: Brush, mood: Mood): Svg =>
  both(20, path('M-8 -14Q-14 -44 0 -50Q14 -36 12 -18Z', a.dark) + path('M-3 -18Q-6 -36 1 -40Q8 -32 7 -20Z', b.base)) +
  dot(0, 0, 32, a.dark) +
  dot(-2, -2, 29.6, a.base) +
  eyes(mood, 13, -2, 7.4) +
  cheeks(21, 9, 6) +
  mouth(mood, 11, 6) +
  (mood === 'startled' ? '' : path('M-7 14h5l-2.5 7ZM2 14h5l-2.5 7Z', '#ffffff'));

/**
 * Reaches from y 6 to 54, while the head covers down to 32, so it must be drawn before the head
 * and only the lower part shows.
 */
const batBody = (q: Brush): Svg => oval(0, 30, 21, 24, q.a.dark) + oval(-1, 30, 14, 17, q.a.light);

/**
 * Has no shadow of its own, because flies uses it as it is and runs adds one for the floor.
 * batStarts is shared by caught and startled in the same way.
 */
const batFlies = (q: Brush): Svg => at(0, -92, both(16, at(0, 14, batWing(q))) + batBody(q) + batHead(q, 'glad'));
const batStarts = (q: Brush): Svg => at(0, -86, both(16, at(0, 20, batWing(q), 0.8, 34)) + batBody(q) + batHead(q, 'startled') + alarm(0, 60));

/**
 * For sleeps, body and head are mirrored top to bottom by scale(1 -1), while perch, wrapped wings
 * and snore stay outside that group; inside it the snore would be upside down too. The wings come
 * after the body because they fold over it.
 */
const BAT = {
  sits: (q: Brush) => shadow(60) + at(0, -52, both(16, at(0, 26, batWing(q), 0.55, -58)) + batBody(q) + batHead(q, 'calm')),
  runs: (q: Brush) => shadow(70) + batFlies(q),
  /** High up, where no floor is near. */
  flies: batFlies,
  caught: batStarts,
  /** Head down, from a perch. */
  sleeps: (q: Brush) =>
    line('M-50 -150H50', TONES.walnut.base, 10) +
    line('M-9 -146v10M9 -146v10', q.a.deep, 5) +
    at(
      0,
      -72,
      `<g transform="scale(1 -1)">${batBody(q) + batHead(q, 'asleep')}</g>` +
        both(0, path('M2 -56C-30 -54 -38 -30 -30 -2Q-16 -8 -4 4Q4 -20 2 -56Z', mix(q.a.dark, q.a.deep, 0.3))),
    ) +
    snore(48, -84),
  startled: (q: Brush) => shadow(50) + batStarts(q),
};

/**
 * The tables go in without wrappers, since every pose already takes just the brush. Extra poses
 * such as claps, flies and caught become looks simply by being in their table.
 */
export const CRITTERS = {
  seal: piece({ w: 150, h: 150, stand: 'floor', tones: ['grey', 'white'], looks: SEAL }),
  dolphin: piece({ w: 190, h: 150, stand: 'floor', tones: ['sky', 'white'], looks: DOLPHIN }),
  cockroach: piece({ w: 120, h: 130, stand: 'floor', tones: ['walnut', 'wood'], looks: ROACH }),
  bat: piece({ w: 160, h: 160, stand: 'floor', tones: ['violet', 'pink'], looks: BAT }),
} as const;
