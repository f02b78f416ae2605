/** The garden, before and after the dog's pay day. */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { lines } from './lines';
import { agent, employed, served } from './reactions';

/** His wish, the paw that he holds out, his tail and what he carries; the kennel behind him is somebody else's. */
const ALL_OF_HIM = [
  { x: -12, y: 292 },
  { x: 94, y: 292 },
  { x: 94, y: 218 },
  { x: 62, y: 206 },
  { x: 62, y: 166 },
  { x: 98, y: 166 },
  { x: 98, y: 14 },
  { x: 62, y: -12 },
  { x: -102, y: -22 },
  { x: -102, y: 50 },
  { x: -64, y: 56 },
  { x: -64, y: 210 },
] as const;

/**
 * His x of -110 must equal HOME in the reactions, or he would come back from work to another spot.
 * What he wears and carries sits inside the manager, so it can't show before the first turn
 * switches to that look. Those sprites are found by name, the wishes by index, with only the first
 * active.
 */
export const Dog = (): Markup => (
  <node name="dog" x={-110} y={-268} scale={1.4}>
    <LevelTargetItem turns={served} />
    <Outline corners={ALL_OF_HIM} />
    <node name="dogs">
      <ClipPlayer usual="breathe" auto />
      <Thing name="pet" of="dog" look="sits" />
      <node name="manager" active={false}>
        <Sprite picture={art.manager} />
        <Sprite name="tie" picture={art.tie} y={92} active={false} />
        <Sprite name="pass" picture={art.pass} x={16} y={66} scale={0.8} active={false} />
        <Sprite name="shades" picture={art.shades} y={140} active={false} />
        <Sprite name="briefcase" picture={art.briefcase} x={-56} y={16} active={false} />
        <Sprite name="bone" picture={art.bone} x={-62} y={48} active={false} />
        <Sprite name="wages" picture={art.wages} x={-92} y={-16} active={false} />
      </node>
    </node>
    <node name="wish" x={34} y={236} scale={0.7}>
      <ClipPlayer usual="float" auto />
      {art.wishes.map((picture, i) => (
        <Sprite picture={picture} active={!i} />
      ))}
    </node>
    <node name="rect" y={145} width={110} height={290} />
  </node>
);

/**
 * Locked until pay day, when the controller makes it interactable. Counted from its place at (2,
 * -120), the corners span x -200 to 102 and y -296 to 26, which takes in the dog's spot at (-110,
 * -268). The office plate belongs to the old kennel and goes when the villa replaces it.
 */
export const Kennel = (): Markup => (
  <Target
    name="kennel"
    x={2}
    y={-120}
    // What its owner is given goes into it, too.
    reaches={[
      { x: -202, y: -176 },
      { x: 100, y: -176 },
      { x: 100, y: 146 },
      { x: -202, y: 146 },
    ]}
    locked
    sound="lv509_14_build"
    says={['father', lines.kennel]}
    before={
      <>
        <Thing of="kennel" look="old" scale={1.2} />
        <Sprite name="office" picture={art.office} y={116} active={false} />
      </>
    }
    after={<Sprite picture={art.villa} />}
  />
);

/** He sleeps between two trees, until there is money in it. */
export const Father = (): Markup => (
  <node name="hammock" x={204} y={132} scale={1.14}>
    <Sprite picture={art.hammockBack} scale={0.74} />
    <Sprite name="towel" picture={art.towel} y={-12} active={false} />
    <Sprite name="pillow" picture={art.pillow} x={-112} y={2} angle={-24} />
    <Figure name="father" who="father" costume="pyjamas" pose="lie" mood="asleep" x={6} y={-12} scale={0.56}>
      <LevelTargetItem interactable={false} does={employed} />
      {/* From his hair to his toes. */}
      <node name="rect" x={-34} y={76} width={508} height={186} />
    </Figure>
    <Sprite name="toes" picture={art.toes} x={96} y={-14} />
    <Sprite picture={art.hammock} scale={0.74} />
  </node>
);

/**
 * The place for her words is a sibling of the figure, not a child, so her scale of 0.74 doesn't
 * apply to it. Until pay day she takes nothing, and a note offered to her gets the answer for
 * mother in the refusals.
 */
export const Mother = (): Markup => (
  <>
    <Figure name="mother" who="mother" mood="angry" pose="point" facing="left" x={246} y={-446} scale={0.74}>
      <LevelTargetItem interactable={false} does={agent} />
      {/* On the empty bar they would be the bowl's. */}
      <BubbleAt place="herWords" />
    </Figure>
    <node name="herWords" x={246} y={-190} />
  </>
);

/**
 * From (72, -420) the corners span x -142 to 182 and y -450 to -310. Pay day sends the cat to
 * (-84, -440), inside that area; if either moves, check that this still holds.
 */
export const Bowl = (): Markup => (
  <Target
    name="bowl"
    x={72}
    y={-420}
    // What is spent on the cat beside it is for the table, too.
    reaches={[
      { x: -214, y: -30 },
      { x: 110, y: -30 },
      { x: 110, y: 110 },
      { x: -214, y: 110 },
    ]}
    locked
    how="fill"
    sound="lv306_beauty"
    says={['mother', lines.bowl]}
    before={<Sprite picture={art.crumbs} />}
    after={<Sprite picture={art.dinner} />}
  />
);

/**
 * It shares the gate's x of -275 and stands at y 210, level with the knobs on the posts, which
 * reach 48 + 169 = 217. Both looks use the same board, so only the writing changes.
 */
export const Sign = (): Markup => (
  <Target
    name="sign"
    x={-275}
    y={210}
    locked
    how="fill"
    sound="300_ef_paper"
    says={['mother', lines.sign]}
    before={<Sprite picture={art.fathersHome} />}
    after={<Sprite picture={art.dogsHome} />}
  />
);
