/*
 * Holds the three family trees as plain data: who hangs where, who is tied to whom, what the
 * player reads and which lanterns have to be placed. Everything refers to people by their place in
 * the people list, and to strings by their place in lines. The scene builds its nodes from this,
 * and the closings and the ending rely on the same numbers.
 */
import type { MoodName } from 'art/figure';
import type { Shell, Who } from './faces';

/** Somebody in a lantern. */
interface Relative {
  /**
   * Reactions are chosen by it too. The same name may come back in another tree with another face,
   * as 桂香 does.
   */
  readonly name: string;
  readonly who: Who;
  /**
   * The middle of the lantern, measured from the middle of the content, with y growing upwards.
   */
  readonly x: number;
  readonly y: number;
  /** With the family around. */
  readonly glad: MoodName;
  /** Hangs from the eaves, not from somebody else. */
  readonly isTop?: boolean;
}
/** From somebody, or from the heart between two people, to somebody. Dashed: not by birth, but all the same. */
interface Tie {
  /**
   * Places in people. With a pair, the string starts halfway between the two.
   */
  readonly from: number | readonly [number, number];
  readonly to: number;
  /**
   * Left out for a plain string. A tie from a pair is drawn plain in any case.
   */
  readonly is?: 'married' | 'dashed';
}
/** A part of the tree that is looked at more closely. */
export interface PartView {
  /**
   * Places in people.
   */
  readonly icon: readonly number[];
  /**
   * Places in the outer list of lines, so one number stands for a whole group of ties.
   */
  readonly line: readonly number[];
  readonly hideOther: boolean;
}
export interface Tree {
  readonly shell: Shell;
  readonly people: readonly Relative[];
  /**
   * Each inner list becomes one node and is shown or hidden as a whole. That is why the third tree
   * keeps its seven people's ties in two groups, one for each of its views.
   */
  readonly lines: readonly (readonly Tie[])[];
  readonly partShowL: readonly PartView[];
  /** Names stand in them as on the lanterns. */
  readonly condition: readonly string[];
  /** Whom the player has to hang up. */
  readonly dragIcon: readonly number[];
}

/**
 * The order counts: closings go by it, and the ending takes the people of the third tree. Moving a
 * person means renumbering lines, partShowL, dragIcon, the closings and, for the third tree, the
 * places in the ending. Whoever is missing from dragIcon isn't for the player to hang: number 0 in
 * the first tree, number 4 in the third, nobody in the second.
 */
export const TREES: readonly Tree[] = [
  {
    shell: 'paper',
    people: [
      { name: '桂香', who: 'granny', x: -90, y: 225, glad: 'laughing', isTop: true },
      { name: '大勇', who: 'father', x: -90, y: 75, glad: 'happy' },
      { name: '美玲', who: 'mother', x: 90, y: 75, glad: 'love' },
      { name: '小满', who: 'girl', x: 0, y: -75, glad: 'laughing' },
      { name: '咪咪', who: 'cat', x: 0, y: -225, glad: 'smug' },
    ],
    lines: [[{ from: 0, to: 1 }], [{ from: 1, to: 2, is: 'married' }], [{ from: [1, 2], to: 3 }], [{ from: 3, to: 4, is: 'dashed' }]],
    partShowL: [{ icon: [0, 1], line: [0], hideOther: true }],
    condition: ['大勇是桂香的儿子，吃饭最积极。', '美玲嫁给大勇，遥控器归她。', '小满是美玲的女儿，嗓门也像。', '咪咪管小满叫妈，喵。'],
    dragIcon: [1, 2, 3, 4],
  },
  {
    shell: 'straw',
    people: [
      { name: '花花', who: 'hen', x: 0, y: 165, glad: 'happy', isTop: true },
      { name: '蛋蛋', who: 'egg', x: 0, y: 5, glad: 'asleep' },
      { name: '小黄', who: 'chick', x: 0, y: -155, glad: 'laughing' },
      { name: '嘎嘎', who: 'duck', x: -160, y: 50, glad: 'shocked', isTop: true },
      { name: '汤圆', who: 'dumpling', x: 160, y: -30, glad: 'shy' },
    ],
    lines: [[{ from: 0, to: 1 }], [{ from: 1, to: 2 }], [{ from: 3, to: 2, is: 'dashed' }], [{ from: 0, to: 4, is: 'dashed' }]],
    partShowL: [{ icon: [0, 1], line: [0], hideOther: true }],
    condition: ['花花下了蛋蛋，喊了一上午。', '小黄从蛋蛋里出来，没带行李。', '小黄睁眼先看见嘎嘎，就喊妈。', '汤圆滚进窝里，花花也孵。'],
    dragIcon: [0, 1, 2, 3, 4],
  },
  {
    shell: 'red',
    people: [
      { name: '桂香', who: 'centenarian', x: 0, y: 256, glad: 'laughing', isTop: true },
      { name: '大勇', who: 'father', x: -122, y: 128, glad: 'happy' },
      { name: '豆豆', who: 'boy', x: -122, y: 0, glad: 'smug' },
      { name: '王姐', who: 'aunt', x: 122, y: 128, glad: 'laughing' },
      { name: '林老师', who: 'mum', x: 122, y: 0, glad: 'smug' },
      { name: '钱总', who: 'boss', x: 122, y: -128, glad: 'shy' },
      { name: '阿强', who: 'charmer', x: 122, y: -256, glad: 'winking' },
    ],
    lines: [
      [
        { from: 0, to: 1 },
        { from: 0, to: 3 },
        { from: 3, to: 4 },
        { from: 1, to: 2 },
      ],
      [
        { from: 4, to: 5 },
        { from: 5, to: 6 },
      ],
    ],
    partShowL: [
      { icon: [4, 5, 6], line: [1], hideOther: true },
      { icon: [0, 1, 2, 3, 4], line: [0], hideOther: false },
    ],
    condition: [
      '钱总是林老师的儿子，从小怕她。',
      '阿强管钱总叫爸，发工资时最甜。',
      '王姐生了林老师，全村都听说了。',
      '王姐和大勇，都是桂香的孩子。',
      '豆豆是大勇的儿子，钱总得叫表舅！',
    ],
    dragIcon: [0, 1, 2, 3, 5, 6],
  },
];
