/*
 * Stages the final scene: Pushed lays out the poster with its helpers hidden, and arrives brings
 * them in by node name once the car has driven up. The names in both must agree.
 */
import { Figure, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { clip, type Markup, Sprite } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { Car } from './car';
import * as art from './garage';

/**
 * Ends at scale 1.72 and y -330, the very place that Pushed gives the winner; change one and he
 * rests somewhere else.
 */
const drives = clip({ scale: { 0: 0.5, 1.5: [1.72, 'quadOut'] }, y: { 0: -20, 1.5: [-330, 'quadOut'] } });
const FAMILY = ['granny', 'girl', 'boy', 'pig'] as const;

/** He drives up, and stops; the needle tells why; and whoever is related to him comes to push. */
export const arrives: Reaction = [
  { who: 'winner', clip: 'drives', sound: 'horn_233' },
  { who: 'gauge', clip: 'popIn', sound: '300_ef_release' },
  ...FAMILY.map((who) => ({ who, shown: true, from: { y: -200 }, seconds: 0.3, meanwhile: true })),
  { wait: 0.5 },
  { who: 'winner/bodywork', clip: 'pushed', meanwhile: true },
];
/**
 * Height and angle both come back to 0, the angle at 1.2 seconds after swinging to 1.5 and -1.5,
 * so the loop closes without a jerk.
 */
const pushed = clip({ y: { 0.3: [8, 'sineInOut'], 0.6: 0 }, angle: { 0.3: 1.5, 0.9: -1.5, 1.2: 0 } }, { onTop: true, loops: true });

/** Four who push, and one who waves. */
export const Pushed = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.coast} />
    <Sprite picture={art.banner} y={440} scale={1.2} />
    <Figure name="girl" who="girl" mood="furious" pose="cheer" x={-92} y={-14} scale={1.05} active={false} />
    <Figure name="boy" who="boy" mood="weepy" pose="cheer" x={118} y={-14} scale={1.05} active={false} />
    <Figure name="granny" who="granny" mood="angry" pose="cheer" x={-222} y={-120} scale={1.05} active={false} />
    <Thing name="pig" of="pig" look="startled" x={252} y={-110} scale={1.5} active={false} />
    <Car name="winner" isDone y={-330} scale={1.72} clips={{ pushed }} drives={drives}>
      <Sprite picture={art.crown} x={-70} y={162} angle={22} scale={1.1} />
    </Car>
    <Sprite name="gauge" picture={art.gauge} x={262} y={-372} scale={1.1} active={false} />
    <Confetti y={700} />
    <node name="poster" y={70} width={700} height={1120} />
  </node>
);
