/*
 * Builds the chase of the third hour: the scenery scrolls to the right in a loop while the three
 * runners face left. The root bg3 starts inactive, and so does items with the ear band and the pop
 * gun, which flee in run.ts switches on late. The story finds these nodes by name and path, so
 * renaming or moving one here breaks the calls there.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Component, link, type Markup, register, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { Bear, Captain } from './people';

/** A strip of country that goes by, again and again. */
export class bgMove_lv610 extends Component {
  /**
   * Both marks are siblings of the scrolling node, so their x can be compared with its own.
   */
  startPos = link();
  endPos = link();

  override update(): void {
    // A step per update, not per second: from -1440 it takes 206 updates to pass 0.
    this.node.x += 7;
    // Tested with >= because steps of 7 land on -5 and then on 2, never on 0 itself.
    if (this.node.x >= this.endPos.x) this.node.position = this.startPos.position;
  }
}
register({ bgMove_lv610 });
const Moves = bgMove_lv610;

/**
 * Width of a tile and length of a loop. The two copies of Trees lie this far apart, so at -1440
 * the second stands just where the first stands at 0.
 */
const LENGTH = 1440;
const Trees = ({ x }: { x: number }): Markup => [
  <Thing of="pine" look="snowy" x={x - 560} scale={1.5} />,
  <Sprite picture={art.heap} x={x - 330} y={-20} />,
  <Thing of="pine" look="snowy" x={x - 130} scale={1.2} />,
  <Prop of="snowman" size={190} x={x + 110} y={-10} />,
  <Thing of="pine" look="snowy" x={x + 330} scale={1.6} />,
  <Sprite picture={art.heap} x={x + 600} y={-30} scale={1.2} />,
];

/** The sun goes down, the hills rush by, and dinner is served. */
export const Flight = (): Markup => (
  <node name="bg3" active={false}>
    <Nature land="snow" light="evening" bare />
    <node name="pos_start" x={-LENGTH} y={-60} />
    <node name="pos_end" x={0} y={-60} />
    <node name="cj3" x={-LENGTH} y={-60}>
      <Moves startPos="../pos_start" endPos="../pos_end" />
      <Trees x={0} />
      <Trees x={LENGTH} />
    </node>
    <Sprite name="xiao_guizezhi" picture={art.note} x={-130} y={122} scale={1.2} angle={5} />
    <Bear name="xio" x={700} y={-270} facing="left" move="run" mood="furious" scale={1.45} serves={130}>
      <Sprite picture={art.steam} x={-110} y={220} scale={0.8} />
    </Bear>
    <Captain x={-500} y={-330} runs facing="left" move="run" mood="scared" scale={1.05}>
      <BubbleAt place="bg3/words" firm />
    </Captain>
    <node name="words" x={-214} y={150} />
    <Figure name="boy" who="boy" costume="coat" look={{ hat: 'beanie' }} x={0} y={-380} facing="left" move="run" mood="shocked" scale={1}>
      <node name="rect" x={10} y={165} width={180} height={340} />
      {/* No wider than he is: the rucksack behind him has to be taken off. */}
      <node name="self" x={8} y={142} width={150} height={315} />
    </Figure>
    <Sprite name="tickling" picture={art.tickling} x={-152} y={-210} active={false} />
    <node name="road" x={340} y={-420} width={10} height={10} />
    <node name="items" active={false}>
      {/* It is thin, and a finger in a hurry may land above it. */}
      <node name="hulierduo" x={-230} y={-588} width={190} height={120}>
        <Thing of="earBand" look="bear" y={-24} scale={1.1} />
        <ClipPlayer usual="popIn" auto />
      </node>
      <Thing name="qinag" of="popGun" x={0} y={-622} scale={0.86}>
        <Sprite picture={art.rolled} x={79} y={80} scale={1.7} />
        <ClipPlayer usual="popIn" auto />
      </Thing>
    </node>
  </node>
);
