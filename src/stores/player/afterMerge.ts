/**
 * A merge with the account can complete what no check-in here has completed: a group of sites visited with two phones,
 * or the badges of a visit during which the app was killed. Whoever knows such a rule hands in its work here.
 */
const works = new Set<() => Promise<void>>();

export function afterMerge(work: () => Promise<void>): void {
  works.add(work);
}

export function merged(): void {
  for (const work of works) {
    work().catch((error: unknown) => console.warn('After a merge:', error));
  }
}
