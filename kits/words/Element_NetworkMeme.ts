import { Component, Label, type Node, playClip } from 'engine';

/** Before `init`, free, and taken: on the way of a finger, or part of a saying that was found. */
export type CellState = -1 | 0 | 1;

const [WHITE, INK] = [0xffffff, 0x4a3560];
/** Ink is read on whatever is brighter than this. */
const BRIGHT = 0.6;
const brightness = (colour: number): number => (0.3 * ((colour >> 16) & 255) + 0.59 * ((colour >> 8) & 255) + 0.11 * (colour & 255)) / 255;

/** A cell of a grid of characters. What it looks like stands below its node: "bg" and, once it is found for good, "bloom" take the colour, "lbl" shows the character. */
export class Element_NetworkMeme extends Component {
  text = '';
  m_bg: Node | null = null;
  m_lbl: Label | null = null;
  private m_state: CellState = -1;

  override load(): void {
    this.init(this.text);
  }
  init(character: string): void {
    this.m_bg = this.node.at('bg');
    this.m_lbl = this.node.at('lbl').the(Label);
    this.m_lbl.text = character;
    this.setState(0);
  }

  getLblString(): string {
    return this.m_lbl?.text ?? '';
  }
  setColorAndState(colour: number, state: CellState): void {
    for (const node of [this.m_bg, this.node.child('bloom')]) if (node) node.color = colour;
    if (this.m_lbl) this.m_lbl.node.color = brightness(colour) > BRIGHT ? INK : WHITE;
    this.setState(state);
  }
  setState(state: CellState): void {
    this.m_state = state;
  }
  getState(): CellState {
    return this.m_state;
  }
  /** "selected" when a finger takes it, then "idle" if that was right, or "error"; "beckons" where something begins. */
  play(clip: 'selected' | 'idle' | 'error' | 'beckons'): void {
    // A blossom has a white heart.
    if (clip === 'idle' && this.m_lbl && this.node.child('bloom')?.children.length) this.m_lbl.node.color = INK;
    void playClip(this.node, clip);
  }
}
