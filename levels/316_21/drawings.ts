/** The costume store at midnight, seen by somebody who would rather not. */
import { picture } from 'art';
import { CLOTH, mix, SKIN, TONES } from 'art/palette';
import { face } from 'art/people';
import { patch } from 'art/places/air';
import { at, box, cut, dot, flip, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { coral, white, ink, violet, blue, sky, yellow, orange, red, pink, green, teal, wood, walnut, cream, sand } = TONES;

/**
 * The beam widens from 180 at the top to 660 at the bottom, and a soft patch lies over its lower
 * part.
 */
export const moonlight = picture(path('M-60 -640H120L330 560H-330Z', sky.light, 'fill-opacity=".13"') + patch(0, 40, 260, 330, sky.light, 0.5));

// His hands
const finger = (x: number, y: number, turn: number, long: number, skin: string, shade: string): Svg =>
  at(x, y, line(`M0 0V${-long}`, shade, 84) + line(`M-5 0V${-long}`, skin, 72) + line(`M-26 ${-long * 0.46}H14`, shade, 5), 1, turn);
/**
 * Drawn from back to front: the palm, the fingers over it, then sleeve and cuff over the wrist,
 * and last the ring across the finger that starts at x 34. At the scene's scale of 0.8 the sleeve
 * reaches 992 below the hand's own place.
 */
const hand = (skin: string, shade: string, sleeve: string): Svg =>
  path('M-210 330Q-230 120 -150 60H110Q190 130 150 330Z', skin) +
  finger(-150, 110, -13, 250, skin, shade) +
  finger(-60, 80, -4, 320, skin, shade) +
  finger(34, 84, 5, 300, skin, shade) +
  finger(112, 130, 15, 220, skin, shade) +
  line('M-160 250Q-20 200 110 260', shade, 7) +
  // So long that its end stays below the tallest phone, also while he covers his eyes.
  path('M-240 310H180L250 1240H-310Z', sleeve) +
  path('M-248 300H190V352H-248Z', white.light) +
  line('M6 -34H74', yellow.dark, 16) +
  line('M6 -37H74', yellow.base, 9);
const skin = mix(SKIN.fair, orange.light, 0.16);
const left = hand(skin, mix(skin, coral.base, 0.5), CLOTH.purple);
/**
 * The same outline in white, sleeve included, so that nothing shifts when the slap changes the
 * look of the hands from skin to white.
 */
const floured = hand(white.light, white.dark, white.base);
/**
 * Only left hands are drawn, and the right ones are their mirror images; the scene mirrors place
 * and angle to match.
 */
export const hands = { left: picture(left), right: picture(flip(left)), whiteLeft: picture(floured), whiteRight: picture(flip(floured)) };

// What lies about
const hill = (w: number, h: number, c: string): Svg => path(`M${-w / 2} 0Q${-w * 0.36} ${-h} 0 ${-h}T${w / 2} 0Z`, c);
/**
 * The widest pile comes first and the smaller ones lie in front of it, otherwise it would cover
 * them. They all stand on y 0, which lets the heap and the small picture of changing clothes share
 * them.
 */
const rags: Svg =
  hill(330, 150, violet.dark) +
  at(-70, 0, hill(190, 120, red.dark)) +
  at(80, 0, hill(180, 100, teal.dark)) +
  at(10, 0, hill(150, 84, yellow.dark)) +
  at(-96, 0, hill(110, 56, pink.dark)) +
  at(110, 0, hill(90, 48, green.dark));
export const heap = picture(
  shadow(320) +
    rags +
    at(
      0,
      -40,
      box(-112, -34, 224, 68, cream.light, 8) + write(0, -12, lettering('三百年来'), { size: 32 }) + write(0, 19, lettering('试过的'), { size: 32 }),
      1,
      -4,
    ),
);
/**
 * Its brim rests on y 0. In the scene it waits unseen at the heap; a tap there throws it out,
 * hides it and puts it back for the next throw.
 */
export const hat = picture(path('M-46 0H46L34 -10L22 -60H-22L-34 -10Z', ink.deep) + box(-30, -22, 60, 12, red.base));
/**
 * A picture of its own, apart from the duck, so that a tap on the duck can put the light out for a
 * moment.
 */
export const lamplight = picture(patch(0, 0, 110, 100, yellow.light, 0.8));
/** Up to where nobody sees what they are tied to. */
export const ropes = picture(line('M-100 -40V-900M100 -40V-900', sand.dark, 8));
/**
 * Says that things are borrowed and returned as whole sets. It comes down just before the coat is
 * asked for, and so tells which coat is right.
 */
export const board = picture(
  box(-150, -52, 300, 112, walnut.dark, 12) +
    box(-140, -44, 280, 96, wood.light, 8) +
    write(0, -18, lettering('成套借'), { size: 46 }) +
    write(0, 30, lettering('成套还'), { size: 46 }),
);
/**
 * Twelve dots in steps of 0.524, about a twelfth of a full turn, make a ring that reaches 250 +
 * 130 = 380 from the middle. The big dot fills the hole that the ring leaves.
 */
const cloud = (c: string): Svg => times(12, (i) => dot(Math.cos(i * 0.524) * 250, Math.sin(i * 0.524) * 250, 130, c)) + dot(0, 0, 300, c);
export const powder = picture(cloud(white.light));
/**
 * Fourteen tufts in steps of 0.449 go once around. As their number is even, the two pinks
 * alternate without a seam where the ring closes.
 */
export const puff = picture(
  line('M0 40V170', wood.base, 26) +
    times(14, (i) => dot(Math.cos(i * 0.449) * 76, -20 + Math.sin(i * 0.449) * 64, 34, i % 2 ? pink.light : pink.base)) +
    oval(0, -20, 84, 70, pink.light),
);

// The last two questions, for those who can't read yet
const frame = (art: Svg): Svg => box(-108, -108, 216, 216, walnut.base, 20) + box(-96, -96, 192, 192, ink.dark, 12) + cut('M-96 -96H96V96H-96Z', art);
const pale = (mood: 'love' | 'scared' | 'happy', size: number): Svg => face('ghost', mood, size);
/**
 * The scene appends these pairs to the three in `offers`, so the first belongs to question 3 and
 * the second to question 4. Within a pair the left picture is answer 0: changing before staying
 * dressed, going along before refusing.
 */
export const choices = [
  [
    picture(frame(at(0, 74, rags, 0.52) + line('M-22 -66A26 26 0 1 1 -22 -38M-5 -32L-22 -38L-24 -20', yellow.base, 10))),
    picture(frame(at(0, -6, pale('love', 132)))),
  ],
  [
    picture(frame(at(-40, 6, pale('happy', 86)) + at(46, 2, face('charmer', 'scared', 96)))),
    picture(frame(at(0, 30, pale('scared', 74)) + path('M-60 -96H60L96 96H-96Z', violet.base, 'fill-opacity=".2"'))),
  ],
];

// The door
export const leaf = picture(
  box(-186, -430, 372, 640, walnut.deep, 14) +
    box(-168, -412, 336, 622, walnut.base, 8) +
    box(-138, -380, 276, 250, walnut.dark, 10) +
    box(-138, -92, 276, 270, walnut.dark, 10) +
    box(-30, -440, 60, 26, yellow.base, 6),
);
/**
 * Apart from the leaf, because the clothes hang between the two: the scene puts the leaf before
 * them and the handle after them, and so they look caught on it.
 */
export const handle = picture(dot(0, 0, 17, yellow.base) + box(-56, -9, 60, 18, yellow.dark, 9));
/** Only a head has come through. */
export const peep = picture(cut('M-110 -110H110V44Q60 74 0 74T-110 44Z', pale('scared', 160)));

// The corridor
export const corridor = picture(
  box(-380, -900, 760, 1800, ink.deep) +
    path('M-380 -900L-120 -240V120L-380 900Z', violet.deep) +
    path('M380 -900L120 -240V120L380 900Z', mix(violet.deep, ink.deep, 0.4)) +
    box(-120, -240, 240, 360, blue.deep) +
    path('M-120 120H120L380 900H-380Z', red.dark) +
    path('M-70 120H70L230 900H-230Z', red.base) +
    patch(0, 0, 330, 420, yellow.light, 0.75),
);
/** There is no neck in the collar. */
export const hollow = picture(oval(0, -145, 29, 10, ink.deep));
