import { Figure } from 'art/components/Figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';

/** Stands beside the hero, and tells what this is all about until he rolls. */
export const Nurse = ({ who }: { who: Actor }): Markup => (
  <node name="startScene">
    <node name="furen" x={-232} y={-372}>
      <Figure name="teller" who={who} pose="point" scale={0.82} />
    </node>
  </node>
);
