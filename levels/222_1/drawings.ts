/** One road at noon, and those who have waited at it since there has been a light. */
import { picture, thingPicture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, yellow, violet, ink, red, wood, walnut, sky, grey, green, orange, blue, coral, cream, pink, lime, sand } = TONES;

/** y goes down here: where the far pavement ends, and the near one begins. */
export const [FAR, NEAR] = [184, 322];
/**
 * x and y are the corner of the glass, not of the frame, which stands out by 5 on each side and so
 * measures 58 by 68.
 */
const pane = (x: number, y: number): Svg =>
  box(x - 5, y - 5, 58, 68, white.base, 6) + box(x, y, 48, 58, sky.light, 4) + box(x + 22, y, 5, 58, white.base);
/**
 * y is the top edge, and the foot always comes to 80: from -270 the wall is 350 high. The windows
 * fill three rows from the left. With w 230 and 3 columns they are 200 / 3, about 67, apart, which
 * must stay above the 58 of a frame; number 4 stands in the second column and row, at x 241 and y
 * -150.
 */
const house = (x: number, y: number, w: number, c: string, trim: string, columns: number): Svg =>
  box(x, y, w, 80 - y, c, 6) +
  box(x - 10, y - 16, w + 20, 24, trim, 6) +
  times(columns * 3, (i) => pane(x + 24 + (i % columns) * ((w - 30) / columns), y + 28 + Math.floor(i / columns) * 92));
/** Before the house: whoever knits there sits above the heads of those who have crossed, and above their words. */
const steps =
  box(126, 22, 116, 30, sand.base, 5) +
  box(126, 22, 116, 18, white.base, 5) +
  box(110, 46, 148, 34, sand.base, 5) +
  box(110, 46, 148, 20, white.base, 5);
/**
 * Painted from back to front, so the order counts: the far pavement begins at 70 and hides the
 * foot of the house at 80, and the steps come after both. The dashes lie round the middle of the
 * road, (184 + 322) / 2 = 253. On the near pavement the joints spread from 90 apart to 150, as if
 * seen from above, with number 4 upright in the centre.
 */
export const street = picture(
  box(-380, -960, 760, 1100, sky.light) +
    oval(250, -420, 90, 26, white.light) +
    oval(200, -430, 50, 34, white.light) +
    times(7, (i) => dot(-380 + i * 74, -10, 74, i % 2 ? green.base : lime.dark)) +
    box(-380, 0, 560, 100, green.base) +
    house(150, -270, 230, cream.base, coral.base, 3) +
    box(-380, 70, 760, FAR - 70, cream.base) +
    times(8, (i) => line(`M${-340 + i * 100} 72L${-380 + i * 110} ${FAR - 14}`, sand.base, 4)) +
    steps +
    box(-380, FAR - 16, 760, 18, white.dark) +
    box(-380, FAR, 760, NEAR - FAR, violet.deep) +
    times(8, (i) => box(-370 + i * 104, (FAR + NEAR) / 2 - 4, 62, 9, yellow.light, 3)) +
    box(-380, NEAR, 760, 20, white.base) +
    box(-380, NEAR + 20, 760, 700, cream.base) +
    times(6, (i) => line(`M-380 ${NEAR + 100 + i * 100}H380`, sand.base, 4)) +
    times(9, (i) => line(`M${(i - 4) * 90} ${NEAR + 22}L${(i - 4) * 150} 1000`, sand.base, 4)),
);
/**
 * Each stripe runs from 190 to 316 and so keeps 6 away from both kerbs, whatever FAR and NEAR are.
 * It is 36 wide at the far end and 44 at the near one.
 */
export const zebra = picture(times(6, (i) => path(`M${-150 + i * 58} ${FAR + 6}h36l26 ${NEAR - FAR - 12}h-44Z`, white.light)));
/** All screens are smaller. */
export const splash = picture(box(-400, -900, 800, 1800, white.light));

// The light: it is vain.

const lamp = (y: number, c: string, art: Svg): Svg => dot(0, y, 44, ink.deep) + glow(dot(0, y, 40, c)) + at(0, y, art);
/**
 * Only the right eye is given, and pair adds its mirror image. Drawn round 0, 0 for both the red
 * lamp and the sun.
 */
const eyes = pair(oval(15, -6, 6, 9, ink.deep));
/**
 * The housing with both glasses dark. The lit lamps are pictures of their own with the same
 * origin, so that Traffic can switch them by opacity; all three have to stand at the same point
 * and scale.
 */
export const light = picture(
  box(-9, 100, 18, 170, grey.dark, 6) +
    path('M-70 -128L60 -146L74 -122L-56 -104Z', blue.deep) +
    line('M-30 -128L-16 -110M4 -133L18 -115M36 -137L50 -119', sky.base, 4) +
    box(-58, -106, 116, 212, ink.dark, 30) +
    box(-50, -98, 100, 196, ink.base, 26) +
    dot(0, -48, 44, ink.deep) +
    dot(0, 48, 44, ink.deep),
);
/**
 * The features count from the centre of the lamp: eyes at -8 come to 48 - 8 = 40 in the picture.
 */
export const greenLamp = picture(lamp(48, green.base, line('M-24 -8H-6M6 -8H24', ink.deep, 6) + line('M-12 16H12', ink.deep, 6)));
/**
 * The strokes of light are added outside lamp, so unlike the face they count from the origin of
 * the whole picture.
 */
export const redLamp = picture(
  lamp(-48, red.base, eyes + pair(dot(26, 8, 9, pink.light)) + line('M-13 8Q0 24 13 8', white.light, 6)) +
    line('M48 -88l16 -14M56 -60h20M-48 -88l-16 -14M-56 -60h-20', yellow.light, 7),
);
/**
 * Shared by both buttons. It is 88 high, which at 0.5 gives 44 on a red disc of 60, and at 1.9
 * about 167 on one of 216.
 */
const hand = path('M-12 34V4Q-12 -4 -6 -4V-34Q-6 -42 1 -42T8 -34V-8Q14 -12 20 -6Q28 -8 30 2Q36 4 36 12V26Q34 44 14 46H2Q-8 46 -12 34Z', white.light);
/**
 * The darker box reaches down to 48 and the lighter one only to 42, so 6 units remain as the edge
 * below.
 */
export const button = picture(
  box(-56, -44, 112, 92, yellow.deep, 12) + box(-56, -48, 112, 90, yellow.base, 12) + dot(0, -4, 30, red.base) + at(-5, -5, hand, 0.5),
);
/**
 * The sign asks pedestrians to press. The edge is made as on the small button, here 210 - 196 = 14
 * deep.
 */
export const bigButton = picture(
  box(-150, -190, 300, 400, yellow.deep, 36) +
    box(-150, -200, 300, 396, yellow.base, 36) +
    box(-128, -180, 256, 92, ink.dark, 18) +
    write(0, -134, '行人请按', { size: 58, fill: white.light }) +
    dot(0, 42, 112, red.deep) +
    dot(0, 32, 108, red.base) +
    at(-22, 30, hand, 1.9) +
    glow(line('M-70 -24Q-50 -58 -14 -62', coral.light, 11)),
);

// The sky.

export const sun = picture(
  glow(dot(0, 0, 78, yellow.light, 'opacity=".5"') + dot(0, 0, 58, yellow.base) + eyes + line('M-14 12Q0 26 14 12', ink.deep, 5)),
);
/**
 * Fourteen wedges, 360 / 14 or about 26 degrees apart, so number 7 points straight down. They
 * begin at radius 72, just within the sun's halo of 78, and leave no gap when both share a centre.
 */
export const rays = flat(glow(times(14, (i) => at(0, 0, path('M-9 -72L0 -190L9 -72Z', yellow.base, 'opacity=".8"'), 1, (i * 360) / 14))));
/**
 * The dark circles come first and reach down to 48, the white shapes only to 40: what is left
 * shows as shade along the bottom.
 */
export const cloud = picture(
  dot(-46, 8, 40, white.dark) +
    dot(44, 10, 38, white.dark) +
    dot(-44, 0, 38, white.light) +
    dot(0, -20, 50, white.light) +
    dot(44, 2, 36, white.light) +
    box(-70, 4, 140, 36, white.light, 18),
);
export const cloudPlace = flat(
  `<rect x="-72" y="-52" width="144" height="104" rx="50" fill="${white.light}" fill-opacity=".35" stroke="${white.light}" stroke-width="7" stroke-dasharray="16 13"/>`,
);

// Who drives.

const tyre = (x: number): Svg => dot(x, -24, 26, ink.deep) + dot(x, -24, 12, grey.light);
/** Of whoever sits in it one sees what looks out over the rim. */
const bather = at(10, -212, clip(box(-80, -90, 160, 140, ink.deep), face('grandpa', 'happy', 90)));
/**
 * The wheels go down to y 2, so 0 is the ground, as it is for the sedan and the lorry; all of them
 * can stand at one height.
 */
export const tub = picture(shadow(260) + bather + at(0, -24, thingPicture('bath', { look: 'full', w: 260 }).svg()) + tyre(-76) + tyre(76));
export const sedan = picture(at(0, -16, thingPicture('sedanChair').svg(), 0.62) + tyre(-54) + tyre(54));
const lorry = (tone: typeof red): Svg =>
  shadow(270) +
  box(-140, -140, 190, 112, tone.base, 14) +
  path('M56 -112H104L138 -70V-28H56Z', white.base) +
  path('M66 -102H98L122 -70H66Z', sky.base) +
  tyre(-84) +
  tyre(84);
/**
 * The writing for steamed buns is mirrored, so it reads properly only where the van itself is
 * shown flipped.
 */
export const bunVan = picture(lorry(coral) + at(-44, -84, flip(write(0, 0, '包子', { size: 66, fill: white.light }))));

// What the years have left on everybody.

const thread = (d: string): Svg => line(d, white.light, 3.5, 'opacity=".9"');
/**
 * All four threads start at 0, 0, so whoever places the web sets the point from which it hangs; it
 * spreads mostly to the left and down.
 */
export const web = flat(
  thread('M0 0L-66 -6M0 0L-56 34M0 0L-26 58M0 0L6 66') +
    thread('M-24 -2Q-24 10 -20 13Q-14 20 -9 21Q0 26 2 25') +
    thread('M-44 -4Q-46 14 -38 23Q-28 38 -18 39Q-4 46 4 44') +
    dot(-34, 44, 7, ink.deep),
);
/**
 * The root is at x 0 and the tip at -130. The spikes follow the slope, each 24 further left and 10
 * lower: the last begins at -92, 0.
 */
export const dinoTail = picture(
  path('M0 -34Q-70 -30 -130 22Q-60 22 0 20Z', green.dark) + times(4, (i) => path(`M${-20 - i * 24} ${-30 + i * 10}l-18 -14l-2 22Z`, lime.base)),
);
/**
 * Two jets, mirrored by pair, that begin 70 below the origin to leave room for what they drive.
 * The yellow core ends at 116, inside the orange at 140.
 */
export const fire = picture(
  glow(pair(path('M20 70Q48 80 34 140Q6 110 20 70Z', orange.base) + path('M24 74Q40 84 32 116Q16 100 24 74Z', yellow.light))),
);

// The near pavement.

export const tripod = picture(shadow(130) + line('M0 -120L-46 0M0 -120L46 0M0 -120V-4', ink.dark, 9) + at(0, -160, prop('camera', 120)));
export const lens = picture(prop('camera', 74));
export const hanger = picture(shadow(130) + line('M0 0V-290M-60 -270H60', grey.dark, 10) + oval(0, -2, 50, 11, grey.deep));
/**
 * The board points right, the way people walk off from the kerb. Its dark copy lies 6 lower and
 * gives it thickness.
 */
export const buns = picture(
  shadow(80) +
    box(-6, -60, 12, 60, wood.dark, 4) +
    path('M-76 -134H34L86 -84L34 -34H-76Z', red.dark) +
    path('M-76 -140H34L86 -90L34 -40H-76Z', red.base) +
    write(-14, -90, '包子', { size: 52, fill: white.light }) +
    line('M-44 -156q-16 -14 0 -28t0 -26M2 -156q-16 -14 0 -28t0 -26', white.light, 9),
);
/** With its own hole, and a number of its own. */
export const mole = picture(
  path('M-48 0Q-56 -104 0 -108T48 0Z', walnut.base) +
    pair(dot(18, -70, 9, white.light) + dot(17, -69, 6, ink.deep)) +
    oval(0, -48, 17, 13, pink.base) +
    path('M-74 12Q-62 -18 -26 -14Q0 -24 26 -14Q62 -18 74 12Z', walnut.deep) +
    pair(oval(40, -20, 17, 11, pink.base)) +
    line('M0 -100V-116', wood.dark, 8) +
    box(-48, -174, 96, 62, white.light, 8) +
    write(0, -141, '9号', { size: 46, fill: red.dark }),
);
/**
 * The screech of brakes as a written word; the controller shows it for 0.6 seconds when somebody
 * is dropped on the road.
 */
export const brakes = flat(write(0, 0, '吱——！', { size: 74, fill: yellow.base, rim: ink.deep, rimWidth: 18 }));

// The last picture.

export const crossing = picture(
  box(-380, -960, 760, 1000, sky.base) +
    times(7, (i) => dot(-380 + i * 130, 20, 110, i % 2 ? green.base : lime.dark)) +
    box(-380, 60, 760, 900, violet.deep) +
    times(6, (i) => path(`M${-330 + i * 120} 100h70l${(i - 2.5) * 46} 760h${-90}Z`, white.light)),
);
