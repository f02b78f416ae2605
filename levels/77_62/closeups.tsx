import { CaptionButton } from 'art/components/ui/CaptionButton';
import { type Markup, type Picture, Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import * as art from './drawings';
import * as papers from './papers';

const SEEN: readonly (readonly [name: string, picture: Picture])[] = [
  ['label', papers.label],
  ['recorder', papers.recorder],
  ['plan', papers.plan],
  ['sums', papers.sums],
  ['coupon', papers.coupon],
  ['answer', papers.chat],
];
export const CloseUps = (): Markup =>
  SEEN.map(([name, picture]) => (
    <CloseUp name={name}>
      <Sprite picture={picture} scale={1.1} />
    </CloseUp>
  ));

export const Question = (): Markup => (
  <node name="question" y={330} active={false}>
    <Sprite picture={art.question} scale={1.4} />
    <CaptionButton name="btn1" w={200} h={84} y={-186} />
    <CaptionButton name="btn2" w={200} h={84} y={-186} />
  </node>
);
