/*
 * Shows whole scenes, one to a sheet: rooms by wall and floor, two streets, a scene for each land
 * and each roadside, and a corridor. `exhibit` pairs a name with a function from light to markup.
 * Its `show` draws the scene by day, and a tap doesn't relight what stands there but builds the
 * scene anew in the next light.
 */
import { LIGHTS, type Light } from 'art/light';
import { HOUSES } from 'art/places/house-plans';
import { LANDS } from 'art/places/lands';
import { SIDES } from 'art/places/roadsides';
import { build, type Markup, type Node } from 'engine';
import { Figure } from '../Figure';
import { Place } from '../Place';
import { Corridor, Nature, Road, Room, Street } from '../places';
import { Thing } from '../Thing';
import { type Exhibit, namesOf, nextOf, type Page } from './exhibits';

const ROOMS = [
  ['plain', 'planks'],
  ['stripes', 'carpet'],
  ['wallpaper', 'planks'],
  ['tiles', 'tiles'],
  ['bricks', 'stone'],
  ['panels', 'planks'],
  ['lattice', 'stone'],
  ['carriage', 'rubber'],
] as const;

type Draw = (light: Light) => Markup;

/** A tap changes the hour. */
const exhibit = (name: string, draw: Draw): Exhibit => ({
  name,
  // The outer node is what the gallery hands to `tap`, so it has to outlast the place inside,
  // which each tap replaces.
  show: () => <node>{draw('day')}</node>,
  tap: (node: Node) => {
    // Read before the children are destroyed, because the current light is kept nowhere else in
    // the exhibit.
    const place = node.all(Place)[0];
    const light = nextOf(namesOf(LIGHTS), place?.light ?? 'day');
    node.destroyChildren();
    node.add(build(draw(light)));
    // With a light x, `<Street />` gives `<Street light="x" />`; `name` itself stays as it was, so
    // attributes don't pile up from tap to tap.
    return name.replace('/>', `light="${light}" />`);
  },
});

/**
 * One piece of markup serves each scene but the roads, which bring a running figure of their own.
 */
const people = <Figure who="girl" x={-60} />;

export const page: Page = {
  title: '场景',
  columns: 1,
  rows: 1,
  exhibits: () => [
    ...ROOMS.map(([wall, floor]) =>
      exhibit(`<Room wall="${wall}" floor="${floor}" />`, (light) => (
        <Room wall={wall} floor={floor} light={light} window={{ x: -190, curtain: 'coral' }} door={{ x: 220 }}>
          <Thing of="pendant" x={20} y={370} />
          {people}
        </Room>
      )),
    ),
    exhibit('<Street />', (light) => (
      <Street houses={namesOf(HOUSES).slice(0, 2)} light={light}>
        {people}
      </Street>
    )),
    exhibit('<Street />', (light) => (
      <Street houses={namesOf(HOUSES).slice(5, 7)} light={light}>
        {people}
      </Street>
    )),
    ...namesOf(LANDS).map((land) =>
      exhibit(`<Nature land="${land}" />`, (light) => (
        <Nature land={land} light={light}>
          {people}
        </Nature>
      )),
    ),
    ...namesOf(SIDES).map((side) =>
      exhibit(`<Road side="${side}" />`, (light) => (
        <Road side={side} light={light} speed={1}>
          <Figure who="girl" view="back" move="flee" />
        </Road>
      )),
    ),
    exhibit('<Corridor />', (light) => (
      <Corridor
        light={light}
        doors={[
          { side: 'left', far: 1.3, look: 'ajar' },
          { side: 'right', far: 1.5 },
        ]}
      >
        {people}
      </Corridor>
    )),
  ],
};
