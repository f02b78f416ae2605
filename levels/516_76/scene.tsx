/*
 * Builds the node tree of the level. Pictures from the drawings and seats become sprites inside
 * hero, falling, signs, merged and joint, and the scene at the end hands these to RunnerRoad as
 * props. It is all evaluated once on loading, from top to bottom, so a constant has to stand above
 * whatever uses it. Much of the tree begins inactive and is only switched on later, which makes
 * the node names part of what other code relies on.
 */
import { Figure, Prop, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, Sprite } from 'engine';
import { Nurse } from 'kits/runner/Nurse';
import { Puff, Rider } from 'kits/runner/Rider';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { crests, TugBoard } from 'kits/runner/TugBoard';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_76_LevelCtrl as LevelCtrl } from './controller';
import { board, circle, lapels, plus, roster, stamp, tie, tower } from './drawings';
import { Lost, Won } from './ending';
import { backs, fronts, shadows } from './seats';

/** Whatever he looks like: the moustache and the watch stay. */
const BABY = { age: 'baby', hair: 'bald', outfit: 'romper', dyes: { main: 'sky', legs: 'sky' } } as const;
/**
 * It sets no outfit and no hat. What a sign adds after the spread, such as pyjamas or horns,
 * therefore belongs to that sign alone.
 */
const CHILD = { age: 'child', tall: -1, hair: 'short' } as const;

/**
 * He begins in the box: that name is a key of backs, fronts and shadows alike. Each entry of
 * shadows gets its own sprite under that key, and only the one called box is active, so renaming
 * the key there would leave him without a shadow at the start. Stamp and confetti share the node
 * eff, so one switch shows both.
 */
const hero = (
  <Rider
    {...{ backs, fronts }}
    seat="box"
    figure={
      <Figure name="hero" who="boss" look={BABY} pose="sit" mood="angry" shadow={false} y={76}>
        <BubbleAt place="map/voice" />
        {/* That of his suit is hidden below his chin. */}
        <node name="neck" y={48}>
          <Worn on="chest" />
          <Sprite name="tie" picture={tie} active={false} />
          <Sprite name="lapels" picture={lapels} active={false} />
        </node>
        <node name="weapon1">
          <Worn on="thingR" />
          <Prop name="megaphone" of="megaphone" active={false} isCentred size={84} />
          <Thing name="thermos" of="thermosCup" look="open" tone="teal" active={false} scale={0.75} y={-34} />
        </node>
      </Figure>
    }
    shadow={
      <node name="yingzi">
        {Object.entries(shadows).map(([name, picture]) => (
          <Sprite name={name} active={name === 'box'} picture={picture} />
        ))}
      </node>
    }
  >
    <node name="weapon2">
      <Sprite name="roster" picture={roster} active={false} x={-40} y={148} />
      <Prop name="rod" of="fishing-pole" active={false} isCentred size={130} x={-84} y={176} />
    </node>
    {/* What has made him so small. */}
    <node name="fruit" x={100} y={108}>
      <Prop of="peach" size={60} y={40} />
      <Prop of="basket" size={92} />
    </node>
    <Puff name="steam" of="dashing-away" />
    <Puff name="yawn" of="cloud" />
    <node name="eff" active={false}>
      <Sprite picture={stamp} x={96} y={90} angle={-12} />
      <Confetti y={200} />
    </node>
  </Rider>
);

/**
 * The tone tells them apart, not the thing: drink and clock are red, tea and fish are sky, and the
 * hint asks for one colour only.
 */
const falling = [
  <Falling name="dj-1" tone="red">
    <Prop of="hot-beverage" size={92} isCentred />
  </Falling>,
  <Falling name="dj-2" tone="sky">
    <Prop of="bubble-tea" size={92} isCentred />
  </Falling>,
  <Falling name="dj-3" tone="red">
    <Prop of="alarm-clock" size={92} isCentred />
  </Falling>,
  <Falling name="dj-4" tone="sky">
    <Prop of="fish" size={92} isCentred />
  </Falling>,
];

/**
 * The pictures he wears or rides are used again here, so a change to tie, lapels or a seat shows
 * in both places. A seat needs its back listed before its front, as nobody sits between them. The
 * lapels hang at y 48, as they do at his own neck.
 */
const signs = [
  ...crests,
  <Sprite name="tie" picture={tie} y={84} scale={1.7} />,
  <Figure name="gown" who="boss" look={{ ...CHILD, outfit: 'pyjamas', dyes: { main: 'white', legs: 'white' } }} shadow={false} y={-106} scale={0.72}>
    <Sprite picture={lapels} y={48}>
      <Worn on="chest" />
    </Sprite>
  </Figure>,
  <Figure name="meetingFace" who="boss" look={{ ...CHILD, hat: 'horns' }} mood="furious" shadow={false} y={-118} scale={0.72} />,
  <Figure name="holidayFace" who="boss" look={{ ...CHILD, hat: 'halo' }} mood="love" shadow={false} y={-118} scale={0.72} />,
  <Prop name="horn" of="megaphone" size={170} isCentred />,
  <Thing name="cup" of="thermosCup" look="open" tone="teal" y={-84} scale={1.3} />,
  <node name="rocketChair" y={-92} scale={0.7}>
    <Sprite picture={backs.rocketChair} />
    <Sprite picture={fronts.rocketChair} />
  </node>,
  <node name="cloudSofa" y={-72} scale={0.75}>
    <Sprite picture={backs.cloudSofa} />
    <Sprite picture={fronts.cloudSofa} />
  </node>,
  <Thing name="overtime" of="roster" />,
  <Prop name="fishing" of="fishing-pole" size={170} isCentred />,
  <Prop name="pay" of="money-bag" size={170} isCentred />,
  <Prop name="leave" of="umbrella-on-ground" size={180} isCentred />,
];

/**
 * Positions inside count before the scale: the circle at y 60 ends up at -70 + 0.9 * 60 = -16 as
 * seen from outside. It stays hidden until the plan is signed.
 */
const merged = (
  <node name="wish" y={-70} scale={0.9}>
    <Prop of="beach-with-umbrella" size={230} y={20} />
    <Prop of="money-bag" size={110} x={96} />
    <Sprite picture={board} y={-20} />
    <Sprite name="circle" picture={circle} y={60} active={false} />
  </node>
);

/** Both belong together. */
const joint = (
  <Sprite picture={plus} y={100}>
    <ClipPlayer usual="pulse" auto />
  </Sprite>
);

/**
 * The five constants are passed by shorthand, so their names are also the prop names RunnerRoad
 * receives; renaming one here changes the prop. Both endings hang below one inactive node, and
 * neither can be seen before that node is switched on.
 */
export const scene = (
  <LevelRoot name="516_lv_76" panel="516_76">
    <LevelCtrl />
    <RunnerRoad showsProgress side="city" hint="左右拖，只接一种颜色" counter={<TugBoard goal={940} />} {...{ hero, falling, signs, merged, joint }}>
      <Sprite name="tower" picture={tower} y={240} />
      <node name="door" y={250} />
      {/* From a window of the upper floor. */}
      <Noise name="nap" text="Zzz" x={-150} y={440} />
    </RunnerRoad>
    <Nurse who="heroine" />
    <node name="end" active={false}>
      <Won />
      <Lost />
    </node>
  </LevelRoot>
);
