/** Who brings what, which tool brings it out, and who has something to say. */

export type Side = 0 | 1;
interface Step {
  readonly tool: (typeof TOOLS)[number];
  readonly fake: Side;
  /** Lines: of the swindler, and of whoever is accused although he is honest. */
  readonly right: number;
  readonly wrong: number;
}
export const TOOLS = ['glass', 'brush', 'dryer', 'spoon', 'hammer'] as const;

export const STEPS: readonly Step[] = [
  { tool: 'glass', fake: 0, right: 1, wrong: 2 },
  { tool: 'dryer', fake: 1, right: 4, wrong: 3 },
  { tool: 'brush', fake: 0, right: 6, wrong: 5 },
  { tool: 'glass', fake: 0, right: 8, wrong: 7 },
  { tool: 'spoon', fake: 1, right: 10, wrong: 9 },
  { tool: 'glass', fake: 0, right: 12, wrong: 11 },
  { tool: 'brush', fake: 1, right: 13, wrong: 14 },
  { tool: 'hammer', fake: 0, right: 15, wrong: 16 },
];

/** What is seen while a tool works. */
export const EFFECTS: Readonly<Record<string, string>> = { glass: 'ring', brush: 'cloud', dryer: 'feathers', spoon: 'ripples', hammer: 'burst' };

/** A gift that has nothing to hide takes notice. Whoever is examined himself has only brought it. */
export const refusals = {
  role1Node: [{ who: 'left', clip: 'jump' }],
  role2Node: [{ who: 'right', clip: 'jump' }],
  left: [
    { who: 'left', clip: 'shake', sound: 'lv651_6_sneeze' },
    { who: 'left', clip: 'jump', sound: 'lv651_6_giggle' },
  ],
  right: [
    { who: 'right', clip: 'jump', sound: 'lv651_6_giggle' },
    { who: 'right', clip: 'shake', sound: 'lv651_6_sneeze' },
  ],
};
