/*
 * Lists what is offered at each step, and ends the run by whether it failed.
 */
import type { Step } from 'kits/swap/offers';
import { LevelCtrl_SwipeChoice } from 'kits/swap/SwipeChoice';

/** Somebody is late for her own wedding. */
export class LevelCtrl_900_1 extends LevelCtrl_SwipeChoice {
  /**
   * The sides are those that win in the test: right for the dress, then left for the flowers.
   */
  override steps: readonly Step[] = [
    {
      side: 'right',
      items: [
        { name: '婚纱', wears: { outfit: 'wedding', hat: 'veil' } },
        { name: '睡衣', wears: { outfit: 'pyjamas', shoes: 'slipper' } },
      ],
    },
    {
      side: 'left',
      items: [
        { name: '鲜花', wears: { hold: { R: 'bouquet' } } },
        { name: '锤子', wears: { hold: { R: 'hammer' } } },
      ],
    },
  ];

  override async play() {
    void this.ready();
    await this.RunGame();
    // Read only after RunGame has settled, when the last step is over.
    if (this.isfail) this.lose();
    else this.win();
  }
}
