/*
 * Lays out the three pages on which the ladies try their new work, each a list of nodes in a 720
 * by 1800 frame. Shared parts supply the ground, the lady with her puff of smoke, and the tools
 * that are dragged to one given place. Many nodes start inactive and wait for a reaction to show
 * them. Their names are the contract: jobs.ts calls nodes such as nan_13 or geese, and drop
 * targets are full paths like map/pages/page_1/roadSign, so renaming or moving a node breaks
 * whatever refers to it.
 */
import { Figure, Prop, Thing, Within, Worn } from 'art/components';
import type { Actor } from 'art/troupe';
import { ClipPlayer, clip, type Markup, Mask, type NodeFields, Particles, type Picture, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { KeptFree } from 'kits/story/Speech';
import * as art from './drawings';

/**
 * The cloud has grown to 1.8 after 0.3 seconds and stays opaque until 0.4. The changes() reaction
 * in jobs.ts waits those same 0.3 seconds before it swaps the costume, so the swap is hidden
 * behind the cloud. Change these times together. The active track shows the node at 0 and puts it
 * away at 0.8.
 */
const puffs = clip({ active: { 0: true, 0.8: false }, scale: { 0: 0.3, 0.3: [1.8, 'quadOut'], 0.8: 2.2 }, opacity: { 0: 255, 0.4: 255, 0.8: 0 } });
/**
 * A zigzag: x swings from side to side while y goes from 30 at 0.5 seconds down to -34 at 1.1, so
 * the cloth rubs its way over the place.
 */
const wipes = clip(
  { x: { 0.2: -34, 0.5: [40, 'sineInOut'], 0.8: [-40, 'sineInOut'], 1.1: [30, 'sineInOut'], 1.4: 0 }, y: { 0.5: 30, 0.8: 0, 1.1: -34, 1.4: -10 } },
  { onTop: true },
);
/**
 * They fall, as the angle is -90. The fastest that lives longest covers 4 × 220 = 880 units, which
 * from y 500 ends near -380, a little below her feet; the slowest and shortest-lived gets 2 × 120
 * = 240.
 */
const PETALS = {
  amount: 40,
  streams: true,
  life: [2, 4],
  speed: [120, 220],
  angle: -90,
  spread: 30,
  area: [330, 10],
  size: [12, 22],
  spin: [-90, 90],
  colors: [0xffcd3f, 0xffe985],
} as const;
/** Of her feet. */
const STANDS = -300;

/** Whatever she wears, they stay. */
export const Hairpins = (): Markup => (
  <Sprite picture={art.pins} y={96}>
    <Worn on="fringe" />
  </Sprite>
);
/**
 * The caller's props are spread first, so a name or active gets through, but size and y are fixed
 * here and win over whatever is passed.
 */
export const TopHat = (place: NodeFields): Markup => (
  <Prop {...place} of="top-hat" size={116} y={112}>
    <Worn on="fringe" />
  </Prop>
);
/** All of the page that is seen above the counter. */
const SEEN = [
  { x: -360, y: -370 },
  { x: 360, y: -370 },
  { x: 360, y: 900 },
  { x: -360, y: 900 },
];
/**
 * A drop target for the pieces on the counter, beside the lady herself: scene.tsx refers to it as
 * ground_1 to ground_3. The outline ends at y -370 and the counter begins at -392, so a piece let
 * go over the counter is not inside it.
 */
const Ground = ({ no, picture }: { no: number; picture: Picture }): Markup => (
  <Sprite name={`ground_${no}`} picture={picture}>
    <Outline corners={SEEN} />
  </Sprite>
);
/**
 * The cloud is a sibling of the figure, not a child, so what a clip does to role_1 to role_3 is
 * not done to the cloud as well. Both share x -40; if she is moved, it has to move too.
 */
const Lady = ({ no, who, children }: { no: number; who: Actor; children?: Markup }): Markup => [
  <Figure name={`role_${no}`} who={who} costume="palace" x={-40} y={STANDS} scale={1.16}>
    <Hairpins />
    {children}
  </Figure>,
  <Sprite name={`bomb_${no}`} picture={art.puff} x={-40} y={-80} active={false}>
    <ClipPlayer clips={{ puffs }} />
  </Sprite>,
];
/** The emperor comes by with fewer servants each time. */
const Emperor = ({ no, y = STANDS, children }: { no: number; y?: number; children?: Markup }): Markup => (
  <node name={`fin_${no}`} x={206} y={y} active={false}>
    <Figure name={`emperor_${no}`} who="father" costume="emperor" facing="left" mood="shocked" scale={1.1}>
      {children}
    </Figure>
  </node>
);
/** What `isSwung` has struck as soon as it is there, wherever the finger is lifted in the end. */
const Tool = ({
  onto,
  not,
  isSwung = false,
  children,
  ...place
}: NodeFields & { onto: string; not?: string; isSwung?: boolean; children: Markup }): Markup => (
  <node {...place} width={110} height={110}>
    <Draggable onto={[onto]} refusedBy={not ? [not] : []} isEager={isSwung} misses="home" />
    {children}
  </node>
);

/**
 * The ox is part of jam, so it shakes along with the sedan chairs in job 13, yet has a name of its
 * own to be tapped by. The geese stand at 90, 152 and 214, as their group starts at x -60; job 14
 * slides the group to 20, which puts them at 170, 232 and 294, right of the cone at 110.
 */
const Crossing = (): Markup => [
  <Ground no={1} picture={art.crossing} />,
  // What is written above the gate.
  <node y={181} width={140} height={50}>
    <KeptFree />
  </node>,
  <node name="jam">
    <Thing of="sedanChair" x={-230} y={-130} scale={0.5} />
    <Thing of="sedanChair" look="bridal" x={214} y={-120} scale={0.5} />
    <Prop name="ox" of="ox" size={120} x={120} y={-150} />
  </node>,
  <Thing name="nan_13" of="trafficLight" look="red" x={240} y={-230} scale={0.9} active={false} />,
  <node name="roadSign" x={-256} y={-214}>
    <Sprite picture={art.sign} />
    <Sprite name="xue" picture={art.mud} />
  </node>,
  <Lady no={1} who="neighbour">
    <Thing name="nan_11" of="whistle" look="blown" scale={0.34} x={20} y={20} active={false}>
      <Worn on="face" />
    </Thing>
  </Lady>,
  <Emperor no={1}>
    <Prop of="umbrella" size={150}>
      <Worn on="thingL" />
    </Prop>
    <Sprite picture={art.gong}>
      <Worn on="thingR" />
      <Sprite name="fine" picture={art.fine} y={-64} angle={8} active={false} />
    </Sprite>
  </Emperor>,
  <node name="geese" x={-60}>
    {[0, 1, 2].map((i) => (
      <Prop of="goose" size={84} x={150 + i * 62} y={-330 - (i % 2) * 14} />
    ))}
  </node>,
  <node name="nan_14" active={false}>
    {[-250, -160, 110, 290].map((x) => (
      <Thing of="cone" x={x} y={-350} scale={0.8} />
    ))}
  </node>,
  <Tool name="handkerchief" onto="map/pages/page_1/roadSign" not="map/pages/page_1/role_1" x={-284} y={-310}>
    <Thing of="handkerchief" look="clean" scale={0.8} />
    <ClipPlayer clips={{ wipes }} />
  </Tool>,
];

/**
 * The bulge, the cracked wall and the jade in zuozi all lie at 206, 40, so one can take the place
 * of another without a jump. The emperor is written out here because he has to sit Within the low
 * wall, but he keeps the names fin_2 and emperor_2 that Emperor would give.
 */
const Site = (): Markup => [
  <Ground no={2} picture={art.site} />,
  <Thing name="lamp" of="chandelier" x={60} y={470} scale={0.8} />,
  <Thing of="throne" x={-150} y={-120} scale={0.8}>
    <Thing of="lunchBox" look="full" y={90} scale={0.7} />
  </Thing>,
  <Sprite name="nan_23" picture={art.pinkPillar} x={-312} y={0} active={false} />,
  <node name="bulge" x={206} y={40} width={180} height={210}>
    <Sprite picture={art.bulge} />
  </node>,
  <node name="wall" x={206} y={40} scale={1.5} active={false}>
    <Sprite picture={art.crack} />
  </node>,
  <Sprite name="nan_21" picture={art.easel} x={-262} y={-210} active={false} />,
  <Lady no={2} who="mother">
    <Thing name="nan_22" of="drill" look="running" y={-30} scale={0.9} active={false}>
      <Worn on="thingR" />
    </Thing>
    <Sprite name="nan_25" picture={art.worn} active={false}>
      <Worn on="handL" />
    </Sprite>
  </Lady>,
  // On the left: on the right a thumb comes down to turn the page.
  <Tool name="hammer" onto="map/pages/page_2/bulge" not="map/pages/page_2/role_2" isSwung x={-220} y={-300}>
    <Prop of="hammer" size={110} isCentred />
  </Tool>,
  <Tool name="zuozi" onto="map/pages/page_2/role_2" x={206} y={40} active={false}>
    <Sprite picture={art.jade} />
  </Tool>,
  // He looks in where the wall was, and has brought his own stool.
  <node name="fin_2" x={206} y={-96} active={false}>
    <Thing of="lowWall" scale={0.66}>
      <Within>
        <Figure name="emperor_2" who="father" costume="emperor" facing="left" mood="shocked" y={-150} scale={1.3}>
          <Thing of="stool" y={-40} scale={0.8}>
            <Worn on="thingL" />
          </Thing>
        </Figure>
      </Within>
    </Thing>
  </node>,
];

/**
 * The card and the gold leaf name each other as targets, so either can be pulled to the other. The
 * goldMulberry node waits hidden almost where the card lies. The assistant is inside nan_31, so he
 * cannot be seen before that node is active, although job 33 has him nod as well.
 */
const Show = (): Markup => [
  <Ground no={3} picture={art.stage} />,
  <Sprite name="nan_33" picture={art.beam} x={-40} y={-230} active={false} />,
  <Sprite name="nan_32" picture={art.cloths} y={80} active={false} />,
  <node name="nan_31" x={-254} y={-300} active={false}>
    <Thing name="assistant" of="magicHat" look="rabbit" />
  </node>,
  <Lady no={3} who="heroine">
    <TopHat name="topHat" active={false} />
  </Lady>,
  <Thing of="table" x={214} y={-330} scale={0.62} />,
  <node name="monkeyCard" x={180} y={-160} width={120} height={160}>
    <Sprite picture={art.card} />
    <Draggable isSecret liftSound="" onto={['map/pages/page_3/goldLeaf']} misses="home" />
  </node>,
  <Tool name="goldLeaf" onto="map/pages/page_3/monkeyCard" not="map/pages/page_3/role_3" x={282} y={-180}>
    <Sprite picture={art.leaf} />
  </Tool>,
  <Tool name="goldMulberry" onto="map/pages/page_3/role_3" x={184} y={-180} active={false}>
    <Sprite picture={art.peach} />
  </Tool>,
  <Particles name="petals" of={PETALS} y={500} active={false} />,
  // Before the table.
  <Emperor no={3} y={STANDS - 30}>
    <Sprite picture={art.form} scale={0.7}>
      <Worn on="thingL" />
    </Sprite>
  </Emperor>,
];

/**
 * The order of this array sets the page numbers: index 0 becomes page_1, matching pageOf() in
 * jobs.ts, which gives 0 for the ids 11 to 15.
 */
export const Pages = (): Markup =>
  [Crossing, Site, Show].map((Page, i) => (
    <node name={`page_${i + 1}`} width={720} height={1800}>
      <Mask />
      <Page />
      <Sprite name={`dd_${i + 1}`} picture={art.stamp} x={-250} y={330} angle={-12} active={false} />
    </node>
  ));
