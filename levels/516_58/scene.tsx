/*
 * Puts the sea level together: the girl on her craft, the falling bottles, the island with her
 * parents, the passers and the beach of the good ending. Bands and endings change it by switching
 * named nodes on and off, so all vessels are already in the tree and only the ring is visible at
 * first. The controller also finds `island` by name and makes it larger and lower as the run goes
 * on. The arrows given as `joint` show only at a gate with a way between.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { Within } from 'art/components/Within';
import { ClipPlayer, clip, Sprite } from 'engine';
import { Deserter, Gleaner } from 'kits/runner/Passers';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { Guises } from 'kits/story/Guises';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_58_LevelCtrl as LevelCtrl } from './controller';
import { End } from './ending';
import { arrows, bubble, eaten, fled, gull, ladle, looseRope, post, sail, ships, sunk, surface, what } from './ship';

/**
 * Both tracks are back at 0 after 1.4 seconds, so the loop closes without a jerk.
 */
const bobs = clip({ y: { 0.7: [9, 'sineInOut'], 1.4: 0 }, angle: { 0.5: 2, 1.2: -2, 1.4: 0 } }, { loops: true, onTop: true });
/**
 * Starts and ends at -3 degrees for the same reason.
 */
const paddles = clip({ angle: { 0: -3, 0.5: [10, 'sineInOut'], 1: [-3, 'sineInOut'] } }, { loops: true, onTop: true });
/**
 * `late` lengthens the crossing: 0 takes 16 seconds and 5 takes 21. The jump back from -420 to 420
 * falls at the end of the loop, where the height is 0 again.
 */
const glides = (late: number) =>
  clip({ x: { 0: 420, [16 + late]: -420 }, y: { 0: 0, 4: 30, 8: 0, 12: 26, [16 + late]: 0 } }, { loops: true, onTop: true });
/** Slowly enough to be seen for as long as he speaks of it. */
const leaves = clip({ x: { 9: 300 }, y: { 1.5: 6, 3: 0, 4.5: 6, 6: 0, 7.5: 6, 9: 0 }, active: { 0: true, 9: false } }, { onTop: true });
/** One bubble after the other. */
const GLUG = {
  './bottle': { y: { 0.3: 0, 1.2: [-150, 'quadIn'] }, angle: { 1.2: 30 } },
  ...Object.fromEntries(
    [0, 1, 2].map((i) => [
      `./b${i}`,
      { scale: { 0: 0, [0.5 + i * 0.25]: 0, [0.7 + i * 0.25]: [1, 'backOut'] }, y: { [0.5 + i * 0.25]: 0, 1.9: 60 } },
    ]),
  ),
} as const;
/** From one gate to the other: neither? */
const LOOKS = { './head': { scaleX: { 0.5: 1, 0.58: -1, 0.95: -1, 1.03: 1 }, y: { 0: -120, 0.3: [0, 'backOut'] } } } as const;
const SPRAY = { colors: [0xffffff, 0xd4f0ff], amount: 16 } as const;

/**
 * The sail comes before the girl and the vessel after her, so she stands between them. `bobs` sits
 * on the outer node and rocks everything together. The crab is a child of her figure and therefore
 * goes along when a cue moves her.
 */
const hero = (
  <node name="craft">
    <ClipPlayer clips={{ bobs }} auto />
    <Sprite name="sail" picture={sail} active={false} y={110} />
    <Thing of="waterline" scale={1.1}>
      <Within>
        <Figure name="hero" who="girl" look={{ extras: ['swimRing'] }} mood="happy" y={-52} scale={0.8}>
          <BubbleAt place="map/scenery/hers" />
          <Prop name="admirer" of="crab" active={false} isCentred size={72} y={128}>
            <Worn />
          </Prop>
        </Figure>
      </Within>
    </Thing>
    <node name="vessel">
      <node name="ring">
        <Sprite picture={ladle} x={36} y={40}>
          <ClipPlayer clips={{ paddles }} auto />
        </Sprite>
      </node>
      {Object.entries(ships).map(([name, picture]) => (
        <Sprite name={name} picture={picture} active={false} scale={0.92} />
      ))}
    </node>
  </node>
);

/**
 * The name must equal the `prename` in `fleet.ts`, and the test catches by it too.
 */
const falling = (
  <Falling name="pinzi" tone="yellow">
    <Sprite picture={post} angle={-12} />
  </Falling>
);

/**
 * Cues reach the parents by `name`: `role_bb` is the father and `role_mm` the mother. `packed` is
 * the only guise listed; the waving pose and scared mood are the figure's own props.
 */
const Castaway = ({ name, who, x }: { name: string; who: 'father' | 'mother'; x: number }) => (
  <Figure name={name} who={who} costume="seaside" pose="wave" mood="scared" {...{ x }} y={44} scale={0.42}>
    <Guises of={{ packed: { pose: 'cheer', mood: 'laughing' } }} />
  </Figure>
);

/**
 * The two gulls come from one list: with `late` 5 the second is at x 140 and y 590, about 0.64 as
 * large, and slower, so it seems farther away. `End` lies beside the road, not in it, and stays
 * inactive until the level is won.
 */
export const scene = (
  <LevelRoot name="516_lv_58" panel="516_58">
    <LevelCtrl />
    <RunnerRoad side="sea" light="day" hint="按住小满，左右拖" wake={SPRAY} signAt={-66} joint={<Sprite picture={arrows} />} {...{ hero, falling }}>
      {[0, 5].map((late) => (
        <Sprite picture={gull} x={-60 + late * 40} y={520 + late * 14} scale={1 - late / 14}>
          <ClipPlayer clips={{ glides: glides(late) }} auto />
        </Sprite>
      ))}
      <Deserter name="fled">
        <Sprite picture={fled} scale={1.6} />
      </Deserter>
      <Gleaner name="glug" moves={GLUG}>
        <Sprite name="bottle" picture={sunk} y={10} scale={1.5} />
        {[0, 1, 2].map((i) => (
          <Sprite name={`b${i}`} picture={bubble} x={i * 56 - 40} y={84 + i * 48} scale={1.5 - i * 0.2} />
        ))}
        <Sprite picture={surface} y={-10} scale={1.3} />
      </Gleaner>
      <Gleaner name="onlooker" moves={LOOKS}>
        <Prop name="head" of="dolphin" size={190} />
        <Sprite picture={what} x={104} y={196} />
        <Sprite picture={surface} y={10} />
      </Gleaner>
      {/* Not in the sky: there it would be her father who speaks. */}
      <node name="hers" x={222} y={106} />
      <node x={150} y={96}>
        <ClipPlayer clips={{ leaves }} auto />
        <Sprite picture={looseRope} x={-38} y={30} scale={0.5} />
        <Thing of="rowboat" look="drifting" scale={0.56} />
      </node>
      <node name="island" x={-150} y={206}>
        <Prop of="desert-island" size={300} />
        <Sprite name="eaten" picture={eaten} y={30} active={false} />
        <Castaway name="role_bb" who="father" x={92} />
        <Castaway name="role_mm" who="mother" x={-96} />
      </node>
    </RunnerRoad>
    <End />
  </LevelRoot>
);
