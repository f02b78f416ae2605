/*
 * Builds the two closing pictures and holds the looks of the grandparents, which scene.tsx borrows
 * for the road, the signs and the hug. Won is a whole stage with its own road, homes, family and
 * panel; Lost brings only the father, far to the right at x 720, and a star. The confetti under
 * "cheers" and the star start inactive, so they stay unseen until they are switched on by name.
 * The figures in Won have names that begin with "won", which keeps them apart from "granny" and
 * "grandpa" on the road.
 */
import { Figure, Prop, Road } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { ClipPlayer, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { cave, cloud, hisHand, rainbow, smallHorns } from './drawings';

/**
 * HUGGED spreads this look and adds the hand on her chest, so a change here also reaches the final
 * picture.
 */
export const GRANNY = { hat: 'horns', dyes: { main: 'red', second: 'red' } } as const;
/**
 * Won uses this look unchanged, as do his road figure, his sign and the hug in scene.tsx.
 */
export const GRANDPA = { hat: 'halo', outfit: 'sage', dyes: { main: 'sky', legs: 'sky', second: 'white' } } as const;

/** What she has from both of them. */
export const BOTH = { hat: 'halo', sewn: [{ bone: 'fringe', art: smallHorns, isHigh: true }] } as const;

/** His arm is round her shoulders. */
const HUGGED = { ...GRANNY, sewn: [{ bone: 'chest', art: hisHand, isHigh: true }] } as const;

/** From her cave to his cloud there is a rainbow by now, and nobody is at home. */
export const Won = () => (
  <node name="won">
    <Road side="meadow" light="morning" />
    <Sprite picture={rainbow} y={258} />
    <Sprite picture={cave} x={-262} y={248} />
    <Sprite picture={cloud} x={262} y={262}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Figure name="wonFather" who="father" look={{ outfit: 'apron' }} hold={{ both: 'birthday-cake' }} mood="laughing" x={-266} y={-236} scale={0.9} />
    <Figure name="wonGrandpa" who="grandpa" look={GRANDPA} mood="love" pose="cuddle" facing="left" x={140} y={-206} angle={4} scale={1.3} />
    <Figure name="wonGranny" who="granny" look={HUGGED} mood="laughing" pose="cuddle" x={-112} y={-216} angle={-4} scale={1.3} />
    <Figure name="wonMother" who="mother" pose="hips" mood="happy" x={246} y={-330} scale={1.25} />
    <Prop name="heart" of="red-heart" isCentred size={150} y={372}>
      <ClipPlayer usual="pulse" auto />
    </Prop>
    <node name="chair" y={-440}>
      <node name="voice" x={-150} y={160} />
    </node>
    <node name="cheers" active={false}>
      <Confetti y={200} />
    </node>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);

/** His father has been waiting for this. */
export const Lost = () => (
  <node name="lost">
    <Figure name="taiyi" who="father" mood="happy" pose="cheer" x={720} y={-390}>
      <BubbleAt place="map/voice" />
    </Figure>
    <Prop name="star" of="star" active={false} isCentred size={64} x={30} y={440} />
  </node>
);
