import { script, spokenBy } from 'kits/story/lines';

const princess = spokenBy('heroine');

/** From 2 on: what she says to the thing of that number. */
export const leveldata = script(
  'lv624_',
  [
    princess('跳下来才想起，辫子剪了！'),
    { by: 'boss', text: '谁拽我尾巴？全塔加班！' },
    princess('谁的秋裤？还是加绒的！'),
    princess('咪咪，你到底有几节？'),
    princess('爷爷，这胡子按米收费吗？'),
    princess('头一回跳绳，跳五层楼！'),
    princess('我的购物小票？\n难怪够长。'),
    princess('奶奶，这围巾是给长颈鹿的？'),
    princess('好辫子！谁扔的？\n……哦，我。'),
  ],
  0,
);
/** To who tries what grows, lights up or is tied to the tower. */
export const lines = script('lv624_says', {
  rooted: princess('那藤长在墙上，\n扯不动！'),
  coming: { by: 'neighbour', text: '别按啦，它慢着呢！' },
  tied: princess('晾衣绳系死了，\n解不开！'),
});
