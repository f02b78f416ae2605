/*
 * Builds the tree of nodes in which the story is played. Reactions find their actors by name, such
 * as birds or lanterns/2 in tastes.ts, so a renamed node has to be renamed there too. Later nodes
 * are drawn over earlier ones, and the order here decides what hides what. Whatever comes later in
 * the story, such as the guests, the served dishes and the ending, is already in the tree but
 * inactive.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { cook, doctor, effects, tasting, tiger } from './cast';
import { LevelCtrl_327_57 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Grazing } from './ending';
import { type Item, tastes } from './tastes';

/** On the string, beside the place for the cook's words. */
const BIRDS = [-50, 0, 50];
/**
 * He rises by 70 and grows, then sways a little between 1.16 and 1.2. It ends at 70 and 1.18, not
 * where it began: this is a new posture rather than a gesture.
 */
const stand = clip({ y: { 0.5: [70, 'backOut'] }, scale: { 0.5: [1.16, 'backOut'], 0.8: 1.2, 1: 1.16, 1.2: 1.18 } }, { onTop: true });
/**
 * Unlike stand, this comes back to angle 0 and scale 1, so it can be played again without adding
 * up.
 */
const kick = clip({ angle: { 0.12: -14, 0.5: 0 }, scale: { 0.12: 1.1, 0.5: 1 } }, { onTop: true });
/** One after the other they topple over, hang there, and drop. */
const falls = clip(
  Object.fromEntries(
    BIRDS.map((_, i) => [
      `./${i}`,
      {
        angle: { [i * 0.15]: 0, [i * 0.15 + 0.3]: [180, 'backOut'] },
        y: { [i * 0.3 + 0.9]: 0, [i * 0.3 + 1.5]: [-480, 'quadIn'] },
        active: { [i * 0.3 + 1.5]: false },
      },
    ]),
  ),
  { onTop: true },
);

/** Where each thing lies. */
const PLACES: readonly (readonly [item: keyof typeof art.items, x: number, y: number])[] = [
  ['lemon', -264, -412],
  ['bitterMelon', -92, -412],
  ['salt', 88, -414],
  ['stinkyTofu', 262, -426],
  ['chili', -264, -554],
  ['dietPill', -110, -554],
  ['shoes', 70, -554],
];
/**
 * Both looks share one place and scale, and so do the greens among the foods, so nothing jumps
 * when one takes the place of another. The node's own size of 128 by 84 leaves 12 between
 * neighbours, which stand 140 apart.
 */
const Plate = (place: { name: string; x: number; y: number }): Markup => (
  <node {...place} width={128} height={84}>
    <Thing name="empty" of="dish" look="empty" light="day" y={-26} scale={0.95} active={false} />
    <Thing name="limp" of="dish" look="greens" light="day" y={-26} scale={0.95} />
  </node>
);

/**
 * The sugar lies behind its door simply by coming before it; the ice cream comes after the fridge
 * and has to be inactive instead. In the stage, -56 and the table's 56 cancel out, so plates are
 * placed as if they were in the root and still move with the stage. Plates count from the back
 * row: row 1, i 2 is plate 6, at (70, -204). The front row is drawn later, over the back one. The
 * doves' names have to match the paths in falls.
 */
export const scene = (
  <LevelRoot name="327_lv_57" panel="327_57">
    <LevelCtrl />
    <Nature land="forest" light="evening" />
    <Sprite picture={art.tree} x={-330} y={-20} />
    <Sprite picture={art.hollow} x={272} y={-20} />
    <Sprite picture={art.string} y={424} />
    <node name="lanterns">
      {[-230, -140, 140, 230].map((x, i) => (
        <Thing name={`${i}`} of="lantern" look="off" x={x} y={400 - (Math.abs(x) < 200 ? 14 : -8)} scale={0.56} />
      ))}
    </node>
    <Sprite picture={art.cable} x={-300} y={150} />
    <Thing name="fridgeDoor" of="fridge" look="closed" x={-268} y={122} scale={0.56} light="day">
      <StandsOut />
      <ClipPlayer usual="breathe" auto />
    </Thing>
    <Sprite name="iceCream" picture={art.items.iceCream} x={-262} y={272} scale={0.84} active={false} />
    <Sprite picture={art.doorway} x={298} y={292} />
    <Sprite name="sugar" picture={art.items.sugar} x={298} y={292} scale={0.8} />
    <Sprite name="cabinetDoor" picture={art.door} x={298} y={292}>
      <StandsOut />
    </Sprite>
    <Sprite name="tail" picture={art.tail} x={-70} y={-40} scale={1.1}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Figure name="luShao" who={tiger} mood="puzzled" x={0} y={-150} scale={1.2} light="day">
      <ClipPlayer clips={{ stand, kick }} />
      <Guises of={{ ...tastes, chews: { mood: 'angry', look: tasting(effects.shoe) } }} />
    </Figure>
    <Figure name="nana" who={doctor} mood="scared" x={-266} y={-200} scale={0.8} light="day">
      <BubbleAt place="doctorSays" firm />
    </Figure>
    <Figure name="wangMa" who={cook} mood="scared" x={256} y={-216} scale={0.8} light="day">
      <BubbleAt place="cookSays" firm />
    </Figure>
    <node name="cookSays" x={104} y={262} />
    <node name="doctorSays" x={-80} y={236} />
    {/* Before him, or nobody would see them drop. */}
    <node name="birds" x={-190} y={392}>
      <ClipPlayer clips={{ falls }} />
      {BIRDS.map((x, i) => (
        <Prop name={`${i}`} of="dove" size={58} x={x} />
      ))}
    </node>
    <node name="guests" y={-300} active={false}>
      <Thing of="pig" look="sits" x={-214} light="day" />
      <Thing of="hen" look="startled" x={-64} light="day" />
      <Thing of="sheep" look="startled" x={84} light="day" />
      {[-214, -64, 84].map((x) => (
        <Sprite picture={art.cutlery} x={x} y={60} scale={1.2} />
      ))}
    </node>
    <node name="stage" y={-56}>
      <Sprite name="below" picture={art.below} y={-262} />
      <Sprite picture={art.table} />
      <node name="table" y={56}>
        {[-100, -204].flatMap((y, row) => [-210, -70, 70, 210].map((x, i) => <Plate name={`${row * 4 + i}`} x={x} y={y} />))}
      </node>
    </node>
    <node name="foods" active={false}>
      {(Object.keys(art.toppings) as Item[]).map((item) => (
        <node name={item}>
          <Thing name="greens" of="dish" look="greens" light="day" y={-26} scale={0.95} />
          <Sprite name="flavour" picture={art.toppings[item]} y={12} scale={0.94} />
        </node>
      ))}
    </node>
    {PLACES.map(([item, x, y]) => (
      <Sprite name={item} picture={art.items[item]} x={x} y={y} />
    ))}
    <Grazing />
  </LevelRoot>
);
