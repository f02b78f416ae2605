/*
 * Assembles the level under one root: the controller, the three hours, the endings, and the choice
 * buttons and rule book that the hours share. The story code finds its nodes by name.
 */
import { Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { Rules } from 'kits/rules/RuleBook';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Camp } from './camp';
import { guanqia_lv610 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Claws, Morning, Poster } from './endings';
import { Flight } from './flight';
import { RULES } from './lines';
import { Reserve } from './reserve';

/**
 * The name button and its two places serve every choose in the three hours, which pass two labels
 * each.
 */
export const scene = (
  <LevelRoot name="lv_610" panel="610" shelf={false}>
    <LevelCtrl />
    <Reserve />
    <Camp />
    <Flight />
    <Choices name="button" y={-425} of={2} />
    <Rules
      name="guizezhi"
      pages={RULES}
      paper={art.sheet}
      room={{ x: 24, w: 530, h: 620 }}
      close={{ x: 300, y: 366 }}
      icon={{ picture: art.ruler, x: 296, y: 404 }}
    >
      <Sprite name="X mark" picture={art.crossed} x={262} y={-290} active={false} />
    </Rules>
    <Claws />
    <Morning />
    <Poster />
  </LevelRoot>
);
