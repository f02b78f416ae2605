import { Figure, Prop, Worn } from 'art/components';
import { inCostume } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** 老钱 at seven: the same eyebrows, and the same hands in the same pockets. */
export const YOUNG = inCostume('grandpa', 'knit', { age: 'child', hair: 'tuft', hairColour: 'brown' });

/** What he has on when all is paid. */
export const RICH = { shoes: 'boot', dyes: { shoes: 'yellow' } } as const;

interface Plan {
  name: string;
  x?: number;
  y?: number;
  scale?: number;
  /** He has got all that he wanted. */
  isRich?: boolean;
  children?: Markup;
}
export const Boy = ({ isRich = false, children, ...place }: Plan): Markup => (
  <Figure {...place} who={YOUNG} mood={isRich ? 'smug' : 'sad'} look={isRich ? RICH : {}} pose={isRich ? 'ride' : 'stand'}>
    <Prop name="newspaper" of="newspaper" size={120} y={96} angle={8} active={!isRich}>
      <Worn on="face" />
    </Prop>
    <Sprite name="beard" picture={art.beard} scale={0.9} active={isRich}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="lolly" picture={art.lolly} angle={34} active={false}>
      <Worn on="handL" />
    </Sprite>
    {children}
  </Figure>
);
