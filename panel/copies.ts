import { register } from 'engine';
import { PANELS, type PanelLevel } from './specs';
import { TimeHintsystem } from './TimeHintsystem';

/** These levels name their panel the other way round. */
const OTHERWISE: ReadonlySet<string> = new Set(['613', '614', '616', '620', '622', '623', '624', '652']);

const nameOf = (level: string): string => (OTHERWISE.has(level) ? `lv${level}_TimeHintsystem` : `TimeHintsystem_${level}`);

const copyFor = (level: PanelLevel): typeof TimeHintsystem =>
  class extends TimeHintsystem {
    constructor() {
      super(PANELS[level]);
    }
  };

const levels = Object.keys(PANELS) as PanelLevel[];

/** The panel of each level, a class of its own. */
export const COPIES = Object.fromEntries(levels.map((level) => [level, copyFor(level)])) as Readonly<Record<PanelLevel, typeof TimeHintsystem>>;

register(Object.fromEntries(levels.map((level) => [nameOf(level), COPIES[level]])));
