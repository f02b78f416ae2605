/*
 * Holds every spoken line with its speaker. rooms.ts takes the words that open and close a hall
 * from here, and sounds.ts derives the voices.
 */
import { script } from 'kits/story/lines';

export const lines = script(
  'lv327_56_',
  {
    knocks: { by: 'guard', text: '巡馆！文物都站好！' },
    rejects: { by: 'guard', text: '这件文物……是热的！' },
    passes: { by: 'guard', text: '嗯，还是那么旧。' },
    free: { by: 'girl', text: '爷爷说，这儿过夜不要钱！' },
    old: { by: 'girl', text: '我三千岁了，还要写作业吗？' },
    plan: { by: 'father', text: '我有个大计划：不动。' },
    wages: { by: 'father', text: '站了两千年，没涨过工资！' },
    beard: { by: 'grandpa', text: '胡子三十年，\n房费三百八……\n剪！' },
    breakfast: { by: 'grandpa', text: '嗷！……明天包早饭吗？' },
  },
  2,
);
