/*
 * Draws what the level needs beyond the stock art: the heroine's floating hair and what she wears
 * or holds, the things on the trays, the ropes and trays themselves, the pool and the badge of the
 * losing end. Small helpers return pieces of SVG that are joined as strings, so what is added
 * later is painted over what came before. Several sizes agree with positions in the scene and must
 * be changed together with them.
 */
import { picture, thingPicture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import type { Held, Look, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { HAIR, type HairColour, mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, teal, sky, blue, ink, grey, red, yellow, wood, walnut, cream, mint } = TONES;

/** Under water hair stands up, each lock in its own way. */
const locks = (colour: string): Svg =>
  [-34, -14, 8, 30].map((x, i) => line(`M${x} -88Q${x - 20 + i * 6} -124 ${x + 4} -146T${x - 6 + i * 8} -196`, colour, 15 - (i % 2) * 4)).join('');
/**
 * A key of HAIR gives the colour stored under it; whatever isn't a key is passed on as a colour in
 * its own right.
 */
const named = (colour: HairColour): string => (colour in HAIR ? HAIR[colour as keyof typeof HAIR] : colour);
/**
 * Four strokes from the top of the head, 15, 11, 15 and 11 wide, sewn to the fringe. The end scene
 * uses it for the staff too, which is why the colour is a parameter.
 */
export const afloat = (colour: HairColour): Sewn => sewnOn('fringe', locks(named(colour)));

const OFFICE: Partial<Look> = { outfit: 'blouse', dyes: { main: 'white', trim: 'teal', legs: 'wine', shoes: 'ink' } };
/**
 * The look she starts with. It is also put back on her once the bread is swallowed, and the icon
 * uses it.
 */
export const DIVER: Partial<Look> = { ...OFFICE, hair: 'long', sewn: [afloat('ginger')] };

/**
 * Two cream circles laid over the flatbread, not a cut in it, so they have to be added after the
 * bread.
 */
const bite = dot(34, -18, 14, cream.light) + dot(30, -2, 9, cream.light);
const bolt = path('M10 -46L-22 6H-3L-12 46L22 -10H3Z', yellow.light, `stroke="${yellow.dark}" stroke-width="4"`);
/**
 * What the choices in the steps put on her, by name. The soot's nine spikes are one path turned
 * about (0, -50) from -72 to 72 degrees, 18 apart. The angle is written into the finished string,
 * which works as long as `path` returns markup with `<path` in it; otherwise nothing is replaced
 * and all nine lie on top of each other.
 */
export const wear = {
  bread: { sewn: [sewnOn('face', at(0, -8, prop('flatbread', 46)) + at(2, -8, bite, 0.3), true)] },
  rice: { hat: 'bowlAskew' },
  dumbbell: { sewn: [sewnOn('handL', at(0, 12, thingPicture('dumbbell', { look: 'heavy' }).svg(), 0.62), true)] },
  anchor: { sewn: [sewnOn('hip', line('M-34 -14Q0 4 34 -14', grey.dark, 7) + at(0, 36, prop('anchor', 82)))] },
  brick: { sewn: [sewnOn('fringe', at(56, -38, prop('brick', 50, 70)), true)] },
  soot: {
    sewn: [
      sewnOn('face', pair(oval(36, -8, 15, 10, ink.base, 'opacity=".7"')), true),
      sewnOn('fringe', pair(at(104, -20, bolt, 1, 30) + at(92, 60, bolt, 0.8, 70)), true),
      sewnOn(
        'fringe',
        times(9, (i) => path('M-9 -84L0 -168L9 -84Z', HAIR.ginger).replace('<path', `<path transform="rotate(${-72 + i * 18} 0 -50)"`)),
      ),
    ],
  },
} as const satisfies Record<string, Partial<Look>>;

/** In her arms, for as long as she speaks of it. */
export const safe: Held = { art: at(16, 32, thingPicture('safe').svg(), 0.2), size: 116 };
/** Who looks out of the dark has seen nothing. */
export const looksAway = picture(pair(line('M7 -2Q24 14 41 -2', cream.light, 6)));

/** Up to her hips, and nobody knows what is in them. (0, 0) is the middle of their foot. */
export const burden = picture(
  times(4, (i) =>
    at(
      (i % 2) * 14 - 7,
      -i * 29,
      box(-92, -27, 184, 27, walnut.dark, 5) + box(-84, -23, 176, 17, cream.light, 3) + box(-92, -31, 184, 9, i % 2 ? wood.base : wood.dark, 4),
    ),
  ) +
    box(-58, -94, 116, 50, white.light, 6) +
    write(0, -69, '旧文件', { size: 34, fill: red.dark }),
);
/** Stuck in the printer, and folded like a fan by now. (0, 0) is where it came out. */
export const jam = picture(
  path('M-44 0L-56 22L-34 40L-60 62L-30 82L-52 104L44 112L62 92L36 74L58 54L34 34L52 16L40 0Z', white.light) +
    line('M-56 22L52 16M-34 40L34 34M-60 62L58 54M-30 82L36 74M-52 104L62 92', grey.base, 5) +
    line('M-44 0L-56 22L-34 40L-60 62L-30 82L-52 104L44 112L62 92L36 74L58 54L34 34L52 16L40 0', grey.dark, 5),
);

// what comes down on the trays

const promise =
  box(-96, -72, 192, 144, white.light, 8) +
  box(-96, 50, 192, 22, white.base, 8) +
  line('M-62 0A62 46 0 1 1 62 0A62 46 0 1 1 -62 0M-30 -12l10 -8M4 -20l12 -4M-14 12l10 -4M22 10l10 -6', blue.base, 7) +
  write(56, 52, '钱总', { size: 30, fill: red.base });
/**
 * The dark plate reaches down to 64 and the light one on top of it to 58, which leaves a rim of 6
 * as its thickness.
 */
const tag =
  line('M0 -40V-8', walnut.base, 5) +
  box(-66, -10, 132, 74, yellow.dark, 12) +
  box(-66, -14, 132, 72, yellow.light, 12) +
  write(0, 22, '充气', { size: 50, fill: red.base });
/**
 * The writing claims 100 kilograms. The tag that says it is inflated isn't part of this drawing,
 * because the ball is also shown without it when it carries her up.
 */
const ball =
  dot(0, 0, 104, ink.deep) + dot(-4, -4, 100, ink.base) + dot(-40, -44, 18, ink.light) + write(0, -16, '100公斤', { size: 40, fill: white.light });
/** With a barb: nobody gets off it. */
const HOOK = 'M-6 -84V16Q-6 58 34 58T74 16V-4L54 18';
/**
 * The hook is stroked twice along one path, dark at 20 and then light at 10, so that an outline of
 * 5 stays on either side. The order matters: the other way round the light stroke would be
 * covered.
 */
export const items = {
  promise: picture(promise),
  ball: picture(ball),
  packet: picture(
    line('M-6 -330V-74', grey.base, 6) +
      at(0, 46, thingPicture('redPacket', { look: 'shut' }).svg(), 1.5) +
      line(HOOK, ink.deep, 20) +
      line(HOOK, white.light, 10),
  ),
  table: picture(
    pair(box(60, -10, 22, 70, wood.deep, 8)) +
      oval(0, -14, 118, 32, wood.dark) +
      oval(0, -22, 118, 31, wood.base) +
      [-64, 0, 60].map((x) => box(x - 14, -28, 28, 12, white.light, 3)).join(''),
  ),
};
/** What she has just had a bite or a gulp of. */
export const tasted = {
  promise: { art: at(16, 16, promise, 0.16), size: 124, grip: [30, 20] },
  cola: { art: at(16, 28, thingPicture('cola').svg(), 0.2), size: 104, grip: [16, 20] },
} satisfies Record<string, Held>;
/**
 * A picture of its own, so that it can sway in front of the ball while the ball hangs still.
 */
export const airTag = picture(tag);

/** Let down from the edge: (0, 0) is the rail. */
const hung = (art: Svg): Svg => at(-166, 0, art) + at(166, 0, art);
/**
 * The 166 in `hung` is the same distance that the scene gives to its slots. The rail is placed at
 * 292 there and the ropes are 262 long, so they end at 30, just below the top of the trays at 36.
 * Moving one of the three means moving the others.
 */
export const ropes = picture(
  line('M-300 0H300', wood.dark, 18) + line('M-300 -4H300', wood.base, 9) + hung(line('M-118 262L-96 0M118 262L96 0', white.dark, 7)),
);
/**
 * A tray is 272 wide, so with centres at -166 and 166 the inner edges are at -30 and 30, and 60
 * stays free between them.
 */
export const trays = picture(
  hung(box(-136, 4, 272, 26, grey.dark, 13) + box(-136, 0, 272, 18, grey.light, 9) + box(-118, 3, 236, 5, white.light, 3)),
);

// the pool

const tiles = (y: number, h: number, colour: string): Svg =>
  times(13, (i) => line(`M${-420 + i * 70} ${y}V${y + h}`, colour, 3)) +
  times(Math.floor(h / 70) + 1, (i) => line(`M-430 ${y + i * 70}H430`, colour, 3));
/**
 * From the surface downwards. Band `i` starts at `i * 120` and runs on below the floor line, and
 * the next one covers its lower part, so no gap can open between two of them.
 */
const water = [mix(teal.light, sky.light, 0.4), teal.light, mix(teal.light, teal.base, 0.5), teal.base];
/**
 * Where the back wall meets the floor, measured down from the surface. The bands, the tiles, the
 * dark and the lines of the floor all take it from here.
 */
const FLOOR = 556;
/**
 * `grow` moves the left, the right and the top edge but not the bottom, where it cancels out: at
 * 26 the box runs from 206 to 562, at -16 from 248 to 562. Three of them inside one another make
 * the dark deeper towards its middle.
 */
const dark = (grow: number, colour: string): Svg => box(-318 - grow, 232 - grow, 636 + 2 * grow, FLOOR - 232 + grow + 6, colour, 70);
const ripple = (x: number, y: number, k: number): Svg =>
  at(x, y, line('M-70 0Q-40 -16 -10 0T50 0T110 -4M-20 22Q10 8 40 22T100 20', white.light, 6, 'opacity=".45"'), k);
/**
 * One pool for two scenes. Lit, it gets extra water above the surface and no dark; unlit, three
 * dark boxes go over the tiles. The floor is painted after them and hides the last 6 of their
 * height. Its lines fan out by 3.4, from -420 at the wall to -1428 at the front, and the cross
 * lines lie further and further apart, from 44 up to 250, which makes the floor look flat.
 */
const bottom = (lit: boolean): Svg =>
  glow(
    (lit ? box(-430, -300, 860, 310, water[0] ?? teal.light) : '') +
      times(4, (i) => box(-430, i * 120, 860, FLOOR - i * 120 + 10, water[i] ?? teal.base)) +
      tiles(0, FLOOR, mix(teal.light, white.light, 0.4)) +
      (lit ? '' : dark(26, teal.dark) + dark(8, teal.deep) + dark(-16, mix(teal.deep, ink.deep, 0.55))) +
      path(`M-430 ${FLOOR}H430V1640H-430Z`, mix(teal.light, mint.light, 0.5)) +
      times(13, (i) => line(`M${-420 + i * 70} ${FLOOR}L${(-420 + i * 70) * 3.4} 1640`, white.light, 4, 'opacity=".7"')) +
      [0, 44, 110, 200, 330, 510, 760].map((y) => line(`M-430 ${FLOOR + y}H430`, white.light, 4, 'opacity=".7"')).join('') +
      ripple(-240, 640, 1) +
      ripple(150, 690, 1.3) +
      ripple(-90, 780, 1.2) +
      ripple(-250, 90, 0.9) +
      ripple(180, 60, 0.9),
  );
/** Cut open: (0, 0) is the middle of its surface, and its far end lies in the dark. */
export const pool = picture(
  bottom(false) +
    glow(line('M-430 0Q-290 -16 -150 0T130 0T430 0', white.light, 10)) +
    box(-430, -52, 860, 44, white.light) +
    times(22, (i) => box(-424 + i * 40, -24, 34, 16, i % 2 ? blue.base : sky.base, 3)),
);
/**
 * The same water without its surface and rim, since this scene is set altogether below them.
 */
export const deepEnd = picture(bottom(true));
/**
 * The second red box has square corners and ends at -28 like the first, so the red strip is round
 * at the top and straight where it meets the white.
 */
export const badge = picture(
  pair(line('M96 -64L34 -116', red.dark, 10)) +
    box(-130, -66, 260, 150, red.dark, 20) +
    box(-130, -72, 260, 148, white.light, 20) +
    box(-130, -72, 260, 44, red.base, 20) +
    box(-130, -48, 260, 20, red.base) +
    write(0, 24, '周末值班', { size: 58, fill: red.base }),
);
