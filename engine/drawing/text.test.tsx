/*
 * Checks where texts break, how wide they are and what size labels report for them. Widths come
 * from a table, so no screen is needed; Chinese letters count as wide as their size, which makes
 * most cases easy to reckon by hand.
 */
import { build, Label, RichText } from 'engine';
import { expect, test } from 'vitest';
import { balanced, broken, phrased, spoken, textWidth } from './text';
import { keepWhole, splits, wordsOf } from './words';

test.each([
  ['marks cling to what they belong to', '你好“世界”！再见', 96, ['你好', '“世', '界”！', '再见']],
  ['numbers and words stay whole', '一共12345元 OK吗', 100, ['一共', '12345', '元 ', 'OK吗']],
  ['what is longer than a line breaks all the same', 'aaaaaaaa', 60, ['aaa', 'aaa', 'aa']],
  ['nobody is left alone in the last line', '还童果……整筐！', 192, ['还童果……', '整筐！']],
  ['line breaks are kept, empty lines too', '好\n\n好', 90, ['好', '', '好']],
])('%s', (_, text, width, lines) => {
  // At size 32 an a is 18.9 wide: three make 56.7 and fit into 60, a fourth does not.
  expect(broken(text, 32, width)).toEqual(lines);
});

test('no line begins with a mark, however short the text', () => {
  // 了 clings to 盖, and the marks to 了: 160 units in one piece, so 别 has to stand alone.
  expect(balanced('别盖了！……', 32, 170).lines).toEqual(['别', '盖了！……']);
});

test.each([
  ['二百五？手机交出来！', ['二百五？', '手机交出来！']],
  ['放心，人一个都来不了。', ['放心，人一个', '都来不了。']],
  ['“好的！”他说着就走了。', ['“好的！”', '他说着就走了。']],
  ['这衣服像被一只大鹅抱着！', ['这衣服像被一只', '大鹅抱着！']],
])('two lines part where the speaker pauses, unless one would be much longer: %s', (text, lines) => {
  // After 放心， the second line would need 256 units. The balanced field is 192 and may grow to 1.26
  // times that, about 242, so this pause is passed over.
  const { w, lines: set } = spoken(text, 32, 300);
  expect([set, phrased(text, 32, w + 1)]).toEqual([lines, lines]);
});

test('words stay whole, with their particles, and names that no dictionary knows', () => {
  keepWhole('旺财', '阿强');
  const words = ['豆豆的|作业|本呢？', '旺财|找|阿强|看看|去了！', '哪|二十九|个？'];
  expect(words.map((text) => wordsOf(text.replaceAll('|', '')).join('|'))).toEqual(words);
  expect([splits(['旺财找', '阿强']), splits(['旺财找阿', '强'])]).toEqual([false, true]);
});

test('letters are as wide as in the font: figures all alike, narrow ones narrow', () => {
  expect(textWidth('豆豆', 10)).toBe(20);
  expect(textWidth('111', 10)).toBe(textWidth('888', 10));
  expect(textWidth('il', 10)).toBeLessThan(textWidth('mm', 10) / 2);
});

test('a text knows its size before it is shown, whatever the order of its attributes', () => {
  const hidden = build(<Label text="三个字" size={20} fit="wrap" width={40} active={false} />);
  // Two letters of 20 fill a line of 40 and the third takes another; each line is 26 high.
  expect([hidden.width, hidden.height]).toEqual([40, 52]);
  hidden.the(Label).text = '字';
  expect(hidden.height).toBe(26);
});

test('colours lie in one another, and tags take no room', () => {
  const node = build(<RichText text={'是<color=#ff0000>豆<color=#0000ff>豆\n和</color>狗</color>？'} size={10} color={0xffffff} />);
  const text = node.the(RichText);
  expect(text.letters).toBe('是豆豆\n和狗？');
  // Six colours for seven characters: the line break has none.
  expect(text.colors).toEqual([0xffffff, 0xff0000, 0x0000ff, 0x0000ff, 0xff0000, 0xffffff]);
  expect(node.width).toBe(30);
});
