import { game, Label, link, maybe, stopTweens, tween } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { takeTurns } from 'kits/story/signs';
import { AudioMag, RandomUtils } from 'services';
import { ColorArr } from './colours';
import type { Element_NetworkMeme } from './Element_NetworkMeme';
import { Trace } from './Trace';
import { waysOf } from './waysOf';

export interface Memes {
  /** The grid, a string for each row. */
  readonly wordArr: readonly string[];
  /** What is to be traced in it. A saying may stand here several times, and is found as often. */
  readonly memeArr: readonly string[];
}

/** Seconds between two cells that answer to the same saying, and from the last one found to the end. */
const [NEXT, LAST] = [0.05, 2];
/** So long an answer to a wrong way stays at least, and for each of its characters. */
const [ANSWER, READ] = [0.9, 0.2];
/** Seconds between two signs of life. */
const SIGN = 6;
const SKEW = '斜着不算！';
/** So far the words make room for the button. */
const ABOVE = 20;

/** Sayings are traced in a grid of characters; each of them does something at once. Only the clock can lose it. */
export abstract class LevelCtrl_NetworkMeme extends StoryLevel {
  abstract readonly m_data: Memes;
  /** The clips of the sayings are named so, and numbered from 1; those of the cells go on with "join", one for each length that a saying has. */
  abstract readonly clips: string;
  /** What each saying does, by its place in the list. */
  finds: readonly Reaction[] = [];
  /** Who asks in words of his own, by the same place; all others say what has been traced. */
  spoken: readonly string[] = [];
  m_layout = link(Trace);
  m_guide = maybe();
  /** Says what has been traced. */
  dia = maybe();
  readonly m_memefindIds: number[] = [];
  private colorArrIndex = RandomUtils.getRandomInt(0, ColorArr.length - 1);
  private m_isGameOver = false;

  override load(): void {
    super.load();
    this.m_layout.tempColor = ColorArr[this.colorArrIndex] ?? 0;
    this.m_layout.begins = (cells) => this.m_data.memeArr.some((meme) => meme.startsWith(textOf(cells)));
    this.m_layout.node.on('touchStart', () => this.endGuide(), this);
    this.m_layout.node.on('joined', () => this.join(), this);
    this.m_layout.node.on('traced', (cells: readonly Element_NetworkMeme[]) => this.judge(cells), this);
    // While a finger shows a way or takes one, nothing else hops.
    const isQuiet = (): boolean => !this.m_guide && !this.m_layout.lastElement;
    takeTurns(
      this,
      () => this.beginnings(),
      isQuiet,
      (cell) => cell.play('beckons'),
      SIGN,
    );
    const actNode = this.dia?.at('actNode');
    if (!actNode) return;
    const button = actNode.at('btn_close');
    button.on('tap', () => this.onClickBtn_CloseDia(), this);
    // The button is small: a tap on the words above it means the same.
    this.onTap(actNode.at('lbl_content'), () => button.active && this.onClickBtn_CloseDia());
  }
  override play(): void {}

  /** Follows on a way that spells none of the sayings; what comes back is said for a moment. */
  protected misses(_text: string): string {
    return '';
  }
  /** The last picture: it has two seconds until the level is won. */
  protected abstract ends(): Promise<void>;

  /** Where what is still to be found begins. */
  private beginnings(): Element_NetworkMeme[] {
    const { wordArr, memeArr } = this.m_data;
    const open = new Set(memeArr.filter((_, i) => !this.m_memefindIds.includes(i)));
    const ways = [...open].flatMap((meme) => waysOf(wordArr, meme)).map((way) => way.flatMap((place) => this.m_layout.m_elementArr[place] ?? []));
    return ways.filter((way) => way.every((cell) => cell.getState() === 0)).flatMap(([first]) => first ?? []);
  }
  private endGuide(): void {
    this.m_guide?.destroy();
    this.m_guide = null;
  }
  private join(): void {
    const cells = this.m_layout.tempElementArr;
    const longest = Math.max(...this.m_data.memeArr.map(({ length }) => length));
    AudioMag.playSound(`${this.clips}join${Math.min(cells.length, longest)}`);
    this.echo(textOf(cells));
  }

  private judge(cells: readonly Element_NetworkMeme[]): void {
    const text = textOf(cells);
    const { memeArr } = this.m_data;
    const { isSkew } = this.m_layout;
    const found = memeArr.findIndex((meme, i) => meme === text && !this.m_memefindIds.includes(i));
    for (const [i, cell] of cells.entries()) this.once(() => cell.play(found < 0 ? 'error' : 'idle'), i * (found < 0 ? 0 : NEXT));
    if (found < 0) {
      for (const cell of cells) cell.setColorAndState(0xffffff, 0);
      this.m_layout.wither();
      const answer = this.misses(text);
      this.answer(isSkew ? SKEW : answer);
      return;
    }
    this.m_memefindIds.push(found);
    this.changeTempColor();
    if (this.m_memefindIds.length === memeArr.length) void this.onGameSucc();
    else this.showDia(this.spoken[found] ?? text);
    game.audio.stopEffects();
    AudioMag.playSound(`${this.clips}${found + 1}`);
    void this.perform(this.finds[found] ?? []);
  }
  private changeTempColor(): void {
    this.colorArrIndex = (this.colorArrIndex + 1) % ColorArr.length;
    this.m_layout.tempColor = ColorArr[this.colorArrIndex] ?? 0;
  }
  private async onGameSucc(): Promise<void> {
    if (this.m_isGameOver) return;
    this.m_isGameOver = true;
    this.decide('won');
    this.onClickBtn_CloseDia();
    void this.ends();
    await this.wait(LAST);
    this.win();
  }

  /** The thumb hides what it traces, so the words can be read as they grow. */
  private echo(text: string): void {
    this.write(text, false);
  }
  private answer(text: string): void {
    if (text) this.write(text, false);
    this.close(text ? Math.max(ANSWER, READ * text.length) : 0);
  }
  showDia(text: string): void {
    const actNode = this.write(text, true);
    if (!actNode) return;
    actNode.scale = 0;
    tween(actNode).tag('dia').to(0.25, { scale: 1.2 }).to(0.15, { scale: 1 });
  }
  private write(text: string, canClose: boolean) {
    if (!this.dia) return null;
    // Whoever speaks would hang before the words.
    void this.hush();
    const actNode = this.dia.at('actNode');
    stopTweens(actNode, 'dia');
    this.dia.active = true;
    actNode.scale = 1;
    actNode.at('lbl_content').the(Label).text = text;
    actNode.at('btn_close').active = canClose;
    actNode.at('lbl_content').y = canClose ? ABOVE : 0;
    return actNode;
  }
  onClickBtn_CloseDia(): void {
    this.close();
  }
  private close(after = 0): void {
    const { dia } = this;
    const actNode = dia?.at('actNode');
    if (!dia?.active || !actNode) return;
    stopTweens(actNode, 'dia');
    tween(actNode)
      .tag('dia')
      .delay(after)
      .to(0.2, { scale: 0 })
      .call(() => {
        dia.active = false;
      });
  }
}

const textOf = (cells: readonly Element_NetworkMeme[]): string => cells.map((cell) => cell.getLblString()).join('');
