import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupBox } from 'art/components/ui/Popup';
import { Well } from 'art/components/ui/surfaces';
import { Label, type Markup, textWidth } from 'engine';

const FIELD = { width: 460, height: 390 };

/** A list in the largest letters in which no line has to break; it begins at the left, and its field is only as wide as it is, and so stays in the middle. */
export const writeHint = (label: Label, text: string): void => {
  const longest = Math.max(1, ...text.split('\n').map((line) => textWidth(line, 1)));
  label.node.width = FIELD.width;
  label.size = Math.max(TYPE.small, Math.min(TYPE.heading, Math.floor(FIELD.width / longest)));
  label.text = text;
  label.node.width = label.set.width + 1;
};

/** The popup for a panel with a hint for each stage of its level; it can sell the whole answer, too. */
export const HintPopup = (): Markup => (
  <PopupBox name="titleLayer" title="提示" tone="green" h={730} isBreak>
    <Well y={42} w={510} h={430} />
    <Label name="text" y={42} {...FIELD} fit="shrink" align="left" leading={1.5} color={INK} />
    <CaptionButton name="answer" y={-266} w={300} tone="green" caption="全部答案" badge="video" />
  </PopupBox>
);
