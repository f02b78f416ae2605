import { colour } from 'art/components/ui/caption';
import { ROLE } from 'art/palette';
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { COILS, PEOPLE } from './town';

/** Seconds from one scare to the next. */
const SCARE = 15;
const LATE = colour(ROLE.bad);

/** They sit in nothing that is missed upstairs, and hop when a finger comes. */
const BYSTANDERS = ['pianist', 'lamplighter', 'fan0', 'fan1', 'pupil0', 'pupil1'];

/** Who sleeps in a spring is on the ceiling for a moment, and the cot that hangs on two of them swings: one of both can always be seen. */
const BOING: Reaction = [
  { who: 'sock_4', clip: 'shake', meanwhile: true },
  { who: 'sleeper', seems: 'startled', sound: 'lv77_23_spring', wait: 0.7, meanwhile: true },
  { who: 'sleeper', to: { y: 90 }, seconds: 0.2 },
  { who: 'sleeper', to: { y: 0 }, ease: 'bounceOut' },
];

/** It goes, with its light; its shape stays in the dust, and whoever used it is left in the air. */
const gone = (what: string, no: keyof typeof lines, user: string, light?: string): Reaction => [
  { who: `${what}/trace`, clip: 'popOut', sound: lines[no].clip, meanwhile: true },
  ...(light ? [{ who: light, clip: 'popOut', meanwhile: true }] : []),
  { who: user, seems: 'startled', wait: 1.2 },
];

/** Everything that was ever lost is below the sofa, and somebody lives in it. */
export class LC_77_23 extends LevelCtrl_PanoramaFind {
  override finds: Finds = {
    1: gone('remote_1', 1, 'pianist'),
    2: gone('teeth_2', 2, 'knitter'),
    3: gone('glasses_3', 3, 'cyclist'),
    4: gone('sock_4', 4, 'baby1'),
    // It looks out of a clock that isn't there any more.
    5: [{ who: 'cuckoo', clip: 'popIn', meanwhile: true }, ...gone('watch_5', 5, 'cuckoo')],
    6: gone('key_6', 6, 'lamplighter', 'shine'),
    7: gone('lipstick_7', 7, 'astronaut', 'flame'),
    8: gone('homework_8', 8, 'pupil1'),
  };
  override asides: Answers = {
    ...Object.fromEntries(BYSTANDERS.map((who) => [who, [{ who, clip: 'jump' }]])),
    car: [{ who: 'car', clip: 'jump', sound: 'lv77_23_horn' }],
    corn: [{ who: 'corn', clip: 'jelly' }],
    caps: [{ who: 'caps', clip: 'shake' }],
    ...Object.fromEntries(['spring', ...COILS.map((_, i) => `coil${i}`)].map((one) => [one, [BOING]])),
    guest: [
      { who: 'twin', clip: 'popIn', sound: 'lv77_23_sneeze' },
      { who: 'guest', clip: 'jump' },
    ],
    walker: [{ who: 'walker', clip: 'jump' }],
    door: [{ who: 'door', clip: 'shake', sound: 'lv77_23_horn' }],
  };

  override async play() {
    const time = this.find('time');
    time.on('tick', (left: number) => left > 0 && left % SCARE === 0 && void this.scare(), this);
    time.on('warn', () => Object.assign(time, { color: LATE }), this);
    time.on('timeUp', () => void this.beSwept(), this);
    this.onTap('click', () => this.study('closebtn'));
    // It comes without warning, and what a finger was after then is still taken.
    const door = this.find('door');
    door.clips = (point) => !this.useful().some((one) => one.holds(door.toWorld(point)));
    this.guide('remote_1/trace');
    await this.search();
    this.sound('lv77_23_stop');
    await this.poster('end', { sound: 'lv77_23_cat' });
    this.win();
  }

  /** It looks in, and each time it is nearer. */
  private scare(): Promise<void> {
    const robot = this.find('robot');
    return this.perform([
      { who: 'click', to: { scale: 1 }, meanwhile: true },
      { who: robot, to: { scale: robot.scale + 0.5 }, meanwhile: true },
      ...PEOPLE.map((who) => ({ who, clip: 'cowers', meanwhile: true })),
      { who: 'door', clip: 'looms', sound: 'lv77_23_motor' },
    ]);
  }
  private async beSwept() {
    this.decide('lost');
    await this.perform([
      { who: 'di', clip: 'fadeIn', sound: 'lv77_23_motor' },
      { who: 'gui', clip: 'popIn', wait: 2.4 },
    ]);
    this.lose();
  }
}
register({ LC_77_23 });
