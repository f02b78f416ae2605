import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Well } from 'art/components/ui/surfaces';
import { broken, Component, Label, link, type Markup, ScrollView, Sprite, spoken } from 'engine';
import { SpriteFrameManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { PopupLayer } from 'shell/PopupLayer';

class TitleLayer extends BaseLayer {
  btn_close = link();
  btn_close1 = link();

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
    this.onTap(this.btn_close1, this.animationOut);
  }
}

const W = 450;
const LEADING = 1.6;
/** Lines that have room; longer texts are scrolled. */
const MOST = 13;
const LEAST = 130;
const PICTURE = 420;

/** A picture out of the level's own folder, half as large again as it is drawn there. */
class HintPicture extends Component {
  of = '';

  override load(): void {
    SpriteFrameManager.getLevelHintImg(this.of, (picture) => {
      if (!this.isAlive) return;
      const { w, h } = picture.frame;
      this.node.the(Sprite).picture = picture;
      this.node.scale = Math.min(1.5, W / w, PICTURE / h);
    });
  }
}

const Text = ({ text, h }: { text: string; h: number }): Markup => (
  <node name="view" width={W + 40} height={h}>
    <ScrollView axis="y" content="./text" />
    <Label
      name="text"
      text={text}
      width={spoken(text, TYPE.body, W).w + 1}
      y={h / 2}
      anchorY={1}
      fit="phrase"
      align={text.includes('\n') ? 'left' : 'center'}
      leading={LEADING}
      size={TYPE.body}
      color={INK}
    />
  </node>
);

/** Shows a hint: a text, or with kind 1 the picture of that name. */
export const titleLayer = (kind: number, content: string): Markup => {
  const lines = broken(content, TYPE.body, W).length;
  // Half a line at the lower edge says that there are more.
  const text = (lines > MOST ? MOST - 0.5 : lines) * TYPE.body * LEADING;
  const h = kind === 0 ? text : PICTURE;
  const field = Math.max(LEAST, h) + 40;
  return (
    <PopupLayer name="titleLayer">
      <TitleLayer btn_close="./panel/close" btn_close1="./panel/ok" />
      <PopupPanel name="panel" title="关卡提示" tone="green" h={field + 260} closable>
        <Well w={510} h={field} y={36}>
          {kind === 0 ? (
            <Text text={content} h={h} />
          ) : (
            <Sprite name="picture">
              <HintPicture of={content} />
            </Sprite>
          )}
        </Well>
        <CaptionButton name="ok" caption="知道了" w={300} h={100} y={-field / 2 - 34} />
      </PopupPanel>
    </PopupLayer>
  );
};
