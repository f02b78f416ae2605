/*
 * Builds the stage as one tree of nodes, whose names the controller and the reactions use to find
 * them. Order is depth: the bamboos come between `basketBack` and `basketFront` and so stand in
 * the basket. Whatever appears later, such as the smoke, the hoarders, the fighters, the flood and
 * the buttons, is there from the start but inactive, until a reaction shows it. A side is 0 or 1,
 * picks the entry of `SIDES`, and returns in names like `end0` and `Btns/1`.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Rays } from 'art/components/ui/Rays';
import { type Markup, Particles, Sprite } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { TokenStack } from 'kits/drag/TokenStack';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import * as bowl from './bowl';
import { LevelCtrl_630_15 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Dishes } from './ending';
import { boss, brother } from './people';
import { LEFT, RIGHT, takesOne } from './sides';
import { Possessions } from './things';
import { SAGE } from './wear';

/**
 * The order has to match `NAMES` in the controller, which finds a man by his side. The names are
 * also keys of `thanks`.
 */
const SIDES = [
  { name: 'zongzi', x: -222, who: brother, scale: 1.24 },
  { name: 'egg', x: 222, who: boss, scale: 1.36 },
] as const;
/**
 * Runs only once `evolves` has shown the node `particle`.
 */
const foam = {
  amount: 14,
  streams: true,
  life: [1.4, 2.4],
  speed: [60, 160],
  angle: 90,
  spread: 50,
  area: [160, 120],
  size: [20, 60],
  picture: bowl.bubble,
} as const;

/**
 * The man is himself a target for two bamboos, and `looks` names the guise for each state, so its
 * words must be keys of `who.guises`. `id` is the side by which the controller counts. The left
 * one faces right and the right one left, towards each other.
 */
const Disciple = ({ side }: { side: 0 | 1 }): Markup => {
  const { name, x, who, scale } = SIDES[side];
  return (
    <Figure name={name} {...who.dressed} mood="angry" pose="crossed" x={x} y={-196} scale={scale} facing={side ? 'left' : 'right'}>
      <Guises of={who.guises} />
      <LevelTargetItem id={side} effectType="jellyCurve" takes={2} looks={['bare', 'clad', 'stiff']} />
      <node name="rect" y={176} width={150} height={320} />
      {/* Each on his own side, or the bowl would seem to speak. */}
      <BubbleAt place="./over" />
      <node name="over" y={358} />
    </Figure>
  );
};

/** Whoever got more lies on it, and won't get up. */
const Hoarder = ({ side }: { side: 0 | 1 }): Markup => {
  // Lying down he is moved inwards and made smaller: on the right x = 0.9 * 222 = 199.8 and the
  // scale is 0.74 * 1.36, about 1.01.
  const { x, who, scale } = SIDES[side];
  // `look` has to follow the spread, since the later prop replaces the one in `dressed`.
  return (
    <Figure
      name={`hoarder${side}`}
      {...who.dressed}
      look={who.crowned}
      mood="love"
      pose="prone"
      facing={side ? 'left' : 'right'}
      x={0.9 * x}
      y={-300}
      scale={0.74 * scale}
      active={false}
    />
  );
};

/** Bamboo from head to foot, and what he fights with. */
const Fighter = ({ side }: { side: 0 | 1 }): Markup => {
  // The scale from `SIDES` is left out, so both fight at the same 1.6.
  const { x, who } = SIDES[side];
  // `particle` has its own switch, so the foam can start in a later step than the fade-in.
  return (
    <node name={`end${side}`} x={x} y={-190} active={false}>
      <Rays r={420} y={240} />
      <Figure name="fighter" {...who.dressed} look={who.armour} mood="furious" pose="kick" facing={side ? 'left' : 'right'} scale={1.6} />
      <node name="particle" y={180} active={false}>
        <Particles of={foam} />
      </node>
    </node>
  );
};

/**
 * `tilt` turns the glass about its foot, and `level` inside it turns back by the same angle: two
 * bamboos ahead give 14 and -14, so the water stays level. The fish hangs in `level` and turns
 * with it. The eight bamboos fan out from x = -115.5 to 115.5 and from angle 14 to -14, the outer
 * ones 12 lower than the middle. Their number must equal `ALL` in the controller, or the buttons
 * would not come with the last one.
 */
export const scene = (
  <LevelRoot name="630_lv_15" panel="630_15" shelf={false}>
    <LevelCtrl />
    <Nature name="mountain" land="mountain" light="morning" bare y={110} />
    <Sprite picture={art.clouds} y={70} />
    <Sprite name="rock" picture={art.rock} />
    <Sprite picture={art.pine} x={-330} y={-40} scale={1.3} />
    <Sprite picture={art.border} y={-205} />
    <Sprite picture={art.pillar} y={-168} />
    <Disciple side={LEFT} />
    <Disciple side={RIGHT} />
    <Figure name="master" who="boy" costume="sage" look={SAGE} mood="calm" pose="prim" y={-58} scale={0.86}>
      <node name="bowl" x={-38} y={-4}>
        <Worn on="over" />
        <node name="tilt">
          <Sprite picture={bowl.glassBack} y={110} />
          <node name="level" y={110}>
            <Sprite picture={bowl.water} />
            <node name="fish" y={10}>
              <Sprite name="glad" picture={bowl.fishGlad} />
              <Sprite name="scared" picture={bowl.fishScared} active={false} />
            </node>
          </node>
          <Sprite picture={bowl.glassFront} y={110} />
        </node>
      </node>
    </Figure>
    <Possessions side={LEFT} pet="hen" names={['leftPet', 'leftWater', 'leftSeat']} />
    <Possessions side={RIGHT} pet="duck" names={['rightPet', 'rightWater', 'rightSeat']} />
    {SIDES.map(({ x }, side) => (
      <Thing name={`smoke${side}`} of="smoke" look="big" x={x} y={-20} scale={2.3} active={false} />
    ))}
    <Hoarder side={LEFT} />
    <Hoarder side={RIGHT} />
    <Sprite name="flood" picture={bowl.flood} y={40} active={false} />
    <Sprite name="stray" picture={bowl.fishScared} y={200} active={false} />
    <Fighter side={LEFT} />
    <Fighter side={RIGHT} />
    {/* Somebody below the clouds: with a bubble it would seem to be one of those above. */}
    <Noise name="ouch" text="哎哟" x={-92} y={-50} size={44} />
    <Prop name="one" of="index-pointing-up" size={124} isCentred active={false} />
    <node name="basket" y={-510} width={320} height={210} />
    <Sprite name="basketBack" picture={art.basketBack} y={-526} />
    <node name="bamboos" y={-516}>
      <TokenStack
        accepts={takesOne}
        onto={['leftPet', 'rightPet', 'leftSeat', 'rightSeat', 'leftWater', 'rightWater', 'zongzi', 'egg']}
        refusedBy={['master', 'rock']}
        spends="touched"
        isCentred
        quietOver="basket"
        vessel="basketFront"
      />
      {Array.from({ length: 8 }, (_, i) => (
        <Sprite name={`bamboo${i}`} picture={art.bamboo} x={(i - 3.5) * 33} y={14 - Math.abs(i - 3.5) * 4} angle={(3.5 - i) * 4}>
          <node name="rect" width={40} height={40} />
        </Sprite>
      ))}
    </node>
    <Sprite name="basketFront" picture={art.basketFront} y={-530} />
    <node name="Btns" y={-436} active={false}>
      <CaptionButton name="0" caption="战斗进化" x={-190} w={270} />
      <CaptionButton name="1" caption="战斗进化" x={190} w={270} />
    </node>
    <Dishes />
  </LevelRoot>
);
