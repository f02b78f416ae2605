/*
 * Says who speaks each line and what; the controller picks them by key, so a renamed key must
 * change there too.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_61_', {
  late: { by: 'boss', text: '早朝要迟到了！抄近路！' },
  too: { by: 'boy', text: '我早读也迟到了，借过！' },
  little: { by: 'boy', text: '头一回觉得，作业真少！' },
  much: { by: 'boss', text: '赶上了！才三百本奏折……' },
  she: { by: 'boy', text: '我们林老师就敢。' },
  who: { by: 'boss', text: '朕迟到了，谁敢罚站？' },
  old: { by: 'boy', text: '这个比我爷爷还老！' },
  bites: { by: 'boss', text: '放肆！这东西会咬朕！' },
});
