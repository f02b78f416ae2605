/*
 * Builds the level's pictures out of SVG strings: small pieces are joined with +, where what comes
 * later is painted over what came before, and picture() turns the result into something a Sprite
 * can show. Pieces that are needed twice, such as the bag, the photo or the lolly, stay plain Svg,
 * so the copy lying in the scene and the smaller one in a hand come from the same drawing. Within
 * a drawing y grows downwards, while in the scene it grows upwards. The constants are worked out
 * in order as the module loads, so a piece has to stand above the picture that uses it.
 */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { TROUPE } from 'art/troupe';

/**
 * Most solid things are a darker shape with a lighter one laid a few units higher, which leaves a
 * dark lower edge; moving one of the two without the other loses that edge.
 */
const { white, sky, blue, teal, red, pink, yellow, orange, green, grey, ink, wood, walnut, violet } = TONES;

/** One frozen tear. */
const ice = (size: number): Svg =>
  at(
    0,
    0,
    box(-20, -18, 40, 40, sky.dark, 9) +
      box(-20, -22, 40, 38, sky.light, 9) +
      box(-12, -15, 24, 24, sky.base, 6) +
      line('M-12 -14H-3M-12 -14V-6', white.light, 5),
    size,
  );
/**
 * At 40 wide it fits the 48 wide hollows of the tray. The tears streaming from her face use this
 * picture too, so a change shows in both places.
 */
export const cube = picture(ice(1));
/** A tray with eight hollows, 60 apart. */
export const tray = picture(
  box(-252, -34, 504, 76, blue.deep, 26) +
    box(-252, -40, 504, 74, blue.base, 26) +
    times(8, (i) => box(-234 + i * 60, -26, 48, 48, blue.dark, 12) + box(-234 + i * 60, -20, 48, 42, blue.deep, 12)),
);

// the dear departed, its feet at (0, 0)
const knot = at(
  0,
  0,
  path('M0 0L-46 -30Q-56 -2 -46 26ZM0 0L46 -30Q56 -2 46 26Z', ink.dark) + line('M-4 6L-26 58M4 6L26 58', ink.deep, 13) + dot(0, 0, 13, ink.deep),
);
/**
 * The sign on the fridge door at the end. The house takes it apart and stacks the characters 128
 * apart, at -446, -318 and -190.
 */
const HEAT = lettering('有暖气');
// Called for its effect, as the result is not kept. The string holds each character the gauges and
// the frosty plate write, so a new word or number there belongs in here too.
lettering('外里面-+40°');
/**
 * A dark frame 104 wide around a coloured plate, centred on x. The two on the cabinet stand at -56
 * and 50, which leaves 2 units between their frames, so a wider frame would make them overlap.
 */
const gauge = (x: number, colour: string, what: string, degrees: string): Svg =>
  at(
    x,
    -344,
    box(-52, -30, 104, 64, ink.deep, 14) +
      box(-46, -25, 92, 52, colour, 10) +
      write(0, -11, what, { size: 22, fill: white.light }) +
      write(0, 13, degrees, { size: 30, fill: white.light }),
  );
/**
 * The front goes on before the dividing line and the gauges, so these stay readable whatever face
 * or open door is passed in. What belongs to a front should stay below the line at -288; the lit
 * inside, for one, begins at -280.
 */
const cabinet = (front: Svg): Svg =>
  shadow(280) +
  pair(box(62, -18, 34, 20, ink.dark, 6)) +
  box(-122, -404, 244, 392, teal.deep, 40) +
  box(-122, -410, 234, 384, teal.base, 40) +
  box(-112, -400, 40, 360, teal.light, 20, 'opacity=".5"') +
  front +
  line('M-118 -288H108', teal.deep, 7) +
  gauge(-56, blue.dark, '外面', '-40°') +
  gauge(50, orange.dark, '里面', '+4°');
/**
 * Closed eyes and a mouth for the fridge at rest; the drinking one gets round eyes and a red mouth
 * instead.
 */
const lids = pair(line('M24 -214Q42 -198 60 -214', ink.deep, 8)) + line('M-22 -150Q0 -166 22 -150', ink.deep, 7);
/**
 * Spans x 78 to 94, so its middle is 86, just where the mourning bow is hung. Move one and the
 * other has to follow.
 */
const handle = box(78, -256, 16, 92, grey.dark, 8) + box(78, -260, 14, 88, white.light, 7);
/** Its last wish, with a straw up to its mouth. */
const iced =
  path('M-62 -132H62L48 0H-48Z', white.light) +
  path('M-53 -100H53L43 -9H-43Z', orange.light) +
  [
    [-24, -96, -12],
    [22, -104, 14],
    [-4, -60, 8],
    [26, -52, -10],
  ]
    .map(([x = 0, y = 0, turn = 0]) => at(x, y, box(-18, -18, 36, 36, sky.base, 8) + box(-14, -15, 24, 22, white.light, 6), 1, turn))
    .join('') +
  line('M-14 -30L22 -176L124 -166', red.base, 11);
/**
 * One picture for each look of the fridge; the scene gives its three sprites the same names, and
 * the closing cues call for drinks and open. The glass is added outside the cabinet and so lies
 * over it. Its straw ends at (124, -166), and moved by (-124, 14) that becomes (0, -152), the very
 * middle of the mouth. The open one has neither handle nor bow, since its door has swung out to
 * the right.
 */
export const fridge = {
  rests: picture(cabinet(lids + handle + at(86, -196, knot, 0.82))),
  drinks: picture(
    cabinet(
      pair(dot(42, -214, 25, white.light) + dot(38, -210, 13, ink.deep) + dot(33, -216, 5, white.light)) +
        dot(0, -152, 14, red.deep) +
        handle +
        at(86, -196, knot, 0.82),
    ) + at(-124, 14, iced),
  ),
  open: picture(
    cabinet(
      glow(
        box(-104, -280, 206, 246, yellow.base, 16) +
          box(-92, -268, 182, 222, yellow.light, 12) +
          times(2, (i) => box(-92, -196 + i * 74, 182, 9, orange.light)) +
          times(3, (i) => line(`M${-54 + i * 54} -66q-16 -24 0 -48t0 -50`, white.light, 13, 'opacity=".8"')),
      ),
    ) +
      path('M104 -286L186 -306V-24L104 -34Z', teal.dark) +
      path('M112 -276L176 -292V-40L112 -46Z', teal.light),
  ),
};
/**
 * Name, x, y and size. The type of the name is taken from prop itself, so a misspelt one fails to
 * compile. They are painted in this order, which puts the two tomatoes in front.
 */
const greens: readonly (readonly [Parameters<typeof prop>[0], number, number, number])[] = [
  ['broccoli', -150, -34, 74],
  ['leafy-green', -96, -22, 92],
  ['lemon', -36, -14, 62],
  ['carrot', 20, -18, 82],
  ['leafy-green', 84, -20, 96],
  ['lemon', 146, -16, 58],
  ['tomato', 118, 6, 46],
  ['tomato', -128, 6, 46],
];
/** A block of ice, and what used to lie in the bottom drawer. */
export const bier = picture(
  shadow(430, 62, 30) +
    path('M-186 -14L-160 -34H160L186 -14V50Q0 70 -186 50Z', sky.dark) +
    path('M-186 -14H186V34Q0 54 -186 34Z', sky.base) +
    path('M-186 -14L-160 -34H160L186 -14Z', white.light) +
    line('M-150 12l50 14 30 -10M70 30l40 -16 36 8', white.light, 6, 'opacity=".8"') +
    greens.map(([name, x, y, size]) => at(x, y, prop(name, size))).join(''),
);

/**
 * The six struts stand 108 apart from -286 to 254 and are painted before the deck, which hides
 * their upper ends. The deck's top edge at -24 comes to -446 in the scene, where the sledge stands
 * at -470.
 */
export const sledge = picture(
  shadow(640, 62, 16) +
    line('M-318 46H262Q316 46 316 4Q316 -20 296 -20', walnut.dark, 15) +
    times(6, (i) => box(-286 + i * 108, 8, 16, 40, walnut.dark, 4)) +
    box(-322, -18, 596, 34, wood.dark, 12) +
    box(-322, -24, 596, 30, wood.base, 12) +
    line('M-306 -9H256', wood.dark, 4),
);

// what she knows so well
const halfFull =
  path('M-50 -34Q-58 40 -40 46H40Q58 40 50 -34Q30 -42 24 -30T-4 -30T-34 -30Z', sky.light, 'opacity=".75"') +
  [
    [-22, 22, 50],
    [22, 24, 50],
    [0, -2, 50],
  ]
    .map(([x = 0, y = 0, size = 0]) => at(x, y, prop('dumpling', size)))
    .join('') +
  line('M-50 -34Q-58 40 -40 46H40Q58 40 50 -34', white.light, 5, 'opacity=".9"') +
  path('M-52 -46H52V-30H-52Z', blue.base);
/**
 * The bag as it lies on the sledge; heldDumplings takes the same drawing, so both change together.
 */
export const dumplings = picture(halfFull);
/**
 * The print with its white-hot fridge light, her face in curlers and the hour. The inside is cut
 * to the window from -44 to 44, because the beam of light reaches 46 and would otherwise run over
 * the wooden frame. The hour comes last so that nothing covers it.
 */
const night =
  box(-56, -62, 112, 128, wood.dark, 10) +
  box(-56, -66, 112, 126, wood.light, 10) +
  cut(
    'M-44 -54H44V48H-44Z',
    box(-44, -54, 88, 104, ink.deep) +
      box(-43, -51, 46, 76, teal.base, 5) +
      glow(path('M0 -47L46 -56V30L0 20Z', yellow.light, 'opacity=".4"') + box(-38, -47, 37, 67, yellow.light, 3)) +
      box(-38, -25, 37, 4, orange.base) +
      box(-38, -2, 37, 4, orange.base) +
      dot(-29, -31, 6, red.base) +
      box(-18, -40, 10, 15, green.base, 3) +
      box(-33, -14, 13, 12, white.light, 3) +
      dot(-11, -8, 6, orange.dark) +
      box(-33, 7, 26, 12, pink.base, 4) +
      at(21, -10, face({ ...TROUPE.neighbour, extras: ['curlers'] }, 'shocked', 56)) +
      // As cameras used to stamp it.
      write(0, 37, '02:00', { size: 27, fill: orange.light }),
  );
/**
 * The print as it lies on the sledge; the one in her hands is made from the same drawing.
 */
export const photo = picture(night);
/**
 * The name plate is kept out of it, because the held spoon mirrors the ladle and the writing must
 * not be mirrored with it.
 */
const ladle =
  oval(-24, -26, 22, 28, grey.dark) +
  oval(-26, -29, 20, 25, white.light) +
  oval(-24, -26, 13, 18, grey.light) +
  line('M-12 -8L38 46', grey.dark, 13) +
  line('M-13 -10L36 43', white.dark, 8);
/**
 * Her name on a plate of its own, so it can be laid the right way round on either ladle.
 */
const hers = box(-40, -17, 80, 36, red.dark, 9) + box(-40, -20, 80, 35, red.base, 9) + write(0, -2, '王姐', { size: 30, fill: white.light });
/**
 * The plate comes second and is turned by -10, so it lies across the handle and covers part of it.
 */
export const spoon = picture(ladle + at(22, 20, hers, 1, -10));
/**
 * The two lines of writing are 42 apart, too close for hands between them; the held note has its
 * own drawing with 76 between the lines.
 */
const plea =
  path('M-66 -52H66V34L44 56H-66Z', yellow.base) +
  path('M66 34L44 56V34Z', yellow.dark) +
  box(-26, -62, 52, 18, white.light, 3, 'opacity=".8"') +
  write(0, -20, '王姐，', { size: 38, fill: red.dark }) +
  write(0, 22, '别拿了！', { size: 33, fill: red.dark });
/**
 * Slightly turned here rather than in the drawing, which stays straight.
 */
export const note = picture(at(0, 0, plea, 1, -5));
/** Her hands lie between the lines. */
const pleaInHands =
  path('M-66 -52H66V56L44 78H-66Z', yellow.base) +
  path('M66 56L44 78V56Z', yellow.dark) +
  write(0, -28, '王姐，', { size: 38, fill: red.dark }) +
  write(0, 48, '别拿了！', { size: 33, fill: red.dark });
/**
 * Reaches up to 18 while the ice goes down to 32, so the ice has to be painted after it to hide
 * the upper end.
 */
const stick = box(-8, 18, 16, 42, wood.light, 8) + box(2, 18, 6, 42, wood.base, 3);
/**
 * The bite is part of both outlines: the lighter one repeats the notch a little further in, which
 * leaves a dark rim along it. Change the bite in one and the rim breaks.
 */
const bitten =
  stick +
  path('M-34 26V-32Q-34 -60 -2 -60Q-4 -46 10 -44Q12 -30 26 -32Q24 -22 34 -18V26Q34 32 28 32H-28Q-34 32 -34 26Z', pink.dark) +
  path('M-32 22V-32Q-32 -58 -4 -58Q-6 -44 8 -42Q10 -28 24 -30Q22 -20 30 -16V22Z', pink.base) +
  pair(line('M14 8V-14', pink.light, 7));
/**
 * Upright, with the stick down; the held one is the same drawing turned by 40.
 */
export const lolly = picture(bitten);
/**
 * Painted after the spade in the scene, so the snow covers the blade and moves with it when the
 * bag shakes.
 */
export const heap = picture(
  shadow(170, 4) +
    path('M-86 4Q-92 -30 -56 -42Q-42 -82 0 -80Q40 -84 54 -44Q90 -32 86 4Q0 14 -86 4Z', sky.base) +
    path('M-84 -4Q-84 -32 -52 -44Q-38 -78 0 -77Q34 -78 48 -46Q72 -34 74 -6Q0 4 -84 -4Z', white.light),
);
/**
 * The new fridge with a face: the line down the middle and the two grips make it double-doored. It
 * serves the leaflet and, smaller, the hand that holds it.
 */
const grin =
  box(-34, -56, 68, 104, white.dark, 10) +
  box(-34, -58, 64, 100, white.light, 10) +
  line('M-2 -58V42', grey.base, 4) +
  line('M-12 16V34M8 16V34', grey.deep, 6) +
  pair(dot(17, -30, 7, ink.deep)) +
  path('M-22 -16Q-2 -8 20 -16Q18 8 -2 8T-22 -16Z', red.deep) +
  path('M-19 -14Q-2 -7 17 -14L16 -6H-18Z', white.light);
/**
 * Scaled by 0.86 and moved down by 14, the top of the grinning fridge comes to about -36, just
 * clear of the red heading that ends at -40. A larger scale would slide it under the heading. The
 * hearts come last and may overlap the fridge.
 */
export const leaflet = picture(
  at(
    0,
    0,
    box(-64, -78, 128, 152, red.dark, 10) +
      box(-64, -82, 128, 150, yellow.light, 10) +
      at(2, 14, grin, 0.86) +
      box(-64, -82, 128, 42, red.base, 10) +
      write(0, -60, '新冰箱', { size: 34, fill: white.light }) +
      [
        [-47, -20, 26],
        [48, -14, 26],
        [-48, 34, 24],
        [46, 44, 30],
      ]
        .map(([x = 0, y = 0, size = 0]) => at(x, y, prop('red-heart', size)))
        .join(''),
    1,
    6,
  ),
);
/** By its upper edge: one sees it grin. */
export const heldLeaflet: Held = { art: at(16, 16, grin, 0.3), size: 110, grip: [16, 3] };
/**
 * Straight edges all round, as cloth frozen flat. It fills a field of about 32 by 32, the measure
 * the other held things are scaled to, and the grip at (12, 29) lies on its lower edge.
 */
const stiff = path('M2 4L28 1L31 27L5 30Z', sky.base) + path('M3 5L27 2.5L29 25L6 28Z', white.light) + line('M8 10L24 8M9 16L25 14', sky.light, 2);
/** It was wet a minute ago. */
export const hanky: Held = { art: stiff, size: 92, grip: [12, 29] };
/** By its sides, where her chin hides nothing of it. */
const asHeld = (art: Svg, size: number, scale = 0.26): Held => ({ art: at(16, 16, art, scale), size, grip: [16, 13] });
/**
 * At 0.24 the bag, 92 high, becomes about 22 high around the middle at (16, 16).
 */
export const heldDumplings = asHeld(halfFull, 116, 0.24);
/**
 * The print is 132 high, so 0.24 makes it about 32 and it just fits the field; the default of 0.26
 * would come to 34. It is also shown larger than the bag and the note, 132 against 116.
 */
export const heldPhoto = asHeld(night, 132, 0.24);
/**
 * Takes the drawing with the wide gap, not the one that lies in the scene. The grip at 13 is (13 -
 * 16) / 0.24 = -12.5 in the note's own units, between the lines at -28 and 48.
 */
export const heldNote = asHeld(pleaInHands, 116, 0.24);
/** With her name on it, for all to read. */
export const heldSpoon: Held = { art: at(16, 16, ladle, [-0.24, 0.24]) + at(19, 20, hers, 0.24), size: 136, grip: [7, 27] };
/**
 * The grip follows from the turn: a point 51 down the stick, turned by 40 and scaled by 0.25,
 * lands near (8, 26). Another angle or scale needs another grip.
 */
export const heldLolly: Held = { art: at(16, 16, bitten, 0.25, 40), size: 84, grip: [8, 26] };

/** What is in the jar. */
export const smelly = picture(write(0, 0, '臭', { size: 40, fill: yellow.light, rim: red.deep, rimWidth: 8 }));
/**
 * Seven dark puffs 44 apart, and six lighter ones that start 22 further right and so fill the
 * gaps. The remainders by 2 and 3 shift and size them unevenly, yet the cloud looks the same each
 * time. The face is painted last, over all puffs.
 */
export const stink = picture(
  times(7, (i) => dot(-130 + i * 44, (i % 2) * 26 - 10, 44 + (i % 3) * 12, green.dark, 'opacity=".5"')) +
    times(6, (i) => dot(-108 + i * 44, (i % 2) * -22 - 8, 34 + (i % 3) * 8, TONES.lime.base, 'opacity=".75"')) +
    pair(line('M26 -14l18 10 -18 10', green.deep, 8)) +
    line('M-16 22Q0 10 16 22', green.deep, 7),
);
/**
 * The lighter bolt lies inside the darker one, which shows as a rim around it.
 */
const bolt =
  path('M-14 -150L40 -150L8 -56L44 -60L-30 110L-8 -14L-42 -8Z', TONES.mint.base) +
  path('M-4 -140L26 -140L-4 -44L24 -46L-20 70L2 -26L-28 -20Z', TONES.mint.light);
/**
 * Shown twice while the will is read, flipped over and over by the scene's flickers clip.
 */
export const aurora = picture(glow(bolt));
/**
 * Stuck on the radio in the scene, so it slides in and out with it.
 */
export const strawberry = picture(at(0, 0, prop('strawberry', 44)));

/** What has just come in, as large as she reads it. */
export const message = picture(
  box(-300, -234, 600, 500, ink.deep, 56) +
    box(-300, -244, 600, 494, ink.dark, 56) +
    box(-276, -218, 552, 442, sky.light, 38) +
    box(-60, -206, 120, 18, ink.deep, 9) +
    at(-196, -124, dot(0, 0, 52, white.light) + face('father', 'happy', 92)) +
    write(-30, -122, '大勇', { size: 56, fill: ink.deep }) +
    box(-246, -50, 492, 238, white.light, 34) +
    write(0, 24, '新冰箱到了，', { size: 64, fill: ink.deep }) +
    write(0, 118, '带锁。', { size: 92, fill: red.dark }) +
    at(214, 184, prop('locked', 110)),
);

// what to wear
export const invitation = picture(
  at(
    0,
    0,
    box(-236, -128, 472, 270, ink.deep, 20) +
      box(-236, -134, 472, 268, ink.base, 20) +
      box(-216, -114, 432, 228, white.light, 10) +
      write(0, -10, '请穿黑白', { size: 98, fill: ink.deep }) +
      pair(line('M50 74H190', ink.base, 6)) +
      at(0, 74, path('M0 0L-34 -20Q-42 0 -34 20ZM0 0L34 -20Q42 0 34 20Z', ink.deep) + dot(0, 0, 10, ink.base)),
    1,
    -2,
  ),
);
/**
 * The view is cut to a radius of 86, inside the dark ring of 88, so no corner of the square pieces
 * shows. The eight rivets sit every 45 degrees at radius 100, halfway between that ring and the
 * rim at 112.
 */
export const porthole = picture(
  dot(0, 6, 112, walnut.dark) +
    dot(0, 0, 112, yellow.dark) +
    dot(0, 0, 88, sky.dark) +
    cut(
      'M-86 0A86 86 0 0 1 86 0A86 86 0 0 1 -86 0Z',
      glow(box(-90, -90, 180, 180, sky.light)) +
        path('M-90 20L-50 -40L-10 16L30 -56L90 20V90H-90Z', white.light) +
        path('M30 -56L90 20V60L40 10Z', sky.base) +
        box(-90, 40, 180, 50, blue.base),
    ) +
    times(8, (i) => at(0, 0, dot(0, -100, 6, walnut.dark), 1, i * 45)),
);
/**
 * The two hooks hang at -222 and 222, the same x as the two outfits in the scene; whoever moves
 * one has to move the other.
 */
export const rail = picture(
  box(-330, -8, 660, 18, walnut.dark, 9) +
    box(-330, -12, 660, 16, wood.light, 8) +
    pair(at(222, 0, line('M0 0Q-14 12 0 24Q12 34 0 44L-40 66M0 44L40 66', grey.dark, 8))),
);

// The end, good or bad. Both are painted for the whole screen.
const shelf = (y: number, w = 436): Svg => box(-268, y, w, 16, orange.base, 4) + box(-268, y - 4, w, 10, white.light, 4);
/** As tall as the picture, its door wide open; y goes down from the middle. */
export const house = picture(
  oval(-40, 470, 380, 40, ink.deep, 'opacity=".4"') +
    box(-302, -578, 504, 1040, teal.deep, 54) +
    box(-302, -586, 494, 1034, teal.base, 54) +
    glow(box(-272, -556, 436, 976, orange.base, 26) + box(-264, -548, 420, 960, yellow.light, 22) + oval(-50, -540, 130, 30, white.light)) +
    shelf(-318) +
    shelf(70) +
    box(-268, 268, 436, 152, sky.base, 14, 'opacity=".55"') +
    path('M192 -566L356 -610V430L192 442Z', teal.dark) +
    path('M206 -540L342 -576V400L206 412Z', teal.light) +
    at(274, -330, at(0, 0, path('M-62 -186L62 -216V238L-62 248Z', red.dark) + path('M-52 -172L52 -198V222L-52 231Z', red.base))) +
    [...HEAT].map((word, i) => write(274, -446 + i * 128, word, { size: 102, fill: white.light })).join(''),
);
/**
 * With 444 it is a little wider than the 436 of the drawer in the house, so no gap shows at the
 * sides. It stands low enough to leave the drawer's upper part open, where lettuce and penguin
 * look out.
 */
export const drawerFront = picture(
  box(-222, -46, 444, 104, sky.dark, 18) +
    box(-222, -52, 444, 100, sky.light, 18) +
    box(-60, -14, 120, 22, white.light, 11) +
    line('M-196 -34V28', white.light, 8),
);
/**
 * Every second head hangs 8 lower. The gap of 144 between -70 and 74 is left for the penguin with
 * the shades, who sits in the middle.
 */
export const lettuce = picture([-150, -70, 74, 156].map((x, i) => at(x, (i % 2) * 8, prop('leafy-green', 104))).join(''));
/** For a long drink in the vegetable drawer. */
export const drink = picture(
  path('M-30 -60H30L20 20H-20Z', pink.base, 'opacity=".9"') +
    path('M-30 -60H30L28 -44H-28Z', white.light) +
    line('M6 -40L30 -104H50', red.base, 8) +
    at(-30, -64, prop('lemon', 44)),
);
/**
 * The cold outside, as a plate for the outer side of the door, under the sign that promises
 * heating.
 */
export const frosty = picture(
  box(-96, -54, 192, 112, blue.deep, 24) + box(-96, -60, 192, 110, blue.base, 24) + write(0, -4, '-40°', { size: 70, fill: white.light }),
);
/**
 * Drawn around the bridge at x 0, so it is centred on a penguin's face without any shift sideways.
 */
export const shades = picture(path('M-34 -8H34L30 12Q18 20 6 8L0 2L-6 8Q-18 20 -30 12Z', ink.deep) + line('M-24 0l8 -4M10 0l8 -4', white.light, 4));
/**
 * Side, top and front edge, in that order. The edge starts along the same four points where the
 * top ends, from (-170, 12) to (160, 6), so the two must be changed together or water shows
 * between them.
 */
export const floe = picture(
  path('M-190 -20L-150 -56H130L190 -26L170 34L90 66H-120L-176 40Z', blue.dark) +
    path('M-190 -24L-150 -60H130L190 -30L160 6L90 34H-120L-170 12Z', white.light) +
    path('M-170 12L-120 34H90L160 6L168 32L90 60H-118L-172 36Z', sky.base),
);
/**
 * Multiplying by 229 and taking the remainder by 700 scatters the waves without chance: they start
 * at -380, -151, 78, 307, -164 and so on, the same on each load. The rows lie 48 apart, from 40 to
 * 664.
 */
export const swell = picture(
  glow(
    box(-420, 0, 840, 900, violet.base) +
      times(14, (i) => line(`M${-380 + ((i * 229) % 700)} ${40 + i * 48}q30 -16 60 0t60 0`, pink.light, 8, 'opacity=".6"')),
  ),
);
/**
 * Begins close to (0, 0), so placing the sprite places the corner by which it is held.
 */
export const wavedHanky = picture(
  path('M-4 0Q10 -40 44 -30Q60 -22 74 -34Q78 -4 58 4Q30 10 -4 0Z', white.light) + line('M14 -18Q34 -20 52 -12', sky.base, 4),
);
