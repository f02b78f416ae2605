/** Behind the door, once it is open; and why she wanted to come in. */
import { Figure, Room } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import { Guises } from 'kits/story/Guises';
import { PanelBar } from 'panel/TimeHintPanel';
import * as guise from './guises';
import { AllAtOnce, Courier, Granny, Plumber } from './heads';
import * as art from './home';
import { mouse } from './mouse';

/**
 * Repeats the wall, floor and light given to the room in Door, so that the mouse's home looks the
 * same from the first scene to the last. A change to one has to be made in the other. Both uses
 * below pass no children, and the pictures that follow are its siblings, painted over it.
 */
const Home = ({ children }: { children?: Markup }): Markup => (
  <Room wall="wallpaper" tone="mint" floor="planks" floorTone="wood" light="evening" carpet={null}>
    {children}
  </Room>
);

/** All that she wants is to lick him. He keeps what she has lost. */
export const Opened = () => (
  <Scene name="opened">
    <Home />
    <Sprite picture={art.doorway} y={90} />
    <node name="comes" y={150}>
      <Courier name="female" wears="greedy" scale={1.42} active={false} />
      <Plumber name="male" wears="greedy" scale={1.42} active={false} />
      <Granny name="old" wears="greedy" scale={1.42} active={false} />
      <AllAtOnce name="all" wears="caught" scale={1.42} active={false} />
    </node>
    <Sprite name="drool" picture={art.drool} y={-14} active={false} />
    <Sprite name="puddle" picture={art.puddle} y={-524} active={false} />
    <Figure name="licked" who="boy" look={mouse} mood="shocked" y={-520} scale={1.3}>
      <Guises
        of={{
          female: { mood: 'dizzy', pose: 'shrug', look: { hair: 'curly', hairColour: 'blond' } },
          male: { mood: 'dizzy', pose: 'shrug', look: { beard: 'full', hairColour: 'brown' } },
          old: { mood: 'dizzy', pose: 'shrug', look: { extras: ['whiskers', 'glasses'] } },
        }}
      />
    </Figure>
    <Sprite name="drops" picture={art.drops} y={-520} active={false} />
    <Sprite name="tongue" picture={art.tongue} y={-300} active={false} />
  </Scene>
);

/**
 * Inactive from the start, and a sibling of the scenes, not one of them. The dog needs no offset
 * on the door: both pictures have the middle of the peephole at (0, 0), and the dog is cut to the
 * radius of the hole. At scale 1.5 that radius of 84 becomes 126 for both. The spread body comes
 * before the head, or it would cover the face.
 */
export const Hidden = () => (
  <node name="end" active={false}>
    <Home />
    <node x={126} y={392} scale={1.5}>
      <Sprite picture={art.door} />
      <Sprite picture={art.dog} />
    </node>
    <Sprite picture={guise.spread} x={-10} y={-150} />
    <AllAtOnce wears="caught" x={-10} y={34} scale={0.8} />
    <Figure who="boy" look={mouse} mood="shocked" pose="block" x={-6} y={-452} scale={0.92} />
    <Sprite picture={art.warning} x={-196} y={470} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
