/*
 * Puts small scenes on a stage, lets game time pass in short runs or single steps, and then
 * compares boxes, active flags and counted taps with what a player should find. The box of a node
 * on the stage is in stage coordinates, while touches and faces are in world ones, 1.5 times as
 * large, so points go through `toWorld` first. The tests share one `game`: a test that sets up
 * several scenes destroys each stage before it shows the next.
 */
import { type Box, clone, distance, game, Label, type Markup, meets, type Node, overlap, type Point } from 'engine';
import { show as add, run, settled } from 'testing/small';
import { expect, test } from 'vitest';
import { Figure } from '../Figure';
import { Room } from '../places';
import { CaptionButton } from './CaptionButton';
import { FillBar } from './FillBar';
import { faceOf } from './faces';
import { GuideHand } from './GuideHand';
import { Popup, PopupBox } from './Popup';
import { SpeechBubble } from './SpeechBubble';

/** On a stage 720 wide, as levels have it. */
const show = (scene: Markup): Node =>
  add(
    <node name="stage" x={540} y={960} scale={1.5}>
      {scene}
    </node>,
  );
/**
 * Takes a world point. Time passes between start and end, so the press is handled before the
 * finger lifts, and again after it, so listeners have run when this returns.
 */
const tap = (point: Point): void => {
  game.touches.put('start', point);
  run(0.1);
  game.touches.put('end', point);
  run(0.1);
};

test('a button tells its taps, also when it is a copy, and none while it is disabled', () => {
  const stage = show(<CaptionButton name="go" caption="开始" />);
  const button = stage.at('go');
  const copy = stage.add(clone(button));
  // Moved well away from the original, so that each tap can land on one of the two only.
  copy.y = 300;
  const heard: string[] = [];
  button.on('tap', () => heard.push('go'));
  copy.on('tap', () => heard.push('copy'));
  // Up to the rim of its face, which sinks under the finger.
  tap(button.toWorld({ x: 0, y: 46 }));
  tap(copy.toWorld());
  // The exact list also shows that neither button hears the other's tap.
  expect(heard).toEqual(['go', 'copy']);
  button.the(CaptionButton).disabled = true;
  tap(button.toWorld());
  expect(heard).toHaveLength(2);
});

// The label is looked up once, before the change: the same label has to take the new text, and a
// new one in its place would fail here. The width checks that the longer caption is made to fit.
test('a piece is drawn anew when a field changes', () => {
  const stage = show(<CaptionButton name="go" caption="签到" />);
  const words = stage.all(Label).find((label) => label.text === '签到');
  stage.at('go').the(CaptionButton).caption = '明天再来签到吧';
  expect(words?.text).toBe('明天再来签到吧');
  expect(words?.node.width).toBeLessThan(260);
});

const LINES = { short: '啊？', usual: '今天谁来做家务？', long: '帮豆豆藏好零食，别让妈妈发现，也别让爸爸发现，更别让奶奶发现' };

// Five places, three forms and three texts make 45 bubbles; those right of the middle hang below
// their place.
test.each([-350, -200, 0, 180, 350])('a bubble at x %i keeps within the screen, its text within the bubble', (x) => {
  for (const form of ['speech', 'thought', 'shout'] as const)
    for (const text of Object.values(LINES)) {
      const stage = show(<SpeechBubble name="bubble" x={x} text={text} form={form} below={x > 0} />);
      run(0.5);
      const bubble = stage.at('bubble');
      const [body, words] = [bubble.ownBox(), bubble.at('text').ownBox()];
      // The stage is 720 wide around its middle, so the screen reaches from -360 to 360.
      expect(body.x).toBeGreaterThanOrEqual(-360);
      expect(body.x + body.width).toBeLessThanOrEqual(360);
      // The box of the text counts from the bubble's node, hence the added `x`. At x 350 the body
      // ends at 360 or before, so the text has to end less than 10 to the right of the node.
      expect(words.x + x).toBeGreaterThan(body.x);
      expect(words.x + x + words.width).toBeLessThan(body.x + body.width);
      expect(words.height).toBeLessThan(body.height);
      stage.destroy();
    }
});

/**
 * Brings the bubble's box from stage to world coordinates, where the faces are: a body 200 wide
 * becomes 300. The bubble must be a direct child of the stage, because only the scale of its
 * parent is applied.
 */
const facesBehind = (bubble: Node): Box[] => {
  const stage = bubble.parent as Node;
  const { width, height, ...corner } = bubble.ownBox();
  const body = { ...stage.toWorld(corner), width: width * stage.scale, height: height * stage.scale };
  return stage
    .all(Figure)
    .map(faceOf)
    .filter((face) => overlap(face, body) > 0);
};

test.each([LINES.usual, '牙刷，一共三十根。'])('"%s" hides no face, whoever stands beside its speaker', (text) => {
  for (const x of [-240, -160, 160, 240]) {
    const stage = show([<Figure who="boss" x={x} />, <SpeechBubble name="bubble" y={230} text={text} />]);
    run(0.5);
    expect(facesBehind(stage.at('bubble'))).toEqual([]);
    stage.destroy();
    run(0.1);
  }
});
test('a bubble that may stand anywhere leaves faces, signs and buttons alone', () => {
  // Without the sign it would stand right there.
  for (const [x, sign] of [
    [-250, { x: 20, y: 88 }],
    [0, { x: -200, y: -44 }],
    [250, { x: -20, y: 88 }],
  ] as const) {
    // The girl stands 170 from the boss: at -80 when he is at -250, at 170 when he is at 0, and at
    // 80 when he is at 250.
    const stage = show([
      <Figure who="boss" x={x} y={-300} />,
      <Figure who="girl" x={x > 0 ? x - 170 : x + 170} y={-300} />,
      <CaptionButton name="button" x={x} y={212} />,
      <Label name="sign" {...sign} size={50} text="营业中" />,
      <SpeechBubble name="bubble" x={x} y={-40} face={52} roams text={LINES.usual} />,
    ]);
    run(0.5);
    const [bubble, ...others] = ['bubble', 'button', 'sign'].map((name) => stage.at(name).ownBox()) as [Box, Box, Box];
    expect(facesBehind(stage.at('bubble'))).toEqual([]);
    expect(others.filter((one) => meets(bubble, one))).toEqual([]);
    stage.destroy();
    run(0.1);
  }
});

test('a bubble spares nothing that a whole new place hides', () => {
  const sign = <Label x={-150} y={140} size={50} text="营业中" />;
  const speaks = [<Figure who="boss" y={-300} />, <SpeechBubble name="bubble" y={-40} face={52} roams text={LINES.usual} />];
  const room = <Room wall="stripes" floor="planks" light="day" />;
  // Later siblings cover earlier ones, so the room hides the sign in the first scene and lies
  // under it in the third. The second has no sign and gives the place to compare with.
  const places = [[sign, room], [room], [room, sign]].map((scene) => {
    const stage = show([...scene, ...speaks]);
    run(0.5);
    const { x, y } = stage.at('bubble').ownBox();
    stage.destroy();
    run(0.1);
    return [x, y];
  });
  expect(places[0]).toEqual(places[1]);
  // Without this the test would prove little: it shows that the sign does push the bubble away
  // when it can be seen.
  expect(places[2]).not.toEqual(places[1]);
});

test('a bubble goes along with its speaker, and stays on the screen', () => {
  const stage = show(<SpeechBubble name="bubble" text={LINES.usual} />);
  run(0.5);
  const bubble = stage.at('bubble');
  for (bubble.x = 0; bubble.x < 350; bubble.x += 10) {
    // One step for each move of 10, so the bubble may not leave the screen even for a single frame
    // while it catches up.
    game.step();
    const { x, width } = bubble.ownBox();
    expect(x + width).toBeLessThanOrEqual(360);
  }
});

test('a name on a bubble stays below the clock', () => {
  const stage = show(<SpeechBubble name="bubble" y={560} speaker="老李" text={LINES.usual} />);
  run(0.5);
  const { y, height } = stage.at('bubble/speaker').worldBox() as Box;
  // World y grows upwards, so `y + height` is the top of the name, and the difference is the room
  // left above it.
  expect(game.screen.height - y - height).toBeGreaterThanOrEqual(236);
});

test('nothing below an open popup can be touched; closed, it is gone', async () => {
  const stage = show([<CaptionButton name="below" y={500} />, <PopupBox name="popup" title="设置" />]);
  let taps = 0;
  stage.at('below').on('tap', () => (taps += 1));
  const popup = stage.at('popup').the(Popup);
  popup.open();
  run(0.5);
  // Not awaited, because the popup is opened again 0.05 later, while it is still closing.
  void popup.close();
  run(0.05);
  popup.open();
  run(0.1);
  // The second of two quick taps closes nothing that nobody has seen.
  tap(stage.at('popup/panel/close').toWorld());
  run(0.5);
  // Gives waiting promises their turn, so that a leftover of the interrupted closing would show in
  // the checks below.
  await settled();
  tap(stage.at('below').toWorld());
  expect([popup.node.active, taps]).toEqual([true, 0]);
  tap(stage.at('popup/panel/close').toWorld());
  run(0.1);
  // Whoever closes it too waits for the same end.
  const closed = popup.close();
  // The tap has already begun the closing; this second call must resolve with it, not start
  // another one.
  run(0.4);
  await closed;
  expect(popup.node.active).toBe(false);
  tap(stage.at('below').toWorld());
  // Exactly one: the tap made while the popup was open was dropped, not kept for later.
  expect(taps).toBe(1);
});

test('a bar keeps its round ends however little is in it', () => {
  const stage = show(<FillBar name="bar" w={212} h={40} />);
  const bar = stage.at('bar').the(FillBar);
  const filling = stage.at('bar/filling');
  const widths = [0, 0.01, 0.5, 1, 7].map((value) => {
    bar.value = value;
    return filling.active ? filling.width : 0;
  });
  // A full bar is 200 wide, 12 less than `w`, and 28 is likewise 12 less than `h`. A value of 0.01
  // would give 2, too narrow for round ends, and is raised to 28; 7 is cut to a full bar, and 0
  // hides the filling.
  expect(widths).toEqual([0, 28, 100, 200, 200]);
});

test('the hand drags from one thing to the other, again and again', () => {
  const stage = show([<node name="from" x={-200} />, <node name="to" x={200} y={-300} />, <GuideHand name="hand" from="../from" to="../to" />]);
  const hand = stage.at('hand');
  const visits: string[] = [];
  for (let i = 0; i < 400; i++) {
    game.step();
    // Compared exactly, so the hand has to rest right on each place for at least one frame;
    // passing close by does not count.
    const at = ['from', 'to'].find((name) => stage.at(name).x === hand.x && stage.at(name).y === hand.y);
    // Frames in a row at the same place count as one visit.
    if (at && at !== visits.at(-1)) visits.push(at);
  }
  expect(visits.slice(0, 4)).toEqual(['from', 'to', 'from', 'to']);
});

test('the hand takes a picture of the thing along, and the part that counts arrives', () => {
  const stage = show([
    <node name="lens" x={-200} width={40} height={100}>
      <node name="glass" y={30} width={40} height={40} />
    </node>,
    <node name="to" x={100} y={200} width={300} height={80} />,
    <GuideHand name="hand" from="../lens/glass" to="../to" takes="../lens" />,
  ]);
  const hand = stage.at('hand');
  // The copy lies directly below the hand among the children of the stage.
  const copy = stage.at(hand.index - 1);
  let nearest = 999;
  for (let i = 0; i < 200; i++) {
    game.step();
    // The glass has to arrive, not the middle of the lens. It sits 30 above the lens's own place,
    // so a copy of unchanged size must come to (100, 170) for the glass to reach (100, 200).
    nearest = Math.min(nearest, distance(copy.at('glass').toWorld(), stage.at('to').toWorld()));
  }
  expect([Math.round(nearest), stage.at('lens').x]).toEqual([0, -200]);
  hand.active = false;
  game.step();
  // One step after the hand is switched off, its copy must be gone from the stage.
  expect(stage.children.map(({ name }) => name)).toEqual(['lens', 'to', 'hand']);
});

// The last pair holds the signs of the hand's offset from the thing: [1, -1] is to the right and
// below.
test.each<[string, Point, Markup, [number, number]]>([
  ['from below', { x: 0, y: 0 }, null, [1, -1]],
  ['from above, in the lower corner of the screen', { x: 300, y: -580 }, null, [-1, 1]],
  ['from the other side, where it would hide a button', { x: 0, y: 0 }, <CaptionButton x={130} y={-110} w={120} />, [-1, -1]],
])('a hand that taps comes %s, and touches a thing at its edge', (_, place, beside, way) => {
  const stage = show([<node name="it" {...place} width={100} height={100} />, beside, <GuideHand name="hand" from="../it" />]);
  const [hand, it] = ['hand', 'it'].map((name) => stage.at(name)) as [Node, Node];
  expect([Math.sign(hand.x - it.x), Math.sign(hand.y - it.y)]).toEqual(way);
});
