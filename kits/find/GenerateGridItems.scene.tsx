/*
 * A small playable level around GenerateGridItems: a grid of cats with one dog among them, which
 * the player has to tap. It runs one round for each animation in GenerateAnim_316, and each round
 * waits for its grid to be gone before the next begins.
 */
import { Prop, Room } from 'art/components';
import { link, type Node } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { GenerateAnim_316, GenerateGridItems } from './GenerateGridItems';

class OddOneOut extends StoryLevel {
  grid = link(GenerateGridItems);

  override async play() {
    const { grid } = this;
    for (const anim of Object.values(GenerateAnim_316)) {
      Object.assign(grid, { generateAnim: anim, destroyAnim: anim });
      // Listens before generate is called, because GENERATE_SPOT comes before the grid is
      // complete; a listener added after the await would miss it and the round would never go on.
      const odd = new Promise<Node>((resolve) => grid.once(GenerateGridItems.EventType.GENERATE_SPOT, resolve, this));
      await grid.generate();
      await this.tapped(await odd);
      await grid.destroyItems();
    }
  }
}

/** One of them is no cat. Each time it is found, the next grid comes in another way. */
export const scene = (
  <LevelRoot name="odd">
    <OddOneOut grid="grid" />
    <Room name="room" wall="stripes" floor="planks" />
    <node name="grid" width={660} height={660}>
      <GenerateGridItems fillNode="cat" spotNode="dog" colSpace={10} rowSpace={10} />
    </node>
    <node name="cat" width={110} height={110} active={false}>
      <Prop of="cat-face" size={110} isCentred />
    </node>
    <node name="dog" width={110} height={110} active={false}>
      <Prop of="dog-face" size={110} isCentred />
    </node>
  </LevelRoot>
);
