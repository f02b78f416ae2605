/*
 * Gives each line of the story a key, a speaker and its words, with breaks where a bubble needs
 * them. The whole table also goes to sounds.ts, which makes the voices from it.
 */
import { script } from 'kits/story/lines';

/**
 * As const keeps the exact names of the voices as types instead of plain strings.
 */
const [doctor, cook, king] = ['teacher', 'charmer', 'boss'] as const;

export const lines = script('327_57_', {
  opening: { by: doctor, text: '大王吃素第一天，谁也别提肉！' },
  iceCream: { by: cook, text: '冰淇淋青菜，先冻住您的牙。' },
  lemon: { by: cook, text: '酸得闭眼了？我往后站站。' },
  bitterMelon: { by: cook, text: '苦瓜不苦，当兔子才苦。' },
  salt: { by: cook, text: '不是盐多，是我手抖。' },
  stinkyTofu: { by: cook, text: '臭豆腐一盖，\n闻不见兔子味。' },
  sugar: { by: cook, text: '多放糖，吃完不许凶！' },
  chili: { by: cook, text: '喷火了？劳驾，点下灯笼。' },
  dietPill: { by: cook, text: '泡泡占肚子，\n就装不下我了。' },
  shoes: { by: king, text: '鞋底太老！来点嫩的……' },
  allGone: { by: doctor, text: '八盘全光？细嚼慢咽呢！' },
  more: { by: king, text: '好吃！\n桌子碍事，\n端锅来！' },
  glance: { by: cook, text: '大王，\n菜没了……\n您别看我！' },
});
