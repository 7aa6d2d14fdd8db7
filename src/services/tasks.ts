/** Creates a queue: each task starts when the previous one has finished or failed. */
export function createTaskQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(task: () => Promise<T>): Promise<T> => {
    const result = last.then(task);
    last = result.catch(() => undefined);
    return result;
  };
}

/** The longest time in milliseconds that a user should wait for an empty screen. */
export const LOADING_TIMEOUT_MS = 6_000;

/** Rejects when the task takes too long. The task itself is not cancelled. */
export function withTimeout<T>(milliseconds: number, task: PromiseLike<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`no answer within ${milliseconds} ms`)), milliseconds);
  });
  return Promise.race([task, timeout]).finally(() => clearTimeout(timer));
}
