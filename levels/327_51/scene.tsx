/*
 * Builds the whole level as one tree of nodes, from the yard up to the ending that waits inactive.
 * The people and lines of TREES become numbered nodes, one group for each tree, and the controller
 * gets the names of the nodes it works with as plain strings. Reactions find the boy, the boss,
 * the avalanche and the thoughts by name as well, so a name changed here must be changed there.
 */
import { Figure, Nature } from 'art/components';
import { ClipPlayer, Layout, type Markup, Particles, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_327_51 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Payday } from './ending';
import { Family as FamilyOf } from './Family';
import { Lantern } from './Lantern';
import { Sight } from './Sight';
import { TREES, type Tree } from './trees';

/** From the eaves, wherever they are. */
const UP = 900;

/**
 * Draws one tie as a string. The start is given twice, to the picture and as the place of its
 * sprite, and the two have to agree.
 */
const Tied = ({ tree: { people }, from, to, is }: { tree: Tree } & Tree['lines'][number][number]): Markup => {
  // A single number and a pair both become a list, so b is there only for a tie that starts
  // between two people.
  const [a, b] = [from].flat().map((id) => people[id]);
  const end = people[to];
  // A number that fits nobody draws nothing instead of failing.
  if (!a || !end) return null;
  // Starts halfway between the two and 18 below the first, so both should hang equally high. With
  // parents at x -90 and 90, y 75, it runs from (0, 57) to (0, -15), 60 above their child's
  // middle.
  if (b) return <Sprite picture={art.string((a.x + b.x) / 2, a.y - 18, end.x, end.y + 60)} x={(a.x + b.x) / 2} y={a.y - 18} />;
  // Sideways, 44 in from either middle: from x -46 to 46 for the couple of the first tree. Whoever
  // is named in from has to hang on the left.
  if (is === 'married') return <Sprite picture={art.string(a.x + 44, a.y, end.x - 44, end.y, is)} x={a.x + 44} y={a.y} />;
  // From 58 below one middle to 60 above the next, as from y 167 down to 135 between the first two
  // of the first tree.
  return <Sprite picture={art.string(a.x, a.y - 58, end.x, end.y + 60, is)} x={a.x} y={a.y - 58} />;
};

/**
 * The numbers in the node names are places in people and lines. Lines come before icons, so the
 * lanterns cover the ends of the strings. Each place starts unlit, with its lantern there but
 * inactive.
 */
const TreeNode = ({ tree, no }: { tree: Tree; no: number }): Markup => (
  <node name={`${no}`} active={false}>
    <FamilyOf no={no} />
    {tree.people.map(({ x, y }, id) => (
      <Sprite name={`shine_${id}`} picture={art.shine} x={x} y={y} active={false} />
    ))}
    {tree.lines.map((ties, i) => (
      <node name={`line_${i}`}>
        {ties.map((tie) => (
          <Tied tree={tree} {...tie} />
        ))}
      </node>
    ))}
    {tree.people.map(({ name, who, x, y, isTop }, id) => (
      <node name={`icon_${id}`} x={x} y={y}>
        {isTop && <Sprite picture={art.string(0, UP, 0, 40)} y={UP} />}
        <Sprite name="none" picture={art.unlit}>
          {/* Below it a string begins, and whoever lets go there means the place. */}
          <node name="rect" y={-5} width={120} height={140} />
        </Sprite>
        <node name="lit" active={false}>
          <Lantern name="lantern" shell={tree.shell} who={who} nameStr={name} />
        </node>
      </node>
    ))}
  </node>
);

/**
 * Nothing pulls at a flake, so it falls between 9 × 80 = 720 and 12 × 130 = 1560 in its life.
 * Starting at 760, it gets well into the yard even at its slowest.
 */
const snow = { streams: true, amount: 9, life: [9, 12], speed: [80, 130], angle: 268, spread: 9, area: [420, 60], size: [7, 15] } as const;
/** Off the eaves, when somebody hisses. */
const slide = { amount: 60, life: [0.8, 1.3], speed: [20, 120], angle: 270, spread: 30, area: [330, 14], pull: -900, size: [18, 46] } as const;
/**
 * The name is needed: the last closing fades asks and asksToo out separately.
 */
const Wonders = ({ name, x, y }: { name: string; x: number; y: number }): Markup => (
  <Sprite name={name} picture={art.wondering} x={x} y={y}>
    <ClipPlayer usual="float" auto />
  </Sprite>
);

/**
 * Order is depth here. The eaves follow the content and hide where the long strings come from, the
 * avalanche falls in front of them, and the ending comes last, over everything.
 */
export const scene = (
  <LevelRoot name="327_lv_51" panel="327_51" shelf={false}>
    <LevelCtrl content="content" bottom="bottom" dragIcons="bottom/dragIcons" condition="condition" stamp="stamp" dusk="dusk" music="327_51_bgm" />
    <Nature name="yard" land="snow" light="night" />
    <Sprite picture={art.house} />
    <Sprite name="dusk" picture={art.dusk} opacity={90} />
    <Figure name="boy" who="boy" mood="puzzled" pose="think" x={-284} y={-300} scale={0.86} />
    <Figure name="boss" who="boss" mood="puzzled" pose="stand" facing="left" hold={{ both: 'wrapped-gift' }} x={272} y={-300} scale={0.72} />
    <Wonders name="asks" x={-290} y={18} />
    <Wonders name="asksToo" x={262} y={52} />
    <node name="content" y={-28} width={470} height={640}>
      <Sight />
      {TREES.map((tree, no) => (
        <TreeNode tree={tree} no={no} />
      ))}
    </node>
    <Sprite picture={art.eaves} y={330} />
    <node name="avalanche" y={330} active={false}>
      <Particles of={{ ...slide, picture: art.flake }} />
    </node>
    <node y={760}>
      <Particles of={{ ...snow, picture: art.flake }} />
    </node>
    <node name="condition" y={392} width={700} height={196}>
      <Layout kind="column" align="middle" spacing={1} />
    </node>
    <node name="bottom" y={-408}>
      <Sprite picture={art.bench} y={-52} />
      <node name="dragIcons" width={640} height={112}>
        <Layout kind="row" align="middle" spacing={14} enabled={false} />
      </node>
    </node>
    <Sprite name="stamp" picture={art.stamp} y={-400} active={false} />
    <Payday />
  </LevelRoot>
);
