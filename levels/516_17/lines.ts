import { script } from 'kits/story/lines';

/** Line k is said by dancer k. */
export const leveltextdata = script('lv516_17_', [
  { by: 'grandpa', text: '不要钱？那我多跳两圈！' },
  { by: 'granny', text: '等了一上午，就等这一响！' },
  { by: 'girl', text: '奶奶，这算体育作业吧？' },
  { by: 'boy', text: '每转一圈，路过一次饼干！' },
  { by: 'cat', text: '喵、喵、喵喵喵！' },
  { by: 'father', text: '我就抖个腿……停不下来！' },
  { by: 'heroine', text: '别拍我！\n……要拍拍左脸。' },
  { by: 'charmer', text: '我没躲，我在里面热身！' },
  { by: 'neighbour', text: '各位观众，请忽略裤子！' },
  { by: 'guard', text: '图纸只画了墙，没画门！' },
]);
