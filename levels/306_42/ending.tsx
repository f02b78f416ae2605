/*
 * Builds the closing picture, which stays hidden until the controller asks for the poster `end`.
 * Its parts lie in the order in which they are written: the water's surface comes after the
 * catcher and hides his lower half, and the bank with the three frightened guests comes in front
 * of that. Talisman and hood hang on the figures through `Worn`.
 */
import { Figure, Worn } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { hood, talisman } from './clothes';
import { SUIT } from './reactions';
import * as art from './spring';

/**
 * `as const` keeps the exact words as types instead of widening them to string.
 */
const MASTER = { beard: 'full', build: 4, hat: 'official', dyes: { main: 'red' } } as const;

/** He catches ghosts for a living, and has forgotten something. */
export const Catcher = (): Markup => (
  <node name="end" active={false}>
    <Sprite picture={art.deep} />
    <Figure name="master" who="guard" costume="official" look={MASTER} mood="love" pose="carry" y={-300} scale={2.1} shadow={false} />
    <Sprite picture={art.duck} x={0} y={-92} scale={2.2} />
    <Sprite picture={art.surface} y={-130} />
    <Sprite picture={art.bank} y={-330} />
    <Figure name="afraid0" who="zombie" mood="shocked" pose="cheer" x={-226} y={-430} scale={1.05}>
      <Sprite picture={talisman} y={84} scale={0.62}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <Figure name="afraid1" who="ghost" mood="crying" x={0} y={-430} scale={1.05} shadow={false} />
    <Figure name="afraid2" who="boy" costume="romper" look={SUIT} mood="scared" pose="plead" facing="left" x={236} y={-430} scale={1.1}>
      <Sprite picture={hood} y={38} scale={1.06}>
        <Worn on="fringe" />
      </Sprite>
    </Figure>
    <node name="poster" y={85} width={700} height={1050} />
  </node>
);
