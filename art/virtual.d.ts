/** Registers art; see build/art.ts. */
declare module 'virtual:art/*';
