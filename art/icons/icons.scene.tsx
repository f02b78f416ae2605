/*
 * Lays out sample icons in level cells to be looked at together. Each entry's title is both the
 * cell's caption and the name its picture is made under, and its position gives the number. Cells
 * go three to a row, 340 apart across and 390 apart between rows, so the nine entries form a block
 * centred on 0.
 */
import { LevelCell } from 'art/components/ui/LevelCell';
import { type IconRecipe, iconPicture } from './icon';

/**
 * The order here is the order of the cells. The samples mix places with plain tones, one person
 * with two, and things with props.
 */
const SHOWN: Readonly<Record<string, IconRecipe>> = {
  奶奶的秘密账本: { back: 'living-room', who: 'granny', mood: 'angry', pose: 'hips', thing: 'fridge' },
  豆豆的零食: {
    back: 'kitchen',
    who: 'boy',
    mood: 'laughing',
    pose: 'cheer',
    and: { who: 'mother', mood: 'angry', pose: 'hips' },
    prop: 'french-fries',
  },
  阿飘怕黑: { back: 'corridor', light: 'spooky', who: 'boy', mood: 'scared', and: { who: 'ghost', mood: 'crying' } },
  排队三百年: { back: 'street', who: 'zombie', mood: 'sleepy', and: { who: 'guard', mood: 'smug' } },
  太后的月饼: { back: 'palace', who: 'boss', mood: 'shocked', prop: 'moon-cake' },
  海边还是雪山: { back: 'beach', who: 'heroine', mood: 'happy', pose: 'hips', prop: 'crab' },
  奇怪的问题: { back: 'classroom', who: 'teacher', mood: 'happy', pose: 'point', prop: 'doughnut' },
  保险箱: { back: 'violet', thing: 'safe' },
  谁在半夜敲门: { back: 'yellow', who: 'ghost', mood: 'winking', pose: 'cheer' },
};

/** Icons on their cells, as on the level list. */
export const scene = (
  <node name="icons">
    <node scale={0.7}>
      {Object.entries(SHOWN).map(([title, recipe], i) => (
        <LevelCell no={i + 1} title={title} picture={iconPicture(title, recipe)} x={((i % 3) - 1) * 340} y={(1 - Math.floor(i / 3)) * 390} />
      ))}
    </node>
  </node>
);
