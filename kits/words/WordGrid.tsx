import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour, INK } from 'art/components/ui/caption';
import { hand } from 'art/components/ui/hand';
import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { ClipPlayer, clip, Label, type Markup, type NodeFields, type Picture, type Point, Sprite, Trail } from 'engine';
import { Element_NetworkMeme } from './Element_NetworkMeme';
import { Guide_NetworkMeme } from './Guide_NetworkMeme';
import { Trace } from './Trace';

/** Cells touch each other, so that no thumb ever falls between two. */
const CELL = 123;
/** The canvas is so much wider than the stage. */
const SCALE = 2 / 3;

// A quick finger cuts them short: on top, they leave nothing behind.
const onTop = { onTop: true } as const;
/** Only what is seen moves: where a cell can be touched stays as it is. */
const CLIPS = {
  selected: clip({ './bg': { scale: { 0.08: 1.14, 0.22: [1, 'backOut'] } }, './lbl': { scale: { 0.08: 1.24, 0.22: [1, 'backOut'] } } }, onTop),
  /** A saying begins here: long enough for who looks elsewhere. */
  beckons: clip(
    {
      './bg': { scale: { 0.15: [1.16, 'quadOut'], 0.75: 1.16, 0.95: [1, 'quadIn'] } },
      './lbl': { scale: { 0.15: [1.4, 'quadOut'], 0.75: 1.4, 0.95: [1, 'quadIn'] }, angle: { 0.15: 0, 0.3: 14, 0.45: -14, 0.6: 14, 0.75: 0 } },
    },
    onTop,
  ),
  idle: clip(
    {
      './bloom': { active: { 0: true }, scale: { 0: 0.2, 0.34: [1, 'backOut'] }, angle: { 0: -70, 0.34: [0, 'quadOut'] } },
      './lbl': { scale: { 0.1: 1.3, 0.34: [1, 'backOut'] } },
    },
    onTop,
  ),
  error: clip({ './lbl': { x: { 0.05: -9, 0.13: 9, 0.21: -6, 0.28: 0 } }, './bg': { angle: { 0.05: -5, 0.13: 5, 0.21: -3, 0.28: 0 } } }, onTop),
};

interface Look {
  /** White, or nearly so: it takes the colour of the saying. */
  readonly tile: Picture;
  /** Comes when a saying is found, in its colour; its heart stays white. */
  readonly bloom?: Picture;
  readonly heart?: Picture;
}
interface Plan extends Look, NodeFields {
  wordArr: readonly string[];
  /** Column and row of the cells that the finger shows, from the upper left corner. */
  shows: readonly (readonly [column: number, row: number])[];
}

/** A grid of characters, as wide as the stage; "guide" traces the first saying. */
export const WordGrid = ({ wordArr, tile, bloom, heart, shows, ...place }: Plan): Markup => {
  const [rows, columns] = [wordArr.length, wordArr[0]?.length ?? 0];
  const spot = (column: number, row: number): Point => ({ x: CELL * (column + (1 - columns) / 2), y: CELL * ((rows - 1) / 2 - row) });
  return (
    <node name="map" scale={SCALE} {...place}>
      <node name="stems" />
      <node name="layout" width={CELL * columns} height={CELL * rows}>
        <Trace stems="../stems" />
        {wordArr.flatMap((row, y) =>
          [...row].map((text, x) => (
            <node name="element" width={CELL} height={CELL} {...spot(x, y)}>
              <Element_NetworkMeme text={text} />
              <ClipPlayer clips={CLIPS} />
              <Sprite name="bg" picture={tile} />
              <Sprite name="bloom" picture={bloom ?? null} active={false}>
                {heart && <Sprite picture={heart} />}
              </Sprite>
              <Label name="lbl" size={68} color={INK} />
            </node>
          )),
        )}
      </node>
      <node name="guide">
        <Guide_NetworkMeme route={shows.map(([x, y]) => spot(x, y))} />
        <node name="finger">
          <Trail thickness={38} seconds={1.2} color={colour(TONES.yellow.base)} opacity={190} />
          <Sprite name="sprite" picture={picture(hand())} scale={1.25} />
        </node>
      </node>
    </node>
  );
};

/** What was traced, as somebody says it; its tail ends at its place. It covers no cell, and only its words and its button take touches. */
export const Dia = ({ bubble, at: [x, y] = [0, 0], ...place }: NodeFields & { bubble: Picture; at?: readonly [x: number, y: number] }): Markup => (
  <node name="dia" active={false} {...place}>
    <node name="actNode">
      <Sprite picture={bubble} />
      <Label name="lbl_content" x={x} y={y} size={34} leading={1.2} fit="shrink" width={204} height={88} color={INK} />
      <CaptionButton name="btn_close" caption="确 定" w={112} h={44} x={x} y={y - 44} />
    </node>
  </node>
);
