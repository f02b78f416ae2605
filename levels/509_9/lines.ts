/*
 * Writes down what the neighbour says, under short keys by which targets and reactions fetch the
 * lines; the same table gives the sounds their voices.
 */
import { script, spokenBy } from 'kits/story/lines';

const neighbour = spokenBy('neighbour');

export const lines = script('lv509_9_', {
  carpet: neighbour('这是我家\n窗帘，\n踩轻点！'),
  sign: neighbour('字太贵，\n只换了\n后面两个。'),
  car: neighbour('加长轿车！下雨别开。'),
  sea: neighbour('海景房，\n风大海皱。'),
  golf: neighbour('高尔夫球场，本来就有个洞。'),
  helicopter: neighbour('直升机巡逻！\n工资照旧。'),
  airmail: neighbour('这叫空运，\n不叫\n扔垃圾！'),
  fountain: neighbour('这喷泉\n管饭就行，\n不用电！'),
  lion: neighbour('石狮子饿了会喵，别怕。'),
  door: neighbour('门是画的，请走窗户！'),
  opening: neighbour('同学要来！\n我说我\n住豪宅……'),
});
