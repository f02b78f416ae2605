import { type Markup, type NodeFields, Sprite } from 'engine';
import { ROLE } from '../palette';
import { picture } from '../pictures';
import { box } from '../svg';

const ground = picture(box(0, -10, 40, 20, ROLE.shade, 0, 'opacity=".18"') + box(0, 0, 40, 60, ROLE.bar) + box(0, 0, 40, 9, ROLE.barLight));

/** The dark ground below a level, from its upper edge down and beyond the edge of any phone. */
export const BottomBar = (node: NodeFields): Markup => (
  <Sprite name="bar" {...node} keepsSize picture={ground} kind="sliced" borders={[2, 24, 2, 2]} width={724} height={500} anchorY={1 - 11 / 500} />
);
