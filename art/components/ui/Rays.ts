/*
 * Draws see-through wedges around (0, 0), for use inside other drawings or as a component.
 */
import { TONES, type Tone } from 'art/palette';
import { dot, path, type Svg } from 'art/svg';
import { live } from './live';

/** Rays behind a prize, or a whole screen. */
export const rays = (r: number, colour: string = TONES.yellow.light, n = 12, by = 0.28): Svg =>
  Array.from({ length: n }, (_, i) => {
    // Twelve rays start 30 degrees apart and are 13.5 wide, so the gaps are slightly wider.
    const [a, b] = [(i * 2 * Math.PI) / n, ((i * 2 + 0.9) * Math.PI) / n];
    return path(`M0 0L${Math.cos(a) * r} ${Math.sin(a) * r}L${Math.cos(b) * r} ${Math.sin(b) * r}Z`, colour, `opacity="${by}"`);
  }).join('') + (r < 300 ? dot(0, 0, r * 0.5, colour, 'opacity=".2"') : '');

export const Rays = live<{ r: number; tone: Tone }>({ r: 200, tone: 'yellow' }, ({ r, tone }) => rays(r, TONES[tone].light));
