/*
 * Builds the closing picture of the supper as one node, "end", which starts inactive. ROWS places
 * nine of the ten musicians and SUPPERS gives their bodies and clothes, so a change of dress in
 * the orchestra shows up here too. The tenth, baton_1, stands apart as "last", above the podium,
 * with a stub in the right hand. The three bays of the hall are laid out twice behind them and
 * once more, as the house, after them.
 */
import { Figure } from 'art/components';
import type { MoodName } from 'art/figure';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { SUPPERS } from './orchestra';

/** Everybody but him, from left to right. */
const ROWS: readonly (readonly [name: keyof typeof SUPPERS, mood: MoodName, x: number, y: number, scale: number])[] = [
  ['triangle_2', 'love', -286, 60, 0.8],
  ['flute_8', 'smug', -150, 76, 0.8],
  ['trumpet_4', 'sleepy', 0, 92, 0.8],
  ['violin_10', 'happy', 150, 76, 0.8],
  ['harp_5', 'laughing', 286, 60, 0.8],
  ['horn_3', 'sleepy', -264, -200, 0.86],
  ['drum_7', 'love', -164, -284, 0.94],
  ['cymbals_9', 'laughing', 256, -200, 0.86],
  ['piano_6', 'smug', 176, -284, 0.86],
];

/** The last chord is one finger long. */
export const Supper = (): Markup => (
  <node name="end" active={false}>
    {[-540, -180, 180].map((x) => (
      <Sprite picture={art.pipes} x={x} />
    ))}
    {[-540, -180, 180].map((x) => (
      <Sprite picture={art.tiers} x={x} />
    ))}
    <Sprite picture={art.ban} y={470} scale={1.5} angle={-7} />
    {ROWS.map(([name, mood, x, y, scale]) => {
      // SUPPERS is keyed by plain strings, so a misspelt name in ROWS still compiles; it would
      // give a girl in no special clothes. The instrument, hold, is left out on purpose of the
      // look: here they have napkins and empty hands.
      const { who, wears } = SUPPERS[name] ?? {};
      return <Figure who={who ?? 'girl'} look={{ ...wears, sewn: [art.napkin] }} mood={mood} pose="rubBelly" x={x} y={y} scale={scale} />;
    })}
    <Sprite picture={art.remains} y={-330} />
    <Sprite picture={art.podium} y={-390} scale={1.2} />
    <Figure
      name="last"
      who="guard"
      look={{ ...SUPPERS.baton_1?.wears, hold: { R: art.stub }, sewn: [art.napkin] }}
      mood="love"
      pose="wave"
      y={-310}
      scale={1.24}
    />
    {[-540, -180, 180].map((x, i) => (
      <Sprite picture={art.house[i]} x={x} y={-20} />
    ))}
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
