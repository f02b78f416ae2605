import { hash } from '../core/signal';

export type Mouth = readonly [f1: number, f2: number, f3: number];

/** Where the mouth stands for each sound, as resonances of a grown man in hertz. A final is a word of these letters. */
export const mouths = {
  a: [790, 1280, 2550],
  o: [540, 900, 2450],
  e: [500, 1200, 2500],
  E: [530, 1850, 2550],
  i: [300, 2200, 2950],
  I: [390, 2000, 2600],
  u: [360, 760, 2350],
  U: [440, 900, 2400],
  v: [300, 1900, 2350],
  n: [290, 1500, 2450],
  N: [290, 1100, 2400],
} as const satisfies Record<string, Mouth>;

export interface Onset {
  /** Seconds with the mouth closed, and seconds until the vowel stands. */
  closed: number;
  opening: number;
  /** Cords while closed; breath and hiss at the opening. */
  cords: number;
  breath: number;
  hiss: number;
  hissAt: number;
  mouth: Mouth;
}

const onset = (closed: number, opening: number, cords: number, breath: number, hiss: number, hissAt: number, ...mouth: Mouth): Onset => ({
  closed,
  opening,
  cords,
  breath,
  hiss,
  hissAt,
  mouth,
});

export const onsets: Readonly<Record<string, Onset>> = {
  '': onset(0.012, 0.022, 0.3, 0, 0, 3000, 480, 1300, 2500),
  b: onset(0.026, 0.018, 0.12, 0.1, 0.12, 900, 260, 850, 2200),
  p: onset(0.026, 0.038, 0, 0.7, 0.15, 1100, 300, 850, 2200),
  m: onset(0.044, 0.018, 0.3, 0, 0, 3000, 280, 1000, 2200),
  f: onset(0.006, 0.05, 0, 0.3, 0.22, 5200, 320, 950, 2300),
  w: onset(0.02, 0.04, 0.36, 0, 0, 3000, 320, 680, 2250),
  d: onset(0.024, 0.018, 0.12, 0.1, 0.2, 3600, 270, 1650, 2600),
  t: onset(0.024, 0.038, 0, 0.6, 0.25, 3900, 320, 1650, 2600),
  n: onset(0.042, 0.018, 0.3, 0, 0, 3000, 280, 1500, 2500),
  l: onset(0.034, 0.018, 0.38, 0, 0, 3000, 340, 1250, 2650),
  g: onset(0.026, 0.022, 0.1, 0.15, 0.2, 1900, 270, 1800, 2250),
  k: onset(0.026, 0.04, 0, 0.7, 0.25, 2000, 320, 1800, 2250),
  h: onset(0.004, 0.05, 0.05, 1, 0, 3000, 500, 1300, 2500),
  j: onset(0.02, 0.03, 0.05, 0.1, 0.32, 4700, 280, 2100, 2900),
  q: onset(0.016, 0.048, 0, 0.3, 0.34, 4700, 300, 2100, 2900),
  x: onset(0.004, 0.06, 0, 0.2, 0.32, 4900, 300, 2100, 2900),
  y: onset(0.02, 0.036, 0.38, 0, 0, 3000, 290, 2150, 2900),
  zh: onset(0.02, 0.03, 0.05, 0.1, 0.3, 3300, 320, 1600, 2300),
  sh: onset(0.004, 0.06, 0, 0.2, 0.3, 3400, 330, 1600, 2300),
  r: onset(0.03, 0.03, 0.36, 0, 0, 3000, 360, 1300, 1800),
  z: onset(0.02, 0.03, 0.05, 0, 0.3, 6300, 320, 1450, 2600),
  s: onset(0.004, 0.058, 0, 0, 0.32, 6500, 330, 1450, 2600),
};

/** Level, rising, dipping, falling, light: semitones at the start, middle and end of a syllable, and its share of time. */
export const tones = [
  { bend: [2.6, 2.9, 2.6], time: 1 },
  { bend: [-1.6, -0.4, 2.8], time: 1.04 },
  { bend: [-1.2, -3.8, -2.4], time: 1.1 },
  { bend: [3.8, 1.2, -3.2], time: 0.95 },
  { bend: [0.2, -0.6, -1.4], time: 0.82 },
] as const;

export interface Syllable {
  onset: string;
  final: string;
  tone: number;
}

/** Sounds that are written as they are made. */
const cries: Readonly<Record<string, readonly [onset: string, final: string, tone: number]>> = {
  哈: ['h', 'a', 3],
  嘿: ['h', 'EI', 0],
  嘻: ['x', 'i', 0],
  呵: ['h', 'e', 3],
  啊: ['', 'a', 3],
  呀: ['y', 'a', 4],
  哦: ['', 'o', 1],
  噢: ['', 'o', 3],
  哇: ['w', 'a', 0],
  呜: ['w', 'u', 0],
  嗯: ['', 'en', 1],
  哎: ['', 'aI', 3],
  唉: ['', 'aI', 3],
  哼: ['h', 'eN', 3],
  喂: ['w', 'EI', 1],
  喵: ['m', 'iaU', 0],
  汪: ['w', 'aN', 3],
  咩: ['m', 'iE', 0],
  哞: ['m', 'oU', 0],
  咯: ['g', 'e', 4],
  嘎: ['g', 'a', 3],
  叽: ['j', 'i', 0],
  嘘: ['x', 'v', 0],
  妈: ['m', 'a', 0],
  爸: ['b', 'a', 3],
  爷: ['y', 'E', 1],
  奶: ['n', 'aI', 2],
  哥: ['g', 'e', 0],
  姐: ['j', 'iE', 2],
  弟: ['d', 'i', 3],
};

/** The tones of the commonest characters, in the order of `tones`: with these right, the babble has the melody that the line would have. */
const spokenTones = [
  '一三先天今出它锅吃发班八喵星包开加哼汪收飘多师工圈当穿边哎资刚桌她冰飞花分张鸡千嘘干薪拍喝斤空心灯七单装他山期听黑猫规归车妖偷声溜身摸拆压拖专中新公司周香追巴休屋机仙高观搬衣关生知都说真妈家光',
  '来没谁十还头别年人钱全爷门回行能才查长船您随红儿鱼题房明白迟闻同熊留活零划难原阳球文楼皇云名凉完挪孩停沉实从毛学时什为词得成',
  '我你有好点奶老也里走只水两百怎小五哪九假板写洗碗晚打请手饼许本己可跑雪起口早朵敢满把躺角午总狗给脚饺找涨等腿堵转李躲买比耳管冷脸主卡检反少马火纸鼠改海整省往稳醒尾果紧品演土想很',
  '是不这就上个在要下带看大那会爸面去过作快到泡块住太画再见睡用地热业又第路朕抱救自饭像放动气站后进坐怕晒事错道戴喂问背正数话蛋位怪二月送肚叫认菜冻件定裤半算盖最信命顿亮便树字证备姓调告棍做坏电六队对辣办味重够夜各众样忘候',
  '了的子着么呢吧吗啦呀啊们',
];

/** A character always gets the same sound, so the babble has words that come back, as a language has. */
export function syllableOf(character: string, onsetsOf: readonly string[], finalsOf: readonly string[]): Syllable {
  const cry = cries[character];
  if (cry) return { onset: cry[0], final: cry[1], tone: cry[2] };
  const pick = hash(character);
  const known = spokenTones.findIndex((characters) => characters.includes(character));
  return {
    onset: onsetsOf[pick % onsetsOf.length]!,
    final: finalsOf[(pick >>> 8) % finalsOf.length]!,
    tone: known < 0 ? [0, 1, 2, 3][(pick >>> 16) % 4]! : known,
  };
}
