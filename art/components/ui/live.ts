import type { Svg } from 'art/svg';
import { redrawn } from 'engine';
import { Drawn } from './Drawn';

/** A class with these fields, as markup and callers know it. */
export type Kind<Base, Plan> = { new (): Base & Plan; readonly ownsNode: true };

/** The present values of a piece's fields. */
export const planOf = <Plan extends object>(piece: object, usual: Plan): Plan =>
  Object.fromEntries(Object.keys(usual).map((key) => [key, piece[key as never]])) as Plan;

/**
 * A piece that is drawn from its own fields, and anew when one of them changes: `counter.text = '4/10'`.
 * `usual` names them all.
 */
export const live = <Plan extends object>(usual: Plan, draw: (plan: Readonly<Plan>) => Svg): Kind<Drawn, Plan> => {
  class Live extends Drawn {
    override preload(): void {
      this.art = draw(planOf(this, usual));
      super.preload();
    }
    override changed(field: string): void {
      if (!Object.hasOwn(usual, field)) super.changed(field);
      else if (this.life.preloaded) this.art = draw(planOf(this, usual));
    }
  }
  redrawn(Live, usual);
  return Live as never;
};
