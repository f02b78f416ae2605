/** Eight long things, and whom they belong to. One of them snores. */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, Component, clip, type Markup, type Picture, register, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StandsOut } from 'kits/drag/StandsOut';
import * as art from './drawings';
import { ropes } from './ropes';

/** Marks what can be given to her. */
export class lv624_ItemId extends Component {
  Id = -1;
}
register({ lv624_ItemId });
const ItemId = lv624_ItemId;

/** Like a tape measure. */
const rollsUp = clip({ scaleY: { 0.12: 0.08, 0.4: 0.08, 0.7: [1, 'backOut'] } }, { onTop: true });
/** Over her head and under her feet. */
const turns = clip({ scaleY: { 0.32: [-1, 'sineInOut'], 0.65: [1, 'sineInOut'] } }, { onTop: true, loops: true });
/** Breathes in and out. */
const heaves = clip({ angle: { 1.1: [9, 'sineInOut'], 2.2: [0, 'sineInOut'] } }, { onTop: true, loops: true });

/** On a finger it is pulled long. */
const Given = ({
  id,
  pulled,
  ...plan
}: {
  id: number;
  pulled?: Picture;
  onto?: string[];
  forgivesTaps?: false;
  glints?: false;
  hits?: 'itself';
}): Markup => (
  <>
    <ItemId Id={id} />
    <Draggable onto={['meinv', 'way']} {...(pulled && { shownAs: './ghost', isCentred: true })} hitSound="right" missSound="err" {...plan} />
    {pulled && <Sprite name="ghost" picture={pulled} active={false} />}
  </>
);

const DRAGON = { costume: 'hoodie', look: { dyes: { main: 'green', trim: 'green', legs: 'green' } } } as const;

/** 钱总 sleeps behind the tower, and nobody has told her. */
export const Dragon = () => (
  <node name="diangongpo">
    <Figure name="dragon" who="boss" {...DRAGON} mood="asleep" pose="prone" scaleX={-0.9} scaleY={0.9} x={-126} y={-326}>
      <Thing of="dinoHood" y={58} scale={1.12}>
        <Worn on="face" />
      </Thing>
    </Figure>
    <Sprite name="snore" picture={art.snore} x={-178} y={-268}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <Sprite name="tail" picture={art.tail} x={152} y={-280}>
      <ClipPlayer clips={{ heaves }} auto />
      {/* He only wakes when she has hold of him, and then she has lost. */}
      {/* It loses only on her, not beside her. */}
      <Given id={1} onto={['meinv']} hits="itself" forgivesTaps={false} glints={false} />
    </Sprite>
  </node>
);

const Johns = () => (
  <>
    <Sprite name="line" picture={art.washing} x={-252} y={300}>
      <Sprite picture={art.post} />
    </Sprite>
    <Sprite name="johns" picture={art.hung} x={-250} y={296}>
      <Given id={2} pulled={ropes.johns} />
    </Sprite>
    <Sprite picture={art.pegs} x={-250} y={296} />
    <Prop name="sparrow" of="bird" size={76} x={-250} y={292} active={false} />
  </>
);
const Cat = () => (
  <>
    <Sprite picture={art.branch} x={268} y={206} />
    <Sprite picture={art.dent} x={268} y={218} />
    <Thing name="cat" of="cat" look="sleeps" x={268} y={206} scale={0.94}>
      <Given id={3} pulled={ropes.cat} />
    </Thing>
  </>
);
const Dwarf = () => (
  <>
    <Figure
      name="dwarf"
      who="grandpa"
      costume="patched"
      look={{ hat: 'beanie', beard: 'stubble', dyes: { trim: 'red', main: 'green' } }}
      mood="asleep"
      pose="sitFloor"
      x={-246}
      y={-130}
      scale={0.74}
    />
    <Sprite name="beard" picture={art.beard} x={-206} y={-2} angle={-12}>
      <ClipPlayer clips={{ rollsUp }} />
      <Given id={4} />
    </Sprite>
  </>
);
const Girl = () => (
  <>
    <Figure name="girl" who="girl" mood="laughing" move="jump" x={-250} y={-586} scale={0.84} />
    {/* It is never where a finger aims: whoever reaches for her gets it. */}
    <node name="jump" x={-250} y={-476} width={200} height={340}>
      <Sprite picture={art.skipped}>
        <ClipPlayer clips={{ turns }} auto />
        <StandsOut />
      </Sprite>
      <Given id={5} pulled={ropes.jump} />
    </node>
  </>
);
const Bags = () => (
  <>
    <node name="bags" x={156} y={-610}>
      <Sprite name="piled" picture={art.bags} />
      <Sprite name="fallen" picture={art.fallen} active={false} />
    </node>
    <Sprite name="bill" picture={art.bill} x={104} y={-416}>
      <ClipPlayer clips={{ rollsUp }} />
      <Given id={6} />
    </Sprite>
  </>
);
const Knitter = () => (
  <>
    <Thing of="stool" x={270} y={-130} />
    <Figure name="granny" who="granny" mood="smug" pose="sit" x={270} y={-80} scale={0.72} />
    <Sprite name="knitted" picture={art.begun} x={232} y={10} active={false} />
    <Sprite name="scarf" picture={art.scarf} x={232} y={10}>
      <ClipPlayer clips={{ rollsUp }} />
      <Given id={7} />
    </Sprite>
  </>
);
const Bin = () => (
  <node name="lajitong" x={-48} y={-620}>
    <Thing name="bin" of="streetBin">
      <StandsOut />
    </Thing>
    <Sprite name="lock" picture={art.lock} x={40} y={112} />
    {/* It sticks deep in there: whoever pulls at the open bin gets it. */}
    <node name="plait" y={90} width={110} height={190} active={false}>
      <Sprite picture={art.plait} y={80} />
      <Given id={8} />
    </node>
  </node>
);

/** The tower is his hat, and she is back where she began. */
export const Awake = () => (
  <node name="awake" active={false}>
    <Nature land="forest" light="evening" bare />
    <Sprite picture={art.tail} x={56} y={-446} scale={1.3} />
    <Figure name="boss" who="boss" {...DRAGON} mood="furious" pose="hips" y={-600} scale={1.5}>
      <Thing of="dinoHood" y={58} scale={1.12}>
        <Worn on="face" />
      </Thing>
    </Figure>
    <Sprite picture={art.tower} y={-104} scale={0.5} />
    <Figure
      who="heroine"
      costume="palace"
      look={{ hair: 'spiky', hairColour: 'black', hat: null, extras: ['mud'] }}
      mood="dizzy"
      pose="sit"
      x={-37}
      y={216}
      scale={0.62}
    />
    <Prop of="fire" size={170} x={50} y={-322} angle={-90} />
  </node>
);

export const People = (): Markup => (
  <>
    <Johns />
    <Cat />
    <Dwarf />
    <Knitter />
    <Bags />
    <Girl />
    <Bin />
  </>
);
