/** Eight gifts: what both guests bring, and what one of them has really got. */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * The looks are functions, so each place builds markup of its own: is() is called for the cushion,
 * for the shelf and again for the party.
 */
interface Gift {
  readonly seems: () => Markup;
  readonly is: () => Markup;
  /** What gives it away to a sharp eye. */
  readonly trace?: () => Markup;
  /** What whoever brought the real thing has to show for it. */
  readonly proof?: () => Markup;
}

/**
 * The order is that of STEPS, since Goods finds the fake side by the same index; the pairs in
 * GUESTS run alongside.
 */
export const GIFTS: readonly Gift[] = [
  {
    seems: () => [<Sprite picture={art.ginseng} />, <Sprite picture={art.beard} y={104} scale={0.8} />],
    is: () => [<Prop of="carrot" size={190} />, <Sprite picture={art.beard} x={36} y={70} angle={24} scale={0.8} />],
  },
  {
    seems: () => <Prop of="peacock" size={220} />,
    // The feather comes first, so the hen is drawn over it. The null is for the type, which allows
    // that an index finds nothing.
    is: () => [<Sprite picture={art.feathers[0] ?? null} x={-62} y={116} angle={50} />, <Thing of="hen" scale={1.3} />],
    trace: () => <Sprite picture={art.feathers[2] ?? null} x={96} y={-4} angle={80} scale={0.8} />,
  },
  {
    seems: () => [<Thing of="clayJar" tone="grey" scale={1.35} />, <Sprite picture={art.dust} scale={1.35} />],
    is: () => [<Thing of="clayJar" scale={1.4} />, <Sprite picture={art.label} y={68} angle={4} />],
    // The leaf hints at the pickled cabbage that the label names once the jar is clean.
    trace: () => <Prop of="leafy-green" size={50} x={-84} y={-8} />,
  },
  {
    seems: () => <Thing of="hangingScroll" y={102} scale={0.8} />,
    is: () => [
      <Thing of="hangingScroll" look="blank" y={102} scale={0.8} />,
      <Thing of="examPaper" y={44} scale={0.92} />,
      <Sprite picture={art.nought} y={100} angle={-8} />,
    ],
    trace: () => <Sprite picture={art.redInk} y={116} />,
  },
  {
    seems: () => [<Sprite picture={art.bowl} />, <Sprite picture={art.lid} />, <Sprite picture={art.vapour} y={166} />],
    is: () => [<Sprite picture={art.vapour} x={-4} y={150} />, <Sprite picture={art.bowl} />, <Sprite picture={art.water} />],
    // The bowl follows the dumplings and hides the foot of the pile. This is the only gift with a
    // proof, shown on the honest side.
    proof: () => [<Sprite picture={art.dumplings} />, <Sprite picture={art.bowl} />],
    trace: () => <Sprite picture={art.fan} x={104} y={10} />,
  },
  {
    seems: () => <Thing of="dish" look="fish" scale={1.35} />,
    is: () => <Thing of="dish" look="bones" scale={1.35} />,
    trace: () => <Sprite picture={art.pawPrints} x={122} y={-8} />,
  },
  {
    seems: () => <Sprite picture={art.mirror} scale={0.86} />,
    is: () => <Prop of="cooking" size={210} />,
    trace: () => <Sprite picture={art.eggWhite} x={52} y={84} />,
  },
  {
    seems: () => <Thing of="piggyBank" tone="yellow" scale={1.5} />,
    // The pig was hollow: two halves of a shell with nothing but good wishes between them.
    is: () => <Sprite picture={art.hollowPig} />,
    trace: () => <Sprite picture={art.crack} x={30} y={80} />,
  },
];
