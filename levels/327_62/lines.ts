/*
 * Holds every spoken line of the level with its speaker. The controller and the wishes take lines
 * from here by key, and the sounds derive the voices from the same object.
 */
import { script, spokenBy } from 'kits/story/lines';

const old = spokenBy('grandpa');
const young = spokenBy('boy');

export const lines = script('lv327_62_', {
  saved: old('攒了一辈子，原来是给你的。'),
  floss: young('云也卖？给我称二两！'),
  boots: young('新鞋踩水，越踩越划算！'),
  kite: young('太阳出来了！这个不收费吧？'),
  horse: young('马不吃草，划算！再骑一圈！'),
  sugar: young('先舔尾巴，龙头留到过年。'),
  film: young('买一张票，看两遍！'),
  puppy: young('就叫你旺财，帮我看钱包！'),
  mother: young('给我妈的，不许还价！'),
  accounts: young('等等，我先算算亏不亏……'),
  safe: young('锁好！明天……明天再玩。'),
  won: old('亏了！小时候就该花！'),
  lost: young('数完了。……庙会也散了。'),
});
