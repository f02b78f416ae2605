import { type Line, script } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { CAST, type Walker } from './cast';

/** What somebody says on the other side, on the way there, or at the head of the queue. Every line suits everybody. */
const CRIES = {
  '001': '早会飞，我排什么队！',
  '002': '我这算不算插队？',
  '003': '五千年，就这一下最爽！',
  '004': '地底下也在排队！',
  '005': '它一见镜头就脸红。',
  '006': '您的外卖到了，是我。',
  '007': '红灯也得晒太阳。',
  '008-1': '嗷！……不好意思，借过。',
  '008-2': '得是恐龙，才有人让。',
  flat: '压扁了，好插队。',
  first: '咳！我是第一个！',
  gone: '秋千呢？我坐了个空气。',
  carried: '抱过去的不算，\n重排！',
  cheese: '茄子！',
  cloud: '腾云过马路？\n我又不是神仙！',
} as const;
export type Cry = keyof typeof CRIES;

/** In the speaker's own voice. */
export const cry = (name: Cry, by: Walker): Line => ({ text: CRIES[name], by, clip: `222_${name}_${by}` });
export const cries: Sounds = Object.fromEntries(
  (Object.keys(CRIES) as Cry[]).flatMap((name) => CAST.map(({ who }) => [`222_${name}_${who}`, { voice: CRIES[name], by: who }])),
);

export const lines = script('lv222_1_', {
  waits: { by: 'father', text: '对面有包子！可绿灯是车的！' },
  hush: { by: 'granny', text: '嘘，别吵醒它。' },
});
