/*
 * Draws a corridor's side door from a plan and a separate look, by day if no light is given;
 * `show` changes only the look, through `reveal`.
 */
import { sideDoor } from 'art/places';
import type { SideDoor as Plan, SideDoorLook } from 'art/places/corridor';
import { type Picture, redrawn } from 'engine';
import { Depicted } from './Depicted';
import type { Reveal } from './reveal';

/** A door in the side wall of a corridor. */
export class SideDoor extends Depicted {
  declare plan: Plan;
  declare look: SideDoorLook;

  protected override depict({ light = 'day' }: { light?: Parameters<typeof sideDoor>[1] | undefined }): Picture {
    // `look` comes after the spread, so it overrides any look in the plan, which stays unchanged.
    return sideDoor({ ...this.plan, look: this.look }, light).picture;
  }

  show(look: SideDoorLook, how?: Reveal): Promise<void> {
    return this.reveal(() => {
      this.look = look;
    }, how);
  }
}
redrawn(SideDoor, { plan: { side: 'left', far: 1.3 }, look: 'closed' });
