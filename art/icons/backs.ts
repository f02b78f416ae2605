/** Ready places behind the people of an icon; it shows some 470 units around the middle of their floor line. */
import type { Light } from '../light';
import { corridor, nature, type Place, road, room, street } from '../places';

/**
 * Each entry is a function, so a place is built only when an icon asks for it, and in that icon's
 * light. `satisfies` types `light` and still keeps the exact names, from which IconRecipe takes
 * what `back` may be: a new entry can be used at once, and the test draws it too. The icon puts
 * the point 360, 800 at its middle, 190 down, at a scale of 0.58. It therefore shows heights from
 * about 472 to 914, and whatever hangs on a wall must reach into that range to be seen.
 */
export const BACKS = {
  'living-room': (light) =>
    room({
      wall: 'stripes',
      floor: 'planks',
      light,
      window: { x: 220, y: 560, w: 150, h: 170, curtain: 'coral' },
      furniture: [
        { is: 'picture', x: 400, y: 560 },
        { is: 'sofa', x: 460, tone: 'teal' },
      ],
    }),
  kitchen: (light) =>
    room({
      wall: 'tiles',
      floor: 'tiles',
      light,
      furniture: [
        { is: 'kitchen', x: 330 },
        { is: 'fridge', x: 560 },
      ],
    }),
  bedroom: (light) =>
    room({
      wall: 'wallpaper',
      floor: 'planks',
      light,
      window: { x: 250, y: 560, w: 150, h: 170, curtain: 'violet' },
      furniture: [{ is: 'bed', x: 450 }],
    }),
  bathroom: (light) =>
    room({
      wall: 'tiles',
      tone: 'mint',
      floor: 'tiles',
      light,
      furniture: [
        { is: 'shower', x: 230 },
        { is: 'basin', x: 480 },
      ],
    }),
  classroom: (light) =>
    room({
      wall: 'plain',
      tone: 'sky',
      floor: 'planks',
      light,
      furniture: [
        { is: 'blackboard', x: 340, y: 590, w: 400, h: 220 },
        { is: 'lectern', x: 560 },
      ],
    }),
  office: (light) =>
    room({
      wall: 'plain',
      tone: 'cream',
      floor: 'carpet',
      light,
      window: { x: 360, y: 570, w: 260, h: 180, view: 'city' },
      furniture: [
        { is: 'locker', x: 560 },
        { is: 'palm', x: 170 },
      ],
    }),
  hospital: (light) =>
    room({
      wall: 'plain',
      tone: 'mint',
      floor: 'tiles',
      light,
      furniture: [
        { is: 'wardScreen', x: 210 },
        { is: 'hospitalBed', x: 440 },
      ],
    }),
  // The throne stands at 360, the middle of the icon, with a burner 190 to either side.
  palace: (light) =>
    room({
      wall: 'lattice',
      floor: 'stone',
      floorTone: 'sand',
      light,
      furniture: [
        { is: 'throne', x: 360 },
        { is: 'burner', x: 170 },
        { is: 'burner', x: 550 },
      ],
    }),
  // The row of straps is 600 wide, more than an icon shows at once.
  underground: (light) =>
    room({
      wall: 'carriage',
      floor: 'rubber',
      light,
      furniture: [
        { is: 'straps', x: 360, y: 500, w: 600 },
        { is: 'carriageBench', x: 330 },
      ],
    }),
  // The key has the same name as the imported function but does not hide it: the call inside goes
  // to the import. The same holds for `street`.
  corridor: (light) =>
    corridor({
      light,
      doors: [
        { side: 'left', far: 1.7 },
        { side: 'right', far: 1.7, look: 'ajar' },
      ],
    }),
  street: (light) => street({ houses: ['dumplings', 'flats'], light }),
  park: (light) => nature({ land: 'park', light }),
  forest: (light) => nature({ land: 'forest', light }),
  farm: (light) => nature({ land: 'farm', light }),
  beach: (light) => nature({ land: 'beach', light }),
  river: (light) => nature({ land: 'river', light }),
  mountain: (light) => nature({ land: 'mountain', light }),
  snow: (light) => nature({ land: 'snow', light }),
  graveyard: (light) => nature({ land: 'graveyard', light }),
  // The desert comes from `road`, not from `nature` like the other landscapes.
  desert: (light) => road({ side: 'desert', light }),
} as const satisfies Record<string, (light: Light) => Place>;
