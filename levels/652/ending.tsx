import { Figure, Prop, Room, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import type { Offer } from 'kits/swap/offers';
import { Shown } from 'kits/swap/Shown';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

const SEEN = [0, 3, 5, 8, 11, 14, 17, 20];
/** From behind; the first one is nobody's guest. */
export const FirstRow = ({ isFull = false }: { isFull?: boolean }): Markup => (
  <>
    <Sprite picture={art.apron} y={-536} />
    {SEEN.map((seed, i) => (
      <node name={`guest${i}`} x={-318 + i * 74} y={-752} active={isFull && i > 0}>
        {i ? <Figure who={extra(seed)} view="back" scale={0.48} /> : <Thing of="dog" y={74} scale={0.9} />}
      </node>
    ))}
    <Sprite picture={art.seats} y={-630} />
  </>
);

const Hall = ({ children }: { children?: Markup }): Markup => (
  <>
    <Room wall="plain" floor="planks" light="day" carpet={null} />
    <Sprite picture={art.stage} y={-130} />
    <Sprite picture={art.beam} y={-400} />
    {children}
    <FirstRow isFull />
    <PanelBar />
  </>
);

/** The part itself, for whoever was offered two trees and didn't move. It looks out below its words. */
export const LEAD: Offer = { shown: <Sprite picture={art.sign} y={78} /> };
/** All that she should have had hangs there in a row, and looks at her. */
export const Missed = ({ offers }: { offers: readonly Offer[] }): Markup => {
  const apart = Math.min(190, 660 / offers.length);
  const scale = apart / 230;
  return (
    <node>
      <KeptFree />
      {offers.map((offer, i) => (
        <node x={(i - (offers.length - 1) / 2) * apart}>
          {/* However small they are, it reaches beyond the top of the tallest screen. */}
          <Sprite picture={art.rope} y={46 * scale} scaleX={scale} />
          <node scale={scale}>
            <Shown {...offer} />
            <Sprite picture={art.eyes}>
              <Sprite picture={art.pupils} y={-14} />
            </Sprite>
          </node>
        </node>
      ))}
    </node>
  );
};

/** Once round the stage, and down to where everybody can see her. */
const lap = clip(
  {
    x: { 0: 0, 0.7: [210, 'sineInOut'], 1.7: [-210, 'sineInOut'], 2.4: [0, 'sineInOut'] },
    angle: { 0.4: -16, 1.2: 16, 2.2: -6, 2.8: 0 },
    y: { 0.7: 50, 1.2: -30, 1.7: 40, 2.4: 0 },
  },
  { onTop: true },
);

/** Trees are what he comes for: he looks up at the one on his left. */
const Suitor = ({ scale, ...place }: { x: number; y: number; scale: number }): Markup => (
  <Thing name="dog" of="dog" {...place} scaleX={-scale} scaleY={scale}>
    <Sprite picture={art.gaze} y={100} />
  </Thing>
);

export const Endings = () => (
  <>
    <node name="gameSuccessNode">
      <Hall>
        <Figure name="big" who="boss" look={art.TREE} mood="sad" pose="block" x={-164} y={-392} scale={1.24} />
        <Figure name="small" who="guard" look={{ ...art.TREE, age: 'child' }} mood="angry" pose="block" x={214} y={-392} scale={0.9} />
        <Suitor x={44} y={-430} scale={1.4} />
        <Prop of="red-heart" size={56} isCentred x={-34} y={-190}>
          <ClipPlayer usual="pulse" auto />
        </Prop>
        <node name="flight" y={116}>
          <ClipPlayer clips={{ lap }} />
          <Sprite picture={art.wires} y={180} />
          <Sprite picture={art.wings} y={200} scale={1.2} />
          <node name="girl" scale={1.1} />
        </node>
      </Hall>
    </node>
    <node name="gameFail1Node">
      <Hall>
        <node name="missed" y={306} />
        <node name="girl" y={-440} scale={1.3} />
      </Hall>
    </node>
    <node name="gameFail2Node">
      <Hall>
        <node name="girl" x={-40} y={-430} scale={1.4} />
        <Suitor x={180} y={-460} scale={1.5} />
      </Hall>
    </node>
  </>
);
