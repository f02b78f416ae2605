/** A melon field before sunrise. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { scarecrow } from './scarecrow';

const { yellow, orange, red, blue, white, wood, walnut, sand, ink, teal, lime, green, pink, violet, cream } = TONES;

/** Nobody suspects this one any more. */
const cleared = (art: Svg, up = 0): Svg =>
  art + at(46, -196 + up, dot(0, 0, 25, white.light) + dot(0, 0, 21, green.dark) + line('M-10 0L-3 8L11 -8', white.light, 7));
/** Of those who really are shorter. */
const SHORT = 0.72;
/** All that can be seen of one of them, by the name of its look; the first is the usual one. */
export const LOOKS = {
  plain: scarecrow(),
  tall: scarecrow({ tape: '1米8' }),
  short: cleared(at(0, 0, scarecrow({ tape: '1米2', reading: 1 / SHORT, face: 'asleep' }), SHORT), 56),
  boots: scarecrow({ under: 'boots', face: 'greedy' }),
  pole: cleared(scarecrow({ under: 'pole', face: 'asleep' })),
  juice: scarecrow({ blots: 'juice', face: 'greedy' }),
  birds: cleared(scarecrow({ blots: 'birds', face: 'asleep' })),
  bare: scarecrow({ hat: 'none' }),
  nest: cleared(scarecrow({ hat: 'nest', face: 'asleep' })),
  bite: scarecrow({ hand: 'bite', face: 'greedy' }),
  slice: cleared(scarecrow({ hand: 'slice', face: 'asleep' })),
  trousers: scarecrow({ under: 'trousers', face: 'greedy' }),
  rings: scarecrow({ hand: 'rings', face: 'greedy' }),
  bell: cleared(scarecrow({ hand: 'bell', face: 'proud' })),
  /** With the hat in the hand. */
  off: scarecrow({ hat: 'lifted', under: 'pole' }),
} as const;
/** Small enough that nobody's hat hides the boots of the row behind. */
const SIZE = 0.84;
/**
 * One picture for each look under the same name. The scaling is done about 0,0, where the feet
 * are, so everybody still stands on the ground line. The short look is scaled twice, 0.72 * 0.84,
 * which is about 0.6 of the full drawing.
 */
export const straw = Object.fromEntries(Object.entries(LOOKS).map(([name, art]) => [name, picture(at(0, 0, art, SIZE))]));

/**
 * Two leaves and the stalk across them, drawn round 0,0 so that size doesn't shift the plant from
 * its x and y.
 */
const leafy = (x: number, y: number, size: number): Svg =>
  at(x, y, oval(-24, 0, 26, 13, green.base) + oval(22, 4, 24, 12, lime.dark) + line('M-40 6Q0 -12 40 8', green.dark, 4), size);
/**
 * The shadow goes down first, then the body, the stripes and the gleam, for what comes later in
 * the string covers what came before.
 */
const melon = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    oval(0, 14, 42, 8, ROLE.shade, 'opacity=".2"') +
      oval(0, 0, 36, 24, green.base) +
      line('M-22 -18Q-28 0 -22 17M0 -24V23M22 -18Q28 0 22 17', green.deep, 6) +
      oval(-12, -10, 8, 4, lime.light, 'opacity=".7"'),
    size,
  );
/**
 * A crescent of green with a thinner red one inside it; turn tips it as if it had been thrown
 * there.
 */
const rind = (x: number, y: number, turn: number): Svg =>
  at(x, y, path('M-26 -8Q0 22 26 -8Q0 8 -26 -8Z', green.base) + path('M-22 -6Q0 10 22 -6Q0 3 -22 -6Z', red.light), 1, turn);
/**
 * The furrows suggest depth: their left ends lie at 20, 63, 124 and so on to 548, each gap 18
 * wider than the last, and they thicken from 14 to 32. The leaves are strewn by remainders instead
 * of chance, so the field looks the same each time: plant 5 gets x -340 + 755 % 700 = -285 and y
 * 30 + 445 % 330 = 145.
 */
export const field = picture(
  path('M-400 -10Q-200 -34 0 -14T400 -20V900H-400Z', walnut.base) +
    times(7, (i) =>
      path(
        `M-400 ${20 + i * i * 9 + i * 34}Q0 ${-4 + i * i * 9 + i * 34} 400 ${16 + i * i * 9 + i * 34}v${14 + i * 3}Q0 ${10 + i * i * 9 + i * 34 + i * 3} -400 ${34 + i * i * 9 + i * 34 + i * 3}Z`,
        walnut.dark,
        'opacity=".55"',
      ),
    ) +
    times(14, (i) => leafy(-340 + ((i * 151) % 700), 30 + ((i * 89) % 330), 0.8 + (i % 3) * 0.2)) +
    melon(-336, 66, 0.8) +
    melon(330, 130, 0.95) +
    melon(-4, 40, 0.7) +
    rind(-160, 86, 14) +
    rind(170, 96, -20) +
    rind(0, 206, 8) +
    rind(-330, 250, -12) +
    rind(150, 250, 24),
);
/** Up to the melon, and in shoes. */
const sole = (x: number, y: number, turn: number): Svg =>
  at(x, y, oval(0, -9, 11, 15, walnut.deep) + box(-8, 9, 16, 14, walnut.deep, 6) + line('M-7 -14h14M-7 -6h14M-5 16h10', walnut.base, 3), 1, turn);
/**
 * Nine steps going upwards from y 150 to -98, 31 apart. Even ones are left feet at x -17 turned by
 * -10, odd ones right feet at 17 turned by 10, so the toes point outwards.
 */
export const prints = picture(times(9, (i) => sole(i % 2 ? 17 : -17, 150 - i * 31, i % 2 ? 10 : -10)));
/**
 * Four patches that overlap, lighter where they are alone. The controller thins out the node
 * called mist with each clue: about 163 after the first of seven, and 0 after the last.
 */
export const mist = flat(
  patch(-190, 0, 420, 170, white.light, 0.85) +
    patch(210, 60, 430, 160, white.light, 0.8) +
    patch(-60, 190, 440, 150, white.light, 0.7) +
    patch(60, -120, 460, 130, white.light, 0.6),
);
/**
 * Pink all over with a smaller yellow glow on top. It also serves as the morning sky of the
 * ending, so a change here shows in both.
 */
export const dawn = flat(patch(0, 0, 620, 420, pink.base, 0.75) + patch(80, 80, 380, 240, yellow.light, 0.9));
/**
 * The two red strokes are set by hand to lie under the number 11, from x 6 to 52. They don't
 * follow the text, so another wording or size means moving them too. The plank is painted after
 * the post and hides its upper end.
 */
export const board = picture(
  box(-8, 0, 16, 150, wood.dark, 4) +
    box(-92, -104, 184, 128, ROLE.shade, 10, 'opacity=".25"') +
    box(-92, -110, 184, 126, wood.dark, 10) +
    box(-85, -104, 170, 112, wood.light, 8) +
    write(0, -76, '稻草人 11 个', { size: 29, fill: ROLE.ink }) +
    line('M6 -58H52M10 -51H48', red.base, 4) +
    write(0, -22, '怎么站了12个？', { size: 23, fill: red.dark }),
);
/** From his corner over all rows. */
export const beam = flat(
  path('M0 0L330 620L760 560L60 -30Z', yellow.light, 'opacity=".55"') + path('M6 -4L400 610L660 574L44 -24Z', white.light, 'opacity=".35"'),
);
/**
 * Each of the three boards is 30 high and they begin 36 apart, which leaves 6 of the dark body
 * showing as a gap. Each is also 5 shorter at both ends than the one above, to follow the slanting
 * sides. The wheel is drawn once, at x 110, and doubled by pair; its four crossbars, 45 degrees
 * apart, make eight spokes.
 */
export const cart = picture(
  path('M-182 -20C-176 -150 -90 -186 0 -180S176 -150 182 -20Z', white.deep) +
    path('M-170 -20C-166 -140 -84 -172 0 -168S120 -130 150 -20Z', white.dark) +
    line('M-120 -40Q-90 -110 -30 -140M20 -30Q30 -100 0 -160M110 -36Q104 -90 60 -130', white.deep, 6, 'opacity=".7"') +
    box(-196, 96, 392, 20, ROLE.shade, 10, 'opacity=".25"') +
    line('M-186 20L-236 -30', wood.dark, 14) +
    path('M-200 -30H200L184 84H-184Z', wood.dark) +
    times(3, (i) =>
      path(`M${-194 + i * 5} ${-24 + i * 36}H${194 - i * 5}L${190 - i * 5} ${6 + i * 36}H${-190 + i * 5}Z`, i % 2 ? wood.base : wood.light),
    ) +
    pair(
      dot(110, 92, 44, walnut.dark) +
        dot(110, 92, 33, sand.base) +
        times(4, (i) => at(110, 92, box(-34, -4, 68, 8, walnut.dark), 1, i * 45)) +
        dot(110, 92, 10, walnut.deep),
    ),
);
/**
 * The tongue of tape comes before the case because the case has to cover its beginning: the tongue
 * starts at x 22, the case ends at 32, and there the first of five marks stands.
 */
export const tapeMeasure = picture(
  box(-42, -12, 84, 12, ROLE.shade, 6, 'opacity=".2"') +
    box(22, -26, 56, 16, yellow.light, 3) +
    times(5, (i) => line(`M${32 + i * 10} -26v7`, ink.deep, 2.5)) +
    box(-42, -78, 74, 72, yellow.dark, 18) +
    box(-42, -80, 74, 68, yellow.base, 18) +
    dot(-5, -46, 21, ink.deep) +
    dot(-5, -46, 12, white.light),
);
/**
 * The mud is four dots laid over the finished boot, so they have to come after it.
 */
export const boot = picture(
  at(0, -44, prop('hiking-boot', 92)) +
    dot(-24, -12, 9, walnut.deep) +
    dot(4, -8, 11, walnut.deep) +
    dot(28, -10, 8, walnut.deep) +
    dot(-14, -30, 5, walnut.deep),
);

// who it is
const crowIn = (y: number, eyes: 'wide' | 'glad'): Svg =>
  at(
    0,
    y,
    path('M-86 10C-92 -62 -46 -84 0 -84S92 -62 86 10C84 56 40 72 0 72S-84 56 -86 10Z', violet.deep) +
      path('M-78 0C-80 -56 -42 -76 -4 -76C-40 -50 -52 10 -20 66C-52 62 -76 40 -78 0Z', violet.dark) +
      (eyes === 'wide'
        ? pair(dot(31, -28, 25, white.light) + dot(26, -26, 11, ink.deep) + dot(29, -31, 4, white.light))
        : pair(dot(31, -28, 25, white.light) + line('M12 -26Q31 -50 50 -26', ink.deep, 7))) +
      path('M-28 -8Q0 -22 28 -8Q20 34 0 44Q-20 34 -28 -8Z', yellow.dark) +
      path('M-28 -8Q0 -22 28 -8Q0 12 -28 -8Z', yellow.base) +
      pair(oval(56, 4, 13, 8, pink.dark, 'opacity=".7"')) +
      dot(-10, 20, 3, ink.deep) +
      dot(12, 28, 3, ink.deep) +
      dot(30, 36, 3, ink.deep),
  );
/**
 * One side of the open coat, with its patch and its straw hem; coatOpen doubles it. The middle is
 * left free, from 80 on either side at the top to 124 at the bottom, for the crows to be seen.
 */
const lapel =
  path('M104 -330C190 -336 214 -250 222 -120L258 330Q200 350 150 334C168 120 150 -120 104 -330Z', blue.base) +
  path('M104 -330C150 -240 184 0 150 334Q136 336 124 330C146 100 134 -160 80 -318Z', blue.light) +
  box(184, -40, 50, 50, orange.base, 6) +
  line('M184 -40l50 50M234 -40l-50 50', orange.light, 4) +
  times(10, (i) => line(`M${150 + i * 11} 334l${(i % 3) * 4 - 4} 26`, yellow.dark, 8));
/**
 * One arm, also doubled later. Five straws stick out of the cuff and fan from -16 to 16.
 */
const sleeve =
  path('M150 -322L336 -300V-222L170 -212Z', blue.dark) +
  path('M150 -322L336 -300V-262L160 -266Z', blue.base) +
  times(5, (i) => line(`M334 ${-290 + i * 14}l34 ${i * 8 - 16}`, yellow.dark, 9));
/**
 * The back is painted over the shoulder ends of the sleeves. It is a picture apart from the lapels
 * because the crows stand between the two.
 */
export const backOfCoat = picture(pair(sleeve) + path('M-150 -330H150L214 336Q0 360 -214 336Z', blue.deep));
/**
 * Scales the crow at 0 and moves it afterwards, so y is the true height in the coat. A body is
 * about 156 * 1.28 = 200 high and the three are some 187 apart, so each slightly overlaps the next
 * and no gap opens in the pile.
 */
const big = (y: number, eyes: 'wide' | 'glad'): Svg => at(0, y, crowIn(0, eyes), 1.28);
/** He salutes, and wears the boots. */
export const lowest = picture(
  big(206, 'glad') +
    pair(at(20, 306, path('M-16 -40H34V-8Q74 -4 74 34H-16Z', walnut.base) + box(-20, 28, 100, 16, walnut.deep, 6))) +
    line('M96 216Q132 160 74 124', violet.deep, 30),
);
/**
 * The only one with wide eyes, and a picture of its own so that the ending can let it breathe
 * while the other two keep still.
 */
export const middle = picture(big(18, 'wide'));
export const highest = picture(big(-168, 'glad'));
/**
 * Has to be placed after the three crows, whose sides it covers.
 */
export const coatOpen = picture(pair(lapel));
/** It is only a paper bag, after all. */
export const disguise = picture(
  path('M-104 -30Q0 -64 104 -30L114 132Q0 160 -114 132Z', sand.dark) +
    path('M-104 -30Q0 -64 70 -42L66 146Q-20 156 -114 132Z', sand.base) +
    pair(dot(40, 46, 14, ink.deep)) +
    line('M-50 86Q0 126 50 86', ink.deep, 12) +
    oval(0, -32, 166, 36, yellow.dark) +
    path('M-96 -42Q-88 -152 0 -158T96 -42Z', yellow.base) +
    path('M-96 -42Q-94 -74 -90 -84Q0 -58 90 -84Q94 -74 96 -42Q0 -16 -96 -42Z', red.base),
);
/** They have the day off. */
export const asleep = picture(scarecrow({ face: 'asleep', under: 'pole' }));

// who it isn't
const flees = scarecrow({ under: 'boots', face: 'scared' });
/**
 * The same frightened figure is reused for the winged one, so both keep the same size and feet.
 */
export const runaway = picture(flees);
/**
 * The wings are painted before the body, so only what reaches beyond the coat is seen: three
 * pairs, 30 apart.
 */
export const winged = picture(
  times(3, (i) => pair(at(20, -120 + i * 30, path('M0 0Q60 -50 96 -20Q70 -12 78 2Q52 0 54 16Q26 20 0 10Z', violet.light)))) + flees,
);
/**
 * What remains of a scarecrow that has run away: a post and its crossbar, with the foot at 0,0.
 */
export const barePole = picture(
  oval(0, 2, 22, 6, violet.deep, 'opacity=".25"') + box(-6, -150, 12, 152, wood.dark, 4) + box(-56, -120, 112, 10, wood.base, 4),
);
/**
 * The count after the fire, written on a pale card so that it can be read against the night.
 */
export const nought = picture(box(-70, -62, 140, 124, cream.light, 26) + write(0, 0, '0', { size: 100, fill: red.base }) + dot(0, 0, 0, teal.base));
