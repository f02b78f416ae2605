import { dressed, type Hands, inHands } from 'art/components/dress';
import type { Figure } from 'art/components/Figure';
import type { Markup } from 'engine';
import type { Reaction } from 'kits/story/cues';

export type Side = 'left' | 'right';
export const other = (side: Side): Side => (side === 'left' ? 'right' : 'left');

/** What somebody puts on; the rest stays. */
export type Clothes = Omit<Figure['look'], 'hold'> & { readonly hold?: Exclude<Hands, string | null> };

/** One of the two things on a board. */
export interface Offer {
  readonly name?: string;
  /** What it adds to whoever gets it. */
  readonly wears?: Clothes;
  /** What is to be seen on the board, around (0, 0), if not just what it adds. */
  readonly shown?: Markup;
  /** A hidden node beside whoever gets it, which appears then. */
  readonly brings?: string;
  /** A node beside whoever gets it, which is gone then. */
  readonly hides?: string;
  /** What comes of it if it was the wrong one, just for fun: the next board comes meanwhile. */
  readonly joke?: Reaction;
  /** Whoever takes it has lost. */
  readonly isFatal?: boolean;
}

/** A board: the first of its things hangs on this side. */
export interface Step {
  readonly side: Side;
  readonly items: readonly [first: Offer, second: Offer];
  /** Until it has come, if it takes more time than others. */
  readonly seconds?: number;
  /** What happens when everybody has taken what they have met; the next board waits for it. */
  readonly ifRight?: Reaction;
  readonly ifWrong?: Reaction;
}

/** What somebody looks like with these clothes as well. Extras, colours, what is sewn on and things in the hands add up. */
export const withMore = (figure: Figure, { hold, extras = [], dyes, sewn, ...look }: Clothes): Pick<Figure, 'look' | 'hold'> => {
  const { who, costume, look: now } = figure;
  const worn = dressed({ who, costume, look: now, hold: null }).extras ?? [];
  return {
    look: {
      ...now,
      ...look,
      ...(dyes && { dyes: { ...now.dyes, ...dyes } }),
      ...(sewn && { sewn: [...(now.sewn ?? []), ...sewn] }),
      extras: [...worn.filter((one) => !extras.includes(one)), ...extras],
    },
    hold: hold ? (Object.assign({}, inHands(figure.hold), hold) as Hands) : figure.hold,
  };
};
