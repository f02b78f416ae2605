/*
 * Lays out the classroom, its props, the cast and both endings as one tree under LevelRoot. The
 * names are what the reactions address, by themselves or as a path such as crow1/bird/halo, so
 * nesting matters as much as spelling. Later siblings lie over earlier ones: the sash has to
 * follow the scarecrow it hides, and each desk the figure that sits at it. Nodes with
 * active={false} wait for a cue to show them. Guises hold the other poses of a figure, which a cue
 * picks by key through its look.
 */
import { Figure, Prop, Room, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { type Markup, Particles, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_630_16 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Caught, Escaped } from './ending';
import { Lesson } from './Lesson';
import { CHALK, HER_SHAPE, ROBE } from './people';

/**
 * The crows sit at x 30, 120 and 210. What moves is the inner bird node: when a crow is fed, that
 * one flies off and is hidden with all it carries, while the outer node and its rect stay where
 * they are. The rect is 92 wide at a spacing of 90, so neighbours overlap by 2 and leave no gap.
 * The three foods in the beak must keep the names cake, seed and ham, for MEALS maps the dragged
 * items to them.
 */
const Crow = ({ i }: { i: number }): Markup => (
  <node name={`crow${i}`} x={30 + i * 90} y={400}>
    <node name="bird">
      <Thing name="crow" of="crow" look="sits" scale={0.56} />
      <Sprite name="armband" picture={art.armband} x={2} y={26} scale={0.72} />
      <Sprite name="halo" picture={art.halo} x={18} y={94} scale={0.6} active={false} />
      <Prop name="note" of="memo" size={58} x={-40} y={10} active={false} />
      <node name="beak" x={40} y={44}>
        <Thing name="cake" of="cake" y={-18} scale={0.36} active={false} />
        <Sprite name="seed" picture={art.seed} scale={0.5} active={false} />
        <Prop name="ham" of="meat-on-bone" size={62} isCentred active={false} />
      </node>
    </node>
    <node name="rect" y={40} width={92} height={96} />
  </node>
);
/** What everybody does when the chalk squeaks, and when she looks. */
const angel = { mood: 'happy', pose: 'sitHug', look: { hat: 'halo' } } as const;
/**
 * Shared by the girl and the father. The constant's name is also its key in Guises, so renaming it
 * means renaming the look in the cues too.
 */
const warned = { mood: 'shocked', pose: 'sitGasp' } as const;
/**
 * Pairs are ranges from lowest to highest. They belong to the bangs node, which stays inactive
 * until the firecrackers go off.
 */
const sparks = { amount: 26, life: [0.4, 0.9], speed: [180, 460], spread: 180, size: [12, 30], picture: art.spark } as const;
/**
 * Paper clips for the moment the chain is cut. The negative pull draws them down, as y grows
 * upward in the scene, and the spin range runs through zero so that they tumble both ways.
 */
const flying = {
  amount: 12,
  life: [0.5, 0.9],
  speed: [200, 380],
  angle: 90,
  spread: 90,
  pull: -900,
  size: [26, 34],
  spin: [-300, 300],
  picture: art.paperClip,
} as const;

/**
 * The sums start with fillRange 0, so the board is blank until Lesson fills them by name. The
 * first is at y 330 and the others follow from 372 - i * 54, at 318, 264 and 210. The open
 * pamphlet is a child of a node at (150, -552), so its offset of (-150, 560) brings it to (0, 8),
 * about the middle of the screen; moving the folded note means changing that offset as well. The
 * tape comes after the girl and her desk, to lie over both. The endings come last and cover
 * everything.
 */
export const scene = (
  <LevelRoot name="630_lv_16" panel="630_16">
    <LevelCtrl />
    <Room name="hut" wall="panels" tone="walnut" floor="planks" floorTone="violet" light="evening" carpet={null} y={160} />
    <Thing name="board" of="blackboard" look="blank" x={118} y={292} w={484} h={224} />
    <Sprite picture={art.glowGreen} x={-60} y={110} />
    <Thing name="cauldron" of="cauldron" x={-52} y={14} scale={0.8} />
    <Thing name="fridge" of="fridge" x={-296} y={-116} scale={0.7} />
    <Thing name="safedoor" of="safe" x={-176} y={-124} scale={0.88} />
    {/* Where a hand pushes it to. */}
    <node name="above" x={-250} y={440} width={10} height={10} />
    <node name="window" x={-250} y={300}>
      <Sprite picture={art.outside} />
      <Thing name="scarecrow" of="scarecrow" look="alone" y={-122} scale={0.7}>
        <Sprite picture={art.headmaster} y={118} />
        <Prop name="crackers" of="firecracker" size={112} x={40} y={70} />
      </Thing>
      <Sprite name="sash" picture={art.sash} />
      <Sprite name="breath" picture={art.sadBreath} active={false} />
      <Sprite picture={art.frame} />
    </node>
    <Thing of="stool" x={128} y={-150} scale={0.92} />
    <Prop of="spider-web" size={190} x={-270} y={690} />
    <Prop of="bat" size={110} x={60} y={720} />
    <Prop of="bat" size={80} x={230} y={670} />
    {art.sums.map((picture, i) => (
      <Sprite name={`sum${i}`} picture={picture} kind="filled" fillRange={0} x={50} y={i ? 372 - i * 54 : 330} />
    ))}
    {[0, 1, 2].map((i) => (
      <Crow i={i} />
    ))}
    <Sprite name="stare" picture={art.stare} x={118} y={236} active={false} />
    <Figure name="villain" who="teacher" costume="sage" look={{ ...ROBE, hold: { L: CHALK } }} view="back" pose="wave" x={0} y={-50} scale={0.96}>
      <Lesson lines={['sum0', 'sum1', 'sum2', 'sum3']} />
      <Outline corners={HER_SHAPE} />
      <Guises
        of={{
          listens: { pose: 'hips' },
          looks: { view: 'front', pose: 'hips', mood: 'furious' },
          pleased: { view: 'front', pose: 'plead', mood: 'love' },
        }}
      />
      <Thing of="wizardHat" y={78} scale={0.95}>
        <Worn />
      </Thing>
      <Sprite name="alert" picture={art.alert} x={96} y={330} active={false} />
    </Figure>
    <Figure name="father" who="father" mood="crying" pose="sit" x={252} y={-236} scale={0.96}>
      <Guises of={{ angel, warned, free: { mood: 'laughing', pose: 'sitCheer' } }} />
    </Figure>
    <Thing of="schoolDesk" x={252} y={-286} scale={1.04} />
    <node name="chains" x={252} y={-126}>
      <Sprite picture={art.chain} />
      {/* With whoever is tied by it, and the desk he is tied to: pliers are held out to his face as well. */}
      <node name="rect" y={26} width={220} height={390} />
    </node>
    <Figure name="main" who="girl" mood="cheeky" pose="sit" x={-20} y={-340} scale={1.12}>
      <Guises of={{ angel, warned }} />
    </Figure>
    <Thing of="schoolDesk" x={-20} y={-392} scale={1.12} />
    <Sprite name="tape" picture={art.strip} x={-20} y={-326} />
    <node name="clips" x={252} y={-120} active={false}>
      <Particles of={flying} />
    </node>
    <node name="bangs" x={-240} y={270} active={false}>
      <Particles of={sparks} />
    </node>
    <Sprite name="zeros" picture={art.zeros} x={-20} y={-412} active={false} />
    <node name="lollies" x={-196} y={-70} active={false}>
      {[-30, 0, 30].map((x) => (
        <Prop of="lollipop" size={50} isCentred x={x} />
      ))}
    </node>
    <node name="items">
      <Thing name="dangao" of="cake" x={-284} y={-590} scale={0.8} />
      <Thing name="fuzhou" of="talisman" look="fresh" x={-176} y={-540} scale={0.6} />
      <Thing name="pilers" of="pliers" x={-70} y={-596} scale={0.95} />
      <Prop name="yaoshi" of="old-key" size={100} x={50} y={-590} />
      <Thing name="lighter" of="lighter" x={-196} y={178} scale={0.8} />
      <Sprite name="niaoshi" picture={art.seed} x={-184} y={-60} active={false} />
      <Prop name="huotuirou" of="meat-on-bone" size={84} x={-296} y={-60} active={false} />
      <Sprite name="meigongdao" picture={art.cutter} x={116} y={-60} active={false} />
    </node>
    <node name="pamphlet" x={150} y={-552}>
      <Sprite name="open" picture={art.rules} x={-150} y={560} active={false}>
        {/* A tap beside it folds it up as well: what happens behind it can't be seen. */}
        <node name="beside" width={1080} height={1800} />
      </Sprite>
      <Sprite name="folded" picture={art.folded} />
    </node>
    <Sprite name="guide" picture={art.looking} x={-176} y={-482} scale={0.82} />
    <CaptionButton name="button" caption="放学" tone="green" x={-26} y={-552} w={210} active={false} />
    <Caught />
    <Escaped />
  </LevelRoot>
);
