/*
 * Builds the spoken lines of boy and teacher under one prefix, each entry spreading in its
 * speaker's shared object.
 */
import { script } from 'kits/story/lines';

const pupil = { by: 'boy', as: '豆豆' } as const;
const teacher = { by: 'teacher', as: '林老师' } as const;

export const lines = script('lv516_57_', {
  confiscated: { ...pupil, text: '二百五？\n手机交出来！' },
  edge: { ...teacher, text: '再碰一下，连二百五都没了！' },
  share: { ...pupil, text: '视频好看吗？……往我这边点。' },
  prize: { ...teacher, text: '第一名！\n奖品是……\n一部手机！' },
});
