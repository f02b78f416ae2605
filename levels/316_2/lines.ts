/*
 * Pairs each hoard's number with what is said when it is found; the controller looks the lines up
 * by that key.
 */
import { script, spokenBy } from 'kits/story/lines';

/**
 * Saves naming the speaker ten times; the opening line is the girl's.
 */
const grandpa = spokenBy('grandpa');

/** What 老钱 says of each hoard, by its number. */
export const lines = script('lv316_2_', {
  1: grandpa('照镜子，照出个二百五？'),
  2: grandpa('四块够买冰棍了，别找了！'),
  3: grandpa('一百二！快打120，救我的钱！'),
  4: grandpa('五十？昨晚差点用掉！'),
  5: grandpa('臭袜子都没拦住你？'),
  6: grandpa('连鸭子都招了！'),
  7: grandpa('二百六！我可没洗钱啊！'),
  8: grandpa('洗澡我淋着，钱打着伞。'),
  9: grandpa('找到三百，修墙五百！'),
  10: grandpa('八八发发……被发现了！'),
  start: { by: 'girl', text: '爷爷说没钱买冰棍，我不信！', clip: 'lv316_2_0' },
});
