import { ClipPlayer, clip, type Node } from 'engine';

const beckoning = (swollen: number) =>
  clip({ scale: { 0: 1, 0.2: [swollen, 'quadOut'], 0.5: [1, 'quadInOut'], 2.2: 1 } }, { onTop: true, loops: true });

/** A node that leads to the next level swells now and then. */
export const beckon = (node: Node, isNext: boolean, swollen = 1.05): void => {
  const player = node.get(ClipPlayer);
  if (isNext) void (player ?? node.attach(ClipPlayer)).play(beckoning(swollen));
  else player?.stop();
};
