/** A night train, cut open along its side. */
import { picture } from 'art';
import { colour } from 'art/components/ui/caption';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, cream, red, blue, yellow, violet, walnut, wood, grey, ink, sky, teal, pink, green } = TONES;
/**
 * Mixed into plush, panels, sky, roof and luggage, so the whole carriage shifts with it. The hills
 * have colours of their own and would not follow.
 */
const NIGHT = '#1b2a6b';
/**
 * Base of both the wall and the floor, which are mixed on from it.
 */
const PLUSH = mix(red.deep, NIGHT, 0.25);
const PANEL = mix(walnut.deep, NIGHT, 0.3);

/** What lies on the rack under the roof, in the dark: x, width, height. */
const LUGGAGE = [
  [-318, 122, 74, teal.dark],
  [-186, 66, 108, red.dark],
  [-110, 140, 60, wood.dark],
  [44, 84, 96, violet.dark],
  [140, 150, 70, green.dark],
  [300, 44, 92, yellow.deep],
] as const;
/**
 * Stands a bag on the rack: whatever its height, its bottom is at y -428, two units below the top
 * of the rail that is drawn over it later. SVG y runs downward, so height is subtracted. For x
 * -318, width 122, height 74 the top is at -502 and the handle runs from -273 to -241, around the
 * bag's middle.
 */
const bag = (x: number, w: number, h: number, fill: string): Svg => {
  // Handle and straps are mixed from this dimmed colour, not from the fill, so that they stay in
  // the same darkness as their bag.
  const dim = mix(fill, NIGHT, 0.62);
  return (
    line(`M${x + w / 2 - 16} ${-428 - h}v-14h32v14`, mix(dim, NIGHT, 0.4), 7) +
    box(x, -428 - h, w, h, dim, 12) +
    box(x + w * 0.2, -428 - h, 9, h, mix(dim, NIGHT, 0.4)) +
    box(x + w * 0.8 - 9, -428 - h, 9, h, mix(dim, NIGHT, 0.4))
  );
};
/**
 * Fills both the starry strip above the roof and the recess behind the luggage.
 */
const SKY = mix(NIGHT, ink.deep, 0.5);
/** 720 wide; (0, 0) is the middle of the screen. */
export const compartment = picture(
  glow(box(-362, -1000, 724, 400, SKY) + times(22, (i) => dot(-340 + ((i * 149) % 690), -960 + ((i * i * 37) % 300), 2 + (i % 3), cream.light))) +
    box(-362, -640, 724, 36, mix(red.deep, NIGHT, 0.3)) +
    box(-362, -610, 724, 10, mix(yellow.dark, NIGHT, 0.4)) +
    box(-362, -602, 724, 180, SKY) +
    LUGGAGE.map(([x, w, h, fill]) => bag(x, w, h, fill)).join('') +
    box(-362, -430, 724, 20, yellow.dark) +
    box(-362, -412, 724, 534, mix(blue.deep, PLUSH, 0.35)) +
    times(12, (i) => box(-360 + i * 60, -410, 4, 400, mix(blue.deep, NIGHT, 0.4))) +
    box(-362, -6, 724, 128, PANEL) +
    times(6, (i) => box(-348 + i * 120, 10, 96, 88, mix(PANEL, wood.dark, 0.25), 8)) +
    box(-362, -12, 724, 10, yellow.dark) +
    box(-362, 114, 724, 14, ink.deep) +
    box(-362, 126, 724, 780, mix(PLUSH, ink.dark, 0.2)) +
    times(5, (i) => box(-362, 150 + i * 92, 724, 8, mix(PLUSH, yellow.dark, 0.25))) +
    path('M-362 -420H-346V900H-362ZM346 -420H362V900H346Z', yellow.deep),
);
/** 600 wide, and it goes past. */
export const hills = picture(
  glow(
    box(-460, -110, 920, 220, '#27408f') +
      times(40, (i) => dot(-450 + ((i * 197) % 900), -100 + ((i * 61) % 110), 2 + (i % 2), white.light)) +
      path('M-460 40Q-345 -30 -230 40T0 40T230 40T460 40V120H-460Z', '#1c2f6e') +
      path('M-460 66Q-383 30 -307 66T-153 66T0 66T153 66T307 66T460 66V120H-460Z', '#142355'),
  ),
);
export const moonlight = picture(
  glow(dot(0, 0, 34, cream.light) + dot(0, 0, 50, cream.light, 'opacity=".25"') + dot(-10, -8, 7, cream.base) + dot(10, 10, 5, cream.base)),
);
/**
 * The outline holds two rectangles, and the even-odd rule leaves the inner one open, so whatever
 * is behind shows through. For 180 by 170 the hole reaches to 90 and 85 from the middle and the
 * frame to 104 and 99. That makes 208 by 198, the size of the blind's drop area in PLACES. The
 * sill starts at 95 and so overlaps the frame by 4.
 */
const frame = (w: number, h: number): Svg => {
  const [a, b] = [w / 2, h / 2];
  return (
    path(`M${-a - 14} ${-b - 14}H${a + 14}V${b + 14}H${-a - 14}ZM${-a} ${-b}V${b}H${a}V${-b}Z`, yellow.dark, 'fill-rule="evenodd"') +
    box(-a - 22, b + 10, w + 44, 14, wood.dark, 5)
  );
};
export const windowFrame = picture(frame(180, 170));
/**
 * At 176 it is 4 narrower than the window's opening, so 2 are left at either side when both are
 * centred.
 */
export const blind = picture(
  box(-88, -84, 176, 168, red.dark, 4) +
    times(6, (i) => box(-88, -70 + i * 26, 176, 5, red.deep)) +
    box(-88, 72, 176, 14, yellow.base, 6) +
    dot(0, 96, 8, yellow.base),
);

/**
 * The origin is the middle of the threshold, with the door rising to -330. What is inside is drawn
 * over the frame and has to leave 12 free at the sides and the top; shut and open do, so one can
 * replace the other without a jump.
 */
const doorFrame = (inside: Svg): Svg => box(-76, -330, 152, 330, yellow.dark, 8) + inside;
export const doorShut = picture(
  doorFrame(
    box(-64, -318, 128, 318, walnut.base, 4) +
      glow(box(-48, -300, 96, 190, '#aebff0', 6) + path('M-48 -230L20 -300H48L-48 -200Z', white.light, 'opacity=".4"')) +
      box(36, -90, 12, 40, yellow.base, 5),
  ),
);
export const doorOpen = picture(doorFrame(glow(box(-64, -318, 128, 318, '#ffe9a8', 4)) + box(-64, -318, 18, 318, walnut.base)));
export const silhouette = picture(
  glow(path('M-32 0Q-34 -66 -14 -72Q-24 -84 -22 -104H-32Q-30 -132 0 -132T32 -104H22Q24 -84 14 -72Q34 -66 32 0Z', '#3b4c94')),
);

/**
 * The two mattresses are 228 apart, with tops at -226 and 2. The last picture uses these berths
 * again, and its sleepers are placed by them.
 */
export const berths = picture(
  box(-122, -280, 14, 400, yellow.dark, 5) +
    box(108, -280, 14, 400, yellow.dark, 5) +
    box(-114, -206, 228, 26, walnut.base, 6) +
    box(-108, -226, 216, 24, grey.light, 10) +
    box(-114, 26, 228, 30, walnut.base, 6) +
    box(-108, 2, 216, 26, grey.light, 10) +
    box(-114, 56, 228, 60, walnut.dark),
);
/**
 * As wide as a mattress, 216, and 2 thicker, so it hides the grey one it is laid on.
 */
export const made = picture(box(-108, -24, 216, 26, red.light, 10) + at(-76, -22, box(-28, -16, 56, 24, white.light, 10)));
export const drape = picture(
  path('M-52 -84H52V84Q40 94 26 84Q12 94 0 84Q-12 94 -26 84Q-40 94 -52 84Z', violet.base) +
    times(4, (i) => box(-44 + i * 26, -80, 8, 164, violet.dark, 4)) +
    box(-58, -94, 116, 12, yellow.base, 5),
);
/**
 * Its rails end at y 120, as the posts of the berths do, so both stand on the same floor when
 * placed at the same height.
 */
export const ladder = picture(
  box(-26, -250, 9, 370, yellow.base, 4) + box(18, -250, 9, 370, yellow.base, 4) + times(8, (i) => box(-24, -226 + i * 44, 48, 8, yellow.dark, 3)),
);
/**
 * The roll is three discs in turn light, base, light, and has to be drawn from the largest to the
 * smallest.
 */
export const rolledQuilt = picture(
  box(-52, -30, 104, 60, red.base, 28) +
    dot(-28, 0, 28, red.light) +
    dot(-28, 0, 18, red.base) +
    dot(-28, 0, 9, red.light) +
    box(10, -32, 10, 64, yellow.base, 4),
);
export const seat = picture(
  box(-92, -150, 184, 150, red.dark, 26) +
    box(-82, -140, 164, 100, red.base, 20) +
    times(6, (i) => dot(-50 + (i % 3) * 50, -116 + Math.floor(i / 3) * 42, 6, red.deep)) +
    box(-100, -42, 200, 46, red.base, 16) +
    box(-86, 2, 172, 34, walnut.dark),
);
export const hatOnSeat = picture(oval(0, 10, 74, 17, blue.dark) + path('M-44 8Q-44 -46 0 -46T44 8Z', blue.base) + box(-45, -8, 90, 16, yellow.light));
/**
 * Rail, hanger and coat are one picture and can only come and go together.
 */
export const hook = picture(
  box(-44, -76, 88, 14, yellow.base, 6) +
    line('M0 -66V-52', yellow.dark, 7) +
    path('M-20 -56L-58 -38L-66 60H66L58 -38L20 -56L0 -30Z', wood.base) +
    line('M0 -28V60', wood.deep, 4) +
    path('M-20 -56L-34 -42L-12 -8L0 -30ZM20 -56L34 -42L12 -8L0 -30Z', wood.dark),
);

export const shelfBoard = picture(box(-110, -8, 220, 18, yellow.dark, 6) + path('M-90 8H-76L-90 40ZM90 8H76L90 40Z', yellow.deep));
/**
 * Runs from -110 to 100, so its middle is 5 above the origin. PLACES has the same 152 by 210 and
 * the same 5 for the niche; a change here needs one there.
 */
export const niche = picture(box(-76, -110, 152, 210, yellow.dark, 60) + box(-64, -98, 128, 198, ink.deep, 52));
export const teaTrolley = picture(
  shadow(150) +
    box(-72, -150, 8, 140, yellow.base) +
    box(64, -150, 8, 140, yellow.base) +
    box(-78, -104, 156, 14, grey.light, 5) +
    box(-78, -38, 156, 14, grey.light, 5) +
    dot(-60, -8, 11, ink.base) +
    dot(60, -8, 11, ink.base) +
    at(-32, -106, path('M-26 0Q-32 -42 0 -44T26 0Z', teal.base) + dot(0, -48, 6, yellow.base) + line('M26 -14L40 -30', teal.base, 9)) +
    times(3, (i) => at(16 + i * 20, -106, box(-8, -20, 16, 20, white.light, 3))) +
    times(3, (i) => at(-44 + i * 42, -40, box(-17, -26, 34, 26, [pink.base, yellow.base, green.base][i] ?? pink.base, 4))),
);
export const lampOn = picture(
  glow(dot(0, 20, 120, yellow.light, 'opacity=".25"')) +
    line('M0 -112V-50', yellow.dark, 6) +
    path('M-30 -52H30L64 16Q0 32 -64 16Z', yellow.light) +
    dot(0, 28, 14, white.light) +
    line('M46 20V66', yellow.dark, 4) +
    dot(46, 72, 9, red.base),
);
/**
 * Hangs from the same cord as the lit lamp, -112 to -50, so that swapping them moves only the
 * shade, which is tilted and a little smaller.
 */
export const lampOff = picture(
  line('M0 -112V-50', yellow.dark, 6) +
    line('M0 -50L-30 -20', ink.light, 4) +
    at(-30, 0, path('M-30 -32H30L60 26Q0 42 -60 26Z', grey.dark), 0.9, -14),
);

/**
 * Its 176 by 334 is also the size of the drop area for the cupboard in PLACES.
 */
export const cupboard = picture(
  box(-88, -330, 176, 334, yellow.dark, 8) +
    box(-76, -318, 152, 310, ink.deep, 4) +
    box(-76, -300, 152, 8, yellow.dark) +
    line('M-40 -296V-270M10 -296V-270M44 -296V-270', grey.light, 4),
);
/**
 * Exactly covers the dark inside of the cupboard, 152 by 310 from the same corner, and leaves the
 * yellow frame visible.
 */
export const lockedDoor = picture(
  box(-76, -318, 152, 310, wood.dark, 4) +
    box(-60, -300, 120, 130, wood.base, 6) +
    box(-60, -156, 120, 130, wood.base, 6) +
    at(0, -164, dot(0, 0, 27, yellow.base) + dot(0, -5, 8, ink.deep) + path('M-5 -4H5L8 15H-8Z', ink.deep)),
);
/**
 * Reaches past the cupboard, 2 at the sides and the bottom and 4 at the top, so nothing of it
 * peeps out while this is in front.
 */
export const slidingDoor = picture(
  box(-90, -334, 180, 340, teal.deep, 8) +
    box(-80, -324, 160, 320, teal.dark, 6) +
    box(-58, -300, 116, 150, teal.base, 8) +
    write(0, -224, '→', { size: 74, fill: yellow.light }) +
    box(-66, -130, 14, 60, yellow.base, 6),
);
export const key = picture(
  dot(0, -26, 24, yellow.base) +
    dot(0, -26, 11, NIGHT) +
    box(-6, -6, 12, 62, yellow.base, 4) +
    box(4, 28, 20, 9, yellow.base, 3) +
    box(4, 44, 15, 9, yellow.base, 3),
);
export const table = picture(box(-66, -6, 132, 16, wood.base, 6) + box(-8, 8, 16, 110, wood.dark) + box(-36, 112, 72, 12, wood.dark, 5));

// These are the characters of the two signs below, once each: the seven of the first, then the
// three that the second adds. Reword a sign and the string no longer matches.
lettering('禁止带动物上车也唱歌');
const sign = (words: string, fill: string): Svg =>
  box(-122, -24, 244, 50, yellow.deep, 8) + box(-118, -22, 236, 44, fill, 6) + write(0, 0, words, { size: 31, fill: red.dark });
export const banned = picture(sign('禁止带动物上车', cream.light));
export const noSongs = picture(sign('也禁止唱歌', sky.light));

/** (0, 0) is the middle of its flat back. */
const ELEPHANT = mix(grey.base, blue.light, 0.18);
/**
 * For what is turned away or lies in shadow: far legs, tail, ear and the creases of the trunk.
 */
const SHADE = mix(grey.dark, blue.dark, 0.2);
/**
 * x is the middle of the leg, which reaches 46 to either side: -120 gives -166 to -74. The foot
 * ends at y 326, where body puts the shadow.
 */
const leg = (x: number, fill: string): Svg => box(x - 46, 140, 92, 186, fill, 26) + times(3, (i) => oval(x - 26 + i * 26, 318, 11, 9, cream.base));
/**
 * A piece of the head's outline, not a path of its own. It takes over at (332, 70) and must end at
 * (262, 150), where the head's curve goes on; the short trunk below keeps to the same two points.
 */
const TRUNK = 'Q336 150 318 216Q304 262 268 250Q252 242 262 224Q284 230 284 190Q282 160 262 150';
/**
 * The order is the depth: shadow, far legs and tail, trunk of the body, near legs, head, tusk, and
 * the ear over them all. The creases are drawn only for the hanging trunk, because they lie at y
 * 168 to 200, where the short one has already ended and they would float in the air.
 */
const body = (trunk: string): Svg =>
  shadow(640, 326, 40) +
  leg(-190, SHADE) +
  leg(96, SHADE) +
  line('M-296 70Q-340 110 -318 180', SHADE, 14) +
  path('M-270 6Q-100 -10 150 4Q250 20 240 130Q230 240 90 244H-190Q-316 240 -312 120Q-310 20 -270 6Z', ELEPHANT) +
  leg(-120, ELEPHANT) +
  leg(166, ELEPHANT) +
  path(`M170 60Q170 -22 244 -22Q326 -20 332 70${trunk}Q176 150 170 60Z`, ELEPHANT) +
  (trunk === TRUNK ? line('M300 170Q312 174 324 168M298 196Q308 200 320 196', SHADE, 5) : '') +
  path('M262 142Q258 178 292 184Q276 164 282 140Z', white.light) +
  path('M196 -8Q118 -34 108 54Q106 132 168 146Q214 130 216 60Z', SHADE) +
  path('M190 8Q130 -10 126 56Q126 112 166 124Q200 106 200 56Z', mix(pink.light, ELEPHANT, 0.35));
export const elephant = picture(body(TRUNK));
/** Its trunk is busy. */
export const headOnly = picture(body('Q334 124 310 148Q288 156 262 150'));
/**
 * The first is the skin's own colour, so that the moving trunk joins the head without a seam; the
 * second, lighter one is for its shine. The scene takes them by position.
 */
export const trunkColours = [colour(ELEPHANT), colour(mix(ELEPHANT, white.light, 0.2))] as const;
export const doily = picture(
  path(
    'M-236 -8H34V76Q20 100 4 78Q-10 102 -26 80Q-42 104 -58 82Q-74 106 -90 84Q-106 106 -122 84Q-138 106 -154 82Q-168 104 -184 80Q-200 100 -214 78Q-228 96 -236 76Z',
    white.light,
  ) +
    times(12, (i) => dot(-222 + i * 22, 68, 5, pink.base)) +
    write(-101, 32, '座位', { size: 56, fill: red.dark }),
);
/**
 * The keys are the names of the looks: the elephant makes a sprite for each of the three it lists,
 * and the controller shows one by its key. A new look needs a place in that list too. All are
 * drawn around the same point, so the face does not move when they change.
 */
export const eyes = {
  shut: picture(line('M-20 0Q-8 12 4 0', ink.deep, 6) + line('M28 0Q38 10 48 0', ink.deep, 6)),
  tight: picture(line('M-22 -10L0 2L-22 12', ink.deep, 7) + line('M50 -10L30 2L50 12', ink.deep, 7)),
  beams: picture(
    line('M-22 6Q-9 -14 4 6', ink.deep, 7) +
      line('M26 6Q38 -12 50 6', ink.deep, 7) +
      oval(-16, 26, 16, 9, pink.base) +
      oval(52, 26, 12, 9, pink.base),
  ),
};
/**
 * The board reaches 128 to either side. The fingers, put on it as a child in the last picture, are
 * centred at 124 and so grip its edges.
 */
export const report = picture(
  box(-128, -86, 256, 180, walnut.base, 12) +
    box(-114, -64, 228, 146, white.light, 4) +
    box(-40, -98, 80, 30, yellow.base, 8) +
    write(0, -24, '本车没有', { size: 42, fill: ink.deep }) +
    write(-22, 34, '大象', { size: 54, fill: ink.deep }) +
    line('M54 32L70 50L100 12', green.dark, 12),
);

/** It has cost as much as a lorry. */
export const topHat = {
  bone: 'head' as const,
  art:
    path('M-42 -92L-48 -166Q0 -178 48 -166L42 -92Z', ink.dark) +
    path('M-42 -92L-48 -166Q-34 -171 -20 -172L-16 -90Z', ink.base) +
    path('M-43 -102L-45 -122Q0 -112 45 -122L43 -102Q0 -92 -43 -102Z', red.base) +
    oval(0, -92, 66, 13, ink.deep),
  isHigh: true,
};
/** What falls in through a window. */
export const beam = picture(glow(path('M-90 0H90L250 330H-30Z', cream.light, 'opacity=".09"')));
/** Fingers at the edges of a report. */
export const fingers = picture([-1, 1].map((side) => times(3, (i) => oval(side * 124, 4 + i * 17, 17, 9, i % 2 ? cream.base : cream.dark))).join(''));
