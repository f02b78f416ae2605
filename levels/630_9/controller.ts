import { register } from 'engine';
import { LevelCtrl_PropReaction, type Use } from 'kits/drag/PropReaction';
import type { Reaction } from 'kits/story/cues';
import { favours, lines } from './lines';
import { Patrol } from './Patrol';
import { bare, fatal, five, goesOn, knocks, late, looks, MOODS, miaow, PIECES, type Piece, refusals, step, walks, wary } from './uses';

/** Each piece takes him this much closer to the door, and the helmet a little more. */
const [STEP, LEAP, OUT] = [-55, -70, -480];
/** Seconds for which the clock is seen. */
const SIX = 0.8;

/** Walls are never given any work, so he becomes one. */
export class LevelCtrl_630_9 extends LevelCtrl_PropReaction {
  override music = '630_9_bgm';
  override goal = PIECES.length + 1;
  override refusing = ['villian', 'dropZone'];
  /** What shines gives him away, and nothing else does here. */
  override drags = { glints: false };
  override wrongTries = refusals;
  // As he is, he gets no further than to the thought of going; and whoever taps the boss has him listen.
  override asides = { main: [[() => this.holdBack()]], exit: [[() => this.holdBack()]], villian: [wary] };
  override timeUp = late;
  override uses: Readonly<Record<string, Use>> = {
    ...Object.fromEntries(PIECES.map((piece) => [`clickable_${piece}`, { on: 'dropZone', does: [() => this.hideBehind(piece)] }])),
    clickable_door: {
      is: 'helps',
      does: [
        { who: 'opened', shown: true },
        { who: 'clickable_door', clip: 'fadeOut' },
        { who: 'helmet', clip: 'beat' },
      ],
    },
    // What is brought to him goes where it belongs: once the wall is up, nobody sees him point to his head.
    helmet: { on: ['head', 'dropZone'], after: 'clickable_door', does: [() => this.hideBehind('helmet')] },
    ...fatal,
  };

  override async play() {
    const used = this.usedUp();
    this.onStray(this.node, () => this.perform(miaow));
    this.begin();
    await used;
    if (this.isfail) await this.stay();
    else await this.leave();
  }
  /** Six o'clock. One can go at once. */
  private begin() {
    this.guide('clickable_painting', { to: 'dropZone', after: SIX });
    this.node.onNext('lifted', () => this.hideGuide(), this);
    void this.say('villian', favours.small);
    void this.perform([{ who: 'clock', clip: 'shake', sound: '630_9_clock', meanwhile: true }, { wait: SIX }, { who: 'guochang', clip: 'fadeOut' }]);
  }

  /** Whoever is watched sees it coming: first a question mark, then the look, and all stand still. */
  private hideBehind(piece: Piece): Promise<unknown> {
    const { x } = this.find('lane');
    const [feels, thinks] = MOODS[piece];
    const patrol = this.find('villian').the(Patrol);
    const moves = async () => {
      await this.perform(walks(piece, x + (piece === 'helmet' ? LEAP : STEP), feels));
      patrol.isWalking = false;
      await this.perform(looks(thinks));
    };
    const line = this.say('main', lines[piece]);
    return this.input.during(
      Promise.all([line, moves()]).then(async () => {
        patrol.isWalking = true;
        await this.perform(goesOn(feels));
      }),
    );
  }

  private get isWalledIn(): boolean {
    return PIECES.every((piece) => this.used.has(`clickable_${piece}`));
  }
  private holdBack(): Promise<void> {
    return this.perform(this.isWalledIn ? bare : wary);
  }
  /** All that is left to be seen shines, and would give him away: what he still needs is in the cabinet. */
  protected override counted(): Reaction {
    if (this.isWalledIn) this.beckon({ clickable_door: knocks, helmet: knocks });
    return [];
  }

  private async stay() {
    void this.say('asking', favours.five, { stays: true });
    await this.perform(five);
    this.lose();
  }
  /** He takes the last steps with a salute. */
  private async leave() {
    const lane = this.find('lane');
    this.find('villian').the(Patrol).isWalking = false;
    await this.perform({ who: 'villian', look: 'salutes' });
    while (lane.x > OUT) await this.perform(step(lane.x + STEP));
    await this.poster('promoted');
    this.win();
  }
}
register({ LevelCtrl_630_9 });
