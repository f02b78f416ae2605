import { Label, link, type Node } from 'engine';
import type { Cue } from 'kits/story/cues';
import { StoryLevel } from 'kits/story/StoryLevel';
import { CAT, CAUGHT, guests } from './guests';
import { answer, answerlist, leveltextdata, passes } from './lines';

/** Places in the table of lines; those before them are the questions. */
const [INTRO, PASS, ACCUSED, ASKED_TOO, BURP, MEOW] = [8, 9, 10, 11, 12, 13];

/** She jumps as high as it takes: her ladle comes down so far above her feet, and on the bowl, never on a face. */
const LADLE = 100;
/** From the top of a head to where the bowl on it rings, clear of the cook's face. */
const RINGS = { x: 40, y: 84 };
/** Until the answers stand where the hand can show one. */
const ENTRANCE = 0.4;
/** How they take it that the cook has eaten with them. */
const TAKINGS = ['laughing', 'shocked', 'smug', 'laughing', 'happy', 'shocked', 'laughing', 'cheeky'] as const;

/** Granny says half a lie, and whoever owns up to the honest other half gets dumplings. */
export class lv544_1_levelCtrl extends StoryLevel {
  override manner = { lasts: 'clip' } as const;
  /** He feels caught long before he is. Her ladle rings. */
  override asides = {
    'kitchen/role3': [{ who: 'role3', feels: 'scared', clip: 'jelly', sound: '544_1_burp', wait: 1 }],
    role1: [{ who: 'role1', clip: 'jelly', sound: '544_1_ding' }],
  } as const;
  answernode = link();
  /** The queue. */
  role2s = link();
  /** Where they eat together. */
  table = link();
  /** Hangs before the counter while granny introduces her house. */
  end = link();
  /** Of those who have told the truth. */
  photos = link();
  progress = link(Label);
  plan = 0;

  override async play() {
    for (const who of this.role2s.children) this.onTap(who, () => this.perform({ who, clip: 'jelly', sound: '544_1_ding' }));
    await this.say('role1', leveltextdata[INTRO]);
    void this.perform([
      { who: this.end, to: { scaleY: 0 }, seconds: 0.3, ease: 'quadIn', sound: 'lv306_curtain' },
      { who: this.end, shown: false },
    ]);
    for (const [i, right] of answer.entries()) {
      const guest = this.role2s.at(0);
      const chosen = await this.ShowProblem(guest, i);
      if (chosen !== right) return this.SmallFail(guest);
      await this.SmallSuccess(guest);
    }
    return this.GameSuccess();
  }

  private async ShowProblem(guest: Node, i: number): Promise<number> {
    void this.perform([
      { who: 'role1', mood: 'puzzled' },
      { who: guest, mood: 'shy', pose: guests[i]?.pose ?? 'stand' },
    ]);
    await this.say('role1', leveltextdata[i], { stays: true });
    const replies = answerlist[i] ?? [];
    const choice = this.choose(
      this.answernode,
      replies.map(({ text }) => text),
    );
    if (i === 0) this.guide('answernode/2/edge', { until: 'told', after: ENTRANCE });
    const chosen = await choice;
    this.hideGuide();
    if (chosen !== answer[i] || i === answer.length - 1) this.decide(chosen === answer[i] ? 'won' : 'lost');
    void this.perform({ who: guest, mood: chosen === answer[i] ? 'cheeky' : 'smug' });
    if (chosen === answer[i]) void this.perform(guests[i]?.truth ?? []);
    await this.say(guest, replies[chosen]);
    return chosen;
  }

  private async SmallSuccess(guest: Node) {
    await this.perform([
      { who: 'role1', mood: 'laughing', sound: 'lv516_75_kp' },
      { who: 'role1', says: this.plan ? passes[this.plan - 1] : leveltextdata[PASS] },
      ...(guests[this.plan]?.thanked ?? []),
    ]);
    void this.perform({ who: this.photos.at(this.plan), clip: 'popIn', sound: '544_1_photo' });
    this.plan += 1;
    this.progress.text = `${this.plan} / 8`;
    await this.eadfood(guest, this.plan - 1);
    await this.addrole2(guest);
  }
  /** Off to the counter, and home with a full bowl. */
  private eadfood(guest: Node, i: number): Promise<void> {
    const { goes = 'walk', served = [] } = guests[i] ?? {};
    return this.perform([
      { who: guest, wears: { hat: null, hold: {} }, hold: { both: 'emptyBowl' }, move: goes, sound: 'lv316_step', meanwhile: true },
      { who: guest, to: { x: 210, y: 50, scale: 0.7 }, seconds: 1 },
      { who: 'role3', pose: 'offer', mood: 'happy' },
      () => void this.perform(served),
      { who: guest, pose: 'stand', mood: 'love', hold: { both: 'dumplingBowl' }, clip: 'jelly', sound: 'lv501_fang' },
      { who: guest, move: goes, facing: 'right', to: { x: 310, opacity: 0 }, seconds: 0.5 },
      { who: guest, shown: false },
      { who: 'role3', move: 'eat', mood: 'stuffed' },
    ]);
  }
  /** Whoever is next takes out what gives the lie away; before that it would seem to be the other one's. */
  private async addrole2(served: Node) {
    this.table.add(served);
    const next = this.role2s.child(0);
    if (next) void this.perform({ who: next, wears: { hold: guests[this.plan]?.has ?? {} } });
    const steps: Cue[] = this.role2s.children.map((who) => ({
      who,
      mood: 'calm',
      move: 'walk',
      to: { x: who.x - 120, y: who.y + 20 },
      seconds: 0.5,
    }));
    await Promise.all(steps.map((cue) => this.perform([cue, { ...cue, move: null, seconds: 0 }])));
  }

  private async SmallFail(guest: Node) {
    const [, ...others] = this.role2s.children;
    const head = guest.y + guest.height;
    Object.assign(this.find('clang'), { x: guest.x + RINGS.x, y: head + RINGS.y });
    await this.perform({ who: 'role1', mood: 'furious', says: leveltextdata[ACCUSED] });
    await this.perform([
      { who: 'role1', does: 'strike', meanwhile: true },
      { who: 'role1', to: { x: -200, y: head - LADLE }, seconds: 0.5, ease: 'quadOut', sound: '544_1_swing' },
      { who: guest, wears: CAT, mood: 'shocked', clip: 'jelly', sound: '544_1_djs', meanwhile: true },
      { who: 'role1', to: { x: -190, y: -270 }, ease: 'quadIn', sound: '544_1_ad', meanwhile: true },
      ...others.map((who): Cue => ({ who, mood: 'shocked', meanwhile: true })),
      { who: 'clang', clip: 'heard', meanwhile: true },
      { wait: 0.8 },
      { who: guest, says: leveltextdata[MEOW] },
    ]);
    this.lose();
  }

  /** One of them has not been asked yet. */
  private async GameSuccess() {
    for (const [i, who] of this.table.children.entries()) {
      const { seat, pose = 'stand', has = {} } = guests[i] ?? {};
      Object.assign(who, { ...seat, scale: 0.9, opacity: 255 });
      void this.perform({ who, pose, hold: null, wears: { hold: has }, clip: 'popIn' });
    }
    await this.perform([
      { who: 'role1', to: { x: 15, y: -195 }, meanwhile: true },
      { who: 'feast', from: { y: -300 }, sound: 'lv501_fang' },
      ...['wall', 'sign'].map((who): Cue => ({ who, clip: 'fadeOut', meanwhile: true })),
      { who: 'ProgressBar', to: { x: 172, y: 448 }, seconds: 0.4, meanwhile: true },
      { who: 'kitchen', to: { x: 80, y: 190, scale: 1.6 }, seconds: 0.4, ease: 'quadOut' },
      { who: 'role1', mood: 'puzzled', says: leveltextdata[ASKED_TOO] },
      { who: 'role3', pose: 'stand', mood: 'shocked', wears: CAUGHT, clip: 'jelly', sound: '544_1_burp', meanwhile: true },
      { who: 'throws/dumplings', shown: true },
      ...this.table.children.map((who, i): Cue => ({ who, mood: TAKINGS[i % TAKINGS.length] ?? 'laughing', clip: 'jump', meanwhile: true })),
      { who: 'role1', mood: 'laughing', does: 'laugh', meanwhile: true },
      { who: 'role3', says: leveltextdata[BURP] },
    ]);
    await this.finale({ on: 'poster', fills: 1, cast: 'all' });
    this.win();
  }
}
