import { type Point, register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import { onTap } from 'kits/story/taps';
import { write } from 'kits/story/write';
import { AFTER, answers, BIDS } from './answers';
import { lines, TITLES } from './lines';

/** An old picture is known by its red seals, and this one gets ten. */
export class LC_77_27 extends LevelCtrl_PanoramaFind {
  override findSound = 'lv77_27_stamp';
  override finds: Finds = Object.fromEntries(TITLES.map(([, says], i) => [i + 1, [() => this.stamp(says), ...(AFTER[i + 1] ?? [])]]));
  override asides = answers;

  override async play() {
    this.onTap('clickbtn', () => this.go(true));
    this.onTap('btn_close', () => this.go(false));
    this.beckon({ clickbtn: { who: 'clickbtn', clip: 'wobble' } }, 5);
    onTap(this.find('1/picture'), this, ({ target, point, notes }) => target === this.find('1/picture') && !notes.isAnswered && this.smudge(point), {
      sound: '',
    });
    void this.say('seller', lines.call);
    await this.search();
    await this.poster('end', { sound: 'lv77_27_bids' });
    this.win();
  }

  /** The picture doesn't wait until the seller has had his say. */
  private stamp(says: string): void {
    this.ShowTitleKuang(says);
    void this.perform(BIDS[this.num] ?? []);
  }
  /** A new title begins its second anew. */
  ShowTitleKuang(text: string): void {
    write(this.find('kuang/title'), text);
    void this.clip('kuang', 'shows');
  }
  private smudge(point: Point): void {
    const smear = this.find('smear');
    smear.position = this.find('1/picture').toLocal(point);
    void this.clip(smear, 'dries');
  }

  private go(isInside: boolean): void {
    this.sound('lv77_27_door');
    this.find('2').active = isInside;
  }
}
register({ LC_77_27 });
