/*
 * Lays out the whole cave as one constant tree, from the wall and the wishes to both endings. What
 * the story shows later is already in it, either inactive or at opacity 0, and is switched on by
 * name. Whatever accepts a shell carries a `LevelTargetItem`, and the shells lie on the leaf in
 * two stacks, of which the second is inactive at first. The cues in payments find their nodes by
 * paths such as `coffin/look` or `mouse/tear`, so a name or a level of nesting can't change here
 * alone.
 */
import { Figure, Place, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, type Markup, type Picture, Shape, Sprite } from 'engine';
import { Outline } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { DIM, lv327_19_LevelCtrl as LevelCtrl } from './controller';
import { COUPLE } from './couple';
import * as art from './drawings';
import { Cold, Interest } from './ending';

/** Around the mouse, in its hat up to the hole in the wall, and its board with the post; a shell that only slips upwards on the leaf stays out. */
const AND_ITS_BOARD = [
  { x: -80, y: -10 },
  { x: 206, y: -10 },
  { x: 206, y: 44 },
  { x: 310, y: 44 },
  { x: 310, y: 180 },
  { x: 110, y: 180 },
  { x: 110, y: 215 },
  { x: -80, y: 215 },
];

/**
 * What a `Wish` is built from; the optional fields fall back to a hollow at height 0, one shell,
 * and a hollow that can't be seen yet.
 */
interface Plan {
  name: string;
  x: number;
  y: number;
  /**
   * Keyed by the look that a cue asks for. The first key is the one shown at the start, so order
   * matters: the tub begins as `trunk` and has `hot` and `crabs` waiting.
   */
  looks: Readonly<Record<string, Markup>>;
  /** How high the hollow is. */
  up?: number;
  /**
   * How many shells the target item is told to take; the hole and the tub ask for two.
   */
  takes?: number;
  /**
   * Shows the hollow from the start. Among the wishes just the mouse hole sets it; the mouse gives
   * it to a `Hollow` of its own.
   */
  isFirst?: boolean;
}
/**
 * Hidden by opacity and not by `active`, so the node stays in place and keeps pulsing until
 * something turns it up.
 */
const Hollow = ({ isFirst = false, ...place }: { x?: number; y: number; isFirst?: boolean }): Markup => (
  <Sprite name="hollow" picture={art.hollow} {...place} opacity={isFirst ? 255 : 0}>
    <ClipPlayer usual="pulse" auto />
  </Sprite>
);
/** Something that waits for a shell. */
const Wish = ({ name, x, y, looks, up = 0, takes = 1, isFirst = false }: Plan): Markup => (
  <node {...{ name, x, y }}>
    <LevelTargetItem {...{ takes }} />
    <node name="look">
      {Object.entries(looks).map(([look, picture], i) => (
        <node name={look} active={!i}>
          {picture}
        </node>
      ))}
    </node>
    <Hollow y={up} {...{ isFirst }} />
  </node>
);
/**
 * The two keys are a contract with `buys` in payments, which asks for 'after'. The painting and
 * the bonfire need several pictures per look and write the same keys by hand.
 */
const two = (before: Picture, after: Picture) => ({ before: <Sprite picture={before} />, after: <Sprite picture={after} /> });

/**
 * Each shell is named by its index, '0' upwards, and placed around the middle of its stack.
 */
const Shells = ({ count }: { count: number }): Markup =>
  Array.from({ length: count }, (_, i) => {
    // Shells in the widest row, which centres it: two shells stand at x -42 and 42, ten at -168,
    // -84, 0, 84 and 168 in both rows.
    const row = Math.min(count, 5);
    // One row stays at y 0. With ten, shells 0 to 4 lie at 50 and shells 5 to 9 at -22. A second
    // row that isn't full would start at the left and not be centred.
    return (
      <Prop name={`${i}`} of="spiral-shell" size={80} isCentred x={((i % 5) - (row - 1) / 2) * 84} y={count > 5 ? 50 - Math.floor(i / 5) * 72 : 0} />
    );
  });

/**
 * Some places are repeated in payments: grandpa climbs out of the tub to x 118, y -140, which is
 * where his figure stands here, so move both or he comes back beside his spot. `bg` is no `Wish`,
 * as it has no second look: its cues fade the wet wall out and the leopard wall in. `money_2` lies
 * exactly where `money_1` does, so they are meant to take turns.
 */
export const scene = (
  <LevelRoot name="327_lv_19" shelf={false}>
    <LevelCtrl />
    <node>
      <Place />
    </node>
    <Sprite picture={art.cave} />
    <Sprite name="leopard" picture={art.leopard} active={false} />
    <Shape name="dim" width={720} height={2400} color={colour(TONES.ink.deep)} opacity={DIM} />
    <Sprite picture={art.glow} x={-40} y={-30}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <Sprite picture={art.glow} x={-180} y={-420} scale={0.8}>
      <ClipPlayer usual="flicker" auto />
    </Sprite>
    <Sprite name="chandelier" picture={art.chandelier} x={226} y={360} scale={0.7} active={false} />
    <Wish name="window" x={-240} y={300} looks={two(art.gust, art.mammoth)} />
    <Wish
      name="draw"
      x={20}
      y={310}
      looks={{
        before: <Sprite picture={art.painting} />,
        after: [
          <Sprite picture={art.frame} />,
          <Sprite picture={art.chase} scale={0.9}>
            <ClipPlayer usual="sway" auto />
          </Sprite>,
        ],
      }}
    />
    <node name="bg" x={262} y={300}>
      <LevelTargetItem />
      <Sprite picture={art.wet} />
      <Thing name="bat" of="bat" look="sleeps" scale={0.6} x={0} y={40} />
      <Hollow y={0} />
    </node>
    <Wish name="door" x={258} y={-130} looks={two(art.boulder, art.wheel)} up={90} />
    <Wish name="table" x={-214} y={-110} looks={two(art.table, art.mahjong)} up={70} />
    <Figure name="oldman" who="grandpa" look={COUPLE.he} mood="smug" x={118} y={-140} scale={1.05} light="day">
      <Sprite picture={art.slab} y={6} scale={0.8}>
        <Worn on="thingL" />
      </Sprite>
      <Guises of={{ clean: { look: COUPLE.washed, mood: 'shy' } }} />
    </Figure>
    <Wish
      name="bonfire"
      x={-54}
      y={-196}
      looks={{
        before: [<Thing of="bonfire" scale={0.9} light="day" />, <Sprite picture={art.fish} />],
        after: [<Thing of="bonfire" scale={0.9} light="day" />, <Thing of="hotPot" look="hot" y={50} scale={0.9} light="day" />],
      }}
      up={70}
    />
    <Wish name="mouse_hole" x={-262} y={-298} looks={two(art.hole, art.bank)} up={50} takes={2} isFirst />
    <Wish
      name="coffin"
      x={256}
      y={-444}
      looks={{
        trunk: [<Sprite picture={art.trunk} />, <Prop name="frog" of="frog" size={66} isCentred x={50} y={124} />],
        hot: <Sprite picture={art.tub} />,
        crabs: <Sprite picture={art.jacuzzi} />,
      }}
      up={64}
      takes={2}
    />
    <Figure name="role_oldwomen" who="granny" look={COUPLE.she} mood="bored" x={92} y={-456} scale={0.9} light="day">
      <LevelTargetItem takes={2} />
      <Hollow y={90} />
      <Guises of={COUPLE.modern} />
      <BubbleAt place="words" firm />
    </Figure>
    {/* Beside her, as any higher they would be his. */}
    <node name="words" x={-54} y={-356} />
    <node name="mouse" x={-282} y={-506}>
      <LevelTargetItem takes={2} />
      <Sprite name="board" picture={art.board} x={182} y={96} />
      <Thing name="body" of="mouse" scale={1.6} light="day" />
      <Prop name="tear" of="droplet" size={28} isCentred x={21} y={94} active={false} />
      <node name="rich" active={false}>
        <Sprite picture={art.topHat} y={164} scale={1.2} />
        <Sprite picture={art.bowTie} y={84} scale={1.6} />
      </node>
      <Hollow x={158} y={96} isFirst />
      <node name="mouth" x={20} y={86} />
      <node name="rect">
        <Outline corners={AND_ITS_BOARD} />
      </node>
    </node>
    <Prop name="crab" of="crab" size={56} x={310} y={-470} />
    <Sprite picture={art.leaf} x={-10} y={-566} />
    <node name="money_1" x={-10} y={-566}>
      <TokenStack refusedBy={['oldman', 'crab', 'coffin/look/trunk/frog', 'bg/bat']} spends="touched" hits="anchor" />
      <Shells count={2} />
    </node>
    <node name="money_2" x={-10} y={-566} active={false}>
      <TokenStack refusedBy={['oldman']} spends="touched" hits="finger" />
      <Shells count={10} />
    </node>
    <Interest />
    <Cold />
  </LevelRoot>
);
