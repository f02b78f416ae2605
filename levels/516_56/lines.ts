/*
 * Holds the spoken lines by key, each with speaker and text; sounds.ts makes voices of them.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_56_', {
  all: { by: 'girl', text: '上月球啦！人都齐了吧？' },
  pyjamas: { by: 'mother', text: '就差你，还穿着睡衣呢！' },
  count: { by: 'girl', text: '八、七……快帮我挑！' },
  hold: { by: 'girl', text: '奶奶抱紧！锅硌着我了！' },
  when: { by: 'boy', text: '奶奶，饭什么时候落下来？' },
  paste: { by: 'boy', text: '妈，\n怎么顿顿是牙膏？' },
  here: { by: 'granny', text: '饭在锅里，锅在我这儿！' },
});
