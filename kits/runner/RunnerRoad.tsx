import { Place } from 'art/components/Place';
import { Road } from 'art/components/places';
import { Thing } from 'art/components/Thing';
import { colour } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import type { Light } from 'art/light';
import { mix, TONES, type Tone } from 'art/palette';
import type { Side } from 'art/places';
import { dot, path, type Svg, shadow } from 'art/svg';
import { Align, ClipPlayer, Label, type Markup, Particles, type Spray } from 'engine';
import { KeptFree } from 'kits/story/Speech';
import { Comes } from './Comes';
import { CounterSign } from './CounterSign';
import { GatePlate } from './GatePlate';
import { ProgressPill } from './ProgressPill';
import { Steered } from './Steered';

/** Foot line of the hero. */
const HERO = -400;
/** What the hero says hangs in the sky, or below a counter that is there: it hides nothing that comes. */
const VOICE = { x: 88, y: 236 };
const LOWER = { x: 112, y: 68 };
/** Flies towards the viewer, and fills the foot of the road. */
const DUST: Spray = {
  amount: 12,
  streams: true,
  life: [0.5, 1],
  speed: [160, 420],
  angle: -90,
  spread: 26,
  area: [80, 6],
  size: [12, 34],
  grows: 2.4,
  colors: [colour(TONES.white.light), colour(TONES.cream.light)],
};
/** As far below the screen's upper edge as the panel's clock. */
const TOP = 166;

interface Plan {
  side: Side;
  light?: Light;
  /** Hero and things keep their own colours, whatever the light: for dark roads. */
  isClear?: boolean;
  /** Who is steered, around the middle of the foot. */
  hero: Markup;
  /** What falls: a `Falling` for each type. */
  falling: Markup;
  /** Pictures for gates, by name. */
  signs?: Markup;
  /** What two gates make together, and what asks for it between them. */
  merged?: Markup;
  joint?: Markup;
  /** How wide the hero catches: less than the lanes are apart, and there is a free way between them. */
  catches?: number;
  /** Of the counter's sign, above the hero's foot. */
  signAt?: number;
  goal?: string;
  /** A counter in the sky, in place of the sign: a `TugBoard`. */
  counter?: Markup;
  /** How many plates have passed. */
  showsProgress?: boolean;
  /** What the hero stirs up, while the road goes by: dust, or whatever else flies off his vehicle. */
  wake?: Partial<Spray>;
  /** Stands beside the hand that shows how to steer. */
  hint: string;
  /** What stands beside the road and does not come along. */
  children?: Markup;
}

/** A road with a hero who is steered, and all that comes down on it. */
export const RunnerRoad = ({
  side,
  light = 'morning',
  hero,
  falling,
  signs,
  merged,
  joint,
  catches = 190,
  signAt = 330,
  goal = '',
  counter,
  showsProgress = false,
  isClear = false,
  wake,
  hint,
  children,
}: Plan): Markup => [
  <node name="map">
    <Road name="road" side={side} light={light} />
    <node name="pad" y={-640} width={720} height={900} anchorY={0} />
    <node name="scenery">{children}</node>
    <node name="plate" opacity={0}>
      <GatePlate />
      {isClear && <Place />}
      <Comes />
      <Gate name="item1" x={-148} />
      <Gate name="item2" x={148} />
      <node name="item3" active={false} y={250}>
        {merged}
      </node>
      <node name="joint" active={false} y={210} width={170} height={290} anchorY={0.345}>
        {joint}
      </node>
      <node name="signs" active={false}>
        {signs}
      </node>
    </node>
    <node name="dropNode">{isClear && <Place />}</node>
    <node name="effnode">{isClear && <Place />}</node>
    <node name="role" y={HERO} width={230} height={320} anchorY={0}>
      <Steered enabled={false} body="./body" pad="../pad" />
      {isClear && <Place />}
      <Particles name="wake" of={{ ...DUST, ...wake }} plays={false} opacity={110} />
      <node name="grip" y={90} />
      <node name="rect" y={60} width={catches} height={240} anchorY={0} />
      <node name="body">
        {hero}
        {counter ? null : <CounterSign name="weightcountui" y={signAt} goal={goal} />}
      </node>
    </node>
    <node name="far">{isClear && <Place />}</node>
    {counter}
    <node name="voice" {...(counter ? LOWER : VOICE)} />
    <node name="ahead" y={-330} width={400} height={370} anchorY={0}>
      <KeptFree />
    </node>
    <node name="aside" x={170} y={HERO + 90} />
    <node name="home" y={HERO + 180} />
    <node name="temp" active={false}>
      {isClear && <Place />}
      {falling}
    </node>
    {showsProgress && (
      <ProgressPill name="progressText" x={-166}>
        <Align top={TOP} />
      </ProgressPill>
    )}
  </node>,
  <SpeechBubble name="gudiehint" active={false} form="narrator" text={hint} y={-553} />,
];

/** As high as what stands on top of it. */
const Gate = ({ name, x }: { name: string; x: number }): Markup => (
  <node name={name} x={x} width={280} height={420} anchorY={0}>
    <Thing name="frame" of="gateway" w={262} h={300} />
    <node name="icon" y={150} />
    <Label name="lbl" y={150} size={110} outline={colour(TONES.ink.deep)} />
    <Label name="name" y={246} size={54} outline={colour(TONES.ink.deep)} />
    <node name="crest" y={334} scale={1.5} />
  </node>
);

const SPIKES = 14;
/** A ring of spikes between two circles. */
const spiky = (inner: number, outer: number, fill: string, more = ''): Svg => {
  const point = (i: number): string => {
    const [r, way] = [i % 2 ? inner : outer, (i * Math.PI) / SPIKES];
    return `${Math.round(r * Math.sin(way))} ${Math.round(r * Math.cos(way))}`;
  };
  return path(`M${Array.from({ length: 2 * SPIKES }, (_, i) => point(i)).join('L')}Z`, fill, more);
};

/** Friends shine softly, foes have spikes: one sees it without the colour, too. */
const glowOf = (tone: Tone): Svg => {
  const { light, base, dark } = TONES[tone];
  const heart = dot(0, 0, 62, mix(light, TONES.white.light, 0.6));
  if (tone === 'red') return spiky(80, 98, dark) + spiky(74, 90, base) + heart;
  return dot(0, 0, 96, light, 'opacity=".35"') + dot(0, 0, 84, light, 'opacity=".6"') + dot(0, 0, 74, base) + heart;
};

/** One type of what falls, with the light around it that tells friend from foe. Its picture stands between the tags, around (0, 0). */
export const Falling = ({ name, tone, children }: { name: string; tone?: Tone; children: Markup }): Markup => (
  <node name={name}>
    <Drawn art={shadow(84)} y={-96} />
    <node name="air">
      <ClipPlayer usual={tone === 'red' ? 'tremble' : 'float'} auto />
      {tone && <Drawn art={glowOf(tone)} />}
      <node name="item" scale={1.15}>
        {children}
      </node>
    </node>
  </node>
);
