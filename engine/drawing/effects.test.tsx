/*
 * Steps the game and checks by plain numbers where trail points and particles are, and when they
 * are gone.
 */
import { clone, game, Particles, type Spray, Trail } from 'engine';
import { run, show } from 'testing/small';
import { expect, test } from 'vitest';

test('a trail lies where its node has been, gets shorter behind it, and never leads back to where it was put away', () => {
  const node = show(<Trail />);
  const trail = node.the(Trail);
  for (let i = 0; i < 60; i++) {
    node.x += 10;
    game.step();
  }
  const [first, ...others] = trail.points;
  expect(first).toMatchObject({ x: 0, left: 1 });
  // 0.4 seconds are 24 steps of 10 units, give or take half a step.
  expect(others.at(-1)?.x).toBeCloseTo(-240, -1);
  const copy = game.root.add(clone(node));
  // The list of places is plain data and gets cloned, but `enable` empties it.
  expect(copy.the(Trail).points).toEqual([]);
  node.x = -500;
  trail.reset();
  game.step();
  expect(trail.points).toHaveLength(1);
  run(1);
  // At rest no place is added until the last one is too old, so one is left.
  expect(trail.points.length).toBeLessThan(2);
});

const spray: Spray = { amount: 20, life: [0.5, 1], speed: [100, 100], size: [10, 10] };

test('a burst is over when its last particle is, and can begin again', () => {
  const particles = show(<Particles of={spray} />).the(Particles);
  run(0.4);
  expect([...particles.now()]).toHaveLength(20);
  // Without pull or drag the way is speed times age: 100 * 0.4.
  for (const { x, y } of particles.now()) expect(Math.hypot(x, y)).toBeCloseTo(40);
  run(0.7);
  expect([...particles.now()]).toEqual([]);
  particles.restart();
  game.step();
  expect([...particles.now()]).toHaveLength(20);
});

test('a stream flows until it is stopped, and runs dry', () => {
  const particles = show(<Particles of={{ ...spray, streams: true, life: [1, 1] }} />).the(Particles);
  run(3);
  expect([...particles.now()].length).toBeGreaterThanOrEqual(20);
  expect([...particles.now()].length).toBeLessThanOrEqual(particles.most);
  particles.stop();
  run(0.5);
  // Stopped at 3 seconds, the stream ends with particle 60; half a second later those before 50
  // are gone, which leaves 11.
  expect([...particles.now()].length).toBeLessThanOrEqual(11);
  run(0.6);
  expect([...particles.now()]).toEqual([]);
});
