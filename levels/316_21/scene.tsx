/*
 * Sets up the costume store and names the nodes that the controller, the asides and the tests look
 * up. Whatever appears later, such as door, board, puff and ending, is there from the start but
 * inactive, and the story only switches it on. Clothes and ghost share the node `role`, so they
 * move together, yet the ghost can fade while her clothes stay behind.
 */
import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { offers } from './clothes';
import { LevelCtrl_316_21 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Premiere } from './ending';
import { Wardrobe } from './Wardrobe';

/**
 * Place and angle are those of `HANDS.peek` in the controller, so the first question finds the
 * hands where it wants them.
 */
const HANDS = [
  { name: 'leftHand', x: -326, angle: -8, skin: art.hands.left, white: art.hands.whiteLeft },
  { name: 'rightHand', x: 326, angle: 8, skin: art.hands.right, white: art.hands.whiteRight },
];

/**
 * Later nodes lie over earlier ones: the hands cover her, the pictures on the table stay visible
 * in front of the hands, and the ending covers everything. `female` has the ghost's scale of 1.45,
 * so that the clothes fit her. The pictures get their names from side and number, the second of
 * pair 3 being right3, and `ask` finds them by these.
 */
export const scene = (
  <LevelRoot name="316_lv_21">
    <LevelCtrl />
    <Room name="room" wall="panels" floor="planks" light="night" y={60} />
    <Thing of="clothesRail" x={-236} y={-70} scale={1.4} />
    <Thing of="clothesRail" x={236} y={-70} scale={1.4} />
    <Thing name="dinosaur" of="dinoSuit" x={-290} y={-110} />
    <Sprite name="lamplight" picture={art.lamplight} x={312} y={176} />
    <Thing name="duck" of="rubberDuck" light="day" x={312} y={138} />
    <Sprite picture={art.moonlight} />
    <Sprite name="heap" picture={art.heap} x={220} y={-272} />
    <Sprite name="hat" picture={art.hat} x={190} y={-120} active={false} />
    <node name="role" y={-160}>
      <Figure name="ghost" who="ghost" pose="prim" mood="winking" light="day" scale={1.45} shadow={false} />
      <Sprite name="leaf" picture={art.leaf} y={170} active={false} />
      <Sprite name="peep" picture={art.peep} y={410} active={false}>
        <ClipPlayer usual="breathe" auto />
      </Sprite>
      <node name="female" y={-14} scale={1.45}>
        <Wardrobe />
      </node>
      <Sprite name="handle" picture={art.handle} x={58} y={196} active={false} />
      <node name="grip" y={160} width={560} height={760} active={false} />
    </node>
    {HANDS.map(({ name, x, angle, skin, white }) => (
      <node name={name} x={x} y={-96} angle={angle} scale={0.8}>
        <Sprite name="skin" picture={skin} />
        <Sprite name="white" picture={white} active={false} />
      </node>
    ))}
    <node name="muban" y={420} active={false}>
      <Sprite picture={art.ropes} />
      <Sprite picture={art.board} />
    </node>
    <node name="table">
      {[...offers, ...art.choices].map((pair, no) =>
        pair.map((picture, side) => (
          <Sprite name={`${side ? 'right' : 'left'}${no}`} picture={picture} x={side ? 232 : -232} y={330} active={false} />
        )),
      )}
    </node>
    <Choices name="btn" y={-430} of={2} wide={660} size={44} />
    <node name="me" y={-660}>
      <BubbleAt place="words" />
    </node>
    <node name="words" y={-430} />
    <Sprite name="slap" picture={art.puff} x={300} y={120} active={false} />
    <Sprite name="powder" picture={art.powder} scale={1.1} active={false} />
    <Premiere />
  </LevelRoot>
);
