import { picture } from 'art/pictures';
import type { Svg } from 'art/svg';
import { type Markup, type NodeFields, Sprite } from 'engine';
import { stretched } from './stretched';

export interface Area extends Omit<NodeFields, 'width' | 'height' | 'anchorX' | 'anchorY'> {
  /** Size of the body, without its shadow. */
  w: number;
  h: number;
  children?: Markup;
}

/** Between its corners, a surface is drawn this wide and high. */
const MIDDLE = 16;

/** A surface of any size around (0, 0): drawn once, and stretched between its corners, which reach `corner` inwards. */
export const surface = (corner: number, draw: (w: number, h: number) => Svg): ((area: Area) => Markup) => {
  const size = 2 * corner + MIDDLE;
  const one = picture(draw(size, size));
  return ({ w, h, ...node }) => {
    const fields = stretched(one, { w: size, h: size }, { w, h }, corner);
    return <Sprite {...node} {...fields.sprite} {...fields.node} picture={one} />;
  };
};
