/*
 * Puts together a popup's paper, ribbon, content and cross, all placed from the panel's width and
 * height. PopupBox looks for the cross at "./panel/close", so the button has to keep its name and
 * stay a direct child.
 */
import { ROLE, TONES, type Tone } from 'art/palette';
import { box, path, type Svg } from 'art/svg';
import { type Markup, type NodeFields, textWidth } from 'engine';
import { print, TYPE } from './caption';
import { live } from './live';
import { RoundButton } from './RoundButton';
import { PopupBody } from './surfaces';

/**
 * One end of the ribbon: s is -1 for the left and 1 for the right. It starts 34 inside the band,
 * which is drawn later and hides the seam.
 */
const tail = (s: number, w: number, { dark, deep }: { dark: string; deep: string }): Svg =>
  path(`M${s * (w / 2 - 34)} -22H${s * (w / 2 + 46)}L${s * (w / 2 + 22)} 12L${s * (w / 2 + 46)} 46H${s * (w / 2 - 34)}Z`, dark) +
  path(`M${s * (w / 2 - 34)} 46H${s * (w / 2)}L${s * (w / 2 - 34)} 64Z`, deep);

/** A ribbon with folded ends and a title on it. */
export const Ribbon = live<{ title: string; tone: Tone; w: number }>({ title: '', tone: 'red', w: 460 }, ({ title, tone, w }) => {
  const c = TONES[tone];
  // The width at size 1 tells how large the title may get with 30 free on each side: at w 460, a
  // title 10 wide gets at most 40. The 1 keeps an empty title from dividing by zero.
  const size = Math.min(TYPE.title, (w - 60) / Math.max(1, textWidth(title, 1)));
  return (
    tail(-1, w, c) +
    tail(1, w, c) +
    box(-w / 2, -38, w, 84, ROLE.shade, 16, 'opacity=".2"') +
    box(-w / 2, -46, w, 88, c.base, 16) +
    box(-w / 2 + 8, -40, w - 16, 30, c.light, 12, 'opacity=".45"') +
    print(0, -3, title, { size, fill: '#ffffff', rim: c.deep, rimWidth: size * 0.17 })
  );
});

export interface PanelPlan extends Omit<NodeFields, 'width' | 'height'> {
  title?: string;
  /** Of the ribbon. */
  tone?: Tone;
  w?: number;
  h?: number;
  /** Has a button "close" at its corner. */
  closable?: boolean;
  children?: Markup;
}

/** The panel of a popup: paper in a frame, with its title on a ribbon. */
export const PopupPanel = ({ title = '', tone = 'red', w = 600, h = 700, closable = false, children, ...node }: PanelPlan): Markup => (
  <PopupBody {...node} w={w} h={h}>
    {title !== '' && <Ribbon name="ribbon" y={h / 2 - 8} title={title} tone={tone} w={Math.min(w - 130, 460)} />}
    {children}
    {closable && <RoundButton name="close" icon="close" tone="red" x={w / 2 - 14} y={h / 2 - 10} d={78} />}
  </PopupBody>
);
