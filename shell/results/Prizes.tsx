/*
 * Lays out the reward of a win as one or two wells: without keys the coins stand in the middle at
 * 0, with keys they move to -96 to make room at 96.
 */
import { INK, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { type IconName, icon } from 'art/components/ui/glyphs';
import { Well } from 'art/components/ui/surfaces';
import { Label, type Markup } from 'engine';
import type { Win } from 'services';

/**
 * The plus sign is always put in front, so an amount of 20 reads +20.
 */
const Prize = ({ sign, amount, x }: { sign: IconName; amount: number; x: number }): Markup => (
  <Well w={170} h={124} x={x}>
    <Drawn y={18} art={icon(sign, 78)} />
    <Label text={`+${amount}`} size={TYPE.body} color={INK} y={-40} />
  </Well>
);

/** What a win brings. */
export const Prizes = ({ win: { isFirst, reward }, y }: { win: Win; y: number }): Markup => (
  <node y={y}>
    {isFirst && <Label text="首通奖励" size={TYPE.small} color={INK} y={84} />}
    <Prize sign="coin" amount={reward.gold} x={reward.keys ? -96 : 0} />
    {reward.keys > 0 && <Prize sign="key" amount={reward.keys} x={96} />}
  </node>
);
