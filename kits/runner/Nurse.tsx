import { Figure } from 'art/components/Figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';
import { BubbleAt } from 'kits/story/Speech';

/** Stands beside the hero, and tells what this is all about until he rolls. Her words hide neither what will come nor how to steer. */
export const Nurse = ({ who }: { who: Actor }): Markup => (
  <>
    <node name="told" x={-130} y={30} />
    <Figure name="teller" who={who} pose="point" x={-232} y={-372} scale={0.82}>
      <BubbleAt place="told" />
    </Figure>
  </>
);
