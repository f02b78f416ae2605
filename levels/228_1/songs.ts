/** The song: four lines, and each lacks a word that is a thing in its picture. */
export interface Verse {
  readonly text: string;
  readonly missing: string;
  readonly sounds: { readonly notes: string; readonly chords: string };
}
export const VERSES: readonly Verse[] = [
  { text: '半夜电视爬出鬼', missing: '电视', sounds: { notes: 'G G A G E D C2', chords: 'C' } },
  { text: '静音按住王姐嘴', missing: '静音', sounds: { notes: 'G G A G E G D2', chords: 'C G' } },
  { text: '快进装上爷爷腿', missing: '快进', sounds: { notes: 'G G A G A c G2', chords: 'F C' } },
  { text: '关机全城一起睡', missing: '关机', sounds: { notes: 'A G E D E D C2', chords: 'G C' } },
];
/** Its lines are written here, below their pictures. */
export const LINE_Y = -272;
/** Characters of a line, and the beats that they take: the last one is held. */
const [COUNT, BEATS] = [7, 8];

/** Which character is sung at a share of the line, and how much of it has been. */
export const sungAt = (share: number): { at: number; done: number } => {
  const beat = Math.max(0, share) * BEATS;
  const at = Math.min(COUNT - 1, Math.floor(beat));
  return { at, done: Math.min(1, (beat - at) * 2) };
};
/** How much of the line is yellow by then. */
export const filledAt = (share: number): number => {
  const { at, done } = sungAt(share);
  return share <= 0 ? 0 : (at + done) / COUNT;
};
