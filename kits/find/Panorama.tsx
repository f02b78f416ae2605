import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { type Markup, Mask, type NodeFields, ScrollView } from 'engine';
import { Curious } from './Curious';

/** Places are painted so high. */
const HEIGHT = 1760;

interface Plan extends Omit<NodeFields, 'width' | 'height' | 'anchorX'> {
  /** Wider than the screen, a finger pulls it sideways. */
  w?: number;
  children?: Markup;
}

/** A picture to search. It begins with the screen whose middle is (0, 0), and goes on to the right. */
export const Panorama = ({ name = 'view', w = 720, children, ...node }: Plan): Markup => (
  <node {...node} name={name} width={720} height={HEIGHT}>
    {w > 720 && [<ScrollView content="./picture" />, <Mask enabled={false} />]}
    <node name="picture" width={w} height={HEIGHT} anchorX={360 / w}>
      <ShowTapOnRect />
      <Curious />
      {children}
    </node>
  </node>
);
