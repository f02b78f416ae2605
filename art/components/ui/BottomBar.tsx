import { ROLE } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { type Markup, type NodeFields, Sprite } from 'engine';

const ground = picture(box(0, -10, 40, 20, ROLE.shade, 0, 'opacity=".18"') + box(0, 0, 40, 60, ROLE.bar) + box(0, 0, 40, 9, ROLE.barLight));

/** The dark ground at the foot of a screen, from its upper edge down and beyond the edge of any phone. */
export const BottomBar = ({ children, ...node }: Omit<NodeFields, 'width' | 'height'> & { children?: Markup }): Markup => (
  <Sprite {...node} keepsSize picture={ground} kind="sliced" borders={[2, 24, 2, 2]} width={724} height={500} anchorY={1 - 11 / 500}>
    {children}
  </Sprite>
);
