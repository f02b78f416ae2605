/*
 * Holds what grandpa says in this level; from grille to rag, keys and clip numbers match the names
 * and values in IDS.
 */
import type { Line } from 'kits/story/lines';

/**
 * Adds the level's suffix to the clip name: 'f2' becomes 'f2_233'.
 */
const says = (clip: string, seconds: number, text: string): Line => ({ by: 'grandpa', clip: `${clip}_233`, seconds, text });

export const lines = {
  opening: says('f2', 2.4, '选美？等我睡醒，轮到明年！'),
  weak: says('f1', 2, '气和电，缺一样都不美！'),
  dirty: says('f5', 2, '还没洗呢，想蜡住灰？'),
  grille: says('1', 2.6, '装上这口牙，上坡都咬得动！'),
  battery: says('2', 2.3, '来电了！上回来电是结婚。'),
  role: says('3', 2.5, '搓搓背！备胎后面也要搓。'),
  paint: says('4', 1.6, '年轻了八万公里！'),
  wax: says('5', 2, '车顶一亮，省了路灯！'),
  pump: says('6', 2.5, '打气打气！我就爱听人夸。'),
  bowTie: says('7', 2.7, '领结歪不歪？我没带后视镜。'),
  scissors: says('8', 2.4, '草也剪？能省一顿饭呢！'),
  hubcaps: says('9', 2.3, '锅盖？奶奶找了三年！'),
  rag: says('10', 2.3, '罚单？那是我的粉丝来信！'),
} as const;
