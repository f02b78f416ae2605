import { type Node, TOUCH_EVENTS } from 'engine';

const hasSize = ({ width, height, reach }: Node): boolean => (width > 0 && height > 0) || reach !== null;
/** What is touched in it is heard by all around. */
const canBeMet = (node: Node): boolean => node.active && ((node.takesTouches && hasSize(node)) || node.children.some(canBeMet));
const isDeaf = (node: Node): boolean => !hasSize(node) && TOUCH_EVENTS.some((type) => node.events.has(type)) && !canBeMet(node);

/** Whoever waits for a finger there and can never feel one: neither the node nor anything in it has a size. */
export const deafIn = (node: Node): Node[] => (node.active ? [...(isDeaf(node) ? [node] : []), ...node.children.flatMap(deafIn)] : []);
