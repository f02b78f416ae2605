import { Prop } from 'art/components/Prop';
import type { Reveal } from 'art/components/reveal';
import { Thing } from 'art/components/Thing';
import { Node, playClip, type UsualClip } from 'engine';
import { Guises } from './Guises';
import { Heap } from './Heap';
import { sweep } from './sweep';

/** Children can be named themselves. */
type Look = string | number | null | Node;
const childOf = (parent: Node, which: Look): Node | null => (which === null || which instanceof Node ? which : parent.child(which));

/** What was asked for last, by its parent: another look that is still on its way there comes too late. */
const asked = new WeakMap<Node, Node | null>();

/** Ends the look that something has only for a moment. */
const moments = new WeakMap<Node, (how?: Reveal) => void>();

/** The part that has to be hit is no look, and stays. */
const looksOf = (parent: Node): Node[] => parent.children.filter(({ isMade, name }) => !isMade && name !== 'rect');

/** Shows one child and hides the others; null, or a child that is not there, hides them all. */
export const showOnly = (parent: Node, which: Look): Node | null => {
  const shown = childOf(parent, which);
  asked.set(parent, shown);
  for (const child of looksOf(parent)) child.active = child === shown;
  return shown;
};

/** Gives a thing another look, whatever it is made of: one of a thing's looks, another prop, a guise of somebody, some things of a heap, or one of its children. */
export const changeLook = (node: Node, look: string | number | null, how?: Reveal): Promise<void> => {
  moments.delete(node);
  return dress(node, look, how);
};

/** The same until `end` is called; then it looks as before. Another moment takes its place, and whatever gets a new look for good keeps that. */
export const lendLook = (node: Node, look: string | number | null, how?: Reveal): { comes: Promise<void>; end: () => void } => {
  moments.get(node)?.();
  const [before, guises] = [lookOf(node), node.get(Guises)];
  const undo = guises?.lend(look);
  const comes = guises ? Promise.resolve() : dress(node, look, how);
  const lent = lookOf(node);
  const back = (way?: Reveal): void => {
    if (moments.get(node) !== back) return;
    moments.delete(node);
    if (undo) undo();
    else if (lookOf(node) === lent) void dress(node, before, way);
  };
  moments.set(node, back);
  return { comes, end: () => back(how) };
};

const lookOf = (node: Node): Look => {
  const [thing, prop, heap] = [node.get(Thing), node.get(Prop), node.get(Heap)];
  if (thing ?? heap) return (thing ?? heap)?.look ?? null;
  if (prop) return prop.of;
  const next = asked.get(node);
  return next?.active ? next : (looksOf(node).find(({ active }) => active) ?? null);
};

const dress = async (node: Node, look: Look, how?: Reveal): Promise<void> => {
  const [thing, prop, taker] = [node.get(Thing), node.get(Prop), node.get(Guises) ?? node.get(Heap)];
  if (thing) await thing.show(String(look), how);
  else if (taker) taker.take(look as string);
  else if (prop) await prop.show(look as Prop['of'], how);
  else await changeChild(node, look, how);
};

const changeChild = async (parent: Node, which: Look, how?: Reveal): Promise<void> => {
  const old = looksOf(parent).find(({ active }) => active);
  const next = childOf(parent, which);
  if (how === 'fill' && old && next && old !== next) {
    asked.set(parent, next);
    await sweep(old, next);
    if (asked.get(parent) === next) showOnly(parent, which);
  } else if (showOnly(parent, which) && next && how) await playClip(next, CLIPS[how] ?? 'fadeIn');
};

/** A child comes with the clip that is closest to the way in which a picture changes. */
const CLIPS: Partial<Record<string, UsualClip>> = { jelly: 'jelly', pop: 'popIn', stamp: 'popIn', drop: 'drop' };
