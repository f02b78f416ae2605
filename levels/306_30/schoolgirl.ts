import type { Look } from 'art/figure';
import { inCostume } from 'art/troupe';

/** 美玲 at eight. */
export const SCHOOLGIRL: Look = inCostume('mother', 'tracksuit', { age: 'child', hair: 'pigtails', eyes: 'big' });

/** What all small ones wear on their way to school. */
export const CAP = { hat: 'cap', dyes: { trim: 'yellow' } } as const satisfies Partial<Look>;
