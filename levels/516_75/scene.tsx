import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Nurse } from 'kits/runner/Nurse';
import { Puff, Rider } from 'kits/runner/Rider';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_75_LevelCtrl as LevelCtrl } from './controller';
import { cave, cloud, halo, horns } from './drawings';
import { GRANDPA, GRANNY, Lost, Won } from './ending';
import { backs, fronts } from './seats';

const BABY = { age: 'baby', hair: 'tuft', outfit: 'romper' } as const;

const hero = (
  <Rider
    {...{ backs, fronts }}
    seat="cradle"
    figure={
      <Figure name="hero" who="boy" look={BABY} pose="sit" shadow={false} y={70}>
        <BubbleAt place="map/voice" />
      </Figure>
    }
  >
    <node name="weapon">
      <Thing name="gong" of="gong" active={false} x={-92} y={92} scale={0.42} />
      <Thing name="duster" of="duster" active={false} x={84} y={104} scale={0.8} />
    </node>
    <Puff name="flame" of="fire" />
    <Puff name="mist" of="dashing-away" />
    <node name="eff" active={false}>
      {[-110, 110, -80, 80].map((x, i) => (
        <Prop of={i % 2 ? 'blue-heart' : 'red-heart'} size={64} x={x} y={i < 2 ? 240 : 130}>
          <ClipPlayer usual="pulse" auto />
        </Prop>
      ))}
    </node>
  </Rider>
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
    <Thing of="teaBowl" tone="blue" y={-36} scale={1.1} />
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
    <RunnerRoad showsProgress side="meadow" hint="按住豆豆，左右拖" goal="满900" {...{ hero, falling, signs, merged }}>
      <Sprite picture={cave} x={-262} y={248} />
      <Figure name="granny" who="granny" look={GRANNY} x={-250} y={244} scale={0.42} />
      <Sprite picture={cloud} x={262} y={262}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Figure name="grandpa" who="grandpa" look={GRANDPA} x={262} y={262} scale={0.42} />
    </RunnerRoad>
    <Nurse who="mother" baby="boy" look={BABY} />
    <node name="end" active={false}>
      <Won />
      <Lost />
    </node>
  </LevelRoot>
);
