/*
 * Maps each remark of the level to its clip, speaker and text, so that the reactions can refer to
 * a remark by key and the sounds can be derived from the same table.
 */
import type { Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

/**
 * The number becomes the clip's name: 6 gives lv306_4_6. Numbers 1, 2, 3 and 19 already belong to
 * the tune and effects in sounds.ts, so a new line must not take them.
 */
const line = (no: number, by: SpeakerName, text: string, as = ''): Line => ({ clip: `lv306_4_${no}`, by, text, as });

export const lines = {
  opening: line(6, 'boss', '三分钟的事，\n我待了58分钟？'),
  stuck: line(10, 'boss', '投一块才开门？哪个天才想的？'),
  notice: line(17, 'boss', '谁定的规矩？……\n字还挺好看。'),
  queue: line(16, 'boss', '漂流瓶？\n是外面的\n排队名单！'),
  paper: line(20, 'boss', '最后一张，还印着我的头像。'),
  doll: line(8, 'girl', '叔叔，好了没？我六号。'),
  hair: line(14, 'heroine', '别拽！这是工作服！', '小雅'),
  vampire: line(13, 'heroine', '老板，原来您也要上厕所？'),
  phone: line(15, 'zombie', '您好，您太太找您吃饭。', '僵僵'),
  core: line(12, 'ghost', '先拿纸芯顶一顶！', '阿飘'),
  sheet: line(18, 'ghost', '十块一张，您定的价。', '阿飘'),
  hole: line(7, 'boss', '谁捅我鼻孔？'),
  eye: line(5, 'monster', '请问，\n厕所里有人吗？'),
  coin: line(11, 'boss', '早说一块钱嘛！谁借我的？'),
  machine: line(21, 'boss', '这么贵，谁买得起？'),
  portrait: line(22, 'boss', '我这鼻孔，老觉得漏风。'),
  flush: line(23, 'woman', '冲水了！……\n唉，又没出来。', '门外'),
  sorry: line(24, 'ghost', '老板好！\n不好意思，\n我们也急。'),
} as const;
