import { script, spokenBy } from 'kits/story/lines';

const mother = spokenBy('mother');
const father = spokenBy('father');

/** After the two of the opening, each thing that is found has an excuse: number 0 has line 2, and so on. */
export const leveltextdata = script('lv516_51_', [
  mother('糟了，豆豆提前放学！快把东西藏起来！'),
  father('藏好了！他要能找全，我写八百字检讨！'),
  mother('这本书的插图，它会动！'),
  father('这是糖树，自己结的果！'),
  mother('蛋糕是狗吃的，它会用叉子！'),
  mother('这是……\n鸡腿味的西兰花！'),
  father('那不是字，那是花边！'),
  father('电视发烧了，我给它退烧！'),
  mother('王姐？买灯送的！'),
  { by: 'charmer', text: '我是一棵树，送炸鸡的树。' },
  father('这是脚垫！……带按钮的。'),
  father('四十二？那是我的鞋码！'),
  { by: 'boy', as: '豆豆', text: '检讨！\n爸八百字，\n妈一千！' },
  { by: 'boy', as: '豆豆', text: '书都拿反了\n……可惜\n没证据。' },
  father('我们？看了一下午书！'),
]);
export const [HIDE, BOAST, FIRST] = [0, 1, 2];
export const [CAUGHT, NO_PROOF, DENIAL] = [12, 13, 14];

/** Who makes the excuse for which thing. */
export const speakers = ['mother', 'father', 'mother', 'mother', 'father', 'father', 'mother', 'courier', 'father', 'father'] as const;
