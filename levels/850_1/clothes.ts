/*
 * Builds three looks whose dyes add up, the red of the shoes carrying over into the later two.
 */
import type { Figure } from 'art/components';

const RED_SOCKS = { shoes: 'red' } as const;
const OWN_SHIRT = { ...RED_SOCKS, main: 'pink' } as const;

/** What 大勇 wears, piece by piece. */
export const SOCKS: Figure['look'] = { shoes: 'bootie', dyes: RED_SOCKS };
export const SHIRT: Figure['look'] = { outfit: 'shirt', dyes: { ...OWN_SHIRT, legs: 'sky' } };
/**
 * fail() compares these dyes by identity, so they have to stay one object.
 */
export const TROUSERS: Figure['look'] = { outfit: 'shirt', dyes: { ...OWN_SHIRT, legs: 'navy' } };
