import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** Where the customers gather, from back to front. The director stands before them all. */
const ROWS = [
  { who: [5, 19, 9, 14, 8, 12, 3, 20], y: 330, scale: 0.44 },
  { who: [1, 13, 17, 10, 18, 11, 4], y: 170, scale: 0.5 },
  { who: [0, 7, 16, 21, 15, 6], y: 0, scale: 0.58 },
] as const;
export const crowd = [
  ...ROWS.flatMap(({ who, y, scale }) => who.map((index, i) => ({ index, y: y + (i % 2) * 22, scale, x: ((i + 0.5) / who.length - 0.5) * 690 }))),
  { index: 2, x: -110, y: -30, scale: 1 },
];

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
    <Figure name="victim" who="charmer" costume="flashy" look={{ hair: 'none' }} mood="scared" x={200} y={-390} scale={1.2}>
      <Thing of="riderHelmet" y={38} scale={1.12}>
        <Worn on="face" />
      </Thing>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
