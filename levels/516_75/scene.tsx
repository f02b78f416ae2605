import { Figure, Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { ClipPlayer } from 'engine/clips';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_75_LevelCtrl as LevelCtrl } from './controller';
import { cave, cloud, halo, horns, puff } from './drawings';
import { GRANDPA, GRANNY, Lost, Won } from './ending';
import { backs, fronts } from './seats';

const puffs = { puff };

const hero = (
  <node name="child" scale={0.95}>
    <node name="seat">
      {Object.entries(backs).map(([name, picture]) => (
        <Sprite name={name} active={name === 'cradle'} picture={picture} />
      ))}
    </node>
    <Figure name="hero" who="boy" look={{ age: 'baby', hair: 'tuft', outfit: 'romper' }} pose="sit" shadow={false} y={70}>
      <BubbleAt place="map/voice" />
    </Figure>
    <node name="rim">
      {Object.entries(fronts).map(([name, picture]) => (
        <Sprite name={name} active={name === 'cradle'} picture={picture} />
      ))}
    </node>
    <node name="gear">
      <Thing name="gong" of="gong" active={false} x={-92} y={92} scale={0.42} />
      <Thing name="duster" of="duster" active={false} x={84} y={104} scale={0.8} />
    </node>
    <Prop name="flame" of="fire" active={false} isCentred x={70} y={170} size={74}>
      <ClipPlayer clips={puffs} />
    </Prop>
    <Prop name="mist" of="dashing-away" active={false} isCentred x={74} y={170} size={74}>
      <ClipPlayer clips={puffs} />
    </Prop>
    <node name="eff" active={false}>
      {[-110, 110, -80, 80].map((x, i) => (
        <Prop of={i % 2 ? 'blue-heart' : 'red-heart'} size={64} x={x} y={i < 2 ? 240 : 130}>
          <ClipPlayer usual="pulse" auto />
        </Prop>
      ))}
    </node>
  </node>
);

const falling = [
  <Falling name="dj-1" tone="red">
    <Prop of="hot-pepper" size={92} isCentred />
  </Falling>,
  <Falling name="dj-2" tone="sky">
    <Prop of="peach" size={92} isCentred />
  </Falling>,
  <Falling name="dj-3" tone="red">
    <Prop of="poultry-leg" size={92} isCentred />
  </Falling>,
  <Falling name="dj-4" tone="sky">
    <Prop of="teapot" size={92} isCentred />
  </Falling>,
];

/** Arms wide open, and eyes that look for somebody else. */
const Arms = ({ name, who, looks }: { name: string; who: 'granny' | 'grandpa'; looks: -1 | 1 }) => (
  <node name={name}>
    <Figure who={who} look={who === 'granny' ? GRANNY : GRANDPA} gaze={[looks, 0.3]} pose="block" mood="shy" shadow={false} y={-146} scale={0.8} />
    {[-120, 120].map((x) => (
      <Prop of="red-heart" isCentred size={44} x={x} y={56}>
        <ClipPlayer usual="pulse" auto />
      </Prop>
    ))}
  </node>
);

const signs = [
  <Sprite name="horns" picture={horns} />,
  <Sprite name="halo" picture={halo} />,
  <Thing name="gong" of="gong" y={-90} scale={0.8} />,
  <Thing name="duster" of="duster" y={-80} />,
  <Figure name="quilt" who="boy" look={{ outfit: 'coat' }} shadow={false} y={-120} scale={0.85} />,
  <Figure name="gauze" who="boy" look={{ outfit: 'sage' }} shadow={false} y={-120} scale={0.85} />,
  <node name="pig" y={-90}>
    <Sprite picture={backs.pig} />
    <Sprite picture={fronts.pig} />
  </node>,
  <node name="cloud" y={-80}>
    <Sprite picture={backs.cloud} />
    <Sprite picture={fronts.cloud} />
  </node>,
  <Arms name="grannysArms" who="granny" looks={-1} />,
  <Arms name="grandpasArms" who="grandpa" looks={1} />,
];

const merged = (
  <node name="hug">
    <Figure who="granny" look={GRANNY} pose="carry" mood="love" x={-42} scale={0.8} />
    <Figure who="grandpa" look={GRANDPA} pose="carry" mood="love" x={42} scale={0.8} />
    <Prop of="red-heart" size={90} y={310} />
  </node>
);

export const scene = (
  <LevelRoot name="516_lv_75" panel="516_75">
    <LevelCtrl />
    <RunnerRoad side="meadow" hint="按住豆豆，左右拖" goal="满900" {...{ hero, falling, signs, merged }}>
      <Sprite picture={cave} x={-262} y={248} />
      <Figure name="granny" who="granny" look={GRANNY} x={-250} y={244} scale={0.42} />
      <Sprite picture={cloud} x={262} y={262}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Figure name="grandpa" who="grandpa" look={GRANDPA} x={262} y={262} scale={0.42} />
    </RunnerRoad>
    <node name="startScene">
      <node name="furen" y={-400}>
        <Figure name="mother" who="mother" pose="carry">
          <Figure name="baby" who="boy" look={{ age: 'baby', hair: 'tuft', outfit: 'romper' }} pose="lie" shadow={false} x={60} y={150} scale={0.6} />
        </Figure>
      </node>
    </node>
    <node name="end" active={false}>
      <Won />
      <Lost />
    </node>
  </LevelRoot>
);
