/*
 * Holds what is said in this level, each line tied to its speaker. Gifts, refusals and the
 * controller pick lines by key, so a renamed key has to be renamed there too.
 */
import { script, spokenBy } from 'kits/story/lines';

/**
 * These names match the figures at the end: 'mother' plays the sheep, 'guard' the wolf. The one
 * line of 'father' names its speaker itself.
 */
const sheep = spokenBy('mother');
const wolf = spokenBy('guard');

export const lines = script('lv516_27_', {
  tired: sheep('他睡不着，累的是我！'),
  swap: wolf('换班吧！我夜里也不想嚎。'),
  floured: wolf('看，哪里还像狼？'),
  dress: wolf('羊的第一天，要穿什么？'),
  jumper: wolf('毛衣暖和，就是扎狼。'),
  charcoal: sheep('画凶一点，看谁还敢数！'),
  toffee: wolf('糖真甜！……我牙呢？'),
  moon: sheep('嗷！数啊，你再数啊！'),
  textbook: wolf('第一课：咩。\n第二课：咩咩。'),
  letter: sheep('狼群要我了，试用三个月！'),
  hooves: wolf('制服脱掉，蹄子穿好。'),
  jacket: sheep('皮衣正合身，脾气也合身。'),
  grass: wolf('好吃……有带肉的草吗？'),
  pillow: sheep('又来数羊？我数你：一个！'),
  curlers: wolf('对，羊毛哪有直的！'),
  hurdle: sheep('这一跳，是我自己想跳！'),
  curly: wolf('咩！刚烫的，快来数我！'),
  leg: sheep('这就是鸡腿？有点像草。'),
  relapse: wolf('我就闻一下……嗷！'),
  wolfRefuses: wolf('这个不像羊用的吧？'),
  sheepRefuses: sheep('我客气地说一次：不要。'),
  half: wolf('半狼半羊，工资发几份？'),
  queue: sheep('别问了，今晚一起跳。'),
  counts: { by: 'father', text: '一只羊，一只……狼？' },
  perming: wolf('等会儿再数，卷还没干！'),
  sleep: sheep('闭眼。我只说一次。'),
  curlyBorn: sheep('我天生就卷，白送我了！'),
  dandelion: wolf('没卷？我吹成了蒲公英！'),
  beginner: wolf('跳栏？让老员工先跳！'),
  notPolite: sheep('第二次，我就不客气了！'),
  keepsCurlers: sheep('卷发筒？狼也要不走！'),
});
