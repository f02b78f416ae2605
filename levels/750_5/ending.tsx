/*
 * Holds the closing pictures of the level, won and lost, with the cues that move them. Both
 * pictures are in the scene from the start but inactive, and the cues reach into them by node
 * name, so a renamed node needs its cue renamed too. The falling snow is shared with the scene,
 * which uses it in its plain form, while the pictures here use a wider spread of it.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Particles, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { PanelBar } from 'panel/TimeHintPanel';
import { Girl, Mother } from './camp';
import { Copter } from './copter';
import { boxFront, cap, moneyTree, receipts, warmth } from './drawings';

/**
 * A flake covers at least 7 × 130 = 910 and at most 9 × 200 = 1800. The scene lets it start at y
 * 900 in a field 1800 high, so only the longest falls reach the bottom.
 */
export const snow = {
  amount: 16,
  streams: true,
  life: [7, 9],
  speed: [130, 200],
  angle: -96,
  spread: 12,
  area: [420, 20],
  size: [9, 22],
} as const;

/** It has snowed for a while already. */
const snowfall = { ...snow, area: [420, 850] } as const;

/**
 * The strip starts in the picture at a scaleY of 0.1 and unrolls to 0.8: seven receipts are 6 × 44
 * + 46 = 310 high, so it grows from 31 to 248.
 */
export const won: Reaction = [
  { who: 'strip', to: { scaleY: 0.8 }, seconds: 1.2, ease: 'quadOut' },
  { who: 'signer', clip: 'shake', wait: 0.4 },
];
/**
 * All three people are drawn asleep already, so the picture only needs time to be seen.
 */
export const lost: Reaction = [{ wait: 3 }];
/** Who alone has to do without something lies awake. */
export const awake: Reaction = [{ who: 'mapFail/girl', mood: 'sad' }];

/** Everybody has got something, and he signs for it. */
export const Won = () => (
  <node name="mapWin" active={false}>
    <Nature land="mountain" light="night" bare />
    <PanelBar />
    <Sprite picture={warmth} y={-260} />
    <Copter y={360} />
    <Particles of={snowfall} y={100} />
    <Thing of="bear" light="evening" x={-20} y={-130} scale={1.2} />
    <Girl happy x={-212} y={-250} scale={1.2} />
    <Mother happy x={212} y={-250} scale={1.2} />
    <node name="signer" y={-440}>
      <Figure who="father" mood="weepy" pose="offer" y={10} scale={1.06} />
      <Sprite picture={boxFront} scale={1.2} />
      <Sprite name="strip" picture={receipts} x={-104} y={128} scaleX={0.9} scaleY={0.1} />
      <Prop of="pen" size={90} isCentred x={96} y={196}>
        <ClipPlayer usual="sway" auto />
      </Prop>
    </node>
    <node name="poster" y={40} width={710} height={1130} />
  </node>
);

/** The only one who is warm is the bear. */
export const Lost = () => (
  <node name="mapFail" active={false}>
    <Nature land="snow" light="night" bare />
    <PanelBar />
    <Thing of="bear" light="evening" look="sleeps" y={-330} scale={2.3} />
    {(['girl', 'mother', 'father'] as const).map((who, i) => (
      <Figure name={who} who={who} pose="sit" mood="asleep" look={{ extras: ['shawl'] }} x={-120 + i * 120} y={-90} scale={0.74} />
    ))}
    <Sprite picture={moneyTree} x={-252} y={-560}>
      <Sprite picture={cap} x={4} y={236} angle={-6} />
    </Sprite>
    <Thing of="wok" x={40} y={-510} scale={1.3} />
    <Particles of={snowfall} y={100} />
  </node>
);
