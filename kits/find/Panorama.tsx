import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { type Markup, Mask, type NodeFields, ScrollView } from 'engine';
import { Curious } from './Curious';
import { PullsThrough } from './PullsThrough';

/** Places are painted so high. */
const HEIGHT = 1760;

interface Plan extends Omit<NodeFields, 'width' | 'height' | 'anchorX'> {
  /** Wider than the screen, a finger pulls it sideways. */
  w?: number;
  /** What lies in the middle of the screen at first. */
  starts?: number;
  /** It goes with the finger as far as that goes, and neither glides nor springs. */
  isFree?: boolean;
  /** It goes with the finger, and stops dead at its ends. */
  isStiff?: boolean;
  children?: Markup;
}

/** A picture to search. Its left end is x -360, so the first screen of it has (0, 0) in the middle; it goes on to the right. */
export const Panorama = ({ name = 'view', w = 720, starts = 0, isFree = false, isStiff = false, children, ...node }: Plan): Markup => (
  <node {...node} name={name} width={720} height={HEIGHT}>
    {w > 720 && [
      <ScrollView content="./picture" {...((isFree || isStiff) && { inertia: false, bounce: isFree && 'freely' })} />,
      <Mask enabled={false} />,
      <PullsThrough />,
    ]}
    <node name="picture" x={-starts} width={w} height={HEIGHT} anchorX={360 / w}>
      <ShowTapOnRect />
      <Curious />
      {children}
    </node>
  </node>
);
