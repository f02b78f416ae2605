/*
 * Lists what is offered to the emperor and the boy, pair by pair. His thing comes first and the
 * boy's second, and the controller relies on that order. The side is where the emperor has to be;
 * if it is the same as before, nobody needs to swipe, as with the jar and the memorials.
 */
import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import type { Offer, Side, Step } from 'kits/swap/offers';
import * as art from './drawings';

/**
 * For pictures of this level only; things from the shared art bring their own scale and offset.
 */
const drawn = (picture: typeof art.jar): Markup => <Sprite picture={picture} scale={1.2} />;

/** What belongs to an emperor, and what to a boy: the same things from two ages. */
const pairs: readonly (readonly [side: Side, his: Offer, boys: Offer])[] = [
  [
    'right',
    { name: '御膳', shown: <Thing of="cloche" look="open" y={-80} scale={1.3} light="day" />, brings: 'food' },
    { name: '煎饼', shown: drawn(art.pancake), brings: 'food' },
  ],
  [
    'left',
    { name: '龙袍', wears: { outfit: 'emperor', hat: null, dyes: {} } },
    { name: '校服', wears: { outfit: 'tracksuit', dyes: {}, shoes: 'sneaker' } },
  ],
  [
    'left',
    { name: '蛐蛐罐', shown: drawn(art.jar), brings: 'game' },
    { name: '游戏机', shown: <Prop of="video-game" size={200} isCentred light="day" />, brings: 'game' },
  ],
  [
    'right',
    { name: '玉玺', shown: <Thing of="imperialSeal" y={-90} scale={1.6} light="day" />, brings: 'ball' },
    { name: '书包', shown: <Thing of="schoolbag" y={-90} scale={1.5} light="day" />, brings: 'basket' },
  ],
  ['left', { name: '皇冠', wears: { hat: 'emperor' } }, { name: '小黄帽', wears: { hat: 'cap', dyes: { trim: 'yellow' } } }],
  ['left', { name: '奏折', shown: drawn(art.memorials), brings: 'ted' }, { name: '作业本', shown: drawn(art.homework), brings: 'ted' }],
  [
    'right',
    { name: '轿子', wears: { extras: ['shades'] }, shown: <Thing of="sedanChair" look="open" y={-90} scale={0.6} light="day" />, brings: 'vehicle' },
    { name: '滑板车', shown: <Prop of="kick-scooter" size={200} isCentred light="day" />, brings: 'vehicle' },
  ],
];

/**
 * The rest pattern gathers what follows the side, so ['right', meal, pancake] becomes { side:
 * 'right', items: [meal, pancake] }. No reactions are given here, as the controller answers a
 * mistake in the same way at every step.
 */
export const steps = pairs.map(([side, ...items]): Step => ({ side, items }));
