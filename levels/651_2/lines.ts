/*
 * Gives three speakers their lines, each spread from a shared `by` and `as`, so that cues can
 * refer to them by key, as in `lines.water`.
 */
import { script } from 'kits/story/lines';

const snowman = { by: 'man', as: '雪人' } as const;
const doctor = { by: 'teacher', as: '林老师' } as const;
const nurse = { by: 'woman', as: '王姐' } as const;

export const lines = script('lv651_2_', {
  prize: { ...snowman, text: '中大奖了！沙漠七日游！' },
  sweat: { ...snowman, text: '我没化，我在出汗。' },
  save: { ...doctor, text: '先救病人，再改病句！' },
  water: { ...snowman, text: '舒服！就是有点冷，有热水吗？' },
  noted: { ...nurse, text: '这也行？我记下来。' },
  family: { ...nurse, text: '我家祖传的呀，专治发冷！' },
  letGo: { ...doctor, text: '谁抱他了？！松手！' },
  flowers: { ...nurse, text: '别难过，这水浇花正好。' },
});
