/** Names of props that stand in the code of nearly every level for something else: an actor, an age, an outfit, a colour. These props are left out. */
export const TAKEN = ['baby', 'boy', 'child', 'cook', 'coral', 'farmer', 'girl', 'guard', 'teacher'] as const;
