/** Grounds of any size for whatever stands on them: `<Well w={510} h={320} />`. */
import { ROLE, TONES } from 'art/palette';
import { box } from 'art/svg';
import { surface } from './surface';

/** A sunken field on a popup. */
export const Well = surface(30, (w, h) => box(-w / 2, -h / 2, w, h, ROLE.paperEdge, 26) + box(-w / 2, -h / 2 + 5, w, h - 5, TONES.white.light, 25));

/** A sheet of paper with an edge, for whatever lies open in a place. */
export const Card = surface(
  40,
  (w, h) =>
    box(-w / 2, -h / 2 + 14, w, h, ROLE.shade, 34, 'opacity=".22"') +
    box(-w / 2, -h / 2 + 8, w, h, TONES.coral.dark, 34) +
    box(-w / 2, -h / 2, w, h, TONES.coral.light, 34) +
    box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, ROLE.paper, 27),
);

/** A field on a bar, for things to take or letters to lay. */
export const Tray = surface(32, (w, h) => box(-w / 2, -h / 2, w, h + 4, ROLE.barEdge, 28) + box(-w / 2, -h / 2, w, h, ROLE.barField, 28));

/** The body of a popup. */
export const PopupBody = surface(
  60,
  (w, h) =>
    box(-w / 2, -h / 2 + 18, w, h, ROLE.shade, 52, 'opacity=".3"') +
    box(-w / 2, -h / 2 + 10, w, h, TONES.violet.deep, 50) +
    box(-w / 2, -h / 2, w, h, TONES.violet.base, 50) +
    box(-w / 2 + 8, -h / 2 + 6, w - 16, 40, TONES.violet.light, 30, 'opacity=".45"') +
    box(-w / 2 + 16, -h / 2 + 16, w - 32, h - 32, ROLE.paperEdge, 38) +
    box(-w / 2 + 16, -h / 2 + 16, w - 32, h - 40, ROLE.paper, 38),
);

/** A shelf at the foot of a picture, for the things that a level keeps there; it goes on below the screen's edge. */
export const Shelf = surface(
  44,
  (w, h) =>
    box(-w / 2, -h / 2 - 8, w, h, ROLE.shade, 40, 'opacity=".2"') +
    box(-w / 2, -h / 2, w, h, ROLE.barLight, 40) +
    box(-w / 2, -h / 2 + 8, w, h - 8, ROLE.bar, 40) +
    box(-w / 2 + 14, -h / 2 + 20, w - 28, h - 34, ROLE.barField, 30),
);
