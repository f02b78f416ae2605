import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { icon } from 'art/components/ui/glyphs';
import { PopupBox } from 'art/components/ui/Popup';
import { Well } from 'art/components/ui/surfaces';
import { Label, type Markup, textWidth } from 'engine';

const FIELD = { width: 460, height: 390 };
const MIDDLE = 42;
/** Above a hint that is lower than this there is room for a light bulb; the hint goes down by so much. */
const [LOW, DOWN] = [190, 80];

/** A list in the largest letters in which no line has to break; it begins at the left, and its field is only as wide as it is, and so stays in the middle. */
export const writeHint = (label: Label, text: string): void => {
  const longest = Math.max(1, ...text.split('\n').map((line) => textWidth(line, 1)));
  label.node.width = FIELD.width;
  label.size = Math.max(TYPE.small, Math.min(TYPE.heading, Math.floor(FIELD.width / longest)));
  label.text = text;
  const { width, height } = label.set;
  const isLow = height < LOW;
  Object.assign(label.node, { width: width + 1, y: isLow ? MIDDLE - DOWN : MIDDLE });
  const bulb = label.node.parent?.child('bulb');
  if (bulb) bulb.active = isLow;
};

/** The popup for a panel with a hint for each stage of its level; it can sell the whole answer, too. */
export const HintPopup = (): Markup => (
  <PopupBox name="titleLayer" title="提示" tone="green" h={730} isBreak>
    <Well y={MIDDLE} w={510} h={430} />
    <Drawn name="bulb" art={icon('light-bulb', 170)} y={MIDDLE + 104} />
    <Label name="text" y={MIDDLE} {...FIELD} fit="shrink" align="left" leading={1.5} color={INK} />
    <CaptionButton name="answer" y={-266} w={300} tone="green" caption="全部答案" badge="video" />
  </PopupBox>
);
