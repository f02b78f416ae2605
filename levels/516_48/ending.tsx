/*
 * Supplies the figures for the beginning and the end of the level. Most of it starts inactive or
 * off to the left, and the reactions call it up by node name: they choose won or lost inside role2
 * and then bring that whole group in. Renaming a node here therefore breaks the cue that moves it.
 * Arrivals is the exception, visible at once and placed exactly where the two Fathers later stand.
 */
import { Figure, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { CAMPING, dish, puff, seat, sponge, tail, trailing, twigs } from './drawings';

/**
 * The scene asks for nine verdicts and the texts speak of nine as well, but nothing links those
 * numbers to this one. Being odd, it gives one tail that stands upright, at i=4.
 */
const COUNT = 9;
/**
 * Degrees between neighbours. The first tail is turned by 48.4 and the last by -48.4; the sponge
 * gets the opposite angle, so it stays level.
 */
const TURN = 12.1;
/** From the root to the plate. */
const LONG = 392;
/**
 * x and y are a quarter of a round apart, so the sponge travels an oval 24 wide and 14 high. The
 * values at 0.4 equal those at 0, which keeps the loop from jerking.
 */
const rubs = clip(
  { x: { 0: -12, 0.2: [12, 'sineInOut'], 0.4: [-12, 'sineInOut'] }, y: { 0: 0, 0.1: 7, 0.3: -7, 0.4: 0 } },
  { loops: true, onTop: true },
);

/** He has a sponge for each. */
const Tails = (): Markup =>
  Array.from({ length: COUNT }, (_, i) => (
    <node angle={(i - (COUNT - 1) / 2) * -TURN}>
      <ClipPlayer usual="sway" auto />
      <Sprite picture={tail} scaleX={1.3} scaleY={2.2} />
      <Sprite picture={dish} y={LONG} scale={1.05} />
      <node y={LONG}>
        <ClipPlayer clips={{ rubs }} auto />
        <Sprite picture={sponge} angle={(i - (COUNT - 1) / 2) * TURN} />
      </node>
    </node>
  ));

/** What comes of it: 美玲 has company, the one or the other. */
export const Company = (): Markup => (
  <node name="role2" x={-800}>
    <node name="won" active={false}>
      <node y={-84}>
        <Tails />
      </node>
      <Figure
        name="fox"
        who="father"
        look={{ outfit: 'apron', skin: 'cat', hair: 'none', extras: ['fox'], dyes: { main: 'orange', trim: 'white', legs: 'orange', shoes: 'ink' } }}
        mood="happy"
        move="groove"
        light="evening"
        x={0}
        y={-268}
        scale={1.2}
      />
      <Thing of="washTub" look="suds" tone="sky" light="evening" x={6} y={-352} scale={1.26} />
    </node>
    <node name="lost" active={false}>
      <Sprite picture={trailing} x={110} y={-250} />
      <Figure name="impostor" who="father" look={CAMPING} mood="smug" pose="hips" light="evening" x={90} y={-260} scale={0.9} />
    </node>
    <Figure name="mother" who="mother" costume="coat" light="evening" pose="hips" x={0} y={-270} scale={0.9} />
    <node name="hers" x={-205} y={70} />
  </node>
);

/** Both have been for firewood, and stand there from the first moment. */
export const Arrivals = (): Markup => (
  <node name="arrivals">
    {[-178, 178].map((x) => (
      <Figure
        who="father"
        twin="father"
        look={{ ...CAMPING, hold: { R: twigs } }}
        mood="happy"
        pose="wave"
        light="evening"
        x={x}
        y={-186}
        scale={0.94}
      />
    ))}
  </node>
);

/** He has been pushed out of the way, and is back with an armful of wood. */
export const RealFather = (): Markup => (
  <Figure
    name="forgotten"
    who="father"
    look={{ ...CAMPING, hold: { R: twigs } }}
    mood="shocked"
    move="wave"
    light="evening"
    x={190}
    y={60}
    scale={0.8}
    active={false}
  />
);

/** By the fire, without a word. */
export const Husband = (): Markup => (
  <node name="husband" x={262} y={-372} active={false}>
    <Sprite picture={seat} y={40} />
    <Figure name="sitting" who="father" look={CAMPING} mood="shocked" pose="sit" light="evening" scale={1} />
  </node>
);

/**
 * The clip switches the node on itself, and off again at 0.9, just when the opacity has come down
 * to 0.
 */
const puffs = clip({ active: { 0: true, 0.9: false }, scale: { 0: 0.3, 0.25: [1.15, 'backOut'], 0.9: 1.5 }, opacity: { 0: 255, 0.4: 255, 0.9: 0 } });
/**
 * The player has no auto, so the smog stays hidden until something plays puffs.
 */
export const Smog = (): Markup => (
  <Sprite name="smog" picture={puff} y={20} active={false}>
    <ClipPlayer clips={{ puffs }} />
  </Sprite>
);
