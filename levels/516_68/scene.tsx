/*
 * Lays out the level as a tree of named nodes, which the controller and the steps move, show and
 * hide by path. Later children cover earlier ones: the pot lies behind the pile, and the bowls
 * behind the teacher. What a choice brings stands here from the start with active false, until a
 * cue shows it. Names are therefore part of the contract: role2 exists at the top and again inside
 * end, and end/role2 means the second.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Diver } from 'kits/swap/afloat';
import { Board } from 'kits/swap/Board';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv516_68_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';

/** The surface, the bottom, and where she stands on it. */
const [TOP, BOTTOM, HER] = [196, -470, -462];

/**
 * Rises from just above the surface and swells; the win hides it by its name.
 */
const steam = {
  amount: 5,
  streams: true,
  life: [1.6, 2.6],
  speed: [40, 90],
  angle: 90,
  spread: 20,
  area: [260, 6],
  size: [60, 110],
  grows: 1.8,
} as const;
/**
 * Starts at the bottom, and 290 keeps it within the walls, which stand 324 from the middle.
 */
const boils = { amount: 9, streams: true, life: [2.4, 3.6], speed: [150, 210], angle: 90, spread: 4, area: [290, 10], size: [8, 26] } as const;
const onions = {
  amount: 34,
  streams: true,
  life: [0.8, 1.4],
  speed: [260, 420],
  angle: 90,
  spread: 12,
  // Wider than she is, or she hides it.
  area: [170, 6],
  size: [34, 60],
  spin: [-200, 200],
  picture: art.ring,
} as const;
/**
 * A spread of 95, against 12 for the onions, throws the kernels sideways as well as up.
 */
const pops = {
  amount: 26,
  streams: true,
  life: [0.9, 1.4],
  speed: [300, 460],
  angle: 90,
  spread: 95,
  area: [30, 30],
  size: [54, 80],
  spin: [-200, 200],
  picture: art.kernel,
} as const;

/**
 * She stands at HER, and positions inside role count from there: the surface is TOP - HER = 196 +
 * 462 = 658 above her. UP in the steps is such a distance too, and its 470 would take her to y =
 * 8. mate0 lies at -426, lower than the other two at -366, and is the one eaten at the start. left
 * holds the wok and the potato, which show once she has let go of everything.
 */
export const scene = (
  <LevelRoot name="516_lv_68" panel="516_68">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_kb" />
    <Room wall="tiles" tone="mint" floor="tiles" light="evening" carpet={null} />
    <node name="role2" y={TOP + 36}>
      <Figure name="boy" who="boy" mood="happy" scale={1.72} y={-212}>
        <BubbleAt place="role2/words" />
      </Figure>
      <node name="words" x={216} y={24} />
    </node>
    <Sprite name="pot" picture={art.pot} y={TOP} />
    <Particles of={boils} opacity={150} y={BOTTOM} />
    <Particles name="steam" of={steam} opacity={70} y={TOP + 20} />
    <node name="pile">
      <Thing name="lion" of="stoneLion" look="awake" x={-170} y={BOTTOM + 40} scale={1.1} active={false} />
      <Sprite name="exam" picture={art.paper} x={232} y={BOTTOM + 40} active={false} />
      {[-268, -176, 200].map((x, i) => (
        <Sprite name={`mate${i}`} picture={art.mate} x={x} y={BOTTOM + (i ? 104 : 44)} scale={0.62}>
          <ClipPlayer usual="breathe" auto />
          <Sprite name="sticks" picture={art.sticks} active={false} />
        </Sprite>
      ))}
      <Thing name="papers" of="homeworkPile" look="high" x={-60} y={BOTTOM + 10} active={false} />
      <Prop name="rock" of="rock" size={170} x={-244} y={BOTTOM - 6} active={false} />
      <Prop name="anchor" of="anchor" size={190} x={250} y={BOTTOM - 6} active={false} />
      <node name="left" active={false}>
        <Thing of="wok" x={40} y={BOTTOM - 6} scale={1.5} />
        <Prop of="potato" size={100} x={130} y={BOTTOM - 12} />
      </node>
    </node>
    <SwipeArea hint="左右滑，挑沉的" hand={-370} />
    <node name="dropNode" y={-96}>
      <Board seconds={3} size={0.7} from={130} bounces />
      <Sprite picture={art.hanger} y={286} />
      <Sprite picture={art.bowls} y={36} />
      <Slots apart={164} y={146} name={-156} />
    </node>
    <node name="role" y={HER}>
      <Particles name="sy" of={onions} y={-10} active={false} />
      <Diver surface={TOP - HER}>
        <Sprite name="wok" picture={art.wok} y={150} active={false} />
        <Sprite name="raft" picture={art.raft} y={22} active={false} />
        {/* Behind her, or her face is full of it. */}
        <Particles name="pops" of={pops} y={120} active={false} />
        <Sparks />
        <Figure name="hero" who="teacher" look={art.DUMPLING}>
          <Thing name="homework" of="homeworkPile" look="high" y={148} scale={0.9} active={false}>
            <Worn on="fringe" />
          </Thing>
        </Figure>
        <Prop name="popcorn" of="popcorn" size={130} isCentred x={116} y={64} active={false} />
        <Prop name="beach" of="beach-with-umbrella" size={130} isCentred x={116} y={64} active={false} />
        <Thing name="bubble" of="bubbles" x={120} y={250} active={false} />
      </Diver>
    </node>
    <Sprite name="saucer" picture={art.saucer} x={242} y={TOP - 10} active={false} />
    <node name="end" active={false}>
      <Room wall="tiles" tone="mint" floor="tiles" light="evening" carpet={null} />
      <node name="role2" y={-250} scale={0}>
        <Figure who="boy" mood="love" y={-210} listens={false} />
      </node>
      <node name="zhua" y={900}>
        <node name="victim" y={-250} scale={1.2} />
        <Sprite picture={art.sticks} x={0} y={-76} scaleX={1.6} scaleY={2.4} />
      </node>
    </node>
  </LevelRoot>
);
