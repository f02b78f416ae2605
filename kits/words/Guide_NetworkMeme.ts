import { Component, type Node, type Point, stopTweens, Trail, tween } from 'engine';

/** Seconds from one cell to the next, and in which the finger comes and goes. */
const [STEP, FADE] = [0.25, 0.5];

/** A finger that traces the first saying, again and again, until its node is taken away. */
export class Guide_NetworkMeme extends Component {
  /** The middles of the cells, in the order of the saying. */
  route: readonly Point[] = [];
  private m_fingerNode: Node | null = null;
  private m_fingerSprite: Node | null = null;
  private m_tw: Trail | null = null;
  private index = 1;

  override load(): void {
    this.m_fingerNode = this.node.at('finger');
    this.m_fingerSprite = this.m_fingerNode.at('sprite');
    this.m_tw = this.m_fingerNode.all(Trail)[0] ?? null;
  }
  override start(): void {
    this.startAni();
  }
  override unload(): void {
    for (const node of [this.m_fingerNode, this.m_fingerSprite]) if (node) stopTweens(node);
  }

  private startAni(): void {
    const [first] = this.route;
    if (!first || !this.m_fingerNode || !this.m_fingerSprite) return;
    this.index = 1;
    Object.assign(this.m_fingerNode, { position: first, scale: 1.2 });
    this.m_fingerSprite.opacity = 0;
    this.m_tw?.reset();
    tween(this.m_fingerNode).to(FADE, { scale: 1 });
    tween(this.m_fingerSprite)
      .to(FADE, { opacity: 255 })
      .call(() => this.moveAni());
  }
  private moveAni(): void {
    const next = this.route[this.index++];
    if (!next || !this.m_fingerNode) this.endAni();
    else
      tween(this.m_fingerNode)
        .to(STEP, { ...next })
        .call(() => this.moveAni());
  }
  private endAni(): void {
    if (!this.m_fingerNode || !this.m_fingerSprite) return;
    tween(this.m_fingerNode).to(FADE, { scale: 1.2 });
    tween(this.m_fingerSprite)
      .to(FADE, { opacity: 0 })
      .call(() => this.startAni());
  }
}
