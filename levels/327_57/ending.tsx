import { Figure, Nature, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { cook, doctor, effects, tasting, tiger } from './cast';
import * as art from './drawings';

/** The meadow is gone, and two rabbits are still there. */
export const Grazing = (): Markup => (
  <node name="end" active={false}>
    <Nature land="farm" light="day" />
    <Sprite picture={art.bald} y={-200} />
    <Figure who={doctor} mood="shocked" pose="run" facing="left" x={-240} y={-74} scale={0.9} />
    <Figure who={cook} mood="scared" pose="run" facing="right" x={254} y={-74} scale={0.9} />
    <Sprite picture={art.tail} x={-222} y={-176} scale={1.15}>
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <Figure who={tiger} look={tasting(effects.grass)} mood="love" pose="crawl" x={-130} y={-270} scale={2.1} />
    <Thing of="sheep" look="sits" x={222} y={-376} scale={1.85} />
    <Sprite picture={art.frown} x={222} y={-157} scale={1.45} />
    <Sprite picture={art.cross} x={306} y={-104} scale={1.2}>
      <ClipPlayer usual="pulse" auto />
    </Sprite>
    <Sprite picture={art.lastFlower} x={70} y={-350} scale={1.2} />
    <node name="poster" y={10} width={640} height={960} />
  </node>
);
