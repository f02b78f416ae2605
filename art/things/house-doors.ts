/** Front doors, as streets have them: smaller than those of rooms, and light falls out when they open. */
import { glow, LIGHTS, type Light } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, dot, flip, line, path, type Svg, times } from '../svg';

const paneOf = (light: Light, art: (colour: string) => Svg): Svg => (LIGHTS[light].lamps ? glow(art(TONES.yellow.light)) : art(TONES.sky.base));

const frame = ({ w, h }: Brush): Svg =>
  box(-w / 2 - 12, -h - 12, w + 24, h + 12, TONES.white.light, 8) + box(-w / 2 - 22, -10, w + 44, 12, TONES.grey.light, 3);

/** A hall with its own lamp, and the light that lies before the door. */
const hall = ({ w, h }: Brush): Svg =>
  glow(
    path(`M${-w / 2} 2H${w / 2}L${w * 0.8} 62H${-w * 0.8}Z`, TONES.yellow.light, 'opacity=".3"') +
      box(-w / 2, -h, w, h, TONES.orange.light, 4) +
      box(-w * 0.3, -h + 18, w * 0.6, h - 50, TONES.sand.light, 4) +
      path(`M${-w / 2} 0L${-w * 0.3} -32H${w * 0.3}L${w / 2} 0Z`, TONES.wood.base) +
      dot(0, -h + 34, 11, TONES.white.light),
  );

/** A leaf that stands open towards the street, hinged at the left. */
const ajar = ({ a, w, h }: Brush, reach: number): Svg =>
  path(`M${-w / 2} ${-h}l${-reach} -10V14l${reach} -14Z`, a.dark) +
  path(`M${-w / 2 - reach * 0.22} ${-h + 24}l${-reach * 0.56} -5v${h * 0.36}l${reach * 0.56} 2Z`, a.deep, 'opacity=".5"') +
  path(`M${-w / 2 - reach} ${-h - 10}h-6V14h6Z`, a.light);

export const HOUSE_DOORS = {
  houseDoor: piece({
    w: 96,
    h: 212,
    stand: 'door',
    tones: ['red', 'yellow'],
    looks: {
      closed: (q) =>
        frame(q) +
        box(-q.w / 2, -q.h, q.w, q.h, q.a.dark, 4) +
        paneOf(q.light, (glass) => box(-q.w / 2 + 14, -q.h + 16, q.w - 28, q.h * 0.35, glass, 6)) +
        box(-q.w / 2 + 14, -q.h * 0.48, q.w - 28, q.h * 0.37, q.a.deep, 6, 'opacity=".5"') +
        dot(q.w / 2 - 14, -q.h * 0.46, 7, q.b.base),
      open: (q) => frame(q) + hall(q) + ajar(q, q.w * 0.46),
    },
  }),
  gate: piece({
    w: 156,
    h: 228,
    stand: 'door',
    tones: ['red', 'yellow'],
    looks: {
      closed: ({ a, b, w, h }) =>
        box(-w / 2 - 8, -h - 8, w + 16, h + 8, a.deep, 6) +
        times(
          2,
          (i) =>
            box(-w / 2 + i * (w / 2 + 2), -h, w / 2 - 2, h, a.base, 4) +
            times(9, (k) => dot(-w / 2 + 18 + i * (w / 2 + 2) + (k % 3) * 19, -h + 22 + Math.floor(k / 3) * 26, 5, b.base)),
        ) +
        line('M-12 -106v.1M12 -106v.1', b.base, 16),
      open: (q) => box(-q.w / 2 - 8, -q.h - 8, q.w + 16, q.h + 8, q.a.deep, 6) + hall(q) + ajar(q, q.w * 0.3) + flip(ajar(q, q.w * 0.3)),
    },
  }),
} as const;
