/*
 * Draws the level's pictures out of SVG strings: helpers such as box, dot and path return markup,
 * + joins it, and what is joined later lies on top. picture() wraps the result when the module
 * loads, and the scene, the ending and the steps place it. y grows downwards here, so a negative y
 * lies above (0, 0), while the scenes count y upwards. Scattered things take their numbers from
 * generators in a fixed order, so one more draw in the middle changes what follows. The rocket is
 * stacked from storeys that share one origin at its foot.
 */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, SKIN, TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, chance, clip, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { grey, white, red, yellow, sky, ink, violet, blue, orange, cream, green, teal } = TONES;

/** What is seen of somebody on a back, from before: hands and feet. (0, 0) is between the feet of who carries her. */
export const grip = picture(
  pair(
    line('M118 -246L98 -280', violet.dark, 36) +
      line('M118 -246L98 -280', violet.base, 28) +
      dot(94, -288, 18, SKIN.fair) +
      line('M92 -300L68 -298M94 -288L64 -283M94 -276L68 -269', SKIN.fair, 14) +
      line('M84 -292L66 -290M84 -281L66 -277', SKIN.tan, 3) +
      line('M92 -112L72 -84', violet.deep, 32) +
      path('M50 -62Q48 -88 74 -88T96 -62Z', ink.base) +
      line('M50 -62H96', white.base, 6),
  ),
);

/** How far the lift climbs from one number to the next. */
export const STOREY = 660;
/**
 * Halfway between two greys. storey lays a translucent light strip over the left 96 units and a
 * dark one over the right 96, which makes the flat wall look round.
 */
const steel = mix(white.dark, grey.light, 0.5);
/**
 * Nine rivets 46 apart run from -184 to -184 + 8 * 46 = 184, so the row stays centred on a wall
 * that reaches from -216 to 216.
 */
const rivets = (y: number): Svg => times(9, (i) => dot(-184 + i * 46, y, 5, grey.base));
/**
 * Built from the rim inwards. What is inside is clipped to the pane's radius of 60, so larger art
 * can't spill over the frame, and the streak of reflected light comes last to lie in front of
 * whoever looks out.
 */
const porthole = (inside: Svg): Svg =>
  dot(0, 0, 78, grey.dark) +
  dot(0, -4, 74, grey.light) +
  dot(0, 0, 60, cream.light) +
  clip(dot(0, 0, 60, white.light), inside) +
  line('M-38 -30Q-26 -46 -6 -48', white.light, 8);
/**
 * The face sits 12 below the middle of the pane unless told otherwise; the boy has his mouth full,
 * the others are happy.
 */
const seenAt = (who: 'mother' | 'father' | 'boy' | 'boss' | 'teacher', y = 12): Svg => at(0, y, face(who, who === 'boy' ? 'stuffed' : 'happy', 104));
/**
 * In order from the foot upwards, one entry for each storey. Index 0 belongs to the storey
 * numbered 8, so the mother looks out there, the dog (index 2) at 6 and the father (index 7) at 1.
 * Granny is at none of them.
 */
const WINDOWS = [
  seenAt('mother'),
  seenAt('boy'),
  at(0, 8, prop('dog-face', 92)),
  seenAt('father'),
  at(0, 0, prop('potted-plant', 90)),
  seenAt('boy'),
  seenAt('mother'),
  seenAt('father'),
] as const;
/**
 * In rising order, and read from the end: storey 0 takes index 7 and storey 7 takes index 0, so
 * the numbers count down as the lift climbs.
 */
const digits = lettering('12345678');

/** A storey of the rocket, with its number, as tall as a man. */
const storey = (i: number): Svg => {
  // Upper edge of storey i: -660 for the lowest, -1320 for the next. The walls are STOREY + 2 high
  // and so reach 2 units into the storey below, which leaves no seam between two separate
  // pictures.
  const top = -(i + 1) * STOREY;
  return (
    box(-216, top, 432, STOREY + 2, steel) +
    box(-216, top, 96, STOREY + 2, white.light, 0, 'opacity=".6"') +
    box(120, top, 96, STOREY + 2, grey.dark, 0, 'opacity=".5"') +
    box(-216, top + 20, 432, 12, grey.base) +
    rivets(top + 52) +
    box(-216, top + 330, 432, 26, i % 2 ? red.base : blue.base) +
    at(0, top + 186, write(0, 0, digits[7 - i] ?? '', { size: 250, fill: red.base, rim: white.light, rimWidth: 22 })) +
    at(0, top + 424, porthole(WINDOWS[i] ?? ''), 0.9)
  );
};
/**
 * The outline stands here twice, once painted and once to trim the shading. The two shaded boxes
 * are plain rectangles that stick out beyond the curve, so a change to one copy of the path has to
 * be made to the other.
 */
const nose =
  path(`M-216 0Q-196 -320 0 -520Q196 -320 216 0Z`, red.base) +
  cut('M-216 0Q-196 -320 0 -520Q196 -320 216 0Z', box(110, -540, 130, 560, red.dark) + box(-180, -540, 60, 560, red.light, 0, 'opacity=".5"'));
/** From its foot at (0, 0) to the top. */
export const rocket = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => picture(storey(i)));
/**
 * 8 * 660 = 5280 above the foot, right on top of the last storey. The 8 has to follow the length
 * of the list in rocket.
 */
export const tip = picture(at(0, -8 * STOREY, nose));

/**
 * Shared by the 90 lights of the town; a light uses four draws, in the order x, y, radius, colour.
 */
const random = chance(7);
/**
 * Lights are scattered first and sixteen houses stand in front of them, 44 wide and 50 apart. (i *
 * 37) % 90 makes the roofs uneven without chance: house 1 gets 37 and begins at -107, house 3 gets
 * 111 % 90 = 21 and begins at -91. The windows repeat the same term, so they stay 20 below their
 * own roof.
 */
export const town = picture(
  glow(
    times(90, () =>
      dot(-380 + random() * 760, -30 + random() * 120, 2 + random() * 4, [yellow.light, orange.light, white.light][Math.floor(random() * 3)] ?? ''),
    ),
  ) +
    times(
      16,
      (i) =>
        box(-390 + i * 50, -70 - ((i * 37) % 90), 44, 400, mix(ink.deep, blue.deep, 0.4)) +
        glow(times(3, (j) => box(-380 + i * 50, -50 - ((i * 37) % 90) + j * 30, 9, 12, yellow.base))),
    ),
);
/**
 * A searchlight whose lamp is at (0, 0): 60 wide there and 340 wide at 1500 above, so turning the
 * sprite swings it around the lamp.
 */
export const light = picture(glow(path('M-30 0L-170 -1500H170L30 0Z', cream.light, 'opacity=".22"')));

/** Iron under one's feet, and a rail that one shouldn't look over. */
export const lift = picture(
  pair(box(318, -420, 16, 420, yellow.dark, 6)) +
    box(-340, -250, 680, 14, yellow.base, 7) +
    box(-340, -130, 680, 10, yellow.dark, 5) +
    times(6, (i) => box(-304 + i * 118, -250, 10, 250, yellow.dark, 4)) +
    path('M-340 -4H340L430 560H-430Z', grey.deep) +
    path('M-334 0H334L420 550H-420Z', grey.dark) +
    times(11, (i) => line(`M${-310 + i * 62} 6L${-400 + i * 80} 550`, grey.deep, 5)) +
    times(7, (i) => line(`M${-336 - i * 11} ${34 + i * i * 9}H${336 + i * 11}`, grey.deep, 5)) +
    box(-344, -12, 688, 24, yellow.base, 4) +
    times(14, (i) => path(`M${-336 + i * 50} -12h24l-14 24h-24Z`, ink.deep)),
);

/** Lowered from above: an empty hook for each of the two things. */
const hook = (x: number): Svg =>
  at(
    x,
    0,
    line('M0 -1400V-200', grey.deep, 9) +
      box(-26, -226, 52, 40, yellow.dark, 10) +
      box(-26, -230, 52, 32, yellow.base, 10) +
      dot(0, 0, 128, violet.deep, 'opacity=".55"') +
      dot(0, 0, 118, cream.light) +
      line('M0 -190V-118', grey.dark, 11),
  );
/**
 * The hooks hang 156 to either side, the same number that the scene gives to Slots; change both
 * together or the things no longer hang on their hooks. With discs of radius 128 a gap of 2 * (156
 * - 128) = 56 stays between them.
 */
export const crane = picture(hook(-156) + hook(156));

// what is of no use up there, and what is
const fish = prop('tropical-fish', 104);
/**
 * The bowl as worn, centred on (0, 0). Its filling is translucent, so the face behind it can still
 * be seen; the one in items is an open bowl with water, drawn separately.
 */
export const bowl = picture(
  dot(0, 0, 104, sky.base, 'opacity=".3"') +
    cut('M-98 10Q0 -10 98 10V110H-98Z', '') +
    `<ellipse rx="104" ry="102" fill="none" stroke="${white.light}" stroke-width="8"/>` +
    at(36, -50, fish) +
    dot(20, -72, 6, white.light) +
    dot(30, -88, 4, white.light) +
    line('M-72 -40Q-56 -74 -22 -84', white.light, 9),
);
/**
 * Band and ear pads, without a microphone, in the colour passed as art. One pad is drawn at x 48
 * to 76 and pair mirrors it to the other ear.
 */
const cans = (art: Svg): Svg =>
  path('M-62 4Q-66 -74 0 -76T62 4', 'none', `stroke="${ink.dark}" stroke-width="12"`) + pair(box(48, -20, 28, 50, art, 12));
/**
 * The microphone is added outside of pair, so it appears on one side. items.headset repeats these
 * same parts at 1.2 times the size.
 */
export const headset = picture(cans(orange.base) + line('M-62 20Q-56 52 -22 52', ink.dark, 6) + dot(-20, 52, 8, orange.base));
/** With a cord to the ground. */
export const receiver = picture(
  line('M66 30C150 60 60 120 130 170S40 260 120 320S60 480 130 620', ink.dark, 7) +
    at(
      66,
      -4,
      path('M-14 -50Q26 -56 26 -36T8 -14V22Q26 24 26 42T-14 54Z', red.base) + path('M-14 -50Q20 -56 20 -40L-4 -20V28L14 48Q0 54 -14 54Z', red.light),
    ),
);
/**
 * Stands on its cap, with the flat end at the top. items.paste embeds this very drawing through
 * svg(), so a change here shows in her hand, on the hook and in the ending.
 */
export const paste = picture(
  at(
    0,
    0,
    path('M-34 -58H34L24 48H-24Z', white.light) +
      path('M-30 -50H30L27 -14H-27Z', green.base) +
      write(0, 14, '饭', { size: 40, fill: red.base }) +
      box(-15, 46, 30, 22, red.base, 5) +
      box(-36, -68, 72, 14, grey.base, 4),
  ),
);
/** It blows up there. (0, 0) is the hand. */
export const inverted = picture(
  line('M0 84V-120', grey.light, 9) +
    path('M0 -96Q-60 -120 -118 -214Q-70 -196 -40 -220Q-16 -196 0 -214Q16 -196 40 -220Q70 -196 118 -214Q60 -120 0 -96Z', violet.base) +
    path('M0 -96Q-20 -140 -40 -220M0 -96Q20 -140 40 -220', 'none', `stroke="${violet.deep}" stroke-width="6"`) +
    line('M-118 -214L-128 -240M-40 -220L-42 -248M40 -220L42 -248M118 -214L128 -240', grey.light, 6),
);
/**
 * A single one, for the fall over the edge. It is drawn slightly larger than those in items.flops,
 * 38 by 76 instead of 36 by 72, and doesn't follow changes made there.
 */
export const flop = picture(oval(0, 0, 38, 76, teal.dark) + oval(0, -5, 36, 72, teal.base) + line('M0 -42L-26 -4M0 -42L26 -4', yellow.base, 12));
/** It took some time to get there. */
export const smack = picture(
  times(12, (i) => at(0, 0, path('M-26 0L0 -118L26 0Z', i % 2 ? yellow.base : yellow.dark), 1, i * 30)) +
    dot(0, 0, 74, white.light) +
    write(0, 2, '啪', { size: 92, fill: red.base }),
);

/** It goes on without her. */
export const soup = picture(
  at(0, 40, prop('steaming-bowl', 96)) +
    line('M-20 -40Q-50 -70 -16 -90T-30 -136M14 -44Q40 -78 10 -100T34 -150', yellow.base, 8) +
    dot(44, -96, 9, orange.base) +
    dot(-54, -112, 7, green.base),
);
/**
 * (0, 0) is the middle of the foot. One bottle from x 8 to 70 is mirrored, which leaves 16 between
 * the two, and the bar across is painted last to hold them together.
 */
export const tanks = picture(
  pair(box(8, -150, 62, 150, teal.base, 28) + box(16, -140, 14, 120, teal.light, 7) + box(26, -172, 24, 26, grey.dark, 6)) +
    box(-74, -100, 148, 16, grey.dark, 6),
);
/**
 * The hose comes after the body and so passes in front of it; it leaves on the right and ends in
 * the nozzle.
 */
export const cleaner = picture(
  at(
    0,
    -10,
    box(-70, -150, 140, 150, red.base, 34) + box(-56, -138, 112, 40, red.light, 18) + dot(0, -52, 34, ink.dark) + dot(0, -52, 18, grey.dark),
  ) +
    line('M60 -120C150 -170 170 -60 120 -20', ink.dark, 16) +
    box(96, -30, 60, 22, ink.dark, 8),
);
/**
 * Made once at the size in which it hangs on the hook; items.bed merely wraps it.
 */
const bed = prop('bed', 190);
/**
 * What hangs on the hooks, keyed by the names that steps.tsx passes to drawn. These pictures lie
 * around (0, 0), the middle of a hook's disc, so drawings with their origin at the foot have to be
 * shifted: the tanks reach up to -172, and -172 * 1.05 + 92 is about -89, while their foot comes
 * to 92. Pairs such as the boots are mapped from two x values and joined into one string, the
 * second a little lower so that it seems nearer.
 */
export const items = {
  boots: picture(
    [-46, 40]
      .map((x, i) =>
        at(
          x,
          i * 12,
          path('M-34 -74H26L28 16Q66 18 68 54H-38Z', orange.base) +
            box(-38, -82, 68, 24, orange.light, 10) +
            box(-42, 46, 114, 26, grey.dark, 10) +
            box(-30, -20, 54, 10, white.light),
        ),
      )
      .join(''),
  ),
  flops: picture(
    [-44, 44]
      .map((x, i) =>
        at(x, i * 14, oval(0, 0, 36, 72, teal.dark) + oval(0, -5, 34, 68, teal.base) + line('M0 -42L-24 -4M0 -42L24 -4', yellow.base, 11)),
      )
      .join(''),
  ),
  helmet: picture(
    dot(0, -6, 84, sky.light, 'opacity=".7"') +
      `<ellipse cx="0" cy="-6" rx="84" ry="84" fill="none" stroke="${grey.base}" stroke-width="9"/>` +
      path('M-58 62Q0 86 58 62L52 88Q0 108 -52 88Z', orange.base) +
      line('M-56 -36Q-38 -68 -8 -72', white.light, 12),
  ),
  // Beside the helmet it has to be a bowl at once: open, with water in it and somebody who lives there.
  bowl: picture(
    path('M-58 -70Q-104 -36 -94 22Q-80 84 0 84T94 22Q104 -36 58 -70Z', sky.light, 'opacity=".6"') +
      path('M-95 -10Q-48 -24 0 -10T95 -10Q98 84 0 84T-95 -10Z', sky.base) +
      at(0, 30, prop('tropical-fish', 112)) +
      path('M-58 -70Q-104 -36 -94 22Q-80 84 0 84T94 22Q104 -36 58 -70', 'none', `stroke="${grey.base}" stroke-width="9"`) +
      line('M-66 -72H66', grey.dark, 11),
  ),
  headset: picture(at(0, 14, cans(orange.base) + line('M-62 20Q-56 52 -22 52', ink.dark, 6) + dot(-20, 52, 8, orange.base), 1.2)),
  paste: picture(at(0, 4, paste.svg(), 1.4)),
  tanks: picture(at(0, 92, tanks.svg(), 1.05)),
  button: picture(
    box(-86, 10, 172, 70, yellow.dark, 18) +
      box(-86, 2, 172, 66, yellow.base, 18) +
      oval(0, 4, 62, 26, red.deep) +
      path('M-56 -20V4Q0 34 56 4V-20Z', red.dark) +
      oval(0, -20, 56, 24, red.base) +
      oval(-8, -26, 30, 10, red.light),
  ),
  bed: picture(at(0, 0, bed)),
};

// up there
const night = chance(5);
/** No air, no clouds, and no moon: they stand on it. */
export const universe = picture(
  glow(
    box(-400, -1200, 800, 2400, mix(ink.deep, blue.deep, 0.2)) +
      times(150, () => dot(-380 + night() * 760, -1150 + night() * 1450, 1.5 + night() * 3.4, night() > 0.7 ? yellow.light : white.light)),
  ),
);
/** For somebody with a snout. */
export const globe = picture(
  dot(0, 0, 76, sky.light, 'opacity=".15"') +
    `<ellipse rx="76" ry="76" fill="none" stroke="${white.light}" stroke-width="8"/>` +
    line('M-56 -26Q-40 -56 -10 -62', white.light, 9),
);
/**
 * A flat oval with a lighter one inside, moved by (2, 5) so that more of the dark rim shows at the
 * top; s scales both.
 */
const crater = (x: number, y: number, s: number): Svg =>
  at(x, y, oval(0, 0, 62, 17, grey.base) + oval(2, 5, 52, 12, mix(grey.light, grey.base, 0.45)), s);
/**
 * The horizon is a curve whose highest point lies at -10, since 0.5 * 70 - 0.5 * 90 = -10. The
 * lighter ground repeats it 14 lower and leaves a grey rim along the edge. Rows of craters are x,
 * y and scale, and they grow roughly with y, as what lies lower is nearer.
 */
export const moon = picture(
  path('M-420 70Q0 -90 420 70V900H-420Z', grey.base) +
    path('M-420 84Q0 -76 420 84V900H-420Z', mix(grey.light, sky.light, 0.25)) +
    [
      [-250, 60, 1],
      [210, 40, 0.8],
      [-40, 130, 1.1],
      [290, 190, 1.2],
      [-300, 250, 1.3],
      [60, 330, 1.2],
    ]
      .map(([x = 0, y = 0, s]) => crater(x, y, s ?? 1))
      .join(''),
);
/**
 * Land and clouds are drawn beyond the edge and clipped to the ball's radius of 110. The halo of
 * 128 stays outside of that clip, otherwise it would be cut away.
 */
export const earth = picture(
  glow(
    dot(0, 0, 128, sky.light, 'opacity=".24"') +
      dot(0, 0, 110, blue.base) +
      clip(
        dot(0, 0, 110, white.light),
        path('M-90 -60Q-40 -110 10 -84Q30 -50 -8 -34Q-20 4 -54 10Q-96 -10 -90 -60Z', green.base) +
          path('M20 -6Q70 -30 104 4Q96 70 50 88Q26 50 20 -6Z', green.base) +
          path('M-64 50Q-30 30 -16 66Q-30 100 -64 92Z', green.base) +
          line('M-110 -20Q-40 -4 30 -40M-70 28Q0 20 60 60', white.light, 13, 'opacity=".8"'),
      ),
  ),
);
/**
 * Used by rice alone, five draws for a morsel.
 */
const toss = chance(31);
const shrimp = path('M-30 12Q-26 -26 14 -22Q38 -4 20 20Q0 2 -30 12Z', orange.light) + line('M-18 2L2 -12M-4 6L14 -8', red.base, 6);
/**
 * Turns a number from 0 to 1 into something to eat. With even chances 6 in 100 are shrimps, 8
 * green, 12 yellow and the remaining 74 grains of rice, so grain, which passes 0, gets plain rice.
 */
const morsel = (kind: number): Svg => {
  // The highest threshold has to be asked first: 0.95 is also above 0.86 and 0.74 and would
  // otherwise end as something else.
  if (kind > 0.94) return shrimp;
  if (kind > 0.86) return dot(0, 0, 15, green.base) + dot(-5, -5, 5, green.light);
  if (kind > 0.74) return box(-20, -14, 40, 28, yellow.base, 11) + box(-14, -10, 22, 8, yellow.light, 4);
  return oval(0, 0, 21, 9.5, white.dark) + oval(-1, -2, 20, 8, white.light);
};
/** Fried rice on its way up, or down. */
export const rice = picture(
  times(120, (i) => {
    // Runs from 0 to just below half a circle, so the morsels are spread evenly from the left end
    // of an arc to the right.
    const turn = (i / 120) * Math.PI;
    // The minus signs start the arc on the left and bend it upwards. For i = 0 the morsel lies at
    // y 0 and 120 to 350 to the left; for i = 60 it is in the middle, 40 to 290 up. Width and
    // height are drawn separately, which turns a line into a cloud.
    const [x, y] = [-Math.cos(turn) * (120 + toss() * 230), -Math.sin(turn) * (40 + toss() * 250)];
    // The arguments are evaluated from left to right, so kind, size and turn take the next three
    // draws in that order.
    return at(x, y, morsel(toss()), 0.8 + toss() * 0.4, toss() * 180);
  }),
);
/** The first one. */
export const grain = picture(morsel(0));
/**
 * The room behind the glass is clipped to the same rectangle as the glass, because floor and posts
 * are drawn wider or higher than it. Nobody is in the picture: the ending puts granny and her
 * stool in front of it.
 */
export const screen = picture(
  box(-150, -290, 300, 330, ink.dark, 26) +
    box(-134, -274, 268, 286, blue.deep, 14) +
    clip(
      box(-134, -274, 268, 286, white.light, 14),
      box(-140, -60, 280, 80, grey.deep) + pair(box(88, -280, 14, 230, grey.dark)) + glow(dot(70, -220, 24, cream.light)),
    ) +
    box(-16, 36, 32, 46, grey.dark) +
    shadow(220, 84) +
    box(-70, 74, 140, 16, grey.dark, 8),
);
/** From her to somebody's back. */
export const dashes = picture(times(7, (i) => dot(i * -36, -i * 15 - (6 - i) * i * 7, 9, yellow.base)));
/** All light on her. */
export const spot = picture(
  glow(path('M-40 -1300L-130 0Q0 50 130 0L40 -1300Z', yellow.light, 'opacity=".42"') + oval(0, 4, 130, 30, yellow.light, 'opacity=".7"')),
);
