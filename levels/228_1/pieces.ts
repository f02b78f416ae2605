/** Who and what has fallen out, and where it belongs. */
import { picture } from 'art';
import { person } from 'art/people';
import { inCostume } from 'art/troupe';
import type { Picture } from 'engine';
import * as art from './drawings';

/**
 * One thing that can be dragged out of the lists. Its id also carries the picture: scene.tsx
 * divides it by 100 and rounds down, so 211 goes to scene2, and a new piece must be numbered to
 * suit.
 */
export interface Piece {
  readonly id: number;
  /**
   * Ids of other pieces, handed to the item as preEventIdArr; the pillow 410, for one, names the
   * watchman 400.
   */
  readonly needs: readonly number[];
  readonly picture: Picture;
  /**
   * Measured in the coordinates of the scene, and shared by the gap and what fills it.
   */
  readonly x: number;
  readonly y: number;
  /**
   * Left out, it counts as 1 in places.tsx.
   */
  readonly scale?: number;
  /** What is seen there once it has come. */
  readonly shows: string;
  /** Whom it is for, and what it belongs on: there it is taken as well as in its gap. The missing word of a line is taken in the song, too. */
  readonly isFor?: readonly string[];
}
const sitting = { pose: 'sitRaise', mood: 'smug', grounded: false } as const;
const standing = { grounded: false } as const;

/**
 * What these show is written out in places.tsx, which takes only their spot from here. A new
 * costume or pose has to be changed in both files, or figure and hole no longer match.
 */
export const ROLES: readonly Piece[] = [
  {
    id: 100,
    needs: [],
    picture: picture(person(inCostume('father', 'pyjamas'), sitting)),
    x: -120,
    y: -150,
    scale: 1.05,
    shows: 'qiangge',
    isFor: ['sofa'],
  },
  { id: 101, needs: [], picture: art.dog, x: -270, y: -232, shows: 'dog', isFor: ['sofa'] },
  {
    id: 200,
    needs: [],
    picture: picture(person(inCostume('neighbour', 'pyjamas', { extras: ['curlers'] }), { ...standing })),
    x: -170,
    y: -226,
    scale: 1.2,
    shows: 'gossip',
    isFor: ['balcony'],
  },
  { id: 300, needs: [], picture: picture(person('grandpa', { ...standing })), x: -130, y: -226, scale: 1.2, shows: 'seller', isFor: ['cart'] },
  { id: 400, needs: [], picture: picture(person('guard', { ...standing })), x: -236, y: -226, scale: 0.8, shows: 'watchman', isFor: ['sentryBox'] },
];
/**
 * The names in isFor are node paths below the scene: 'screen/ghostWoman' of 111 becomes
 * pages/strip/scene1/screen/ghostWoman. Those with 'song' are the missing words, one to a picture:
 * 110, 211, 310 and 413, in the order of MISSING in scene.tsx.
 */
export const PROPS: readonly Piece[] = [
  { id: 110, needs: [], picture: art.television, x: 214, y: 60, shows: 'television', isFor: ['cabinet', 'song'] },
  {
    id: 111,
    needs: [100, 101, 110],
    picture: art.popcorn,
    x: 26,
    y: -60,
    shows: 'popcorn',
    isFor: ['sofa', 'screen/ghostWoman', 'qiangge', 'qiange_xiadao'],
  },
  { id: 410, needs: [400], picture: art.pillow, x: -160, y: 0, shows: 'pillow', isFor: ['watchman'] },
  { id: 210, needs: [200], picture: art.megaphone, x: 30, y: 110, shows: 'megaphone', isFor: ['gossip'] },
  { id: 211, needs: [200], picture: art.keys.mute, x: 150, y: 176, shows: 'mute', isFor: ['gossip', 'megaphone', 'song'] },
  { id: 310, needs: [300], picture: art.keys.forward, x: -130, y: -150, shows: 'forward', isFor: ['seller', 'song'] },
  { id: 411, needs: [], picture: art.nightcap, x: 150, y: 332, shows: 'nightcap', isFor: ['moon'] },
  { id: 412, needs: [], picture: art.quilt, x: 150, y: -190, scale: 1.15, shows: 'quilt', isFor: ['bus'] },
  { id: 413, needs: [400, 410, 411, 412], picture: art.keys.off, x: -40, y: 230, shows: 'off', isFor: ['town', 'song'] },
];
