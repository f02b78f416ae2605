import { Figure } from 'art/components/Figure';
import type { Actor } from 'art/troupe';
import type { Markup } from 'engine';

interface Plan {
  who: Actor;
  baby: Actor;
  look: Figure['look'];
}

/** Has the hero in her arms, and tells what this is all about. */
export const Nurse = ({ who, baby, look }: Plan): Markup => (
  <node name="startScene">
    <node name="furen" y={-400}>
      <Figure name="teller" who={who} pose="carry">
        <Figure name="baby" who={baby} look={look} pose="sit" shadow={false} x={10} y={100} angle={12} scale={0.62} />
      </Figure>
    </node>
  </node>
);
