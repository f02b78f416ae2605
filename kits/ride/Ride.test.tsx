/*
 * Steps time by hand with `run` to check that what moves below a node takes its speed from the
 * `Ride` there, and that thrown and fluttering things end at the right place and angle.
 */
import { Label } from 'engine';
import { run, show } from 'testing/small';
import { expect, test } from 'vitest';
import { AtSpeed, Flutters, GoesBy, Ride, Rolls, Speedo } from './Ride';

test('strip, wheel and streaks have one speed', () => {
  const land = show(
    <node>
      <Ride speed={100} />
      <node name="strip" x={50}>
        <GoesBy again={360} />
      </node>
      <node name="hill">
        <GoesBy again={360} share={0.5} gone={10} />
      </node>
      <node name="wheel">
        <Rolls radius={100} />
      </node>
      <node name="streaks">
        <AtSpeed from={200} />
      </node>
    </node>,
  );
  const [strip, hill, wheel, streaks] = land.children;
  run(1);
  // The strip goes from 50 to 50 - 100. The hill had 10 behind it and moves at half speed: 0 - (10
  // + 50).
  expect([strip?.x, hill?.x].map((x) => Math.round(x ?? 0))).toEqual([-50, -60]);
  expect(wheel?.angle).toBeCloseTo(-180 / Math.PI);
  expect(streaks?.opacity).toBe(0);
  land.the(Ride).speed = 300;
  run(1);
  // 400 units in all are one length of 360 and 40 more, so it has come again and stands at 10.
  expect(strip?.x).toBeCloseTo(50 - 400 + 360);
  expect(streaks?.opacity).toBe(255);
});

test('what is thrown off is upright in the end, and in nobody’s way', async () => {
  const land = show(
    <node>
      <Ride speed={100} />
      <node name="hat" width={90} height={90} />
    </node>,
  );
  const hat = land.at('hat');
  const thrown = land.the(Ride).fling(hat, { to: { x: -720, y: -180 }, turns: -2, seconds: 0.5 });
  run(0.5);
  // The flight takes 0.5 seconds but the turning at least 1, so the hat has arrived with one of
  // two turns done.
  expect([hat.x, Math.round(hat.angle)]).toEqual([-720, -360]);
  run(0.6);
  await thrown;
  expect([hat.angle, hat.clips?.({ x: 0, y: 0 })]).toEqual([0, false]);
});

test('a scarf flies the higher, the faster it goes, and the pill tells how fast that is', () => {
  const bike = show(
    <node>
      <Ride speed={0} />
      <node name="scarf" angle={10}>
        <Flutters by={-80} full={6000} reach={0} />
      </node>
      <Label name="pill" text="">
        <Speedo text="$1 km/h" per={25} />
      </Label>
    </node>,
  );
  run(0.2);
  expect([bike.at('scarf').angle, bike.at('pill').the(Label).text]).toEqual([10, '0 km/h']);
  void bike.the(Ride).reach(6000, 0.5);
  run(0.3);
  const [between] = [bike.at('scarf').angle];
  run(0.5);
  // 10 at rest and -80 from the wind; `reach={0}` takes out the sine, or the angle would depend on
  // the moment.
  expect(bike.at('scarf').angle).toBeCloseTo(-70);
  expect(between).toBeGreaterThan(-70);
  expect(bike.at('pill').the(Label).text).toBe('240 km/h');
});
