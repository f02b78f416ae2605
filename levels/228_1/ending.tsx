import { type Markup, Sprite } from 'engine';
import * as art from './drawings';

/** He does what he can. */
export const Bedtime = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.bedtime} />
    <Sprite picture={art.moon} x={-226} y={440} scale={1.35} />
    <Sprite picture={art.nightcap} x={-230} y={528} scale={1.25} />
    <Sprite picture={art.sun} x={270} y={70} />
    <Sprite picture={art.nightcap} x={272} y={140} scale={0.95} />
    <Sprite picture={art.roof} x={10} y={-20} />
    <Sprite picture={art.rooster} x={10} y={64} />
    <Sprite picture={art.keys.mute} x={186} y={476} scale={0.95} />
    <Sprite picture={art.silence} x={214} y={506} />
    <Sprite picture={art.bedBus} y={-226} />
    <Sprite picture={art.zzz} x={-268} y={0} />
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
