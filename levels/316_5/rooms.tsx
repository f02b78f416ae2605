/** Her room under the roof: all that belongs there wears wool, and what was left behind does not. */
import { Figure, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, type Markup, type NodeFields, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Also } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt, KeptFree } from 'kits/story/Speech';
import * as art from './things';
import * as wool from './wool';

/**
 * Type and component share the name. Fields that the component doesn't take out itself, such as x,
 * y and scale, go on to the sprite.
 */
interface Dressed extends NodeFields {
  /**
   * Also names the node of the face, "cactus" giving "cactusFace". The finds startle and calm the
   * things by that name, so both have to be renamed together.
   */
  name: string;
  picture: Picture;
  /** Where its face is, how far its eyes are apart, and how large they are. */
  face: readonly [y: number, apart: number, r: number];
  /**
   * The look that is shown first. It is compared with the looks that the faces come with, and if
   * none is equal, no face is shown at first.
   */
  mood: string;
  /**
   * Drawn after the face and inside the sprite, so it moves and shakes along with the thing.
   */
  children?: Markup;
}
/** A thing with a face of its own, and opinions on what it wears. */
const Dressed = ({ name, picture, face: [y, apart, r], mood, children, ...place }: Dressed): Markup => (
  <Sprite name={name} picture={picture} {...place}>
    <node name={`${name}Face`} y={y}>
      {wool.faces(apart, r).map(([look, drawn]) => (
        <Sprite name={look} picture={drawn} active={look === mood} />
      ))}
    </node>
    {children}
  </Sprite>
);

/**
 * The name ends in the number under which the finds keep the clue: "cup_5" is answered by entry 5.
 * A new clue needs both.
 */
const Clue = ({ name, picture, children, ...place }: NodeFields & { name: string; picture: Picture; children?: Markup }): Markup => (
  <Sprite name={name} picture={picture} {...place}>
    <SpotCom />
    {children}
  </Sprite>
);

/**
 * Listed from back to front: the sleeper has to come between headboard and blanket to lie in the
 * bed, and the doll lies on top.
 */
const Bedside = (): Markup => [
  <Sprite picture={wool.headboard} x={-226} y={20} />,
  <Figure name="sleeper" who="heroine" costume="pyjamas" mood="shocked" x={-186} y={-330} scale={1.2} shadow={false} />,
  <Sprite picture={wool.blanket} x={-226} y={-100} />,
  <Clue name="doll_1" picture={art.doll} x={-304} y={-100} scale={0.86} angle={-4} />,
  <Thing of="nightstand" x={-52} y={-170} />,
];
/**
 * The outer node is the one the controller listens to, so a tap counts on the mitten as well as on
 * the screen. The mitten comes second to hide the screen until it is shaken off.
 */
const Phone = (): Markup => (
  <node name="phone" x={-54} y={10} width={100} height={120}>
    <Thing name="screen" of="phone" look="off" y={-50} scale={0.56} />
    <Sprite name="mitten" picture={art.mitten} x={4} y={-2} scale={0.66} />
  </node>
);

/**
 * The ticket comes between fridge and pocket, so that the pocket hides its lower part. The extra
 * spot at the end is placed in the room and not in the fridge, so its x is worked out by hand: 256
 * + 44 * 1.1 is about 304. If the fridge moves, it has to follow.
 */
const Kitchenette = (): Markup => [
  <Thing of="wallShelf" look="bare" x={66} y={140} />,
  <Dressed name="kettle" picture={wool.kettle} face={[48, 15, 6]} mood="asleep" x={66} y={116} scale={1.2} />,
  <Dressed name="fridge" picture={wool.fridge} face={[336, 26, 10]} mood="cross" x={256} y={-170} scale={1.1}>
    <ClipPlayer usual="tremble" auto />
    <Clue name="ticket_2" picture={art.ticket} x={44} y={238} scale={0.9} />
    <Sprite picture={wool.pocket} x={44} y={210} scale={0.9} />
  </Dressed>,
  <Dressed name="cactus" picture={wool.cactus} face={[330, 24, 10]} mood="cross" x={96} y={-456} scale={1.14} />,
  // The pocket that it sticks in, before an arm of the cactus.
  <Also name="pocket_2" x={304} y={30} w={100} h={64} />,
];

/**
 * The stain lies over the pennant and the cloth over both. The stain's cover is locked, for it
 * goes away by wiping, which the controller starts when the cloth is dropped. The cloth's place,
 * 640 and 250, is repeated in the finds as the spot where it is hung up again. The sizes start
 * inactive and are brought out by the suitcase's cover.
 */
const Desk = (): Markup => [
  <Clue name="pennant_7" picture={art.pennant} x={470} y={250} />,
  <Sprite name="stain" picture={art.stain} x={470} y={258} scale={1.1}>
    <Cover isLocked way="vanishes" />
  </Sprite>,
  <Sprite name="cloth" picture={art.cloth} x={640} y={250} scale={1.15}>
    <Draggable
      onto={['view/picture/stain', 'view/picture/pennant_7']}
      refusedBy={['view/picture/cat', 'view/picture/window']}
      hits="boxes"
      after="lies"
      isCopied={false}
    />
  </Sprite>,
  <Sprite name="table" picture={wool.table} x={540} y={-200} />,
  <Clue name="cup_5" picture={art.cup} x={470} y={-22} scale={1.05} />,
  <Dressed name="cat" picture={wool.cat} face={[400, 1, 0.1]} mood="calm" x={588} y={-22} scale={0.9} />,
  <Thing name="suitcase" of="suitcase" look="shut" x={470} y={-440} scale={1.3}>
    <Cover look="empty" how="jelly" sound="lv316_paper" shows={['../sizes_6']} />
  </Thing>,
  <Clue name="sizes_6" picture={art.sizes} x={470} y={-300} active={false}>
    <KeptFree />
  </Clue>,
];

/**
 * All of it lies far to the right of the bed, and one gets there by pulling the room. The balm
 * shares its x with the toilet, as it stands on it.
 */
const Exit = (): Markup => [
  <Sprite name="window" picture={art.snowWindow} x={800} y={290} />,
  <Sprite name="lamp" picture={wool.lamp} x={712} y={-180} scale={0.94} />,
  <Sprite name="toilet" picture={wool.toilet} x={830} y={-190} scale={1.1} />,
  <Clue name="balm_9" picture={art.balm} x={830} y={36} />,
  <Clue name="shoes_8" picture={art.shoes} x={720} y={-380} scale={1.1} />,
  <Clue name="key_10" picture={art.key} x={1044} y={22} scale={0.9} />,
];

/**
 * The phone comes after the bedside so that it lies on the nightstand. The visitor comes last, to
 * pass in front of everything, and waits at 1500, beyond the door at 986, until the warning brings
 * him to 90 beside the bed. His knitted sleeves are a picture of their own next to the figure and
 * walk in with the outer node.
 */
export const Attic = (): Markup => [
  <Room w={1440} wall="panels" tone="white" floor="planks" light="morning" carpet={null} door={{ x: 986 }} />,
  <Sprite picture={wool.thread} x={-110} y={-330} />,
  <Sprite name="clock" picture={wool.clock} x={250} y={400} scale={0.7} />,
  <Bedside />,
  <Kitchenette />,
  <Phone />,
  <Desk />,
  <Exit />,
  <Clue name="photo_3" picture={art.photoSmall} x={-246} y={-424} />,
  <node name="visitor" x={1500} y={-420}>
    <Figure name="husband" who="father" costume="knit" look={{ dyes: { main: 'orange' } }} mood="crying" pose="block" scale={1.25}>
      {/* Beside him, his words would be hers. */}
      <BubbleAt place="./words" firm />
      <node name="words" y={430} />
      {(['handL', 'handR'] as const).map((hand) => (
        <Sprite picture={wool.cuff} y={-22}>
          <Worn on={hand} />
        </Sprite>
      ))}
    </Figure>
    <Sprite picture={wool.sleeves} y={287} />
  </node>,
];

/**
 * The print lies at the bottom and answers taps that miss the clue by shaking the panel. The wider
 * spot reaches from -125 to 199 in height (37 - 162 to 37 + 162), so it takes in the heart at 136
 * too. The ring stays hidden until clue 4 is found, and then pops in before the album closes.
 */
export const Album = (): Markup => [
  <Sprite name="print" picture={art.photoLarge} />,
  // She is the one below the heart, and whoever taps beside it means it as well.
  <Also name="champion_4" x={3} y={37} w={130} h={324} />,
  <Sprite name="heart_4" picture={art.heart} y={136}>
    <SpotCom />
  </Sprite>,
  <Sprite name="ring" picture={art.ring} y={20} active={false} />,
];
