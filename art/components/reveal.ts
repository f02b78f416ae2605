import { type Clip, clip, playClip, Sprite, stopTweens, tween, type UsualClip } from 'engine';
import { made } from './ui/made';

const SECONDS = 0.5;
const LAYER = 'old look';

/** Ways in which the new picture jumps in at once. */
const ENTRANCES = {
  jelly: 'jelly',
  pop: 'popIn',
  stamp: clip({ scale: { 0: 2, [SECONDS]: 1 }, opacity: { 0: 0, [SECONDS]: 1 } }, { onTop: true }),
  sink: clip({ y: { 0: 20, [SECONDS]: 0 }, opacity: { 0: 0, [SECONDS]: 1 } }, { onTop: true }),
} as const satisfies Record<string, UsualClip | Clip>;

/** Where a picture begins on its node, and how long it is. */
const SPANS = {
  left: (one: Sprite): Span => [one.picture?.frame.x ?? 0, one.picture?.frame.w ?? 1],
  bottom: (one: Sprite): Span => [-(one.picture?.frame.y ?? 0) - (one.picture?.frame.h ?? 1), one.picture?.frame.h ?? 1],
};
type Span = readonly [start: number, length: number];

/** An edge goes over both pictures: behind it lies the new one, before it the old one. */
const filled =
  (side: keyof typeof SPANS) =>
  (old: Sprite, sprite: Sprite): Promise<void> => {
    for (const one of [sprite, old]) Object.assign(one, { kind: 'filled', fillFrom: side });
    const [after, before] = [SPANS[side](sprite), SPANS[side](old)];
    const start = Math.min(after[0], before[0]);
    const end = Math.max(after[0] + after[1], before[0] + before[1]);
    const sweep = (k: number): void => {
      const edge = start + k * (end - start);
      const passed = ([from, length]: Span): number => Math.min(1, Math.max(0, (edge - from) / length));
      sprite.fillRange = passed(after);
      Object.assign(old, { fillStart: passed(before), fillRange: 1 - passed(before) });
    };
    sweep(0);
    return tween(sprite).tag(LAYER).run(SECONDS, sweep).set({ kind: 'simple' }).done;
  };

/** Ways in which the old picture, which lies over the new one, goes. */
const EXITS = {
  fill: filled('left'),
  rise: filled('bottom'),
  fade: ({ node }: Sprite) => tween(node).to(SECONDS, { y: 20, opacity: 0 }).done,
  spin: ({ node }: Sprite) => tween(node).by(SECONDS, { angle: 720, x: -500, y: 500 }).done,
} as const;

export type Reveal = keyof typeof ENTRANCES | keyof typeof EXITS;

/** Changes the picture of a sprite, with an effect; settles when that is over. */
export const reveal = async (sprite: Sprite, change: () => void, how?: Reveal): Promise<void> => {
  const { node, picture } = sprite;
  // an effect that still runs is over now
  stopTweens(node, LAYER);
  node.child(LAYER)?.destroy();
  if (sprite.kind === 'filled') sprite.kind = 'simple';
  change();
  if (!how) return;
  if (how in ENTRANCES) return playClip(node, ENTRANCES[how as keyof typeof ENTRANCES]);
  const old = made(Sprite, node, LAYER, 0);
  old.picture = picture;
  await EXITS[how as keyof typeof EXITS](old, sprite);
  old.node.destroy();
};
