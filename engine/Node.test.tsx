/*
 * Builds small trees from markup and checks how places, boxes and mirroring carry through nested
 * parents, and that `moveTo` leaves a node where it is on the screen.
 */
import { show } from 'testing/small';
import { expect, test } from 'vitest';
import { game } from './index';

test('the world box joins what is active below, the own box is the rectangle alone', () => {
  const top = show(
    <node name="a" x={100} y={100} scale={2} width={10} height={10}>
      <node name="b" x={50} width={10} height={10} />
      <node name="c" x={-500} width={10} height={10} active={false} />
    </node>,
  );
  // `a` reaches from 90 to 110; `b` stands at 100 + 2 * 50 = 200 and reaches to 210, which makes
  // the width 120. If the hidden `c` counted, the box would begin far to the left.
  expect(top.worldBox()).toEqual({ x: 90, y: 90, width: 120, height: 20 });
  expect(top.ownBox()).toEqual({ x: 90, y: 90, width: 20, height: 20 });
});

test('there and back through turned and mirrored parents; moving to another parent keeps the place', () => {
  const top = show(
    <node name="a" x={100} y={50} angle={90} scaleX={-2}>
      <node name="b" x={10} y={5} angle={20} />
      <node name="c" x={3} angle={-40} scale={3} />
    </node>,
  );
  const b = top.at('b');
  const before = b.toWorld({ x: 7, y: 3 });
  const back = b.toLocal(before);
  // Rounded to six decimals, because turning there and back leaves tiny errors.
  expect([back.x, back.y].map((v) => Math.round(v * 1e6) / 1e6)).toEqual([7, 3]);
  const place = b.toWorld();
  b.moveTo(game.root);
  // The root is neither moved nor scaled, so the local place of `b` is now its place on the
  // canvas.
  expect(b.x).toBeCloseTo(place.x);
  expect(b.y).toBeCloseTo(place.y);
});

test('what is mirrored stays mirrored in another parent', () => {
  const top = show(
    <node name="a" x={100} scaleX={-1.5} scaleY={1.5}>
      <node name="b" x={10} y={5} angle={20} scale={2} />
    </node>,
  );
  const b = top.at('b');
  // A point away from the anchor is needed: the anchor itself would stay put even if the mirroring
  // were lost.
  const corner = b.toWorld({ x: 7, y: 3 });
  b.moveTo(game.root);
  expect(b.toWorld({ x: 7, y: 3 }).x).toBeCloseTo(corner.x);
  expect(b.toWorld({ x: 7, y: 3 }).y).toBeCloseTo(corner.y);
});
