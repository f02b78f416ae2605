import { script } from 'kits/story/lines';

export const lines = script('lv316_8_', {
  followed: { by: 'heroine', text: '我都下班了！你们怎么还跟着？' },
  crow: { by: 'neighbour', text: '天亮了？\n又抢第一个\n打卡！' },
  charm: { by: 'zombie', text: '“下班”？这俩字念什么？' },
  supper: { by: 'neighbour', text: '有夜宵？\n那就是\n还得加班。' },
  boss: { by: 'zombie', text: '这只脚……\n老板来了！\n快迎接！' },
  meeting: { by: 'heroine', text: '卧室也订成会议室了？' },
  soft: { by: 'father', text: '好软……我请五分钟假……' },
  green: { by: 'heroine', text: '总算清静了！……我脸怎么绿了？' },
});

/** What the hint button says in either place: the one that is left by a door, and the one that is shut. */
export const hints = ['1. 尖叫鸡拖给门口的同事\n2. 脚上的袜子拖到猪蹄\n', '1. 勿扰牌拖到墙缝\n2. 木板拖到窗户\n3. 种子拖到土堆'] as const;
