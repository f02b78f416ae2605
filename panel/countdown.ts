import { TYPE } from 'art/components/ui/caption';
import type { CountdownPill } from 'art/components/ui/pills';
import { clone, Label, tween } from 'engine';

type Pill = InstanceType<typeof CountdownPill>;

/** The last seconds, in which it is red. */
const HURRY = 10;

/** In the format, $1 stands for the seconds. */
export const showLeft = (pill: Pill, format: string, seconds: number): void => {
  const left = Math.ceil(seconds);
  Object.assign(pill, { text: format.replace('$1', `${left}s`), hurry: left <= HURRY });
};

/** Bought seconds rise into the countdown; the node "lbl" holds its words. */
export const showGain = ({ node }: Pill, seconds: number): void => {
  const gain = node.add(clone(node.at('lbl')));
  gain.name = '1';
  gain.y -= 100;
  Object.assign(gain.the(Label), { text: `+${seconds}`, size: TYPE.title, outlineWidth: 7 });
  tween(gain)
    .by(1, { y: 100, opacity: -255 })
    .call(() => gain.destroy());
};
/** Also those that are still on their way. */
export const hideGains = ({ node }: Pill): void => {
  for (const gain of node.children.filter(({ name }) => name === '1')) gain.destroy();
};
