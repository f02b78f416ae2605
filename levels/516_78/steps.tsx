/*
 * Pairs ten things that make a dog with ten that make a cat into the steps of the level. An offer
 * tells what it puts on or brings, how it is shown, and which joke follows when the wrong child
 * gets it: the dog's jokes act on the girl, the cat's on the boy. The three tables are joined by
 * index alone, so dogs, cats and answerdata must stay equally long, and moving an entry in one
 * changes its partner.
 */
import { Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import type { Cue } from 'kits/story/cues';
import type { Clothes, Offer, Side, Step } from 'kits/swap/offers';
import { disc, tangle } from './drawings';

/**
 * One dye covers body and legs, while the hood has a hex colour of its own. The two are not
 * derived from each other, so a new main colour needs a matching hairColour: brown goes with
 * #ae6e42, orange with #ff9f43.
 */
const fur = (main: 'brown' | 'orange', hairColour: `#${string}`): Clothes => ({
  outfit: 'fur',
  dyes: { main, second: 'cream', trim: 'cream', legs: main, shoes: 'bark' },
  shoes: 'bootie',
  hair: 'hood',
  hairColour,
});

const [HE, SHE] = ['rolesNode/role1', 'rolesNode/role2'];
/**
 * These are the figures themselves, for moods, poses and clips. Mouse, pets and noises are not
 * inside the figure but beside it, so their cues start from HE or SHE.
 */
const [BOY, GIRL] = [`${HE}/role`, `${SHE}/role`];
/**
 * From (SHE, 'itch') come the node rolesNode/role2/name/itch and the sound lv516_78_itch. A new
 * noise therefore needs a text in that child's table in the scene and an entry in the sounds.
 */
const cries = (who: string, noise: string): Cue => ({ who: `${who}/name/${noise}`, clip: 'heard', sound: `lv516_78_${noise}`, meanwhile: true });

/** What makes a dog, piece by piece; the jokes are those of a cat who gets it. */
const dogs: readonly Offer[] = [
  {
    name: '小狗睡衣',
    wears: fur('brown', '#ae6e42'),
    joke: [cries(SHE, 'itch'), { who: GIRL, does: 'shiver' }, { who: GIRL, does: 'shiver' }, { who: GIRL, does: 'shiver' }],
  },
  { name: '耷拉耳', wears: { extras: ['dogEars'] } },
  { name: '小狗牌', wears: { extras: ['boneTag'] } },
  { name: '黑鼻头', wears: { extras: ['dogNose'] }, joke: [{ who: GIRL, mood: 'puzzled' }] },
  {
    name: '遛狗绳',
    wears: { extras: ['harness'] },
    joke: [
      { who: GIRL, pose: 'sitFloor', mood: 'smug', wait: 2.6 },
      { who: GIRL, move: 'dash' },
    ],
  },
  {
    name: '大骨头',
    wears: { extras: ['bone'] },
    shown: <Prop of="bone" size={200} isCentred />,
    joke: [cries(SHE, 'yuck'), { who: GIRL, clip: 'shake' }],
  },
  { name: '飞盘', wears: { hold: { L: 'flying-disc' } }, shown: <Sprite picture={disc} /> },
  { name: '摇尾巴', wears: { extras: ['dogTail'] }, joke: [{ who: GIRL, mood: 'shocked', clip: 'wagged' }] },
  { name: '警犬帽', wears: { hat: 'police' }, joke: [cries(SHE, 'whistle'), { who: GIRL, mood: 'angry', strikes: 'point' }] },
  {
    name: '旺财',
    shown: <Thing of="dog" y={-80} scale={0.95} />,
    brings: 'pet/dog',
    joke: [{ wait: 0.3 }, { who: `${SHE}/pet/dog`, look: 'startled', how: 'jelly' }],
  },
];
/** And what makes a cat. */
const cats: readonly Offer[] = [
  { name: '小猫睡衣', wears: fur('orange', '#ff9f43'), joke: [cries(HE, 'purr'), { who: BOY, mood: 'love', wait: 1.4 }, cries(HE, 'purr')] },
  {
    name: '三角耳',
    wears: { extras: ['catEars'] },
    joke: [
      { who: `${HE}/mouse`, clip: 'visits', sound: 'lv516_78_squeak', meanwhile: true },
      { who: BOY, mood: 'scared', clip: 'jump' },
      { who: BOY, clip: 'jump' },
    ],
  },
  {
    name: '小铃铛',
    wears: { extras: ['catBell'] },
    joke: [0, 1, 2].flatMap(() => [cries(HE, 'ring'), { who: BOY, mood: 'scared', clip: 'jump', wait: 0.9 }]),
  },
  {
    name: '长胡须',
    wears: { extras: ['whiskers'] },
    joke: [{ who: BOY, mood: 'weepy', wait: 0.7 }, cries(HE, 'sneeze'), { who: BOY, mood: 'dizzy', clip: 'sneezes' }],
  },
  {
    name: '快递箱',
    wears: { extras: ['parcel'] },
    joke: [
      cries(HE, 'woof'),
      { who: BOY, mood: 'angry', clip: 'jump', wait: 1 },
      cries(HE, 'echo'),
      { who: BOY, mood: 'scared', clip: 'shake', wait: 0.8 },
    ],
  },
  {
    name: '小鱼干',
    wears: { extras: ['fish'] },
    shown: <Prop of="fish" size={200} isCentred />,
    joke: [cries(HE, 'yuck'), { who: BOY, clip: 'shake' }],
  },
  {
    name: '毛线球',
    wears: { hold: { L: 'yarn' } },
    joke: [
      { who: BOY, clip: 'twirls', meanwhile: true },
      { wait: 0.35 },
      { who: BOY, wears: { sewn: tangle }, mood: 'dizzy', wait: 0.7 },
      { who: BOY, clip: 'totters' },
    ],
  },
  { name: '竖尾巴', wears: { extras: ['catTail'] } },
  { name: '招财币', wears: { extras: ['luckyCoin'] }, joke: [{ wait: 0.4 }, { who: BOY, mood: 'scared', strikes: 'cheer' }] },
  {
    name: '咪咪',
    shown: <Thing of="cat" y={-80} scale={0.95} />,
    brings: 'pet/cat',
    joke: [{ wait: 0.3 }, { who: `${HE}/pet/cat`, look: 'startled', how: 'jelly' }],
  },
];

/** Where the dog's things hang. */
const answerdata: readonly Side[] = ['right', 'left', 'right', 'right', 'left', 'left', 'right', 'left', 'right', 'right'];

/**
 * The dog's thing is first in items and the cat's second, whatever the side. For i = 0, !i is true
 * and seconds: 7 is spread in; from i = 1 on, false is spread, which adds nothing. The casts
 * silence the compiler: an eleventh side without an eleventh dog and cat would put undefined into
 * items.
 */
export const steps = answerdata.map(
  (side, i): Step => ({
    side,
    items: [dogs[i] as Offer, cats[i] as Offer],
    // The first one leaves time to find out what to do.
    ...(!i && { seconds: 7 }),
  }),
);
