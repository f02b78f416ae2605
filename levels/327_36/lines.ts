/*
 * Keeps what is spoken in the level as one table, each entry with its speaker and the id of its
 * clip. The tasks pick entries by key, and the same table goes through voicesOf into the sounds.
 */
import type { Line } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

/**
 * The number becomes part of the clip id: 5 gives 327_36_5. Numbers have gaps, so never renumber
 * by position.
 */
const line = (number: number, by: SpeakerName, text: string): Line => ({ clip: `327_36_${number}`, by, text });

export const lines = {
  promise: line(0, 'granny', '守规矩就下班，\n说话算数！'),
  sleep: line(1, 'charmer', '夜班嘛，换个地方睡觉！'),
  early: line(2, 'granny', '差一分钟\n也不行，\n加班！'),
  empty: line(3, 'charmer', '中间这碗，喂空气？'),
  wrong: line(5, 'granny', '守则白贴了？抄十遍！'),
  ghost: line(7, 'charmer', '阿飘？你也来蹭饭？'),
  shrimp: line(9, 'granny', '吃了我的虾，明天顶球！'),
  parking: line(10, 'charmer', '漩涡也收停车费？'),
  unpaid: line(11, 'granny', '乱来！罚你当三天海豹！'),
  oil: line(12, 'charmer', '水红了……有花椒味！'),
  tripe: line(13, 'charmer', '老李？你在池里涮毛肚？'),
  curious: line(15, 'granny', '好奇？那锅归你洗！'),
  nothing: line(16, 'charmer', '我什么也没闻见！'),
  cheer: line(17, 'granny', '想下班？先哄我高兴！'),
  shoes: line(19, 'granny', '跑？你的鞋在我这儿！'),
  argue: line(20, 'granny', '讲理？那得讲到天亮！'),
  awake: line(21, 'granny', '海豹全醒了，你去哄睡！'),
  lead: line(22, 'granny', '这支舞我领头，都让让！'),
  saved: line(23, 'father', '谁救的我？我还没睡够！'),
  flower: line(24, 'charmer', '花是门口大爷托我送的。'),
  punctual: line(25, 'granny', '老头子？算他准时一回！'),
};
