import { script } from 'kits/story/lines';

/** In the order of the sleepers; the dog says it without a clip of his own. */
export const lines = script(
  '327_41_00',
  {
    female: { by: 'heroine', text: '等等，躺平照还没发呢！' },
    male: { by: 'charmer', text: '我没躺，我在贴地飞行。' },
    dog: { by: 'dog', text: '汪！', seconds: 1 },
    oldwoman: { by: 'granny', text: '谁躺平了？我在劈叉！' },
    emcee: { by: 'teacher', text: '各位观众，比赛进入第三觉！' },
    god: { by: 'guard', text: '神仙也有星期一。' },
    // No voice of the troupe: out of view it would have that face.
    mouse: { by: 'parrot', text: '我是老鼠，不是鼠标垫！' },
    oldman: { by: 'grandpa', text: '进门一块钱，得躺够本！' },
    beggar: { by: 'father', text: '快关门，冰棍和我都怕化！' },
    neighbor: { by: 'neighbour', text: '谁在楼上打气？地都鼓了！' },
  },
  0,
);
export type Sleeper = keyof typeof lines;
