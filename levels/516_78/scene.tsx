/*
 * Lays out the level as a tree of nodes: a hallway with the father at the door, the board and its
 * slots, the two children, the ending and the loose soap. The controller is told the names of its
 * main nodes, and the steps address others by path, such as rolesNode/role1/name/purr, so a node
 * renamed here must be renamed there too. Both children are one component that differs in figure,
 * sign and noises. Mouse, pets and ending start inactive until something calls for them.
 */
import { Figure, onRoad, Prop, Road, Thing } from 'art/components';
import { print, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { TONES, type Tone } from 'art/palette';
import { box } from 'art/svg';
import { ClipPlayer, clip, type Markup, Particles, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Noise } from 'kits/story/Noise';
import { BubbleAt } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { Pair } from 'kits/swap/Pair';
import { Slots, Sparks, SwipeArea } from 'kits/swap/parts';
import { lv516_78_LevelCtrl as LevelCtrl } from './controller';
import { bubble, rail } from './drawings';
import { Bathroom, Supper } from './ending';

/** Who is who, and what they want to be. */
const nameSign = (name: string, animal: string, tone: Tone): string =>
  box(-39, -52, 78, 112, TONES[tone].deep, 18) +
  box(-39, -58, 78, 112, TONES[tone].base, 18) +
  print(0, -36, name, { size: TYPE.small, fill: '#ffffff', rim: TONES[tone].deep, rimWidth: 5 }) +
  box(-31, -18, 62, 62, TONES.cream.light, 14) +
  print(0, 13, animal, { size: 46, fill: TONES[tone].deep });

/** What happens to whoever gets the wrong thing. */
const mishaps = {
  /** Such a tail wags the whole child. */
  wagged: clip(
    {
      x: { 0.15: 26, 0.45: -26, 0.75: 26, 1.05: -26, 1.35: 26, 1.65: -26, 1.9: 0 },
      angle: { 0.15: -9, 0.45: 9, 0.75: -9, 1.05: 9, 1.35: -9, 1.65: 9, 1.9: 0 },
    },
    { onTop: true },
  ),
  twirls: clip({ scaleX: { 0.15: -1, 0.3: 1, 0.45: -1, 0.6: 1, 0.75: -1, 0.9: 1 } }, { onTop: true }),
  totters: clip({ angle: { 0.3: 13, 0.8: -15, 1.2: 11, 1.6: 0 } }, { onTop: true }),
  sneezes: clip({ y: { 0.08: 50, 0.3: 0 }, scaleY: { 0.1: 1.12, 0.3: 0.86, 0.5: 1 } }, { onTop: true }),
};
/** It sits where it is safest. */
const visits = clip({ active: { 0: true, 2.9: false }, scale: { 0: 0, 0.25: [1, 'backOut'], 2.6: 1, 2.9: [0, 'backIn'] } }, { onTop: true });
/**
 * Both animals hang under pet in each child, since either child can end up with either one: the
 * jokes of the steps startle role2/pet/dog and role1/pet/cat. The mishaps belong to the figure and
 * visits to the mouse, so a cue has to address the node that owns its clip.
 */
const Child = ({
  name,
  who,
  sign,
  noises,
}: {
  name: string;
  who: 'boy' | 'girl';
  sign: string;
  /**
   * Each key becomes the name of a node below the sign, and each value is the text it shows. A key
   * must equal the word given to cries in the steps: purr leads to name/purr here and to the sound
   * lv516_78_purr.
   */
  noises: Readonly<Record<string, string>>;
}): Markup => (
  <node name={name}>
    <Sparks />
    <Figure name="role" who={who} look={{ extras: ['mud'] }} scale={1.08}>
      <ClipPlayer clips={mishaps} />
    </Figure>
    <Thing name="mouse" of="mouse" y={300} scale={0.8} active={false}>
      <ClipPlayer clips={{ visits }} />
    </Thing>
    <node name="pet" x={86} y={-30}>
      <Thing name="dog" of="dog" look="runs" scale={0.66} active={false} />
      <Thing name="cat" of="cat" look="runs" scale={0.66} active={false} />
    </node>
    <Drawn name="name" art={sign} x={130} y={84}>
      <Prop name="soap" of="soap" size={60} isCentred y={80} active={false} />
      {/* Above the right sign floats the soap. */}
      {Object.entries(noises).map(([noise, text]) => (
        <Noise name={noise} text={text} y={-118} />
      ))}
    </Drawn>
  </node>
);

/**
 * The boy needs a key for each noise in the jokes of the cat's things, the girl one for each in
 * the dog's. Both have yuck, since the bone and the fish are spat out alike.
 */
const HIS_NOISES = { purr: '呼噜', ring: '叮铃', sneeze: '阿嚏', woof: '汪！', echo: '汪？', yuck: '呸！' };
const HER_NOISES = { itch: '挠挠', yuck: '呸！', whistle: '哔！' };

/** It turns in its bubble. */
const floats = clip(
  { angle: { 0.7: [14, 'sineInOut'], 1.9: [-14, 'sineInOut'], 2.6: [0, 'sineInOut'] }, y: { 1.3: [16, 'sineInOut'], 2.6: [0, 'sineInOut'] } },
  { onTop: true, loops: true },
);
/**
 * Without "as const" the pairs, such as life, would widen to number[] and lose their fixed length
 * of two.
 */
const steam = {
  amount: 9,
  streams: true,
  life: [1.4, 2.4],
  speed: [20, 70],
  spread: 70,
  area: [60, 20],
  size: [50, 90],
  grows: 1.8,
  drag: 0.4,
} as const;

/**
 * The soap can be dropped on four places: the map turns role1/role into rolesNode/role1/role, and
 * likewise for the other figure and the two name signs. The father is listed apart, as the one who
 * refuses it. Slots stands at y 492 inside dropNode at -330, which comes to 162 in the level.
 */
export const scene = (
  <LevelRoot name="516_lv_78" panel="516_78">
    <LevelCtrl dropNode="dropNode" rolesNode="rolesNode" TouchNode="TouchNode" end="end" music="lv516_77_bgm" />
    <Road name="map" side="hallway" light="evening">
      <Particles name="steam" of={steam} y={70} opacity={150} />
      <node name="door">
        <Figure name="boss" who="father" costume="apron" look={{ hat: 'shower' }} mood="smug" pose="hips" {...onRoad(-1.25, 1.7)} scale={0.56}>
          <BubbleAt place="calls" />
        </Figure>
      </node>
    </Road>
    <node name="calls" x={-206} y={246} />
    <SwipeArea hint="滑一下，换位置" />
    <node name="dropNode" y={-330}>
      <Board hovers={70} from={330} />
      <Sprite picture={rail} />
      <Slots apart={146} y={492} name={-146} />
    </node>
    <node name="rolesNode" y={-405}>
      <Pair />
      <Child name="role1" who="boy" sign={nameSign('豆豆', '狗', 'blue')} noises={HIS_NOISES} />
      <Child name="role2" who="girl" sign={nameSign('小满', '猫', 'orange')} noises={HER_NOISES} />
    </node>
    <node name="end" active={false}>
      <Bathroom />
      <Supper />
    </node>
    <node name="Specialitem" width={132} height={132} x={292} y={-178}>
      <ClipPlayer clips={{ floats }} auto />
      <Draggable
        onto={['role1/role', 'role2/role', 'role1/name', 'role2/name'].map((one) => `rolesNode/${one}`)}
        refusedBy={['map/door/boss']}
        grows={1.3}
      />
      <Prop of="soap" size={92} isCentred />
      <Sprite picture={bubble} />
    </node>
  </LevelRoot>
);
