/*
 * Pairs twelve things with the time that suits them, the way their new look appears, and the sound
 * and mood that answer. The controller takes the name of the node a sweet was dropped on as the
 * key, then compares wants with the jar's time. The keys must therefore equal the node names in
 * the scene.
 */
import type { Reveal } from 'art/components/reveal';
import type { MoodName } from 'art/figure';

export type Time = 'past' | 'future';
interface Change {
  /**
   * Five entries want the past and seven the future, the same split as in the numbered answer of
   * entry.ts.
   */
  readonly wants: Time;
  readonly how: Reveal;
  readonly sound: string;
  /** What 小满 makes of it, and what of the joke. */
  readonly moods: readonly [right: MoodName, wrong: MoodName];
}

/** Who longs to play wants the past; what makes work wants the future, and does it by itself. */
export const changes = {
  girl: { wants: 'future', how: 'jelly', sound: 'lv509_8_grow', moods: ['smug', 'laughing'] },
  mother: { wants: 'past', how: 'jelly', sound: 'lv509_8_giggle', moods: ['love', 'crying'] },
  father: { wants: 'past', how: 'jelly', sound: 'lv509_8_wind', moods: ['laughing', 'puzzled'] },
  goose: { wants: 'past', how: 'jelly', sound: 'lv509_8_goose', moods: ['love', 'scared'] },
  fence: { wants: 'future', how: 'fill', sound: 'lv509_8_brush', moods: ['happy', 'shocked'] },
  field: { wants: 'past', how: 'fill', sound: 'lv509_8_leaves', moods: ['cheeky', 'angry'] },
  house: { wants: 'future', how: 'fill', sound: 'lv509_8_fry', moods: ['laughing', 'shocked'] },
  bicycle: { wants: 'future', how: 'fill', sound: 'lv509_8_wind', moods: ['happy', 'sad'] },
  river: { wants: 'past', how: 'fill', sound: 'lv509_8_splash', moods: ['winking', 'puzzled'] },
  mountain: { wants: 'future', how: 'fill', sound: 'lv509_8_slide', moods: ['laughing', 'scared'] },
  road: { wants: 'future', how: 'fill', sound: 'lv509_8_rattle', moods: ['smug', 'shocked'] },
  chairs: { wants: 'future', how: 'fill', sound: 'lv509_8_steps', moods: ['cheeky', 'puzzled'] },
} as const satisfies Readonly<Record<string, Change>>;
/**
 * The controller only casts a node's name to this type, so a target without an entry would throw
 * when its row is destructured.
 */
export type Thing = keyof typeof changes;
