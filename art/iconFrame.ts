/** Size of a level's icon, from its upper left corner, with round corners. */
export const ICON = { w: 292, h: 256, round: 24 } as const;
