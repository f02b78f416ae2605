/*
 * Gives each spoken line its speaker by spreading one of two shared records into it; the seven
 * keys are the same words as the parcels' names.
 */
import { script } from 'kits/story/lines';

const mother = { by: 'mother', as: '美玲' } as const;
const girl = { by: 'girl', as: '小满' } as const;

export const lines = script('lv750_5_', {
  armchair: { ...mother, text: '妈把家里沙发扔下来了？！' },
  tent: { ...girl, text: '我有帐篷啦！爸爸不许进！' },
  wok: { ...mother, text: '锅有了。大勇，去抓条鱼！' },
  torch: { ...girl, text: '有手电了，\n不怕熊……\n你好，熊！' },
  quilt: { ...mother, text: '大花被！土是土，真香。' },
  bottle: { ...girl, text: '奶奶连热水都灌好了！' },
  noodles: { ...girl, text: '两碗！爸爸，你闻闻就行。' },
});
