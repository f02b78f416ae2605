/*
 * Wraps a Figure so that it wears the pass on its chest and has the zombie skin. The skin is set
 * after the caller's look is spread, so a look can't change it.
 */
import { Figure, Worn } from 'art/components';
import { type Markup, type NodeFields, Sprite } from 'engine';
import * as art from './drawings';

interface Plan extends NodeFields, Partial<Pick<Figure, 'mood' | 'pose' | 'look' | 'hold' | 'shadow' | 'facing'>> {
  who: Figure['who'];
  children?: Markup;
}

/** Somebody from the office, in the middle of the night. */
export const Colleague = ({ look, children, ...figure }: Plan): Markup => (
  <Figure {...figure} look={{ ...look, skin: 'zombie' }}>
    <Sprite picture={art.pass} y={30}>
      <Worn on="chest" />
    </Sprite>
    {children}
  </Figure>
);
