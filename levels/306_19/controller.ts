/*
 * Leads the player from the drive through the mirror scene and two checkpoints to one of three
 * ends. play is the whole plot in order: each step is awaited, and a wrong answer returns early
 * into fall or getRolledUp. The drive scene is used again before both checkpoints, so whatever
 * moves or scales it has to put it back. The speed of the track is shared as well: drive sets it,
 * brake clears it, and the engine sound follows it. Lines and movements that are not awaited run
 * on beside the plot.
 */
import { Track } from 'art/components';
import { game, register } from 'engine';
import { SceneStory } from 'kits/find/SceneStory';
import type { Line } from 'kits/story/lines';
import { showOnly } from 'kits/story/looks';
import { poke } from 'kits/story/Ticklish';
import { AudioManager } from 'services';
import { MIRRORED, OUTING } from './drive';
import { lines } from './lines';
import { asides, finds, QUESTIONS, type Question, remarks } from './questions';

/** Somebody rolls up the road behind 林老师, and both who ask whether she has seen him wear pieces of it. */
export class LevelCtrl_306_19 extends SceneStory {
  override music = 'lv306_1_2';
  override findSound = 'lv306_findSpot';
  override finds = finds;
  override remarks = remarks;
  override asides = asides;

  override async play() {
    this.beckon({ wig: { who: 'nest', clip: 'wobble' } });
    // Beside his helmet one sees the rolled-up road, and means it.
    this.find('land/robbery/thief').clips = ({ x, y }) => x < 66 || y < 215;
    // Listens before she begins to speak, so that a tap on the mirror counts at any moment of
    // driveOff, which is not awaited for the same reason.
    const looksBack = this.tapped('mirror');
    this.guide('mirror');
    void this.driveOff();
    await looksBack;
    await this.input.during(this.lookBack());
    await this.witness();
    // False means that she drove on, which loses at either barrier. Only this first one hands fall
    // a caption, and with it a sound.
    if (!(await this.stopsAt('police'))) return this.fall('路贼跑了，快抓住他！');
    if (await this.remembers(QUESTIONS.police)) return this.getRolledUp();
    await this.input.during(this.perform({ who: 'police/questioner', mood: 'laughing', says: lines.policeEnd }));
    if (!(await this.stopsAt('toll'))) return this.fall();
    if (await this.remembers(QUESTIONS.toll)) return this.getRolledUp();
    this.task('快走，去报警');
    await this.choose('last', ['开走报警']);
    // In all three ends the result is decided before the closing pictures, and win or lose is
    // called after them.
    this.decide('won');
    await this.poster('end', [], '第二天');
    this.win();
  }

  private get track(): Track {
    return this.find('road').the(Track);
  }
  /**
   * Lasts as long as the car moves. The speed doubles as the signal to end: the loop looks at it
   * every 0.1 seconds and stops the sound once it is 0. A new drive must not begin sooner than
   * that after braking, or the old sound would go on beside the new one.
   */
  private async drive(speed = 1.3): Promise<void> {
    this.track.speed = speed;
    const engine = await AudioManager.playEffect('lv306_19_16', true);
    while (this.track.speed) await this.wait(0.1);
    game.audio.stop(engine);
  }
  /**
   * driveOff and lookBack may both get here. The second finds the speed at 0 and leaves, so the
   * cabin shakes and the brakes sound once.
   */
  private brake(): void {
    if (!this.track.speed) return;
    this.track.speed = 0;
    void this.perform([
      { who: 'drive/van', to: { x: 0, y: 200, scale: 0.1, opacity: 0 }, meanwhile: true },
      { who: 'cabin', clip: 'shake', sound: 'lv306_19_14' },
    ]);
  }

  /** As long as she doesn't look into the mirror, she notices nothing. */
  private async driveOff(): Promise<void> {
    // Not awaited: it ends only after brake, which comes further down in this very method.
    void this.drive(OUTING);
    if ((await this.say('driver', lines.start)) === 'replaced') return;
    this.brake();
    await this.talk([
      ['driver', lines.carShow],
      ['driver', lines.carStop],
    ]);
  }
  /** What she sees there is what is there: it only comes nearer. */
  private async lookBack(): Promise<void> {
    void this.hush();
    this.brake();
    // Undoes the scale of the mirror: 1 / 0.57 is about 1.75. Moving the scene by x 223 and y -677
    // brings the middle of the view to the origin at full size, right where the next scene shows
    // the same road.
    const near = 1 / MIRRORED.scale;
    await this.perform([
      { who: 'driver', mood: 'shocked', wait: 0.4 },
      { who: 'scenes/drive', to: { scale: near, x: -MIRRORED.x * near, y: -MIRRORED.y * near }, seconds: 1, ease: 'cubicInOut' },
      { who: 'scenes/behind', clip: 'fadeIn' },
    ]);
    showOnly(this.find('scenes'), 'behind');
    // Only now that it is hidden, or the jump back would be seen. stopsAt needs it in its old
    // place.
    Object.assign(this.find('scenes/drive'), { scale: 1, x: 0, y: 0 });
  }

  private async witness(): Promise<void> {
    this.task('把线索都记下来');
    void this.prompt('behind', 'teacher', lines.eventShow, '把线索都记下来！');
    // Has to run beside the search: nest_6 cannot be found before the wig has been tapped and has
    // dropped.
    void this.dropNest();
    await this.search('scenes/behind');
    const open = this.input.close();
    await this.say('behind/teacher', lines.findEnd);
    await this.perform([
      { who: 'land', to: { scale: 1.9, x: 240, y: 20 }, seconds: 0.8, ease: 'cubicInOut' },
      { who: 'land/robbery/thief', look: 'caught', clip: 'jump', sound: 'lv306_jumpScare', wait: 1.4 },
    ]);
    open();
  }
  /** After somebody's first words she says what is to be done, and that stays, unless something has been found by then. */
  private async prompt(scene: string, who: 'teacher' | 'questioner', first: Line, task: string): Promise<void> {
    if ((await this.say(`${scene}/${who}`, first)) === 'heard') void this.say(`${scene}/teacher`, task, { stays: true });
  }
  private async dropNest(): Promise<void> {
    await this.tapped('wig');
    await this.perform([
      { who: 'nest', to: { y: -124 }, ease: 'bounceOut', sound: 'lv306_19_pin' },
      { who: 'wig', shown: false },
      { who: 'nest_6', shown: true },
      { who: 'face_6', shown: true },
      { who: 'branch_6', shown: true },
    ]);
  }

  /** Two hours later there is a barrier. */
  private async stopsAt(scene: Question['scene']): Promise<boolean> {
    const open = this.input.close();
    await this.blackout('两小时后');
    this.task('慢点开，注意路牌');
    showOnly(this.find('scenes'), 'drive');
    void this.drive();
    // The second barrier is the same node as the first and is still at full size, so it is hidden
    // and shrunk to 0 before it comes nearer again.
    await this.perform([
      { who: 'view/robbery', shown: false },
      { who: 'stop', shown: false, to: { scale: 0 }, seconds: 0 },
      { who: 'driver', mood: scene === 'toll' ? 'angry' : 'bored', wait: 1.6 },
      { who: 'stop', shown: true, to: { scale: 1 }, seconds: 1, ease: 'cubicIn' },
    ]);
    this.brake();
    if (scene === 'toll') await this.say('driver', lines.badGuyShow);
    this.task('停，还是不停？');
    open();
    // Whoever taps the sign that says so stops, too.
    const stopsHearing = [
      this.onTap('barrier', () => this.find('answers/0').emit('tap')),
      // There is nothing behind her any more, but she is still in there.
      this.onTap('mirror', () => poke(this.find('driver'))),
    ];
    // The number of the answer: 0 for 停 becomes true below, 1 for 不停 becomes false. In remembers
    // 记得 is likewise 0 and true.
    const drivesOn = await this.choose('answers', ['停', '不停']);
    // The barrier and the mirror are there again at the second stop, and handlers left on them
    // would answer twice.
    for (const stop of stopsHearing) stop();
    return !drivesOn;
  }

  private async remembers({ scene, greets, asks }: Question): Promise<boolean> {
    await this.input.during(this.openWindow(scene));
    this.task('找出他可疑的地方');
    void this.prompt(scene, 'questioner', greets, '找出他可疑的地方！');
    await this.search(`scenes/${scene}`);
    // From now on nothing he says of his hair may replace his question.
    if (scene === 'toll') this.find('toll/blond').active = false;
    this.task('记得，还是不记得？');
    void this.say(`${scene}/questioner`, asks, { stays: true });
    const answer = await this.choose('answers', ['记得', '不记得']);
    void this.hush();
    return !answer;
  }
  private async openWindow(scene: string): Promise<void> {
    void this.hush();
    const side = this.find(`scenes/${scene}`);
    // Set active by hand, since both scenes have to be seen while they slide: this one from -720
    // to 0, the car from 0 to 720, in the same 0.8 seconds. showOnly follows when the car is out
    // of sight.
    Object.assign(side, { active: true, x: -720 });
    void this.perform({ who: 'scenes/drive', to: { x: 720 }, seconds: 0.8, ease: 'sineOut' });
    await this.perform({ who: side, to: { x: 0 }, seconds: 0.8, ease: 'sineOut' });
    showOnly(this.find('scenes'), scene);
    this.find('scenes/drive').x = 0;
    await this.perform({ who: `${scene}/pane`, to: { y: -900 }, seconds: 0.7 });
  }

  private async fall(...caption: readonly string[]): Promise<void> {
    this.decide('lost');
    if (caption.length) this.sound('lv306_19_13');
    await this.blackout(...caption);
    showOnly(this.find('scenes'), 'fallen');
    await this.perform([
      { wait: 0.6 },
      { who: 'faller', says: lines.fallen },
      { who: 'falls', to: { y: -1100, angle: 200 }, seconds: 1, ease: 'quadIn', sound: 'lv306_19_15' },
      { who: 'notice', look: 'once', how: 'jelly', meanwhile: true },
      { who: 'fallen/cow', clip: 'jump', sound: 'lv306_19_cow', wait: 1 },
    ]);
    this.lose();
  }
  private async getRolledUp(): Promise<void> {
    this.decide('lost');
    await this.goTo('rolled', { who: 'rolled/roll', clip: 'jelly', sound: 'lv306_jumpScare' });
    await this.perform([{ who: 'captive', says: lines.rolled }, { wait: 1 }]);
    this.lose();
  }
}
register({ '306_19_LevelCtrl': LevelCtrl_306_19 });
