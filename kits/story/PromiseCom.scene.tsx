/*
 * Shows how those who wait learn that the owner of their promises is gone. Destroying the stall
 * makes its PromiseCom cancel what is still open, so each `await` in waitsAt throws, and the catch
 * lets that figure shrug.
 */
import { Figure, Nature, Thing } from 'art/components';
import { LevelRoot } from './LevelRoot';
import { PromiseCom } from './PromiseCom';
import { StoryLevel } from './StoryLevel';

const QUEUE = ['boy', 'girl', 'father'] as const;

class Queue extends StoryLevel {
  override play() {
    const stall = this.find('stall');
    for (const who of QUEUE) void this.waitsAt(stall.the(PromiseCom), who);
    this.onTap(stall, () => stall.destroy());
  }
  private async waitsAt(stall: PromiseCom, who: string) {
    try {
      // The soup takes 600 seconds, so a tap within ten minutes finds all three still waiting.
      await stall.promise((served) => this.once(() => served('soup'), 600));
    } catch {
      await this.perform({ who, mood: 'shocked', strikes: 'shrug' });
    }
  }
}

/** Three wait for their soup. A tap takes the stall away, and each of them is told. */
export const scene = (
  <LevelRoot name="promises">
    <Queue />
    <Nature name="park" land="park">
      <Thing name="stall" of="stall" x={-205} y={-300} scale={1.2}>
        <PromiseCom />
      </Thing>
      {QUEUE.map((who, i) => (
        <Figure name={who} who={who} facing="left" x={10 + 130 * i} y={-330} />
      ))}
    </Nature>
  </LevelRoot>
);
