/** Whoever really lives there has legs of his own, or none. */
import { picture } from 'art';
import { Prop, Thing } from 'art/components';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './hall';

const { red, white, sky, coral, ink, yellow, pink, cream } = TONES;

/**
 * Only the right wing is spelled out and pair adds its mirror image. The knot comes last, so it
 * covers the point at (0, 0) where the wings meet.
 */
const tie = pair(path('M0 0L34 -18V18Z', red.base)) + dot(0, 0, 8, red.dark);
/**
 * The same path is stroked twice, 34 wide in dark and then 22 wide in base, which leaves an edge
 * of 6 on either side. The order matters: the other way round the dark stroke would hide the light
 * one.
 */
const arm = (d: string): Svg => line(d, coral.dark, 34) + line(d, coral.base, 22);
/**
 * The origin is the middle of the dish. In the waiter's upper left hand two of them stand at -138
 * and -156, thus 18 apart; the arm below ends at -120, another 18 down.
 */
const dish = (x: number, y: number): Svg => at(x, y, oval(0, 0, 52, 15, white.light) + oval(0, -2, 34, 8, sky.light));
// These five characters are the ones bill writes in its two labels, 账单 and 一百年. Other wording
// there has to be changed here too.
lettering('账单一百年');
/** He has waited on them all that time. */
export const waiter = picture(
  arm('M-70 40Q-190 60 -210 -40T-150 -120') +
    arm('M70 40Q190 60 214 -30T170 -120') +
    arm('M-60 70Q-150 150 -220 110T-262 30') +
    arm('M60 70Q150 150 220 110T262 40') +
    arm('M-30 90Q-50 190 -120 190') +
    arm('M30 90Q50 190 120 190') +
    dish(-150, -138) +
    dish(-268, 12) +
    dish(-150, -156) +
    at(
      170,
      -150,
      dot(0, 0, 46, yellow.dark) + dot(0, 0, 36, white.light) + line('M0 0V-24M0 0L16 10', ink.deep, 6) + box(-9, -62, 18, 18, yellow.base, 4),
    ) +
    path('M-118 30Q-150 -170 0 -180T118 30Q90 110 0 110T-118 30Z', coral.base) +
    path('M40 -174Q148 -130 118 30Q96 100 30 108Q110 0 40 -174Z', coral.dark) +
    pair(oval(40, -30, 34, 38, white.light)) +
    dot(-34, -24, 15, ink.deep) +
    dot(46, -24, 15, ink.deep) +
    pair(line('M10 -78L76 -96', ink.deep, 13)) +
    line('M-30 46Q0 26 30 46', ink.deep, 9) +
    at(0, 86, tie, 1.2),
);
/**
 * The printed lines start at -28 and end at 14, 21, 16, 23 and 18, so they look like entries of
 * different length. The last one is at y 164, and the paper ends at 180.
 */
export const bill = picture(
  box(-44, -20, 88, 220, cream.light, 6) +
    write(0, 2, '账单', { size: 26, fill: ink.deep }) +
    box(-38, 22, 76, 36, red.base, 5) +
    write(0, 40, '一百年', { size: 25, fill: white.light }) +
    times(5, (i) => line(`M-28 ${76 + i * 22}H${14 + ((i * 7) % 12)}`, ink.light, 5)),
);
/**
 * The cup is painted over the crab, so claws and legs stick out around it. The second path shares
 * the right edge of the first and shades it; a new shape for the cup needs both changed.
 */
export const hermit = picture(
  at(0, -34, prop('crab', 96)) +
    path('M-50 -104H50Q46 -40 20 -30H-20Q-46 -40 -50 -104Z', white.light) +
    path('M20 -104H50Q46 -40 20 -30H4Q26 -50 20 -104Z', white.dark) +
    line('M-46 -84H46', sky.dark, 7),
);
/**
 * A picture apart from the cup, because Laid hides it at first. Pictures count y downwards and
 * nodes upwards: its place at 106 is just over the cup's rim at -104.
 */
export const saucer = picture(oval(0, 0, 70, 15, white.light) + oval(0, -3, 46, 8, sky.light));
/**
 * Fork and knife come after the fish and lie over its sides. Laid keeps it inactive and puts the
 * cloche later in the same node.
 */
export const diner = picture(
  prop('blowfish', 96) +
    at(56, 14, line('M0 40V-30M-9 -30v-16M0 -30v-16M9 -30v-16', TONES.grey.dark, 6)) +
    at(-58, 14, line('M0 40V-10', TONES.grey.dark, 6) + path('M-7 -8V-50Q8 -40 7 -8Z', TONES.grey.light)),
);
/**
 * The red band goes from -14 to -6 and stops where the brim begins. It has to follow the crown,
 * which would otherwise cover it.
 */
const guestOfHat = picture(
  prop('jellyfish', 120) + at(-4, -66, box(-26, -34, 52, 34, ink.deep, 4) + box(-42, -6, 84, 11, ink.deep, 5) + box(-26, -14, 52, 8, red.base)),
);
/**
 * The handle starts at 24, inside the ball of radius 34, so no gap shows between them.
 */
const puff = picture(dot(0, 0, 34, pink.light) + dot(-6, -6, 24, white.light) + box(-10, 24, 20, 26, yellow.dark, 6));

/**
 * One round moves the fish by -720, which is also the distance between two of their pictures. The
 * one from 780 then stands where the one at 60 began, so the restart does not show. Other spacing
 * in Outside would make them jump.
 */
const flows = clip({ x: { 14: -art.HALL } }, { onTop: true, loops: true });

/** Behind the glass. */
export const Outside = (): Markup => [
  <node name="greateye" x={1090} y={236} width={320} height={260}>
    <Sprite name="0" picture={art.eyeLeft} />
    <Sprite name="1" picture={art.eyeRight} active={false} />
  </node>,
  <node>
    <ClipPlayer clips={{ flows }} auto />
    {[0, 1, 2, 3, 4].map((i) => (
      <Sprite picture={art.fish} x={i * art.HALL + 60} y={300} />
    ))}
  </node>,
];
/** On the table, from left to right. */
export const Laid = (): Markup => [
  <node name="hermit" x={650} y={-14} width={110} height={110} anchorY={0}>
    <Sprite name="cup" picture={hermit} />
    <Sprite name="saucer" picture={saucer} y={106} active={false} />
  </node>,
  <node name="covered" x={950} y={-12} width={170} height={130} anchorY={0}>
    <Sprite name="diner" picture={diner} y={66} active={false} />
    <Thing name="cloche" of="cloche" />
  </node>,
  <Prop of="lobster" size={120} x={1220} y={-16} />,
  <node name="oysters" x={1590} y={-14} width={230} height={90} anchorY={0}>
    {[-72, 0, 72].map((x) => (
      <Prop of="oyster" size={80} x={x} />
    ))}
  </node>,
  <Sprite picture={art.lamp} x={1960} y={-10} scale={0.8} />,
  <Prop of="sushi" size={100} x={2080} y={-16} />,
  <Prop of="fried-shrimp" size={110} x={2230} y={-16} />,
  <Sprite name="plates" picture={art.plates} x={2350} y={-14} />,
];
/**
 * Node names need not match what is drawn: "blowfish" shows a tropical fish. The puff at (890,
 * 170) lies under the touch area powder_3 of Hidden at (890, 166), so the two have to move
 * together.
 */
export const Afloat = (): Markup => [
  <Sprite name="jellyfish" picture={guestOfHat} x={1330} y={270}>
    <ClipPlayer usual="float" auto />
  </Sprite>,
  <Sprite name="puff" picture={puff} x={890} y={170} scale={0.8}>
    <ClipPlayer usual="float" auto />
  </Sprite>,
  <Prop name="blowfish" of="tropical-fish" size={90} x={2130} y={260} isCentred>
    <ClipPlayer usual="float" auto />
  </Prop>,
  <Sprite name="waiter" picture={waiter} x={506} y={194} scale={0.68} />,
  <Prop name="crab" of="crab" size={90} x={1400} y={-440} />,
];
