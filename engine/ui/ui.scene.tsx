/*
 * Puts a label, a row, a column, a three-page book and a filled bar on one canvas and ties them
 * together by name. Lists and buttons know nothing of the label and the bar: a component on the
 * root listens to their events and passes on what it hears. The layouts size the strips, and from
 * that size the scroll views work out where scrolling ends.
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Drawn } from 'art/components/ui/Drawn';
import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { Button, Component, Label, Layout, link, type Markup, PageView, ProgressBar, ScrollView } from 'engine';

const ground = (w: number, h: number): Markup => <Drawn art={box(-w / 2, -h / 2, w, h, TONES.cream.base, 24)} />;
/**
 * Splits by character, so three characters give three cards. Name and caption are the same, which
 * lets a tap be shown by its node's name.
 */
const cards = (words: string, w: number, h: number): Markup =>
  [...words].map((word) => <CaptionButton name={word} caption={word} w={w} h={h} tone="blue" />);

/** Says what was tapped, and shows which part of the list is to be seen. */
class Teller extends Component {
  said = link(Label);
  list = link(ScrollView);
  bar = link(ProgressBar);

  override start(): void {
    for (const { node } of this.node.all(Button)) node.on('tap', () => Object.assign(this.said, { text: node.name }), this);
    this.list.node.on('scrolling', this.measure, this);
  }
  private measure(): void {
    const { content, node } = this.list;
    // Holds for content that hangs from its top edge. Rows 900 high in the window of 480 give 0 at
    // y 240 and (660 - 240) / (900 - 480) = 1 at y 660. Pulled beyond an end the share leaves that
    // range, and the bar clamps it.
    this.bar.value = (content.y - node.height / 2) / (content.height - node.height);
  }
}

/** A row and a column that scroll, three pages, and a bar that follows the column. */
export const scene = (
  <node name="ui" width={720} height={1280}>
    <Teller said="said" list="list" bar="far" />
    {ground(720, 1280)}
    <Label name="said" text="点" size={80} y={560} color={0x35254a} />
    <node name="row" y={420} width={640} height={140}>
      <ScrollView content="./strip" />
      <node name="strip" x={-320} anchorX={0} height={140}>
        <Layout resizes spacing={20} left={10} right={10} />
        {cards('天地玄黄宇宙洪荒', 120, 110)}
      </node>
    </node>
    <node name="list" y={50} width={320} height={480}>
      <ScrollView content="./rows" axis="y" />
      <node name="rows" y={240} anchorY={1} width={320}>
        <Layout kind="column" resizes spacing={16} top={10} bottom={10} />
        {cards('日月盈昃辰宿列张', 300, 96)}
      </node>
    </node>
    <node name="far" y={-240}>
      <ProgressBar bar="./line" />
      <Drawn name="line" kind="filled" art={box(-250, -8, 500, 16, TONES.red.base, 8)} />
    </node>
    <node name="book" y={-430} width={640} height={280}>
      <PageView content="./pages" />
      <node name="pages">{cards('一二三', 600, 240)}</node>
    </node>
  </node>
);
