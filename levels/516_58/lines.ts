/*
 * Builds the spoken lines under one prefix; father and girl speak more than once and share speaker
 * objects, the mother's is written in place.
 */
import { script } from 'kits/story/lines';

const father = { by: 'father', as: '大勇' } as const;
const girl = { by: 'girl', as: '小满' } as const;

export const lines = script('lv516_58_', {
  adrift: { ...father, text: '小满！船漂走了，我忘系绳了！' },
  homework: { ...girl, text: '妈妈来信：\n救命！\n先写作业。' },
  sunscreen: { ...girl, text: '又一封：救命！\n防晒霜涂了吗？' },
  coconut: { ...father, text: '没事！岛上\n有椰子，\n第九顿了。' },
  sail: { by: 'mother', as: '美玲', text: '船真不错。\n这帆……五十九分？' },
  noodles: { ...girl, text: '这封是爸爸的：偷偷带包泡面。' },
});
