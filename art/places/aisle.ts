/** The far end of a wedding hall in which the lights are off. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { at, box, dot, line, pair, path, type Svg, times } from '../svg';
import { write } from '../text';

/**
 * Paints the end wall back to front as one string: cloth and folds, a band with swags and lamps
 * over it, then the open doorway and the round sign above. All is placed for a picture 720 wide;
 * `foot` is the floor line on which the door stands, and the sign moves along with it.
 */
const { violet, ink, pink, yellow, cream, red } = TONES;
const cloth = mix(violet.deep, ink.dark, 0.4);

const folds = times(12, (i) => path(`M${i * 62} -320h34V420h-34Z`, mix(cloth, violet.dark, 0.22)));
/**
 * Four of these, 180 apart, fill 720. The front curve hangs 13 less at its middle, so a rim of
 * `pink.deep` stays visible.
 */
const swag = (x: number): Svg =>
  path(`M${x} -10Q${x + 90} 96 ${x + 180} -10V-40H${x}Z`, pink.deep) + path(`M${x} -18Q${x + 90} 78 ${x + 180} -18V-40H${x}Z`, pink.dark);
const lamps = times(13, (i) => dot(i * 60, 92 + Math.sin((i * Math.PI) / 3) * 16, 7, i % 2 ? yellow.base : pink.base));

/** The door stands open, and whoever comes late is seen by all. */
export const hallEnd = (foot: number): Svg =>
  box(0, -340, 720, foot + 340, cloth) +
  folds +
  box(0, -340, 720, 316, mix(violet.deep, pink.deep, 0.4)) +
  times(4, (i) => swag(i * 180)) +
  glow(lamps) +
  at(
    360,
    foot,
    box(-84, -236, 168, 240, yellow.dark, 12) +
      glow(
        path('M-70 4V-160Q-70 -222 0 -222T70 -160V4Z', cream.light) + path('M-70 4V-160Q-70 -222 0 -222T70 -160V4Z', yellow.light, 'opacity=".5"'),
      ) +
      pair(path('M70 4V-190L104 -176V14Z', red.dark) + line('M80 -90v16', yellow.base, 6)),
  ) +
  glow(at(360, foot - 268, dot(0, 0, 46, red.dark) + write(0, 0, '囍', { size: 58, fill: yellow.light })));
