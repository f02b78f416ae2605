/** Mountain, river, field and road, what stands there, and what time makes of them. */
import { picture } from 'art';
import { glow } from 'art/light';
import { type Ramp, ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, blue, lime, green, coral, teal, violet, orange, mint } = TONES;

// The mountain; its foot is 400 wide.
const rock = (c: Ramp): Svg =>
  path('M-200 0L-96 -210Q-60 -310 -10 -330Q50 -320 84 -220L200 0Z', c.dark) +
  path('M-200 0L-96 -210Q-60 -310 -10 -330Q-30 -200 10 -120L-30 0Z', c.base);
/**
 * Its upper edge repeats the peak of rock at -10 -330; if the rock is reshaped, the snow has to be
 * redrawn with it.
 */
const snow = path('M-78 -250Q-50 -316 -10 -330Q40 -322 66 -262L44 -276L22 -248L0 -274L-28 -244L-48 -268Z', white.light);
/**
 * Thirteen steps, 19 apart and 4 narrower each time, from 84 at the foot to 36 at the top, so the
 * stair seems to recede. The remainder shifts them sideways by a fixed pattern, and the last, at
 * -252, reaches the snow.
 */
export const steepMountain = picture(
  rock(violet) +
    snow +
    times(
      13,
      (i) =>
        box(-58 + ((i * 31) % 26) - i * 1, -24 - i * 19, 84 - i * 4, 11, cream.dark, 3) +
        box(-58 + ((i * 31) % 26) - i, -25 - i * 19, 84 - i * 4, 6, cream.light, 3),
    ),
);
export const pickaxe = picture(at(0, -56, prop('pick', 118), 1, 0));
/**
 * Only the lava and sparks are inside glow. The stick and the sweet potato follow it, so they lie
 * in front of the light and do not shine themselves.
 */
export const volcano = picture(
  path('M-200 0L-86 -230Q-70 -262 -50 -262H50Q70 -262 86 -230L200 0Z', ink.dark) +
    path('M-200 0L-86 -230Q-70 -262 -50 -262H-6L-40 0Z', ink.base) +
    glow(
      path('M-60 -262H60L52 -210Q40 -180 30 -214T4 -180Q-4 -90 -22 -150T-44 -200Z', orange.base) +
        oval(0, -262, 60, 14, yellow.base) +
        dot(-40, -300, 12, orange.base) +
        dot(30, -320, 15, yellow.base) +
        dot(0, -294, 9, red.base),
    ) +
    line('M120 -150L54 -288', wood.dark, 11) +
    at(46, -300, prop('roasted-sweet-potato', 130), 1, -24),
);
/** A slide for the way down. For the way up there is a lift. */
const track = 'M-24 -300C130 -290 150 -220 30 -190S-140 -130 -20 -100S150 -60 120 -4';
/**
 * The same track is drawn three times, ever narrower, which leaves red and yellow rims beside the
 * bright middle. The lift's rope ends at -170, just inside the cab that begins at -172; move the
 * cab and the rope must change too. The sign reads "lift".
 */
export const slideMountain = picture(
  rock(green) +
    line(track, red.dark, 46) +
    line(track, yellow.dark, 38) +
    line(track, yellow.light, 24) +
    box(-160, -300, 56, 302, grey.deep, 8) +
    box(-154, -294, 44, 292, sky.light, 6) +
    line('M-132 -294V-170', ink.dark, 4) +
    box(-154, -172, 44, 62, red.base, 6) +
    dot(-132, -142, 15, sand.light) +
    dot(-138, -144, 3, ink.deep) +
    dot(-127, -144, 3, ink.deep) +
    line('M-138 -134Q-132 -128 -126 -134', ink.deep, 3) +
    box(-166, -322, 68, 30, red.dark, 7) +
    write(-132, -307, '电梯', { size: 24, fill: white.light }),
);
/**
 * Drawn 30 above its origin, so the points of the slide in farm.tsx mark where it touches the
 * track and not its middle.
 */
export const slider = picture(at(0, -30, prop('pig-face', 66)));

// The river, 400 wide.
const banks = 'M-250 -26C-170 -40 -120 -60 -70 -50S110 -70 210 -44V46C130 70 70 30 0 54S-150 50 -190 4T-250 -26Z';
/**
 * The deep copy 6 lower gives the bank its thickness. The water is cut to the outline of the
 * banks, so waves and stones may be drawn past the edge without spilling over.
 */
const bed = (c: Ramp, water: Svg): Svg => at(0, 6, path(banks, c.deep)) + path(banks, c.dark) + cut(banks, water);
/**
 * The points are the middles of the waves: a line starts 30 to the left and runs 60. The zeros
 * only satisfy the type checker, as all four rows have both numbers.
 */
const waves = (c: string): Svg =>
  [
    [-150, -14],
    [-40, 22],
    [70, -20],
    [130, 24],
  ]
    .map(([x = 0, y = 0]) => line(`M${x - 30} ${y}q15 -10 30 0t30 0`, c, 6))
    .join('');
export const trickle = picture(
  bed(
    sand,
    [-140, -60, 44, 130].map((x, i) => oval(x, 26 - (i % 2) * 56, 20, 9, wood.base)).join('') +
      line('M-210 4C-130 -20 -70 22 0 2S130 -18 210 6', sky.dark, 15),
  ),
);
/**
 * The origin lies near the waterline, with the shadow just below it, so its y in the scene is the
 * height at which it floats.
 */
export const paperBoat = picture(
  oval(0, 6, 70, 12, ROLE.shade, 'opacity=".25"') +
    path('M-34 -34L0 -92L34 -34Z', white.dark) +
    path('M-34 -34L0 -92L4 -34Z', white.light) +
    path('M-82 -48L-44 4H44L82 -48L0 -30Z', red.dark) +
    path('M-82 -48L-44 4H2L0 -30Z', red.base),
);
/**
 * Swims to the left: the tail is on the right and the eye at -18. The turn tilts it about its
 * middle.
 */
const fish = (x: number, y: number, c: Ramp, turn: number): Svg =>
  at(x, y, path('M24 0L50 -18V18Z', c.dark) + oval(0, 0, 34, 19, c.dark) + oval(-2, -3, 31, 15, c.base) + dot(-18, -5, 5, ink.deep), 1, turn);
const shoe = at(
  64,
  -22,
  path('M-30 -20Q-16 -26 -6 -10Q8 -8 24 -4Q36 2 32 12H-32Q-38 -4 -30 -20Z', red.base) +
    line('M-34 13H33', white.light, 7) +
    line('M-12 -14L-2 -4', white.light, 5),
  1.2,
  -14,
);
/**
 * Only the bed is stretched, to 1.25 of its height. Fish and shoe are added outside it, so they
 * keep their shape and are not cut at the banks.
 */
export const wideRiver = picture(
  at(0, 0, bed(blue, path(banks, sky.dark) + waves(sky.light)), [1, 1.25]) +
    fish(-120, -44, orange, 24) +
    fish(-30, 18, coral, -8) +
    shoe +
    fish(140, 30, yellow, 10),
);
/**
 * The width w sets the size: height is 0.7 of it and the lighter lid 0.22, while the tape stays 14
 * wide. For 96 that is about 67 high with a lid of 21. The label belongs to the same group and
 * tilts with the box.
 */
const parcel = (x: number, y: number, w: number, turn: number, label: Svg = ''): Svg =>
  at(
    x,
    y,
    box(-w / 2, -w * 0.7, w, w * 0.7, wood.dark, 5) +
      box(-w / 2, -w * 0.7, w, w * 0.22, wood.light, 4) +
      box(-7, -w * 0.7, 14, w * 0.7, cream.dark) +
      label,
    1,
    turn,
  );
/**
 * The largest parcel comes last to lie in front, and it alone has a label, which reads "express
 * delivery". The label is placed for a width of 96: it begins at -43, just under the lid's edge at
 * -46.
 */
export const parcels = picture(
  bed(blue, path(banks, sky.dark) + waves(sky.light)) +
    parcel(-146, 0, 78, -6) +
    parcel(-70, 34, 70, 7) +
    parcel(70, -8, 74, 5) +
    parcel(146, 26, 84, -5) +
    parcel(0, 16, 96, 0, at(0, -26, box(-38, -17, 76, 34, white.light, 4) + write(0, 0, '快递', { size: 29, fill: red.dark }))),
);

// The field.
const patch = 'M-150 -46Q0 -66 150 -46L186 34Q0 56 -186 34Z';
/**
 * The furrows widen by 14 a side from row to row, 146, 160, 174, as the patch itself does towards
 * the front. The stubble stands in three rows of six.
 */
export const stubble = picture(
  path(patch, wood.dark) +
    [-24, 2, 26].map((y, i) => line(`M${-146 - i * 14} ${y}Q0 ${y + 14} ${146 + i * 14} ${y}`, wood.deep, 7, 'opacity=".5"')).join('') +
    times(18, (i) => at(-140 + (i % 6) * 56 + (i % 4) * 5, -26 + Math.floor(i / 6) * 26, line('M-7 0L-9 -15M0 0V-19M7 0L9 -15', sand.base, 5))),
);
/**
 * One vane, from the hub at the origin outwards; the darker half makes the fold. Turned by 90 for
 * each of the four colours it fills the circle.
 */
const wing = (c: Ramp, turn: number): Svg => at(0, 0, path('M0 0L0 -58L40 -34Z', c.base) + path('M0 0L40 -34L34 -10Z', c.dark), 1, turn);
export const stick = picture(line('M0 0V-120', white.dark, 10));
export const windmill = picture([coral, yellow, teal, violet].map((c, i) => wing(c, i * 90)).join('') + dot(0, 0, 9, white.light));
/**
 * Six petals 60 degrees apart. Stalk first and heart last, so both ends of the petals are covered.
 */
const bloom = (x: number, y: number, r: number): Svg =>
  at(
    x,
    y,
    line('M0 0V40', green.base, 6) +
      times(6, (i) => at(0, 0, oval(0, -r, r * 0.62, r * 0.8, yellow.base), 1, i * 60)) +
      dot(0, 0, r * 0.62, orange.dark),
  );
/**
 * Three rows of eight, from back to front, so nearer blossoms overlap farther ones. The middle
 * row, 8 to 15, is moved by 18 to stand in the gaps: number 8 lands at x -142, y -32.
 */
export const flowers = picture(
  path(patch, green.dark) + times(24, (i) => bloom(-160 + (i % 8) * 45 + (i > 7 && i < 16 ? 18 : 0), -70 + Math.floor(i / 8) * 38, 18 + (i % 3) * 2)),
);
/**
 * Wheels come first and the body hides their upper halves. The origin is level with their middles,
 * not with the ground.
 */
const car = (x: number, y: number, c: Ramp): Svg =>
  at(
    x,
    y,
    pair(dot(22, 0, 10, ink.deep)) +
      path('M-42 -2V-20Q-42 -26 -32 -27L-22 -46H20L32 -27Q42 -26 42 -18V-2Z', c.dark) +
      path('M-42 -8V-20Q-42 -26 -32 -27L-22 -46H20L26 -34L-10 -8Z', c.base) +
      path('M-24 -27L-17 -41H-2V-27ZM4 -27V-41H17L24 -27Z', sky.light),
  );
/**
 * The lines spread downwards as the patch does: the one for -100 runs from -90 at the back to -114
 * in front. The back row of cars has to come before the front row, and the sign stands over them
 * all.
 */
export const carPark = picture(
  path(patch, grey.deep) +
    [-100, -34, 34, 100].map((x) => line(`M${x * 0.9} -48L${x * 1.14} 38`, white.light, 6)).join('') +
    [car(-130, -2, red), car(-64, -4, yellow), car(2, -2, teal), car(68, -4, violet), car(136, -2, coral)].join('') +
    [car(-104, 32, lime), car(-8, 34, orange), car(92, 32, sky)].join('') +
    line('M0 -40V-130', grey.base, 9) +
    box(-36, -192, 72, 72, blue.deep, 12) +
    box(-33, -190, 66, 64, blue.base, 10) +
    write(0, -157, 'P', { size: 58, fill: white.light }),
);

// The road, 460 wide.
const strip = 'M-190 -44Q0 -58 240 -44V46Q0 58 -190 46C-250 44 -250 -40 -190 -44Z';
/**
 * The lane marks break off at -72 and begin again at 96, so that none runs across the hole, which
 * spans -66 to 78. The strip is shared with mud, which keeps both roads the same shape.
 */
export const holedRoad = picture(
  path(strip, grey.dark) +
    line('M-214 2H-130M-96 0H-72M96 0H130M160 2H220', white.light, 9) +
    oval(6, 4, 72, 28, grey.deep) +
    oval(6, 8, 62, 21, ROLE.inside) +
    line('M-64 -8L-92 -26M74 -4L104 -24M70 14L98 30', grey.deep, 6),
);
/**
 * The white band narrows from 20 to 14 a side because the cone does; at another height it would
 * need other widths.
 */
export const cone = picture(
  shadow(80) +
    box(-38, -12, 76, 14, orange.dark, 5) +
    path('M-26 -10L-8 -92H8L26 -10Z', orange.base) +
    path('M-20 -38L-14 -62H14L20 -38Z', white.light),
);
/**
 * Two footprints of three toes. The toe at 0 counts as false, so it alone is set 8 further
 * forward.
 */
export const mud = picture(
  path(strip, walnut.base) +
    path('M-220 -30Q0 -50 220 -30', 'none', `stroke="${walnut.light}" stroke-width="6"`) +
    [-120, 40]
      .map((x) => at(x, 6, oval(0, 6, 48, 24, walnut.deep) + [-34, 0, 34].map((toe) => oval(toe, -22 - (toe ? 0 : 8), 14, 12, walnut.deep)).join('')))
      .join('') +
    at(168, -92, prop('sauropod', 190)),
);
/**
 * Eight rollers 56 apart run from -196 to 196, evenly about the middle. The chevrons are not part
 * of it, since they have to move while the belt stays.
 */
export const belt = picture(
  box(-230, -36, 460, 84, ink.deep, 42) +
    box(-222, -40, 444, 70, grey.dark, 35) +
    times(8, (i) => dot(-196 + i * 56, 30, 15, grey.deep) + dot(-196 + i * 56, 30, 7, white.dark)),
);
export const arrows = picture(times(5, (i) => line(`M${-160 + i * 80} -24l20 14l-20 14`, yellow.light, 9)));
export const snail = picture(at(0, -58, prop('snail', 124)) + line('M76 -84h40M80 -56h54M76 -28h36', white.light, 7));

// The bicycle.
export const flatBike = picture(shadow(190) + at(0, -70, prop('bicycle', 180)) + path('M24 -6Q60 -18 96 -6Q98 4 60 4T24 -6Z', ink.deep));
export const pump = picture(
  shadow(56) +
    box(-30, -10, 60, 12, red.dark, 5) +
    box(-14, -90, 28, 82, red.base, 6) +
    line('M0 -92V-126M-26 -128H26', ink.dark, 10) +
    line('M14 -24Q60 -30 54 6', ink.deep, 6),
);
/**
 * The root is at the origin and the feathers reach to the right; a mirrored copy serves as the
 * other wing.
 */
const feathers =
  path('M0 0C10 -60 70 -86 124 -70Q110 -50 96 -48Q92 -30 74 -28Q66 -10 44 -12Q24 4 0 0Z', white.dark) +
  path('M2 -4C14 -56 66 -78 112 -66Q60 -60 40 -30Q24 -8 2 -4Z', white.light);
export const wing1 = picture(feathers);
/**
 * Same size and place as in flatBike, so the bicycle does not jump when it changes; the shadow and
 * the flat tyre are left out, as this one flies.
 */
export const bike = picture(at(0, -70, prop('bicycle', 180)));

// The shed with what is in it.
export const shed = picture(
  shadow(290) +
    box(-130, -190, 260, 190, wood.dark, 6) +
    times(6, (i) => box(-126 + i * 43, -186, 38, 184, wood.base, 3)) +
    path('M-156 -184L0 -262L156 -184L146 -166L0 -238L-146 -166Z', teal.dark) +
    path('M-130 -182L0 -246L130 -182Z', teal.base) +
    box(-100, -162, 200, 162, ROLE.inside, 5),
);
/**
 * Legs and back posts are drawn for the right side and mirrored by pair. Whatever is passed as
 * more comes last and so lies on the backrest, which spans -108 to -82.
 */
const chair = (c: Ramp, more: Svg = ''): Svg =>
  box(-24, -50, 48, 12, c.base, 4) +
  pair(line('M19 -40V0', c.dark, 8)) +
  pair(line('M19 -50V-104', c.dark, 8)) +
  box(-25, -108, 50, 26, c.base, 6) +
  more;
/**
 * The chairs are turned over by the scale of -1. The seat's top at -50 thereby lands at -112 + 50
 * = -62, exactly the upper edge of the table, and the legs point up. The backs hang down in front
 * of the table because they are drawn after it.
 */
export const stacked = picture(
  box(-82, -62, 164, 14, walnut.light, 4) +
    pair(line('M66 -50V0', walnut.base, 11)) +
    at(-40, -112, chair(red), [1, -1]) +
    at(40, -112, chair(yellow), [1, -1]),
);
/**
 * At 208 it is a little wider than the shed's opening of 200, so nothing shows at the sides. The
 * sign reads "knock".
 */
export const shutter = picture(
  box(-104, -166, 208, 168, grey.dark, 5) +
    times(8, (i) => box(-104, -164 + i * 20, 208, 13, grey.light, 3)) +
    box(-28, -20, 56, 12, ink.dark, 5) +
    at(0, -86, box(-44, -24, 88, 48, red.dark, 7) + write(0, 0, '敲门', { size: 34, fill: white.light })),
);
export const screwdriver = picture(at(0, -46, prop('screwdriver', 110)));
const crown = (c: Ramp): Svg =>
  dot(-40, 0, 46, c.dark) + dot(40, 4, 44, c.dark) + dot(0, -34, 54, c.base) + dot(-34, -4, 36, c.base) + dot(30, 0, 32, c.base);
const dish = (x: number, y: number, c: Ramp): Svg => at(x, y, dot(0, 0, 25, c.dark) + dot(-1, -2, 23, white.light) + dot(-1, -2, 14, c.light));
/**
 * The dishes are added after both crowns so that they hang in front of the leaves. Their places
 * are absolute: move a tree and its dishes stay behind.
 */
export const plateTrees = picture(
  [-58, 62]
    .map((x, i) => line(`M${x} 0V-150M${x} -90l-30 -34M${x} -76l30 -30`, walnut.base, 18) + at(x, -212 - i * 10, crown(i ? lime : green), 1.1))
    .join('') +
    dish(-100, -196, sky) +
    dish(-48, -240, coral) +
    dish(-14, -184, yellow) +
    dish(60, -262, mint) +
    dish(108, -206, violet) +
    dish(54, -196, coral),
);
/**
 * The place in the row is part of the picture, -150, -50, 50 and 150, so all four are meant to be
 * put at the same x. The eyes at -97 fall on the backrest, and small shoes are added at the feet.
 */
const pupil = (c: Ramp, i: number): Svg =>
  at(
    -150 + i * 100,
    0,
    oval(0, 3, 40, 8, ROLE.shade, 'opacity=".3"') +
      chair(c, pair(dot(9, -97, 6, white.light) + dot(9, -96, 3.4, ink.deep)) + pair(path('M14 0H34Q34 -12 18 -12Z', c.deep))),
    1.15,
  );
/**
 * One picture per chair instead of one for the row, so that each can have a clip of its own.
 */
export const pupils = [red, yellow, lime, sky].map((c, i) => picture(pupil(c, i)));
