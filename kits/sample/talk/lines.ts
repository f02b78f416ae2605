/*
 * Holds mother's lines: two questions, a reply to each good answer, and the outburst.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv900_1_', {
  where: { by: 'mother', text: '这么晚，你去哪儿了？' },
  school: { by: 'mother', text: '真用功！' },
  what: { by: 'mother', text: '嘴里嚼的是什么？' },
  homework: { by: 'mother', text: '……快去睡吧。' },
  caught: { by: 'mother', text: '站住！' },
});
