import { script } from 'kits/story/lines';
import { ANSWER, QUESTION } from './sayings';

/** The same five characters, asked by whoever sits in the car, and then by everybody else. The answer is the car's own. */
export const ASKERS = ['girl', 'girl', 'boy', 'girl', 'boy', 'boy', 'dog', 'mother', 'granny', 'neighbour', 'father', 'grandpa', 'man'] as const;
export type Asker = (typeof ASKERS)[number];
const OWN_WORDS: Partial<Record<Asker, string>> = { dog: '汪汪汪汪汪', man: ANSWER };

export const sayings = script(
  'lv327_67_',
  ASKERS.map((by) => ({ by, text: OWN_WORDS[by] ?? QUESTION })),
);
export const lines = script('lv327_67_says', {
  off: { by: 'father', text: '坐稳，去海边！' },
  first: { by: 'girl', text: QUESTION },
});
