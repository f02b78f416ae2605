import { Figure, Prop, Worn } from 'art/components';
import { inCostume } from 'art/troupe';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** 老钱 at seven: the same long nose, the same freckles, the same jumper. */
export const YOUNG = inCostume('grandpa', 'knit', {
  age: 'child',
  tall: -1,
  frame: 'sprout',
  face: 'round',
  eyes: 'big',
  brows: 'thin',
  stance: 'perky',
  temper: 'cheeky',
  hair: 'bowl',
  hairColour: 'brown',
  extras: ['freckles'],
});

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
  <Figure {...place} who={YOUNG} mood={isRich ? 'laughing' : 'sad'} look={isRich ? RICH : {}} pose={isRich ? 'ride' : 'stand'}>
    <Prop name="newspaper" of="newspaper" size={130} y={118} angle={8} active={!isRich}>
      <Worn on="face" />
    </Prop>
    <Sprite name="beard" picture={art.beard} y={-14} scale={0.62} active={isRich}>
      <Worn on="face" />
    </Sprite>
    {children}
  </Figure>
);
