/*
 * Sets out the closing picture and the two costumes it shares with the level itself. In play,
 * scene.tsx hands LADY and GENTLEMAN to the wife and the husband when a leaf reaches them; here
 * the second pair wears them from the start, so a change to either shows in both places. Sold
 * begins inactive and brings its own ground, trunk, palace and figures. Its figures are called
 * wife2, husband2 and cat2, which keeps them apart from the wife, husband and cat that are in the
 * scene at the same time.
 */
import { Figure, Nature, Thing, Worn } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';

/** What the children see in each other. */
export const LADY: Figure['look'] = {
  outfit: 'qipao',
  dyes: { main: 'red', second: 'yellow', trim: 'yellow' },
  hair: 'palace',
  shoes: 'heel',
  extras: ['shades', 'earrings'],
};
export const GENTLEMAN: Figure['look'] = { outfit: 'suit', beard: 'moustache', extras: ['watch'] };

/** Somebody wants to buy two of them. */
export const Sold = () => (
  <node name="sold" active={false}>
    <node name="poster" y={85} width={700} height={1050} />
    <Nature land="park" light="afternoon" y={60} bare />
    <Sprite picture={art.yard} y={-20} />
    <Sprite picture={art.trunk} x={250} y={300} scale={1.2} />
    <Sprite picture={art.palace} x={-70} y={70} scale={0.8} />
    <Sprite picture={art.crown} x={-20} y={500} scale={1.5} />
    <Sprite picture={art.crown} x={60} y={420} scale={1.2} />
    <Sprite picture={art.branch} y={128} />
    <Figure name="buyer" who="boss" pose="sitHug" mood="love" x={-70} y={56} scale={1.25} shadow={false}>
      <Sprite picture={art.harvest} y={20}>
        <Worn on="load" />
      </Sprite>
      <Sprite picture={art.drifting} x={16} y={104} angle={-16}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <Sprite picture={art.sign} x={-222} y={-216} />
    <Figure name="wife2" who="girl" look={LADY} pose="hips" mood="smug" x={-20} y={-236} scale={0.96} />
    <Figure name="husband2" who="boy" look={GENTLEMAN} mood="laughing" x={106} y={-240} scale={0.96} />
    <node x={254} y={-236}>
      <Thing of="suitcase" look="money" scale={1.15} />
      <Thing name="cat2" of="cat" look="sleeps" y={56} scale={0.76} />
    </node>
    <PanelBar />
  </node>
);
