/** Pots to live in. A body goes from the belt at (0, 0) up to the chin, a lid from the chin up over the head. */
import { picture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import { SKIN, TONES, type Tone } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, times } from 'art/svg';
import { write } from 'art/text';

const { yellow, violet, wood, walnut, red, orange, ink, grey, green, sand, white, sky, pink, coral } = TONES;

/**
 * The handles come first, so that the bowl covers their ends; the rim, from -156 to -130, then
 * hides the bowl's upper edge at -140. The darker path repeats the right outline of the bowl and
 * shades it without spilling over, so the two have to be reshaped together. The lid has its own
 * origin because InPot moves it apart from the body.
 */
export const tureen = {
  body: picture(
    pair(line('M118 -104Q172 -110 158 -66T108 -46', yellow.dark, 18)) +
      path('M-134 -140H134Q134 -20 64 22H-64Q-134 -20 -134 -140Z', yellow.base) +
      path('M60 -140H134Q134 -20 64 22H10Q76 -30 60 -140Z', yellow.dark) +
      box(-144, -156, 288, 26, yellow.light, 13) +
      line('M-104 -110Q-104 -40 -60 -8', white.light, 11, 'opacity=".7"') +
      at(0, -62, prop('fleur-de-lis', 64)),
  ),
  lid: picture(
    path('M-130 6Q-126 -132 0 -136T130 6Z', yellow.base) +
      path('M40 -130Q130 -100 130 6H70Q90 -80 40 -130Z', yellow.dark) +
      dot(0, -148, 20, yellow.light) +
      line('M-96 -20Q-86 -90 -40 -108', white.light, 10, 'opacity=".7"'),
  ),
} as const;
/**
 * The flowers go from -72 to 72 and alternate between -56 and -76. On the lid the fringe is drawn
 * before the dome: its points reach 26 and the dome ends at 6, so just the tips hang out. They
 * turn from 18 to -18 degrees, the middle one by 0, and fan out evenly.
 */
export const teapot = {
  body: picture(
    path('M110 -70Q190 -70 176 -150L206 -170L150 -176Q150 -110 104 -110Z', violet.dark) +
      line('M-112 -120Q-190 -130 -176 -70T-104 -30', violet.dark, 22) +
      path('M-84 -146H84Q156 -110 130 -40Q110 22 50 24H-50Q-110 22 -130 -40Q-156 -110 -84 -146Z', violet.base) +
      path('M50 -146H84Q156 -110 130 -40Q110 22 50 24H0Q96 -40 50 -146Z', violet.dark) +
      times(5, (i) => at(-72 + i * 36, -56 - (i % 2) * 20, dot(0, 0, 11, pink.light) + dot(0, 0, 4, yellow.base))),
  ),
  lid: picture(
    times(7, (i) => at(-84 + i * 28, 0, path('M-9 -4L0 26L9 -4Z', coral.base), 1, (i - 3) * -6)) +
      path('M-106 6Q-100 -126 0 -130T106 6Z', violet.base) +
      path('M36 -124Q104 -96 106 6H60Q74 -76 36 -124Z', violet.dark) +
      dot(0, -142, 17, yellow.base),
  ),
} as const;
/** Dumplings come in it as a rule. */
export const steamer = {
  body: picture(
    [0, 1]
      .map(
        (i) =>
          box(-130, -72 - i * 82, 260, 78, i ? wood.base : wood.light, 12) +
          box(-136, -24 - i * 82, 272, 22, wood.dark, 9) +
          times(7, (k) => line(`M${-108 + k * 36} ${-66 - i * 82}v40`, wood.dark, 5)),
      )
      .join('') + line('M-92 16H92', wood.dark, 14),
  ),
  lid: picture(
    path('M-150 8Q-140 -130 0 -136T150 8Z', ink.dark) +
      path('M50 -128Q146 -90 150 8H90Q100 -80 50 -128Z', ink.deep) +
      line('M-106 -24Q-92 -92 -40 -108', grey.base, 10) +
      pair(line('M140 -6Q186 -20 170 20', grey.dark, 12)),
  ),
} as const;
/**
 * The right claw; pair in the body makes the left one. Its root at about x 100 goes under the
 * shell, which is drawn after it. It belongs to the body, so it sinks with it when the lid goes
 * up.
 */
const claw = path('M100 -70Q150 -96 166 -140Q140 -160 150 -196Q190 -190 196 -160Q214 -184 232 -176Q236 -130 196 -118Q170 -60 110 -40Z', red.dark);
/**
 * The three grooves lie 38 apart and get shorter with the shell, from 140 to 120 to 100. The eyes
 * are part of the lid and rise with it. The spots on it follow its curve, as Math.abs gives -32,
 * -46, -60, -46, -32.
 */
export const crab = {
  body: picture(
    pair(claw) +
      path('M-140 -120Q0 -180 140 -120Q150 -20 70 22H-70Q-150 -20 -140 -120Z', orange.base) +
      times(3, (i) => line(`M${-70 + i * 10} ${-100 + i * 38}Q0 ${-80 + i * 38} ${70 - i * 10} ${-100 + i * 38}`, orange.dark, 7)),
  ),
  lid: picture(
    pair(line('M44 -110V-158', red.dark, 12) + dot(44, -170, 22, white.light) + dot(44, -168, 10, ink.deep)) +
      path('M-156 8Q-150 -128 0 -132T156 8Q0 34 -156 8Z', red.base) +
      path('M60 -124Q150 -90 156 8Q130 16 96 20Q110 -70 60 -124Z', red.dark) +
      times(5, (i) => dot(-80 + i * 40, -60 + Math.abs(i - 2) * 14, 9, orange.light)),
  ),
} as const;
/** One does not eat before the picture has been taken. */
export const camera = {
  body: picture(
    path('M-110 -150H110Q128 -60 134 20Q100 36 66 20T0 22T-66 20T-134 20Q-128 -60 -110 -150Z', ink.deep) +
      [-60, 0, 60].map((x) => line(`M${x * 0.8} -130Q${x * 1.2} -60 ${x * 1.3} 8`, ink.dark, 9)).join(''),
  ),
  lid: picture(
    box(-112, -140, 224, 150, walnut.base, 14) +
      box(-112, -140, 224, 22, walnut.light, 8) +
      pair(box(92, -130, 12, 130, yellow.dark, 4)) +
      dot(0, -58, 58, yellow.dark) +
      dot(0, -58, 46, ink.deep) +
      dot(0, -58, 28, sky.dark) +
      dot(-12, -72, 9, white.light) +
      box(-20, -168, 40, 30, yellow.dark, 6),
  ),
} as const;
/**
 * The grooves lean inwards as the sides do: one from x 66 ends at 55.44. The label comes after
 * them so that they do not cross the writing, and the rim, from -164 to -138, hides the bin's
 * upper edge at -150.
 */
export const bin = {
  body: picture(
    path('M-118 -150H118L96 24H-96Z', green.dark) +
      [-66, -22, 22, 66].map((x) => line(`M${x} -126L${x * 0.84} 4`, green.deep, 9)).join('') +
      box(-60, -62, 120, 50, white.light, 8) +
      write(0, -37, '等位', { size: 38, fill: green.deep }) +
      box(-128, -164, 256, 26, green.base, 10),
  ),
  lid: picture(
    path('M-126 6Q-120 -110 0 -114T126 6Z', green.base) +
      path('M46 -106Q122 -80 126 6H80Q86 -70 46 -106Z', green.dark) +
      box(-32, -132, 64, 24, green.deep, 9) +
      at(-86, -74, prop('bone', 66, 30)),
  ),
} as const;
/** Upside down, so it has no lid; (0, 0) is its rim, and the head is in it. */
export const tub = picture(
  path('M-96 -190H96L76 0H-76Z', pink.base) +
    times(4, (i) => path(`M${-92 + i * 48} -186h24l-4 182h-16Z`, white.light)) +
    box(-104, -206, 208, 30, pink.dark, 12) +
    pair(path('M50 -206Q60 -250 84 -206Z', sand.light)) +
    dot(-40, -214, 30, sand.light) +
    dot(34, -218, 34, pink.light),
);

/**
 * The outer prongs are one curve that meets the handle at -40; the middle one carries straight on.
 * It has a name of its own because the shrimp is stuck on it as well, and an object cannot use its
 * own entries while it is being built.
 */
const fork = line('M0 40V-40', grey.light, 10) + line('M-17 -88V-56Q-17 -40 0 -40T17 -56V-88M0 -88V-40', grey.light, 9);
/**
 * All are drawn around the point where they are held, with most of the drawing above it. hand puts
 * that point at (far + 2, -118) and paints the fist afterwards at (far, -110), so the fingers
 * close over it: at 204 that is 206 and 204, for the slip at 156 it is 158 and 156. A new entry
 * here can be asked for by its key at once, since the type of holds is taken from this table.
 */
const HELD = {
  fork,
  /** The largest one of the dish. */
  shrimp: fork + at(0, -100, prop('shrimp', 124)),
  plate: at(0, -30, oval(0, 0, 60, 18, white.light) + oval(0, -2, 40, 10, sky.light)),
  slip: at(
    0,
    -40,
    box(-36, -48, 72, 96, white.light, 5) + write(0, -16, '999', { size: 38, fill: red.base }) + line('M-22 14H22M-22 30H12', grey.base, 5),
  ),
} as const;
/** An arm that comes out of the pot, with what it needs; it reaches so far. */
export const hand = (sleeve: Tone, holds: keyof typeof HELD, far = 204) =>
  picture(
    line(`M90 -60L${far - 18} -100`, TONES[sleeve].dark, 34) +
      line(`M90 -64L${far - 24} -102`, TONES[sleeve].base, 24) +
      at(far + 2, -118, HELD[holds]) +
      dot(far, -110, 21, SKIN.fair),
  );

/** He has dressed for this evening. */
export const bow = sewnOn('face', at(0, 10, pair(path('M0 0L30 -16V16Z', red.base)) + dot(0, 0, 7, red.dark)), true);
