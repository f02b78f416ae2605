import { Figure } from 'art/components';
import { distance, link, type Node, type Point, register, tween } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { CLOSING, INTRO, leveltextdata } from './lines';
import { finale, found, inTheWay, lost, poked, refusals, signs, steppedOut } from './reactions';

const GOAL = 10;
/** 美玲 and the television: as long as he is in the room, money is of no use to them. */
const LOCKED = ['3', '7'];
/** The lamp lights the room as much as this many other things. */
const LAMP = 1;
const LAMPLIGHT = 7;
const GLOOM = 100;
/** A wire hanger, as a finger finds it: so far above his hand is its middle, and so large it is. */
const HANGER = { above: 35, reach: 75 } as const;

/** 大勇 has saved ten thousand, and 美玲 spends them on what he has mended. First the aerial of the house has to go where reception is better. */
export class lv516_21_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = refusals;
  override asides = signs;
  /** The notes. */
  target = link();
  /** 大勇 as an aerial. */
  nan = link();
  gloom = link();

  override async play() {
    this.feelAerials();
    void this.dropped(this.nan).then(() => this.stepOut());
    this.onMiss(this.nan, () => this.bringBack());
    this.onTap(this.nan, () => this.perform(poked));
    for (const marker of LOCKED) this.find(marker).on('poked', () => this.nan.active && this.reply(inTheWay), this);
    this.onDrop(this.target, (marker) => this.onItemEvent(marker));
    // What is new already needs nothing more.
    this.onMiss(this.target, (place) => place && this.clip(place, 'shake'));
    await this.input.during(this.say('standing', leveltextdata[INTRO]));
    this.guide(this.target, { to: '1' });
    this.pointPanelAt(this.nan, 'window');
    await this.allFilled();
    this.decide('won');
    await this.finish();
  }

  /** Whoever wants better reception takes him by his aerials. */
  private feelAerials(): void {
    const { nan } = this;
    const { reach } = nan;
    const father = nan.the(Figure);
    const isOn = ({ x, y }: Point, local: Point): boolean => distance({ x, y: y + HANGER.above }, local) < HANGER.reach;
    nan.reach = (local) => !!reach?.(local) || isOn(father.placeOf('handL'), local) || isOn(father.placeOf('handR'), local);
  }
  private async bringBack(): Promise<void> {
    await this.perform(lost);
    // He may be out of the window by now, where reception is better.
    if (this.nan.active) await this.perform(found);
  }
  /** She can put down the extinguisher, and the television may be touched. */
  private async stepOut(): Promise<void> {
    // Nobody is in the way any more, and nobody is angry about what is new already.
    this.wrongTries = {};
    for (const marker of LOCKED) this.find(marker).the(LevelTargetItem).interactable = true;
    this.pointPanelAt(this.target);
    await this.perform(steppedOut);
  }

  private async onItemEvent(marker: Node): Promise<void> {
    const { id } = marker.the(LevelTargetItem);
    this.brighten(id === LAMP ? LAMPLIGHT : 1);
    await this.settled();
    const who = this.find('sitting').isActiveInTree ? 'sitting' : 'standing';
    await this.perform({ who, mood: 'laughing' });
    if ((await this.say(who, leveltextdata[id])) === 'heard') await this.perform({ who, mood: this.temper });
  }
  /** How 美玲 feels between two repairs. */
  private get temper() {
    return this.nan.active ? 'angry' : 'smug';
  }
  private brighten(steps: number): void {
    const { gloom } = this;
    tween(gloom).by(0.5, { opacity: (-steps * GLOOM) / (GOAL - 1 + LAMPLIGHT) });
  }

  private async finish(): Promise<void> {
    await Promise.all([this.wait(3), this.silence()]);
    await this.perform(finale);
    this.find('onair').the(Figure).talk(3);
    await this.finale({ on: 'poster', fills: 1, cast: 'all', lasts: this.say('outside', leveltextdata[CLOSING]) });
    void this.perform({ who: 'party', shown: true, sound: 'lv316_cheer' });
    this.win();
  }
}
register({ lv516_21_LevelCtrl });
