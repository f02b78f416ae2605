import { ClipPlayer, clip, type Node } from 'engine';

/** Brings a node to its place from so far above, or from below if negative. Called again on the way, it still ends up there. */
export const slideIn = (node: Node | null | undefined, from: number): void => {
  if (!node?.isActiveInTree) return;
  const player = node.get(ClipPlayer) ?? node.attach(ClipPlayer);
  void player.play(clip({ y: { 0: from, 0.5: [0, 'backOut'] } }, { onTop: true }));
};
