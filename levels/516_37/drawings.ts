/** The finest estate in the country: so far, its gate. */
import { picture } from 'art';
import type { Look } from 'art/figure';
import { ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';

const { yellow, orange, red, white, sky, lime, green, wood, walnut, grey, teal, cream, blue, ink, pink } = TONES;

/**
 * Spread after a figure's own look, so that this outfit replaces whatever she wore. `as const`
 * keeps the literal values while satisfies still checks them against Look.
 */
export const COURIER = { outfit: 'worker', hat: 'helmet', dyes: { main: 'yellow', legs: 'navy' } } as const satisfies Partial<Look>;

// the gate, 300 wide and 460 high inside
const pillar = (x: number): Svg =>
  box(x - 36, -232, 72, 470, yellow.dark, 6) +
  box(x - 28, -228, 20, 462, yellow.light, 6) +
  box(x - 6, -228, 30, 462, yellow.base, 6) +
  box(x - 48, 214, 96, 38, orange.dark, 8) +
  box(x - 48, 208, 96, 30, yellow.base, 8) +
  box(x - 46, -246, 92, 30, orange.base, 8);
/**
 * Drawn around its eaves at y 0 and then lifted to -250, just over the heads of the pillars, so a
 * scale works from the eaves. The twelve tile lines fan out: they start 37 apart at the top and
 * end 41 apart below, the last one running from x 202 to 225.
 */
const roof = (scale: number): Svg =>
  at(
    0,
    -250,
    path('M-286 0Q-246 -10 -214 -54Q0 -96 214 -54Q246 -10 286 0Q300 6 292 -12Q262 -26 238 -86H-238Q-262 -26 -292 -12Q-300 6 -286 0Z', orange.dark) +
      path('M-244 -66Q0 -112 244 -66L214 -122Q0 -150 -214 -122Z', yellow.base) +
      times(12, (i) => line(`M${-205 + i * 37} -126L${-226 + i * 41} -70`, yellow.dark, 6)) +
      box(-128, -52, 256, 58, red.dark, 12) +
      box(-120, -46, 240, 46, red.base, 9) +
      write(0, -22, '皇家花园·一期', { size: 31, fill: yellow.light }),
    scale,
  );
/**
 * The shafts are 72 wide, so at 186 to either side they leave exactly the 300 that a door fills.
 * The roof comes last and covers the tops of the pillars.
 */
export const gate = picture(pillar(-186) + pillar(186) + roof(1));

// the doors
const W = 300;
/**
 * A door has its origin in the middle and reaches from -150 to 150 and from -230 to 230. Many
 * drawings below write these numbers out, so a change here alone would only move the frame.
 */
const H = 460;
/**
 * Cuts a drawing to the door's rectangle, so folds and tapes may run past the edge. Only the shape
 * of the box matters here, not its colour.
 */
const frame = (art: Svg): Svg => clip(box(-W / 2, -H / 2, W, H, ROLE.ink), art);
/** Whatever bars the way without being a door: the meadow is seen behind it. */
export const meadow = picture(
  frame(
    box(-150, -230, 300, 460, sky.light) +
      path('M-150 40L-70 -60L0 30L80 -80L150 20V230H-150Z', teal.light) +
      path('M-150 70Q-40 30 60 66T150 60V230H-150Z', lime.base) +
      path('M-150 150Q0 110 150 160V230H-150Z', lime.dark),
  ),
);
/**
 * The shackle is the same line drawn twice, 24 wide in dark and 12 wide in light, which leaves a
 * rim of 6 on either side.
 */
export const lock = picture(
  line('M-42 -36V-78C-42 -138 42 -138 42 -78V-36', grey.deep, 24) +
    line('M-42 -36V-78C-42 -138 42 -138 42 -78V-36', grey.light, 12) +
    box(-84, -46, 168, 140, orange.dark, 26) +
    box(-84, -54, 168, 138, yellow.base, 26) +
    pair(dot(36, -12, 13, ink.deep) + dot(40, -16, 4, white.light)) +
    dot(0, 20, 17, ink.deep) +
    path('M-9 24H9L15 62H-15Z', ink.deep),
);
/**
 * Stands at y 250, below the lower edge of the pane at 210, so the glass cuts her off at the
 * bottom. The mood also picks the pose: hands on hips when she is furious.
 */
const reflected = (mood: 'smug' | 'furious'): Svg =>
  at(0, 250, person({ ...TROUPE.mother, ...COURIER }, { mood, pose: mood === 'smug' ? 'stand' : 'hips', grounded: false }), 0.95);
/**
 * The pane lies 20 inside the frame on all sides. The streaks of light come after the figure, so
 * they pass over her and she seems to be behind the glass.
 */
const glass = (art: Svg): Svg =>
  box(-150, -230, 300, 460, yellow.dark, 8) +
  clip(
    box(-130, -210, 260, 420, sky.light, 4),
    box(-130, -210, 260, 420, sky.light) + art + path('M-130 -60L20 -210H90L-130 20ZM40 210L130 110V170L90 210Z', white.light, 'opacity=".45"'),
  );
/**
 * Shares its frame with cracked, which doors.tsx lays right over it: both must keep the same size,
 * or the whole mirror would show at the edges.
 */
export const mirror = picture(glass(reflected('smug')));
/**
 * White cracks with a thinner dark line shifted by 2, which gives the break some depth. All the
 * long ones start at 0, 0, so whoever places the drawing places the point of the blow.
 */
const crack =
  line(
    'M0 0L-30 -70L-14 -110M0 0L52 -54L60 -112M0 0L86 26L124 18M0 0L30 82L16 140M0 0L-62 46L-70 120M0 0L-84 -14L-122 -44M-30 -70L52 -54L86 26L30 82L-62 46L-84 -14Z',
    white.light,
    7,
  ) + line('M2 2L-28 -68L-12 -108M2 2L54 -52M2 2L88 28M2 2L32 84M2 2L-60 48', sky.dark, 3);
export const cracked = picture(glass(reflected('furious')) + at(0, -96, crack));
/** Full of air, and honest about it: shining, with a valve, and with what it is printed on its belly. */
export const inflated = picture(
  at(0, 0, person({ ...TROUPE.guard, build: 4, tall: -1 }, { pose: 'shrug', mood: 'angry', grounded: false }), 0.72) +
    line('M-44 -180Q-54 -130 -40 -90', white.light, 9, 'opacity=".8"') +
    line('M-34 -212Q-18 -226 4 -226', white.light, 9, 'opacity=".7"') +
    box(-37, -98, 74, 42, white.light, 8) +
    write(0, -77, '充气', { size: 32, fill: red.dark }) +
    box(34, -44, 26, 20, red.dark, 4) +
    box(56, -52, 18, 36, red.base, 6) +
    line('M62 -44V-26', red.light, 4),
);
/**
 * Six folds, 52 apart. The last one bulges past 150, so this has to go through frame or half
 * before it is shown.
 */
const satin =
  box(-150, -230, 300, 460, red.base) +
  times(6, (i) =>
    path(`M${-132 + i * 52} -230Q${-112 + i * 52} 0 ${-140 + i * 52} 230h24Q${-88 + i * 52} 0 ${-114 + i * 52} -230Z`, red.dark, 'opacity=".6"'),
  );
/**
 * Both sides share the slanting edge from 60 at the top to -60 at the bottom, so the two halves of
 * one drawing add up to the whole without a gap. The slash leans the same way; whoever changes the
 * slant must change it there too.
 */
const half = (art: Svg, side: 1 | -1): Svg => clip(path(side < 0 ? 'M-150 -230H60L-60 230H-150Z' : 'M150 -230H60L-60 230H150Z', ROLE.ink), art);
/**
 * Eight petals at 45 degrees each close the circle, in two colours by turns.
 */
const satinKnot = times(8, (i) => at(0, 0, oval(0, -46, 27, 40, i % 2 ? red.light : pink.dark), 1, i * 45)) + dot(0, 0, 22, yellow.base);
/**
 * Kept as plain Svg and not yet as a picture, because the whole and both halves are cut from it.
 * Then the pattern runs on across the cut.
 */
const silkArt = satin + box(-150, -24, 300, 48, yellow.base) + at(0, 0, satinKnot, 1.25);
export const silk = picture(frame(silkArt));
export const silkLeft = picture(half(silkArt, -1));
export const silkRight = picture(half(silkArt, 1));
/**
 * Centred on its own origin, so it turns about its middle. Even at 28 degrees its 460 still span
 * about 406 from side to side, well past the door's 300.
 */
const strip = (x: number, y: number, turn: number): Svg =>
  at(x, y, box(-230, -21, 460, 42, yellow.base) + times(12, (i) => path(`M${-226 + i * 40} -21h20l-16 42h-20Z`, ink.deep)), 1, turn);
/**
 * Each strip lies over the ones before it, and the steep one goes on last, across the others.
 */
const tapeArt = strip(0, -130, 24) + strip(0, -20, -28) + strip(0, 70, 18) + strip(0, 160, -14) + strip(10, 20, 62);
export const tape = picture(frame(tapeArt));
export const tapeLeft = picture(half(tapeArt, -1));
export const tapeRight = picture(half(tapeArt, 1));
export const slash = flat(path('M66 -250L-58 240L-70 236L50 -250Z', white.light));
/**
 * 320 across and therefore wider than a door, but half transparent, so the door can still be seen
 * through it.
 */
export const soap = flat(
  dot(0, 0, 160, sky.light, 'opacity=".5"') +
    line('M-118 -60A132 132 0 0 1 -20 -130', white.light, 14) +
    line('M116 70A136 136 0 0 1 60 122', pink.light, 10) +
    dot(88, -96, 12, white.light),
);

/**
 * Only one leaf is drawn, from 8 to 120, and pair adds its mirror image. That leaves 16 in the
 * middle, which the zip on the canvas covers.
 */
const printed =
  box(-150, -230, 300, 460, cream.light) +
  box(-132, -212, 264, 370, walnut.base, 10) +
  pair(
    box(8, -196, 112, 336, wood.base, 8) +
      box(22, -178, 84, 130, wood.light, 8) +
      box(22, -30, 84, 150, wood.light, 8) +
      dot(20, -10, 12, yellow.base),
  ) +
  pair(at(98, 132, path('M0 0Q-34 -50 -6 -90Q4 -40 0 0Q24 -60 44 -70Q40 -20 0 0Z', green.base) + box(-18, -4, 36, 30, orange.dark, 4))) +
  write(0, 190, '实物以图为准', { size: 32, fill: ROLE.ink });
/**
 * The teeth alternate left and right of the middle, 16.6 apart. The last of the 22 begins at -222
 * + 21 * 16.6 = 126.6 and so still ends on the band, which stops at 150.
 */
export const canvas = picture(
  frame(printed) +
    box(-19, -226, 38, 376, walnut.deep, 4) +
    times(22, (i) => box(i % 2 ? -14 : 0, -222 + i * 16.6, 14, 9, white.dark, 3)) +
    box(-22, -232, 44, 14, grey.deep, 5),
);
/**
 * Nine rays, 40 degrees apart, make the full turn. Each begins 26 from the centre, which leaves
 * the middle open.
 */
export const sparks = flat(times(9, (i) => at(0, 0, path('M-5 -26L0 -70L5 -26Z', yellow.light), 1, i * 40)));

/**
 * The icicles repeat three lengths, 50, 76 and 102, so the row looks uneven without being left to
 * chance.
 */
export const ice = picture(
  box(-150, -230, 300, 460, sky.dark, 16) +
    box(-142, -224, 284, 444, sky.base, 14) +
    path('M-120 -210H40L-130 40V-200Z', white.light, 'opacity=".5"') +
    times(7, (i) => path(`M${-142 + i * 42} -226h34l-17 ${50 + (i % 3) * 26}Z`, white.light)) +
    box(-150, 196, 300, 34, white.light, 14),
);
export const swan = picture(prop('swan', 210));
export const reader = picture(
  box(-66, -40, 132, 80, ink.dark, 14) +
    box(-58, -33, 116, 66, teal.light, 10) +
    write(-18, 0, '刷卡', { size: 32, fill: ROLE.ink }) +
    line('M30 -14q14 14 0 28M40 -22q22 22 0 44', blue.dark, 5),
);

/** The print of a boot: broad toes, a waist, a heel, and the glass between its treads. */
const sole = (x: number, y: number, turn: number, side: 1 | -1): Svg =>
  at(
    x,
    y,
    path('M2 -48C18 -47 23 -30 20 -12C18 0 10 4 11 14H-9C-9 4 -18 0 -20 -12C-23 -32 -14 -49 2 -48Z', walnut.dark) +
      path('M-10 21H12C16 32 13 46 1 46C-12 46 -14 32 -10 21Z', walnut.dark) +
      line('M-12 -34H15M-17 -22H18M-17 -10H17M-11 2H11M-8 32H10', sky.light, 4),
    [side, 1],
    turn,
  );
/**
 * The two panes leave a gap of 10 in the middle, where they would part. The sign lies across both,
 * so it is drawn after them.
 */
export const automatic = picture(
  box(-150, -230, 300, 460, grey.deep, 6) +
    pair(box(5, -216, 134, 436, sky.light, 4) + path('M18 -80L110 -200H130L18 -40Z', white.light, 'opacity=".7"')) +
    box(-92, -150, 184, 66, green.dark, 12) +
    write(0, -117, '自动门', { size: 46, fill: white.light }) +
    line('M-40 -56H-96M-78 -72l-18 16 18 16M40 -56H96M78 -72l18 16 -18 16', green.dark, 8),
);
/**
 * The sign of the last argument mirrors a sole, so left and right feet alternate. The prints are a
 * picture of their own because the door carries them as a separate node, doorrect.
 */
export const kicks = picture(sole(-104, 6, -16, 1) + sole(-48, 48, 8, -1) + sole(6, -16, -8, 1) + sole(60, 44, 14, -1) + sole(108, -14, 20, 1));
export const warning = picture(
  box(-84, -36, 168, 72, ink.deep, 10) + box(-77, -29, 154, 58, yellow.base, 7) + write(0, 0, '防爆门', { size: 44, fill: ink.deep }),
);
/**
 * A star with 24 corners, 15 degrees apart, starting straight up; every second one comes in to
 * 0.68 of the radius, which makes twelve points. With r 270 the path begins at 0 -270 and goes on
 * to 48 -177.
 */
const burst = (r: number, fill: string): Svg =>
  path(
    `M${times(24, (i) => `${i ? 'L' : ''}${Math.round(Math.sin((i * Math.PI) / 12) * r * (i % 2 ? 0.68 : 1))} ${Math.round(-Math.cos((i * Math.PI) / 12) * r * (i % 2 ? 0.68 : 1))}`)}Z`,
    fill,
  );
/**
 * The largest star comes first, since each later one covers the middle of the one before.
 */
export const blast = flat(
  burst(270, red.base) + burst(220, orange.base) + burst(165, yellow.light) + write(0, 0, '轰！', { size: 120, fill: red.dark }),
);

// who wants in
const noodleBox = (x: number, y: number): Svg => at(x, y, prop('takeout-box', 108));
/**
 * The boxes are stacked from the bottom row up, so each row may overlap the one below. The note
 * comes last and lies on top of them.
 */
export const tower = picture(
  box(-104, 0, 208, 216, red.dark, 14) +
    box(-98, 0, 196, 208, red.base, 12) +
    noodleBox(-48, 172) +
    noodleBox(48, 172) +
    noodleBox(-40, 96) +
    noodleBox(46, 96) +
    noodleBox(-46, 26) +
    noodleBox(42, 26) +
    // Beside her leg, for whoever reads it in time.
    at(
      90,
      52,
      box(-26, -34, 52, 68, cream.light, 4) + write(0, -14, '放', { size: 22, fill: red.dark }) + write(0, 12, '门口', { size: 19, fill: red.dark }),
      1,
      8,
    ),
);
/**
 * Shared by the thigh, the bent leg and the endless one, so that the leg keeps its colour when one
 * picture takes over from another.
 */
const trouser = blue.deep;
/**
 * The feet of the noodles are 21 apart. The remainder scatters the heights, but in the same way
 * each time: 150 for the first, then 187, 184 and 181. The minus stands in the text before the
 * sum, so the noodles grow upwards.
 */
const noodle = (i: number): Svg =>
  line(
    `M${-96 + i * 21} 10C${-130 + i * 24} -60 ${-60 + i * 15} -110 ${-84 + i * 19} -${150 + ((i * 37) % 40)}`,
    i % 2 ? yellow.light : yellow.base,
    17,
  );
/** Up to her helmet. */
export const swollen = picture(
  path('M-112 14C-124 -110 -70 -186 0 -186S124 -110 112 14Z', yellow.dark) +
    times(10, noodle) +
    dot(-40, -60, 13, green.base) +
    dot(38, -96, 13, red.base) +
    dot(10, -24, 11, green.base),
);
export const thigh = picture(path('M-22 -10H22L19 100H-19Z', trouser) + path('M-22 -10H-6L-6 100H-19Z', blue.dark));
const shoe =
  path('M-24 -6H18Q30 10 58 14Q68 34 52 38H-24Q-34 14 -24 -6Z', red.base) +
  box(-28, 32, 88, 14, white.light, 7) +
  line('M16 4l10 -8M26 12l10 -8', white.light, 5) +
  box(-24, -26, 46, 26, white.light, 8);
/**
 * The same shoe serves for the foot, the bent leg and the endless leg, so a change to its shape
 * shows in all three.
 */
export const foot = picture(shoe);
export const bent = picture(path('M-20 -10H20L17 74H-17Z', trouser) + at(-2, 84, shoe, 0.92));
/**
 * The window ends at y 32, just where boothFront begins: the two fit only if they are placed on
 * the same origin. Whatever is drawn between them looks out from behind the counter.
 */
export const booth = picture(
  box(-66, -96, 132, 196, ROLE.shade, 8, 'opacity=".2"') +
    box(-66, -100, 132, 196, blue.base, 8) +
    path('M-82 -96L-66 -132H66L82 -96Z', blue.dark) +
    box(-52, -84, 104, 116, ROLE.inside, 6),
);
/** Down to the grass. */
export const boothFront = picture(
  box(-66, 32, 132, 290, blue.base, 6) +
    times(3, (i) => box(-54, 104 + i * 70, 108, 58, blue.dark, 6, 'opacity=".35"')) +
    box(-74, 312, 148, 18, blue.deep, 6) +
    box(-54, 44, 108, 42, white.light, 6) +
    write(0, 65, '保安', { size: 30, fill: blue.deep }),
);
/**
 * Hangs down from y 0, so squeezing its height about that point rolls it up to the top. It is 2
 * wider than the window on either side and leaves no chink.
 */
export const blind = picture(box(-54, 0, 108, 118, cream.base, 4) + times(7, (i) => box(-54, 12 + i * 16, 108, 5, wood.base)));
/** With a bit of its zip, or it could be anything with a hole in it. */
export const slider = picture(
  pair(line('M8 -12L26 -66', walnut.deep, 17) + times(5, (i) => at(2 + i * 3.6, -16 - i * 11, box(-6, -4, 13, 7, white.dark, 2), 1, -18))) +
    path('M-22 -26Q0 -14 22 -26L17 6H-17Z', yellow.dark) +
    path('M-16 -20Q0 -11 16 -20L13 -4H-13Z', yellow.light) +
    line('M0 2V14', grey.deep, 8) +
    box(-14, 10, 28, 46, yellow.base, 12) +
    box(-6, 32, 12, 16, ROLE.paper, 6),
);
export const tray = picture(
  box(-258, 42, 516, 26, ROLE.shade, 12, 'opacity=".2"') +
    box(-254, -18, 508, 76, red.dark, 16) +
    box(-244, -12, 488, 54, red.base, 12) +
    times(2, (i) => box(-180 + i * 300, 44, 60, 20, yellow.base, 6)),
);
/**
 * Tufts and daisies are spread by remainders, so the meadow is irregular but the same each time.
 * The first tufts lie at 40, 137, 234 and 331, and the fifth starts again near the top at 98.
 */
export const grass = picture(
  path('M-400 0Q-240 -26 -60 -6T400 -14V760H-400Z', lime.base) +
    path('M-400 130Q-200 96 20 136T400 120V760H-400Z', lime.dark, 'opacity=".55"') +
    times(16, (i) => at(-350 + i * 47, 40 + ((i * 97) % 330), line('M-9 0l-6 -14M0 0v-19M9 0l6 -14', green.dark, 5), 0.9)) +
    times(9, (i) =>
      at(-330 + i * 82, 90 + ((i * 131) % 280), times(5, (n) => at(0, 0, oval(0, -8, 5, 8, white.light), 1, n * 72)) + dot(0, 0, 5, yellow.base)),
    ),
);

/** Somebody has mown around them. */
export const flowers = picture(
  [
    [-60, 0, 1.1, pink.base],
    [20, -50, 1.4, white.light],
    [96, 10, 1, pink.light],
  ]
    .map(([x = 0, y = 0, size = 1, petals = '']) =>
      at(
        Number(x),
        Number(y),
        line('M0 0Q14 70 0 190', green.dark, 9) +
          path('M4 110Q50 70 70 90Q50 130 4 130Z', green.base) +
          times(8, (n) => at(0, 0, oval(0, -30, 13, 26, String(petals)), 1, n * 45)) +
          dot(0, 0, 17, yellow.base),
        Number(size),
      ),
    )
    .join(''),
);

// in the end
export const receipt = picture(
  box(-62, -80, 124, 160, ROLE.shade, 6, 'opacity=".2"') +
    box(-64, -86, 124, 160, cream.light, 6) +
    write(-2, -56, '备注', { size: 27, fill: ROLE.soft }) +
    write(-2, -10, '放', { size: 50, fill: red.base }) +
    write(-2, 40, '门口', { size: 44, fill: red.base }),
);
/**
 * The leg is drawn along this line twice, once 50 wide and once as a narrow shade. It ends at 280
 * -284, and the shoe is set at 292 -284: if the end moves, the shoe must move with it.
 */
const WAY = 'M0 0C70 -30 60 -150 130 -156S190 -290 280 -284';
/** It has kicked open what there was, and goes on looking. */
export const endless = picture(line(WAY, trouser, 50) + line(WAY, blue.dark, 16, 'opacity=".7"') + at(292, -284, shoe, 1.25, -90));
/**
 * The grey puffs come first and the paler ones over them. Places and sizes follow from the index,
 * so the cloud has the same shape whenever it is drawn.
 */
export const smoke = flat(
  times(7, (i) => dot(-120 + i * 42, -20 - ((i * 53) % 90), 26 + (i % 3) * 12, white.dark, 'opacity=".55"')) +
    times(5, (i) => dot(-90 + i * 46, -60 - ((i * 37) % 70), 20 + (i % 2) * 14, white.light, 'opacity=".6"')),
);
