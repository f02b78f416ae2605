/*
 * Clones small live trees, adds the copies to the running game and compares them with their
 * originals: state and inner links carry over to the twins, pictures stay shared, listeners and
 * made helpers stay behind.
 */
import { show } from 'testing/small';
import { expect, test } from 'vitest';
import { Component, clone, game, link, Node, Sprite } from './index';

class Guide extends Component {
  target = link();
  speed = 1;
}

test('a copy of a live node has its present state, but none of its listeners', () => {
  const top = show(
    <node name="s">
      <Guide target="a" />
      <node name="a" />
    </node>,
  );
  top.at('a').x = 40;
  top.the(Guide).speed = 9;
  top.on('touchStart', () => {});
  const copy = game.root.add(clone(top));
  expect([copy.the(Guide).speed, copy.the(Guide).target === copy.at('a'), copy.at('a').x, copy.takesTouches]).toEqual([9, true, 40, false]);
});

test('a copy shows the same picture', () => {
  // Its prototype is its own, so `clone` does not take it for plain data; having `svg` is what
  // lets it through, uncopied.
  class Drawn {
    name = 'a';
    frame = { x: 0, y: 0, w: 10, h: 10 };
    svg = () => '';
  }
  const picture = new Drawn();
  const top = show(<Sprite picture={picture} />);
  expect(game.root.add(clone(top)).the(Sprite).picture).toBe(picture);
});

test('a copy makes its own helpers, and leaves those of the original alone', () => {
  class Maker extends Component {
    helper: Node | null = null;
    readonly helpers: Node[] = [];
    override preload(): void {
      const made = new Node('helper');
      // Marked as made, it is left out of the copy, whose own `preload` then finds `helper` null
      // and the list empty.
      made.isMade = true;
      this.helper ??= this.node.add(made);
      this.helpers.push(this.helper);
    }
  }
  const top = game.root.add(new Node('top'));
  top.attach(Maker);
  const copy = game.root.add(clone(top));
  const { helper, helpers } = copy.the(Maker);
  expect([helper?.parent, helpers]).toEqual([copy, [helper]]);
});
