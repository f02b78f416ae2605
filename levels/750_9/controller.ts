import { Label, link, NOBODY, type Node, register, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { StoryLevel } from 'kits/story/StoryLevel';
import { blinking, FAMILY } from './family';
import { MISHAPS } from './mishaps';

const [ALL, HEARTS] = [7, 3];
/** Of the line that can be seen. */
const WIDTH = 720;

/** Somebody had to press the button: seven photos without a mother, and she hangs on the line in seven costumes. */
export class lv750_9_LevelCtrl extends StoryLevel {
  override timeUp = [() => this.letDogIn()];
  override asides = {
    'watchdog/dog': [{ who: 'watchdog', clip: 'jump', sound: 'lv750_9_click' }],
    camera: [{ who: 'camera', clip: 'jelly', sound: 'lv750_9_click' }],
    lurking: [{ who: 'lurking', clip: 'jump' }],
    sheep: [{ who: 'sheep', clip: 'jump' }],
    photographer: [{ who: 'photographer', clip: 'jump', sound: 'lv750_9_click' }],
  };
  /** What hangs on the line. */
  content = link();
  /** The photo that is to be seen, and the only mother that belongs there. */
  mapIdx = 0;
  errCount = 0;
  /** Reached for while the line still went by, or the next photo was still to come: they go there by themselves, and cost nothing. */
  private readonly early = new Set<Node>();

  private open = (): void => {};

  override load(): void {
    super.load();
    this.open = this.input.close();
  }
  override async play() {
    this.find('bloodLbl').the(Label).text = '错误次数:';
    for (const picture of this.content.all(Draggable)) {
      picture.accepts = (_, { name }) => name === `${this.mapIdx}`;
      this.onTap(picture.node, () => {
        if (this.mapIdx === 0) this.showHow();
        return this.clip(picture.node, 'wobble');
      });
      picture.node.on('touchStart', ({ id }: Touch) => this.early[id === NOBODY ? 'add' : 'delete'](picture.node), this);
    }
    for (let i = 0; i < ALL; i++) this.onTap(`photo${i}/bj/hole`, () => this.clip(`photo${i}/bj/hole`, 'jelly'));
    this.node.on('over', ({ data }) => this.preview(data !== null), this);
    this.onMiss(this.content, (slot, picture) => this.early.has(picture) || this.showThumb(slot));
    await this.passBy();
    this.showHow();
    for (; this.mapIdx < ALL; this.mapIdx++) await this.complete(this.mapIdx);
    await this.poster('tonight');
    this.win();
  }
  /** With the first of them, which is no secret. */
  private showHow(): void {
    this.guide('cell0/hanging/0', { to: 'putPos', thenPanel: false });
  }
  /** There is more than one sees: the line goes by once. */
  private async passBy(): Promise<void> {
    const { x, width } = this.content;
    this.content.x = x + WIDTH - width;
    await tween(this.content).to(1.2, { x }, 'quadInOut').done;
    this.open();
  }
  private get photo(): Node {
    return this.find(`photo${this.mapIdx}`);
  }
  private preview(isOver: boolean): void {
    this.photo.at('bj/role').opacity = isOver ? 128 : 0;
  }

  private async complete(i: number): Promise<void> {
    await this.dropped(`cell${i}/hanging/${i}`);
    const open = this.input.close();
    if (i === ALL - 1) this.decide('won');
    void this.takeDown(this.find(`cell${i}`));
    await Promise.all([this.wait(3), this.shoot(this.photo)]);
    if (i === ALL - 1) return;
    await this.turnPage(i);
    open();
  }
  /** The others close up. */
  private async takeDown(cell: Node): Promise<void> {
    const { width } = cell;
    await tween(cell).to(0.4, { width: 0, opacity: 0 }, 'quadInOut').done;
    cell.destroy();
    this.content.width = Math.max(WIDTH, this.content.width - width);
  }
  /** She is in, and the flash goes off. */
  private async shoot(photo: Node): Promise<void> {
    // Tonight he sits in the photo himself.
    const trigger = this.mapIdx === ALL - 1 ? 'photographer' : 'watchdog';
    photo.at('bj/role').opacity = 255;
    photo.at('bj/hole').active = false;
    await this.perform([
      { who: 'note', shown: false },
      { who: photo.at('bj/shade'), to: { opacity: 0 }, seconds: 0.3, meanwhile: true },
      { who: photo.at('whole'), clip: 'drop', meanwhile: true },
      { who: 'right', to: { opacity: 255, scale: 1.5 }, ease: 'backOut', meanwhile: true },
      { who: photo.at('bj/role'), clip: 'jelly' },
      { who: 'right', to: { opacity: 0, scale: 0 }, seconds: 0.1 },
      { who: trigger, clip: 'jump', sound: 'lv750_9_click', meanwhile: true },
      { who: 'flash', to: { opacity: 255 }, seconds: 0.05 },
      ...blinking(this.mapIdx).map(([who, mood]) => ({ who: photo.at(`bj/${who}`), mood, meanwhile: true })),
      ...(MISHAPS[this.mapIdx] ?? []),
      { who: 'flash', to: { opacity: 0 }, seconds: 0.3 },
    ]);
  }
  private turnPage(from: number): Promise<void> {
    return this.perform([
      { who: 'flash', to: { opacity: 255 }, seconds: 0.1 },
      { who: `photo${from}`, shown: false },
      { who: `photo${from + 1}`, shown: true },
      { who: 'watchdog', shown: from + 1 < ALL - 1, wait: 0.1 },
      { who: 'flash', to: { opacity: 0 }, meanwhile: true },
    ]);
  }

  /** Somebody who has never held a camera: from the left over a wrong costume, from the right over everything else. */
  private async showThumb(slot: Node | null): Promise<void> {
    this.errCount += 1;
    const isLost = this.errCount === HEARTS;
    if (isLost) this.decide('lost');
    const side = slot ? 1 : -1;
    const heart = `heart${HEARTS - this.errCount}`;
    const faces = FAMILY.filter((who) => who !== 'role').map((who) => this.photo.at(`bj/${who}`));
    await this.perform([
      ...faces.map((who) => ({ who, mood: 'shocked' as const, meanwhile: true })),
      { who: heart, look: 'broken-heart', how: 'jelly', meanwhile: true },
      { who: 'err', to: { scaleX: side, opacity: 255 }, seconds: 0.2 },
      { wait: 0.3 },
      { who: 'err', to: { opacity: 0 }, seconds: 0.2, meanwhile: true },
      { who: heart, clip: 'fadeOut', meanwhile: true },
      // With the dog in her place nobody poses any more.
      ...(isLost ? [] : faces.map((who) => ({ who, mood: 'calm' as const, meanwhile: true }))),
    ]);
    if (!isLost) return;
    this.letDogIn();
    await this.wait(1);
    this.lose();
  }
  /** Somebody else has always wanted to belong to the family, and leaves his place before the photo, or in it. */
  private letDogIn(): void {
    for (const place of ['watchdog', 'photographer']) this.find(place).active = false;
    void this.clip(this.photo.at('bj/impostor'), 'popIn');
  }
}
register({ lv750_9_LevelCtrl });
