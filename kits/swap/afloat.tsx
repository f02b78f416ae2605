import { colour } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { TONES } from 'art/palette';
import { line } from 'art/svg';
import { ClipPlayer, clip, type Markup, Particles } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { LaneHero } from './LaneHero';
import type { Offer, Side, Step } from './offers';

const drops = {
  amount: 34,
  life: [0.5, 1],
  speed: [260, 620],
  spread: 60,
  pull: -1100,
  area: [70, 4],
  size: [10, 26],
  colors: [TONES.white.light, TONES.sky.light, TONES.sky.base].map(colour),
} as const;
const rings = line('M-150 0A150 22 0 0 1 150 0A150 22 0 0 1 -150 0M-96 0A96 12 0 0 1 96 0A96 12 0 0 1 -96 0', TONES.white.light, 6);
const spreads = clip({ scale: { 0: 0.3, 1: [1.4, 'quadOut'] }, opacity: { 0: 255, 0.6: 200, 1: 0 } }, { loops: true });

/** A hero on the bottom of some water. What hangs on the node "body" comes up with whoever has a name "hero" there; the surface is so high above them. */
export const Diver = ({ surface, children }: { surface: number; children?: Markup }): Markup => (
  <>
    <LaneHero />
    <node name="body">{children}</node>
    <node name="water" y={surface} active={false}>
      <Particles of={drops} />
      <Drawn art={rings}>
        <ClipPlayer clips={{ spreads }} auto />
      </Drawn>
    </node>
  </>
);

/** Up to the surface, where it splashes. */
export const rises = (up: number): Reaction => [
  { who: 'body', to: { y: up }, seconds: 0.6, ease: 'backInOut', sound: 'lv516_65_up' },
  { who: 'water', shown: true, sound: '300_ef_waterfade', wait: 0.4 },
];
/** And somebody up there is waiting for just that. */
export const floats = (up: number): Reaction => [
  ...rises(up),
  { who: 'hero', mood: 'scared', meanwhile: true },
  { who: 'body', clip: 'tremble', wait: 0.7 },
];

/** A board with something heavy, which hangs on this side, and something light. */
export interface Weights {
  readonly side: Side;
  readonly heavy: Offer;
  readonly light: Offer;
  readonly sinks: Reaction;
  /** What gives the hero away, before he is up. */
  readonly lifts: Reaction;
  /** He comes by himself. */
  readonly isWilling?: boolean;
}
/** Its boards, for a surface that is so high above the hero. */
export const weighed = (all: readonly Weights[], up: number): readonly Step[] =>
  all.map(({ side, heavy, light, sinks, lifts, isWilling }, i) => ({
    side,
    items: [heavy, light],
    ifRight: sinks,
    ifWrong: [...lifts, ...(isWilling ? rises(up) : floats(up))],
    ...(!i && { seconds: 6 }),
  }));
