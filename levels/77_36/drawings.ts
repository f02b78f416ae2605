/** A school gate in the rain, its new scanner, and the film on which nothing can hide. */
import { picture } from 'art';
import { extra } from 'art/crowd';
import type { Held, Look } from 'art/figure';
import { stained } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { type Acting, person } from 'art/people';
import { picture as flat, thingPicture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';

const { yellow, red, white, cream, grey, green, lime, sky, blue, ink, orange, teal, walnut, coral } = TONES;

/** Wall, belt and film repeat themselves after a screen. */
export const BAY = 720;
/**
 * Two units wider than the step from bay to bay, so that neighbours overlap and no gap shows
 * between them.
 */
const W = BAY + 2;

/**
 * x and y are the upper left corner. The two bars cross over the lit glass, so they have to be
 * drawn after it.
 */
const pane = (x: number, y: number): Svg =>
  box(x, y, 74, 92, white.light, 4) +
  box(x + 6, y + 6, 62, 80, yellow.light, 3) +
  box(x + 34, y + 6, 5, 80, grey.dark) +
  box(x + 6, y + 42, 62, 5, grey.dark);
/**
 * One generator for all the puddles of the school. Each oval takes four numbers in the order of
 * its arguments, so one more call anywhere would move every puddle after it.
 */
const random = chance(11);
/**
 * Painted from back to front: sky, clouds, house, wall, street. The id drizzle has to be the same
 * in the gradient and in the url. Odd rows of bricks start 37 further left, half of the 74 from
 * brick to brick, which gives the bond.
 */
export const school = flat(
  `<linearGradient id="drizzle" x2="0" y2="1"><stop stop-color="${blue.deep}"/><stop offset="1" stop-color="${grey.base}"/></linearGradient>` +
    box(0, -960, W, 700, 'url(#drizzle)') +
    times(4, (i) => oval(90 + i * 190, -560 - (i % 2) * 60, 130, 34, grey.dark, 'opacity=".5"')) +
    box(0, -400, W, 480, grey.light) +
    box(0, -412, W, 22, blue.deep) +
    times(6, (i) => pane(24 + i * 120, -350) + pane(24 + i * 120, -210)) +
    box(0, -84, W, 170, coral.dark) +
    times(5, (row) => times(10, (i) => box(i * 74 - (row % 2) * 37 + 3, -80 + row * 33, 68, 27, coral.base, 3, 'opacity=".5"'))) +
    box(0, -100, W, 20, white.dark) +
    box(0, 40, W, 920, grey.dark) +
    box(0, 40, W, 12, grey.deep) +
    times(26, () => oval(random() * 700, 120 + random() * 780, 40 + random() * 50, 8 + random() * 8, sky.dark, 'opacity=".4"')),
);
/**
 * Spread by remainders and not by chance: drop 6 starts at x 786 % 720 + 8 = 74 and y -800 + 1662
 * % 1500 = -638. As 131 and 720 share no factor, no two of the 110 drops have the same x. The
 * slant of 8 to 44 is nearly that of the falls clip in scene.tsx, so the drops move along their
 * own line.
 */
export const rain = flat(times(110, (i) => line(`M${((i * 131) % 720) + 8} ${-800 + ((i * 277) % 1500)}l-8 44`, white.light, 3, 'opacity=".45"')));

/** The belt, and the words that run along it. */
const beltOf = (words: Svg): Svg =>
  box(0, 240, W, 26, ink.deep) +
  times(18, (i) => box(i * 40 + 4, 244, 30, 16, ink.dark, 4)) +
  box(0, 264, W, 84, grey.light) +
  box(0, 264, W, 8, white.light) +
  box(14, 280, BAY - 28, 52, ROLE.shade, 10) +
  words;
/**
 * The words stand in the middle of the bay, at 360, and so come round again every 720.
 */
export const belt = flat(beltOf(write(360, 306, '欢迎同学  带好书本', { size: 38, fill: lime.light })));

/** With a tongue of its own: smooth, it would be a drop. */
const flame = (outer: string, inner: string): Svg =>
  path('M2 -34Q24 -14 24 8Q24 30 0 30Q-24 30 -24 8Q-24 -6 -16 -18Q-14 -8 -7 -8Q-10 -24 2 -34Z', outer) +
  path('M1 -4Q13 8 13 16Q13 28 0 28Q-13 28 -13 16Q-13 8 -7 2Q-5 7 -2 7Q-3 0 1 -4Z', inner);
const flash = path('M8 -34L-22 6H-3L-9 34L22 -8H3Z', ink.deep);

/** The bar lies behind what is forbidden, which has to be made out. */
const crossed = (art: Svg): Svg =>
  dot(0, 0, 46, white.light) + line('M-30 -30L30 30', red.base, 8) + art + line('M-43 0a43 43 0 1 0 86 0a43 43 0 1 0 -86 0', red.base, 8);
/**
 * The signs follow the order of the spoken rule: alive, burning, electric. Each ring reaches 47
 * from its middle, and with 112 between the middles 18 stay free from one to the next.
 */
export const rules = picture(
  box(-178, -74, 356, 154, blue.deep, 16) +
    box(-178, -78, 356, 150, blue.base, 16) +
    write(0, -50, '书包里不许有', { size: 34, fill: white.light }) +
    at(-112, 20, crossed(prop('baby-chick', 58))) +
    at(0, 20, crossed(flame(orange.base, yellow.light))) +
    at(112, 20, crossed(flash)),
);
/**
 * The base is at y 0 and everything is drawn upwards from there, so the machine can be placed by
 * its foot. The title at -198 leaves room for the knob, which the scene puts 108 above that foot.
 */
export const machine = picture(
  path('M-150 0V-190Q-150 -236 -104 -236H104Q150 -236 150 -190V0Z', white.dark) +
    path('M-142 0V-188Q-142 -228 -102 -228H102Q142 -228 142 -188V0Z', white.light) +
    box(-142, -40, 284, 40, blue.base) +
    times(8, (i) => path(`M${-142 + i * 36} -40h18l-14 40h-18Z`, yellow.base)) +
    box(-150, -6, 300, 10, grey.deep) +
    write(0, -198, '透视机', { size: 32, fill: blue.dark }),
);
/**
 * Takes only the height, as the light and the words have to move with the cap.
 */
const cap = (y: number): Svg =>
  dot(0, y, 54, red.dark) +
  dot(0, y - 6, 50, red.base) +
  oval(-12, y - 26, 24, 12, red.light) +
  write(0, y - 4, '透视', { size: 38, fill: white.light });
/**
 * Raised by 6. The two rings are the same as in pressed, so that only the cap seems to move when
 * the knob looks down.
 */
export const button = picture(dot(0, 4, 66, grey.deep) + dot(0, 0, 64, yellow.base) + cap(-6));
export const pressed = picture(
  dot(0, 4, 66, grey.deep) + dot(0, 0, 64, yellow.base) + dot(0, 2, 52, red.deep) + write(0, 4, '透视', { size: 36, fill: coral.light }),
);

const handle = (x: number, c: string): Svg => line(`M${x} -56V-96q0 -26 22 -26t22 22`, c, 9);
/** Five umbrellas and a neck. */
export const bucket = picture(
  path('M-70 -70H70L58 30H-58Z', teal.dark) + path('M-66 -70H62L52 24H-54Z', teal.base) + write(0, -24, '雨伞', { size: 32, fill: white.light }),
);
/**
 * Behind the third one there are 14 more: the handles stand at -62, -35, -8, 33 and 60. The neck
 * is placed at 16 and fits into that gap.
 */
export const handles = picture(
  [red.dark, blue.dark, walnut.base, green.dark, orange.dark].map((c, i) => handle(-62 + i * 27 + (i > 2 ? 14 : 0), c)).join(''),
);
/**
 * A picture of its own, as it moves alone when the goose is found. It is drawn up from y 0, and
 * the bucket, which comes later in the scene, covers its lower end.
 */
export const neck = picture(
  line('M0 0V-96q0 -26 22 -26', white.light, 17) +
    oval(26, -122, 22, 17, white.light) +
    path('M42 -132L72 -120L42 -112Z', orange.base) +
    dot(30, -126, 4.5, ink.deep),
);
export const straps = picture(line('M-34 -60Q-44 -10 -30 30M34 -60Q44 -10 30 30', orange.dark, 12) + line('M-36 4H36', orange.dark, 12));
/** No plush has one. */
export const tongue = picture(path('M-10 0H10V24Q10 36 0 36Q-10 36 -10 24Z', red.base) + line('M0 4V22', red.dark, 3));
/**
 * A small boat under an umbrella floats in it, drawn after the water.
 */
export const puddle = picture(
  oval(0, 0, 92, 17, sky.dark) +
    oval(-4, -2, 80, 12, sky.base) +
    at(10, -20, path('M-36 0H36L24 18H-24Z', white.light) + path('M-20 0L0 -26L20 0Z', white.dark) + at(2, -34, prop('umbrella', 34))),
);

/** Any art, on a film: bodies are blue, things orange, and what burns or has current is green. */
const NEON = { body: sky.base, thing: orange.base, alarm: lime.base } as const;
/**
 * The key what picks the tint, by says how much of it. People and some things get less than the
 * usual 0.72, down to 0.45 for the father, who has to stay recognisable.
 */
const neon = (art: Svg, what: keyof typeof NEON, by = 0.72): Svg => stained(art, NEON[what], by);
/**
 * The cast switches off the check of look against name, so a look that this thing does not have is
 * not reported by the compiler.
 */
const thing = (name: Parameters<typeof thingPicture>[0], look?: string): Svg => thingPicture(name, { look: look as never }).svg();

/**
 * Ends at 42 where beltFilm begins at 40, so that the two strips overlap and look like one. The 18
 * holes, 40 apart, fill the 720 of a bay exactly and run on evenly into the next.
 */
export const film = flat(
  box(0, -300, W, 342, ROLE.shade) + box(0, -300, W, 6, sky.dark) + times(18, (i) => box(i * 40 + 10, -288, 20, 9, sky.dark, 3, 'opacity=".6"')),
);
/**
 * Covers the space from the feet of the queue down to the belt, where the bags stand. Its holes
 * are at the lower edge, those of film at the upper one.
 */
export const beltFilm = flat(
  box(0, 40, W, 204, ROLE.shade) + box(0, 40, W, 4, sky.dark) + times(18, (i) => box(i * 40 + 10, 232, 20, 8, sky.dark, 3, 'opacity=".6"')),
);

const BAG = 1.5;
/**
 * The outline is left open at the bottom, where the bag stands on the belt. The filling is thin
 * enough for the film to show through.
 */
const shell = at(
  0,
  0,
  path('M-62 0Q-70 -90 -44 -112H44Q70 -90 62 0Z', sky.dark, 'opacity=".32"') +
    line('M-62 0Q-70 -90 -44 -112H44Q70 -90 62 0Z', sky.base, 3) +
    line('M-16 -112q16 -24 32 0', sky.base, 4),
  BAG,
);
/**
 * The contents come after the shell, so its tint does not dull them. larger widens the shell
 * alone: the father's 1.14 makes it 1.5 * 1.14 = 1.71, while he keeps his size.
 */
const bagWith = (inside: Svg, larger = 1) => picture(at(0, 0, shell, larger) + inside);

/**
 * In each picture y 0 is the bottom of the bag, and what is drawn later lies in front. The erasers
 * fill rows of four, every second row 14 to the right: number 5 is in row 1, column 1, at x -48 +
 * 32 + 14 = -2 and y -12 - 34 = -46. The green is kept for flames and current, since the player
 * has to tell by it what stays outside.
 */
export const bags = {
  father: bagWith(
    at(0, -4, neon(person('father', { pose: 'sit', mood: 'puzzled', grounded: false }), 'body', 0.45), 0.54) +
      // Large, and before him: one has to see that he writes.
      at(0, -40, neon(prop('open-book', 96), 'thing', 0.5)) +
      at(26, -72, prop('pencil', 62)),
    1.14,
  ),
  pot: bagWith(at(0, -26, neon(thing('cookingPot', 'soup'), 'thing'), 0.82) + at(0, -16, flame(lime.base, lime.light), 0.9)),
  computer: bagWith(at(-26, -8, neon(thing('officeChair'), 'thing'), 0.66) + at(20, -30, neon(thing('computer', 'game'), 'alarm', 0.55), 0.6)),
  // Her eggs lie before her, and above the stamp.
  hen: bagWith(
    at(0, -74, neon(thing('hen'), 'body', 0.5), 0.68) +
      times(3, (i) => oval(-32 + i * 32, -66, 17, 22, cream.light)) +
      path('M-66 -62H66Q58 -4 26 -2H-26Q-58 -4 -66 -62Z', orange.base) +
      line('M-54 -44L54 -44M-46 -24L46 -24', orange.dark, 7),
  ),
  pillow: bagWith(at(0, -10, neon(thing('quilt'), 'thing'), 0.72) + at(0, -70, neon(thing('pillow'), 'thing'), 0.74)),
  bags: bagWith(
    at(0, -8, neon(thing('schoolbag'), 'thing'), 1.02) + at(0, -18, neon(thing('schoolbag'), 'body'), 0.62) + at(0, -44, prop('peanuts', 34)),
  ),
  umbrellas: bagWith(at(-12, -78, neon(prop('closed-umbrella', 120), 'thing')) + at(22, -70, neon(prop('closed-umbrella', 84), 'thing'))),
  erasers: bagWith(
    times(11, (i) => at(-48 + (i % 4) * 32 + (Math.floor(i / 4) % 2) * 14, -12 - Math.floor(i / 4) * 34, neon(thing('eraser'), 'thing'), 0.42)),
  ),
  lunches: bagWith(times(3, (i) => at(0, -8 - i * 46, neon(thing('lunchBox'), 'thing'), 0.74))),
  air: bagWith(write(0, -80, '空气', { size: 40, fill: orange.light })),
} as const;
/**
 * Taken from the keys above, so that the table of bags in queue.tsx can only name pictures that
 * exist.
 */
export type Bag = keyof typeof bags;

/**
 * The cast does nothing at run time; it tells the compiler that this string starts with a #.
 */
const YELLOW = yellow.base as `#${string}`;
/** Yellow raincoats, one behind the other. */
const raincoat: Partial<Look> = {
  outfit: 'coat',
  dyes: { main: 'yellow', second: 'amber', trim: 'amber', legs: 'denim', shoes: 'red' },
  hair: 'hood',
  hairColour: YELLOW,
  hat: null,
} as const;
/**
 * Odd seeds give girls, even ones boys. The raincoat is spread last and replaces the hair and
 * clothes that extra chose. The queue and the film pass the same seed, so each pupil is the same
 * child in both.
 */
export const pupil = (seed: number) => ({ ...extra(seed, { age: 'child', sex: seed % 2 ? 'f' : 'm' }), ...raincoat });

/**
 * acting is spread after grounded and could therefore switch it on again.
 */
const seen = (who: Parameters<typeof person>[0], acting: Acting = {}): Svg => neon(person(who, { grounded: false, ...acting }), 'body', 0.62);
/**
 * The heart is drawn after the tinting and keeps its own colour.
 */
export const onFilm = (seed: number) => picture(seen(pupil(seed)) + at(0, -96, prop('heart-suit', 20)));
/**
 * Whatever is under the coat is laid over the tinted body, or the figure would hide it.
 */
export const grownUp = (who: Actor, inside: Svg = '') => picture(seen(who, { pose: 'proud' }) + inside);
/**
 * Both are tinted as alarm, because they have current. They reach to both sides of the singer.
 */
export const karaoke =
  at(-12, -62, neon(thing('speakerBox', 'booming'), 'alarm', 0.5), 0.74) + at(64, -50, neon(thing('micStand', 'singing'), 'alarm', 0.5), 0.66);
/** On their sticks, and scored: five in a row would be a fence. */
const sausage = (x: number): Svg =>
  line(`M${x} 4V-30`, cream.base, 7) +
  box(x - 15, -100, 30, 78, red.base, 15) +
  line(`M${x - 8} -82l16 9M${x - 8} -62l16 9M${x - 8} -42l16 9`, cream.light, 5);
/**
 * The sausages stand 38 apart and are 30 wide, which leaves 8 between them. The tray comes after
 * them and hides the ends of the sticks. The flames underneath have the green of the film.
 */
export const sausages = at(
  0,
  -84,
  [-57, -19, 19, 57].map(sausage).join('') +
    box(-82, -2, 164, 24, orange.dark, 8) +
    times(4, (i) => at(-54 + i * 36, 34, flame(lime.base, lime.light), 0.62)),
);
/**
 * An empty outline, for the film finds no body where the ghost stands.
 */
export const nobody = picture(
  line('M-60 0Q-84 -150 -40 -190Q-60 -290 0 -296Q60 -290 40 -190Q84 -150 60 0Z', yellow.base, 5, 'stroke-dasharray="14 12"') +
    write(0, -120, '?', { size: 80, fill: sky.dark }),
);

// The four characters of the two stamps below, which reach write only as an argument of stamp.
lettering('没收放行');
/**
 * Two characters of 44 are 88 wide and fit into the 108 of the inner field. The whole stamp is
 * turned by 12, frame and words together.
 */
const stamp = (words: string, c: string): Svg =>
  at(0, 0, box(-62, -36, 124, 72, c, 12) + box(-54, -28, 108, 56, cream.light, 8) + write(0, 1, words, { size: 44, fill: c }), 1, -12);
/**
 * The mark on whatever is found.
 */
export const taken = picture(stamp('没收', red.base));
/**
 * For the two in the queue who look suspicious and are let in all the same.
 */
export const passes = picture(stamp('放行', green.base));

/**
 * The answer to the words on the belt, which ask for books: the count is zero. It is shown only
 * with the ending.
 */
export const verdict = picture(
  box(-330, -60, 660, 132, grey.deep, 20) +
    box(-330, -66, 660, 130, grey.dark, 20) +
    box(-312, -50, 624, 98, ROLE.shade, 12) +
    write(0, 0, '今日带书：0 本', { size: 74, fill: lime.light }),
);
/** Upside down, so that everybody sees it. */
export const emptyBag: Held = {
  art: at(16, 16, at(0, 60, thingPicture('schoolbag', { look: 'empty', tone: 'red' }).svg()), 0.27),
  size: 118,
  grip: [16, 18],
};
