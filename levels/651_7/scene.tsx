/*
 * Lays out the whole level as one tree: stage, players, tube, things and the ending. Much of it
 * starts inactive and waits for the cues in the reactions, which find a node by its name or by a
 * path such as `props/3`, so a renamed node has to be renamed there, too. Siblings are drawn in
 * order, the later over the earlier, and `Landlord` stands last because its backdrop must cover
 * the stage.
 */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { ClipPlayer, clip, Shape, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv651_7_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Landlord } from './ending';
import { Bug, OnGranny, OnHooks, OnTable } from './things';

/** From one end of the tube to its middle. */
const travels = (side: number) =>
  clip({ active: { 0: true, 0.4: false }, x: { 0: -170 * side, 0.4: [-20 * side, 'quadIn'] }, scaleY: { 0: 0.4, 0.2: 1 } });
/**
 * The streaks follow the bulge, which stops at 20 before the middle. With side 1 they go from -60
 * to 70 in 0.4, with side -1 from 60 to -70, and fade in the last 0.1. Mirroring the sprite turns
 * its picture but not its path, so his wind needs both `scaleX={-1}` and the side -1. The clip
 * switches its node on and off itself, which is why the sprites can start inactive.
 */
const rushes = (side: number) =>
  clip({ active: { 0: true, 0.4: false }, x: { 0: -60 * side, 0.4: 70 * side }, opacity: { 0: 255, 0.3: 255, 0.4: 0 } });

/**
 * The order of the children matters in two places. Within the tube, the cockroach, the bulges and
 * the winds stand between the two halves of the glass. On the stage, `OnGranny` comes before the
 * table and `OnTable` after it, so what she holds passes behind the table while what is still to
 * be taken lies on it. The nodes `words` and `hers` draw nothing: they mark where the bubbles go,
 * and the loss moves `words` to give him the middle of the stage.
 */
export const scene = (
  <LevelRoot name="651_lv_7" panel="651_7" shelf={false}>
    <LevelCtrl />
    <Shape width={720} height={1900} color={colour(TONES.violet.deep)} />
    <Sprite picture={art.gable} y={546} />
    <Thing of="theatre" y={-190} w={720} h={740} />
    <Sprite picture={art.sign} y={404} />
    <node name="bulbs" y={448}>
      {Array.from({ length: 7 }, (_, i) => (
        <node name={`bulb${i}`} x={(i - 3) * 54}>
          <Sprite name="off" picture={art.bulb} />
          <Sprite name="on" picture={art.lit} active={false} />
        </node>
      ))}
    </node>
    <Figure name="girl" who="girl" x={6} y={-344} mood="happy" watches="airtube" />
    <Figure name="granny" who="granny" costume="tracksuit" look={{ hat: 'headband' }} view="side" mood="stuffed" x={-246} y={-212} scale={1.5}>
      <Sprite name="cheek" picture={art.cheek} x={-38} y={22} scale={0.9}>
        <Worn on="face" />
      </Sprite>
      <Sprite name="mould" picture={art.gag} x={6} y={18} scale={0.9} active={false}>
        <Worn on="face" />
      </Sprite>
      <node name="rect" x={6} y={180} width={176} height={360} />
      <BubbleAt place="hers" />
    </Figure>
    <Figure name="charmer" who="charmer" view="side" facing="left" mood="stuffed" x={244} y={-326} scale={1.35}>
      {/* While a lollipop flies back to its hook, they would make way for it, and hang at her head. */}
      <BubbleAt place="words" firm />
      {/* He has moved in. */}
      <node name="lodger" y={96} active={false}>
        <Worn on="fringe" />
        <Thing of="cockroach" scale={0.9} />
        <Prop of="luggage" size={58} x={-58} />
      </node>
    </Figure>
    <node name="words" x={236} y={298} />
    <node name="hers" x={-168} y={290} />
    <Sprite name="card" picture={art.card} x={122} y={-110} active={false} />
    <node name="airtube" y={30} width={400} height={110} active={false}>
      {/* Its ends belong to their mouths. */}
      <node name="rect" width={300} height={110} />
      <Sprite picture={art.tubeBack} />
      <Bug />
      <Sprite name="guqiL" picture={art.bulge} active={false}>
        <ClipPlayer clips={{ travels: travels(1) }} />
      </Sprite>
      <Sprite name="guqiR" picture={art.bulge} active={false}>
        <ClipPlayer clips={{ travels: travels(-1) }} />
      </Sprite>
      <Sprite name="chuiqiL" picture={art.wind} active={false}>
        <ClipPlayer clips={{ rushes: rushes(1) }} />
      </Sprite>
      <Sprite name="chuiqiR" picture={art.wind} scaleX={-1} active={false}>
        <ClipPlayer clips={{ rushes: rushes(-1) }} />
      </Sprite>
      <Sprite picture={art.tubeFront} />
    </node>
    <OnGranny />
    <Sprite picture={art.table} y={-200} />
    <OnTable />
    <Prop name="cow" of="cow" size={230} x={196} y={-320} active={false} />
    <OnHooks />
    {/* What he has blown up so far. */}
    <Prop name="flying" of="cow" size={190} isCentred x={40} y={560} angle={-12} active={false}>
      <ClipPlayer usual="float" auto />
    </Prop>
    <Landlord />
  </LevelRoot>
);
