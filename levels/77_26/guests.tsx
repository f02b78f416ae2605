/** Ten who were invited to dinner. */
import { Figure } from 'art/components';
import { type MoodName, POSES, type PoseName, puppet, solve } from 'art/figure';
import { SIZE } from 'art/people';
import { type Actor, TROUPE } from 'art/troupe';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { Guises } from 'kits/story/Guises';
import { BubbleAt } from 'kits/story/Speech';
import { glint } from './goods';
import type { Guest as No } from './lines';

interface Role {
  who: Actor;
  /** Where the chin is while nobody has found it. */
  at: readonly [x: number, y: number];
  size?: number;
  wears?: Figure['look'];
  view?: Figure['view'];
  hold?: Figure['hold'];
  mood?: MoodName;
  pose?: PoseName;
  /** How far he comes up, if not as far as others. */
  up?: number;
  /** Where his words hang, if there is no room for them near him. */
  words?: string;
  /** What hangs before the eyes. */
  opens?: string;
  /** Comes into play by one of the three puzzles. */
  isAway?: true;
  /** What else gives him away, or hides the rest of him: from the middle of his head, and its size. */
  also?: readonly [x: number, y: number, width: number, height: number];
}
export const GUESTS: Readonly<Record<`${string}_${No}`, Role>> = {
  garlic_1: { who: 'granny', at: [936, -96] },
  noodles_2: { who: 'grandpa', at: [1130, 196], up: 30, opens: 'bundle', mood: 'scared', size: 0.9, also: [-17, -153, 160, 100] },
  cabbage_3: { who: 'zombie', at: [1376, -96] },
  carrots_4: { who: 'heroine', at: [1122, -376], size: 0.9, pose: 'crossLegged', up: 34 },
  grapes_5: { who: 'neighbour', at: [210, -112] },
  pineapple_6: { who: 'boy', at: [590, -126], size: 0.9, also: [28, 118, 84, 40] },
  kelp_7: { who: 'mother', at: [1950, 130], up: 0, view: 'back', size: 0.9, also: [-17, -230, 130, 260] },
  potatoes_8: {
    who: 'charmer',
    at: [702, -350],
    size: 0.9,
    hold: 'telephone-receiver',
    pose: 'crossLegged',
    up: 0,
    words: 'zi/picture/market/click_btn1/meeting',
    isAway: true,
    also: [-101, -7, 84, 120],
  },
  tofu_9: { who: 'ghost', at: [1660, -110], isAway: true },
  freezer_10: { who: 'boss', at: [2230, -120], size: 0.9, wears: { hat: 'beanie' }, isAway: true, also: [-17, -106, 260, 130] },
};

const chinOf = (who: Actor, pose: PoseName): number => -solve(puppet(TROUPE[who]).body, POSES[pose]).face.y * SIZE;

/** Where somebody is who can be found there: "garlic" for "garlic_1". */
export const hideout = (name: string): string => name.split('_')[0] ?? '';
export const UP = 96;

const shines = clip({ active: { 0: true, 1: false }, scale: { 0: 0, 0.3: [1, 'sineOut'], 1: 0 }, angle: { 0: 0, 1: 110 } });

/** Only hair is to be seen; "body" comes up with the rest. A finger meets all of the head, from the beard to the bun; they look to the right, so their hair reaches further there. */
export const Guest = ({ name }: { name: keyof typeof GUESTS }): Markup => {
  const { who, at, size = 0.82, wears = {}, isAway = false, pose = 'stand', up: _, opens: __, words, also, ...plays } = GUESTS[name] as Role;
  return (
    <node name={hideout(name)} x={at[0]} y={at[1]} active={!isAway}>
      <node name="body">
        <Figure name="player" who={who} look={wears} {...plays} pose={pose} y={-chinOf(who, pose) * size} scale={size} shadow={false} listens={false}>
          <Guises of={{ caught: { mood: 'scared', view: 'front', hold: 'emptyBowl', pose: 'wave' } }} />
          {words !== undefined && <BubbleAt place={words} firm />}
        </Figure>
      </node>
      <node name={name} x={17} y={67} width={174} height={216}>
        <SpotCom />
        {also && <node name="rect" x={also[0]} y={also[1]} width={also[2]} height={also[3]} />}
        <Sprite name="trace" picture={glint} x={9} y={17} active={false}>
          <ClipPlayer clips={{ shines }} />
        </Sprite>
      </node>
    </node>
  );
};
