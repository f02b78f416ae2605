/** When hooks run: the only place that calls them. */
import { Component } from './Component';
import type { Node } from './Node';
import { guarded } from './problems';
import { standsStill } from './standstill';
import { timers } from './Timers';
import { endTweens, holdTweens } from './tweens';

type HookName = 'preload' | 'load' | 'enable' | 'start' | 'disable' | 'unload';

const hook = (component: Component, name: HookName): void => guarded(component, name, () => component[name]());

const doomed: Node[] = [];
let starting: Component[] = [];
const running = new Set<Component>();

/** All nodes of a tree that are to be seen once its top is: parents first. */
const shownBelow = (node: Node, into: Node[] = []): Node[] => {
  into.push(node);
  for (const child of node.children) if (child.active && !child.isDoomed) shownBelow(child, into);
  return into;
};

/** A tree appears: first all pre-loads, then all loads, then all enables, parents before children. */
export const bringToLife = (top: Node): void => {
  const nodes = shownBelow(top);
  for (const node of nodes) node.isActiveInTree = true;
  for (const node of nodes) holdTweens(node, false);
  const components = nodes.flatMap((node) => node.components);
  for (const component of components) preload(component);
  for (const component of components) load(component);
  for (const component of components) enable(component);
};

const preload = (component: Component): void => {
  if (component.life.preloaded || component.life.ended || !component.node.isActiveInTree) return;
  component.life.preloaded = true;
  hook(component, 'preload');
};

const load = (component: Component): void => {
  // A hook before this one may have hidden the node again: then it loads when it is shown.
  if (component.life.loaded || component.life.ended || !component.node.isActiveInTree) return;
  preload(component);
  component.life.loaded = true;
  hook(component, 'load');
};

const enable = (component: Component): void => {
  const { life, node } = component;
  if (life.running || life.ended || !life.loaded || !component.enabled || !node.isActiveInTree) return;
  life.running = true;
  if (!life.started) starting.push(component);
  if (component.update !== Component.prototype.update || component.lateUpdate !== Component.prototype.lateUpdate) running.add(component);
  hook(component, 'enable');
};

const disable = (component: Component): void => {
  if (!component.life.running) return;
  component.life.running = false;
  running.delete(component);
  hook(component, 'disable');
};

/** A component was added to a living node, or switched on or off. */
export const runIfDue = (component: Component): void => {
  if (!component.node.isActiveInTree) return;
  load(component);
  if (component.enabled) enable(component);
  else disable(component);
};

export const putToSleep = (top: Node): void => {
  const nodes: Node[] = [];
  const collect = (node: Node): void => {
    if (!node.isActiveInTree) return;
    node.isActiveInTree = false;
    nodes.push(node);
    node.children.forEach(collect);
  };
  collect(top);
  for (const node of nodes) {
    holdTweens(node, true);
    for (const component of node.components.slice()) disable(component);
  }
};

export const doom = (node: Node): void => {
  doomed.push(node);
};

/** Ends what was destroyed in this step, and what its last hooks destroy on their way out. */
export const buryDoomed = (): void => {
  for (let node = doomed.shift(); node; node = doomed.shift()) {
    node.detach();
    bury(node);
  }
};

const bury = (node: Node): void => {
  node.isDoomed = true;
  for (const child of node.children.slice()) bury(child);
  for (const component of node.components.slice()) forgetLife(component);
  endTweens(node);
  node.events.clear();
};

export const forgetLife = (component: Component): void => {
  if (component.life.ended) return;
  disable(component);
  component.life.ended = true;
  if (component.life.loaded) hook(component, 'unload');
  timers.cancelAll(component);
  for (const listeners of component.heard) listeners.offOwner(component);
  component.heard.clear();
};

/** Start hooks come before the first update; those that they bring to life start as well. */
export const runStarts = (): void => {
  while (starting.length) {
    const now = starting;
    starting = [];
    for (const component of now) {
      if (!component.life.running || component.life.started) continue;
      component.life.started = true;
      hook(component, 'start');
    }
  }
};

const isAwake = ({ life, node }: Component): boolean => life.running && life.started && !standsStill(node);

export const runUpdates = (seconds: number): void => {
  for (const component of running) if (isAwake(component)) guarded(component, 'update', () => component.update(seconds));
};
export const runLateUpdates = (seconds: number): void => {
  for (const component of running) if (isAwake(component)) guarded(component, 'lateUpdate', () => component.lateUpdate(seconds));
};
