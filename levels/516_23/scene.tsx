/*
 * Lays out the level as a tree of named nodes, and joins the controller, the pile, the things to
 * use and both endings under one root. The controller reaches nodes by name to move, show or hide
 * them, so a renamed node has to be renamed there as well. What appears only later, such as the
 * bill, the news, the waves and the endings, is already in the tree but inactive. For things that
 * are held up to a ghost there is a second copy, called `near-` and the thing's name, which pops
 * in beside the pile while the first belongs to the player.
 */
import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import { lv516_23_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Awake, Queue } from './ending';
import { Pile } from './ghosts';
import { Marching } from './Marching';

/** What the topmost ghost sees before her eyes: so far off that it hides no face, and her words don't hide it. */
const Seen = (): Markup => (
  <node name="seen" x={118}>
    <Thing name="near-teeth" of="windUpTeeth" look="chattering" light="day" active={false} />
    <Thing name="near-dryer" of="hairDryer" look="blowing" light="day" active={false} />
    <Thing name="near-robot" of="floorRobot" look="busy" light="day" active={false} />
    <Thing name="near-phone" of="phone" look="photo" light="day" scale={0.7} active={false}>
      <Sprite picture={art.photo} />
    </Thing>
    <Sprite name="near-scales" picture={art.weight} y={20} active={false} />
    <node name="near-torch" active={false}>
      <Sprite picture={art.beam} x={-20} y={26} />
      <Thing of="torch" look="on" light="day" />
    </node>
    <Thing name="near-router" of="router" look="online" light="day" active={false}>
      <Sprite picture={art.sticks} />
    </Thing>
    <Thing name="near-bill" of="bill" look="endless" light="day" y={30} active={false} />
    <node name="near-alarm" active={false}>
      <Sprite picture={art.waves} x={-44} scaleX={-0.9} />
      <Sprite picture={art.clock} x={20} scale={1.1} />
    </node>
    {/* Her words are about it, and don't hide it, however small it still is when she begins. */}
    <node name="view" width={136} height={112} active={false}>
      <KeptFree />
    </node>
  </node>
);

/**
 * Siblings are painted in order: the clock comes after its stool, and the endings come last so
 * that they cover the hall. `Seen` shifts its contents sideways only, because the controller
 * copies a ghost's height straight to them: ghost9 lies at -84 + 9 * 41 = 285, so the alarm rings
 * at 275. Giving that node a y of its own would put everything beside the wrong ghost. The teeth
 * walk inside `rail`, from 206 + 67 = 273 to 206 - 64 = 142, two seconds each way; `from` equals
 * their own x, so they start without a jump.
 */
export const scene = (
  <LevelRoot name="516_lv_23" panel="516_23" shelf={false}>
    <LevelCtrl music="lv516_23_bgm" end="end" />
    {/* Only one carpet, and it is to be lifted. */}
    <Room name="hall" wall="lattice" floor="planks" light="night" carpet={null}>
      <Thing of="palaceScreen" x={212} y={-96} scale={0.84} />
      <Thing name="Tv" of="tv" x={212} y={-206} scale={0.8}>
        <node name="mouth" y={230} />
        <Sprite name="news" picture={art.news} y={168} scale={1.16} active={false} />
      </Thing>
      <Thing name="bed" of="bed" look="empty" x={-120} y={-306} w={440}>
        <Figure
          name="girl"
          who="heroine"
          costume="pyjamas"
          look={{ extras: ['quilt'], ...art.MASKED }}
          light="day"
          pose="sleep"
          mood="asleep"
          x={52}
          y={84}
          scale={0.92}
        >
          <BubbleAt place="herWords" firm />
        </Figure>
      </Thing>
      <Thing name="cat" of="cat" look="sleeps" light="evening" x={124} y={-312} scale={0.7}>
        <ClipPlayer usual="breathe" auto />
      </Thing>
    </Room>
    {/* Below her: above, they would be the ghosts'. */}
    <node name="herWords" x={-200} y={-402} />
    <Sprite picture={art.inn} x={-96} y={428} scale={0.78} />
    <node name="trumpet" x={288} y={318} width={110} height={150}>
      <Sprite name="waves" picture={art.waves} x={-60} scaleX={-1} active={false} />
      <Sprite picture={art.speaker} scale={0.86}>
        <StandsOut />
      </Sprite>
    </node>
    <Pile />
    <Sprite name="plug" picture={art.plug} x={116} y={330} scale={0.84} />
    <node name="rail" x={206} y={4}>
      <Thing name="teeth" of="windUpTeeth" look="chattering" light="day" x={67} y={172} scale={0.66}>
        <Marching from={67} to={-64} seconds={2} />
      </Thing>
    </node>
    <Thing name="dryer" of="hairDryer" light="day" x={-286} y={-446} scale={0.84} />
    <Thing name="robot" of="floorRobot" light="day" x={-146} y={-430} scale={0.96} />
    <Thing name="router" of="router" light="day" x={0} y={-440} scale={0.86}>
      <Sprite picture={art.sticks} />
    </Thing>
    <Thing name="scales" of="bathroomScales" look="light" light="day" x={142} y={-430} scale={0.84} />
    <Sprite picture={art.stool} x={280} y={-450} />
    <Sprite name="alarm" picture={art.clock} x={276} y={-330} scale={0.92} />
    <Thing name="torch" of="torch" light="day" x={-286} y={-590} scale={0.86} />
    <Thing name="phone" of="phone" look="photo" light="day" x={-180} y={-606} scale={0.56} />
    <Thing name="remote" of="remote" light="day" x={-110} y={-600} scale={0.8} />
    <node name="carpet" x={76} y={-556}>
      <Sprite name="flat" picture={art.carpet.flat} scale={0.84}>
        <StandsOut />
      </Sprite>
      <Sprite name="turned" picture={art.carpet.turned} scale={0.84} active={false} />
    </node>
    <Thing name="bill" of="bill" look="short" light="day" x={146} y={-548} scale={0.6} active={false} />
    <Seen />
    <node name="queue" active={false}>
      <Queue />
    </node>
    <node name="end" active={false}>
      <Awake />
    </node>
  </LevelRoot>
);
