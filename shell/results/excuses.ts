/*
 * Holds the lines with which the troupe explains away a defeat, one of which FlopStage picks at
 * random.
 */
import type { MoodName } from 'art/figure';
import type { Actor } from 'art/troupe';

/**
 * Speaker, mood and text belong together, so one pick sets all three.
 */
interface Excuse {
  readonly who: Actor;
  readonly mood: MoodName;
  readonly text: string;
}

/** Nobody of the troupe has ever lost a play. */
export const excuses: readonly Excuse[] = [
  { who: 'grandpa', mood: 'happy', text: '再扔两个，就够炒一盘蛋了。' },
  { who: 'boy', mood: 'weepy', text: '我没演砸，是舞台太滑！' },
  { who: 'boss', mood: 'smug', text: '这场不算，我刚才在开会。' },
  { who: 'heroine', mood: 'angry', text: '要扔就扔左边，左脸上镜。' },
  { who: 'granny', mood: 'laughing', text: '挺新鲜，哪个摊上买的？' },
  { who: 'charmer', mood: 'crying', text: '西装是借的，轻点扔！' },
];
