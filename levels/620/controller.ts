import { link, middle, register, tween } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { StoryLevel } from 'kits/story/StoryLevel';
import { levelData, OPENING, WON } from './lines';
import { found, laterRefusals, MESSES, type Mess, refusals, searches, tooLate, walksIn } from './reactions';

/** The landlord is on the stairs, the flat is a mess, and 阿强 has ten museum labels. */
export class lv620_LevelCtrl extends StoryLevel {
  override wrongTries = refusals(() => this.openCabinet());
  override timeUp = tooLate;
  /** His labels. */
  moveIcon = link();
  /** From then on a tap on the wardrobe opens nothing. */
  private endsTaps = (): void => {};

  override async play() {
    this.onDrop(this.moveIcon, (target) => (target.name === 'men' ? this.openDoor() : this.brighten()));
    this.onStray(this.moveIcon, () => this.perform(searches));
    for (const mess of MESSES) if (mess !== 'cabinet') this.wantsLabel(mess);
    this.endsTaps = this.onTap('wardrobe', () => this.openCabinet());
    this.onTap('men', () => this.tapDoor());
    this.beckon({ wardrobe: { who: 'sleeve', clip: 'wobble' } });
    this.guide(this.moveIcon, { to: 'bucket' });
    this.pointPanelAtNext();
    await this.say('host', levelData[OPENING]);
  }
  private wantsLabel(mess: Mess): void {
    this.needs(mess, this.moveIcon, { who: mess, clip: 'jelly' });
  }
  private openCabinet(): void {
    this.endsTaps();
    this.find('cabinet').the(LevelTargetItem).interactable = true;
    this.wantsLabel('cabinet');
    this.wrongTries = laterRefusals;
    void this.perform([
      { who: 'wardrobe', look: 'open', how: 'jelly', sound: 'lv620_openBox', meanwhile: true },
      { who: 'sleeve', shown: false },
      { who: 'eyes', clip: 'popIn' },
    ]);
    this.pointPanelAtNext();
  }
  /** As long as there is a mess he stands in the way; then the last label goes there by itself, and that opens it. */
  private async tapDoor(): Promise<void> {
    const door = this.find('men');
    const target = door.the(LevelTargetItem);
    const [label] = this.moveIcon.the(TokenStack).left;
    if (!target.takes || !label) return;
    void this.clip('leaf', 'jelly');
    if (this.missing.length) return void this.reply({ who: 'host', strikes: 'block' });
    const to = this.moveIcon.toLocal(middle((target.rect ?? door).worldBox()));
    await this.input.during(this.perform({ who: label, to, seconds: 0.4, sound: 'button' }));
    label.active = false;
    void target.hit();
    label.bubble('dropped', door);
  }
  /** Whatever is art has a light of its own, and the flat turns golden. */
  private brighten(): void {
    const gloom = this.find('gloom');
    tween(gloom).by(0.5, { opacity: -gloom.opacity / (this.missing.length + 1) });
    if (!this.missing.length && !this.find('men').the(LevelTargetItem).takes) this.decide('won');
    this.pointPanelAtNext();
  }
  /** The next mess, and the door last of all. What is shut wants a tap first. */
  private pointPanelAtNext(): void {
    const [next = 'men'] = this.missing;
    // Whoever pulls at the door before has not meant to open it.
    this.find('men').the(LevelTargetItem).fetches = next === 'men';
    if (next === 'cabinet' && !this.find(next).the(LevelTargetItem).interactable) this.pointPanelAt('wardrobe');
    else this.pointPanelAt(this.moveIcon, next);
  }
  /** What is still a mess. */
  private get missing(): Mess[] {
    return MESSES.filter((mess) => this.find(mess).the(LevelTargetItem).takes > 0);
  }

  /** Until he has looked round, a label still counts. */
  private async openDoor(): Promise<void> {
    if (!this.missing.length) this.decide('won');
    await this.settled();
    await this.perform(walksIn);
    this.decide(!this.missing.length ? 'won' : 'lost');
    const [mess] = this.missing;
    if (mess) {
      await this.perform(found(mess, this.find(mess)));
      return this.lose();
    }
    await this.blackout();
    this.find('win').active = true;
    await this.finale({ on: 'poster', says: ['till', levelData[WON]], cast: 'all' });
    this.win();
  }
}
register({ lv620_LevelCtrl });
