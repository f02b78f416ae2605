import { TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { type Ramp, ROLE, TONES } from 'art/palette';
import { at, box, pair, type Svg, shadow } from 'art/svg';
import { Label, type Markup, Particles } from 'engine';
import { Swipes } from 'kits/drag/Swipes';
import { KeptFree } from 'kits/story/Speech';
import { STARS } from 'kits/story/sparkle';
import { Board } from './Board';
import { SIZE } from './Shown';

const plate = box(-118, -33, 236, 66, ROLE.bar, 22);

/** The places of a board for its two things, and for their names below them. */
export const Slots = ({ apart = 160, y = 0, name = -146 }: { apart?: number; y?: number; name?: number }): Markup =>
  ['item1', 'item2'].map((item, i) => (
    <node name={item} x={i ? apart : -apart} y={y}>
      <node name="icon" width={SIZE} height={SIZE} />
      <Drawn name="plate" art={plate} y={name} />
      <Label name="lbl" y={name + 1} size={TYPE.title} fit="shrink" width={214} height={64} />
    </node>
  ));

/** Over the heads of those who run before it. */
const HIGH = 230;
const field = (x: number, { light, dark }: Ramp): Svg => box(x - 140, -318, 280, 300, dark, 26) + box(x - 140, -326, 280, 300, light, 26);
const signboard =
  shadow(640) +
  pair(box(226, -HIGH - 60, 30, HIGH + 60, TONES.violet.deep, 10)) +
  at(
    0,
    -HIGH,
    box(-318, -346, 636, 360, TONES.violet.deep, 40) +
      box(-318, -354, 636, 356, TONES.violet.base, 40) +
      field(-152, TONES.sky) +
      field(152, TONES.pink),
  );

/** A plain board on two feet, for those who need no other: `<SignBoard name="dropNode" y={-330} seconds={3} />`. */
export const SignBoard = ({
  name,
  y,
  ...board
}: { name: string; y: number } & Partial<Pick<Board, 'seconds' | 'from' | 'size' | 'hovers' | 'bounces'>>): Markup => (
  <node name={name} y={y}>
    <Board {...board} />
    <Drawn art={signboard} />
    <Slots apart={152} y={HIGH + 204} name={-140} />
  </node>
);

/** Behind a figure, before it in the scene: flies up when it gets what it wants. */
export const Sparks = ({ y = 180 }: { y?: number }): Markup => <Particles name="sparks" of={STARS} plays={false} y={y} />;

/** As far as the picture goes on the tallest phones: thumbs rest at its lower edge. */
const TALLEST = 1760;

/** Of the words, in the panel's bar, where nothing comes by. */
const BAR = -553;
/** What a hand covers on its way, seen from the middle of that: it lies to the lower right of its finger. */
const WAY = { x: 60, y: -70, width: 350, height: 140 };

/** Feels swipes behind all that can be touched, and has room for a hand that shows one. */
export const SwipeArea = ({ hint, y = 0, hand = -250 }: { hint: string; y?: number; hand?: number }): Markup => (
  <node name="TouchNode" y={y} width={720} height={TALLEST}>
    <Swipes />
    <node name="from" x={-110} y={hand} />
    <node name="to" x={110} y={hand} />
    <SpeechBubble name="gudiehint" active={false} form="narrator" text={hint} y={BAR - y}>
      <node name="way" {...WAY} y={hand + WAY.y - (BAR - y)}>
        <KeptFree />
      </node>
    </SpeechBubble>
  </node>
);
