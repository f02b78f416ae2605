import { ClipPlayer, clip, type Markup } from 'engine';
import { onLane } from './depth';

type Score = Parameters<typeof clip>[0];
interface Plan {
  name: string;
  children: Markup;
  /** What happens to its children meanwhile, by their paths. */
  moves?: Score;
}

/** In the lower corner, where nothing comes any more and no button lies. */
const CORNER = { x: -246, y: -590 } as const;
/** Less than from one thing to the next. */
const PASSES = 1.9;

/** Stands behind the hero, and has what he has lost or missed: `{ who: 'worm', clip: 'gets' }`. The road takes it along. */
export const Gleaner = ({ name, children, moves }: Plan): Markup => {
  const gets = clip(
    {
      ...moves,
      active: { 0: true, [PASSES]: false },
      scale: { 0: 0, 0.25: [1, 'backOut'], 1.5: 1, [PASSES]: 1.3 },
      x: { 1.5: 0, [PASSES]: [-60, 'quadIn'] },
      y: { 1.5: 0, [PASSES]: [-300, 'quadIn'] },
    },
    { onTop: true },
  );
  return (
    <node name={name} {...CORNER} active={false}>
      <ClipPlayer clips={{ gets }} />
      {children}
    </node>
  );
};

const FARS = [1.05, 1.12, 1.3, 1.65, 2.3, 3.5, 6] as const;
const STEP = 0.28;
const frames = (field: 'x' | 'y' | 'scale') => Object.fromEntries(FARS.map((far, i) => [i * STEP, onLane(0, far)[field]]));
const LAST = (FARS.length - 1) * STEP;
const overtakes = clip({
  active: { 0: true, [LAST]: false },
  x: frames('x'),
  y: frames('y'),
  scale: frames('scale'),
  opacity: { 0: 255, [LAST - STEP]: 255, [LAST]: 0 },
});

/** Leaves the hero and is faster without him: `{ who: 'books', clip: 'overtakes' }`. It goes up the middle of the road, between two gates, and below all that comes. */
export const Deserter = ({ name, children }: Omit<Plan, 'moves'>): Markup => (
  <node name={name} active={false}>
    <ClipPlayer clips={{ overtakes }} />
    {children}
  </node>
);
