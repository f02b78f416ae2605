/*
 * Lays out the kitchen, the queue of guests, granny and the pictures of the ending, and tells the
 * controller by path which nodes to work on. A path such as wall/photos or ProgressBar/lable
 * follows the nesting and the exact spelling of the names here, so whoever renames or moves a node
 * has to change its path too. Photos and queue are built from the same guests in the same order,
 * but a photo is named by its index and a guest by who. The feast, the confetti and the night
 * start inactive.
 */
import { propPicture } from 'art';
import { Figure, Room, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { Veil } from 'art/components/ui/Veil';
import { ClipPlayer, Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { lv544_1_levelCtrl as LevelCtrl } from './controller';
import { digits, dumplings, feast, frames, hatch, hook, moon, noren, photo, rule, selfies, sign, tag, together } from './drawings';
import { guests } from './guests';

/**
 * All of it is placed from (200, 170), so the pot at (100, 24) stands at (300, 194) in the scene.
 * The curtain has to remain a direct child under the name end, because the controller is given it
 * as kitchen/end.
 */
const Kitchen = () => (
  <node name="kitchen" x={200} y={170}>
    <Sprite picture={hatch} />
    <Figure name="role3" who="guard" costume="cook" move="eat" hold="dumpling" mood="stuffed" light="evening" x={-84} y={-110} scale={0.78} />
    <Sprite name="end" picture={noren} y={232} />
    <Thing of="counter" light="evening" tone="red" w={350} y={-125} />
    <Thing name="pot" of="cookingPot" look="soup" light="evening" x={100} y={24}>
      <ClipPlayer usual="breathe" auto />
    </Thing>
  </node>
);

/**
 * Guest i stands at x 150 + 120 * i and y -270 - 20 * i: the first at (150, -270), the one with
 * index 7 at (990, -410). The first two hold what they have, the others get an empty hold. The
 * first alone carries a bubble, shown at the node overHat. The 0 / 8 is typed by hand and not
 * counted from guests.
 */
export const scene = (
  <LevelRoot name="544_lv_1">
    <LevelCtrl
      answernode="answernode"
      role2s="role2s"
      photos="wall/photos"
      table="table"
      end="kitchen/end"
      progress="ProgressBar/lable"
      music="lv306_41_13"
    />
    <Room wall="tiles" tone="teal" floor="planks" light="evening" y={200}>
      {[-124, 80].map((x) => (
        <Thing of="lantern" x={x} y={480} scale={0.8} />
      ))}
    </Room>
    <Sprite name="sign" picture={sign} x={-118} y={434} />
    <Sprite name="wall" picture={frames} x={-118} y={304}>
      <node name="photos">
        {guests.map(({ who, photo: [mood, tone] }, i) => (
          <Sprite name={`${i}`} picture={photo(who, mood, tone)} {...hook(i)} active={false} />
        ))}
      </node>
    </Sprite>
    <Kitchen />
    <node name="ProgressBar" x={-118} y={194}>
      <Sprite picture={rule} />
      <Sprite picture={tag} x={104} />
      <Label name="lable" text="0 / 8" x={104} y={2} size={29} />
    </node>
    <node name="role2s">
      {guests.map(({ who, has, pose }, i) => (
        <Figure
          name={who}
          who={who}
          look={{ hat: 'bowl', hold: i < 2 ? has : {} }}
          pose={i ? 'stand' : pose}
          facing="left"
          gaze={[0, 1]}
          x={150 + 120 * i}
          y={-270 - 20 * i}
        >
          {i === 0 && <BubbleAt place="overHat" firm />}
        </Figure>
      ))}
    </node>
    <node name="overHat" x={130} y={40} />
    <Figure name="role1" who="granny" pose="sentry" hold="greatLadle" mood="angry" x={-190} y={-270} />
    <Noise name="clang" text="铛！" />
    <Thing of="table" tone="red" w={340} x={-150} y={-820} scale={1.4}>
      <Thing of="dishes" look="dirty" x={-104} y={150} scale={0.8} />
      <Thing of="steamer" look="buns" x={26} y={150} scale={0.8} />
    </Thing>
    <node name="table" />
    <Sprite name="feast" picture={feast} y={-330} active={false} />
    <node name="throws" x={90} y={-60}>
      <Confetti name="selfies" of={selfies} active={false} />
      <Confetti name="digits" of={digits} amount={50} active={false} />
      <Confetti name="envelopes" of={[propPicture('red-envelope', 50)]} amount={50} active={false} />
      <Confetti name="dumplings" of={dumplings} y={400} active={false} />
    </node>
    <Sprite name="together" picture={together} x={-30} y={-20} angle={5} active={false} />
    <node name="poster" y={60} width={716} height={710} />
    <node name="night" active={false}>
      <Veil opacity={150} />
      <Sprite picture={moon} y={260} />
    </node>
    <Choices name="answernode" y={-390} />
  </LevelRoot>
);
