import { Veil } from 'art/components/ui/Veil';
import type { Markup } from 'engine';
import { FullScreen } from './FullScreen';

/** The ground of a popup, over the whole screen. Between its tags stand its component, a `BaseLayer`, and its panel, named "panel". */
export const PopupLayer = ({ name, children }: { name: string; children: Markup }): Markup => (
  <node name={name}>
    <FullScreen />
    <Veil name="block" />
    {children}
  </node>
);
