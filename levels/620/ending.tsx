/*
 * Builds the two closing pictures of the level, a sale that goes well for the landlord and a last
 * exhibit with a broom. Both are inactive at first and wait to be switched on by name. The
 * reaction `found` shows "fail", pops in "broom" and then lets "critic" speak, so those names must
 * stay in step with it. In the winning picture the landlord's bubble finds its place through the
 * path "win/spoken", which joins the hall's name and the empty node inside it.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * The backdrop comes before the children, so they stand in front of it. It fills the 720 of the
 * room's width and hides the flat behind. `name` is the first part of any path to what is inside.
 */
const Hall = ({ name, children }: { name: string; children: Markup }): Markup => (
  <node name={name} active={false}>
    <Sprite picture={art.hall} />
    {children}
  </node>
);

/** One sock, and everybody is deeply moved. The other one has just become dearer. */
export const Win = () => (
  <Hall name="win">
    <Sprite picture={art.bigFrame} x={-126} y={250} />
    <Thing of="sock" look="smelly" x={-142} y={66} scale={2.9} />
    <Sprite picture={art.titles.sock} x={-126} y={-36} scale={1.3} />
    <Sprite picture={art.sold} x={36} y={450} scale={1.4}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <Figure who="neighbour" mood="weepy" pose="plead" x={-288} y={-376} scale={0.92} />
    <Figure who="granny" mood="love" pose="think" x={-186} y={-390} scale={0.92} />
    <Figure who="girl" mood="puzzled" pose="shrug" x={-262} y={-430} scale={0.8} />
    {/* What is left for him. */}
    <Figure who="charmer" look={{ dyes: { legs: 'sky' } }} mood="crying" pose="carry" x={-44} y={-420} scale={0.78} />
    <Thing of="rubbishBag" look="torn" x={-48} y={-426} scale={1.1} />
    <Figure name="till" who="boss" mood="laughing" pose="wave" x={152} y={-420} scale={1.12}>
      <BubbleAt place="win/spoken" firm />
    </Figure>
    <Thing of="cashBox" look="open" x={130} y={-436} scale={1.2} />
    <Prop of="admission-tickets" size={90} x={222} y={-440} />
    <Thing of="sock" look="clean" x={256} y={-186} scale={1.5} />
    <Sprite picture={art.dearer} x={264} y={14} scale={1.1}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <node name="spoken" x={170} y={26} />
    <node name="poster" y={85} width={700} height={1050} />
  </Hall>
);

/** The last work of the show. */
export const Fail = () => (
  <Hall name="fail">
    <node name="broom" y={160}>
      <Sprite picture={art.broomFrame} />
      <Figure who="charmer" mood="crying" pose="hide" shadow={false} x={-50} y={-240} scale={1.25} />
      <Prop of="broom" size={330} x={70} y={-230} />
    </node>
    <Figure name="critic" who="boss" mood="angry" pose="point" facing="left" x={220} y={-440} scale={1.1} />
  </Hall>
);
