/** The farm around the family: whatever makes work would rather do it by itself. */
import { Thing } from 'art/components';
import { ClipPlayer, clip, type Markup, Sprite } from 'engine';
import * as home from './home';
import * as land from './land';
import { Timely } from './Timely';

/**
 * The egg is placed at y 290 while its clip runs between 0 and 80, so such values count from the
 * sprite's own place. The clips that do without onTop spell out their options themselves.
 */
const loop = { onTop: true, loops: true } as const;
/**
 * Up by 0.4, down by 0.8, then a rest in the pan until 1.1. The angle ends on a full 360, so
 * starting again at 0 shows no jump.
 */
const tossed = clip({ y: { 0.4: [80, 'quadOut'], 0.8: [0, 'quadIn'], 1.1: 0 }, angle: { 0.8: 360, 1.1: 360 } }, loop);
/**
 * Ends at angle 0, where it begins, so the loop closes without a jerk.
 */
const sweeps = clip({ angle: { 0.5: [12, 'sineInOut'], 1: [-8, 'sineInOut'], 1.5: [0, 'sineInOut'] } }, loop);
/**
 * The 80 is also the distance between two chevrons in land.arrows; the two numbers belong
 * together.
 */
const rolls = clip({ x: { 1: 80 } }, { loops: true });
/** Down the mountain, bend by bend. */
const DOWN = [
  [-24, 300],
  [105, 252],
  [30, 190],
  [-85, 145],
  [-20, 100],
  [106, 62],
  [120, 4],
] as const;
/**
 * Turns one column of DOWN into keyframes 0.35 apart: axis 0 gives -24 at 0, 105 at 0.35, 30 at
 * 0.7, and so on to 120 at about 2.1. Both axes get the same times, which keeps x and y on the
 * same bend.
 */
const along = (axis: 0 | 1): Readonly<Record<number, number>> => Object.fromEntries(DOWN.map((spot, i) => [i * 0.35, spot[axis]]));
/**
 * The points follow the track path in land.ts with y turned upwards: its start at -24 -300 is -24,
 * 300 here. Whoever redraws the track has to move these points too. From the foot the loop jumps
 * back to the top.
 */
const slides = clip({ x: along(0), y: along(1) }, { loops: true });

/** It cooks, sweeps, and looks forward to the evening. */
export const LivingHouse = (): Markup => (
  <>
    <Sprite picture={home.sweepingArm} x={-140} y={110}>
      <ClipPlayer clips={{ sweeps }} auto />
    </Sprite>
    <Thing of="cottage" scale={1.2} />
    <Sprite picture={home.houseFace} y={124} />
    <Sprite picture={home.cookingArm} x={140} y={110} />
    <Sprite picture={home.egg} x={76} y={290}>
      <ClipPlayer clips={{ tossed }} auto />
    </Sprite>
  </>
);
/**
 * The cottage has scale 1.2 both now and in the future, so the building stays put while arms and
 * face join it. LivingHouse is shared with the ending, which scales it in its own way.
 */
export const House = (): Markup => (
  <Timely
    name="house"
    x={172}
    y={118}
    scale={0.94}
    // Below its walls only the dishes are left of it; beside them the heads of the parents begin.
    corners={[
      [-180, 2],
      [12, 2],
      [12, -26],
      [111, -26],
      [111, 2],
      [190, 2],
      [190, 310],
      [-180, 310],
    ]}
    now={
      <>
        <Thing of="cottage" scale={1.2} />
        <Sprite picture={home.dishes} x={16} y={-16} />
        <Sprite picture={home.broom} x={-150} y={4} scaleX={-1} angle={-12} />
      </>
    }
    past={<Sprite picture={home.bricks} />}
    future={<LivingHouse />}
  />
);

/**
 * The saplings at -70 and 74 stand at about -84 and 89 once scaled by 1.2, which leaves the gap
 * for the two small geese. The painters take places 54 apart from -130 to 140, and neighbours move
 * differently because odd ones sway and even ones float.
 */
export const Fence = (): Markup => (
  <Timely
    name="fence"
    x={-196}
    y={64}
    now={
      <>
        <Sprite picture={home.halfPainted} />
        <Thing of="paintCan" look="open" x={84} y={-38} scale={0.84} />
      </>
    }
    past={
      <>
        <Sprite picture={home.saplings} scale={1.2} />
        {/* Off through the gap, as she says. */}
        <Sprite picture={home.goose} x={-14} y={44} scale={0.34} />
        <Sprite picture={home.goose} x={34} y={24} scale={0.4} />
      </>
    }
    future={home.painters.map((picture, i) => (
      <Sprite picture={picture} x={-130 + i * 54} scale={1.35}>
        <ClipPlayer usual={i % 2 ? 'sway' : 'float'} auto />
      </Sprite>
    ))}
  />
);

/**
 * From here on things stand at x 556 or more, away from the family, and are reached by dragging
 * the view to the left. The three mountains share a foot from -200 to 200, so a change of time
 * does not shift them.
 */
export const Mountain = (): Markup => (
  <Timely
    name="mountain"
    x={560}
    y={90}
    corners={[
      [-195, -5],
      [-45, 345],
      [45, 345],
      [150, 100],
      [195, -5],
    ]}
    spot={[10, 190, 250, 360]}
    now={
      <>
        <Sprite picture={land.steepMountain} />
        <Sprite picture={land.pickaxe} x={116} y={-6} />
      </>
    }
    past={<Sprite picture={land.volcano} />}
    future={
      <>
        <Sprite picture={land.slideMountain} />
        <Sprite picture={land.slider}>
          <ClipPlayer clips={{ slides }} auto />
        </Sprite>
      </>
    }
  />
);

/**
 * The outline follows the banks drawn in land.ts, with y turned upwards, and bulges to 110 for the
 * paper boat: that stands at y 8 and is 92 tall, so its tip is near 100.
 */
export const River = (): Markup => (
  <Timely
    name="river"
    x={880}
    y={86}
    corners={[
      [-249, 22],
      [-181, 36],
      [-135, 46],
      [-115, 101],
      [-20, 110],
      [60, 96],
      [230, 70],
      [230, -70],
      [118, -74],
      [46, -38],
      [-26, -72],
      [-133, -54],
      [-213, -14],
    ]}
    spot={[20, 25, 360, 70]}
    now={
      <>
        <Sprite picture={land.trickle} />
        <Sprite picture={land.paperBoat} x={-40} y={8} angle={-14} />
      </>
    }
    past={<Sprite picture={land.wideRiver} />}
    future={<Sprite picture={land.parcels} />}
  />
);

/**
 * Stick and vanes are separate so that only the vanes turn. The stick's foot at -8 plus its 120
 * gives the hub's y of 112. The vanes reach 58 from there, up to 170, just inside the outline's
 * 175.
 */
export const Field = (): Markup => (
  <Timely
    name="field"
    x={556}
    y={-76}
    corners={[
      [-215, -55],
      [-185, 60],
      [-60, 58],
      [-45, 175],
      [85, 175],
      [95, 58],
      [205, 60],
      [225, -55],
    ]}
    spot={[0, 50, 270, 190]}
    now={
      <>
        <Sprite picture={land.stubble} />
        <Sprite picture={land.stick} x={20} y={-8} />
        <Sprite picture={land.windmill} x={20} y={112}>
          <ClipPlayer usual="turn" auto />
        </Sprite>
      </>
    }
    past={<Sprite picture={land.flowers} />}
    future={<Sprite picture={land.carPark} />}
  />
);

/**
 * The cone's tip is at 92 - 10 = 82, and the outline above it runs at about 125, which leaves some
 * 40 for the middle of a sweet held over it. Arrows lie between belt and snail, so they slide
 * under the snail.
 */
export const Road = (): Markup => (
  <Timely
    name="road"
    x={850}
    y={-400}
    corners={[
      [-225, -55],
      [-225, 55],
      // A sweet that covers the spade's handle, or the tip of the cone, has its middle a little above it.
      [-100, 160],
      [-35, 160],
      [115, 120],
      [225, 55],
      [225, -55],
    ]}
    spot={[0, 10, 420, 110]}
    now={
      <>
        <Sprite picture={land.holedRoad} />
        <Thing of="spade" x={-20} y={-4} scale={0.86} angle={16} />
        <Sprite picture={land.cone} x={96} y={-10} />
      </>
    }
    past={<Sprite picture={land.mud} />}
    future={
      <>
        <Sprite picture={land.belt} />
        <Sprite picture={land.arrows} x={-40}>
          <ClipPlayer clips={{ rolls }} auto />
        </Sprite>
        <Sprite picture={land.snail} y={28} />
      </>
    }
  />
);

/**
 * One wing is mirrored and drawn behind the bicycle, the other in front. The clip sits on the node
 * around all three, so they float as one.
 */
export const Bicycle = (): Markup => (
  <Timely
    name="bicycle"
    x={580}
    y={-270}
    now={
      <>
        <Sprite picture={land.flatBike} />
        <Sprite picture={land.pump} x={-110} />
      </>
    }
    past={<Thing of="rockingHorse" look="rocking" scale={1.2} />}
    future={
      <node y={40}>
        <ClipPlayer usual="float" auto />
        <Sprite picture={land.wing1} x={-20} y={84} scaleX={-1} />
        <Sprite picture={land.bike} />
        <Sprite picture={land.wing1} x={10} y={84} />
      </node>
    }
  />
);

/**
 * The chairs start locked behind the shutter. The controller waits for a tap on either, moves the
 * shutter away, switches it off and only then makes the chairs interactable; it finds both by
 * these names. The pupils all sit at x 0 because their pictures already carry their places in the
 * row.
 */
export const Shed = (): Markup => (
  <>
    <Sprite picture={land.shed} x={926} y={-214} />
    <Timely
      name="chairs"
      x={926}
      y={-220}
      locked
      // Whoever offers a sweet to the shed means what stands in it.
      corners={[
        [-135, -15],
        [-156, 190],
        [0, 268],
        [156, 190],
        [156, -25],
      ]}
      now={
        <>
          <Sprite picture={land.stacked} />
          <Sprite picture={land.screwdriver} x={96} y={-14} />
        </>
      }
      past={<Sprite picture={land.plateTrees} />}
      future={land.pupils.map((picture, i) => (
        <Sprite picture={picture} x={0} y={-34}>
          <ClipPlayer usual={i % 2 ? 'float' : 'sway'} auto />
        </Sprite>
      ))}
    />
    <node name="shutter" x={926} y={-218}>
      <Sprite picture={land.shutter} />
      {/* Whoever knocks on the wall or the roof means the door. */}
      <node name="rect" y={120} width={280} height={270} />
    </node>
  </>
);
