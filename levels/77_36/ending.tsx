import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** What was in the bags, and what was not. */
export const Empty = (): Markup => (
  <node name="end" active={false}>
    {[-1, 0].map((i) => (
      <Sprite picture={art.school} x={i * art.BAY + 360} y={60} />
    ))}
    <Sprite picture={art.verdict} y={500} />
    <Figure who="guard" mood="shocked" x={-264} y={-20} scale={0.98} />
    <Figure who="grandpa" costume="coat" hold="hot-dog" mood="smug" x={-100} y={10} scale={0.92} />
    <Figure who="girl" mood="laughing" x={84} y={10} scale={0.96} />
    <Figure who="father" hold="pencil" mood="shy" x={236} y={-20} scale={0.98} />
    <Thing of="speakerBox" look="booming" x={-284} y={-250} scale={0.94} />
    <Thing of="cookingPot" look="soup" x={-196} y={-300} scale={1.05} />
    <Thing of="computer" look="game" x={256} y={-260} scale={1.05} />
    <Thing of="hen" look="sits" x={192} y={-330} scale={1.05} />
    <node x={-282} y={-400}>
      <Sprite picture={art.handles} />
      <Sprite picture={art.neck} x={16} />
      <Sprite picture={art.bucket} y={20} />
    </node>
    <Thing of="dog" look="sits" x={296} y={-410} scale={0.96} />
    <Figure who="teacher" mood="crying" pose="carry" look={{ hold: { both: art.emptyBag } }} y={-400} scale={1.26} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
