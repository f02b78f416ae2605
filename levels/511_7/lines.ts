import { inVoiceOf, type Line, script } from 'kits/story/lines';

/** What each thing has them say, in its order. */
const EXCUSES = [
  '走天上，不算走门！',
  '老师，我一直坐这儿呀。',
  '我是校花，带盆的那种。',
  '别扔我，我能回收！',
  '让一让，我走自来水！',
  '外星人顺路，捎我一段。',
  '先救了地球，才迟到的。',
  '作业全写完了，自己写的！',
  '喂？我是我爸，我堵车了。',
  '看着表，现在才七点半……',
];
const TEACHER = ['迟到的，一个都别想进！', '我眨了下眼，怎么多一个？', '好的，爸爸再见……等等？', '才七点半？你来得真早！'];

export const lines = script('lv511_7_', [
  ...EXCUSES.map((text) => ({ by: 'boy' as const, text })),
  ...TEACHER.map((text) => ({ by: 'teacher' as const, text })),
]);
/** Where those of the teacher begin. */
export const HERS = EXCUSES.length;
/** Any pupil may say any of the excuses. */
export const toldBy = (sex: 'f' | 'm', said: Line | undefined): Line | undefined => said && inVoiceOf(sex === 'f' ? 'girl' : 'boy', said);
export const everyVoice: readonly Line[] = [...lines, ...lines.slice(0, HERS).map((said) => inVoiceOf('girl', said))];
