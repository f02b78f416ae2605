/*
 * Packs art and its bone into a record for a look's `sewn` list, drawn low unless isHigh is set.
 */
import type { BoneName, Sewn } from './types';

export const sewnOn = (bone: BoneName, art: string, isHigh = false): Sewn => ({ bone, art, isHigh });
