import { Icon2Scale } from 'kits/find/Icon2Scale';
import { SceneStory } from 'kits/find/SceneStory';
import { showOnly } from 'kits/story/looks';
import { write } from 'kits/story/write';
import { closes, opens } from './cab';

/** Seconds from one number on the display to the next. */
const STEP = 0.28;

/** A story that goes on with each opening of a lift: its doors are the curtain. */
export abstract class LiftStory extends SceneStory {
  /** The doors close here; after a ride past these floors they open there. */
  protected async ride(from: string | null, to: string, floors: readonly string[]): Promise<void> {
    void this.hush();
    if (from) await this.perform(closes(from));
    showOnly(this.find('scenes'), to);
    // No curtain hides the first picture: its slots have to be empty in that one, too.
    this.node.the(Icon2Scale).update();
    await this.pass(to, floors);
    await this.perform(opens(to));
  }
  /** The display counts, and the cabin shakes a little. */
  protected async pass(at: string, floors: readonly string[]): Promise<void> {
    for (const floor of floors) {
      write(this.find(`${at}/num/floor`), floor);
      await this.perform([
        { who: `scenes/${at}`, to: { y: 4 }, seconds: STEP / 2 },
        { who: `scenes/${at}`, to: { y: 0 }, seconds: STEP / 2 },
      ]);
    }
    this.sound('lv502_ding');
  }
}
