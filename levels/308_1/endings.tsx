/** She could go home now. Or she has sat down, just for one round. */
import { Figure, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import * as goods from './goods';
import * as hall from './hall';
import * as art from './liftArt';

/** Behind glass they look for socks. */
export const Home = () => (
  <node name="home" active={false}>
    <Sprite picture={art.morning} />
    <Figure who="father" look={{ dyes: { main: 'blue' } }} mood="weepy" pose="plead" x={-254} y={-290} scale={1.5} />
    <Figure who="girl" mood="shocked" pose="block" x={256} y={-10} scale={1.3} />
    <Figure who="boy" mood="crying" pose="cheer" x={256} y={-290} scale={1.3} />
    <Thing of="dog" look="sits" x={-300} y={-310} scale={1.3} />
    <Sprite picture={art.tallPane} x={-254} y={-310} />
    <Sprite picture={art.tallPane} x={254} y={-310} />
    <Sprite picture={art.shaft} y={-310} />
    <Figure name="escapes" who="mother" look={{ extras: ['quiltCape'] }} mood="winking" pose="hush" y={-300} scale={1.5} />
    <Sprite picture={art.closing} y={-310} />
    <Sprite picture={goods.question} x={-250} y={350} scale={0.98} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);

/** Half a year later. */
export const Seated = () => (
  <node name="seated" active={false}>
    <Room wall="stripes" tone="green" floor="tiles" light="evening" y={60} carpet={null} />
    <Sprite picture={art.full} y={386} scale={1.2} />
    <Sprite picture={goods.calendar} x={272} y={210} scale={1.1} />
    <Sprite picture={goods.sitters[0] ?? null} x={150} y={-150} angle={8} />
    <Sprite picture={goods.sitters[2] ?? null} x={262} y={-210} angle={-8} scale={1.15} />
    <Figure who="heroine" costume="qipao" look={{ skin: 'ghost', extras: ['earrings'] }} mood="love" pose="cheer" x={-236} y={-230} scale={1.2} />
    <Figure who="mother" look={{ extras: ['quiltCape'], sewn: [hall.sold] }} mood="laughing" pose="cheer" x={-20} y={-250} scale={1.36} />
    <Sprite picture={goods.board} y={-230} scale={1.5} />
  </node>
);
