/*
 * Builds the level's tree of nodes, in which the controller and its clips find their actors by
 * name. The tenants become the windows idiom1 to idiom9, each with what its answers need already
 * there but inactive: eyes, shine, the picture at home, umbrella and signpost. Siblings are
 * painted in order, so the night lies at the bottom and the ending, inactive as well, comes last.
 * Renaming a node breaks a lookup, and moving one changes what covers what.
 */
import { Figure } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { Label, Layout, Sprite } from 'engine';
import { tableau } from 'kits/idioms/tableau';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_327_63 as LevelCtrl } from './controller';
import * as art from './drawings';
import { AtHome } from './ending';
import { muddle } from './muddle';
import { tenants } from './tenants';

/**
 * The glass sets the size of the pictures too. A cell is 184 high, which leaves 44 beyond the 140
 * of the glass for the name.
 */
const { W, H } = art;

/**
 * Three windows need 3 × 214 + 2 × 24 = 690 of the 720 across. On the pavement, five of that width
 * need 5 × 214 + 4 × 8 = 1102 of 1110, which the scale of 0.64 brings down to some 705.
 */
export const scene = (
  <LevelRoot name="327_lv_63" shelf={false}>
    <LevelCtrl topLayout="windows" bottomLayout="pavement" refusedBy={['muddle', 'lodge']} music="lv327_63_night" />
    <Sprite picture={art.dark} y={410} />
    <Sprite name="name" picture={art.name} x={-40} y={480} />
    <node name="windows" y={122} width={720} height={576}>
      <Layout kind="grid" columns={3} spacingX={24} spacingY={6} align="middle" />
      {tenants.map((tenant, i) => (
        <node name={`idiom${i + 1}`} width={W} height={184}>
          <node name="blind" y={16}>
            <Sprite name="eyes" picture={art.eyes} active={false} />
          </node>
          <Sprite name="shine" picture={art.shine} y={22} active={false} />
          <Sprite name="sprite" picture={tableau(tenant, W, H)} y={22} width={W} height={H}>
            <Sprite name="home" picture={tableau(tenant, W, H, true)} active={false} />
            <Sprite name="umbrella" picture={art.umbrella} y={110} active={false} />
            <Sprite name="points" picture={art.elsewhere} active={false} />
          </Sprite>
          <node name="lbl" y={-66}>
            <Sprite picture={art.plate} />
            <Label text={tenant.idiom} size={33} color={INK} />
          </node>
        </node>
      ))}
    </node>
    <Sprite picture={art.pavement} y={-160} />
    <Sprite name="muddle" picture={muddle} x={220} y={-246} scale={0.56}>
      <node name="mouth" x={-66} y={58} />
    </Sprite>
    <node name="lodge" x={284} y={-540} width={148} height={176} anchorY={0.34}>
      <Sprite picture={art.lodge} />
      <Figure name="porter" who="neighbour" mood="bored" hold={{ L: 'flashlight' }} facing="left" y={-32} scale={0.5}>
        <BubbleAt place="words" firm />
      </Figure>
      <Sprite picture={art.desk} />
    </node>
    {/* Above the tiles her words would be the ox's. */}
    <node name="words" x={44} y={-664} />
    <node name="pavement" y={-389} width={1110} height={396} scale={0.64}>
      <Layout kind="grid" columns={5} spacingX={8} spacingY={116} align="middle" />
    </node>
    <AtHome />
  </LevelRoot>
);
