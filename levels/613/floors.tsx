/*
 * Lays out the house as ten `Target`s, each with a view before the drop, a view after it, a sound
 * and a line to say. The small components at the end draw one place in either state, chosen by a
 * flag, and rename the part that matters between the states, so that `says` and `does` find it by
 * name in the after view. Places 1 and 2 start locked; the scene lays the quilt and the door over
 * them. The empty nodes `foot` and `stairs` are where the speech bubbles point to, by their path
 * through `house`.
 */
import { Figure, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { lines } from './lines';

/** Ten places that can do with a sheet of paper, floor by floor. */
export const Accidents = (): Markup => (
  <>
    <Thing of="toilet" look="open" x={-96} y={264} scale={0.6} />
    <Target
      name="2"
      locked
      x={-96}
      y={262}
      before={<Figure name="father" who="father" mood="weepy" pose="sitRaise" shadow={false} scale={0.42} y={6} />}
      after={
        <Figure name="fatherSaved" who="father" mood="love" pose="sitCheer" look={{ hold: { R: art.longedFor } }} shadow={false} scale={0.42} y={6} />
      }
      spot={[12, 74, 112, 196]}
      sound="lv613_rustle"
      says={['fatherSaved', lines.father]}
    />
    <Target name="4" x={74} y={352} before={<Portrait />} after={<Portrait isCrowned />} sound="lv613_rustle" says={['crowned', lines.portrait]} />
    <Target
      name="8"
      x={132}
      y={250}
      before={<Sprite picture={art.leak} />}
      after={<Sprite picture={art.leakStopped} />}
      spot={[0, -22, 100, 80]}
      sound="lv613_drip"
      says={['8', lines.leak]}
    />
    <Target
      name="7"
      x={-142}
      y={82}
      before={<Sprite picture={art.flame} />}
      after={<Sprite picture={art.flameFed} />}
      how={null}
      sound="lv613_burn"
      does={[
        { who: '7', to: { scale: 1.3 }, seconds: 0.05 },
        { who: '7/before', shown: false },
        { who: '7/after', shown: true },
        { who: '7', to: { scale: 1 }, seconds: 0.2 },
      ]}
      says={['7', lines.stove]}
    />
    <Target
      name="9"
      x={40}
      y={82}
      before={<Cooking />}
      after={<Cooking isPadded />}
      sound="lv613_rustle"
      // Then she hums again.
      does={[{ who: 'surprised', feels: 'puzzled', wait: 2.8, meanwhile: true }]}
      says={['surprised', lines.mother]}
    />
    <Target name="6" x={-132} y={-98} before={<Litter />} after={<Litter isUsed />} sound="lv613_rustle" says={['buried', lines.cat]} />
    <Target
      name="10"
      x={160}
      y={-98}
      before={<Sprite picture={art.den} />}
      after={
        <Sprite name="mouse" picture={art.study}>
          <BubbleAt place="house/stairs" firm />
        </Sprite>
      }
      sound="lv613_squeak"
      says={['mouse', lines.mouse]}
    />
    <Thing of="bed" look="empty" x={20} y={-282} scale={0.86} />
    <Figure name="boy" who="boy" mood="cheeky" pose="sitRaise" hold="spoon" shadow={false} x={-110} y={-246} scale={0.52}>
      <BubbleAt place="house/foot" />
    </Figure>
    <node name="foot" x={-150} y={-250} />
    <node name="stairs" x={84} y={-50} />
    <Target
      name="5"
      x={-110}
      y={-246}
      before={[]}
      after={[]}
      how={null}
      spot={[22, 70, 156, 130]}
      sound="lv613_chew"
      does={[
        { who: 'boy', wears: { sewn: [art.bitten] } },
        // It is one page less, and he is soon as pleased as before.
        { who: 'boy', feels: 'stuffed', wait: 3, meanwhile: true },
      ]}
      says={['boy', lines.boy]}
    />
    <Target
      name="1"
      locked
      x={110}
      y={-222}
      before={<Sprite picture={art.foot} scale={0.8} />}
      after={<Sprite picture={art.footShod} scale={0.8} />}
      spot={[-10, 34, 210, 116]}
      sound="lv613_rustle"
      says={['boy', lines.foot]}
    />
    {/* Without it the foot would be nobody's. */}
    <Sprite name="blanket" picture={art.blanket} y={-246} />
    <Sprite picture={art.ropeDown} x={302} y={236} />
    <Target name="3" x={294} y={116} before={<Cleaner />} after={<Cleaner isDone />} sound="lv613_rustle" says={['satisfied', lines.worker]} />
  </>
);

/**
 * Figure and frame stay where they are; the flag changes the name, the mood and the hat. The names
 * must differ because place 4 lets `crowned` speak, and that name exists only in the after view: a
 * rename here has to be repeated in its `says`. Standing below `Accidents` does no harm, since
 * this is looked up only when `Accidents` is rendered.
 */
const Portrait = ({ isCrowned = false }: { isCrowned?: boolean }): Markup => (
  <>
    <Sprite picture={art.frame} />
    <Figure
      name={isCrowned ? 'crowned' : 'portrayed'}
      who="grandpa"
      mood={isCrowned ? 'asleep' : 'winking'}
      pose="sitHug"
      shadow={false}
      scale={0.3}
      y={-66}
    />
    {isCrowned && <Sprite picture={art.paperHat} y={36} />}
  </>
);
/**
 * `surprised` is addressed twice by place 9, once to speak and once to turn puzzled after 2.8
 * seconds, so both entries depend on this name. Pan and mat share one position and scale; the swap
 * looks as if the sheet had slipped under the cooking.
 */
const Cooking = ({ isPadded = false }: { isPadded?: boolean }): Markup => (
  <>
    <Figure name={isPadded ? 'surprised' : 'humming'} who="mother" costume="apron" mood="happy" shadow={false} scale={0.42}>
      <BubbleAt place="house/stairs" firm />
    </Figure>
    <Thing of="table" x={76} scale={0.4} />
    <Sprite picture={isPadded ? art.mat : art.pan} x={72} y={62} scale={0.8} />
  </>
);
/**
 * The bubble hangs on the tray and not on the cat, because the line is the narrator's and `says`
 * addresses `buried`. The cat is the same in both states, so only the tray turns into the hill.
 */
const Litter = ({ isUsed = false }: { isUsed?: boolean }): Markup => (
  <>
    <Thing of="cat" look="sits" x={-34} y={4} scale={0.62} />
    <Sprite name={isUsed ? 'buried' : 'tray'} picture={isUsed ? art.hill : art.tray} x={46} y={4} scale={0.8}>
      <BubbleAt place="house/stairs" firm />
    </Sprite>
  </>
);
/**
 * Pane and mood change together with the name; position, pose and sponge stay, so the swap causes
 * no jump. Place 3 speaks through `satisfied`, which is there only when `isDone` is set.
 */
const Cleaner = ({ isDone = false }: { isDone?: boolean }): Markup => (
  <>
    <Sprite picture={isDone ? art.paneClean : art.pane} x={-62} y={70} scale={0.8} />
    <Figure
      name={isDone ? 'satisfied' : 'rubbing'}
      who="guard"
      mood={isDone ? 'smug' : 'puzzled'}
      pose="sitRaise"
      hold="sponge"
      facing="left"
      shadow={false}
      scale={0.46}
      x={8}
    />
  </>
);
