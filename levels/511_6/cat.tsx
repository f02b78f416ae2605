/*
 * Draws the cat, her wardrobe and the hands and paws around her as SVG, and stacks her in Cat as a
 * tree of sprites. Whatever changes during play is a sprite of its own, switched by name: the
 * faces, the cap, the file and the outfits, whose numbers are those of the cards in the third
 * turn. The order inside Cat is the order of painting, so clothes cover the body, and arms and
 * face cover the clothes. Drawings count y downwards and nodes upwards.
 */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { ClipPlayer, type Markup, Sprite } from 'engine';

const { orange, cream, pink, ink, white, lime, sky, red, violet, grey } = TONES;

/** A fat cat who sits, her belly to the front. */
const body = (): Svg =>
  path('M0 -250C76 -250 112 -150 120 -74C126 -14 84 4 0 4C-84 4 -126 -14 -120 -74C-112 -150 -76 -250 0 -250Z', orange.base) +
  pair(line('M116 -92l-34 8M108 -126l-30 10M118 -56l-30 4', orange.dark, 11)) +
  path('M0 -210C46 -206 66 -140 66 -78C66 -24 40 -8 0 -8C-40 -8 -66 -24 -66 -78C-66 -140 -46 -206 0 -210Z', cream.light);
const feet = pair(oval(66, -6, 44, 24, orange.base) + oval(70, 0, 30, 14, cream.base) + line('M62 -2v10M78 -2v10', orange.dark, 3.6));
/**
 * Kept out of body() so that it can be painted over the clothes and the file. The paw, 92 above
 * her seat, falls on the file, which reaches from about 18 to 122, and so she seems to hold it.
 */
const arm = path('M72 -196C108 -176 104 -108 66 -86Q40 -74 36 -96Q58 -120 52 -170Z', orange.base) + oval(46, -92, 25, 20, cream.light);

/**
 * Only the left ear, measured from the middle of the skull; head() adds the mirrored one and
 * paints both before the skull, which hides their roots. The ears lie aside for the two bad moods.
 */
const EARS = {
  up: path('M-98 -20Q-116 -108 -92 -126Q-50 -112 -20 -72Z', orange.base) + path('M-88 -44Q-96 -92 -84 -104Q-62 -94 -46 -74Z', pink.base),
  aside: path('M-70 -60Q-140 -98 -156 -70Q-146 -26 -90 -6Z', orange.base) + path('M-88 -48Q-130 -70 -138 -60Q-128 -38 -98 -26Z', pink.base),
} as const;
/**
 * Its middle is the origin of the face. Cat puts that at 296, so the skull reaches down to 210 and
 * overlaps the body, whose top is at 250.
 */
const skull = oval(0, 0, 108, 86, orange.base) + line('M-22 -78v26M0 -82v34M22 -78v26', orange.dark, 11);
const snout =
  pair(oval(20, 36, 26, 21, cream.light) + line('M58 30l52 -8M58 42l50 6', cream.light, 4)) + path('M-13 16H13Q12 28 0 32Q-12 28 -13 16Z', pink.dark);
/** As low on the nose as they go: she looks over them. */
const glasses =
  pair(`<circle cx="36" cy="26" r="24" fill="${sky.light}" fill-opacity=".35" stroke="${ink.dark}" stroke-width="6"/>`) +
  line('M-12 22Q0 14 12 22', ink.dark, 6);

/**
 * A larger look moves pupil and glint down together. The middle of the lid's lower edge is at -23
 * + lid / 2: with 26 that is -10, the centre of the eye, so half the pupil is covered, and with 16
 * it is -15, a little more open. A lid of 0 paints none.
 */
const eye = (x: number, look: number, lid: number): Svg =>
  oval(x, -10, 27, 25, white.light) +
  oval(x, -10, 23, 21, lime.base) +
  oval(x, -10 + look, 8, 15, ink.deep) +
  dot(x - 5, -17 + look, 4, white.light) +
  (lid ? path(`M${x - 31} ${-10 - 2}Q${x - 28} -42 ${x} -42Q${x + 28} -42 ${x + 31} -12Q${x} ${-34 + lid} ${x - 31} -12Z`, orange.dark) : '');
/**
 * Two calls instead of pair, which would mirror the glint as well; this way the light falls from
 * the same side in both eyes.
 */
const bothEyes = (look: number, lid: number): Svg => eye(-46, look, lid) + eye(46, look, lid);
const smile = line('M-18 42Q-9 54 0 44Q9 54 18 42', ink.deep, 5);

const head = (ears: Svg, face: Svg): Svg => pair(ears) + skull + snout + face;
/**
 * The keys become the names of the sprites under the face node, and Cat starts with the one called
 * neutral, so renaming that key alone would leave her without a face. The glasses come last, over
 * the eyes; only the furious face goes without them.
 */
const FACES = {
  displeased: head(EARS.aside, bothEyes(-2, 30) + line('M-16 52Q0 42 16 52', ink.deep, 6) + glasses),
  pleased: head(
    EARS.up,
    pair(line('M22 -6Q46 -34 70 -6', ink.deep, 9) + oval(74, 20, 18, 11, pink.base, 'opacity=".8"')) +
      path('M-22 42Q0 50 22 42Q16 70 0 70Q-16 70 -22 42Z', red.dark) +
      glasses,
  ),
  furious: head(
    EARS.aside,
    pair(oval(46, -12, 33, 33, white.light) + dot(46, -12, 7, ink.deep) + line('M16 -44L72 -66', ink.deep, 11)) +
      path('M-36 42Q0 32 36 42Q38 80 0 82Q-38 80 -36 42Z', red.deep) +
      pair(path('M30 42l-6 20l-10 -22Z', white.light)),
  ),
  neutral: head(EARS.up, bothEyes(0, 26) + smile + glasses),
  down: head(EARS.up, bothEyes(10, 16) + smile + glasses),
} as const;
export type Face = keyof typeof FACES;

/**
 * Twelve spikes, 30 degrees apart, around (0, -296), which is the middle of the head. The tips are
 * 146 away from it and so stand out behind the skull, which is 108 wide to either side.
 */
const crackle = picture(times(12, (i) => at(0, -296, path('M-24 -78L0 -146L24 -78Z', i % 2 ? orange.dark : orange.base), 1, i * 30)));
const vein = picture(pair(line('M8 -26Q10 -10 26 -8M8 26Q10 10 26 8', red.base, 11)));

const file = picture(
  box(-74, -52, 148, 104, violet.dark, 8) +
    box(-66, -44, 132, 84, cream.light, 4) +
    dot(0, 6, 16, orange.dark) +
    times(3, (i) => dot(-20 + i * 20, -18, 8, orange.dark)),
);

/**
 * Nine wedges fan out from the waist, from -88 to 88 degrees in steps of 22; the band comes last
 * and hides the point where they meet.
 */
const tutu = picture(
  times(9, (i) => at(0, -70, path('M-26 10L0 116L26 10Z', i % 2 ? pink.light : pink.base), 1, -88 + i * 22)) + box(-92, -88, 184, 30, pink.dark, 15),
);
/**
 * The sine lets the row of dots follow the hem: they start at -16, rise to -30 in the middle,
 * where the hem is too, and come down again. The 8 is the number of dots less one, so the last is
 * level with the first.
 */
const cap = picture(
  path('M-118 -14Q-130 -128 0 -130Q130 -128 118 -14Q0 -46 -118 -14Z', sky.base) +
    times(6, (i) => dot(-80 + i * 32, -74 - (i % 2) * 26, 9, white.light)) +
    times(9, (i) => dot(-112 + i * 28, -16 - 14 * Math.sin((i / 8) * Math.PI), 15, sky.light)) +
    path('M0 -6Q16 14 0 22Q-16 14 0 -6Z', sky.dark),
);
const towel = picture(path('M-110 -196Q0 -150 110 -196L124 -126Q0 -74 -124 -126Z', white.light) + line('M-116 -146Q0 -94 116 -146', sky.base, 9));
/**
 * Place and turn of each orange hair on the black jacket. They are not mirrored like the jacket
 * itself, so that they look shed by chance.
 */
const HAIRS = [
  [-92, -150, 20],
  [-76, -110, -40],
  [-104, -84, 60],
  [-70, -56, 10],
  [88, -140, -30],
  [74, -98, 50],
  [102, -72, -10],
] as const;
const jacket = picture(
  pair(
    path('M30 -232Q98 -220 122 -120Q136 -40 118 -10L62 -14Q78 -110 30 -232Z', ink.deep) + path('M30 -232L72 -206L58 -128Q52 -180 30 -232Z', ink.base),
  ) + HAIRS.map(([x, y, turn]) => at(x, y, line('M-11 0Q0 -7 11 0', orange.light, 4), 1, turn)).join(''),
);

/**
 * The seat is painted last, over the lower end of the back and the top of the foot.
 */
const chair = picture(
  box(-16, -60, 32, 66, grey.deep, 6) +
    line('M-84 12H84M0 4V22', grey.deep, 14) +
    pair(dot(82, 24, 13, ink.deep)) +
    box(-140, -372, 280, 330, red.deep, 60) +
    box(-128, -360, 256, 300, red.dark, 52) +
    times(3, (i) => times(2, (k) => dot(-70 + i * 70, -296 + k * 80, 7, red.deep))) +
    box(-150, -84, 300, 44, red.deep, 20),
);
/**
 * The root is at (0, 0). Cat puts it at (92, 18), behind the body, which hides the joint while the
 * tail sways.
 */
const tail = picture(
  line('M0 0C80 10 104 -60 72 -116', orange.base, 34) + line('M88 -56l-22 4M84 -88l-20 10', orange.dark, 10) + dot(72, -118, 17, cream.light),
);

/** She hires, on a chair for bosses. Her origin is where she sits. */
export const Cat = (): Markup => (
  <node name="people" x={-96} y={-196} scale={1.2} width={250} height={330} anchorY={0}>
    <Sprite name="chair" picture={chair} y={-34} />
    <node name="hand" x={92} y={18}>
      <Sprite picture={tail}>
        <ClipPlayer usual="sway" auto />
      </Sprite>
    </node>
    <node name="baby">
      <ClipPlayer usual="breathe" auto />
      <Sprite name="sq" picture={crackle} active={false}>
        <ClipPlayer usual="tremble" auto />
      </Sprite>
      <Sprite picture={picture(body() + feet)} />
      <node name="outfit">
        <Sprite name="0" picture={tutu} active={false} />
        <Sprite name="1" picture={towel} active={false} />
        <Sprite name="2" picture={jacket} active={false} />
      </node>
      <Sprite name="by" picture={file} y={70} angle={-4} />
      <Sprite name="arms" picture={picture(pair(arm))} />
      <node name="face" y={296}>
        {Object.entries(FACES).map(([name, art]) => (
          <Sprite name={name} picture={picture(art)} active={name === 'neutral'} />
        ))}
      </node>
      <Sprite name="cap" picture={cap} y={306} active={false} />
      <Sprite name="anger" picture={vein} x={92} y={372} active={false} />
    </node>
  </node>
);

/** Redder than any fur. */
const HAND = '#ffa98c';
/**
 * The arm comes in from the right. The cuff covers its end, and the hand is laid over the cuff.
 */
const sleeve = (hand: Svg): Svg => path('M96 -44L420 -64V56L96 40Z', TONES.blue.base) + box(74, -48, 40, 94, white.light, 12) + hand;
/**
 * It reaches long to the left of 0 and starts at x 30, inside the palm, whose edge is at 10, so no
 * gap shows.
 */
const finger = (y: number, long: number): Svg => box(-long, y - 11, long + 30, 22, HAND, 11);
/** The applicant's hand. It is allowed to do what no book dares to promise. */
export const stroking = picture(sleeve(box(10, -42, 80, 82, HAND, 30) + times(4, (i) => finger(-31 + i * 21, [46, 58, 56, 42][i] ?? 50))));
/**
 * With way 1 the claws point down, with -1 up. The paw is painted after them and covers their
 * roots. In the trap the upper tips come down to -120 and the lower ones up to -74, which leaves
 * 46 between them.
 */
const claws = (x: number, y: number, way: number): Svg =>
  times(4, (i) => path(`M${x - 25 + i * 15} ${y}l5 ${way * 26}l7 ${-way * 26}Z`, white.light)) +
  oval(x, y - way * 12, 36, 27, orange.dark) +
  oval(x, y - way * 14, 29, 20, orange.base);
/** A trap with four jaws; its origin is where she sits. */
export const trap = picture(
  line('M-84 -190Q-78 -150 -6 -158M92 -190Q112 -160 76 -156', orange.base, 44) +
    line('M-84 -18Q-60 -30 -4 -34M104 -22Q100 -36 78 -34', orange.base, 48) +
    claws(0, -146, 1) +
    claws(72, -146, 1) +
    claws(0, -48, -1) +
    claws(72, -48, -1),
);
/**
 * The at around it moves nothing; it is there for the tilt of 24 degrees.
 */
export const plaster = picture(
  at(0, 0, box(-38, -13, 76, 26, TONES.wood.base, 13) + box(-13, -13, 26, 26, cream.light, 2) + pair(dot(24, 0, 3, cream.light)), 1, 24),
);
/** In his hand, and well out of her reach. */
export const wand: Held = {
  art: line('M26 30L8 4', TONES.wood.dark, 2.4) + line('M8 4Q0 2 0 10', ink.base, 0.9) + path('M0 9Q-7 17 -2 28Q5 24 5 16Q4 11 0 9Z', violet.base),
  size: 200,
  grip: [24, 27],
};
