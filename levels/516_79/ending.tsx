import { Figure, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Shape, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** Where the customers gather, from back to front. The director stands before them all. */
const ROWS = [
  { who: [5, 4, 9, 14, 8, 12, 3, 20], y: 330, scale: 0.44 },
  { who: [1, 13, 17, 10, 18, 11, 19], y: 170, scale: 0.5 },
  { who: [0, 7, 16, 21, 15, 6], y: 0, scale: 0.58 },
] as const;
export const crowd = [
  ...ROWS.flatMap(({ who, y, scale }) => who.map((index, i) => ({ index, y: y + (i % 2) * 22, scale, x: ((i + 0.5) / who.length - 0.5) * 690 }))),
  { index: 2, x: -110, y: -30, scale: 1 },
];

/** All stand behind the counter, where no cape shows that it hangs in the air. */
const BAR = -190;

const snips = clip({ angle: { 0: -14, 0.3: 12, 0.6: -14 } }, { loops: true });

/** The only head in the shop that has not been done yet. */
export const End = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.shop} />
    <Sprite picture={art.mirror} y={230} scale={1.9} />
    <node name="crowd" />
    {[-320, 64, 310].map((x, i) => (
      <Prop of="scissors" size={92} isCentred x={x} y={-130 + (i % 2) * 60}>
        <ClipPlayer clips={{ snips }} auto />
      </Prop>
    ))}
    <Sprite picture={art.counter} y={BAR} />
    <Shape y={-900} width={760} height={900 + BAR - 80} anchorY={0} color={colour(TONES.mint.dark)} />
    <Sprite picture={art.bill} x={-150} y={BAR - 150} scale={1.2} angle={-4} />
    <Label text="发型满意" size={58} color={colour(TONES.red.dark)} x={-150} y={BAR - 150} angle={-4} />
    <Figure name="victim" who="charmer" costume="flashy" look={{ hair: 'none' }} mood="scared" x={200} y={-390} scale={1.2}>
      <Thing of="riderHelmet" y={38} scale={1.12}>
        <Worn on="face" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
