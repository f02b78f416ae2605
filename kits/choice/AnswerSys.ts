import { EASINGS, links, maybe, type Node, type Point, register, stopTweens, type Touch, tween } from 'engine';
import { BaseSys } from 'kits/find/BaseSys';
import { onTap } from 'kits/story/taps';
import { EnumFunc } from './EnumFunc';

/** `keys.backOut` is what to write for that curve. */
export const curves = EnumFunc(EASINGS);

interface Content {
  readonly quest?: string;
  readonly answer: readonly string[];
}

/** A question whose answers come and go one after the other. Whoever hears that one is coming writes the words on it. */
export class AnswerSys extends BaseSys {
  static readonly EventType = {
    SHOW_QUESTION: 'ShowQuestion',
    HIDE_QUESTION: 'HideQuestion',
    SHOW_ANSWER: 'ShowAnswer',
    HIDE_ANSWER: 'HideAnswer',
    SHOW_ALL: 'ShowAll',
    HIDE_ALL: 'HideAll',
    CLICK_ANSWER: 'ClickAnswer',
  } as const;
  question = maybe();
  answer = links();
  /** Seconds in which one of them comes (x) and goes (y). */
  aniSpeed: Point = { x: 0.1, y: 0.1 };
  /** Seconds from one answer to the next, when all of them come (x) and go (y). */
  answerInterval: Point = { x: 0, y: 0 };
  /** See `curves`. */
  showEasingIndex = 0;
  hideEasingIndex = 0;
  private _questionText = '';
  private _answerText: readonly string[] = [];
  /** Those that can be seen whole, and those that a tap chooses. */
  private readonly shown = new Set<Node>();
  private readonly open = new Set<Node>();
  /** Counts what all of them were told: whoever hasn't begun with the one before doesn't any more. */
  private turn = 0;

  override load(): void {
    for (const node of this.parts) Object.assign(node, { opacity: 0, active: false });
    for (const [index, node] of this.answer.entries()) onTap(node, this, (touch) => this.tapped(index, touch));
  }
  private get parts(): readonly Node[] {
    return this.question ? [this.question, ...this.answer] : this.answer;
  }

  show({ quest = '', answer }: Content): Promise<void> {
    this._questionText = quest;
    this._answerText = answer;
    return this.play(AnswerSys.EventType.SHOW_ALL, [() => this.showQuestion(), () => this.eachAnswer('x')]);
  }
  hide(): Promise<void> {
    return this.play(AnswerSys.EventType.HIDE_ALL, [() => this.eachAnswer('y'), () => this.hideQuestion()]);
  }

  showQuestion(): Promise<void> {
    return this.comes(this.question, AnswerSys.EventType.SHOW_QUESTION, this._questionText);
  }
  hideQuestion(): Promise<void> {
    return this.goes(this.question, AnswerSys.EventType.HIDE_QUESTION);
  }
  showAnswer(index: number): Promise<void> {
    return this.comes(this.answer[index], AnswerSys.EventType.SHOW_ANSWER, this._answerText[index] ?? '');
  }
  hideAnswer(index: number): Promise<void> {
    return this.goes(this.answer[index], AnswerSys.EventType.HIDE_ANSWER);
  }
  showAllAnswer(): Promise<void> {
    this.turn += 1;
    return this.eachAnswer('x');
  }
  hideAllAnswer(): Promise<void> {
    this.turn += 1;
    return this.eachAnswer('y');
  }

  private async play(notice: string, steps: readonly (() => Promise<void>)[]): Promise<void> {
    const turn = ++this.turn;
    for (const step of steps) if (turn === this.turn) await step();
    if (turn === this.turn) this.emit(notice);
  }
  /** They come (x), or go (y). */
  private async eachAnswer(way: 'x' | 'y'): Promise<void> {
    const { turn } = this;
    // While the first one goes, nobody may still choose the last.
    if (way === 'y') this.open.clear();
    const one = async (index: number): Promise<void> => {
      if (index && this.answerInterval[way]) await this.wait(this.answerInterval[way] * index);
      if (turn === this.turn) await (way === 'x' ? this.showAnswer(index) : this.hideAnswer(index));
    };
    await Promise.all(this.answer.map((_, index) => one(index)));
  }
  private async comes(node: Node | null | undefined, notice: string, text: string): Promise<void> {
    if (!node) return;
    const seconds = this.shown.has(node) ? 0 : this.aniSpeed.x;
    Object.assign(node, { active: true, opacity: 0 });
    this.emit(notice, node, text);
    stopTweens(node, 'fade');
    tween(node)
      .tag('fade')
      .to(seconds, { opacity: 255 }, curves[this.showEasingIndex])
      .call(() => {
        this.shown.add(node);
        this.open.add(node);
      });
    await this.wait(seconds);
  }
  private async goes(node: Node | null | undefined, notice: string): Promise<void> {
    if (!node) return;
    const seconds = this.shown.delete(node) ? this.aniSpeed.y : 0;
    this.open.delete(node);
    this.emit(notice, node);
    stopTweens(node, 'fade');
    tween(node).tag('fade').to(seconds, { opacity: 0 }, curves[this.hideEasingIndex]).set({ active: false });
    await this.wait(seconds);
  }

  private tapped(index: number, touch: Touch): void {
    const node = this.answer[index];
    if (this.interactable && node && this.open.has(node)) this.emit(AnswerSys.EventType.CLICK_ANSWER, index, touch);
  }
}
register({ '316_AnswerSys': AnswerSys });
