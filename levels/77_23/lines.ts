import { script } from 'kits/story/lines';

/** What the family says to each of them; the bar says it too. */
export const lines = script('lv77_23_', {
  1: { by: 'father', text: '找了三年' },
  2: { by: 'grandpa', text: '爷爷的牙' },
  3: { by: 'granny', text: '奶奶眼镜' },
  4: { by: 'girl', text: '另一只呢' },
  5: { by: 'father', text: '爸说没丢' },
  6: { by: 'mother', text: '备用钥匙' },
  7: { by: 'mother', text: '限量色号' },
  8: { by: 'boy', text: '狗没吃它' },
});
export const titles = Object.values(lines).map(({ text }) => text);
