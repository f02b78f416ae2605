import { script } from 'kits/story/lines';
import { ANSWER, QUESTION } from './sayings';

const ASKS = ['girl', 'girl', 'boy', 'girl', 'boy', 'boy', 'dog', 'mother', 'granny', 'neighbour', 'father', 'grandpa'] as const;

/** The same five characters, asked by whoever sits in the car, and then by everybody else. */
export const sayings = script('lv327_67_', [
  ...ASKS.map((by) => ({ by, text: by === 'dog' ? '汪汪汪汪汪' : QUESTION })),
  { by: 'man' as const, text: ANSWER },
]);
export const lines = script('lv327_67_says', {
  off: { by: 'father', text: '坐稳，去海边！' },
  first: { by: 'girl', text: QUESTION },
});
