/** One man waits for the lift, and two are mirrored in its doors. */
import { Figure, Thing } from 'art/components';
import { Label, Sprite } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { Scene } from 'kits/find/Scene';
import type { Reaction } from 'kits/story/cues';
import { BubbleAt } from 'kits/story/Speech';
import { Floor } from 'panel/Floor';
import * as art from './cabArt';
import { lines } from './lines';

/**
 * Where the two door leaves rest when shut. Their middle is (-145 + 85) / 2 = -30, the x at which
 * the inside, the glare and the display are placed by hand, so those have to move along with any
 * change here. The opening starts from the same values: first 36 units each way, to -181 and 121,
 * then 232, to -377 and 317.
 */
const [LEFT, RIGHT] = [-145, 85];

/**
 * The order makes the illusion: both faint figures lie over the leaves as reflections, and the
 * walls come after them, so the leaves slide away behind the walls. When the doors open, the same
 * self figure is raised from opacity 150 to 255. The button holds two looks, idle and lit, and
 * StandsOut sits on the idle one. The empty voice node only marks a place, and the phone's bubble
 * finds it by its full path.
 */
export const Hall = () => (
  <Scene name="hall" isFirst>
    <Floor top={-546} />
    <Sprite picture={art.hall} />
    <Sprite name="inside" picture={art.inside} x={-30} y={9} />
    <Sprite name="glare" picture={art.veil} x={-30} y={9} scaleX={0.86} scaleY={0.96} />
    <Sprite name="leaf1" picture={art.hallLeaves[0]} x={LEFT} y={9} />
    <Sprite name="leaf2" picture={art.hallLeaves[1]} x={RIGHT} y={9} />
    <Figure name="self" who="father" mood="sleepy" x={-140} y={-300} scale={1.4} opacity={150} listens={false} />
    <Figure name="other" who="ghost" mood="happy" pose="wave" x={90} y={-210} scale={1.4} opacity={190} listens={false} />
    <Sprite picture={art.hallWalls} />
    <node name="num" x={-30} y={430}>
      <Sprite picture={art.display} />
      <Label text="30" size={52} color={art.GLOWS} />
    </node>
    <node name="down" x={286} y={20} width={150} height={310}>
      <Sprite name="idle" picture={art.call}>
        <StandsOut />
      </Sprite>
      <Sprite name="lit" picture={art.called} active={false} />
    </node>
    <Figure name="he" who="father" view="back" pose="offer" x={-220} y={-650} scale={1.5} />
    <Thing name="phone" of="phone" look="lowBattery" x={-40} y={-420} angle={-8}>
      <BubbleAt place="scenes/hall/voice" firm />
    </Thing>
    <node name="voice" x={205} y={-350} />
  </Scene>
);

/** Whoever counts the guests counts one too many. */
export const comes: Reaction = [
  { who: 'down', look: 'lit', sound: 'lv502_ding' },
  { who: 'phone', look: 'off', how: 'jelly', meanwhile: true },
  { who: 'hall/other', clip: 'fadeOut', meanwhile: true },
  { who: 'leaf1', to: { x: LEFT - 36 }, seconds: 0.6, sound: 'lv502_dtd', meanwhile: true },
  { who: 'leaf2', to: { x: RIGHT + 36 }, seconds: 0.6, wait: 0.8 },
  { who: 'leaf1', to: { x: LEFT - 232 }, seconds: 1.3, ease: 'sineInOut', meanwhile: true },
  { who: 'leaf2', to: { x: RIGHT + 232 }, seconds: 1.3, ease: 'sineInOut', meanwhile: true },
  { who: 'glare', to: { opacity: 0 }, seconds: 1.5, meanwhile: true },
  { who: 'hall/self', to: { opacity: 255 }, mood: 'puzzled', meanwhile: true },
  { who: 'hall/num', says: lines.welcome },
  { who: 'hall/other', clip: 'popIn', mood: 'cheeky', sound: 'lv502_boo', meanwhile: true },
  { who: 'hall/self', mood: 'shocked', says: lines.two },
];
