/*
 * Builds the closing picture, which starts inactive and has to be switched on from elsewhere. The
 * three staff figures come from one table of props, followed by the desk, the seated emperor and
 * his form.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import * as art from './drawings';
import { Hairpins, TopHat } from './pages';

/**
 * Each row is spread whole into a Figure, so every key has to be a prop Figure takes. The name
 * also decides the hat: just 'magician' gets a TopHat.
 */
const STAFF = [
  { name: 'officer', who: 'neighbour', costume: 'police', x: -216, mood: 'bored', pose: 'hips' },
  { name: 'builder', who: 'mother', costume: 'worker', x: 0, mood: 'smug', pose: 'crossed' },
  { name: 'magician', who: 'heroine', costume: 'flashy', x: 216, mood: 'laughing', pose: 'wave' },
] as const;

/** He stamps his own application. */
export const Office = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.stage} />
    {STAFF.map((one) => (
      <Figure {...one} y={-120} scale={1.12}>
        <Hairpins />
        {one.name === 'magician' && <TopHat />}
      </Figure>
    ))}
    <Sprite picture={art.desk} y={10} scale={1.12} />
    <Thing of="stool" x={92} y={-400} scale={0.9} />
    <Figure name="applicant" who="father" costume="emperor" pose="sitRaise" mood="shy" x={92} y={-336} scale={1.1}>
      <Sprite picture={art.seal} y={-10}>
        <Worn on="thingR" />
      </Sprite>
      <Prop of="teacup-without-handle" size={96} isCentred>
        <Worn on="thingL" />
      </Prop>
    </Figure>
    <Sprite picture={art.form} x={256} y={-300} angle={10} scale={1.2} />
    <node name="poster" y={20} width={700} height={1060} />
  </node>
);
