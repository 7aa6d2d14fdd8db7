interface Timer {
  dueAt: number;
  /** Only for intervals. */
  intervalMs?: number;
  callback: () => void;
}

/**
 * A fake clock for the app. Time passes only while the app is idle and waits for no response, so that tests are quick
 * and run in the same way on every computer.
 */
export class FakeClock {
  now = 0;
  private timers = new Map<number, Timer>();
  private lastId = 0;
  private pending = new Set<Promise<unknown>>();

  constructor(private onError: (error: unknown) => void) {}

  set(callback: () => void, delayMs = 0, intervalMs?: number): number {
    this.lastId += 1;
    this.timers.set(this.lastId, { dueAt: this.now + Math.max(1, delayMs || 0), intervalMs, callback });
    return this.lastId;
  }

  clear(id: number): void {
    this.timers.delete(id);
  }

  /** Stops the clock until this promise is settled. */
  waitFor<T>(response: Promise<T>): Promise<T> {
    const onSettled = () => void this.pending.delete(response);
    this.pending.add(response);
    response.then(onSettled, onSettled);
    return response;
  }

  async pass(milliseconds: number): Promise<void> {
    const end = this.now + milliseconds;
    for (;;) {
      do {
        await Promise.allSettled(this.pending);
        await new Promise(setImmediate);
      } while (this.pending.size);
      let next: [number, Timer] | undefined;
      for (const entry of this.timers) if (!next || entry[1].dueAt < next[1].dueAt) next = entry;
      if (!next || next[1].dueAt > end) break;
      const [id, timer] = next;
      this.now = timer.dueAt;
      if (timer.intervalMs === undefined) this.timers.delete(id);
      else timer.dueAt += Math.max(1, timer.intervalMs);
      try {
        timer.callback();
      } catch (error) {
        this.onError(error);
      }
    }
    this.now = end;
  }
}
