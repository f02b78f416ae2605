/** The Great Wall on a holiday: hills of gold, and not a stone to be seen. */
import { picture, thingPicture } from 'art';
import { extra } from 'art/crowd';
import type { Held, Look } from 'art/figure';
import { type Colour, TONES } from 'art/palette';
import { type Acting, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, land, line, oval, path, rolling, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { yellow, red, white, cream, sand, grey, blue, ink, orange, walnut, wood, coral, sky } = TONES;

/** The hills repeat themselves after a screen; the wall climbs in steps. */
export const HILLS = 720;
/**
 * Four steps make one screen of hills. The parapet is drawn 2 wider, so that neighbours overlap.
 */
export const STEP = 180;

/**
 * The edge is the same ridge drawn once more, 3 lower. It takes the same high, n and phase as the
 * filled land, or it would leave the outline.
 */
const hill = (y: number, high: number, n: number, phase: number, c: string, edge: string): Svg =>
  path(land(HILLS, y, high, n, phase, 1100), c) + line(rolling(HILLS, y + 3, high, n, phase), edge, 5);
/**
 * With r 20 there are two side balls of 16, set 16 to each side, and one of 20 that stands 12
 * higher.
 */
const bush = (x: number, y: number, c: string, r = 20): Svg =>
  dot(x - r * 0.8, y, r * 0.8, c) + dot(x + r * 0.8, y, r * 0.8, c) + dot(x, y - r * 0.6, r, c);
/**
 * From the farthest range to the nearest: y grows from -330 to 170, and as they are drawn in this
 * order each one covers the foot of the one before. A row holds y, high, n, phase, filling and
 * edge.
 */
const RANGES = [
  [-330, 60, 1, 0.4, sky.dark, sky.base],
  [-262, 56, 1, 2.6, coral.light, cream.base],
  [-190, 44, 2, 0.9, orange.light, yellow.light],
  [-120, 34, 1, 4, orange.base, yellow.base],
  [80, 22, 1, 1.2, sand.dark, sand.base],
  [170, 16, 2, 3, sand.base, sand.light],
] as const;
/**
 * The bushes are spread by remainders and are the same each time: bush 2 of the first group stands
 * at x 196 and y -120 + 106 % 70 = -84. The id autumn has to be the same in the gradient and in
 * the url.
 */
export const hills = flat(
  `<linearGradient id="autumn" x2="0" y2="1"><stop stop-color="${blue.dark}"/><stop offset="1" stop-color="${sky.base}"/></linearGradient>` +
    box(0, -960, HILLS + 2, 900, 'url(#autumn)') +
    oval(200, -520, 90, 20, white.light, 'opacity=".9"') +
    oval(260, -536, 56, 18, white.light, 'opacity=".9"') +
    RANGES.map(([y, high, n, phase, c, edge]) => hill(y, high, n, phase, c, edge)).join('') +
    times(9, (i) => bush(40 + i * 78, -120 + ((i * 53) % 70), i % 3 ? red.base : orange.dark, 15 + (i % 3) * 5)) +
    times(12, (i) => bush(30 + i * 60, 210 + ((i * 97) % 240), i % 2 ? sand.dark : orange.light, 9)),
);

/**
 * Rows are 26 high and stones 60 wide, with odd rows moved by half a stone. The joints are held
 * between 0 and w, so none sticks out at the sides: for w 180 an even row has them at 0, 60, 120
 * and 180, an odd one at 0, 30, 90 and 150.
 */
const stones = (w: number, h: number): Svg =>
  times(
    Math.ceil(h / 26),
    (row) =>
      times(Math.ceil(w / 60) + 1, (i) => line(`M${Math.min(w, Math.max(0, i * 60 - (row % 2) * 30))} ${row * 26}v26`, cream.deep, 3)) +
      line(`M0 ${row * 26}H${w}`, cream.deep, 3),
  );
/**
 * Each of the n parts is 60% stone and 40% gap. For a step of 180 with 3 parts that is 36 and 24,
 * and as the gap comes last, the next step can begin with a stone. The 4 below the edge join it to
 * the wall.
 */
const crenels = (w: number, n: number, high = 34): Svg =>
  times(n, (i) => box((i * w) / n, -high, (w / n) * 0.6, high + 4, cream.dark, 3) + box((i * w) / n, -high, (w / n) * 0.6, 7, cream.light, 3));
/** One step of it; the next stands a little higher or lower. */
export const parapet = flat(box(0, 0, STEP + 2, 240, cream.dark) + stones(STEP, 208) + box(0, 0, STEP + 2, 8, cream.light) + crenels(STEP, 3));
/**
 * The foot is at y 0. The wall narrows from 236 to 216 at the top, and the stones are 216 wide, so
 * they stay inside it at every height.
 */
export const tower = picture(
  path('M-118 0L-108 -216H108L118 0Z', cream.dark) +
    at(-108, -200, stones(216, 182)) +
    box(-122, -226, 244, 24, cream.base, 4) +
    at(-122, -226, crenels(250, 5, 38)) +
    path('M-34 0V-78Q-34 -112 0 -112T34 -78V0Z', walnut.deep) +
    [-72, 48].map((x) => path(`M${x} -130v-26q0 -14 13 -14t13 14v26Z`, walnut.deep)).join(''),
);

/**
 * The trims of strangers. Yellow is not among them: flock uses it for those who have heard the
 * guide, and one has to be able to tell them apart.
 */
const COLOURS: readonly Colour[] = ['red', 'white', 'blue', 'forest', 'wine', 'teal'];
const HAIRS = ['short', 'bowl', 'crew', 'pixie', 'bob', 'lowBun'] as const;
/**
 * The same seed gives the same hair each time: 7 % 6 = 1 is the bowl. The fallback is there for
 * the type only, since the remainder of a whole seed from 0 up is always a valid index.
 */
const visitor = (seed: number, trim: Colour): Look => {
  // Within this function one is a look; outside it is the function below, which draws a visitor.
  const one = extra(seed, { hat: 'cap', hair: HAIRS[seed % HAIRS.length] ?? 'short' });
  return { ...one, dyes: { ...one.dyes, trim } };
};
/**
 * A visitor at 0.46 of full size. crowd and queue draw the back row first, 44 or 50 higher, so
 * that the front row covers it. Seed 13 gets COLOURS[1], white.
 */
const one = (seed: number, acting: Acting, x: number, y: number): Svg =>
  at(x, y, person(visitor(seed, COLOURS[seed % COLOURS.length] ?? 'red'), { grounded: false, ...acting }), 0.46);
/** Six visitors, seen as one sees them on a holiday. */
export const crowd = [1, 7, 13].map((seed) =>
  picture(times(6, (i) => one(seed + i, { view: 'back' }, -64 + (i % 3) * 60 - Math.floor(i / 3) * 28, i < 3 ? -44 : 0))),
);
/** Two who think that nobody hears them up there. */
export const couple = picture([5, 12].map((seed, i) => one(seed, { mood: 'love' }, i ? 34 : -34, 0)).join('') + at(0, -196, prop('red-heart', 40)));
/**
 * Picked by seed plus place, so neighbours in a row have different moods.
 */
const MOODS = ['bored', 'happy', 'sleepy', 'puzzled', 'laughing'] as const;
/** And from the front, in a queue for something. */
export const queue = [21, 30, 44].map((seed) =>
  picture(
    times(6, (i) =>
      one(seed + i, { mood: MOODS[(seed + i) % MOODS.length] ?? 'bored' }, -64 + (i % 3) * 60 - Math.floor(i / 3) * 28, i < 3 ? -50 : 0),
    ),
  ),
);

/** They have heard her, all of them. */
export const flock = [2, 9, 16].map((seed) =>
  picture(
    times(6, (i) =>
      at(
        -300 + i * 120,
        0,
        person(visitor(seed + i, 'yellow'), { pose: i % 2 ? 'wave' : 'stand', mood: i % 3 ? 'laughing' : 'happy', grounded: false }),
        1,
      ),
    ),
  ),
);

/**
 * The dark copy lies 4 lower and shows as a shadow under the crown. The peak points to the right.
 */
const capArt =
  path('M-40 6Q-42 -34 0 -36T40 6Z', yellow.dark) +
  path('M-40 2Q-42 -38 0 -40T40 2Z', yellow.base) +
  path('M-46 2Q0 -14 58 4Q66 14 52 14Q0 4 -44 12Z', yellow.dark) +
  dot(0, -40, 5, yellow.dark);
export const cap = picture(capArt);
/**
 * Mirrored top to bottom, so the cap is open above and can hold something.
 */
const turned = at(0, 0, capArt, [1, -1]);
/**
 * Fits art into a field of 32 with its middle at 16, 16. Shrunk by 32 / size and shown at that
 * size, it comes out as large as it was drawn. The grip is a little below the middle.
 */
const held = (art: Svg, size = 90): Held => ({ art: at(16, 16, art, 32 / size), size, grip: [16, 20] });
/**
 * The coins come first, so the cap hides their lower part and they seem to lie in it.
 */
export const coins = held(times(5, (i) => dot(-24 + i * 12, -12 - (i % 2) * 9, 11, i % 2 ? yellow.light : yellow.dark)) + turned);
export const plate = held(at(-14, -24, prop('dumpling', 34)) + at(16, -26, prop('oden', 38)) + turned);
export const glove = held(at(0, -26, prop('roasted-sweet-potato', 56)) + turned);
/**
 * Drawn and shown at 84, so it fills its field.
 */
export const ticket = held(prop('ticket', 84), 84);
/** Hired with the robe. */
const fan: Held = { art: at(16, 16, thingPicture('silkFan').svg(), 32 / 230), size: 230, grip: [16, 28] };
/**
 * Seed 8 wears red, seed 23 teal. Both hold the fan in the hand called R.
 */
export const servants = [8, 23].map((seed) =>
  picture(person({ ...visitor(seed, seed % 2 ? 'teal' : 'red'), hold: { R: fan } }, { pose: 'wave', mood: 'bored' })),
);

// The characters for the flags, whose words reach write only as an argument.
lettering('到站叫我说过一遍等红薯熟十块嘘散会朕在票呢哦此游的吃完就：，。！？…');
/** It hangs there for good, to the right of its pole or to the left. */
export const flag = (words: string, isLeft = false) => {
  // 30 for each character, as large as they are written, and 28 to spare: four characters make a
  // flag of 148.
  const w = words.length * 30 + 28;
  // Turns the cloth to the other side by its sign. The words are only moved and not mirrored, so
  // they can be read on both sides.
  const to = isLeft ? -1 : 1;
  // The notch is cut 14 deep into the free end, so the words are centred 4 nearer to the pole: at
  // 70 for a flag of 148.
  return picture(
    line('M0 0V-78', walnut.dark, 7) +
      path(`M0 -80H${to * w}L${to * (w - 14)} -54L${to * w} -28H0Z`, yellow.dark) +
      path(`M0 -84H${to * w}L${to * (w - 14)} -58L${to * w} -32H0Z`, yellow.light) +
      write(to * (w / 2 - 4), -58, words, { size: 30, fill: red.dark }),
  );
};

export const cloth = picture(
  oval(0, 0, 150, 36, red.dark) +
    oval(0, -4, 148, 34, white.light) +
    times(5, (i) => box(-110 + i * 48, -34, 22, 60, red.light, 4, 'opacity=".6"')) +
    at(72, -22, prop('bento-box', 54)) +
    at(-96, -18, prop('rice-ball', 40)),
);
/**
 * The fires come after the rim and the potato after the fires, so that it lies in front of them.
 */
export const embers = picture(
  path('M-44 0L-54 -44H54L44 0Z', ink.base) +
    box(-60, -52, 120, 12, ink.dark, 5) +
    at(-16, -74, prop('fire', 60)) +
    at(22, -70, prop('fire', 48)) +
    at(0, -58, prop('roasted-sweet-potato', 40)),
);
/**
 * Four characters of 46 have their middles at -69, -23, 23 and 69. The red ring is centred on 69
 * and so marks the last one, the wrong word.
 */
export const graffiti = picture(
  path('M-104 0L-94 -128Q-40 -150 40 -140L100 -120L108 0Z', grey.dark) +
    path('M-98 0L-88 -122Q-40 -142 36 -134L90 -116L96 0Z', grey.light) +
    write(0, -66, '到此一由', { size: 46, fill: grey.deep }) +
    line('M40 -66a29 29 0 1 0 58 0a29 29 0 1 0 -58 0', red.base, 7),
);
/**
 * Both signs share this board, so when the look changes from four to five only the number seems to
 * change.
 */
const board = (words: Svg): Svg =>
  line('M0 0V-90', walnut.dark, 9) + box(-98, -166, 196, 84, wood.dark, 8) + box(-98, -170, 196, 82, wood.light, 8) + words;
export const four = picture(
  board(write(0, -148, '此处还需', { size: 30, fill: walnut.deep }) + write(0, -110, '4小时', { size: 38, fill: red.dark })),
);
export const five = picture(
  board(write(0, -148, '此处还需', { size: 30, fill: walnut.deep }) + write(0, -110, '5小时', { size: 38, fill: red.dark })),
);
/** So high that it can be read between his cap and the emperor's. */
export const checks = picture(
  line('M0 0V-260', walnut.dark, 9) +
    box(-60, -332, 120, 80, wood.dark, 8) +
    box(-60, -336, 120, 78, wood.light, 8) +
    write(0, -297, '检票', { size: 48, fill: blue.dark }),
);
export const stand = picture(
  box(-64, -70, 128, 74, wood.dark, 6) +
    box(-64, -74, 128, 74, wood.base, 6) +
    box(-64, -42, 128, 6, wood.dark) +
    write(0, -56, '导游', { size: 28, fill: cream.light }),
);
/**
 * The foot is at y 0, like that of the tower and the stand, so all of them can be placed by where
 * they stand.
 */
export const cabin = picture(
  box(-62, -222, 124, 226, blue.dark, 8) +
    box(-62, -226, 124, 224, blue.base, 8) +
    box(-46, -176, 92, 168, sky.base, 5) +
    dot(34, -92, 6, yellow.base) +
    write(0, -200, '厕所', { size: 32, fill: white.light }) +
    times(3, (i) => box(-24, -160 + i * 12, 48, 6, sky.dark, 3)),
);
/**
 * The grip is given after the spread and replaces the one from held.
 */
export const megaphone: Held = { ...held(prop('megaphone', 110), 110), grip: [20, 20] };
/**
 * The seed comes from the length of the name: 42 for banana, 35 for brick. Another name may
 * therefore bring another face.
 */
const seller = (name: 'banana' | 'brick', as: Partial<Look>) =>
  picture(person(extra(name.length * 7, { age: 'adult', ...as }), { mood: 'happy', pose: 'wave', hold: { R: name } }));
export const bananas = seller('banana', { hat: 'cap', dyes: { trim: 'green' } });
/**
 * The helmet is sewn to the look and not a hat of its own, over short hair.
 */
export const builder = seller('brick', {
  sex: 'm',
  hair: 'short',
  sewn: [{ bone: 'fringe', art: at(0, -104, prop('rescue-workers-helmet', 116)), isHigh: true }],
});
