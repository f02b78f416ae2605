/** Ten places for ten bottles: blue is cold, red has had it. */
import { Figure, Thing } from 'art/components';
import { TROUPE } from 'art/troupe';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines, type Zone } from './lines';

/**
 * Spread into a Target, this ties its name, the thawing sound and the spoken line together: 'dog'
 * gives the name 'dog' and says lines.dog. A new place therefore needs a line under the same key.
 * The const keeps says a fixed pair of speaker and line instead of a loose array.
 */
const warms = (name: Zone) => ({ name, sound: 'lv630_11_thaw', says: ['speaker', lines[name]] as const });
const Block = ({ of }: { of: keyof typeof art.blocks }): Markup => (
  <Sprite picture={art.blocks[of]}>
    <ClipPlayer usual="tremble" auto />
  </Sprite>
);
/** In nine coats. */
const BUNDLED = { ...TROUPE.girl, outfit: 'coat', build: 4, hat: 'beanie' } as const;

/**
 * Takes the corners in order around the edge, so that neighbours in the list share a side; [-360,
 * -6] becomes { x: -360, y: -6 }.
 */
const corners = (...all: readonly (readonly [x: number, y: number])[]) => all.map(([x, y]) => ({ x, y }));
/** All that is seen of each; the wall ends at the balcony. */
const FLOOR = corners([-360, -6], [360, -6], [360, -535], [-360, -535]);
/**
 * Six corners instead of four: up to 56 it is the full 720 wide, above that it goes on only left
 * of x = 62, up to 350. It shares the edge at -6 with FLOOR, and both Targets stand at y = 30, so
 * the two meet without a gap. Move one and the other has to follow.
 */
const WALL = corners([-360, -6], [360, -6], [360, 56], [62, 56], [62, 350], [-360, 350]);
/**
 * 720 wide and 555 high. Its Target stands at y = 386 and not at 30, so these heights don't
 * compare directly with those of wall and floor.
 */
const CEILING = corners([-360, -55], [360, -55], [360, 500], [-360, 500]);
/** Up to the hair of whoever lies in it. */
const BED = corners([-160, -30], [160, -30], [160, 172], [-160, 172]);

/** What is built in. An edge goes over it as it gets warm. */
export const Hall = (): Markup => (
  <>
    <Target
      {...warms('floor')}
      how="fill"
      y={30}
      spot={[-120, -440, 50, 40]}
      reaches={FLOOR}
      before={<Sprite picture={art.iceFloor} />}
      after={<Sprite picture={art.carpet} />}
    />
    <Target
      {...warms('wall')}
      how="fill"
      y={30}
      spot={[-12, 170, 180, 280]}
      reaches={WALL}
      before={<Sprite picture={art.frozenWall} />}
      after={<Sprite picture={art.redWall} />}
    />
    <Target
      {...warms('ceiling')}
      how="fill"
      y={386}
      spot={[0, 20, 720, 150]}
      reaches={CEILING}
      before={<Sprite picture={art.icicles} />}
      after={<Sprite picture={art.lanterns} />}
    />
    <Target {...warms('window')} how="fill" x={-210} y={216} before={<Sprite picture={art.frosted} />} after={<Sprite picture={art.earthrise} />} />
  </>
);

/**
 * In these three the block of ice belongs to the before and is gone in the after. Both stoves
 * stand at the same spot, and both beds share the scale 0.74, so nothing jumps when one replaces
 * the other; lump and patient also lie at the same height, 62. The bed starts locked, and its
 * snore inactive.
 */
export const Back = (): Markup => (
  <>
    <Target
      {...warms('washing')}
      x={34}
      y={-66}
      before={
        <>
          <Sprite picture={art.stiff} />
          <Block of="washing" />
        </>
      }
      after={<Sprite picture={art.limp} />}
    />
    <Target
      {...warms('kitchen')}
      x={256}
      y={-80}
      before={
        <>
          <Sprite picture={art.coldStove} />
          <Block of="kitchen" />
        </>
      }
      after={
        <>
          <Sprite picture={art.hotStove} />
          <Thing name="soup" of="bowl" look="soup" y={128} scale={0.8}>
            <ClipPlayer usual="sway" auto />
          </Thing>
        </>
      }
    />
    <Target
      {...warms('bed')}
      locked
      x={-206}
      y={-190}
      reaches={BED}
      before={
        <>
          <Thing of="bed" look="empty" tone="blue" scale={0.74} />
          <Sprite name="lump" picture={art.slab} y={62} scale={0.86} />
          <Block of="bed" />
          <node name="snore" x={20} y={118} active={false}>
            <Sprite picture={art.zzz}>
              <ClipPlayer usual="float" auto />
            </Sprite>
          </node>
        </>
      }
      after={
        <>
          <Thing of="bed" look="made" tone="red" scale={0.74} />
          <node name="patient" y={62}>
            <ClipPlayer usual="breathe" auto />
            <Figure who="mother" costume="palace" mood="weepy" pose="prone" facing="left" shadow={false} x={-6} y={16} scale={0.5} />
            <Thing of="quilt" look="lump" x={34} y={-8} scale={1.1} />
          </node>
        </>
      }
    />
  </>
);

/** Head over heels around her middle, as high as that is. */
const [MIDDLE, QUARTER] = [140, 0.25];
/**
 * The foot runs around a circle while she turns, so the point 140 above it stays where it is.
 * After a quarter the foot is at (140, 140), after half at (0, 280) with her head down, then at
 * (-140, 140), and at last back at (0, 0). Sine easings in turn make four straight moves into a
 * round one: x slows down where y speeds up. Swap two of them and the circle gets dents.
 */
const rolls = clip(
  {
    angle: { [4 * QUARTER]: 360 },
    x: { [QUARTER]: [MIDDLE, 'sineOut'], [2 * QUARTER]: [0, 'sineIn'], [3 * QUARTER]: [-MIDDLE, 'sineOut'], [4 * QUARTER]: [0, 'sineIn'] },
    y: { [QUARTER]: [MIDDLE, 'sineIn'], [2 * QUARTER]: [2 * MIDDLE, 'sineOut'], [3 * QUARTER]: [MIDDLE, 'sineIn'], [4 * QUARTER]: [0, 'sineOut'] },
  },
  { onTop: true },
);

/**
 * The wife starts both locked and inactive, and has no ice on her. The dog's post is drawn before
 * and after with the same place and scale, so it stands still while the dog changes. The rabbit
 * gets rolls in a player without auto, unlike the others here, so the somersault has to be called
 * for by its name.
 */
export const Front = (): Markup => (
  <>
    <Target
      {...warms('wife')}
      locked
      x={90}
      y={-262}
      active={false}
      before={<Figure who="mother" costume="palace" mood="weepy" pose="hips" look={{ extras: ['quilt'] }} scale={0.62} />}
      after={<Figure who="mother" costume="palace" mood="love" move="hover" y={40} scale={0.62} />}
    />
    <Target
      {...warms('dog')}
      x={-266}
      y={-434}
      before={
        <>
          <Sprite picture={art.post} x={66} scale={0.9} />
          <Thing of="dog" look="startled" x={-16} scale={0.9} />
          <Sprite picture={art.tongue} x={4} y={82} />
          <Block of="dog" />
        </>
      }
      after={
        <>
          <Sprite picture={art.post} x={66} scale={0.9} />
          <Thing of="dog" look="sits" x={-20} scale={0.9} />
        </>
      }
    />
    <Target
      {...warms('kid')}
      x={246}
      y={-440}
      before={
        <>
          <Figure name="bundle" who={BUNDLED} mood="crying" pose="stand" move="shiver" scale={0.88} />
          <Block of="kid" />
        </>
      }
      after={
        <Figure name="rabbit" who="girl" costume="romper" mood="laughing" pose="cheer" look={{ hat: 'rabbit' }} scale={0.88}>
          <ClipPlayer clips={{ rolls }} />
        </Figure>
      }
    />
  </>
);
