import { Figure } from 'art/components/Figure';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Label, link, type Markup } from 'engine';
import { answerText, isHelp } from 'panel/answer';
import { boughtHints, GameGlobal, type HintProgress, ListenerManager, ListenerType, saveBoughtHints, Utils, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { Cast } from 'shell/Cast';
import { PopupLayer } from 'shell/PopupLayer';

type Tier = keyof HintProgress;
interface Help {
  readonly tier: Tier;
  /** For the popup that shows it: 0 is a text, 1 the name of a picture. */
  readonly type: 0 | 1;
  readonly content: string;
}

/** What the current level has to say, in the order in which it is sold. */
const helps = (): readonly Help[] => {
  const { hint = '', hint1 = '' } = GameGlobal.currLevelData ?? {};
  const [, picture] = hint.split('Img-');
  if (picture) return [{ tier: 'answer', type: 1, content: picture }];
  const texts = { hint, hint1, answer: answerText() };
  return (['hint', 'hint1', 'answer'] as const).flatMap((tier) => (isHelp(texts[tier]) ? { tier, type: 0, content: texts[tier] } : []));
};

const bus = ListenerManager.getInstance();

/** Hints of a level, one after the other: each is bought once, for a video, and stays. The clock stands still meanwhile. */
class HintLayer extends BaseLayer {
  buttons = link();
  btn_close = link();
  private readonly currHintData = boughtHints();

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
    for (const help of helps()) this.onTap(this.buttons.at(help.tier), () => this.ask(help));
    this.upBtnUI();
  }
  override enable(): void {
    super.enable();
    bus.trigger(ListenerType.STOP_TIME);
  }
  override unload(): void {
    bus.trigger(ListenerType.RECOVER_TIME);
  }

  /** It stands there at once. */
  override animationIn(): void {}

  private ask(help: Help): void {
    if (this.currHintData?.[help.tier]) this.show(help);
    else VideoManager.getInstance().showVideo(() => this.buy(help));
  }
  private buy(help: Help): void {
    if (!this.currHintData) return;
    this.currHintData[help.tier] = true;
    // Where there is no second one, the answer follows at once.
    if (help.tier === 'hint' && !isHelp(GameGlobal.currLevelData?.hint1 ?? '')) this.currHintData.hint1 = true;
    saveBoughtHints();
    if (!this.isAlive) return;
    Utils.showTextTips('观看成功，获得提示');
    this.upBtnUI();
    this.show(help);
  }
  private show({ type, content }: Help): void {
    bus.trigger(ListenerType.OPENTITLELAYER, type, content);
  }

  /** The next one can be had when all before it are bought. */
  private upBtnUI(): void {
    let isNext = true;
    for (const { tier } of helps()) {
      const isBought = this.currHintData?.[tier] === true;
      const button = this.buttons.at(tier).the(CaptionButton);
      const isLocked = !isBought && !isNext;
      if (isBought) Object.assign(button, { tone: 'yellow', icon: 'tick', badge: null });
      else Object.assign(button, { icon: isLocked ? 'lock' : 'light-bulb', badge: isLocked ? null : 'video', disabled: isLocked });
      isNext = isBought;
    }
  }
}

const CAPTIONS: Readonly<Record<Tier, string>> = { hint: '提示1', hint1: '提示2', answer: '答案' };
/** From button to button. */
const STEP = 132;

export const hintLayer = (): Markup => {
  const shown = helps();
  const h = 166 + shown.length * STEP;
  return (
    <PopupLayer name="hintLayer">
      <HintLayer animationState="scaleTo" buttons="./panel/buttons" btn_close="./panel/close" />
      <Cast y={h / 2}>
        <Figure who="teacher" pose="hush" mood="winking" shadow={false} scale={0.8} />
      </Cast>
      <PopupPanel name="panel" title="提示" tone="green" h={h} closable>
        <Label text="嘘，我是提词员，小点声。" size={TYPE.small} color={INK} y={h / 2 - 90} />
        <node name="buttons" y={h / 2 - 180}>
          {shown.map(({ tier }, i) => (
            <CaptionButton name={tier} caption={CAPTIONS[tier]} tone="green" w={420} h={108} y={-i * STEP} />
          ))}
        </node>
      </PopupPanel>
    </PopupLayer>
  );
};
