import type { Figure } from 'art/components';
import { held } from 'art/figure';
import { Component, game, register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS } from 'kits/drag/hits';
import { feelOn } from 'kits/drag/nearby';
import { Leaves } from 'kits/rules/Leaves';
import type { Reaction } from 'kits/story/cues';
import { showOnly } from 'kits/story/looks';
import { AudioManager } from 'services';
import type { LevelCtrl_327_36 } from './controller';
import { lines } from './lines';

type Runner = LevelCtrl_327_36;

/** As large as what was given away. */
const BITES: Figure['look'] = { hold: { R: held('shrimp', 104) } };

/** Feeding time. One task for each scene; this one and the next share how the seals are served. */
export class Task_327_36 extends Component {
  /** The rule that comes first has been kept. */
  private isReady = false;
  /** What loses as long as it has not. */
  private readonly tooEarly: Draggable[] = [];
  private isScanned = false;
  /** How many have been fed. */
  private fed = 0;

  /** Plays the scene; settles when it is solved. */
  async doTask(runner: Runner): Promise<void> {
    void runner.talk([
      ['pool/female', lines.promise],
      ['me', lines.sleep],
    ]);
    await runner.readNote('pool/rule', 1);
    runner.onTap('pool/time', () => this.watch(runner));
    this.uncover(runner);
    const bite = runner.find('pool/shrimp').the(Draggable);
    feelOn(bite.node, [runner.find('pool/basin')]);
    let isAsked = false;
    bite.accepts = ({ name }) => this.isScanned || (name !== 'seal_3' && !isAsked);
    const shrimp = this.serve(runner, 'shrimp', 'seal_3');
    await Promise.all([
      this.serve(runner, 'fish', 'seal_1', [{ who: 'pool/seal_1', mood: 'stuffed', adds: ['fish'], does: 'jump', sound: '327_36_seal' }]),
      this.serve(runner, 'carrot', 'seal_2', [{ who: 'pool/seal_2', mood: 'love', hold: { R: 'carrot' }, does: 'jump', sound: '327_36_seal' }]),
    ]);
    await runner.perform([
      { who: 'pool/spoon', clip: 'shake' },
      { who: 'me', mood: 'puzzled', says: lines.empty },
    ]);
    // Who is asked can't feed anybody meanwhile.
    isAsked = true;
    // Whoever scans without an answer goes on working, too.
    const scanned = this.scan(runner, ['seal_3', 'seal_1', 'seal_2']);
    const answer = await Promise.race([runner.choose('btns', ['询问馆长', '继续工作']), scanned]);
    if (answer === 0) await runner.onFail(lines.wrong, 'pool/female');
    runner.find('btns').active = false;
    isAsked = false;
    if (answer === 1) this.showScanner(runner, 'seal_3');
    if ((await scanned) !== 'seal_3') await runner.onFail(lines.wrong, 'pool/female');
    void runner.perform([
      { who: 'pool/seal_3', to: { opacity: 255 }, seconds: 1 },
      { who: 'me', mood: 'shocked', says: lines.ghost },
    ]);
    this.isScanned = true;
    await shrimp;
    await runner.perform([
      { who: 'pool/seal_3', mood: 'stuffed', wears: BITES, does: 'jump', meanwhile: true },
      { who: 'pool/female', mood: 'smug', pose: 'point', says: lines.shrimp },
    ]);
  }

  /** The last minute crawls; whoever can't wait taps it away. */
  private async watch(runner: Runner): Promise<void> {
    this.begin();
    const popup = runner.find('time_pop');
    popup.active = true;
    void runner.clip('time_pop/clock', 'popIn');
    await Promise.race([this.wait(5), new Promise<void>((resolve) => popup.onNext('touchEnd', () => resolve(), this))]);
    for (const clock of ['time_pop/clock', 'pool/time']) showOnly(runner.find(clock), 'midnight');
    void runner.perform([
      { who: 'time_pop/clock', clip: 'jelly', sound: '327_36_bell', meanwhile: true },
      { who: 'pool/seal_1', mood: 'love', meanwhile: true },
      { who: 'pool/seal_2', mood: 'happy' },
    ]);
    await this.wait(1);
    await runner.clip('time_pop/clock', 'popOut');
    popup.active = false;
  }
  private uncover(runner: Runner): void {
    const stop = runner.onTap('pool/lid', () => {
      stop();
      runner.find('pool/shrimp').active = true;
      void runner.perform({ who: 'pool/lid', to: { y: -270, opacity: 0 }, ease: 'sineOut', sound: 'button' });
    });
  }

  /** From now on one may serve. */
  protected begin(): void {
    this.isReady = true;
    for (const food of this.tooEarly) food.glints = true;
  }
  /** Waits until this food is given to somebody: the right one is happy, anybody else is the end. Too early nothing tempts to it, and no hand shows how it is given. */
  protected async serve(runner: Runner, food: string, to: string, happy: Reaction = []): Promise<void> {
    const { name } = this.node;
    const drag = runner.find(`${name}/${food}`).the(Draggable);
    drag.glints = this.isReady;
    // Right beside him is near enough for whom it is for; what loses has to lie on somebody, not on the ground before him.
    drag.hits = (thing, seal, finger) => HITS[this.isReady && seal.name === to ? 'boxes' : 'on'](thing, seal, finger);
    this.tooEarly.push(drag);
    const taker = await runner.dropped(`${name}/${food}`);
    if (!this.isReady) await runner.onFail(name === 'pool' ? lines.early : lines.unpaid, `${name}/female`);
    if (taker.name !== to) await runner.onFail(name === 'pool' ? lines.wrong : lines.unpaid, `${name}/female`);
    this.fed += 1;
    // Whoever scans too soon is refused; from now on it is nearly time for that, and only has to wait.
    if (this.fed === 2) this.scanner(runner).picks = () => null;
    await runner.perform(happy);
  }
  private scanner(runner: Runner): Draggable {
    return runner.find(`${this.node.name}/scan`).the(Draggable);
  }
  protected showScanner(runner: Runner, place: string): void {
    const { name } = this.node;
    runner.guide(`${name}/scan`, { to: `${name}/${place}` });
  }
  /** What can't be seen is there after all: it is enough to come near. Tells what was scanned. */
  protected async scan(runner: Runner, places: readonly string[]): Promise<string> {
    const scanner = `${this.node.name}/scan`;
    const all = places.map((place) => `${this.node.name}/${place}`);
    this.scanner(runner).picks = null;
    const place = await runner.dropped(scanner, all, {
      hits: (thing, target, finger) => HITS[target.name.endsWith('1') || target.name.endsWith('2') ? 'on' : 'boxes'](thing, target, finger),
    });
    const frame = runner.find('scanned');
    frame.position = { x: place.x, y: place.y + 110 };
    void runner.perform([{ who: frame, clip: 'popIn', sound: '327_36_scan' }, { wait: 0.7 }, { who: frame, clip: 'fadeOut' }]);
    return place.name;
  }
}

/** A bay where one pays for parking, and where somebody has his supper. */
export class Task_1_327_36 extends Task_327_36 {
  override async doTask(runner: Runner): Promise<void> {
    void runner.perform({ who: 'me', mood: 'puzzled', says: lines.parking });
    await runner.readNote('bay/buoy/rule', 2);
    void runner.perform({ who: 'bay/buoy', clip: 'fadeOut' });
    void this.pay(runner);
    await Promise.all([
      this.serve(runner, 'guitar', 'seal_2', [
        { who: 'bay/seal_2/axe', clip: 'popIn', meanwhile: true },
        { who: 'bay/seal_2', hold: null, mood: 'love', move: 'groove', sound: '327_36_seal' },
      ]),
      this.serve(runner, 'coin', 'seal_1', [
        { who: 'bay/seal_1', mood: 'love', strikes: 'cheer', sound: 'lv316_money', meanwhile: true },
        { who: 'bay/seal_1/rain', shown: true },
      ]),
    ]);
    await runner.perform([
      { who: 'seal_event/blood', clip: 'fadeIn', sound: '300_ef_rill' },
      { who: 'bay/seal_3', clip: 'popIn' },
      { who: 'me', mood: 'shocked', says: lines.oil },
    ]);
    const scanned = this.scan(runner, ['seal_3', 'seal_event']);
    this.showScanner(runner, 'seal_3');
    await scanned;
    await runner.perform([
      { who: 'bay/seal_1', clip: 'popOut', sound: '327_36_splash', meanwhile: true },
      { who: 'bay/seal_2', clip: 'popOut', meanwhile: true },
      { who: 'bay/seal_3', look: 'caught' },
      { who: 'me', mood: 'laughing', strikes: 'point', says: lines.tripe },
    ]);
    if ((await runner.choose('btns', ['赶紧溜走', '好奇看看'])) === 1) {
      // Beside the pot that she speaks of, and not before it.
      runner.find('bay/female').position = { x: -232, y: -110 };
      runner.find('bay/female').scale = 1;
      await runner.onFail(lines.curious, 'bay/female');
    }
    await runner.perform([
      { who: 'bay/seal_3', mood: 'winking', strikes: 'hush', meanwhile: true },
      { who: 'me', mood: 'scared', strikes: 'stinks', says: lines.nothing },
    ]);
  }
  private async pay(runner: Runner): Promise<void> {
    runner.onMiss('bay/money', () => runner.perform({ who: 'seal_event/sign', seems: 'back', how: 'jelly', wait: 1 }));
    runner.needs('bay/seal_event', 'bay/money', { who: 'seal_event/sign', clip: 'jelly' });
    await runner.dropped('bay/money');
    this.begin();
    await runner.perform([
      { who: 'seal_event/sign', clip: 'popOut', sound: 'redpacket_click' },
      { who: 'seal_event/water', look: 'calm', how: 'fade' },
    ]);
  }
}

/** The jukebox has a page for each. */
const [SILENCE, PARTY, DANCE, WEDDING] = [1, 2, 3, 4];

/** Nobody runs far without them. */
const barefoot: Reaction = [
  { who: 'me', wears: { shoes: 'bare' } },
  { who: 'stage/female/shoes', clip: 'popIn' },
];

/** A mermaid who won't let anybody go before somebody picks her up. */
export class Task_2_327_36 extends Task_327_36 {
  /** The song that was chosen. */
  private song = SILENCE;
  private playing: Promise<number | null> = Promise.resolve(null);

  override async doTask(runner: Runner): Promise<void> {
    runner.task('照着守则哄馆长高兴');
    await runner.readNote('stage/rule', 3);
    // The flower lies below the hem of the curtain: she can be reached before she is seen.
    const taken = Promise.race([this.given(runner, 'flower', WEDDING), this.given(runner, 'box', DANCE)]);
    await this.openCurtain(runner);
    void runner.say('stage/female', lines.cheer);
    void runner.choose('btns', ['直接逃跑', '跟她讲理']).then((i) => {
      if (!i) void runner.perform(barefoot);
      return this.lose(runner, i ? lines.argue : lines.shoes);
    });
    const juke = runner.find('juke_pop').the(Leaves);
    juke.node.on('turned', (song: number) => this.sing(song), this);
    runner.onTap('jukebox', async () => {
      this.song = await juke.read();
      if (this.song !== PARTY) return;
      void runner.perform({ who: 'stage/female/handbag', look: 'startled', how: 'jelly' });
      await this.lose(runner, lines.awake);
    });
    const isFlower = await taken;
    runner.find('btns').active = false;
    runner.decide('won');
    await (isFlower ? this.pickedUp(runner) : this.dancedOff(runner));
    this.sing(SILENCE);
  }
  /** She only takes what goes with the song. */
  private async given(runner: Runner, gift: string, song: number): Promise<boolean> {
    runner.find(`stage/${gift}`).the(Draggable).accepts = () => this.song === song;
    await runner.dropped(`stage/${gift}`);
    return song === WEDDING;
  }

  private async openCurtain(runner: Runner): Promise<void> {
    runner.guide('stage/open');
    // Whoever pulls at the curtain itself means the same; a second tap on the note doesn't.
    game.touches.ignoreImpatience();
    await runner.tapped('stage/open', 'stage/curtain/0', 'stage/curtain/1', 'stage/shadow');
    runner.find('stage/open/red').active = false;
    runner.find('stage/shadow').active = false;
    await runner.perform([
      { who: 'stage/curtain/0', to: { x: -380 }, seconds: 1, sound: '300_ef_curtain', meanwhile: true },
      { who: 'stage/curtain/1', to: { x: 380 }, seconds: 1 },
    ]);
    runner.find('stage/curtain').active = false;
    void runner.clip('stage/open', 'popOut');
  }
  /** The songs have the room to themselves. */
  private sing(song: number): void {
    void this.playing.then((id) => game.audio.stop(id));
    AudioManager.setMusicVolume(song === SILENCE ? 1 : 0);
    this.playing = song === SILENCE ? Promise.resolve(null) : AudioManager.playEffect(`327_36_song_${song - 1}`, true);
  }
  private async lose(runner: Runner, line: typeof lines.argue): Promise<never> {
    runner.find('btns').active = false;
    this.sing(SILENCE);
    return runner.onFail(line, 'stage/female');
  }

  private async pickedUp(runner: Runner): Promise<void> {
    await runner.perform([
      { who: 'stage/female', mood: 'shy', meanwhile: true },
      { who: 'stage/female/bouquet', clip: 'popIn', meanwhile: true },
      { who: 'me', mood: 'smug', says: lines.flower },
      { who: 'stage/female', mood: 'love', says: lines.punctual },
    ]);
    await runner.poster('he');
  }
  private async dancedOff(runner: Runner): Promise<void> {
    await runner.perform([
      { who: 'stage/female/handbag', shown: false },
      { who: 'stage/female/speaker', clip: 'popIn', meanwhile: true },
      { who: 'stage/seal', shown: true, to: { x: -100, y: -350 }, meanwhile: true },
      { who: 'stage/female', mood: 'laughing', move: 'disco', says: lines.lead },
      { who: 'stage/female', to: { x: 620 }, seconds: 1 },
    ]);
    await runner.blackout();
    runner.find('dance').active = true;
    await runner.finale({ on: 'dance/poster', says: ['guy', lines.saved], cast: 'all' });
  }
}
register({ Task_327_36, Task_1_327_36, Task_2_327_36 });
