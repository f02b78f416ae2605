import { TONES, type Tone } from 'art/palette';
import { at, box, type Svg } from 'art/svg';
import { Label, type Markup, type NodeFields } from 'engine';
import { INK, TYPE } from './caption';
import { Drawn } from './Drawn';
import { type IconName, icon } from './glyphs';
import { tick } from './marks';
import { rays } from './Rays';

const cell = (w: number, h: number, tone: Tone, paper: string): Svg => {
  const c = TONES[tone];
  return (
    box(-w / 2, -h / 2 + 7, w, h, c.dark, 22) +
    box(-w / 2, -h / 2, w, h, tone === 'yellow' ? c.base : c.light, 22) +
    box(-w / 2 + 7, -h / 2 + 38, w - 14, h - 45, paper, 17)
  );
};
const today = (w: number, h: number): Svg => cell(w, h, 'yellow', TONES.cream.light) + at(0, 6, rays(Math.min(w, h) * 0.42, TONES.yellow.base));

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  day: string;
  prize: IconName;
  /** What is drawn where one sign is too little. */
  art?: Svg;
  amount: string;
  state?: 'taken' | 'today' | 'later';
  w?: number;
  h?: number;
  children?: Markup;
}

/**
 * A day and what it brings. Below "board" lie the words "lbl_day" and "lbl_count", the prize "jinbi", and what the state shows: "bian" for today,
 * "get", "huiceng" and "gou" for a prize that was taken.
 */
export const SignInCell = ({ day, prize, art = '', amount, state = 'later', w = 150, h = 168, children, ...node }: Plan): Markup => (
  <node {...node} width={w} height={h}>
    <Drawn name="board" art={cell(w, h, 'violet', TONES.white.light)}>
      <Drawn name="get" art={cell(w, h, 'green', TONES.white.light)} opacity={state === 'taken' ? 255 : 0} />
      <Drawn name="bian" art={today(w, h)} active={state === 'today'} />
      <Drawn name="jinbi" y={-2} art={art || icon(prize, Math.min(w, h) * 0.5)} />
      <Label name="lbl_day" y={h / 2 - 20} text={day} size={TYPE.tiny} color={INK} />
      <Label name="lbl_count" y={26 - h / 2} text={amount} size={TYPE.small} color={INK} opacity={state === 'taken' ? 0 : 255} />
      <Drawn name="huiceng" art={box(-w / 2, -h / 2, w, h + 7, '#ffffff', 22, 'opacity=".5"')} active={state === 'taken'} />
      <Drawn name="gou" y={-4} art={tick(70)} active={state === 'taken'} />
    </Drawn>
    {children}
  </node>
);
