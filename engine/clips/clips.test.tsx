/*
 * Steps the game frame by frame and compares the fields of a small tree with the values due at
 * that moment. The first group plays clips written here, the second the usual ones, which must
 * leave place, angle, scale and opacity as they were. Callbacks, events and ended promises write
 * into one shared `log`, so its order shows what came first. Most clips are started without
 * awaiting them, since their promises can't end while no steps are made.
 */
import { clone, game, Label, type Markup, type Node, problems, tween } from 'engine';
import { settled, show } from 'testing/small';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ClipPlayer, clip, playClip, USUAL_CLIPS, type UsualClip } from './index';

let log: string[] = [];

const run = async (seconds: number): Promise<void> => {
  // Rounds to whole frames: 0.41 seconds are 24.6 and so 25 steps, just past two passes of a clip
  // of 0.2 seconds.
  for (let i = 0; i < Math.round(seconds * 60); i++) {
    game.step();
    await settled();
  }
};
const noting = (word: string) => () => void log.push(word);

/** A box with a lid and a note in it. */
const box = (player: Markup): Node => {
  const node = show(
    <node name="box" x={10} y={20}>
      {player}
      <node name="lid" />
      <Label name="note" text="空" />
    </node>,
  );
  node.on('finished', (name) => log.push(`finished ${name}`));
  return node;
};

/**
 * Here x starts at 0, not at the 10 of the box, and is 50 after 0.25 seconds. The lid's angle has
 * no second 0, so it starts from the lid's own.
 */
const open = clip({
  x: { 0: 0, 0.5: 100, 1: [0, 'quadOut'] },
  './lid': { angle: { 0.5: [90, 'sineIn'] }, active: { 0: true, 0.8: false } },
  './note': { text: { 0.2: '满' }, call: { 0.6: (node) => log.push(`called ${node.name}`) } },
});
const idle = clip({ angle: { 0: 0, 0.1: 5, 0.2: 0 } }, { loops: true });

beforeEach(() => {
  log = [];
});

describe('a clip', () => {
  test('moves its node and those below, changes looks, calls, and ends once', async () => {
    const node = box(<ClipPlayer clips={{ open, idle }} />);
    void node.the(ClipPlayer).play().then(noting('opened'));
    await run(0.25);
    expect([Math.round(node.x), node.at('lid').angle > 0, node.at('note').the(Label).text]).toEqual([50, true, '满']);
    await run(0.25);
    expect([Math.round(node.x), node.at('lid').angle]).toEqual([100, 90]);
    await run(2);
    // The event is sent within the step, while those who wait go on in a microtask after it; hence
    // `opened` comes last.
    expect([node.x, node.at('lid').active, log]).toEqual([0, false, ['called note', 'finished open', 'opened']]);
  });

  test('runs backwards, quicker, and in loops that tell of each pass', async () => {
    const node = box(<ClipPlayer clips={{ open, idle }} usual="idle" auto />);
    const player = node.the(ClipPlayer);
    await run(0.41);
    expect([player.current, log.splice(0)]).toEqual(['idle', ['finished idle', 'finished idle']]);
    await player.play('idle').then(noting('no end to wait for'));
    void player.play('open', { backwards: true, speed: 2 });
    // Backwards the clip begins at second 1, and `play` shows that frame before it returns, so the
    // lid is hidden without any step.
    expect(node.at('lid').active).toBe(false);
    await run(0.25);
    // At speed 2, 0.25 seconds lead from second 1 back to 0.5, where x is 100 and the lid is not
    // yet hidden.
    expect([Math.round(node.x), node.at('lid').active]).toEqual([100, true]);
    await run(1);
    expect(log).toEqual(['no end to wait for', 'called note', 'finished open']);
  });

  test('pauses by order and with a hidden node, and ends with it', async () => {
    const node = box(<ClipPlayer clips={{ open }} />);
    const player = node.the(ClipPlayer);
    void player.play('open').then(noting('opened'));
    await run(0.25);
    player.pause();
    await run(1);
    player.resume();
    node.active = false;
    await run(1);
    expect(Math.round(node.x)).toBe(50);
    node.active = true;
    await run(0.25);
    expect(Math.round(node.x)).toBe(100);
    // This leads to 0.95 of 1 second: past the call at 0.6, but short of the end, so neither
    // `finished` nor `opened` may follow.
    await run(0.45);
    node.destroy();
    await run(1);
    expect(log).toEqual(['called note']);
  });

  test('in the place of another takes over those who wait; one that is stopped or missing leaves nobody hanging in a flow', async () => {
    const node = box(<ClipPlayer clips={{ open }} />);
    const player = node.the(ClipPlayer);
    void player.play('open').then(noting('first'));
    await run(0.5);
    player.add('turn', (t) => t.by(0.2, { angle: 90 }).by(0.2, { angle: -90 }));
    // Changing the clip doesn't release the first waiter: both go on when `turn` ends after 0.4
    // seconds.
    void player.play('turn').then(noting('second'));
    await run(0.3);
    expect(log).toEqual([]);
    await run(0.2);
    expect(log.splice(0)).toEqual(['finished turn', 'first', 'second']);
    await player.play('nobody has it').then(noting('at once'));
    void player.play('open').then(noting('never'));
    player.stop();
    await run(2);
    expect([log, player.isPlaying]).toEqual([['at once'], false]);
  });

  test('over a node that is not there is told, and shows the rest', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const node = box(<ClipPlayer clips={{ odd: clip({ './hat': { x: { 1: 5 } }, y: { 0.1: 7 } }) }} />);
    // The row for the missing hat still makes the clip last 1 second. The steps have to run beside
    // the promise, which would never end without them.
    await Promise.all([node.the(ClipPlayer).play(), run(1.1)]);
    expect([node.y, problems.splice(0)]).toEqual([7, ['box: clip: box has no "hat"']]);
  });
});

describe('the usual clips', () => {
  const state = ({ x, y, angle, scaleX, scaleY, opacity }: Node) => ({ x, y, angle, scaleX, scaleY, opacity });

  test.each(Object.keys(USUAL_CLIPS) as UsualClip[])('%s leaves a node as it was, wherever it breaks off', async (name) => {
    const node = box(null);
    // With uneven values and a mirrored scaleX, a clip that went back to 0 or 1 instead of the
    // node's own values would be noticed.
    Object.assign(node, { angle: 30, scaleX: -1.5, scaleY: 1.5, opacity: 200 });
    const before = state(node);
    const player = node.attach(ClipPlayer);
    void player.play(name);
    await run(0.07);
    expect(state(node)).not.toEqual(before);
    player.stop();
    expect(state(node)).toEqual(before);
    void player.play(name);
    await run(1);
    player.stop();
    expect(state(node)).toEqual(before);
  });

  test('leave alone what tweens and copies do with the node meanwhile', async () => {
    const node = box(null);
    const before = state(node);
    for (const name of ['float', 'sway', 'pulse', 'flicker'] as const) void playClip(node, name);
    await run(0.3);
    expect(state(node)).not.toEqual(before);
    expect(state(clone(node))).toEqual(before);
    tween(node).to(0.3, { x: 50, y: 70, angle: 45, scale: 2, opacity: 0 });
    await run(0.7);
    // A share of 0 stays 0, so no clip on top can bring back what the tween has faded out.
    expect(node.opacity).toBe(0);
    for (const player of node.all(ClipPlayer)) player.stop();
    expect(state(node)).toEqual({ x: 50, y: 70, angle: 45, scaleX: 2, scaleY: 2, opacity: 0 });
  });

  test('play on any node without preparation, beside its idle clip, and show and hide it', async () => {
    const node = box(<ClipPlayer usual="breathe" auto />);
    node.active = false;
    const seen: number[] = [];
    const look = (): void => void seen.push(node.scaleX);
    void playClip(node, 'popIn').then(noting('in'));
    // Looks before any step: the first frame of `popIn` is there at once, so the node doesn't
    // flash up at full size.
    look();
    await run(0.5);
    look();
    expect([seen, node.the(ClipPlayer).isPlaying, log.splice(0)]).toEqual([[0, 1], true, ['finished popIn', 'in']]);
    void playClip(node, 'popOut').then(noting('out'));
    await run(0.5);
    expect([node.active, node.scaleX, log.splice(0)]).toEqual([false, 1, ['finished popOut', 'out']]);
    // Without a player or a name it must end by itself, as nobody steps the game here.
    await playClip(box(null)).then(noting('nothing to play'));
    expect(log).toEqual(['nothing to play']);
  });
});
