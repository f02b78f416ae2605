/*
 * Three pages in task order, counted from 1: the hut reads page 3.
 */
import type { RulePage } from 'kits/rules/RuleSheet';

export const rules: readonly RulePage[] = [
  { rules: ['两点开饭。\n钟慢一分，先拨准。', '灰的吃冰，粉的吃草莓冰。', '黑的饿了别搭话，扔肉。'] },
  { rules: ['前辈越客气，越要小心。', '他递东西，别接。', '他想走，就夸他。'] },
  { rules: ['帘子后面也是他。', '别道谢，谢了就算接班。', '金工牌给他，大家都高兴。'] },
];
