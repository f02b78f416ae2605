/*
 * Lays out the night bay as one tree that starts inactive, with its task on the root. Controller
 * and test reach into it by path, such as `bay/money` or `seal_event/sign`, so a renamed node has
 * to be renamed there too. What appears later is already in the tree but inactive: the third seal,
 * the woman, the stain, the back of the sign, the rain of notes and the guitar on the second seal.
 * The draggables on the crates name the targets that take them and, for guitar and coin, the one
 * that refuses them.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import { Guises } from 'kits/story/Guises';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Crates, onCrate, Seal } from './parts';
import { MERMAID, SEAL } from './seals';
import { Task_1_327_36 } from './tasks';

/**
 * Guitar and coin share this list, so either may be let go on either seal. It doesn't tell which
 * seal wants which; the paths start at `bay`, as in `refusedBy`.
 */
const FEEDS = ['bay/seal_1', 'bay/seal_2'];
/**
 * Thrown up to 90 by 0.4, then down to -150 by 1.2. Opacity holds at 1 until 0.9 and reaches 0
 * together with the end of the fall, so the jump back to the start of the loop isn't seen. Three
 * notes share the clip and differ only in where they hang.
 */
const rains = clip(
  { y: { 0: 0, 0.4: [90, 'quadOut'], 1.2: [-150, 'quadIn'] }, angle: { 1.2: 300 }, opacity: { 0.9: 1, 1.2: 0 } },
  { onTop: true, loops: true },
);

/** Colleagues on their rocks, and somebody who cooks below. */
export const Bay = (): Markup => (
  <node name="bay" active={false}>
    <Task_1_327_36 />
    <Nature land="beach" light="night" bare y={130} />
    <Sprite picture={art.sea} y={150} />
    <PanelBar />
    <node name="seal_event" x={0} y={-40} width={340} height={150}>
      <Thing name="water" of="whirlpool" scale={1.7} light="day" />
      <Sprite name="blood" picture={art.oil} scale={1.25} active={false} />
      <node name="sign" y={34}>
        <ClipPlayer usual="sway" auto />
        <Sprite name="front" picture={art.parking} />
        <Sprite name="back" picture={art.noChange} active={false} />
      </node>
    </node>
    <Figure name="seal_3" who="guard" look={SEAL} mood="shocked" x={0} y={-96} scale={0.95} active={false} light="day">
      <Guises of={{ caught: { mood: 'stuffed', look: { hat: 'police', hair: 'short', hold: { L: art.tripe } } } }} />
      <Thing of="hotPot" look="hot" light="day" scale={0.7} y={-76}>
        <Worn on="chest" />
      </Thing>
    </Figure>
    <Figure
      name="female"
      who="granny"
      look={MERMAID}
      mood="furious"
      pose="point"
      hold={{ R: 'spoon' }}
      x={0}
      y={0}
      scale={1.3}
      active={false}
      light="day"
    />
    <Sprite picture={art.rock} x={-222} y={-190} />
    <Sprite picture={art.rock} x={222} y={-190} />
    <Seal name="seal_1" who="boss" mood="smug" x={-222} y={-186} scale={0.9}>
      <Thing of="piggyBank" light="day" scale={0.8} x={46} y={-40}>
        <Worn on="chest" />
      </Thing>
      <node name="rain" y={260} active={false}>
        {[-70, 0, 70].map((x, i) => (
          <Thing of="banknotes" look="one" {...{ x }} y={i * 44} scale={0.7} light="day">
            <ClipPlayer clips={{ rains }} auto />
          </Thing>
        ))}
      </node>
    </Seal>
    <Seal name="seal_2" who="heroine" mood="bored" hold={{ R: 'microphone' }} x={222} y={-186} scale={0.9}>
      <Prop name="axe" of="guitar" size={230} isCentred x={16} y={-20} angle={-14} light="day" active={false}>
        <Worn on="chest" />
      </Prop>
    </Seal>
    <node name="buoy" x={10} y={190}>
      <Sprite picture={art.buoy} />
      <Sprite name="rule" picture={art.note} y={60}>
        <StandsOut />
      </Sprite>
      <ClipPlayer usual="float" auto />
    </node>
    <Crates places={[0, 1, 2, 3]} />
    <Thing name="money" of="banknotes" look="one" {...onCrate(0)} light="day">
      <Draggable onto={['bay/seal_event']} />
    </Thing>
    <Prop name="guitar" of="guitar" size={116} {...onCrate(1)} light="day">
      <Draggable onto={FEEDS} refusedBy={['bay/seal_event']} />
    </Prop>
    <Prop name="coin" of="coin" size={90} {...onCrate(2)} light="day">
      <Draggable onto={FEEDS} refusedBy={['bay/seal_event']} />
    </Prop>
    <Thing name="scan" of="handScanner" look="off" scale={0.62} x={260} y={-352} light="day">
      <Draggable refusedBy={['bay/seal_event']} />
    </Thing>
  </node>
);
