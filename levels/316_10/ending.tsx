/*
 * Builds the closing picture, which stays inactive until the controller shows it as the poster.
 * The squad is drawn a second time, running, with a 2 after each name to keep these figures apart
 * from those on the playground. The sergeant follows later in the tree, so he and his puddle lie
 * over the runners, and his empty extras take the dummy out of his mouth.
 */
import type { PropName } from 'art';
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { sewnOn } from 'art/figure/sewn';
import { at } from 'art/svg';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { SERGEANT, SQUAD } from './squad';

/**
 * A null hold means empty hands: that runner wears the nappy on his head instead.
 */
type Place = readonly [x: number, y: number, hold: PropName | null];
/** Where the eight come from, and what each of them thinks will help. */
const RUNS: readonly Place[] = [
  [-270, -320, 'umbrella'],
  [-104, 262, 'rolled-up-newspaper'],
  [272, -320, 'broom'],
  [276, -34, 'folding-hand-fan'],
  [70, 286, 'adhesive-bandage'],
  [-276, -34, 'bucket'],
  [240, 262, 'roll-of-paper'],
  [-262, 272, null],
];

/** The sergeant has an accident. */
export const Alarm = () => (
  <node name="alarm" active={false}>
    <node name="poster" y={85} width={700} height={1050} />
    <Nature land="park" light="morning" bare />
    <Sprite picture={art.fence} y={520} />
    <Sprite picture={art.ground} y={470} />
    {SQUAD.map(({ name, who, look = {} }, i) => {
      // RUNS goes by the index in SQUAD, so both lists must keep the same order. A negative x
      // faces right and the others left, so they all run inwards: father at -270 looks right.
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
          scale={0.8}
        >
          {hold && (
            <Prop of={hold} size={130} x={10} y={30} isCentred>
              <Worn on="thingR" />
            </Prop>
          )}
        </Figure>
      );
    })}
    <Sprite picture={art.puddle} y={-352} scale={1.66} />
    <Thing name="whistle" of="whistle" scale={0.62} x={140} y={-326} />
    <Figure
      name="sergeant2"
      who="boy"
      costume="romper"
      look={{ ...SERGEANT, extras: [] }}
      mood="shy"
      pose="bursting"
      y={-320}
      scale={2.3}
      listens={false}
    />
    <Sprite picture={art.drips} y={-272} scale={2} />
    <PanelBar />
  </node>
);
