/*
 * Builds the captain and the bear on the shared Figure, passing props such as mood or move on to
 * it. The captain's cap, rucksack and tail are sprites of their own, so a scene can remove or
 * reveal them by name.
 */
import { Figure, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, type NodeFields, Sprite } from 'engine';
import * as art from './drawings';

type Acting = Partial<Pick<Figure, 'mood' | 'pose' | 'move' | 'hold' | 'facing' | 'view' | 'shadow'>>;
type Plan = NodeFields & Acting;

/**
 * Both tracks are back at 0 at 0.3, so the loop closes without a jerk.
 */
const jogs = clip({ y: { 0.15: [10, 'sineInOut'], 0.3: 0 }, angle: { 0.15: 3, 0.3: 0 } }, { onTop: true, loops: true });

/**
 * No hat here, because the cap is a separate sprite that can be dragged off.
 */
export const UNIFORM = { outfit: 'guard', hat: null, dyes: { main: 'green', legs: 'forest' } } as const;
/** All that he has taken along for a bottle of vinegar. */
export const Captain = ({
  x = 0,
  y = 0,
  scale = 1,
  name = 'duizhang',
  children,
  runs = false,
  bare = false,
  ...acting
}: Plan & { runs?: boolean; bare?: boolean; children?: Markup }): Markup => (
  <node {...{ name, x, y, scale }}>
    <node name="pack" active={!bare} x={runs ? 122 : -24} y={runs ? 92 : 70}>
      {runs && <ClipPlayer clips={{ jogs }} auto />}
      <Sprite name="beibao" picture={art.rucksack} />
    </node>
    <Sprite name="tail" picture={art.pompom} x={88} y={150} active={bare} />
    <Figure name="man" x={runs ? 40 : 0} who="father" look={bare ? { ...UNIFORM, extras: ['bearEars'] } : { ...UNIFORM, hair: 'bald' }} {...acting}>
      <Sprite name="maozi" active={!bare} picture={art.hat} x={runs ? 12 : 0} y={runs ? 74 : 78} scale={runs ? 1.3 : 1.08}>
        <Worn on="face" />
      </Sprite>
      {children}
    </Figure>
  </node>
);

/**
 * Shared by the plain bear and the serving one; a serves of 0 counts as no bowl.
 */
export const BEAR = { outfit: 'fur', extras: ['bearEars'], sewn: [{ bone: 'chest', art: art.apron }] } as const;
/** She cooks, and nobody leaves hungry. */
export const Bear = ({ children, serves, ...node }: Plan & { children?: Markup; serves?: number }): Markup => (
  <Figure who="mother" look={serves ? { ...BEAR, hold: art.served(serves) } : BEAR} {...node}>
    {children}
  </Figure>
);
