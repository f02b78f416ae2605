/*
 * Checks masks from three sides: joined strokes cover a finger's way with few forms, a rectangle
 * cuts touches and boxes, and drawn forms cut boxes.
 */
import { game, insidePolygon, Mask, type Point } from 'engine';
import { show } from 'testing/small';
import { expect, test } from 'vitest';

test('a finger wipes without a gap, and leaves few forms however slow it is', () => {
  const mask = show(
    <node>
      <Mask by="forms" />
    </node>,
  ).the(Mask);
  const way = Array.from({ length: 400 }, (_, i): Point => ({ x: i, y: 60 * Math.sin(i / 40) }));
  // Each step is under 2 units long, so strokes merge as long as they span less than half the
  // radius, 10 units.
  for (const [i, to] of way.slice(1).entries()) mask.stroke(way[i] as Point, to, 20);
  const isSeen = (point: Point): boolean => mask.forms.some((form) => insidePolygon(point, form));
  expect(way.filter((point) => !isSeen(point) || !isSeen({ x: point.x, y: point.y + 17 }))).toEqual([]);
  expect(mask.forms.length).toBeLessThan(80);
});

test('what a rectangle cuts off can not be touched and takes no room, until the mask is switched off', () => {
  const scene = show(
    <node width={100} height={100}>
      <Mask />
      <node name="far" x={80} width={100} height={100} />
    </node>,
  );
  scene.at('far').on('touchStart', () => {});
  const under = (x: number) => game.touches.under({ x, y: 0 })?.name;
  // The scene spans -50 to 50 and `far` 30 to 130: 45 lies in both, 60 only in `far`.
  expect([under(45), under(60), scene.worldBox().width]).toEqual(['far', undefined, 100]);
  scene.the(Mask).enabled = false;
  expect([under(60), scene.worldBox().width]).toEqual(['far', 180]);
});

test('what drawn forms cut off takes no room either', () => {
  const scene = show(
    <node>
      <Mask by="forms" />
      <node name="far" x={80} width={100} height={100} />
    </node>,
  );
  const far = scene.at('far');
  // No forms yet means that nothing is seen, so the box is empty.
  expect([scene.worldBox().width, far.seenBox()]).toEqual([0, null]);
  scene.the(Mask).rectangle(-50, -50, 100, 100);
  // The form ends at 50 and `far` begins at 30, which leaves 20; its own `worldBox` stays uncut.
  expect([scene.worldBox(), far.seenBox(), far.worldBox().width]).toEqual([
    { x: 30, y: -50, width: 20, height: 100 },
    { x: 30, y: -50, width: 20, height: 100 },
    100,
  ]);
});
