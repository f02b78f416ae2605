/**
 * Keeps the two looks that the scene and its endings share.
 */
export const GROOM = { outfit: 'groom', dyes: { main: 'plum', legs: 'plum' } } as const;
export const GHOST = { hat: 'veil' } as const;
