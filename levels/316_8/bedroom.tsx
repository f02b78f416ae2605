/*
 * Lays out the second place, with one colleague behind the window, one behind the hole and one in
 * the room. The controller finds the nodes by name, switches the scene on and makes sign, board
 * and seed draggable. Later siblings lie in front: the quilt covers her legs, and the three things
 * lie on the quilt.
 */
import { Figure, Room } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { BubbleAt } from 'kits/story/Speech';
import { Colleague } from './Colleague';
import * as art from './drawings';

/**
 * Angle and height are the same at 0 and 2 seconds, so the loop has no jump. It stretches to full
 * height at both ends of the swing, at 0.5 and 1.5.
 */
const sways = clip(
  {
    angle: { 0: 0, 0.5: [-5, 'backOut'], 1: [0, 'sineIn'], 1.5: [5, 'backOut'], 2: [0, 'sineIn'] },
    scaleY: { 0: 0.9, 0.5: [1, 'backOut'], 1: [0.9, 'sineIn'], 1.5: [1, 'backOut'], 2: [0.9, 'sineIn'] },
  },
  { onTop: true, loops: true },
);

/**
 * The mask is as large as the opening in the frame, 276 by 316, and cuts off the rest of the
 * colleague. The planks stand outside of it, so their ends may reach over the frame; the
 * controller pops them in from the top down. Their tilt comes from y, and % keeps the minus sign:
 * 110 gives 0 - 4 = -4, 38 gives 2 - 4 = -2, -34 gives -7 - 4 = -11.
 */
const Window = (): Markup => (
  <node name="window" x={-196} y={244}>
    <LevelTargetItem />
    <Sprite picture={art.pane} />
    <node width={276} height={316}>
      <Mask />
      <Colleague name="sangshi_6" who="teacher" mood="smug" pose="sit" y={-250} scale={1.16} shadow={false} />
    </node>
    <Sprite name="chart" picture={art.chart} x={62} y={-96} angle={-8} />
    <Sprite picture={art.windowFrame} />
    <node name="planks" width={276} height={316}>
      {[110, 38, -34, -106].map((y) => (
        <Sprite picture={art.plank} y={y} angle={((y * 7) % 11) - 4} active={false} />
      ))}
    </node>
  </node>
);
/**
 * The mask takes its points from the outline with which the hole is drawn, so both need the same
 * origin. The broken edge comes after the colleague and hides the cut.
 */
const Crack = (): Markup => (
  <node name="tiepi_2" x={172} y={292}>
    <LevelTargetItem />
    <Sprite picture={art.hole} />
    <node>
      <Mask by="forms" forms={[art.opening]} />
      <Colleague name="sangshi_4" who="guard" mood="puzzled" x={6} y={-404} scale={1.5} shadow={false} />
    </node>
    <Sprite picture={art.brokenEdge} />
    <Sprite picture={art.form} x={-76} y={-90} angle={14} />
    <Sprite name="patch" picture={art.tinSign} angle={-7} active={false} />
  </node>
);

/** Each hole has a colleague, and each thing has the shape of a hole. */
export const Bedroom = (): Markup => (
  <node name="scene_2" active={false}>
    <Room name="bedroom" wall="wallpaper" floor="carpet" light="night" />
    <Window />
    <Crack />
    <Colleague name="sangshi_5" who="father" hold={{ R: 'laptop' }} mood="happy" x={50} y={-296} scale={1.06}>
      <BubbleAt place="scene_2/aside" firm />
    </Colleague>
    {/* His last words hang below the window, however high she jumps for joy. */}
    <node name="aside" x={-167} y={-130} />
    <Sprite name="pea" picture={art.plant} x={250} y={-180} scale={0.78} active={false}>
      <ClipPlayer clips={{ sways }} />
    </Sprite>
    <node name="tudui" x={246} y={-290}>
      <LevelTargetItem />
      <Sprite picture={art.soil} />
      {/* What is let go right above or below the pot is for it. */}
      <node name="rect" y={10} width={160} height={240} />
    </node>
    <Sprite picture={art.headboard} x={-200} y={-410} />
    <Figure name="girl_2" who="heroine" costume="pyjamas" mood="angry" pose="stand" x={-200} y={-560} scale={1.14} shadow={false} />
    <Sprite picture={art.quilt} y={-400} />
    <Sprite name="tiepi_1" picture={art.tinSign} x={-226} y={-524} scale={0.8} />
    <Sprite name="wood" picture={art.board} x={-16} y={-530} scale={0.86} />
    <Sprite name="pea_seed" picture={art.seed} x={140} y={-530} />
  </node>
);
