/** Who waits on the platform, and what is not grey there. */
import { Figure, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Mask, Sprite } from 'engine';
import { Clue } from 'kits/find/Clue';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { Ticker } from './Ticker';

/**
 * Two pictures of tears take turns. The doubled keys hold each opacity until 0.16 and swap it by
 * 0.17; with single keys they would fade into each other. The paths start at the node that carries
 * the player, so its children must keep the names `one` and `two`.
 */
const flows = clip(
  { './one': { opacity: { 0: 255, 0.16: 255, 0.17: 0, 0.32: 0 } }, './two': { opacity: { 0: 0, 0.16: 0, 0.17: 255, 0.32: 255 } } },
  { loops: true },
);
/**
 * It turns while x stands still, at 90 from 2 to 2.1 and at 0 from 4.1 to 4.2, so it is mirrored
 * for the whole way between them and not halfway through.
 */
const swims = clip({ x: { 2: 90, 2.1: 90, 4.1: 0, 4.2: 0 }, scaleX: { 2: 1, 2.1: -1, 4.1: -1, 4.2: 1 } }, { onTop: true, loops: true });
/**
 * One sob takes two seconds: up to 1.02 in height, then back to 1.
 */
const sobs = clip({ scaleY: { 0.7: 1.02, 1.7: 1, 2.7: 1.02, 3.7: 1, 4.7: 1.02, 5.7: 1 } }, { loops: true });

/**
 * The index decides more than the picture: `i % 3` lowers people in steps of 12 and leaves every
 * third without an umbrella. Umbrellas sit in a node at x 360, hence the subtraction: for i = 4,
 * 190 - 360 + 24 is -146 there, which is 214 on the platform, 24 beside its owner. The gap between
 * -88 and 84 leaves the middle free for the weeper.
 */
const ROW = [-300, -196, -88, 84, 190, 300, 420, 530, 640, 750, 860, 960, 1050];
/** All of them are one backdrop, down to their chins: what is said may hang before it, close to whoever says it. */
export const Crowd = (): Markup => [
  ROW.map((x, i) => <Sprite picture={art.commuter(i + 2)} x={x} y={-150 - (i % 3) * 12} />),
  // Whoever taps somebody below them means them, too.
  <node name="umbrellas" x={360} y={66} width={1440} height={410}>
    {ROW.map(
      (x, i) =>
        i % 3 !== 2 && (
          <Sprite name={`umbrella${i}`} picture={art.umbrella} x={x - 360 + 24} y={130 - (i % 3) * 12} angle={i % 2 ? 5 : -4} scale={0.9} />
        ),
    )}
  </node>,
];

/**
 * The mask cuts whatever runs over the panel of 332 by 100, inside the slightly larger box of the
 * clue. The streaks show first; `words` waits inactive.
 */
export const Sign = (): Markup => (
  <Clue name="sign_6" x={0} y={376} w={356} h={124}>
    <Sprite picture={art.sign} />
    <node width={332} height={100}>
      <Mask />
      <node name="led" width={320} height={90}>
        <Ticker />
        <Sprite name="streaks" picture={art.streaks} />
        <Sprite name="words" picture={art.words} active={false} />
      </node>
    </node>
  </Clue>
);

/**
 * The puddle comes first, so that the fish swims in front of it. The tears are a child of the
 * figure and worn on its face, so they go along when he sobs; they have a player of their own
 * because `flows` looks for its pictures right below that node.
 */
export const Weeper = (): Markup => [
  <Sprite name="puddle" picture={art.puddle} x={6} y={-316} scale={1.1} />,
  <Sprite name="fish" picture={art.fish} x={-70} y={-330}>
    <ClipPlayer clips={{ swims }} auto />
  </Sprite>,
  <Figure name="male" who="father" costume="suit" look={art.HOLIDAY} mood="crying" move="cry" y={-310} scale={1.06}>
    <ClipPlayer clips={{ sobs }} auto />
    <node name="tears" y={46}>
      <Worn on="face" />
      <ClipPlayer clips={{ flows }} auto />
      <Sprite name="one" picture={art.tears[0]} />
      <Sprite name="two" picture={art.tears[1]} />
    </node>
  </Figure>,
];

/** They hang behind all who wait. */
export const Hung = (): Markup => [
  <Clue name="poster_8" x={716} y={190} w={236} h={300}>
    <node name="bather">
      <Sprite name="glad" picture={art.poster} />
      <Sprite name="sad" picture={art.weeping} active={false} />
    </node>
  </Clue>,
  <Sprite picture={art.pillar} x={916} y={-150} />,
  <Clue name="calendar_10" x={916} y={140} w={150} h={180}>
    <Sprite picture={art.sunday} />
    <Sprite name="mark" picture={art.strip} y={24} active={false} />
  </Clue>,
];

export const Reasons = (): Markup => [
  <Sprite picture={art.bench} x={530} y={-230} />,
  <Clue name="coconut_3" x={420} y={-116} w={90} h={134}>
    <Sprite picture={art.coconut} y={-42} />
    <Sprite name="mark" picture={art.coffee} y={-42} active={false} />
    <node name="parasol" x={-16} y={-2}>
      <Sprite name="open" picture={art.parasol} />
      <Sprite name="shut" picture={art.folded} active={false} />
    </node>
  </Clue>,
  <Clue name="postcard_4" x={534} y={-132} w={116} h={84}>
    <node name="card">
      <Sprite name="front" picture={art.postcard} />
      <Sprite name="back" picture={art.postcardBack} active={false} />
    </node>
  </Clue>,
  <Clue name="phone_7" x={646} y={-130} w={80} h={100}>
    <node name="phone" y={-20}>
      <Sprite name="ringing" picture={art.ringing} />
      <Sprite name="overflowing" picture={art.overflowing} active={false} />
    </node>
  </Clue>,
  // The rings of these have room for what looks out, or stands up.
  <Clue name="bag_5" x={-136} y={-266} w={140} h={154}>
    <Sprite name="mark" picture={art.clock} y={26} active={false} />
    <Sprite picture={art.bag} y={-70} />
  </Clue>,
  <Clue name="shoe_1" x={116} y={-346} w={160} h={124}>
    <Sprite picture={art.shoe} x={16} y={-20} />
    <Sprite name="mark" picture={art.castle} x={-30} y={-40} scale={0.78} active={false} />
  </Clue>,
  <Clue name="case_2" x={262} y={-216} w={160} h={216}>
    {/* Above the handle, or nobody sees his tie. */}
    <Sprite name="mark" picture={art.crab} x={4} y={44} scale={1.06} active={false} />
    <Sprite picture={art.luggage} y={-98} />
  </Clue>,
  <Clue name="cord_9" x={36} y={-124} w={64} h={84}>
    <Sprite name="trace" picture={art.lanyard}>
      <ClipPlayer usual="jump" />
    </Sprite>
    <Sprite name="mark" picture={art.badgeOnChest} y={10} active={false} />
  </Clue>,
];

/**
 * The aunt's bubble finds its place by the path `../gossip`, so that node must stay her sibling.
 * Of the prices just the first, `p0`, is active at the start. `hold` is written after the spread
 * of `GREY`, so it wins over a `hold` in there.
 */
export const Others = (): Markup => [
  // From below they would seem to come out of the briefcase.
  <node name="gossip" x={-250} y={24} />,
  <Figure name="aunt" who="neighbour" costume="coat" look={art.GREY} mood="puzzled" pose="gossip" x={-262} y={-320} scale={0.92}>
    <BubbleAt place="../gossip" firm />
  </Figure>,
  <Sprite name="pigeon" picture={art.pigeon} x={430} y={-380} />,
  <Figure name="seller" who="charmer" costume="coat" look={{ ...art.GREY, hold: { both: art.tissues } }} mood="smug" x={268} y={-210} scale={0.84} />,
  <node name="price" x={268} y={166}>
    {art.prices.map((picture, i) => (
      <Sprite name={`p${i}`} picture={picture} active={i === 0} />
    ))}
  </node>,
  <Figure
    name="reader"
    who="guard"
    costume="coat"
    look={{ ...art.GREY, hold: { both: art.newspaper } }}
    mood="bored"
    x={770}
    y={-300}
    scale={0.94}
  />,
  <Figure name="pupil" who="girl" costume="coat" look={art.GREY} mood="sleepy" x={900} y={-350} scale={0.9} />,
  <node name="vending" x={1026} y={-290} width={150} height={260} anchorY={0}>
    <Sprite picture={art.vending} />
    <Sprite name="hanky" picture={art.hanky} y={40} active={false} />
  </node>,
];
