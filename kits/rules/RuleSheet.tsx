/*
 * Builds a popup of numbered rules on a painted paper, together with the button that brings it
 * back. Each page is first measured as a list of rows; their heights then give the size of the
 * paper and the place of each row. `LeavesBox` does the leafing and `RuleBook` opens the sheet,
 * which levels look up by the node name "rules".
 */
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { colour, INK, TYPE } from 'art/components/ui/caption';
import { FloatButton } from 'art/components/ui/FloatButton';
import { TONES, type Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { box, dot, path, type Svg } from 'art/svg';
import { broken, Label, type Markup, Sprite } from 'engine';
import { LeavesBox } from './Leaves';
import { RuleBook } from './RuleBook';

/** A page of a rule sheet. Its rules are numbered on from page to page. */
export interface RulePage {
  readonly head?: string;
  readonly rules: readonly string[];
  /** Small print. */
  readonly foot?: string;
}

const [W, EDGE, SIZE, LEADING, GAP] = [664, 34, 42, 1.24, 28];
/**
 * The column left of a rule for its number. It narrows the text from 596 to 530, and half of it
 * shifts the label right, so both keep the same right edge.
 */
const NUMBER = 66;

/**
 * Must break lines at the same size, width and leading as the label in `Page`, or the rows
 * overlap.
 */
const heightOf = (text: string, size: number, w: number): number => broken(text, size, w).length * size * LEADING;

interface Row {
  readonly text: string;
  readonly size: number;
  readonly w: number;
  readonly h: number;
  /**
   * Only rules have one. It counts from 1, so `Page` can take a missing number for a head or foot.
   */
  readonly number?: number;
}
const rowsOf = ({ head, rules, foot }: RulePage, first: number): Row[] => {
  const row = (text: string, size: number, w = W - 2 * EDGE): Row => ({ text, size, w, h: heightOf(text, size, w) });
  return [
    ...(head ? [row(head, SIZE)] : []),
    ...rules.map((text, i) => ({ ...row(text, SIZE, W - 2 * EDGE - NUMBER), number: first + i })),
    ...(foot ? [row(foot, TYPE.body)] : []),
  ];
};
/**
 * Begins at -GAP because n rows have n - 1 gaps: two rows of 52 make -28 + 80 + 80 = 132.
 */
const tallness = (rows: readonly Row[]): number => rows.reduce((sum, { h }) => sum + h + GAP, -GAP);

const paper = (h: number, { light, base, dark }: (typeof TONES)[Tone]): Svg =>
  box(-W / 2 + 8, -h / 2 + 14, W, h, TONES.ink.deep, 18, 'opacity=".3"') +
  box(-W / 2, -h / 2, W, h, light, 18) +
  box(-W / 2, -h / 2, W, 30, base, 15) +
  path(`M${W / 2 - 70} ${h / 2}L${W / 2} ${h / 2 - 70}V${h / 2 - 18}Q${W / 2} ${h / 2} ${W / 2 - 18} ${h / 2}Z`, dark, 'opacity=".4"');

const Page = ({ rows, top, tone }: { rows: readonly Row[]; top: number; tone: Tone }): Markup => {
  let y = top;
  return rows.map(({ text, size, w, h, number }) => {
    // `y` is the upper edge of the row and goes down from row to row, while a node is placed by
    // its middle.
    const middle = y - h / 2;
    y -= h + GAP;
    return (
      <node y={middle}>
        {number !== undefined && (
          <Sprite picture={picture(dot(0, 0, 28, TONES[tone].dark))} x={-W / 2 + EDGE + 24} y={h / 2 - (size * LEADING) / 2}>
            <Label text={`${number}`} size={TYPE.heading} color={0xffffff} />
          </Sprite>
        )}
        <Label
          {...{ text, size }}
          leading={LEADING}
          fit="wrap"
          align="left"
          width={w}
          x={number ? NUMBER / 2 : 0}
          color={number ? INK : colour(TONES[tone].deep)}
        />
      </node>
    );
  });
};

interface Plan {
  pages: readonly RulePage[];
  tone?: Tone;
  /** Where the button hangs that brings the sheet back; it comes with the first page. */
  x?: number;
  y?: number;
  /** What else is on the paper. */
  children?: Markup;
}

/** A sheet of rules, closed at first, and the button that brings it back. It stands in front of all that it may cover. */
export const RuleSheet = ({ pages, tone = 'mint', x = 296, y = 366, children }: Plan): Markup => {
  let first = 1;
  const all = pages.map((page) => {
    const rows = rowsOf(page, first);
    // Heads and feet don't count: after a page with two rules the next one begins at 3.
    first += page.rules.length;
    return rows;
  });
  // The tallest page decides for all, so the paper and its buttons stay put while one leafs. The
  // rows have their middle at 60, which leaves the tallest page 65 above and 185 below, where the
  // buttons are. There must be at least one page, since the maximum of none is -Infinity.
  const h = Math.max(...all.map(tallness)) + 250;
  return (
    <node name="rules">
      <RuleBook sheet="./sheet" icon="./icon" />
      <FloatButton name="icon" icon="list" caption="守则" tone="green" d={108} {...{ x, y }} active={false} />
      <LeavesBox
        name="sheet"
        pages={all.map((rows) => <Page {...{ rows, tone }} top={60 + tallness(rows) / 2} />)}
        back={<Sprite picture={picture(paper(h, TONES[tone]))} />}
        close={<CaptionButton name="close" caption="记住了" tone="yellow" w={260} h={96} y={-h / 2 + 76} />}
        arrows={{ x: 250, y: -h / 2 + 76 }}
      >
        {children}
      </LeavesBox>
    </node>
  );
};
