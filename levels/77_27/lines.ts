import { script } from 'kits/story/lines';

/** 钱总 sells, and somebody comes down from the frame to explain himself. */
export const lines = script('lv77_27_', {
  call: { by: 'boss', text: '千年古画！请专家盖章！' },
  third: { by: 'boss', text: '别盖了！……' },
  eighth: { by: 'boss', text: '多盖！越盖越贵！' },
});

/** In the order in which they are set, whatever is found first. */
export const SEALS = ['假', '又假', '还假', '也假', '更假', '太假', '好假', '真假', '全假', '假到家'] as const;

/** What the title box says of each find, and its slot. */
export const TITLES: readonly (readonly [says: string, slot: string])[] = [
  ['祖宗也会比耶', '自拍杆'],
  ['这只鸟在录像', '监控'],
  ['驴等绿灯呢', '红绿灯'],
  ['八百里加急，少冰', '奶茶'],
  ['神仙也怕爬山', '缆车'],
  ['方丈在追剧', '天线'],
  ['古琴快没电了', '电子琴'],
  ['扇子只是摆设', '电扇'],
  ['香火旺，网也快', '路由器'],
  ['长寿龟，会吸灰', '扫地机'],
];
