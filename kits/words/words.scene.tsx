/*
 * Joins a controller, a three by three grid and a speech bubble by node paths: `m_layout` and
 * `m_guide` lead into the tree that WordGrid builds, and `dia` to the node of Dia.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { box } from 'art/svg';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_NetworkMeme } from './LevelCtrl_NetworkMeme';
import { Dia, WordGrid } from './WordGrid';

/**
 * Rows must be equally long, for WordGrid takes its number of columns from the first.
 */
const wordArr = ['我们我', '到了们', '们我到'];

/** A saying that stands in the list twice is found twice, and no more often. */
class Ctrl extends LevelCtrl_NetworkMeme {
  override m_data = { wordArr, memeArr: ['我们', '我们', '到了'] };
  override clips = 'words_';
  protected override async ends(): Promise<void> {}
}

const white = TONES.white.light;
export const scene = (
  <LevelRoot name="words">
    <Ctrl m_layout="map/layout" m_guide="map/guide" dia="dia" />
    <WordGrid
      wordArr={wordArr}
      tile={picture(box(-54, -54, 108, 108, white, 20))}
      shows={[
        [0, 0],
        [1, 0],
      ]}
    />
    <Dia y={260} bubble={picture(box(-112, -66, 224, 130, white, 30))} />
  </LevelRoot>
);
