import { Popup } from 'art/components/ui/Popup';
import { register } from 'engine';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { pullsWith } from 'kits/find/PullsThrough';
import type { Reaction } from 'kits/story/cues';
import { onTap } from 'kits/story/taps';
import { answers, signs, toDo, toLight } from './answers';
import { DOWN, GUESTS, UP } from './guests';

/** So far the hall has to be pulled until the whale looks the other way. */
const TURNS = -63;

/** The lid goes up, and a head looks out. */
const looksOut = (name: string): readonly [number, Reaction] => [
  Number(name.split('_')[1]),
  [
    { who: `${name}/guest/lid`, to: { y: UP }, seconds: 0.35, ease: 'backOut', sound: 'lv511_8_lid', meanwhile: true },
    { who: `${name}/guest/belt/pot`, to: { y: DOWN }, seconds: 0.35, ease: 'backOut', meanwhile: true },
    { who: `${name}/guest`, mood: 'shocked', wait: 0.8 },
    { who: `${name}/guest`, mood: GUESTS[name as keyof typeof GUESTS]?.mood ?? 'stuffed', sound: 'lv511_8_eat' },
  ],
];

/** All you can eat; and nobody leaves before it has paid off. */
export class lv511_8_levelCtrl extends FindLevel {
  override finds: Finds = {
    ...Object.fromEntries(Object.keys(GUESTS).map(looksOut)),
    3: [
      { who: 'reminder', clip: 'fadeOut', meanwhile: true },
      { who: 'beauty', clip: 'fadeIn' },
    ],
    4: [
      { who: 'sleeper', mood: 'shocked', sound: 'lv511_8_gasp', wait: 0.8 },
      { who: 'sleeper', mood: 'smug' },
    ],
    8: [
      { who: 'diver', to: { y: 300 }, seconds: 0.3, ease: 'backOut', sound: 'lv511_8_lid' },
      { who: 'diver', to: { y: 236 }, seconds: 0.3 },
    ],
    9: [{ who: 'ghost', mood: 'shy', strikes: 'wave' }],
  };
  override closeUps = { 3: 'popup' };
  override asides = answers;
  override wrongTries = { match: [{ who: 'match', clip: 'fadeIn', sound: 'lv511_8_drop' }] };

  override async play() {
    this.giveSigns();
    this.beckon(signs, 5);
    this.guide('staNode', { to: 'endNode' });
    pullsWith(this.find('sign'), this.find('contents'));
    onTap(this.find('contents/picture'), this, () => this.eye(), { sound: '' });
    void this.sceneitem1();
    void this.light();
    void this.showPopup();
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.close();
    await this.poster('end', { sound: 'lv511_8_bill' });
    this.win();
  }

  /** It always looks at the food. */
  eye(): void {
    const isFar = this.find('contents/picture').x < TURNS;
    void this.perform({ who: 'greateye', look: isFar ? '1' : '0' });
  }
  private async sceneitem1() {
    await this.tapped('diban');
    this.find('box_4').active = true;
    await this.perform({ who: 'diban', to: { y: -350, opacity: 0 }, seconds: 0.5, sound: 'lv511_8_wood' });
    this.find('diban').active = false;
  }
  private async light() {
    // Whoever takes hold of the box has the match.
    this.find('match/box').on('touchStart', () => {}, this);
    // Where the box comes into sight first, the candle is still beyond the edge.
    const shows = () => this.peek([this.find('candle')]);
    this.onStray('match', () => {
      shows();
      return this.refuse('match');
    });
    const stop = this.onTap('match', () => {
      shows();
      return this.reply(toLight);
    });
    await this.dropped('match');
    stop();
    await this.perform([
      { who: 'flame', clip: 'fadeIn', sound: 'lv511_8_2', meanwhile: true },
      { who: 'ghost_9', clip: 'fadeIn' },
    ]);
  }

  /** Under a note the glass is broken; whoever mends it is asked to wait a moment. */
  private async showPopup() {
    const stops = ['glass', 'popup/veil'].map((place) => this.onTap(place, () => this.reply(toDo)));
    await this.tappedAny('charm', 'charm1');
    await this.perform([
      { who: 'charm1', clip: 'fadeOut', meanwhile: true },
      { who: 'charm', clip: 'fadeOut' },
      { who: 'splintejglass', shown: true, sound: 'lv511_8_plate_long' },
      { who: 'debris1', clip: 'popIn', meanwhile: true },
      { who: 'debris2', clip: 'popIn', meanwhile: true },
    ]);
    await Promise.all([0, 1].map((id) => this.addglass(id)));
    for (const stop of stops) stop();
    await this.perform([
      { who: 'splintejglass', clip: 'fadeOut' },
      { who: 'ghostfemale', clip: 'fadeIn', sound: 'lv511_8_1' },
    ]);
    // She has said it: whoever taps anywhere leaves her alone, and whoever only waits sees her stir.
    this.beckon({ popup: { who: 'ghostfemale', clip: 'jelly' } });
    await this.tapped('popup');
    await this.find('popup').the(Popup).close();
  }
  private async addglass(id: number) {
    const shard = `debris${id + 1}`;
    const stop = this.onTap(shard, () => this.guide(shard, { to: `gap${id}` }));
    await this.dropped(shard);
    stop();
    await this.perform({ who: `gap${id}/piece`, shown: true });
  }

  /** One wipe, and there stands nothing but crockery. */
  private async close() {
    await this.perform([
      { who: 'waiter', clip: 'jump' },
      { who: 'sign', look: 'clean', how: 'jelly', sound: 'lv511_8_wipe', wait: 0.9 },
      ...Object.keys(GUESTS).flatMap((name) =>
        ['lid', 'belt/pot'].map((part) => ({ who: `${name}/guest/${part}`, to: { y: 0 }, seconds: 0.15, meanwhile: true })),
      ),
      { sound: 'lv511_8_lid', wait: 0.9 },
    ]);
  }
}
register({ lv511_8_levelCtrl });
