/*
 * Pairs what is said in the level with the clips that voice it. In `calls`, `answers` and
 * `mistakes` the position is the pupil's number from 0, so their order must stay that of NAMES;
 * `lines` is read by key instead. The sounds of the level are gathered from these same exports.
 */
import { inVoiceOf, script, spokenBy } from 'kits/story/lines';
import type { SpeakerName } from 'sound';

const teacher = spokenBy('teacher');
const PREFIX = 'lv316_24_';
/**
 * '1-3' becomes 'lv316_24_1-3'.
 */
const clip = (name: string) => ({ clip: `${PREFIX}${name}` });
/**
 * Most pupils give the usual answer; a text of one's own goes in as the third argument.
 */
const here = (by: SpeakerName, name: string, text = '到！') => ({ by, text, ...clip(name) });

export const NAMES = ['花生', '胡椒', '田螺', '年糕', '石榴', '于干', '池范', '关门'] as const;
/**
 * By position, like NAMES, though the clips count from 1: number 0 is called with '1-3', number 7
 * with '8'.
 */
const CALLED = ['1-3', '2-2', '3-1', '4-1', '5-1', '6-1', '7', '8'];

/** How each name is called, by its number from 0. */
export const calls = script(
  PREFIX,
  NAMES.map((name, i) => ({ ...teacher(name), ...clip(CALLED[i] ?? '') })),
);
export const answers = script(PREFIX, [
  here('boy', '1-4'),
  here('girl', '2-3'),
  here('boy', '3-2'),
  here('girl', '4-3'),
  here('girl', '5-2', '到到到到！'),
  here('boy', '6-2', '到！猫别过来！'),
  here('boy', '7-1'),
  here('girl', '8-1'),
]);
/** What the register says before it is mended. */
export const mistakes = script(PREFIX, [
  { ...teacher('花牛？谁把牛牵来了？'), ...clip('1') },
  { ...teacher('胡木叔？谁家叔叔来了？'), ...clip('2') },
  { ...teacher('田虫累？虫子也喊累？'), ...clip('3') },
  { ...teacher('年米羔？羊也来上学？'), ...clip('4') },
  { ...teacher('石木留？放学留一下！'), ...clip('5') },
  { ...teacher('于王？鱼也有大王了？'), ...clip('6') },
]);
export const lines = script(PREFIX, {
  opening: { ...teacher('点完名\n才能吃饭！\n我眼镜呢？'), ...clip('0') },
  peanut: { by: 'boy', text: '老师，我叫花生', ...clip('1-2') },
  dismissed: { by: 'girl', text: '吃饭啦！冲啊！', ...clip('7-2') },
});
/** Whose number may be the one that says so. */
export const loud = { 2: lines.dismissed, 6: inVoiceOf('boy', lines.dismissed), 8: lines.dismissed } as const;
