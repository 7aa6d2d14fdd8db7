type Load = (path: string) => Promise<void>;

/** Metro's way to the parts of the app that a browser fetches when they are first needed. */
const metro = globalThis as { __loadBundleAsync?: Load };
const load = metro.__loadBundleAsync;

/**
 * A part whose request got lost is asked for again until it is there. React remembers a failure for ever: one lost
 * request would otherwise break its screen until the page is loaded anew.
 */
if (load) {
  metro.__loadBundleAsync = async (path) => {
    for (let pause = 500; ; pause = Math.min(2 * pause, 8_000)) {
      try {
        return await load(path);
      } catch {
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  };
}
