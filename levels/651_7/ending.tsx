import { Figure, Prop, Thing, Worn } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { type Markup, Shape, Sprite } from 'engine';
import { curtains, penthouse, rent, table } from './drawings';

/** The champion has let his quiff, and nobody has asked him. */
export const Landlord = (): Markup => (
  <node name="landlord" active={false}>
    <Shape width={720} height={1900} color={colour(TONES.violet.deep)} />
    <Thing of="theatre" y={-330} w={900} h={980} />
    <Figure name="host" who="charmer" mood="shocked" x={0} y={-850} scale={2.5}>
      <Sprite picture={penthouse} y={128} scale={0.8}>
        <Worn on="fringe" />
        <Thing of="cockroach" x={4} y={-28} scale={0.72} />
        <Sprite picture={curtains} />
        <Sprite picture={rent} y={128} scale={0.6} />
      </Sprite>
    </Figure>
    <Sprite picture={table} y={-390} />
    <Figure who="granny" costume="tracksuit" look={{ hat: 'headband' }} mood="laughing" pose="cheer" x={-226} y={-440} scale={1.15} />
    <Prop of="trophy" size={120} x={-100} y={-452} />
    <Figure who="girl" mood="laughing" pose="cheer" x={240} y={-440} scale={1.15} />
    <Prop of="luggage" size={96} x={126} y={-452} />
    <Confetti y={200} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
