/*
 * Holds what the boy and granny say, by key, each line with its speaker and the name shown. The
 * stage helper in garden.ts recognises cluck by identity, so a copy of that line would lose its
 * noise.
 */
import { script } from 'kits/story/lines';

const boy = { by: 'boy', as: '豆豆' } as const;
const granny = { by: 'granny', as: '桂香' } as const;

export const lines = script('lv544_2_', {
  sow: { ...boy, text: '种瓜得瓜……那我种鸡腿！' },
  tend: { ...granny, text: '行。养它，别吃它。忍得住？' },
  sprout: { ...boy, text: '发芽了！闻着就香！' },
  leaves: { ...boy, text: '两片叶子……是鸡翅尖？' },
  drool: { ...boy, text: '口水也算浇水吧？' },
  count: { ...boy, text: '结腿了！我只数数，不吃！' },
  wind: { ...boy, text: '哪来的风？……它在扇翅膀！' },
  flown: { ...granny, text: '养大了，总要飞的。' },
  eaten: { ...boy, text: '它没长大……我倒长了点。' },
  cluck: { ...boy, text: '它刚才是不是“咯”了一声？' },
});
