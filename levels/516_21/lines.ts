import { script, spokenBy } from 'kits/story/lines';

const mother = spokenBy('mother');

/** The first ten are said when the thing of that number is new. */
export const leveltextdata = script('lv516_21_', [
  mother('坐下去，终于不弹起来了！'),
  mother('亮了！原来咱家墙是黄的！'),
  mother('灭火器，你也歇会儿吧。'),
  mother('下雨天看电视，不用打伞了！'),
  mother('王姐，今天的节目播完了！'),
  mother('盛汤不用再拆门把手了！'),
  mother('他不举着，电视也能看？'),
  mother('豆豆，桌腿下班了，吃饭！'),
  mother('钟动了！我过了一年的中午！'),
  mother('这把扫帚，我浇了半年水！'),
  mother('他省一万，我花一万！'),
  { by: 'father', text: '画面清楚吧？全靠我举着！' },
]);
export const INTRO = 10;
export const CLOSING = 11;
