/** Whatever can be lifted at granny's, from the beam to the floor. */
import { Figure, Thing } from 'art/components';
import { type Markup, type Picture, Sprite } from 'engine';
import { Also } from 'kits/find/Clue';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { BubbleAt } from 'kits/story/Speech';
import * as house from './farmhouse';
import * as work from './homework';

/**
 * Goes to the sprite as a whole, so a field added here reaches it as well.
 */
interface Plan {
  name: string;
  picture: Picture;
  x: number;
  y: number;
  scale?: number;
  angle?: number;
}
/**
 * The spot inside is what makes a plain sprite one of the pieces to be found.
 */
const Piece = (node: Plan): Markup => (
  <Sprite {...node}>
    <SpotCom />
  </Sprite>
);

/**
 * Order is depth here: what comes later lies in front. Frost has to follow the hat, the photo the
 * copybook and the calendar the plan, since each hides the piece before it. The window frame comes
 * after the view, the hat and the cutting, so that they stay behind it. The snowman's area carries
 * the hat's number, 9, so a tap on him can count for what he wears.
 */
export const Walls = (): Markup => [
  <Sprite picture={house.view} x={10} y={312} />,
  <Sprite picture={work.snowman} x={73} y={234} scale={0.72} />,
  <Also name="snowman_9" x={73} y={248} w={84} h={90} />,
  <Piece name="hat_9" picture={work.hat} x={73} y={328} scale={0.68} />,
  <Sprite name="frost" picture={house.frost} x={73} y={312}>
    <Cover way="fades" sound="lv316_wipe" />
  </Sprite>,
  <Sprite picture={house.luck} x={-20} y={392} scale={0.8} />,
  <Piece name="cutting_5" picture={work.cutting} x={-56} y={300} scale={0.74} />,
  <Sprite picture={house.frame} x={10} y={312} />,
  <Sprite picture={house.trace} x={-254} y={330} />,
  <Piece name="copybook_6" picture={work.copybook} x={-254} y={318} scale={0.88} angle={-6} />,
  <Sprite name="photo" picture={house.photo} x={-254} y={330}>
    <Cover way="falls" sound="lv306_30_15" />
  </Sprite>,
  <Piece name="plan_10" picture={work.plan} x={262} y={118} scale={0.84} angle={3} />,
  <Thing name="calendar" of="dayCalendar" look="last" x={262} y={116} scale={1.32}>
    <Cover way="falls" sound="lv306_30_16" />
  </Thing>,
  <Sprite picture={house.beam} y={478} />,
  <Sprite name="garlic" picture={house.garlic} x={-148} y={466} />,
];

/**
 * The potato is there from the start, merely behind the hatch. The buns are switched off until the
 * steamer's cover shows them, and the path '../buns_3' finds them only as a sibling of the
 * steamer. Their area is anchored 125 above its lower edge: from y 124 it reaches down to -1, and
 * so over the steamer at 4.
 */
export const Stove = (): Markup => [
  <Sprite picture={house.stove} x={-256} y={2} />,
  <Piece name="potato_2" picture={work.potato} x={-256} y={-108} scale={0.66} />,
  <Sprite name="hatch" picture={house.hatch} x={-256} y={-98}>
    <Cover way="tips" sound="lv306_30_14" />
  </Sprite>,
  <Thing name="steamer" of="steamer" look="shut" x={-256} y={4} scale={1.15}>
    <Cover look="empty" sound="lv316_open_cabinet" shows={['../buns_3']} />
  </Thing>,
  // Whoever taps the steamer again means what is in it.
  <node name="buns_3" x={-256} y={124} width={184} height={190} anchorY={125 / 190} active={false}>
    <SpotCom />
    <Sprite picture={work.buns} scale={0.84} />
  </node>,
];

/**
 * The spread quilt is drawn last, above the diary and the pile. The pile's area has the diary's
 * number, 1, and stays switched off until the quilt falls, so that it takes no taps before. It
 * spans y 4 to 80, below the diary's middle at 92.
 */
export const Bed = (): Markup => [
  <Sprite picture={house.bed} x={110} y={0} />,
  <Thing of="quilt" look="folded" tone="teal" x={92} y={6} scale={1.1} />,
  // Whoever taps the pile means what lies on it.
  <Also name="pile_1" x={92} y={42} w={150} h={76} active={false} />,
  <Piece name="diary_1" picture={work.diary} x={92} y={92} scale={0.82} angle={-8} />,
  <Thing name="quilt" of="quilt" look="spread" x={92} y={40} scale={0.94}>
    <Cover way="falls" sound="lv316_scatter" shows={['../pile_1']} />
  </Thing>,
];

/**
 * The hen follows the nest because she sits on it. The exercise book is switched off until the
 * dog's cover shows it by its path as a sibling. Its anchor is 90 from the left, so the area goes
 * from x -50 to 106 and takes in the dog as well as the book.
 */
export const Floor = (): Markup => [
  <Thing name="mouseHole" of="mouseHole" look="eyes" tone="coral" x={32} y={-184} scale={0.92} />,
  // On the other side her mother, in pigtails, stands before it.
  <Thing name="nibbled" of="homework" look="bitten" x={-22} y={-182} scale={0.5} active={false} />,
  <Piece name="nest_4" picture={work.nest} x={-112} y={-290} scale={0.9} />,
  <Thing name="hen" of="hen" look="sits" x={-112} y={-308} scale={1.1}>
    <Cover way="lifts" sound="lv306_30_12" />
  </Thing>,
  <Thing name="dog" of="dog" look="sleeps" x={24} y={-384} scale={1}>
    <Cover look="sits" sound="lv306_30_13" shows={['../words_7']} />
  </Thing>,
  // He holds it.
  <node name="words_7" x={40} y={-350} width={156} height={150} anchorX={90 / 156} active={false}>
    <SpotCom />
    <Sprite picture={work.words} scale={0.8} angle={-8} />
  </node>,
];

/**
 * The two empty nodes only mark where bubbles go; the figures look them up as "map/words" and
 * "map/hers", so names and paths have to change together. "words" is such a mark and has nothing
 * to do with the piece words_7. The bale has no cover and can be found at once.
 */
export const Family = (): Markup => [
  // At the window they would seem to be the snowman's.
  <node name="words" x={20} y={-150} />,
  <Figure name="girl" who="girl" mood="shy" pose="crossLegged" x={-80} y={-6} scale={0.86}>
    <BubbleAt place="map/words" />
  </Figure>,
  <Sprite name="clove" picture={work.clove} x={-148} y={400} active={false} />,
  <Thing of="stool" x={-262} y={-452} />,
  <Figure name="granny" who="granny" mood="smug" pose="sit" x={-262} y={-452} scale={0.86} />,
  <Sprite name="knitting" picture={house.knitting} x={-262} y={-386} scale={0.8} />,
  // Further aside they would seem to be the mouse's.
  <node name="hers" x={186} y={-136} />,
  <Figure name="mother" who="mother" mood="angry" pose="point" facing="left" hold={{ R: 'flashlight' }} x={192} y={-456} scale={0.96}>
    <BubbleAt place="map/hers" firm />
  </Figure>,
  <node name="bale_8" x={252} y={338} width={190} height={220}>
    <SpotCom />
    <Sprite name="rope" picture={house.rope} y={100} />
    <Sprite picture={work.bale} />
  </node>,
];
