/*
 * Gives each spoken line its speaker and its text, under a key that the controller looks up. The
 * same table supplies the voices in sounds.ts, so a line is written only once.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv77_36_', {
  rule: { by: 'guard', text: '活的、\n冒火的、\n带电的，\n不许进！' },
  goose: { by: 'guard', text: '这把伞，怎么瞪我？' },
  dog: { by: 'girl', text: '他是毛绒的！\n……舔一下而已。' },
  father: { by: 'father', text: '嘘，还差最后一题。' },
  pot: { by: 'guard', text: '第一节课，先涮毛肚？' },
  computer: { by: 'guard', text: '连椅子都背来了！' },
  hen: { by: 'guard', text: '早饭现下的？' },
  song: { by: 'teacher', text: '这是……朗读课用的。' },
  grill: { by: 'grandpa', text: '两块一根，保安半价！' },
  stuck: { by: 'guard', text: '按过了，卡住了。' },
  press: { by: 'guard', text: '先按红按钮！' },
});
