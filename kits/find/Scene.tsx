import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import type { Markup } from 'engine';
import { Curious } from './Curious';

/** Places are painted so high. */
const HEIGHT = 1760;

interface Plan {
  name: string;
  /** The story begins there. */
  isFirst?: boolean;
  children?: Markup;
}

/** One of the scenes of a `SceneStory`, below the node "scenes". */
export const Scene = ({ name, isFirst = false, children }: Plan): Markup => (
  <node name={name} active={isFirst} width={720} height={HEIGHT}>
    <ShowTapOnRect />
    <Curious />
    {children}
  </node>
);
