/*
 * Builds the level as one tree and hands its controller the names of the queue, the teacher and
 * the things to drag. Later siblings lie over earlier ones, so the peeking pupils stand behind the
 * teacher, the effects pass in front of her, and the closing picture comes above them all. The
 * effects start inactive and are played by ways.ts through their names and coordinates, so
 * whatever is renamed or moved here has to be changed there too.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv511_7_levelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Gym } from './ending';
import { LostProperty } from './props';
import { Peeking, PUPILS, Pupil } from './pupils';

/**
 * Each pupil in the queue stands 80 further left and 50 lower than the one before: pupil1 at -100,
 * -230 and pupil2 at -180, -280. The bush and the bin wait on the very place of pupil1, because he
 * pops out there as they pop in. The splash sits at the far mouth of the pipe, and the bulge
 * starts in its near leg.
 */
export const scene = (
  <LevelRoot name="511_lv_7" shelf={false}>
    <ShowTapOnRect />
    <LevelCtrl players="players" teacher="teacher" Items="items" music="lv511_7_school" />
    <Sprite picture={art.gallery} y={110} />
    <node name="field" x={-200} y={290} width={300} height={150} />
    {[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => (
      <Thing of="cone" x={-340 + (i % 5) * 44} y={i < 5 ? 300 : 256} scale={0.3} />
    ))}
    <Figure name="coach" who="girl" costume="tracksuit" mood="bored" hold={{ R: 'watch' }} x={-108} y={252} scale={0.5} />
    <Thing name="door" of="door" look="open" x={190} y={112} scale={0.82} />
    <Peeking />
    <Prop name="ball" of="soccer-ball" size={120} x={-230} y={-640} />
    <Sprite picture={art.shelf} x={166} y={-300} />
    <Sprite name="pipe" picture={art.pipe} x={0} y={20} active={false}>
      <Sprite name="bulge" picture={art.bulge} x={-102} active={false} />
      <Sprite name="splash" picture={art.splash} x={178} y={250} active={false} />
    </Sprite>
    <Figure name="teacher" who="teacher" facing="left" mood="angry" pose="block" x={70} y={26} scale={0.88}>
      {/* What is held out to her may end at her hands or at her bun. */}
      <node name="hands" x={10} y={262} width={292} height={70} />
      <node name="bun" y={425} width={90} height={86} />
    </Figure>
    <node name="players">
      {PUPILS.map((_, i) => (
        <Pupil name={`pupil${i + 1}`} no={i} x={-100 - 80 * i} y={-230 - 50 * i} scale={0.76} />
      ))}
    </node>
    <node name="effects">
      <Prop name="cloud" of="cloud" size={190} isCentred x={60} y={-104} active={false} />
      <Sprite name="flash" picture={art.flash} x={60} y={160} active={false} />
      <node name="bush" x={-100} y={-230} scale={1.1} active={false}>
        <Thing of="bushCostume" look="walking" />
        <Sprite picture={art.pot} y={8} scale={0.84} />
        <Prop of="hibiscus" size={76} isCentred x={34} y={128} />
      </node>
      <Thing name="bin" of="streetBin" look="eyes" x={-100} y={-230} scale={1.1} active={false} />
      <node name="saucer" x={-30} y={110} active={false}>
        <Sprite name="beam" picture={art.beam} y={-20} active={false} />
        <Prop of="flying-saucer" size={170} isCentred />
      </node>
      <node name="homework" x={170} y={110} active={false}>
        <Sprite picture={art.shine} />
        <Thing of="homework" look="done" y={-60} />
      </node>
      <Sprite name="signal" picture={art.waves} x={30} y={-60} active={false} />
      <Thing name="watch" of="pocketWatch" look="open" x={140} y={130} scale={0.9} active={false} />
    </node>
    <LostProperty />
    <Gym />
  </LevelRoot>
);
