/*
 * Gives each spoken line its speaker, and lists the cat's three pleas in the order the level
 * counts them.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv526_', {
  itches: { by: 'cat', text: '背上好痒……谁在上面盖楼？' },
  dusty: { by: 'cat', text: '鼻子全是灰！你们快搬走！' },
  sneezes: { by: 'cat', text: '憋不住了！我要打喷——' },
  soft: { by: 'boss', text: '这球又软又暖，给我盖！' },
});
/** At stages 3, 5 and 6. */
export const TextData = [lines.itches, lines.dusty, lines.sneezes] as const;
