/** Five ways in, and seven temptations. */
import { Figure, Prop, Thing, Within, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, type Picture, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { paid } from './reactions';

/** Scrapes, jumps or rattles now and then. */
const stirs = clip({ angle: { 1.6: 0, 1.68: -7, 1.76: 6, 1.84: -5, 1.92: 4, 2: 0 } }, { onTop: true, loops: true });
/**
 * One round lasts 2 seconds: still until 1.6, then a quick shake that dies down from -7 over 6 and
 * -5 to 4. It is laid over the node's own angle, so the spoon at -50 swings between -57 and -44
 * and does not jump upright.
 */
const Stirs = () => <ClipPlayer clips={{ stirs }} auto />;
/** Below the carpet, from one end to the other. */
const wanders = clip(
  { x: { 1.4: [60, 'sineInOut'], 2.8: [0, 'sineInOut'], 4.2: [-60, 'sineInOut'], 5.6: [0, 'sineInOut'] } },
  { onTop: true, loops: true },
);

/**
 * For a target whose two states are a single sprite each. The keys must be called before and
 * after, since the result is spread straight into the props of Target.
 */
const pictures = (before: Picture, after: Picture) => ({ before: <Sprite picture={before} />, after: <Sprite picture={after} /> });

/** 大勇 in the sky: he only wanted to ask something. */
export const Balloonist = () => (
  <node name="datou" x={22} y={-138} scale={0.5}>
    <ClipPlayer usual="float" auto />
    <Thing of="partyBalloon" look="bunch" x={-20} y={458} scale={1.2} />
    <Figure name="father" who="father" costume="pyjamas" mood="happy" pose="wave" shadow={false}>
      <Thing of="pillow" scale={0.9} angle={70}>
        <Worn on="handL" />
      </Thing>
    </Figure>
  </node>
);

/**
 * The sky is masked to 256 by 290, the size of the window, so that the floating man and his
 * balloons do not show on the wall. The target comes after it and thus lies in front: bare, it
 * lets him be seen; boarded, it covers him, though his node stays where it was. pane has a name
 * because the window scene in LEAKS breaks it.
 */
const Window = () => (
  <node name="outside" x={-216} y={318}>
    <node name="sky" width={256} height={290}>
      <Mask />
      <Sprite picture={art.night} />
      <Balloonist />
    </node>
    <Target
      name="window"
      {...paid.window}
      before={<Thing name="pane" of="window" look="bare" w={256} h={290} />}
      after={
        <>
          <Thing of="window" look="boarded" w={256} h={290} />
          <Sprite picture={art.flower} x={104} y={46}>
            <ClipPlayer usual="sway" auto />
          </Sprite>
          {/* In front of the boards: behind them there is nothing to ask about. */}
          <Thing of="partyBalloon" look="bunch" x={-62} y={30} scale={0.72}>
            <ClipPlayer usual="sway" auto />
          </Thing>
        </>
      }
    />
  </node>
);

/** The wallpaper below its dashed line. What is let go above it is for the crack, or for the hole. */
const PAPER = [
  { x: -96, y: -165 },
  { x: 96, y: -165 },
  { x: 96, y: 8 },
  { x: -96, y: 8 },
];
/**
 * The paper comes first, so that crack and hole lie on it. Those two share one spot at y 84 and
 * take turns: hole is inactive until hammers hides crack and pops hole in, and a coin let go there
 * before that meets the crack and is refused. The blow comes last, to swing in front of both from
 * -30 to 70 degrees.
 */
const Wall = () => (
  <node name="qiang" x={24} y={292}>
    <Target name="surface" {...paid.surface} how="fill" spot={[0, -80, 170, 140]} reaches={PAPER} {...pictures(art.chicks, art.stars)} />
    <node name="crack" y={84} width={120} height={130}>
      <Sprite picture={art.crack} />
      <Sprite name="spoon" picture={art.spoon} x={12} y={-4} angle={-50}>
        <Stirs />
      </Sprite>
    </node>
    <Target
      name="hole"
      active={false}
      y={84}
      {...paid.hole}
      before={
        <>
          <Thing name="den" of="wallHole" look="eyes" />
          <Sprite picture={art.spoon} x={24} y={-24} angle={-70}>
            <Stirs />
          </Sprite>
        </>
      }
      after={
        <>
          <Sprite picture={art.patch} />
          <Sprite picture={art.spoon} x={44} y={-40} angle={-120} scale={1.2}>
            <Stirs />
          </Sprite>
        </>
      }
    />
    <Prop name="blow" of="hammer" size={120} x={60} y={50} angle={-30} active={false} />
  </node>
);

/**
 * Both states draw the door, but only the unbolted one is called doorleaf: that is the one LEAKS
 * breaks when no coin was spent here. Once it is bolted the feet stand still, having no Stirs, and
 * bolts, ironing board and chair are stacked in front in that order.
 */
const Door = () => (
  <Target
    name="door"
    x={262}
    y={-22}
    {...paid.door}
    before={
      <>
        <Thing name="doorleaf" of="door" scale={0.74} />
        <Sprite picture={art.feet}>
          <Stirs />
        </Sprite>
      </>
    }
    after={
      <>
        <Thing of="door" scale={0.74} />
        <Sprite picture={art.feet} />
        <Sprite picture={art.bolts} />
        <Thing of="ironingBoard" x={-46} y={-24} angle={68} scale={0.9} />
        <Thing of="chair" x={62} y={-44} scale={0.72} />
      </>
    }
  />
);

/**
 * The leaf is drawn last to hide the inside. Water takes two steps: the target is locked until
 * openCabinet makes it interactable and fades the leaf. A coin let go on the shut cabinet counts
 * as a miss, not as a payment, and opens it too.
 */
const Cabinet = () => (
  <node name="baoxiangui" x={244} y={390}>
    <Sprite picture={art.cabinet} />
    <Target
      name="water"
      {...paid.water}
      locked
      spot={[0, 0, 160, 140]}
      before={<Thing of="waterDispenser" look="empty" x={-24} y={-62} scale={0.46} />}
      after={
        <>
          <Thing of="waterDispenser" look="full" x={-24} y={-62} scale={0.46} />
          {/* So small, a full bottle looks like an empty one. */}
          <Prop of="droplet" size={62} isCentred x={38} y={24}>
            <ClipPlayer usual="pulse" auto />
          </Prop>
        </>
      }
    />
    <Prop of="cactus" size={58} x={40} y={-60} />
    <Sprite name="guizimen" picture={art.leaf} />
  </node>
);

/**
 * After the coin the movement passes from the plank to the bump. Its walk takes 5.6 seconds and
 * reaches 60 to either side; with its own half width of 44 that makes 104, still inside the
 * carpet, which is about 128 at its widest. A much longer walk would carry it over the edge.
 */
const Floor = () => (
  <Target
    name="floor"
    x={-212}
    y={-408}
    {...paid.floor}
    how="fill"
    before={
      <Sprite picture={art.loose}>
        <Stirs />
      </Sprite>
    }
    after={
      <>
        <Sprite picture={art.nailed} />
        <Sprite picture={art.bump} y={6}>
          <ClipPlayer clips={{ wanders }} auto />
        </Sprite>
      </>
    }
  />
);

/** Nobody needs them, and she has gone without for years. */
const Treats = () => (
  <>
    <Target name="pyjamas" x={-312} y={166} {...paid.pyjamas} {...pictures(art.apron, art.silk)} scale={0.94} />
    <Thing of="nightstand" x={-304} y={-330} />
    <Target
      name="cake"
      x={-304}
      y={-206}
      {...paid.cake}
      before={<Prop of="shortcake" size={54} />}
      after={<Thing of="cake" look="whole" scale={0.8} />}
    />
    <Target name="tele" x={282} y={-270} {...paid.tele} {...pictures(art.cartoon, art.romance)} />
    <Target
      name="rug"
      x={112}
      y={-430}
      {...paid.rug}
      before={<Thing of="bricks" look="fallen" scale={1.1} />}
      after={<Sprite picture={art.footBath} />}
    />
  </>
);

/**
 * Order is depth: headboard, pillows, the cover with her in it, and the phone in front. The scene
 * refuses drops on bedcover/inbed/meizi, so the three names on that path have to stay in step with
 * it.
 */
const Bed = () => (
  <>
    <Sprite picture={art.headboard} x={-40} y={-344} />
    <Target name="pillow" x={90} y={-130} {...paid.pillow} {...pictures(art.oldPillow, art.pillows)} />
    <Thing name="bedcover" of="bedcover" x={-40} y={-356} w={400} h={206} tone="violet">
      <Within name="inbed">
        <Figure name="meizi" who="mother" costume="pyjamas" mood="scared" shadow={false} x={6} y={44} scale={0.95} />
      </Within>
    </Thing>
    <Target
      name="phone"
      x={84}
      y={-250}
      {...paid.phone}
      before={
        <Thing of="phone" look="missed" y={-44} scale={0.56} angle={-14}>
          <Stirs />
        </Thing>
      }
      after={
        <>
          <Thing of="phone" look="missed" x={-8} y={32} scale={0.5} angle={-6}>
            <Stirs />
          </Thing>
          <Sprite picture={art.packed} y={-22} />
        </>
      }
    />
  </>
);

/** Whoever has found a way in. */
const Intruders = () => (
  <>
    <Figure name="girl" who="girl" costume="pyjamas" mood="laughing" pose="wave" x={24} y={330} angle={-70} scale={0.8} active={false}>
      <Prop of="teddy-bear" size={90}>
        <Worn on="handL" />
      </Prop>
    </Figure>
    <Figure name="husband" who="father" costume="pyjamas" mood="love" pose="cheer" x={-180} y={-60} scale={1.1} active={false}>
      <Thing of="partyBalloon" look="bunch" y={470} scale={1.3} />
    </Figure>
    <Figure name="boy" who="boy" costume="pyjamas" mood="weepy" pose="plead" x={236} y={-130} scale={1.1} active={false} />
    <node name="pack" x={-206} y={-400} active={false}>
      <Thing of="cat" look="sits" x={150} y={-10} scale={0.9} />
      <Thing of="pig" look="sits" x={74} y={-10} />
      <Thing of="dog" look="startled" scale={1.3} />
      <Thing of="torch" look="on" x={0} y={160} scale={0.6} />
    </node>
  </>
);

/**
 * Drawn from back to front. Intruders come last, so that whoever gets in stands before the bed;
 * they are inactive until a scene in LEAKS shows them. There is somebody for each way in except
 * water, where nobody comes.
 */
export const Furniture = (): Markup => (
  <>
    <Thing of="pendant" x={150} y={720} />
    <Window />
    <Wall />
    <Cabinet />
    <Door />
    <Bed />
    <Treats />
    <Floor />
    <Intruders />
  </>
);
