/*
 * Holds what is said aloud in the three tasks, each entry pairing a text with its speaker and
 * voice clip. The tasks pick entries by key, and the sound table is built from the same object.
 */
import type { Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

/**
 * The number is padded to two digits, so 1 becomes '327_28_01' and 25 becomes '327_28_25'; each
 * line needs its own number.
 */
const line = (number: number, by: SpeakerName, text: string): Line => ({ clip: `327_28_${String(number).padStart(2, '0')}`, by, text });

/**
 * Order counts in the lists: task_3_select follows the order of the two buttons, and task_2_spot
 * that of spot_0 to spot_4.
 */
export const lines = {
  task_1_start: [line(1, 'zombie', '您好，我喂了三百年火山。'), line(2, 'zombie', '很简单，随便喂喂就行。')],
  feedMeatStart: line(3, 'heroine', '黑的这座，怎么没表情？'),
  feedMeat: line(4, 'heroine', '没生气，就是没吃饱！'),
  notModifiedTime: line(5, 'zombie', '早了一分钟，恭喜您接班！'),
  notHelp: line(6, 'zombie', '您下去，我就能下班了。'),
  notFeed: line(7, 'zombie', '我来喂？那您先签收火山。'),
  task_2_start: line(8, 'heroine', '前辈这么客气，有问题。'),
  task_2_spot: [
    line(9, 'heroine', '防火衣里面，穿着西装？'),
    line(10, 'heroine', '灰桶里养了盆办公桌绿植！'),
    line(11, 'heroine', '今天画了圈，还画了朵花。'),
    line(12, 'heroine', '他暗恋一把椅子？'),
    line(13, 'heroine', '新手套，绣着我的名字！'),
  ],
  task_2_select_1_start: line(14, 'zombie', '劳驾，\n帮我拿下桶，\n就一秒。'),
  takesBucket: line(15, 'zombie', '谢谢！\n火山的一秒\n是三百年。'),
  greasy: line(16, 'heroine', '我刚吃完炸鸡，拿啥掉啥。'),
  task_2_select_2_start: line(17, 'zombie', '我下山买瓶水，您看会儿？'),
  praise: line(18, 'heroine', '没您喂，它们都不肯冒烟！'),
  flattered: line(19, 'zombie', '是吗？那我再喂一百年。'),
  leaves: line(20, 'zombie', '好的，下个世纪见。'),
  task_3_start: line(21, 'heroine', '下班！门在帘子后面吧？'),
  task_3_select_start: line(22, 'zombie', '惊喜！送您一件工作服。'),
  task_3_select: [line(23, 'zombie', '不客气，穿上就脱不下了。'), line(24, 'zombie', '应该的，火山也送您。')],
  task_3_end: line(25, 'zombie', '调回办公室？请问几点加班？'),
} as const;
