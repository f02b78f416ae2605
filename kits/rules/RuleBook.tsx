import { colour } from 'art/components/ui/caption';
import { Popup } from 'art/components/ui/Popup';
import { RoundButton } from 'art/components/ui/RoundButton';
import { Veil } from 'art/components/ui/Veil';
import { ROLE } from 'art/palette';
import { Component, Label, link, links, type Markup, type Picture, type Point, register, Sprite, textWidth } from 'engine';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';

const SOUND = 'lv511_14_bz';
const LEADING = 1.34;
/** Between two rules, as a share of a line; and the largest letters. */
const [GAP, LARGEST] = [0.5, 56];

/** Rules with a page for each scene. `await this.find('rules').the(RuleBook).read(2)` shows the second one until it is closed; from then on the icon brings it back. */
export class RuleBook extends Component {
  sheet = link();
  /** What opens it again; hidden until something has been read. */
  icon = link();
  pages = links();

  override load(): void {
    onTap(this.icon, this, () => void this.open());
  }
  /** Settles when the player has closed it. */
  async read(page: number): Promise<void> {
    for (const [i, node] of this.pages.entries()) node.active = i === page - 1;
    await this.open();
    this.icon.active = true;
  }
  /** Takes the icon away, until the next page is read. */
  put(): void {
    this.icon.active = false;
  }
  private async open(): Promise<void> {
    void AudioManager.playEffect(SOUND);
    this.sheet.the(Popup).open();
    await new Promise<void>((resolve) => this.sheet.onNext('closed', () => resolve(), this));
    void AudioManager.playEffect(SOUND);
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

/** The whole book, hidden until it is read. It stands in front of all scenes. */
export const Rules = ({ name = 'rules', pages, paper, room: { x = 0, y = 0, w, h }, close, icon, ink = ROLE.ink, children }: Plan): Markup => (
  <node name={name}>
    <RuleBook sheet="./sheet" icon="./icon" pages={pages.map((_, i) => `./sheet/panel/page${i + 1}`)} />
    <Sprite name="icon" {...icon} active={false} />
    <node name="sheet" active={false} width={720} height={2400}>
      <Popup panel="./panel" veil="./veil" closeButton="./panel/close" />
      <Veil name="veil" />
      <Sprite name="panel" picture={paper}>
        {pages.map((rules, i) => (
          <node name={`page${i + 1}`} {...{ x, y }} active={false}>
            <Page {...{ rules, w, h }} ink={colour(ink)} />
          </node>
        ))}
        {children}
        <RoundButton name="close" icon="close" tone="red" {...close} d={84} />
      </Sprite>
    </node>
  </node>
);
