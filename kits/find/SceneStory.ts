import { game } from 'engine';
import type { Cue, Reaction } from 'kits/story/cues';
import { FirstMove } from 'kits/story/FirstMove';
import { showOnly } from 'kits/story/looks';
import type { Said, Who } from 'kits/story/StoryLevel';
import { IconScaleCom, MarkCom } from './entities';
import { FindLevel } from './FindLevel';
import { ANI, Icon2Scale } from './Icon2Scale';

/** Seconds for what is said about a find. */
const TOLD = 3;
/** Seconds within which no finger finds two things: they were tapped while somebody still spoke. */
const TOGETHER = 0.15;

type Remark = readonly [who: Who | null, line: Said];

/** Finds fly straight to their own slots: `<FindSystems scene="scenes" {...IN_SLOTS} />`. */
export const IN_SLOTS = { aniType: ANI.straight, aniOpration: { backTime: 0.5, iconShowTime: 0.3 } } as const;

/** A story in scenes with a curtain between them: the children of the node "scenes". Some of them are searched. */
export abstract class SceneStory extends FindLevel {
  override findSound = 'lv306_16_2';
  /** Who says what about a find, by its number, as soon as it is in its slot. */
  remarks: Readonly<Record<number, Remark>> = {};
  private newest: { readonly lines: Remark[]; readonly told: Promise<unknown>; at: number } | null = null;

  override load(): void {
    super.load();
    this.node.the(Icon2Scale).on(Icon2Scale.EventType.ICON_SHOW_END, this.remark, this);
    this.giveSigns();
  }
  /** The next one takes the place of the last; but what is found together is told in turn. */
  private remark(id: number): void {
    const remark = this.remarks[id];
    if (!remark) return;
    const { newest } = this;
    if (newest && game.time - newest.at < TOGETHER) {
      newest.lines.push(remark);
      newest.at = game.time;
      return;
    }
    const lines = [remark];
    this.newest = { lines, told: this.talk(lines), at: game.time };
  }

  /** A story may begin with a question: then all answers glint, and none is given away. They lie on the bar, whose slots would look out between them. */
  override async choose(buttons: Who, words?: readonly string[]): Promise<number> {
    const answers = this.find(buttons).children.filter(({ isMade }) => !isMade);
    Object.assign(this.node.get(FirstMove) ?? {}, { offers: () => answers, gives: false });
    const slots = this.node.all(IconScaleCom).flatMap(({ node }) => (node.active ? node : []));
    for (const slot of slots) slot.active = false;
    const chosen = await super.choose(buttons, words);
    for (const slot of slots) slot.active = true;
    return chosen;
  }

  /** The curtain falls, and opens on this scene. */
  async goTo(scene: string, does: Reaction | Cue | (() => unknown) = []): Promise<void> {
    await this.blackout();
    void this.hush();
    showOnly(this.find('scenes'), scene);
    await this.perform(typeof does === 'function' ? [does] : does);
  }
  /** Settles when all is found below a node, and everything has been said about it. Then the rings have gone. The last search of a level may decide it. */
  async search(below: Who, { decides = false } = {}): Promise<void> {
    await this.allFound(below);
    if (decides) this.decide('won');
    await this.settled();
    // A find that speaks for itself has been heard out by now; remarks only begin.
    if (Object.keys(this.remarks).length) await Promise.all([this.wait(TOLD), this.newest?.told]);
    for (const { markNode } of this.find(below).all(MarkCom)) if (markNode) void this.clip(markNode, 'fadeOut');
  }
}
