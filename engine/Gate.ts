/** Closed by holders and open when none is left, so that the end of one thing never lets in what another still keeps out. */
export class Gate {
  private readonly holders = new Set<object>();

  get isOpen(): boolean {
    return this.holders.size === 0;
  }

  /** Closes it; what comes back lets go again. */
  close(): () => void {
    const letGo = (): void => void this.holders.delete(letGo);
    this.holders.add(letGo);
    return letGo;
  }

  /** Closed for as long as something takes. */
  async during<T>(work: Promise<T>): Promise<T> {
    const letGo = this.close();
    try {
      return await work;
    } finally {
      letGo();
    }
  }
}
