const listeners = new Set<() => Promise<void>>();

/**
 * For what must happen after phone and account have been merged. A merge can complete what no check-in on this phone has
 * completed: a group of sites that was visited with two phones, or a visit during which the app was killed.
 */
export function addMergeListener(listener: () => Promise<void>): void {
  listeners.add(listener);
}

export function runMergeListeners(): void {
  for (const listener of listeners) {
    listener().catch((error: unknown) => console.warn('After a merge:', error));
  }
}
