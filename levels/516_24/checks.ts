import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** Both scream, and the beast is more frightened than she is. */
const meets = (guest: string): Reaction => [
  { who: 'price', shown: false },
  { who: guest, clip: 'popIn', wait: 0.2 },
  { who: 'shock', clip: 'popIn', sound: 'lv516_24_jj', meanwhile: true },
  { who: 'girl', mood: 'scared', pose: 'hide', meanwhile: true },
  { wait: 2 },
];
/** With a helmet, and a hole of its own. */
const digs: Reaction = [{ who: 'lsdon2', clip: 'popIn', wait: 0.5 }, ...meets('underground')];
interface Check {
  /** All of these must have been bought. */
  readonly needs: readonly string[];
  /** What happens if not. */
  readonly fails: Reaction;
}
/** The first weak spot decides. */
export const checks: readonly Check[] = [
  { needs: ['pane', 'cat'], fails: [{ who: 'broken', clip: 'fadeIn', sound: 'lv516_24_bl', wait: 0.5 }, ...meets('atWindow')] },
  { needs: ['door'], fails: [{ who: 'leaf', look: 'broken', how: 'jelly', sound: 'lv516_24_mb' }, ...meets('atDoor')] },
  { needs: ['gap'], fails: [{ who: 'hole', shown: true }, ...meets('inGap')] },
  // What a mouse has begun can be made wider.
  {
    needs: ['mouse'],
    fails: [{ who: 'lsdon2', to: { x: -242, y: -214 }, seconds: 0 }, { who: 'underground', to: { x: -242, y: -234 }, seconds: 0 }, ...digs],
  },
  { needs: ['carpet'], fails: [{ who: 'girl', to: { x: 170 }, seconds: 0.3 }, ...digs] },
  { needs: ['stove'], fails: [{ who: 'girl', to: { x: 170 }, seconds: 0.3 }, ...meets('inStove'), { sound: 'lv516_24_sneeze', wait: 0.4 }] },
  { needs: ['pot'], fails: [{ who: 'girl', mood: 'smug', says: lines.hungry }, ...meets('courier')] },
];

/** Where the wind comes in, and which board is loose: that is what plank and hammer are for. */
export const asksFor = {
  plank: [
    { who: 'leaf', clip: 'shake', meanwhile: true },
    { who: 'blows', clip: 'beat', sound: 'lv516_24_wind' },
  ],
  hammer: [{ who: 'loose', clip: 'jump', sound: 'lv516_24_knock' }],
} satisfies Readonly<Record<string, Reaction>>;
/** Paper alone holds neither: the tool that comes first beckons. */
const first = (tool: keyof typeof asksFor): Reaction => [{ who: tool, clip: 'jump', meanwhile: true }, ...asksFor[tool]];

export const refusals = {
  door: [first('plank')],
  gap: [first('hammer')],
  /** It can hardly believe it, and the whole house feels that. */
  beast: [
    [
      { who: 'house', clip: 'shake', meanwhile: true },
      { who: 'beast', seems: 'startled', sound: 'lv516_24_knock', wait: 0.8 },
    ],
  ],
  lantern1: [{ who: 'lantern1', clip: 'jelly' }],
  any: [
    { who: 'girl', mood: 'puzzled', strikes: 'crossed' },
    { who: 'girl', mood: 'cheeky', strikes: 'shrug' },
  ],
} satisfies Answers;
