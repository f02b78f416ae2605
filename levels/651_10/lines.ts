/*
 * The spoken lines, each with its speaker; sounds.ts makes the voices from them.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv651_10_', {
  alive: { by: 'zombie', text: '头回见家长，\n得像个活人。' },
  cold: { by: 'neighbour', text: '手这么凉？快去看大夫！' },
  hello: { by: 'zombie', text: '叔叔阿姨好！\n我活得可好了。' },
  tired: { by: 'neighbour', text: '装活人累死了吧？进来躺！' },
});
