/** Who has come to the wedding, and what lies on the table. */
import { Figure, Prop, Thing } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, type Markup, Sprite } from 'engine';
import { BRIDES } from './brides';
import { Clock } from './Clock';
import * as art from './drawings';
import { MusicEffect } from './MusicEffect';
import { QueueNodeMag } from './QueueNodeMag';

/**
 * There is a groom for each bride, in two rows of five: number 7 gets x = -78 + 2 * 39 = 0 and y =
 * 0, while the first five stand 34 higher, behind the others. Each holds all his looks as sprites
 * named after them, with only the first active. The controller takes the children of `grooms` by
 * index as couples leave, so their order counts and nothing else belongs in that node. The small
 * hand starts at three, like the big clock.
 */
export const Guests = (): Markup => [
  <node name="grooms" x={228} y={130} width={200} height={130} anchorY={0}>
    {BRIDES.map((_, i) => (
      <node name={`groom${i}`} x={-78 + (i % 5) * 39} y={i < 5 ? 34 : 0}>
        {art.groom(i).map(({ look, picture }, k) => (
          <Sprite name={look} picture={picture} active={k === 0} />
        ))}
      </node>
    ))}
  </node>,
  <Thing of="flowerArch" x={228} y={104} scale={0.92} />,
  <Sprite name="clock" picture={art.smallClock} x={228} y={384}>
    <Sprite name="smallHand" picture={art.smallHand} angle={-90} />
  </Sprite>,
  <Figure name="horn" who="charmer" mood="shocked" x={-150} y={128} scale={0.58}>
    <node name="rect" y={220} width={300} height={440} />
  </Figure>,
];

/**
 * Later entries are painted over earlier ones, so the order matters: the boots come before the
 * pot, which hides whoever wears them, and stick out at its right, at x = -272 + 50 = -222. `toes`
 * covers them as a touch area of its own. What starts inactive waits until it is called by name.
 * `feet` and `hornFeet` are areas without a picture; the controller accepts `feet` for whatever
 * the aunt asks for. Her look starts at `mopping(0)`, and the controller goes on from 1 with each
 * couple.
 */
export const Floor = (): Markup => [
  <Sprite name="wet" picture={art.wet} x={40} y={66} />,
  <Sprite name="prints" picture={art.prints} x={40} y={50} active={false} />,
  <Sprite name="thumb" picture={art.thumb} x={-60} y={66} scale={0.9} active={false} />,
  <Sprite name="digsIn" picture={art.hole} x={-222} y={30} active={false} />,
  <Sprite name="digsOut" picture={art.hole} x={226} y={122} scale={0.7} active={false} />,
  <Sprite name="mound" picture={art.mound} x={-190} y={44} scale={1.3} active={false} />,
  // Whoever pulls at the pot, or taps it, finds him, too.
  <node name="bad_guy" x={-272} y={194} width={176} height={190}>
    <Sprite picture={art.boots} x={50} y={-80} />
    <node name="toes" x={58} y={-80} width={116} height={48} />
  </node>,
  <Sprite picture={art.pot} x={-296} y={110} />,
  <Figure name="boy" who="boy" look={{ shoes: 'boot' }} mood="laughing" move="run" x={-290} y={110} scale={0.7} active={false} />,
  <Sprite name="bucket" picture={art.bucket} x={136} y={100} scale={0.8} />,
  <Figure name="aunt" who="neighbour" costume="apron" look={art.mopping(0)} mood="angry" x={40} y={120} scale={0.86} />,
  // What is put down before them is for them.
  <node name="hornFeet" x={-150} y={92} width={150} height={84} />,
  <node name="feet" x={40} y={84} width={190} height={84} />,
  <Sprite name="caution" picture={art.caution} x={120} y={14} scale={0.86} />,
  <Thing name="dog" of="dog" look="sleeps" x={288} y={-50} scale={0.7} />,
  <Sprite name="dream" picture={art.dream} x={300} y={48} scale={0.86} />,
];

/** The line runs from her place towards the viewer. */
export const Queue = (): Markup => [
  <node name="start" x={-262} y={-190} />,
  <node name="finish" x={388} y={-340} />,
  // Before the skirts, which would hide its H.
  <Sprite name="pad" picture={art.pad} x={-262} y={-244} active={false} />,
  <node name="line" x={70} y={-150} width={540} height={260} />,
  // Down to the floor before her skirt.
  <node name="head" x={-262} y={-98} width={130} height={296} />,
  <node name="females">
    <QueueNodeMag count={BRIDES.length} startPoint="../start" endPoint="../finish" prefab={BRIDES.map((one) => <Figure {...one} scale={0.64} />)} />
  </node>,
  <node name="notes" x={-230} y={60} width={420} height={420}>
    <MusicEffect musicSpriteFrame={art.notes} />
  </node>,
  <Thing name="helicopter" of="helicopter" look="rope" x={-420} y={520} scale={0.78} active={false} />,
  <Thing name="flight" of="partyBalloon" look="bunch" x={-236} y={40} active={false} />,
  <Sprite name="album" picture={art.photo} x={-262} y={0} scale={0.4} angle={20} active={false} />,
];

/** Where the queue has been they dance, the first ones at its end. */
export const Couples = (): Markup =>
  BRIDES.map((one, i) => <Sprite name={`couple${i + 1}`} picture={art.couple(one, i)} x={374 - i * 65} y={-350 + i * 15} active={false} />).reverse();

/**
 * The table comes first, so that the gifts lie on it. Their names are how the controller finds
 * them when they are dragged, and `bone`, `phone`, `megaphone` and `photo` are also written out
 * there, so a new name has to be changed in both places. They lie in two rows, around -486 and
 * -622; the balloons and the photo have heights of their own. The photo shares its picture with
 * the hidden `album`, which is what gets held up when she is given it herself.
 */
export const Gifts = (): Markup => [
  <Sprite picture={art.table} y={-404} />,
  <Thing name="phone" of="phone" look="ringing" x={-290} y={-486} scale={0.62} />,
  <Prop name="megaphone" of="megaphone" size={118} x={-150} y={-486} />,
  <Sprite name="spray" picture={art.spray} x={-20} y={-486} />,
  <Thing name="balloon" of="partyBalloon" look="bunch" x={120} y={-400} scale={0.7} />,
  <Sprite name="photo" picture={art.photo} x={270} y={-434} scale={0.84} angle={6} />,
  <Prop name="bone" of="bone" size={116} x={-270} y={-622} />,
  <Thing name="mop" of="mop" x={-90} y={-626} scale={0.68} />,
  <Prop name="microphone" of="microphone" size={112} x={80} y={-622} />,
];

/** The hour is turned with a finger; beside the face it closes. */
export const Watch = (): Markup => (
  <node name="watch" active={false} width={720} height={2400}>
    <Popup panel="./dial" veil="./veil" closeButton="./bg" />
    <Veil name="veil" />
    <node name="bg" width={720} height={2400}>
      <Button press="stays" />
    </node>
    <node name="dial" y={40}>
      <Clock initTime="3-0" hour="./hour" sensitivity={0.25} />
      <Sprite name="face" picture={art.face} />
      <Sprite picture={art.minuteHand} />
      {/* The figure at its tip turns it, too. */}
      <node name="hour" angle={-90} width={110} height={260} anchorY={0.1}>
        <Sprite picture={art.hourHand} />
      </node>
      <Sprite picture={art.axle} />
    </node>
  </node>
);
