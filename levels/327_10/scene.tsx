/*
 * Lays out the level as one tree of named nodes: the ghost behind the doors, the groom before
 * them, the things to drag at both sides, and extras that wait inactive until a stage shows them.
 * The names tie it to the stages, which find a node by a path such as 'keyNode' or
 * 'boyNode/bowNode', so renaming one here breaks a step there. Gifts and traps are dragged alike,
 * but a trap has its own test of what it has met. The puzzle and both endings come last in the
 * tree.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { Veil } from 'art/components/ui/Veil';
import { Button, ClipPlayer, clip, type Markup, middle, type NodeFields, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside, Outline } from 'kits/drag/hits';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_327_10 as LevelCtrl } from './controller';
import { Doors } from './doors';
import * as art from './drawings';
import { Kids, Poster } from './endings';
import { PuzzleBox } from './Puzzle';
import { GHOST, GROOM } from './people';

/**
 * One turn about his own axis in 0.48 seconds: he narrows to 0.1, is mirrored at -1, narrows again
 * and ends at 1, facing as he began. The last key has to be 1, or he would stay mirrored.
 */
const twirls = clip({ scaleX: { 0.12: 0.1, 0.24: -1, 0.36: 0.1, 0.48: 1 } }, { onTop: true });
/**
 * Four blows, at 0.3, 0.6, 0.9 and 1.2 seconds, where the angle comes back to 0. The clip itself
 * shows the hammer at the start and hides it 0.1 seconds after the last blow, so nobody else has
 * to put it away.
 */
const knocks = clip({ active: { 0: true, 1.3: false }, angle: { 0: 50, 0.3: 0, 0.45: 50, 0.6: 0, 0.75: 50, 0.9: 0, 1.05: 50, 1.2: 0 } });

/** Around the lock, down to the floor on both sides of his head. */
const WHOLE_DOOR = [
  [-200, 200],
  [200, 200],
  [200, -326],
  [92, -326],
  [92, -165],
  [-76, -165],
  [-76, -326],
  [-200, -326],
].map(([x = 0, y = 0]) => ({ x, y }));

/**
 * The same two names that a stage may give as its `on`: the places where a wrong thing is turned
 * down.
 */
const REFUSING = ['lock', 'boyNode'];
/**
 * What some door may want. It keeps the default way of meeting a target, while a trap brings its
 * own.
 */
const Gift = (): Markup => <Draggable refusedBy={REFUSING} />;
/** He stands before the door: what strikes the wood beside his head hasn't met him. */
const meetsHim: Draggable['accepts'] = ({ parent }, _, trap) => !parent || !isInside(parent.at('lock'), middle(trap.worldBox()));
/** In the end there is little else left: nothing may ask for it then. */
const Trap = (): Markup => <Draggable refusedBy={REFUSING} accepts={meetsHim} hits="itself" glints={false} />;
type Place = Pick<NodeFields, 'x' | 'y'>;
/**
 * Made to be spread into a node's props, which keeps the table of things below readable.
 */
const at = (x: number, y: number): Place => ({ x, y });

/** On the left what a door may want, on the right what he may need, and two things better left alone. */
const Things = (): Markup => (
  <node name="things">
    <Sprite name="publicPhoneNode" picture={art.phoneBox} {...at(-292, 236)}>
      <Trap />
    </Sprite>
    <Prop name="keyNode" of="old-key" size={96} isCentred {...at(-290, 62)}>
      <Gift />
    </Prop>
    <Sprite name="photoNode" picture={art.photo} {...at(-290, -66)}>
      <Gift />
    </Sprite>
    <Thing name="catNode" of="cat" {...at(-286, -244)} scale={0.68}>
      <Gift />
    </Thing>
    <Thing name="phoneNode" of="phone" look="money" {...at(-290, -366)} scale={0.56}>
      <Gift />
    </Thing>
    <Sprite name="contactLensesNode" picture={art.lenses} {...at(290, 54)}>
      <Gift />
    </Sprite>
    <Sprite name="skirtNode" picture={art.tutu} {...at(290, -50)} scale={0.5}>
      <Gift />
    </Sprite>
    <Thing name="soundNode" of="speakerBox" {...at(290, -244)} scale={0.62}>
      <Gift />
    </Thing>
    <Prop name="hammerNode" of="hammer" size={100} isCentred {...at(290, -312)}>
      <Trap />
    </Prop>
  </node>
);

/**
 * The groom with all that can be put on him or taken from him. Skirt and lenses are inactive until
 * the stages show 'boyNode/skirt' and 'boyNode/lenses'. The photo and the bow are tapped where
 * they sit, so their pictures are wrapped in larger nodes that carry the name and the size.
 */
const Groom = (): Markup => (
  <Figure name="boyNode" who="charmer" look={GROOM} x={0} y={-400} mood="smug" scale={1.1}>
    <ClipPlayer clips={{ twirls }} />
    <Sprite name="skirt" picture={art.tutu} active={false}>
      <Worn on="hip" />
    </Sprite>
    {/* Both are smaller than a thumb, which may touch what is around them. */}
    <node name="pocketPhotoNode" x={30} y={30} scale={0.9} width={110} height={110}>
      <Worn on="chest" />
      <Sprite picture={art.corner} />
    </node>
    <node name="bowNode" x={0} y={66} scale={0.8} width={130} height={110}>
      <Worn on="chest" />
      <Sprite picture={art.bow} />
    </node>
    <Sprite name="lenses" picture={art.inEyes} y={58} active={false}>
      <Worn on="face" />
    </Sprite>
    <node name="tries" y={110}>
      <Worn on="face" />
    </node>
  </Figure>
);

/**
 * Listed from the back to the front, so the ghost has to come before the doors and the groom after
 * them. The lock's outline counts from the lock's own centre at 240: it reaches down to 240 - 326
 * = -86, and the notch for his head begins at 240 - 165 = 75.
 */
export const scene = (
  <LevelRoot name="327_lv_10" shelf={false}>
    <LevelCtrl />
    <Room wall="wallpaper" tone="pink" floor="planks" light="day" carpet={null} />
    <Sprite name="bulbs" picture={art.lamps} y={486} />
    <Sprite picture={art.hall} y={130} scale={0.66} />
    <Sprite picture={art.halo} x={10} y={70} scale={0.8} />
    <Figure name="girlNode" who="ghost" look={GHOST} hold="candle" mood="scared" x={48} y={-20} scale={0.4} light="day" />
    <node name="doorsNode">
      <Doors />
    </node>
    <node name="lock" y={240} width={330} height={330}>
      <Outline corners={WHOLE_DOOR} />
    </node>
    <Sprite picture={art.rug} y={-118} />
    <Sprite picture={art.shelf} x={-290} y={-130} />
    <Sprite picture={art.shelf} x={290} y={-130} />
    <Groom />
    <Figure name="securityNode" who="guard" x={-256} y={-690} mood="stuffed" scale={0.8}>
      {/* Farther right they would be the groom's. */}
      <BubbleAt place="../words" firm />
    </Figure>
    <node name="words" x={-250} y={-210} />
    <Sprite picture={art.sweets} x={-240} y={-660} />
    <Sprite picture={art.board} x={40} y={-560} />
    <Things />
    <Thing name="hunter" of="cat" x={-70} y={180} scale={0.9} active={false} />
    <Sprite name="melody" picture={art.melody} x={50} y={10} active={false} />
    <Sprite name="aloud" picture={art.readAloud} y={210} active={false} />
    <Prop name="knocks" of="hammer" size={170} isCentred x={90} y={120} active={false}>
      <ClipPlayer clips={{ knocks }} />
    </Prop>
    <Sprite name="rings" picture={art.phoneBox} x={124} y={10} active={false} />
    <node name="photoPopNode" active={false} width={720} height={2400}>
      <Popup panel="./panel" veil="./veil" closeButton="./panel" />
      <Veil name="veil" />
      <node name="panel" width={720} height={2400}>
        <Button press="stays" />
        <Sprite picture={art.selfie} y={40} angle={-3} />
      </node>
    </node>
    <PuzzleBox />
    <Kids />
    <Poster />
  </LevelRoot>
);
