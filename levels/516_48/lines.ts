/*
 * Assigns what is said to father or mother and registers it under the prefix lv516_48_. Reactions
 * and trials pick entries by key, and the sounds derive their voices from the same table.
 */
import { script, spokenBy } from 'kits/story/lines';

const father = spokenBy('father');
const mother = spokenBy('mother');

export const leveltextdata = script('lv516_48_', {
  caughtLeft: father('我练了三年呢！'),
  caughtRight: father('唉，又露馅了！'),
  wellDone: father('不焦，这叫火候！'),
  charcoal: father('呜……这是炭吧？'),
  secret: father('嘘，别告诉你妈！'),
  strict: father('五十九分？面壁去！'),
  repairman: father('坏了，请师傅修吧。'),
  tape: father('小毛病，缠上就好！'),
  lost: father('迷路了，问问人吧。'),
  noQuestion: father('问什么路？我认得！'),
  dishes: father('你妈来电！快，洗碗！'),
  wrongedLeft: father('闺女，我是你亲爸！'),
  wrongedRight: father('鸡腿白给你烤了！'),
  opening: mother('捡个柴，回来俩爸爸？'),
  failure: mother('老公，围巾拖地上了！'),
  success: mother('九条尾巴？这个爸我要了！'),
});
