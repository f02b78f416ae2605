/*
 * Lays out the dig from back to front, with the hidden ending on top of it all. The clocks come
 * after the tea table and so lie on it, in two rows of five, one for each find.
 */
import { Figure, Nature } from 'art/components';
import { Sprite } from 'engine';
import { Clocks } from 'kits/clock/Clocks';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_316_19 as LevelCtrl } from './controller';
import * as art from './drawings';
import { StillWaiting } from './ending';
import { lines } from './lines';
import { Floor, Front, Wall } from './things';

/**
 * The drop targets are built from the keys of `lines`: `mural` becomes `muralFind/mural`, the path
 * that Find creates in things.tsx.
 */
export const scene = (
  <LevelRoot name="316_lv_19">
    <LevelCtrl />
    <Nature land="farm" light="morning" y={420} bare />
    <Sprite picture={art.dig} />
    <Wall />
    <Floor />
    <Sprite picture={art.teaTable} y={-300} />
    <Clocks y={-222} size={84} rows={[5, 5]} onto={Object.keys(lines).map((name) => `${name}Find/${name}`)} refusedBy={['door', 'expert']} />
    <Front />
    <Figure name="expert" who="teacher" look={{ hat: 'straw' }} hold={{ R: 'paintbrush' }} mood="smug" x={-120} y={-628} scale={0.76}>
      {/* On her other side they would hide what is on the table. */}
      <BubbleAt place="words" firm />
    </Figure>
    <node name="words" x={-250} y={-644} />
    <Sprite name="mole" picture={art.mole} x={-40} y={-420} active={false} />
    <StillWaiting />
  </LevelRoot>
);
