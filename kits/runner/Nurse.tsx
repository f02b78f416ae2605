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
        <Figure name="baby" who={baby} look={look} pose="lie" shadow={false} x={60} y={150} scale={0.6} />
      </Figure>
    </node>
  </node>
);
