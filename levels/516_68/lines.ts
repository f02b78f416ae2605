/*
 * Gives every spoken line its speaker and text; the steps and the controller pick lines by key,
 * and the sounds take the whole set. Nine heavy things come first, then nine light ones, then four
 * lines for the opening and the endings.
 */
import { script } from 'kits/story/lines';

/**
 * as const keeps the two names as literals instead of plain strings.
 */
const [her, him] = ['teacher', 'boy'] as const;

export const lines = script('lv516_68_', {
  potato: { by: her, text: '第一课：\n做饺子要\n沉得住气。' },
  weight: { by: her, text: '吃了秤砣，铁了心！' },
  rock: { by: her, text: '石头同学，坐我旁边。' },
  anchor: { by: her, text: '全班就数你最稳重！' },
  cake: { by: her, text: '去年的月饼，真有分量！' },
  wok: { by: her, text: '这口锅，老师背了！' },
  homework: { by: her, text: '五十本没改，谁浮得动？' },
  exam: { by: her, text: '一听考试，心就沉了。' },
  lion: { by: her, text: '狮子同学，你走错锅了。' },
  onion: { by: her, text: '撒上葱花，就要出锅了！' },
  yeast: { by: her, text: '完了，我发成包子了！' },
  popcorn: { by: her, text: '谁在我肚子里鼓掌？' },
  bubble: { by: her, text: '说好一起飘，它先破了！' },
  praise: { by: her, text: '夸我？哎呀，我飘了！' },
  doughnut: { by: her, text: '这个救生圈……是甜的？' },
  spoon: { by: her, text: '木头会浮，我自己教的！' },
  holidays: { by: her, text: '放假啦！……坏了。' },
  chilli: { by: her, text: '辣……直接辣熟了！' },
  rule: { by: him, text: '哪个浮上来，我就吃哪个！' },
  strangers: { by: her, text: '同学，别捞，咱俩不熟！' },
  done: { by: him, text: '老师，现在咱俩熟了！' },
  air: { by: her, text: '走了？下课！上去透透气。' },
});
