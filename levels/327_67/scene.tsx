/*
 * Sets the stage: the car and the man with the boards above, the word grid below, and the ending,
 * which waits inactive. Names are the contract here, since the cues in journey find the megaphone,
 * the call, the neighbour and grandpa by them, and the controller is handed paths and names in the
 * same way. What starts inactive is there from the beginning and needs a cue to show it.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Dia, WordGrid } from 'kits/words/WordGrid';
import { bubbles } from './askers';
import { Car } from './Car';
import { LevelCtrl_NetworkMeme_327_67 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Arrival } from './ending';
import { NetworkMeme_Config_327_67 as config } from './sayings';

/** Behind the car, round the house, and back with the next country. */
const passes = clip({ x: { 1: [-700, 'sineIn'], 1.02: 200, 1.5: [0, 'quadOut'] } }, { onTop: true });

/**
 * Of the boards only board0 starts active. The cells in shows are column and row: 0 to 4 in row 0
 * of wordArr spell the question, so a new first row in sayings needs new cells here.
 */
export const scene = (
  <LevelRoot name="327_lv_67">
    <LevelCtrl m_layout="map/layout" m_guide="map/guide" dia="dia" music="lv327_67_radio" />
    <Sprite picture={art.yard} y={206} />
    <node name="porter" x={250} y={184} width={170} height={180} anchorY={0}>
      <ClipPlayer clips={{ passes }} />
      <Figure name="grandpa" who="grandpa" view="side" facing="left" mood="scared" pose="offer" x={44} scale={0.48} />
      <node name="boards" x={-28} y={92} scale={0.96}>
        {art.scenery.map((picture, i) => (
          <Sprite name={`board${i}`} picture={picture} active={i === 0} />
        ))}
      </node>
    </node>
    <Car x={-126} y={180} scale={0.9} />
    <Prop name="megaphone" of="megaphone" size={92} x={-296} y={286} scaleX={-1} angle={14} active={false}>
      <ClipPlayer />
    </Prop>
    <Sprite name="call" picture={art.call} x={54} y={318} angle={-8} active={false}>
      <ClipPlayer />
    </Sprite>
    <Figure name="neighbour" who="neighbour" x={-250} y={112} scale={0.6} active={false} />
    <Prop name="buoy" of="ring-buoy" size={150} x={-270} y={-660} />
    <Thing name="duck" of="rubberDuck" x={-150} y={-640} />
    <Sprite picture={art.pavement} y={-156} />
    <WordGrid
      y={-156}
      wordArr={config.wordArr}
      tile={art.slab}
      shows={[
        [0, 0],
        [1, 0],
        [2, 0],
        [3, 0],
        [4, 0],
      ]}
    />
    <Dia {...bubbles.father.at} bubble={bubbles.father.picture} />
    <Arrival />
  </LevelRoot>
);
