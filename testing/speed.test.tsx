/*
 * Measures how fast a game runs without a browser. A stage of 60 nodes, half of them animated, is
 * tapped and then run for 20 s of game time, and the game time passed is divided by the real time
 * it took. Up to five such rounds are played, until one reaches 200.
 */
import { Component, game, type Node, tween } from 'engine';
import { expect, test } from 'vitest';
import { openScene } from './index';

/** Sways all the time, blinks now and then, and speaks when it is asked. */
class Figure extends Component {
  override start(): void {
    tween(this.node).forever((t) => t.by(0.8, { y: 20, angle: 10 }, 'sineInOut').by(0.8, { y: -20, angle: -10 }, 'sineInOut'));
    void this.live();
  }
  private async live(): Promise<void> {
    while (true) {
      await this.wait(1 + game.random());
      await tween(this.node).to(0.1, { scaleY: 0.9 }).to(0.1, { scaleY: 1 }).done;
    }
  }
}

const crowd = (
  <node name="crowd">
    {Array.from({ length: 60 }, (_, i) => (
      <node name={`${i}`} x={(i % 10) * 60 - 300} y={i * 10 - 300} width={50} height={50}>
        {i % 2 === 0 && <Figure />}
      </node>
    ))}
  </node>
);

test('an ordinary level is played at two hundred times real time', async () => {
  const level = await openScene(crowd);
  // A tap is refused where nothing listens, so even the nodes without a figure get a listener.
  level.root.children.forEach((node: Node) => void node.on('touchEnd', () => {}));
  const factors: number[] = [];
  // Others may be busy on this machine: the best round counts.
  for (let round = 0; round < 5 && Math.max(0, ...factors) < 200; round++) {
    const [time, start] = [game.time, performance.now()];
    await level.tap(`${round}`);
    await level.run({ seconds: 20 });
    // The real time is in milliseconds, hence the 1000: 20 game seconds in 100 ms make a factor of
    // 200.
    factors.push((game.time - time) / ((performance.now() - start) / 1000));
  }
  expect(Math.max(...factors)).toBeGreaterThan(200);
});
