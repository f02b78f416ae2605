import { Prop, Thing } from 'art/components';
import type { Clothes, Offer, Side, Step } from 'kits/swap/offers';

const fur = (main: 'brown' | 'orange', hairColour: `#${string}`): Clothes => ({
  outfit: 'fur',
  dyes: { main, second: 'cream', trim: 'cream', legs: main, shoes: 'bark' },
  shoes: 'bootie',
  hair: 'hood',
  hairColour,
});

/** What makes a dog, piece by piece. */
const dogs: readonly Offer[] = [
  { name: '小狗睡衣', wears: fur('brown', '#ae6e42') },
  { name: '耷拉耳', wears: { extras: ['dogEars'] } },
  { name: '小狗牌', wears: { extras: ['boneTag'] } },
  { name: '黑鼻头', wears: { extras: ['dogNose'] } },
  { name: '遛狗绳', wears: { extras: ['harness'] } },
  { name: '大骨头', wears: { extras: ['bone'] }, shown: <Prop of="bone" size={200} isCentred /> },
  { name: '飞盘', wears: { hold: { L: 'flying-disc' } } },
  { name: '摇尾巴', wears: { extras: ['dogTail'] } },
  { name: '警犬帽', wears: { hat: 'police' } },
  { name: '旺财', shown: <Thing of="dog" y={-80} scale={0.95} />, brings: 'pet/dog' },
];
/** And what makes a cat. */
const cats: readonly Offer[] = [
  { name: '小猫睡衣', wears: fur('orange', '#ff9f43') },
  { name: '三角耳', wears: { extras: ['catEars'] } },
  { name: '小铃铛', wears: { extras: ['catBell'] } },
  { name: '长胡须', wears: { extras: ['whiskers'] } },
  { name: '快递箱', wears: { extras: ['parcel'] } },
  { name: '小鱼干', wears: { extras: ['fish'] }, shown: <Prop of="fish" size={200} isCentred /> },
  { name: '毛线球', wears: { hold: { L: 'yarn' } } },
  { name: '竖尾巴', wears: { extras: ['catTail'] } },
  { name: '招财币', wears: { extras: ['luckyCoin'] } },
  { name: '咪咪', shown: <Thing of="cat" y={-80} scale={0.95} />, brings: 'pet/cat' },
];

/** Where the dog's things hang. */
const answerdata: readonly Side[] = ['right', 'left', 'right', 'right', 'left', 'left', 'right', 'left', 'right', 'right'];

export const steps = answerdata.map(
  (side, i): Step => ({
    side,
    items: [dogs[i] as Offer, cats[i] as Offer],
    // The first one leaves time to find out what to do.
    ...(!i && { seconds: 7 }),
  }),
);
