import { type Bubble, clone, game, Layout, link, Node, playClip, register, type Touch, tween } from 'engine';
import { Belated } from 'kits/drag/Belated';
import { Draggable } from 'kits/drag/Draggable';
import { shuffled } from 'kits/runner/waves';
import { StoryLevel } from 'kits/story/StoryLevel';
import { GameGlobal, waitingEndFunc, waitingStartFunc } from 'services';
import { Clue } from './Clue';
import { Family } from './Family';
import { Lantern } from './Lantern';
import { closings, slips } from './reactions';
import { Sight } from './Sight';
import { type PartView, TREES } from './trees';

const COLOURS = ['#6193f8', '#7af861', '#f8619e', '#f79655'];
/** Of the yard while nobody hangs there. */
const DARKNESS = 130;
/** Seconds until a lantern is back in the tray. */
const BACK = 0.9;

/** Three families of lanterns, hung up as the clues say. */
export class LevelCtrl_327_51 extends StoryLevel {
  content = link();
  bottom = link();
  dragIcons = link();
  condition = link();
  stamp = link();
  dusk = link();
  /** The lantern that was touched last. */
  private chosen: Node | null = null;
  /** Whom each clue names. */
  private readonly conditionMap = new Map<InstanceType<typeof Clue>, readonly number[]>();

  override async play() {
    this.node.on('lifted', ({ data }: Bubble<Node>) => Object.assign(data.the(Lantern), { mood: 'shocked' }), this);
    this.onDrop('dragIcons', (slot) => this.hangUp(this.family.whose(slot)));
    this.onMiss('dragIcons', (place, lantern) => place && this.returned(place, lantern.the(Lantern)));
    this.content.on('touchEnd', this.pulled, this);
    if (this.graph >= TREES.length) this.graph = 0;
    await this.playGraph();
    while (this.graph < TREES.length) {
      // The next tree comes behind a cover, which must go even if the level is left meanwhile.
      waitingStartFunc();
      game.later(waitingEndFunc, 0.5);
      this.node.emit('next_graph');
      await this.playGraph();
    }
    await this.poster('end');
    this.win();
  }
  /** The tree that is being hung. Whoever leaves and comes back goes on there. */
  private get graph(): number {
    return GameGlobal.counts['327_51'] ?? 0;
  }
  private set graph(graph: number) {
    GameGlobal.counts['327_51'] = graph;
  }
  private get family(): Family {
    return this.content.at(`${this.graph}`).the(Family);
  }

  /** One tree, from its first part to the stamp. */
  private async playGraph() {
    this.initGraph();
    const { family } = this;
    for (const part of family.tree.partShowL) {
      await this.playPart(part);
      for (const id of part.icon) void playClip(family.icon(id), 'beat');
      await this.input.during(this.wait(1));
    }
    await this.playPart();
    await this.input.during(this.celebrate());
  }
  /** Settles when all who belong to this part hang there. */
  private async playPart(part?: PartView) {
    await this.input.during(this.showPartView(part));
    if (this.graph === 0 && part) this.guide(this.dragIcons.at('icon_1'), { to: this.family.noneIcon(1) });
    while (this.dragIcons.children.some(({ active }) => active))
      await new Promise<void>((resolve) => this.node.onNext('dropped', () => resolve(), this));
    await this.wait(0.6);
  }

  private initGraph(): void {
    const { family } = this;
    const { people, dragIcon, condition } = family.tree;
    const colours = shuffled(COLOURS);
    for (const one of this.content.children) one.active = one === family.node;
    for (const id of people.keys()) {
      const lantern = family.lantern(id);
      lantern.colour = colours[id % colours.length] ?? '';
      this.onTap(lantern.node, () => this.greet(lantern));
      if (!dragIcon.includes(id)) family.light(id);
    }
    this.dragIcons.destroyChildren();
    for (const id of shuffled(dragIcon)) {
      this.offer(id);
      this.onTap(family.noneIcon(id), () => this.wonder(id));
    }
    this.bottom.active = true;
    this.conditionMap.clear();
    this.condition.destroyChildren();
    for (const text of condition) {
      const named = [...people.keys()].filter((id) => text.includes(people[id]?.name ?? ''));
      const names = named.map((id) => ({ name: people[id]?.name ?? '', colour: family.lantern(id).colour }));
      const clue = this.condition.add(new Node('clue')).attach(Clue, { text, names });
      this.conditionMap.set(clue, named);
      this.onTap(clue.node, () => this.pointOut(named));
    }
  }
  /** Those of them who can be seen, in the tray or on the tree. */
  private pointOut(named: readonly number[]) {
    const { family } = this;
    const waiting = this.dragIcons.children.filter((icon) => icon.active && named.includes(idOf(icon)));
    const hanging = named.filter((id) => family.finishIcon.has(id)).map((id) => family.lantern(id).node);
    return Promise.all([...waiting, ...hanging].map((one) => this.clip(one, 'beat')));
  }
  private greet(lantern: Lantern) {
    lantern.feel('laughing');
    return this.clip(lantern.node, 'nod');
  }
  /** Who hangs there? One of those in the tray; whoever has tapped one before means that one, rightly or not. */
  private wonder(id: number) {
    const { chosen, family } = this;
    const place = family.noneIcon(id);
    if (!chosen?.isActiveInTree) void this.clip(this.dragIcons, 'jump');
    else if (this.ownOf(chosen, [place])) this.bring(chosen, [place]);
    else {
      void playClip(chosen, 'shake');
      this.puzzle(family.relativesOf(id), chosen.the(Lantern));
    }
    return this.clip(place, 'beat');
  }
  /** Puts somebody's lantern into the tray. */
  private offer(id: number): void {
    const { family } = this;
    const icon = clone(family.lantern(id).node);
    icon.name = `icon_${id}`;
    icon.on('touchStart', () => Object.assign(this, { chosen: icon }), this);
    const others = family.tree.dragIcon.filter((one) => one !== id).map((one) => family.noneIcon(one));
    const hanging = [...family.tree.people.keys()].map((one) => family.lantern(one).node);
    this.dragIcons.add(icon).attach(Draggable, {
      onto: [family.noneIcon(id)],
      refusedBy: [...others, ...hanging, ...family.strings.map(({ node }) => node)],
      hits: 'finger',
      isCentred: true,
      liftSound: '300_ef_release',
      hitSound: '300_ef_release',
      wobble: [10, -10, 5, -5, 0],
      wobbleSeconds: [0.1, 0.1, 0.1, 0.1, 0.1],
    });
  }

  /** The eye goes to a part of the tree, or to all of it, with the clues and lanterns that belong there. */
  private async showPartView(part?: PartView) {
    const { family } = this;
    const { finishIcon, tree } = family;
    const isShown = (id: number): boolean => !part || part.icon.includes(id);
    for (const icon of this.dragIcons.children) icon.active = isShown(idOf(icon)) && !finishIcon.has(idOf(icon));
    this.dragIcons.the(Layout).arrange();
    for (const [{ node, isTicked }, named] of this.conditionMap) {
      node.active = !isTicked && named.every((id) => isShown(id) || finishIcon.has(id));
    }
    family.show();
    this.darken();
    // Whoever stays in the picture must not hang into the tray.
    await this.content.the(Sight).show(tree.people.filter((_, id) => !part?.hideOther || isShown(id)));
    if (part?.hideOther) family.show(part);
  }
  private darken(): void {
    const { finishIcon, tree } = this.family;
    tween(this.dusk).to(0.5, { opacity: DARKNESS * (1 - finishIcon.size / tree.people.length) });
  }

  private hangUp(id: number): void {
    const { family } = this;
    const { glad = 'happy' } = family.tree.people[id] ?? {};
    family.light(id);
    if (this.graph === TREES.length - 1 && family.tree.dragIcon.every((one) => family.finishIcon.has(one))) this.decide('won');
    family.lantern(id).mood = glad;
    void playClip(family.icon(id), 'jelly');
    for (const one of family.relativesOf(id)) {
      one.feel('laughing', 1.2);
      void playClip(one.node, 'nod');
    }
    this.darken();
    this.checkCondition();
  }
  /** What has been done is ticked, and goes. */
  private checkCondition(): void {
    for (const [clue, named] of this.conditionMap) {
      if (clue.isTicked || !named.every((id) => this.family.finishIcon.has(id))) continue;
      clue.isTicked = true;
      this.once(() => void playClip(clue.node, 'fadeOut'), 0.7);
    }
  }
  private returned(place: Node, lantern: Lantern): void {
    const { family } = this;
    const slot = family.whose(place);
    // Who is held to a relative, or to the string itself, belongs there, and goes to his place from the tray.
    const own = slot < 0 && this.ownOf(lantern.node, family.roomBeside(place));
    if (own) {
      void playClip(own, 'beat');
      this.once(() => this.bring(lantern.node, [own]), BACK);
    } else this.puzzle(slot < 0 ? [place.get(Lantern)] : family.relativesOf(slot), lantern);
  }
  /** Whoever pulls a place, or a relative, to a lantern in the tray means that it belongs there. */
  private pulled({ target, point }: Touch): void {
    const { family } = this;
    const lantern = this.dragIcons.children.find((one) => one.isActiveInTree && one.holds(point));
    const place = target.lineage.find((one) => family.whose(one) >= 0);
    if (lantern) this.bring(lantern, place ? [place] : family.roomBeside(target));
  }
  private ownOf(lantern: Node, places: readonly Node[]): Node | undefined {
    return places.find((place) => this.family.whose(place) === idOf(lantern));
  }
  /** Only to his own place, if it is one of these. */
  private bring(lantern: Node, places: readonly Node[]): void {
    const own = this.ownOf(lantern, places);
    if (own) this.node.the(Belated).bring(lantern, own);
  }
  /** Whoever hangs there, or next to that place, looks twice. */
  private puzzle(others: readonly (Lantern | null)[], lantern: Lantern): void {
    lantern.feel('puzzled');
    for (const one of others) {
      if (!one) continue;
      one.feel('puzzled');
      void playClip(one.node, 'wobble');
    }
    void this.perform(slips(lantern));
  }

  private async celebrate() {
    const { family } = this;
    const { people } = family.tree;
    const closing = closings[this.graph]?.(family) ?? [];
    this.graph += 1;
    this.bottom.active = false;
    const half = Math.floor(people.length / 2);
    for (const id of people.keys()) {
      void playClip(family.icon(id), 'jelly');
      await this.wait((half / (half + id)) * 0.5);
    }
    await this.perform(closing);
    await this.perform([{ who: this.stamp, clip: 'popIn', sound: '327_51_stamp' }, { wait: 0.8 }, { who: this.stamp, shown: false }]);
  }
}
register({ LevelCtrl_327_51 });

const idOf = ({ name }: Node): number => Number(name.split('_')[1]);
