/** Ten pages of a baby album; each is seen for a moment. */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import * as art from './drawings';
import { Baby } from './things';

/**
 * A page is on for 1.5 seconds: it grows and rises for the first half second, stands for the next
 * and fades in the last. The scale ends at 1.5 because the page inside is held at 0.66, which
 * together gives 0.99, nearly the size it was drawn in.
 */
const pops = clip(
  {
    active: { 0: true, 1.5: false },
    y: { 0: 200, 0.5: [0, 'sineOut'] },
    scale: { 0: 0, 0.5: [1.5, 'backOut'] },
    opacity: { 0: 0, 0.5: 1, 1: 1, 1.5: 0 },
  },
  { onTop: true },
);
/**
 * The bottle rises and swells for half a second, then fades, and is switched off after one second,
 * before its page has gone.
 */
const spent = clip({ scale: { 0.5: 1.2, 1: 1 }, y: { 0.5: 100 }, opacity: { 0.5: 1, 1: 0 }, active: { 1: false } }, { onTop: true });

/**
 * The index is the age that the controller counts from 0, so the order tells the story. Bottles
 * and pages are both made from this list, but the controller takes bottle 9 - age; another page
 * would need that 9 changed too.
 */
const PAGES: readonly Markup[] = [
  <>
    <Baby name="fed" x={-24} y={-90} scale={0.72} />
    <Prop of="baby-bottle" size={104} x={46} y={-92} />
  </>,
  <Sprite picture={art.sheet} y={-6} scale={1.3} />,
  <>
    <Baby name="washed" y={-90} scale={0.66} />
    <Sprite picture={art.bath} y={-60} scale={1.1} />
    <Thing of="rubberDuck" x={60} y={-70} scale={0.6} />
  </>,
  <Figure who="boy" costume="romper" look={{ age: 'baby', hair: 'tuft' }} mood="smug" y={-100} scale={0.72} />,
  <Figure who="boy" costume="romper" look={{ age: 'baby' }} mood="happy" pose="haunt" y={-100} scale={0.72} />,
  <Figure who="boy" costume="hero" look={{ age: 'baby', hat: 'horns' }} mood="smug" pose="hips" y={-100} scale={0.68} />,
  <>
    <Figure who="boy" costume="romper" look={{ age: 'baby' }} mood="happy" y={-112} scale={0.82} />
    <Sprite picture={art.fangs} x={-1} y={-27} scale={0.85} />
  </>,
  <>
    <Figure who="boy" look={{ age: 'child' }} mood="laughing" x={-40} y={-100} scale={0.5} />
    <Sprite picture={art.string} x={-8} y={-20} />
    <Thing of="bat" look="startled" x={60} y={-70} scale={0.6} />
  </>,
  <>
    <Figure who="boy" costume="tracksuit" mood="smug" x={-24} y={-106} scale={0.56} />
    <Sprite picture={art.marks} x={62} y={-10} angle={-10} />
  </>,
  <>
    <Figure who="ghost" mood="love" x={30} y={-110} scale={0.56} />
    <Figure who="boy" mood="love" pose="cuddle" x={-34} y={-106} scale={0.5} />
  </>,
];

/**
 * The bottles stand 35 apart from -157.5 to 157.5 and go from the right, milk9 first. The album's
 * free area ends at 236 - 155 = 81, just where the lower one begins, which covers 1 to 81; if one
 * is moved, the other must follow.
 */
export const Album = (): Markup => (
  <>
    <Sprite picture={art.bar} y={426} />
    {PAGES.map((_, i) => (
      <Sprite name={`milk${i}`} picture={art.milk} x={(i - 4.5) * 35} y={426}>
        <ClipPlayer clips={{ spent }} />
      </Sprite>
    ))}
    {/* Where a page opens while the ghost is still speaking. */}
    <node name="album" x={-166} y={236} width={310} height={310}>
      <KeptFree />
    </node>
    {/* Words that stand right below it would reach into it. */}
    <node x={-166} y={41} width={310} height={80}>
      <KeptFree />
    </node>
    {PAGES.map((page, i) => (
      <node name={`page${i}`} x={-166} y={236} active={false}>
        <ClipPlayer clips={{ pops }} />
        <node scale={0.66}>
          <Sprite picture={art.album} />
          <node y={8} scale={1.3}>
            {page}
          </node>
        </node>
      </node>
    ))}
  </>
);
