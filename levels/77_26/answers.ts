/** What else happens at the market when somebody touches it. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** She has seen the mistake on the sign. */
const corrects: Reaction = [
  { who: 'teacher', strikes: 'point', meanwhile: true },
  { who: 'spinach', look: 'right', how: 'jelly', sound: 'lv77_26_write' },
  { who: 'teacher', mood: 'smug', pose: 'stand' },
];

export const answers: Answers = {
  hawker: [
    { who: 'hawker', mood: 'laughing', strikes: 'cheer' },
    { who: 'hawker', mood: 'happy', strikes: 'offer' },
  ],
  sleeper: [{ who: 'sleeper', mood: 'shocked', sound: 'lv77_26_gasp' }],
  doubter: [
    { who: 'doubter', mood: 'shocked', strikes: 'shrug' },
    { who: 'doubter', mood: 'puzzled', strikes: 'think' },
  ],
  sulker: [
    { who: 'sulker', mood: 'angry', strikes: 'point' },
    { who: 'sulker', mood: 'bored', strikes: 'crossed' },
  ],
  // It stays as long as that.
  sausages: [
    { who: 'longDog', to: { scaleY: 1.5 }, seconds: 0.4, ease: 'backOut', sound: 'lv77_26_dog' },
    { who: 'longDog', clip: 'wobble', sound: 'lv77_26_dog' },
  ],
  chillies: [
    [
      { who: 'chillies', clip: 'wobble', sound: 'lv77_26_fire', wait: 0.2 },
      { who: 'burnt', clip: 'popIn' },
    ],
    { who: 'chillies', clip: 'wobble' },
  ],
  spinach: [corrects, { who: 'spinach', clip: 'jelly' }],
  // Whoever taps her looks for people: she isn't one of those who hide.
  teacher: [corrects, { who: 'teacher', feels: 'laughing', strikes: 'cheer' }],
  cage: [
    [
      { who: 'hen', look: 'startled', sound: 'lv77_26_hen', wait: 0.4 },
      { who: 'cage', look: 'closed', how: 'jelly', sound: 'lv77_26_shut' },
      { who: 'hen', look: 'sleeps' },
    ],
    { who: 'hen', clip: 'shake', sound: 'lv77_26_hen' },
    [
      { who: 'cage', look: 'open', how: 'jelly', sound: 'lv77_26_shut' },
      { who: 'hen', look: 'sits' },
    ],
  ],
  tank: [
    [
      { who: 'fishes', to: { x: 150, scale: 0.3, y: -4 }, seconds: 0.35, sound: 'lv77_26_drop', wait: 1.6 },
      { who: 'fishes', to: { x: 0, scale: 1, y: 0 }, seconds: 0.8 },
    ],
  ],
  // In the dark one needs a light.
  shade: [
    [
      { who: 'deng', clip: 'wobble', meanwhile: true },
      { who: 'click_btn2', clip: 'wobble' },
    ],
  ],
  // Its sign and its walls tell what can be opened there.
  coldRoom: [
    [
      { who: 'click_btn3', clip: 'jelly', meanwhile: true },
      { who: 'click_btn4', clip: 'jelly' },
    ],
  ],
  cat: [{ who: 'cat', seems: 'startled', sound: 'lv77_26_cat', wait: 0.9 }],
  scales: [
    { who: 'scales', look: 'rigged', how: 'jelly', sound: 'lv306_button' },
    { who: 'scales', look: 'empty', how: 'jelly', sound: 'lv306_button' },
  ],
};

/** The three who are out of sight can be noticed all the same. */
export const signs: Readonly<Record<string, Reaction | Cue>> = {
  click_btn1: { who: 'click_btn1', clip: 'tremble', sound: 'lv77_26_hum', seconds: 0.6 },
  click_btn2: { who: 'click_btn2', clip: 'wobble' },
  click_btn3: { who: 'click_btn3', clip: 'jelly' },
  click_btn4: { who: 'click_btn4', clip: 'jelly' },
};
