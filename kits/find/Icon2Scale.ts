import { clip, distance, type EasingName, link, maybe, Node, type Picture, type Point, playClip, register, Sprite, stopTweens, tween } from 'engine';
import { BaseSys } from './BaseSys';
import { EcsMag_316 } from './EcsMag_316';
import { IconScaleCom } from './entities';

/** How a picture flies: speeds are those of the slot's own space. */
export interface Icon2Scale_316_AniOpration {
  /** For which it is shown around. */
  stayTime: number;
  /** In which the icon pops up in its slot; 0 is at once. */
  iconShowTime: number;
  moveShowSpeed: number;
  moveBackSpeed: number;
  /** The way home takes so long, however far it is. */
  backTime?: number;
  backEase?: EasingName;
}

/** With a mask, with a light, with both; or straight to the slot. */
export const ANI = { plain: 0, mask: 1, light: 2, both: 3, straight: 4 } as const;

const USUAL: Icon2Scale_316_AniOpration = { stayTime: 0.5, iconShowTime: 0.5, moveShowSpeed: 500, moveBackSpeed: 500 };

interface Flight {
  readonly slot: IconScaleCom;
  readonly flyer: Node;
  /** Where it is shown around, in the slot's space. */
  readonly show: Point;
  readonly outTime: number;
}

/** Brings pictures of what is found to their slots. A slot is empty until then. Whoever waits for it goes on, whatever becomes of the slots. */
export class Icon2Scale extends BaseSys {
  static readonly EventType = { ICON_SHOW: 'ICON_SHOW', ICON_SHOW_END: 'ICON_SHOW_END' } as const;
  /** They are shown around at the place of this node. */
  scene = link();
  aniOpration: Partial<Icon2Scale_316_AniOpration> = {};
  aniType: (typeof ANI)[keyof typeof ANI] = ANI.plain;
  mask = maybe();
  lightImg: Picture | null = null;
  lightSize = 1;
  /** Each thing has a slot of its own, or takes the next free one. */
  fills: 'own' | 'next' = 'own';
  light!: Node;
  /** What is shown around now has the light and the mask, which are there once. */
  private newest: Node | null = null;

  override load(): void {
    this.light = new Node('light');
    this.light.attach(Sprite).picture = this.lightImg;
    if (this.mask) this.mask.active = false;
  }
  override unload(): void {
    this.light.destroy();
  }
  override update(): void {
    for (const slot of this.icons) if (slot.enabled && !slot.isFind) showIn(slot, false);
  }

  get icons(): IconScaleCom[] {
    return EcsMag_316.getComs(IconScaleCom);
  }
  getIcon(id: number): IconScaleCom[] {
    return EcsMag_316.getAttrById(id, IconScaleCom);
  }
  setIconAttr(id: number, fields: Partial<IconScaleCom>): void {
    EcsMag_316.setAttrById(id, IconScaleCom, fields);
  }
  /** Those too that are switched off. */
  setIcon(id: number, fields: Partial<IconScaleCom>): void {
    for (const slot of this.icons) if (slot.id === id) Object.assign(slot, fields);
  }

  /** Settles when the picture from that point of the canvas has arrived. */
  async showIcon(id: number, from: Point): Promise<void> {
    const slots = this.getIcon(id);
    if (!slots.length) return;
    this.emit(Icon2Scale.EventType.ICON_SHOW, id);
    for (const slot of slots) {
      showIn(slot, false);
      if (this.fills === 'next' && !slot.isFind) this.seat(slot);
      slot.node.toFront();
      slot.node.active = true;
      slot.isFind = true;
    }
    await Promise.all(slots.map((slot) => this.iconShowAni(slot, from)));
    this.emit(Icon2Scale.EventType.ICON_SHOW_END, id);
  }

  async iconShowAni(slot: IconScaleCom, from: Point): Promise<void> {
    const flyer = slot.scaleTarget ?? new Node('target');
    const picture = slot.scaleImg ?? (slot.scaleTarget ? null : slot.icon?.picture);
    if (picture) (flyer.get(Sprite) ?? flyer.attach(Sprite)).picture = picture;
    slot.node.add(flyer);
    const [start, show] = [slot.node.toLocal(from), this.scene.placeIn(slot.node)];
    Object.assign(flyer, { position: start, scale: 0, active: true });
    const outTime = distance(start, show) / this.plan.moveShowSpeed;
    const flight = { slot, flyer, show, outTime };
    if (this.aniType === ANI.straight) flyer.scale = slot.scaleSize;
    else await this.showAround(flight);
    await this.flyHome(flight);
    if (slot.scaleTarget) flyer.active = false;
    else flyer.destroy();
    await this.popUp(slot);
  }

  private get plan(): Icon2Scale_316_AniOpration {
    return { ...USUAL, ...this.aniOpration };
  }
  private async showAround(flight: Flight): Promise<void> {
    const [hasMask, hasLight] = [this.aniType === ANI.mask || this.aniType === ANI.both, this.aniType === ANI.light || this.aniType === ANI.both];
    const { slot, flyer, show, outTime } = flight;
    this.newest = flyer;
    if (hasMask && this.mask) this.mask.active = true;
    if (hasLight) this.lightIn(flight);
    tween(flyer).to(outTime, { ...show, scale: slot.scaleSize }, 'backOut');
    await this.wait(outTime + this.plan.stayTime);
    if (this.newest !== flyer) return;
    if (hasLight) this.lightOut();
    if (this.mask) this.mask.active = false;
  }
  private async flyHome({ slot, flyer, show }: Flight): Promise<void> {
    const home = slot.icon?.node.placeIn(slot.node) ?? { x: 0, y: 0 };
    const { moveBackSpeed, backTime = distance(show, home) / moveBackSpeed, backEase = 'linear' } = this.plan;
    stopTweens(flyer);
    tween(flyer).to(backTime, { ...home, scale: slot.lastSize }, backEase);
    await this.wait(backTime);
  }
  private async popUp(slot: IconScaleCom): Promise<void> {
    const { iconShowTime } = this.plan;
    const pop = clip({ scale: { 0: 0, [iconShowTime]: [1, 'backOut'] } }, { onTop: true });
    if (slot.icon && iconShowTime) void playClip(slot.icon.node, pop);
    await this.wait(iconShowTime);
    showIn(slot, true);
  }

  private lightIn({ slot, flyer, show, outTime }: Flight): void {
    const { light } = this;
    stopTweens(light);
    slot.node.add(light, flyer.index);
    Object.assign(light, { position: show, scale: 0, angle: 0, active: true });
    tween(light).to(outTime, { scale: this.lightSize }, 'backOut');
    tween(light).forever((t) => t.by(5, { angle: 360 }));
  }
  private lightOut(): void {
    const { light } = this;
    stopTweens(light);
    tween(light).to(0.2, { scale: 0 }, 'backIn').set({ active: false });
  }

  /** Changes places with the slot that is the next free one. */
  private seat(slot: IconScaleCom): void {
    const free = this.icons.filter(({ isFind }) => !isFind);
    const next = free.reduce((first, one) => (comesBefore(one.node, first.node) ? one : first), slot);
    const { position } = slot.node;
    slot.node.position = next.node.position;
    next.node.position = position;
  }
}
register({ '316_Icon2Scale': Icon2Scale });

/** Row by row, from the left. */
const comesBefore = (a: Node, b: Node): boolean => (Math.abs(a.y - b.y) > 1 ? a.y > b.y : a.x < b.x);

const showIn = ({ icon, title, blank }: IconScaleCom, isShown: boolean): void => {
  if (blank) blank.active = !isShown;
  for (const part of [icon, title]) if (part) part.node.active = isShown;
};
