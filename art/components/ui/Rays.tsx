import { TONES, type Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { dot, path, type Svg } from 'art/svg';
import { type Markup, type NodeFields, Sprite } from 'engine';

/** Rays behind a prize, or a whole screen. */
export const rays = (r: number, colour: string = TONES.yellow.light, n = 12, by = 0.28): Svg =>
  Array.from({ length: n }, (_, i) => {
    const [a, b] = [(i * 2 * Math.PI) / n, ((i * 2 + 0.9) * Math.PI) / n];
    return path(`M0 0L${Math.cos(a) * r} ${Math.sin(a) * r}L${Math.cos(b) * r} ${Math.sin(b) * r}Z`, colour, `opacity="${by}"`);
  }).join('') + (r < 300 ? dot(0, 0, r * 0.5, colour, 'opacity=".2"') : '');

/** Rays wider than this are drawn smaller and stretched: nobody sees it, and a whole screen of them would be a huge picture. */
const LARGEST = 360;

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  /** How far they reach. */
  r?: number;
  tone?: Tone;
  children?: Markup;
}

export const Rays = ({ r = 200, tone = 'yellow', ...node }: Plan): Markup => (
  <Sprite {...node} keepsSize width={2 * r} height={2 * r} picture={picture(rays(Math.min(r, LARGEST), TONES[tone].light))} />
);
