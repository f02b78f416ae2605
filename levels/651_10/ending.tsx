/*
 * Builds the two pictures that the scene keeps under its hidden "end" node. Cottage shows a closed
 * front, and its nodes "1" and "2" each lay another door picture at the same spot with the people
 * who belong to it. Both start switched off, so the shutters stay closed until one of them is
 * turned on by name. Lunch is a whole room that starts hidden too, so turning on "end" by itself
 * shows the cottage. The nodes "role" and "place" hold no picture, just a position, a turn and a
 * scale.
 */
import { Figure, Nature, Prop, Room, Thing } from 'art/components';
import { held } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { bed, bunks, cover, doors, front, greenHand, lunch, wear } from './drawings';

/**
 * Starts switched off and is found by its name, so "guard" becomes puff_guard. It takes the x of
 * the figure it belongs to and sits above that figure's foot: the guard stands at y -330 and his
 * puff at -20, which is 310 higher.
 */
const Puff = ({ of, x, y }: { of: string; x: number; y: number }): Markup => (
  <Prop name={`puff_${of}`} of="dashing-away" size={190} isCentred x={x} y={y} active={false} />
);

/** Closed shutters on a bright morning, and somebody asleep under the eaves. */
export const Cottage = () => (
  <>
    <Nature land="farm" light="morning" bare />
    <Sprite picture={front} y={-190} />
    <Thing of="bat" look="sleeps" x={214} y={206} scale={0.9} />
    <node name="1" active={false}>
      <Sprite picture={doors.open} y={-190} />
      <Figure name="guard" who="guard" costume="shirt" look={{ sewn: wear.rouge.sewn }} mood="happy" x={-262} y={-330} scale={0.94} />
      <Figure name="girl" who="heroine" costume="dress" look={{ sewn: wear.rouge.sewn }} mood="love" x={20} y={-330} scale={0.94} />
      <Figure name="aunt" who="neighbour" costume="qipao" look={{ sewn: wear.rouge.sewn }} mood="happy" x={-124} y={-384} />
      <Puff of="guard" x={-262} y={-20} />
      <Puff of="girl" x={20} y={-20} />
      <Puff of="aunt" x={-124} y={-60} />
    </node>
    <node name="2" active={false}>
      <Sprite picture={doors.ajar} y={-190} />
      <Figure
        name="aunt"
        who="neighbour"
        costume="qipao"
        look={{ sewn: [...wear.rouge.sewn, greenHand], hold: { R: { ...held('thermometer'), size: 112, grip: [24, 24], turn: 70 } } }}
        pose="offer"
        mood="shocked"
        x={-68}
        y={-350}
      />
    </node>
    <node name="role" x={214} y={-384} scaleX={-1} />
    <PanelBar />
  </>
);

/**
 * Lays somebody in bed by turning the whole node 90 degrees, so children are drawn upright as
 * usual. The order matters: bed, then sleeper, then cover, or the blanket would end up beneath the
 * body.
 */
const Guest = ({
  who,
  tone,
  x,
  y,
  scale = 0.6,
  children,
}: {
  who: string;
  /**
   * Goes to both bed and cover, which keeps the two matching.
   */
  tone: 'teal' | 'yellow' | 'violet';
  x: number;
  y: number;
  /**
   * Shrinks the inner offset as well: the child's 50 becomes 30 at 0.6 and 49 at the girl's 0.98.
   */
  scale?: number;
  children?: Markup;
}): Markup => (
  <node name={who} x={x} y={y} scale={scale} angle={90}>
    <Sprite picture={bed(tone)} />
    <node y={50}>{children}</node>
    <Sprite picture={cover(tone)} />
  </node>
);

/** They have been at it for just as long. */
export const Lunch = () => (
  <node name="home" active={false}>
    <Room wall="stripes" floor="planks" light="evening" tone="violet">
      <Sprite picture={bunks} />
    </Room>
    <Guest who="girl" tone="violet" x={290} y={124} scale={0.98}>
      <Figure who="heroine" costume="dress" look={{ skin: 'zombie' }} mood="love" hold={{ L: 'chopsticks' }} />
    </Guest>
    <Guest who="aunt" tone="yellow" x={-8} y={366}>
      <Figure
        who="neighbour"
        costume="qipao"
        look={{ skin: 'zombie', hold: { R: held('steaming-bowl', 120) } }}
        mood="laughing"
        pose="wave"
        facing="left"
      />
    </Guest>
    <Guest who="guard" tone="teal" x={346} y={366}>
      <Figure who="guard" costume="shirt" look={{ skin: 'zombie' }} mood="happy" hold="poultry-leg" pose="wave" />
    </Guest>
    <Sprite picture={bed('pink')} x={330} y={-204} angle={90} scaleX={1.16} scaleY={1.14} />
    <node name="place" x={314} y={-204} angle={90} scale={1.24} />
    <Sprite picture={lunch} x={-110} y={-410} scale={0.86} />
    <Thing of="hotPot" x={210} y={-436} scale={0.6} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
