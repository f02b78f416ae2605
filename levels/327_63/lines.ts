/*
 * Keeps the spoken lines under one prefix, each with its speaker.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv327_63_', {
  late: { by: 'neighbour', text: '都几点了？回家！' },
  list: { by: 'neighbour', text: '它家在楼上！' },
  key: { by: 'man', text: '这把？这把？', seconds: 1.2 },
});
