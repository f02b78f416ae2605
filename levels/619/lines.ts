import { script } from 'kits/story/lines';

const by = (who: 'charmer' | 'neighbour' | 'heroine') => (text: string) => ({ by: who, text }) as const;
const [false0, false1, real] = [by('charmer'), by('neighbour'), by('heroine')];

/** What each visitor says to be let in, and then to each of the five things that are wrong. */
export const lines = script(
  'lv619_',
  {
    '0_0': false0('早！我是熊猫，来躺着上班的。'),
    '0_2': false0('拉链？天热好脱！'),
    '0_1': false0('这是天生的！……水不好！'),
    '0_3': false0('喝杯咖啡，睡觉才有精神！'),
    '0_5': false0('左耳朵昨晚加班了。'),
    '0_4': false0('这表？记我躺了多久！'),
    '1_0': false1('听说里头管吃管睡？……我是熊猫。'),
    '1_2': false1('尾巴掉毛，换季嘛！'),
    '1_1': false1('紫毛！我是稀有品种！'),
    '1_3': false1('昨晚睡得早，眼圈退了。'),
    '1_4': false1('这不是葱，是小竹子！'),
    '1_5': false1('什么音响？我心跳大声！'),
    '2_0': real('假休完了，终于能上班睡觉！'),
    '2_3': real('椰子是喝的，吸管是吃的。'),
    '2_4': real('裙子是穿在毛外面的！'),
    '2_2': real('海边晒的，\n背带印\n还在呢。'),
    '2_1': real('睡足一个月，眼圈没了！'),
    '2_5': real('自带一箱竹子，外头吃不惯。'),
    '2_6': real('我……\n被自己家\n开除了？'),
  },
  0,
);

/** What 小满 makes of it: first she doubts, and at last she nods. */
export const remarks: readonly (readonly string[])[] = [
  ['天生的，流到领子上了。', '那你脱一个，我看看。', '我爸喝完，瞪眼到天亮。', '才六点，你看了三回。', '皮筋都露出来了。'],
  ['稀有品种，还烫过头？', '两根毛衣针也换季？', '退完了，又涂上紫的？', '小竹子，炒鸡蛋的那种？', '你心跳还带前奏？'],
  ['原来睡够了真会没！', '底下是白的，对得上。', '竹吸管，真啃了半根！', '领口冒毛了，是真毛。', '我爷爷出门带咸菜。'],
];
export const GUIDE = ['先看档案', '哪里不对，点哪里'];

export const roleCards = [
  { name: '饭团', description: '本园台柱，躺着出名。', traits: ['黑眼圈天生，不掉色', '全身是毛，没有拉链', '只喝水', '从来不看时间'] },
  { name: '年糕', description: '本园元老，非常安静。', traits: ['毛只有黑白两色', '尾巴是白的', '睡醒也有黑眼圈', '出门不带东西'] },
  { name: '汤圆', description: '休假一个月，今天回来。', traits: ['黑眼圈特别深', '毛白得发亮', '只啃竹子', '从来不穿衣服'] },
] as const;
