/*
 * Lays out the closing picture in the classroom under one node that starts inactive. Both rows of
 * pupils come from the index in PUPILS: the first five stand higher and smaller and are drawn
 * first, so the other five stand in front of them.
 */
import { Figure, Thing } from 'art/components';
import type { MoodName } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { PUPILS, Pupil } from './pupils';

/**
 * Goes by the index in PUPILS, so the seventh entry, father, has fainted; a pupil beyond the list
 * would be shocked.
 */
const MOODS: readonly MoodName[] = ['shocked', 'crying', 'scared', 'puzzled', 'weepy', 'shocked', 'fainted', 'furious', 'sad', 'crying'];

/** They could have stayed outside. */
export const Gym = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.classroom} y={150} />
    {/* Turned over it shows eight: the first lesson. */}
    <Thing of="clock" y={706} scaleX={-1.1} scaleY={1.1} />
    <Sprite picture={art.timetable} y={470} />
    {PUPILS.map((_, i) => (
      <Pupil
        name={`late${i + 1}`}
        no={i}
        x={i < 5 ? -270 + i * 132 : -262 + (i - 5) * 130}
        y={i < 5 ? 84 : -190}
        scale={i < 5 ? 0.74 : 0.84}
        mood={MOODS[i] ?? 'shocked'}
      />
    ))}
    <Figure name="trainer" who="girl" costume="tracksuit" mood="smug" pose="hips" x={256} y={-462} scale={0.94} />
    {PUPILS.map((_, i) => (
      <Thing of="cone" x={(i < 5 ? -290 : -314) + (i % 5) * 76} y={i < 5 ? -404 : -462} scale={0.8} />
    ))}
    <Thing of="whistle" x={150} y={-346} scale={0.8} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
