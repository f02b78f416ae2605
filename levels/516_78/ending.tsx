/*
 * Builds the two closing scenes, the bathroom as node 0 and the supper as node 1; the controller
 * shows the first, and the second only if the children are spared. The places for the children are
 * empty nodes that it fills with the figures as they were dressed. In the bathroom zIndex decides
 * what covers what: children stand at 10 before the tub's front at 4, and drop to 3 to go in
 * behind it. The fluff balls lie hidden at 11 and 12 until their clip makes them active and throws
 * them out. Unlike in the drawings, positive y is up.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { colour, TYPE } from 'art/components/ui/caption';
import { TONES, type Tone } from 'art/palette';
import { ClipPlayer, clip, Label, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { bag, brush, fluff, tubBack, tubFront, tubLid } from './drawings';

/** One sweep, as with an oar. */
const sweep = clip(
  { './arm': { angle: { 0.16: [-40, 'quadOut'], 0.42: [38, 'quadInOut'], 0.7: [0, 'quadOut'] } }, y: { 0.3: 26, 0.6: 0 } },
  { onTop: true },
);
/** Out of the tub in a high arc, to the floor before it. */
const bounces = (x: number) =>
  clip({
    active: { 0: true },
    x: { 0: 0, 0.7: x },
    y: { 0: -50, 0.3: [150, 'quadOut'], 0.7: [-376, 'quadIn'], 0.84: [-330, 'quadOut'], 0.98: [-376, 'quadIn'] },
    scaleX: { 0: 0.6, 0.3: 1, 0.7: 1, 0.74: 1.2, 0.9: 1 },
    scaleY: { 0: 0.6, 0.3: 1, 0.7: 1, 0.74: 0.7, 0.9: 1 },
  });

/** The master of the bath behind his tub; the children are put before it as they are. */
export const Bathroom = () => (
  <node name="0">
    <Room wall="tiles" floor="tiles" light="evening" window={{ x: 190, y: 250, view: 'city' }}>
      <Thing of="towels" x={-230} y={190} />
      <Thing of="basin" x={-250} />
      <Thing of="washer" x={262} />
    </Room>
    <PanelBar />
    <node name="boss" y={-130}>
      <ClipPlayer clips={{ sweep }} />
      <Figure name="father" who="father" costume="apron" look={{ hat: 'shower' }} pose="carry" mood="smug">
        <Thing of="rubberDuck" y={392} scale={0.8} />
      </Figure>
      <node name="arm" x={14} y={180}>
        <Sprite picture={brush} angle={-32} />
      </node>
    </node>
    <node name="ding" y={-250}>
      <Sprite picture={tubBack} />
    </node>
    <node name="tub" y={-250} zIndex={4}>
      <Sprite picture={tubFront} />
      <Sprite name="ding2" picture={tubLid} y={222} />
    </node>
    <node name="role1pos" x={-210} y={-430} zIndex={10} />
    <node name="role2pos" x={210} y={-430} zIndex={10} />
    {[-150, 130].map((x, i) => (
      <Sprite name={`ball${i + 1}`} picture={fluff} active={false} zIndex={11 + i}>
        <ClipPlayer clips={{ out: bounces(x) }} />
      </Sprite>
    ))}
    <Prop name="soap" of="soap" size={96} isCentred x={-84} y={-372} active={false} zIndex={10} />
  </node>
);

/**
 * Chair and animal share one x and come without a node of their own. Supper lists the table after
 * them, and it sets dish and drumstick from a second list with the same numbers, -190 and 60, so
 * whoever moves a seat has to change both.
 */
const Feast = ({ of, x }: { of: 'dog' | 'cat'; x: number }): Markup => (
  <>
    <Thing of="chair" x={x} y={-250} scale={1.55} />
    <Thing of={of} x={x} y={-72} scale={1.35} />
  </>
);
/**
 * The text hangs on the sprite and moves with it; y 47 is the middle of the cream field in the
 * picture. A bag reaches about 55 to each side, so those at 84 and 290 leave free roughly 139 to
 * 235, and the speech bubble's place at 146 just fits in there.
 */
const Bag = ({ x, tone, text }: { x: number; tone: Tone; text: string }): Markup => (
  <Sprite picture={bag(tone)} x={x} y={-436}>
    <Label text={text} size={TYPE.body} y={47} color={colour(TONES[tone].deep)} />
  </Sprite>
);

/** Whoever is a dog or a cat here sits at the table. */
export const Supper = () => (
  <node name="1">
    <Room wall="stripes" floor="planks" light="evening" window={{ x: -200, y: 270, curtain: 'coral' }}>
      <Thing of="pendant" x={20} y={380} />
      <Figure name="father" who="father" costume="apron" look={{ hat: 'shower', extras: ['plaster'] }} mood="dizzy" pose="shrug" x={250} y={-150}>
        <Thing of="rubberDuck" y={392} scale={0.8} />
        <Prop of="soap" size={84} isCentred x={8} y={150} />
      </Figure>
    </Room>
    <PanelBar />
    <Feast of="dog" x={-190} />
    <Feast of="cat" x={60} />
    <Thing of="table" w={540} x={-66} y={-210} />
    {[-190, 60].map((x) => (
      <>
        <Thing of="dish" look="empty" x={x} y={-58} scale={0.8} />
        <Prop of="poultry-leg" size={118} x={x + 8} y={-72} />
      </>
    ))}
    <node name="role1" x={-250} y={-392} />
    <node name="role2" x={-40} y={-392} />
    {[-250, -40].map((x) => (
      <Thing of="bowl" look="empty" x={x} y={-440} scale={0.9} />
    ))}
    <Figure name="mother" who="mother" mood="happy" pose="bow" x={204} y={-404}>
      <BubbleAt place="end/1/offers" firm />
    </Figure>
    {/* Between the bags, so that neither of them speaks. */}
    <node name="offers" x={146} y={-672} />
    <Bag x={84} tone="blue" text="狗粮" />
    <Bag x={290} tone="orange" text="猫粮" />
  </node>
);
