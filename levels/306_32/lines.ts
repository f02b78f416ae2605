/*
 * Ties each spoken text to a voice and gathers them under short keys. The controller decides which
 * figure on stage says a line, so one text can serve two places: lines.crown is spoken by the wife
 * in the meadow and in the estate.
 */
import { script, spokenBy } from 'kits/story/lines';

const wife = spokenBy('neighbour');
const guard = spokenBy('guard');
const carp = spokenBy('parrot');
const king = spokenBy('boss');
const shell = spokenBy('robot');

/**
 * In more and bather the clip stands after the spread, so it wins over one the spread might bring.
 */
export const lines = script('lv306_32_', {
  boat: wife('咱这船哪儿都好，就是不防水。'),
  potato: guard('土豆堵洞，饿了还能吃。'),
  toe: guard('这个洞，由我的脚趾值班。'),
  teapot: wife('天上漏下来的，正好泡茶。'),
  patch: wife('我就说嘛，有人偷听！'),
  knocks: guard('谁在敲船底？先登记！'),
  ticklish: carp('我怕痒！你挠，我就给！'),
  permit: guard('挠鱼……要不要办证？'),
  money: carp('要钱？我认识一个池子！'),
  house: carp('大房子？有一套，八成新！'),
  rings: wife('海螺响了？……喂？'),
  pool: shell('这里是龙宫许愿池。钱您拿了，愿望也归您办。'),
  hurry: wife('快挠！别让他们找上门！'),
  nobody: carp('放心，人一个都来不了。'),
  largest: carp('说情？我请个最大的来！'),
  whoKnocks: guard('这么大的雨，谁敲门？'),
  moustache: wife('胡子还会跟我打招呼！'),
  umbrella: guard('伞打反了，他嫌雨不够！'),
  briefcase: guard('螃蟹当秘书？有工牌吗？'),
  mirrored: wife('水里那位，可戴着王冠呢。'),
  mine: king('本王的东西，百分之百还我！'),
  back: carp('好嘞！\n凡是他的，全还！'),
  crown: wife('王冠忘拿了，鸭子先登基。'),
  secretary: guard('秘书不走，说这儿不加班。'),
  coin: guard('剩一块钱，桌子不晃了！'),
  lake: carp('湖也是他的？那我住你家！'),
  pillar: wife('龙宫的柱子，晾袜子正好。'),
  more: { ...carp('就这？'), clip: 'lv306_32_38', seconds: 1.4 },
  bather: { ...shell('这里是龙宫。您那套房里，房主还在洗澡。'), clip: 'lv306_32_37' },
});
