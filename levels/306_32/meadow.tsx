/** Where the lake was. */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { Within } from 'art/components/Within';
import { type Markup, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { FindBar } from 'kits/find/FindBar';
import { Scene } from 'kits/find/Scene';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * The carp hangs inside the tub's node, so `scale` on the tub resizes both, and its own 0.56
 * counts on top: at the 2.1 of the last picture the fish comes out at about 1.18, in the meadow it
 * stays 0.56. `look` has to be a key of `art.upRight`, which the type enforces, so a new face must
 * be drawn there first. The water does not change with it. Each tub brings a node called "carp",
 * and both meadows and the deal have one, so a search by that name has to start from the right
 * parent.
 */
const Tub = ({ scale = 1, look = 'cheeky' as keyof typeof art.upRight }): Markup => (
  <Thing of="woodTub" look="water" scale={scale}>
    <Within>
      <Sprite name="carp" picture={art.upRight[look]} y={126} scale={0.56} />
    </Within>
  </Thing>
);

/** `first` is the number of its first find. What holds the washing, or the table, depends on the first wish. */
export const Meadow = ({ name, first, isHouse = false }: { name: string; first: number; isHouse?: boolean }) => (
  <Scene name={name}>
    <Nature land="mountain" light="morning" bare />
    <Sprite name="lily" picture={art.lily} x={-270} y={-400} />
    <Sprite name="pad" picture={art.lily} x={250} y={-330} scale={0.8} />
    <Thing name="diver" of="duck" look="runs" x={40} y={-500} scale={0.8} />
    <Figure name="wife" who="neighbour" mood="laughing" pose="wave" x={-100} y={-40} scale={0.7} />
    <Sprite picture={art.mast} x={-270} y={10} />
    {!isHouse && <Sprite picture={art.mast} x={250} y={10} />}
    <Sprite name="washing" picture={art.washing} y={300} />
    <Clue name={`secretary_${first + 1}`} x={20} y={300} w={140} h={160}>
      <Sprite name="secretary" picture={art.secretary} y={10} />
    </Clue>
    {/* What it sits on. */}
    <Also name={`sock_${first + 1}`} x={40} y={236} w={90} h={90} />
    {isHouse && (
      <Clue name={`pillar_${first + 2}`} x={250} y={160} w={110} h={330}>
        <Sprite name="pillar" picture={art.column} y={-150} />
      </Clue>
    )}
    <Clue name={`crown_${first}`} x={-230} y={98} w={130} h={150}>
      <Sprite name="crowned" picture={art.crowned} scale={0.9} y={-6} />
    </Clue>
    <Sprite picture={art.hullOnly} y={-120} scale={0.98} />
    {!isHouse && (
      <Clue name={`coin_${first + 2}`} x={170} y={62} w={220} h={130}>
        <Sprite name="table" picture={art.wonky} y={-50} />
      </Clue>
    )}
    <Figure name="guard" who="guard" mood="puzzled" pose="shrug" x={180} y={-400} scale={0.92}>
      <BubbleAt place="../words" />
    </Figure>
    {/* On the hull: below it they would be the carp's. */}
    <node name="words" x={-170} y={-112} />
    <Clue name={`carp_${first + 3}`} x={-90} y={-260} w={280} h={250}>
      <node y={-120}>
        <Tub look="deals" />
      </node>
    </Clue>
    <FindBar name={`${name}bar`} first={first} titles={['王冠', '秘书', isHouse ? '柱子' : '硬币', '锦鲤']}>
      <Prop of="crown" size={52} isCentred />
      <Prop of="crab" size={52} isCentred />
      {isHouse ? <Sprite picture={art.column} scale={0.15} y={-24} /> : <Prop of="coin" size={52} isCentred />}
      <Sprite picture={art.upRight.cheeky} scale={0.16} />
    </FindBar>
  </Scene>
);

/** The fourth wish costs ten yuan. */
export const Deal = () => (
  <node name="deal" active={false}>
    <Nature land="mountain" light="morning" bare />
    <Sprite picture={art.boat} y={-50} scale={1.1} />
    <Figure who="neighbour" mood="shocked" pose="plead" x={-236} y={-140} scale={1.14} />
    <Figure who="guard" look={{ hold: { R: art.receipt } }} mood="smug" pose="offer" facing="left" x={236} y={-140} scale={1.14} />
    <node x={0} y={-400}>
      <Tub scale={2.1} look="deals" />
    </node>
    <Sprite picture={art.offer} x={0} y={-280} />
    <Thing of="duck" look="sits" x={-290} y={-380} scale={0.9} />
    <Thing of="duck" look="startled" x={296} y={-380} scale={0.8} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
