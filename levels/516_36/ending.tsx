/*
 * Builds the two closing scenes, one for a loss on the beach and one for a win under water. Both
 * start inactive, and the controller switches on one of them behind a blackout. It then finds
 * fish, role3, escaped and poster by name, so these names have to stay; the first two are inactive
 * until their entrance. Order matters in the winning scene: pier and customer come before the
 * opaque sea, which hides what of them is below the surface, while the class comes after it.
 */
import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/**
 * The movement is added to each bubble's own place: from -280 it climbs 560 to 280, just short of
 * the waterline at 300. It fades between 1.8 and 2.4 seconds, so the jump back to the start of the
 * loop isn't seen.
 */
const rises = clip({ y: { 0: 0, 2.4: 560 }, opacity: { 1.8: 1, 2.4: 0 } }, { onTop: true, loops: true });

/** Two wanted another life, and both have got more of the same. */
export const Ashore = (): Markup => (
  <node name="lost" active={false}>
    <Nature land="beach" light="evening" bare />
    <Figure who="teacher" look={{ extras: ['glasses'] }} mood="laughing" hold={{ R: 'pen' }} pose="cheer" x={-172} y={-380} scale={1.4} />
    <Figure
      who="heroine"
      costume="swim"
      look={{ hair: 'wavy', extras: ['glasses', 'greenTail'], shoes: 'none' }}
      mood="crying"
      hold={{ R: 'pen' }}
      x={168}
      y={-380}
      scale={1.4}
    />
    <Thing of="homeworkPile" look="high" x={-240} y={-560} scale={2.1} />
    <Thing of="homeworkPile" look="high" x={0} y={-590} scale={2.3} />
    <Thing of="homeworkPile" look="high" x={240} y={-560} scale={2.2} />
  </node>
);

/** Nobody down there has ever called "teacher". Nobody had to. */
export const Below = (): Markup => (
  <node name="end" active={false}>
    <Nature land="beach" light="evening" y={300} bare />
    <Sprite picture={art.pier} x={-130} y={352} scale={0.7} />
    <Sprite picture={art.hook} x={-262} y={354} scale={0.8} />
    <Sprite picture={art.coat} x={-242} y={536} scale={0.72} />
    <Figure
      name="customer"
      who="heroine"
      costume="tracksuit"
      look={{ shoes: 'sneaker', dyes: { shoes: 'red' }, hold: { L: art.cup } }}
      mood="love"
      pose="cheer"
      x={-140}
      y={352}
      scale={0.5}
    />
    <Sprite picture={art.sea} />
    <Sprite picture={art.blackboard} x={-196} y={214} />
    <Sprite name="role3" picture={art.keen} x={122} y={20} active={false} />
    <Figure
      name="escaped"
      who="teacher"
      look={{ extras: ['glasses', 'fishbowl', 'wineTail'], shoes: 'none' }}
      mood="happy"
      x={-200}
      y={-350}
      scale={1.05}
    />
    <node name="fish" active={false}>
      {art.pupils.map((picture, i) => (
        <Sprite picture={picture} x={-60 + i * 90} y={-290 - (i % 2) * 70}>
          <ClipPlayer usual="float" auto />
        </Sprite>
      ))}
    </node>
    {[-300, -60, 260].map((x) => (
      <Sprite picture={art.bubble} x={x} y={-280}>
        <ClipPlayer clips={{ rises }} auto />
      </Sprite>
    ))}
    <Thing of="homeworkPile" look="high" x={-310} y={-400} scale={0.8} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
