import {
  type Container,
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  STENCIL_MODES,
  type WebGLRenderer,
} from 'pixi.js';
import type { Painted } from './Painted';

/** Cuts what it is added to: only inside `area` can anything be seen, and not in the `holes`. Both are children of that box. */
export class Cut implements Effect {
  readonly pipe = 'cut';
  readonly priority = 0;

  constructor(
    readonly area: Painted,
    readonly holes: Painted | null,
  ) {
    area.includeInBuild = false;
    if (holes) holes.includeInBuild = false;
  }
  destroy(): void {}
}

interface Step extends Instruction {
  readonly mode: STENCIL_MODES;
  readonly level: number;
}

/**
 * Cuts lie in the stencil: each one lifts its area to the next level, and what is in it is drawn on that level only.
 * So they can lie inside one another, with holes or without.
 */
export class CutPipe implements InstructionPipe<Step> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'cut' } as const;
  private level = 0;
  private readonly lifts = new WeakMap<Effect, readonly Instruction[]>();

  constructor(private readonly renderer: WebGLRenderer) {}

  push(effect: Effect, _in: Container, instructions: InstructionSet): void {
    const { area, holes } = effect as Cut;
    this.renderer.renderPipes.batch.break(instructions);
    this.set(instructions, STENCIL_MODES.RENDERING_MASK_ADD, this.level);
    const from = instructions.instructionSize;
    this.draw(area, instructions);
    this.lifts.set(effect, instructions.instructions.slice(from, instructions.instructionSize));
    this.level += 1;
    if (holes) {
      this.set(instructions, STENCIL_MODES.RENDERING_MASK_REMOVE, this.level);
      this.draw(holes, instructions);
    }
    this.set(instructions, STENCIL_MODES.MASK_ACTIVE, this.level);
  }

  pop(effect: Effect, _in: Container, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions);
    this.set(instructions, STENCIL_MODES.RENDERING_MASK_REMOVE, this.level);
    for (const instruction of this.lifts.get(effect) ?? []) instructions.add(instruction);
    this.level -= 1;
    this.set(instructions, this.level ? STENCIL_MODES.MASK_ACTIVE : STENCIL_MODES.DISABLED, this.level);
  }

  execute({ mode, level }: Step): void {
    const { renderTarget, stencil, colorMask } = this.renderer;
    renderTarget.ensureDepthStencil();
    stencil.setStencilMode(mode, level);
    const isCutting = mode === STENCIL_MODES.RENDERING_MASK_ADD || mode === STENCIL_MODES.RENDERING_MASK_REMOVE;
    colorMask.setMask(isCutting ? 0 : 0b1111);
  }
  destroy(): void {}

  private set(instructions: InstructionSet, mode: STENCIL_MODES, level: number): void {
    instructions.add({ renderPipeId: 'cut', canBundle: false, mode, level } as Step);
  }
  private draw(painted: Painted, instructions: InstructionSet): void {
    painted.includeInBuild = true;
    painted.collectRenderables(instructions, this.renderer, null as never);
    painted.includeInBuild = false;
    this.renderer.renderPipes.batch.break(instructions);
  }
}
