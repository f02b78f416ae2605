import { Figure } from 'art/components';
import { FindRing } from 'art/components/ui/FindRing';
import { Popup } from 'art/components/ui/Popup';
import { clone, game, Label, link, type Node, register, type Touch, tween } from 'engine';
import { SOFTLY } from 'kits/story/Speech';
import { StoryLevel } from 'kits/story/StoryLevel';
import { takeTurns } from 'kits/story/signs';
import { isInReach } from 'kits/story/taps';
import { RUN } from './drawings';
import { GUIDE, lines, remarks, roleCards } from './lines';
import { SPOTS } from './visitors';

const REAL = 2;
const SHUTTER = { open: 400, shut: -190 } as const;
type Said = keyof typeof lines;

/** 小满 minds the staff entrance of the panda house. Two of three pandas are tired of work, and the third comes back from it. */
export class lv619_LevelCtrl extends StoryLevel {
  override manner = SOFTLY;
  roles = link();
  filePopup = link(Popup);
  bottonIcon = link();
  roleIndex = 0;

  override async play() {
    this.onTap('girl', () => this.perform({ who: 'girl', clip: 'jelly' }));
    this.onTap('tiechuanghu', () => this.perform({ who: 'tiechuanghu', clip: 'shake', sound: 'lv619_bars' }));
    // Where nothing is wrong she shakes her head.
    this.node.on('touchStart', ({ target }: Touch) => target === this.node && this.reply({ who: 'girl', clip: 'wobble' }), this);
    this.onTap('file', () => this.showFile());
    // Whoever has read it taps anywhere. A second tap isn't meant for what lies below.
    this.onTap('filePopup', () => {
      game.touches.ignoreImpatience();
      return this.filePopup.close();
    });
    // The first one is there already, and has been waiting since five.
    const [first] = this.roles.children;
    if (first) Object.assign(first, { active: true, x: 0 });
    void this.gamestart();
    for (const visitor of [...this.roles.children]) {
      this.roleIndex = Number(visitor.name);
      await this.roleEnter(visitor);
      await this.findDiff(visitor);
      const isRight = await this.showButton();
      if (!isRight) return this.regret(visitor);
      if (this.roleIndex === REAL) return this.letIn(visitor);
      await this.windowClose(visitor);
    }
  }
  private gamestart() {
    return this.perform({ who: 'tiechuanghu', to: { y: SHUTTER.open }, seconds: 1, sound: 'lv619_tiemen' });
  }

  private async roleEnter(visitor: Node) {
    visitor.active = true;
    for (const slot of this.bottonIcon.children) slot.at('sprite').destroyChildren();
    this.bottonIcon.active = true;
    if (visitor.x) await tween(visitor).to(1.2, { x: 0 }, 'sineOut').done;
    const file = this.find('file');
    void this.perform([
      { who: 'file/look', look: `${this.roleIndex}` },
      { who: file, clip: 'popIn' },
    ]);
    void this.say(this.faceOf(visitor), lines[`${this.roleIndex}_0` as Said]);
    if (!this.roleIndex) await this.showguide(visitor, file);
  }
  /** He goes on talking while his file is opened; it hops if somebody taps him first, or what is wrong with him. */
  private async showguide(visitor: Node, file: Node) {
    const early = [this.faceOf(visitor), ...visitor.children.filter(({ name }) => name.startsWith('spot_'))];
    const stops = early.map((at) => this.onTap(at, () => this.perform({ who: file, clip: 'jump' })));
    this.guide(file, { until: 'told' });
    void this.say('girl', GUIDE[0], { alone: false, stays: true });
    await this.tapped(file);
    for (const stop of stops) stop();
    this.hideGuide();
    await new Promise<void>((resolve) => this.filePopup.node.onNext('closed', resolve, this));
    void this.say('girl', GUIDE[1], { stays: true });
    // What the file says in large letters.
    this.guide('roles/0/spot_2_rest0', { until: 'told' });
  }
  private faceOf(visitor: Node): Node {
    const [figure] = visitor.all(Figure);
    return figure?.node ?? visitor;
  }
  private showFile(): void {
    const { name, description, traits } = roleCards[this.roleIndex] ?? roleCards[0];
    const at = (path: string): Label => this.filePopup.panel.at(path).the(Label);
    at('txt_name').text = name;
    at('txt_job').text = description;
    for (const [i, trait] of traits.entries()) at(`attr_${i + 1}`).text = trait;
    this.sound('300_ef_paper');
    this.hideGuide();
    void this.hush();
    this.filePopup.open();
  }

  /** Settles when all five have been found, and said what there is to say. */
  private async findDiff(visitor: Node) {
    const glasses = visitor.child('mojing');
    if (glasses)
      this.onTap(glasses, () => {
        // Nobody has seen the eyes behind them yet.
        game.touches.ignoreImpatience();
        return this.perform({ who: 'shades', to: { y: -22, opacity: 0 }, seconds: 0.5 }).then(() => glasses.destroy());
      });
    const face = this.faceOf(visitor);
    // Nothing is wrong there.
    this.onTap(face, () => this.perform({ who: face, clip: 'jelly' }));
    const hidden = visitor.children.filter(({ name }) => /^(spot_\d|mojing)$/.test(name));
    const showTrace = (spot: Node): unknown => this.clip(spot.at('trace'));
    takeTurns(this, () => hidden, isInReach, showTrace, 8);
    const groups = SPOTS[this.roleIndex] ?? [];
    await Promise.all(groups.map((_, k) => this.found(visitor, k)));
    await this.silence();
    for (const ring of visitor.all(FindRing)) ring.node.active = false;
    this.bottonIcon.active = false;
  }
  private async found(visitor: Node, k: number) {
    const spots = visitor.children.filter(({ name }) => name.startsWith(`spot_${k + 1}`));
    const first = await this.tapped(...spots);
    // The next one may lie below the same finger, and both have something to say to this one.
    game.touches.ignoreImpatience();
    this.sound('300_ef_findSpot');
    this.hideGuide();
    for (const ring of spots.map((spot) => spot.child('ring'))) if (ring) ring.active = true;
    const face = this.faceOf(visitor);
    if (this.roleIndex === 0 && k === 0) this.wash(face);
    face.the(Figure).mood = this.roleIndex === REAL ? 'happy' : 'scared';
    if (this.roleIndex !== REAL) face.the(Figure).notice('shocked');
    void this.say(face, lines[`${this.roleIndex}_${k + 1}` as Said]);
    void this.say('girl', remarks[this.roleIndex]?.[k], { alone: false });
    await this.wait(0.5);
    await this.showFindSpot(first, k);
  }
  /** A little water, and his eyes run down to his collar. */
  private wash(face: Node): void {
    const figure = face.the(Figure);
    void this.perform({ who: 'water', clip: 'pours', sound: 'lv619_water' });
    this.once(() => Object.assign(figure, { look: { ...figure.look, sewn: [...(figure.look.sewn ?? []), RUN] } }), 0.5);
  }
  private async showFindSpot(spot: Node, k: number) {
    const slot = this.bottonIcon.at(k).at('sprite');
    const icon = slot.add(clone(this.find(`icons/${this.roleIndex}/${k}`)));
    icon.active = true;
    icon.position = spot.placeIn(slot);
    icon.scale = 1.2;
    await tween(icon).to(0.5, { x: 0, y: 0 }).to(0.2, { scale: 1 }, 'backOut').done;
  }

  /** Is it the right verdict? */
  private async showButton(): Promise<boolean> {
    const chosen = await this.choose('btn', ['放他通行', '进行驱逐']);
    this.find('file').active = false;
    return (chosen === 0) === (this.roleIndex === REAL);
  }
  private async windowClose(visitor: Node) {
    await this.perform({ who: 'tiechuanghu', to: { y: SHUTTER.shut }, seconds: 0.4, ease: 'bounceOut', sound: 'lv619_shut' });
    visitor.destroy();
    await this.wait(0.6);
    await this.gamestart();
  }

  private async letIn(visitor: Node) {
    this.decide('won');
    await this.perform({ who: visitor, to: { x: 720 }, seconds: 1 });
    await this.blackout();
    this.find('end').active = true;
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private async regret(visitor: Node) {
    this.decide('lost');
    const face = this.faceOf(visitor);
    if (this.roleIndex === REAL) await this.perform({ who: face, mood: 'weepy', says: lines['2_6'] });
    else face.the(Figure).mood = 'laughing';
    // Who is expelled goes back the way she has come.
    await this.perform({ who: visitor, to: { x: this.roleIndex === REAL ? -720 : 720 }, seconds: 1, sound: 'lv619_yawn' });
    await this.blackout();
    this.find('lost').active = true;
    for (const child of this.find('lost').children) if (/^\d$/.test(child.name)) child.active = child.name === `${this.roleIndex}`;
    await this.wait(2.4);
    this.lose();
  }
}
register({ lv619_LevelCtrl });
