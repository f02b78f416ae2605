/*
 * Builds one screen of small samples, each showing a way of drawing: sprites and their fills,
 * labels, masks, shapes, particles, trails and stacking order. The pictures are SVG text held in
 * the code, and several samples share them. `Show` puts a sample on a named square, `things` lists
 * the samples, and `scene` lays that list out as a grid. Four small components bring samples to
 * life by working on their own node: one starts a tween, one cuts a mask once at the start, and
 * two change a label or a mask at each update.
 */
import { Component, Label, type Markup, Mask, Particles, type Picture, RichText, Shape, type Spray, Sprite, Trail, tween } from 'engine';

/**
 * The frame is centred on the origin, so the SVG must be drawn around 0,0 and angles and mirroring
 * turn it about its middle. Names must differ, because drawn pictures are kept by name and scale.
 */
const picture = (name: string, w: number, h: number, svg: string): Picture => ({
  name: `demo ${name}`,
  frame: { x: -w / 2, y: -h / 2, w, h },
  svg: () => svg,
});

/**
 * The tick is lopsided, so a turned or mirrored badge can be told from a plain one. The circle
 * reaches 56 plus half its stroke, 59, and stays inside the 60 of the frame.
 */
const badge = picture(
  'badge',
  120,
  120,
  '<defs><linearGradient id="a" x2="0" y2="1"><stop stop-color="#ffd85a"/><stop offset="1" stop-color="#ff8a3c"/></linearGradient></defs><circle r="56" fill="url(#a)" stroke="#7a3b12" stroke-width="6"/><path d="M-24 -4 L-6 16 L28 -22" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>',
);
const sea = picture(
  'sea',
  120,
  120,
  '<defs><linearGradient id="a" x2="0" y2="1"><stop stop-color="#7fd6ff"/><stop offset="1" stop-color="#2f6fd0"/></linearGradient></defs><rect x="-57" y="-57" width="114" height="114" rx="24" fill="url(#a)" stroke="#173a75" stroke-width="6"/>',
);
/**
 * The corners and red dots lie within the outer 30 units, which is what the sliced sample passes
 * as `borders`. The dots end 26 units from the edge, so stretching the middle leaves them round.
 */
const panel = picture(
  'panel',
  90,
  90,
  '<rect x="-42" y="-42" width="84" height="84" rx="24" fill="#fff6e0" stroke="#6b4a2b" stroke-width="6"/><circle cx="-24" cy="-24" r="5" fill="#e0584a"/><circle cx="24" cy="-24" r="5" fill="#e0584a"/><circle cx="-24" cy="24" r="5" fill="#e0584a"/><circle cx="24" cy="24" r="5" fill="#e0584a"/>',
);
/**
 * The colour runs right to the frame without an outline, so that copies set 60 apart meet edge to
 * edge and a gap between them would show.
 */
const tile = picture(
  'tile',
  60,
  60,
  '<rect x="-30" y="-30" width="60" height="60" fill="#8fd6a8"/><path d="M-30 -30H0V0H-30zM0 0H30V30H0z" fill="#5fb684"/>',
);

const smoke: Spray = {
  amount: 14,
  streams: true,
  life: [1, 1.6],
  speed: [60, 110],
  spread: 14,
  size: [18, 30],
  grows: 2.4,
  colors: [0xffffff, 0xe2dcf0, 0xcfc6e6],
};
/**
 * The paper is white so that the tints in `colors` show as they are, and oblong so that its spin
 * can be seen.
 */
const burst: Spray = {
  amount: 60,
  life: [1.2, 2.4],
  speed: [120, 420],
  pull: -500,
  drag: 1.5,
  size: [10, 26],
  spin: [-180, 180],
  colors: [0xff5a6e, 0xffcd3f, 0x63d471, 0x5aa9ff],
  picture: picture('paper', 20, 12, '<rect x="-10" y="-6" width="20" height="12" rx="3" fill="#fff"/>'),
};

/** Goes round and round. */
class Circling extends Component {
  override start() {
    const { node } = this;
    // The resting place is read once, before the tween moves the node; every later position is
    // counted from it, so rounds don't add up to a drift.
    const { x, y } = node;
    tween(node).forever((t) =>
      t.run(1.2, (k) => {
        // The height swings twice for each swing sideways, which gives a lying figure of eight: k
        // = 0 is 70 to the right, k = 0.25 is back in the middle. k = 1 equals k = 0, so rounds
        // join without a jump.
        node.position = { x: x + 70 * Math.cos(k * 2 * Math.PI), y: y + 40 * Math.sin(k * 4 * Math.PI) };
      }),
    );
  }
}
class Counter extends Component {
  private count = 0;
  override update() {
    // Counts updates, not seconds. A step of 37 changes the last digit each time: 37, 74, 111.
    this.count += 37;
    this.node.the(Label).text = `${this.count}`;
  }
}
/** Cuts holes while the game runs. */
class Holes extends Component {
  /**
   * Two samples use these same holes: a plain mask shows the picture only inside them, an inverted
   * one everywhere else.
   */
  override start() {
    this.node
      .the(Mask)
      .clear()
      .circle(-30, 10, 34)
      .rectangle(10, -40, 34, 34)
      .polygon([
        { x: 20, y: 10 },
        { x: 54, y: 10 },
        { x: 37, y: 52 },
      ]);
  }
}
/** Wipes a picture clean, as a finger does. */
class Wiping extends Component {
  private age = 0;
  override update(seconds: number) {
    const way = (age: number) => ({ x: 52 * Math.sin(age * 9), y: 60 - age * 40 });
    // Each stroke starts where the last one ended, whatever the frame rate, because `age` grows
    // only afterwards. The height falls from 60 to -60 in 3 seconds, the full badge, and then no
    // more strokes are added to the mask.
    if (this.age < 3) this.node.the(Mask).stroke(way(this.age), way(this.age + seconds), 9);
    this.age += seconds;
  }
}

/**
 * The square of a sample is 200 wide, which leaves 16 between neighbours.
 */
const cell = 216;
/** One thing with its name below it. */
const Show = ({ name, children }: { name: string; children?: Markup }): Markup => (
  <node name={name}>
    <Shape width={200} height={200} radius={20} color={0x4a3866} />
    <Label text={name} y={-84} size={22} color={0xcfc2ea} />
    <node name="thing" y={14}>
      {children}
    </node>
  </node>
);

/**
 * The order here is the place in the grid, so a sample put in the middle shifts all that follow.
 * In "wiped" the sea lies under the badge, and the inverted mask uncovers it stroke by stroke.
 */
const things = [
  <Show name="simple">
    <Sprite picture={badge} />
  </Show>,
  <Show name="tint, angle">
    <Sprite picture={badge} color={0x88ff88} angle={25} />
  </Show>,
  <Show name="mirrored">
    <Sprite picture={badge} scaleX={-1} opacity={140} />
  </Show>,
  <Show name="filled left">
    <Sprite picture={sea} kind="filled" fillFrom="left" fillRange={0.6} />
  </Show>,
  <Show name="filled bottom">
    <Sprite picture={sea} kind="filled" fillFrom="bottom" fillStart={1} fillRange={-0.4} />
  </Show>,
  <Show name="around">
    <Sprite picture={sea} kind="filled" fillFrom="around" fillStart={0.25} fillRange={-0.7} />
  </Show>,
  <Show name="sliced">
    <Sprite picture={panel} kind="sliced" borders={[30, 30, 30, 30]} keepsSize width={180} height={110} />
  </Show>,
  <Show name="tiled">
    <Sprite picture={tile} kind="tiled" keepsSize width={170} height={110} />
  </Show>,
  <Show name="label">
    <Label text="你好，Good!" size={34} color={0xffffff} />
  </Show>,
  <Show name="outline">
    <Label text="通关啦" size={50} color={0xffd84a} outline={0x8a3b12} />
  </Show>,
  <Show name="wrapping">
    <Label text="豆豆把最后一块饼干藏在了沙发下面。" size={24} fit="wrap" width={180} color={0xffffff} />
  </Show>,
  <Show name="shrinking">
    <Label text="很长很长很长很长很长的名字" size={40} fit="shrink" width={180} height={40} color={0xffffff} />
  </Show>,
  <Show name="rich text">
    <RichText text={'是<color=#ff8a7a>豆豆</color>还是\n<color=#7ad0ff>小<color=#ffe06a>黑</color>狗</color>？'} size={34} color={0xffffff} />
  </Show>,
  <Show name="counter">
    <Label text="0" size={44} color={0xa8f0b8} outline={0x1f5a36}>
      <Counter />
    </Label>
  </Show>,
  <Show name="mask">
    <node width={120} height={90} angle={10}>
      <Mask />
      <Sprite picture={sea} scale={1.4} x={30} />
      <Sprite picture={badge} x={-30} />
    </node>
  </Show>,
  <Show name="drawn mask">
    <node>
      <Mask by="forms" />
      <Holes />
      <Sprite picture={sea} />
    </node>
  </Show>,
  <Show name="inverted">
    <node>
      <Mask by="forms" inverted />
      <Holes />
      <Sprite picture={sea} />
    </node>
  </Show>,
  <Show name="wiped">
    <Sprite picture={sea} />
    <node>
      <Mask by="forms" inverted />
      <Wiping />
      <Sprite picture={badge} />
    </node>
  </Show>,
  <Show name="masks in masks">
    <node width={100} height={100}>
      <Mask />
      <node>
        <Mask by="forms" inverted />
        <Holes />
        <Sprite picture={sea} />
        <node width={70} height={200}>
          <Mask />
          <Sprite picture={badge} />
        </node>
      </node>
    </node>
  </Show>,
  <Show name="shapes">
    <Shape width={80} height={60} radius={16} x={-50} y={30} color={0xff7a8a} angle={12} />
    <Shape kind="ellipse" width={70} height={70} x={45} y={35} color={0x5ad0a0} />
    <Shape
      kind="polygon"
      y={-30}
      color={0xffd05a}
      points={[
        { x: -60, y: -20 },
        { x: 60, y: -20 },
        { x: 30, y: 20 },
        { x: 0, y: -5 },
        { x: -30, y: 20 },
      ]}
    />
  </Show>,
  <Show name="lines">
    <Shape
      kind="line"
      color={0x7ad0ff}
      thickness={14}
      opacity={150}
      points={[
        { x: -70, y: -40 },
        { x: -40, y: 40 },
        { x: -10, y: -40 },
        { x: 30, y: -40 },
        { x: 30, y: 30 },
      ]}
    />
    <Shape
      kind="line"
      x={70}
      color={0xffd05a}
      thickness={5}
      points={Array.from({ length: 40 }, (_, i) => ({ x: 12 * Math.sin(i / 4), y: 50 - i * 2.5 }))}
    />
  </Show>,
  <Show name="stream">
    <Particles of={smoke} y={-50} />
  </Show>,
  <Show name="burst">
    <Particles of={burst} />
  </Show>,
  <Show name="trail">
    <node>
      <Circling />
      <Trail color={0xffe06a} />
      <Sprite picture={badge} scale={0.25} />
    </node>
  </Show>,
  <Show name="z order">
    <Sprite picture={sea} x={-24} zIndex={1} />
    <Sprite picture={badge} x={24} />
  </Show>,
  <Show name="edges">
    <Sprite picture={tile} x={-30} y={30} />
    <Sprite picture={tile} x={30} y={30} />
    <Sprite picture={tile} x={-30} y={-30} />
    <Sprite picture={tile} x={30} y={-30} />
  </Show>,
  <Show name="small, large">
    <Sprite picture={badge} scale={0.3} x={-60} />
    <Sprite picture={badge} scale={1.1} x={26} />
  </Show>,
];

/**
 * Five to a row, from the top left. Steps and samples shrink by the same 2/3, so the gaps keep
 * their proportion: a step is 144. Sample 7 is in column 2 and row 1, at x = 0 and y = 2 * 144 -
 * 60 = 228.
 */
export const scene = (
  <node name="drawing">
    {things.map((thing, i) => (
      <node name={`cell${i}`} x={((i % 5) - 2) * cell * (2 / 3)} y={(3 - Math.floor(i / 5)) * cell * (2 / 3) - 60} scale={2 / 3}>
        {thing}
      </node>
    ))}
  </node>
);
