import { type Node, type Point, playClip } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindLevel } from 'kits/find/FindLevel';
import { SpotSys } from 'kits/find/SpotSys';
import { Hammer } from 'kits/glass/Hammer';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { write } from 'kits/story/write';

const [CAST, CLUES, ANSWER] = ['拖人物到黑影上补全场景', '找出场景里5条线索', '看清楚，再回答'];
/** Between the second scene and the third one only hears something. */
const DARK = ' '.repeat(8);
const CRASH = 0.49;
/** From one answer to the other. */
const APART = 220;

/** What one level of this kind says, and another one otherwise. */
interface Words {
  /** There is no other answer to the first question. */
  readonly only: string;
  readonly answers: readonly [string, string];
  /** On the curtain after the first scene. */
  readonly later: readonly string[];
  readonly won: string;
  readonly lost: readonly [string, string];
}

/**
 * A story in three scenes, "task0" to "task2". In each of them portraits go to their shadows, and then five clues are found.
 * At the end there is a question with two answers, both of them wrong, and a phone that glows.
 */
export abstract class TaskLevel extends FindLevel {
  override music = 'lv316_bg_2';
  override manner = SOFTLY;
  abstract readonly words: Words;
  /** What follows the answer to the first question. */
  claimed: Reaction = [];
  /** What is seen after each of the two answers. */
  abstract readonly wrongEnds: readonly [Reaction, Reaction];
  /** The phone is tapped before its time. */
  abstract readonly tooSoon: Reaction;
  /** Whoever taps one of them in place of an answer sees where it is given. */
  asked: readonly string[] = [];
  /** Of the hammer. */
  hit = 'lv316_stone_break';
  /** Those that are an answer, too. */
  private phones: readonly Node[] = [];

  override async play() {
    this.giveSigns();
    await this.search('task0');
    await this.perform({ who: 'waiter', to: { x: 0 }, seconds: 2.4, ease: 'linear', sound: 'lv316_cart' });
    await this.ask(this.words.only);
    await this.perform(this.claimed);
    await this.goOn('task0', 'task1', ...this.words.later);

    await this.search('task1', () => {
      this.find('painting').the(Cover).isLocked = false;
      this.beckon({ painting: { who: 'painting', clip: 'wobble' } }, 6);
    });
    this.once(() => this.sound('lv316_plate_long'), CRASH);
    await this.goOn('task1', 'task2', DARK);

    let stopWaiting = (): void => {};
    // Whoever knocks at it sees what would break it, and for whom that waits.
    const knocks = (): unknown => [this.find('hammer'), ...this.missing('task2')].map((one) => this.clip(one, 'shake'));
    const stops = ['hammerTarget', 'hammer'].map((what) => this.onTap(what, knocks));
    await this.search('task2', () => {
      for (const stop of stops) stop();
      this.find('hammer').attach(Hammer, { breaks: [this.find('hammerTarget')], sound: this.hit });
      this.teachHammer();
      void this.clip('phone', 'popIn');
      void this.clip('flash', 'blinks');
      stopWaiting = this.onTap('phone', () => this.reply(this.tooSoon));
    });
    stopWaiting();
    void this.clip('glow', 'glows');
    const answer = await this.ask(...this.words.answers);
    await (answer < 0 ? this.succeed() : this.fail(answer as 0 | 1));
  }

  protected override useful(): readonly Node[] {
    return this.node.the(SpotSys).interactable ? super.useful() : [];
  }

  /** Whoever taps the hammer and what it would break, or one of them twice, sees how it is done. */
  private teachHammer(): void {
    let taps = 0;
    const tap = (): void => {
      taps += 1;
      if (taps > 1) this.guide('hammer', { to: 'hammerTarget' });
    };
    for (const what of ['hammer', 'hammerTarget']) this.onTap(what, tap);
  }

  /** Settles when everybody is there and the last of the clues has had its say. */
  private async search(task: string, found: () => void = () => {}): Promise<void> {
    const scene = this.find(task);
    const [roles, clues] = [scene.at('bottom/roleIcons'), scene.at('bottom/spotIcons')];
    const isFirst = task === 'task0';
    this.node.the(SpotSys).interactable = false;
    this.task(CAST);
    if (isFirst) this.guide('touxiang_101', { to: 'renying_1' });
    this.onMiss(roles, (shadow) => shadow && this.clip(shadow, 'shake'));
    // Whoever taps a clue, or what hides one, before all are there sees who is still missing.
    const stops = [...scene.all(SpotCom), ...scene.all(Cover)].map(({ node }) =>
      this.onTap(node, () => this.missing(task).map((face) => this.clip(face, 'shake'))),
    );
    await this.allFilled(scene);
    for (const stop of stops) stop();
    roles.active = false;
    void playClip(clues, 'popIn');
    this.node.the(SpotSys).interactable = true;
    this.task(CLUES);
    found();
    if (isFirst) this.guide(this.useful()[0] ?? scene);
    await this.allFound(scene);
    await this.settled();
    scene.at('bottom').active = false;
  }

  /** Portraits that still lie in the bar. */
  private missing(task: string): Node[] {
    return this.find(`${task}/bottom/roleIcons`)
      .all(Draggable)
      .flatMap(({ node }) => (node.active ? node : []));
  }

  /** It can also be put on the paper that asks for it; and whoever brings the phone an answer, or the paper itself, means the phone. */
  override given(answer: Node, to: Point): Node | null {
    const phone = this.phones.find((one) => isInside(one, to));
    if (phone) return phone;
    return super.given(answer, to) ?? (isInside(this.find('paper'), to) ? answer : null);
  }

  /** Which of the answers was chosen; -1 is for the phone. */
  private async ask(...answers: readonly string[]): Promise<number> {
    const buttons = ['btn1', 'btn2'].map((name) => this.find(name));
    for (const [i, button] of buttons.entries()) {
      button.active = i < answers.length;
      button.x = APART * (i - (answers.length - 1) / 2);
      write(button, answers[i] ?? '');
    }
    this.task(ANSWER);
    await this.clip('question', 'popIn');
    this.phones = answers.length > 1 ? [this.find('phone')] : [];
    const ways = [...buttons.slice(0, answers.length), ...this.phones];
    // Whoever takes the paper itself in hand sees where it is answered, and that is not by the buttons alone.
    const stops = ['paper', ...this.asked].map((one) => this.onTap(one, () => Promise.all(ways.map((way) => this.clip(way, 'jelly')))));
    for (const one of [...buttons, 'paper']) stops.push(this.onGiven(one, (answer) => this.countsAsTap(answer)));
    const chosen = await this.tapped(...ways);
    for (const stop of stops) stop();
    if (!this.phones.length) await this.clip('question', 'popOut');
    return buttons.indexOf(chosen);
  }

  private async goOn(from: string, to: string, ...lines: readonly string[]): Promise<void> {
    await this.blackout(...lines);
    this.find(from).active = false;
    this.find(to).active = true;
  }

  private async succeed(): Promise<void> {
    this.decide('won', { closes: false });
    await this.study('answer');
    await this.poster('end', [], this.words.won);
    this.win();
  }
  private async fail(answer: 0 | 1): Promise<void> {
    this.decide('lost');
    await this.blackout(this.words.lost[answer]);
    for (const name of ['question', 'glow']) this.find(name).active = false;
    await this.perform(this.wrongEnds[answer]);
    this.lose();
  }
}
