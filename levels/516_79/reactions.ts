import type { MoodName } from 'art/figure';
import type { Node } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** What the new heads do, by customer; all others only bounce. */
export const noises: Readonly<Record<number, string>> = {
  2: 'lv516_79_train',
  3: 'lv516_79_snore',
  6: 'lv516_79_drip',
  10: 'lv516_79_hammer',
  12: 'lv516_79_camera',
  14: 'lv516_79_waves',
  15: 'lv516_79_drip',
  18: 'lv516_79_peck',
};
/** The barber is pleased with himself, each time in another way. */
export const BARBER: readonly MoodName[] = ['smug', 'laughing', 'cheeky', 'love', 'winking'];
export const ASIDES: Answers = {
  barber: [{ who: 'barber', mood: 'cheeky', strikes: 'shrug', sound: 'lv516_79_snip' }],
  pole: [{ who: 'pole', clip: 'jelly', sound: 'lv516_79_spin' }],
};
/** A wrong name: the customer has a look himself, then he is shown the back, and then he has seen enough. */
export const misses = (client: Node): readonly Reaction[] => [
  [
    { who: client, mood: 'puzzled', clip: 'shake', meanwhile: true },
    { who: 'barber', mood: 'shy', strikes: 'shrug' },
  ],
  [
    { who: client, mood: 'angry', clip: 'shake', meanwhile: true },
    { who: 'barber', mood: 'scared', strikes: 'block' },
  ],
  [
    { who: 'bag', clip: 'drop', sound: 'lv516_79_bag', meanwhile: true },
    { who: 'barber', mood: 'crying', strikes: 'plead' },
  ],
];
