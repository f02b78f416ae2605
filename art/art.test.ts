/*
 * Draws the whole stock of art without a screen and checks the numbers that come out, so that a
 * broken drawing fails here and not in a scene. The first import is there for its effect alone: it
 * brings no names, and the tests then read the things from the registry. Most tests go through a
 * table of looks, poses, places or lights, turn each entry into pictures and hand these to one
 * shared check. The last ones pin down how frames are measured and when lists and pictures are
 * reused.
 */
import 'virtual:art/everything';
import type { Picture } from 'engine';
import { expect, test } from 'vitest';
import { held, holding, MOODS, MOVES, type MoodName, OUTFITS, POSES, type Pose, puppet, shown, solve } from './figure';
import { clothes } from './figure/clothes';
import { GEAR, type GearName } from './figure/gear';
import { HATS } from './figure/hats';
import { sewnOn } from './figure/sewn';
import { LIGHTS, type Light } from './light';
import type { Frame } from './measure';
import { SKIN } from './palette';
import { partPicture, picture, thingPicture } from './pictures';
import { corridor, nature, type Place, road, room, street } from './places';
import { HOUSES, type House } from './places/house-plans';
import { LANDS, type Land } from './places/lands';
import { SIDES, type Side } from './places/roadsides';
import { all } from './registry';
import { at, path } from './svg';
import { write } from './text';
import { TROUPE } from './troupe';

const namesOf = <N extends string>(table: Readonly<Record<N, unknown>>): N[] => Object.keys(table) as N[];
/**
 * A frame has a margin of 1 on each side, so a drawing without any extent measures 2 and fails.
 * Calling `svg()` builds the markup, where a bad value has already become text: a missing number
 * reads "undefined", an object "[object Object]".
 */
const isSound = ({ frame, svg }: Picture): boolean =>
  [frame.x, frame.y, frame.w, frame.h].every(Number.isFinite) && frame.w > 2 && frame.h > 2 && !/NaN|undefined|Infinity|\[object/.test(svg());

test('every thing draws in every look', () => {
  // The casts to 'sofa' and 'torn' just satisfy the types; the real names come from the registry.
  const faulty = all('things').flatMap(([name, def]) =>
    Object.keys(def.looks).filter((look) => !isSound(thingPicture(name as 'sofa', { look: look as 'torn', light: 'evening' }))),
  );
  // With an empty registry there would be nothing faulty, and the test would pass without drawing
  // a thing.
  expect(all('things').length).toBeGreaterThan(400);
  expect(faulty).toEqual([]);
});

test('everybody draws in every mood, from both sides', () => {
  for (const [name, look] of Object.entries(TROUPE)) {
    for (const view of ['front', 'back'] as const) {
      const who = puppet(look, view);
      // Moods may share parts, and the set below compares by identity, so a shared part is drawn
      // once.
      const parts = namesOf<MoodName>(MOODS).flatMap((mood) => shown(who, {}, { mood }));
      const faulty = [...new Set(parts)].filter((part) => !isSound(partPicture(part)));
      expect(faulty, `${name} ${view}`).toEqual([]);
    }
  }
});

test('what is worn over the clothes draws on the small and the large, from both sides', () => {
  const props: readonly GearName[] = ['crab', 'snowman-without-snow', 'bone', 'fish'];
  const extras = [...new Set([...props, ...namesOf(GEAR)])];
  for (const look of [TROUPE.boy, { ...TROUPE.boss, age: 'baby' as const }, TROUPE.boss])
    for (const view of ['front', 'back'] as const) {
      const worn = puppet({ ...look, extras }, view).parts.filter(({ key }) => / (near|far)$/.test(key));
      // More parts than extras means that at least one extra has more than one layer. It also
      // keeps `every` from passing on an empty list.
      expect(worn.length).toBeGreaterThan(extras.length);
      expect(worn.every((part) => isSound(partPicture(part)))).toBe(true);
    }
});

test('clothes are drawn without anybody in them', () => {
  const art = clothes({ outfit: 'seaside', hat: 'straw', extras: ['dogEars', 'swimRing'] }, 100);
  expect(isSound(picture(art))).toBe(true);
  expect(art).not.toContain(SKIN.fair);
  // The size asked for, 100, and the margin of 1 above and below.
  expect(Math.round(picture(art).frame.h)).toBe(102);
});

test('everybody draws from the side, in every hat and hair, and nobody is bent out of shape', () => {
  for (const look of [...Object.values(TROUPE), ...namesOf(HATS).map((hat) => ({ ...TROUPE.boss, hat }))]) {
    const [front, side] = [{}, { side: 1 }].map((pose) => shown(puppet(look), pose, { mood: 'crying' }).map((part) => partPicture(part)));
    expect(side?.every(isSound)).toBe(true);
    const width = (pictures: readonly Picture[] = []): number => Math.max(...pictures.map(({ frame }) => frame.w));
    // Compares the widest single part of each view, not the whole figure: if that is 100 from the
    // front, it must stay under 130 from the side.
    expect(width(side)).toBeLessThan(width(front) * 1.3);
  }
});

test('what is sewn on a chest keeps its colours when somebody turns', () => {
  const look = { ...TROUPE.granny, sewn: [sewnOn('chest', thingPicture('pearls').svg())] };
  const art = puppet(look, 'side')
    .parts.map(({ svg }) => svg)
    .join('');
  const [opened, closed] = [/<linearGradient/g, /<\/linearGradient/g].map((tag) => art.match(tag)?.length);
  expect(opened).toBeGreaterThan(0);
  expect(opened).toBe(closed);
  const names = new Set([...art.matchAll(/id="([^"]*)"/g)].map(([, name]) => name));
  // Ids are gathered from all parts joined together, so a reference may point into another part.
  // Whatever is left over here has lost its gradient or clip.
  expect([...art.matchAll(/url\(#([^)]*)\)/g)].filter(([, name]) => !names.has(name))).toEqual([]);
});

test('every outfit is drawn on somebody who kneels, sits or walks past', () => {
  for (const outfit of namesOf(OUTFITS))
    for (const look of [TROUPE.boy, TROUPE.boss])
      for (const pose of [POSES.kneel, POSES.sit, MOVES.walk.at(0.3)]) {
        const parts = shown(puppet({ ...look, outfit }), pose, { mood: 'calm' });
        expect(
          parts.every((part) => isSound(partPicture(part))),
          outfit,
        ).toBe(true);
        const skirts = new Set(parts.flatMap(({ drape }) => drape ?? []));
        // Parts without a drape add nothing, so trousers give 0 and a skirt 1, however many parts
        // share that same drape object.
        expect(skirts.size, `${outfit} has one skirt`).toBeLessThan(2);
      }
});

test('both hands reach what they carry, on the small and the large, at rest and at work', () => {
  for (const own of [TROUPE.boy, TROUPE.granny, TROUPE.boss])
    for (const pose of [POSES.stand, POSES.sit, MOVES.walk.at(0.3), MOVES.plaza.at(0.2)]) {
      const look = { ...own, hold: { both: held('package') } };
      const { body } = puppet(look);
      const { handL, handR, load } = solve(body, holding(pose, look));
      // Makes the limits below fit bodies of any size: where upper and fore add up to 34.5, size
      // is 0.5, and a hand may be up to 29 from the middle of the load.
      const size = (body.upper + body.fore) / 69;
      for (const hand of [handL, handR]) expect(Math.hypot(hand.x - load.x, hand.y - load.y) / size).toBeLessThan(58);
      // The difference keeps its sign, so crossed hands fail as well.
      expect((handR.x - handL.x) / size).toBeGreaterThan(50);
    }
});

test('every pose and every moment of a move has a place for all bones', () => {
  // Twelve moments from 0 up to, but not including, the full period: a period of 1.2 is tried at
  // 0, 0.1 and so on to 1.1. `at` is taken off its move here, so it must work without `this`.
  const moments = Object.values(MOVES).flatMap(({ at, period }) => Array.from({ length: 12 }, (_, i): Pose => at((i / 12) * period)));
  for (const look of [TROUPE.boy, TROUPE.boss]) {
    const { body } = puppet(look);
    for (const pose of [...Object.values(POSES), ...moments]) {
      const numbers = Object.values(solve(body, pose)).flatMap((spot) => Object.values(spot));
      expect(numbers.every(Number.isFinite)).toBe(true);
    }
  }
});

test('every place draws at every hour', () => {
  const places = (light: Light): Place[] => [
    room({ wall: 'stripes', floor: 'planks', light, window: { x: 200, curtain: 'red' }, door: { x: 500 }, furniture: [{ is: 'pendant', x: 300 }] }),
    corridor({ light, doors: [{ side: 'left', far: 1.4, look: 'ajar' }] }),
    street({ light, houses: namesOf<House>(HOUSES) }),
    ...namesOf<Land>(LANDS).map((land) => nature({ land, light })),
    ...namesOf<Side>(SIDES).map((side) => road({ side, light })),
  ];
  for (const light of namesOf<Light>(LIGHTS))
    for (const { back, things } of places(light)) expect([back, ...things.map((one) => one.picture)].every(isSound)).toBe(true);
});

test('the same figure keeps its list of parts, and a new hat leaves all other pictures as they are', () => {
  const [one, other] = [puppet(TROUPE.granny), puppet({ ...TROUPE.granny, hat: 'crown' })];
  const parts = shown(one, MOVES.walk.at(0.1), { mood: 'calm' });
  // Identity matters, not just equal content: `Doll` keeps its pieces in maps keyed by this list,
  // and a fresh list in each step would make it build them again and let the maps grow.
  expect(shown(one, MOVES.walk.at(0.4), { mood: 'calm' })).toBe(parts);
  expect(shown(one, MOVES.walk.at(0.4), { mood: 'angry' })).not.toBe(parts);
  // Works because `partPicture` hands back the same picture object for parts that two puppets have
  // in common.
  const known = new Set(parts.map((part) => partPicture(part)));
  const more = shown(other, MOVES.walk.at(0.1), { mood: 'calm' }).filter((part) => !known.has(partPicture(part)));
  expect(more.map(({ key }) => key)).toEqual(['hat profile']);
});

test('an arc without width is a straight line', () => {
  // SVG draws an arc with a zero radius as a straight line. This one runs from -50 to 50, which is
  // 100 and the margin twice.
  expect(picture(path('M0 -50A0 50 0 0 0 0 50', '#fff')).frame.h).toBe(102);
});

test('a frame holds turned shapes, and cut ones whose outline comes later', () => {
  // Half a turn about its own corner moves the square from 30..58 to 2..30, so with the margin the
  // frame begins at 1. The match is close, not exact, because sines and cosines round.
  const turned = '<rect x="30" y="30" width="28" height="28" transform="rotate(-180 30 30)"/>';
  expect(picture(turned).frame.x).toBeCloseTo(1);
  const cut =
    '<g clip-path="url(#a)"><rect x="2" y="3" width="4" height="5"/></g><defs><clipPath id="a"><rect width="32" height="32"/></clipPath></defs>';
  // The outline of 32 by 32 cuts nothing off and must not count as a shape itself: what remains is
  // the small rect, 4 by 5, with its margin.
  expect(picture(cut).frame).toEqual({ x: 1, y: 2, w: 6, h: 7 });
});

test('a picture tells where something is written on it', () => {
  const sign = picture(path('M-100 -50h200v100h-200Z', '#fff') + at(40, 0, write(0, 0, '开门', { size: 30 })));
  const [word, ...others] = (sign.frame as Frame).words ?? [];
  expect(others).toEqual([]);
  // Two signs of size 30 are 60 wide and centred on 40, so they begin at 10. Rounding to tens
  // leaves room for small differences in measuring, and a missing word turns into zeros, which
  // fail.
  expect([word?.x, word?.y, word?.w, word?.h].map((v = 0) => Math.round(v / 10) * 10)).toEqual([10, -20, 60, 30]);
});
