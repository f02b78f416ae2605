import { Sprite, stopTweens, tween } from 'engine';
import { type Clip, clip, playClip, type UsualClip } from 'engine/clips';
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

/** The old picture goes from a side while the new one comes. */
const filled =
  (side: Sprite['fillFrom']) =>
  (old: Sprite, sprite: Sprite): Promise<void> => {
    for (const one of [sprite, old]) Object.assign(one, { kind: 'filled', fillFrom: side, fillStart: 0, fillRange: 1 });
    sprite.fillRange = 0;
    tween(sprite).tag(LAYER).to(SECONDS, { fillRange: 1 }).set({ kind: 'simple' });
    return tween(old).to(SECONDS, { fillStart: 1, fillRange: 0 }).done;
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
