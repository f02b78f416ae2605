import { Prop } from 'art/components/Prop';
import type { Reveal } from 'art/components/reveal';
import { Thing } from 'art/components/Thing';
import { type Node, playClip, type UsualClip } from 'engine';
import { Guises } from './Guises';
import { Heap } from './Heap';
import { sweep } from './sweep';

/** What was asked for last, by its parent: another look that is still on its way there comes too late. */
const asked = new WeakMap<Node, Node | null>();

/** The part that has to be hit is no look, and stays. */
const looksOf = (parent: Node): Node[] => parent.children.filter(({ isMade, name }) => !isMade && name !== 'rect');

/** Shows one child and hides the others; null, or a child that is not there, hides them all. */
export const showOnly = (parent: Node, which: string | number | null): Node | null => {
  const shown = which === null ? null : parent.child(which);
  asked.set(parent, shown);
  for (const child of looksOf(parent)) child.active = child === shown;
  return shown;
};

/** Gives a thing another look, whatever it is made of: one of a thing's looks, another prop, a guise of somebody, some things of a heap, or one of its children. */
export const changeLook = async (node: Node, look: string | number | null, how?: Reveal): Promise<void> => {
  const [thing, prop, taker] = [node.get(Thing), node.get(Prop), node.get(Guises) ?? node.get(Heap)];
  if (thing) await thing.show(String(look), how);
  else if (taker) taker.take(look);
  else if (prop) await prop.show(look as Prop['of'], how);
  else await changeChild(node, look, how);
};

const changeChild = async (parent: Node, which: string | number | null, how?: Reveal): Promise<void> => {
  const old = looksOf(parent).find(({ active }) => active);
  const next = which === null ? null : parent.child(which);
  if (how === 'fill' && old && next && old !== next) {
    asked.set(parent, next);
    await sweep(old, next);
    if (asked.get(parent) === next) showOnly(parent, which);
  } else if (showOnly(parent, which) && next && how) await playClip(next, CLIPS[how] ?? 'fadeIn');
};

/** A child comes with the clip that is closest to the way in which a picture changes. */
const CLIPS: Partial<Record<string, UsualClip>> = { jelly: 'jelly', pop: 'popIn', stamp: 'popIn', drop: 'drop' };
