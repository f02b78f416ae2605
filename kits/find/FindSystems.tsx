import { rays } from 'art/components/ui/Rays';
import { picture } from 'art/pictures';
import type { Markup } from 'engine';
import { Find2Mark } from './Find2Mark';
import { FloatCount } from './FloatCount';
import { ANI, Icon2Scale } from './Icon2Scale';
import { SpotSys } from './SpotSys';

interface Plan extends Partial<Pick<Icon2Scale, 'aniType' | 'aniOpration' | 'fills'>> {
  /** Finds are shown around in the middle of this node. */
  scene?: string;
  /** Shows the count, if there is one. */
  count?: string;
}

const light = picture(rays(150));
const quick = { stayTime: 0.3, iconShowTime: 0.3, moveShowSpeed: 900, moveBackSpeed: 1200 };

/** Finds stay where they are: the next free slot just fills. */
export const IN_PLACE = { aniType: ANI.straight, aniOpration: { ...quick, backTime: 0 }, fills: 'next' } as const;

/** All that a level to search needs on its root, beside its controller. */
export const FindSystems = ({ scene = 'view', count, aniType = ANI.light, aniOpration = quick, fills = 'own' }: Plan): Markup => [
  <SpotSys />,
  <Find2Mark />,
  <Icon2Scale scene={scene} aniType={aniType} aniOpration={aniOpration} fills={fills} lightImg={light} />,
  count !== undefined && <FloatCount count={count} aniOpration={{ moveSpeed: 130, stayTime: 0.9, createPos: { x: 0, y: 60 } }} />,
];
