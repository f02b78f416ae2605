/** Widths of the letters from space to tilde in the game's font, in thousandths of their size. */
const ASCII = [
  227, 370, 574, 590, 590, 963, 740, 325, 378, 378, 507, 590, 325, 370, 325, 387, 590, 590, 590, 590, 590, 590, 590, 590, 590, 590, 325, 325, 590,
  590, 590, 514, 1007, 641, 681, 656, 714, 615, 585, 717, 757, 330, 568, 686, 578, 853, 749, 770, 667, 770, 682, 624, 625, 748, 619, 915, 627, 580,
  613, 378, 387, 378, 590, 567, 626, 591, 644, 527, 644, 581, 372, 597, 640, 304, 306, 604, 315, 964, 641, 626, 644, 644, 437, 495, 421, 637, 576,
  863, 562, 574, 511, 378, 296, 378, 590,
];
/** All others are as wide as they are high. */
const OTHERS: Readonly<Record<string, number>> = { '—': 908, '°': 404 };

/** How far a letter takes the pen, as a share of its size. */
export const widthOf = (letter: string): number => (ASCII[letter.charCodeAt(0) - 32] ?? OTHERS[letter] ?? 1000) / 1000;
