/*
 * Holds what granny and her rival say, in an order that other modules count on, since they pick a
 * line by its index.
 */
import { script, spokenBy } from 'kits/story/lines';

const granny = spokenBy('granny');
const charmer = spokenBy('charmer');

/** The first nine belong to the things of that number. */
export const leveltextdata = script('lv651_7_', [
  granny('辣！都让开，我要喷了！'),
  granny('这口气，我从早上攒到现在！'),
  granny('退一步不是怕，是助跑！'),
  granny('这个月电费……唉——！'),
  granny('唔……甜得张不开嘴！'),
  granny('不是我吹，是蒜厉害！'),
  granny('吵了邻居十年，就为今天！'),
  granny('等会儿，我先舔完这口……'),
  granny('谁说过不许插电了？'),
  charmer('吃人嘴软，吹不动了吧？'),
  granny('他住你头上了，记得收租！'),
  granny('听说你能从村头吹到村尾？'),
  charmer('牛都吹上\n天了，还怕\n只虫？'),
]);
/**
 * Places in the list above, not texts: a line put in before them shifts all four.
 */
export const [LOST, WON, ASKS, BOASTS] = [9, 10, 11, 12];
