import { script, spokenBy } from 'kits/story/lines';

const girl = spokenBy('girl');
const mother = spokenBy('mother');

/** What is said of each piece, by its number. */
export const lines = script('lv306_30_', {
  1: girl('日记写完了！就一个字：冷。'),
  2: girl('作文写得多香，你闻闻！'),
  3: girl('八个成语，姥姥垫包子了！'),
  4: girl('六十道口算，正在孵答案。'),
  5: girl('十页数学！你看多对称！'),
  6: mother('十五页描红，这字怎么像我？'),
  7: mother('我说被狗吃了……狗没吃！'),
  8: mother('我三十年前的罚抄！追来了？'),
  9: girl('读后感四百字，雪人先读。'),
  10: girl('六百字计划：明天开始写！'),
  start: { by: 'mother', text: '寒假作业呢？！', clip: 'lv306_30_17' },
  mouse: { by: 'parrot', text: '这份是我的作业！', clip: 'lv306_30_mine', seconds: 1.8 },
});
