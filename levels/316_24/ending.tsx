/*
 * Builds the closing picture, a node that is inactive at first. Later entries cover earlier ones:
 * the table comes after the eaters and hides their laps, and the dishes come after the table.
 * Eaters and dishes share the step of 89 from -310, so pupil i sits behind dish i.
 */
import { Figure } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { PUPILS } from './pupils';

/**
 * Taken by i % 4, so `eater5` has the mood of `eater1`.
 */
const MOODS = ['laughing', 'love', 'cheeky', 'happy'] as const;

/** Now she can read it. */
export const Served = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.kitchen} />
    <Figure name="waitress" who="granny" mood="laughing" pose="hips" x={-254} y={-150} scale={1.36} />
    <Figure name="payer" who="teacher" costume="scholar" look={{ hat: null }} mood="shocked" pose="shrug" x={238} y={-150} scale={1.3} />
    <Sprite picture={art.bill} x={4} y={262} scale={1.04} />
    {PUPILS.map(([look], i) => (
      <Figure
        name={`eater${i}`}
        who={look}
        mood={MOODS[i % 4] ?? 'happy'}
        pose={i % 2 ? 'cheer' : 'rubBelly'}
        x={-310 + i * 89}
        y={-390}
        scale={0.7}
        shadow={false}
      />
    ))}
    <Sprite picture={art.table} y={-346} />
    {art.dishes.map((dish, i) => (
      <Sprite picture={dish} x={-310 + i * 89} y={-350} scale={0.9} />
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
