import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupBox } from 'art/components/ui/Popup';
import { Well } from 'art/components/ui/surfaces';
import { Label, type Markup } from 'engine';

/** The popup for a panel with a hint for each stage of its level; it can sell the whole answer, too. */
export const HintPopup = (): Markup => (
  <PopupBox name="titleLayer" title="提示" tone="green" h={730} isBreak>
    <Well y={34} w={510} h={430} />
    <Label name="text" y={34} width={450} height={400} fit="shrink" size={TYPE.body} color={INK} />
    <CaptionButton name="answer" y={-271} w={300} tone="green" caption="全部答案" badge="video" />
  </PopupBox>
);
