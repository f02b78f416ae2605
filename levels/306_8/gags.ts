/** What comes of it when something lands beside its place, or on another one's. */
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

export const gags: Answers = {
  // She pats the place where it should have landed.
  stinky: [{ who: 'beauty', strikes: 'offer' }],
  pistol: [
    [
      { who: 'guard', does: 'shiver', meanwhile: true },
      { who: 'cat', seems: 'startled', clip: 'jelly', sound: 'lv306_8_10', wait: 0.9 },
    ],
  ],
  feather: [{ who: 'guard', does: 'laugh' }],
  // Half of what it takes: the other half gives a sign.
  socks: [
    [
      { who: 'beauty', strikes: 'block', sound: 'lv306_8_2', meanwhile: true },
      { who: 'tofu', clip: 'jelly' },
    ],
  ],
  remote: [
    [
      { who: 'beauty', strikes: 'hush', meanwhile: true },
      { who: 'aircon', clip: 'jelly' },
    ],
  ],
  // A tool in the wrong place
  role: [
    { who: 'beauty', strikes: 'block' },
    { who: 'beauty', strikes: 'hush' },
  ],
  gong: [
    [
      { who: 'gong', to: { x: 500 }, seconds: 0.2, ease: 'backOut', wait: 0.7 },
      { who: 'gong', to: { x: 450 }, seconds: 0.3 },
      { who: 'mallet', clip: 'jump' },
    ],
  ],
  cock: [
    [
      { who: 'cock', clip: 'wobble', sound: 'lv306_12_16' },
      { who: 'hammer', clip: 'jump' },
    ],
  ],
  aircon: [{ who: 'aircon', seems: 'leaking', clip: 'jelly', wait: 0.9 }],
  // It lacks something, and that lies beside it.
  tofu: [
    [
      { who: 'tofu', clip: 'jelly', meanwhile: true },
      { who: 'socks', clip: 'shake' },
    ],
  ],
  painting: [{ who: 'painting', clip: 'wobble' }],
  // A finger alone doesn't wake her either.
  beauty: [
    { who: 'beauty', strikes: 'hush', sound: 'lv306_8_2' },
    { who: 'beauty', strikes: 'block', sound: 'lv306_8_3' },
  ],
  // What is only there to be tapped
  guard: [{ who: 'guard', says: lines.guard }],
  rose: [
    [
      { who: 'yawn', clip: 'popIn', wait: 0.7 },
      { who: 'yawn', clip: 'popOut' },
    ],
  ],
  nightstand: [{ who: 'phone', clip: 'shake' }],
  counter: [{ who: 'counter', seems: 'half', clip: 'jelly', wait: 1 }],
  any: [{ who: 'cat', clip: 'jelly', sound: 'lv306_8_purr' }],
};
