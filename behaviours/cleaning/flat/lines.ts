/*
 * Holds what is said in the level, with speaker and text under a key by which the scene's cues
 * pick a line. Some keys are also names of spiders and dust balls, which find their last words
 * that way.
 */
import type { SpeakerName } from 'sound';

/**
 * Each entry is checked against this shape by satisfies, which still keeps the exact keys for
 * those who look them up.
 */
interface Line {
  readonly by: SpeakerName;
  readonly text: string;
}

/** What is said while the flat gets clean. */
export const words = {
  call: { by: 'granny', text: '大勇，我到楼下了！' },
  panic: { by: 'father', text: '妈！再给我五分钟！' },
  curtain: { by: 'father', text: '先看看有多脏……' },
  window: { by: 'father', text: '这是窗户？我当是墙！' },
  neighbour: { by: 'neighbour', text: '哟，总算看清你家了！' },
  spiders: { by: 'father', text: '怎么还住着一家子？' },
  papa: { by: 'grandpa', text: '房租又涨了？搬家！' },
  mama: { by: 'heroine', text: '窗户这么亮，没法住！' },
  baby: { by: 'girl', text: '爸，等等我！' },
  dust: { by: 'father', text: '谁在地上看着我？' },
  big: { by: 'boss', text: '我才刚长这么大！' },
  small: { by: 'boy', text: '我是灰，不是坏人！' },
  cracks: { by: 'father', text: '墙裂了，抹一抹就好。' },
  hole: { by: 'father', text: '这个洞……挂张画吧！' },
  who: { by: 'father', text: '画上这人是谁啊？' },
  proud: { by: 'father', text: '妈，请进，一尘不染！' },
  owner: { by: 'guard', text: '谁把我家打扫了？！' },
  opposite: { by: 'granny', text: '大勇，咱家在对门。' },
  again: { by: 'guard', text: '明天还来吗？有饺子。' },
} as const satisfies Readonly<Record<string, Line>>;
