import { bearingOf, borne, type MoodName, type Pose } from 'art/figure';

/** How much of the way from one mood to the next a body covers in a second. */
const QUICK = 8;
/** After so many seconds it is there. */
const THERE = 0.8;

/** Head, back and shoulders go along with the mood. */
export class Carriage {
  private now = bearingOf('calm');
  private mood: MoodName | null = null;
  private left = 0;

  pass(seconds: number, mood: MoodName): void {
    if (mood !== this.mood) this.left = this.mood ? THERE : 0;
    else if (!this.left) return;
    this.left = Math.max(0, this.left - seconds);
    this.now = bearingOf(mood, this.now, this.left ? Math.min(1, QUICK * seconds) : 1);
    this.mood = mood;
  }
  on(pose: Pose): Pose {
    return this.mood === 'calm' && !this.left ? pose : borne(pose, this.now);
  }
}
