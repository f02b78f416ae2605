/*
 * Collects the spoken lines for the controller; the invitation is also printed on the letter in
 * scene.tsx.
 */
import { script } from 'kits/story/lines';

export const lines = script('lv516_59_', {
  invited: { by: 'heroine', text: '欢迎来喝喜酒，只许我发光！' },
  modest: { by: 'neighbour', text: '放心，我今天绝对低调！' },
  packet: { by: 'grandpa', text: '新娘子真亮！红包拿好！' },
  here: { by: 'heroine', text: '大爷，新娘在这边……' },
  mine: { by: 'charmer', text: '王姐不要的？那我全要了！' },
  off: { by: 'heroine', text: '谁来关一下司仪？' },
});
