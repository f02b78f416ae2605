/** What `npm run bench` measures, in the browser. */
import { Figure } from 'art/components';
import { scene as crowded } from 'art/components/samples/crowded.scene';
import { build, Component, game, Label, type Markup, type Node, type Picture, pictures, Shape, Sprite } from 'engine';
import { Workshop } from 'engine/audio/Workshop';
import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';
import { CanvasSource, Container, Sprite as Plain, Texture, WebGLRenderer } from 'pixi.js';
import { sharedSounds } from 'sound';
import { SoundWorkers } from 'sound/workers';

/**
 * Both renderers get the same number of sprites, since their frame times are later divided by each
 * other.
 */
const MOVING = 2000;
const STILL = 500;
/**
 * Counts the nodes inside one opened scene: a third of it are groups, and each group holds two
 * more, so 300 gives 100 groups.
 */
const OPENED = 300;

const find = (id: string): HTMLElement => document.getElementById(id) as HTMLElement;
const disc: Picture = { name: 'disc', frame: { x: -16, y: -16, w: 32, h: 32 }, svg: () => '<circle r="15" fill="#fc4"/>' };

/**
 * The fields that a Pixi sprite and a game node share, so one function can drive both.
 */
interface Mover {
  x: number;
  y: number;
  angle: number;
}
/** The same way for both. */
const move = (things: readonly Mover[], time: number): void => {
  for (let i = 0; i < things.length; i++) {
    const thing = things[i] as Mover;
    // The index shifts the phase, which spreads the things out. x stays within 40 to 1040 and y
    // within 60 to 1860; at time 0 the first thing is at 540, 1860.
    thing.x = 540 + 500 * Math.sin(time + i);
    thing.y = 960 + 900 * Math.cos(time * 0.7 + i * 1.3);
    thing.angle = time * 50 + i;
  }
};
class Dance extends Component {
  override update(): void {
    move(this.node.children, game.time);
  }
}

/** The renderer with nothing around it. */
const openBare = async (): Promise<() => void> => {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ width: 540, height: 960, antialias: true });
  find('bare').append(renderer.canvas);
  const spot = Object.assign(document.createElement('canvas'), { width: 32, height: 32 });
  const pen = spot.getContext('2d') as CanvasRenderingContext2D;
  pen.fillStyle = '#fc4';
  pen.fillRect(0, 0, 32, 32);
  const texture = new Texture({ source: new CanvasSource({ resource: spot }) });
  // Positions span about 1080 by 1920, so half scale fits them to the canvas: x 1040 lands at 520.
  const stage = new Container({ scale: 0.5 });
  // All sprites share one texture, which lets Pixi draw them in batches.
  const sprites = Array.from({ length: MOVING }, () => stage.addChild(new Plain({ texture, anchor: 0.5 })));
  let time = 0;
  return () => {
    // A fixed step for each call, so the motion depends on the number of frames and not on the
    // clock.
    time += 1 / 60;
    move(sprites, time);
    renderer.render(stage);
  };
};

// These awaits are at the top level, so an import of this module resolves only when font and
// screen are ready, and no measurement includes them.
await document.fonts.load(`32px ${FONT}`);
const screen = await openScreen(find('game'));
const ownFrame = (): void => {
  game.step();
  screen.paint();
};
/**
 * Resolves only after the pictures are ready. The caller owns the node and has to close it.
 */
const open = async (scene: Markup): Promise<Node> => {
  const node = game.root.add(build(scene));
  await pictures.ready();
  return node;
};
const close = (node: Node): void => {
  node.destroy();
  ownFrame();
};
const many = (count: number, one: (i: number) => Markup): Markup => Array.from({ length: count }, (_, i) => one(i));

/** Milliseconds of script that each of these needs for a frame. They take turns, so that whatever else the machine does hits all alike. */
const frames = async (seconds: number, ...runs: (() => void)[]): Promise<number[]> => {
  const spent = runs.map(() => 0);
  const count = seconds * 60;
  // The number of frames is fixed, not the duration: 5 seconds mean 300 frames, which a 120 Hz
  // display gets through in half the time.
  for (let frame = 0; frame < count; frame++) {
    await new Promise(requestAnimationFrame);
    for (let turn = 0; turn < runs.length; turn++) {
      // With two runs, even frames go 0, 1 and odd frames 1, 0, so neither always comes first.
      const i = (frame + turn) % runs.length;
      const start = performance.now();
      runs[i]?.();
      spent[i] = (spent[i] ?? 0) + performance.now() - start;
    }
  }
  return spent.map((one) => one / count);
};

export const moving = async (seconds: number) => {
  const bareFrame = await openBare();
  const scene = await open(
    <node>
      <Dance />
      {many(MOVING, () => (
        <Sprite picture={disc} />
      ))}
    </node>,
  );
  // Warms up both, and the result is dropped: first-time work such as texture uploads would
  // distort the mean.
  await frames(1, bareFrame, ownFrame);
  const [bare = 0, own = 0] = await frames(seconds, bareFrame, ownFrame);
  close(scene);
  return { bare, own };
};

export const still = async (seconds: number) => {
  // Every fifth node is a label, the rest are sprites: 100 and 400 of 500.
  const scene = await open(
    <node>{many(STILL, (i) => (i % 5 ? <Sprite picture={disc} x={i * 2} y={i * 3} /> : <Label text={`${i}`} x={i} />))}</node>,
  );
  await frames(0.5, ownFrame);
  const [own = 0] = await frames(seconds, ownFrame);
  close(scene);
  return own;
};

/** Eight who speak and dance, forty things, three screens of room. */
export const lively = async (seconds: number) => {
  const scene = await open(crowded);
  // The talk has to outlast the warm-up as well: for 5 measured seconds it gets 10, while 6 are
  // drawn.
  for (const figure of scene.all(Figure)) figure.talk(2 * seconds);
  await frames(1, ownFrame);
  const [own = 0] = await frames(seconds, ownFrame);
  close(scene);
  return own;
};

/** The sounds of a level, once the shared ones are there, and the longest time for which they keep the page from drawing. */
export const sounds = async () => {
  const speakers = ['girl', 'boy', 'mother', 'father', 'granny'] as const;
  const lines = Array.from({ length: 15 }, (_, i) => ({ voice: `第${i}句：谁动了奶奶的遥控器？`, by: speakers[i % 5] }));
  const effects = ['knock', 'dog', 'phone', 'glassBreak', 'doorOpen', 'laughter', 'coins', 'thunder', 'scream', 'applause'];
  const workshop = new Workshop(new SoundWorkers(), 32000, (samples) => samples);
  const shared = Object.values(sharedSounds);
  // Awaited before the clock starts, so making the shared sounds is not part of the result.
  await workshop.want(shared);
  let [longest, last, isOver] = [0, performance.now(), false];
  const watch = (): void => {
    const now = performance.now();
    // A timer can't fire while script holds the page's thread, so the gap between two calls shows
    // how long it was blocked. Browsers delay nested timers by some milliseconds, so the value
    // doesn't reach zero.
    longest = Math.max(longest, now - last);
    last = now;
    if (!isOver) setTimeout(watch);
  };
  watch();
  const start = performance.now();
  await Promise.all([workshop.get({ tune: 'home' }), workshop.want([...lines, ...effects.map((effect) => ({ effect, pitch: 1.1 })), ...shared])]);
  // Ends the chain of timers, which would otherwise run on.
  isOver = true;
  return { ready: performance.now() - start, longest };
};

/** From the scene's markup to the moment at which all of it can be shown. */
export const ready = async () => {
  const start = performance.now();
  const scene = await open(crowded);
  screen.paint();
  // Taken before the scene is closed, so its removal doesn't count.
  const spent = performance.now() - start;
  close(scene);
  return spent;
};

export const openAndClose = async (times: number) => {
  for (let i = 0; i < times; i++) {
    const scene = await open(
      <node>
        {many(OPENED / 3, (k) => (
          <node x={k}>
            <Sprite picture={disc} />
            {k % 2 ? <Label text={`${k}`} /> : <Shape width={20} height={20} radius={5} />}
          </node>
        ))}
      </node>,
    );
    // Each scene is drawn before it goes, so what drawing leaves behind shows in the heap too.
    ownFrame();
    close(scene);
  }
};
