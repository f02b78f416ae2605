import { script } from 'kits/story/lines';

/** What each of the five says when their film begins: both things that they need, in their order. */
export const greetings = script(
  'lv316_3_',
  [
    { by: 'granny', text: '我替孙子从军！\n枪呢？头盔呢？' },
    { by: 'boy', text: '我演少爷！瓜皮帽得先吃瓜！' },
    { by: 'father', text: '演王子的……马？\n先尾巴，后变白！' },
    { by: 'grandpa', text: '演山不用背词！快涂灰，装箱！' },
    { by: 'charmer', text: '谁先咬我一口？记得补妆！' },
  ],
  12,
);
/** What each of them still lacks after the first thing. */
export const lacks = script(
  'lv316_3_',
  [
    { by: 'granny', text: '枪有了！头盔呢？' },
    { by: 'boy', text: '瓜有了！拿什么挖？' },
    { by: 'father', text: '尾巴有了！白呢？' },
    { by: 'grandpa', text: '灰涂好了！快装箱！' },
    { by: 'charmer', text: '咬过了！快补妆！' },
  ],
  17,
);
/** And when they are ready. */
export const ready = script(
  'lv316_3_',
  [
    { by: 'granny', text: '铁锅当盔，打完还能炒饭！' },
    { by: 'boy', text: '瓜皮帽，真瓜皮，还滴糖水！' },
    { by: 'father', text: '现在够白……阿嚏！……了吗？' },
    { by: 'grandpa', text: '山里不收房租？谁也别移我！' },
    { by: 'charmer', text: '糟了！这蚊子长生不老了！' },
  ],
  5,
);
