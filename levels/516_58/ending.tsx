/*
 * Holds both endings of the level and the beach on which the good one plays. `won` runs on the
 * nodes of `End`, which starts inactive and is brought up as the poster, while `lost` stays on the
 * road and uses the nodes of `scene.tsx`. In `won` the blank sail is exchanged for the test at the
 * moment `turning` has a `scaleX` of 0, when neither side can be seen.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { lines } from './lines';
import { coconut, noodles, redPen, sail, seaweed, ships } from './ship';

/** The sail swings round, and it is a test. */
export const won: Reaction = [
  { who: 'landing', from: { x: 430 }, sound: 'lv316_step' },
  { who: 'wonMother', pose: 'cheer', mood: 'laughing', wait: 0.5 },
  { who: 'turning', to: { scaleX: 0 }, seconds: 0.25, ease: 'sineIn', sound: '300_ef_release' },
  { who: 'blank', shown: false },
  { who: 'test', shown: true },
  { who: 'turning', to: { scaleX: 1 }, seconds: 0.25, ease: 'backOut' },
  { who: 'captain', mood: 'shocked', meanwhile: true },
  { who: 'wonMother', pose: 'point', mood: 'angry', wears: { hold: { R: redPen } }, says: lines.sail },
  { who: 'captain', pose: 'hide', mood: 'shy', meanwhile: true },
  { who: 'wonFather', mood: 'stuffed', meanwhile: true },
];

/**
 * The first cues bring her to the middle and take away whatever vessel she had earned. A run that
 * ends at 235, for example, lies between the limits 120 and 360 and was on the boat. Her y of -52
 * is the height the `ring` band uses as well. The shells appear before the father speaks, so that
 * his line about the ninth coconut has the other eight beside it.
 */
export const lost: Reaction = [
  { who: 'map/role', to: { x: 0 } },
  { who: 'vessel', look: 'ring', meanwhile: true },
  { who: 'sail', shown: false, meanwhile: true },
  {
    who: 'hero',
    to: { y: -52 },
    seconds: 0.3,
    hold: null,
    mood: 'sad',
    wears: { hat: null, extras: ['swimRing'], sewn: [{ bone: 'fringe', art: seaweed, isHigh: true }] },
    sound: 'lv516_58_err',
  },
  { who: 'admirer', clip: 'popIn', sound: '300_ef_findS_2' },
  { who: 'role_bb', look: 'waving', meanwhile: true },
  { who: 'eaten', shown: true, meanwhile: true },
  { who: 'role_bb', mood: 'happy', wears: { hold: { L: coconut } }, says: lines.coconut },
];

/** They are saved, and wish they were still on their island. */
export const End = () => (
  <node name="end" active={false}>
    <Nature land="beach" light="afternoon" />
    <node name="landing" y={-170} scale={1.16}>
      <node name="turning" y={176}>
        <Sprite name="blank" picture={sail} scale={1.7} />
        <Thing name="test" of="examPaper" look="fail" active={false} y={10} scale={3.3} />
      </node>
      <Figure name="captain" who="girl" look={{ hat: 'cap' }} mood="laughing" pose="cheer" shadow={false} y={246} scale={0.66} />
      <Sprite picture={ships.ship} />
    </node>
    <Figure name="wonMother" who="mother" costume="seaside" mood="happy" x={-236} y={-370} scale={1.2}>
      <BubbleAt place="end/words" />
    </Figure>
    <node name="words" x={-200} y={-590} />
    <Figure name="wonFather" who="father" costume="seaside" look={{ hold: { both: noodles } }} facing="left" x={246} y={-370} scale={1.2} />
    <Thing of="suitcase" x={110} y={-390} scale={0.8} />
    <Prop of="crab" size={70} x={150} y={-540}>
      <ClipPlayer usual="sway" auto />
    </Prop>
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
