import { script } from 'kits/story/lines';

/** Two who have lived here quietly for three hundred years, and somebody has cleaned. */
export const lines = script('lv511_14_', [
  { by: 'ghost', text: '灯自己亮了！谁交的电费？' },
  { by: 'zombie', text: '奶茶还热着……人没走远！' },
  { by: 'ghost', text: '我攒了三百年的灰，没了！' },
  { by: 'zombie', text: '别碰那花！它是活的！' },
  { by: 'ghost', text: '一家三口？一口我都怕！' },
  { by: 'ghost', text: '全家福里怎么有我？' },
  { by: 'zombie', text: '外面一排大妈，还会动！' },
  { by: 'zombie', text: '谁给我棺材铺了电热毯！' },
  { by: 'ghost', text: '六点半就起？太残忍了！' },
  { by: 'zombie', text: '周日还有奥数？快跑！' },
  { by: 'zombie', text: '飘啊，咱家好像闹人。' },
  { by: 'ghost', text: '别回头……后面有个活的。' },
]);
export const [HAUNTED, BEHIND] = [10, 11] as const;
