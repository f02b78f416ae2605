import { Clothes, Prop } from 'art/components';
import { type Markup, partMarkup } from 'engine';
import type { Offer } from './offers';

/** Large enough to be known from afar. */
export const SIZE = 200;

/** What hangs on a board, in a light of its own. */
export const Shown = ({ shown, wears: { hold, ...look } = {} }: Offer): Markup => {
  const [thing] = Object.values(hold ?? {});
  if (shown) return shown;
  return thing ? partMarkup(Prop, { of: thing, size: SIZE, isCentred: true, light: 'day' }) : <Clothes of={look} size={SIZE} light="day" />;
};
