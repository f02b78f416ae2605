/*
 * Dresses three sleepers as exhibits. Each costume is a set of named nodes that stay inactive
 * unless shown is set, and every piece is tied by Worn to the part of the body it moves with. The
 * controller reaches pieces by these names, as it does with the headcloth, so they can't be
 * changed here alone. The looks at the end are plain data for the figures themselves, before and
 * after dressing.
 */
import { Worn } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as art from './drawings';

/**
 * Completes the names of paired parts: shin becomes shinL and shinR.
 */
const SIDES = ['L', 'R'] as const;

/** Three pieces of toilet paper and a towel, for a child. */
export const Mummy = ({ shown = false }): Markup => (
  <>
    <node name="cj2" active={shown}>
      {SIDES.map((side) => (
        <>
          <Sprite picture={art.wraps.shin}>
            <Worn on={`shin${side}`} />
          </Sprite>
          <Sprite picture={art.wraps.thigh}>
            <Worn on={`leg${side}`} />
          </Sprite>
        </>
      ))}
    </node>
    <node name="wb" active={shown}>
      <Sprite picture={art.wraps.body}>
        <Worn on="chest" />
      </Sprite>
      {SIDES.map((side) => (
        <>
          <Sprite picture={art.wraps.fore}>
            <Worn on={`fore${side}`} />
          </Sprite>
          <Sprite picture={art.wraps.upper}>
            <Worn on={`arm${side}`} />
          </Sprite>
        </>
      ))}
    </node>
    <Sprite name="cj1" picture={art.wraps.head} active={shown}>
      <Worn on="face" />
    </Sprite>
    <Sprite name="hong" picture={art.headcloth} active={shown}>
      <Worn on="face" />
    </Sprite>
  </>
);
/** A flower pot for a grown man. */
export const Helmet = ({ shown = false }): Markup => (
  <Sprite name="helmet" picture={art.helmet} active={shown}>
    <Worn on="face" />
  </Sprite>
);

/**
 * The path starts at the node that holds the ClipPlayer, so the lower row has to stay its child
 * under this name. It drops 14 and is back after 0.24, about four bites a second, while the upper
 * row keeps still.
 */
const chatters = clip({ './lower': { y: { 0: 0, 0.12: -14, 0.24: 0 } } }, { loops: true });

/** A dinosaur to sleep in, for a thin old man; its teeth are wound up. */
export const Dinosaur = ({ shown = false }): Markup => (
  <>
    <node name="suit" active={shown}>
      <Sprite picture={art.dinoTail} x={18}>
        <Worn on="hip" />
      </Sprite>
      <Sprite picture={art.dinoHood}>
        <Worn on="face" />
      </Sprite>
    </node>
    <node name="bdmj" active={shown}>
      <Worn on="face" />
      <ClipPlayer clips={{ chatters }} auto />
      <Sprite picture={art.bite.upper} />
      <Sprite name="lower" picture={art.bite.lower} />
    </node>
  </>
);

// What they have on already. All of them have kept their slippers.
export const pyjamas = {
  girl: { outfit: 'pyjamas', shoes: 'slipper', dyes: { main: 'orange', legs: 'orange', shoes: 'blue' } },
  father: { outfit: 'pyjamas', shoes: 'slipper', dyes: { main: 'teal', legs: 'teal', shoes: 'blue' } },
  grandpa: { outfit: 'pyjamas', shoes: 'slipper', dyes: { main: 'wine', legs: 'wine', shoes: 'blue' } },
} as const;
/**
 * What follows the spread wins: the topknot of the clay look gives way to short hair, and slippers
 * are put on, while the clay dyes and the sewn armour stay.
 */
export const warrior = { ...art.terracotta, skin: 'brown', hair: 'short', shoes: 'slipper' } as const;
export const dinosaur = {
  outfit: 'fur',
  hair: 'none',
  beard: 'stubble',
  dyes: { main: 'green', second: 'yellow', legs: 'green', shoes: 'blue' },
  shoes: 'slipper',
} as const;
