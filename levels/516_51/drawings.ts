/** A tidy living room, and what it is hiding. */

import { picture } from 'art';
import type { Held } from 'art/figure';
import { ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { steam } from 'art/things/home-parts';

/**
 * The tones come in shades such as light, base, dark and deep. A shape is often laid down in a
 * dark shade and again in a lighter one, a little smaller or higher, which leaves a rim. Strings
 * are joined with +, and in SVG what comes later covers what came before, so the order of the
 * terms matters. Negative y is up; pot, bowl and stand have their foot at about y 0.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, green, pink, coral, violet, orange } = TONES;

/** Held by its handle. */
export const magnifier = picture(
  box(-9, -40, 18, 62, red.dark, 9) +
    box(-9, -40, 8, 58, red.base, 5) +
    box(-11, -50, 22, 16, yellow.dark, 5) +
    dot(0, -92, 48, grey.deep) +
    dot(0, -93, 45, yellow.dark) +
    dot(0, -94, 37, sky.base, 'opacity=".92"') +
    dot(0, -92, 37, sky.light, 'opacity=".55"') +
    path('M-24 -108Q-14 -124 4 -122Q-12 -114 -18 -100Z', white.light),
);
/** For detectives from six years on. */
export const kit = picture(
  box(-168, -26, 336, 78, ROLE.shade, 12, 'opacity=".3"') +
    box(-168, -34, 336, 78, violet.deep, 12) +
    box(-168, -34, 336, 68, violet.base, 12) +
    box(-160, -28, 320, 10, violet.light, 5, 'opacity=".6"') +
    write(0, 6, '小侦探', { size: 36, fill: white.light, rim: violet.deep }) +
    pair(at(118, 4, prop('eye', 44))),
);
/**
 * Its lower edge is at y 0 and it is 320 wide, so that behind the 336 of the kit it stays 8 short
 * on either side.
 */
export const kitBack = picture(box(-160, -60, 320, 60, violet.deep, 10));

/** Upside down, and some blue light comes from it. */
const cover: Svg = box(-62, -52, 124, 106, green.deep, 6) + box(-62, -54, 124, 102, green.base, 6) + box(-4, -54, 8, 102, green.dark);
/**
 * Only the label and the bear are turned by 180. The cover looks the same either way, and the
 * light has to stay at the upper edge. The hands come last, because they reach over the edge of
 * the cover: from x 50 to 70, where the cover ends at 62.
 */
export const bookShut = picture(
  cover +
    box(-58, -58, 116, 7, sky.base, 3) +
    box(-50, -60, 100, 4, white.light, 2) +
    at(0, -4, box(-46, -20, 92, 40, cream.light, 4) + write(0, 0, '育儿大全', { size: 22, fill: green.deep }), 1, 180) +
    at(0, 34, prop('teddy-bear', 26), 1, 180) +
    pair(oval(60, 4, 10, 13, '#ffd3ae')),
);
/**
 * The dark frame lies on the right-hand page, so lines of print are needed on the left one only.
 * Both titles are centred on x 38, the middle of the pink screen (1 + 74 / 2), and low enough to
 * leave room above them.
 */
export const bookOpen = picture(
  path('M-92 -60Q-46 -72 0 -54Q46 -72 92 -60V44Q46 32 0 50Q-46 32 -92 44Z', green.deep) +
    path('M-84 -62Q-42 -72 0 -56V42Q-42 26 -84 36Z', cream.light) +
    path('M84 -62Q42 -72 0 -56V42Q42 26 84 36Z', white.light) +
    line('M-70 -46q26 -6 52 0M-70 -32q26 -6 52 0M-70 -18q26 -6 40 -2', grey.light, 5) +
    box(-6, -76, 88, 128, ink.deep, 13) +
    box(1, -67, 74, 108, pink.base, 6) +
    write(38, 8, '霸总', { size: 29, fill: white.light, rim: pink.deep, rimWidth: 5 }) +
    write(38, 30, '99集', { size: 21, fill: white.light, rim: pink.deep, rimWidth: 4 }),
);

/** The boss of the film, who moves. */
export const filmStar = picture(clip(box(-33, -36, 66, 66, pink.base), face('boss', 'winking', 50)));

/**
 * The base colour stops short of the right side, which leaves a dark strip there as shade. Both
 * plants draw the pot last: its rim, from y -72 to -54, hides where stalks and leaves begin.
 */
const pot = (c = coral): Svg =>
  shadow(96) +
  path('M-42 -60H42L32 0H-32Z', c.dark) +
  path('M-42 -60H8L4 0H-32Z', c.base) +
  box(-48, -72, 96, 18, c.dark, 6) +
  box(-48, -72, 96, 8, c.light, 4);
/**
 * It is drawn upright from its root at 0 and then turned about that root, which sits at y -66,
 * behind the rim of the pot.
 */
const leaf = (turn: number, c: string): Svg => at(0, -66, path('M0 0Q-26 -50 0 -108Q26 -50 0 0Z', c), 1, turn);
/**
 * The outer leaves come first and the two middle ones cover them. This order also makes the greens
 * alternate from left to right: -62 dark, -38 base, -14 dark, 14 base, 38 dark, 62 base.
 */
const bushy = [-62, -38, 38, 62, -14, 14].map((turn, i) => leaf(turn, i % 2 ? green.base : green.dark)).join('');
/**
 * The upper ends of the stalks. Lines and lollipops both read them, so a stalk that is moved here
 * takes its sweet along.
 */
const STALKS = [
  [-44, -146],
  [-16, -178],
  [18, -172],
  [46, -140],
] as const;
/**
 * Each stalk starts at 0.3 of its x, so that they fan out from the pot: the one that ends at -44
 * starts at -13.2. Their lower ends at y -70 are behind the rim.
 */
const stalks = line(STALKS.map(([x, y]) => `M${x * 0.3} -70L${x} ${y}`).join(''), white.light, 6);
/**
 * Stalks, leaves and pot are the same as in sweetTree, so one picture can take the place of the
 * other without a shift.
 */
export const sweetless = picture(stalks + bushy + pot());
/**
 * The sweets go on after the leaves, to be seen in front of them. Each centre is 8 above the end
 * of its stalk, so the disc of radius 25 covers that end: -178 gives -186. A fifth stalk would
 * begin again with red.
 */
export const sweetTree = picture(
  stalks + bushy + STALKS.map(([x, y], i) => at(x, y - 8, lollipop([red, yellow, sky, pink][i % 4] ?? red))).join('') + pot(),
);
/**
 * This has to remain a function declaration. sweetTree calls it while the module is still loading,
 * further up, where a const would not be initialised yet and would throw.
 */
function lollipop(c: (typeof TONES)['red']): Svg {
  return dot(0, 0, 25, c.dark) + dot(0, -2, 23, c.base) + line('M0 -2q8 -6 8 4t-14 6 -10 -16 22 -10 16 18', white.light, 5);
}

/** He has no idea how it got onto his head. */
export const creamHat = picture(
  path('M-27 4Q-34 -8 -21 -13Q-22 -26 -8 -27Q-2 -40 8 -28Q23 -27 21 -13Q34 -8 27 4Q0 12 -27 4Z', white.dark) +
    path('M-25 0Q-31 -9 -19 -13Q-20 -25 -7 -26Q-1 -38 7 -27Q17 -24 13 -14Q22 -9 14 -1Q-4 6 -25 0Z', white.light) +
    line('M2 -36Q4 -52 14 -54', lime.deep, 3) +
    dot(0, -38, 9, red.base) +
    dot(-3, -41, 3, white.light),
);
/** For a dog with manners. */
export const napkin = picture(
  path('M-30 -8Q0 4 30 -8L22 34Q0 48 -22 34Z', white.light) +
    path('M-24 6Q0 16 24 6L23 14Q0 24 -23 14ZM-21 24Q0 34 21 24L20 31Q0 41 -20 31Z', red.light) +
    line('M-30 -8Q0 4 30 -8', red.base, 4),
);
/**
 * The end of the handle is at 0 0 and the prongs point up to y -80, so it is placed and turned by
 * its handle.
 */
export const fork = picture(line('M0 0V-52M-11 -80v20q0 8 11 8t11 -8v-20M0 -80v24', grey.dark, 7));

/**
 * The food goes between the shadow and the front of the bowl, which hides whatever hangs below the
 * rim at y -50. A leaf at y -58 with radius 22 reaches down to -36, and its last 14 are covered.
 */
const bowl = (food: Svg): Svg =>
  shadow(130) +
  food +
  path('M-66 -50H66Q62 -6 26 0H-26Q-62 -6 -66 -50Z', white.deep) +
  path('M-66 -50H40Q36 -8 8 0H-26Q-62 -6 -66 -50Z', white.light) +
  line('M-60 -34Q0 -24 60 -34', sky.dark, 5);
/**
 * Each spot is a disc with a smaller, brighter one up and to the left. Odd and even spots differ
 * in colour, so neighbours in the list stay apart.
 */
const greens = (spots: readonly (readonly [number, number])[]): Svg =>
  spots.map(([x, y], i) => dot(x, y, 22, i % 2 ? lime.dark : green.base) + dot(x - 4, y - 5, 13, i % 2 ? lime.base : lime.dark)).join('');
/**
 * The bone comes before the greens and is partly buried by them. Five spots form an arch from left
 * to right; the sixth, at -4 -60, fills the middle in front.
 */
export const salad = picture(
  bowl(
    at(34, -84, prop('bone', 50), 1, -30) +
      greens([
        [-44, -58],
        [-22, -76],
        [6, -82],
        [30, -70],
        [46, -56],
        [-4, -60],
      ]) +
      dot(-14, -66, 9, red.base) +
      dot(22, -60, 8, red.base),
  ),
);
/**
 * The two outer legs lean apart and the larger middle one covers where they meet. The broccoli
 * sits on top of all three as the disguise.
 */
export const drumsticks = picture(
  bowl(
    at(-30, -88, prop('poultry-leg', 84), 1, -18) +
      at(34, -84, prop('poultry-leg', 84), 1, 26) +
      at(0, -92, prop('poultry-leg', 92)) +
      at(0, -138, prop('broccoli', 70)) +
      steam(0, -164, 0.7),
  ),
);

/**
 * The frame shows 8 wide around the paper. The art comes last and isn't clipped, so it may reach
 * over frame and pins.
 */
const sheet = (art: Svg): Svg =>
  box(-98, -94, 196, 194, ROLE.shade, 4, 'opacity=".2"') +
  box(-98, -98, 196, 194, yellow.dark, 6) +
  box(-90, -90, 180, 178, cream.light, 3) +
  pair(dot(86, -86, 6, red.base)) +
  art;
/**
 * The words arrive already placed, so y is given twice, here and in their own write; the two must
 * agree or the dot leaves its line.
 */
const rule = (y: number, words: Svg): Svg => dot(-66, y, 5, red.base) + words;
/**
 * The lines are 34 apart: -24, 10, 44. Both sheets use them, so the text doesn't move when the
 * lens appears.
 */
const rules: Svg =
  write(0, -64, '家规', { size: 42, fill: red.dark }) +
  rule(-24, write(8, -24, '不吃零食', { size: 29 })) +
  rule(10, write(8, 10, '不打游戏', { size: 29 })) +
  rule(44, write(8, 44, '早睡早起', { size: 29 }));
/** The last line is for ants. */
export const houseRules = picture(sheet(rules + times(13, (i) => oval(-52 + i * 8.6, 74 + (i % 2), 2.8, 1.8, ink.dark))));
/**
 * The lens with radius 88 around y 40 spans -48 to 128. It lies over the rules and sticks out
 * below the frame, which ends at 96, while the heading at -64 can still be read. Large words take
 * the place of the row of tiny ovals.
 */
export const smallPrint = picture(
  sheet(
    rules +
      dot(0, 40, 88, grey.deep) +
      dot(0, 38, 84, yellow.dark) +
      dot(0, 38, 75, white.light) +
      write(0, 20, '以上不', { size: 43, fill: red.dark }) +
      write(0, 64, '包括大人', { size: 34, fill: red.dark }),
  ),
);

/**
 * The screen is laid over the finished set and isn't clipped to the glass, which is 152 by 92 from
 * -76 -104. A picture that is to fill it needs just that box; the lace may hang over the edges.
 */
const set = (screen: Svg): Svg => box(-84, -112, 168, 108, ink.deep, 10) + box(-76, -104, 152, 92, ink.dark, 6) + screen;
/**
 * Both televisions put their set at y -56 on this, so that nothing but the set changes between
 * them.
 */
const stand: Svg =
  shadow(176) +
  box(-88, -52, 176, 50, walnut.base, 7) +
  box(-92, -58, 184, 11, walnut.light, 5) +
  box(-74, -40, 66, 28, walnut.dark, 5) +
  box(8, -40, 66, 28, walnut.dark, 5);
/**
 * Six scallops of 30 lead back from x 90 to -90, so their number and width must make up the 180
 * together. The pink dots sit in the middle of each scallop, from -75 to 75. It is 6 wider than
 * the set on either side.
 */
const lace =
  path(`M-90 -118H90V-62${times(6, () => 'q-15 24 -30 0')}Z`, white.light) +
  times(6, (i) => dot(-75 + i * 30, -64, 5, pink.light)) +
  times(5, (i) => dot(-60 + i * 30, -92, 4, white.dark));
/**
 * The shine comes before the lace and so shows only below it.
 */
export const coolTelevision = picture(
  stand + at(0, -56, set(path('M-40 -14l36 -86h18l-36 86Z', white.light, 'opacity=".14"') + lace) + steam(-20, -122, 0.8)),
);
/**
 * The orange box covers the glass exactly and carries the face. The bag and the thermometer are
 * added outside the screen, as they sit on the frame and stick out beyond it.
 */
export const hotTelevision = picture(
  stand +
    at(
      0,
      -56,
      set(
        box(-76, -104, 152, 92, orange.base, 6) +
          dot(-30, -66, 9, ink.deep) +
          dot(30, -66, 9, ink.deep) +
          line('M-44 -84l22 8M44 -84l-22 8M-18 -34q9 -10 18 0t18 0', ink.deep, 6) +
          pair(oval(48, -48, 12, 8, red.base)),
      ) +
        path('M-46 -112Q-56 -138 -20 -142Q0 -152 22 -142Q56 -138 46 -112Z', sky.dark) +
        path('M-40 -116Q-46 -134 -16 -138Q8 -144 24 -136Q0 -128 -6 -114Z', sky.light) +
        box(-12, -156, 24, 16, white.light, 5) +
        at(70, -96, line('M0 0L40 -26', white.light, 13) + line('M2 -1L38 -24', red.base, 5)),
    ),
);
/**
 * One shoe is drawn, with its toe to the right; the mirrored one points to the left.
 */
export const purpleShoes = picture(
  pair(path('M4 0V-16Q10 -24 20 -18Q32 -12 42 -8Q46 0 40 2H8Z', violet.dark) + path('M8 -14Q14 -20 20 -16L30 -10Q18 -6 8 -8Z', violet.light)),
);
/** 王姐 has it on her head. */
const shade: Svg =
  path('M-42 -158H42L74 -74Q0 -52 -74 -74Z', orange.base) +
  path('M-42 -158H-18L-34 -66Q-58 -68 -74 -74Z', orange.light) +
  path('M-74 -74Q0 -52 74 -74L72 -82Q0 -60 -72 -82Z', orange.dark) +
  line('M52 -66V-28', white.light, 4) +
  dot(52, -26, 6, red.base);

const wheel = (x: number): Svg => dot(x, -18, 20, ink.deep) + dot(x, -18, 10, grey.light);
/**
 * The bright disc must stay inside the dark one. It is shifted by about 7.8 and has 0.7 of the
 * radius, so r has to be above 26; the smallest bush here has 34.
 */
const bushArt = (x: number, y: number, r: number): Svg => dot(x, y, r, green.dark) + dot(x - 5, y - 6, r * 0.7, green.base);
/** With a headlight. */
export const bushOnWheels = picture(
  wheel(-44) +
    wheel(44) +
    [
      [-56, -62, 34],
      [56, -62, 34],
      [-26, -96, 40],
      [30, -98, 38],
      [0, -60, 44],
    ]
      .map(([x = 0, y = 0, r = 0]) => bushArt(x, y, r))
      .join('') +
    dot(66, -50, 10, yellow.light) +
    dot(-20, -118, 5, pink.base) +
    dot(36, -84, 5, pink.base) +
    dot(-48, -70, 5, pink.base),
);
export const scooter = picture(at(0, -44, prop('motor-scooter', 116)));
/**
 * One number sets place, height and lean: the twig at -34 stands at y -105.2 and leans by -34, the
 * one at 10 at y -110 and by 10. So the outer ones sit lower and spread outwards.
 */
const twigs: Svg = [-34, -14, 10, 32]
  .map((x, i) =>
    at(
      x,
      -112 + Math.abs(x) * 0.2,
      line('M0 0V-26', wood.dark, 5) + path('M0 -22Q-18 -30 -8 -44Q6 -40 0 -22ZM0 -12Q18 -18 14 -32Q-2 -30 0 -12Z', i % 2 ? green.base : lime.dark),
      1,
      x,
    ),
  )
  .join('');
/**
 * Unlike the pictures above, the art isn't centred on 0: the bag runs from 5 to 27 across. The
 * grip at 16 6 is therefore the middle of its upper edge, and the bag hangs from the hand.
 */
const friedChicken: Held = {
  art: path('M5 6H27V31H5Z', sand.base) + path('M5 6l3 -3 3 3 3 -3 2 3 3 -3 3 3 3 -3 2 3Z', sand.light) + at(16, 18, prop('chicken', 18)),
  size: 92,
  grip: [16, 6],
};

/** He has dressed as what he was told to hide behind. */
export const COURIER = {
  outfit: 'tracksuit',
  dyes: { main: 'yellow' },
  sewn: [{ bone: 'fringe', art: twigs, isHigh: true }],
  hold: { R: friedChicken },
} as const;
/**
 * The shade goes on the same bone as the twigs of COURIER; clothes are not set here.
 */
export const LAMP = { sewn: [{ bone: 'fringe', art: shade, isHigh: true }] } as const;

/** 大勇's trousers end where the sofa does; these are his own feet. */
const sock = (leg: number): Svg =>
  path(`M-15 ${-leg}H15V-20H-15Z`, grey.deep) +
  path('M-15 -34H15V-12Q20 0 18 12Q14 24 0 24T-18 12Q-20 0 -15 -12Z', white.light) +
  path('M-17 10Q-16 24 0 24T17 10Q0 18 -17 10Z', red.base) +
  line('M-15 -28H15M-15 -20H15', red.base, 4) +
  times(4, (i) => line(`M${-9 + i * 6} 22v-6`, white.deep, 2));
/**
 * Only the grey trouser leg depends on the number; sock and toes are the same as in liftedFoot.
 * The sole is at y 24, not 0.
 */
export const foot = picture(sock(100));
/** It comes towards the viewer. */
export const liftedFoot = picture(at(0, 0, sock(44), 1.3));
/**
 * Three layers from dark to light, from the bottom up. Each covers the upper 4 of the one below,
 * so no gap shows between them.
 */
const folded = (art: Svg): Svg =>
  shadow(190) + box(-88, -22, 176, 22, violet.deep, 9) + box(-88, -40, 176, 22, violet.base, 9) + box(-88, -56, 176, 20, violet.light, 9) + art;
export const blanket = picture(folded(line('M-70 -46h140M-70 -29h140M-70 -11h140', violet.dark, 3, 'opacity=".5"')));
/**
 * It spans y -72 to -52 and so rises above the top layer, which starts at -56.
 */
const button = (x: number, c: (typeof TONES)['red']): Svg => oval(x, -60, 14, 8, c.dark) + oval(x, -64, 14, 8, c.base);
export const blanketWithButtons = picture(folded(button(-56, red) + button(-18, yellow) + button(20, green) + button(58, sky)));
/**
 * Within this module the name means the picture; the global one is globalThis.console. The cable
 * comes last and leaves to the right and upwards.
 */
export const console = picture(shadow(200) + at(0, -44, prop('video-game', 150)) + line('M66 -26Q110 -14 104 -52T128 -90', ink.dark, 6));

/** An envelope for 豆豆. */
export const forDoudou = picture(
  box(-44, -28, 88, 58, ROLE.shade, 5, 'opacity=".25"') +
    box(-44, -32, 88, 58, cream.dark, 5) +
    path('M-44 -30L0 4L44 -30Z', cream.light) +
    box(-40, 0, 80, 22, cream.light, 4) +
    write(0, 11, '豆豆收', { size: 19, fill: red.dark }),
);
/** Granny has kept it for thirty years. */
export const report = picture(
  box(-226, -246, 452, 500, ROLE.shade, 10, 'opacity=".35"') +
    path('M-226 -250L-60 -256 90 -250 226 -256V240L130 248 -20 242 -226 250Z', sand.base) +
    path('M-212 -238L210 -242V228L-212 236Z', sand.light) +
    pair(path('M226 -256V-226L196 -254Z', sand.dark)) +
    write(0, -194, '成绩单', { size: 52, fill: red.dark }) +
    write(0, -140, '二年级 大勇', { size: 32 }) +
    line('M-180 -110H180', sand.dark, 4) +
    write(-90, -66, '语文 61', { size: 40 }) +
    write(94, -66, '数学 42', { size: 40, fill: red.base }) +
    line('M34 -40q60 10 124 -4', red.base, 5) +
    line('M-180 30H180', sand.dark, 4) +
    at(-130, 150, prop('old-woman', 76)) +
    at(-104, 204, write(0, 0, '点一下收好', { size: 24, fill: sand.deep })),
);

/** By the teacher, and by granny: no bubble may hide it. */
export const remarks: Svg =
  write(0, -6, '评语：上课总在想午饭。', { size: 31 }) +
  write(0, 84, '豆豆，这个你留着有用。', { size: 33, fill: violet.dark }) +
  write(110, 134, '——奶奶', { size: 33, fill: violet.dark });

/** Behind the door is the staircase. */
export const doorway = picture(
  path('M-76 0V-290q0 -12 12 -12H64q12 0 12 12V0Z', white.light) +
    box(-59, -286, 118, 286, sand.base) +
    path('M-59 0L-34 -40H34L59 0Z', wood.dark) +
    box(-34, -262, 68, 222, sand.light) +
    dot(0, -226, 30, yellow.light, 'opacity=".5"') +
    dot(0, -226, 14, yellow.light),
);

/** Written by somebody who can't be punished any more. */
export const newRules = picture(
  box(-118, -98, 236, 194, ROLE.shade, 4, 'opacity=".2"') +
    box(-118, -102, 236, 194, yellow.dark, 6) +
    box(-110, -94, 220, 178, cream.light, 3) +
    at(0, -62, prop('crown', 52)) +
    write(0, -8, '新家规', { size: 46, fill: red.dark }) +
    write(2, 42, '听豆豆的！', { size: 40, fill: violet.dark }) +
    pair(dot(106, -90, 6, red.base)),
);
/** It hangs down from a desk. */
const essay = (length: Svg, w: number): Svg =>
  path(`M${-w / 2} -112H${w / 2}L${w / 2 + 6} -96V-14q${-w / 4} 10 ${-w / 2 - 6} 0t${-w / 2 - 6} 0V-96Z`, white.dark) +
  path(`M${-w / 2} -112H${w / 2}L${w / 2 + 6} -96V-20q${-w / 4} 10 ${-w / 2 - 6} 0t${-w / 2 - 6} 0V-96Z`, white.light) +
  write(0, -76, '检讨', { size: 34, fill: red.dark }) +
  length;
/**
 * Half of the width plus 6 gives the lower corners, at 65 and -65. Both essays have the same
 * width, so they differ in their number alone.
 */
export const eightHundred = picture(essay(write(0, -40, '800字', { size: 32 }), 118));
export const aThousand = picture(essay(write(0, -40, '1000字', { size: 32 }), 118));
/** Somebody is at the door. */
const knock = (x: number, y: number, size: number, turn: number): Svg =>
  at(x, y, write(0, 0, '咚', { size, fill: white.light, rim: red.dark, rimWidth: 8 }), 1, turn);
/**
 * They grow from lower left to upper right, 34, 42, 50, so the knocking seems to get louder.
 */
export const knocks = picture(knock(-44, 18, 34, -16) + knock(-20, -32, 42, -6) + knock(18, -70, 50, 8));
/** What the magnifier makes of the floor. */
export const crumb = picture(
  path('M-44 0Q-56 -34 -26 -50Q0 -66 30 -48Q56 -30 44 0Q0 14 -44 0Z', sand.dark) +
    path('M-38 -8Q-46 -34 -20 -46Q4 -58 26 -44Q10 -20 -38 -8Z', sand.base) +
    dot(-8, -26, 6, walnut.base) +
    dot(18, -16, 5, walnut.base) +
    dot(-22, -12, 4, walnut.base),
);
