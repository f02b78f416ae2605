import type { Group } from './Output';

/** Where samples are rendered at: enough for a phone, and a third less memory than usual. */
export const RATE = 32000;

/** Up to here the sum of all sounds passes unchanged; above, it bends towards full scale instead of crackling. */
const STRAIGHT = 0.7;
const LOUDEST_SUM = 4;

/** The way from the single sounds to the loudspeaker: a volume for music, one for effects, and a soft ceiling for their sum. */
export class Desk {
  readonly groups: Readonly<Record<Group, GainNode>>;

  constructor(readonly context: BaseAudioContext) {
    const scale = new GainNode(context, { gain: 1 / LOUDEST_SUM });
    scale.connect(new WaveShaperNode(context, { curve: ceiling() })).connect(context.destination);
    this.groups = { music: new GainNode(context), effects: new GainNode(context) };
    for (const group of Object.values(this.groups)) group.connect(scale);
  }

  setVolume(group: Group, volume: number): void {
    this.groups[group].gain.setTargetAtTime(volume, this.context.currentTime, 0.03);
  }
}

function ceiling(): Float32Array<ArrayBuffer> {
  const curve = new Float32Array(8193);
  const middle = (curve.length - 1) / 2;
  const room = 1 - STRAIGHT;
  return curve.map((_, i) => {
    const sum = ((i - middle) / middle) * LOUDEST_SUM;
    const size = Math.abs(sum);
    return Math.sign(sum) * (size < STRAIGHT ? size : STRAIGHT + room * Math.tanh((size - STRAIGHT) / room));
  });
}
