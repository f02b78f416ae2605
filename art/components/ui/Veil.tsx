import { ROLE } from 'art/palette';
import { picture } from 'art/pictures';
import { box } from 'art/svg';
import { type Markup, type NodeFields, Sprite } from 'engine';

const dark = picture(box(0, 0, 20, 20, ROLE.black));

/** How dark a popup makes what lies below it. */
export const DIM = 180;
/** What stands in front of it, and is to look as if it lay below. */
export const DIMMED = 255 - DIM;

/** Darkens the whole screen behind a popup, of whatever phone. */
export const Veil = (node: NodeFields): Markup => (
  <Sprite width={728} height={2400} opacity={DIM} {...node} keepsSize picture={dark} kind="sliced" borders={[2, 2, 2, 2]} />
);
