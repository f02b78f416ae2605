/*
 * Lays out how the level ends: one hidden node, "end", with two scenes and a score panel inside
 * it. Of the scenes, "succ" is on from the start and "fail" off, so showing the failure means
 * switching both. The score panel has its own switch, because "result" is inactive even once "end"
 * is shown. Names here serve as paths elsewhere, as "end/result" does for the level's controller,
 * so they must be renamed together.
 */
import { Figure, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour, INK } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { RoundButton } from 'art/components/ui/RoundButton';
import { ROLE } from 'art/palette';
import { Label, type Markup, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';

/** Caption and value, from left to right and from top to bottom. */
const ROWS = [
  ['maxVal', '最高分数'],
  ['curVal', '我的分数'],
  ['accuracy', '准确率'],
  ['perfect', '完美'],
  ['combo', '连击'],
  ['miss', '错过'],
] as const;

/**
 * The value labels take their names from ROWS and start at "0", so a score can be written into
 * each by name, while the captions stay nameless. The sprite "by" starts switched off to the left
 * of the wide button.
 */
const Score = (): Markup => (
  <node name="result" active={false}>
    <PopupPanel name="panel" y={-372} w={690} h={440}>
      {ROWS.map(([name, caption], i) => {
        // Two rows of three: the remainder picks the column, -206, 0 or 206, and the first three
        // go on top. For "combo", i = 4 gives x = 0 and y = 18, so its caption stands at 48 and
        // its number at 4. A seventh row would fall onto "perfect".
        const [x, y] = [(i % 3) * 206 - 206, i < 3 ? 128 : 18];
        return (
          <>
            <Label text={caption} size={28} color={colour(ROLE.soft)} x={x} y={y + 30} />
            <Label name={name} text="0" size={46} color={INK} x={x + 7} y={y - 14} />
          </>
        );
      })}
      <CaptionButton name="fanhui" caption="再来一碗" tone="violet" y={-126} w={340} h={96} />
      <Sprite name="by" picture={art.flawless} x={-252} y={-126} active={false} />
      <RoundButton name="x" icon="close" tone="red" x={318} y={196} d={82} />
    </PopupPanel>
  </node>
);

/** What he had ordered, and what he gets. */
export const Result = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.oasis} y={-60} scale={1.1} />
    <node name="scenes">
      <node name="succ">
        <Figure name="artist" who="guard" costume="cook" look={{ hat: 'toque' }} pose="cheer" mood="shocked" x={-182} y={-126} scale={0.98} />
        <Figure name="guest" who="boss" costume="scholar" look={{ hat: 'kerchief' }} mood="bored" x={70} y={-84} scale={1.25} />
        <Sprite picture={art.mountain} x={70} y={-92} />
        <Sprite picture={art.bowl} x={70} y={-320} scale={2.2} />
      </node>
      <node name="fail" active={false}>
        <Figure
          name="guest"
          who="boss"
          costume="scholar"
          look={{ hat: 'kerchief' }}
          mood="smug"
          pose="point"
          facing="left"
          x={220}
          y={-190}
          scale={1.1}
        >
          <BubbleAt place="end/scenes/fail/words" />
        </Figure>
        <node name="words" x={226} y={232} />
        <Figure name="parcel" who="guard" costume="cook" look={{ hat: 'toque' }} mood="dizzy" pose="crossed" x={-44} y={-210} scale={1.2}>
          <Sprite picture={art.tied} y={-12}>
            <Worn on="chest" />
          </Sprite>
        </Figure>
        <Sprite picture={art.slurped} x={-166} y={4} />
        <Sprite picture={art.camels[1]} x={-300} y={-150} scale={1.3} />
        <Sprite picture={art.dune} x={-300} y={-204} />
      </node>
    </node>
    <Score />
  </node>
);
