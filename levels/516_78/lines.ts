/*
 * Holds the eight lines spoken in the level, each with its speaker. A \n in a text sets the break
 * by hand, and six lines also name a clip.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_78_', {
  bath: { by: 'father', text: '水放好了！两只泥猴来洗澡！' },
  run: { by: 'girl', text: '快跑！\n扮成猫狗\n就不用洗！' },
  needed: { by: 'father', text: '猫狗更得洗！地上没肥皂吧？', clip: 'lv516_78_5' },
  fed: { by: 'mother', text: '不洗就不洗。狗粮还是猫粮？', clip: 'lv516_78_6' },
  mixed: { by: 'father', text: '猫狗穿串了，\n还想骗我？', clip: 'lv516_78_10' },
  fluffy: { by: 'father', text: '洗蓬了！哪个球\n是我儿子？', clip: 'lv516_78_7' },
  dog: { by: 'boy', text: '汪！我是狗！喵也会一点。', clip: 'lv516_78_8' },
  soap: { by: 'girl', text: '肥皂？嘿嘿，给爸爸留着。', clip: 'lv516_78_9' },
});
