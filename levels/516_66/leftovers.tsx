import { Thing, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** Dinner: a bib, and a bowl that stands where a soldier carries it. */
export const Leftovers = ({ shown = false }): Markup => (
  <>
    <Sprite name="bib" picture={art.bib} y={14} active={shown}>
      <Worn on="chest" />
    </Sprite>
    <Thing name="bowl" of="bowl" look="noodles" y={92} scale={0.9} active={shown}>
      <Worn on="face" />
    </Thing>
  </>
);
