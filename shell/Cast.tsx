import { ClipPlayer, clip, type Markup, type NodeFields } from 'engine';

const rise = clip({ opacity: { 0: 0, 0.2: 0, 0.21: 1 }, y: { 0: -330, 0.2: -330, 0.6: [0, 'backOut'] } }, { onTop: true });

/** Some of the troupe who rise behind the panel of a popup; it stands before the panel, and its `y` is the panel's upper edge. */
export const Cast = ({ children, y = 0, ...node }: NodeFields & { children: Markup }): Markup => (
  <node name="cast" {...node} y={y - 36}>
    <ClipPlayer clips={{ rise }} auto />
    {children}
  </node>
);
