import type { PropName } from 'art';
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { sewnOn } from 'art/figure/sewn';
import { at } from 'art/svg';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { SERGEANT, SQUAD } from './squad';

type Place = readonly [x: number, y: number, hold: PropName | null];
/** Where the eight come from, and what each of them thinks will help. */
const RUNS: readonly Place[] = [
  [-262, -200, 'umbrella'],
  [-120, 300, 'rolled-up-newspaper'],
  [262, -200, 'broom'],
  [268, 60, 'folding-hand-fan'],
  [40, 330, 'adhesive-bandage'],
  [-268, 60, 'bucket'],
  [190, 300, 'roll-of-paper'],
  [-250, 310, null],
];

/** The sergeant has an accident. */
export const Alarm = () => (
  <node name="alarm" active={false}>
    <node name="poster" y={85} width={700} height={1050} />
    <Nature land="park" light="morning" bare />
    <Sprite picture={art.fence} y={520} />
    <Sprite picture={art.ground} y={470} />
    <Sprite picture={art.front} />
    {SQUAD.map(({ name, who, look = {} }, i) => {
      const [x, y, hold] = RUNS[i] ?? [0, 0, null];
      return (
        <Figure
          name={`${name}2`}
          who={who}
          look={hold ? look : { ...look, sewn: [sewnOn('fringe', at(0, -84, art.onHead, 1.1), true)] }}
          move="run"
          mood={(['shocked', 'scared', 'crying', 'angry'] as const)[i % 4] ?? 'shocked'}
          facing={x < 0 ? 'right' : 'left'}
          x={x}
          y={y}
          scale={0.7}
        >
          {hold && (
            <Prop of={hold} size={130} x={10} y={30} isCentred>
              <Worn on="thingR" />
            </Prop>
          )}
        </Figure>
      );
    })}
    <Sprite picture={art.puddle} y={-176} scale={1.5} />
    <Thing name="whistle" of="whistle" scale={0.5} x={120} y={-150} />
    <Figure
      name="sergeant2"
      who="boy"
      costume="romper"
      look={{ ...SERGEANT, extras: [] }}
      mood="shy"
      pose="bursting"
      y={-150}
      scale={1.9}
      listens={false}
    />
    <Sprite picture={art.drips} y={-110} scale={1.6} />
    <PanelBar />
  </node>
);
