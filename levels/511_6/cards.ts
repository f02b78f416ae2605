import type { Reaction } from 'kits/story/cues';
import { AudioManager } from 'services';

export const [BAD, GOOD, TERRIBLE] = [0, 1, 2] as const;
/** What a card is, by turn: food, place, outfit, show. */
export const levelData = [
  [TERRIBLE, GOOD, BAD],
  [GOOD, BAD, TERRIBLE],
  [BAD, TERRIBLE, GOOD],
  [GOOD, BAD, TERRIBLE],
] as const;
export const outcomeOf = (turn: number, card: number) => levelData[turn]?.[card] ?? BAD;
export const cardlabelData = [
  ['健康沙拉', '你自己的早饭', '进口猫粮'],
  ['装城堡的纸箱', '五层猫城堡', '宠物医院'],
  ['蓬蓬裙', '浴帽和毛巾', '你的黑西装'],
  ['推杯子', '逗猫棒', '吸尘器独奏'],
] as const;

const dish = (k: number): Reaction => [
  { who: 'table', shown: true },
  { who: 'foods', look: k, how: 'pop', sound: '300_ef_findS_2' },
  { who: `foods/${k}`, clip: 'jelly' },
];
const place = (k: number): Reaction => [
  { who: 'table', shown: false },
  { who: `scenes/${k + 1}`, clip: 'fadeIn', sound: 'lv316_step' },
  // It covers them.
  { who: 'queue', shown: false },
];
const outfit = (k: number): Reaction => [{ who: 'outfit', look: k, how: 'jelly', sound: 'lv316_scatter' }];
const show = (k: number): Reaction => [
  () => void AudioManager.playMusic(`lv511_6_bg${k}`),
  { who: 'foods', shown: false },
  { who: 'table', shown: true },
  { who: `musics/${k}`, shown: true, from: { x: 50 } },
];

/** What follows, card by card, before she says a word. */
export const staging: readonly (readonly Reaction[])[] = [
  [dish(0), dish(1), [...dish(2), { who: 'sand', clip: 'popIn', sound: 'lv316_scatter' }]],
  [place(0), place(1), place(2)],
  [
    // The file would hide the tutu.
    [
      { who: 'by', shown: false },
      ...outfit(0),
      { who: 'people', to: { angle: -82, x: -190, y: -260 }, seconds: 0.6, ease: 'bounceOut', sound: 'lv316_scatter' },
    ],
    [{ who: 'cap', shown: true }, ...outfit(1)],
    outfit(2),
  ],
  // She praises the glass when it has fallen.
  [[...show(0), { wait: 1.5 }], show(1), show(2)],
];
