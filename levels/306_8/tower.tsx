/** Who sleeps in the tower, and what lies about there. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, type Picture, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { Guises } from 'kits/story/Guises';
import { Water } from 'kits/story/Water';
import { answers, GOWN } from './beauty';
import * as art from './drawings';

/**
 * The bubble grows from 0.4 to 1.1 in 1.6 s and is back at 0.4 after 2.6 s. Start and end must
 * stay equal, or the loop jumps.
 */
const swells = clip({ scale: { 0: 0.4, 1.6: [1.1, 'sineOut'], 2.6: [0.4, 'sineIn'] } }, { loops: true });
/**
 * A padlock hops up by 24, then falls to 160 below its place while it turns, and is switched off
 * at 0.7 s. The padlocks hang at two heights, -6 and -20, and share this clip. Their players have
 * no "auto", so each one hangs until its clip is played.
 */
const drops = clip({ y: { 0.15: [24, 'quadOut'], 0.7: [-160, 'quadIn'] }, angle: { 0.7: 200 }, active: { 0.7: false } }, { onTop: true });

/**
 * Name, place and scale go straight to the outer node; the other fields are used up by Changing
 * itself.
 */
interface Looks {
  name: string;
  x: number;
  y: number;
  scale?: number;
  /**
   * The keys become the names of the sprites, so they are the words by which a look is found. The
   * first key is the look at the start, which makes their order matter; keys that are whole
   * numbers would come before the others.
   */
  of: Readonly<Record<string, Picture>>;
  /**
   * The area of the outer node, 0 by 0 if left out. It isn't handed on to the pictures.
   */
  size?: readonly [w: number, h: number];
  /**
   * Puts the area around the place instead of on top of it: 256 high, it reaches 128 up and 128
   * down; without this, a height of 220 lies wholly above.
   */
  isCentred?: boolean;
  /**
   * Comes after the looks and stays, whichever of them is active.
   */
  children?: Markup;
}
/** A drawing in several looks, of which it has the first. */
export const Changing = ({ of, size: [width, height] = [0, 0], isCentred, children, ...place }: Looks): Markup => (
  <node {...place} width={width} height={height} anchorY={isCentred ? 0.5 : 0}>
    {Object.entries(of).map(([look, picture], i) => (
      <Sprite name={look} picture={picture} active={i === 0} />
    ))}
    {children}
  </node>
);

/**
 * The order is that of the layers: she lies before the headboard, the cover goes over her, and the
 * foot comes out on top of the cover. Tools are dropped on "role", the whole bed, while the cues
 * change "beauty" inside it.
 */
export const Bed = (): Markup => (
  <node name="role" x={-10} y={-236}>
    <Sprite picture={art.headboard} />
    <Figure name="beauty" who="granny" costume="palace" look={GOWN} mood="asleep" shadow={false} listens={false} heeds={false} y={44} scale={1.3}>
      <Guises of={answers} />
      <Sprite name="bubble" picture={art.drool} x={26} y={34}>
        <Worn on="fringe" />
        <ClipPlayer clips={{ swells }} auto />
      </Sprite>
    </Figure>
    <Thing name="cover" of="bedcover" tone="pink" accent="yellow" w={392} h={168} />
    <Sprite name="foot" picture={art.foot} x={98} y={120} active={false} />
    <Changing name="counter" x={0} y={70} of={art.counter} size={[240, 60]} />
    {/* Tools are put down beside her. */}
    <node name="rect" y={257} width={340} height={474} />
  </node>
);

/** Everything that happens to her and makes no difference. */
export const Noise = (): Markup => [
  <node name="gun" x={228} y={-326} active={false}>
    <Prop of="water-pistol" size={130} isCentred />
  </node>,
  <Water name="jets" of={art.jets} active={false} />,
  <Sprite name="ring" picture={art.ring} x={272} y={-76} active={false}>
    <ClipPlayer usual="pulse" auto />
  </Sprite>,
  <Sprite name="cone" picture={art.cone} x={0} y={270} opacity={0} />,
];

/**
 * A list without a node around it, so both stand in the coordinates of the scene. The guard has to
 * begin asleep, as that is the mood the third method puts him back into.
 */
export const Sleepers = (): Markup => [
  <Figure name="guard" who="guard" look={{ shoes: 'bare', hold: { R: art.halberd } }} mood="asleep" x={-300} y={-236} scale={0.84} listens={false} />,
  <Thing name="cat" of="cat" look="sleeps" x={-428} y={-320} scale={0.8} />,
];

/**
 * The paths start at the node that holds the player, so "column", "face", "red", "blue" and "cool"
 * must keep their names and nesting. The column sinks to a tenth within 3 s and fades only from
 * 2.6 s on; the red nose gives way to the blue one between 1 and 2 s. Everything has come to rest
 * at 3 s, and the clip's 5 s outlast the 4 of the close-up.
 */
const chills = clip(
  {
    './column': { scaleY: { 0: 1, 3: 0.1 }, opacity: { 0: 255, 2.6: 255, 3: 0 } },
    './face/red': { opacity: { 0: 255, 1: 255, 2: 0 } },
    './face/blue': { opacity: { 0: 0, 1: 0, 2: 255 } },
    './cool': { scale: { 0: 0, 2.4: 0, 2.7: [1, 'backOut'] } },
  },
  { seconds: 5 },
);
/** A thermometer, and her nose. */
export const Chill = (): Markup => (
  <CloseUp name="chill" lasts={4}>
    <Sprite picture={art.frost} y={30} />
    <node>
      <ClipPlayer clips={{ chills }} auto />
      <Figure name="face" who="granny" costume="palace" look={GOWN} mood="asleep" shadow={false} x={-80} y={-370} scale={2.1}>
        <Sprite name="red" picture={art.nose.red} y={34}>
          <Worn on="face" />
        </Sprite>
        <Sprite name="blue" picture={art.nose.blue} y={34} opacity={0}>
          <Worn on="face" />
        </Sprite>
      </Figure>
      <Thing of="bedcover" tone="pink" accent="yellow" w={600} h={190} y={-398} />
      <Sprite picture={art.tube} x={220} y={0} />
      <Sprite name="column" picture={art.column} x={220} y={-160} />
      <Sprite name="cool" picture={art.cool} x={-20} y={-300} scale={0} />
    </node>
  </CloseUp>
);

/** The dome, with a padlock for each way that is still untried. */
export const Treasure = (): Markup => [
  <Sprite picture={art.stand} x={432} y={-330} />,
  <Sprite picture={art.halo} x={432} y={-212} scale={0.9}>
    <ClipPlayer usual="turn" auto />
  </Sprite>,
  <Sprite name="flyer" picture={art.flyer} x={432} y={-208} scale={0.92} />,
  <Sprite name="dome" picture={art.dome} x={432} y={-292}>
    {[1, 2, 3, 4, 5, 6, 7].map((no, i) => (
      <Sprite name={`lock${no}`} picture={art.padlock} x={-84 + i * 28} y={-6 - (i % 2) * 14}>
        <ClipPlayer clips={{ drops }} />
      </Sprite>
    ))}
  </Sprite>,
];
