/** Three terrors of the night after their bath, and whatever is tried on them. */
import { Figure, Worn } from 'art/components';
import type { BoneName } from 'art/figure/types';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { BELONGINGS, type Belonging } from './belongings';
import * as art from './clothes';

const ALL = Object.entries(BELONGINGS);

/** All fifteen, as somebody has them on; they are hidden at first. At the edge of the picture some hang `elsewhere`, to be seen. */
const Wardrobe = ({ elsewhere = {} }: { elsewhere?: Readonly<Record<number, Partial<Belonging>>> }): Markup =>
  ALL.map(([no, usual]) => {
    const { picture, on, x = 0, y = 0, scale = 1 } = { ...usual, ...elsewhere[Number(no)] };
    return (
      <Sprite name={`on${no}`} picture={picture} x={x} y={y} scale={scale} active={false}>
        <Worn on={on} />
      </Sprite>
    );
  });

/** Where the parts of somebody are whom one can't see. */
const THIN_AIR: Partial<Record<BoneName, readonly [x: number, y: number]>> = {
  fringe: [0, 232],
  chest: [16, 160],
  hip: [0, 150],
  handL: [-86, 150],
  // On the other side the zombie stretches out his arms.
  thingL: [80, 150],
  thingR: [86, 150],
  over: [76, 320],
  root: [0, 4],
};
const Floating = (): Markup =>
  ALL.map(([no, { picture, on, x = 0, y = 0, scale = 1 }]) => {
    const [across, up] = THIN_AIR[on] ?? [0, 0];
    return <Sprite name={`on${no}`} picture={picture} x={across + x} y={up + y} scale={scale} active={false} />;
  });

interface Plan {
  no: number;
  x: number;
  children?: Markup;
}
/** Takes what is dropped anywhere on somebody. */
const Guest = ({ no, x, children }: Plan): Markup => (
  <node name={`guest${no}`} x={x} y={-434} width={232} height={580} anchorY={0}>
    {children}
  </node>
);

/** The ghost is as broad as a sheet: he stands behind both of them. */
export const Guests = (): Markup => [
  <Guest no={1} x={0}>
    <node name="air" scale={1.3}>
      <BubbleAt place="voice" firm />
      <ClipPlayer usual="float" auto />
      <Figure name="spirit" who="ghost" mood="winking" shadow={false} scale={1.22} active={false} />
      <node name="towel1" y={212}>
        <Sprite name="cloth" picture={art.towels.ghost} />
        <Sprite picture={art.drops} />
      </node>
      <node name="mouth" y={270} />
      <Floating />
    </node>
  </Guest>,
  <Guest no={0} x={-236}>
    <Sprite name="rack" picture={art.rack} />
    <Figure name="zombie" who="zombie" costume="swim" mood="sleepy" pose="limp" scale={1.3}>
      <BubbleAt place="groan" />
      <Sprite name="towel0" picture={art.towels.zombie} y={50}>
        <Worn on="chest" />
      </Sprite>
      <Sprite name="knot" picture={art.knot}>
        <Worn on="handL" />
      </Sprite>
      <Sprite name="leave" picture={art.leave} x={32} y={-4} scale={0.56} angle={8} active={false}>
        <Worn on="chest" />
      </Sprite>
      {/* His suit has a tie, too: one lies on the other. */}
      <Wardrobe elsewhere={{ 1: { on: 'chest', x: -4, y: 62 }, 7: { x: 44 } }} />
    </Figure>
  </Guest>,
  <Guest no={2} x={230}>
    <Figure name="dino" who="boy" costume="swim" mood="sad" pose="stand" y={16} scale={1.34}>
      <Sprite name="towel2" picture={art.towels.boy} y={32}>
        <Worn on="chest" />
      </Sprite>
      <Sprite name="clawL" picture={art.oneClaw} scale={0.72} active={false}>
        <Worn on="handL" />
      </Sprite>
      <Sprite name="clawR" picture={art.oneClaw} scale={0.72} active={false}>
        <Worn on="handR" />
      </Sprite>
      <Wardrobe elsewhere={{ 3: { on: 'chest', x: -40, y: 6 }, 10: { on: 'chest', x: -46, y: -4 }, 12: { on: 'chest', x: -20, y: 10 } }} />
    </Figure>
    <Sprite name="roar" picture={art.roar} x={-60} y={420} active={false} />
  </Guest>,
];
