/** The bathroom, from the left: bath, toilet, washing, basin, and a wall that says too much. */
import { Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { bathSign, blob, button, denial, drop, flushSign, hammer, jar, notice, patch, raised, soap, tape, teabags } from './drawings';
import { change, duck, fifty, fool, laundered, lucky, patient, peg, rubble, sheltered, shower, six, sock, strip, ten, washing, whiff } from './money';

/** Above the rim, or nobody would see what the washing was for. */
const rises = clip({
  active: { 0: true, 2: false },
  y: { 0: 60, 0.4: [124, 'backOut'] },
  opacity: { 0: 255, 1.6: 255, 2: 0 },
});
/** High above the duck, where neither its own picture on the way to the bar nor the toilet's sign hides them. */
const spat = clip({
  active: { 0: true, 2: false },
  y: { 0: 40, 0.5: [124, 'backOut'] },
  opacity: { 0: 255, 1.6: 255, 2: 0 },
});
/**
 * Later siblings are drawn over earlier ones, so the curtain has to come after shelter_8 to hide
 * it. In the basket the bundle comes first, then the washing, then the basket, so it rises from
 * behind both. The number at the end of a name is that of its find in the controller. With anchorY
 * 0 a box stands on its y: the basket's reaches from -200 up to -10.
 */
const Bath = (): Markup => [
  <Thing of="bath" x={-90} y={-160} w={320} />,
  <Sprite picture={patch} x={10} y={-84} />,
  <Sprite picture={shower} x={-186} y={250} />,
  <Sprite picture={bathSign} x={-160} y={392} />,
  <Sprite name="shelter_8" picture={sheltered} x={-160} y={18}>
    <SpotCom />
  </Sprite>,
  <Thing name="curtain" of="curtain" look="closed" tone="sky" accent="grey" x={-160} y={330} w={210} h={320}>
    <Cover way="slides" sound="lv316_curtain" canBePulled />
  </Thing>,
  <node name="duck_6" x={36} y={-44} width={80} height={80} anchorY={0}>
    <SpotCom />
    <Sprite name="coins6" picture={six} x={-16} scale={1.3} active={false}>
      <ClipPlayer clips={{ spat }} />
    </Sprite>
    <Sprite name="duck" picture={duck} scale={0.95} />
  </node>,
  <Sprite picture={soap} x={-44} y={-22} />,
  <node name="basket_10" x={-272} y={-200} width={160} height={190} anchorY={0}>
    <SpotCom />
    <Sprite name="lucky" picture={lucky} active={false}>
      <ClipPlayer clips={{ rises }} />
    </Sprite>
    <Sprite name="full" picture={washing} y={74} />
    <Thing of="laundryBasket" look="empty" scale={1.15} />
  </node>,
];

/**
 * The strip is inactive until the roll's Cover shows it, by a path that starts from the roll:
 * '../strip' is its sibling. The fifty must sit on the paper's end: that is about 178 down in the
 * drawing, and at scaleY 0.75 this makes 134, hence y -134. Whoever changes one changes the other.
 * The ten and the peg are sprites of their own, because the controller pops the one out and throws
 * the other off.
 */
const Toilet = (): Markup => [
  <Thing name="toilet" of="toilet" x={172} y={-160} />,
  <Prop of="plunger" size={80} x={92} y={-180} />,
  <Thing of="flowerPot" x={36} y={192} scale={0.5} />,
  <Sprite picture={flushSign} x={172} y={46} />,
  <Thing of="wallShelf" look="bare" x={204} y={270} w={210} />,
  [134, 180, 226].map((x, i) => <Thing of="shampoo" tone={(['pink', 'mint', 'violet'] as const)[i]} x={x} y={336} angle={180} scale={0.66} />),
  <Thing of="toothMug" look="empty" x={276} y={256} scale={0.5} />,
  <Thing of="towels" x={212} y={166} w={196} />,
  <node name="sock_5" x={280} y={232} width={96} height={140} anchorY={1}>
    <SpotCom />
    <Sprite name="whiff" picture={whiff} y={-14} x={36} scale={0.75}>
      <ClipPlayer usual="float" auto />
    </Sprite>
    <Sprite picture={sock} />
    <Sprite name="ten" picture={ten} />
    <Sprite name="peg" picture={peg} />
  </node>,
  <node name="strip" x={286} y={10} active={false}>
    {/* It ends above 小满's head, wherever she stands. */}
    <Sprite picture={strip} scaleY={0.75} />
    <Sprite name="fifty_4" picture={fifty} x={-118} y={-134}>
      <SpotCom />
    </Sprite>
  </node>,
  <Thing name="toiletPaper" of="paperHolder" x={286} y={10}>
    <Cover look="low" sound="lv316_scatter" shows={['../strip']} canBePulled />
  </Thing>,
];

/**
 * What lies in the washer and the cabinet is inactive until the Cover shows it, and comes after
 * its cover, so that once shown it lies on top and takes the tap. The lock is the cabinet's child,
 * hence './lock' and not '../lock'. The controller opens the same Cover when the hammer hits the
 * cabinet, so both ways hide the lock and show the patient.
 */
const Washing = (): Markup => [
  <Thing of="boiler" look="leaking" x={548} y={372} scale={0.8} />,
  <Sprite picture={patch} x={554} y={356} />,
  <Thing name="washer" of="washer" x={460} y={-160} w={180}>
    <Cover look="open" sound="lv316_open_cabinet" shows={['../laundry_7', '../suds']} />
  </Thing>,
  /* Whoever taps the open machine or cabinet means what is in there. */
  <node name="laundry_7" x={460} y={-70} width={130} height={130} active={false}>
    <SpotCom />
    <Sprite picture={laundered} />
  </node>,
  <Prop name="suds" of="bubbles" size={80} x={546} y={-126} active={false}>
    <ClipPlayer usual="float" auto />
  </Prop>,
  <Thing name="cabinet" of="medicineCabinet" x={460} y={190}>
    <Cover look="empty" sound="lv316_door_open_lock" shows={['../patient_3']} hides={['./lock']} />
    <Prop name="lock" of="locked" size={56} x={44} y={-46} />
  </Thing>,
  <node name="patient_3" x={476} y={188} width={176} height={146} active={false}>
    <SpotCom />
    <Sprite picture={patient} x={-16} y={-53} scale={1.1} />
  </node>,
];

/**
 * The fool is there from the start, and only the mirror drawn over him hides him. The coins are
 * beside the mug and not part of it, so that they can pop out while the mug turns empty. The
 * button comes before the cat for the sake of its end: the controller moves it from x 614 to 700,
 * where the cat at 690 covers it.
 */
const Basin = (): Markup => [
  <Thing name="basin" of="basin" x={670} y={-160} w={210} />,
  <Sprite picture={patch} x={700} y={-60} />,
  <Sprite name="fool_1" picture={fool} x={702} y={150} angle={-16}>
    <SpotCom />
  </Sprite>,
  <Thing name="mirror" of="mirror" x={670} y={200} angle={5}>
    <Cover way="lifts" sound="lv316_slide" />
  </Thing>,
  <Sprite name="drop" picture={drop} x={680} y={36} active={false} />,
  <Sprite name="jar" picture={jar} x={704} y={-2} />,
  <node name="mug_2" x={602} y={-4} width={110} height={100} anchorY={0}>
    <SpotCom />
    <Thing name="mug" of="toothMug" look="one" scale={0.8} />
    <Sprite name="change" picture={change} />
  </node>,
  <Sprite picture={teabags} x={860} y={330} />,
  <Thing of="bathroomScales" look="light" x={560} y={-216} />,
  <Sprite name="button" picture={button} x={614} y={-222} />,
  <Thing name="cat" of="cat" look="sleeps" x={690} y={-232} scale={0.9} />,
];

/**
 * The hammer swings back to -36, then comes down to 44 at 0.42 seconds. The controller waits just
 * as long before the notice falls and the wall breaks, so the two numbers must change together.
 */
const strike = clip({
  active: { 0: true, 0.8: false },
  angle: { 0: 0, 0.3: [-36, 'sineOut'], 0.42: [44, 'quadIn'], 0.8: 30 },
  opacity: { 0: 255, 0.5: 255, 0.8: 0 },
});

/**
 * The notice comes after the hole and hides its place until it falls. The packet is inside
 * brokenWall, so it can't be tapped before the blow. The Draggable names its targets by their full
 * path, so renaming or moving the wall, the cabinet or a parent would break the drag. The blobs
 * stand at x 792, 775 and 758, and the controller finds them as blob0 to blob2. The blow is last,
 * to pass in front of everything here.
 */
const Wall = (): Markup => [
  <Thing of="radiator" x={972} y={-160} w={180} />,
  <Thing of="stool" x={846} y={-170} />,
  <Thing of="toothpaste" look="rolledUp" x={836} y={-88} scale={0.7} />,
  [0, 1, 2].map((i) => <Sprite name={`blob${i}`} picture={blob} x={792 - i * 17} y={-172 + (i % 2) * 6} active={false} />),
  <node name="wall" x={966} y={130} width={190} height={190}>
    <Sprite picture={tape} x={-62} y={-74} />
    <Sprite picture={tape} x={66} y={78} />
  </node>,
  <node name="brokenWall" x={966} y={126} active={false}>
    <Thing of="wallHole" tone="mint" scale={1.3} />
    <Thing name="packet_9" of="redPacket" y={-56}>
      <SpotCom />
    </Thing>
  </node>,
  <Sprite name="rubble" picture={rubble} x={960} y={-206} active={false} />,
  <node name="notice" x={966} y={136} width={160} height={116}>
    <Sprite name="front" picture={notice} />
    <Sprite name="back" picture={denial} active={false} />
  </node>,
  <node name="hammer" x={868} y={-56} width={104} height={124} anchorY={0.64}>
    <Draggable
      onto={['view/picture/home/wall']}
      refusedBy={['view/picture/home/cabinet']}
      hits="boxes"
      shownAs="./2"
      isCentred
      after="back"
      misses="home"
      missSound=""
      hitSound=""
    />
    <Sprite name="1" picture={hammer} />
    <Sprite name="2" picture={raised} active={false} />
  </node>,
  <Sprite name="blow" picture={raised} x={1012} y={62} active={false}>
    <ClipPlayer clips={{ strike }} />
  </Sprite>,
];

/**
 * The groups add no node of their own, so all their things are direct children of home. The '../'
 * paths of the covers and 'view/picture/home/…' of the hammer count on that, and all share one set
 * of coordinates.
 */
export const things: Markup = [Bath(), Toilet(), Washing(), Basin(), Wall()];
