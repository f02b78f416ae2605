import { bearingOf, borne, type MoodName, type Pose } from 'art/figure';

/** How much of the way from one mood to the next a body covers in a second. */
const QUICK = 8;

/** Head, back and shoulders go along with the mood. */
export class Carriage {
  private now = bearingOf('calm');
  private isNew = true;

  pass(seconds: number, mood: MoodName): void {
    this.now = bearingOf(mood, this.now, this.isNew ? 1 : Math.min(1, QUICK * seconds));
    this.isNew = false;
  }
  on(pose: Pose): Pose {
    return borne(pose, this.now);
  }
}
