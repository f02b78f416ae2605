/** Whatever suffers from the heat, before and after the ice. */
import { Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { Target } from 'kits/drag/Target';
import * as art from './drawings';
import { lines } from './lines';

/**
 * Part of a target's `before` look only, in the bed, the vat and the melon, so no `after` look
 * carries steam. `y` has no default because it depends on how tall the steaming thing is.
 */
const Steam = ({ x = 0, y }: { x?: number; y: number }): Markup => (
  <Sprite picture={art.steam} x={x} y={y} scale={0.9}>
    <ClipPlayer usual="float" auto />
  </Sprite>
);
/**
 * The properties shared by targets whose cooling the woman comments on. The name serves twice, as
 * node name and as key of her line: `cools('dog')` takes `lines.dog`. The cup and the melon have
 * no line and therefore write out name and sound themselves. `as const` keeps `says` a pair of
 * speaker and line instead of a loose array.
 */
const cools = (name: 'bed' | 'vat' | 'dog' | 'hen' | 'candle') => ({ name, sound: 'lv630_12_steam', says: ['woman', lines[name]] as const });

/**
 * A fragment, not a node: the targets `candle` and `cup` hang directly below whatever uses it, and
 * their positions count from there. Wrapping them in a named node would change their paths.
 */
export const Table = (): Markup => (
  <>
    <Thing of="coffeeTable" x={240} y={-66} scale={0.76} />
    <Target
      {...cools('candle')}
      x={188}
      y={2}
      before={<Sprite picture={art.bent} scale={0.86} />}
      after={<Sprite picture={art.straight} y={-9} scale={0.74} />}
    />
    <Target
      name="cup"
      x={284}
      y={2}
      sound="lv630_12_steam"
      before={<Thing of="teaBowl" look="steaming" scale={0.95} />}
      after={<Sprite name="drink" picture={art.plum} />}
    />
  </>
);

/**
 * Also a fragment, which lets the scene's draggables refuse `dog` and `hen` by their bare names.
 * Each target brings two complete looks; the dog is repeated with the same look and scale in both,
 * so that only the tongue gives way to the hat of ice. The node `slices` exists only in the
 * melon's `after` look.
 */
export const Floor = (): Markup => (
  <>
    <Target
      {...cools('bed')}
      x={-206}
      y={-220}
      before={
        <>
          <Sprite picture={art.griddle} />
          <Steam y={74} />
        </>
      }
      after={
        <>
          <Sprite picture={art.cold} />
          <Thing of="penguin" look="sleeps" y={52} scale={0.74} />
        </>
      }
    />
    <Target
      {...cools('vat')}
      x={22}
      y={-228}
      before={
        <>
          <Sprite picture={art.boiling} />
          <Steam x={-46} y={122} />
        </>
      }
      after={<Sprite picture={art.calm} />}
    />
    <Target
      {...cools('dog')}
      x={178}
      y={-230}
      before={
        <Thing of="dog" look="sits" scale={0.95}>
          <Sprite picture={art.tongue} x={2} y={84} />
        </Thing>
      }
      after={
        <Thing of="dog" look="sits" scale={0.95}>
          <Sprite picture={art.iceHat} x={-2} y={138} />
        </Thing>
      }
    />
    <Target
      {...cools('hen')}
      x={-232}
      y={-418}
      before={
        <>
          <Thing of="hen" look="startled" scale={0.86} />
          <Sprite picture={art.boiled} x={82} y={-12} scaleX={-1.5} scaleY={1.5} />
        </>
      }
      after={
        <>
          <Thing of="hen" look="sits" scale={0.86} />
          <Thing of="eggBox" look="full" x={88} y={-8} scale={0.6} />
        </>
      }
    />
    <Target
      name="melon"
      x={4}
      y={-418}
      sound="lv630_12_steam"
      before={
        <>
          <Sprite picture={art.wrinkled} />
          <Steam y={88} />
        </>
      }
      after={<Thing name="slices" of="watermelon" look="halved" />}
    />
  </>
);
