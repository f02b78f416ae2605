import { Component, Label, type Node } from 'engine';
import { GameData, ListenerManager, ListenerType } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { openOnCanvas } from 'shell/openOnCanvas';
import { addEnergyLayer } from './topUps';

/** Shows how much the player has of something. Its node is a `CurrencyBar`. */
abstract class Bar extends Component {
  protected lbl_count!: Label;
  /** The sign, where rewards land. */
  protected sign!: Node;

  override preload(): void {
    this.lbl_count = this.node.at('lbl_count').the(Label);
    this.sign = this.node.at('jinbi');
  }
  protected onMore(act: () => void): void {
    this.node.child('jia')?.on('tap', act, this);
  }
  protected hear(type: string, act: (value: number) => void): void {
    ListenerManager.getInstance().register(type, this, act);
  }
}

/** Energy comes back with time, as long as somebody looks. */
export class EnergyBar extends Bar {
  private lbl_recovery!: Label;

  override load(): void {
    this.lbl_recovery = this.node.at('lbl_recovery').the(Label);
    this.onMore(() => openOnCanvas(addEnergyLayer()));
  }
  override enable(): void {
    this.refreshUI();
    this.every(this.refreshUI, 1);
  }
  private readonly refreshUI = (): void => {
    this.lbl_recovery.text = GameData.getEnergyRecoveryTime();
    this.lbl_count.text = `${GameData.localData.energy}`;
  };
}

export class GoldBar extends Bar {
  override load(): void {
    this.hear(ListenerType.REFRESH_GOLDBAR, this.refreshUI);
    this.refreshUI(GameData.localData.gold);
    this.onMore(() => ListenerManager.getInstance().trigger(ListenerType.OPEN_ADDGOLDYLAYER));
  }
  override enable(): void {
    FloatManager.ins.tempGoldNode = this.sign;
  }
  override disable(): void {
    FloatManager.ins.tempGoldNode = null;
  }
  private refreshUI(gold: number): void {
    this.lbl_count.text = `${gold}`;
  }
}

/** Free hints. */
export class fieehitBar extends Bar {
  override load(): void {
    this.hear(ListenerType.REFRESH_ENERGYBAR, this.refreshUI);
    this.refreshUI();
  }
  private refreshUI(): void {
    this.lbl_count.text = `${GameData.hintfreecount}`;
  }
}

/** Pieces of tickets. */
export class ticketBar extends Bar {
  override load(): void {
    this.hear(ListenerType.REFRESH_ENERGYBAR, this.refreshUI);
    this.refreshUI();
  }
  private refreshUI(): void {
    this.lbl_count.text = `${GameData.localData.fragment}`;
  }
}
