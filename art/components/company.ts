import type { Node } from 'engine';

/** Longer than a line: a broadcast, to which nobody listens. */
const ENDLESS = 20;

/** So many are a conversation; more of them are a crowd. */
const FEW = 3;

/** All who are on the stage. */
const present = new Set<Node>();
/** Who speaks, and who did before. People look at each other without being told. */
const talk: { by: Node | null; before: Node | null } = { by: null, before: null };

export const beginsToTalk = (one: Node, seconds: number): void => {
  if (seconds > ENDLESS) return;
  if (!seconds) fallsSilent(one);
  else if (talk.by !== one) Object.assign(talk, { by: one, before: talk.by ?? talk.before });
};
/** The others look at the viewer again; who answers still knows to whom. */
export const fallsSilent = (one: Node): void => {
  if (talk.by === one) Object.assign(talk, { by: null, before: one });
};
export const enters = (one: Node): void => {
  present.add(one);
};
export const leaves = (one: Node): void => {
  present.delete(one);
  if (talk.by === one) talk.by = null;
  if (talk.before === one) talk.before = null;
};

/** All look at the one who speaks, and that one at whom it answers. */
export const partnerOf = (one: Node): Node | null => talk.by && (talk.by === one ? talk.before : talk.by);

export const isCrowd = (): boolean => present.size > FEW;
/** Whoever only listens is there to be seen, at least in a crowd. */
export const isOnlooker = (one: Node): boolean => isCrowd() && one !== talk.by && one !== talk.before;
