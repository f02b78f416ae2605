import { script } from 'kits/story/lines';

/** 钱总 sells, and somebody comes down from the frame to explain himself. */
export const lines = script('lv77_27_', {
  call: { by: 'boss', text: '千年古画！请专家盖章！' },
  third: { by: 'boss', text: '别盖了！……' },
  eighth: { by: 'boss', text: '多盖！越盖越贵！' },
});

/** What the title box says of each find, and its slot. */
export const TITLES: readonly (readonly [seal: string, says: string, slot: string])[] = [
  ['假', '祖宗也会比耶', '自拍杆'],
  ['又假', '这只鸟在录像', '监控'],
  ['还假', '驴等绿灯呢', '红绿灯'],
  ['也假', '八百里加急，少冰', '奶茶'],
  ['更假', '神仙也怕爬山', '缆车'],
  ['太假', '方丈在追剧', '天线'],
  ['好假', '古琴快没电了', '电子琴'],
  ['真假', '扇子只是摆设', '电扇'],
  ['全假', '香火旺，网也快', '路由器'],
  ['假到家', '长寿龟，会吸灰', '扫地机'],
];
