import { register } from 'engine';
import { LevelCtrl_RoomDress } from 'kits/dress/RoomDress';
import type { Reaction } from 'kits/story/cues';
import { lines } from './lines';
import { asides, refusals, rooms } from './rooms';

/** The emperor of heaven is awake, and nobody has done any work today. */
export class lv516_30_LevelCtrl extends LevelCtrl_RoomDress {
  override rooms = rooms;
  override inspector = lines;
  override wrongTries = refusals;
  override asides = asides;
  // The drumsticks are drumsticks only in his hands, and he asks for them; so does whoever sees a lucky scroll go to the door, where such scrolls usually hang.
  override refusing = ['falao', 'door'];

  protected override opening() {
    return this.twoPictures(lines.holiday, lines.poked);
  }
  protected override judged(isReady: boolean): Reaction {
    if (isReady) return [];
    return [
      { who: 'role', mood: 'crying', meanwhile: true },
      { who: 'fine', clip: 'unrolls', sound: 'lv516_30_cloth' },
    ];
  }
  protected override async ending() {
    await this.leave();
    this.end.active = true;
    this.find('party').active = true;
    this.sound('lv516_30_ping');
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
}
register({ lv516_30_LevelCtrl });
