/** What there is in a hotel where it haunts. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, dot, line, oval, pair, path, type Svg } from '../svg';

/**
 * Draws a tall wall pillar with a framed portrait and a burning candle, in three variants. HOTEL
 * picks the colours, face turns them into a portrait, and pillar paints that over its picture
 * ground. Portrait, frame and candle share one set of fixed coordinates, measured up from the
 * floor, so they have to be moved together.
 */
const { violet, pink, yellow, cream, ink, white, walnut } = TONES;

const face = (hair: string, skin: string, dress: string): Svg =>
  path('M-64 -480Q-58 -548 0 -548Q58 -548 64 -480Z', dress) +
  oval(0, -594, 42, 52, skin) +
  path('M-48 -590Q-56 -662 0 -662Q56 -662 48 -590Q30 -628 0 -626Q-30 -628 -48 -590Z', hair) +
  pair(dot(17, -594, 13, white.light) + dot(14, -594, 6, ink.deep)) +
  line('M-12 -562Q0 -556 12 -562', ink.deep, 4);

/**
 * Built once and shared by all three looks. Its lower tip at y = -394 is the top of the candle.
 */
const flame = glow(dot(0, -412, 60, yellow.light, 'opacity=".3"') + path('M0 -456Q24 -414 0 -394Q-24 -414 0 -456Z', yellow.light));

/** Stands out from the wall, as high as the ceiling; on it hang somebody who is watching, and a candle. */
const pillar = ({ a, b }: Brush, portrait: Svg): Svg =>
  box(-110, -1060, 220, 1060, a.deep) +
  box(-98, -1060, 196, 1060, a.dark) +
  box(-118, -44, 236, 44, a.base, 4) +
  box(-118, -276, 236, 26, a.base, 4) +
  box(-90, -710, 180, 246, b.dark, 10) +
  box(-90, -710, 180, 236, b.base, 10) +
  box(-72, -692, 144, 202, mix(violet.deep, pink.deep, 0.4)) +
  portrait +
  box(-11, -394, 22, 56, cream.light, 3) +
  path('M-44 -340H44L24 -318H-24Z', b.base) +
  flame;

export const HOTEL = {
  ancestor: piece({
    w: 236,
    h: 1060,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: {
      lady: (q) => pillar(q, face(white.dark, TONES.mint.light, TONES.red.dark)),
      // The moustache is joined on after the face, so it lies over the skin.
      sir: (q) => pillar(q, face(ink.dark, TONES.sky.light, TONES.teal.dark) + line('M-26 -570Q0 -586 26 -570', ink.dark, 9)),
      uncle: (q) => pillar(q, face(mix(walnut.dark, TONES.orange.dark, 0.5), TONES.lime.light, violet.base)),
    },
  }),
};
