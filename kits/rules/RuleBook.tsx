import { colour } from 'art/components/ui/caption';
import { RoundButton } from 'art/components/ui/RoundButton';
import { ROLE } from 'art/palette';
import { Component, Label, link, type Markup, type Picture, type Point, register, Sprite, textWidth } from 'engine';
import { onTap } from 'kits/story/taps';
import { Leaves, LeavesBox } from './Leaves';

const LEADING = 1.34;
/** Between two rules, as a share of a line; and the largest letters. */
const [GAP, LARGEST] = [0.5, 56];

/** Rules with a page for each scene. `await this.find('rules').the(RuleBook).read(2)` shows the second one until it is closed; from then on the icon brings it back. */
export class RuleBook extends Component {
  sheet = link();
  /** What opens it again; hidden until something has been read. */
  icon = link();

  override load(): void {
    onTap(this.icon, this, () => void this.sheet.the(Leaves).read());
  }
  /** Settles when the player has closed it. */
  async read(page: number): Promise<void> {
    await this.sheet.the(Leaves).read(page);
    this.icon.active = true;
  }
  /** Takes the icon away, until the next page is read. */
  put(): void {
    this.icon.active = false;
  }
}
register({ RuleBook });

/** As large as the page allows: a rule that can't be read is none. */
const Page = ({ rules, w, h, ink }: { rules: readonly string[]; w: number; h: number; ink: number }): Markup => {
  const lines = rules.flatMap((rule) => rule.split('\n'));
  const high = lines.length * LEADING + (rules.length - 1) * GAP;
  const size = Math.floor(Math.min(LARGEST, h / high, w / Math.max(...lines.map((line) => textWidth(line, 1)))));
  let top = (high * size) / 2;
  return rules.map((text) => {
    const tall = text.split('\n').length * LEADING * size;
    const y = top - tall / 2;
    top -= tall + GAP * size;
    return <Label {...{ text, size, y }} leading={LEADING} align="left" color={ink} anchorX={0} x={-w / 2} />;
  });
};

interface Plan {
  name?: string;
  /** Rules in groups, a page for each; `\n` breaks a line. */
  pages: readonly (readonly string[])[];
  /** What they are written on, and the room on it for words. */
  paper: Picture;
  room: { readonly x?: number; readonly y?: number; readonly w: number; readonly h: number };
  /** Where its red button is. */
  close: Point;
  icon: { readonly picture: Picture } & Point;
  ink?: string;
  /** Lies on the paper, whatever the page. */
  children?: Markup;
}

/** The whole book on a paper of the level's own, hidden until it is read. It stands in front of all scenes. `RuleSheet` has a paper already. */
export const Rules = ({ name = 'rules', pages, paper, room: { x = 0, y = 0, w, h }, close, icon, ink = ROLE.ink, children }: Plan): Markup => (
  <node name={name}>
    <RuleBook sheet="./sheet" icon="./icon" />
    <Sprite name="icon" {...icon} active={false} />
    <LeavesBox
      name="sheet"
      pages={pages.map((rules) => <Page {...{ rules, w, h }} ink={colour(ink)} />)}
      at={{ x, y }}
      back={<Sprite picture={paper} />}
      close={<RoundButton name="close" icon="close" tone="red" {...close} d={84} />}
      sound="lv511_14_bz"
    >
      {children}
    </LeavesBox>
  </node>
);
