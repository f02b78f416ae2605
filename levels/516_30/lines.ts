/*
 * Turns the level's spoken lines into a script that the controller and others take by name.
 */
import { script } from 'kits/story/lines';

/**
 * One object shared by the three entries that have no speaker.
 */
const unspoken = { text: '' };
/**
 * A \n inside a text breaks the line.
 */
export const lines = script('lv516_30_', {
  holiday: { by: 'heroine', text: '嘘！玉帝睡了，全天庭放假！' },
  poked: { by: 'heroine', text: '你戳它干吗！他要查岗了！' },
  knocks: { by: 'boss', text: '查岗！谁在摸鱼？' },
  rejects: { by: 'boss', text: '扣你三百年工资！' },
  passes: { by: 'boss', text: '很好！\n加薪百分之零！' },
  _5: unspoken,
  thunder: { by: 'boy', text: '轰隆隆！……刚才那是肚子。' },
  _7: unspoken,
  wealth: { by: 'grandpa', text: '恭喜发财！红包请自备。' },
  _9: unspoken,
  peaches: { by: 'girl', text: '桃子？\n一个没少！嗝……' },
  hoop: { by: 'girl', text: '这个谁戴谁头疼！你戴！' },
  saddle: { by: 'girl', text: '叫我喂马？天庭我都拆过！' },
});
