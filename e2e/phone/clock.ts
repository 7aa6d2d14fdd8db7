interface Timer {
  at: number;
  every?: number;
  ring: () => void;
}

/**
 * Time on the phone. It moves on only when the app has nothing left to do and waits for no answer, so that a minute
 * passes in a moment, and in the same way on every computer.
 */
export class Clock {
  now = 0;
  private timers = new Map<number, Timer>();
  private last = 0;
  private answers = new Set<Promise<unknown>>();

  constructor(private onFault: (error: unknown) => void) {}

  set(ring: () => void, after = 0, every?: number): number {
    this.last += 1;
    this.timers.set(this.last, { at: this.now + Math.max(1, after || 0), every, ring });
    return this.last;
  }

  clear(id: number): void {
    this.timers.delete(id);
  }

  /** Stands still until the answer is there. */
  waitFor<T>(answer: Promise<T>): Promise<T> {
    const isThere = () => void this.answers.delete(answer);
    this.answers.add(answer);
    answer.then(isThere, isThere);
    return answer;
  }

  async pass(milliseconds: number): Promise<void> {
    const end = this.now + milliseconds;
    for (;;) {
      do {
        await Promise.allSettled(this.answers);
        await new Promise(setImmediate);
      } while (this.answers.size);
      let next: [number, Timer] | undefined;
      for (const entry of this.timers) if (!next || entry[1].at < next[1].at) next = entry;
      if (!next || next[1].at > end) break;
      const [id, timer] = next;
      this.now = timer.at;
      if (timer.every === undefined) this.timers.delete(id);
      else timer.at += Math.max(1, timer.every);
      try {
        timer.ring();
      } catch (error) {
        this.onFault(error);
      }
    }
    this.now = end;
  }
}
