/** A hall beside a tropical beach, 1440 wide: as the tickets promise it, and as it is. */
import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, type Picture, Shape, Sprite } from 'engine';
import { MarkCom } from 'kits/find/entities';
import * as ice from './ice';
import { Warm } from './Thermometer';
import * as truth from './truth';

/** Where each thing stands, in both pictures. */
const AT = {
  penguin: { x: -262, y: -196 },
  snowman: { x: -78, y: -166 },
  iceberg: { x: -168, y: 96 },
  igloo: { x: 206, y: -22 },
  hole: { x: 176, y: -168 },
  exit: { x: 428, y: -30 },
  bear: { x: 646, y: -216 },
  aurora: { x: 610, y: 300 },
  fridge: { x: 716, y: -60 },
  snow: { x: 908, y: 190 },
  board: { x: 938, y: -216 },
  sign: { x: 196, y: 316 },
} as const;

/**
 * Everything but the picture and the clip goes straight on to the sprite, so a place from AT can
 * be spread into it, as with the bubbles over the hole. The player is a child of its own sprite:
 * each flake or leaf has one to itself, and the controller has no part in it.
 */
const Moving = ({
  picture,
  clip,
  ...node
}: {
  picture: Picture;
  /**
   * Loose things float (flakes, steam, sweat), what hangs by one end sways (leaves, ribbon, tail),
   * and the bubbles breathe.
   */
  clip: 'float' | 'breathe' | 'sway';
  name?: string;
  /**
   * Counted from the parent, not from the hall: inside the snow node, which stands at 908, 190,
   * the flake given as -70, 20 comes to 838, 210.
   */
  x: number;
  y: number;
  scale?: number;
}): Markup => (
  <Sprite {...node} picture={picture}>
    <ClipPlayer usual={clip} auto />
  </Sprite>
);

/** Snow that bounces. */
const Snowfall = ({ picture }: { picture: Picture }): Markup =>
  [
    [-70, 20],
    [-24, -50],
    [30, 0],
    [72, -70],
    [-60, -110],
    [14, -128],
  ].map(([x = 0, y = 0]) => <Moving picture={picture} clip="float" x={x} y={y} />);

/** The beach reaches in at the top. They are the only thing here that is real, so the glass changes nothing about them. */
const Leaves = (): Markup => (
  <node name="leaves">
    {[860, 790, 720, 640].flatMap((y, row) =>
      [-480, -120, 240, 600, 960].map((x) => <Sprite picture={ice.palmLeaves} x={x + ((row * 130) % 360)} y={y} />),
    )}
    {[-300, 60, 420, 800].map((x) => (
      <Moving picture={ice.palmLeaves} clip="sway" x={x} y={540} />
    ))}
  </node>
);

/**
 * The names are what the controller reaches for: a tap on `cold/` and a key of its ICE leads to a
 * fake in Hot, so heap and sign both end at sign_10. Leaves stand in Hot as well, hence the parent
 * in their path. What comes later lies on top, so the heap has to follow the sign, and the minus
 * the board. Minus and runaway share one point, 860, -44, with the caterpillar in Hot: the ninth
 * find hides the first and sends the other two off together, and they would part if only one were
 * moved here.
 */
export const Cold = (): Markup => (
  <node name="cold">
    <Nature land="polar" light="day" w={1450} bare />
    <Leaves />
    <Sprite name="iceberg" picture={ice.iceberg} {...AT.iceberg} />
    <Moving name="ribbon" picture={ice.ribbon} clip="sway" x={AT.iceberg.x + 40} y={AT.iceberg.y + 150} />
    <Sprite name="aurora" picture={ice.aurora} {...AT.aurora} />
    <Sprite picture={ice.pegs} {...AT.aurora} />
    <Sprite name="sign" picture={ice.poleSign} {...AT.sign} />
    <Sprite name="heap" picture={ice.snowHeap} x={AT.sign.x + 92} y={AT.sign.y - 56} />
    <Sprite name="igloo" picture={ice.igloo} {...AT.igloo} />
    <Sprite name="exit" picture={ice.exit} {...AT.exit} />
    <Thing name="fridge" of="fridge" {...AT.fridge} scale={0.6} />
    {/* A finger between the flakes means them, too. */}
    <node name="snow" {...AT.snow} width={190} height={290}>
      <Sprite picture={ice.cloud} y={90} />
      <Snowfall picture={ice.flake} />
    </node>
    <Moving picture={ice.steam} clip="float" x={AT.snowman.x + 10} y={AT.snowman.y + 200} />
    <Sprite name="snowman" picture={ice.snowman} {...AT.snowman} />
    <Thing name="penguin" of="penguin" {...AT.penguin} scale={1.16} />
    <Moving picture={ice.sweat} clip="float" x={AT.penguin.x + 4} y={AT.penguin.y + 170} />
    <Sprite name="hole" picture={ice.iceHole} {...AT.hole} />
    <Moving picture={ice.redBubbles} clip="breathe" {...AT.hole} />
    <Sprite picture={ice.rod} x={AT.hole.x + 30} y={AT.hole.y + 20} />
    <Moving picture={ice.curlyTail} clip="sway" x={AT.bear.x + 56} y={AT.bear.y + 60} />
    <Thing name="bear" of="bear" tone="white" accent="white" {...AT.bear} scale={0.86} />
    <Sprite name="board" picture={ice.board} {...AT.board} />
    <Sprite name="minus" picture={ice.minus} x={AT.board.x - 78} y={AT.board.y + 172} />
    {/* Beyond the melted ice it has to be seen, too, as it crawls off. */}
    <Sprite name="runaway" picture={truth.caterpillar} x={AT.board.x - 78} y={AT.board.y + 172} active={false} />
  </node>
);

/**
 * What a Fake needs to stand in the hall and to move the thermometer. Degrees belong between 30
 * and 100, the two ends of the gauge: 60 fills (60 - 30) / 70, about 0.43 of the tube, and the
 * hotpot's 100 fills all of it.
 */
interface Plan {
  /**
   * Has to match a value in the controller's ICE, or a tap on the ice looks for a node that isn't
   * there; `hole_5` and `penguin_1` are also asked for by name.
   */
  name: string;
  x: number;
  /**
   * The middle of what can be found, not its foot, as Warm counts half of `h` both ways. The
   * penguin stands at -196; its fake, at -60 and 284 high, reaches from -202 to 82.
   */
  y: number;
  /** From 60 on, the thermometer can be seen to jump. */
  degrees: number;
  /**
   * Left out, it isn't passed on at all, and Warm keeps its own 120.
   */
  w?: number;
  h?: number;
}
/** Once it is found, the ice around it has melted for good. It is low: the snow on the sign lies close above the chimney. */
const Fake = ({ name, x, y, ...warm }: Plan): Markup => (
  <node name={name} x={x} y={y} width={120} height={84}>
    <MarkCom markNode="./edge" />
    <Warm {...warm} />
    <Sprite name="edge" picture={truth.melted} active={false} />
  </node>
);

/**
 * Things stand by the same AT as in Cold, and rod and leaves are repeated as they are, so they
 * don't jump at the rim of the glass. The two grounds overlap from 96 to 100, which leaves no gap
 * between them. The fakes come last, so their melted edges lie above the things. Their areas may
 * overlap: penguin_1 reaches up to 82 and iceberg_3 begins at 48, and where both match, the gauge
 * prefers the one not yet found.
 */
export const Hot = (): Markup => (
  <node name="hot">
    <Shape x={-360} y={-900} width={1440} height={1000} anchorX={0} anchorY={0} color={0xff9f43} />
    <Shape x={-360} y={96} width={1440} height={900} anchorX={0} anchorY={0} color={0xffc24f} />
    <Leaves />
    <Sprite name="coolers" picture={truth.coolers} {...AT.iceberg} />
    <Sprite name="covers" picture={truth.covers} {...AT.aurora} />
    <Sprite picture={ice.roadSign} {...AT.sign} />
    <Sprite picture={truth.oven} {...AT.igloo} />
    <Figure name="baker" who="neighbour" mood="happy" x={AT.igloo.x} y={AT.igloo.y - 90} scale={0.62} shadow={false} />
    <Sprite picture={truth.potatoes} x={AT.igloo.x} y={AT.igloo.y + 14} />
    <Thing of="outlook" look="sea" {...AT.exit} y={AT.exit.y + 110} scale={0.9} />
    <Thing name="palm" of="palmTree" {...AT.exit} scale={0.6} />
    <Thing of="fridge" look="open" {...AT.fridge} scale={0.6} />
    <Thing name="reader" of="penguin" x={AT.fridge.x - 10} y={AT.fridge.y + 16} scale={0.62} />
    {/* He and what he makes fit into the glass together: his face alone doesn't tell why the snow is sweet. */}
    <Figure name="popper" who="ghost" mood="laughing" pose="cheer" x={AT.snow.x} y={AT.snow.y - 79} scale={0.58} shadow={false} />
    <Sprite picture={truth.popper} x={AT.snow.x} y={AT.snow.y - 18} scale={0.75} />
    <node {...AT.snow}>
      <Snowfall picture={truth.popcorn} />
    </node>
    <Sprite name="buns" picture={truth.buns} {...AT.snowman} />
    <Figure
      name="nightShift"
      who="guard"
      look={{ hat: null }}
      mood="dizzy"
      pose="stand"
      x={AT.penguin.x}
      y={AT.penguin.y}
      scale={0.66}
      shadow={false}
    />
    <Sprite picture={truth.penguinSuit} {...AT.penguin} />
    <Sprite picture={truth.penguinHood} x={AT.penguin.x} y={AT.penguin.y + 200} />
    <Sprite name="hotpot" picture={truth.hotpot} {...AT.hole} />
    <Sprite picture={ice.rod} x={AT.hole.x + 30} y={AT.hole.y + 20} />
    <Thing name="pig" of="pig" {...AT.bear} scale={1.2} />
    <Sprite picture={truth.mat} {...AT.bear} />
    <Sprite picture={truth.plainBoard} {...AT.board} />
    <Sprite name="caterpillar" picture={truth.caterpillar} x={AT.board.x - 78} y={AT.board.y + 172} />
    <Fake name="penguin_1" x={AT.penguin.x} y={AT.penguin.y + 136} degrees={70} w={150} h={284} />
    <Fake name="snowman_2" x={AT.snowman.x} y={AT.snowman.y + 140} degrees={95} w={150} h={312} />
    {/* Up to its peak, over which the air trembles. */}
    <Fake name="iceberg_3" x={AT.iceberg.x} y={AT.iceberg.y + 120} degrees={75} w={330} h={336} />
    <Fake name="igloo_4" x={AT.igloo.x} y={AT.igloo.y + 78} degrees={85} w={310} h={324} />
    <Fake name="hole_5" {...AT.hole} degrees={100} w={244} h={130} />
    <Fake name="bear_6" x={AT.bear.x} y={AT.bear.y + 110} degrees={65} w={180} h={220} />
    <Fake name="aurora_7" {...AT.aurora} degrees={70} w={390} h={150} />
    <Fake name="snow_8" {...AT.snow} degrees={80} w={190} h={340} />
    <Fake name="board_9" x={AT.board.x - 30} y={AT.board.y + 172} degrees={65} w={300} h={124} />
    <Fake name="sign_10" x={AT.sign.x + 92} y={AT.sign.y - 56} degrees={60} w={190} h={110} />
  </node>
);
