/*
 * Builds the boat, its crew and the finish from two tables: ROWS says where a pair of benches
 * stands and how large it is, SEATS who belongs on each bench and who sits there first. Seat and
 * name tag carry the same index as their node name, and the controller pairs them by it. The tags
 * hang beside the boat in the tree, not in it, so they keep still while the boat sways. The finish
 * is there from the start but inactive, until the controller shows it as the poster.
 */
import { Figure, Nature } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Outline } from 'kits/drag/hits';
import { Seat, SeatSwap } from 'kits/drag/Seats';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { LevelCtrl_327_49 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Finish } from './ending';
import { LadyNode, SEATS } from './ladies';

/** Rows of the boat, from the stern to the head. Between the two of each there is room for what they say. */
const ROWS = [
  { y: 194, x: 132, scale: 0.7 },
  { y: 26, x: 148, scale: 0.73 },
  { y: -144, x: 154, scale: 0.78 },
  { y: -318, x: 154, scale: 0.82 },
] as const;

/** Whoever is dropped on a name tag is meant for the bench beside it: the outline of both, from the bench. */
const withTag = (side: number, { x, scale }: (typeof ROWS)[number]) => {
  // Divided by the scale because the outline is in the seat's units. In the first row (360 - 132)
  // / 0.7 is about 326, which the seat's scale brings back to 360 on the stage. The band from 4 to
  // 96 above the bench surrounds the tag, whose middle is at 50.
  const [out, low, high] = [(360 - x) / scale, 4 / scale, 96 / scale];
  // The lady's box, 200 by 280 like her rect, with an arm that sticks out to the tag.
  const corners = [
    [-100, -8],
    [100, -8],
    [100, low],
    [out, low],
    [out, high],
    [100, high],
    [100, 272],
    [-100, 272],
  ] as const;
  // Mirrored for the left side: there 326 becomes -326, which ends at -360 on the stage.
  return corners.map(([across, y]) => ({ x: side * across, y }));
};

/** Round and round. */
const turns = clip(
  { x: { 0: 60, 1.7: [-50, 'sineOut'] }, angle: { 0: 10, 1.7: [-10, 'sineOut'] }, opacity: { 0: 0, 0.3: 255, 1.3: 255, 1.7: 0 } },
  { loops: true },
);

/**
 * The mask's paths name seat 7 and yinvshi outright. They hold because her seat is kept until she
 * has the mask, so nobody can have moved her before; if SEATS put her elsewhere at first, the
 * paths would have to follow.
 */
export const scene = (
  <LevelRoot name="327_lv_49" panel="327_49" shelf={false}>
    <LevelCtrl music="327_49_bgm" />
    <SeatSwap />
    <Nature name="river" land="river" light="day" y={300} />
    <Sprite picture={art.lake} y={390} />
    <node name="pier" x={-196} y={374}>
      <Sprite picture={art.pier} scale={0.6} />
      <Figure name="guard" who="guard" pose="sit" mood="happy" hold="dumpling" x={-52} y={10} scale={0.42} />
      <Figure name="boy" who="boy" pose="sit" mood="happy" hold="dumpling" x={52} y={10} scale={0.42} />
    </node>
    <node name="rope" x={-226} y={376} scale={1.06} angle={30}>
      <Sprite picture={art.rope} />
      {/* Further down a thumb means the lady who sways beside it. */}
      <node name="rect" x={6} y={-20} width={50} height={50} />
    </node>
    <node name="whirl" y={-580}>
      <Sprite picture={art.whirl}>
        <ClipPlayer clips={{ turns }} auto />
      </Sprite>
    </node>
    <node name="boat">
      <ClipPlayer usual="sway" auto />
      <Sprite picture={art.hull} y={-60} />
      <Figure name="boss" who="father" mood="angry" pose="sitRaise" move="drum" look={{ hat: 'headband' }} y={346} scale={0.52} />
      <Sprite name="drum" picture={art.drum} y={312} scale={0.74} />
      <node name="seat">
        {SEATS.map(([fits, first], i) => {
          // Two seats to a row: 4 and 5 both get row 2. The fallback is for the type checker, as
          // eight seats never run past the fourth row.
          const row = ROWS[Math.floor(i / 2)] ?? ROWS[0];
          const { x, y, scale } = row;
          // Even seats are on the left, odd ones on the right.
          const side = i % 2 ? 1 : -1;
          // The bench is painted after the lady, so that she sits behind its edge.
          return (
            <node name={`${i}`} x={side * x} y={y} scale={scale}>
              <Outline corners={withTag(side, row)} />
              <Seat fits={fits} holds="./lady" isHeld={first === 'yinvshi'} />
              <node name="lady" scale={0.67} y={6}>
                <LadyNode lady={first} />
              </node>
              <Sprite picture={art.bench} y={-14} />
              <node name="rect" y={132} width={200} height={280} />
            </node>
          );
        })}
      </node>
      <Sprite name="head" picture={art.head} y={-480} scale={0.92}>
        {/* Beside its cheeks somebody's legs are seen. */}
        <node name="face" y={126} width={216} height={272} />
      </Sprite>
    </node>
    <node name="nameTag">
      {SEATS.map((_, i) => {
        // The row's height as for the seat, but not its scale, so tags are equally large from
        // stern to head.
        const { y } = ROWS[Math.floor(i / 2)] ?? ROWS[0];
        // All tags stand 292 from the middle; with half a plate of 62 they end at 354, just inside
        // the outline's 360.
        return (
          <node name={`${i}`} x={i % 2 ? 292 : -292} y={y + 50}>
            <Sprite name="completed" picture={art.flag} x={-30} y={26} active={false} />
            <Sprite name="label" picture={art.tags[i] ?? null}>
              <KeptFree />
            </Sprite>
          </node>
        );
      })}
    </node>
    <node name="words" x={40} y={40} />
    <Sprite name="mask" picture={art.maskProp} x={-240} y={-470}>
      <Draggable onto={['boat/seat/7/lady/yinvshi', 'boat/seat/7']} refusedBy={['boat/boss', ...SEATS.map((_, i) => `boat/seat/${i}`)]} />
    </Sprite>
    <Finish />
  </LevelRoot>
);
