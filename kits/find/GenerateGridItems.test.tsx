/*
 * Tests GenerateGridItems on a bare node: what fills the grid, where cells stand, how they shrink
 * to fit, and how each animation comes in and goes out. Time moves only by run, so states halfway
 * through can be checked; settled follows where a promise has to go on before the events are
 * compared.
 */
import type { Node } from 'engine';
import { run, settled, show } from 'testing/small';
import { expect, test } from 'vitest';
import { GenerateAnim_316, GenerateGridItems } from './GenerateGridItems';

const grid = (fields: Partial<Pick<GenerateGridItems, 'generateAnim' | 'destroyAnim' | 'colSpace'>> = {}) => {
  const top = show(
    <node width={800} height={400}>
      <GenerateGridItems fillNode="cat" spotNode="dog" {...fields} />
      <node name="cat" width={100} height={100} active={false} />
      <node name="dog" width={100} height={100} active={false} />
    </node>,
  );
  const items = top.the(GenerateGridItems);
  const heard: string[] = [];
  // Each event is kept as its type and, if it brings a node, that node's name, as in
  // "GENERATE_SPOT dog".
  for (const type of Object.values(GenerateGridItems.EventType)) items.on(type, (odd?: Node) => void heard.push([type, odd?.name].join(' ').trim()));
  return { top, items, heard, cells: () => items.fillAllNodes };
};
const names = (cells: readonly Node[]) => cells.map(({ name }) => name).sort();
/**
 * In the order of sorted names, since the place of the dog in the grid is left open.
 */
const one = ['cat', 'dog'].flatMap((name) => Array<string>(name === 'cat' ? 15 : 1).fill(name));

test('sixteen cells fill it, one of them is another one, and a new grid takes the place of the old one', async () => {
  const { top, items, heard, cells } = grid();
  await items.generate();
  await items.generate();
  run(0.1);
  expect(heard).toEqual(['GENERATE_SPOT dog', 'GENERATE_COMPLETE', 'GENERATE_SPOT dog', 'GENERATE_COMPLETE']);
  expect(names(cells())).toEqual(one);
  // The first two children are the templates, cat and dog. Rows left over from the first grid
  // would show up here as extra ones.
  expect(top.children.slice(2).map(({ name, children }) => `${name} ${children.length}`)).toEqual(['row_0 4', 'row_1 4', 'row_2 4', 'row_3 4']);
  const places = cells().map((cell) => ({ ...cell.placeIn(top), scale: cell.scale, active: cell.active }));
  expect([places[0], places.at(-1)]).toEqual([
    { x: -150, y: 150, scale: 1, active: true },
    { x: 150, y: -150, scale: 1, active: true },
  ]);
  void items.destroyItems();
  expect([heard.at(-1), cells()]).toEqual(['DESTROY_COMPLETE', []]);
  await items.generate();
  expect(cells()).toHaveLength(16);
});

test('with room between them they still fit', () => {
  const { top, items, cells } = grid({ colSpace: 400 });
  void items.generate();
  // Four cells of 100 and three gaps of 400 need 1600, twice the 800 there is. At half size a cell
  // is 50 wide, so the first one's centre is at -375 and its left edge at -400.
  expect(cells()[0]?.scale).toBe(0.5);
  expect([top.worldBox().width, (cells()[0]?.placeIn(top).x ?? 0) - 25]).toEqual([800, -400]);
});

const { fade, bounce, flip, fadeInTurn, bounceInTurn, flipInTurn } = GenerateAnim_316;

test.each([
  ['fade', fade, { opacity: 128 }, 0.2],
  ['bounce', bounce, { scaleX: 1.09, scaleY: 1.09 }, 0.2],
  ['turn over', flip, { scaleX: -1, scaleY: 1 }, 0.2],
  ['fade in turn', fadeInTurn, { opacity: 128 }, 1.7],
  ['bounce in turn', bounceInTurn, { scaleX: 1.09, scaleY: 1.09 }, 1.7],
  ['turn over in turn', flipInTurn, { scaleX: -0.5, scaleY: 1 }, 1.7],
] as const)('cells %s', async (_, anim, halfway, seconds) => {
  const { items, heard, cells } = grid({ generateAnim: anim, destroyAnim: anim });
  void items.generate();
  run(0.1);
  const [first, last] = [cells()[0], cells().at(-1)] as [Node, Node];
  // The second argument sets the tolerance: -1 allows an opacity to be off by less than 5, and 1
  // allows a scale less than 0.05.
  for (const [field, value] of Object.entries(halfway)) expect(first[field as keyof typeof halfway]).toBeCloseTo(value, field === 'opacity' ? -1 : 1);
  // Stops 0.05 seconds before the end, at 1.65 of 1.7 for cells in turn, where completion must not
  // be heard yet. The next run goes 0.05 past it.
  run(seconds - 0.15);
  await settled();
  expect(heard).toEqual(['GENERATE_SPOT dog']);
  run(0.1);
  await settled();
  expect([heard.at(-1), last.opacity, last.scaleX]).toEqual(['GENERATE_COMPLETE', 255, 1]);
  void items.destroyItems();
  run(seconds + 0.05);
  // Cells leave either by opacity or by scale, and the product is 0 whichever of them reaches 0.
  // The last cell was taken earlier, as the list is empty after the end.
  expect(last.opacity * last.scaleX).toBeCloseTo(0);
  await settled();
  expect([heard.at(-1), cells()]).toEqual(['DESTROY_COMPLETE', []]);
});
