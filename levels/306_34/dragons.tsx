/** A family that was born to keep gold. */
import { Figure } from 'art/components';
import type { Look } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import { tail, wings } from './cave';

/**
 * The ending dresses its figures with this as well, so a change here shows there too. `satisfies`
 * checks it against `Look` and still keeps the exact values.
 */
export const DRAGON = { skin: 'zombie', hat: 'horns' } as const satisfies Partial<Look>;

/**
 * Place and size go to the outer node, so wings and tail move along; the rest is handed to the
 * figure. That one keeps the plain `name`, by which the controller finds it.
 */
interface Plan extends Partial<Pick<Figure, 'mood' | 'pose' | 'move' | 'hold' | 'costume' | 'facing'>> {
  name: string;
  who: 'mother' | 'father' | 'boy';
  x: number;
  y: number;
  scale: number;
  children?: Markup;
}
/** Wings and tail stay behind the back. */
export const Dragon = ({ name, x, y, scale, children, ...acting }: Plan): Markup => (
  <node name={`winged_${name}`} x={x} y={y} scale={scale}>
    <Sprite picture={wings} y={acting.who === 'boy' ? 110 : 170} scale={acting.who === 'boy' ? 0.8 : 1} />
    <Sprite picture={tail} x={-16} y={acting.who === 'boy' ? 44 : 80} />
    <Figure name={name} look={DRAGON} {...acting}>
      {children}
    </Figure>
  </node>
);
