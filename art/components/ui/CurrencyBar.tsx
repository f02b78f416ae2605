/*
 * Builds a plate with an amount, a sign at its left end and, if wanted, a button at its right end.
 * The amount shrinks to fit between them: at the usual width of 164 it has 76 beside the button
 * and 98 without it.
 */
import { mix, ROLE } from 'art/palette';
import { box, type Svg } from 'art/svg';
import { Label, type Markup, type NodeFields } from 'engine';
import type { ButtonTone } from './buttons';
import { TYPE } from './caption';
import { Drawn } from './Drawn';
import { type IconName, icon } from './glyphs';
import { RoundButton } from './RoundButton';

/**
 * The keys are the values `kind` may take, so a new row is a new kind. `tone` colours just the
 * button and has no effect without `more`.
 */
const KINDS = {
  gold: { sign: 'coin', tone: 'yellow' },
  energy: { sign: 'high-voltage', tone: 'yellow' },
  hints: { sign: 'light-bulb', tone: 'green' },
  tickets: { sign: 'admission-tickets', tone: 'red' },
} as const satisfies Record<string, { sign: IconName; tone: ButtonTone }>;

interface Plan extends Omit<NodeFields, 'width' | 'height'> {
  kind: keyof typeof KINDS;
  /**
   * Text, not a number: the caller decides how large amounts are written.
   */
  amount?: string;
  w?: number;
  /** Has a button "jia" to get more. */
  more?: boolean;
  children?: Markup;
}

/**
 * The second box covers the first except for a rim of 5 at the foot.
 */
const track = (w: number): Svg =>
  box(-w / 2 + 10, -19, w - 16, 48, ROLE.barEdge, 24) + box(-w / 2 + 10, -24, w - 16, 48, mix(ROLE.barEdge, ROLE.bar, 0.35), 24);

/** What the player owns: its sign "jinbi", the amount "lbl_count" and, for what comes back with time, the words "lbl_recovery" below. */
export const CurrencyBar = ({ kind, amount = '0', w = 164, more = true, children, ...node }: Plan): Markup => (
  <Drawn {...node} art={track(w)}>
    <Label name="lbl_count" text={amount} width={w - (more ? 88 : 66)} height={40} fit="shrink" size={TYPE.small} x={more ? 2 : 12} y={1} />
    {kind === 'energy' && <Label name="lbl_recovery" size={TYPE.tiny} y={-42} />}
    <Drawn name="jinbi" x={-w / 2 + 18} art={icon(KINDS[kind].sign, 56)} />
    {more && <RoundButton name="jia" icon="plus" tone={KINDS[kind].tone} x={w / 2 - 20} d={46} />}
    {children}
  </Drawn>
);
