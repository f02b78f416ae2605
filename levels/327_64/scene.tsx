/*
 * Builds the whole level as one tree: the shop with its people, a cabinet with one drawer for each
 * tenant, an empty counter below, and the closing picture. The controller is told by name which
 * node is the upper layout and which the lower, so those names must match here. Each drawer
 * already carries both versions of its picture, the second one inactive on top of the first, so a
 * change of state only has to switch nodes on or off.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { Label, Layout, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { tableau } from 'kits/idioms/tableau';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_327_64 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Overdose } from './ending';
import { tenants } from './tenants';

/**
 * Cells, pictures and the drop outline all take their width from the drawings, so they change
 * together.
 */
const { W, H } = art;

/** A drawer of the upper row also takes what is let go on the ledge above it, where it would be the person's behind the cabinet. */
const upToLedge = [
  { x: -W / 2, y: -69 },
  { x: W / 2, y: -69 },
  { x: W / 2, y: 100 },
  { x: -W / 2, y: 100 },
];

/**
 * The drawers' height of 438 just holds three rows of 139 and two gaps of 10, together 437; a
 * sixteenth tenant would need a fourth row. Names count from 1, so tenants[0] is idiom1 and
 * belongs to line1 on the paper. Only the first five, the upper row, get the higher outline.
 */
export const scene = (
  <LevelRoot name="327_lv_64" shelf={false}>
    <LevelCtrl topLayout="drawers" bottomLayout="counter" refusedBy={['boy', 'teacher', 'grandpa', 'scales']} music="lv327_64_shop" />
    <Sprite picture={art.wall} y={250} />
    <Figure name="boy" who="boy" mood="weepy" x={-232} y={150} scale={0.98}>
      <Sprite name="paper" picture={art.paper} y={76} angle={-4}>
        <Worn on="fringe" />
        {tenants.map((_, i) => (
          <Sprite name={`line${i + 1}`} picture={art.stroke} x={-26 + (i % 3) * 26} y={18 - Math.floor(i / 3) * 10} active={false} />
        ))}
      </Sprite>
    </Figure>
    <Figure name="teacher" who="teacher" look={{ outfit: 'doctor' }} x={0} y={84} scale={0.74} />
    <Figure name="grandpa" who="grandpa" x={180} y={84} scale={0.86} />
    <Sprite picture={art.cabinet} y={144} />
    <Prop name="scales" of="balance-scale" size={92} x={300} y={248} />
    <Prop name="abacus" of="abacus" size={62} x={84} y={248} />
    <Sprite name="price" picture={art.price} x={300} y={340} active={false} />
    <node name="drawers" y={0} width={700} height={438}>
      <Layout kind="grid" columns={5} spacingX={10} spacingY={10} align="middle" />
      {tenants.map((tenant, i) => (
        <node name={`idiom${i + 1}`} width={W} height={139}>
          {i < 5 && <Outline corners={upToLedge} />}
          <Sprite name="shine" picture={art.shine} y={18} active={false} />
          <Sprite name="sprite" picture={tableau(tenant, W, H)} y={18} width={W} height={H}>
            <Sprite name="home" picture={tableau(tenant, W, H, true)} active={false} />
            <Sprite name="puff" picture={art.puff} active={false} />
            <Sprite name="taken" picture={art.taken} y={30} active={false} />
          </Sprite>
          <node name="lbl" y={-52}>
            <Sprite picture={art.plate} />
            <Label text={tenant.idiom} size={28} color={INK} />
          </node>
        </node>
      ))}
    </node>
    <Sprite picture={art.counter} y={-216} />
    <node name="counter" y={-396} width={720} height={330}>
      <Layout kind="grid" columns={5} spacingX={10} spacingY={8} align="middle" />
    </node>
    <Thing name="cat" of="cat" look="sleeps" x={-210} y={-700} scale={1.2} />
    <Overdose />
  </LevelRoot>
);
