/** Small scenes on a real canvas; each function tells the colours that are to be seen in its middle, one after the other. */
import { build, Component, game, type Markup, Mask, type Node, type Picture, Pieces, problems, Shape, Snapshot, Sprite } from 'engine';
import { openScreen } from 'engine/render';

const host = document.getElementById('stage') as HTMLElement;
const screen = await openScreen(host);
const canvas = host.querySelector('canvas') as HTMLCanvasElement;
const NAMES: Readonly<Record<string, string>> = { '255,0,0': 'red', '0,255,0': 'green', '0,0,255': 'blue' };

const squares = Object.fromEntries(
  Object.values(NAMES).map((name): [string, Picture] => [
    name,
    {
      name,
      frame: { x: -50, y: -50, w: 100, h: 100 },
      svg: () => `<rect x="-60" y="-60" width="120" height="120" fill="${name === 'green' ? 'lime' : name}"/>`,
    },
  ]),
);
const Square = ({ of, ...fields }: { of: string; name?: string; x?: number; active?: boolean }): Markup => (
  <Sprite picture={squares[of] ?? null} {...fields} />
);

const colour = (x = 540, y = 960): string => {
  const copy = Object.assign(document.createElement('canvas'), { width: canvas.width, height: canvas.height });
  const pen = copy.getContext('2d') as CanvasRenderingContext2D;
  pen.drawImage(canvas, 0, 0);
  const { data } = pen.getImageData((x * canvas.width) / 1080, canvas.height - (y * canvas.width) / 1080, 1, 1);
  return NAMES[data.slice(0, 3).join()] ?? 'none';
};
/** Steps, and looks at the complete picture. */
const look = async (x?: number, y?: number): Promise<string> => {
  game.step();
  await screen.shoot();
  return colour(x, y);
};
const open = (scene: Markup): Node => {
  game.reset();
  game.root.position = { x: 540, y: 960 };
  return game.root.add(build(scene));
};

export const tree = async () => {
  const top = open(
    <node>
      <Square name="a" of="red" />
      <node name="b">
        <Square name="c" of="green" active={false} />
      </node>
    </node>,
  );
  const seen = [await look()];
  const c = top.at('b/c');
  c.active = true;
  seen.push(await look());
  top.at('b').zIndex = -1;
  seen.push(await look());
  top.add(c);
  seen.push(await look());
  c.detach();
  seen.push(await look());
  top.at('b').add(c);
  top.at('a').destroy();
  seen.push(await look());
  top.destroy();
  seen.push(await look());
  return seen;
};

export const components = async () => {
  const node = open(<node />);
  const seen = [await look()];
  const sprite = node.attach(Sprite, { picture: squares.red as Picture });
  seen.push(await look());
  sprite.enabled = false;
  seen.push(await look());
  sprite.enabled = true;
  seen.push(await look());
  sprite.remove();
  seen.push(await look());
  Object.assign(node, { width: 50, height: 50, color: 0x0000ff }).attach(Shape);
  seen.push(await look());
  return seen;
};

class Broken extends Shape {
  override get outline(): never {
    throw new Error('Out of paint');
  }
}
export const broken = async () => {
  open(
    <node name="top">
      <Broken name="bad" />
      <Square of="green" />
    </node>,
  );
  return [await look(), ...problems];
};

/** One part of a puppet is no drawing at all, and the others stand all the same. */
export const torn = async () => {
  const node = open(<Pieces />);
  const place = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 };
  const bad: Picture = { name: 'torn', frame: { x: -50, y: -50, w: 100, h: 100 }, svg: () => '<rect width="1' };
  node.the(Pieces).pieces = [squares.green as Picture, bad].map((picture) => ({ picture, place }));
  return [await look(), problems.length];
};

/** Cuts inside cuts; from left to right. */
export const masks = async () => {
  const top = open(
    <node width={200} height={100}>
      <Mask />
      <node name="inner">
        <Mask by="forms" inverted />
        <Shape width={400} height={100} color={0xff0000} />
        <node width={60} height={60}>
          <Mask />
          <Shape width={400} height={100} color={0x0000ff} />
        </node>
      </node>
    </node>,
  );
  top.at('inner').the(Mask).circle(0, 0, 20);
  const places = [-120, -60, -25, 0, 25, 60, 120];
  const seen: string[] = [];
  for (const x of places) seen.push(await look(540 + x));
  return seen;
};

/** Which quarters can be seen, from the upper right one counter-clockwise. */
export const filled = async () => {
  const sprite = open(<Square of="red" />).the(Sprite);
  const quarters = async (fill: Pick<Sprite, 'fillFrom' | 'fillStart' | 'fillRange'>): Promise<string> => {
    Object.assign(sprite, { kind: 'filled', ...fill });
    await look();
    const seen = [colour(565, 985), colour(515, 985), colour(515, 935), colour(565, 935)];
    return seen.map((one, i) => (one === 'red' ? i + 1 : '')).join('');
  };
  return {
    'all around': await quarters({ fillFrom: 'around', fillStart: 0, fillRange: 1 }),
    'from the top to the right': await quarters({ fillFrom: 'around', fillStart: 0.25, fillRange: -0.25 }),
    'from the top to the left and on': await quarters({ fillFrom: 'around', fillStart: 0.25, fillRange: 0.5 }),
    'across its beginning': await quarters({ fillFrom: 'around', fillStart: 0.75, fillRange: 0.5 }),
    'from the left': await quarters({ fillFrom: 'left', fillStart: 0, fillRange: 0.5 }),
    'from the right': await quarters({ fillFrom: 'left', fillStart: 1, fillRange: -0.5 }),
    'from below': await quarters({ fillFrom: 'bottom', fillStart: 0, fillRange: 0.5 }),
    nothing: await quarters({ fillFrom: 'around', fillStart: 0.5, fillRange: 0 }),
  };
};

/** A new picture takes its time; until then the old one is there. */
export const late = async () => {
  const node = open(<Square of="red" />);
  await look();
  node.the(Sprite).picture = { ...(squares.green as Picture), name: 'late' };
  screen.paint();
  return [colour(), await look()];
};

/** A picture of a part of the tree stays where that was, and is gone when it is hidden. */
export const photographed = async () => {
  const top = open(
    <node scale={1.5}>
      <node name="scene" x={60} angle={90}>
        <Mask by="forms" />
        <Square of="red" />
      </node>
      <Square of="green" />
      <Snapshot name="shot" />
    </node>,
  );
  const [scene, shot] = [top.at('scene'), top.at('shot')];
  scene.the(Mask).circle(0, 0, 30);
  await look();
  shot.the(Snapshot).take(scene);
  scene.active = false;
  const places = [540, 600, 630, 660, 700];
  const seen: string[] = [];
  for (const x of places) seen.push(await look(x));
  shot.active = false;
  seen.push(await look(630));
  scene.active = true;
  return [...seen, await look(660)];
};

class Busy extends Component {
  override update(): void {
    this.node.emit('nothing');
  }
}
/** Calls to the graphics card in a few frames in which nothing changes, and in one in which something does. */
export const still = async () => {
  const node = open(
    <node>
      <Busy />
      <Square of="red" />
    </node>,
  );
  await look();
  const gl = canvas.getContext('webgl2') as WebGL2RenderingContext;
  const draw = gl.drawElements.bind(gl);
  let calls = 0;
  gl.drawElements = (...args) => {
    calls += 1;
    draw(...args);
  };
  const frame = (): number => {
    game.step();
    screen.paint();
    return calls;
  };
  frame();
  calls = 0;
  const seen = [frame(), frame()];
  node.x = 1;
  seen.push(frame());
  gl.drawElements = draw;
  return seen;
};

/** A picture so large that its sheet goes at once when nobody shows it any more. */
export const left = async () => {
  const huge: Picture = { ...(squares.red as Picture), name: 'huge', frame: { x: -3000, y: -3000, w: 6000, h: 6000 } };
  const top = open(
    <node>
      <Square name="a" of="green" />
      <Square of="green" />
    </node>,
  );
  for (const picture of [squares.green, huge, squares.green]) {
    top.at('a').the(Sprite).picture = picture as Picture;
    await look();
  }
  await screen.care();
  top.at('a').x = 1;
  return look();
};

/** How many pictures go to the graphics card meanwhile. */
const writes = async (run: () => Promise<unknown>): Promise<number> => {
  const gl = canvas.getContext('webgl2') as WebGL2RenderingContext;
  const write = gl.texSubImage2D;
  let count = 0;
  gl.texSubImage2D = (...args: unknown[]) => {
    count += 1;
    Reflect.apply(write, gl, args);
  };
  await run();
  gl.texSubImage2D = write;
  return count;
};
const lookAround = async (times: number): Promise<void> => {
  for (let i = 0; i < times; i++) await screen.care();
};

/** Two pictures that have no room side by side once they are hidden: must they be drawn again after a while, and are they there? */
export const returning = async () => {
  const huge = (name: string): Markup => <Sprite picture={{ ...(squares.red as Picture), name, frame: { x: -3000, y: -3000, w: 6000, h: 6000 } }} />;
  const top = open(<node>{['first', 'second'].map(huge)}</node>);
  await look();
  top.active = false;
  await look();
  await lookAround(15);
  top.active = true;
  return [(await writes(look)) > 0, colour()];
};

/** Hidden pictures, more than there is room for: are some drawn at the first looks around, and how many at later ones? */
export const ahead = async () => {
  const large = (i: number): Picture => ({ ...(squares.red as Picture), name: `large ${i}`, frame: { x: -1000, y: -1000, w: 2000, h: 2000 } });
  open(
    <node active={false}>
      {Array.from({ length: 12 }, (_, i) => (
        <Sprite picture={large(i)} />
      ))}
    </node>,
  );
  await look();
  return [(await writes(() => lookAround(25))) > 0, await writes(() => lookAround(25))];
};

/** The graphics card forgets everything, and comes back. */
export const forgetful = async () => {
  open(<Square of="red" />);
  const seen = [await look()];
  const lose = canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context');
  const next = (event: string) => new Promise((resolve) => canvas.addEventListener(event, resolve, { once: true }));
  const lost = next('webglcontextlost');
  lose?.loseContext();
  await lost;
  // All who listen must have heard it.
  await new Promise((resolve) => setTimeout(resolve));
  game.step();
  screen.paint();
  const back = next('webglcontextrestored');
  lose?.restoreContext();
  await back;
  seen.push(await look());
  return seen;
};
