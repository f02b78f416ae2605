/*
 * Gives fifteen short lines to three speakers under one common prefix.
 */
import { script, spokenBy } from 'kits/story/lines';

const [girl, boss, grandpa] = [spokenBy('girl'), spokenBy('boss'), spokenBy('grandpa')];

/**
 * Order matters: a line's position matches the number ending a name in rooms.tsx, so the fourth,
 * about the phone, belongs to battery_4.
 */
export const lines = script('lv316_12_', [
  girl('爷爷的鞋带，系了二十个扣！'),
  girl('钱伯伯，吃饭穿跑鞋干嘛？'),
  girl('嘘，钱包里有人睡着了。'),
  grandpa('就剩一格电？您可真会挑！'),
  boss('八点肚子疼？您还排了班？'),
  girl('“马上回来”都长蘑菇了！'),
  girl('窗帘怎么自己穿上鞋了？'),
  grandpa('睡转盘好，\n不用自己翻身！'),
  grandpa('金表吊牌：\n九块九，包邮！'),
  girl('隔壁还有一桌，也在等他！'),
  boss('存钱罐里还存了个存钱罐？！'),
  girl('看你们抢单，要买门票？'),
  grandpa('盘子谁碰的？反正我没手！'),
  boss('拍我行，别拍到单子！'),
  boss('谁也别抽！单子上在孵蛋！'),
]);
