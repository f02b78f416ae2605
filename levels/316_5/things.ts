/** What she has left behind: all of it together is her picture. */
import { picture, thingPicture } from 'art';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';
import { knit, rib } from './wool';

const { white, grey, ink, cream, sand, red, pink, yellow, orange, sky, blue, green, violet, walnut, coral } = TONES;
const text = (size: number, fill: string = ink.deep) => ({ size, fill }) as const;

/**
 * The lens has its centre at 17 and a radius of 14, so the rim runs from 3 to 31. It takes two
 * half arcs, since an SVG arc that ends where it starts is not drawn at all.
 */
const glasses = pair(dot(17, 0, 14, white.light, 'opacity=".5"') + line('M3 0a14 14 0 1 0 28 0a14 14 0 1 0 -28 0', ink.deep, 5));
/** On the dark bar only a light frame is seen. */
export const spectacles = picture(pair(dot(15, 0, 14, cream.light) + dot(15, 0, 9, sky.dark)) + line('M-4 -2H4', cream.light, 5));
/**
 * The grey bun is laid down before the head and shows only above it. Eyes and lenses share the
 * centres 17 and -17, so moving one means moving the other.
 */
export const doll = picture(
  knit('M-36 -62H36L48 0H-48Z', violet, yellow, 14) +
    dot(0, -142, 23, grey.base) +
    dot(0, -94, 44, cream.dark) +
    path('M-45 -98Q-44 -142 0 -142Q44 -142 45 -98Q20 -122 -45 -98Z', grey.base) +
    at(0, -92, pair(dot(17, 0, 4.5, ink.deep)) + glasses) +
    line('M-10 -68q10 8 20 0', red.dark, 5),
);
/**
 * The darker box reaches down to 36 and the lighter one to 30; the 6 between them are the edge of
 * the card. The whole is then tilted by 8 degrees.
 */
export const ticket = picture(
  at(
    0,
    0,
    box(-46, -34, 92, 70, orange.dark, 8) +
      box(-46, -38, 92, 68, orange.light, 8) +
      write(0, -18, '火车票', text(25)) +
      write(0, 12, '5:00', text(36, red.dark)),
    1,
    -8,
  ),
);
/** Two needles and what hangs on them. */
export const needles = (work: Svg): Svg =>
  work + line('M-64 -52L52 24', grey.dark, 9) + line('M64 -52L-52 24', grey.base, 9) + pair(dot(64, -54, 11, pink.dark));
/** Five champions; their needles are as long as lances, and only the middle one goes on knitting. */
const champion = (x: number, y: number, seed: number): Svg =>
  at(
    x,
    y,
    cut(
      'M-60 -130H60V60H-60Z',
      face(
        { ...TROUPE.girl, hair: HAIRS[seed] ?? 'braids', hairColour: 'black', extras: seed === 2 ? ['glasses'] : [] },
        seed % 2 ? 'smug' : 'happy',
        96,
      ),
    ) +
      knit('M-46 46Q-40 34 0 34Q40 34 46 46L54 120H-54Z', [red, blue, green, violet, orange][seed] ?? red, cream, 14) +
      (seed === 2 ? at(0, 92, needles(knit('M-40 -14H40V40H-40Z', red, yellow, 12))) : ''),
  );
/**
 * Kept apart from champion so that photoLarge can draw these first, behind all the figures and not
 * just behind their own.
 */
const lances = (x: number, y: number): Svg => at(x, y, line('M-40 40L-64 -130M40 40L64 -130', grey.dark, 8));
/**
 * Indexed by the seed from TEAM. It may stand below champion, which reads it only when called, but
 * has to stay above photoLarge, which calls it while the module loads.
 */
const HAIRS = ['braids', 'bob', 'bun', 'pigtails', 'curly'] as const;
/**
 * The shadow is the frame moved by 8 and 10. The opening leaves a margin of 24 at the top and
 * sides, but 84 below, from 140 to 224, where photoLarge writes its caption at 184. The sand box
 * is larger than the opening, so no gap shows at its edges.
 */
const photo = (more: Svg): Svg =>
  box(-262, -216, 540, 450, ink.deep, 12, 'opacity=".3"') +
  box(-270, -226, 540, 450, white.light, 12) +
  cut('M-246 -202H246V140H-246Z', box(-250, -210, 500, 360, sand.base) + more);
/**
 * Each row is x, y and seed, in the order of painting: the two at the back come first and the
 * middle one last, over her neighbours. The seed picks hair and jumper, odd seeds look smug, and
 * seed 2 gets glasses and the knitting.
 */
const TEAM = [
  [-170, -66, 0],
  [170, -66, 3],
  [-88, 6, 1],
  [98, 6, 4],
  [4, 0, 2],
] as const;
/**
 * Two passes over the team: lances for everyone but seed 2, then all the champions on top of them.
 */
export const photoLarge = picture(
  photo([...TEAM.map(([x, y, seed]) => (seed === 2 ? '' : lances(x, y))), ...TEAM.map(([x, y, seed]) => champion(x, y, seed))].join('')) +
    write(0, 184, '一九七五　毛衣冠军', text(44, walnut.base)),
);
/**
 * The arc ends at x 1 and not at 0, because equal ends would make it vanish. The large-arc flag
 * sends it the long way round.
 */
export const ring = picture(line('M0 -128A112 128 0 1 0 1 -128', red.base, 12));
/** What it leads to: the one with the bun. */
export const bun = picture(
  at(0, 10, cut('M-24 -46H24V17H-24Z', face({ ...TROUPE.girl, hair: 'bun', hairColour: 'black', extras: ['glasses'] }, 'happy', 33))),
);
/** In the photo it hangs over the middle one. */
export const heart = picture(prop('red-heart', 78));
/**
 * Heads of radius 15 stand 28 apart, so neighbours overlap by 2 and read as a close group. The
 * index runs from 0 to 3 and picks one jumper colour for each; the fallback to red only contents
 * the type of an indexed read.
 */
export const photoSmall = picture(
  at(
    0,
    0,
    box(-66, -50, 136, 106, ink.deep, 6, 'opacity=".3"') +
      box(-70, -56, 136, 106, white.light, 6) +
      box(-60, -46, 116, 74, sand.base) +
      at(
        -2,
        -6,
        [-42, -14, 14, 42]
          .map(
            (x, i) =>
              dot(x, 0, 15, cream.dark) +
              path(`M${x - 16} -2Q${x} -30 ${x + 16} -2Z`, ink.base) +
              box(x - 14, 14, 28, 20, [red, blue, green, violet][i]?.base ?? red.base, 5),
          )
          .join(''),
      ),
    1,
    -9,
  ),
);
/**
 * The box ends at 0, so the cup stands on its origin. Of the three berries the one with the odd
 * index floats 4 higher, at -124 instead of -120.
 */
export const cup = picture(
  line('M-14 -128q-12 -18 0 -34M14 -132q12 -18 0 -34', white.light, 7, 'opacity=".9"') +
    box(-38, -122, 76, 122, red.dark, 14) +
    oval(0, -118, 38, 12, coral.deep) +
    [-20, 0, 18].map((x, i) => oval(x, -120 - (i % 2) * 4, 8, 6, red.light)).join('') +
    box(-26, -82, 52, 50, cream.light, 8) +
    write(0, -56, '枸杞', text(24, red.dark)),
);
const SIZES = ['冰箱', '马桶', '台灯'] as const;
/**
 * The point given is the left end of the tick; it goes down by 12 and then up by 26, ending 30 to
 * the right.
 */
const tick = (x: number, y: number): Svg => line(`M${x} ${y}l10 12l20 -26`, green.dark, 9);
/**
 * Everything keeps a row height of 46: words and ticks are at -74, -28 and 18, and the yellow
 * strip carries the next row, at 64, which has no tick. A change of height has to be made in the
 * words, the ticks and the strip alike.
 */
export const sizes = picture(
  at(
    0,
    0,
    box(-74, -102, 152, 200, ink.deep, 8, 'opacity=".25"') +
      box(-78, -108, 152, 200, white.light, 8) +
      at(-18, -74, write(0, 0, '冰箱', text(38)) + write(0, 46, '马桶', text(38)) + write(0, 92, '仙人掌', text(30))) +
      SIZES.map((_, i) => tick(32, -74 + i * 46)).join('') +
      box(-66, 42, 128, 44, yellow.base, 6) +
      write(-2, 64, '小雅？', text(38, red.dark)),
    1,
    5,
  ),
);
const CLOTH = 'M-88 -110H88V96L0 134L-88 96Z';
/**
 * The rod comes after the cord and the cloth, because it hides the cord's ends at -112 and the
 * cloth's upper edge at -110.
 */
export const pennant = picture(
  line('M-84 -112L0 -150L84 -112', yellow.dark, 6) +
    path(CLOTH, red.base) +
    line('M-76 90L0 122L76 90', yellow.base, 8) +
    box(-98, -122, 196, 22, yellow.dark, 10) +
    write(0, -64, '织毛衣', text(46, yellow.light)) +
    write(0, -12, '第一名', text(50, white.light)) +
    write(0, 52, '桂香', text(64, yellow.light)),
);
/**
 * The lighter shape is a smaller one inside the dark one, which leaves a dark rim all round.
 */
export const stain = picture(
  path('M-78 20Q-96 -40 -44 -50Q-20 -86 24 -60Q82 -66 78 -10Q96 40 50 62Q20 96 -22 74Q-70 80 -78 20Z', walnut.base) +
    path('M-58 14Q-66 -26 -28 -32Q-8 -56 24 -38Q58 -40 56 -4Q66 28 34 42Q10 62 -18 48Q-54 50 -58 14Z', walnut.light) +
    line('M-30 0q12 -14 24 0t24 0', orange.light, 8) +
    dot(-20, 26, 7, green.base) +
    dot(28, 22, 6, green.base),
);
/** A heel, a strap over the instep with a small bell, and room for a foot. */
const shoe: Svg =
  path('M-50 -10H-26L-30 10H-46Z', red.deep) +
  path('M-52 -8Q-56 -34 -50 -50Q-34 -24 -8 -24Q8 -24 22 -34Q52 -26 58 0H6Q-12 -2 -26 -8Z', red.dark) +
  path('M-50 -50Q-30 -56 22 -34Q8 -24 -8 -24Q-34 -24 -50 -50Z', red.deep) +
  path('M-52 -12Q-56 -34 -50 -50Q-34 -22 -8 -22Q8 -22 22 -34Q50 -26 56 -6H6Q-12 -8 -26 -12Z', red.base) +
  line('M-30 -30Q-16 -66 6 -24', red.dark, 8) +
  dot(-14, -52, 10, yellow.base) +
  line('M-14 -54v8', yellow.deep, 4);
/**
 * One shoe is placed on the right with its toe outwards, and pair mirrors it, so the heels meet in
 * the middle. The white strokes start at 122, just beyond the toes.
 */
export const shoes = picture(pair(at(62, 0, shoe, 0.9, -6)) + line('M-122 -62q-16 12 -14 30M122 -62q16 12 14 30', white.light, 6));
/**
 * In the vapour, each t mirrors the bend before it, so the line sways to one side and then to the
 * other. The label spans -52 to -18, and its text sits in the middle, at -35.
 */
export const balm = picture(
  line('M-12 -92q-14 -14 0 -28t0 -28M16 -92q-14 -14 0 -28t0 -28', green.light, 8) +
    box(-16, -86, 32, 26, yellow.dark, 5) +
    box(-31, -64, 62, 64, green.dark, 12) +
    box(-31, -66, 62, 60, green.base, 12) +
    box(-24, -52, 48, 34, white.light, 5) +
    write(0, -35, '药油', text(20, green.deep)),
);
export const key = picture(line('M0 -74Q-40 -60 -26 -20Q-12 4 0 6Q12 4 26 -20Q40 -60 0 -74', red.base, 11) + at(0, 46, prop('old-key', 96), 1, -45));
/**
 * The cuff is drawn first and the wool overlaps it by 4, which leaves no gap between them.
 */
export const mitten = picture(
  rib(-34, 40, 68, 26, green) + knit('M-36 44V-20Q-36 -62 0 -62Q36 -62 36 -20V44Z', green, cream, 16) + oval(42, 6, 15, 24, green.dark),
);
/**
 * The flakes look scattered but are the same each time: the remainders keep x from -84 to 85 and y
 * from -110 to 79, inside the opening. Flake 4, for one, lies at -66 and -56.
 */
export const snowWindow = picture(
  box(-120, -146, 240, 292, white.dark, 16) +
    cut(
      'M-100 -126H100V126H-100Z',
      box(-110, -130, 220, 260, sky.base) +
        oval(0, 140, 150, 60, white.light) +
        at(0, 14, prop('snowman-without-snow', 210)) +
        times(9, (i) => dot(-84 + ((i * 47) % 170), -110 + ((i * 61) % 190), 6, white.light)),
    ) +
    line('M0 -126V-90M-100 126H100', white.dark, 12) +
    box(-134, 136, 268, 26, white.base, 8),
);
export const cloth = picture(thingPicture('rag', { look: 'clean' }).svg());
