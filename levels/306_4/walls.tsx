/** The three walls of the cabin. */
import { Figure, Room, Thing } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { ROLE } from 'art/palette';
import { ClipPlayer, Label, type Markup, Shape, Sprite } from 'engine';
import { Also, Clue } from 'kits/find/Clue';
import { Scene } from 'kits/find/Scene';
import * as art from './cabin';

/**
 * Worked out once, when the module loads, and shared by both labels of the receipt. It follows the
 * ink role of the palette, so a change there reaches the two together.
 */
const INK = colour(ROLE.ink);

/**
 * What is passed in lands between the room and the partition: before the tiles, but behind the
 * panel. Left needs this for the vampire, who is to be seen over the top of it, with the rest of
 * her hidden. Front and Right pass nothing and put their things after the Hall, hence in front of
 * the partition; a clue handed in as a child would be covered by it. The result is a list without
 * a node of its own, so its parts sit directly in the Scene that uses it and share that scene's
 * coordinates, the partition at the same 262 on each wall.
 */
const Hall = ({ children }: { children?: Markup }): Markup => [
  <Room wall="tiles" tone="green" floor="tiles" floorTone="teal" light="spooky" y={60} carpet={null} />,
  children,
  <Sprite picture={art.partition} y={262} />,
];

/** To the left: who can't wait comes over the top of it, or below. */
export const Left = (): Markup => (
  <Scene name="scene1">
    <Hall>
      <Figure
        name="vampire"
        who="heroine"
        costume="qipao"
        look={{ hair: 'long', hairColour: 'black', skin: 'moon' }}
        mood="happy"
        pose="wave"
        x={216}
        y={-200}
        scale={1}
        shadow={false}
        active={false}
      />
    </Hall>
    <Clue name="hair_5" x={216} y={216} w={150} h={170}>
      <Sprite name="wig" picture={art.hair} y={56} />
    </Clue>
    <Clue name="paper_3" x={-250} y={70} w={130} h={130}>
      <Thing name="holder" of="paperHolder" look="low" light="day" scale={1.4} />
      <Sprite name="lastSheet" picture={art.lastSheet} y={-46} scale={0.9} />
    </Clue>
    <Sprite name="ledge" picture={art.ledge} x={70} y={-110} />
    <Clue name="doll_4" x={66} y={-6} w={130} h={180}>
      <node name="doll" y={-90}>
        <Thing of="ragDoll" look="eerie" light="day" scale={1.16} />
        <Sprite picture={art.slip('6')} x={52} y={66} scale={0.72} angle={-8} />
      </node>
    </Clue>
    <Clue name="core_7" x={420} y={-226} w={90} h={70} active={false}>
      <Sprite name="core" picture={art.core} />
    </Clue>
    <Sprite name="loan" picture={art.loan} x={-20} y={-256} active={false} />
    <Clue name="hand_8" x={-96} y={940} w={100} h={160} active={false}>
      <node name="whisk">
        <Sprite picture={art.oneSheet} y={-10} />
        <Sprite picture={art.cleanHand} y={20} />
      </node>
    </Clue>
  </Scene>
);

/** The door. He has designed all of it himself. */
export const Front = (): Markup => (
  <Scene name="scene2" isFirst>
    <Hall />
    <Sprite name="door" picture={art.door} x={60} y={272} />
    <Thing name="tube" of="tube" look="on" x={40} y={420} />
    <Sprite name="web" picture={art.web} x={292} y={360} />
    {/* Close together: the last one, which says it all, must stay above his hair. */}
    {art.rules.slice(1).map((picture, i) => (
      <Sprite name={`rule${i + 2}`} picture={picture} x={-186} y={70 - i * 55} active={false} />
    ))}
    <Clue name="notice_1" x={-186} y={150} w={200} h={100}>
      <Sprite picture={art.rules[0] ?? null} />
    </Clue>
    <node name="portrait" x={30} y={130} width={160} height={176}>
      <Sprite picture={art.portrait} />
      <node name="hole" active={false} width={110} height={110} x={5} y={-12}>
        <Sprite picture={art.nostril} />
        <Sprite name="finger" picture={art.finger} />
      </node>
    </node>
    <node name="lock" x={162} y={-40} width={120} height={170}>
      <Sprite name="plate" picture={art.lock} />
      <Sprite name="bolt" picture={art.bolt} y={-32} />
    </node>
    <Clue name="bottle_2" x={-20} y={-226} w={90} h={90}>
      <Thing name="bottle" of="potion" look="full" light="day" y={-46} scale={0.6} />
    </Clue>
    <Sprite name="queueList" picture={art.queueList} x={560} y={-226} active={false} />
    <Thing name="fare" of="coins" look="one" light="day" x={35} y={100} active={false} />
    <node name="receipt" x={162} y={-150} active={false}>
      <Sprite picture={art.receipt} />
      <Label name="words" text="余额不足" size={30} y={18} color={INK} />
      <Label name="advice" text="" size={26} y={-20} color={INK} />
    </node>
    <node name="dark" active={false} width={720} height={1760}>
      <Shape width={760} height={2000} color={0x1a0f33} opacity={225} />
      <Sprite picture={art.eyes} y={320} />
    </node>
  </Scene>
);

/** To the right: what paper costs, and who is calling. */
export const Right = (): Markup => (
  <Scene name="scene3">
    <Hall />
    <node name="machine" x={120} y={80} width={230} height={300}>
      <Sprite picture={art.machine} />
      <Sprite name="smile" picture={art.smile} y={-100} />
      <Sprite name="frown" picture={art.frown} y={-100} active={false} />
    </node>
    <Sprite name="web2" picture={art.web} x={-250} y={180} scale={1.2} />
    <Clue name="phone_6" x={500} y={-170} w={150} h={190} active={false}>
      <node name="arm" y={-20} angle={70}>
        <Thing of="spookHand" look="grabs" light="day" y={-60} scale={1.2} />
      </node>
      <node name="phone" x={-40} y={-10}>
        <ClipPlayer usual="tremble" auto />
        <Thing of="phone" look="ringing" light="day" y={-50} scale={0.8} />
      </node>
    </Clue>
  </Scene>
);

/** His nostril, as large as a door. */
export const Hole = (): Markup => (
  <node name="closeUp" active={false} width={720} height={1760}>
    <Shape name="back" width={760} height={2000} color={0x1a0f33} opacity={215} />
    <Sprite picture={art.largePortrait} y={60} />
    <Sprite picture={art.darkHole} x={24} y={-4} />
    {/* All of the picture means what is in its hole; it is left by a tap beside it. */}
    <Also name="face_9" x={0} y={60} w={640} h={700} />
    <Also name="face_10" x={0} y={60} w={640} h={700} active={false} />
    <Clue name="eye_9" x={24} y={-4} w={190} h={180}>
      <Sprite name="eye" picture={art.eyeball} active={false} />
    </Clue>
    <Clue name="coin_10" x={24} y={-4} w={150} h={150} active={false}>
      <Thing of="coins" look="one" light="day" y={-72} scale={1.7} />
    </Clue>
  </node>
);
