import { Skeleton } from 'art/components';
import { link, type Node, register, tween } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import type { Reaction } from 'kits/story/cues';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { leveltextdata } from './lines';
import { people } from './people';
import {
  asksFor,
  doorOpened,
  hiding,
  lastWord,
  madeRoom,
  opening,
  refusals,
  refusalsWithoutCat,
  screenOn,
  tapped,
  wallLifted,
  wantsRemote,
} from './reactions';
import { lv516_17_role } from './role';

const GOAL = 10;
/** 咪咪's number. */
const CAT = 4;
/** Who would like a loudspeaker, and who more than others: 桂香 has waited since the morning. */
const EAGER = ['2', '4', '6', '3', '7', '1', '5', '8', '9', '10'] as const;

/** 桂香 has ten loudspeakers, and whoever gets one can't help dancing. */
export class lv516_17_LevelCtrl extends StoryLevel {
  override wrongTries: Answers = refusals;
  override asides = tapped;
  /** The loudspeakers. */
  target = link();
  floor = link();
  tower = link();
  dusk = link();
  spots = link();
  ball = link();
  plan = 0;

  override play(): void {
    // It is siesta.
    AudioManager.setMusicVolume(0.3);
    // A hammer knocks as well as a finger.
    const knock = new Promise<void>((resolve) => this.onMiss('hammer', (at) => at?.name === 'door' && resolve()));
    void Promise.race([this.tapped('door'), knock]).then(() => this.uncover('8', doorOpened));
    const stopAsking = this.onTap('television', () => this.reply(wantsRemote));
    // A remote has buttons: it is brought there, or just pressed.
    void Promise.race([this.dropped('control'), this.pressed('control')]).then(() => {
      stopAsking();
      return this.uncover('9', screenOn);
    });
    void this.dropped('hammer').then(() => this.uncover('10', wallLifted));
    this.onDrop(this.target, (marker) => this.onItemEvent(marker));
    this.onStray(this.target, () => this.askForOne());
    for (const tool of ['control', 'hammer'] as const)
      this.onMiss(tool, (somebody) => (somebody ? somebody.name !== 'door' && this.clip(somebody, 'shake') : this.reply(asksFor[tool])));
    this.guide(this.target, { to: '2', thenPanel: false });
  }

  /** To lift it sounds already. */
  private async pressed(tool: string): Promise<void> {
    await new Promise<void>((resolve) => void onTap(this.find(tool), this, () => resolve(), { sound: '' }));
    this.tellPanel('CLOSEGUIDE');
    void this.clip(tool, 'popOut');
  }

  /** The carpet has no use for a loudspeaker, but somebody beside it has, and at last those who hide. */
  private askForOne(): void {
    const waiting = EAGER.filter((name) => this.floor.at(name).active);
    const next = waiting.find((name) => this.floor.at(name).the(LevelTargetItem).interactable);
    if (next) return void this.clip(this.floor.at(next), 'jump');
    const sign = hiding[waiting[0] ?? ''];
    if (sign) void this.reply(sign);
  }

  private async uncover(marker: string, reaction: Reaction): Promise<void> {
    this.find(marker).the(LevelTargetItem).interactable = true;
    await this.perform(reaction);
  }

  private async onItemEvent(marker: Node): Promise<void> {
    const { id } = marker.the(LevelTargetItem);
    const role = this.roles.find((one) => one.id === id);
    marker.active = false;
    if (id === CAT) this.wrongTries = refusalsWithoutCat;
    void this.perform(madeRoom[id] ?? []);
    if (!role) return;
    role.dancer.get(Skeleton)?.setAnimation(0, people[id]?.dance[0] ?? '', true);
    this.CheckSuccess();
    await this.clip(role.dancer, 'jelly');
    role.ischanzIndex = true;
    await this.say(role.dancer, leveltextdata[id]);
    role.ischanzIndex = false;
  }
  private get roles(): readonly lv516_17_role[] {
    return this.floor.all(lv516_17_role);
  }

  /** Each one more makes the music louder, the circle faster, and the room a little more like a ballroom. */
  private CheckSuccess(): void {
    this.plan += 1;
    const { plan } = this;
    void this.clip(this.tower.at(plan - 1), 'drop');
    if (plan === 1) {
      void AudioManager.playMusic('lv516_17_bgm');
      void this.clip('sun', 'fadeOut');
    }
    AudioManager.setMusicVolume(Math.min(1, 0.3 + 0.1 * plan));
    for (const role of this.roles) {
      role.rotate = 0.25 + 0.025 * plan;
      role.dance(1 + 0.05 * plan);
    }
    tween(this.dusk).to(0.5, { opacity: 10 * plan });
    tween(this.spots).to(0.5, { opacity: 25 * plan });
    tween(this.ball).to(0.5, { y: 960 - 54 * plan }, 'backOut');
    if (plan < GOAL) return;
    this.decide('won');
    void this.finish();
  }
  private async finish(): Promise<void> {
    void this.perform(lastWord);
    void this.perform(opening);
    this.conclude();
    await this.wait(3);
    this.win();
  }
}
register({ lv516_17_LevelCtrl });
