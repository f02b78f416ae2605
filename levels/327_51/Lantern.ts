/*
 * Draws a named face in a lantern from five fields, and can lend it another mood that wears off by
 * itself.
 */
import { Depicted } from 'art/components/Depicted';
import type { MoodName } from 'art/figure';
import { type Picture, redrawn } from 'engine';
import { lantern } from './drawings';
import type { Shell, Who } from './faces';

/** Somebody's face in a paper lantern, and the name below it. */
export class Lantern extends Depicted {
  declare shell: Shell;
  declare who: Who;
  declare nameStr: string;
  /** Of the name. */
  declare colour: string;
  declare mood: MoodName;
  private usual: MoodName | null = null;

  protected override depict(): Picture {
    return lantern(this.shell, this.who, this.mood, this.nameStr, this.colour);
  }
  /** Another face for a moment. */
  feel(mood: MoodName, seconds = 0.9): void {
    // Only the first of several overlapping moods stores the usual one; otherwise a second call
    // would store the passing face and keep it. Cancelling restarts the time.
    this.usual ??= this.mood;
    this.mood = mood;
    this.cancel(this.calmDown);
    this.once(this.calmDown, seconds);
  }
  private readonly calmDown = (): void => {
    this.mood = this.usual ?? this.mood;
    this.usual = null;
  };
}
redrawn(Lantern, { shell: 'paper' as Shell, who: 'granny' as Who, nameStr: '', colour: '#ffffff', mood: 'calm' as MoodName });
