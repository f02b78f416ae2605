import { print, TYPE } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE } from 'art/palette';
import { box } from 'art/svg';

/** How many gates have gone by; as high as the panel's clock. */
export const ProgressPill = live(
  { text: '', w: 220 },
  ({ text, w }) => box(-w / 2, -25, w, 60, ROLE.paperEdge, 30) + box(-w / 2, -30, w, 60, ROLE.paper, 30) + print(0, -1, text, { size: TYPE.small }),
);
