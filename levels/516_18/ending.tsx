/*
 * Builds the closing scene, and lends its lorry and steam to the playing scene as well. The
 * closing scene is in the tree from the start but inactive; the controller switches it on after a
 * blackout and then reaches its pieces by node name, so a renamed node has to be renamed there
 * too. Pieces that turn up during the finish, such as the contract and the flying notes, start
 * inactive inside it. Siblings are drawn in order, which is how the lorry gets its depth: back,
 * driver, hatch, passengers, front.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { GOLD } from './looks';

/**
 * Most of the fading falls between 1 and 1.6, so the steam is invisible by the time the loop drops
 * it from 70 back to 0. It moves the sprite inside the placed node and leaves the placing alone.
 */
const rises = clip({ y: { 0: 0, 1.6: 70 }, opacity: { 0: 1, 1: 0.8, 1.6: 0 } }, { onTop: true, loops: true });
export const Steam = (place: { x: number; y: number; scale?: number }): Markup => (
  <node {...place}>
    <Sprite picture={art.steam}>
      <ClipPlayer clips={{ rises }} auto />
    </Sprite>
  </node>
);

/**
 * What differs between the lorry in play and the one in the last scene. Both are in the tree at
 * once, so each needs its own `driver` name for cues to find the right granny.
 */
interface Drives {
  driver: string;
  /** Where her words hang. */
  words?: string;
  /**
   * Drawn after the hatch and before the front, so the side panel hides the lower part of whoever
   * stands here.
   */
  children?: Markup;
}
/** Granny at the wheel. */
export const Lorry = ({ driver, words, children }: Drives): Markup => (
  <>
    <Sprite picture={art.lorryBack} />
    <Figure name={driver} who="granny" look={{ hat: 'toque', extras: ['shades'] }} mood="smug" shadow={false} x={-172} y={40} scale={0.8}>
      {words !== undefined && <BubbleAt place={words} />}
    </Figure>
    <Sprite picture={art.hatch} />
    {children}
    <Sprite picture={art.lorryFront} />
    <Sprite name="lettering" picture={art.lettering} x={82} y={104} />
    <Sprite picture={art.counter} />
    <Steam x={82} y={456} />
  </>
);

/**
 * Height and angle end at 1.6 where they began, so the loop has no jump. The notes share this clip
 * and differ in where they hang: the fifth is at 410 + 8 - 96 = 322.
 */
const flutters = clip({ y: { 0: 0, 0.8: 26, 1.6: 0 }, angle: { 0: -10, 0.8: 14, 1.6: -10 } }, { onTop: true, loops: true });

/** What became of the two halves of the bonus. */
export const Ends = (): Markup => (
  <node name="Ends" active={false}>
    <Sprite picture={art.lane} />
    <Sprite picture={art.newHouse} x={250} y={30} />
    <node name="runaway">
      <node name="office" x={-186} y={62} scale={0.94}>
        <Sprite picture={art.skyline} />
        <Sprite picture={art.cardboard} active={false} />
      </node>
      <node name="lost" active={false}>
        {[-250, -90, 60, 150, 220, 290].map((x, i) => (
          <Prop of="yen-banknote" size={76} isCentred x={x} y={410 + ((i * 47) % 90) - (i > 2 ? i * 24 : 0)}>
            <ClipPlayer clips={{ flutters }} auto />
          </Prop>
        ))}
      </node>
      <Figure name="adviser" who="charmer" costume="flashy" look={GOLD} mood="love" pose="plead" x={44} y={66} scale={0.86}>
        <Guises of={{ flees: { move: 'flee', mood: 'scared', facing: 'left' } }} />
        <node name="biter" x={84} y={14} active={false}>
          <Thing of="dog" look="runs" scaleX={-1} />
        </node>
      </Figure>
    </node>
    <node x={122} y={-316} scale={0.92}>
      <Lorry driver="driver2">
        <Figure name="shareholder" who="mother" costume="qipao" look={{ hat: 'crown' }} mood="laughing" shadow={false} x={84} y={36} scale={0.7} />
      </Lorry>
    </node>
    <Figure name="washer" who="father" costume="apron" mood="weepy" pose="carry" x={-246} y={-376} scale={1.12}>
      <Sprite picture={art.plates} y={-6}>
        <Worn on="chest" />
      </Sprite>
    </Figure>
    <Thing name="fine" of="contract" look="unsigned" x={-76} y={-410} scale={1.55} active={false}>
      <Sprite picture={art.smallPrint} />
      <Prop of="paw-prints" size={44} isCentred x={22} y={26} />
    </Thing>
    <Thing name="hound" of="dog" look="startled" x={-110} y={-420} scale={0.9} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
