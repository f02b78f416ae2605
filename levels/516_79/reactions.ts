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
const nods = (client: Node): Reaction => [{ who: client, clip: 'nod', meanwhile: true }];
/** And what their owners do, as they say it. */
export const deeds: Readonly<Record<number, (client: Node) => Reaction>> = {
  3: (pig) => [
    { who: pig.at('body'), look: 'sleeps', meanwhile: true },
    { who: pig.at('head'), to: { y: 150 }, seconds: 0.2, meanwhile: true },
  ],
  4: (dog) => [{ who: dog.at('head'), to: { y: 112, angle: -45, scale: 0.7 }, seconds: 0.9, ease: 'quadIn', meanwhile: true }],
  10: nods,
  13: nods,
  17: (girl) => [{ who: girl, strikes: 'bow', meanwhile: true }],
  19: (cat) => [
    { who: cat, clip: 'seeks', meanwhile: true },
    { who: cat.at('head'), clip: 'dodges', meanwhile: true },
  ],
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
