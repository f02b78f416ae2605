import type { Node } from 'engine';

/** Longer than a line: a broadcast, to which nobody listens. */
const ENDLESS = 20;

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
export const leaves = (one: Node): void => {
  if (talk.by === one) talk.by = null;
  if (talk.before === one) talk.before = null;
};

/** All look at the one who speaks, and that one at whom it answers. */
export const partnerOf = (one: Node): Node | null => talk.by && (talk.by === one ? talk.before : talk.by);
