import { TONES, type Tone } from 'art/palette';
import { rays } from 'art/ui/marks';
import { live } from './live';

/** Light behind a prize, or a whole screen. */
export const Rays = live<{ r: number; tone: Tone }>({ r: 200, tone: 'yellow' }, ({ r, tone }) => rays(r, TONES[tone].light));
