import { colour } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { ROLE, TONES } from 'art/palette';
import { box, dot, path, type Svg } from 'art/svg';
import { Component, game, Label, link, type Markup, type Node, playClip, register, Sprite, tween } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import { comments, nicknames } from './audience';
import { STRIP, strip } from './gods';

/** By thousands of fans: the place from which each hundred takes one, or a place for good. */
const FROM: Readonly<Record<number, number>> = { 1: 43, 2: 30, 3: 20 };
const FIXED: Readonly<Record<number, number>> = { 4: 10, 5: 5 };
/** Where somebody with so many fans stands among all who are live now; the first thousand changes nothing. */
export const rankOf = (fans: number, before: number): number => {
  const thousands = Math.floor(fans / 1000);
  const from = FROM[thousands];
  if (!thousands) return before;
  return from === undefined ? (FIXED[thousands] ?? 1) : from - (Math.floor(fans / 100) % 10);
};

const ROW = { w: 372, h: 37 };
const pill = (w: number, more: Svg): Svg => box(-w / 2, -24, w, 48, ROLE.bar, 24, 'opacity=".82"') + more;
const fansPill = pill(
  230,
  dot(-88, 0, 18, TONES.red.base) + path('M-88 10C-104 -2 -100 -12 -94 -12Q-89 -12 -88 -6Q-87 -12 -82 -12C-76 -12 -72 -2 -88 10Z', TONES.white.light),
);
const rankPill = pill(280, dot(-112, 0, 18, TONES.yellow.base) + path('M-122 8V-6L-116 0L-112 -10L-108 0L-102 -6V8Z', TONES.red.base));
const rowBack = box(0, -ROW.h / 2 + 1, ROW.w, ROW.h - 3, ROLE.bar, 16);

/** In this order: what is said, and who says it. */
const say = (row: Node, who: string, what: string): void => {
  const [words, name] = row.children;
  if (!words || !name) return;
  name.the(Label).text = who;
  words.the(Label).text = what;
  words.x = name.x + name.width + 5;
};

/** What lies over the picture of somebody who is live: fans, rank, who watches and what they say. It never stands still. */
export class lv509_11_directui extends Component {
  fanscountLabel = link(Label);
  rank = link(Label);
  fansicon1 = link();
  fansicon2 = link();
  danmu = link();
  /** What is said at the moment, a line for each row. */
  tbarr: readonly string[] = comments.bored;
  FansCount = 10;
  /** The number shown runs after the real one. */
  newfans = 10;
  addfanspeed = 3;
  Rank = 43;
  triggerX = -420;
  speed = 50;
  private heights: readonly number[] = [];

  override start(): void {
    for (const [i, row] of this.danmu.children.entries()) say(row, `${nicknames[i]}:`, this.tbarr[i] ?? '');
    this.heights = this.danmu.children.map(({ y }) => y);
    this.every(this.comment, 1);
    this.every(this.AutoAddfans, 1);
    this.UpDataRank();
  }
  override update(seconds: number): void {
    if (this.newfans < this.FansCount) this.newfans += this.addfanspeed;
    this.fanscountLabel.text = `${Math.floor(this.newfans)}`;
    this.FansIcon(seconds);
  }

  UpDataFans(fans: number): void {
    this.addfanspeed = fans <= 1 ? 1 : 3;
    this.FansCount += fans;
  }
  /** In so many seconds all who have come are counted. */
  catchUp(seconds: number): void {
    tween<lv509_11_directui>(this).to(seconds, { newfans: this.FansCount }, 'quadOut');
  }
  private readonly AutoAddfans = (): void => {
    this.UpDataFans(1);
    this.Rank = rankOf(this.FansCount, this.Rank);
    this.UpDataRank();
  };
  private UpDataRank(): void {
    this.rank.text = `小时榜排第${Math.min(43, Math.max(1, Math.floor(this.Rank)))}名`;
  }

  /** Two strips follow each other without end. */
  private FansIcon(seconds: number): void {
    const strips = [this.fansicon1, this.fansicon2] as const;
    for (const one of strips) one.x -= seconds * this.speed;
    const gone = strips.find(({ x }) => x <= this.triggerX);
    if (gone) gone.x = (gone === strips[0] ? strips[1] : strips[0]).x + STRIP;
  }
  /** The oldest row says something else; each line has a height of its own. */
  private readonly comment = (): void => {
    const [row] = this.danmu.children;
    if (!row) return;
    const which = Math.floor(game.random() * this.tbarr.length);
    const name = nicknames[Math.floor(game.random() * nicknames.length)];
    say(row, `${name}:`, this.tbarr[which] ?? '');
    row.y = this.heights[which] ?? row.y;
    row.toFront();
    // Of two at one height only the newer can be read.
    const rows = this.danmu.children;
    for (const [i, one] of rows.entries()) one.opacity = rows.slice(i + 1).some(({ y }) => y === one.y) ? 0 : 255;
    void playClip(row, 'fadeIn');
  };
}
register({ lv509_11_directui });
const DirectUi = lv509_11_directui;

const GOLD = colour(TONES.yellow.light);
/** Below the game's own buttons; nothing that can be touched lies behind it. */
export const LiveUi = (): Markup => (
  <node name="directui">
    <DirectUi fanscountLabel="./fans/count" rank="./rank/words" fansicon1="./icons/fansicon1" fansicon2="./icons/fansicon2" danmu="./danmu" />
    <node name="icons" y={366}>
      <Sprite name="fansicon1" picture={strip} x={420} />
      <Sprite name="fansicon2" picture={strip} x={420 + STRIP} />
    </node>
    <Drawn name="fans" art={fansPill} x={-228} y={450}>
      <KeptFree />
      <Label text="粉丝" size={25} x={-38} color={0xffffff} />
      <Label name="count" text="10" size={30} x={40} color={GOLD} />
    </Drawn>
    <Drawn name="rank" art={rankPill} x={204} y={450}>
      <Label name="words" text="" size={25} x={18} color={0xffffff} />
    </Drawn>
    <node name="danmu" x={-352}>
      {comments.bored.map((_, i) => (
        <Drawn art={rowBack} y={-264 - i * (ROW.h + 3)}>
          <Label text="" size={21} anchorX={0} color={0xffffff} />
          <Label text="" size={21} x={12} anchorX={0} color={GOLD} />
        </Drawn>
      ))}
    </node>
  </node>
);
