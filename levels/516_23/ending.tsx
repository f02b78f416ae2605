import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** Who waits, from back to front: hat, mood, place. */
const WAITING = [
  ['emperor', 'scared', -290, 100, 0.58],
  ['colander', 'asleep', -204, 116, 0.58],
  ['halo', 'shy', -118, 126, 0.58],
  ['tall', 'bored', 146, 126, 0.58],
  ['party', 'scared', 222, 116, 0.58],
  ['kerchief', 'puzzled', 298, 100, 0.58],
  ['straw', 'weepy', -252, -120, 0.84],
  ['bow', 'bored', 164, -110, 0.84],
  ['official', 'scared', 276, -140, 0.84],
] as const;

/** She has become the best address in the palace. */
export const Queue = (): Markup => (
  <>
    <Room wall="lattice" floor="planks" light="night" />
    <Sprite picture={art.inn} y={530} scale={1.04} />
    {WAITING.map(([hat, mood, x, y, scale]) => (
      <Figure who="ghost" look={{ hat }} light="night" mood={mood} pose="crossed" x={x} y={y} scale={scale} />
    ))}
    <Sprite picture={art.warm} y={-40} />
    <Figure name="first" who="ghost" look={{ hat: 'crown' }} light="evening" mood="love" pose="cheer" x={0} y={-236} scale={1.22} shadow={false} />
    <Sprite picture={art.cord} y={470} />
    <Sprite picture={art.gust} y={196} />
    <Thing of="hairDryer" look="off" light="day" x={124} y={304} scale={1.66} angle={90} />
    <Thing of="bed" look="empty" light="evening" x={20} y={-484} w={620} />
    <Figure
      name="sleeper"
      who="heroine"
      costume="pyjamas"
      look={{ extras: ['quilt'], ...art.MASKED }}
      light="day"
      pose="sleep"
      mood="asleep"
      x={70}
      y={-376}
      scale={1.2}
      shadow={false}
    />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </>
);

/** Three o'clock, and they have met somebody to be afraid of. */
export const Awake = (): Markup => (
  <>
    <Room wall="lattice" floor="planks" light="night" />
    <Sprite picture={art.warm} y={160} scale={1.2} />
    <Sprite picture={art.dread} x={10} y={150} scale={1.3} />
    <Sprite picture={art.time} x={-200} y={420} />
    <Thing of="bed" look="messy" light="night" y={-330} scale={1.3} />
    <Figure
      name="risen"
      who="heroine"
      costume="pyjamas"
      look={{ hair: 'curly', hold: art.PILLOWS }}
      light="evening"
      mood="furious"
      pose="cheer"
      y={-170}
      scale={1.1}
    />
    {[0, 1, 2, 3].map((i) => (
      <Figure who="ghost" light="night" mood="scared" pose="hide" x={(i - 1.5) * 150} y={-520 + (i % 2) * 20} scale={0.66}>
        <ClipPlayer usual="tremble" auto />
      </Figure>
    ))}
    <Thing of="cat" look="startled" light="evening" y={-600} scale={0.9} />
    <PanelBar />
  </>
);
