import type { Markup, NodeFields } from 'engine';
import { TONES } from '../palette';
import { at, box, type Svg } from '../svg';
import { type ButtonPlan, button, videoBadge } from '../ui/button';
import { print, TYPE } from '../ui/caption';
import { icon } from '../ui/glyphs';
import { Drawn } from './Drawn';

interface Plan extends NodeFields, Required<Pick<ButtonPlan, 'tone' | 'icon' | 'caption'>> {
  /** It may be paid with one of the player's free hints: the mark is the child "free", hidden at first. */
  free?: boolean;
}

const freeBadge = (): Svg =>
  box(-40, -20, 80, 44, TONES.red.deep, 22) +
  box(-40, -23, 80, 44, TONES.red.base, 22) +
  at(-20, -2, icon('light-bulb', 38)) +
  print(16, -1, '-1', { size: TYPE.small, fill: '#ffffff' });

/** A button of the bar below a level: its sign above its word, and the mark "ad" while it asks for a video. */
export const TallButton = ({ tone, icon: sign, caption, free = false, ...node }: Plan): Markup => (
  <Drawn {...node} words="Label" art={button({ w: 124, h: 116, tall: true, tone, icon: sign, caption })}>
    <Drawn name="ad" x={48} y={54} art={videoBadge()} />
    {free && <Drawn name="free" x={40} y={54} active={false} words="hintlab" art={freeBadge()} />}
  </Drawn>
);
