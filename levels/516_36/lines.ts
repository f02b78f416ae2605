/*
 * Keeps the level's spoken lines under short keys. The helpers in gifts.ts take only these keys,
 * so a misspelt one doesn't compile. spokenBy settles the speaker in advance, while the pupil's
 * entry names its own, and sounds.ts makes the voices from the same table.
 */
import { script, spokenBy } from 'kits/story/lines';

const mermaid = spokenBy('heroine');
const teacher = spokenBy('teacher');

export const lines = script('lv516_36_', {
  thirsty: mermaid('岸上有奶茶，海里只有海。'),
  tired: teacher('五十本作业……我想当条鱼。'),
  menu: mermaid('四十种！从第一行喝起！'),
  phone: mermaid('有信号！海里全靠鲸鱼喊。'),
  ball: mermaid('原来脚是干这个的！'),
  bowl: teacher('能呼吸了！也能不说话了！'),
  ticket: teacher('“有去无回”，用得真好！'),
  noodles: mermaid('好辣！海水都没这么咸！'),
  shoes: mermaid('两只脚！先迈哪只？'),
  octopus: teacher('八只手，\n一本作业也不批！'),
  book: teacher('鱼只记七秒？正合适！'),
  shell: teacher('听……\n没有人喊老师。'),
  flower: mermaid('这朵不会游走，真乖。'),
  tail: teacher('尾巴有了，体育课免了！'),
  fromSea: mermaid('海里的？我看了二十年！'),
  fromLand: teacher('岸上的？\n我请过假了！'),
  who: mermaid('我上岸，谁替我看海？'),
  me: teacher('我！现在就去！'),
  keepsBowl: mermaid('这是我\n小时候的房间！'),
  pupil: { by: 'boy', text: '老师！我会！我会！我会！' },
  nobody: mermaid('就差一样，谁也没走成。'),
  keepsShoes: teacher('跑鞋？\n穿上又得带操了。'),
  marks: teacher('那我……先批两本？'),
  fin: mermaid('进啦！尾巴也能踢球！'),
  confiscated: teacher('没收了，不还！'),
});
