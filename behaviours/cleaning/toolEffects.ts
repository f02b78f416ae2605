/** What happens on a tool while it works. All of these stand on the tool's own node. */
import { ClipPlayer, Component, holds, link, Particles, register, tween } from 'engine';
import { playNth } from './moveTool';

/** Plays the first clip of a player while the tool moves, and then the second one. */
export class Tool_ef_Animation extends Component {
  anim = link(ClipPlayer);
  private isPlaying = false;

  override load(): void {
    this.node.on('KZ_TOOL_MOVING', this.onToolMoving, this);
    this.node.on('KZ_TOOL_MOVE_END', this.onToolMoveEnd, this);
  }
  onToolMoving(): void {
    if (this.isPlaying) return;
    this.isPlaying = true;
    playNth(this.anim, 0);
  }
  onToolMoveEnd(): void {
    this.isPlaying = false;
    playNth(this.anim, 1);
  }
}

/** Shows a node from the tool's first move on. */
export class Tool_ef_Obj extends Component {
  node_obj = link();
  /** It stays when the tool is let go. */
  isNotHide = true;

  override load(): void {
    this.node.on('KZ_TOOL_MOVING', this.onToolMoving, this);
    this.node.on('KZ_TOOL_MOVE_END', this.onToolMoveEnd, this);
  }
  override start(): void {
    this.node_obj.opacity = 0;
  }
  onToolMoving(): void {
    this.node_obj.opacity = 255;
  }
  onToolMoveEnd(): void {
    this.node_obj.opacity = this.isNotHide ? 255 : 0;
  }
}

/** Fades a node in as the work goes on, or out. */
export class Tool_ef_Opacity extends Component {
  node_opacity = link();
  isShow = true;

  override load(): void {
    this.node.on('KZ_TOOL_WORKING', this.onToolWorking, this);
  }
  override start(): void {
    this.onToolWorking(0);
  }
  onToolWorking(progress: number): void {
    this.node_opacity.opacity = 255 * (this.isShow ? progress : 1 - progress);
  }
}

/** Lets particles fly while the work gets on: one burst for each drag. */
export class Tool_ef_root_Particle extends Component {
  ps = link(Particles);
  /** Progress that a new burst needs. */
  playingInteval = 0.01;
  private isPlaying = false;
  private currProgres = 0;

  override load(): void {
    this.node.on('KZ_TOOL_WORKING', this.onToolWorking, this);
    this.node.on('KZ_TOOL_MOVE_END', this.onToolMoveEnd, this);
  }
  onToolWorking(progress: number): void {
    if (this.isPlaying || progress - this.currProgres < this.playingInteval) return;
    this.currProgres = progress;
    this.isPlaying = true;
    this.ps.restart();
  }
  onToolMoveEnd(): void {
    this.isPlaying = false;
    this.ps.stop();
  }
}

/** A vice: both jaws open by the same angle. */
export class Tool_Vice extends Component {
  left = link();
  right = link();
  private _angle = 0;

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    this._angle = value;
    // At first the jaws stand as the scene has drawn them.
    if (this.life.filled) this.refresh();
  }
  refresh(): void {
    this.left.angle = -this._angle;
    this.right.angle = this._angle;
  }
}

/** Fades away, once, when another node gets there. */
export class Obj_ef_Contact_Opacity extends Component {
  checkNode = link();
  /** Seconds. */
  durTime = 1;
  private isHide = false;

  override lateUpdate(): void {
    if (!this.isHide && holds(this.node.worldBox(), this.checkNode.toWorld())) this.onHide();
  }
  onHide(): void {
    this.isHide = true;
    tween(this.node).to(this.durTime, { opacity: 0 });
  }
}

register({ Tool_ef_Animation, Tool_ef_Obj, Tool_ef_Opacity, Tool_ef_root_Particle, Tool_Vice, Obj_ef_Contact_Opacity });
