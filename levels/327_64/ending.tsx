/*
 * Lays out a closing picture that starts inactive: a boy and a teacher dressed as a doctor before
 * the wall, with the second version of every tenant's picture hung above them in rows of four. The
 * last row has only three, so it is moved half a column, 82, to the right to stay centred.
 */
import { Figure, Worn } from 'art/components';
import { standingOut } from 'art/pictures';
import { type Markup, Sprite } from 'engine';
import { tableau } from 'kits/idioms/tableau';
import * as art from './drawings';
import { tenants } from './tenants';

/**
 * Degrees, used again after eight: tile 13 gets TILTS[5], which is -4, at x = -246 + 164 + 82 = 0.
 */
const TILTS = [-5, 3, -2, 6, 4, -4, 5, -3];

/** One a day, says the prescription. */
export const Overdose = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.wall} y={-60} />
    <Sprite picture={art.wall} y={-900} />
    <Figure name="patient" who="boy" mood="smug" pose="rubBelly" view="front" listens={false} x={-140} y={-590} scale={1.9}>
      <Sprite picture={art.cheeks} y={14}>
        <Worn on="face" />
      </Sprite>
    </Figure>
    <Figure name="doctor" who="teacher" look={{ outfit: 'doctor' }} mood="shocked" pose="stand" x={226} y={-590} scale={1.22} />
    <Sprite picture={art.recipe} x={120} y={-360} angle={8} />
    <Sprite picture={art.redPen} x={324} y={-330} angle={30} />
    <Sprite picture={art.mouthful} x={-130} y={-290} />
    {tenants.map((tenant, i) => (
      <Sprite
        picture={standingOut(tableau(tenant, 156, 119, true))}
        x={-246 + (i % 4) * 164 + (i > 11 ? 82 : 0)}
        y={514 - Math.floor(i / 4) * 134}
        angle={TILTS[i % 8] ?? 0}
      />
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
