import { script, spokenBy } from 'kits/story/lines';

const master = spokenBy('guard');

/** 王姐 from her van, and what the master says of each thing that he lets go. */
export const lines = script('lv316_16_', {
  start: { by: 'neighbour', text: '取经的？\n经送过了，\n家里没人！' },
  item_1: master('十件都一样，\n心情不一样。'),
  item_2: master('我挡的不是太阳，是红尘。'),
  item_3: master('轻点！\n这顶是限量版！'),
  item_4: master('一顶给头戴，一顶给面子。'),
  item_5: master('哎哟！……原来真的疼啊？'),
  item_6: master('马请假了，这是替班的。'),
  item_7: master('一万多斤，你早不说？'),
  item_8: master('善哉善哉，换首快的。'),
  item_9: master('修行的人，从不刹车！'),
  item_10: master('它叫空，没说里面是空的。'),
  end: master('追上了！……咱们的刹车呢？'),
});
