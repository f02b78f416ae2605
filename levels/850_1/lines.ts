import { script } from 'kits/story/lines';

/** One for each thing that 大勇 gets; then what else is said. */
export const leveltextdata = script('lv810_', [
  { by: 'father', text: '找了三天，原来在头上！' },
  { by: 'father', text: '一红一绿，过马路安全！' },
  { by: 'cat', text: '喵。\n（晚上还我。）' },
  { by: 'father', text: '爸，兜里那两块钱呢？' },
  { by: 'father', text: '喝一口，\n年轻两分钟。' },
  { by: 'boy', text: '沙发里还有半块饼干！' },
  { by: 'father', text: '难怪会飞，里面没工作！' },
  { by: 'boy', text: '那是最后\n一个蛋啊！' },
  { by: 'mother', text: '爸爸要上班，比你可怜。' },
  { by: 'father', text: '出发！……今天星期六？' },
  { by: 'father', text: '顺序乱了，裤子套头上了！' },
  { by: 'father', text: '要迟到了！谁来组装我？' },
]);
