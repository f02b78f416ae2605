/*
 * Gives the girl her spoken lines under the prefix that the level's sounds use too; places, checks
 * and controller pick them by key.
 */
import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');

export const lines = script('lv516_24_', {
  dress: girl('真美！年兽会先夸哪儿？'),
  cat: girl('咪咪，今晚你是老虎。'),
  stove: girl('点火！谁走烟囱，烫谁屁股！'),
  door: girl('这门神像老李，准不放行。'),
  sweets: girl('糖真多！一颗也不会看门。'),
  gap: girl('补好了！地下那位请绕路！'),
  mouse: girl('谁钻进来，先听个响！'),
  pot: girl('饺子管够，守夜不饿！'),
  pane: girl('贴满窗花，红得它睁不开眼！'),
  carpet: girl('红毯是吓它的，不是请它的！'),
  fears: girl('年兽怕红、怕响、怕火。干活！'),
  hungry: girl('守住啦！饿了……叫个外卖。'),
});
