/*
 * Puts the playing field together: sleeping sentries along a moving palace road, the chest with
 * the board and slots, the follower in his basket, and the heroine in the role node. LevelCtrl is
 * told its nodes by name, and the jokes find their actors by name as well, so a renamed node has
 * to be renamed there too. The actors of the jokes and the end scenes are already in the tree,
 * mostly inactive, and wait to be called.
 */
import { Figure, OnTrack, onRoad, Road } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { LevelCtrl_630_18 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Caught, Found, Supper } from './ending';
import { Admirer, Gleam, Hooked, Peacock, Pearl, pounces } from './jokes';

/**
 * Look of the smoke particles in the role node, which do not play until they are started.
 */
const flour = {
  amount: 22,
  life: [0.4, 0.9],
  speed: [60, 220],
  spread: 180,
  area: [50, 90],
  size: [40, 90],
  grows: 1.6,
  colors: [colour(TONES.white.light)],
} as const;

/** Asleep on his feet; she passes a hand's breadth before his nose. */
const Sentry = ({ i }: { i: number }): Markup => {
  // Even numbers take lane -0.98 and odd ones 0.98, so the sentries alternate sides. Each stands
  // 0.95 farther off than the last: 0.8, 1.75, 2.7 and 3.65.
  const [lane, far] = [i % 2 ? 0.98 : -0.98, 0.8 + i * 0.95];
  const { scale, ...spot } = onRoad(lane, far);
  // OnTrack gets the same lane and distance as the starting spot, so both agree at the start. The
  // halberd goes on the side towards the middle of the road. The names guard0 to guard3 are the
  // ones GUARDS lists in jokes.tsx.
  return (
    <node {...spot} scale={scale}>
      <OnTrack lane={lane} far={far} again />
      <Sprite picture={art.halberd} x={lane > 0 ? -78 : 78} />
      <Figure name={`guard${i}`} who="guard" look={art.GUARD} mood="asleep" scale={0.96} />
    </node>
  );
};

export const scene = (
  <LevelRoot name="630_lv_18" panel="630_18">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv316_bg_6" />
    <Road side="palace" light="night" speed={-0.28}>
      {[0, 1, 2, 3].map((i) => (
        <Sentry i={i} />
      ))}
    </Road>
    <Gleam />
    <SwipeArea hint="左右滑，扮路人" hand={-340} />
    <node name="dropNode" y={50}>
      <Board seconds={4} size={0.7} from={150} />
      <Sprite picture={art.chest} />
      <Slots apart={160} y={8} />
    </node>
    <node name="follower" x={150} y={-360} scale={0.66}>
      <ClipPlayer clips={{ pounces }} />
      <Figure name="somebody" who="boss" costume="emperor" look={{ hat: null }} move="tiptoe" scale={0.9} />
      <Sprite name="beads" picture={art.beads} y={92} active={false} />
      <Sprite picture={art.basket} y={106} scale={1.25} />
      <Pearl />
    </node>
    <Admirer />
    <Figure name="watchman" who="guard" look={art.GUARD} mood="asleep" x={-560} y={-160} />
    <node name="role" y={-470}>
      <LaneHero />
      <Sprite name="wish" picture={art.wish} x={-170} y={330} scale={-0.8} scaleY={0.8}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Sparks />
      <Peacock />
      {/* Beside her it would hang at the basket. */}
      <node name="voice" y={352} />
      <Figure name="hero" who="granny" look={art.DOWAGER} move="tiptoe">
        <BubbleAt place="role/voice" />
      </Figure>
      <Hooked />
      {[-1, 1].map((side, i) => (
        <Noise name={`ding${i}`} text={i ? '当' : '叮'} x={side * 116} y={60 + i * 40} />
      ))}
      <Particles name="smoke" of={flour} plays={false} y={160} opacity={200} />
    </node>
    <node name="end" active={false}>
      <Caught />
      <Found />
      <Supper />
    </node>
  </LevelRoot>
);
