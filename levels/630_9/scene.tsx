/*
 * Lays out the office as one tree: the backdrop, the shelf with its things, the lane where the
 * hero stands among the pieces of his wall, the boss on patrol, and the ending screens. The
 * reactions in uses.ts reach into this tree by name, so a node renamed here must be renamed there,
 * too. Pieces of the wall, the worn helmet, the cat ears, the doubt and the beams are all in place
 * from the start but inactive, and clips bring them out.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_630_9 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Promoted, Six, Stays } from './ending';
import { Patrol } from './Patrol';
import { WallPieces } from './wall';

/** A wall that walks, in small steps. */
const waddles = clip({ angle: { 0.15: 4, 0.45: -4, 0.75: 4, 0.9: 0 }, y: { 0.15: 9, 0.3: 0, 0.45: 9, 0.6: 0, 0.75: 9, 0.9: 0 } }, { onTop: true });
/**
 * The glint grows to full size by 0.3, is gone again by 0.6 and stays at scale 0 until 1.7, so it
 * rests for 1.1 of each round. The round begins and ends at scale 0, which lets the loop close
 * without a jump.
 */
const blinks = clip({ scale: { 0: 0, 0.3: 1, 0.6: 0, 1.7: 0 }, angle: { 0.6: 60, 1.7: 60 } }, { loops: true });
/** Shining things give away. */
const Glint = ({ x, y }: { x: number; y: number }): Markup => (
  <Sprite picture={art.glint} x={x} y={y} scale={0}>
    <ClipPlayer clips={{ blinks }} auto />
  </Sprite>
);
/**
 * Height of the ledge, also used by what stands on it, so that both move together. The tape and
 * the floor piece add 40 and 34 and lie at 200 and 194; the cabinet, the ceiling piece and the
 * painting have heights of their own.
 */
const SHELF = 160;

/**
 * The lane slides sideways while hiding, inside it, rocks with the figure and the wall together.
 * The zones are children of the lane but not of hiding, so they travel with him and don't rock.
 * Their heights are relative to the lane at -246: inSight has its middle at -56 and its top at
 * 149, 11 below SHELF, while dropZone has its middle at -61 and reaches 189. Raising inSight by
 * more than 11 would let it touch cups that still stand on the shelf.
 */
export const scene = (
  <LevelRoot name="630_lv_9" panel="630_9" shelf={false}>
    <LevelCtrl />
    <Room name="office" wall="plain" tone="sky" floor="carpet" light="day" />
    <node name="exit" x={-278}>
      <Sprite picture={art.exit} y={-122} />
      <Sprite picture={art.exitSign} y={86} scale={0.8} />
    </node>
    {[-110, 20, 150, 280].map((x) => (
      <Sprite picture={art.screen} x={x} y={20} />
    ))}
    <Thing of="desk" x={90} y={-140} w={560} />
    {/* Only the tallest phones see so high. */}
    <Thing of="tube" x={-200} y={690} />
    <Thing of="tube" x={200} y={690} />
    <Sprite picture={art.ledge} y={SHELF} />
    <Sprite picture={art.cables} x={-270} y={440} />
    <Sprite name="slide" picture={art.slide} y={562} active={false} />
    <node name="props">
      <node name="cabinet" x={-118} y={392}>
        <Thing name="opened" of="medicineCabinet" look="empty" active={false} />
        <Sprite name="helmet" picture={art.helmet} scale={0.66} />
        {/* Whoever taps it while he still speaks finds the helmet right after. */}
        <Thing name="clickable_door" of="medicineCabinet" look="shut">
          <SpotCom />
        </Thing>
      </node>
      <Sprite name="clickable_ceiling" picture={art.ceiling} x={-270} y={430} scale={0.72} angle={12} />
      <Sprite name="clickable_painting" picture={art.painting} x={50} y={390} />
      <Thing name="clickable_manq" of="mannequin" look="suit" x={-306} y={SHELF} scale={0.72} />
      <Thing name="clickable_tape" of="tape" x={-230} y={SHELF + 40} scale={0.7} />
      <node name="clickable_knife" width={76} height={110} anchorY={0} x={-130} y={SHELF}>
        <Prop of="trophy" size={96} />
        <Glint x={24} y={76} />
      </node>
      <node name="clickable_remote" width={60} height={110} anchorY={0} x={-52} y={SHELF}>
        <Thing of="remote" scale={0.7} />
        <Glint x={-8} y={74} />
      </node>
      <Sprite name="clickable_floor" picture={art.floor} x={52} y={SHELF + 34} scale={0.72} />
      <Sprite name="clickable_plank" picture={art.plank} x={236} y={SHELF} angle={4} />
      <Sprite name="clickable_broom" picture={art.broom} x={306} y={SHELF} angle={-4} />
    </node>
    <node name="caidao1" width={76} height={110} anchorY={0} x={160} y={SHELF}>
      <Prop of="trophy" size={96} />
      <Glint x={24} y={76} />
    </node>
    <node name="lane" x={176} y={-246}>
      <node name="hiding">
        <ClipPlayer clips={{ waddles }} />
        <Figure name="main" who="charmer" costume="flashy" look={{ dyes: { shoes: 'yellow' } }} mood="scared" pose="sentry" scale={0.92}>
          <Guises of={{ still: { mood: 'stuffed' } }} />
          {/* Below his chin hangs the boss's face, which has nothing to say. */}
          <BubbleAt place="./over" />
          <node name="over" y={420} />
          <Sprite name="worn" picture={art.helmet} y={122} active={false}>
            <Worn />
          </Sprite>
          <Sprite name="ears" picture={art.catEars} y={160} active={false}>
            <Worn />
          </Sprite>
        </Figure>
        <node name="wallNode">
          <WallPieces />
        </node>
      </node>
      {/* From the floor before his feet, also where the boss's hair hides it, up to his quiff; a helmet counts a little above it, too. */}
      <node name="dropZone" y={185}>
        <node name="rect" width={240} height={500} />
      </node>
      {/* Not up to the shelf: a cup that is only moved there gives nobody away. */}
      <node name="inSight" y={190} width={240} height={410} />
      <node name="head" y={325} width={170} height={260} />
    </node>
    <Figure name="villian" who="boss" view="back" pose="hips" listens={false} shadow={false} x={10} y={-830} scale={1.7}>
      <Guises
        of={{
          looks: { view: 'side', pose: 'stand' },
          salutes: { view: 'side', pose: 'salute', mood: 'happy' },
          turns: { view: 'front', pose: 'cheer', mood: 'laughing' },
        }}
      />
      <Patrol />
      <Sprite name="doubt" picture={art.doubt} x={70} y={350} active={false} />
      <Sprite name="eyes" picture={art.beams} y={41} active={false}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Stays />
    <Promoted />
    <Six />
  </LevelRoot>
);
