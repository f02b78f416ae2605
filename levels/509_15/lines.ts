/*
 * Holds what is said, under one prefix for the level; the reactions and the controller use the
 * words, the sounds their voices.
 */
import { script, spokenBy } from 'kits/story/lines';

/**
 * He also speaks for the animals and for his sleeping father.
 */
const boy = spokenBy('boy');

export const lines = script('lv509_15_', {
  octopus: boy('章鱼炒菜，八菜一起出锅！'),
  grandpa: { by: 'grandpa', text: '买菜我来，海鸥也得讲价！' },
  girl: { by: 'girl', text: '毛巾叠成城堡，今晚别洗澡！' },
  granny: { by: 'granny', text: '扫地就是跳舞，多个舞伴。' },
  dog: boy('旺财甩一甩，全家都湿了！'),
  crab: boy('螃蟹切菜，刀都不用借！'),
  father: boy('剩菜归爸爸，睡着也能吃！'),
  seal: boy('海豹倒垃圾，比爸爸投得准！'),
  heroine: { by: 'heroine', text: '晾衣服行，先拍九张。' },
  teacher: boy('林老师？我是想找人代写！'),
  opening: { by: 'girl', text: '妈妈是来度假的！活儿分掉！' },
  mother: { by: 'mother', text: '我在度假，今天不识字。' },
  boy: boy('我管派活，不管干活！'),
});
