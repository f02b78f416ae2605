/** The small level with which a new runner begins. */
export { LevelCtrl_900_1 as Slimmer } from 'kits/sample/runner/controller';
export { scene } from 'kits/sample/runner/scene';
