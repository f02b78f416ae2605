/*
 * Gathers what everybody says, each line bound to its speaker, in three scripts under one prefix.
 * The numbers that end them follow on: 4 and fifteen lines make 19, and thirteen excuses make 32.
 * A line added to one script therefore shifts the start of those after it.
 */
import { script, spokenBy } from 'kits/story/lines';

const mouse = spokenBy('boy');
// one and the same
const courier = spokenBy('heroine');
const plumber = spokenBy('man');
const granny = spokenBy('granny');

/**
 * Looked up by key. The excuses are a list instead, in the order of the clues, so the first
 * belongs to ear_1 and the last to napkin_13.
 */
const told = script(
  'lv306_16_',
  {
    knock: mouse('谁呀？是送吃的吗？'),
    nobody: mouse('没人？我的肚子在敲门？'),
    again: mouse('又敲！这回准有吃的！'),
    who: mouse('您哪位？带了几样菜？'),
    smell: mouse('这里面有猫腻！'),
    out: mouse('我不在家！'),
    third: mouse('都说不在家了，还敲？'),
    allOut: mouse('我们全家都不在家！'),
    tired: mouse('敲三回了，手不酸吗？'),
    taller: mouse('奶奶？您怎么长高了？'),
    courier: courier('您点的奶酪火锅！开门，趁热！'),
    plumber: plumber('修水管的！门太小，我先帮你拆了。'),
    granny: granny('乖孙，奶奶来喵……咳，来啦！'),
    cold: courier('火锅凉了，我的心也凉了喵……'),
    drip: plumber('哼！水管自己修去！'),
  },
  4,
);

/** How she explains what has been seen, by its number. */
export const excuses = script(
  'lv306_16_',
  [
    courier('天冷，我多戴了一副！'),
    courier('睫毛膏涂歪了！'),
    courier('导航让我这么走的！'),
    courier('蘸奶酪的！谁要蘸你？'),
    courier('包带，自动款！'),
    plumber('清蒸扳手，专拧水管！'),
    plumber('我姓喵，祖传的手艺！'),
    plumber('五把起子，一次戴齐！'),
    plumber('量尺寸的！我才没想玩！'),
    granny('奶奶老了，耳朵松了！'),
    granny('新装的，专啃花生！'),
    granny('带根毛，走路轻快！'),
    granny('绣的是你！奶奶想你了！'),
  ],
  19,
);

/** He has let her in. */
const learnt = script(
  'lv306_16_',
  {
    takeaway: mouse('原来，外卖是我！'),
    leak: mouse('修水管的，自己先漏了！'),
    washed: mouse('奶奶，我昨天洗过澡了！'),
  },
  32,
);
/**
 * The excuses stay out, as they go by number and not by key.
 */
export const lines = { ...told, ...learnt };
