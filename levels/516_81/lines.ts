/*
 * Writes the script of the Sun and the Moon, keyed so that the controller and the endings can pick
 * single lines.
 */
import { script } from 'kits/story/lines';

const sun = { by: 'boss', as: '钱总' } as const;
/**
 * A speaker only, not the moon() that draws his phases.
 */
const moon = { by: 'charmer', as: '阿强' } as const;

export const lines = script('lv516_81_', {
  open: { ...sun, text: '开门！七点了，该我上班！' },
  shrunk: { ...moon, text: '来了来了……\n这门缩水了？' },
  cloudy: { ...moon, text: '就说……今天多云？' },
  fifteenth: { ...moon, text: '我没吃胖，今天是十五！' },
  eighteenth: { ...moon, text: '看，十八了，瘦得真快。' },
  twentieth: { ...moon, text: '二十了。再来块月饼，庆祝！' },
  hook: { ...moon, text: '二十八！我都能当钩子了。' },
  off: { ...moon, text: '我下班啦！您请，您请！' },
  dawn: { ...sun, text: '你堵着门，天怎么亮？' },
  stuck: { ...sun, text: '哎？……我怎么也卡住了？' },
});
