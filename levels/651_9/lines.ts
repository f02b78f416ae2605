/*
 * Ties each spoken line to its speaker; `ending.tsx` takes `much` for the won ending and `little`
 * for the lost.
 */
import { script } from 'kits/story/lines';

const grandpa = { by: 'grandpa', as: '老钱' } as const;
const neighbour = { by: 'woman', as: '王姐' } as const;

export const lines = script('lv651_9_', {
  hello: { ...neighbour, text: '老钱，听说你家大丰收？' },
  forgot: { ...grandpa, text: '九千九百九……全忘了！' },
  little: { ...neighbour, text: '就这点？我都跟全村吹了！' },
  much: { ...neighbour, text: '这么大一堆！数到哪儿了？' },
});
