/*
 * Lays out the level as one tree of named nodes, which the controller and the reactions then move,
 * show and hide. They find `father`, `mess`, `alarm`, `good` and the others by these names, so a
 * node renamed here has to be renamed there. What a saying brings on stands here from the start
 * with `active={false}`, until a clip such as `popIn` is played on it. Later siblings lie over
 * earlier ones, so the order of the elements matters as much as their places.
 */
import { Figure, Prop, Thing } from 'art/components';
import { ClipPlayer, clip, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Dia, WordGrid } from 'kits/words/WordGrid';
import { LevelCtrl_NetworkMeme_516_66 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Home } from './ending';
import { Leftovers } from './leftovers';
import { Parrot } from './Parrot';
import { perch } from './plumage';
import { NetworkMeme_Config_516_66 as config } from './sayings';

/**
 * The `active` track shows the feather at 0 and hides it again at 1.6, so whoever plays the clip
 * has nothing to tidy up. It starts at 380, beside a parrot whose feet are at 293 and whose head
 * is at 293 + 0.6 × 216, about 423, and swings from side to side down to the floor.
 */
const falls = clip({
  active: { 0: true, 1.6: false },
  y: { 0: 380, 1.6: 214 },
  x: { 0: 170, 0.5: [130, 'sineInOut'], 1: [180, 'sineInOut'], 1.6: [140, 'sineInOut'] },
  angle: { 0: 0, 0.5: 50, 1: -30, 1.6: 40 },
});

/**
 * Some numbers belong together: perch, `onPerch` and parrot share x = 246, and trellis and grid
 * share y = -130, so move them as one. `Home` comes last to cover everything else once the
 * controller's `ends` makes it active.
 */
export const scene = (
  <LevelRoot name="516_lv_66">
    <LevelCtrl m_layout="map/layout" m_guide="map/guide" dia="dia" music="lv516_66_home" />
    <Sprite picture={art.balcony(-262, 236, -380, 0.9)} />
    <Sprite picture={art.pots} x={20} y={250} scale={0.52} />
    <node name="thermometer" x={170} y={272} scale={0.56}>
      <Sprite name="cool" picture={art.thermometer(false)} />
      <Sprite name="burst" picture={art.thermometer(true)} active={false} />
    </node>
    <node name="mess">
      <Sprite picture={art.deckchair} x={-214} y={222} />
      <Thing of="crisps" look="open" x={-318} y={222} scale={0.5} />
      <Thing of="sock" look="smelly" x={20} y={222} scale={0.4} />
    </node>
    <Figure
      name="father"
      who="father"
      costume="seaside"
      look={{ extras: ['shades'] }}
      pose="lounge"
      mood="smug"
      hold={{ L: 'mobile-phone' }}
      x={-222}
      y={238}
      scale={0.64}
    >
      <Leftovers />
    </Figure>
    <Figure
      name="boy"
      who="boy"
      costume="seaside"
      look={{ extras: ['shades'] }}
      pose="sitFloor"
      mood="laughing"
      hold={{ L: 'mobile-phone' }}
      x={-136}
      y={222}
      scale={0.7}
    >
      <Leftovers />
    </Figure>
    <Thing name="dog" of="dog" look="sleeps" x={70} y={220} scale={0.6} />
    <node name="good" x={78} y={220} active={false}>
      <Sprite picture={art.halo} y={86} />
      <Sprite picture={art.wateringCan} x={60} y={20} scale={0.6} />
    </node>
    <Prop name="alarm" of="alarm-clock" size={56} x={-96} y={222} active={false} />
    <Thing name="fan" of="fan" look="turning" x={328} y={222} scale={0.44} active={false} />
    <Thing name="phones" of="phone" look="ringing" x={-10} y={280} scale={0.29} angle={12} active={false} />
    <Sprite picture={perch} x={246} y={290} scale={0.62} />
    <node name="onPerch" x={246} y={366} width={170} height={200} />
    <Sprite name="feather" picture={art.plume} active={false}>
      <ClipPlayer clips={{ falls }} />
    </Sprite>
    <Sprite picture={art.trellis} y={-130} />
    <Sprite picture={art.jungle} x={-250} y={-640} scale={0.7} />
    <WordGrid
      y={-130}
      wordArr={config.wordArr}
      tile={art.tile}
      bloom={art.bloom}
      heart={art.heart}
      shows={[
        [6, 2],
        [6, 1],
        [5, 1],
        [4, 1],
        [3, 1],
        [2, 1],
        [1, 1],
        [1, 2],
        [2, 2],
      ]}
    />
    {/* When it hangs from its perch, its head is before the trellis. */}
    <Parrot x={246} y={293} scale={0.6} />
    <Dia x={26} y={408} bubble={art.bubble} />
    <Home />
  </LevelRoot>
);
