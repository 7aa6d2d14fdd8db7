import { useCelebrationQueue } from '@/components/reveal/celebrate';
import { LOADING_TIMEOUT_MS } from '@/services/tasks';

type LoadChunk = (path: string) => Promise<void>;

/** The function with which Metro loads the chunk of an `import()`. */
const metro = globalThis as { __loadBundleAsync?: LoadChunk };
const loadChunk = metro.__loadBundleAsync;

/** The path of the script that starts the app. Each release has a new one. */
const ENTRY_SCRIPT = /\/_expo\/static\/js\/web\/index-\w+\.js/;
const runningScript = ENTRY_SCRIPT.exec(document.documentElement.innerHTML)?.[0];

/** Holds the entry script for which the page was reloaded last. */
const RELOADED_FOR_KEY = 'reloaded-for';

const FIRST_RETRY_MS = 500;
const LONGEST_RETRY_MS = 8_000;

/** Some hosts answer with an HTML page for a missing script. The browser reports an error, but calls it loaded. */
const brokenChunks = new Set<string>();

async function fetchChunk(path: string): Promise<void> {
  const handleError = ({ filename }: ErrorEvent) => {
    if (filename.endsWith(path)) brokenChunks.add(path);
  };
  window.addEventListener('error', handleError);
  await loadChunk!(path).finally(() => window.removeEventListener('error', handleError));
  if (brokenChunks.has(path)) throw new Error(`${path} is not a script`);
}

/** Resolves when no check-in is running and no celebration is shown or waiting. */
const waitForCelebrations = () =>
  new Promise<void>((resolve) => {
    const check = ({ now, waiting, holds } = useCelebrationQueue.getState()) => {
      if (now || waiting.length || holds) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = useCelebrationQueue.subscribe(check);
    check();
  });

/** Reloads the page after a new release, because the host may have deleted the chunks of the old one. */
async function reloadForNewRelease(): Promise<void> {
  const page = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(LOADING_TIMEOUT_MS) });
  const latestScript = ENTRY_SCRIPT.exec(await page.text())?.[0];
  if (!runningScript || !latestScript || latestScript === runningScript) return;
  // Only once for each release: a cache may still return the old page after the reload.
  if (sessionStorage.getItem(RELOADED_FOR_KEY) === latestScript) return;
  sessionStorage.setItem(RELOADED_FOR_KEY, latestScript);
  await waitForCelebrations();
  window.location.reload();
}

// Retries a chunk until it is loaded. React remembers a failed `import()`, so one lost request would break the screen
// until the page is reloaded.
if (loadChunk) {
  metro.__loadBundleAsync = async (path) => {
    for (let delay = FIRST_RETRY_MS; ; delay = Math.min(2 * delay, LONGEST_RETRY_MS)) {
      try {
        return await fetchChunk(path);
      } catch {
        void reloadForNewRelease().catch(() => undefined);
        await new Promise((resolve) => setTimeout(resolve, delay));
      }
    }
  };
}
