import { useStage } from '@/components/reveal/celebrate';
import { PATIENCE } from '@/services/tasks';

type Load = (path: string) => Promise<void>;

/** Metro's way to the parts of the app that a browser fetches when they are first needed. */
const metro = globalThis as { __loadBundleAsync?: Load };
const load = metro.__loadBundleAsync;

/** The script that starts the app. Each release gives it another name. */
const START = /\/_expo\/static\/js\/web\/index-\w+\.js/;
const RELOADED_FOR = 'reloaded-for';
const running = START.exec(document.documentElement.innerHTML)?.[0];

/** Some hosts answer with a page where a script is gone. The browser stumbles over it and calls it loaded. */
const pages = new Set<string>();

async function fetchPart(path: string): Promise<void> {
  const listen = ({ filename }: ErrorEvent) => {
    if (filename.endsWith(path)) pages.add(path);
  };
  window.addEventListener('error', listen);
  await load!(path).finally(() => window.removeEventListener('error', listen));
  if (pages.has(path)) throw new Error(`${path} is no script`);
}

/** Nothing is won, shown or asked at this moment: a check-in and its celebrations end first. */
const stageIsFree = () =>
  new Promise<void>((resolve) => {
    const look = ({ now, waiting, holds } = useStage.getState()) => {
      if (now || waiting.length || holds) return;
      stop();
      resolve();
    };
    const stop = useStage.subscribe(look);
    look();
  });

/** After a release the parts of the one before may be gone, and only the new app can go on. */
async function followRelease(): Promise<void> {
  const page = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(PATIENCE) });
  const latest = START.exec(await page.text())?.[0];
  if (!running || !latest || latest === running) return;
  // Once: something on the way may go on handing out the old page.
  if (sessionStorage.getItem(RELOADED_FOR) === latest) return;
  sessionStorage.setItem(RELOADED_FOR, latest);
  await stageIsFree();
  window.location.reload();
}

/**
 * A part whose request got lost is asked for again until it is there. React remembers a failure for ever: one lost
 * request would otherwise break its screen until the page is loaded anew.
 */
if (load) {
  metro.__loadBundleAsync = async (path) => {
    for (let pause = 500; ; pause = Math.min(2 * pause, 8_000)) {
      try {
        return await fetchPart(path);
      } catch {
        void followRelease().catch(() => undefined);
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  };
}
