/*
 * Collects all that is said in the level under short keys, by which the clues and the controller
 * fetch it. Grandpa speaks everything but straw, which belongs to the scarecrows.
 */
import { script, spokenBy } from 'kits/story/lines';

const grandpa = spokenBy('grandpa');

export const leveltextdata = script('lv516_25_', {
  tall: grandpa('那贼个子高，矮的回家吧！'),
  prints: grandpa('有鞋印！没脚的，走吧。'),
  juice: grandpa('红的是瓜汁，白的是鸟屎！'),
  nest: grandpa('鸟都住头上了，老实人！'),
  melon: grandpa('请你吃瓜！不馋的是真草。'),
  wind: grandpa('风一吹，光杆的放假！'),
  bell: grandpa('心虚的，铃铛自己会响！'),
  success: grandpa('三只合穿一件？会过日子！'),
  straw: { by: 'man', text: '大爷！我们是草做的！' },
  theft: grandpa('有一个不是草！\n偷吃我的瓜！'),
});
