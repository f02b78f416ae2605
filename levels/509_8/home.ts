/** The house, the fence and the goose: as they were, as they are, as they will be. */
import { picture } from 'art';
import { type Ramp, ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, wood, walnut, yellow, red, cream, ink, sky, lime, green, coral, teal, violet, orange, pink, mint } = TONES;

// The house.
const plates = (n: number): Svg =>
  times(n, (i) => {
    // Six colours in turn; the cast is needed because the checker may take an indexed element for
    // undefined, which the remainder rules out.
    const c = [white, sky, white, pink, white, mint][i % 6] as Ramp;
    // The sideways offset looks careless but is fixed: it goes -8, 0, 8, -4, 4 and starts again,
    // so the pile is the same on every drawing. A plate is 13 above the last, with a darker oval 3
    // lower as its rim.
    return (
      oval(((i * 7) % 5) * 4 - 8, -8 - i * 13, 50 - (i % 3) * 5, 10, c.dark) + oval(((i * 7) % 5) * 4 - 8, -11 - i * 13, 50 - (i % 3) * 5, 9, c.base)
    );
  });
/**
 * The bowl stands on the shorter pile: its eighth plate is centred at 4 - 11 - 7 * 13 = -98, and
 * the bowl's foot is at -112 + 14 = -98. Change the count of 8 and the bowl must move by 13 a
 * plate.
 */
export const dishes = picture(
  shadow(210) + at(-52, 0, plates(11)) + at(54, 4, plates(8)) + at(50, -112, path('M-30 -12H30Q24 14 0 14T-30 -12Z', coral.base)),
);
export const broom = picture(at(0, -78, prop('broom', 160), 1, 0));
/**
 * The taller, deeper box shows 8 below the front one and gives the brick its lower edge. The
 * origin lies near its foot, so x and y say where it stands.
 */
const brick = (x: number, y: number, turn = 0): Svg =>
  at(
    x,
    y,
    box(-52, -44, 104, 46, red.deep, 6) + box(-52, -44, 104, 38, coral.dark, 6) + dot(-22, -26, 7, red.deep) + dot(8, -26, 7, red.deep),
    1,
    turn,
  );
const peg = (x: number, y: number): Svg => box(x - 6, y - 44, 12, 46, wood.dark, 3) + dot(x, y - 44, 9, red.base);
/**
 * Order makes the depth: the two back pegs come before the bricks and the two front pegs after
 * them. The sign reads "my home".
 */
export const bricks = picture(
  line('M-150 -60L130 -60L160 -8L-170 -8Z', white.light, 5) +
    peg(-150, -36) +
    peg(130, -36) +
    brick(-60, -14) +
    brick(52, -10) +
    brick(-4, -56, -5) +
    peg(-170, 12) +
    peg(160, 12) +
    box(-8, -190, 14, 92, walnut.base, 4) +
    box(-74, -214, 148, 66, walnut.dark, 8) +
    box(-71, -212, 142, 58, cream.base, 7) +
    write(0, -182, '我家', { size: 46, fill: walnut.deep }),
);
/** They grow out of the walls, and reach everything. */
const glove = dot(0, 0, 25, white.dark) + dot(-2, -3, 22, white.light);
/**
 * The handle comes after the arm and the glove last, so that the hand closes over both. The pan's
 * place is tied to the egg in farm.tsx: with the arm at 140, 110 the pan is centred at 74, 281,
 * and the egg rests at 76, 290.
 */
export const cookingArm = picture(
  line('M0 0Q78 4 84 -70T54 -150', cream.deep, 30) +
    line('M0 -3Q73 0 79 -70T50 -150', cream.base, 22) +
    line('M52 -164H-20', ink.dark, 13) +
    oval(-66, -166, 58, 17, ink.deep) +
    oval(-66, -171, 52, 12, ink.dark) +
    at(54, -162, glove),
);
export const egg = picture(path('M-34 0Q-42 -16 -16 -18Q2 -28 18 -16Q44 -14 34 2Q10 12 -34 0Z', white.light) + dot(2, -8, 11, yellow.base));
/**
 * The shoulder is at the origin, so a clip that changes the angle swings arm, glove and broom
 * together from there. The glove is drawn over the broomstick to look as if it held it.
 */
export const sweepingArm = picture(
  line('M0 0Q-70 -10 -80 60', cream.deep, 30) +
    line('M0 -3Q-66 -12 -78 60', cream.base, 22) +
    at(-90, 100, prop('broom', 190), 1, 0) +
    at(-80, 66, glove),
);
/** Whoever has hands has a face. */
export const houseFace = picture(
  pair(dot(72, 0, 24, white.light) + dot(68, 3, 13, ink.deep) + dot(64, -2, 4.5, white.light) + dot(98, 40, 13, pink.base)) +
    path('M-28 30Q0 44 28 30Q22 66 0 66T-28 30Z', red.deep) +
    path('M-16 54Q0 44 16 54Q10 65 0 65T-16 54Z', coral.base),
);

// The fence.
const picket = (x: number, c: Ramp, more: Svg = ''): Svg =>
  at(x, 0, path('M-19 0V-104L0 -126L19 -104V0Z', c.dark) + path('M-19 0V-104L0 -126L9 -113V0Z', c.base) + more);
const rails = (c: Ramp): Svg => box(-138, -88, 276, 15, c.dark, 4) + box(-138, -38, 276, 15, c.dark, 4);
/**
 * The pickets stand 46 apart. The first two are blue; the third, at -115 + 2 * 46 = -23, gets a
 * patch of blue over its upper part, as if the brush had stopped there. Its numbers are absolute
 * and do not follow the picket.
 */
export const halfPainted = picture(
  shadow(280) +
    rails(wood) +
    times(6, (i) => picket(-115 + i * 46, i < 2 ? sky : wood)) +
    path('M-42 -60V-104L-23 -126L-12 -113Q-16 -90 -26 -84T-42 -60Z', sky.base),
);
/**
 * Grows from the origin to the right, so flip gives the leaf for the other side of a stem.
 */
const leaf = (c: Ramp): Svg => path('M0 0Q34 -4 36 -34Q4 -34 0 0Z', c.base) + line('M4 -4L24 -24', c.dark, 3);
/**
 * Leaves sit at shares of the height, so a taller sapling spreads them out instead of bunching
 * them at the foot.
 */
const sapling = (x: number, h: number): Svg =>
  at(
    x,
    0,
    oval(0, 0, 34, 10, walnut.base) +
      line(`M0 0V${-h}`, walnut.base, 9) +
      at(0, -h * 0.45, leaf(green)) +
      at(0, -h * 0.62, flip(leaf(lime))) +
      at(0, -h + 6, leaf(lime) + flip(leaf(green))),
  );
/**
 * Heights alternate between 86 and 110. The middle between -70 and 74 stays free of trees, since
 * farm.tsx sends the geese through there.
 */
export const saplings = picture(
  [-116, -70, 74, 118].map((x, i) => sapling(x, 86 + (i % 2) * 24)).join('') +
    at(4, -6, [-30, -4, 22].map((x, i) => at(x, (i % 2) * 14, line('M0 0L-9 -16M0 0V-19M0 0L9 -16', orange.base, 6))).join('')),
);
/** Each of them likes another colour. */
const HUES = [coral, yellow, lime, teal, sky, violet];
/**
 * Each brush carries the next picket's colour, and the last, violet, goes back to coral. The 6 in
 * the remainder has to equal the length of HUES. The arm's end and the brush use the same 24 or
 * 30, or the brush would leave the hand.
 */
export const painters = HUES.map((c, i) =>
  picture(
    picket(
      0,
      c,
      pair(dot(7, -86, 6, white.light) + dot(6, -85, 3, ink.deep)) +
        line('M-7 -70Q0 -62 7 -70', ink.deep, 3.5) +
        line(`M12 -54Q34 -64 ${i % 2 ? 24 : 30} -92`, c.deep, 8) +
        at(
          i % 2 ? 24 : 30,
          -96,
          box(-4, -18, 8, 22, wood.dark, 3) + box(-9, -32, 18, 15, grey.dark, 2) + box(-9, -44, 18, 14, (HUES[(i + 1) % 6] as Ramp).base, 4),
        ),
    ),
  ),
);

// The goose.
const foot = path('M0 0L-14 12H14Z', orange.dark);
/**
 * Body and legs shared by the goose and the teacher. The legs come first so that the body covers
 * their tops.
 */
const trunk =
  shadow(130) +
  at(-8, -14, line('M0 -14V4', orange.base, 8) + foot) +
  at(26, -14, line('M0 -14V4', orange.base, 8) + foot) +
  path('M-58 -54C-66 -100 0 -116 50 -94Q78 -96 94 -124C112 -74 80 -20 18 -20C-26 -20 -54 -28 -58 -54Z', white.dark) +
  path('M-56 -58C-60 -98 0 -112 46 -92Q74 -92 92 -116C96 -70 66 -30 16 -28C-24 -28 -52 -34 -56 -58Z', white.base) +
  path('M-6 -84Q50 -92 66 -66Q40 -34 4 -46Q-20 -62 -6 -84Z', white.dark);
const neck = line('M-36 -70C-70 -104 -30 -140 -46 -180', white.dark, 32) + line('M-38 -72C-72 -106 -33 -140 -49 -180', white.base, 25);
/**
 * Takes the face as its last layer, in coordinates measured from the middle of the head. Goose and
 * teacher can so differ in expression and share the rest.
 */
const head = (face: Svg): Svg => at(-52, -192, dot(0, 0, 30, white.dark) + dot(-2, -2, 28, white.base) + dot(-14, -26, 9, orange.base) + face);
const beak = path('M-20 -6Q-58 0 -62 14Q-40 20 -16 14Z', orange.dark) + path('M-20 -6Q-58 0 -62 11L-18 8Z', orange.base);
const eye = dot(-6, -6, 6.5, ink.deep) + dot(-8, -8, 2.2, white.light);
/**
 * Must follow the eye: it covers the eye down to y -5 and leaves the lower half showing, which
 * makes the goose look tired.
 */
const lid = path('M-16 -8Q-6 -18 4 -8V-5H-16Z', white.dark) + line('M-16 -5H5', ink.deep, 3.5);
export const goose = picture(trunk + neck + head(beak + eye + lid));
export const ball = picture(
  shadow(80) + dot(0, -36, 37, red.dark) + dot(-3, -39, 33, red.base) + line('M-34 -42Q0 -30 32 -50', white.light, 9) + dot(-4, -66, 7, yellow.base),
);
/**
 * The feet reach just below the origin, so it can be set on top of something, as on the ball.
 */
export const gosling = picture(
  pair(line('M12 -6V4M5 5H21', orange.base, 6)) +
    oval(0, -38, 40, 33, yellow.dark) +
    oval(-3, -41, 36, 29, yellow.base) +
    path('M4 -46Q34 -54 44 -34Q24 -20 6 -30Z', yellow.dark) +
    dot(-8, -84, 32, yellow.dark) +
    dot(-10, -86, 30, yellow.light) +
    line('M-12 -114q-4 -12 4 -16M-6 -114q4 -10 12 -10', yellow.dark, 5) +
    path('M-36 -86L-62 -76L-36 -70Z', orange.base) +
    dot(-20, -90, 6.5, ink.deep) +
    dot(-22, -92, 2.2, white.light) +
    dot(-10, -74, 7, coral.base, 'opacity=".6"'),
);
/** Nobody runs in the corridor. */
export const teacher = picture(
  trunk +
    neck +
    line('M-62 -132Q-50 -96 -24 -108', red.base, 5) +
    at(-26, -100, dot(0, 0, 15, red.dark) + box(-26, -12, 24, 12, red.base, 3) + dot(0, 0, 6, white.light)) +
    head(
      beak +
        eye +
        line('M-22 -24L2 -16', ink.deep, 6) +
        dot(-6, -6, 15, ROLE.shade, 'fill-opacity="0" stroke="#2d1e48" stroke-width="5"') +
        line('M9 -8L26 -12', ink.deep, 5),
    ),
);
