import type { Figure } from 'art/components';
import type { Reaction } from 'kits/story/cues';
import { type Line, script } from 'kits/story/lines';

export interface Problem {
  /** Who the wolf says he is, and what he wears to prove it. */
  readonly asks: Line;
  readonly wears: Figure['look'];
  /** What the right reply does to him, and how she looks at it. */
  readonly snub: Reaction;
  /** What 小满 can answer, from the upper button to the lower one. */
  readonly replies: readonly (Line & { readonly button: string })[];
  /** The button that keeps the door shut. */
  readonly answer: number;
}

/** The clips of the replies are numbered with the right one last. */
const disruptarr = [
  [2, 1, 0],
  [1, 2, 0],
  [1, 0, 2],
];
/** Through a closed door. */
export const NODS = '……';
/** Three replies are done and not said. */
const outcomes: Readonly<Record<string, Partial<Line>>> = {
  学爸爸咳嗽: { text: '咳咳！\n本爸爸在家！', by: 'father' },
  隔着门点点头: { text: NODS, by: undefined, seconds: 1.5 },
  哼着歌去开门: { text: '♪♪♪♪♪♪', by: undefined },
};

/** With which face she sends him off, time after time. */
const FACES = ['smug', 'bored', 'puzzled', 'cheeky', 'shy', 'happy', 'angry', 'love', 'winking', 'laughing'] as const;

const problem = (wears: Figure['look'], text: string, replies: readonly string[], answer: number, mood: Figure['mood'], more: Reaction = []) => ({
  wears: { dyes: {}, ...wears },
  text,
  replies,
  answer,
  snub: [...more, { who: 'man', mood, clip: 'shake' }],
});

export const manproblemlist: readonly Problem[] = [
  problem({ hat: 'straw' }, '我是新邻居，有人吗？', ['学爸爸咳嗽', '隔着门点点头', '有！就我一个人！'], 0, 'puzzled'),
  problem({ hat: 'cap', dyes: { trim: 'red' } }, '快递！麻烦开下门！', ['哼着歌去开门', '放门口，谢谢！', '太好了，我来拆！'], 1, 'bored'),
  problem({ hat: 'helmet' }, '我是来修水管的！', ['水管说没叫你呀。', '等等，我找钥匙！', '正好，厨房发大水！'], 0, 'shocked'),
  problem(
    { hat: 'kerchief', dyes: { trim: 'pink' } },
    '乖，我是奶奶呀！',
    ['钥匙在脚垫下面！', '奶奶会劈叉，你会吗？', '奶奶抱抱！门开啦！'],
    1,
    'scared',
  ),
  problem({ hat: 'party' }, '恭喜！你中了大奖！', ['让给你，你更需要。', '密码是六个六！', '手续费我马上交！'], 0, 'sad'),
  problem({ hat: null, extras: ['shades', 'wolf'] }, '我是你爸的同事！', ['叔叔快进来坐！', '爸爸出差，后天回！', '哎呀，来还钱的吧？'], 2, 'angry'),
  problem({ extras: ['square', 'wolf'] }, '我是老师，来家访！', ['妈妈不在，您请进！', '作业没写，进来骂吧！', '请听题：七九得几？'], 2, 'dizzy'),
  problem(
    { hat: 'beanie', dyes: { trim: 'green' }, extras: ['wolf'] },
    '姐，我是豆豆！',
    ['豆豆，晚饭归我行吗？', '门卡了，你爬窗吧！', '又没带钥匙？来了！'],
    0,
    'furious',
  ),
  problem({ hat: 'rabbit' }, '我、我是小白兔……', ['我开条缝，你钻进来！', '兔子？旺财正饿着呢！', '哇，让我摸一下！'], 1, 'scared', [
    { who: 'dog', look: 'sits', how: 'jelly', sound: 'lv516_15_dog' },
  ]),
  problem({ hat: null }, '好吧，我是狼，想蹭饭。', ['会写作业就请进！', '真诚！请进请进！', '先去门卫那儿登记！'], 2, 'crying'),
].map(({ text, replies, answer, snub, wears }, i) => {
  const clip = `lv516_15_${i + 1}`;
  const reply = (button: string, k: number) =>
    ({ button, text: button, by: 'girl', clip: `${clip}_${disruptarr[answer]?.[k]}`, ...outcomes[button] }) as const;
  return {
    asks: { text, by: 'charmer', clip },
    replies: replies.map(reply),
    answer,
    wears,
    snub: [{ who: 'girl', mood: FACES[i] ?? 'happy', meanwhile: true }, ...snub],
  };
});

export const Endtextdata = script('lv516_15_', {
  fail: { by: 'charmer', text: '那我自己进来，开饭！', clip: 'lv516_15_11' },
  success: { by: 'guard', text: '十个身份？填十张表！', clip: 'lv516_15_12' },
});
