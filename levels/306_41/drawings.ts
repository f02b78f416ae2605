/** A platform on a Monday: all is grey, but for what is left of the holiday. */
import { picture, thingPicture } from 'art';
import { extra } from 'art/crowd';
import type { Held } from 'art/figure';
import { glow, stained } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, clip, dot, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { inCostume } from 'art/troupe';

const { white, grey, ink, coral, yellow, sky, teal, red, orange, sand, cream, wood, walnut, lime } = TONES;

/** The place repeats itself after a screen. */
export const BAY = 720;

/**
 * The foot stands at -130 whatever the height, and windows are counted from the top. The first
 * tower, 96 wide and 250 high, gets floor(96 / 30) = 3 columns and floor(250 / 44) - 1 = 4 rows,
 * which start at -362 and end 80 above the foot. The row taken off keeps the windows clear of the
 * ground. Below a height of 88 no row is left, and below 44 the count would be negative.
 */
const tower = (x: number, w: number, h: number, c: string, lit: string): Svg =>
  box(x, -130 - h, w, h, c, 4) +
  times(Math.floor(h / 44) - 1, (i) => times(Math.floor(w / 30), (k) => box(x + 10 + k * 30, -112 - h + i * 44, 14, 20, lit, 2)));
/**
 * Both city pictures draw on this one source, so the second goes on where the first stopped and
 * its rain falls elsewhere. Each streak takes two numbers, x before y; one more call in between
 * would move all the streaks after it.
 */
const drops = chance(8);
/** Wet sky, towers that nobody looks at, and the track. */
export const city = [0, 1].map((i) =>
  flat(
    `<linearGradient id="monday" x2="0" y2="1"><stop stop-color="${grey.base}"/><stop offset="1" stop-color="${white.base}"/></linearGradient>` +
      box(0, -960, BAY + 2, 860, 'url(#monday)') +
      [30, 170, 300, 430, 590].map((x, k) => tower(x, 96 + ((k * 37) % 40), 250 + ((k * 97 + i * 130) % 190), white.dark, white.base)).join('') +
      [-20, 110, 236, 372, 520, 640].map((x, k) => tower(x, 90, 130 + ((k * 71 + i * 90) % 120), grey.light, white.dark)).join('') +
      times(60, () => at(drops() * BAY, -900 + drops() * 760, line('M0 0l-7 30', white.light, 3, 'opacity=".6"'))) +
      box(0, -150, BAY + 2, 60, grey.dark) +
      box(0, -150, BAY + 2, 9, grey.light) +
      times(9, (k) => box(k * 80 + 14, -134, 8, 34, grey.deep)) +
      box(0, -104, BAY + 2, 210, grey.base) +
      box(0, -104, BAY + 2, 10, ink.light) +
      box(0, 20, BAY + 2, 8, grey.deep) +
      box(0, 60, BAY + 2, 10, grey.deep),
  ),
);
/** It comes in behind all who wait; one sees already that they are no happier in there. */
export const train = flat(
  box(0, -250, BAY - 12, 350, white.base, 30) +
    box(0, -250, BAY - 12, 34, grey.light, 17) +
    box(0, 10, BAY - 12, 34, coral.base) +
    box(BAY - 14, -180, 18, 240, grey.deep) +
    times(4, (i) => box(40 + i * 170, -196, 130, 150, sand.light, 22) + box(40 + i * 170, -84, 130, 38, sky.base, 18)),
);
/** The roof, from which things hang. */
export const roof = flat(
  box(0, -960, BAY + 2, 480, grey.dark) +
    box(0, -498, BAY + 2, 30, grey.deep) +
    times(6, (i) => path(`M${i * 120} -960h16v470h-16Z`, grey.deep, 'opacity=".5"')) +
    times(12, (i) => oval(30 + i * 60, -462, 4, 10, white.light, 'opacity=".8"')),
);
/**
 * Each shine on the floor takes three numbers in turn: x, y and width. Adding a call shifts all
 * that follow, so the nine shines would lie differently.
 */
const tiles = chance(3);
/**
 * The joints across lie at 170, 244, 346, 476 and 634: the gaps grow by 28 each time, which makes
 * the floor come towards the viewer. The joints that run forward fan out from x 360, the middle of
 * the bay: one that starts at -40 is 400 to the left of it and ends 400 * 2.4 = 960 to the left,
 * at -600. The width is 2 more than a bay, so that neighbours overlap and no seam shows.
 */
export const floor = flat(
  box(0, 100, BAY + 2, 900, grey.light) +
    box(0, 100, BAY + 2, 26, white.base) +
    times(24, (i) => dot(15 + i * 30, 113, 6, grey.base)) +
    box(0, 126, BAY + 2, 8, grey.base) +
    times(5, (k) => line(`M0 ${170 + k * (60 + k * 14)}h${BAY + 2}`, grey.base, 3, 'opacity=".55"')) +
    times(7, (k) => line(`M${k * 120 - 40} 134L${(k * 120 - 40 - 360) * 2.4 + 360} 980`, grey.base, 3, 'opacity=".45"')) +
    times(9, () => oval(tiles() * 700, 200 + tiles() * 500, 60 + tiles() * 40, 10, white.base, 'opacity=".7"')),
);
export const pillar = picture(
  box(-42, -620, 84, 650, grey.base, 6) +
    box(-42, -620, 20, 650, grey.light, 6) +
    box(-56, 10, 112, 28, grey.dark, 6) +
    box(-52, -600, 104, 20, grey.dark),
);

/** They wait, and think of nothing. */
const COATS = {
  outfit: 'coat',
  age: 'adult',
  hat: null,
  dyes: { main: 'slate', second: 'grey', trim: 'silver', legs: 'slate', shoes: 'ink' },
} as const;
/**
 * The seed picks the person and the mood as well: odd ones are bored, even ones, 0 among them, are
 * sleepy. COATS goes in with each seed, to keep them all in the same greys, and the stain goes
 * over the finished person, so skin and hair lose their colour along with the clothes.
 */
export const commuter = (seed: number) =>
  picture(stained(at(0, 0, person(extra(seed, COATS), { mood: seed % 2 ? 'bored' : 'sleepy', pose: 'stand' }), 0.8), grey.light, 0.4));
/**
 * The stick comes first, so that the canopy hides its upper part. The lighter panel in the middle
 * repeats the canopy's two inner scallops, from 28 to -28 at height 18; if one path is changed
 * without the other, their lower edges no longer meet.
 */
export const umbrella = picture(
  line('M0 0V150', grey.deep, 7) +
    path('M-96 18Q-90 -64 0 -70Q90 -64 96 18Q78 4 60 18Q44 4 28 18Q14 4 0 18Q-14 4 -28 18Q-44 4 -60 18Q-78 4 -96 18Z', grey.dark) +
    path('M-28 18Q-30 -50 0 -70Q30 -50 28 18Q14 4 0 18Q-14 4 -28 18Z', grey.base) +
    box(-4, -84, 8, 18, grey.deep, 3),
);

/** On his forehead: he has not taken it off since Saturday. */
const mask = at(0, -98, prop('diving-mask', 74));
const burnt = dot(0, -32, 12, coral.dark, 'opacity=".75"');
/**
 * The order of what is sewn on counts: the colleagues in the train take only the first entry, the
 * mask. With the burn in front they would all wear that and lose the mask.
 */
export const HOLIDAY = {
  extras: ['swimRing'],
  dyes: { main: 'slate', second: 'white', trim: 'ink', legs: 'slate' },
  sewn: [
    { bone: 'fringe', art: mask, isHigh: true },
    { bone: 'face', art: burnt, isHigh: true },
  ],
} as const;

/**
 * Side mirrors the whole arc, as each x is multiplied by it. Phase tells the frames apart: the
 * arcs stay where they are, while the drops move on. At the foot three splashes sit at 200, 183
 * and 196 for phase 0 and at 188, 171 and 184 for phase 0.5, so they hop by 12 from frame to
 * frame.
 */
const spring = (side: 1 | -1, phase: number): Svg =>
  line(`M${side * 20} 0Q${side * 96} -70 ${side * 124} 210`, sky.base, 15, 'opacity=".9"') +
  line(`M${side * 22} -4Q${side * 92} -64 ${side * 118} 120`, white.light, 4, 'opacity=".9"') +
  times(4, (i) => {
    // How far along the arc a drop is, from 0 at the eye to just under 1. Phase 0 gives 0, 0.25,
    // 0.5 and 0.75, and phase 0.5 gives 0.125, 0.375, 0.625 and 0.875: each drop lands halfway to
    // the next one's place, so two frames are enough for a flow. A phase of 1 would put the last
    // drop at the very end.
    const k = (i + phase) / 4;
    // The middle term lifts the drop at first, the square then pulls it down. At 0 it is at 26,
    // -22 with a radius of 9; at 0.25 it has risen to -35.75; at 0.875 it has fallen to about 94,
    // and its radius has shrunk to about 6.4.
    return dot(side * (26 + 122 * k), -22 - 130 * k * (1 - k) + 170 * k * k, 9 - 3 * k, sky.dark);
  }) +
  times(3, (i) => dot(side * (112 + i * 18), 200 - ((i * 17 + phase * 24) % 30), 7, sky.base));
/** In two arcs, and never at rest. */
export const tears = [0, 0.5].map((phase) => picture(spring(1, phase) + spring(-1, phase)));
/**
 * The blue lies 3 higher than the dark oval and is a little smaller, so that about 7 of the rim
 * shows in front and only 1 behind.
 */
export const puddle = flat(
  oval(0, 0, 190, 34, sky.dark, 'opacity=".5"') +
    oval(0, -3, 182, 30, sky.base) +
    oval(-50, -10, 70, 7, white.light, 'opacity=".7"') +
    oval(70, 6, 44, 5, sky.light),
);
/** What he has cried so far, over the whole width. */
export const tide = flat(
  path(`M0 0Q30 -16 60 0T120 0T180 0T240 0T300 0T360 0T420 0T480 0T540 0T600 0T660 0T720 0H722V420H0Z`, sky.base, 'opacity=".62"') +
    line('M0 2Q30 -14 60 2T120 2T180 2T240 2T300 2T360 2T420 2T480 2T540 2T600 2T660 2T720 2', white.light, 6, 'opacity=".85"') +
    times(7, (i) => oval(60 + i * 100, 50 + ((i * 53) % 90), 30, 4, white.light, 'opacity=".5"')),
);

lettering('0123456789+元');
// what the holiday has left
export const shoe = picture(
  path('M-46 6Q-52 -40 -34 -46Q-16 -44 -8 -22Q30 -18 46 -4Q54 8 46 12H-42Z', ink.dark) +
    box(-46, 8, 96, 9, ink.deep, 4) +
    oval(-28, -44, 17, 7, yellow.base) +
    path('M-44 -44Q-62 -20 -74 14H-34Q-46 -20 -30 -42Z', yellow.base) +
    times(7, (i) => dot(-64 + i * 5, 8 - ((i * 7) % 20), 3, yellow.dark)),
);
/**
 * The steps of the wall add up to 96, from -48 to 48; widen one and another has to give way, or
 * the castle is no longer centred. The tower begins at -36, exactly at the bottom of the notches,
 * so no gap opens beneath it.
 */
export const castle = picture(
  path('M-48 0V-44h12v8h12v-8h12v8h24v-8h12v8h12v-8h12V0Z', yellow.base) +
    path('M-18 -36V-78h9v8h18v-8h9V-36Z', yellow.light) +
    path('M-10 0V-18a10 10 0 0 1 20 0V0Z', orange.dark) +
    line('M0 -76V-104', wood.dark, 4) +
    path('M0 -104l26 9l-26 9Z', red.base) +
    oval(0, 0, 62, 8, yellow.dark),
);
/**
 * Its stalk reaches down to 20, to have something that can vanish behind the edge of the case.
 */
const claw = at(0, 0, path('M0 0Q-22 -10 -16 -32Q-4 -44 4 -34L-4 -26L10 -30Q16 -14 4 0Z', red.base) + line('M2 0V20', red.dark, 9));
/**
 * The darker box sits lower than the bright one and shows 8 below it as an edge. The handle comes
 * later, and the wheels come last, half over the edge, with their middles at 0.
 */
const caseBody =
  box(-74, -104, 148, 100, coral.dark, 16) +
  box(-74, -108, 148, 96, coral.base, 16) +
  box(-74, -66, 148, 7, coral.dark) +
  line('M-22 -110V-126H22V-110', coral.deep, 8) +
  at(-30, -36, prop('palm-tree', 42)) +
  at(30, -38, dot(0, 0, 18, yellow.base) + write(0, 0, '海', { size: 24, fill: coral.deep })) +
  dot(-52, 0, 8, ink.dark) +
  dot(52, 0, 8, ink.dark);
/**
 * The claw is drawn before the case and so behind it. Its root at -98 is 10 below the top edge at
 * -108: it looks shut in, and only the pincer sticks out.
 */
export const luggage = picture(at(50, -98, claw, 0.9, 20) + caseBody);
/** White: a grey one is lost on what is red. */
const tie = path('M-6 0H6L3 9L9 34L0 44L-9 34L-3 9Z', white.light);
/**
 * Each eye is followed by its pupil, 1 lower than the white, so he looks down a little. The join
 * is needed: an array added to a string would bring commas into the drawing.
 */
export const crab = picture(
  at(0, -30, prop('crab', 88)) + [-11, 11].map((x) => dot(x, -40, 8, white.light) + dot(x, -39, 4, ink.deep)).join('') + at(0, -28, tie, 0.9),
);
/**
 * The rim and the straw have the same numbers here as in the coffee. One can take the place of the
 * other without a jump, as long as both are changed together.
 */
export const coconut = picture(
  dot(0, -30, 34, wood.deep) +
    dot(-6, -36, 26, wood.dark) +
    oval(0, -52, 26, 9, white.light) +
    line('M6 -52L22 -98L34 -100', red.base, 7) +
    times(3, (i) => dot(-16 + i * 9, -28, 3, wood.deep)),
);
/** What it holds today. */
export const coffee = picture(
  oval(0, -52, 26, 9, white.light) +
    oval(0, -51, 22, 7, walnut.dark) +
    line('M6 -52L22 -98L34 -100', red.base, 7) +
    line('M-6 -66q-8 -10 0 -20t0 -20', white.light, 6) +
    box(-35, -40, 70, 31, white.light, 6) +
    write(0, -24, '咖啡', { size: 29, fill: walnut.dark }),
);
/**
 * Open or folded, it has its foot at 0 and its tip at -66, so it stays on its spot when it shuts.
 */
export const parasol = picture(
  line('M0 0V-46', wood.dark, 4) +
    path('M-36 -36Q-26 -64 0 -66Q26 -64 36 -36Q18 -44 0 -36Q-18 -44 -36 -36Z', orange.base) +
    path('M-12 -40Q-12 -60 0 -66Q12 -60 12 -40Q0 -44 0 -36Z', yellow.light),
);
export const folded = picture(line('M0 0V-66', wood.dark, 4) + path('M-7 -20L0 -66L7 -20Q0 -14 -7 -20Z', orange.base));
/**
 * Nothing is clipped here: what is handed in must itself keep within 56 to either side and 40 up
 * and down. The photo, 100 by 68, leaves a white border of 6.
 */
const card = (art: Svg): Svg => box(-56, -40, 112, 80, white.light, 6) + art;
export const postcard = picture(
  card(
    box(-50, -34, 100, 68, sky.base, 4) +
      path('M-50 14H50V34H-50Z', yellow.light) +
      at(8, -2, prop('palm-tree', 56)) +
      dot(-30, -16, 10, yellow.base),
  ),
);
/**
 * It is built on the same card as the front, so both sides have the same size and middle, and it
 * can be turned over in place.
 */
export const postcardBack = picture(
  card(write(0, -16, '给周一的我', { size: 19, fill: ink.base }) + write(0, 12, '别回来！', { size: 25, fill: red.dark })),
);
export const bag = picture(
  line('M-20 -74V-90H20V-74', wood.deep, 8) +
    box(-64, -76, 128, 78, orange.dark, 12) +
    box(-64, -80, 128, 74, orange.base, 12) +
    box(-64, -48, 128, 6, orange.dark) +
    box(-12, -56, 24, 20, yellow.light, 4),
);
/**
 * The glasses come after the clock, and so lie on its face.
 */
export const clock = picture(at(0, 0, prop('alarm-clock', 92)) + at(0, -2, prop('sunglasses', 58)));
/**
 * The red pill doesn't grow with its text: it stays 56 wide, so a longer count needs a wider box
 * or smaller letters. For the full phone it is enlarged by 1.4 to about 78, more than the 56 of
 * the phone itself.
 */
const badge = (n: string): Svg => box(-28, -17, 56, 34, red.base, 17) + write(0, 0, n, { size: 24, fill: white.light });
/**
 * The count goes on last, above the screen and its glow, or it would be lost beneath them. The
 * three messages get shorter downwards: 34, 28 and 22.
 */
const phone = (count: Svg): Svg =>
  box(-28, -72, 56, 88, teal.dark, 10) +
  glow(box(-23, -66, 46, 74, teal.light, 6)) +
  times(3, (i) => box(-17, -42 + i * 15, 34 - i * 6, 8, white.light, 4)) +
  count;
/**
 * Centred at 26, -70, right at the upper corner, the count hangs over the edge and leaves the
 * messages in view.
 */
export const ringing = picture(phone(at(26, -70, badge('99+'))));
/** So many that they cover the screen: beside it the ring of the find would hide them. */
export const overflowing = picture(phone(at(0, -32, badge('100+'), 1.4)));
/**
 * He is put in after the sea and the sand but before the writing, so his raised arms can't hide
 * the words. The sand ends at 136, exactly where the blue does, which leaves the white frame 10
 * wide all round.
 */
const board = (his: Svg): Svg =>
  box(-112, -146, 224, 292, white.light, 8) +
  box(-102, -136, 204, 272, sky.base, 4) +
  dot(72, -62, 26, yellow.base) +
  path('M-102 20Q-50 6 0 20T102 20V60H-102Z', teal.base) +
  box(-102, 50, 204, 86, yellow.light) +
  at(-4, 128, his, 0.5) +
  // In the middle: further out the ring of the find would run through it.
  write(0, -110, '别上班了', { size: 30, fill: red.dark });
/**
 * The posts come first and begin at 140, while the board reaches down to 146. These 6 of overlap
 * lie hidden behind it, and no gap can show between them.
 */
const advert = (his: Svg): Svg => line('M-84 140V400M84 140V400', grey.deep, 14) + board(his);
/**
 * Only the mood can be chosen. Costume, ring and pose are the same for both, so when the happy
 * poster gives way to the weeping one, nothing but his face changes.
 */
const beachBoy = (mood: 'laughing' | 'crying'): Svg =>
  person(inCostume('father', 'swim', { extras: ['swimRing'] }), { mood, pose: 'cheer', grounded: false });
export const poster = picture(advert(beachBoy('laughing')));
/** Without its posts, which would reach below a slot. */
export const posterBoard = picture(board(beachBoy('laughing')));
/**
 * It has the posts and the board of the happy one, and so fits exactly into its place.
 */
export const weeping = picture(advert(beachBoy('crying')));
export const lanyard = picture(line('M-16 -60Q-20 -20 0 0Q20 -20 16 -60', lime.base, 8) + box(-7, -4, 14, 18, yellow.base, 4));
/** He had his photo taken on the beach. */
const portrait = (frame: Svg, x: number, y: number, size: number): Svg =>
  clip(frame, at(x, y, face('father', 'happy', size) + at(0, size * -0.12, prop('diving-mask', size * 0.74))));
/**
 * Size is a factor and not a width: 0.7 turns the card of 68 by 84 into one of about 48 by 59. The
 * photo is cut to its frame, so the face may be larger than the opening without spilling over the
 * card.
 */
const pass = (size: number): Svg =>
  at(0, 0, box(-34, -4, 68, 84, white.light, 8) + box(-34, -4, 68, 18, lime.base, 8) + portrait(box(-28, 16, 56, 56, sky.base, 4), 0, 46, 44), size);
/**
 * Both ends of the ribbon meet at 0, 0, and the card starts about 3 above that point, so it hangs
 * from the tip without a gap.
 */
export const badgeOnChest = picture(line('M-20 -52L0 0L20 -52', lime.base, 7) + pass(0.7));
/** The same pass, to be read. */
export const passLarge = picture(
  line('M-150 -620L0 -330L150 -620', lime.base, 34) +
    box(-36, -350, 72, 60, yellow.base, 16) +
    box(-270, -300, 540, 640, lime.dark, 40) +
    box(-270, -306, 540, 634, white.light, 40) +
    box(-270, -306, 540, 96, lime.base, 40) +
    box(-270, -250, 540, 40, lime.base) +
    write(0, -256, '工作证', { size: 54, fill: white.light }) +
    box(-120, -190, 240, 220, sky.base, 20) +
    portrait(box(-120, -190, 240, 220, white.light, 20), 0, -76, 170) +
    write(0, 74, '大勇 · 高级职员', { size: 42, fill: ROLE.ink }) +
    write(0, 134, '上班：星期一', { size: 42, fill: ROLE.ink }) +
    write(0, 204, '剩余年假：0天', { size: 58, fill: red.dark }) +
    write(0, 276, '照片请尽快更换', { size: 30, fill: ROLE.soft }),
);
/**
 * The strip is drawn around its own middle, so x and y say where the middle goes, and a turn
 * doesn't move it.
 */
const tape = (x: number, y: number, turn: number): Svg => at(x, y, box(-34, -9, 68, 18, cream.base, 2, 'opacity=".9"'), 1, turn);
/**
 * The tapes sit near the corners, 62 and about 72 from the middle of a sheet that measures 72 by
 * 86 to its edges, and so each reaches over the rim. Each row has its three numbers; the zeros are
 * there for the type, which doesn't promise them, and are not used.
 */
export const sunday = picture(
  box(-72, -86, 144, 172, white.light, 10) +
    box(-72, -86, 144, 44, red.base, 10) +
    write(0, -64, '昨天', { size: 28, fill: white.light }) +
    write(0, 18, '星期天', { size: 44, fill: red.dark }) +
    [
      [-62, -72, -40],
      [62, -72, 40],
      [-60, 72, 40],
      [62, 70, -44],
    ]
      .map(([x = 0, y = 0, turn = 0]) => tape(x, y, turn))
      .join(''),
);
/**
 * Two tapes, turned by -24 and 30, lie across each other as a loose cross.
 */
export const strip = picture(tape(0, 0, -24) + tape(4, -4, 30));

// the sign: so fast that there are only colours
export const sign = picture(
  line('M-120 -120V-60M120 -120V-60', grey.deep, 10) + box(-178, -62, 356, 124, grey.deep, 18) + box(-166, -50, 332, 100, ROLE.black, 10),
);
/**
 * Remainders scatter the streaks, so they look random but are the same each time. The first starts
 * at -330 and is 96 long; the second in that group starts at -330 + 67 = -263 and is 96 - 29 = 67
 * long. Altogether they reach from -330 to 355, about twice the 332 of the sign's screen, so
 * colours run through it for a while on each pass. The rows, from -32 to 32, stay within its
 * height.
 */
export const streaks = flat(
  times(4, (k) =>
    [coral.base, yellow.base, lime.base, sky.base, orange.base]
      .map((c, i) => line(`M${-330 + k * 170 + ((i * 67) % 90)} ${-32 + i * 16}h${96 - ((i * 29 + k * 31) % 50)}`, c, 11))
      .join(''),
  ),
);
/**
 * Both lines are centred on 0, which is where the Ticker comes to rest. Off the middle, they would
 * stop askew in the sign.
 */
export const words = flat(write(0, -20, '离放假还有', { size: 36, fill: yellow.base }) + write(0, 22, '300天', { size: 44, fill: coral.base }));

// who has nothing to cry about
export const tissues: Held = {
  art:
    path('M10 11Q16 -4 22 11Z', white.base) +
    box(2, 10, 28, 16, white.light, 2) +
    box(2, 22, 28, 4, grey.base, 2) +
    write(16, 16.5, '纸巾', { size: 7.6, fill: ink.dark }),
  size: 96,
  grip: [16, 24],
};
/**
 * The tags differ in nothing but the text, so a rise in price leaves size and place as they are.
 * The dark box shows 5 below the white one, as its lower edge.
 */
export const prices = ['3元', '5元', '8元'].map((price) =>
  picture(box(-44, -26, 88, 52, grey.deep, 10) + box(-44, -29, 88, 50, white.light, 10) + write(0, -4, price, { size: 34, fill: ink.dark })),
);
/**
 * The two pages are 23.5 wide with a gap of 1 between them, from 15.5 to 16.5. The grip at 16 is
 * therefore on the fold, and the paper is held in its middle; move the pages and the grip has to
 * go with them.
 */
export const newspaper: Held = {
  art:
    box(-8, -4, 48, 36, white.dark, 1) +
    box(-8, -4, 23.5, 35, white.light, 1) +
    box(16.5, -4, 23.5, 35, white.light, 1) +
    // What it says stands at its edges: his head is between them.
    write(-0.8, 1.5, '周一', { size: 6.6, fill: grey.deep }) +
    write(35.6, 0.5, '有', { size: 7, fill: grey.deep }) +
    write(35.6, 7.5, '雨', { size: 7, fill: grey.deep }) +
    box(-4, 9, 16, 10, grey.base, 1) +
    times(3, (i) => box(-4, 21.5 + i * 3, 16, 1.4, grey.base) + box(20, 9 + i * 3, 10, 1.4, grey.base)) +
    box(20, 19, 16, 10, grey.light, 1),
  size: 128,
  grip: [16, 22],
};
/**
 * It faces right, with the beak at the positive end, and that is the way the controller sends it
 * off, to x 640; drawn the other way it would fly tail first. The case comes last, so it hangs in
 * front of the legs.
 */
export const pigeon = picture(
  line('M-6 0V-16M8 0V-16', coral.dark, 5) +
    path('M-46 -30Q-20 -64 16 -52Q22 -84 42 -80Q58 -74 52 -56Q44 -20 6 -14Q-20 -12 -46 -30Z', grey.dark) +
    path('M-40 -32Q-14 -52 12 -38Q-6 -18 -40 -32Z', grey.base) +
    path('M54 -66l14 5l-14 5Z', grey.deep) +
    dot(44, -66, 5, white.light) +
    dot(45, -66, 2.6, ink.deep) +
    box(16, -26, 34, 24, grey.deep, 4) +
    line('M26 -26V-32H40V-26', grey.deep, 4),
);
/**
 * The slots fill row by row: the remainder by 3 gives the column, the whole part the row. Number 5
 * is in the third column and second row, at 26, -178. As a row has an odd number of slots, the
 * change between odd and even makes a chequered pattern without any further sum.
 */
export const vending = picture(
  box(-74, -250, 148, 252, grey.dark, 12) +
    box(-62, -236, 124, 150, grey.deep, 8) +
    times(9, (i) => box(-50 + (i % 3) * 38, -224 + Math.floor(i / 3) * 46, 26, 34, i % 2 ? grey.base : white.dark, 5)) +
    box(-48, -62, 96, 34, ink.dark, 6),
);
export const hanky = picture(path('M-30 -20L26 -26L34 18L-22 26Z', white.light) + line('M-22 -12L22 -17L27 12L-16 18Z', grey.base, 3));
/**
 * The posts are drawn last, in front of the boards, and run from the top of the back at -130 down
 * to 0. So the y at which the bench is placed is the floor it stands on.
 */
export const bench = picture(
  box(-176, -66, 352, 18, grey.dark, 6) +
    box(-176, -70, 352, 16, grey.base, 6) +
    box(-170, -130, 340, 20, grey.base, 6) +
    box(-170, -102, 340, 18, grey.base, 6) +
    box(-150, -130, 12, 130, grey.deep) +
    box(138, -130, 12, 130, grey.deep),
);
/**
 * Unlike COATS it leaves outfit and age open, so it can go over different people; only the hat is
 * taken away and the colours are set.
 */
export const GREY = { hat: null, dyes: { main: 'slate', second: 'grey', trim: 'silver', legs: 'ink', shoes: 'ink' } } as const;
export const fish = picture(prop('tropical-fish', 62));

// the train: so many have been away
export const colleague = (seed: number) => extra(seed, { ...HOLIDAY, sewn: [HOLIDAY.sewn[0]], age: 'adult', outfit: 'suit', hat: null });
/**
 * It is lifted by 50 from its usual place, so the point it is moved by lies beneath it, towards
 * the water.
 */
export const duck = picture(at(0, -50, thingPicture('rubberDuck').svg(), 1));
/** The boss has the best one. */
const duckNeck =
  path('M-10 0Q-34 -30 -16 -62Q0 -86 28 -74Q50 -60 38 -34Q26 -20 30 0Z', yellow.base) +
  path('M38 -58l30 4l-28 14Z', orange.base) +
  dot(18, -56, 6, ink.deep);
/**
 * It is sewn to the hip, so the ring goes along when the body moves. The darker oval is set 6
 * lower than the yellow one and serves as its underside; the neck comes last, to rise in front of
 * the ring.
 */
export const DUCK_RING = {
  sewn: [
    {
      bone: 'hip',
      art: oval(0, -14, 86, 26, yellow.dark) + oval(0, -20, 84, 25, yellow.base) + oval(-20, -28, 46, 6, yellow.light) + at(60, -26, duckNeck),
      isHigh: true,
    },
  ],
} as const;
/**
 * This is drawn around x 0, while city, floor and roof begin at 0 and run to the right. With 800
 * it is wider than a bay, so its sides stay out of view on a screen of 720. The opening goes from
 * -316 to 316 and from -440 to 660; windows and straps are spaced evenly about the middle, the
 * straps from -250 to 250.
 */
export const carriage = flat(
  box(-400, -960, 800, 1900, white.dark) +
    box(-400, -620, 800, 20, grey.base) +
    box(-400, -470, 800, 40, coral.base) +
    box(-230, -600, 460, 104, grey.deep, 20) +
    box(-216, -588, 432, 80, ROLE.black, 12) +
    glow(write(0, -548, '下一站 星期二', { size: 54, fill: yellow.base })) +
    box(-316, -440, 632, 1100, sand.light) +
    box(-316, -440, 632, 26, sand.dark) +
    times(3, (i) => box(-280 + i * 200, -380, 160, 190, sky.light, 20) + box(-280 + i * 200, -380, 160, 190, grey.light, 20, 'opacity=".5"')) +
    times(
      6,
      (i) =>
        line(`M${-250 + i * 100} -414V-366`, grey.base, 6) +
        at(-250 + i * 100, -346, dot(0, 0, 20, 'none', `stroke="${yellow.base}" stroke-width="8"`)),
    ) +
    box(-316, 60, 632, 400, sand.base),
);
/**
 * Here x is the left edge. The window of 32 has 14 on either side, which makes up the 60 of the
 * leaf, so a new width needs a new inset. The coral is laid over the white at a quarter of its
 * strength and only tints it.
 */
const leaf = (x: number): Svg =>
  box(x, -440, 60, 1100, white.base) + box(x, -440, 60, 1100, coral.light, 0, 'opacity=".25"') + box(x + 14, -380, 32, 420, sky.light, 12);
/**
 * The left leaf ends at -316 and the right one begins at 316, exactly where the opening of the
 * carriage does, and they are as high as it is. If the opening changes, these two numbers must
 * follow. Being a picture of its own, it can be laid over those who stand inside.
 */
export const doorway = flat(leaf(-376) + leaf(316));
