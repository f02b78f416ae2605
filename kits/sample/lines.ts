/*
 * Holds what the girl and the dog say, under one common prefix.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv900_1_', {
  please: { by: 'girl', text: '旺财，让我坐会儿！' },
  no: { by: 'dog', text: '汪。' },
  never: { by: 'dog', text: '汪汪汪！' },
  thanks: { by: 'dog', text: '汪呜～' },
});
