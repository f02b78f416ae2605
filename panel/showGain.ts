import type { CountdownPill } from 'art/components/ui/pills';
import { clone, Label, tween } from 'engine';

/** Bought seconds rise into the countdown; the node "lbl" holds its words. */
export const showGain = ({ node }: InstanceType<typeof CountdownPill>, seconds: number): void => {
  const gain = node.add(clone(node.at('lbl')));
  gain.name = '1';
  gain.y -= 100;
  gain.the(Label).text = `+${seconds}`;
  tween(gain)
    .by(1, { y: 100, opacity: -255 })
    .call(() => gain.destroy());
};
