/** Whoever lives below the sofa, and what they use. */
import { Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import * as art from './drawings';

const twinkles = clip({ angle: { 0.15: 5, 0.4: -5, 0.6: 0 }, scale: { 0.3: 1.08, 0.7: 1 } }, { onTop: true });
/** Flat on the floor, as long as the motor is heard. */
const cowers = clip({ scaleY: { 0.2: 0.4, 2: 0.4, 2.3: 1 } }, { onTop: true });

interface Fluff {
  name: string;
  x: number;
  y: number;
  scale?: number;
  tone?: 'violet' | 'grey' | 'cream' | 'pink';
  children?: Markup;
}
const Fluff = ({ tone = 'grey', scale = 0.7, children, ...rest }: Fluff) => (
  <Thing of="fluff" tone={tone} scale={scale} {...rest}>
    <ClipPlayer clips={{ cowers }} />
    {children}
  </Thing>
);
/** All who go flat when the motor is heard. */
export const PEOPLE = ['pianist', 'knitter', 'cyclist', 'lamplighter', 'astronaut', 'fan0', 'fan1', 'pupil0', 'pupil1', 'driver', 'guest'] as const;

interface Plan {
  no: number;
  of: art.Lost;
  x: number;
  y: number;
  w: number;
  h: number;
  children?: Markup;
}
/** A thing that somebody upstairs is missing; its user stays where he is. */
const LostThing = ({ no, of, x, y, w, h, children }: Plan) => (
  <node name={`${of}_${no}`} x={x} y={y} width={w} height={h} anchorY={0}>
    <SpotCom />
    <Sprite name="mark" picture={art.patches[of]} active={false} />
    <Sprite name="trace" picture={art.lost[of]}>
      <ClipPlayer clips={{ twinkles }} />
    </Sprite>
    {children}
  </node>
);

export const Town = (): Markup => [
  <Sprite picture={art.house} x={262} y={-118} />,
  <Fluff name="pupil0" x={196} y={-200} scale={0.46} tone="pink" />,
  <Fluff name="pupil1" x={330} y={-200} scale={0.46} />,
  <LostThing no={8} of="homework" x={262} y={-14} w={240} h={100}>
    {/* Whoever taps the house means its roof, too. */}
    <node name="rect" y={-54} width={190} height={108} />
  </LostThing>,
  <Sprite picture={art.tower} x={770} y={-128} />,
  <LostThing no={5} of="watch" x={770} y={40} w={130} h={130}>
    <Thing name="cuckoo" of="fluff" tone="cream" y={28} scale={0.5} active={false} />
    {/* The tower that it is the clock of. */}
    <node name="rect" y={-84} width={84} height={168} />
  </LostThing>,
  <Sprite picture={art.ropes} x={1016} y={176} />,
  <LostThing no={4} of="sock" x={1016} y={146} w={240} h={110}>
    {[0, 1, 2].map((i) => (
      <Fluff name={`baby${i}`} x={-54 + i * 54} y={i === 1 ? 0 : 14} scale={0.36} tone={i === 1 ? 'pink' : 'cream'} />
    ))}
  </LostThing>,
  <Sprite name="flame" picture={art.flame} x={100} y={-262} />,
  <LostThing no={7} of="lipstick" x={100} y={-262} w={120} h={210}>
    <Fluff name="astronaut" x={0} y={4} scale={0.42} tone="pink" />
    {/* The flame that it flies on. */}
    <node name="rect" y={-40} width={64} height={84} />
  </LostThing>,
  <Fluff name="fan0" x={30} y={-400} scale={0.5} tone="cream" />,
  <Fluff name="fan1" x={176} y={-412} scale={0.5} tone="violet">
    <Sprite picture={art.hat} y={116} />
  </Fluff>,
  <Fluff name="pianist" x={630} y={-256} scale={0.86} tone="violet">
    <Sprite picture={art.bowTie} y={28} />
  </Fluff>,
  <Sprite picture={art.matches} x={630} y={-330} />,
  <LostThing no={1} of="remote" x={630} y={-310} w={250} h={90}>
    {/* A piano is its legs, too. */}
    <node name="rect" y={-36} width={210} height={84} />
  </LostThing>,
  <LostThing no={2} of="teeth" x={420} y={-350} w={190} h={170}>
    <Fluff name="knitter" x={0} y={2} scale={0.5}>
      <Sprite picture={art.bun} y={130} />
      <Sprite picture={art.specs} y={72} />
      <Sprite picture={art.knitting} y={12} />
    </Fluff>
  </LostThing>,
  <LostThing no={3} of="glasses" x={880} y={-350} w={230} h={110}>
    <Fluff name="cyclist" x={0} y={70} scale={0.6} tone="cream">
      <Sprite picture={art.hat} y={116} />
    </Fluff>
  </LostThing>,
  <LostThing no={6} of="key" x={1150} y={-300} w={110} h={220}>
    <Sprite name="shine" picture={art.shine} y={168} />
    {/* A lamp is its light, too. */}
    <node name="rect" y={168} width={150} height={150} />
  </LostThing>,
  <Fluff name="lamplighter" x={1080} y={-330} scale={0.5} tone="pink" />,
];

/** Springs that nobody sleeps in, and the upper end of the one where somebody does. */
export const COILS = [80, 330, 505, 755, 930, 1180] as const;

export const Rubbish = (): Markup => [
  <Sprite name="corn" picture={art.corn} x={520} y={-130} />,
  <Sprite name="caps" picture={art.caps} x={690} y={-430} />,
  <node name="car" x={1010} y={-430} width={110} height={100} anchorY={0}>
    <Fluff name="driver" x={4} y={22} scale={0.4} />
    <Sprite picture={art.car} />
  </node>,
  <Fluff name="guest" x={510} y={-446} scale={0.56} tone="cream">
    <Thing name="twin" of="fluff" tone="cream" x={144} active={false} />
  </Fluff>,
  <Sprite picture={art.notes} x={694} y={-130}>
    <ClipPlayer usual="float" auto />
  </Sprite>,
  // Whoever pulls at another spring shakes the same sofa.
  ...COILS.map((x, i) => <node name={`coil${i}`} x={x} y={270} width={80} height={130} />),
  <node name="spring" x={505} y={150} width={90} height={110} anchorY={0}>
    <Thing name="sleeper" of="fluff" tone="grey" look="sleeps" scale={0.52} />
  </node>,
];
