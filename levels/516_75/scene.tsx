/*
 * Puts the level together: the child on his seat, the snacks, the gate signs, the hug and the road
 * they all belong to. The parts are built first as constants and handed to RunnerRoad, which takes
 * them as props, while its children dress the far end with both homes and both grandparents.
 * growing.ts refers to these parts by name, so a renamed node here needs the same change there.
 * Won and Lost wait together under the inactive "end" node, apart from the road.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Nurse } from 'kits/runner/Nurse';
import { Puff, Rider } from 'kits/runner/Rider';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { crests, TugBoard } from 'kits/runner/TugBoard';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_75_LevelCtrl as LevelCtrl } from './controller';
import { cave, cloud, gongOnPole, halo, horns, longBeard, PADDED, train, whisk } from './drawings';
import { GRANDPA, GRANNY, Lost, Won } from './ending';
import { backs, fronts } from './seats';

/**
 * This is how he looks in the cradle, before the first gate; the looks he grows into are listed in
 * growing.ts.
 */
const BABY = { age: 'baby', hair: 'tuft', outfit: 'romper' } as const;

/**
 * The nodes "train", "weapon" and "beard" are slots, and their children are the things that can
 * fill them: gear { weapon: 'gong' } in growing.ts names the slot and then the child. The empty
 * "none" is there so that { train: 'none' } has something to name. Under "eff" odd indexes give
 * blue hearts and even ones red: x -110 and -80 are red, 110 and 80 blue, with the first two
 * hearts higher, at 240 instead of 130.
 */
const hero = (
  <Rider
    {...{ backs, fronts }}
    seat="cradle"
    figure={
      <>
        <node name="train">
          <node name="none" />
          <Sprite name="gauze" picture={train} active={false} y={84}>
            <ClipPlayer usual="sway" auto />
          </Sprite>
        </node>
        <node name="weapon">
          <Sprite name="gong" picture={gongOnPole} active={false} x={-42} y={94} />
          <Sprite name="whisk" picture={whisk} active={false} x={56} y={94} />
        </node>
        <Figure name="hero" who="boy" look={BABY} pose="sit" shadow={false} y={70}>
          <BubbleAt place="map/voice" />
        </Figure>
      </>
    }
  >
    <node name="beard">
      <Sprite name="long" picture={longBeard} active={false} y={146} scale={0.84} />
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

/**
 * Names pair up with prename in growing.ts, and the tone has to agree with the score there: dj-1
 * and dj-3 are red and add 25, dj-2 and dj-4 are sky and subtract 25.
 */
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

/**
 * Each offer in growing.ts picks its picture from this list by sign. The pig and the cloud are put
 * together from the same back and front that he will ride, back first, so a redrawn seat changes
 * its sign too.
 */
const signs = [
  ...crests,
  <Sprite name="horns" picture={horns} />,
  <Sprite name="halo" picture={halo} />,
  <Thing name="gong" of="gong" y={-90} scale={0.8} />,
  <Sprite name="whisk" picture={whisk} x={-16} y={-106} scale={1.1} />,
  <Figure name="quilt" who="boy" look={PADDED} shadow={false} y={-120} scale={0.85} />,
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

/**
 * The pair has names of its own here, "hisArms" and "herArms", so a cue for the hug cannot be
 * mistaken for one to the figures on the road.
 */
const merged = (
  <node name="hug" x={-60} scale={0.85}>
    <Figure name="hisArms" who="grandpa" look={GRANDPA} pose="cuddle" facing="left" mood="love" x={97} />
    <Figure name="herArms" who="granny" look={GRANNY} pose="cuddle" mood="laughing" x={-93} y={-6} />
    <Prop of="red-heart" size={100} y={420} />
  </node>
);
/** What is to be mended. */
const joint = (
  <Prop of="broken-heart" isCentred size={140} y={100}>
    <ClipPlayer usual="pulse" auto />
  </Prop>
);

/**
 * The goal of 900 is also quoted in the answer in entry.ts, so change both. Cave and cloud stand
 * exactly where Won has them, at -262, 248 and 262, 262, which keeps the two homes in place when
 * the end is shown. The pan shares granny's x and starts hidden.
 */
export const scene = (
  <LevelRoot name="516_lv_75" panel="516_75">
    <LevelCtrl />
    <RunnerRoad
      showsProgress
      side="meadow"
      hint="左右拖，只接一种颜色"
      counter={<TugBoard goal={900} />}
      {...{ hero, falling, signs, merged, joint }}
    >
      <Sprite picture={cave} x={-262} y={248} />
      <Figure name="granny" who="granny" look={GRANNY} x={-250} y={244} scale={0.42} />
      <Thing name="pan" of="wok" x={-250} y={300} scale={0.95} active={false} />
      <Sprite picture={cloud} x={262} y={262}>
        <ClipPlayer usual="float" auto />
      </Sprite>
      <Figure name="grandpa" who="grandpa" look={GRANDPA} x={262} y={262} scale={0.42} />
    </RunnerRoad>
    <Nurse who="mother" />
    <node name="end" active={false}>
      <Won />
      <Lost />
    </node>
  </LevelRoot>
);
