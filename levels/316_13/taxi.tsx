import { Figure, Thing } from 'art/components';
import { sewnOn } from 'art/figure/sewn';
import { at } from 'art/svg';
import { ClipPlayer, clip, Label, type Markup, Mask, Sprite } from 'engine';
import { Rolls } from 'kits/ride/Ride';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/** The road under the wheels. */
export const ROAD = -312;
const SIZE = 1.7;

const Wheel = ({ name, x }: { name: string; x: number }) => (
  <Thing name={name} of="wheel" look="car" light="evening" scale={SIZE} x={x * SIZE} y={ROAD + 28 * SIZE}>
    <Rolls radius={29 * SIZE} slip={0.02} />
  </Thing>
);

/** Somebody looks out of a window; the door hides the rest. */
const Window = ({ x, children }: { x: number; children?: Markup }) => (
  <node x={x} y={ROAD + 98 * SIZE} width={190} height={260} anchorY={0}>
    <Mask />
    {children}
  </node>
);
const flutters = clip({ angle: { 0.12: 5, 0.3: -4, 0.42: 0 }, scaleX: { 0.2: 1.05, 0.42: 1 } }, { onTop: true, loops: true });
const shudders = clip({ y: { 0.06: 2, 0.14: -1, 0.2: 0 } }, { onTop: true, loops: true });

interface Plan {
  /** Of the names, where there are two taxis. */
  no?: string;
  flies?: boolean;
  fare: string;
  angle?: number;
  mood?: Figure['mood'];
  gaze?: Figure['gaze'];
  /** A node where the passenger's words hang: beside the windows they would seem to be the driver's. */
  speaksAt?: string;
  /** On the roof, behind the two. */
  behind?: Markup;
  /** On the wings and before the windows. */
  children?: Markup;
}

/** It has two ironing boards for wings, and a meter that sees everything. */
export const Taxi = ({ no = '', flies = false, fare, angle = 0, gaze = [0, 0], mood = 'smug', speaksAt, behind, children }: Plan) => (
  <node name={`taxi${no}`} angle={angle}>
    <ClipPlayer clips={{ shudders }} auto />
    <Sprite name={`farWing${no}`} picture={art.wing} x={16} y={ROAD + 236} scale={0.94} />
    <node name={`meter${no}`} x={278} y={ROAD + 250} width={116} height={150} anchorY={0}>
      <Sprite picture={art.meter} />
      <Label name={`fare${no}`} text={fare} size={32} color={0xffe985} y={86} />
    </node>
    <Sprite picture={art.rack} y={ROAD + 286} />
    {behind}
    <Thing name={`body${no}`} of="carBody" look="taxi" light="evening" scale={SIZE} y={ROAD} shadow={!flies} />
    <Wheel name="wheel1" x={-82} />
    <Wheel name="wheel2" x={84} />
    <Window x={58}>
      <Figure
        name={`pilot${no}`}
        who="heroine"
        look={{ sewn: [sewnOn('fringe', at(0, -84, art.goggles()), true)] }}
        mood="happy"
        x={6}
        y={-146}
        scale={0.7}
        shadow={false}
      />
    </Window>
    <Sprite name={`scarf${no}`} picture={art.scarf} x={34} y={ROAD + 172} scale={0.6}>
      <ClipPlayer clips={{ flutters }} auto />
    </Sprite>
    <Window x={-78}>
      <Figure name={`boss${no}`} who="boss" mood={mood} gaze={gaze} y={-138} scale={0.7} shadow={false}>
        {speaksAt !== undefined && <BubbleAt place={speaksAt} />}
      </Figure>
    </Window>
    <node name={`wing${no}`} y={ROAD + 122} width={660} height={32} anchorY={0.25}>
      <Sprite picture={art.wing} />
    </node>
    {children}
  </node>
);
