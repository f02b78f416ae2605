/*
 * Draws the old car as layers of SVG strings and stacks them as named sprites in one node tree. In
 * the strings y grows downwards and later shapes cover earlier ones, so the order of the joins
 * matters. The flag isDone picks the looks that are active at first; later ones are switched by
 * node name from controller.ts, which makes the names part of the contract. Tyres and wheel covers
 * stay outside the bodywork node, so they keep still while the body wobbles.
 */
import { picture } from 'art';
import { TONES, type Tone } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { type Clip, ClipPlayer, type Markup, Sprite } from 'engine';

const { grey, ink, white, cream, sand, red, coral, sky, lime, walnut, wood, yellow, pink } = TONES;

/**
 * Shared by the old coat and the new one: both have the same outline, so swapping coral for red
 * moves nothing. The window and its gleam keep their own colours.
 */
const body = (tone: Tone): Svg => {
  const c = TONES[tone];
  return (
    path('M-98 -122Q-88 -232 -66 -240Q0 -256 66 -240Q88 -232 98 -122Z', c.base) +
    path('M-80 -132Q-72 -216 -56 -222Q0 -234 56 -222Q72 -216 80 -132Z', sky.light) +
    path('M-66 -140L-34 -222L-8 -226L-44 -140Z', white.light, 'opacity=".6"') +
    path('M-146 -24Q-156 -128 -96 -132Q0 -150 96 -132Q156 -128 146 -24Z', c.base) +
    path('M-50 -138Q0 -150 50 -138L64 -84Q0 -96 -64 -84Z', c.dark)
  );
};
const patches =
  at(-112, -66, box(-20, -14, 40, 28, sand.base, 4) + line('M-14 -8h28M-14 8h28', wood.dark, 3, 'stroke-dasharray="5 6"'), 1, -12) +
  at(108, -46, box(-18, -12, 36, 24, sky.base, 4), 1, 14);

/** A tyre that looks to the side, as the feet of old men do. */
const tyre = (high: number): Svg => oval(0, -high, 46, high, ink.deep) + oval(0, -high, 30, high * 0.66, ink.base);
/**
 * Each oval is centred its own half height above the ground, so a tyre grows upwards only: from 26
 * units high at 13 to 68 at 34, with its foot in place.
 */
const tyres = (left: number, right: number): Svg => at(-116, 12, tyre(left)) + at(116, 12, tyre(right));
/**
 * The keys become sprite names, which showOnly picks from. After the first of pump and battery,
 * whichever it is, 'half' shows the right tyre full and the left one flat.
 */
const TYRES = { flat: tyres(13, 13), half: tyres(13, 34), full: tyres(34, 34) };
/**
 * Placed around x 116 like the right tyre, so whatever is drawn here must be centred on zero.
 */
const discs = (draw: Svg): Svg => pair(at(116, -22, draw));
/** Of pans: each has its handle. */
const lids = discs(
  oval(0, 0, 33, 29, grey.dark) + oval(0, 0, 27, 23, sky.light) + box(-17, -7, 34, 15, red.dark, 7) + box(-17, -9, 34, 13, red.base, 6),
);
/** On the floor, where one sees from the side what they are. */
const lyingLids = discs(
  path('M-40 20Q-36 -20 0 -22Q36 -20 40 20Z', sky.light) +
    path('M-40 20Q-36 -20 -14 -21Q-24 -8 -24 20Z', white.light) +
    box(-46, 16, 92, 11, grey.dark, 5) +
    box(-5, -32, 10, 14, grey.dark) +
    box(-17, -42, 34, 15, red.base, 7),
);
const star = times(5, (i) => at(0, 0, path('M-4 -6L0 -18L4 -6Z', grey.dark), 1, i * 72)) + dot(0, 0, 6, yellow.base);
const chrome = discs(oval(0, 0, 29, 25, white.dark) + oval(0, 0, 23, 19, white.light) + star);

/**
 * The dark disc is larger and sits two units lower, so its edge shows one unit at the top and five
 * at the bottom, like a shadow.
 */
const rim = (x: number): Svg => dot(x, -106, 45, grey.dark) + dot(x, -108, 42, white.dark);
/**
 * The sign pulls the pupil eight units towards the nose on either side: the eye at -88 looks from
 * -80, the one at 88 from 80.
 */
const open = (x: number): Svg =>
  rim(x) + dot(x, -108, 35, white.light) + dot(x - Math.sign(x) * 8, -104, 16, ink.deep) + dot(x - Math.sign(x) * 8 - 5, -111, 5, white.light);
/**
 * The curve's middle point lies below its ends, so the lid sags in sleep; in happy it lies above
 * them, and the line becomes an arch.
 */
const shut = (x: number): Svg => rim(x) + dot(x, -108, 35, coral.light) + line(`M${x - 30} -100Q${x} -84 ${x + 30} -100`, ink.deep, 6);
const happy = (x: number): Svg => rim(x) + dot(x, -108, 35, yellow.light) + line(`M${x - 24} -98Q${x} -132 ${x + 24} -98`, ink.deep, 9);
/**
 * The keys serve as sprite names and as the type Eyes, so a new look added here is at once drawn
 * and allowed in controller.ts.
 */
const EYES = { shut: shut(-88) + shut(88), one: shut(-88) + open(88), open: open(-88) + open(88), bliss: happy(-88) + happy(88) };
export type Eyes = keyof typeof EYES;

const nose =
  path('M-13 -128Q0 -136 13 -128Q16 -96 26 -74Q20 -54 0 -54Q-20 -54 -26 -74Q-16 -96 -13 -128Z', '#ffc79a') +
  oval(-7, -80, 6, 9, white.light, 'opacity=".6"');
const gap = path('M-44 -50H44Q40 -26 0 -26Q-40 -26 -44 -50Z', walnut.deep) + box(10, -50, 11, 13, cream.dark, 3);
/**
 * The twelve teeth are longest in the middle: 30 less 2.4 for each step from 5.5 gives 16.8 at the
 * ends and 28.8 for the two in the centre.
 */
const teeth =
  path('M-62 -56Q0 -42 62 -56Q60 -14 0 -12Q-60 -14 -62 -56Z', walnut.deep) +
  times(12, (i) => box(-55 + i * 9.4, -49 + 2 * Math.sin((i / 11) * Math.PI), 7, 30 - Math.abs(i - 5.5) * 2.4, white.light, 3));
const beard =
  path('M-92 -30Q-62 -48 0 -34Q62 -48 92 -30Q104 -2 74 6Q72 28 44 22Q30 46 0 34Q-30 46 -44 22Q-72 28 -74 6Q-104 -2 -92 -30Z', white.light) +
  line('M-50 -14Q-44 4 -52 14M0 -16Q4 8 -2 22M50 -14Q44 4 52 14', white.dark, 5);
const tufts = pair(path('M78 -206Q106 -236 116 -212Q138 -214 124 -190Q134 -168 96 -168Z', white.light));

const leaf = (x: number, y: number, turn: number, tone: Tone): Svg => at(x, y, path('M0 0Q-14 -12 0 -32Q14 -12 0 0Z', TONES[tone].base), 1, turn);
const nest =
  path('M-48 -240Q-44 -270 0 -268Q44 -270 48 -240Q0 -222 -48 -240Z', wood.dark) +
  line('M-52 -250L-10 -240M-36 -264L20 -246M10 -262L54 -252', walnut.base, 5) +
  oval(-12, -272, 13, 16, sky.light) +
  oval(14, -272, 13, 16, sky.light) +
  leaf(-74, -216, -50, 'orange') +
  leaf(72, -224, 40, 'yellow') +
  leaf(-96, -134, -80, 'orange') +
  leaf(104, -140, 70, 'lime');
const dust = oval(-40, -148, 46, 9, sand.dark, 'opacity=".55"') + oval(54, -144, 38, 8, sand.dark, 'opacity=".55"');
/**
 * The frill follows half a sine wave, so it rises by up to 16 units towards the middle. The foam
 * is scattered by a remainder: 0, 17, 8, 25 and so on, which looks random but is the same at every
 * drawing.
 */
const showerCap =
  path('M-92 -214Q-96 -300 0 -302Q96 -300 92 -214Q0 -244 -92 -214Z', pink.base) +
  times(5, (i) => dot(-56 + i * 28, -266 + (i % 2) * 18, 8, white.light)) +
  times(8, (i) => dot(-88 + i * 25, -216 - 16 * Math.sin((i / 7) * Math.PI), 13, pink.light)) +
  times(7, (i) => dot(-122 + i * 41, -128 - ((i * 17) % 26), 11 + (i % 3) * 4, white.light, 'opacity=".9"'));
const gull =
  path('M-30 0Q-34 -36 0 -38Q28 -38 34 -8Q10 8 -30 0Z', white.light) +
  dot(24, -44, 15, white.light) +
  path('M36 -48l18 6l-18 5Z', yellow.dark) +
  dot(28, -48, 3, ink.deep) +
  line('M-2 2v14M10 2v14', yellow.dark, 4) +
  path('M-34 -8Q-14 -32 14 -22Q0 2 -34 -8Z', grey.light);
const shine =
  path('M-62 -236Q0 -252 62 -236L52 -226Q0 -238 -52 -226Z', white.light) +
  [-70, 74].map((x, i) => at(x, -232 - i * 16, path('M0 -26L6 -6L26 0L6 6L0 26L-6 6L-26 0L-6 -6Z', white.light))).join('') +
  at(6, -262, gull);
const weeds = pair(
  line('M134 -30Q156 -70 148 -98M126 -26Q166 -46 172 -74M112 -214Q138 -236 132 -262', lime.dark, 8) + dot(148, -100, 8, yellow.base),
);
const ticket = (x: number, y: number, turn: number): Svg =>
  at(x, y, box(-22, -16, 44, 32, cream.light, 3) + box(-22, -16, 44, 9, red.base, 3) + line('M-13 2h26M-13 9h18', grey.dark, 3), 1, turn);
/**
 * The slanting line is added last, so it lies across the tickets and seems to hold them.
 */
const tickets = ticket(-44, -174, -10) + ticket(10, -188, 8) + ticket(44, -164, -4) + line('M-70 -138L-14 -196', ink.deep, 5);
/**
 * Centred on its knot, so that it can be worn here and also lie about as a thing of its own in
 * garage.ts.
 */
export const tie = (): Svg =>
  path('M-6 -2Q-56 -38 -84 -30V30Q-56 38 -6 2Z', red.base) +
  path('M6 -2Q56 -38 84 -30V30Q56 38 6 2Z', red.base) +
  times(3, (i) => dot(-62 + i * 18, -8 + (i % 2) * 16, 6, white.light) + dot(62 - i * 18, -8 + (i % 2) * 16, 6, white.light)) +
  box(-15, -17, 30, 34, red.dark, 9);

interface Plan {
  name: string;
  /** As he looks after ten things. */
  isDone?: boolean;
  /**
   * Position and scale are not named in Car; they reach the outer node through the rest of the
   * properties.
   */
  x?: number;
  y?: number;
  scale?: number;
  /** Of his body, and of himself. */
  clips?: Readonly<Record<string, Clip>>;
  /**
   * Played on the outer node, while clips move the bodywork, so he can drive up and be shaken
   * without one clip overwriting the other.
   */
  drives?: Clip;
  /**
   * Put last into the bodywork, so they move with it, as the crown does in the ending.
   */
  children?: Markup;
}
/** 老爷车 is what a vintage car is called. This one is a grandfather. */
export const Car = ({ name, isDone = false, clips = {}, drives, children, ...place }: Plan): Markup => (
  <node name={name} {...place} width={300} height={312} anchorY={0}>
    {drives && <ClipPlayer clips={{ drives }} />}
    <node name="mouth" y={60} />
    <node name="tyres">
      {Object.entries(TYRES).map(([look, art]) => (
        <Sprite name={look} picture={picture(art)} active={look === (isDone ? 'full' : 'flat')} />
      ))}
    </node>
    <node name="bodywork">
      <ClipPlayer {...{ clips }} usual="breathe" auto />
      <Sprite name="e_8" picture={picture(weeds)} active={!isDone} />
      <Sprite picture={picture(tufts)} />
      <node name="paintwork">
        <Sprite name="s_4" picture={picture(body('coral') + patches)} active={!isDone} />
        <Sprite name="e_4" picture={picture(body('red'))} active={isDone} />
      </node>
      <Sprite name="e_10" picture={picture(tickets)} active={!isDone} />
      <Sprite name="s_3" picture={picture(dust + nest)} active={!isDone} />
      <Sprite name="e_3" picture={picture(showerCap)} active={false} />
      <Sprite name="e_5" picture={picture(shine)} active={isDone} />
      <node name="eyes">
        {Object.entries(EYES).map(([look, art]) => (
          <Sprite name={look} picture={picture(art)} active={look === (isDone ? 'open' : 'shut')} />
        ))}
      </node>
      <Sprite name="gap" picture={picture(gap)} active={!isDone} />
      <Sprite name="teeth" picture={picture(teeth)} active={isDone} />
      <Sprite picture={picture(nose)} />
      <Sprite name="beard" picture={picture(beard)} />
      <Sprite name="e_7" picture={picture(tie())} y={-26} active={isDone} />
      {children}
    </node>
    <Sprite name="s_9" picture={picture(lids)} active={!isDone} />
    <Sprite name="lids" picture={picture(lyingLids)} active={false} />
    <Sprite name="e_9" picture={picture(chrome)} active={isDone} />
  </node>
);
