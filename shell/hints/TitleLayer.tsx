import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Well } from 'art/components/ui/surfaces';
import { Label, link, type Markup } from 'engine';
import { ScrollView } from 'engine/ui';
import { BaseLayer } from 'shell/BaseLayer';
import { PopupLayer } from 'shell/PopupLayer';

/** Shows the text of a hint. */
export class TitleLayer extends BaseLayer {
  content = link(Label);
  btn_close = link();
  btn_close1 = link();

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
    this.onTap(this.btn_close1, this.animationOut);
  }
  init(_kind: number, content: string): void {
    this.content.text = content;
  }
}

export const titleLayer = (): Markup => (
  <PopupLayer name="titleLayer">
    <TitleLayer content="./panel/view/text" btn_close="./panel/close" btn_close1="./panel/ok" />
    <PopupPanel name="panel" title="关卡提示" tone="green" h={860} closable>
      <Well w={510} h={560} y={60} />
      <node name="view" width={490} height={530} y={60}>
        <ScrollView axis="y" content="./text" />
        <Label name="text" width={450} y={255} anchorY={1} fit="wrap" align="left" leading={1.6} size={TYPE.body} color={INK} />
      </node>
      <CaptionButton name="ok" caption="知道了" w={300} h={100} y={-310} />
    </PopupPanel>
  </PopupLayer>
);
