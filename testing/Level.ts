import { game, type Markup, type Node, problems } from 'engine';
import { levels } from 'levels';
import { AudioManager, GameGlobal, hearButtons, isBuilt, type LevelTexts, levelEntry, registerLevels } from 'services';
import type { Sounds } from 'sound';
import { pathOf } from './aim';
import { deafIn } from './deaf';
import { endings } from './endings';
import { freshPage } from './fresh';
import { Game, gameScreen, type Result } from './GameScreen';
import { leftovers, remains, remember } from './leftovers';
import { type Pace, Player } from './Player';
import type { Surroundings } from './surroundings';

export interface Options extends Surroundings {
  /** How fast the player is: a level must bear both the quick and the slow. */
  player?: Pace;
}

/** In every so many steps somebody looks for what can't be touched. */
const LOOKS = 20;

/** A level on the game's screen, and somebody who plays it. Paths begin at the level's root. */
export class Level extends Player {
  static open: Level | null = null;
  private readonly screen = game.root.at('Canvas/game').the(Game);
  private readonly before = remember();
  /** Paths of what can't be touched, though somebody waits for that. */
  private readonly deaf = new Set<string>();

  /** The level's root: a new one after a restart. */
  get root(): Node {
    return this.screen.levelContent.at(0);
  }
  protected override get top(): Node {
    return this.screen.levelContent.child(0) ?? game.root;
  }
  get result(): Result {
    return this.screen.result;
  }

  override async step(): Promise<void> {
    await super.step();
    if (Math.round(game.time * 60) % LOOKS === 0 && Level.open === this) for (const node of deafIn(this.top)) this.deaf.add(pathOf(node));
  }

  async start(): Promise<void> {
    Level.open = this;
    endings.push(() => this.close());
    this.screen.node.active = true;
    await this.screen.opening;
    if (!this.screen.levelContent.children.length) throw new Error(`The level does not open. ${problems.splice(0).join('\n')}`);
  }
  /** Leaves the level. What is still there after a while is told. */
  async close(): Promise<string[]> {
    if (Level.open !== this) return [];
    Level.open = null;
    this.screen.node.active = false;
    await this.step();
    const seen = remains(this.before);
    for (let second = 0; second < 10 && leftovers(this.before).length; second++) await this.run({ seconds: 1 });
    const deaf = [...this.deaf].map((path) => `"${path}" waits for a finger and can't feel one: it has no size`);
    const lost = this.screen.lost.map(
      (path) => `"${path}" could be seen, and is not in the last picture: reframe it, or name them in the finale's \`without\``,
    );
    return [...(seen.length ? seen : leftovers(this.before)), ...this.stillHeard(), ...deaf, ...lost];
  }
  private stillHeard(): string[] {
    const { BACKGROUND } = AudioManager.audioName;
    const loops = this.records.heard.played.filter(({ isOver, request, name }) => !isOver && request.loops && name !== BACKGROUND);
    return loops.map(({ name, channel }) => `the ${channel} "${name}"`);
  }
}

const open = async (id: string, { player, ...around }: Options): Promise<Level> => {
  const records = freshPage(around);
  hearButtons();
  game.root.add(gameScreen()).at('game').active = false;
  GameGlobal.currLevelData = levelEntry(id);
  const level = new Level(records, player);
  await level.start();
  return level;
};

/** Opens a level as the game does. */
export const openLevel = async (id: string, options: Options = {}): Promise<Level> => {
  registerLevels(levels);
  if (!isBuilt(id)) throw new Error(`There is no levels/${id}/scene.tsx`);
  return open(id, options);
};

let count = 0;

/** The same for a scene that is no level of the game: for kits, and whatever else needs a stage. */
export const openScene = (
  scene: Markup,
  { sounds = {}, texts, ...options }: Options & { sounds?: Sounds; texts?: LevelTexts } = {},
): Promise<Level> => {
  const id = `scene_${++count}`;
  registerLevels({ titles: {}, scenes: { [id]: async () => ({ scene, texts, sounds }) } });
  return open(id, options);
};
