import type { Look } from 'art/figure';
import { inCostume } from 'art/troupe';

/** What 美玲 looked like when she was eight, and does again. */
export const SCHOOLGIRL: Look = inCostume('mother', 'tracksuit', { age: 'child', hair: 'pigtails', eyes: 'big' });
