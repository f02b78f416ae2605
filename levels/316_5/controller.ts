import { Popup } from 'art/components/ui/Popup';
import { game, type Node, register, type Touch } from 'engine';
import { LevelClock } from 'kits/clock/LevelClock';
import { Draggable } from 'kits/drag/Draggable';
import { HITS } from 'kits/drag/hits';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { sweep } from 'kits/story/sweep';
import { write } from 'kits/story/write';
import { asides, dirty, finds, hangsUp, lights, rings, tickled, warning, wipes } from './finds';
import { lines } from './lines';

/** Whom one can call; nobody, if time is up first. */
const [GRANNY, NOBODY] = [2, -1];
/** Where a clue is, by its number, that isn't seen at first. */
const HIDES = { 4: 'photo_3', 6: 'suitcase', 7: 'stain' } as const;
/** From this height of the screen's upper edge there is room for a line between the panel and the counter, and where it hangs then. */
const [HIGH, ABOVE] = [740, 528];

/** Somebody has knitted for a whole room overnight. Ten clues tell who, and one call may stop her. */
export class LevelCtrl_316_5 extends FindLevel {
  override music = 'lv316_bg_2';
  override manner = SOFTLY;
  override asides: Answers = { ...asides, photo_3: [[() => this.find('album').the(Popup).open(), () => this.hasFound(4) || this.tellOfHeart()]] };
  override finds: Finds = {
    ...finds,
    3: [() => this.find('album').the(Popup).open(), () => this.readPhoto()],
    4: [{ who: 'ring', clip: 'popIn' }, { says: lines.item4 }, () => this.closeAlbum(), { who: 'photo_3', clip: 'fadeOut' }],
  };

  override wrongTries = tickled;

  override async play() {
    const counter = this.node.the(FloatCount);
    counter.init(10, 0, '找到所有线索($1/$2)');
    counter.on(FloatCount.EventType.FLOAT_SHOW, (float: Node, value: number) => write(float, `${value}`), this);
    this.giveSigns();
    // The photo as well: whoever has closed it may have missed what else is in it.
    this.beckon(
      { cloth: { who: 'cloth', clip: 'wobble' }, suitcase: { who: 'suitcase', clip: 'wobble' }, photo_3: { who: 'photo_3', clip: 'wobble' } },
      7,
    );
    this.guide('doll_1');
    void this.ask();
    this.find('album').on('closed', () => this.hush(null), this);
    // The bar lies above the veil, but it is beside the photo as well.
    this.onTap('findbar', () => this.closeAlbum());
    this.onDrop('cloth', () => this.wipe());
    // Whoever rubs to and fro has wiped it, wherever the finger is lifted in the end.
    const [cloth, stain] = [this.find('cloth'), this.find('stain')];
    cloth.the(Draggable).isEager = (place) => place === stain && HITS.middle(cloth, stain);
    // And the room doesn't go along with the rest of it.
    cloth.on('touchMove', (touch: Touch) => touch.stop(), this);
    // A bare finger that rubs it pulls the room to and fro, and is told all the same.
    stain.on('touchCancel', () => this.perform(dirty), this);
    // All around the stain it is the same pennant.
    this.onTap('pennant_7', () => this.hasFound(7) || this.perform(dirty));
    // Whoever wants to call before he knows whom sees what is still missing.
    const stopSleeping = this.onTap('phone', () =>
      this.perform([
        { who: 'mitten', clip: 'wobble', meanwhile: true },
        { who: 'count', clip: 'beat' },
      ]),
    );
    // One by one: the clock of the screen goes on, for the call still decides.
    await this.allFound('view');
    await this.allFound('album');
    await this.settled();
    stopSleeping();
    await this.input.during(this.perform(lights));
    void this.say('sleeper', lines.all, { stays: true });
    this.guide('phone', { after: 3 });
    // Whoever hands it to her wants to call as well, and the room stays.
    const phone = this.find('phone');
    phone.on('touchMove', (touch: Touch) => touch.stop(), this);
    for (const lifted of ['touchEnd', 'touchCancel']) phone.on(lifted, () => this.countsAsTap(phone), this);
    await this.tapped('phone');
    await this.call();
  }

  /** Also what still hides something. */
  protected override get unfinished(): readonly Node[] {
    return [...super.unfinished, ...Object.entries(HIDES).flatMap(([id, who]) => (this.hasFound(Number(id)) ? [] : this.find(who)))];
  }

  /** The question stays until the first find answers it: one looks through the room meanwhile. Above the counter it hides nothing, where the screen is high enough. */
  private async ask(): Promise<void> {
    if ((await this.say('sleeper', lines.start)) !== 'heard') return;
    if (this.node.toLocal({ x: 0, y: game.screen.height }).y > HIGH) this.find('question').y = ABOVE;
    void this.say('question', { ...lines.search, form: 'narrator' }, { stays: true });
  }
  private async readPhoto(): Promise<void> {
    if ((await this.say(null, lines.item3)) === 'heard') await this.tellOfHeart();
  }
  /** As long as one looks at the photo. */
  private tellOfHeart() {
    return this.say(null, lines.heart, { stays: this.find('album').active });
  }
  private async closeAlbum(): Promise<void> {
    if (this.find('album').active) await this.find('album').the(Popup).close();
  }
  private async wipe(): Promise<void> {
    this.find('cloth').the(Draggable).remove();
    await this.perform(wipes);
    this.discover('pennant_7');
    await this.perform(hangsUp);
  }

  private async call(): Promise<void> {
    void this.hush();
    this.task(lines.call.text);
    this.find('calls').the(Popup).open();
    // A second tap on the phone would call whoever comes up below the finger.
    await this.input.during(this.wait(0.7));
    const seconds = this.find('seconds');
    seconds.on('tick', (_left: number, gone: number) => this.perform({ who: 'wool', to: { scaleY: gone }, seconds: 0.3 }), this);
    seconds.the(LevelClock).restart();
    const late = new Promise<number>((resolve) => seconds.onNext('timeUp', () => resolve(NOBODY), this));
    const call = await Promise.race([this.choose('contacts'), late]);
    this.decide(call === GRANNY ? 'won' : 'lost');
    if (call !== NOBODY) await this.perform(rings(call));
    await (call === GRANNY ? this.stopHer() : this.joinThem());
  }
  private async stopHer(): Promise<void> {
    await this.wait(1);
    await this.poster('end');
    this.win();
  }
  private async joinThem(): Promise<void> {
    await this.find('calls').the(Popup).close();
    await this.perform(warning);
    this.sound('lv316_female_scare');
    await sweep(this.find('view'), this.find('family'));
    await this.wait(1.4);
    this.lose();
  }
}
register({ '316_5_LevelCtrl': LevelCtrl_316_5 });
