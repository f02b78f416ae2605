/*
 * Builds small scenes from TSX and checks how the link fields of Guide are resolved, when the
 * nodes they name exist and when one does not.
 */
import { show } from 'testing/small';
import { expect, test } from 'vitest';
import { build, Component, Label, link, links, maybe, register } from './index';

class Guide extends Component {
  target = link();
  title = maybe(Label);
  stops = links();
  speed = 1;
}
register({ Guide });

test('fields name nodes and components by path; classes are found by their registered name', () => {
  // Paths leave out the name of the top: "a/b" is found below "s". Guide comes before the nodes it
  // names, which works because fields are filled once the whole tree has grown.
  const top = show(
    <node name="s">
      <Guide target="a/b" title="words" stops={['a', 'a/b']} speed={3} />
      <node name="a">
        <node name="b" />
      </node>
      <Label name="words" text="你好" x={5} />
    </node>,
  );
  const guide = top.get('Guide') as Guide;
  expect([guide.target.path, guide.title?.text, guide.stops.length, guide.speed]).toEqual(['s/a/b', '你好', 2, 3]);
  expect(top.at('words').width).toBe(64);
});

test('a name that does not exist fails when the scene is built', () => {
  expect(() =>
    build(
      <node name="s">
        <Guide target="nobody" />
      </node>,
    ),
  ).toThrow(/"target" names "nobody".*"s"/);
});
