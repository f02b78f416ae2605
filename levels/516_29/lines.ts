/*
 * Gathers everything spoken in the level, each line with its speaker, under short keys. The rooms
 * refer to these keys for what is said on opening, when ready or on passing, so renaming one means
 * changing its uses too. The prefix goes to script along with the whole table.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_29_', {
  tonight: { by: 'neighbour', text: '本楼只许住人！今晚查房！' },
  out: { by: 'neighbour', text: '有尾巴的，一律搬走！' },
  knocks: { by: 'neighbour', text: '查房！屋里是人吧？' },
  rejects: { by: 'neighbour', text: '这哪是人？搬走！' },
  passes: { by: 'neighbour', text: '嗯，有个人样。' },
  circles: { by: 'neighbour', text: '黑眼圈这么大，肯定是人！' },
  pale: { by: 'ghost', text: '我脸白得像鬼，怎么办？' },
  blushing: { by: 'ghost', text: '有血色了！我会脸红了！' },
  again: { by: 'monster', text: '又能上班了，我好……激……动。' },
  tight: { by: 'monster', text: '领带真紧，像活着一样。' },
  human: { by: 'charmer', text: '我真是人，就是没睡。' },
  pig: { by: 'charmer', text: '喂，老板？今天真来不了，哼！' },
  hairy: { by: 'girl', text: '我不是妖怪，我没梳头。' },
  alike: { by: 'girl', text: '原来我长这样！像谁来着？' },
  stares: { by: 'girl', text: '她盯着我看……说，还是跑？' },
  unasked: { by: 'neighbour', text: '我又没问你是不是妖怪！' },
  never: { by: 'girl', text: '……那当我没说。' },
  runs: { by: 'girl', text: '跑！……哪边是前面？' },
  afraid: { by: 'neighbour', text: '我怕被查，才来查房的！' },
});
