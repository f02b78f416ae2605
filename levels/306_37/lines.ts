import { script } from 'kits/story/lines';

/** The first five clips are noises. */
export const lines = script(
  'lv306_37_',
  {
    opening: { by: 'neighbour', text: '刚拖完！\n谁也不许踩！' },
    boots: { by: 'neighbour', text: '哎！我刚拖的！站住！' },
    phone: { by: 'neighbour', text: '跑了个新郎？我去听听！' },
    clock: { by: 'neighbour', text: '五点了？下班，随便踩！' },
    horn: { by: 'charmer', text: '三号厅，有人嗑瓜子！' },
    shells: { by: 'neighbour', text: '嗑瓜子？壳吐哪儿了？！' },
    mop: { by: 'woman', text: '姐，我是来换班的。' },
    photo: { by: 'woman', text: '王姐，我小时候您抱过我！' },
    carries: { by: 'neighbour', text: '都这么大了？快，我背你！' },
  },
  6,
);
