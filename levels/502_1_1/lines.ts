/*
 * Holds what is said in the level, each line under a key and bound to its speaker. The controller,
 * the hall and the finds pick lines by key, and the sounds build their voices from the same
 * object, so a renamed key has to change wherever it is used.
 */
import { script, spokenBy } from 'kits/story/lines';

const he = spokenBy('father');
const ghost = spokenBy('ghost');
const neighbour = spokenBy('neighbour');
const wife = spokenBy('mother');

/**
 * The lift speaks only once, so its line names the speaker itself.
 */
export const lines = script('lv502_1_', {
  reminder: he('十二点了，手机想提醒我啥？'),
  welcome: { by: 'robot', text: '欢迎乘坐！您一位？\n……两位。' },
  two: he('哪来的两位？就我啊！'),
  button: ghost('您好……帮我按个“上”，行吗？'),
  shoes: ghost('鞋？从来没穿坏过！'),
  finger: ghost('戳了三十年，一次没按着。'),
  shadow: ghost('影子比我先下班了。'),
  pass: ghost('拍了八次，每次都没人！'),
  lamp: ghost('楼道太黑，我害怕呀。'),
  thanks: ghost('谢谢！\n你是头一个没跑的！'),
  legs: he('我不是没跑，我是腿软。'),
  something: neighbour('让我进来，跟你说个事儿。'),
  stool: neighbour('站着说，说不痛快！'),
  flask: neighbour('水带够了，能讲到天亮！'),
  seeds: neighbour('五斤瓜子，刚够开个头。'),
  notes: neighbour('放心，写你的才三页！'),
  stethoscope: neighbour('我这是关心邻居的墙！'),
  heavy: he('超重了，我心事太重！'),
  tells: neighbour('我跟你说啊——'),
  date: wife('今天什么日子，还记得吗？'),
  mask: wife('面膜，还得敷十分钟。'),
  gown: wife('十年没穿，樟脑丸的味儿。'),
  candles: wife('一年一根，你慢慢数。'),
  photo: wife('照片里这个人，是谁呀？'),
  pillow: wife('今晚你睡哪，看你怎么答。'),
  wedding: he('结婚十周年！我能忘吗？'),
  bill: he('今天？……交电费的日子？'),
  eyes: wife('闭上眼睛，不许偷看。'),
  passed: wife('算你过关。明年的题更难。'),
  lesson: wife('没事，我帮你长长记性。'),
});
