import { Figure, Prop, Road, Thing } from 'art/components';
import { ClipPlayer, clip, type NodeFields, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { bone, earth, roof, sky } from './drawings';
import { lines } from './lines';
import { stages, wing } from './plant';
import { vessels } from './vessels';

const flaps = clip({ angle: { 0.22: [-34, 'sineInOut'], 0.55: [22, 'sineInOut'], 0.7: 0 } }, { onTop: true, loops: true });
/** They beat time. */
export const Wings = (place: NodeFields) => (
  <node {...place}>
    {[-1, 1].map((side) => (
      <node scaleX={side}>
        <Sprite picture={wing} x={34}>
          <ClipPlayer clips={{ flaps }} auto />
        </Sprite>
      </node>
    ))}
  </node>
);

export const won: Reaction = [{ who: 'flight', from: { y: -700 }, seconds: 1.6, sound: 'lv316_slide' }];
export const lost: Reaction = [{ wait: 0.6 }, { who: 'eater', says: lines.eaten }, { wait: 1.5 }];

/** Over the lanterns and away, with somebody below it who won't let go. */
export const End = () => [
  <node name="won" active={false}>
    <Sprite picture={sky} />
    <node name="flight" x={14} y={-250} scale={1.1}>
      <node>
        <ClipPlayer usual="float" auto />
        <Wings y={330} scale={1.35} />
        <Figure who="boy" mood="shocked" pose="sitCheer" shadow={false} x={-84} y={24} scale={0.96} />
        <Sprite picture={vessels[7]?.picture ?? null} y={-24} scale={1.3} />
        <Sprite picture={stages[8] ?? null} x={40} y={104} scale={1.3} />
      </node>
    </node>
    <Sprite picture={roof} x={-226} y={-470} scale={1.1} />
    <Figure name="farewell" who="granny" look={{ hat: 'straw' }} pose="wave" mood="weepy" hold={{ L: 'bucket' }} x={-236} y={-474} scale={0.8} />
    {/* The neighbour has sown, too. */}
    <Sprite picture={roof} x={246} y={-490} scale={0.9} />
    <node name="sown" x={246} y={-494}>
      <Sprite picture={vessels[2]?.picture ?? null} />
      <Prop of="pig-face" size={104} isCentred y={128} />
      <Sprite picture={earth} y={88} scale={0.82} />
    </node>
    <node name="poster" y={30} width={710} height={1150} />
  </node>,
  <node name="lost" active={false}>
    <Road side="market" light="day" />
    <Figure name="eater" who="boy" mood="stuffed" pose="rubBelly" x={-176} y={-380} scale={1.3}>
      <BubbleAt place="lost/words" />
    </Figure>
    {/* In the sky: among the stalls there is no room, and he would speak from below his shoes. */}
    <node name="words" x={-130} y={250} />
    {/* Between the lanes: a white line behind it would look like one more bone. */}
    <Sprite picture={vessels[2]?.picture ?? null} x={4} y={-400} scale={1.2} />
    <Sprite picture={bone} x={4} y={-290} scale={1.1} />
    <Thing of="dog" look="sits" x={212} y={-420} scale={1.1} />
    <Prop of="sparkles" size={60} isCentred x={64} y={-130} />
  </node>,
];
