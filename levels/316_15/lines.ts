import type { Look } from 'art/figure';
import { inVoiceOf, type Line, script, spokenBy } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

const guard = spokenBy('guard');

export const lines = script('lv316_15_', {
  start: guard('名单上，只有一位灰姑娘！'),
  item_1: guard('贵宾请！还有只鞋呢？'),
  item_3: { by: 'heroine', text: '外卖到！王子点的南瓜汤！' },
  item_5: guard('评最佳保安？\n我去投自己！'),
  item_6: guard('鸡都叫了？那我下班了！'),
  item_7_1: { by: 'heroine', text: '不许动！……\n这是洗发水！' },
  item_7_2: guard('我投降！正好三天没洗了！'),
  item_8: guard('伯爵好面熟，\n您先请！'),
  item_9_1: { by: 'grandpa', text: '谁拦我客户？\n她付过全款！' },
  item_9_2: guard('升我当将军？那我给您开门！'),
  item_10: guard('值班时间，我只喝……呼……'),
});

/** Each of the troupe says it in a voice of her own, and so do those from the crowd. */
const LADIES = ['heroine', 'neighbour', 'girl', 'teacher', 'granny', 'ghost', 'mother', 'woman'] as const satisfies readonly SpeakerName[];
/** The voice of the first in the queue. */
export const voiceOf = (who: unknown, age: Look['age']): SpeakerName => LADIES.find((one) => one === who) ?? (age === 'old' ? 'granny' : 'woman');
export const otherVoices: readonly Line[] = LADIES.flatMap((by) => [lines.item_3, lines.item_7_1].map((said) => inVoiceOf(by, said)));
