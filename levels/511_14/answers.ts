/** What else happens in the villa: all that is grey belongs to the two, and they are fond of it. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** After the fright, by the number of the find. */
export const AFTER: Readonly<Record<number, Reaction>> = {
  1: [{ who: 'light', clip: 'stays', meanwhile: true }],
  3: [{ who: 'robot_3', to: { x: 40 }, seconds: 0.6, ease: 'sineInOut', sound: 'lv511_14_hum' }],
  9: [{ who: 'clock_9', clip: 'shake', sound: 'lv511_14_alarm' }],
};

/** Hung up straight again. */
const straightens = (who: string): Answers => ({
  [who]: [
    [
      { who: 'rolo1', mood: 'happy', meanwhile: true },
      { who, clip: 'jelly', sound: 'lv511_14_cloth' },
    ],
  ],
});
/** As one greets the family. */
const greeted: Reaction = [
  { who: 'rolo1', mood: 'happy', meanwhile: true },
  { who: 'rolo2', clip: 'nod', mood: 'happy', sound: 'lv511_14_cloth' },
];
export const answers: Answers = {
  ancestor: [greeted],
  ancestor2: [greeted],
  ...straightens('web'),
  ...straightens('web2'),
  skull: [
    [
      { who: 'rolo2', clip: 'nod', mood: 'happy' },
      { who: 'skull', clip: 'nod', sound: 'lv511_14_bone' },
    ],
  ],
  bat: [{ who: 'bat', seems: 'startled', sound: 'lv511_14_bat', wait: 0.6 }],
  rose: [{ who: 'rose', clip: 'wobble', sound: 'lv511_14_cloth' }],
  rose2: [{ who: 'rose2', clip: 'wobble', sound: 'lv511_14_cloth' }],
  suit: [[{ who: 'suit', seems: 'open', sound: 'lv511_14_bone', wait: 1 }, { sound: 'lv511_14_bone' }]],
  kaiguan: [{ who: 'kaiguan', clip: 'nod', sound: 'lv511_14_bone' }],
};
/** What has to be opened first stirs a little. */
export const signs: Readonly<Record<string, Reaction | Cue>> = {
  ft: { who: 'ft', clip: 'jelly' },
  rag: { who: 'rag', clip: 'wobble' },
};
