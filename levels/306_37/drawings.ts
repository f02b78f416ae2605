/** A wedding in the garden, and a floor that has just been mopped. */
import { picture } from 'art';
import { extra } from 'art/crowd';
import { held, type Look } from 'art/figure';
import { mix, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { twinJoy } from 'art/things/tale-parts';
import { BRIDES } from './brides';

const { white, grey, ink, walnut, yellow, red, pink, green, lime, sky, violet, cream, blue, mint, coral, sand } = TONES;

/**
 * Fourteen bumps of 58 make 812, enough to cross a backdrop 800 wide. They are relative curves,
 * each starting where the last one ended, and rise 23 above `y`, half the height of their control
 * point.
 */
const hedge = (y: number, c: string): Svg => path(`M-400 ${y}${times(14, () => 'q29 -46 58 0')}V400H-400Z`, c);
/**
 * `x` is its middle. It reaches from -214 to -160, so both its ends disappear under the rails,
 * which have to be drawn after it.
 */
const baluster = (x: number): Svg => box(x - 13, -214, 26, 54, white.base, 10);
/**
 * Painted from back to front: sky, cloud, hedges, blossoms, balustrade, floor. The lines across
 * the floor lie at 0, 52, 128, 228 and so on below its edge, each gap 24 wider than the last, and
 * the others fan out from 76 to 210 apart; together they give the depth. The remainder of `i * 31`
 * scatters the blossoms the same way each time.
 */
export const garden = flat(
  box(-400, -900, 800, 1000, sky.base) +
    box(-400, -330, 800, 200, mix(sky.base, sky.light, 0.6)) +
    at(-210, -400, path('M-86 26q-34 0 -34 -26 0 -24 30 -26 4 -40 44 -40 26 0 38 20 10 -8 24 -8 28 0 32 28 32 0 32 26 0 26 -34 26Z', white.light)) +
    hedge(-270, green.base) +
    hedge(-236, lime.dark) +
    times(16, (i) => dot(-380 + i * 52, -216 - ((i * 31) % 40), 9, i % 2 ? pink.base : white.light)) +
    times(20, (i) => baluster(-380 + i * 42)) +
    box(-400, -226, 800, 18, white.light) +
    box(-400, -166, 800, 18, white.dark) +
    box(-400, -150, 800, 900, cream.light) +
    times(7, (i) => line(`M-400 ${-150 + i * (40 + i * 12)}H400`, cream.dark, 4, 'opacity=".8"')) +
    times(9, (i) => line(`M${(i - 4) * 76} -150L${(i - 4) * 210} 560`, cream.dark, 4, 'opacity=".8"')),
);
/** So clean that everything stands on its head in it. */
const SHEET = 'M-250 -24Q-262 -64 -180 -70Q-120 -92 -40 -78Q60 -96 150 -78Q262 -84 290 -40Q312 6 250 34Q190 66 90 50Q0 74 -90 52Q-236 52 -250 -24Z';
/**
 * One outline serves three times: 7 lower as the dark rim, then as the water, then as the mask for
 * what is mirrored. Without the mask the arch, which hangs upside down, and the slanting streaks
 * would run out over the floor.
 */
export const wet = flat(
  at(0, 7, path(SHEET, sky.dark, 'opacity=".5"')) +
    path(SHEET, sky.base) +
    cut(
      SHEET,
      path('M130 -90Q140 40 214 40Q280 40 290 -90Z', pink.light) +
        path('M158 -90Q164 12 214 12Q258 12 262 -90Z', sky.light) +
        times(5, (i) => path(`M${-230 + i * 90} 80L${-180 + i * 90} -100H${-150 + i * 90}L${-200 + i * 90} 80Z`, white.light, 'opacity=".5"')),
    ) +
    times(4, (i) => at(-170 + i * 120, -30 + (i % 2) * 44, path('M0 -17Q2 -2 17 0Q2 2 0 17Q-2 2 -17 0Q-2 -2 0 -17Z', white.light))),
);
/**
 * The sole is the oval and the heel the small box below it, so an unturned print points up.
 */
const print = (x: number, y: number, turn: number): Svg => at(x, y, oval(0, -8, 13, 17, walnut.base) + box(-10, 10, 20, 14, walnut.base, 6), 1, turn);
/**
 * Left and right alternate 18 above and 18 below the middle, 64 apart; the turn of 74 degrees lays
 * the toes along the way walked.
 */
export const prints = picture(times(8, (i) => print(-220 + i * 64, (i % 2) * 36 - 18, 74)));
/**
 * The rings keep the proportions of a fingertip, 1.35 times as high as wide. The largest is 30 by
 * 40.5 and still fits into the pad of 42 by 54.
 */
export const thumb = picture(
  oval(0, 0, 42, 54, white.light, 'opacity=".75"') +
    [10, 20, 30].map((r) => oval(0, 4, r, r * 1.35, 'none', `stroke="${blue.base}" stroke-width="4"`)).join(''),
);
/**
 * The words say "careful" and "slippery floor". The lighter strip along the left edge gives the
 * board its fold.
 */
export const caution = picture(
  shadow(90) +
    path('M-38 0L-16 -104H16L38 0Z', yellow.base) +
    path('M-38 0L-16 -104H-4L-22 0Z', yellow.light) +
    box(-12, -112, 24, 14, yellow.dark, 4) +
    write(0, -76, '小心', { size: 22 }) +
    write(0, -50, '地滑', { size: 24 }) +
    at(
      0,
      -20,
      path('M-12 8L6 -12M0 -2L14 4M-2 -8L-16 -10', ink.deep) + line('M-12 10L4 -8L-14 -12M0 -4L16 2', ink.deep, 5) + dot(10, -14, 5, ink.deep),
    ),
);
/**
 * The label reads "off work, 5:00" and is the clue for the clock. It has to agree with
 * `targetTime` in the controller and with the red figure on the big face.
 */
export const bucket = picture(
  shadow(80) +
    path('M-40 -66H40L30 0H-30Z', blue.base) +
    oval(0, -66, 40, 9, sky.light) +
    path('M-40 -66Q0 -120 40 -66', 'none', `stroke="${grey.dark}" stroke-width="6"`) +
    box(-33, -50, 66, 38, white.light, 6) +
    write(0, -40, '下班', { size: 18 }) +
    write(0, -22, '5:00', { size: 20, fill: red.base }),
);

// The grooms, who wait and wait
const dressed = (i: number): Look => extra(i + 30, { sex: 'm', age: 'adult', outfit: 'groom' });
/**
 * The keys are the looks that the controller asks for by name, the values the moods they are drawn
 * with. `fresh` must stay first, as the guests show only the first picture at the start.
 */
const PATIENCE = { fresh: 'happy', tired: 'bored', asleep: 'asleep' } as const;
/**
 * Gives one picture for each look, in the order of `PATIENCE`; whoever is asleep hangs limp. The
 * seed comes from `dressed`, which `couple` uses as well, so groom `i` is dressed alike before and
 * after his wedding.
 */
export const groom = (i: number) =>
  Object.entries(PATIENCE).map(([look, mood]) => ({
    look,
    picture: picture(at(0, 0, person(dressed(i), { mood, pose: mood === 'asleep' ? 'limp' : 'stand', grounded: false }), 0.34)),
  }));
/**
 * A couple takes moods two places apart in this list of five, so the two of them never wear the
 * same one.
 */
const MOODS = ['love', 'laughing', 'happy', 'winking', 'cheeky'] as const;
/**
 * The remainder starts the list again: 4 gives `cheeky` and 6 gives `laughing`. For the indexes
 * used here the fallback is not reached; it satisfies the type of an indexed read.
 */
const mooded = (i: number): (typeof MOODS)[number] => MOODS[i % MOODS.length] ?? 'love';
/** Just married. */
export const couple = ({ who }: { who: Look }, i: number) =>
  picture(
    at(32, -36, person(who, { mood: mooded(i), pose: 'cheer' }), 0.58) +
      at(-10, 0, person(dressed(i), { mood: mooded(i + 2), pose: i % 2 ? 'cheer' : 'wave' }), 0.6),
  );

// On the table
export const table = picture(
  box(-380, -20, 760, 420, white.light) +
    times(13, (i) => path(`M${-380 + i * 62} -20q31 70 62 0Z`, i % 2 ? pink.light : white.base)) +
    box(-380, -34, 760, 26, white.base, 8) +
    at(-30, 150, twinJoy(pink.light, 1.5)),
);
/**
 * The label says "white paint". The nozzle sprays to the left.
 */
export const spray = picture(
  shadow(60) +
    box(-24, -92, 48, 92, white.base, 9) +
    box(-24, -66, 48, 36, violet.base) +
    path('M-24 -92Q-22 -110 -10 -110H10Q22 -110 24 -92Z', grey.base) +
    box(-10, -126, 20, 18, red.base, 4) +
    write(0, -48, '白漆', { size: 21, fill: white.light }) +
    line('M-16 -118L-40 -124M-16 -112L-42 -108', white.dark, 4),
);
/**
 * Drawn around its own origin, so that the photo can lay it into the arms with a single `at`.
 */
const baby = at(
  0,
  0,
  dot(0, 0, 19, '#ffd3ae') +
    path('M-24 10Q-30 -26 0 -27Q30 -26 24 10Q20 -10 0 -14Q-20 -10 -24 10Z', white.light) +
    dot(-6, 2, 2.6, ink.deep) +
    dot(6, 2, 2.6, ink.deep) +
    line('M-4 9Q0 12 4 9', ink.deep, 2.4),
);
/**
 * The mask has the same edges as the mint background, -46 to 46 and -58 to 42; change both
 * together, or she will stick out over the white border. She is the same `neighbour` who mops the
 * floor. The picture serves as the gift on the table and, smaller, as the album.
 */
export const photo = picture(
  box(-56, -68, 112, 136, white.light, 5) +
    box(-46, -58, 92, 100, mint.light, 3) +
    cut('M-46 -58H46V42H-46Z', at(-8, 116, person('neighbour', { mood: 'laughing', pose: 'stand', grounded: false }), 0.5) + at(18, 24, baby)) +
    box(-30, 50, 60, 6, grey.light, 3),
);
/**
 * The second boot stands 42 to the right and 4 lower, so it overlaps the first as the nearer one.
 * The brown sole and the spot are the mud.
 */
export const boots = picture(
  [-20, 22]
    .map((x, i) =>
      at(x, i * 4, path('M-14 -52H14V-10Q36 -8 36 8H-14Z', red.base) + path('M-16 -4Q40 -20 40 12H-18Z', walnut.base) + dot(-4, -26, 6, walnut.base)),
    )
    .join(''),
);
/**
 * The remainders make an uneven bush without chance: the leaves rise by 0 and 13 in turn, the
 * blossoms by 0, 17, 10, 3 and 20.
 */
export const pot = picture(
  shadow(120) +
    path('M-56 -78H56L40 0H-40Z', '#ea655c') +
    box(-64, -92, 128, 24, '#ff8f76', 8) +
    times(7, (i) => at(-48 + i * 16, -112 - ((i * 13) % 26), dot(0, 0, 24, i % 2 ? green.base : lime.dark))) +
    times(5, (i) => dot(-40 + i * 20, -126 - ((i * 17) % 24), 9, i % 2 ? pink.base : yellow.base)),
);
/**
 * Two bubbles lead up from the lower left, where the dog lies. The bone is the same prop as the
 * gift and tells what he wants.
 */
export const dream = picture(
  dot(-44, 44, 7, white.light) +
    dot(-32, 28, 11, white.light) +
    path('M-30 6Q-52 -2 -40 -24Q-36 -48 -8 -44Q10 -62 34 -46Q60 -46 58 -20Q66 4 40 10Q8 22 -30 6Z', white.light) +
    at(8, -18, prop('bone', 54)),
);
/**
 * The crumbs of earth come last and lie over the front rim. Both ends of the tunnel use this
 * picture.
 */
export const hole = picture(
  oval(0, 0, 64, 20, walnut.dark) + oval(0, 4, 50, 13, walnut.deep) + times(7, (i) => dot(-64 + i * 21, 14 + (i % 2) * 5, 11, walnut.base)),
);
/**
 * In the blues of the wet floor, so that it looks like the floor itself bulging.
 */
export const mound = picture(
  path('M-64 14Q-50 -34 0 -38Q50 -34 64 14Z', sky.dark) +
    path('M-50 4Q-36 -28 -4 -30Q-24 -14 -26 6Z', sky.light) +
    line('M-20 -14L-6 2M14 -20L10 0', blue.dark, 4),
);
/**
 * The white oval lies beneath the grey one and shows around it as a ring.
 */
export const pad = picture(
  oval(0, 0, 92, 26, white.light, `stroke="${white.light}" stroke-width="6"`) +
    oval(0, 0, 82, 21, grey.dark) +
    write(0, 0, 'H', { size: 40, fill: white.light }),
);
/**
 * Runs upwards from the origin, so it is placed by its lower end.
 */
export const string = picture(line('M0 0V-100', walnut.deep, 7));
/**
 * `long` is where the hem begins, measured from the hip. Six scallops hang from it, and the pink
 * ribbon keeps 10 above it at any length. With `mopping` it goes from 46 for nobody gone to 82 for
 * ten.
 */
export const lacing = (long: number): Svg =>
  path(
    `M-52 0H52L58 ${long}Q48 ${long + 14} 38 ${long}Q28 ${long + 14} 19 ${long}Q9 ${long + 14} 0 ${long}Q-9 ${long + 14} -19 ${long}Q-28 ${long + 14} -38 ${long}Q-48 ${long + 14} -58 ${long}Z`,
    white.light,
  ) + line(`M-50 ${long - 10}H50`, pink.light, 4);
/**
 * Made once and shared by each stage of `mopping`.
 */
export const mop = held('mop');
/** At his mouth, where it is seen: in his hand it would be behind hers. */
export const shouting = { sewn: [{ bone: 'head', art: at(70, -30, flip(prop('megaphone', 130))), isHigh: true }] } as const;

// The clock
lettering('0123456789');
/**
 * The marks stand 30 degrees apart, and each third one is longer. The red 5 sits at its true
 * place: 150 degrees round at a radius of about 176 gives 88 across and 152 down.
 */
export const face = picture(
  dot(0, 0, 300, walnut.dark) +
    dot(0, 0, 280, yellow.base) +
    dot(0, 0, 256, white.light) +
    times(12, (i) => at(0, 0, box(-5, -246, 10, i % 3 ? 22 : 38, ink.deep, 5), 1, i * 30)) +
    [12, 3, 6, 9].map((hour, i) => write([0, 180, 0, -180][i] ?? 0, [-184, 0, 184, 0][i] ?? 0, `${hour}`, { size: 62 })).join('') +
    at(88, 152, write(0, 0, '5', { size: 54, fill: red.base })) +
    write(0, 74, '下班', { size: 34, fill: red.base }),
);
/**
 * Points straight up when unturned, so an angle of -90 shows three o'clock. The origin is the
 * axle, with 20 of tail beyond it.
 */
export const hourHand = picture(path('M-15 20L-19 -108H-38L0 -168L38 -108H19L15 20Z', red.base));
/**
 * Longer and thinner than the hour hand, and left pointing at twelve, since the game is about full
 * hours.
 */
export const minuteHand = picture(path('M-8 26L-7 -214L0 -228L7 -214L8 26Z', ink.deep) + dot(0, 0, 22, ink.deep));
/**
 * The minute hand is painted in; the hour hand is a picture of its own, because it has to turn.
 */
export const smallClock = picture(
  dot(0, 0, 50, yellow.dark) +
    dot(0, 0, 42, white.light) +
    times(12, (i) => at(0, 0, box(-2, -38, 4, 8, ink.deep, 2), 1, i * 30)) +
    line('M0 0V-32', ink.deep, 5),
);
/**
 * Must point up when unturned, as the big hour hand does: the controller copies the angle from
 * that one to this.
 */
export const smallHand = picture(line('M0 0V-22', red.base, 8) + dot(0, 0, 5, ink.deep));
/**
 * Drawn over both hands, to cover the place where they cross.
 */
export const axle = picture(dot(0, 0, 24, ink.deep) + dot(-6, -6, 7, grey.light));
/**
 * Odd ones are two notes joined by a beam, even ones a single note, so there are two of each kind.
 */
export const notes = [pink.dark, violet.dark, blue.base, red.base].map((c, i) =>
  picture(
    i % 2
      ? line('M-12 20V-24L22 -32V12', c, 8) + oval(-20, 20, 13, 10, c) + oval(14, 12, 13, 10, c)
      : line('M8 20V-28Q12 -10 26 -8', c, 8) + oval(-2, 20, 14, 11, c),
  ),
);
/** A little more lace shows below her apron with each bride that is gone. */
export const mopping = (gone: number) => ({ hold: { R: mop }, sewn: [{ bone: 'hip', art: at(0, 22, lacing(46 + gone * 3.6)) }] }) as const;

// The last picture
export const carried = { art: at(16, 20, at(0, 0, path('M-14 -52H14V-10Q36 -8 36 8H-14Z', red.base), 0.3)), size: 110, grip: [16, 6] } as const;
/**
 * Two rows of five. The first runs from -288 to 224, the second from -224 to 288 and 70 lower, so
 * each of the second row stands in a gap of the first. They come later in the list and so are
 * painted in front.
 */
const fanning = ({ who }: { who: Look }, i: number): Svg =>
  at(
    i < 5 ? -288 + i * 128 : -864 + i * 128,
    i < 5 ? -150 : -80,
    person(who, { mood: mooded(i), pose: 'cheer', hold: { R: 'folding-hand-fan' }, grounded: false }),
    0.62,
  );
/**
 * Twelve rays, one for each 30 degrees, widen from 68 to 300 around a point above the hedge. The
 * brides are painted after the hedge and before the sand, and the lines on the sand draw apart
 * towards the viewer.
 */
export const altar = flat(
  box(-400, -900, 800, 1800, coral.base) +
    times(12, (i) => at(0, -180, path('M-34 0L34 0L150 -900H-150Z', coral.light, 'opacity=".7"'), 1, i * 30)) +
    hedge(-150, green.base) +
    BRIDES.map(fanning).join('') +
    box(-400, -70, 800, 900, sand.base) +
    times(7, (i) => line(`M-400 ${-70 + i * (50 + i * 14)}H400`, sand.dark, 5, 'opacity=".8"')),
);
/**
 * The outline of the wet floor again, but narrower and stretched in height, as if seen from closer
 * above. The dark copy lies 10 lower and makes the rim.
 */
export const pool = flat(
  at(-20, 26, path(SHEET, sky.dark), [0.76, 1.5]) +
    at(-20, 16, path(SHEET, sky.base), [0.74, 1.4]) +
    times(6, (i) => at(-150 + i * 50, -30 + (i % 3) * 46, path('M0 -26Q4 -4 26 0Q4 4 0 26Q-4 4 -26 0Q-4 -4 0 -26Z', white.light))),
);
export const heart = picture(
  at(0, 0, path('M0 40Q-60 0 -50 -30Q-34 -58 0 -28Q34 -58 50 -30Q60 0 0 40Z', red.base) + line('M-34 -22Q-30 -36 -16 -34', white.light, 7)),
);
