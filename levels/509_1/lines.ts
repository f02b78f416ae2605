/*
 * Keeps the spoken lines, all in grandpa's voice, and the printed fees. The keys of `reasons`
 * equal the target names in `things.tsx`.
 */
import { script, spokenBy } from 'kits/story/lines';

const grandpa = spokenBy('grandpa');

/** By what pays. */
export const reasons = script('lv509_1_', {
  hen: grandpa('鸡自己会飞，退它的票！'),
  dog: grandpa('旺财背上书包，买儿童票！'),
  granny: grandpa('我老伴是乘务员！刚当上的。'),
  melon: grandpa('吃进肚里，就不算行李！'),
  pig: grandpa('抬一条腿，轻四分之一！'),
  three: grandpa('这是一位乘客！他就是高。'),
  suitcase: grandpa('绑上气球，你们得倒找钱！'),
  clerk: grandpa('躲着吃面？吃面费，你交！'),
  mother: grandpa('哪有猫？这是会打呼的围巾。'),
  oxygen: grandpa('空气我从老家带，够喘三天！'),
});

/** Once the first bill is on the pad. */
export const before = script('lv509_1_', { opening: grandpa('票才一块，收费单倒有十张！') }, 11);

/**
 * Ten names, one for each key of `reasons`, as the opening line announces.
 */
export const fees = ['登机费', '坐下费', '站着费', '呼吸费', '看窗费', '打嗝费', '失重费', '增重费', '着陆费', '回程费'];
