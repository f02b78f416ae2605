/** At three o'clock the island goes home, whoever is on it. */
import { Figure, Prop, Thing, Worn } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Scene } from 'kits/find/Scene';
import { BubbleAt } from 'kits/story/Speech';
import * as art from './drawings';
import { Depth, Island, Pier } from './place';
import { briefcase, flipper, flipperLeft, lounger, parasol } from './turtle';

/** Somebody has a holiday on its back, and perhaps others look on. */
export const Beach = ({ name, who }: { name: string; who: 'heroine' | 'charmer' }) => (
  <Scene name={name}>
    <Pier at={who === 'heroine' ? 'fog' : 'three'} edge={who === 'heroine' ? -700 : -430}>
      <Island name="land" y={-60} water={-230}>
        <Sprite picture={parasol} x={-70} y={186} />
        <Sprite picture={lounger} x={20} y={232} />
        <Figure
          name="guest"
          {...{ who }}
          look={who === 'heroine' ? art.graduate : {}}
          mood="happy"
          pose="lounge"
          hold="tropical-drink"
          x={34}
          y={172}
          scale={0.9}
        />
      </Island>
    </Pier>
    {who === 'heroine' && (
      <Prop name="left" of="graduation-cap" size={190} isCentred x={0} y={-270} active={false}>
        <ClipPlayer usual="float" auto />
      </Prop>
    )}
    {who === 'charmer' && [
      <Figure name="her" who="heroine" view="back" x={-200} y={-720} scale={1.12}>
        <Prop of="graduation-cap" size={150} isCentred y={124}>
          <Worn on="head" />
        </Prop>
      </Figure>,
      <Figure name="zombie" who="zombie" view="back" x={110} y={-740} scale={1.12} />,
    ]}
  </Scene>
);

/** Both hold on to what they were promised. */
export const Deep = () => (
  <Scene name="deep">
    <Depth />
    <node name="swims" y={-90}>
      <ClipPlayer usual="float" auto />
      <Sprite picture={flipperLeft} x={-220} y={-110} angle={-30} />
      <Sprite picture={flipper} x={220} y={-110} angle={30} />
      <Island name="swimmer" y={0} face="swims">
        <Thing of="palmTree" x={0} y={180} scale={1.1} />
        <Figure name="seller" who="charmer" mood="shocked" pose="cuddle" x={-96} y={196} scale={0.84} />
        <Figure name="her" who="heroine" look={{ extras: ['swimRing'] }} mood="stuffed" pose="cuddle" facing="left" x={96} y={196} scale={0.84} />
      </Island>
      <Sprite picture={briefcase} x={270} y={-240} angle={-12} />
    </node>
  </Scene>
);

/**
 * The closing picture of the winning story, inactive until the controller's believeZombie shows it
 * through poster and lets end/zombie speak. Both names, end and zombie, are therefore part of that
 * call and must change with it. The bubble is placed by ../words, which leads from the zombie to
 * his sibling, so the words node has to stay directly under end. The second flipper and the
 * briefcase come after the island and lie in front of it, while the first flipper lies behind. She
 * wears the same graduate look as the guest on the beach, but here she laughs ashore and the
 * seller cries on the turtle.
 */
export const End = () => (
  <node name="end" active={false}>
    <Pier at="three" edge={-340}>
      <Sprite picture={flipperLeft} x={-210} y={-30} angle={-50} />
      <Island name="turtle" y={70} scale={0.9} face="leaves" water={-215}>
        <Thing of="palmTree" x={0} y={180} />
        <Figure name="guest" who="charmer" mood="crying" pose="cuddle" x={-64} y={196} scale={0.84} />
      </Island>
      <Sprite picture={flipper} x={190} y={-50} angle={40} />
      <Sprite picture={briefcase} x={270} y={-46} scale={0.84} />
    </Pier>
    <Figure name="her" who="heroine" look={art.graduate} mood="laughing" x={-262} y={-440} scale={0.86} />
    {/* Below the face that laughs. */}
    <node name="words" x={-44} y={-300} />
    <Figure name="zombie" who="zombie" mood="happy" pose="wave" x={232} y={-440} scale={0.86}>
      <BubbleAt place="../words" />
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
