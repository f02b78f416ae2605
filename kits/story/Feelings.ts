import { Figure } from 'art/components/Figure';
import type { MoodName } from 'art/figure';
import type { Node } from 'engine';
import type { Cue, Reaction } from './cues';

/** Whose pose or clothes change too has been changed for good. */
const LASTING = ['pose', 'move', 'look', 'wears', 'adds', 'hold', 'costume'] as const satisfies readonly (keyof Cue)[];

/** What somebody feels at a try that changes nothing doesn't stay for good. */
export class Feelings {
  /** How they felt before the first of the replies that are still going on. */
  private readonly before = new Map<Figure, { readonly mood: MoodName; replies: number }>();

  /** Call it before the cues are played; what comes back calms all down whose mood they change, unless the story has gone on. */
  keep(cues: Reaction, find: (who: string | Node) => Node): () => void {
    const felt = new Map<Figure, MoodName>();
    const single = cues.filter((cue) => typeof cue === 'object');
    const changed = new Set(single.filter((cue) => LASTING.some((key) => cue[key] !== undefined)).map(({ who }) => who));
    for (const { who, mood } of single) {
      const figure = mood && who !== undefined && !changed.has(who) ? find(who).get(Figure) : null;
      if (figure && mood) felt.set(figure, mood);
    }
    for (const figure of felt.keys()) {
      const { mood, replies } = this.before.get(figure) ?? { mood: figure.mood, replies: 0 };
      this.before.set(figure, { mood, replies: replies + 1 });
    }
    return () => {
      for (const [figure, mood] of felt) this.calm(figure, mood);
    };
  }
  private calm(figure: Figure, felt: MoodName): void {
    const kept = this.before.get(figure);
    if (!kept) return;
    kept.replies -= 1;
    if (kept.replies) return;
    this.before.delete(figure);
    if (figure.mood === felt) figure.mood = kept.mood;
  }
}
