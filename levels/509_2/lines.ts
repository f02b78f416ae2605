import { script, spokenBy } from 'kits/story/lines';

const boss = spokenBy('boss');

/** By what pays. */
export const reasons = script('lv509_2_', {
  cannon: boss('大炮压面，一炮十斤！'),
  wheel: boss('左满舵，红烧鱼来了！'),
  flag: boss('骷髅拿双筷子，亲切多了。'),
  ghost: boss('你去洗碗……喂，别透明！'),
  anchor: boss('锚卖了！船又不会自己走。'),
  chest: boss('宝藏是碗！我抢了二十年。'),
  parrot: boss('鹦鹉会报菜，还会自己加价！'),
  pirate: boss('他切葱的时候，葱都怕。'),
  ropes: boss('谁说是缆绳？手工粗面！'),
  map: boss('地图没用了，宝在锅里。'),
});

/** To whoever wants to give her a bowl back. */
export const owed = script('lv509_2_', { empty: { by: 'neighbour', text: '空碗不收！拿船上的东西抵！' } }, 11);
